/*
 * Inherits the marriage token's buying window, with `faces.soaring` as its face.
 */
import { MarriageTokenBuy } from "../marriage_token/MarriageTokenBuy";
import { faces } from "../pass_token/faces";

export class SoaringTokenBuy extends MarriageTokenBuy {
  protected override readonly face = faces.soaring;
}
