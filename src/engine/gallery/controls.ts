/*
 * Puts a page of ready-made controls on the stage and opens a dialog from one of its buttons. Both
 * classes are written as data: layout gets a base class, a size and a list of child descriptions,
 * and a description with a var gives the view a property of that name, such as openBtn. The
 * exported function waits for the atlas, adds the view, adds the dialog manager after it, and only
 * then ties the button to that manager.
 */
import type { Sprite } from "../display/Sprite";
import { layout } from "../layout/layout";
import { loader } from "../loader/LoaderManager";
import { View } from "../ui/Box";
import { Dialog } from "../ui/Dialog";
import { DialogManager } from "../ui/DialogManager";

/**
 * Spread first in an entry, so that keys written after it win; the const assertion keeps type a
 * literal instead of a plain string.
 */
const button = { type: "Button", width: 200, height: 74, labelSize: 28, labelBold: true } as const;
const frame = { type: "Image", skin: "common/panel_common_tanchuang.png", sizeGrid: "85,50,53,50" } as const;

/** Every skinned control: enabled, grey and disabled, whole and in nine slices. */
class Controls extends layout(View, { width: 720, height: 1280 }, [
  { ...frame, x: 20, y: 20, width: 680, height: 620 },
  { ...frame, x: 20, y: 660, width: 330, height: 260 },
  { ...frame, x: 370, y: 660, width: 330, height: 260 },
  { type: "Text", text: "按钮与选项", x: 20, y: 48, width: 680, align: "center", fontSize: 30, bold: true },
  { ...button, skin: "common/btn_common_huang.png", x: 60, y: 140, label: "确定", labelColors: "#382b25" },
  { ...button, skin: "common/btn_common_lv.png", x: 270, y: 140, label: "前往" },
  { ...button, skin: "common/btn_common_hong.png", x: 480, y: 140, label: "取消" },
  { ...button, skin: "common/btn_common_huang.png", x: 60, y: 240, label: "灰色", gray: true },
  { ...button, skin: "common/btn_common_lv.png", x: 270, y: 240, label: "禁用", disabled: true },
  {
    type: "CheckBox",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    width: 40,
    height: 40,
    x: 70,
    y: 350,
    label: "自动使用",
    labelSize: 24,
  },
  {
    type: "CheckBox",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    width: 40,
    height: 40,
    x: 320,
    y: 350,
    label: "已经勾选",
    labelSize: 24,
    selected: true,
  },
  {
    type: "FontClip",
    skin: "common/num_common_zl.png",
    sheet: ".1234567890百千万亿古戈尔",
    value: "3862.5万",
    x: 60,
    y: 430,
  },
  { type: "Clip", skin: "common/frame_common_daojuk.png", x: 420, y: 420, width: 100, height: 100 },
  { ...button, var: "openBtn", skin: "common/btn_common_huang.png", x: 260, y: 540, label: "打开窗口" },
]) {}

class Question extends layout(Dialog, { width: 600, height: 360 }, [
  { ...frame, width: 600, height: 360 },
  { type: "Text", text: "温馨提示", y: 28, width: 600, align: "center", fontSize: 30, bold: true },
  { type: "Text", text: "是否进入下一层？", y: 150, width: 600, align: "center", fontSize: 26 },
  { ...button, name: "close", skin: "common/btn_common_huang.png", x: 200, y: 246, label: "确定" },
]) {}

export default async function controls(stage: Sprite): Promise<void> {
  // The loader reports through a callback, which is wrapped here so that nothing is created before
  // it has answered.
  await new Promise<void>((ready) => loader.load("res/atlas/common.atlas", () => ready()));
  const view = stage.addChild(Controls.create());
  // Added after the view, so that dialogs lie above the page.
  const dialogs = stage.addChild(new DialogManager());
  Dialog.manager = dialogs;
  // Each click makes a new Question, so no window is shared between two openings.
  view.openBtn.on("click", null, () => dialogs.open(Question.create()));
}
