import type { ActivityRow } from "../../src/modules/funcOpen/messages";
import { veteran } from "../game/veteran";
import { isFunctionOpen, runningActivities } from "./functions";
import { earned, onceOnly } from "./loginRewards";
import { ticketDays } from "./tickets";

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

veteran((player) => onceOnly.take(player, FIRST));
