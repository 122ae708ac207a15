import type { BackRequest, StackRoute } from './navigationTypes';

/** The stack after a back request, from the bottom up. The bottom route always stays. */
export function backRoutes(routes: readonly StackRoute[], request: BackRequest): StackRoute[] {
  if (Array.isArray(request)) return withoutNames(routes, request);
  if (typeof request === 'string') return backTo(routes, request);
  const count = Math.max(1, Math.trunc(Number(request ?? 1)) || 1);
  return routes.slice(0, Math.max(1, routes.length - count));
}

function withoutNames(routes: readonly StackRoute[], names: readonly string[]): StackRoute[] {
  const top = routes[routes.length - 1];
  const topStays = !names.includes(top.name);
  return routes
    .filter((route, index) => index === 0 || !names.includes(route.name))
    .map((route) =>
      // The top must not move while the screens beneath it vanish.
      topStays && route.name === top.name
        ? { ...route, params: { ...route.params, transition: 'null' as const } }
        : route,
    );
}

function backTo(routes: readonly StackRoute[], target: string): StackRoute[] {
  if (routes[routes.length - 1].name === target) return [...routes];
  const named = routes.findIndex((route) => route.name === target);
  if (named >= 0) return routes.slice(0, named + 1);
  const keyed = routes.findIndex((route) => route.key === target);
  return keyed > 0 ? routes.slice(0, keyed) : [...routes];
}
