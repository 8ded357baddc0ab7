/*
 * Two pictures of one size, a bank and an account holder, each drawn together with the failure
 * mark.
 */
import {
  AccountHolder,
  BankHouse,
  BankPicture,
  Failure,
} from '#/shared/bankVerification/BankPicture';

const SIZE = 100;

export function BankIcon() {
  return (
    <BankPicture size={SIZE}>
      <BankHouse />
      <Failure />
    </BankPicture>
  );
}

export function PersonIcon() {
  return (
    <BankPicture size={SIZE}>
      <AccountHolder />
      <Failure />
    </BankPicture>
  );
}
