/*
 * Lays out the small stamina panel at the right edge of the main screen: a picture that opens a
 * list, the count, a plus sign and a tick with its label. The count's text is a sample that the
 * view overwrites.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";
import { onWorld } from "../../zhandou/ui/listParts";

/**
 * Both ticks use this one place, so swapping their visibility looks like a single box being
 * ticked.
 */
const tick = { type: "Image", x: 14, y: 66, width: 32, height: 32, mouseEnabled: true } as const;

export class ShengYuBossInformationViewUI extends layout(MainPanel, { width: 236, height: 110, right: 10, top: 455 }, [
  { type: "Image", skin: "zhujiemian/img_zhandou_heidi.png", width: 236, height: 110, sizeGrid: "12,40,12,40" },
  {
    type: "Image",
    var: "listBtn",
    skin: "zhujiemian/icon_zhandou_tili.png",
    x: 10,
    y: 8,
    width: 44,
    height: 44,
    mouseEnabled: true,
  },
  {
    ...onWorld,
    var: "drawNum",
    text: "10/20",
    x: 62,
    y: 10,
    width: 100,
    height: 40,
    fontSize: 26,
    bold: true,
    color: "#ffffff",
  },
  {
    type: "Image",
    var: "addBtn",
    skin: "common/btn_common_jia.png",
    x: 180,
    y: 10,
    width: 40,
    height: 40,
    mouseEnabled: true,
  },
  { ...tick, var: "ziDongBtnNULL", skin: "zhujiemian/img_zhandou_gouxuan1.png" },
  { ...tick, var: "ziDongBtn", skin: "zhujiemian/img_zhandou_gouxuan2.png" },
  { ...onWorld, text: "自动使用体力丹", x: 54, y: 64, width: 176, height: 36, fontSize: 20, color: "#ffe9b8" },
]) {}
