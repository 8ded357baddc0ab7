/*
 * Describes the demo shops as plain data: who owns each, where it is and which bank account it
 * has. The satisfies clause checks every entry against Shop while the literal types survive, so a
 * misspelt owner fails to compile and the keys stay known. Tests compare against these values to
 * see whether an account or GSTIN was left alone.
 */
import type { DemoName } from '../demoSignIns';

export type Shop = {
  /**
   * Payments, links, QR codes and settlements build their own ids from the first six characters of
   * a merchant's id, so these should differ from shop to shop, as LotusL and TeaHou do.
   */
  id: string;
  name: string;
  logo?: string;
  /**
   * The owner's organisation should fit the shop's country: malaysianOwner belongs to ONDREL,
   * which stands for MY.
   */
  owner: DemoName;
  /** What it says of its business. */
  model: string;
  /**
   * Only the shop outside India names its country.
   */
  address: { line1: string; city: string; state: string; zipCode: number; country?: 'IN' | 'MY' };
  /**
   * A tax number of India, so the Malaysian shop leaves it empty.
   */
  gstin: string;
  accountNumber: string;
  /** The bank's IFSC, or SWIFT code outside India. */
  bankCode: string;
};

/** Activated shops. Each sells something else, so that they can't be mistaken for each other. */
export const shops = {
  lotusAndLoom: {
    id: 'LotusLoom00001',
    name: 'Lotus & Loom',
    logo: 'lotus-and-loom.png',
    owner: 'owner',
    model: 'Handwoven textiles sold online and in our shop',
    address: {
      line1: '12, 4th Cross, Indiranagar',
      city: 'Bengaluru',
      state: 'KA',
      zipCode: 560038,
    },
    gstin: '29ABCDE1234F1Z5',
    accountNumber: '50100012345678',
    bankCode: 'KESB0000123',
  },
  teaHouse: {
    id: 'TeaHouse000001',
    name: 'Mohan’s Tea House',
    owner: 'ownerOfTwo',
    model: 'Tea by the cup and by the tin',
    address: {
      line1: '3, Princess Street, Fort Kochi',
      city: 'Kochi',
      state: 'KL',
      zipCode: 682001,
    },
    gstin: '32AAFPM5612K1Z8',
    accountNumber: '50100023456789',
    bankCode: 'KESB0000123',
  },
  crumbs: {
    id: 'Crumbs00000001',
    name: 'Crumbs',
    owner: 'twoFactorOwner',
    model: 'Bread and cakes, baked every morning',
    address: {
      line1: '41, Hill Road, Bandra West',
      city: 'Mumbai',
      state: 'MH',
      zipCode: 400053,
    },
    gstin: '27AAHPL7723M1Z2',
    accountNumber: '50100034567890',
    bankCode: 'KESB0000123',
  },
  emberAndOak: {
    id: 'EmberAndOak001',
    name: 'Ember & Oak',
    owner: 'secureOwner',
    model: 'Furniture made to order',
    address: {
      line1: '88, Anna Salai',
      city: 'Chennai',
      state: 'TN',
      zipCode: 600017,
    },
    gstin: '33AAKPV9934Q1Z6',
    accountNumber: '50100045678901',
    bankCode: 'KESB0000123',
  },
  batikBay: {
    id: 'BatikBay000001',
    name: 'Batik Bay',
    owner: 'malaysianOwner',
    model: 'Batik cloth, printed by hand',
    address: {
      line1: '27, Lebuh Armenian',
      city: 'George Town',
      state: 'PNG',
      zipCode: 10200,
      country: 'MY',
    },
    gstin: '',
    accountNumber: '514012345678',
    bankCode: 'SELTMYKL',
  },
} as const satisfies Record<string, Shop>;
