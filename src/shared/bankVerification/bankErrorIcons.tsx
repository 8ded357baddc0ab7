/*
 * Pairs a subject with a mark for each kind of bank account error. The mark is the second child
 * each time, because it has to paint over the subject. What sets the icons apart is the pairing
 * alone: the house with `Failure` and the house with `Warning` are two different errors.
 */
import {
  AccountHolder,
  BankHouse,
  BankPicture,
  Barrier,
  Failure,
  PaymentCard,
  Warning,
} from './BankPicture';

/**
 * As large as the ground the pictures are drawn on, so one unit of the drawing is one point.
 */
const SIZE = 98;

export function BankAccountErrorIcon() {
  return (
    <BankPicture size={SIZE}>
      <BankHouse />
      <Failure />
    </BankPicture>
  );
}

export function BankAccountBlockedErrorIcon() {
  return (
    <BankPicture size={SIZE}>
      <AccountHolder />
      <Barrier reason="blocked" />
    </BankPicture>
  );
}

export function NreAccountErrorIcon() {
  return (
    <BankPicture size={SIZE}>
      <AccountHolder />
      <Warning />
    </BankPicture>
  );
}

export function BankAccountClosedErrorIcon() {
  return (
    <BankPicture size={SIZE}>
      <AccountHolder />
      <Barrier reason="closed" />
    </BankPicture>
  );
}

export function InvalidBankAccountErrorIcon() {
  return (
    <BankPicture size={SIZE}>
      <BankHouse />
      <Warning />
    </BankPicture>
  );
}

export function InvalidNbinErrorIcon() {
  return (
    <BankPicture size={SIZE}>
      <PaymentCard />
      <Failure />
    </BankPicture>
  );
}
