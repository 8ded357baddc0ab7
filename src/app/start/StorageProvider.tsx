import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useMigrationDone } from '#/core/store/storeMigration';
import { AppLoading } from './AppLoading';
import { migrateStore } from './migrateStore';

/** Moves the values that an older version of the app has stored, and draws the app after that. */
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
