/*
 * Lists the score ranking that the model holds; opening sends a request and draws what is there,
 * and the JIAZU_GAME_SCORE_RANK event draws again.
 */
import { GlobalData } from "../../base/GlobalData";
import { JiazuGameCtrl } from "./JiazuGameCtrl";
import { JiazuGameModel } from "./JiazuGameModel";
import { JiazuGameScoreItem } from "./JiazuGameScoreItem";
import { JiazuGameListDialogUI } from "./ui/JiazuGameListDialogUI";

/** All guilds of the league by their points. */
export class JiazuGameRankDialog extends JiazuGameListDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.list.cell = JiazuGameScoreItem;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_GAME_SCORE_RANK", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.titleTxt.text = "积分排行";
    this.aboutTxt.text = "积分赛结束后，前八名晋级决赛圈";
    JiazuGameCtrl.instance.GetFamilyMatchScoreRankReq();
    this.show();
  }

  private show(): void {
    const { _scoreRank } = JiazuGameModel.instance;
    // The place is the index plus one, set before the four values of the row, as
    // JiazuGameScoreItem reads them; the order is the model's own.
    this.list.array = _scoreRank.map((row, i) => [i + 1, ...row] as const);
    this.emptyBox.visible = _scoreRank.length === 0;
  }
}
