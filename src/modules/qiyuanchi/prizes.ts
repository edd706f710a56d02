/*
 * Reads the prayer pool table and keeps the rows with ids from 1 to 51, both included.
 */
import type { RowOf } from "../../../content/table";
import { DataCfg } from "../config/DataCfg";

export type Prize = RowOf<"prayer_pool">;

/** Others are never shown. */
const LAST = 51;

export const shownPrizes = (): Prize[] => DataCfg.rows("prayer_pool").filter(({ id }) => id >= 1 && id <= LAST);
