import type { RowOf } from "../../content/table";
import { askCollected, collected } from "../../src/modules/chat/messages";
import { OtherPlayerInfoUtil } from "../../src/modules/chat/OtherPlayerInfoUtil";
import { ItemMaterialCfg } from "../../src/modules/config/itemTables";
import { AppearanceRefineCfg } from "../../src/modules/config/SkinRefineCfg";
import { StoreCfg } from "../../src/modules/config/StoreCfg";
import { INGOT } from "../../src/modules/player/currencies";
import type { AppearanceRecord, SkinRecord } from "../../src/modules/ride/messages";
import { type AppearanceSystem, systems } from "../../src/modules/ride/systems";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { onCard } from "../game/card";
import { type Player, rolePart } from "../game/Player";
import { eachPerson, personOf } from "../game/people";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { looks, looksOf } from "../scene/showRecord";
import { fightOf, strengthens, tellAttributes } from "./attributes";
import { countOf, give, spend, uses } from "./bag";
import { fulfils, isFunctionOpen } from "./functions";
import { growth } from "./player";
import { tellLooks } from "./scene";

type Amounts = readonly (readonly [itemId: number, count: number])[];
type Rank = RowOf<"appearance_rank">;

interface Refined {
  level: number;
  blessing: number;
}
interface OwnedSkin {
  star: number;
  readonly refines: Record<number, Refined>;
}
interface Appearance {
  star: number;
  blessing: number;
  /** 0 for none. */
  worn: number;
  readonly skins: Record<number, OwnedSkin>;
}

const SILENT = 0;
const ONE_KEY = 523;
const REFUSED = 10001;
const SHORT = 12020;
const SHORT_OF_INGOTS = 12012;

/** By the function of the system's skins. */
const appearances = rolePart("appearances", (): Record<number, Appearance> => ({}));

const appearanceOf = (player: Player, { skinFuncID }: AppearanceSystem): Appearance =>
  (appearances(player)[skinFuncID] ??= { star: 0, blessing: 0, worn: 0, skins: {} });

const ownedSkins = ({ skins }: Appearance): [showId: number, skin: OwnedSkin][] =>
  Object.entries(skins).map(([id, skin]) => [Number(id), skin]);

/** 0 while the player doesn't have the skin. */
export const skinStar = (player: Player, system: AppearanceSystem, showId: number): number =>
  appearanceOf(player, system).skins[showId]?.star ?? 0;

// ---- what it gives

const times = (attrs: readonly AttrPair[], count: number): AttrPair[] =>
  attrs.map(([id, value]) => [id, value * count]);

function skinAttrs({ skins }: AppearanceSystem, showId: number, { star, refines }: OwnedSkin): AttrPair[] {
  const row = skins.instance.getHuanhuaCfgByIdAndLev(showId, star);
  const refined = Object.entries(refines).flatMap(([kind, { level, blessing }]) =>
    times(AppearanceRefineCfg.instance.getCfgByTypeAndLv(showId, Number(kind), level)?.attrs ?? [], blessing),
  );
  return [...skins.instance.getSkinAttr(row, star), ...refined];
}

const rankAttrs = ({ ranks }: AppearanceSystem, { star }: Appearance): readonly AttrPair[] =>
  ranks.instance.getRideRankCfgBySt(star)?.attrs ?? [];

for (const system of Object.values(systems)) {
  strengthens((player) => {
    const own = appearanceOf(player, system);
    return [...rankAttrs(system, own), ...ownedSkins(own).flatMap(([id, skin]) => skinAttrs(system, id, skin))];
  }, system.name);
}

const powerOf = (player: Player, attrs: readonly AttrPair[]): number => fightOf(attrs, growth(player).level);

looks.push((player) => {
  const worn = Object.values(systems).map((system) => [system.part, appearanceOf(player, system).worn] as const);
  return Object.fromEntries(worn.filter(([, showId]) => showId > 0));
});

// ---- what others see

onCard(7, (person) =>
  OtherPlayerInfoUtil.systems.map((system) => {
    if (!system) return null;
    const own = appearanceOf(person, system);
    const stars = ownedSkins(own).reduce((sum, [, { star }]) => sum + star, 0);
    return [Number(looksOf(person)[system.part] ?? 0), stars, own.star];
  }),
);
onCard(16, (person) =>
  OtherPlayerInfoUtil.systems.flatMap((system) => {
    if (!system) return [];
    const own = appearanceOf(person, system);
    const attrs = ownedSkins(own).flatMap(([id, skin]) => skinAttrs(system, id, skin));
    return [
      [system.skinFuncID, ownedSkins(own).length, powerOf(person, [...rankAttrs(system, own), ...attrs])] as const,
    ];
  }),
);

