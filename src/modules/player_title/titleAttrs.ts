import type { AttrPair } from "../../utils/attr/attributes";
import { DesignationCfg } from "../config/DesignationCfg";

/** What a title gives at a level; nothing at level 0. */
export const titleAttrs = (id: number, level: number): AttrPair[] =>
  level > 0
    ? (DesignationCfg.instance.getCfgById(id)?.attrs ?? []).map(([attrId, value]) => [attrId, value * level])
    : [];
