/*
 * Draws the bank house in the shared picture frame, at size 104.
 */
import { BankHouse, BankPicture } from '#/shared/bankVerification/BankPicture';

export function BankReviewDetailsIcon() {
  return (
    <BankPicture size={104}>
      <BankHouse />
    </BankPicture>
  );
}