answer(askCollected, (player, [id]) => {
  const person = personOf(id);
  if (!person) return;
  const owned = OtherPlayerInfoUtil.systems.map(
    (system) => system && ownedSkins(appearanceOf(person, system)).map(([showId, { star }]) => [showId, star] as const),
  );
  player.send(collected, [id, owned]);
});

// ---- what is told

function recordOf(player: Player, system: AppearanceSystem): AppearanceRecord {
  const own = appearanceOf(player, system);
  const { star, blessing, worn } = own;
  const skills = reachedSkill(system, star);
  const skins = ownedSkins(own).map(([id, skin]): SkinRecord => {
    const refines = Object.entries(skin.refines).map(
      ([kind, refined]) => [Number(kind), refined.level, refined.blessing] as const,
    );
    return [id, skin.star, powerOf(player, skinAttrs(system, id, skin)), refines];
  });
  return [[star, blessing, skills], [worn, skins], worn, powerOf(player, rankAttrs(system, own))];
}

/** The last skill that the rank has brought. */
function reachedSkill({ ranks }: AppearanceSystem, star: number): [skill: number, level: number, points: number][] {
  const id = ranks.instance.cfgs.findLast((row) => row.star <= star && row.skill.length > 0)?.skill[0] ?? 0;
  return id > 0 ? [[id, id % 10_000, 0]] : [];
}

function tellChange(player: Player, system: AppearanceSystem): void {
  player.send(system.messages.changed, recordOf(player, system));
  tellAttributes(player);
}

// ---- what is asked

for (const system of Object.values(systems)) {
  const { messages } = system;
  answer(messages.askInfo, (player) => player.send(messages.info, recordOf(player, system)));

  answer(messages.rankUp, (player, [buysMissing, oneKey]) => {
    const isOneKey = oneKey === 1 && isFunctionOpen(player, ONE_KEY);
    const code = rankUp(player, system, buysMissing === 1, isOneKey);
    if (code === 0) tellChange(player, system);
    player.send(messages.rankedUp, [code]);
  });

  answer(messages.refine, (player, [showId, kind]) => {
    const code = refine(player, system, showId, kind);
    if (code === 0) tellChange(player, system);
    player.send(messages.refined, [code]);
  });

  answer(messages.raise, (player, [showId]) => {
    const code = raise(player, system, showId);
    if (code === 0) tellChange(player, system);
    player.send(messages.raised, [code]);
  });

  answer(messages.show, (player, [showId]) => {
    const own = appearanceOf(player, system);
    const isOwned = !!own.skins[showId];
    if (isOwned) {
      own.worn = showId;
      player.send(messages.changed, recordOf(player, system));
      tellLooks(player);
    }
    player.send(messages.shown, [isOwned ? 0 : REFUSED, own.worn]);
  });
}

/** Adds blessing once, or with one key up to the next star or as far as the material reaches. */
function rankUp(player: Player, system: AppearanceSystem, buysMissing: boolean, oneKey: boolean): number {
  const own = appearanceOf(player, system);
  const { ranks, rankFuncID } = system;
  const row = ranks.instance.getRideRankCfgBySt(own.star);
  const [itemId = 0, count = 0, gain = 0] = row?.items ?? [];
  if (!row || !isFunctionOpen(player, rankFuncID) || own.star >= ranks.instance.maxStar || gain <= 0) return REFUSED;
  const wanted = oneKey ? Math.ceil((row.blessing - own.blessing) / gain) : 1;
  const held = countOf(player, itemId);
  const uses = buysMissing ? wanted : Math.min(wanted, Math.floor(held / count));
  if (uses <= 0) return SHORT;
  const needed = uses * count;
  if (!spend(player, needed > held ? [[itemId, held], ...priceOf(itemId, needed - held)] : [[itemId, needed]]))
    return SHORT_OF_INGOTS;
  own.blessing += uses * gain;
  for (let next: Rank | undefined = row; next && own.blessing >= next.blessing; ) {
    if (own.star >= ranks.instance.maxStar) break;
    own.blessing -= next.blessing;
    next = ranks.instance.getRideRankCfgBySt(++own.star);
  }
  return 0;
}

for (const system of Object.values(systems)) {
  /** Each fills a star, however much blessing it lacks. */
  uses.set(system.advancer, (player, count) => {
    const own = appearanceOf(player, system);
    const stars = Math.min(count, system.ranks.instance.maxStar - own.star);
    if (stars <= 0 || !isFunctionOpen(player, system.rankFuncID)) return REFUSED;
    if (!spend(player, [[system.advancer, stars]])) return SHORT;
    own.star += stars;
    own.blessing = 0;
    tellChange(player, system);
    return 0;
  });
}

