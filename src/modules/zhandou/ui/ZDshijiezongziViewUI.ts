/*
 * Lays out an overlay of 720 by 1280 as one nested tree, with MainPanel as the base class. It has
 * three boxes: the leader's head with a detail box reaching out to its right, the inspire button
 * with its bonus text and a speech bubble, and a reward box that starts empty. There is no
 * behaviour here, and a node with a var is reached under that name. Each backing picture is listed
 * before the text it carries, because later children are drawn on top.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";
import { CompHead } from "../../widgets/CompHead";
import { onWorld } from "./listParts";

/**
 * Shared by both arrows, which differ only in x, direction and visibility. The left one is
 * mirrored by scaleX -1, so from x 132 it reaches back 26 to 106, the same strip that the right
 * one fills from 106 to 132. The right one starts hidden, so the two don't overlap on screen at
 * first.
 */
const arrow = { type: "Image", skin: "zhujiemian/img_zhandou_you.png", y: 80, width: 26, height: 34 } as const;
/**
 * Base of the three lines in the detail box. A colour given after the spread wins over the white
 * here, so the order inside those objects matters.
 */
const said = { ...onWorld, height: 26, fontSize: 18, color: "#ffffff" } as const;

/** Who has done most, at the left; inspiration and the reward, at the right. */
export class ZDshijiezongziViewUI extends layout(
  MainPanel,
  { width: 720, height: 1280, centerX: 0, mouseThrough: true },
  [
    {
      type: "Box",
      var: "shanghaidiyiNode",
      x: 14,
      y: 356,
      width: 128,
      height: 150,
      child: [
        { type: "Image", skin: "zhujiemian/img_zhandou_heidi.png", width: 128, height: 150, sizeGrid: "12,40,12,40" },
        {
          ...onWorld,
          var: "topName",
          text: "伤害第一",
          langCode: 1174001,
          y: 6,
          width: 128,
          height: 28,
          align: "center",
          fontSize: 20,
          bold: true,
          color: "#ffd592",
        },
        { type: CompHead, var: "icon", x: 26, y: 40, scaleX: 0.76, scaleY: 0.76 },
        { ...arrow, var: "leftBTN", x: 132, scaleX: -1, mouseEnabled: true },
        { ...arrow, var: "rightBTN", x: 106, visible: false, mouseEnabled: true },
        {
          type: "Box",
          var: "HURT_INFO_NODE",
          x: 134,
          y: 34,
          width: 214,
          height: 84,
          child: [
            {
              type: "Image",
              skin: "zhujiemian/img_zhandou_heidi.png",
              width: 214,
              height: 84,
              sizeGrid: "12,40,12,40",
            },
            { ...said, var: "HURT_INFO_NAME", x: 16, y: 4, width: 190 },
            { ...said, var: "HURT_INFO_VALUE", x: 16, y: 30, width: 190, color: "#ff8a5c" },
            { ...said, var: "HURT_INFO_ZONGMEN", x: 16, y: 55, width: 190, color: "#b8bfc9" },
          ],
        },
      ],
    },
    {
      type: "Box",
      var: "guwuNode",
      x: 606,
      y: 476,
      width: 100,
      height: 130,
      child: [
        { type: "Button", var: "inspireBtn", skin: "common/icon_guwu.png", stateNum: 1, x: 12, width: 76, height: 76 },
        {
          type: "Image",
          var: "guwuAttTxtBG",
          skin: "zhujiemian/img_zhandou_heidi.png",
          y: 78,
          width: 100,
          height: 28,
          sizeGrid: "12,40,12,40",
        },
        {
          ...onWorld,
          var: "damagePerTxt",
          text: "攻击加10%",
          langCode: 1174002,
          y: 78,
          width: 100,
          height: 28,
          align: "center",
          fontSize: 18,
          color: "#2be45c",
        },
        {
          type: "Box",
          var: "guwuTipsNode",
          x: -92,
          y: 18,
          width: 100,
          height: 40,
          child: [
            { type: "Image", skin: "common/bg_common_qipao.png", width: 100, height: 40, sizeGrid: "12,16,12,16" },
            {
              type: "Text",
              text: "提升效益",
              langCode: 1174003,
              width: 92,
              height: 38,
              align: "center",
              valign: "middle",
              fontSize: 18,
              color: "#382b25",
            },
          ],
        },
      ],
    },
    { type: "Box", var: "rewardBox", x: 614, y: 362, width: 84, height: 108 },
  ],
) {}
