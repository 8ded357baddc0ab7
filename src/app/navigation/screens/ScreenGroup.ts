import type { ComponentType } from 'react';
import type { RouteParams } from '#/routes/RouteParams';

/** Screens that load together, by route name. */
export type ScreenGroup = Partial<Record<keyof RouteParams, ComponentType>>;
