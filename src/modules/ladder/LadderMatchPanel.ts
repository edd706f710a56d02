import { GlobalData } from "../../base/GlobalData";
import { pownerNumToString } from "../common/numbers";
import { PlayerModel } from "../player/PlayerModel";
import { LadderCtrl } from "./LadderCtrl";
import { LadderModel } from "./LadderModel";
import { Search } from "./messages";
import { LadderMatchUI } from "./ui/LadderMatchUI";

/** Who has found nobody after so long doesn't wait for ever. */
const LONGEST_S = 20;

/** The player waits for an opponent, and sees who it is. */
export class LadderMatchPanel extends LadderMatchUI {
  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    this.autoCloseTime = LONGEST_S;
    for (const head of [this.head1, this.head2]) head.showVip(false);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "TEAM_BATTLE_MATCH_STATE_UPDATE", this, this.update);
    this.addAutoListener(this.stopBtn, "click", this, this.stop);
    this.update();
  }

  private update(): void {
    const { roleName, occ, fight } = PlayerModel.instance;
    this.head1.setHeadIcon(0, occ);
    this.name1.text = roleName;
    this.fight1.text = `战力 ${pownerNumToString(fight)}`;
    const [state, opponent] = LadderModel.instance.search;
    if (state === Search.stopped) {
      this.close();
      return;
    }
    this.head2.visible = opponent !== null;
    this.name2.text = opponent?.[5] ?? "？？？";
    this.fight2.text = opponent ? `战力 ${pownerNumToString(opponent[13])}` : "";
    this.stateTxt.text = opponent ? "对手已至，即刻开战！" : "正在寻找势均力敌的对手…";
    this.stopBtn.visible = opponent === null;
    if (opponent) this.head2.setHeadIcon(opponent[23], opponent[1]);
  }

  /** Who doesn't want this one wants none. */
  private stop(): void {
    LadderModel.instance.autoMatch = false;
    LadderCtrl.instance.stopMatch();
  }
}
