/*
 * Lays out an offer on a single picture, with the time, the condition, a place for a model and the
 * button to buy.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * Both notes override the alignment, and the time its color as well.
 */
const note = {
  type: "Text",
  x: 60,
  align: "left",
  fontSize: 24,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;

/**
 * `box` holds everything but the close button, so it can be moved or scaled without it.
 * `modelShowBox` has no size and only marks the point where something is added. `imgGot` lies over
 * the button and ignores the mouse, so it doesn't catch clicks itself.
 */
export class OneYuanAlertUI extends layout(BaseDialog, { width: 709, height: 611 }, [
  {
    type: "Box",
    var: "box",
    width: 709,
    height: 611,
    child: [
      {
        type: "Image",
        skin: "shangyehua/bg_syh_yiyuanlibao.png",
        width: 709,
        height: 611,
        mouseEnabled: true,
      },
      { ...note, var: "m_endTime", y: 424, width: 589, align: "center", color: "#2be45c" },
      { ...note, var: "m_des", text: "今日累充10元可以抢购", langCode: 740001, y: 460, width: 589, align: "center" },
      { type: "Box", var: "modelShowBox", x: 354, y: 380 },
      { ...goldButton, var: "buyBtn", label: "1元购买", langCode: 740002, x: 254, y: 504 },
      {
        type: "Image",
        var: "imgGot",
        skin: "common/img_common_yigoumai.png",
        x: 284,
        y: 488,
        width: 140,
        height: 104,
        mouseEnabled: false,
      },
    ],
  },
  { ...dialogClose, x: 655, y: 20, mouseEnabled: true },
]) {}
