/*
 * Lays out a life bar with an icon, a name, a line for states and a small box below for the jump
 * text. Three fills lie on one spot inside `barBox` and are painted in the order under, inter, up,
 * so a later one hides an earlier one wherever it is as wide. Changing that order would change
 * which fill can be seen. The view lets the mouse through, so its empty areas don't block what
 * lies behind it.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { outlined } from "./realmParts";

/**
 * Shared by the three fills so that they cover each other exactly. At x 3 and 425 wide they leave
 * 3 free at both ends of the 431 wide trough.
 */
const bar = { type: "Image", x: 3, y: 1, width: 425, height: 22, sizeGrid: "8,12,8,12" } as const;

/** The life of the realm's lord, the state that he is in, and how long his death leads further up. */
export class FivewalkCopyHpItemUI extends layout(BaseView, { width: 720, height: 150, mouseThrough: true }, [
  {
    type: "Image",
    skin: "zhujiemian/img_zhandou_heidi.png",
    x: 134,
    y: 6,
    width: 476,
    height: 84,
    sizeGrid: "12,40,12,40",
  },
  { ...outlined, var: "nameTxt", text: "Lv.890 烛九阴", langCode: 490001, x: 196, y: 12, width: 300, fontSize: 22 },
  {
    type: "Box",
    var: "barBox",
    x: 182,
    y: 48,
    width: 431,
    height: 28,
    child: [
      {
        type: "Image",
        skin: "zhujiemian/pro_zhandou_bg.png",
        sizeGrid: "10,14,10,14",
        y: -2,
        width: 431,
        height: 28,
      },
      { ...bar, var: "bossProgressUnder", skin: "zhujiemian/pro_zhandou_xuetiao1.png" },
      { ...bar, var: "bossProgressInter", skin: "zhujiemian/pro_zhandou_xuetiaohui.png" },
      { ...bar, var: "bossProgressUp", skin: "zhujiemian/pro_zhandou_xuetiao2.png" },
      { ...outlined, var: "hpPercent", text: "70%", y: -4, width: 431, align: "center", fontSize: 18 },
      { ...outlined, var: "bossBloodNum", text: "x45", y: -4, width: 420, align: "right", fontSize: 18 },
    ],
  },
  { type: "Image", skin: "common/icon_common_headquality.png", x: 96, width: 96, height: 96 },
  { type: "Image", var: "monsterIconIMG", x: 104, y: 8, width: 80, height: 80 },
  { ...outlined, var: "buffTex", x: 196, y: 80, width: 420, fontSize: 20, color: "#ffd592" },
  {
    type: "Box",
    var: "jumpBox",
    x: 210,
    y: 112,
    width: 300,
    height: 34,
    child: [
      { type: "Image", skin: "common/img_common_heidi.png", width: 300, height: 34 },
      { ...outlined, var: "jumpTex", langCode: 490002, y: 1, width: 300, align: "center", fontSize: 20 },
    ],
  },
]) {}
