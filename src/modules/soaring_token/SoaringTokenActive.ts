/*
 * Takes over the marriage token's window whole and swaps only its `face`.
 */
import { MarriageTokenActive } from "../marriage_token/MarriageTokenActive";
import { faces } from "../pass_token/faces";

export class SoaringTokenActive extends MarriageTokenActive {
  protected override readonly face = faces.soaring;
}
