/*
 * Shows how long the search for a team has lasted, and once the team is complete, how long until
 * it starts. Both numbers come from one moment, which is set anew at every change of the match
 * state. Team changes redraw the heads, and a loop of one second keeps the text going from opening
 * to closing.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { BlendCfg } from "../config/BlendCfg";
import { STARTS } from "./messages";
import { TeamBattleCtrl } from "./TeamBattleCtrl";
import { TeamBattleModel } from "./TeamBattleModel";
import { TeamMatchAlertUI } from "./ui/TeamMatchAlertUI";

const [COUNTDOWN, SECOND] = [10705, 1000];
const [HEAD, FRAME] = [23, 24];

/** The player waits until his team is complete, and then until it starts. */
export class TeamMatchAlert extends TeamMatchAlertUI {
  /**
   * The moment of the last state change, in the timer's own time.
   */
  private since = 0;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    for (const head of [this.head1, this.head2, this.head3]) head.showVip(false);
    this.btnStop.on("click", this, () => TeamBattleCtrl.instance.stopMatch());
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "TEAM_BATTLE_MATCH_STATE_UPDATE", this, this.stateChanged);
    this.addAutoListener(GlobalData.dispatcher, "TEAM_BATTLE_MATCH_UPDATE", this, this.showTeam);
  }

  override onOpened(): void {
    super.onOpened();
    this.timerLoop(SECOND, this, this.tick);
    this.stateChanged();
    this.showTeam();
  }

  private stateChanged(): void {
    this.since = timer.now;
    this.tick();
  }

  private tick(): void {
    // Seconds are worked out from the clock instead of counted, so a late tick loses none. After
    // 3400 ms this gives 3; with a countdown of 10, 7 are left.
    const passed = Math.round((timer.now - this.since) / SECOND);
    const { matchState, isLeader, isHaveRoom } = TeamBattleModel.Instance;
    const left = Math.max(0, (BlendCfg.instance.getIntParam(COUNTDOWN)?.[0] ?? 0) - passed);
    this.stateTxt.text = matchState === STARTS ? `队伍已集齐，${left}秒后进入` : `正在寻找队友… ${passed}秒`;
    // A member of somebody else's team can't stop the search; the leader and a player without a
    // room can.
    this.btnStop.visible = isLeader || !isHaveRoom;
  }

  private showTeam(): void {
    const { seats } = TeamBattleModel.Instance;
    for (const [i, head] of [this.head1, this.head2, this.head3].entries()) {
      const member = seats[i];
      head.visible = member !== undefined;
      if (!member) continue;
      const [, , occ, , , , , , , look] = member;
      head.setHeadIcon(Number(look[HEAD]), occ);
      head.setHeadBg(Number(look[FRAME]));
    }
    // The stop button depends on who leads, and that may have changed with the team.
    this.tick();
  }

  override onClosed(type?: string): void {
    // The loop was started in onOpened, so it ends here and opening again doesn't add a second
    // one.
    this.clearTimer(this, this.tick);
    super.onClosed(type);
  }
}
