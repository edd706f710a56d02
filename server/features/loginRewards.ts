import { DataCfg } from "../../src/modules/config/DataCfg";
import { CLAIMABLE, claimLoginReward, loginRewards } from "../../src/modules/main/messages";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { answer, onEntry } from "../game/requests";
import { give } from "./bag";
import { hasBoundPhone } from "./bindPhone";

const CLAIMED = 1;
/** Rewards that want more than a login. Features add theirs. */
export const earned = new Map<number, (player: Player) => boolean>([
  [524, ({ role }) => hasBoundPhone(role.account)],
  [5502, ({ session }) => /UJW(android|ios)WebView/.test(session?.userAgent ?? "")],
]);
/** Gains of this source are shown in the middle of the screen. */
const DAILY = 4;

const kept = rolePart("loginRewards", () => ({ day: "", claimed: [] as number[] }));

/** What a role has claimed today. */
function claimedToday(player: Player): number[] {
  const part = kept(player);
  const today = new Date(clock.now()).toDateString();
  if (part.day !== today) Object.assign(part, { day: today, claimed: [] });
  return part.claimed;
}

function tell(player: Player): void {
  const claimed = claimedToday(player);
  const states = DataCfg.rows("action_login_reward").map(
    ({ actionId }) => [actionId, claimed.includes(actionId) ? CLAIMED : CLAIMABLE] as const,
  );
  player.send(loginRewards, [states, 0]);
}

onEntry(tell);

answer(claimLoginReward, (player, [funcId]) => {
  const row = DataCfg.getCfgById("action_login_reward", funcId);
  const isEarned = earned.get(funcId)?.(player) ?? true;
  if (row && isEarned && !claimedToday(player).includes(funcId)) {
    claimedToday(player).push(funcId);
    give(player, row.tipsAward, DAILY);
  }
  tell(player);
});
