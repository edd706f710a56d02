/*
 * Takes up a given height at full width, either empty or around a ready-made drawing.
 */
import { BaseView } from "../../core/BaseView";
import type { CompSpaceVO } from "../resultData";

const WIDTH = 720;

export class CompSpace extends BaseView {
  setData({ height, part }: CompSpaceVO): void {
    this.size(WIDTH, height);
    if (part) this.addChild(part);
  }
}
