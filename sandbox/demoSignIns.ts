/**
 * Holds the people who can sign in to the sandbox, and the shape that each entry must have. Tests
 * pick an entry by its key, hand it to a sign-in helper, or read its fields when they type into
 * the login form themselves. The table is fixed data: `as const` keeps its literal values and
 * makes it read-only to the compiler, while `satisfies` checks it against the shape without
 * widening its keys. Several entries belong to the same shop in different roles, and tests rely on
 * that to look up a payment as one person and act on it as another.
 */
export type DemoSignIn = {
  /**
   * A sentence for people to read, which also tells a maintainer what state the account is meant
   * to be in. The first names in it are the ones that desk.screen.ts looks for on the desk's
   * buttons, with patterns such as /Omar/ or /Vikram/, so a person who is renamed here has to be
   * renamed there too. First names needn't be unique: lookalike and phoneOwner share one, and a
   * press by that name alone could fit both.
   */
  who: string;
  /**
   * Differs from entry to entry, also where two people share a first name or a shop, so it can
   * tell any two of them apart. Keep it so when adding a person. People of one shop share the part
   * after the @, as owner and finance do.
   */
  email: string;
  /**
   * Written without a country code, which is why the sentence of malaysianOwner says to choose the
   * country first on the login screen. The field is not optional, so an entry must hold a string
   * even for somebody who has given no number. No two people share a number, and a new entry needs
   * one of its own.
   */
  phone: string;
  /**
   * Required like the phone, even for somebody who signs in without one, such as noPassword. A
   * test for that person has to go by phone and one-time code, as the clipboard test in
   * desk.screen.ts does, and not through a helper that types a password.
   */
  password: string;
  /** Where the desk opens the app for them, if no screen leads there. */
  address?: string;
};

