/*
 * Lays out a dialog with formatted text on a ground and a row of buttons beneath it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The buttons stand 170 apart, at 66, 236 and 406: cancelBTN and useBTN form an outer pair,
 * ensureBTN stands alone in the middle. All start visible, so code picks which to show.
 */
export class ZDInformationViewUI extends layout(BaseDialog, { width: 672, height: 512 }, [
  { ...dialogFrame, width: 672, height: 512 },
  { ...dialogTitle, var: "txtFuncName", text: "提示", langCode: 1163001, x: 136, width: 400 },
  { ...dialogClose, x: 628, y: -12 },
  {
    type: "Image",
    var: "htmlBG",
    skin: "common/img_common_tongyonghd.png",
    x: 40,
    y: 96,
    width: 592,
    height: 280,
    sizeGrid: "24,24,24,24",
  },
  { type: "HTMLDivElement", var: "infoHtmlTxt", x: 68, y: 132, width: 536, height: 208 },
  { ...jadeButton, var: "cancelBTN", label: "取消", x: 66, y: 402 },
  { ...goldButton, var: "useBTN", label: "使用", x: 406, y: 402 },
  { ...goldButton, var: "ensureBTN", label: "确定", x: 236, y: 402 },
  {
    type: "Text",
    text: "点击空白区域关闭",
    langCode: 1163005,
    y: 530,
    width: 672,
    align: "center",
    fontSize: 20,
    color: "#b8bfc9",
  },
]) {}
