import { DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import playerUrl from '@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm';
import type { VectorAnimationProps } from './VectorAnimation';

// Left to itself the player fetches this from a foreign server.
setWasmUrl(playerUrl);

/** The default export is what `lazy` asks for. */
export default function VectorPlayer({ animation, loops, plays = true }: VectorAnimationProps) {
  return (
    <DotLottieReact
      data={{ ...animation }}
      autoplay={plays}
      loop={loops}
      layout={{ fit: 'cover', align: [0.5, 0.5] }}
    />
  );
}
