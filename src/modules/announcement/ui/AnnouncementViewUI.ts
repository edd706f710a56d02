/*
 * Lays out the page of notices, with the list above and the field for gift codes below. The list
 * ends at 134 + 756 = 890, which leaves 20 before the ground of the lower part.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CustomList } from "../../widgets/CustomList";

const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", x: 36 } as const;

/**
 * The prompt is a text of its own, listed after the input so that it is drawn over it.
 * AnnouncementPanel hides it while the field has focus or holds text, so the two must be moved
 * together.
 */
export class AnnouncementViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "email/bg_youjian.jpg" },
  { type: "Text", var: "titleTxt", text: "公告", bold: true },
  { type: CustomList, var: "list", x: 36, y: 134, width: 648, height: 756 },
  { ...well, y: 910, width: 648, height: 212 },
  { type: "Text", text: "激活码兑换", x: 36, y: 924, width: 648, align: "center", fontSize: 24, color: "#ffd592" },
  { type: "Image", skin: "common/img_shequ_shurukuang.png", x: 60, y: 968, width: 388, height: 132 },
  {
    type: "TextInput",
    var: "inPutText",
    multiline: true,
    maxChars: 64,
    x: 80,
    y: 982,
    width: 350,
    height: 104,
    fontSize: 26,
    color: "#ffffff",
  },
  { type: "Text", var: "tipText", text: "请输入激活码", x: 80, y: 984, fontSize: 24, color: "#8795a3" },
  { ...goldButton, var: "okBtn", label: "兑换", x: 464, y: 996 },
]) {}
