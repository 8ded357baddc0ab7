import type { ReactNode } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

type DashboardGuideProps = {
  picture: ReactNode;
  /** What the dashboard calls the place. */
  section: string;
  description: string;
  /** What is found there. */
  subjects?: string;
};

/** Tells where on the web dashboard something is that the app doesn't show. */
export function DashboardGuide(props: DashboardGuideProps) {
  const { picture, section, description, subjects } = props;
  const { t } = useTranslation();
  return (
    <View alignItems="center" gap={1.5} padding={2}>
      {picture}
      <Text size="xsmall" color="shade.960" style={{ textAlign: 'center' }}>
        {t('websiteAndAppDetails.webHooksText')}
        <Text weight="bold" color="shade.970">
          {section}
        </Text>
        {description}
        {subjects && (
          <Text weight="bold" color="shade.970">
            {subjects}
          </Text>
        )}
      </Text>
    </View>
  );
}
