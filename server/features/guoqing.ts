/*
 * Feeding the pet costs items, and each bite draws a prize and adds growth to a score that opens
 * rewards. Both feed() and claim() make their checks first, then change what is kept and give the
 * items, and end with tell(), so the player sees his new state before the answer with the code.
 * The score, the claimed ids and his own records stand in a part of the week, while the records of
 * a server live in a map in memory. What is due comes from rewardsDue() alone, for a claim as well
 * as for what is sent unclaimed.
 */
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/guoqing/messages";
import { summed } from "../../src/utils/summed";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { weekPart, weeks } from "../game/periods";
import { NO_ROOM, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { give, hasRoom, spend } from "./bag";
import { deed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { LISTED, TOLD } from "./gains";
import { pick } from "./lottery";
import { tellsWithActivities } from "./schedule";
import { sendsUnclaimed } from "./unclaimed";

/**
 * KEPT bounds both lists of records, the player's own and the server's.
 */
const [FEEDING, GROWTH, KEPT] = [902260, 1, 30];
const [WAITS, NOT_YET, CLAIMED] = [0, 1, 2];
/** Once, by what is left, or many at a time. */
const MOST = 100;

const pet = weekPart("festivalPet", () => ({
  score: 0,
  claimed: [] as number[],
  records: [] as messages.FeedingRecord[],
}));
/** The newest first, by server. */
const all = new Map<number, messages.FeedingRecord[]>();

const fed = deed("feeding");

const rewards = (): readonly RowOf<"operation_pet_reward">[] =>
  DataCfg.rows("operation_pet_reward").filter(({ type }) => type === GROWTH);

function tell(player: Player): void {
  const { score, claimed } = pet(player);
  const states = rewards().map(({ id, condition }) => {
    // Claimed is asked first, as the score still meets the condition after the claim. With a
    // condition of 300, a score of 299 gives NOT_YET and 320 gives WAITS until the id is among the
    // claimed.
    return [id, claimed.includes(id) ? CLAIMED : score >= condition ? WAITS : NOT_YET] as const;
  });
  player.send(messages.feeding, [score, weeks().end, states]);
}
tellsWithActivities(FEEDING, tell);
answer(messages.askFeeding, (player) => isFunctionOpen(player, FEEDING) && tell(player));

/** Sample people have begun to feed it. */
function recordsOf({ role: { serverId } }: Player): messages.FeedingRecord[] {
  let list = all.get(serverId);
  if (!list) {
    const foods = DataCfg.rows("operation_game_pet");
    list = people(serverId)
      .slice(0, 12)
      .map(({ role }, i) => {
        // The foods are dealt in turn: of three, the person at 4 gets the one at 1. With an empty
        // table the index is NaN, and the fallback stands in.
        const { pool, porgress } = foods[i % foods.length] ?? { pool: [], porgress: 0 };
        const [itemId, count] = pool[i % Math.max(1, pool.length)] ?? [0, 0];
        return [role.name, itemId, count, porgress] as const;
      });
    all.set(serverId, list);
  }
  return list;
}

function feed(player: Player, id: number, times: number): readonly [number, messages.FeedingRecord[], number] {
  const food = DataCfg.getCfgById("operation_game_pet", id);
  if (!food || times < 1 || times > MOST || !isFunctionOpen(player, FEEDING)) return [REFUSED, [], 0];
  const prizes = food.pool.map(([itemId, count, weight]) => ({ itemId, count, weight }));
  // The prizes are drawn before anything is paid, since the room needed depends on them. A refusal
  // further down drops the draw and costs nothing.
  const drawn = Array.from({ length: times }, () => pick(prizes));
  const gains = summed(drawn.flatMap((prize) => (prize ? [[prize.itemId, prize.count] as const] : [])));
  if (!hasRoom(player, gains)) return [NO_ROOM, [], 0];
  // This is the last step that can fail. The score, the deed and the records change only once the
  // food is paid for.
  if (
    !spend(
      player,
      food.cost.map(([item, count]) => [item, count * times] as const),
    )
  )
    return [TOO_FEW, [], 0];
  const growth = food.porgress * times;
  fed(player, times);
  const part = pet(player);
  part.score += growth;
  give(player, gains, LISTED);
  // Each gain stands with the growth of those bites that have brought it.
  const news = gains.map(([itemId, count]): messages.FeedingRecord => {
    // With a growth of 10 a bite and ten bites, three that brought one item and seven that brought
    // another make records of 30 and 70.
    const bites = drawn.filter((prize) => prize?.itemId === itemId).length;
    return [player.role.name, itemId, count, food.porgress * bites];
  });
  part.records = [...news, ...part.records].slice(0, KEPT);
  const list = recordsOf(player);
  // The list is the very array held for the server, so it must be changed in place for others to
  // see the news.
  list.unshift(...news);
  // The minimum matters: a plain 30 would stretch a shorter list with empty places.
  list.length = Math.min(list.length, KEPT);
  tell(player);
  return [0, news, growth];
}
answer(messages.feed, (player, [id, times]) => {
  const [code, news, growth] = feed(player, id, times);
  player.send(messages.fed, [code, news.map(([, itemId, count]) => [itemId, count] as const), growth]);
});

answer(messages.askRecords, (player, [kind]) => {
  player.send(messages.records, [kind === 0 ? pet(player).records : recordsOf(player)]);
});

function rewardsDue(player: Player): readonly RowOf<"operation_pet_reward">[] {
  const { score, claimed } = pet(player);
  return rewards().filter(({ id, condition }) => score >= condition && !claimed.includes(id));
}
sendsUnclaimed(weeks(), "灵宠成长奖励", (player) => rewardsDue(player).flatMap(({ reward }) => reward));

/** All that waits at once. */
function claim(player: Player): number {
  const due = rewardsDue(player);
  const items = due.flatMap(({ reward }) => reward);
  if (due.length === 0 || !isFunctionOpen(player, FEEDING)) return REFUSED;
  if (!hasRoom(player, items)) return NO_ROOM;
  // The ids are marked before tell(), which reads them; otherwise the player would be shown these
  // rewards as still waiting.
  pet(player).claimed.push(...due.map(({ id }) => id));
  give(player, items, TOLD);
  tell(player);
  return 0;
}
answer(messages.claimGrowth, (player) => player.send(messages.growthClaimed, [claim(player)]));
answer(messages.shareFeeding, (player) => player.send(messages.feedingShared, [0]));

veteran((player) => {
  // The costs of all foods are laid in one row, and the first two items of it are given.
  const [small, middle] = DataCfg.rows("operation_game_pet").flatMap(({ cost }) => cost.map(([id]) => id));
  give(
    player,
    [
      [small ?? 0, 60],
      [middle ?? 0, 7],
    ],
    0,
  );
  if (player.role.account === BACHELOR) return;
  const part = pet(player);
  // The first reward counts as claimed, and any other with a condition up to 320 waits to be
  // claimed.
  part.score = 320;
  part.claimed = rewards()
    .slice(0, 1)
    .map(({ id }) => id);
});
