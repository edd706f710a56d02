/*
 * Shows one clan activity with its banner, texts and red points, and starts it on a tap.
 */
import type { ClanActivity } from "./activities";
import { FactionFuncEnterItemUI } from "./ui/FactionFuncEnterItemUI";

/** Leads to something that the members of the clan do together. */
export class FactionFuncEnterItem extends FactionFuncEnterItemUI {
  protected override initialize(): void {
    super.initialize();
    // The activity is looked up at the tap, so one listener serves whichever activity the item
    // shows by then.
    this.btn.on("click", this, () => this.data?.go());
  }

  override setData(activity: ClanActivity | null): void {
    super.setData(activity);
    if (!activity) return;
    this.bannerImg.skin = `jiumen/banner_${activity.key}.png`;
    this.nameTxt.text = activity.name;
    this.descTxt.text = activity.desc;
    this.addAutoRegisteRedPoint(this.dotImg, activity.redPoints ?? []);
  }
}
