/*
 * Fills one player's plate with head, name and life bar from a position record, and hides it when
 * the record is null.
 */
import type { Position } from "./messages";
import { FivewalkCopyHeadViewUI } from "./ui/FivewalkCopyHeadViewUI";

const FULL = 94;

export class FivewalkCopyHeadView extends FivewalkCopyHeadViewUI {
  protected override initialize(): void {
    super.initialize();
    this.compHead.showVip(false);
  }

  override setData(position: Position | null): void {
    super.setData(position);
    this.visible = position !== null;
    if (!position) return;
    const [, , , name, life, frame, icon, occ] = position;
    this.compHead.setHeadBg(frame);
    this.compHead.setHeadIcon(icon, occ);
    // Cuts up to the first dot: "S1.Ann" gives "Ann". Without a dot, -1 + 1 is 0 and the name
    // stays whole.
    this.nameTex.text = name.slice(name.indexOf(".") + 1);
    // Life is a percentage: 25 gives floor(23.5) = 23.
    this.hpImg.width = Math.floor((FULL * life) / 100);
    this.hpImg.visible = life > 0;
  }
}
