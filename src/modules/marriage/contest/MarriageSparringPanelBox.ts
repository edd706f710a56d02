import type { SparringBox } from "./MarriageContests";
import { MarriageSparringBoxUI } from "./ui/MarriageSparringBoxUI";

const PICTURES = 4;

/** A box along the couple's wins. */
export class MarriageSparringPanelBox extends MarriageSparringBoxUI {
  /** Boxes become richer from quarter to quarter. */
  show({ Id, winNum }: SparringBox, count: number, isTaken: boolean, isReached: boolean): void {
    const picture = Math.min(PICTURES, Math.ceil(Id / Math.ceil(count / PICTURES)));
    this.txtNum.text = `${winNum}胜`;
    this.imgBox.skin = `qingyuan/icon_qingyuan_baoxiang${picture}.png`;
    this.imgGet.visible = isTaken;
    this.imgLight.visible = this.imgDot.visible = isReached && !isTaken;
  }
}