/** What the shop asks for material; what it doesn't sell can't be paid. */
function priceOf(itemId: number, count: number): Amounts {
  const mallId = ItemMaterialCfg.instance.getItemCfgById(itemId)?.mallId ?? 0;
  const [currency = INGOT, price = Number.MAX_SAFE_INTEGER] = StoreCfg.instance.getCfgByitemId(mallId)?.price ?? [];
  return [[currency, price * count]];
}

function raise(player: Player, system: AppearanceSystem, showId: number): number {
  const own = appearanceOf(player, system);
  const skin = own.skins[showId];
  const star = skin?.star ?? 0;
  const skins = system.skins.instance;
  const row = skins.getHuanhuaCfgByIdAndLev(showId, star);
  const [itemId, count] = row?.items ?? [];
  const isPossible = isFunctionOpen(player, system.skinFuncID) && !!skins.getHuanhuaCfgByIdAndLev(showId, star + 1);
  if (!row || !itemId || !count || !isPossible || !fulfils(player, row.condtion)) return REFUSED;
  if (!spend(player, [[itemId, count]])) return SHORT;
  if (skin) skin.star++;
  else own.skins[showId] = { star: 1, refines: {} };
  return 0;
}

/** Takes as much as fits under the cap of the level; a full cap leads to the next level. */
function refine(player: Player, system: AppearanceSystem, showId: number, kind: number): number {
  const skin = appearanceOf(player, system).skins[showId];
  const table = AppearanceRefineCfg.instance;
  if (!skin || !isFunctionOpen(player, system.skinFuncID)) return REFUSED;
  const { level, blessing } = skin.refines[kind] ?? { level: 1, blessing: 0 };
  const row = table.getCfgByTypeAndLv(showId, kind, level);
  const [itemId, count] = row?.items ?? [];
  if (!row || !itemId || !count || row.humanLevel > skin.star || blessing >= row.blessing) return REFUSED;
  const bought = Math.min(row.blessing - blessing, Math.floor(countOf(player, itemId) / count));
  if (bought <= 0 || !spend(player, [[itemId, bought * count]])) return SHORT;
  const isFull = blessing + bought >= row.blessing && !!table.getCfgByTypeAndLv(showId, kind, level + 1);
  skin.refines[kind] = { level: isFull ? level + 1 : level, blessing: blessing + bought };
  return 0;
}

/** The mount is a step before its fourth rank, the magic weapon at the top, the tattoo has just begun. */
const SHOWN_STARS: Readonly<Record<number, number>> = { 13: 29, 30: 59, 175: 14, 33: 23, 178: 8, 321: 0 };

/** His best skin has one kind of refining begun, one in the middle and one at its end. */
const SHOWN_REFINES: Record<number, Refined> = {
  1: { level: 1, blessing: 12 },
  2: { level: 2, blessing: 35 },
  3: { level: 3, blessing: 100 },
};

/** In each system he has skins at different stars, one to activate, and others still before him. */
veteran((player) => {
  for (const system of Object.values(systems)) {
    const { skins, ranks, skinFuncID } = system;
    const groups = skins.instance.getGroupList().map((group) => skins.instance.getSkinCfgByType(group));
    const own = appearanceOf(player, system);
    own.star = SHOWN_STARS[skinFuncID] ?? 0;
    const row = ranks.instance.getRideRankCfgBySt(own.star);
    own.blessing = row ? Math.max(0, row.blessing - (row.items[2] ?? 0)) : 0;
    const [[first, second] = [], [third] = [], [fourth] = []] = groups;
    if (first) own.skins[first.showId] = { star: 2, refines: {} };
    if (second) own.skins[second.showId] = { star: 5, refines: structuredClone(SHOWN_REFINES) };
    if (third) own.skins[third.showId] = { star: 3, refines: {} };
    if (fourth) own.skins[fourth.showId] = { star: 1, refines: {} };
    own.worn = fourth?.showId ?? 0;
    give(player, [[system.advancer, 2]], SILENT);
  }
});

/** Some wear this, some that; the strongest have a look for everything. */
eachPerson((person, place) => {
  for (const [i, system] of Object.values(systems).entries()) {
    const ids = system.skins.instance
      .getGroupList()
      .flatMap((group) => system.skins.instance.getSkinCfgByType(group).map(({ showId }) => showId));
    const showId = ids[(place * 5 + i * 3) % ids.length];
    if (!showId || (place > 9 && (place + i) % 3 === 0)) continue;
    const own = appearanceOf(person, system);
    own.skins[showId] = { star: 1, refines: {} };
    own.worn = showId;
  }
});
