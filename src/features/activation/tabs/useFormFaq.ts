import { AppScreenNames } from '#/core/analytics/screenNames';
import { trackOnForm } from '#/features/activation/formEvents';
import { useFaqPage } from '#/features/activation/useFaqPage';

/** Opens the company's answers to questions about the forms. */
export function useFormFaq() {
  const openFaqPage = useFaqPage(AppScreenNames.ACTIVATION_FORM);
  return () => {
    trackOnForm('Activation FAQ', 'Clicked');
    openFaqPage();
  };
}
