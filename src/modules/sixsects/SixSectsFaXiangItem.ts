/*
 * Shows one refining type as a material with its refine level, a selection frame and a red dot.
 * setData fills the cell, while RED_POINT events renew the dot alone.
 */
import { GlobalData } from "../../base/GlobalData";
import { SixKarmaCfg } from "../config/SixKarmaCfg";
import { showMaterial } from "../widgets/refining";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsModel } from "./SixSectsModel";
import { SixSectsFaXiangItemUI } from "./ui/SixSectsFaXiangItemUI";

/** The frame stands a little inside of its place. */
const FRAME = [102 / 110, 104 / 110] as const;

export class SixSectsFaXiangItem extends SixSectsFaXiangItemUI {
  protected override initialize(): void {
    super.initialize();
    this.lvBg.visible = false;
    this.lvTxt.text = "";
    this.bgImg.scale(...FRAME);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RED_POINT", this, this.showDot);
  }

  override setData(type: number | null): void {
    super.setData(type);
    // Null is looked up as type 0, and a missing row or an empty item list leaves itemId
    // undefined, so the level background hides.
    const [itemId] = SixKarmaCfg.instance.getCfgRefineById(type ?? 0)?.items[0] ?? [];
    this.lvBg.visible = !!itemId;
    if (!type || !itemId) return;
    showMaterial(this, itemId, SixSectsModel.instance.getRefineLv(type));
    this.showDot();
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.selectImg.visible = value;
  }

  private showDot(): void {
    // Relies on the type stored by super.setData, so it comes after that call.
    this.redDot.visible = SixSectsCtrl.instance.refineRedData.includes(this.data ?? 0);
  }
}
