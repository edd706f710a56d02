/*
 * Answers the requests for two kinds of login rewards. The first pays in one go for the days
 * played since the last payment, and `played.rewarded` remembers how far that went. The second
 * offers the rows of the current opening day, each once and only from a certain VIP level on; the
 * ids taken live in the day part, and the player is told again after a payment or a claim.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { LoginRewardCfg } from "../../src/modules/config/LoginRewardCfg";
import * as messages from "../../src/modules/login_reward/messages";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { summed } from "../../src/utils/summed";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { dayPart, days } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { daysPlayed, openDay, tellDaysPlayed } from "./player";
import { onPayment } from "./recharge";
import { tellsWithActivities } from "./schedule";
import { vipLevel } from "./vip";

const CUMULATIVE = 2401;
const FUNCTION = 902341;
/** The only set of rewards that the table has. */
const RANKED = 1;

/** Pays for all days that haven't been paid yet. */
function claim(player: Player): number {
  const played = daysPlayed(player);
  // With 3 days rewarded and 5 played, the rows of day 4 and day 5 are due and those up to day 3
  // stay out.
  const due = DataCfg.rows("day_gift").filter(
    ({ kind, day }) => kind === CUMULATIVE && day > played.rewarded && day <= played.count,
  );
  if (due.length === 0 || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  const gains = summed(due.flatMap(({ reward }) => reward));
  if (!hasRoom(player, gains)) return NO_ROOM;
  // Comes only after the room check, so a full bag leaves the same days due for the next try.
  played.rewarded = played.count;
  give(player, gains, TOLD);
  return 0;
}

answer(messages.claimLoginDays, (player) => {
  player.send(messages.loginDaysClaimed, [claim(player)]);
  tellDaysPlayed(player);
});

// ---- the first days of a server

const FIRST_DAYS = 191;
const today = dayPart("loginReward", () => ({ claimed: [] as number[] }));
const rowsToday = (player: Player) =>
  isFunctionOpen(player, FIRST_DAYS) ? LoginRewardCfg.instance.getCfgBytype(RANKED, openDay(player)) : [];

function infoOf(player: Player): messages.LoginRewardInfo {
  const { claimed } = today(player);
  // A claimed row stays claimed whatever the VIP level; the level only decides between ready and
  // not yet.
  const stateOf = ({ id, vip }: ReturnType<typeof rowsToday>[number]): ClaimState =>
    claimed.includes(id) ? ClaimState.claimed : vipLevel(player) >= vip ? ClaimState.ready : ClaimState.notYet;
  const rows = rowsToday(player).map((row) => [row.id, stateOf(row)] as const);
  return [RANKED, openDay(player), days().end - clock.now(), rows];
}
const tellToday = (player: Player): void => player.send(messages.loginRewardChanged, infoOf(player));
answer(messages.askLoginReward, (player) => player.send(messages.loginReward, infoOf(player)));
tellsWithActivities(FIRST_DAYS, tellToday);
onPayment.push(tellToday);

function claimToday(player: Player, id: number): number {
  // Looks only among the rows of today, so an id of another day, or one asked for while the
  // function is closed, is refused.
  const row = rowsToday(player).find((one) => one.id === id);
  const { claimed } = today(player);
  if (!row || claimed.includes(id) || vipLevel(player) < row.vip) return REFUSED;
  if (!hasRoom(player, row.reward)) return NO_ROOM;
  claimed.push(id);
  give(player, row.reward, TOLD);
  tellToday(player);
  return 0;
}
answer(messages.claimLoginReward, (player, [id]) => player.send(messages.loginRewardClaimed, [claimToday(player, id)]));
