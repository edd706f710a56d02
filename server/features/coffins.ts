/*
 * Puts what a boss at home drops into a coffin for its owner, who has two minutes to open it. The
 * contents wait in memory under the coffin's id; gathering first asks refusal, then finds hands
 * them over as spoils. Each day a number of openings are free, after which one costs the
 * configured price. The openings left are sent on request and after each opening.
 */
import type { Npc } from "../../src/game/scene/messages";
import { askOpenTimes, type Openings, openTimes, openTimesChanged } from "../../src/modules/bossHome/messages";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { PrivilegeCfg } from "../../src/modules/config/PrivilegeCfg";
import { SceneHomeBossCfg } from "../../src/modules/config/SceneHomeBossCfg";
import { BOSS_HOME } from "../../src/modules/dungeon/bossPlaces";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { dayPart } from "../game/periods";
import { TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { at } from "../scene/Room";
import { countOf, spend } from "./bag";
import { isOutgrown, spoilsOf } from "./bossFights";
import { gatherable } from "./gathering";
import { addSpoils } from "./spoils";
import { isSupreme } from "./supreme";
import { vipLevel } from "./vip";

const COFFIN_FUNCTION = 10;
const FREE_OPENINGS = 5;
const MORE_OPENINGS = 8;
/** What a coffin costs once they are used up. */
const PRICE = 10603;
const STAYS_MS = 120_000;
const OPEN_MS = 1500;
const FIRST_ID = 90_000_000;
const GONE = 11033;

const openings = dayPart("coffins", () => ({ opened: 0 }));

/**
 * Gives what is left and the total. If the privilege adds 3, the total is 8, and after 6 openings
 * this is [2, 8]. What is left never shows below 0, even if the total has shrunk since.
 */
function timesOf(player: Player): Openings {
  const total = FREE_OPENINGS + (PrivilegeCfg.instance.getVipInfoByLevel(vipLevel(player), MORE_OPENINGS)?.[1] ?? 0);
  return [Math.max(0, total - openings(player).opened), total];
}

answer(askOpenTimes, (player) => player.send(openTimes, [timesOf(player)]));
keepsTold((player) => player.send(openTimesChanged, [timesOf(player)]));

const price = () => {
  const [id = 0, count = 0] = BlendCfg.instance.getIntParam(PRICE) ?? [];
  return [[id, count]] as const;
};

/** What lies in coffins that nobody has opened yet. */
const contents = new Map<number, readonly (readonly [itemId: number, count: number])[]>();
/**
 * Raised before use, so the first coffin is 90000001.
 */
let lastId = FIRST_ID;

/** What a boss at home drops lies in a coffin that only its owner sees. */
spoilsOf.set(BOSS_HOME, ({ boss, owner, room, cell }) => {
  // An owner who has left the room or outgrown the boss gets no coffin.
  if (!owner || !room.fighters.has(owner.id) || isOutgrown(owner, boss)) return;
  const row = DataCfg.rows("npc").find(({ funcId }) => funcId === COFFIN_FUNCTION);
  if (!row) return;
  const id = ++lastId;
  // refusal reads the owner from the sixth place of this tuple and finds reads the id from the
  // first, so the order matters.
  const coffin: Npc = [id, row.id, 1, clock.now() + STAYS_MS, at(cell), owner.id];
  contents.set(id, SceneHomeBossCfg.instance.getCfgByBossId(boss.occ)?.rewards ?? []);
  room.showNpc(coffin, true);
  // Runs for opened coffins too; their contents are already gone by then, so the delete changes
  // nothing.
  clock.after(STAYS_MS, () => {
    contents.delete(id);
    room.showNpc(coffin, false);
  });
});

gatherable(COFFIN_FUNCTION, {
  comesBack: 0,
  stays: OPEN_MS,
  isEffortless: isSupreme,
  refusal(player, [id, , , , , owner]) {
    // Covers other people's coffins as well as those emptied or expired.
    if (owner !== player.id || !contents.has(id)) return GONE;
    const isFree = timesOf(player)[0] > 0;
    // Only looks at the bag; the price is taken in finds, when the opening is complete.
    return isFree || price().every(([item, count]) => countOf(player, item) >= count) ? 0 : TOO_FEW;
  },
  finds(player, [id]) {
    const items = contents.get(id) ?? [];
    // Removed before anything is handed over, so a coffin can't be emptied twice.
    contents.delete(id);
    // A free opening is used up before any price is asked.
    if (timesOf(player)[0] > 0) openings(player).opened++;
    else if (!spend(player, price())) return [];
    addSpoils(player, items);
    player.send(openTimesChanged, [timesOf(player)]);
    // Nothing is left for the gathering to give, as the items have gone out through addSpoils.
    return [];
  },
});
