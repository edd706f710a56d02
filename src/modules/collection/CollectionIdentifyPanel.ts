/*
 * Draws up to four places of the appraiser's table, the level and its price, and sends the request
 * for the next level. Everything is read from CollectionModel at each redraw, so a raised level
 * shows up with COLLECTION_UPDATE; BAG_UPDATE redraws too, so that the price is drawn again when
 * the holdings change. The red point is registered once and given back on destroy.
 */
import { GlobalData } from "../../base/GlobalData";
import { collectionIdentifyLevelCfg } from "../config/collectionIdentifyCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { savedAt } from "./appraisal";
import { CollectionModel } from "./CollectionModel";
import { collectionCtrl } from "./collectionCtrl";
import { APPRAISAL_LEVEL } from "./kinds";
import { CollectionIdentifyPanelUI } from "./ui/CollectionIdentifyPanelUI";

/**
 * Level 1 saves nothing, level 4 saves (4 - 1) * 0.05, shown as 15%; rounding hides the
 * floating-point rest.
 */
const shareOf = (level: number): string => `${Math.round(savedAt(level) * 100)}%`;

/** The appraiser's table: what lies on it, one after the other, turns out to be a treasure. */
export class CollectionIdentifyPanel extends CollectionIdentifyPanelUI {
  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.step.take = () => this.raise();
    RedPointCtrl.instance.registeRedPoint(this.dotLevel, ["collectionLvUpRP"]);
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["COLLECTION_UPDATE", "BAG_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.redraw);
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.redraw();
  }

  private redraw(): void {
    const { _identifyArry, _level } = CollectionModel.instance;
    for (const [i, slot] of [this.slot1, this.slot2, this.slot3, this.slot4].entries()) {
      // Until the server has told the places the array is null, and all four stay hidden.
      const record = _identifyArry?.[i];
      slot.visible = record !== undefined;
      if (record) slot.show(record);
    }
    // The row of the present level holds the price of the next one; without a price the next share
    // is left out.
    const cost = collectionIdentifyLevelCfg.instance.getCfg(_level)?.items[0];
    this.levelTxt.text = `鉴宝等级 ${_level}级`;
    this.savedTxt.text = `鉴定时间缩短${shareOf(_level)}`;
    this.nextTxt.text = cost ? `下一级：缩短${shareOf(_level + 1)}` : "";
    this.step.setStep(cost, "提升");
  }

  private raise(): void {
    const open = FuncOpenModel.instance;
    if (open.getFuncIsOpen(APPRAISAL_LEVEL)) collectionCtrl.instance.CollectionIdentifyLevel();
    else SystemNoticeManager.instance.addNotice(open.getFuncOpenTipById(APPRAISAL_LEVEL), true);
  }

  protected override onDestroy(): void {
    RedPointCtrl.instance.retireRedPoint(this.dotLevel);
    super.onDestroy();
  }
}
