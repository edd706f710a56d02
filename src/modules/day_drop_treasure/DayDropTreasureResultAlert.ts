/*
 * Shows the rewards when the event ends and leaves the work to an EventResult. That helper is
 * created in initialize, which has to run before the rewards are passed in, and it is told to
 * leave before the dialog closes.
 */
import type { ItemRecord } from "../player/messages";
import { EventResult } from "../yunmeng/EventResult";
import { DayDropTreasureResultAlertUI } from "../yunmeng/ui/EventResultUI";

/** No more treasures fall. */
export class DayDropTreasureResultAlert extends DayDropTreasureResultAlertUI {
  private result!: EventResult;

  protected override initialize(): void {
    super.initialize();
    this.result = new EventResult(this, [70, 127, 520, 224]);
  }

  protected override setOpenParam(rewards: readonly ItemRecord[] | null): void {
    this.result.show(rewards);
  }

  override onClosed(type?: string): void {
    this.result.leave();
    super.onClosed(type);
  }
}
