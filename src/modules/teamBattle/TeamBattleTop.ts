/*
 * Feeds the wave numbers of TeamBattleModel into the banner inherited from FloorBanner, and runs
 * its tick when TEAM_BATTLE_LEVEL_UPDATE reports a change.
 */
import { GlobalData } from "../../base/GlobalData";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FloorBanner } from "../teamacient/FloorBanner";
import { TeamBattleModel } from "./TeamBattleModel";

/** The wave that the team fights, and how long it may still go on. */
export class TeamBattleTop extends FloorBanner {
  protected override initialize(): void {
    super.initialize();
    this.levelImg2.skin = "common/zi_shengli_bo.png";
    this.guanTxt.text = "波";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "TEAM_BATTLE_LEVEL_UPDATE", this, this.tick);
  }

  /**
   * Read from the models anew at each access, so nothing has to be kept in step here. There is a
   * skip only when jumpWave is above 0, given as deadline first, then wave. A current wave of 0,
   * as before the first message, is shown as 1.
   */
  protected override get floor() {
    const { currWave, jumpWave, targetTime, maxWare } = TeamBattleModel.Instance;
    const skip = jumpWave > 0 ? ([targetTime, jumpWave] as const) : undefined;
    return { level: Math.max(1, currWave), end: DungeonModel.instance.fightEnd, skip, isLast: currWave === maxWare };
  }
}
