/** What merchants read for each of the reviewers' codes. */
export const reasonCodesMap: { [code: string]: string | undefined } = {
  provide_poc:
    'Please provide a POC that we can reach out to in case of issues associated with your account.',
  invalid_contact_number: 'Please provide a valid contact number',
  is_company_reg: 'Is your company a registered entity?',
  website_not_live: 'Your website/app is currently not live. When will your website go live?',
  company_name_not_matched:
    "Entered Business Name doesn't match company incorporation records, please enter correct Business Name.",
  signatory_name_not_matched:
    "Entered PAN Name doesn't match company incorporation records, please enter correct Authorized Signatory PAN Name.",
  invalid_gstin_number: 'The GSTIN number you have entered is invalid, please enter valid details.',
  gstin_data_unavailable:
    "We weren't able to validate your GSTIN number, please check and edit the same.",
  invalid_shop_establishment_number:
    'The SHOP ESTABLISHMENT NUMBER you have entered is invalid, please enter valid details.',
  shop_establishment_data_unavailable:
    "We weren't able to validate your SHOP ESTABLISHMENT number, please check and edit the same.",
  invalid_cin_number: 'The CIN number you have entered is invalid, please enter valid details.',
  cin_data_unavailable:
    "We weren't able to validate your CIN number, please check and edit the same.",
  invalid_llpin_number: 'The LLPIN number you have entered is invalid, please enter valid details.',
  llpin_data_unavailable:
    "We weren't able to validate your LLPIN number, please check and edit the same.",
  update_director_pan: 'Please update PAN details of a director listed by MCA',
  update_proprietor_pan: 'Please update PAN of the Proprietor.',
  bank_account_change_request_for_prop_ngo_trust:
    'Entered bank details are incorrect, please share company bank account details or authorized signatory details.',
  bank_account_change_request_for_unregistered:
    'Entered bank details are incorrect, please share signatory personal account details',
  bank_account_change_request_for_pvt_public_llp:
    'Entered bank details are incorrect, please share company bank account details.',
  submit_incorporation_certificate: 'Please submit the Certificate of Incorporation',
  submit_complete_partnership_deed:
    'Please submit all the pages of the Partnership Deed merged as one document.',
  submit_gstin_msme_shops_estab_certificate:
    'Please submit the GSTIN/MSME/Shops and Establishment Certificate',
  submit_complete_trust_deed:
    'Please submit all the pages of the Trust Deed merged as one document',
  submit_society_reg_certificate: 'Please submit the Society registration certificate',
  business_proof_outdated:
    'The validity of the business proof attached has elapsed. Please submit the updated registration certificate',
  illegible_doc: 'The document attached is not legible. Please resubmit a clearer copy',
  submit_reg_business_pan_card:
    'Please submit a copy of the PAN Card[in the name of registered business]',
  submit_company_pan: 'Please submit a copy of the Company PAN Card',
  submit_proprietor_pan: 'Please submit a copy of the Proprietor PAN Card.',
  unable_to_validate_acc_number:
    "We're unable to validate the account number from the document attached. Kindly submit a cancelled cheque/welcome letter merged along with the document.",
  unable_to_validate_beneficiary_name:
    "We're unable to validate the beneficiary name from the document attached. Kindly submit a cancelled cheque/welcome letter merged along with the document.",
  unable_to_validate_ifsc:
    "We're unable to validate the IFSC from the document attached. Kindly submit a cancelled cheque/welcome letter merged along with the document.",
  resubmit_cancelled_cheque:
    "We're unable to validate your bank account details. Kindly submit a copy of cancelled cheque by logging into your Kestrane dashboard.",
  submit_complete_director_address_proof:
    'Please submit address proof[both photo ID and address page merged as one document] of a director listed on the MCA website whose PAN details have been submitted under the Tab- Registration Details',
  submit_complete_aadhaar:
    'Please submit both photo ID and address page of the Aadhaar Card- merged as one document ',
  submit_complete_passport:
    'Please submit both photo ID and address page of the Passport- merged as one document ',
  submit_complete_election_card:
    'Please submit both photo ID and address page of the Election Card- merged as one document ',
  address_proof_outdated:
    'The validity of the address proof attached has elapsed. Please submit the updated document',
  submit_driving_license:
    'Please submit both photo ID and address page of the driving license- merged as one document.',
  authorized_signatory_mismatch:
    'The PAN & Address Proof submitted is not of the authorized signatory as per the Board Resolution Authorization',
  provide_authorized_signatory_signed_and_sealed_document:
    'The PAN & Address Proof submitted is not of the authorized signatory as per the Board Resolution Authorization',
};
