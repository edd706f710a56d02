/*
 * Lays out the estate's event countdown above two area buttons, with an arrow label beside each
 * button. The strings given as var name the nodes that other code fills and shows. The event box
 * and both arrow labels start hidden, so at first just the two buttons are seen.
 */
import { layout } from "../../../../engine/layout/layout";
import { BaseView } from "../../../core/BaseView";

/**
 * The number sets the row and the var suffix, the string picks the two skins. Entry 1 gives
 * btnBox_1 with image_xf_xdt.png and txt_xf_xdt.png.
 */
const AREAS = [
  [0, "lzy"],
  [1, "xdt"],
] as const;

const text = { type: "Text", bold: true, align: "center", stroke: 3, strokeColor: "#0a1416" } as const;
const hidden = { visible: false } as const;

/**
 * The event box lies outside the declared size, from y -124 to -12, so clipping the view to its
 * bounds would cut it off.
 */
export class XianfuLeftBottomViewUI extends layout(BaseView, { width: 134, height: 120, mouseThrough: true }, [
  {
    type: "Box",
    var: "eventBox",
    y: -124,
    width: 134,
    height: 112,
    mouseEnabled: true,
    ...hidden,
    child: [
      {
        type: "Image",
        var: "eventIcon",
        skin: "xianfu/event_2.png",
        x: 32,
        width: 140,
        height: 140,
        scaleX: 0.5,
        scaleY: 0.5,
      },
      { type: "Image", skin: "common_sg/panel_common_bg8.png", sizeGrid: "8,8,8,8", y: 64, width: 134, height: 48 },
      {
        ...text,
        var: "hintTxt",
        text: "撤退倒计时",
        langCode: 1115001,
        y: 66,
        width: 134,
        fontSize: 18,
        color: "#ffd592",
      },
      { ...text, var: "timeTxt", text: "00:00:00", y: 87, width: 134, fontSize: 20, color: "#ffffff" },
    ],
  },
  ...AREAS.flatMap(([i, name]) => {
    // Row 1 starts at 62 and ends at 62 + 58 = 120, the view's height. The backdrop is mirrored
    // about its own x, so x must be 134 for it to cover 0 to 134.
    const y = i * 62;
    return [
      {
        type: "Box",
        var: `btnBox_${i}`,
        y,
        width: 134,
        height: 58,
        mouseEnabled: true,
        child: [
          { type: "Image", skin: "xianfu/image_mainui_fbrk.png", x: 134, width: 134, height: 58, scaleX: -1 },
          {
            type: "Image",
            var: `iconImg_${i}`,
            skin: `xianfu/image_xf_${name}.png`,
            x: 6,
            y: 4,
            width: 50,
            height: 50,
          },
          {
            type: "Image",
            var: `nameTxt_${i}`,
            skin: `xianfu/txt_xf_${name}.png`,
            x: 54,
            y: 14,
            width: 76,
            height: 30,
          },
        ],
      },
      {
        type: "Box",
        var: `arrBox_${i}`,
        x: 140,
        y: y + 10,
        width: 120,
        height: 38,
        mouseEnabled: false,
        ...hidden,
        child: [
          { type: "Image", skin: "xianfu/txtbg_mainui_jt_2.png", width: 120, height: 38 },
          { ...text, var: `arrTxt_${i}`, text: "魔兵刷新", x: 14, y: 8, width: 104, fontSize: 20, color: "#ff8a6a" },
        ],
      },
    ] as const;
  }),
]) {}
