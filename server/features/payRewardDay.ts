/*
 * Rewards anyone who has ever paid with one award for each day since opening, claimed day by day.
 * Only the claimed days are stored; the rest follows from the payments and openDay. isDue decides
 * for claims and letters alike, so a day can't be paid both ways.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import {
  askPayRewardDays,
  claimPayRewardDay,
  type PayRewardDays,
  payRewardDayClaimed,
  payRewardDays,
} from "../../src/modules/payRewardDay/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { days } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom } from "./bag";
import { isFunctionOpen, runningActivities } from "./functions";
import { TOLD } from "./gains";
import { openDay } from "./player";
import { onPayment, paidSince } from "./recharge";
import { sendsUnclaimed } from "./unclaimed";

const FUNCTION = 27240;
const part = rolePart("payRewardDay", () => ({ claimed: [] as number[] }));

function infoOf(player: Player): PayRewardDays {
  const paid = paidSince(player);
  const { claimed } = part(player);
  const states = DataCfg.rows("pay_reward_day").map(({ day }) => [day, claimed.includes(day) ? 1 : 0] as const);
  return [paid, runningActivities.get(FUNCTION)?.(player)[4] ?? 0, 0, states, paid];
}
const tell = (player: Player): void => player.send(payRewardDays, infoOf(player));
answer(askPayRewardDays, tell);
keepsTold(tell);
onPayment.push((player) => {
  // Payments tell only those for whom the function is open, while askPayRewardDays is answered in
  // any case.
  if (isFunctionOpen(player, FUNCTION)) tell(player);
});

/** A day is paid from the next one on. */
const isDue = (player: Player, day: number): boolean =>
  paidSince(player) > 0 && day < openDay(player) && !part(player).claimed.includes(day);

/** The day after the last reward's is the last one to claim it. */
sendsUnclaimed(days(), "充值七日礼", (player) => {
  const rows = DataCfg.rows("pay_reward_day");
  // With seven rows this holds only when the period began on day 8. By then day 7 has been
  // claimable for one day, and whatever is still due goes out in one letter.
  if (openDay(player, days().begin) !== rows.length + 1) return [];
  return rows.filter(({ day }) => isDue(player, day)).flatMap(({ award }) => award);
});

function claim(player: Player, day: number): number {
  const { award = [] } = DataCfg.getCfgById("pay_reward_day", day) ?? {};
  // A day without a row has an empty award and is refused here, before anything is stored.
  if (award.length === 0 || !isDue(player, day) || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  if (!hasRoom(player, award)) return NO_ROOM;
  // Comes after the check for room, so a full bag doesn't use up the day.
  part(player).claimed.push(day);
  give(player, award, TOLD);
  return 0;
}

answer(claimPayRewardDay, (player, [day]) => {
  player.send(payRewardDayClaimed, [claim(player, day)]);
  // Sent after a refusal too, which sets right a client whose view of the days was out of date.
  tell(player);
});
