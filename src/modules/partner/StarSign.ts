import { StarSignUI } from "./ui/StarSignUI";

/** The place of a sub-sign around its crest. */
export class StarSign extends StarSignUI {
  protected override initialize(): void {
    super.initialize();
    for (const node of [this.bgLight, this.icon, this.lvlBG, this.lvlTxt]) node.mouseEnabled = false;
  }

  /** Without a level the place stays dark. */
  show(level: number | undefined, hasNews: boolean): void {
    const isActive = level !== undefined;
    this.lvlBG.visible = this.icon.visible = this.bgLight.visible = this.lvlTxt.visible = isActive;
    this.lvlTxt.text = `${level ?? ""}`;
    this.dot.visible = hasNews;
  }
}
