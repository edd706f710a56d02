/*
 * Lays out the feedback page: a description, four type buttons, the input with its counter, the
 * send button and the list of earlier entries. FeedBackPanel fills and drives the parts through
 * their vars.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CustomList } from "../../widgets/CustomList";

/**
 * The literal numbers give each button a typed var, typeBtn0 to typeBtn3, and FeedBackPanel looks
 * the buttons up by these names.
 */
const TYPES = [0, 1, 2, 3] as const;
/**
 * Indexed by the type that is sent, so the third label goes out as type 2; another order would
 * change what the numbers mean.
 */
const WORDS = ["游戏建议", "问题反馈", "充值问题", "其他"];

/**
 * The type buttons stand 165 px apart, at 36, 201, 366 and 531. The counter ends at 660, flush
 * with the input.
 */
export class FeedBackViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "email/bg_youjian.jpg" },
  { type: "Text", var: "titleTxt", text: "反馈", bold: true },
  { type: "HTMLDivElement", var: "desTxt", x: 36, y: 118, width: 648, height: 64 },
  ...TYPES.map(
    (type) => ({ ...pageTab, var: `typeBtn${type}`, label: WORDS[type] ?? "", x: 36 + type * 165, y: 196 }) as const,
  ),
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 36,
    y: 268,
    width: 648,
    height: 168,
  },
  {
    type: "TextInput",
    var: "inputTxt",
    multiline: true,
    x: 60,
    y: 286,
    width: 600,
    height: 104,
    fontSize: 24,
    leading: 6,
    color: "#ffffff",
  },
  { type: "Text", var: "countTxt", x: 460, y: 398, width: 200, align: "right", fontSize: 20, color: "#8795a3" },
  { ...goldButton, var: "sendBtn", label: "提交", x: 260, y: 452 },
  { type: "Text", var: "leftTxt", x: 480, y: 478, width: 204, align: "right", fontSize: 20, color: "#b8bfc9" },
  { type: CustomList, var: "list", x: 36, y: 544, width: 648, height: 590 },
  {
    type: "Text",
    var: "emptyTxt",
    text: "还没有提交过反馈",
    x: 36,
    y: 780,
    width: 648,
    align: "center",
    fontSize: 24,
    color: "#8795a3",
  },
]) {}
