/*
 * Describes how each product is introduced: its texts as translation keys, its icons by name and
 * its video by an id. `textsOf` fills in the five keys that follow one pattern, and each entry
 * adds its own list of points. The whole record is also the default of a remote value and is sent
 * as JSON text, which works because it holds nothing but strings, lists and records.
 */
import type { TextKey } from '#/i18n/TextKey';
import { buildConfig } from '#/platform/buildConfig';

/**
 * The keys are one spelling of the products and the values another: `payment_link` leads to
 * 'paymentLinks', which is the key into `ftuxProductConfig`.
 */
export const FTUXProductEnum = {
  payment_link: 'paymentLinks',
  payment_gateway: 'paymentGateway',
  qr_code: 'qrCode',
  payment_button: 'paymentButton',
  subscriptions: 'subscriptions',
} as const;
/**
 * The union of the values above, so a product added there keeps `ftuxProductConfig` from compiling
 * until it has an entry.
 */
export type FTUXProductEnum = (typeof FTUXProductEnum)[keyof typeof FTUXProductEnum];

export const FTUXProductTypeIconsEnum = {
  PAYMENT_LINKS_ICON_ONE: 'pl_ftux_icon_1',
  PAYMENT_LINKS_ICON_TWO: 'pl_ftux_icon_2',
  PAYMENT_GATEWAY_ICON_ONE: 'pg_ftux_icon_1',
  PAYMENT_GATEWAY_ICON_TWO: 'pg_ftux_icon_2',
  TAP_AND_PAY_ICON_ONE: 'tp_ftux_icon_1',
  TAP_AND_PAY_ICON_TWO: 'tp_ftux_icon_2',
  QR_CODE_ICON_ONE: 'qr_ftux_icon_1',
  QR_CODE_ICON_TWO: 'qr_ftux_icon_2',
  PAYMENT_BUTTON_ICON_ONE: 'pb_ftux_icon_1',
  PAYMENT_BUTTON_ICON_TWO: 'pb_ftux_icon_2',
  SUBSCRIPTIONS_ICON_ONE: 'subscriptions_ftux_icon_1',
  SUBSCRIPTIONS_ICON_TWO: 'subscriptions_ftux_icon_2',
  SUBSCRIPTIONS_ICON_THREE: 'subscriptions_ftux_icon_3',
} as const;
export type FTUXProductTypeIconsEnum =
  (typeof FTUXProductTypeIconsEnum)[keyof typeof FTUXProductTypeIconsEnum];

/** What introduces a product to a merchant who opens it for the first time. */
export type FtuxProductConfig = {
  productType: FTUXProductEnum;
  heading: TextKey;
  title: TextKey;
  description: TextKey;
  /** A hosted video; empty for none. */
  videoId: string;
  productInfoListTitle: TextKey;
  /**
   * Each `description` is written out as a full text key, since `textsOf` covers no list items and
   * their number varies: three for subscriptions, two for the others.
   */
  productInfoList: { icon: FTUXProductTypeIconsEnum; description: TextKey }[];
  footerCTALabel: TextKey;
};

type TextGroup = 'plFTUX' | 'pgFTUX' | 'qrFTUX' | 'paymentButtonFTUX' | 'subscriptionsFTUX';

/**
 * `as const` keeps the built texts as literal types, where a plain `string` wouldn't fit
 * `TextKey`. As `group` is a union, `heading` has the type of all five groups' headings at once,
 * so a new group needs all five texts to compile. 'plFTUX' gives 'plFTUX.heading', 'plFTUX.title'
 * and so on.
 */
function textsOf(group: TextGroup) {
  return {
    heading: `${group}.heading`,
    title: `${group}.title`,
    description: `${group}.description`,
    productInfoListTitle: `${group}.productInfoListTitle`,
    footerCTALabel: `${group}.footerCTALabel`,
  } as const;
}

/**
 * A record from the service takes the place of this one whole and isn't merged with it, so one
 * that holds only `qrCode` has no entry for the other four.
 */
export const ftuxProductConfig: Record<FTUXProductEnum, FtuxProductConfig> = {
  paymentLinks: {
    ...textsOf('plFTUX'),
    productType: 'paymentLinks',
    videoId: buildConfig.PAYMENT_LINKS_VIDEO_ID,
    productInfoList: [
      { icon: 'pl_ftux_icon_1', description: 'plFTUX.productInfoListItemOne' },
      { icon: 'pl_ftux_icon_2', description: 'plFTUX.productInfoListItemTwo' },
    ],
  },
  paymentGateway: {
    ...textsOf('pgFTUX'),
    productType: 'paymentGateway',
    videoId: '',
    productInfoList: [
      { icon: 'pg_ftux_icon_1', description: 'pgFTUX.productInfoListItemOne' },
      { icon: 'pg_ftux_icon_2', description: 'pgFTUX.productInfoListItemTwo' },
    ],
  },
  qrCode: {
    ...textsOf('qrFTUX'),
    productType: 'qrCode',
    videoId: '',
    productInfoList: [
      { icon: 'qr_ftux_icon_1', description: 'qrFTUX.productInfoListItemOne' },
      { icon: 'qr_ftux_icon_2', description: 'qrFTUX.productInfoListItemTwo' },
    ],
  },
  paymentButton: {
    ...textsOf('paymentButtonFTUX'),
    productType: 'paymentButton',
    videoId: buildConfig.PAYMENT_BUTTON_VIDEO_ID,
    productInfoList: [
      { icon: 'pb_ftux_icon_1', description: 'paymentButtonFTUX.productInfoListItemOne' },
      { icon: 'pb_ftux_icon_2', description: 'paymentButtonFTUX.productInfoListItemTwo' },
    ],
  },
  subscriptions: {
    ...textsOf('subscriptionsFTUX'),
    productType: 'subscriptions',
    videoId: buildConfig.SUBSCRIPTIONS_VIDEO_ID,
    productInfoList: [
      {
        icon: 'subscriptions_ftux_icon_1',
        description: 'subscriptionsFTUX.productInfoListItemOne',
      },
      {
        icon: 'subscriptions_ftux_icon_2',
        description: 'subscriptionsFTUX.productInfoListItemTwo',
      },
      {
        icon: 'subscriptions_ftux_icon_3',
        description: 'subscriptionsFTUX.productInfoListItemThree',
      },
    ],
  },
};
