/*
 * Shows whether the nine floors are open and how long that lasts, and lets the player in. The
 * state is read from DungeonModel on every tick and again on a tap of the button, so nothing is
 * kept here that could grow old. The other buttons open ranks, awards and rules.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { msToMMSS } from "../common/timeFormats";
import { SceneCopyNineCfg } from "../config/SceneCopyNineCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { showRewards } from "../lilian/showRewards";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { NINE_SCENE, OLD, YOUNG, YOUNG_DAYS } from "./messages";
import { NineCtrl } from "./NineCtrl";
import { NineModel } from "./NineModel";
import { TOP_AWARDS } from "./nineWindows";
import { NineEntryUI } from "./ui/NineEntryUI";

const [OPEN, SECOND, RULE] = [2, 1000, 20025];

/** The way to the nine floors: when they open, and what waits on top. */
export class NineEntryPanel extends NineEntryUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.goBtn, "click", this, this.go);
    this.addAutoListener(this.ranksBtn, "click", this, () => NineCtrl.instance.getNineCopyRank());
    this.addAutoListener(this.awardsBtn, "click", this, () => WindowManager.instance.openDialog(TOP_AWARDS));
    this.addAutoListener(this.tipsBtn, "click", this, () => ruleHelp(RULE));
    // The countdown needs a steady beat; removeListeners stops it with the same caller and method.
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // Shows what the first place earns.
    const awards = SceneCopyNineCfg.instance.getRankAwards(1);
    showRewards(
      this.awardBox,
      awards.map(([id, count]) => [id, count] as const),
    );
    // Fills the texts at once instead of leaving them bare until the loop first fires.
    this.tick();
  }

  private get state(): readonly [state: number, next: number] {
    // With no state known, both values are 0, which reads as closed with no time left.
    const [, , state = 0, next = 0] = DungeonModel.instance.getCopySceneStateByType(NINE_SCENE) ?? [];
    return [state, next];
  }

  private tick(): void {
    const [state, next] = this.state;
    const isOpen = state === OPEN;
    this.stateTxt.text = isOpen ? "楼兰已开，距离结束" : "距离下次开启";
    // The time may run out before the next state arrives, so it stops at 0: with next at 65000, a
    // server time of 60000 leaves 5000 ms and 66000 leaves 0.
    this.timeTxt.text = msToMMSS(Math.max(0, next - GlobalData.serverTime));
    // Gray is only the look; the check in go is what turns a tap away.
    this.goBtn.gray = !isOpen;
  }

  /** Whoever has climbed already goes on where he was. */
  private go(): void {
    if (this.state[0] !== OPEN) {
      SystemNoticeManager.instance.addNotice("楼兰尚未开启", true);
      return;
    }
    // The day equal to YOUNG_DAYS still leads to YOUNG; OLD begins the day after.
    const mapId = PlayerModel.instance.openDay > YOUNG_DAYS ? OLD : YOUNG;
    // The floor is 1 until the server has told of a climb.
    void DungeonCtrl.instance.reqEnterScene(mapId, NineModel.instance.floor);
  }
}
