/*
 * Behaves as the marriage token's preview does; only the `face` is different.
 */
import { MarriageTokenPreview } from "../marriage_token/MarriageTokenPreview";
import { faces } from "../pass_token/faces";

export class SoaringTokenPreview extends MarriageTokenPreview {
  protected override readonly face = faces.soaring;
}
