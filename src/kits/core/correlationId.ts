/*
 * Gives the page's correlation id, or else a new random UUID that differs on each call.
 */
import { getPageCorrelationId } from '@/app/request/correlationId';

export const getCorrelationId = () => getPageCorrelationId() || crypto.randomUUID();
