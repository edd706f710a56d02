/*
 * Inherits everything from the marriage token's reward page except the `face`.
 */
import { MarriageTokenReward } from "../marriage_token/MarriageTokenReward";
import { faces } from "../pass_token/faces";

export class SoaringTokenReward extends MarriageTokenReward {
  protected override readonly face = faces.soaring;
}
