/*
 * Keeps a level and experience for each player's tree, both counted for the current week, and
 * raises them with items from the bag. A request to feed runs through checks, then spends the
 * items, adds their experience and lets grow turn it into levels and rewards. The new state goes
 * out before the result code does. Reads and writes go through thisWeek, so numbers of an earlier
 * week are not carried on.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { askTree, feedTree, type TreeState, tree, treeFed } from "../../src/modules/qingtongtree/messages";
import { waysOf } from "../../src/modules/qingtongtree/waysOf";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { renew, weeks } from "../game/periods";
import { NOT_OPEN, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";

const FUNCTION = 901220;
const MOST_AT_ONCE = 100;
const GROWN = 11053;

const record = rolePart("bronzeTree", () => ({ week: "", level: 1, exp: 0 }));

/** Each event takes a week, from Monday to Monday. */
const thisWeek = (player: Player): ReturnType<typeof record> =>
  renew(record(player), "week", weeks(), { level: 1, exp: 0 });

function tell(player: Player, way = 0): void {
  const { level, exp } = thisWeek(player);
  const state: TreeState = [level, exp, isFunctionOpen(player, FUNCTION) ? weeks().end - clock.now() : 0];
  player.send(tree, [state, way]);
}

answer(askTree, (player) => tell(player));

function feed(player: Player, way: number, count: number): number {
  const own = thisWeek(player);
  const row = DataCfg.getCfgById("tree", own.level);
  // Ways count from 1, so way 1 reads index 0. An unknown way or level leaves item undefined,
  // which is refused below.
  const [item, , exp = 0] = (row && waysOf(row)[way - 1]) || [];
  if (!isFunctionOpen(player, FUNCTION)) return NOT_OPEN;
  if (!row || !item || count < 1 || count > MOST_AT_ONCE) return REFUSED;
  // A need of 0 marks the last level. This stands before spend, so a grown tree takes no items.
  if (row.need === 0) return GROWN;
  if (!spend(player, [[item, count]])) return REFUSED;
  // The row is that of the level before feeding, so its pow holds for the whole batch: exp 10, pow
  // 2 and count 5 add 100.
  own.exp += exp * row.pow * count;
  grow(player);
  tell(player, way);
  return 0;
}

/** What is too much for one level counts for the next. */
function grow(player: Player): void {
  const own = thisWeek(player);
  // One feeding can pass several levels: with needs of 100 and 150, 270 experience at level 1 ends
  // at level 3 with 20 left. A level without a row counts as need 0 and ends the loop.
  for (;;) {
    const need = DataCfg.getCfgById("tree", own.level)?.need ?? 0;
    if (need === 0 || own.exp < need) return;
    own.exp -= need;
    own.level++;
    // The level has already been raised, so these are the rewards of the level just reached.
    give(player, DataCfg.getCfgById("tree", own.level)?.rewards ?? [], TOLD);
  }
}

answer(feedTree, (player, [way, count]) => player.send(treeFed, [feed(player, way, count)]));

veteran((player) => {
  Object.assign(thisWeek(player), { level: 3, exp: 640 });
  const row = DataCfg.getCfgById("tree", 3);
  const food = row ? waysOf(row).flatMap(([id]) => (id ? [[id, 12] as const] : [])) : [];
  give(player, food, 0);
});
