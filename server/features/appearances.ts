/*
 * Keeps ranks and skins for every appearance system, such as mounts, and registers the same
 * handlers, attributes and pills for each in loops over the systems. What a player has lies in one
 * role part by skinFuncID; the rules of growing are in skinGrowth, which gets the tables of a
 * system through growthOf. A request changes that state first, then the new record and attributes
 * are told, and the code of the answer goes out last. Other players see the same state through
 * looks and cards.
 */
import { askCollected, collected } from "../../src/modules/chat/messages";
import { OtherPlayerInfoUtil } from "../../src/modules/chat/OtherPlayerInfoUtil";
import { AppearanceRefineCfg } from "../../src/modules/config/SkinRefineCfg";
import { rankAt } from "../../src/modules/ride/growth";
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
import { give, spend, uses } from "./bag";
import { mark } from "./deeds";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";
import { tellLooks } from "./scene";
import {
  type Growing,
  type Growth,
  type OwnedSkin,
  ownedSkins,
  REFUSED,
  raise,
  rankUp,
  reachedSkill,
  refine,
  refineRecords,
  SHORT,
  skinAttrs,
  sprout,
} from "./skinGrowth";

const SILENT = 0;

/** By the function of the system's skins. */
const appearances = rolePart("appearances", (): Record<number, Growing> => ({}));

/**
 * Makes the entry when it is first asked for and keeps it, so callers may change what they get.
 * Looking at a person who has none therefore also writes to his role.
 */
const appearanceOf = (player: Player, { skinFuncID }: AppearanceSystem): Growing =>
  (appearances(player)[skinFuncID] ??= sprout());

/**
 * Hands skinGrowth the function ids and tables of one system, so that its rules needn't know which
 * system they work on.
 */
const growthOf = ({ ranks, skins, rankFuncID, skinFuncID }: AppearanceSystem): Growth => ({
  rankFuncID,
  skinFuncID,
  maxStar: ranks.instance.maxStar,
  rankOf: (star) => ranks.instance.getRideRankCfgBySt(star),
  skins: skins.instance,
  refines: AppearanceRefineCfg.instance,
});

/** 0 while the player doesn't have the skin. */
export const skinStar = (player: Player, system: AppearanceSystem, showId: number): number =>
  appearanceOf(player, system).skins[showId]?.star ?? 0;

/** How many stars its ranks have, from 0 on. */
export const rankStar = (player: Player, system: AppearanceSystem): number => appearanceOf(player, system).star;

/** The skins that a player has, with their stars. */
export const skinsOf = (player: Player, system: AppearanceSystem): (readonly [showId: number, star: number])[] =>
  ownedSkins(appearanceOf(player, system)).map(([showId, { star }]) => [showId, star] as const);

// ---- what it gives

const skinsAttrs = (system: AppearanceSystem, own: Growing): AttrPair[] =>
  ownedSkins(own).flatMap(([id, skin]) => skinAttrs(growthOf(system), id, skin));
/**
 * A star without a row of its own gives no attributes.
 */
const rankAttrs = ({ ranks }: AppearanceSystem, { star }: Growing): readonly AttrPair[] =>
  ranks.instance.getRideRankCfgBySt(star)?.attrs ?? [];

for (const system of Object.values(systems)) {
  // Ranks and skins are computed anew from the present state on every call; nothing has to be
  // taken back when a star changes.
  strengthens((player) => {
    const own = appearanceOf(player, system);
    return [...rankAttrs(system, own), ...skinsAttrs(system, own)];
  }, system.name);
}

/**
 * The same attributes can be worth a different power to another player, since his level goes into
 * it.
 */
const powerOf = (player: Player, attrs: readonly AttrPair[]): number => fightOf(attrs, growth(player).level);

looks.push((player) => {
  const worn = Object.values(systems).map((system) => [system.part, appearanceOf(player, system).worn] as const);
  // 0 means that nothing is worn, and such a part is left out of the look.
  return Object.fromEntries(worn.filter(([, showId]) => showId > 0));
});

// ---- what others see

onCard(7, (person) =>
  OtherPlayerInfoUtil.systems.map((system) => {
    // An empty place stays as null, because the entries are told apart only by their position.
    if (!system) return null;
    const own = appearanceOf(person, system);
    const stars = ownedSkins(own).reduce((sum, [, { star }]) => sum + star, 0);
    return [Number(looksOf(person)[system.part] ?? 0), stars, own.star];
  }),
);
onCard(16, (person) =>
  OtherPlayerInfoUtil.systems.flatMap((system) => {
    // Here empty places can be dropped, as each entry names its system.
    if (!system) return [];
    const own = appearanceOf(person, system);
    const attrs = [...rankAttrs(system, own), ...skinsAttrs(system, own)];
    return [[system.skinFuncID, ownedSkins(own).length, powerOf(person, attrs)] as const];
  }),
);

answer(askCollected, (player, [id]) => {
  const person = personOf(id);
  if (!person) return;
  // Empty places are passed on as they are, so the lists keep the positions of the systems.
  const owned = OtherPlayerInfoUtil.systems.map(
    (system) => system && ownedSkins(appearanceOf(person, system)).map(([showId, { star }]) => [showId, star] as const),
  );
  player.send(collected, [id, owned]);
});

// ---- what is told

function recordOf(player: Player, system: AppearanceSystem): AppearanceRecord {
  const own = appearanceOf(player, system);
  const { star, blessing, worn } = own;
  const skills = reachedSkill(system.ranks.instance.cfgs, star);
  const skins = ownedSkins(own).map(([id, skin]): SkinRecord => {
    // Power of this skin alone, with its refining; the power of the ranks is given separately at
    // the end of the record.
    const power = powerOf(player, skinAttrs(growthOf(system), id, skin));
    return [id, skin.star, power, refineRecords(skin)];
  });
  return [[star, blessing, skills], [worn, skins], worn, powerOf(player, rankAttrs(system, own))];
}

