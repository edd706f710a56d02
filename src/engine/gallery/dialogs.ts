/*
 * Opens numbered windows over a page and writes on the page how each one ended. The buttons of
 * Below call open, which makes a Question, gives it a title and a told callback, and hands it to
 * the manager. When a window closes, onClosed passes its title and the way of closing to told,
 * which fills the said text, and then the window destroys itself.
 */
import type { Sprite } from "../display/Sprite";
import { layout } from "../layout/layout";
import { loader } from "../loader/LoaderManager";
import { View } from "../ui/Box";
import { Dialog } from "../ui/Dialog";
import { DialogManager } from "../ui/DialogManager";

const button = { type: "Button", width: 200, height: 74, labelSize: 28, labelBold: true } as const;
const text = { type: "Text", width: 560, align: "center", fontSize: 26 } as const;

class Below extends layout(View, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280 },
  { ...text, var: "said", x: 80, y: 1060, text: "点击按钮或窗口外面" },
  { ...button, var: "modal", skin: "common/btn_common_huang.png", x: 40, y: 1130, label: "窗口" },
  { ...button, var: "free", skin: "common/btn_common_lv.png", x: 260, y: 1130, label: "无遮罩" },
  { ...button, var: "alone", skin: "common/btn_common_hong.png", x: 480, y: 1130, label: "只留一个" },
]) {}

class Question extends layout(Dialog, { width: 560, height: 320 }, [
  { type: "Image", skin: "common/panel_common_tanchuang.png", sizeGrid: "85,50,53,50", width: 560, height: 320 },
  { ...text, var: "titleTxt", y: 28, fontSize: 30, bold: true },
  { ...text, y: 130, text: "是否进入下一层？" },
  { ...button, name: "sure", skin: "common/btn_common_huang.png", x: 60, y: 214, label: "确定" },
  { ...button, name: "cancel", skin: "common/btn_common_lv.png", x: 300, y: 214, label: "取消" },
]) {
  /**
   * Does nothing until the opener replaces it, so onClosed can call it without a check.
   */
  told: (how: string) => void = () => {};

  override onClosed(type?: string): void {
    // Without a type the word close stands in, as in "第1个窗口: close".
    this.told(`${this.titleTxt.text}: ${type ?? "close"}`);
    // Comes last because the title is still read above. A destroyed window is not opened again:
    // open creates a new one each time.
    this.destroy();
  }
}

/** Dialogs above each other: the mask lies under the topmost one that wants it, and says how each was closed. */
export default async function dialogs(stage: Sprite): Promise<void> {
  await new Promise<void>((ready) => loader.load("res/atlas/common.atlas", () => ready()));
  const below = stage.addChild(Below.create());
  const manager = stage.addChild(new DialogManager());
  Dialog.manager = manager;
  let opened = 0;
  const open = (modal: boolean, closeOther = false): void => {
    const dialog = Question.create();
    dialog.titleTxt.text = `第${++opened}个窗口`;
    // Set before the window opens, so that no closing can go unreported.
    dialog.told = (how) => {
      below.said.text = how;
    };
    manager.open(dialog, modal, closeOther);
    // Shifts the window from the y it has once open has returned. Windows 1, 2 and 3 move by -200,
    // -50 and 100, and the fourth by -200 again.
    dialog.y += ((opened - 1) % 3) * 150 - 200;
  };
  below.modal.on("click", null, () => open(true));
  below.free.on("click", null, () => open(false));
  below.alone.on("click", null, () => open(true, true));
  // Windows 1 and 2 are modal and 3 is not, so the topmost modal one is the second, with a free
  // window above it.
  for (const modal of [true, true, false]) open(modal);
}
