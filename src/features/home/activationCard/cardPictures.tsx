/*
 * Draws the pictures of the activation cards as SVG and lets a card choose one by name. Shared
 * parts, such as the form and the scanner, take their colours as props, so variants differ only in
 * what they pass. One table maps names to drawings, and both the name type and the list of names
 * derive from it. `Picture` looks the drawing up there and hides it from screen readers. `UpiIcon`
 * stays outside the table and is imported directly.
 */
import { View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { INK, PALE } from '#/quarl/illustrations/colors';

const WHITE = '#FFFFFF';
const LINE = '#C9D6E8';
const GREY = '#8395AF';
const FOLD = '#35C08A';
/**
 * The red of `LAMP` (240, 90, 100) at half opacity, so it turns pale over the white page. The two
 * have to be changed together.
 */
const FOLD_OF_REFUSED = 'rgba(240, 90, 100, 0.5)';
const LAMP = '#F05A64';

/**
 * A full line is 33 wide: the page's 45 less a margin of 6 on either side. The eighth starts at 25
 * + 7 × 4.6 = 57.2, still inside the height of 65.
 */
const LINE_WIDTHS = [33, 33, 27, 33, 30, 33, 33, 18];

/** A filled-in form, 45 by 65. */
function Page({ fold }: { fold: string }) {
  // Returns bare shapes without an `Svg`, so it has to stand inside one. The index can serve as
  // key because the list never changes, while its widths repeat.
  return (
    <>
      <Path d="M4 0H31L45 14V61a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4Z" fill={WHITE} />
      <Path d="M31 0L45 14H34a3 3 0 0 1-3-3Z" fill={fold} />
      <Rect x={6} y={8} width={11} height={11} rx={2} fill={PALE} />
      <Rect x={20} y={9} width={8} height={3} rx={1.5} fill={GREY} />
      <Rect x={20} y={15} width={8} height={3} rx={1.5} fill={GREY} />
      {LINE_WIDTHS.map((width, line) => (
        <Rect key={line} x={6} y={25 + line * 4.6} width={width} height={2} rx={1} fill={LINE} />
      ))}
    </>
  );
}

const FileIcon = () => (
  <Svg width={45} height={65} viewBox="0 0 45 65">
    <Page fold={FOLD} />
  </Svg>
);

type ScanProps = { width: number; height: number; fold: string; beam: string };

/** A form under a scanner's beam. */
function Scan({ width, height, fold, beam }: ScanProps) {
  // The viewBox stays the same whatever the size, so the drawing scales as a whole. At 0.8 the
  // page measures 36 by 52, and the shift of 9.5 and 8 centres it in 55 by 68. The beam comes last
  // because later shapes are painted over earlier ones.
  return (
    <Svg width={width} height={height} viewBox="0 0 55 68">
      <G transform="translate(9.5 8) scale(0.8)">
        <Page fold={fold} />
      </G>
      <Path
        d="M2 13V5a3 3 0 0 1 3-3h8M42 2h8a3 3 0 0 1 3 3v8M53 55v8a3 3 0 0 1-3 3h-8M13 66H5a3 3 0 0 1-3-3v-8"
        fill="none"
        stroke={GREY}
        strokeWidth={2.5}
        strokeLinecap="round"
      />
      <Rect x={2} y={36} width={51} height={3} rx={1.5} fill={beam} />
    </Svg>
  );
}

const UnderReviewIcon = () => <Scan width={55} height={68} fold={FOLD} beam="#586A85" />;
const UnderReviewRedIcon = () => <Scan width={55} height={68} fold={FOLD_OF_REFUSED} beam={LAMP} />;
const RejectIcon = () => <Scan width={40} height={50} fold={FOLD_OF_REFUSED} beam={LAMP} />;

/**
 * The camera is drawn upright in its own coordinates, then turned and moved as a group, so its
 * lamp moves with it. It follows the arm in order to cover the arm's end.
 */
const SecurityCameraIcon = () => (
  <Svg width={67} height={60} viewBox="0 0 67 60">
    <Rect x={1} y={20} width={7} height={34} rx={3} fill={GREY} />
    <Path d="M8 40h14l8-14" fill="none" stroke={GREY} strokeWidth={5} strokeLinejoin="round" />
    <G transform="translate(16 3) rotate(18)">
      <Rect width={44} height={20} rx={6} fill={WHITE} />
      <Rect x={38} y={3} width={12} height={14} rx={4} fill={LINE} />
      <Circle cx={9} cy={10} r={3} fill={LAMP} />
    </G>
  </Svg>
);

const LetterBoxIcon = () => (
  <Svg width={56} height={67} viewBox="0 0 56 67">
    <Rect x={26} y={42} width={7} height={25} rx={2} fill={WHITE} />
    <Rect x={38} y={1} width={2} height={20} rx={1} fill={LINE} />
    <Path d="M40 1h11l-3 4 3 4H40Z" fill={PALE} />
    <Path d="M13 16h29a11 11 0 0 1 11 11v17H13Z" fill={WHITE} />
    <Path d="M3 27a10 11 0 0 1 20 0v17H3Z" fill={LINE} />
    <Path d="M7 28a6 7 0 0 1 12 0v12H7Z" fill={INK} />
    <Rect x={40} y={35} width={13} height={5} rx={1} fill={FOLD} />
  </Svg>
);

/** The sign of UPI payments, 35 by 12. */
function UpiSign({ ink }: { ink: string }) {
  // Only the letters take `ink`: white for the bare icon, dark on the plane's white label, where
  // white would vanish.
  return (
    <>
      <Path
        d="M2.5 2v5a3 3 0 0 0 6 0V2M13 10.5V2h3.5a2.8 2.8 0 0 1 0 5.6H13M23 2v8.5"
        fill="none"
        stroke={ink}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M26.5 1l3 5-3 5Z" fill="#35A06B" />
      <Path d="M30.5 1l3 5-3 5Z" fill="#EE8A33" />
    </>
  );
}

export const UpiIcon = () => (
  <Svg width={35} height={12} viewBox="0 0 35 12">
    <UpiSign ink={WHITE} />
  </Svg>
);

/** A paper plane that brings UPI payments. */
const Airplane = () => (
  <Svg width={86} height={82} viewBox="0 0 86 82">
    <Path
      d="M4 78c14 2 25-3 24-12s-14-8-12 1 18 7 26-6"
      fill="none"
      stroke={GREY}
      strokeWidth={2}
      strokeLinecap="round"
    />
    <Path d="M84 4L8 36l22 9Z" fill={WHITE} />
    <Path d="M84 4L30 45l29 17Z" fill="#E4EAF3" />
    <Path d="M30 45v22l12-15Z" fill={GREY} />
    <G transform="translate(36 22) rotate(-8)">
      <Rect width={45} height={20} rx={4} fill={WHITE} />
      <G transform="translate(5 4)">
        <UpiSign ink={INK} />
      </G>
    </G>
  </Svg>
);

/**
 * A new picture needs only an entry here. The drawings take no props, since `Picture` passes none.
 */
const pictures = {
  file: FileIcon,
  underReview: UnderReviewIcon,
  underReviewRed: UnderReviewRedIcon,
  reject: RejectIcon,
  securityCamera: SecurityCameraIcon,
  letterBox: LetterBoxIcon,
  upiPlane: Airplane,
};

export type CardPicture = keyof typeof pictures;
/**
 * `Object.keys` is typed as plain strings; the cast holds because the literal above has exactly
 * these keys.
 */
export const cardPictures = Object.keys(pictures) as CardPicture[];

/** Says nothing that the text beside it doesn't, so screen readers pass over it. */
export function Picture({ name }: { name: CardPicture }) {
  // The capital letter matters: JSX would take a lowercase name for a built-in element.
  const Drawing = pictures[name];
  return (
    <View aria-hidden>
      <Drawing />
    </View>
  );
}