/**
 * For changes that touch attributes. The callers send their code after it, so a client has the new
 * state when the answer arrives.
 */
function tellChange(player: Player, system: AppearanceSystem): void {
  player.send(system.messages.changed, recordOf(player, system));
  tellAttributes(player);
}

// ---- what is asked

for (const system of Object.values(systems)) {
  const { messages } = system;
  answer(messages.askInfo, (player) => player.send(messages.info, recordOf(player, system)));

  // Both choices arrive as numbers, and only 1 means yes.
  answer(messages.rankUp, (player, [buysMissing, oneKey]) => {
    const code = rankUp(player, appearanceOf(player, system), growthOf(system), buysMissing === 1, oneKey === 1);
    if (code === 0) tellChange(player, system);
    player.send(messages.rankedUp, [code]);
  });

  answer(messages.refine, (player, [showId, kind]) => {
    const code = refine(player, appearanceOf(player, system), growthOf(system), showId, kind);
    if (code === 0) tellChange(player, system);
    player.send(messages.refined, [code]);
  });

  answer(messages.raise, (player, [showId]) => {
    const code = raise(player, appearanceOf(player, system), growthOf(system), showId);
    if (code === 0) tellChange(player, system);
    player.send(messages.raised, [code]);
  });

  answer(messages.show, (player, [showId]) => {
    const own = appearanceOf(player, system);
    const isOwned = !!own.skins[showId];
    if (isOwned) {
      own.worn = showId;
      // Only the record and the look are told: wearing another skin changes no attributes, since
      // all owned skins count.
      player.send(messages.changed, recordOf(player, system));
      tellLooks(player);
    }
    // On a refusal this is the skin he wore before, so the client can go back to it.
    player.send(messages.shown, [isOwned ? 0 : REFUSED, own.worn]);
  });
}

for (const system of Object.values(systems)) {
  // Goals elsewhere ask for this deed by its text, so the name of a system is part of the
  // agreement.
  mark(`rank of ${system.name}`, (player) => rankAt(appearanceOf(player, system).star));
  /** Each fills a star, however much blessing it lacks. */
  uses.set(system.advancer, (player, count) => {
    const own = appearanceOf(player, system);
    // Takes no more pills than stars are left: with a top of 60, a star of 58 and 5 pills asked
    // for, only 2 are used.
    const stars = Math.min(count, system.ranks.instance.maxStar - own.star);
    // At the top there are 0 stars to gain, and it is refused before anything is spent.
    if (stars <= 0 || !isFunctionOpen(player, system.rankFuncID)) return REFUSED;
    if (!spend(player, [[system.advancer, stars]])) return SHORT;
    own.star += stars;
    // Blessing belongs to the star that was just filled, so the next one begins at 0.
    own.blessing = 0;
    tellChange(player, system);
    return 0;
  });
}

/** The mount is a step before its fourth rank, the magic weapon at the top, the tattoo has just begun. */
const SHOWN_STARS: Readonly<Record<number, number>> = { 13: 29, 30: 59, 175: 14, 33: 23, 178: 8, 321: 0 };

/** His best skin has one kind of refining begun, one in the middle and one at its end. */
const SHOWN_REFINES: OwnedSkin["refines"] = {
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
    // One step short of a full star: where 100 is needed and a step gives 10, he has 90. It never
    // falls below 0.
    own.blessing = row ? Math.max(0, row.blessing - (row.items[2] ?? 0)) : 0;
    // Two skins come from the first group and one each from the second and third. The empty
    // defaults let a system with fewer groups pass.
    const [[first, second] = [], [third] = [], [fourth] = []] = groups;
    if (first) own.skins[first.showId] = { star: 2, refines: {} };
    // A copy for every skin, as refining changes levels in place and would otherwise change the
    // constant for all.
    if (second) own.skins[second.showId] = { star: 5, refines: structuredClone(SHOWN_REFINES) };
    if (third) own.skins[third.showId] = { star: 3, refines: {} };
    if (fourth) own.skins[fourth.showId] = { star: 1, refines: {} };
    own.worn = fourth?.showId ?? 0;
    give(player, [[system.advancer, 2]], SILENT);
  }
});

/** The strongest of the sample people is nearly at the top, everybody else a little behind the one before. */
const [STARS_OF_BEST, SHARE_OF_NEXT] = [58, 0.88];

/** Some wear this, some that; the strongest have a look for everything. */
eachPerson((person, place) => {
  for (const [i, system] of Object.values(systems).entries()) {
    const ids = system.skins.instance
      .getGroupList()
      .flatMap((group) => system.skins.instance.getSkinCfgByType(group).map(({ showId }) => showId));
    // Steps through the skins by place and system, so neighbours differ. Without any skins the
    // remainder is NaN, nothing is found, and the person is skipped below.
    const showId = ids[(place * 5 + i * 3) % ids.length];
    // Place 0 has 58 stars, place 1 has 51 and place 10 has 16. Set before the check below, so who
    // gets no skin still has his ranks.
    appearanceOf(person, system).star = Math.floor(STARS_OF_BEST * SHARE_OF_NEXT ** place);
    // Places 0 to 9 get a skin wherever there is one. From 10 on a system is left out when place
    // and index add up to a multiple of 3: place 10 goes without the one at index 2.
    if (!showId || (place > 9 && (place + i) % 3 === 0)) continue;
    const own = appearanceOf(person, system);
    own.skins[showId] = { star: 1, refines: {} };
    own.worn = showId;
  }
});
