import { type Activity, activities } from "../../content/plan/activities";
import { DataCfg } from "../../src/modules/config/DataCfg";
import type { ActivityRow } from "../../src/modules/funcOpen/messages";
import { days } from "../game/periods";
import { veteran } from "../game/veteran";
import { isFunctionOpen, runningActivities } from "./functions";
import { claimToday, earned, onceOnly } from "./loginRewards";
import { openDay } from "./player";
import { ticketDays } from "./tickets";
import { sendsUnclaimed } from "./unclaimed";

const [DAILY, FIRST, SEVEN_DAYS, DAYS] = [5700, 5701, 5702, 7];

// The first login's gift and the title come once; who has them needs to hear no more of them.
for (const funcId of [FIRST, SEVEN_DAYS]) {
  const byPlan = runningActivities.get(funcId);
  runningActivities.set(funcId, (player): ActivityRow => {
    return (!onceOnly.isClaimed(player, funcId) && byPlan?.(player)) || [funcId, 0, 0, 0, 0, []];
  });
  onceOnly.ids.add(funcId);
}
for (const funcId of [DAILY, FIRST]) earned.set(funcId, (player) => isFunctionOpen(player, funcId));
earned.set(SEVEN_DAYS, (player) => isFunctionOpen(player, SEVEN_DAYS) && ticketDays(player) >= DAYS);

/** Who has spent his tickets often enough gets the title, also when he hasn't come for it. */
const title: Activity | undefined = activities.find(({ id }) => id === SEVEN_DAYS);
sendsUnclaimed(days(), "金券称号", (player) => {
  const isLast = openDay(player, days().begin) === title?.days?.[1];
  if (!isLast || ticketDays(player) < DAYS || onceOnly.isClaimed(player, SEVEN_DAYS)) return [];
  return DataCfg.getCfgById("action_login_reward", SEVEN_DAYS)?.tipsAward ?? [];
});

veteran((player) => {
  onceOnly.take(player, FIRST);
  claimToday(player, DAILY);
});
