/*
 * Maps the keys of the route table to route names: `LOGIN` gives 'LoginLanding'.
 */
import { routeTable } from './routeTable';

type RouteTable = typeof routeTable;

export type RouteName = RouteTable[keyof RouteTable]['name'];

const names = Object.entries(routeTable).map(([key, { name }]) => [key, name]);

/**
 * The type is spelled out because `Object.fromEntries` loses which key has which name.
 */
const RouteNames: Readonly<{ [Key in keyof RouteTable]: RouteTable[Key]['name'] }> = Object.freeze(
  Object.fromEntries(names),
);

export default RouteNames;
