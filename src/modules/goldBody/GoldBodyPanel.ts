/*
 * Shows the list of golden bodies with their joint power and leads to the dialog of the invincible
 * one. Everything is redrawn by show, on opening and again when the golden body state or the
 * player's xingmang changes.
 */
import { GlobalData } from "../../base/GlobalData";
import { showAttrGroups } from "../common/attrGroups";
import { WindowManager } from "../core/WindowManager";
import { BODY_NAMES } from "./bodies";
import { GoldBodyCell } from "./GoldBodyCell";
import { GoldBodyModel } from "./GoldBodyModel";
import { GoldBodyViewUI } from "./ui/GoldBodyViewUI";

const UNBEATEN = 901012;

/** All golden bodies, and the way to the invincible one. */
export class GoldBodyPanel extends GoldBodyViewUI {
  protected override initialize(): void {
    super.initialize();
    this.list.cell = GoldBodyCell;
    // The attributes are read inside the callback, so the popup has those of the latest state.
    this.compPower.setAttCallBack(() =>
      showAttrGroups({ title: "金身属性", datas: [{ gname: "总属性", datas: GoldBodyModel.instance._attr }] }),
    );
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.unbeatenBtn, "click", this, () => WindowManager.instance.openDialog(UNBEATEN));
    // The currency matters here too, because the cells' red dots depend on whether the cost can be
    // paid.
    for (const event of ["GOLD_BODY_UPDATE", "PLAYER_UPDATE_XINGMANG"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.show);
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private show(): void {
    const model = GoldBodyModel.instance;
    // The cells get only the index of each name, which is the body's type.
    this.list.array = BODY_NAMES.map((_, type) => type);
    this.riseImg.visible = model.checkRiseCanTraining();
    // Power of the refined bodies plus that of the present rise level. The sum is rounded once,
    // and a missing row adds 0.
    this.compPower.setValue(Math.round(model._refine[1] + (model.getAttrByLevel(model._rise[0])?.fight ?? 0)));
  }
}
