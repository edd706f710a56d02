/*
 * One dialog edits either the clan's notice or its name. The opening parameter picks an entry of
 * kinds, which supplies the texts, the way to measure length, the parameter with the limit and the
 * call that saves. Typing is checked by cut and the final text again by confirm, both against the
 * same limit.
 */
import { ChatModel } from "../chat/ChatModel";
import { BlendCfg } from "../config/BlendCfg";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { FactionCtrl } from "./FactionCtrl";
import { LONGEST_NAME, LONGEST_NOTICE, NAME, NOTICE, weightedLength } from "./rules";
import { FactionSetNoticeAlertUI } from "./ui/FactionSetNoticeAlertUI";

const refuse = (text: string): void => SystemNoticeManager.instance.addNotice(text, true);
const parameter = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;

const kinds = {
  [NOTICE]: {
    title: "修改公告",
    prompt: "点击输入公告",
    limit: LONGEST_NOTICE,
    lengthOf: (text: string) => text.length,
    most: (limit: number) => `最大输入${limit}个字符`,
    save: (text: string) => FactionCtrl.instance.setNotice(text),
  },
  [NAME]: {
    title: "修改名称",
    prompt: "点击输入协会名称",
    limit: LONGEST_NAME,
    lengthOf: weightedLength,
    // The limit is in weighted units and is halved for the message: a limit of 12 is announced as
    // 6 Chinese characters.
    most: (limit: number) => `最大输入${limit / 2}个中文`,
    save: (text: string) => FactionCtrl.instance.setTitle(text),
  },
} as const;

/** The leader writes what the clan is called, or what its members read. */
export class FactionSetNoticeAlert extends FactionSetNoticeAlertUI {
  private kind: (typeof kinds)[keyof typeof kinds] = kinds[NOTICE];

  protected override initialize(): void {
    super.initialize();
    this.inputTxt.on("input", this, this.cut);
    this.cancelBtn.on("click", this, () => this.close());
    this.okBtn.on("click", this, this.confirm);
  }

  private get limit(): number {
    return parameter(this.kind.limit);
  }

  protected override setOpenParam(param: readonly [type: typeof NOTICE | typeof NAME] | null): void {
    if (!param) return;
    // The kind comes first, because the limit getter used for maxChars looks its parameter up
    // through it.
    this.kind = kinds[param[0]];
    this.titleTxt.text = this.kind.title;
    this.inputTxt.prompt = this.kind.prompt;
    this.inputTxt.maxChars = this.limit;
    this.inputTxt.text = "";
  }

  private cut(): void {
    const { text } = this.inputTxt;
    if (this.kind.lengthOf(text) <= this.limit) return;
    refuse(this.kind.most(this.limit));
    // Takes off one character per input event. A long paste may still exceed the limit afterwards,
    // and confirm then refuses it.
    this.inputTxt.text = text.slice(0, -1);
  }

  private confirm(): void {
    const { text } = this.inputTxt;
    // The checks run from empty to forbidden to too long, and the first that fails gives the
    // message. A refusal leaves the dialog open with the text in place.
    if (!text) refuse("输入内容不能为空");
    else if (!ChatModel.instance.isValidContent(text)) refuse("包含非法字符");
    else if (this.kind.lengthOf(text) > this.limit) refuse("输入内容过长");
    else {
      this.kind.save(text);
      this.close();
    }
  }
}
