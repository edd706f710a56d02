import type { RowOf } from "../../content/table";
import { ItemMaterialCfg } from "../../src/modules/config/itemTables";
import type { SkinRefineCfg } from "../../src/modules/config/SkinRefineCfg";
import type { SkinTable } from "../../src/modules/config/SkinTable";
import { StoreCfg } from "../../src/modules/config/StoreCfg";
import { INGOT } from "../../src/modules/player/currencies";
import type { RankSkill, RefineRecord } from "../../src/modules/ride/messages";
import type { AttrPair } from "../../src/utils/attr/attributes";
import type { Player } from "../game/Player";
import { NO_INGOTS } from "../game/refusals";
import { countOf, spend } from "./bag";
import { fulfils, isFunctionOpen } from "./functions";

type Amounts = readonly (readonly [itemId: number, count: number])[];

export const REFUSED = 10001;
export const SHORT = 12020;
const ONE_KEY = 523;

interface Refined {
  level: number;
  blessing: number;
}
export interface OwnedSkin {
  star: number;
  readonly refines: Record<number, Refined>;
}

/** What a role has of something that climbs star by star, and of its skins. */
export interface Growing {
  star: number;
  blessing: number;
  /** 0 for none. */
  worn: number;
  readonly skins: Record<number, OwnedSkin>;
}
export const sprout = (): Growing => ({ star: 0, blessing: 0, worn: 0, skins: {} });

/** Where the costs and limits stand. */
export interface Growth {
  readonly rankFuncID: number;
  readonly skinFuncID: number;
  readonly maxStar: number;
  rankOf(star: number): Pick<RowOf<"appearance_rank">, "blessing" | "items"> | undefined;
  readonly skins: SkinTable;
  readonly refines: SkinRefineCfg;
}

export const ownedSkins = ({ skins }: Growing): [showId: number, skin: OwnedSkin][] =>
  Object.entries(skins).map(([id, skin]) => [Number(id), skin]);

export const refineRecords = ({ refines }: OwnedSkin): RefineRecord[] =>
  Object.entries(refines).map(([kind, { level, blessing }]) => [Number(kind), level, blessing]);

/** The last skill that the rank has brought. */
export function reachedSkill(
  ranks: readonly Pick<RowOf<"appearance_rank">, "star" | "skill">[],
  at: number,
): RankSkill[] {
  const id = ranks.findLast(({ star, skill }) => star <= at && skill.length > 0)?.skill[0] ?? 0;
  return id > 0 ? [[id, id % 10_000, 0]] : [];
}

export const times = (attrs: readonly AttrPair[], count: number): AttrPair[] =>
  attrs.map(([id, value]) => [id, value * count]);

/** What a skin gives: its attributes count once for each star, those of its refining for each point. */
export function skinAttrs({ skins, refines }: Growth, showId: number, skin: OwnedSkin): AttrPair[] {
  const refined = refineRecords(skin).flatMap(([kind, level, blessing]) =>
    times(refines.getCfgByTypeAndLv(showId, kind, level)?.attrs ?? [], blessing),
  );
  return [...skins.getSkinAttr(skins.getHuanhuaCfgByIdAndLev(showId, skin.star), skin.star), ...refined];
}

/** What the shop asks for material; what it doesn't sell can't be paid. */
function priceOf(itemId: number, count: number): Amounts {
  const mallId = ItemMaterialCfg.instance.getItemCfgById(itemId)?.mallId ?? 0;
  const [currency = INGOT, price = Number.MAX_SAFE_INTEGER] = StoreCfg.instance.getCfgByitemId(mallId)?.price ?? [];
  return [[currency, price * count]];
}

/** Adds blessing once, or with one key up to the next star or as far as the material reaches. Answers a code. */
export function rankUp(player: Player, own: Growing, growth: Growth, buysMissing: boolean, oneKey: boolean): number {
  const { rankOf, rankFuncID, maxStar } = growth;
  const row = rankOf(own.star);
  const [itemId = 0, count = 0, gain = 0] = row?.items ?? [];
  if (!row || !isFunctionOpen(player, rankFuncID) || own.star >= maxStar || gain <= 0) return REFUSED;
  const isOneKey = oneKey && isFunctionOpen(player, ONE_KEY);
  const wanted = isOneKey ? Math.ceil((row.blessing - own.blessing) / gain) : 1;
  const held = countOf(player, itemId);
  const uses = buysMissing ? wanted : Math.min(wanted, Math.floor(held / count));
  if (uses <= 0) return SHORT;
  const needed = uses * count;
  if (!spend(player, needed > held ? [[itemId, held], ...priceOf(itemId, needed - held)] : [[itemId, needed]]))
    return NO_INGOTS;
  own.blessing += uses * gain;
  for (let next: typeof row | undefined = row; next && own.blessing >= next.blessing && own.star < maxStar; ) {
    own.blessing -= next.blessing;
    next = rankOf(++own.star);
  }
  return 0;
}

/** Activates a skin or gives it one more star. `pay` answers whether the price is paid. */
export function raise(
  player: Player,
  own: Growing,
  { skinFuncID, skins }: Growth,
  showId: number,
  pay = payItems,
): number {
  const skin = own.skins[showId];
  const star = skin?.star ?? 0;
  const [row, next] = [star, star + 1].map((at) => skins.getHuanhuaCfgByIdAndLev(showId, at));
  if (!row || !next || !isFunctionOpen(player, skinFuncID) || !fulfils(player, row.condtion)) return REFUSED;
  const code = pay(player, row.items);
  if (code !== 0) return code;
  if (skin) skin.star++;
  else own.skins[showId] = { star: 1, refines: {} };
  return 0;
}

function payItems(player: Player, [itemId, count]: readonly number[]): number {
  if (!itemId || !count) return REFUSED;
  return spend(player, [[itemId, count]]) ? 0 : SHORT;
}

const REFINE_KINDS: readonly number[] = [1, 2, 3];

/** Takes as much as fits under the cap of the level; a full cap leads to the next level. */
export function refine(player: Player, own: Growing, growth: Growth, showId: number, kind: number): number {
  const skin = own.skins[showId];
  const { refines, skinFuncID } = growth;
  if (!skin || !REFINE_KINDS.includes(kind) || !isFunctionOpen(player, skinFuncID)) return REFUSED;
  const { level, blessing } = skin.refines[kind] ?? { level: 1, blessing: 0 };
  const row = refines.getCfgByTypeAndLv(showId, kind, level);
  const [itemId, count] = row?.items ?? [];
  if (!row || !itemId || !count || row.humanLevel > skin.star || blessing >= row.blessing) return REFUSED;
  const bought = Math.min(row.blessing - blessing, Math.floor(countOf(player, itemId) / count));
  if (bought <= 0 || !spend(player, [[itemId, bought * count]])) return SHORT;
  const isFull = blessing + bought >= row.blessing && !!refines.getCfgByTypeAndLv(showId, kind, level + 1);
  skin.refines[kind] = { level: isFull ? level + 1 : level, blessing: blessing + bought };
  return 0;
}
