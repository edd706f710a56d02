/*
 * Draws one part of a beast slot: the worn piece with its level, or an add button when the part is
 * bare. Setting data fills the cell and then refreshes the red dot, which is also refreshed on
 * each RED_POINT event.
 */
import { GlobalData } from "../../base/GlobalData";
import { BeastCtrl } from "./BeastCtrl";
import { BeastSlotEquipItemUI, type PartCell } from "./ui/BeastSlotEquipItemUI";

const NAMES = ["", "天龙角", "神凰羽", "玄龟甲", "火麟爪"];

/** One of the four parts of a slot. */
export class BeastSlotEquipItem extends BeastSlotEquipItemUI {
  private part = 0;

  get slotPart(): number {
    return this.part;
  }

  set slotPart(part: number) {
    this.part = part;
    this.partNameTxt.text = NAMES[part] ?? this.partNameTxt.text;
  }

  protected override initialize(): void {
    super.initialize();
    // A tap on the piece chooses the cell.
    this.item.mouseEnabled = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RED_POINT", this, this.showDot);
  }

  override setData(cell: PartCell | null): void {
    super.setData(cell);
    const [part, itemId = 0, level = 0] = cell?.[1] ?? [];
    const isWorn = itemId > 0;
    // A bare cell leaves slotPart as it was, and showDot goes on comparing that part.
    if (part && isWorn) this.slotPart = part;
    this.addBtn.visible = !isWorn;
    this.lvBg.visible = this.item.visible = isWorn;
    this.lvTxt.text = isWorn ? `Lv.${level}` : "";
    if (isWorn) this.item.dataSource = [itemId, 0, 0, null];
    this.showDot();
  }

  private showDot(): void {
    // The hints map a slot id to a list of parts: { 1: [1] } lights part 1 of slot 1.
    const parts = BeastCtrl.instance.beastEquipWearRedData[this.data?.[0] ?? 0];
    this.redDot.visible = parts?.includes(this.slotPart) ?? false;
  }
}
