/*
 * Draws one cell in the row of suit classes and guards the tap on it. New data and
 * EQUIP_SUIT_UPDATE both end in refresh, which rebuilds the look from EquipSuitCfg and
 * EquipSuitModel, so the cell keeps no progress of its own. The first suit of the class supplies
 * name, icon and lock, while the last one decides whether the class is finished.
 */
import { GlobalData } from "../../base/GlobalData";
import { EquipSuitCfg } from "../config/EquipSuitCfg";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { EquipSuitModel } from "./EquipSuitModel";
import { SUIT_PARTS } from "./suitRules";
import { EquipSuitTclassItemUI } from "./ui/EquipSuitTclassItemUI";

/** One class of suits. */
export class EquipSuitTclassItem extends EquipSuitTclassItemUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "EQUIP_SUIT_UPDATE", this, this.refresh);
  }

  override setData(classId: number | null): void {
    super.setData(classId);
    this.refresh();
  }

  override setSelected(isSelected: boolean): void {
    super.setSelected(isSelected);
    this.frameImg.visible = isSelected;
  }

  private get suitIds(): readonly number[] {
    return EquipSuitCfg.instance.getIdsBybClass(this.data ?? 0) ?? [];
  }

  private refresh(): void {
    const model = EquipSuitModel.instance;
    // A class without suits falls back to id 0. If that id has no row either, the name is just 套装
    // and the icon is blank.
    const [first = 0] = this.suitIds;
    const row = EquipSuitCfg.instance.getCfgById(first);
    const [isOpen] = model.getState(first);
    this.nameTxt.text = `${row?.name ?? ""}套装`;
    this.icon.skin = row?.icon ? `resources/icon/item/${row.icon}.png` : "";
    this.bgImg.gray = this.icon.gray = !isOpen;
    this.lockImg.visible = !isOpen;
    this.selectEnable = isOpen;
    this.stateImg.visible = model.getLightCountById(this.suitIds.at(-1) ?? 0) >= SUIT_PARTS.length;
    this.rpImg.visible = isOpen && this.suitIds.some((id) => model.checkEquipSuitTabRP(id));
  }

  override clickHandler(): void {
    const [isOpen, level] = EquipSuitModel.instance.getState(this.suitIds[0] ?? 0);
    if (isOpen) {
      super.clickHandler();
      return;
    }
    // The level packs two numbers: 302 reads as 3转2阶.
    const condition = `转职达到${Math.floor(level / 100)}转${level % 100}阶开启`;
    SystemNoticeManager.instance.addNotice(level > 0 ? condition : "请先激活上一阶套装", true);
  }
}
