/*
 * Draws both word marks twice: as they come, then in white on dark ground, where the second also
 * has its height set to 24.
 */
import { WordMark } from '#/quarl/WordMark';
import { Example } from '../Example';

export default function Brands() {
  return (
    <>
      <Example title="Word marks">
        <WordMark brand="Kestrane" />
        <WordMark brand="Ondrel" />
      </Example>
      <Example title="On dark ground" isDark>
        <WordMark brand="Kestrane" color="#FFFFFF" />
        <WordMark brand="Ondrel" height={24} color="#FFFFFF" />
      </Example>
    </>
  );
}
