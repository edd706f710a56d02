/*
 * Fills a ranking list and dresses the figure of its first from ArenaModel. Opening asks the
 * controller for the ranks and at once draws what the model already holds; each ARENA_RANKS_UPDATE
 * draws again. The figure stays hidden for a moment after it is dressed, by a single timer that a
 * redraw restarts and removeListeners clears.
 */
import { GlobalData } from "../../base/GlobalData";
import { ArenaCfg } from "../config/ArenaCfg";
import { ArenaCtrl } from "./ArenaCtrl";
import { ArenaModel } from "./ArenaModel";
import { BANDS, rankRows } from "./rankBands";
import { showOpponent } from "./showOpponent";
import { JiuMenArenaRankAlertUI } from "./ui/JiuMenArenaRankAlertUI";

const DRESSING_MS = 300;
const FIGURE_SCALE = 0.8;

/** The three best by name, and what all ranks bring each day. */
export class JiuMenArenaRankAlert extends JiuMenArenaRankAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.figure.visible = false;
    this.figure.avatarScale = FIGURE_SCALE;
    // Twelve rows stand here before any ranks have come: three without names and nine bands.
    this.list.datas = rankRows([], BANDS);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ARENA_RANKS_UPDATE", this, this.updateRanks);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showLeader);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    ArenaCtrl.instance.getArenaRank();
    this.updateRanks();
  }

  private updateRanks(): void {
    const { ranks, ownRow, arenaObj } = ArenaModel.instance;
    if (ranks) {
      this.list.datas = rankRows(ranks, BANDS);
      if (ownRow) {
        // The rank is looked up in the table; where that gives null the text says 未上榜 instead of a
        // number.
        const isRanked = ArenaCfg.instance.getCfgByRank(ownRow[4]) !== null;
        this.myRankTxt.text = `我的排名：${isRanked ? `第${ownRow[4]}名` : "未上榜"}`;
      }
    }
    // A reveal still pending from an earlier update would show the figure before the new clothes
    // had their 300 ms.
    this.clearTimer(this, this.showLeader);
    if (!arenaObj) return;
    this.figure.visible = false;
    showOpponent(this.figure, arenaObj);
    this.timerOnce(DRESSING_MS, this, this.showLeader);
  }

  private showLeader(): void {
    this.figure.visible = true;
  }
}
