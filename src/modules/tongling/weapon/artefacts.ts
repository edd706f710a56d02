import type { RowOf } from "../../../../content/table";
import type { AttrPair } from "../../../utils/attr/attributes";
import { AttrUtil } from "../../common/AttrUtil";
import { ExteriorCfg } from "../../config/ExteriorCfg";
import { PsychicArtifactCfg } from "../../config/psychicTables";
import { PsychicModel } from "../PsychicModel";

/** The artefact of a spirit's skin as it stands now. */
export interface Artefact {
  readonly row: RowOf<"psychic_artifact">;
  readonly name: string;
  /** Of the skin; 0 while it isn't owned. */
  readonly star: number;
  /** The trial that waits, from 1. */
  readonly tier: number;
  readonly level: number;
  readonly power: number;
}

export function artefactOf(skinId: number): Artefact | null {
  const row = PsychicArtifactCfg.instance.getCfgByPsyhic(skinId);
  if (!row) return null;
  const model = PsychicModel.instance;
  const [, tier, level, power] = model.getWeapon(row.showId) ?? [row.showId, 1, 0, 0];
  const name = ExteriorCfg.instance.getCfgById(row.showId)?.name ?? "";
  return { row, name, star: model.getSkinInfoById(skinId)?.[1] ?? 0, tier, level, power };
}

/** Attributes count once for each level. */
export const attrsAt = (attrs: readonly AttrPair[], level: number): AttrPair[] =>
  attrs.map(([id, value]) => [id, value * level]);

export const attrTexts = (attrs: readonly AttrPair[], level: number): [name: string, value: string][] =>
  attrsAt(attrs, level).map((attr) => AttrUtil.getResultByAttr(attr));
