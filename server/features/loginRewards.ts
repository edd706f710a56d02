/*
 * Hands out the rewards of the login table, each once a day or, for ids listed in onceOnly, once
 * for good. Claims of the first sort sit in a part that lasts a day, the others in a part of the
 * role. The exported map and functions let other features add conditions or record claims
 * themselves. A claim must pass the row, the condition and both lists, and the full state is sent
 * back whatever the outcome.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { CLAIMABLE, claimLoginReward, loginRewards } from "../../src/modules/main/messages";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { dayPart } from "../game/periods";
import { answer } from "../game/requests";
import { give } from "./bag";
import { hasBoundPhone } from "./bindPhone";
import { TOLD } from "./gains";
import { onPayment } from "./recharge";
import { tellActivities } from "./schedule";
import { ticketDays } from "./tickets";

const CLAIMED = 1;
/** Rewards that want more than a login. Features add theirs. */
const isOn =
  (host: RegExp) =>
  ({ session }: Player): boolean =>
    host.test(session?.userAgent ?? "");
export const earned = new Map<number, (player: Player) => boolean>([
  // Each host rewards what its own players do there.
  ...[89011, 89012, 89013, 89014, 89015, 89016, 5101].map((id) => [id, isOn(/MicroMessenger/i)] as const),
  [5100, isOn(/Huawei|HMS|quickapp/i)],
  [5301, isOn(/Meituan|MTMiniGame/i)],
  [524, ({ role }) => hasBoundPhone(role.account)],
  [5502, isOn(/UJW(android|ios)WebView/)],
]);

const forever = rolePart("loginRewardsForever", () => ({ claimed: [] as number[] }));
/** Rewards that never come again. */
export const onceOnly = {
  ids: new Set<number>(),
  // Looks only at the lasting list; what was claimed today is checked separately.
  isClaimed: (player: Player, funcId: number): boolean => forever(player).claimed.includes(funcId),
  take: (player: Player, funcId: number): void => void forever(player).claimed.push(funcId),
};

const today = dayPart("loginRewards", () => ({ claimed: [] as number[] }));
export const claimToday = (player: Player, funcId: number): void => void today(player).claimed.push(funcId);

function tell(player: Player): void {
  // Both lists are joined, so a reward taken for good still shows as claimed on later days.
  const claimed = [...today(player).claimed, ...forever(player).claimed];
  // A reward whose condition isn't met is also sent as claimable; the condition is examined only
  // when it is claimed.
  const states = DataCfg.rows("action_login_reward").map(
    ({ actionId }) => [actionId, claimed.includes(actionId) ? CLAIMED : CLAIMABLE] as const,
  );
  player.send(loginRewards, [states, ticketDays(player)]);
}

keepsTold(tell);
// Tickets may have been spent on another day.
onPayment.push(tell);

answer(claimLoginReward, (player, [funcId]) => {
  const row = DataCfg.getCfgById("action_login_reward", funcId);
  // An id without an entry in the map needs nothing beyond the login.
  const isEarned = earned.get(funcId)?.(player) ?? true;
  const isClaimed = onceOnly.isClaimed(player, funcId) || today(player).claimed.includes(funcId);
  if (row && isEarned && !isClaimed) {
    // The claim is recorded before the items are given, and in one list only, which decides
    // whether the reward returns tomorrow.
    if (onceOnly.ids.has(funcId)) onceOnly.take(player, funcId);
    else claimToday(player, funcId);
    give(player, row.tipsAward, TOLD);
    tellActivities(player);
  }
  // Sent after a refusal too. There is no code for failure, so the unchanged states are the
  // answer.
  tell(player);
});
