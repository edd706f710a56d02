/*
 * Lays out the welcome panel for a player without a clan: a large picture with a speech bubble,
 * three strips that advertise what membership brings, and buttons to list other clans or to enter.
 * The strips are built from a table, so their wording and icons change there and their places
 * follow from the index.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { body, heading, rowGround } from "./parts";

/**
 * Each entry is icon name, title and text; the icon name is put into a path under jiumen, without
 * folder or ending.
 */
const strips = [
  ["icon_jiumen_huodong", "九龙活动", "参与九龙活动获得丰厚经验和奖励"],
  ["icon_jiumen_zongdu", "九龙总督", "争夺九龙总督职位赢取绝版称号和总督奖励"],
  ["icon_jiumen_fuli", "九龙福利", "参与九龙日常活动获得贡献学习九龙技能提升战力"],
] as const;
/**
 * Top of the first strip, 16 below the picture that ends at 100 + 590 = 690.
 */
const FIRST = 706;
/**
 * Distance from one strip to the next, of which 10 is gap, as the ground is STEP - 10 high.
 */
const STEP = 116;

/**
 * The strips fall at y 706, 822 and 938, and the last ends at 1044, just above the buttons at
 * 1058. A fourth would start at 1054 and run into them.
 */
export class FactionJoinPanelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "common/bg_common_beijing.png" },
  { type: "Image", skin: "jiumen/img_jiumen_xuanchuan.png", y: 100, width: 720, height: 590 },
  { type: "Text", var: "titleTxt", text: "九龙协会", bold: true },
  {
    type: "Image",
    skin: "jiumen/img_jiumen_qipao.png",
    x: 36,
    y: 150,
    width: 330,
    height: 150,
    child: [{ type: "HTMLDivElement", var: "welcomeTxt", x: 18, y: 24, width: 294, height: 100, mouseEnabled: false }],
  },
  ...strips.map(
    ([icon, title, text], i) =>
      ({
        type: "Box",
        x: 30,
        y: FIRST + STEP * i,
        child: [
          { ...rowGround, width: 660, height: STEP - 10 },
          { type: "Image", skin: `jiumen/${icon}.png`, x: 18, y: 13, width: 80, height: 80 },
          { ...heading, text: title, x: 116, y: 16, width: 500 },
          { ...body, text, x: 116, y: 56, width: 530 },
        ],
      }) as const,
  ),
  { ...jadeButton, var: "listBtn", label: "其他帮会", x: 130, y: 1058 },
  { ...goldButton, var: "joinBtn", label: "进入", x: 390, y: 1058, guideCompId: 10903 },
]) {}
