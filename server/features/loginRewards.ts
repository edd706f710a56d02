import { DataCfg } from "../../src/modules/config/DataCfg";
import { CLAIMABLE, claimLoginReward, loginRewards } from "../../src/modules/main/messages";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { dayPart } from "../game/periods";
import { answer } from "../game/requests";
import { give } from "./bag";
import { hasBoundPhone } from "./bindPhone";
import { TOLD } from "./gains";

const CLAIMED = 1;
/** Rewards that want more than a login. Features add theirs. */
export const earned = new Map<number, (player: Player) => boolean>([
  [524, ({ role }) => hasBoundPhone(role.account)],
  [5502, ({ session }) => /UJW(android|ios)WebView/.test(session?.userAgent ?? "")],
]);

const today = dayPart("loginRewards", () => ({ claimed: [] as number[] }));

function tell(player: Player): void {
  const { claimed } = today(player);
  const states = DataCfg.rows("action_login_reward").map(
    ({ actionId }) => [actionId, claimed.includes(actionId) ? CLAIMED : CLAIMABLE] as const,
  );
  player.send(loginRewards, [states, 0]);
}

keepsTold(tell);

answer(claimLoginReward, (player, [funcId]) => {
  const row = DataCfg.getCfgById("action_login_reward", funcId);
  const isEarned = earned.get(funcId)?.(player) ?? true;
  if (row && isEarned && !today(player).claimed.includes(funcId)) {
    today(player).claimed.push(funcId);
    give(player, row.tipsAward, TOLD);
  }
  tell(player);
});