/** The people of every scenario: tests sign in as them, and `npm start` shows them. */
export const demoSignIns = {
  owner: {
    who: 'Asha owns Lotus & Loom, which takes payments',
    email: 'asha@lotusandloom.example',
    phone: '9876500001',
    password: 'sandbox123',
  },
  newOwner: {
    who: 'Kabir has just signed up and told nothing about his business yet',
    email: 'kabir@cycleworks.example',
    phone: '9876500002',
    password: 'sandbox123',
  },
  webOwner: {
    who: 'Lata signed up on the web, and activates her account there',
    email: 'lata@inkandthread.example',
    phone: '9876500020',
    password: 'sandbox123',
  },
  justActivated: {
    who: 'Bela takes payments since yesterday, and has had none yet',
    email: 'bela@paperlanterns.example',
    phone: '9876500013',
    password: 'sandbox123',
  },
  nearLimit: {
    who: 'Jaya may take little more before her papers are checked',
    email: 'jaya@mangolane.example',
    phone: '9876500021',
    password: 'sandbox123',
  },
  limited: {
    who: 'Chetan has taken all that he may before his papers are checked',
    email: 'chetan@spiceroute.example',
    phone: '9876500014',
    password: 'sandbox123',
  },
  underReview: {
    who: 'Deepa has sent her papers and waits for the company',
    email: 'deepa@clayandfire.example',
    phone: '9876500015',
    password: 'sandbox123',
  },
  lookalike: {
    who: 'Wasim waits longer than others, since the company may know him already',
    email: 'wasim@tinlamp.example',
    phone: '9876500022',
    password: 'sandbox123',
  },
  proprietor: {
    who: 'Neha sells saris in her own name, and has only her papers left to give',
    email: 'neha@silksparrow.example',
    phone: '9876500031',
    password: 'sandbox123',
  },
  company: {
    who: 'Arjun runs a private company, and has only its papers left to give',
    email: 'arjun@hillsideteas.example',
    phone: '9876500032',
    password: 'sandbox123',
  },
  trust: {
    who: 'Farah runs a trust’s school, and has only its papers left to give',
    email: 'farah@openbook.example',
    phone: '9876500033',
    password: 'sandbox123',
  },
  individual: {
    who: 'Kiran signed up by phone, has no registered business, and only his papers left to give',
    email: 'kiran@kiranreads.example',
    phone: '9876500034',
    password: 'sandbox123',
  },
  guided: {
    who: 'Maya is on the guided onboarding, and comes to her PAN next',
    email: 'maya@petalpress.example',
    phone: '9876500035',
    password: 'sandbox123',
    address: '/?guided-onboarding',
  },
  askedForMore: {
    who: 'Ishan has sent his papers, and is asked about some of them and of his answers',
    email: 'ishan@redkite.example',
    phone: '9876500023',
    password: 'sandbox123',
  },
  rejected: {
    who: 'Zoya was turned away after the company had read her papers',
    email: 'zoya@moonmarket.example',
    phone: '9876500024',
    password: 'sandbox123',
  },
  lineOfBusinessPending: {
    who: 'Rohan takes any amount while his line of business is looked into',
    email: 'rohan@cedarhouse.example',
    phone: '9876500025',
    password: 'sandbox123',
  },
  newlyActivated: {
    who: 'Yash has had a full account for a few days',
    email: 'yash@bluepottery.example',
    phone: '9876500026',
    password: 'sandbox123',
  },
  blocked: {
    who: 'Esha was turned away: the company knows her from another business',
    email: 'esha@nightmarket.example',
    phone: '9876500016',
    password: 'sandbox123',
  },
  twoFactorOwner: {
    who: 'Leela owns a bakery and has two-step verification on',
    email: 'leela@crumbs.example',
    phone: '9876500003',
    password: 'sandbox123',
  },
  secureOwner: {
    who: 'Vidya may change her bank account, GSTIN and login email: she has two-step verification on',
    email: 'vidya@emberandoak.example',
    phone: '9876500036',
    password: 'sandbox123',
  },
  ownerOfTwo: {
    who: 'Mohan owns a tea house and runs Lotus & Loom with Asha',
    email: 'mohan@teahouse.example',
    phone: '9876500004',
    password: 'sandbox123',
  },
  malaysianOwner: {
    who: 'Nadia owns a shop in Malaysia (on the login screen, choose that country first)',
    email: 'nadia@batikbay.example',
    phone: '9876500005',
    password: 'sandbox123',
  },
  admin: {
    who: 'Farid runs Lotus & Loom with Asha (role ADMIN)',
    email: 'farid@lotusandloom.example',
    phone: '9876500017',
    password: 'sandbox123',
  },
  manager: {
    who: 'Tara manages Lotus & Loom (role MANAGER)',
    email: 'tara@lotusandloom.example',
    phone: '9876500011',
    password: 'sandbox123',
  },
  operations: {
    who: 'Gita sends what Lotus & Loom sells (role OPERATIONS)',
    email: 'gita@lotusandloom.example',
    phone: '9876500018',
    password: 'sandbox123',
  },
  limitedOperations: {
    who: 'Nikhil sends what Spice Route sells (role OPERATIONS), but can’t activate it',
    email: 'nikhil@spiceroute.example',
    phone: '9876500027',
    password: 'sandbox123',
  },
  finance: {
    who: 'Hari keeps the books of Lotus & Loom (role FINANCE)',
    email: 'hari@lotusandloom.example',
    phone: '9876500019',
    password: 'sandbox123',
  },
  support: {
    who: 'Omar answers customers of Lotus & Loom (role SUPPORT)',
    email: 'omar@lotusandloom.example',
    phone: '9876500006',
    password: 'sandbox123',
  },
  sellerApp: {
    who: 'Priya sells for Lotus & Loom (role SELLER_APP)',
    email: 'priya@lotusandloom.example',
    phone: '9876500007',
    password: 'sandbox123',
  },
  viewOnly: {
    who: 'Qadir may look at Lotus & Loom on the web only (role VIEW_ONLY, no app)',
    email: 'qadir@lotusandloom.example',
    phone: '9876500008',
    password: 'sandbox123',
  },
  unverifiedEmail: {
    who: 'Ritu has not verified her email yet',
    email: 'ritu@paperboats.example',
    phone: '9876500009',
    password: 'sandbox123',
  },
  unverifiedPhone: {
    who: 'Sunil has not verified his phone number yet',
    email: 'sunil@kitehouse.example',
    phone: '9876500010',
    password: 'sandbox123',
  },
  noPhone: {
    who: 'Uma owns the bakery with Leela and has given no phone number',
    email: 'uma@crumbs.example',
    phone: '',
    password: 'sandbox123',
  },
  noPassword: {
    who: 'Vikram owns the bakery with Leela and signs in by phone, without a password',
    email: 'vikram@crumbs.example',
    phone: '9876500012',
    password: '',
  },
  phoneOwner: {
    who: 'Wasim has just signed up by phone and told nothing about his business yet',
    email: 'wasim@rooftopgarden.example',
    phone: '9876500030',
    password: 'sandbox123',
  },
} as const satisfies Record<string, DemoSignIn>;

/**
 * The exact keys of the table, so a misspelt name fails to compile. This works only because the
 * table is checked with `satisfies`: annotated as a Record it would make this type plain `string`.
 * Since the entries keep their own narrow types, `address` can't be read from an entry picked by a
 * DemoName until that entry is treated as a DemoSignIn.
 */
export type DemoName = keyof typeof demoSignIns;
