import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useMigrationDone } from '#/core/store/storeMigration';
import { AppLoading } from './AppLoading';
import { migrateStore } from './migrateStore';

/** Holds the app back until the values of an older installation are where the app looks for them. */
export function StorageProvider({ children }: { children: ReactNode }) {
  const [migrationDone, setMigrationDone] = useMigrationDone();

  const migrate = useEffectEvent(async () => {
    await migrateStore();
    setMigrationDone(true);
  });

  useEffect(() => {
    if (!migrationDone) migrate();
  }, [migrationDone]);

  return migrationDone ? children : <AppLoading shouldHideSplash={false} />;
}
