/*
 * Lets the player choose one side of a conversion. The side given on opening decides the texts,
 * which of the two sects in SixSectsModel counts as current, and which of them a choice
 * overwrites.
 */
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { SixSectsChooseAlert } from "./SixSectsChooseAlert";
import { SixSectsModel } from "./SixSectsModel";

/**
 * Must agree with SOURCE in SixSectsZhuanHuanPanel; any other number means the target side.
 */
const SOURCE = 0;

/** Picks the sect that is converted, or the one that it turns into. */
export class SixSectsPickAlert extends SixSectsChooseAlert {
  private isSource = true;

  protected override setOpenParam(side: number | null): void {
    this.isSource = (side ?? SOURCE) === SOURCE;
    this.titleTxt.text = "选择门派";
    this.headTxt.text = this.isSource ? "请选择要转换的门派" : "请选择转换后的门派";
    this.remarkTxt.text = this.isSource ? "只有已解锁的门派可以转换" : "若目标门派已解锁，则两派互换";
  }

  protected override get current(): number {
    const { changeCurKarma, changeTargetKarma } = SixSectsModel.instance;
    return this.isSource ? changeCurKarma : changeTargetKarma;
  }

  /** A sect can't turn into itself. */
  protected override choose(type: number): void {
    const model = SixSectsModel.instance;
    // Compares with the opposite side: if sect 2 is the source, picking 2 as target brings a
    // notice and the dialog stays open.
    if (type === (this.isSource ? model.changeTargetKarma : model.changeCurKarma)) {
      SystemNoticeManager.instance.addNotice("两侧门派不可相同", true);
      return;
    }
    // The setter dispatches SIX_DAO_CHANGE_KARMA_SUCCESS, on which the conversion panel redraws
    // itself.
    if (this.isSource) model.changeCurKarma = type;
    else model.changeTargetKarma = type;
    this.close();
  }
}
