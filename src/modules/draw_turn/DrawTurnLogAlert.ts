/*
 * Shows two tabs for one wheel: the chances of every round, read from the tables, and the list of
 * wins, which comes from the server. Opening with a wheel's number asks for the wins at once,
 * while the chances need no request. Each change of tab switches the visible panel and fills its
 * list anew, and an update of the log refills the wins whenever it arrives.
 */
import { GlobalData } from "../../base/GlobalData";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getColorById, getNameById } from "../common/items";
import { timeStampToDate } from "../common/timeFormats";
import { OddsRow } from "../commonAlert/OddsRow";
import type { OddsGroup } from "../commonAlert/odds";
import { DrawTurnUnitCfg } from "../config/DrawTurnUnitCfg";
import { BtnGroup } from "../widgets/BtnGroup";
import { CustomList } from "../widgets/CustomList";
import { DrawTurnCtrl } from "./DrawTurnCtrl";
import { DrawTurnModel } from "./DrawTurnModel";
import type { Win } from "./messages";
import { DrawTurnLogAlertUI, DrawTurnLogItemUI } from "./ui/dialogsUI";

const WITH_SECONDS = 1;

/**
 * A row of the wins: the item, the winner's name, the time and a sentence that names the prize in
 * its colour.
 */
class DrawTurnLogItem extends DrawTurnLogItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.desHTML.style, { fontSize: 22, color: "#ffffff", wordWrap: true });
  }

  override setData(win: Win | null): void {
    super.setData(win);
    // Without a win only the base class's part is done, as there is nothing to unpack.
    if (!win) return;
    // Only the first reward of a win is shown; an empty list of rewards falls back to item 0 with
    // count 0.
    const [, , name, [[itemId, count] = [0, 0]], time] = win;
    this.item.dataSource = [itemId, count, 0, null];
    this.nameTxt.text = name;
    this.timeTxt.text = timeStampToDate(time, WITH_SECONDS);
    const what = formatHtmlStrByColor(getColorById(itemId), `${getNameById(itemId)}x${count}`);
    this.desHTML.innerHTML = `在转盘中手气不错，抽中了${what}`;
  }
}

/** The chances of all rounds of a wheel, and who has won its great prizes. */
export class DrawTurnLogAlert extends DrawTurnLogAlertUI {
  private readonly tabs = new BtnGroup();
  private readonly odds = CustomList.create("v", 0, 0, 577, 620, OddsRow, 2) as CustomList<OddsGroup>;
  private readonly log = CustomList.create("v", 0, 0, 577, 678, DrawTurnLogItem, 2) as CustomList<Win>;
  private turnId = 0;

  protected override initialize(): void {
    super.initialize();
    this.noticeItemPanel.addChild(this.odds);
    this.logItemPanel.addChild(this.log);
    this.tabs.setBtns(this.titleTypeBtn1, this.titleTypeBtn2);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.tabs, "change", this, this.changeHandler);
    // Runs on either tab; with the chances in front it just fills the hidden list.
    this.addAutoListener(GlobalData.dispatcher, "DRAW_TURN_LOG_UPDATE", this, this.updateInfo_log);
  }

  protected override setOpenParam(param: readonly [turnId: number] | null): void {
    // Without a parameter the wheel's number stays as it was, and no wins are asked for.
    if (!param) return;
    [this.turnId] = param;
    DrawTurnCtrl.instance.DrawTurnRecordReq(this.turnId);
  }

  override onOpened(): void {
    super.onOpened();
    this.tabs.selectedIndex = 0;
  }

  private changeHandler(): void {
    const isOdds = this.tabs.selectedIndex === 0;
    // The tip belongs to the chances, so it appears and vanishes with their panel.
    this.noticeItemPanel.visible = this.tipsText.visible = isOdds;
    this.logItemPanel.visible = !isOdds;
    this.titleTxt.text = isOdds ? "概率公示" : "中奖记录";
    if (isOdds) this.updateInfo_notice();
    else this.updateInfo_log();
  }

  private updateInfo_log(): void {
    // Before the answer has come, this shows what the model has at that moment; the log event then
    // calls it again.
    this.log.datas = DrawTurnModel.instance.getLogDate(this.turnId);
  }

  private updateInfo_notice(): void {
    const { instance: table } = DrawTurnUnitCfg;
    // One group per round, with a line for each unit's first item; a unit without items is left
    // out, and a round without a table entry gives an empty group. The rate counts tenths of a
    // percent: 125 becomes 12.50%.
    this.odds.datas = table.getRounds(this.turnId).map((round) => ({
      title: `第${round}轮`,
      odds: (table.getCfg(this.turnId, round) ?? []).flatMap(({ item: [first], showrate }) =>
        first ? [[first, `${(showrate / 10).toFixed(2)}%`] as const] : [],
      ),
    }));
  }
}
