import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class DailyDungeonUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "资源", langCode: 320001, bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  { type: "List", var: "list", x: 30, y: 146, width: 660, height: 990, repeatX: 1, spaceY: 12, vScrollBarSkin: "" },
]) {}
