/*
 * Handles the requests that make a spirit grow: its rank, skins, talents and god souls. The
 * requests that raise or reset something check and pay first, change the record from spiritOf only
 * then, and pass their code through finish before the reply reads the record again. Ranks and
 * skins share the rules of skinGrowth, to which growthOf() is handed; talents and souls have their
 * own rules here. A refusal comes back as a code beside the current state, so the client gets true
 * values either way.
 */
import { getItemSubTypeById, getItemTypeById } from "../../src/modules/common/itemIds";
import { getItemQualityById } from "../../src/modules/common/items";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { PsychicSkinCfg } from "../../src/modules/config/PsychicSkinCfg";
import type { SkinRecord } from "../../src/modules/ride/messages";
import * as messages from "../../src/modules/tongling/messages";
import type { Player } from "../game/Player";
import { NO_ROOM } from "../game/refusals";
import { answer } from "../game/requests";
import { countOf, give, hasRoom, spend } from "./bag";
import { feed } from "./companions";
import { TOLD } from "./gains";
import * as skinGrowth from "./skinGrowth";
import { REFUSED, SHORT } from "./skinGrowth";
import {
  finish,
  growthOf,
  hasSpirit,
  mayUse,
  numbered,
  powerOf,
  rankRecord,
  type Spirit,
  skillAttrs,
  skinRecord,
  soulRow,
  spiritOf,
  talentPoints,
  talentSkill,
} from "./spirit";

type Item = readonly [itemId: number, count: number];

const [TALENTS, GOD_SOULS] = [3181, 3182];
const RESET_COST = 901602;
const [MATERIAL, FRAGMENT] = [1, 64];

// ---- ranks and skins

answer(messages.rankUp, (player, [buysMissing, oneKey]) => {
  const own = spiritOf(player);
  const code = hasSpirit(player)
    ? skinGrowth.rankUp(player, own, growthOf(), buysMissing === 1, oneKey === 1)
    : REFUSED;
  // The elements are evaluated in order, so finish has run before rankRecord reads the record.
  player.send(messages.rankedUp, [finish(player, code), rankRecord(own)]);
});

/**
 * The fragments that an awakening takes, [quality, count] by [quality, count], from the named items in their order;
 * null when they don't suffice.
 */
function fragmentsFrom(player: Player, named: readonly number[], awake: readonly Item[]): Item[] | null {
  // Each entry of awake is filled greedily. For [4, 3] with two pieces of the first named fragment
  // and five of the second, both of quality 4, it takes 2 and then 1. The Set drops repeated ids,
  // which would otherwise count the same pieces twice for one entry.
  const taken = awake.flatMap(([quality, count]): Item[] => {
    let missing = count;
    return [...new Set(named)].flatMap((id): Item[] => {
      const isFragment = getItemTypeById(id) === MATERIAL && getItemSubTypeById(id) === FRAGMENT;
      const used = isFragment && getItemQualityById(id) === quality ? Math.min(missing, countOf(player, id)) : 0;
      missing -= used;
      return used > 0 ? [[id, used]] : [];
    });
  });
  const sum = (items: readonly Item[]): number => items.reduce((total, [, count]) => total + count, 0);
  // No entry can take more than its count, so equal sums mean that each entry is filled. An empty
  // awake gives null, so an awakening is never free.
  return awake.length > 0 && sum(taken) === sum(awake) ? taken : null;
}

function raiseSkin(player: Player, showId: number, named: readonly number[]): number {
  const own = spiritOf(player);
  // A skin not yet owned is looked up at star 0, so gaining it and raising it take the same path.
  const row = PsychicSkinCfg.instance.getHuanhuaCfgByIdAndLev(showId, own.skins[showId]?.star ?? 0);
  if (!row || !hasSpirit(player)) return REFUSED;
  if (row.items.length > 0) return skinGrowth.raise(player, own, growthOf(), showId);
  // A row without items is paid for by this callback instead. Fragments and room are both checked
  // before anything is spent; with the room checked later, the fragments would be gone and the
  // rewards would have no place.
  return skinGrowth.raise(player, own, growthOf(), showId, () => {
    const fragments = fragmentsFrom(player, named, row.awake);
    if (!fragments) return SHORT;
    if (!hasRoom(player, row.rewards)) return NO_ROOM;
    if (!spend(player, fragments)) return SHORT;
    give(player, row.rewards, TOLD);
    return 0;
  });
}

const toldSkin = (player: Player, showId: number): SkinRecord | null => {
  const skin = spiritOf(player).skins[showId];
  return skin ? skinRecord(player, showId, skin) : null;
};

