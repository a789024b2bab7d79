import type { ComponentType, ReactNode } from 'react';
import { decodeEscapes } from '@/app/browser/decodeEscapes';

export type RouteTransition = 'fade' | 'horizontal' | 'overlay' | 'vertical';

export interface RouteMatch {
  /** The pattern that matched. */
  path: string;
  /** The part of the address that it matched. */
  url: string;
  isExact: boolean;
  params: Record<string, string | undefined>;
}

export interface RouteProps {
  match: RouteMatch;
}

export interface RouteConfig {
  /** The pattern must match the whole path. */
  exact?: boolean;
  /** A slash at the end must match too. */
  strict?: boolean;
  /** Needs a logged-in user and an unlocked app. */
  privateRoute?: boolean;
  routeTransition?: RouteTransition;
  render?: (props: RouteProps) => ReactNode;
  component?: ComponentType<RouteProps>;
}

/** Settings per path pattern; the first pattern that matches counts. */
export type RouteTable = Record<string, RouteConfig>;

interface Pattern {
  expression: RegExp;
  names: string[];
}

const patterns = new Map<string, Pattern>();

/** Patterns hold parameters: ":name", ":name?" for one that may lack, ":name(expression)" for a limited one. */
const compile = (path: string, exact: boolean, strict: boolean): Pattern => {
  const key = `${path} ${exact} ${strict}`;
  const known = patterns.get(key);
  if (known) return known;
  const names: string[] = [];
  const source = (strict ? path : path.replace(/\/$/, '')).replace(
    /\/:(\w+)(?:\(([^()]+)\))?(\?)?|[.*+?^${}()|[\]\\]/g,
    (literal: string, name?: string, expression = '[^/]+?', optional?: string) => {
      if (!name) return `\\${literal}`;
      names.push(name);
      return optional ? `(?:/(${expression}))?` : `/(${expression})`;
    },
  );
  const optionalSlash = strict ? '' : '(?:/(?=$))?';
  const partEnd = strict && path.endsWith('/') ? '' : '(?=/|$)';
  const pattern = {
    expression: new RegExp(`^${source}${optionalSlash}${exact ? '$' : partEnd}`, 'i'),
    names,
  };
  patterns.set(key, pattern);
  return pattern;
};

export const matchPath = (
  pathname: string,
  path: string,
  { exact = false, strict = false }: Pick<RouteConfig, 'exact' | 'strict'> = {},
): RouteMatch | undefined => {
  const { expression, names } = compile(path, exact, strict);
  const found = expression.exec(pathname);
  if (!found) return undefined;
  const url = found[0] || '/';
  const params = Object.fromEntries(names.map((name, index) => [name, decodeEscapes(found[index + 1])]));
  return { path, url, isExact: pathname === url, params };
};

export const findRoute = (routes: RouteTable, pathname: string) => {
  for (const [path, route] of Object.entries(routes)) {
    const match = matchPath(pathname, path, route);
    if (match) return { route, match };
  }
  return undefined;
};
