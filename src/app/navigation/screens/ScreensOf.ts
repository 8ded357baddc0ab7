import type { ComponentType } from 'react';
import type { routeTable, ScreenFileName } from '#/routes/routeTable';

type Row = (typeof routeTable)[keyof typeof routeTable];

/** The screens that the route table expects in a file, by route name. */
export type ScreensOf<File extends ScreenFileName> = Readonly<
  Record<Extract<Row, { file: File }>['name'], ComponentType>
>;
