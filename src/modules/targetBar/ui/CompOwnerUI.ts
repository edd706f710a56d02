/*
 * Lays out the strip that ZDCompOwner fills: a head and a badge, the owner's name over a life bar,
 * and on the right either a line of text or a button. It holds no behaviour of its own. The names
 * given as var become the members that the subclass reads and sets, so renaming one means changing
 * both.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { CompHead } from "../../widgets/CompHead";

const text = { type: "Text", fontSize: 20, bold: true, stroke: 3, strokeColor: "#10181c", valign: "middle" } as const;

/**
 * barHp is 190 by 22 at 3, 3 in a box of 196 by 28, which leaves a rim of 3 pixels all round.
 * txtDesc and btnFight overlap on the right; ZDCompOwner shows the first only for the own role and
 * the second only for others, so the two never meet.
 */
export class CompOwnerUI extends layout(BaseView, { width: 420, height: 82, mouseThrough: true }, [
  {
    type: "Box",
    var: "goContent",
    width: 420,
    height: 82,
    child: [
      {
        type: "Image",
        var: "imgBg",
        skin: "zhujiemian/img_zhandou_heidi.png",
        width: 420,
        height: 82,
        sizeGrid: "12,40,12,40",
      },
      { type: CompHead, var: "compHead", x: 8, y: 7, scaleX: 0.6, scaleY: 0.6 },
      { type: "Image", var: "imgOwner", skin: "zhujiemian/quality_zhandou_guishu.png", y: 2, width: 36, height: 36 },
      { ...text, var: "txtOwnerName", x: 84, y: 10, width: 200, height: 28, color: "#ffffff" },
      { ...text, var: "txtDesc", text: "当前归属自己", x: 286, y: 26, width: 130, height: 30, color: "#2be45e" },
      {
        type: "Box",
        var: "goHp",
        x: 84,
        y: 42,
        width: 196,
        height: 28,
        child: [
          {
            type: "Image",
            var: "bgHp",
            skin: "zhujiemian/pro_zhandou_bg.png",
            width: 196,
            height: 28,
            sizeGrid: "10,14,10,14",
          },
          {
            type: "Image",
            var: "barHp",
            skin: "jiumenliansai/pro_jmls_txjd1.png",
            x: 3,
            y: 3,
            width: 190,
            height: 22,
            sizeGrid: "8,12,8,12",
          },
        ],
      },
      {
        type: "Button",
        var: "btnFight",
        skin: "common/btn_fuben_qiangduoguishu.png",
        stateNum: 1,
        label: "抢夺归属",
        labelSize: 20,
        labelColors: "#2f2519",
        x: 288,
        y: 18,
        width: 124,
        height: 46,
      },
    ],
  },
]) {}
