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
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom } from "./bag";
import { isFunctionOpen, runningActivities } from "./functions";
import { TOLD } from "./gains";
import { openDay } from "./player";
import { onPayment, paidSince } from "./recharge";

const FUNCTION = 27240;
const part = rolePart("payRewardDay", () => ({ claimed: [] as number[] }));

function infoOf(player: Player): PayRewardDays {
  const paid = paidSince(player);
  const { claimed } = part(player);
  const days = DataCfg.rows("pay_reward_day").map(({ day }) => [day, claimed.includes(day) ? 1 : 0] as const);
  return [paid, runningActivities.get(FUNCTION)?.(player)[4] ?? 0, 0, days, paid];
}
const tell = (player: Player): void => player.send(payRewardDays, infoOf(player));
answer(askPayRewardDays, tell);
keepsTold(tell);
onPayment.push((player) => {
  if (isFunctionOpen(player, FUNCTION)) tell(player);
});

/** A day is paid from the next one on. */
function claim(player: Player, day: number): number {
  const { award = [] } = DataCfg.getCfgById("pay_reward_day", day) ?? {};
  const isDue = award.length > 0 && paidSince(player) > 0 && day < openDay(player);
  if (!isDue || !isFunctionOpen(player, FUNCTION) || part(player).claimed.includes(day)) return REFUSED;
  if (!hasRoom(player, award)) return NO_ROOM;
  part(player).claimed.push(day);
  give(player, award, TOLD);
  return 0;
}

answer(claimPayRewardDay, (player, [day]) => {
  player.send(payRewardDayClaimed, [claim(player, day)]);
  tell(player);
});
