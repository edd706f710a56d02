/*
 * Asks whether items may be spent and runs the caller's action on a yes. `setOpenParam` keeps the
 * question, and the buttons read it again when they are tapped. Every answer goes through
 * `answer`, which forgets the question and closes the dialog before it runs anything. The dialog
 * itself removes nothing from the bag.
 */
import { BagModel } from "../bag/BagModel";
import { WindowManager } from "../core/WindowManager";
import type { CancelInfo, OkInfo } from "./alerts";
import { getNameById } from "./items";
import { bigNumToString } from "./numbers";
import { CommonItemConsumeAlertUI } from "./ui/CommonItemConsumeAlertUI";

type ConsumeParam = readonly [
  itemId: number,
  count: number,
  /** What for; HTML that stands behind the name of the item. */
  purpose: string,
  okInfo?: OkInfo | null,
  cancelInfo?: CancelInfo | null,
];

const MISSING_ITEM = 106;

/** Asks before items are spent. */
export class CommonItemConsumeAlert extends CommonItemConsumeAlertUI {
  private question: ConsumeParam | null = null;

  protected override initialize(): void {
    super.initialize();
    const { style } = this.contentTxt;
    style.fontFamily = "SimHei";
    style.fontSize = 28;
    style.align = "center";
    style.lineHeight = 28;
    this.contentTxt.color = "#ffffff";
    this.okBtn.on("click", this, this.okHandler);
    this.cancelBtn.on("click", this, this.cancelHandler);
    this.closeBtn?.on("click", this, this.turnedAway);
  }

  protected override setOpenParam(param: ConsumeParam | null): void {
    this.question = param;
    if (!param) return;
    const [itemId, count, purpose, okInfo, cancelInfo] = param;
    const held = this.held;
    this.item.dataSource = [itemId, 0, 0, null];
    this.item.setNum(`${bigNumToString(held)}/${bigNumToString(count)}`, held >= count ? "#2be45e" : "#f5424f");
    // An empty label also falls back to the usual word, since `||` is used and not `??`.
    this.okBtn.label = okInfo?.[1] || "确定";
    this.cancelBtn.label = cancelInfo?.[1] || "取消";
    const amount = `<span style='color:#fffbcd'>${count}</span>`;
    this.contentTxt.innerHTML = `是否消耗${amount}个${getNameById(itemId)},${purpose}？`;
  }

  private get held(): number {
    // Counted anew at each call, so a yes is judged by what the bag holds then and not by what was
    // shown at the opening.
    return BagModel.instance.getItemCountById(this.question?.[0] ?? 0);
  }

  private okHandler(): void {
    const { question, held } = this;
    const [itemId = 0, count = 0, , okInfo] = question ?? [];
    // With 3 held and 5 needed, the window for missing items is asked for 2. Without a question
    // both numbers are 0 and nothing opens.
    if (held < count) WindowManager.instance.openDialog(MISSING_ITEM, [itemId, count - held, false]);
    // When items are missing the dialog still closes, but the action isn't run.
    this.answer(held < count ? null : okInfo?.[0]);
  }

  private cancelHandler(): void {
    this.answer(this.question?.[4]?.[0]);
  }

  /** Some take the close button for a no. */
  private turnedAway(): void {
    if (this.question?.[4]?.[2]) this.cancelHandler();
  }

  /** The action may ask the next question, so this one has to be gone before. */
  private answer(action: (() => void) | null | undefined): void {
    // From here on a further tap finds no question and can't run the action twice.
    this.question = null;
    this.close();
    action?.();
  }
}
