/*
 * Shows each bonus that differs from the remembered values, and the total before and now. Opening
 * the dialog counts as having seen the changes.
 */
import { ActivityBossCityModel, type BonusChange } from "./ActivityBossCityModel";
import { ChangeItem } from "./ChangeItem";
import { percent } from "./showFirst";
import { ActivityBossCityChangeUI } from "./ui/ActivityBossCityChangeUI";

type Change = readonly [changes: readonly BonusChange[], before: number, now: number];

/** What has made the player stronger in the challenge since he looked last. */
export class ActivityBossCityChange extends ActivityBossCityChangeUI {
  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = ChangeItem;
    this.okBtn.on("click", this, () => this.close());
  }

  protected override setOpenParam(change: Change | null): void {
    // Without a parameter the list is empty and the total goes from 0 to 0.
    const [changes = [], before = 0, now = 0] = change ?? [];
    this.list.datas = [...changes];
    this.totalTxt.text = `总加成 ${percent(before)} → ${percent(now)}`;
    // Makes the present values the new baseline; otherwise the challenge page would report the
    // same changes at its next opening.
    ActivityBossCityModel.instance.updateCurrentBuffValue();
  }
}
