import { addTexts } from './catalogues';
import texts from './en/start.json';

declare const module: { hot: { accept: () => void } };

export const addStartTexts = () => addTexts('en', texts);

// A text that changes goes straight to the open page.
if (process.env.NODE_ENV === 'development') {
  addStartTexts();
  module.hot.accept();
}
