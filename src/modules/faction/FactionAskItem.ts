/*
 * Shows one applicant and sends the player's yes or no. The row doesn't change by itself after an
 * answer; it waits for new data.
 */
import { pownerNumToString } from "../common/numbers";
import { FactionCtrl } from "./FactionCtrl";
import type { Applicant } from "./messages";
import { FactionAskItemUI } from "./ui/FactionAskItemUI";

/** Somebody who wants to join the player's clan. */
export class FactionAskItem extends FactionAskItemUI {
  protected override initialize(): void {
    super.initialize();
    this.refuseBtn.on("click", this, () => this.decide(false));
    this.agreeBtn.on("click", this, () => this.decide(true));
  }

  override setData(applicant: Applicant | null): void {
    super.setData(applicant);
    if (!applicant) return;
    // Read by position; the first entry is skipped here and used in decide as the one to answer.
    const [, name, level, power, freeVip, svip, occ, headIcon, headFrame] = applicant;
    this.head.setHeadIcon(headIcon, occ);
    this.head.setHeadBg(headFrame);
    this.head.setVip(freeVip, svip);
    this.nameTxt.text = name;
    this.fightTxt.text = `战力 ${pownerNumToString(power)}`;
    this.lvTxt.text = `${level}级`;
  }

  private decide(isWelcome: boolean): void {
    // The data is looked up at the tap, so a row that was given another applicant answers for that
    // one.
    if (this.data) FactionCtrl.instance.answerApplicant(this.data[0], isWelcome);
  }
}
