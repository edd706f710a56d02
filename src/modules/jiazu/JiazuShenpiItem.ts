/*
 * Draws one applicant and sends the decision on him. Both buttons lead to answer, bound with true
 * or false, which takes the id from the data that setData stored last.
 */
import { setHeadIcon, setHeadIconMask } from "../common/heads";
import { pownerNumToString } from "../common/numbers";
import { JiazuCtrl } from "./JiazuCtrl";
import type { Applicant } from "./messages";
import { JiazuShenpiItemUI } from "./ui/JiazuShenpiItemUI";

const HEAD_RADIUS = 43;

/** Somebody who wants to join. */
export class JiazuShenpiItem extends JiazuShenpiItemUI {
  protected override initialize(): void {
    super.initialize();
    setHeadIconMask(this.img_touxiang, HEAD_RADIUS, HEAD_RADIUS, HEAD_RADIUS - 1);
    this.btn_tongguo.on("click", this, this.answer, [true]);
    this.btn_hulue.on("click", this, this.answer, [false]);
  }

  override setData(applicant: Applicant | null): void {
    super.setData(applicant);
    // An empty row keeps its old texts, but answer then sends nothing, as it checks the data.
    if (!applicant) return;
    const { 2: name, 3: occ, 5: icon, 8: power } = applicant;
    this.nameTxt.text = name;
    this.txt_pingfen.text = pownerNumToString(power);
    setHeadIcon(this.img_touxiang, occ, icon, false);
  }

  private answer(isWelcome: boolean): void {
    // A refusal is the same request that ignoreAll in JiazuExamineAlert sends for each applicant.
    if (this.data) JiazuCtrl.instance.familyAcceptReq(this.data[0], isWelcome);
  }
}
