/*
 * Two lists share one pane here: the pool of players who look for a partner, and those who have
 * proposed. Opening calls for the list and draws at once what is already held; the update events
 * draw it again later. The selected tab decides which rows, empty picture and button appear, and
 * the window closes itself when a marriage update finds the player with a partner.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Button } from "../../engine/ui/Button";
import { ruleHelp } from "../common/alerts";
import { WindowManager } from "../core/WindowManager";
import { BtnGroup } from "../widgets/BtnGroup";
import { MarriageCtrl } from "./MarriageCtrl";
import { MarriageModel } from "./MarriageModel";
import { publishers, suitors } from "./seekers";
import { MarriageListAlertUI } from "./ui/MarriageListAlertUI";

const PUBLISH = 2501;
const RULES = 20081;
const [POOL, PROPOSALS] = [0, 1];
/** Where the way to the player's own words stands: below the list, or where there is none. */
const [BELOW, IN_EMPTY] = [896, 620];

/** Who looks for a partner, and who has chosen the player. */
export class MarriageListAlert extends MarriageListAlertUI {
  private readonly tabs = new BtnGroup<Button>();

  protected override initialize(): void {
    super.initialize();
    this.tabs.setBtns(this.btnPubList, this.btnLogList);
    // Chosen before the listener is attached, so that this first choice can't draw rows while the
    // window is still being set up.
    this.tabs.selectedIndex = POOL;
    this.tabs.on("change", this, this.showRows);
    this.btnPub.on("click", this, () => WindowManager.instance.open(PUBLISH));
    this.btnHelp.on("click", this, () => ruleHelp(RULES));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "MARRIAGE_USELIST_UPDATE", this, this.showRows);
    this.addAutoListener(dispatcher, "MARRIAGE_UPDATE", this, this.marriageChanged);
    this.addAutoRegisteRedPoint(this.marriageRP, ["marriagebeList"]);
    this.addAutoRegisteRedPoint(this.marriageItemRP, ["marriageItemList"]);
  }

  override onOpened(): void {
    super.onOpened();
    MarriageCtrl.instance.GetMarriageDataList();
    this.showRows();
  }

  protected override onDestroy(): void {
    this.tabs.destroy();
    super.onDestroy();
  }

  /** Suitors come and go while the list is open; who has found somebody looks no further. */
  private marriageChanged(): void {
    if (MarriageModel.instance.checkHasPartner()) this.close();
    else if (this.tabs.selectedIndex === PROPOSALS) this.showRows();
  }

  private showRows(): void {
    const isPool = this.tabs.selectedIndex === POOL;
    const rows = isPool ? publishers() : suitors();
    const isEmpty = rows.length === 0;
    this.logItemPane.array = rows;
    this.emptyImg.visible = isPool && isEmpty;
    this.emptyImg2.visible = !isPool && isEmpty;
    this.txtMarriageTip.visible = !isPool;
    this.btnPub.visible = isPool;
    // An empty pool moves the button up from 896 to 620. On the other tab it is hidden, so its
    // place doesn't matter there.
    this.btnPub.y = isEmpty ? IN_EMPTY : BELOW;
  }
}
