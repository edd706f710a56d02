/*
 * Adapts the marriage token's task window with another `face` and rows of its own.
 */
import { MarriageTokenTask } from "../marriage_token/MarriageTokenTask";
import { faces } from "../pass_token/faces";
import { SoaringTokenTaskItem } from "./SoaringTokenTaskItem";

export class SoaringTokenTask extends MarriageTokenTask {
  protected override readonly face = faces.soaring;

  protected override initialize(): void {
    super.initialize();
    // Comes after the inherited set-up, so a renderer chosen there can't replace it.
    this.list.itemRender = SoaringTokenTaskItem;
  }
}
