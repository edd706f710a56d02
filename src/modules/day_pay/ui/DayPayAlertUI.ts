/*
 * Lays out the dialog for a day's payments: a banner with a showcase box, a row of three tabs,
 * four item slots and one button with a "claimed" stamp in the same place. The parts of a tab are
 * generated from its number, and `as const` keeps names such as `BtnRec1` literal, so the
 * extending panel can reach them as typed fields. Much is left for that panel to set, such as the
 * slots' x, the word pictures and the width of the tip grounds.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogFrame, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * The base of the texts here. Entries spread it first and then set their own size or colour, so
 * the order inside an entry matters.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * A dark outline for the two texts that lie over the banner picture, the sum charged and the
 * countdown.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * Tabs start at 36, 246 and 456, which leaves 10 between them. The red dot sits 18 in from a tab's
 * right edge, at 218 for the first, and 8 above its top. The tip box starts 20 in at y 432, and
 * with its ground 38 high it ends at 470, just where the tab begins.
 */
const TAB = { width: 200, height: 60, step: 210 } as const;

/** What the payments of a day bring, in three tiers. */
export class DayPayAlertUI extends layout(BaseDialog, { width: 692, height: 880 }, [
  { ...dialogFrame, width: 692, height: 880 },
  { type: "Image", skin: "shangyehua/bg_syh_daypay.jpg", x: 16, y: 16, width: 660, height: 420 },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: 12,
    y: 12,
    width: 668,
    height: 428,
  },
  {
    type: "Box",
    var: "showBox",
    x: 231,
    y: 96,
    width: 230,
    height: 260,
    mouseEnabled: false,
    child: [
      {
        type: "Box",
        var: "showTweenImg",
        child: [{ type: "Image", var: "showImg", width: 230, height: 230 }],
      },
    ],
  },
  { type: "Image", var: "m_titletype", x: 166, y: 30, width: 360, height: 64 },
  { type: "Image", var: "bgClick", skin: "common/btn_tongyong_guanbi.png", x: 640, y: -10, width: 56, height: 56 },
  { ...text, ...onPicture, var: "moneyTest", x: 36, y: 388, width: 300, color: "#ffd592" },
  { ...text, ...onPicture, var: "txtCd", x: 356, y: 388, width: 300, align: "right", color: "#2be45c" },
  ...([1, 2, 3] as const).flatMap(
    (tier) =>
      [
        {
          type: "Image",
          var: `BtnRec${tier}`,
          skin: "shangyehua/btn_syh_yeqian02.png",
          x: 36 + (tier - 1) * TAB.step,
          y: 470,
          width: TAB.width,
          height: TAB.height,
          mouseEnabled: true,
        },
        {
          type: "Image",
          var: `btnrecimg_${tier}`,
          skin: "shangyehua/btn_syh_liu1.png",
          x: 36 + (tier - 1) * TAB.step,
          y: 470,
          width: TAB.width,
          height: TAB.height,
        },
        {
          type: "Image",
          var: `dayRP${tier}`,
          skin: "common/icon_common_hongdian.png",
          x: 36 + (tier - 1) * TAB.step + TAB.width - 18,
          y: 462,
          visible: false,
        },
        {
          type: "Box",
          var: `tipBox${tier}`,
          x: 36 + (tier - 1) * TAB.step + 20,
          y: 432,
          mouseEnabled: false,
          child: [
            {
              type: "Image",
              var: `tipImg${tier}`,
              skin: "shangyehua/img_syh_tip.png",
              sizeGrid: "10,14,14,14",
              height: 38,
            },
            { ...text, var: `tipText${tier}`, x: 12, y: 0, fontSize: 20, color: "#ffffff" },
          ],
        },
      ] as const,
  ),
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 30,
    y: 550,
    width: 632,
    height: 150,
  },
  ...([1, 2, 3, 4] as const).map((place) => ({ type: BaseItem, var: `DayBase${place}`, y: 574 }) as const),
  { ...goldButton, var: "BtnSure", x: 221, y: 724, width: 250, height: 84, labelSize: 32 },
  { type: "Image", var: "receivedImg", skin: "common/img_common_yilingqu.png", x: 283, y: 716, width: 126, height: 92 },
  { ...text, var: "chargeTxt", x: 40, y: 820, width: 612, align: "center", fontSize: 20 },
]) {}
