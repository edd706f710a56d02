/*
 * Lays out the phone dialog: two framed inputs, the button that asks for a code, the rewards and
 * the button that binds. Frames and inputs are separate elements, placed over one another from
 * shared defaults. The reward caption and list start hidden until BindPhoneAlert finds rewards in
 * the table.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/** A slot at four fifths of its size. */
class SmallItem extends BaseItem {
  protected override initialize(): void {
    super.initialize();
    this.scale(0.8, 0.8);
  }
}

const frame = { type: "Image", skin: "common/img_shequ_shurukuang.png", x: 90, height: 68 } as const;
/**
 * Both inputs take digits, at most 11, which is the length of a full phone number. They start 20
 * to the right of their frame and are 40 narrower, which leaves a margin of 20 on both sides.
 */
const input = {
  type: "TextInput",
  x: 110,
  height: 68,
  valign: "middle",
  fontSize: 26,
  color: "#ffffff",
  restrict: "0-9",
  maxChars: 11,
} as const;

/**
 * In the reward list of 280, two gaps of 20 leave 80 for each of the three slots, the same as its
 * height.
 */
export class BindPhoneUI extends layout(BaseDialog, { width: 720, height: 604 }, [
  {
    type: "Image",
    var: "bgImg",
    skin: "shequ/bg_shequ_bangdingshouji.png",
    width: 720,
    height: 604,
    mouseEnabled: true,
  },
  {
    type: "Text",
    text: "绑定手机可保存数据，有效防止丢失哦",
    x: 60,
    y: 108,
    width: 600,
    align: "center",
    fontSize: 24,
    color: "#b8bfc9",
  },
  { ...frame, y: 160, width: 540 },
  { ...input, var: "txtInputPhoneNum", prompt: "请输入手机号", y: 160, width: 500 },
  { ...frame, y: 246, width: 340 },
  { ...input, var: "txtInputCode", prompt: "请输入验证码", y: 246, width: 300 },
  {
    type: "Button",
    var: "btnCode",
    skin: "common/btn_common_duanlingqu.png",
    x: 446,
    y: 247,
    width: 184,
    height: 66,
    label: "获取验证码",
    labelSize: 24,
    labelBold: true,
    labelColors: "#382b25",
  },
  {
    type: "Text",
    var: "rewardTxt",
    text: "绑定奖励:",
    x: 90,
    y: 374,
    fontSize: 24,
    color: "#ffd592",
    visible: false,
  },
  {
    type: "List",
    var: "list",
    x: 220,
    y: 346,
    width: 280,
    height: 80,
    repeatX: 3,
    repeatY: 1,
    spaceX: 20,
    visible: false,
    cell: SmallItem,
  },
  { type: "Image", var: "imgGot", skin: "common/img_common_yilingqu.png", x: 506, y: 350, width: 130, height: 76 },
  {
    ...goldButton,
    var: "btnBind",
    skin: "common/btn_shangye_hong.png",
    label: "立即绑定",
    labelColors: "#ffffff",
    x: 260,
    y: 474,
  },
  { ...dialogHint, x: 160, y: 624, width: 400 },
]) {}
