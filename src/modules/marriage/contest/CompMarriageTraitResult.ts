import { setHeadIconMask } from "../../common/heads";
import { MarriageModel } from "../MarriageModel";
import { CompMarriageTraitResultUI } from "./ui/CompMarriageTraitResultUI";

/** What a trial has taken of its boss; part of its result. */
export class CompMarriageTraitResult extends CompMarriageTraitResultUI {
  protected override initialize(): void {
    super.initialize();
    setHeadIconMask(this.bossImg, 52, 52, 50);
    const [icon, damage, isRecord] = MarriageModel.instance.getTraitResultInfo();
    this.bossImg.skin = icon;
    this.damageTxt.text = damage;
    this.recordTxt.visible = isRecord;
  }
}
