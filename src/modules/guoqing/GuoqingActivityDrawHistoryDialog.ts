/*
 * Lists feeding records under two tabs, the player's own and those of the whole server. Opening
 * the dialog or changing the tab sends a request; GuoqingCtrl stores the reply in
 * GuoqingModel.logs and fires PET_DRAW_LOG_UPDATE, which draws the list.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getNameById } from "../common/items";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { BtnGroup } from "../widgets/BtnGroup";
import { GuoqingCtrl } from "./GuoqingCtrl";
import { GuoqingModel } from "./GuoqingModel";
import { GuoqingDrawHistoryDialogUI } from "./ui/FeedingDialogsUI";

/**
 * Tab indexes double as the kind sent to the server and as places in TITLES, so the order of the
 * buttons, the titles and the protocol has to agree.
 */
const OWN = 0;
const TITLES = ["个人记录", "全服记录"];

/** Who has fed the pet, and what it has brought him. */
export class GuoqingActivityDrawHistoryDialog extends GuoqingDrawHistoryDialogUI {
  private readonly tabs = new BtnGroup();

  protected override initialize(): void {
    super.initialize();
    this.list.fontSize = 22;
    this.list.color = "#ffffff";
    this.tabs.setBtns(this.btn1, this.btn2);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.tabs, "change", this, this.ask);
    this.addAutoListener(GlobalData.dispatcher, "PET_DRAW_LOG_UPDATE", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.tabs.selectedIndex = OWN;
    // Asks directly, so that the first request doesn't depend on the tabs firing a change when the
    // index is set.
    this.ask();
  }

  private ask(): void {
    this.tipTex.text = TITLES[this.tabs.selectedIndex] ?? "";
    GuoqingCtrl.instance.ActivityGamePetLogReq(this.tabs.selectedIndex);
  }

  private show(): void {
    const { logs, foods } = GuoqingModel.instance;
    const pet = ExteriorCfg.instance.getCfgById(foods[0]?.pet ?? 0)?.name ?? "";
    const isOwn = this.tabs.selectedIndex === OWN;
    this.emptyTxt.visible = logs.length === 0;
    // Lines carry colour markup, so a player's name is escaped before it goes in. The own tab
    // leaves the name out.
    this.list.texts = logs.map(([name, itemId, count, growth]) => {
      const grown = formatHtmlStrByColor("#2be45e", `成长值+${growth}`);
      const gain = formatHtmlStrByColor("#ef432c", `${getNameById(itemId)}x${count}`);
      return `${isOwn ? "" : escapeHtml(name)}投喂${pet}${grown},获赠${gain}`;
    });
  }
}
