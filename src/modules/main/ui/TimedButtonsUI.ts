/*
 * Declares the buttons that come and go in a row on the main screen, with a speech bubble for the
 * new gift pack. All of them start hidden and without an x, so code decides which to show and
 * where.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { RoundButton } from "../RoundButton";

/**
 * The row has width 0 and gives no x for its buttons. The bubble, from y -88 with height 58, ends
 * 30 above the row.
 */
const hidden = { type: RoundButton, width: 80, height: 80, visible: false } as const;

/** The row grows from its right end. */
export class TimedButtonsUI extends layout(BaseView, { width: 0, height: 80, mouseThrough: true }, [
  { ...hidden, var: "resback", skin: "zhujiemian/btn_zjm_zybaoxiang.png", label: "资源找回" },
  { ...hidden, var: "teamInviteBtn", skin: "zhujiemian/btn_zjm_yqhy.png", label: "组队邀请" },
  { ...hidden, var: "teamWaitBtn", skin: "zhujiemian/btn_zjm_zudui.png", label: "我的队伍" },
  { ...hidden, var: "redBagBtn", skin: "zhujiemian/btn_zjm_hongbao.png", label: "红包" },
  { ...hidden, var: "emailNotice", skin: "zhujiemian/btn_zjm_youjian.png", label: "邮件" },
  { ...hidden, var: "limitPackBtn", skin: "zhujiemian/btn_zjm_libao.png", label: "限时礼包" },
  {
    type: "Image",
    var: "limitPackTip",
    skin: "left_top/img_zjm_qipao.png",
    sizeGrid: "20,30,20,40",
    y: -88,
    width: 176,
    height: 58,
    visible: false,
    mouseEnabled: false,
    child: [{ type: "Text", text: "新礼包上架", centerX: 0, y: 12, fontSize: 22, bold: true, color: "#8a1f12" }],
  },
]) {}
