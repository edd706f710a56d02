/*
 * Draws one buff as a wide line with icon, name and description. It is as wide as listBuff in
 * ZombieBuffAlertUI, whose height of 480 has room for three such lines (3 * 148 = 444).
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { Buff } from "../MiniZombieBuffModel";

const text = { type: "Text", mouseEnabled: false } as const;

export class ZombieBuffLineUI extends layout(ItemRender<Buff>, { width: 580, height: 148, mouseEnabled: true }, [
  { type: "Image", var: "groundImg", skin: "zombie/img_qianghua_di.png", width: 580, height: 148 },
  { type: "Image", var: "iconImg", x: 22, y: 26, width: 96, height: 96 },
  { ...text, var: "nameTxt", x: 140, y: 32, width: 400, fontSize: 30, bold: true, color: "#ffe9b8" },
  { ...text, var: "desTxt", x: 140, y: 82, width: 410, fontSize: 24, color: "#ffffff" },
]) {}