answer(messages.addSkin, (player, [showId, named]) => {
  const code = finish(player, raiseSkin(player, showId, named));
  player.send(messages.skinAdded, [code, showId, toldSkin(player, showId)]);
});

answer(messages.refineSkin, (player, [showId, kind]) => {
  const code = hasSpirit(player) ? skinGrowth.refine(player, spiritOf(player), growthOf(), showId, kind) : REFUSED;
  player.send(messages.skinRefined, [finish(player, code), showId, toldSkin(player, showId)]);
});

answer(messages.showSkin, (player, [showId]) => {
  const own = spiritOf(player);
  const isOwned = !!own.skins[showId];
  if (isOwned) own.worn = showId;
  // A refused request gets the skin back that is still worn.
  player.send(messages.skinShown, [isOwned ? 0 : REFUSED, own.worn]);
});

// ---- talents

function raiseTalent(player: Player, slotId: number): number {
  const own = spiritOf(player);
  const { talents } = own;
  const row = DataCfg.getCfgByKeys("psychic_talent", slotId, (talents[slotId] ?? 0) + 1);
  // A required talent must have at least level 1, even where reqLevel is 0; a reqId of 0 asks for
  // nothing.
  const isFit = row && (row.reqId === 0 || (talents[row.reqId] ?? 0) >= Math.max(1, row.reqLevel));
  if (!isFit || !mayUse(player, TALENTS)) return REFUSED;
  if (talentPoints(own) < row.costPoint) return SHORT;
  // No balance of points is written, here or in resetTalents: only the talents change, and
  // talentPoints is asked again for the reply.
  talents[slotId] = row.level;
  return 0;
}

answer(messages.raiseTalent, (player, [slotId]) => {
  const code = finish(player, raiseTalent(player, slotId));
  const own = spiritOf(player);
  const level = own.talents[slotId] ?? 0;
  const skill = talentSkill(slotId, level);
  player.send(messages.talentRaised, [
    code,
    slotId,
    level,
    talentPoints(own),
    powerOf(player, skillAttrs(skill[0])),
    skill,
  ]);
});

/** Gives all points of a group back. */
function resetTalents(player: Player, group: number): number {
  const { talents } = spiritOf(player);
  // The row of level 1 tells the group of a slot, whatever level the talent has now.
  const slots = numbered(talents).flatMap(([slotId]) =>
    DataCfg.getCfgByKeys("psychic_talent", slotId, 1)?.groupType === group ? [slotId] : [],
  );
  const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(RESET_COST) ?? [];
  // A group without raised talents is refused before the price is paid.
  if (slots.length === 0 || !mayUse(player, TALENTS)) return REFUSED;
  if (!spend(player, [[itemId, count]])) return SHORT;
  for (const slotId of slots) delete talents[slotId];
  return 0;
}

answer(messages.resetTalents, (player, [group]) => {
  const code = finish(player, resetTalents(player, group));
  player.send(messages.talentsReset, [code, group, talentPoints(spiritOf(player))]);
});

// ---- god souls

const soulLevel = ({ souls }: Spirit, crestId: number, slot: number): number => souls[`${crestId}_${slot}`]?.level ?? 0;

/** An origin never rises above the lowest of the slots around it. */
function soulLimit(own: Spirit, crestId: number, slot: number): number {
  const top = soulRow(crestId, slot)?.level ?? 0;
  if (slot > 0) return top;
  const around = DataCfg.rows("psychic_god_soul").filter((row) => row.crestId === crestId && row.slot > 0);
  // With a top of 10 and slots around it at 3, 5 and 2, the origin may reach 2. A slot never fed
  // counts as 0 and holds the origin at 0.
  return Math.min(top, ...around.map((row) => soulLevel(own, crestId, row.slot)));
}

function raiseSoul(player: Player, crestId: number, slot: number): number {
  const own = spiritOf(player);
  const row = soulRow(crestId, slot);
  const fed = own.souls[`${crestId}_${slot}`] ?? { level: 0, count: 0 };
  const limit = soulLimit(own, crestId, slot);
  if (!row || !own.skins[crestId] || fed.level >= limit || !mayUse(player, GOD_SOULS)) return REFUSED;
  if (!feed(player, fed, row.costItemId, row.needCount, limit)) return SHORT;
  // A soul fed for the first time is stored only now, so a failed attempt leaves no empty record
  // behind.
  own.souls[`${crestId}_${slot}`] = fed;
  return 0;
}

answer(messages.raiseGodSoul, (player, [crestId, slot]) => {
  const code = finish(player, raiseSoul(player, crestId, slot));
  const { level, count } = spiritOf(player).souls[`${crestId}_${slot}`] ?? { level: 0, count: 0 };
  player.send(messages.godSoulRaised, [code, crestId, slot, level, count]);
});
