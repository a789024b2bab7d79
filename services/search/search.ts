import { Hono } from 'hono';
import type { World } from '../world';

export const createSearch = (_world: World) => new Hono();
