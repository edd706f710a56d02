/*
 * Lays out the dialog that celebrates one big reward, with a glow behind the enlarged item, a line
 * of text above it and a button below.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * The text spans 20 to 530 and is centred, so it sits on 275, the middle of the 550 wide dialog,
 * where goEffect stands too.
 */
export class ActivityBigRewardShowUI extends layout(BaseDialog, { width: 550, height: 550 }, [
  { type: "Image", skin: "cizhou/img_dajiang_guang.png", width: 550, height: 550 },
  { type: "Box", var: "goEffect", x: 275, y: 250 },
  {
    type: "Text",
    var: "txtDesc",
    text: "同时获得全部剩余奖励",
    x: 20,
    y: 130,
    width: 510,
    align: "center",
    fontSize: 30,
    bold: true,
    stroke: 4,
    strokeColor: "#2a1608",
    color: "#ffe9b8",
  },
  { type: BaseItem, var: "itemBigReward", x: 205, y: 190, scaleX: 1.4, scaleY: 1.4 },
  { ...goldButton, var: "btnClose", x: 175, y: 380 },
  { ...dialogHint, text: "点击空白区域关闭", x: 75, y: 490, width: 400 },
]) {}
