import { GoldBodyLineUI } from "./ui/GoldBodyLineUI";

/** Joins two stars, and shines once both are lit. */
export class GoldBodyLine extends GoldBodyLineUI {
  set setLight(isLit: boolean) {
    this.line2.visible = isLit;
  }
}
