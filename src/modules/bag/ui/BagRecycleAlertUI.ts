/*
 * Lays out a dialog with one html text, a close button and a gold button. The shared parts are
 * spread before the place and label, so the values written here win; the hint at y 440 stands
 * below the 418 high background.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

export class BagRecycleAlertUI extends layout(BaseDialog, { width: 711, height: 418 }, [
  { type: "Image", var: "bgImg", skin: "bag/bg_beibao_huishoubg.png", width: 711, height: 418, mouseEnabled: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", x: 650, y: -6, width: 56, height: 56 },
  { type: "HTMLDivElement", var: "contentHtml", x: 137, y: 114, width: 437, height: 164 },
  { ...goldButton, var: "okBtn", x: 255, y: 306, label: "前往回收", langCode: 177001, guideCompId: 998 },
  { ...dialogHint, x: 155, y: 440, width: 400, text: "点击空白区域关闭", langCode: 177002 },
]) {}
