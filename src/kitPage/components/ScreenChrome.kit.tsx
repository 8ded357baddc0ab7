/*
 * Sets the parts around a screen side by side: headers, safe areas and a dark container. Two
 * different components are both called SafeAreaView, so one is imported under another name. They
 * take their colour differently: the first gets a token, 'background.400', the other a value read
 * from the theme.
 */
import { Search } from '#/quarl/icons/Search';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { TouchableIcon } from '#/shared/components/buttons/TouchableIcon';
import { Header } from '#/shared/components/headers/Header';
import { DarkBackgroundContainer } from '#/shared/components/pages/DarkBackgroundContainer';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { SafeAreaView as SurfaceSafeAreaView } from '#/shared/components/surface/SafeAreaView';
import { useTheme } from '#/shared/theme/theme';
import { Example } from '../Example';

/**
 * Goes nowhere, but passing it is what sets the later headers apart from the one with a title
 * alone.
 */
const goBack = () => {};
/**
 * Can be made once at module level because it needs no state and no props of ScreenChrome.
 */
const searchButton = <TouchableIcon name={Search} accessibilityLabel="Search" />;

export default function ScreenChrome() {
  // Read inside the component because hooks can't run at module level.
  const { surface } = useTheme().colors;
  return (
    <>
      <Example title="Header" direction="column">
        <Header title="Title alone" />
        <Header title="With a way back" onBack={goBack} />
        <Header
          title="Flat, and with more to say than there is room for"
          onBack={goBack}
          right={searchButton}
          hasShadow={false}
        />
      </Example>
      <Example title="Safe areas" direction="column">
        <View height={6}>
          <SafeAreaView color="background.400">
            <Text>A colour token</Text>
          </SafeAreaView>
        </View>
        <View height={6}>
          <SurfaceSafeAreaView color={surface.background.level1.lowContrast}>
            <Text>A colour value</Text>
          </SurfaceSafeAreaView>
        </View>
      </Example>
      <Example title="Dark background" direction="column">
        <DarkBackgroundContainer padding={2}>
          <Text color="light.900">On the brand's dark blue</Text>
        </DarkBackgroundContainer>
      </Example>
    </>
  );
}
