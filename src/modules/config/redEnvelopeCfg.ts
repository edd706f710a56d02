/*
 * Looks up the row of a red packet by its id.
 */
import type { RowOf } from "../../../content/table";
import { DataCfg } from "./DataCfg";

/** What red packets say. */
export const redEnvelopeCfg = {
  getCfg: (id: number): RowOf<"red_envelope"> | null => DataCfg.getCfgById("red_envelope", id),
};
