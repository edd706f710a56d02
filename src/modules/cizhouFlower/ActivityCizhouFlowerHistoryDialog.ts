/*
 * Shows the player's gift records as lines of text, with one tab for flowers sent and one for
 * those received. Both lists come in a single reply and rest in the model, so changing the tab
 * redraws without asking again.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { PlayerModel } from "../player/PlayerModel";
import { BtnGroup } from "../widgets/BtnGroup";
import { ActivityCizhouFlowerGameCtrl } from "./ActivityCizhouFlowerGameCtrl";
import { ActivityCizhouFlowerGameModel } from "./ActivityCizhouFlowerGameModel";
import { FlowerRecordsUI } from "./ui/FlowerDialogsUI";

const SENT = 0;

/** Who has got flowers from the player, and who has sent him some. */
export class ActivityCizhouFlowerHistoryDialog extends FlowerRecordsUI {
  private readonly tabs = new BtnGroup();

  protected override initialize(): void {
    super.initialize();
    this.lines.fontSize = 24;
    this.lines.color = "#ffffff";
    this.tabs.setBtns(this.sentBtn, this.receivedBtn);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.tabs, "change", this, this.show);
    this.addAutoListener(GlobalData.dispatcher, "ActivityCizhouFlowerHistoryInfo", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.tabs.selectedIndex = SENT;
    // The answer comes later and calls `show` through its event; until then the records already in
    // the model are drawn.
    ActivityCizhouFlowerGameCtrl.instance.getHistoryInfo(PlayerModel.instance.actorId);
    this.show();
  }

  private show(): void {
    const { historyInfo, flowerName } = ActivityCizhouFlowerGameModel.instance;
    const isSent = this.tabs.selectedIndex === SENT;
    // The model keeps sent gifts at 0 and received ones at 1, whatever the order of the tabs.
    const gifts = historyInfo[isSent ? 0 : 1];
    this.emptyTxt.visible = gifts.length === 0;
    this.lines.texts = gifts.map(([name, count]) => {
      // The line is read as HTML, so the name is escaped before the colour markup is put around
      // it; the other way round, the markup itself would be escaped.
      const who = formatHtmlStrByColor("#ffd592", escapeHtml(name));
      return isSent ? `你共赠送给${who}${flowerName}X${count}` : `玩家${who}赠送给您的${flowerName}X${count}`;
    });
  }
}
