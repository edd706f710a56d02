import { BaseView } from "../../core/BaseView";
import type { CompSpaceVO } from "../resultData";

export class CompSpace extends BaseView {
  setData({ height }: CompSpaceVO): void {
    this.size(1, height);
  }
}
