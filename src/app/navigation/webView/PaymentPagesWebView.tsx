/*
 * Wraps the general WebView in dark colours, with its own header and a centred spinner as the
 * loader. Loading, messages and closing stay with WebView.
 */
import { View } from '#/quarl/old/View';
import { Spinner } from '#/shared/components/placeholders/Spinner';
import { SafeAreaView } from '#/shared/components/surface/SafeAreaView';
import { testId } from '#/shared/theme/testIds';
import { WebView } from './WebView';
import { WebPageHeader, type WebViewHeaderProps } from './WebViewHeader';

const DARK = 'rgba(17, 27, 51, 1)';

/**
 * Defined outside the screen's function so that its identity stays the same; a component made anew
 * on each draw would be mounted afresh each time.
 */
function PaymentPagesWebViewHeader(props: WebViewHeaderProps) {
  return (
    <WebPageHeader
      {...props}
      look={{
        background: DARK,
        title: 'primary.100',
        titleWeight: 'bold',
        details: 'primary.100',
        progress: 'primary.500',
        testID: testId('webview-payment-pages-header'),
      }}
    />
  );
}

/** The payment pages' own part of the dashboard, which is dark at the top. */
export function PaymentPagesWebView() {
  // With isDarkHeader the WebView leaves out its own top inset, so the area around it, in the
  // header's colour, is what lies at the top.
  return (
    <SafeAreaView color={DARK}>
      <WebView
        isDarkHeader
        HeaderComponent={PaymentPagesWebViewHeader}
        showLoader={
          <View flex={1} alignItems="center" justifyContent="center">
            <Spinner color="primary.500" size="large" />
          </View>
        }
      />
    </SafeAreaView>
  );
}
