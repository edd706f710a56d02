import type { AttrPair } from "../../utils/attr/attributes";
import { calcAttr } from "../common/AttrUtil";
import { getSixItemPartById, getSixItemTypeById } from "../common/itemIds";
import { getItemQualityById } from "../common/items";
import type { ComposeRow } from "../config/ComposeCfg";
import { ItemMaterialCfg } from "../config/itemTables";
import { SixKarmaCfg, SOUL_SKILL } from "../config/SixKarmaCfg";
import { SkillCfg } from "../config/SkillCfg";
import type { Sect, SectPosition } from "./messages";

/** The rules of the six sects, for client and server. */

export const SECT_BAG = 11;

/** The quality of pieces that the power skill counts. */
const POWERFUL = 5;
/** Materials that end so take gear of any sect and position. */
const ANY = 99;

export const isPieceFor = (itemId: number, type: number, position: number): boolean =>
  getSixItemTypeById(itemId) === type && getSixItemPartById(itemId) === position;

/** The same piece of another sect. */
export const pieceOfSect = (itemId: number, type: number): number => itemId + (type - getSixItemTypeById(itemId)) * 10;

/** How high a skill can be now: each piece opens a level, for the power skill only good ones. */
export const skillTop = (kind: number, positions: readonly SectPosition[]): number =>
  positions.filter(([, , itemId]) => itemId > 0 && (kind === SOUL_SKILL || getItemQualityById(itemId) >= POWERFUL))
    .length;

/** The worn position whose next level costs least, the first of several. */
export function cheapestStep(type: number, positions: readonly SectPosition[]) {
  let cheapest: { readonly position: number; readonly cost: readonly [itemId: number, count: number] } | null = null;
  for (const [position, level, itemId] of positions) {
    const cost = itemId > 0 ? SixKarmaCfg.instance.getCfgPostionLevel(type, position, level)?.cost[0] : undefined;
    if (cost && (!cheapest || cost[1] < cheapest.cost[1])) cheapest = { position, cost };
  }
  return cheapest;
}

/** All that a sect gives: its gear, the levels of its positions, its skills. */
export function sectAttrs([type, positions, , skills]: Sect): AttrPair[] {
  const cfg = SixKarmaCfg.instance;
  const ofPositions = positions.flatMap(([position, level, itemId]) => [
    ...(ItemMaterialCfg.instance.getItemCfgById(itemId)?.attrs ?? []),
    ...(cfg.getCfgPostionLevel(type, position, level)?.attrs ?? []),
  ]);
  const ofSkills = skills.flatMap((level, i) => {
    const skill = cfg.getCfgSuitLevel(type, i + 1, level)?.skill ?? 0;
    return SkillCfg.instance.getCfgById(skill)?.tipAttrs ?? [];
  });
  return calcAttr([], [...ofPositions, ...ofSkills]);
}

/** What an advancement takes, piece by piece; the first one is what advances. */
export const slotsOf = ({ materials, extras }: ComposeRow): number[] =>
  [materials[0], extras[0]].flatMap((material) =>
    material ? Array.from({ length: material[1] }, () => material[0]) : [],
  );

export const fitsSlot = (slotId: number, itemId: number): boolean =>
  slotId % 100 === ANY ? Math.floor(itemId / 100) === Math.floor(slotId / 100) : itemId === slotId;
