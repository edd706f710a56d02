import { WindowManager } from "../core/WindowManager";
import { jiazuFacts } from "../jiazu/facts";
import { type Advice, LineClearMoreItemUI } from "./ui/LineClearMoreUI";

/** Needs a guild; who has none is led to where they are found. */
const [GUILD_WORK, FIND_GUILD] = [85021, 471];

/** A way to gain more. */
export class LineClearMoreItem extends LineClearMoreItemUI {
  protected override initialize(): void {
    super.initialize();
    this.btn.on("click", this, this.go);
  }

  override setData(advice: Advice | null): void {
    super.setData(advice);
    if (!advice) return;
    const [, icon, text] = advice;
    this.img.skin = `resources/icon/getexp/${icon}.png`;
    this.des.text = text;
  }

  private go(): void {
    const [funcId = 0] = this.data ?? [];
    const windows = WindowManager.instance;
    windows.closeAllDialog();
    windows.openByActionId(funcId === GUILD_WORK && jiazuFacts.guildName() === "" ? FIND_GUILD : funcId);
  }
}
