/*
 * Builds the result windows from a settled message, one for a passed floor and one for the end of
 * the run. The floor's time is rounded up to whole seconds, so 12300 ms reads as 13, and floor 10
 * with 3 skipped names 13 as the floor reached.
 */
import type { Replied } from "../../net/message";
import { AcientTombCfg } from "../config/AcientTombCfg";
import { CopyResult } from "../result/CopyResult";
import { teamFloorText } from "../result/featureResults";
import { resultStatistics } from "../result/resultStatistics";
import type { tombSettled } from "./messages";
import { TeamAcientModel } from "./TeamAcientModel";

const FLOOR_MS = 3000;
const SECOND = 1000;

type Settled = Replied<typeof tombSettled>;

/** A floor is passed; the next one comes by itself. */
export const getResultTeamAcientLv = ([ms, floor, skipped]: Settled): CopyResult =>
  new CopyResult("胜利")
    .says(teamFloorText(Math.ceil(ms / SECOND), floor, floor + skipped))
    .addComponent("CompPlayerStatistcs2", resultStatistics.getCompPlayerStatistcs2VO("团队贡献"))
    .leave({ ms: FLOOR_MS, isLeave: false });

/** The run is over. */
export function getResultTeamAcientLvBig([, passed, , rewards = []]: Settled): CopyResult {
  // The count is capped at the highest configured floor.
  const floors = Math.min(AcientTombCfg.instance.maxLevel, passed);
  // Equalling the best total also counts as a record, but a run without a passed floor does not.
  const isRecord = floors > 0 && floors >= TeamAcientModel.Instance.levelRecordTotal;
  return new CopyResult("战斗结束").reached("通关层数", `${floors}层`, isRecord).rewards(rewards).leave();
}
