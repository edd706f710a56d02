/*
 * Draws one team member's row: name, head and a bar for his part of the damage. The shares are
 * worked out beforehand by whoever fills the list.
 */
import type { MvpMember } from "../dungeon/messages";
import { MvpRowUI, WHOLE_BAR } from "./ui/MvpRowUI";

/** What one of the team has done to a boss. */
export interface MvpShare {
  readonly member: MvpMember;
  /** Of all damage, in percent. */
  readonly share: number;
  readonly isMvp: boolean;
}

export class MvpRow extends MvpRowUI {
  override setData(value: MvpShare | null): void {
    super.setData(value);
    if (!value) return;
    const { member, share, isMvp } = value;
    const [, name, occ, headIcon, headFrame, vip, freeVip] = member;
    this.nameTex.text = name;
    this.headCom.setHeadIcon(headIcon, occ);
    this.headCom.setHeadBg(headFrame);
    this.headCom.setVip(freeVip, vip);
    this.proImg.visible = share > 0;
    // A share of 25 gives a quarter of the whole bar, rounded down to full pixels.
    this.proImg.width = Math.floor((WHOLE_BAR * share) / 100);
    // Keeps one decimal: 33.333 reads 33.3%.
    this.proTex.text = `${share.toFixed(1)}%`;
    this.mvpImg.visible = isMvp;
  }
}
