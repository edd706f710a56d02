/*
 * Lets the player pick the prize that a wheel favours. On opening, the units of the given round
 * fill the list, and the present wish becomes the pick. A selection changes the pick and its icon
 * locally; the server hears of it when the button is pressed, after which the dialog closes.
 */
import { getIconById } from "../common/items";
import { DrawTurnUnitCfg } from "../config/DrawTurnUnitCfg";
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { DrawTurnCtrl } from "./DrawTurnCtrl";
import { DrawTurnModel } from "./DrawTurnModel";
import { DrawTurnWishAlertUI } from "./ui/dialogsUI";

class Choice extends BaseItem {
  protected override initialize(): void {
    super.initialize();
    this.needTip = false;
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.select.visible = value;
  }
}

/** Chooses what a wheel gives more often. */
export class DrawTurnWishAlert extends DrawTurnWishAlertUI {
  private readonly list = CustomList.create("v", 0, 0, 560, 360, Choice, 14, 5) as CustomList<ItemRecord>;
  private turnId = 0;
  /**
   * Runs parallel to the list's data, so a selected index leads back to its unit.
   */
  private unitIds: readonly number[] = [];
  private picked = 0;

  protected override initialize(): void {
    super.initialize();
    this.list.selectEnable = true;
    this.list.fadeInTween = false;
    this.listBox.addChild(this.list);
    this.list.on("select", this, this.pick);
    this.okBtn.on("click", this, () => {
      DrawTurnCtrl.instance.DrawTurnChooseUnitReq(this.turnId, this.picked);
      this.close();
    });
  }

  protected override setOpenParam(param: { readonly turnid: number; readonly round: number } | null): void {
    // Without a parameter the dialog keeps what it showed before.
    if (!param) return;
    this.turnId = param.turnid;
    // Starts from the wish in force, so confirming without a selection sends it again; 0 stands
    // for none.
    this.picked = DrawTurnModel.instance.getDatabyid(this.turnId)?.[2] ?? 0;
    const units = DrawTurnUnitCfg.instance.getCfg(this.turnId, param.round) ?? [];
    const shown = units.filter(({ item }) => item.length > 0);
    this.unitIds = shown.map(({ unitId }) => unitId);
    this.list.datas = shown.map(({ item: [[itemId, count] = [0, 0]] }) => [itemId, count, 0, null]);
    this.list.selectedIndex = -1;
    this.showIcon();
  }

  private pick(): void {
    // An index of -1 finds no unit and leaves the pick as it was.
    this.picked = this.unitIds[this.list.selectedIndex] ?? this.picked;
    this.showIcon();
  }

  private showIcon(): void {
    const [wished] = DrawTurnUnitCfg.instance.getCfgById(this.picked)?.item ?? [];
    this.icon.skin = wished ? getIconById(wished[0]) : "";
  }
}
