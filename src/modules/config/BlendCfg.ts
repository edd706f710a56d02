/*
 * Reads the blend table by id and hands out either its numbers or its texts.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

const MARKED_WORDS = 900201;
const LOVE_WORDS = 900202;

/** The global parameters: a list of numbers and a list of texts by id. */
export class BlendCfg {
  static get instance(): BlendCfg {
    return accessor(BlendCfg);
  }

  getCfgById(id: number): RowOf<"blend"> | null {
    return DataCfg.getCfgById("blend", id);
  }

  getIntParam(id: number): readonly number[] | null {
    // Null tells a missing row from an empty list, so callers must handle both.
    return this.getCfgById(id)?.numbers ?? null;
  }

  getStringParam(id: number): readonly string[] | null {
    return this.getCfgById(id)?.texts ?? null;
  }

  get chatMarkedWords(): readonly string[] {
    // Unlike getStringParam, the two word lists turn a missing row into an empty list.
    return this.getStringParam(MARKED_WORDS) ?? [];
  }

  get chatQingyuanWords(): readonly string[] {
    return this.getStringParam(LOVE_WORDS) ?? [];
  }
}
