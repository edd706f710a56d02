/*
 * Feeds FloorBanner with the floor, its end time and the next possible skip. Scene info marks the
 * floor as settled and a time sync clears that mark; both then call tick so that the banner
 * follows at once.
 */
import { GlobalData } from "../../base/GlobalData";
import { FloorBanner } from "./FloorBanner";
import { TeamAcientModel } from "./TeamAcientModel";

/** The floor of the tower on which the team is. */
export class TeamAcientWaveInfo extends FloorBanner {
  private isSettled = false;

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "TEAM_ACIENT_TIME_SYNC", this, this.settled, [false]);
    this.addAutoListener(dispatcher, "TEAM_ACIENT_SCENE_INFO", this, this.settled, [true]);
  }

  override onOpened(): void {
    this.isSettled = false;
    super.onOpened();
  }

  protected override get floor() {
    if (this.isSettled) return null;
    const model = TeamAcientModel.Instance;
    const level = model.getCurrentSceneLv();
    const isLast = model.isMaxLevel();
    // Picks the first skip whose moment is still ahead; on floor 10 a skip of 3 is passed on as
    // 13.
    const next = isLast ? undefined : model.getJumpInfo().find(([time]) => time > GlobalData.serverTime);
    return { level, end: model.targetTime, skip: next && ([next[0], level + next[1]] as const), isLast };
  }

  private settled(isSettled: boolean): void {
    this.isSettled = isSettled;
    this.tick();
  }
}
