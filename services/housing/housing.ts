import { Hono } from 'hono';
import type { World } from '../world';

export const createHousing = (_world: World) => new Hono();
