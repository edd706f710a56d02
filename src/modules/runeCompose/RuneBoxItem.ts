import { RuneBagItem } from "../rune/RuneBagItem";
import { RuneComposeCtrl } from "./RuneComposeCtrl";

/** A forged rune that can go into the box; any can, whatever floor would unlock it. */
export class RuneBoxItem extends RuneBagItem {
  private place = 0;

  protected override initialize(): void {
    super.initialize();
    this.inalyBtn.label = "放入";
  }

  override setExternalData(place: number): void {
    this.place = place;
  }

  protected override isUsable(): boolean {
    return true;
  }

  protected override put(uid: number): void {
    RuneComposeCtrl.instance.RuneStageUp([this.place, uid]);
  }
}
