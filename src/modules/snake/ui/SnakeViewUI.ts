/*
 * Lays out the mine's page in the guild window: a large picture, a preview of the awards, the
 * opening times, four side buttons and the button that leads into the mine. The opening times are
 * fixed words here, so they must be changed by hand if the schedule changes.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

const text = { type: "Text", height: 36, valign: "middle", fontSize: 26, color: "#fff3d6" } as const;
/**
 * Four of these stand 160 apart from x 45, each 150 wide: 45 + 3 * 160 + 150 = 675, which leaves
 * 45 on the right as well.
 */
const side = { ...jadeButton, y: 964, width: 150, height: 60, labelSize: 24 } as const;

/**
 * The red dot snakeRp sits at the upper right corner of boxBtn, which ends at 355, and comes after
 * the buttons so that it is drawn over them. The dot goRp is a child of goBtn and counts its
 * position from that button.
 */
export class SnakeViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "蛇矿争夺", bold: true },
  { type: "Image", skin: "shekuangzhengduo/img_shekuang_datu.png", x: 30, y: 132, width: 660, height: 560 },
  {
    type: "Image",
    var: "helpBtn",
    skin: "common/btn_common_wenhao.png",
    x: 624,
    y: 148,
    width: 48,
    height: 48,
    mouseEnabled: true,
  },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 30,
    y: 712,
    width: 660,
    height: 190,
  },
  { ...text, text: "奖励预览", x: 30, y: 724, width: 660, align: "center", bold: true, color: "#ffd592" },
  { type: "Box", var: "awardBox", x: 30, y: 776, width: 660, height: 100 },
  { ...text, text: "每小时25分与55分开启，各10分钟", x: 30, y: 912, width: 660, align: "center", color: "#2be45c" },
  { ...side, var: "rankBtn", label: "排行", x: 45 },
  { ...side, var: "boxBtn", label: "目标奖励", x: 205 },
  { ...side, var: "storeBtn", label: "龙晶商店", x: 365 },
  { ...side, var: "changeBtn", label: "更多", x: 525 },
  {
    type: "Image",
    var: "snakeRp",
    skin: "common/icon_common_hongdian.png",
    x: 340,
    y: 952,
    width: 28,
    height: 28,
    visible: false,
  },
  {
    ...goldButton,
    var: "goBtn",
    label: "前往",
    x: 260,
    y: 1044,
    child: [{ ...redDot, var: "goRp", x: 184, y: -8 }],
  },
]) {}
