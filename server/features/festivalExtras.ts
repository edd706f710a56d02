/*
 * Joins three shared lists: a killed boss adds one weighted drop, a payment event holds a reward
 * for each weekday, and one product gets a rule for refusing its sale. Each part has its own
 * function id. The event takes the function tell as its callback, and the same function answers
 * the client's question, so both paths build one and the same message from the event's states.
 */
import { festivalItems } from "../../content/festivals";
import * as messages from "../../src/modules/activity_cizhou/messages";
import { WAVES_MAP } from "../../src/modules/activityBossCity/places";
import { DataCfg } from "../../src/modules/config/DataCfg";
import type { Player } from "../game/Player";
import { days } from "../game/periods";
import { REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { give } from "./bag";
import { onDeed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { pick } from "./lottery";
import { payEvent } from "./payEvents";
import { paymentsOf, sells, timesBought } from "./recharge";
import { visitOf } from "./scene";
import { tellsWithActivities } from "./schedule";

// What bosses leave besides while the festival lasts, and what the first payment of a day brings.

const [DROPS, FIRST_PAY, TREASURES, WEEK] = [902229, 902235, 902236, 7];
const { stones, wish, incense, badge } = festivalItems;
const drops = [
  { id: badge, count: 2, weight: 4 },
  { id: stones[0], count: 1, weight: 3 },
  { id: wish, count: 1, weight: 2 },
  { id: incense, count: 1, weight: 2 },
];

onDeed.push((player, name) => {
  if (name !== "boss" || !isFunctionOpen(player, DROPS)) return;
  // Waves cost no attempt: their bosses would leave things without end.
  if (visitOf(player)?.room.sceneId === WAVES_MAP) return;
  const drop = pick(drops);
  // A draw that yields nothing gives nothing.
  if (drop) give(player, [[drop.id, drop.count]], TOLD);
});

/** Each day of the week has its own reward. */
const rowOf = (begin: number): number => new Date(begin).getDay() || WEEK;

const firstPay = payEvent({
  name: "festivalFirstPay",
  funcId: FIRST_PAY,
  period: days(),
  title: "每日首充",
  hears: "payments",
  tiers: () => DataCfg.rows("operation_fitst_day_pay").map(({ id, award }) => ({ id, rewards: award })),
  // The tier of the period's own weekday is the one that can be earned. On a Wednesday getDay() is
  // 3, so tier 3 answers 1 and the others 0; on a Sunday it is 0, which becomes 7. Further
  // payments on that day leave the answer at 1.
  earned: (player, { id }, { begin, end }) =>
    id === rowOf(begin) && paymentsOf(player, begin, end).length > 0 ? 1 : 0,
  tell,
});

function tell(player: Player): void {
  // A weekday without a row in the table is told with state 0.
  const row = rowOf(days().begin);
  const state = firstPay.states(player).find(([id]) => id === row)?.[1] ?? 0;
  player.send(messages.firstDayPay, [row, 0, days().end, state]);
}
tellsWithActivities(FIRST_PAY, tell);
answer(messages.askFirstDayPay, (player) => isFunctionOpen(player, FIRST_PAY) && tell(player));
answer(messages.claimFirstDayPay, (player) => {
  // The request doesn't choose the day: the row comes from the server's own date, so yesterday's
  // reward can't be asked for here.
  player.send(messages.firstDayPayClaimed, [firstPay.claim(player, rowOf(days().begin))]);
});

const TREASURE = 2202;
sells((index) => index === TREASURE, {
  // A closed function is refused first; while it is open, one purchase already made is enough to
  // sell out.
  refusal: (player) =>
    !isFunctionOpen(player, TREASURES) ? REFUSED : timesBought(player, TREASURE) > 0 ? SOLD_OUT : 0,
});
