/*
 * Lists the pairings of the player's own guild, from stored logs and the current match. Opening
 * asks for logs that are lacking and shows at once what is there; each answer raises
 * JIAZU_GAME_ATKED, which draws the list again.
 */
import { GlobalData } from "../../base/GlobalData";
import { JiazuModel } from "../jiazu/JiazuModel";
import { JiazuGameCtrl } from "./JiazuGameCtrl";
import { JiazuGameModel } from "./JiazuGameModel";
import { JiazuGamePairItem } from "./JiazuGamePairItem";
import type { Pairing } from "./messages";
import { FINAL, FIRST_FINAL } from "./params";
import { JiazuGameListDialogUI } from "./ui/JiazuGameListDialogUI";

/** What the own guild has fought this week. */
export class JiazuGameDataDialog extends JiazuGameListDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.list.cell = JiazuGamePairItem;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_GAME_ATKED", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.titleTxt.text = "我的战绩";
    this.aboutTxt.text = "本周帮会的全部对阵";
    const { _curNum, _historyData } = JiazuGameModel.instance;
    // With match 3 current and only log 0 stored, this asks for 1 and 2.
    const missing = [0, 1, 2, 3].filter((number) => number < _curNum && !_historyData.has(number));
    for (const number of _curNum > FIRST_FINAL ? [...missing, FINAL] : missing) {
      JiazuGameCtrl.instance.GetFamilyMatchLogReq(number);
    }
    this.show();
  }

  private show(): void {
    const { _curNum, _curData, _historyData } = JiazuGameModel.instance;
    const own = JiazuModel.instance.myJiazuId;
    // The current match is left out because _curData supplies it below. Sorting is needed since a
    // Map keeps the order in which logs arrived.
    const past = [..._historyData].filter(([number]) => number !== _curNum).sort(([a], [b]) => a - b);
    const all: readonly Pairing[] = [...past.flatMap(([, pairings]) => pairings), ..._curData];
    // Without a guild the own id is empty, so nothing is compared and the empty box shows.
    const rows = own === "" ? [] : all.filter(([, teams]) => teams.some((team) => team?.[0] === own));
    this.list.array = rows;
    this.emptyBox.visible = rows.length === 0;
  }
}
