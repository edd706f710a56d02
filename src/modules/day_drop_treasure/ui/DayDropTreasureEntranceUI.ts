/*
 * Lays out a 640 by 600 dialog with two pictured coffins side by side, a name and a clickable
 * preview link under each, the opening times, two lines with no text yet and a button. Shared
 * pieces are spread first and overridden after, so the later key wins.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

const said = { type: "Text", width: 560, x: 40, align: "center", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * Picture and texts share a centre in each column: 92 + 85 = 177 matches 77 + 100 on the left, and
 * 378 + 85 = 463 matches 363 + 100 on the right.
 */
const coffin = { type: "Image", y: 116, width: 170, height: 142 } as const;
const name = { ...said, y: 262, width: 200, color: "#ffe9b8" } as const;
const preview = {
  ...name,
  text: "产出预览",
  y: 296,
  fontSize: 22,
  underline: true,
  color: "#2be45c",
  mouseEnabled: true,
} as const;

export class DayDropTreasureEntranceUI extends layout(BaseDialog, { width: 640, height: 600 }, [
  { ...dialogFrame, width: 640, height: 600 },
  { ...dialogTitle, text: "天降宝藏", x: 120, width: 400 },
  { ...dialogClose, x: 596, y: -12 },
  { ...coffin, skin: "zhujiemian/img_tianjiang_jinguan.png", x: 92 },
  { ...coffin, skin: "zhujiemian/img_tianjiang_yuguan.png", x: 378 },
  { ...name, text: "伙伴金棺", x: 77 },
  { ...name, text: "宠物玉椁", x: 363 },
  { ...preview, var: "goldTxt", x: 77 },
  { ...preview, var: "jadeTxt", x: 363 },
  {
    ...said,
    text: "宝棺从天而降，先到先得。每小时15分与45分开启，每次10分钟。",
    y: 354,
    height: 70,
    wordWrap: true,
    leading: 8,
  },
  { ...said, var: "countTxt", y: 430 },
  { ...said, var: "timeTxt", y: 464 },
  { ...goldButton, var: "goBtn", label: "前往", x: 220, y: 504 },
  { ...dialogHint, y: 616, x: 120, width: 400 },
]) {}
