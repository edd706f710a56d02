/*
 * Lays out one row for a blocked player or an enemy, with a name that can be pressed. The count
 * (386 to 536) and the button (396 to 526) take the same spot on the right, so one has to be
 * hidden when the other is shown.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import type { Blocked, Enemy } from "../messages";

export class ChatPersonItemUI extends layout(ItemRender<Blocked | Enemy>, { width: 556, height: 84 }, [
  { type: "Image", skin: "common/img_common_paihang_di.png", sizeGrid: "20,20,20,20", width: 556, height: 80 },
  {
    type: "Text",
    var: "nameTxt",
    x: 24,
    y: 25,
    width: 340,
    fontSize: 26,
    bold: true,
    color: "#fff3d6",
    mouseEnabled: true,
  },
  {
    type: "Text",
    var: "timesTxt",
    x: 386,
    y: 25,
    width: 150,
    align: "center",
    fontSize: 26,
    bold: true,
    color: "#ff7462",
  },
  { ...jadeButton, var: "actBtn", label: "移除", x: 396, y: 12, width: 130, height: 56, labelSize: 24 },
]) {}
