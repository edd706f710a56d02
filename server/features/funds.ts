/*
 * Sells funds that pay out rewards by the day. For each fund the loop registers the telling of its
 * state, the purchase and the claim, all working on one record per player and fund. The purchase
 * sets since, from which stateOf derives the days that are ready, and settle clears the record
 * again.
 */
import { funds, type KnownFund } from "../../src/modules/activity_newserver/funds";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { dayNumber } from "../../src/modules/player/dayNumber";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED, SOLD_OUT } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { sells } from "./recharge";
import { tellsWithActivities } from "./schedule";
import { sendUnclaimed } from "./unclaimed";

interface Held {
  /** When it was paid; 0 before. */
  since: number;
  readonly claimed: number[];
}
const parts = rolePart("funds", (): Record<string, Held> => ({}));
/**
 * The record is created on first use and returned itself, so changes to it last.
 */
const own = (player: Player, { name }: KnownFund): Held => (parts(player)[name] ??= { since: 0, claimed: [] });

const daysOf = ({ name }: KnownFund) => DataCfg.rows("pay_tier").filter(({ event }) => event === name);

function stateOf(player: Player, fund: KnownFund, day: number): ClaimState {
  const { since, claimed } = own(player, fund);
  if (claimed.includes(day)) return ClaimState.claimed;
  // Earlier days stay ready: on day 3 the days 1 to 3 can be claimed, unless they are claimed
  // already.
  return since > 0 && dayNumber(since, clock.now()) >= day ? ClaimState.ready : ClaimState.notYet;
}

/**
 * Who has paid loses nothing when the event is over: all days that are left come by letter. Then, and when all are
 * claimed, it can be had anew.
 */
function settle(player: Player, fund: KnownFund): void {
  const held = own(player, fund);
  const left = daysOf(fund).filter(({ id }) => !held.claimed.includes(id));
  // Nothing happens without a purchase, or while the fund is open with days left. If it closes
  // after 3 of 7 days, the other 4 are sent.
  if (held.since === 0 || (isFunctionOpen(player, fund.funcId) && left.length > 0)) return;
  parts(player)[fund.name] = { since: 0, claimed: [] };
  const rewards = left.flatMap((day) => day.rewards);
  sendUnclaimed(player, fund.title, rewards);
}

for (const fund of funds) {
  const tell = (player: Player): void => {
    const isBought = own(player, fund).since > 0 ? 1 : 0;
    player.send(fund.state, [isBought, daysOf(fund).map(({ id }) => [id, stateOf(player, fund, id)] as const)]);
  };
  answer(fund.ask, tell);
  // Claiming the last day does not settle by itself, so until this runs the fund still counts as
  // bought.
  keepsTold((player) => settle(player, fund));
  tellsWithActivities(fund.funcId, tell);

  sells((index) => index === fund.product, {
    // Paid is asked first, so a buyer hears SOLD_OUT even when the function is closed.
    refusal: (player) => (own(player, fund).since > 0 ? SOLD_OUT : isFunctionOpen(player, fund.funcId) ? 0 : REFUSED),
    bought(player) {
      own(player, fund).since = clock.now();
      tell(player);
    },
  });

  answer(fund.claim, (player, [day]) => {
    const row = daysOf(fund).find(({ id }) => id === day);
    const isDue = row && isFunctionOpen(player, fund.funcId) && stateOf(player, fund, day) === ClaimState.ready;
    const code = !isDue ? REFUSED : hasRoom(player, row.rewards) ? 0 : NO_ROOM;
    if (row && code === 0) {
      // Noted before the state is told, so the day appears as claimed.
      own(player, fund).claimed.push(day);
      give(player, row.rewards, TOLD);
      tell(player);
    }
    player.send(fund.claimed, [code]);
  });
}
