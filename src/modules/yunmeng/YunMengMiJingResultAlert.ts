/*
 * Leaves the work to an EventResult, which is made once in initialize, filled at opening and told
 * to leave on closing.
 */
import type { ItemRecord } from "../player/messages";
import { EventResult } from "./EventResult";
import { YunMengMiJingResultAlertUI } from "./ui/EventResultUI";

/** The realm has closed. */
export class YunMengMiJingResultAlert extends YunMengMiJingResultAlertUI {
  private result!: EventResult;

  protected override initialize(): void {
    super.initialize();
    // The list's x, y, width and height, which lie within the field of the layout.
    this.result = new EventResult(this, [70, 117, 520, 289]);
  }

  protected override setOpenParam(rewards: readonly ItemRecord[] | null): void {
    this.result.show(rewards);
  }

  override onClosed(type?: string): void {
    this.result.leave();
    super.onClosed(type);
  }
}
