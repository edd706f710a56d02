import type { Sprite } from "../../engine/display/Sprite";
import { SkillActiveCfg } from "../config/SkillActiveCfg";
import { partnerFacts } from "../partner/facts";
import { SkillCtrl } from "../skill/SkillCtrl";
import type { SkillTipInfo } from "../skill/SkillTipInfo";
import { xianfuFacts } from "../xianfu/facts";
import { TipCompDesc } from "./comp/TipCompDesc";
import { EFFECT, SkillTip } from "./SkillTip";
import { TipCompLearnUI } from "./ui/TipCompLearnUI";

const ESTATE = 3;
const MIDDLE = 195;
const BESIDE_COST = 300;

/** What a passive skill does, and what it takes to learn it or to raise it. */
export class SkillPassiveTip extends SkillTip {
  protected readonly more = TipCompDesc.create();
  readonly learn = TipCompLearnUI.create();
  private info: SkillTipInfo | null = null;

  protected override initialize(): void {
    super.initialize();
    this.learn.btnActive.on("click", this, this.activateOrUpHandler);
    this.learn.activeBtn.on("click", this, this.awaken);
  }

  protected showMore(info: SkillTipInfo): readonly Sprite[] {
    this.info = info;
    const { activeCodition, isShowLv, skill } = info;
    const [, level] = skill;
    this.compDesc.setTitleLbl(isShowLv ? `${EFFECT}（${level}级）` : EFFECT);
    this.more.setTitleLbl(level > 0 ? "升级条件" : "激活条件");
    this.more.showTitle(true);
    this.more.setDesc(activeCodition);
    this.more.visible = activeCodition !== "";
    this.showButtons(info);
    return [this.learn];
  }

  private showButtons({ type, isActiveByItem, awaken, skill: [id, level, points] }: SkillTipInfo): void {
    const { itemBottom, btnActive, activeBtn } = this.learn;
    const [itemId = 0, needed = 0] = SkillActiveCfg.instance.getSkillById(id)?.cost ?? [];
    itemBottom.visible = isActiveByItem && level === 0 && itemId > 0;
    if (itemBottom.visible) itemBottom.setCost([itemId, needed]);
    btnActive.visible = itemBottom.visible || (type === ESTATE && points > 0);
    btnActive.label = level > 0 ? "升级" : "激活";
    btnActive.x = itemBottom.visible ? BESIDE_COST : MIDDLE;
    activeBtn.visible = awaken > 0 && !btnActive.visible;
    this.learn.visible = btnActive.visible || activeBtn.visible;
  }

  private activateOrUpHandler(): void {
    const { info } = this;
    if (!info) return;
    const [id] = info.skill;
    if (info.type === ESTATE) {
      xianfuFacts.raiseSkill(id);
      this.close();
      return;
    }
    this.learn.itemBottom.pay(() => {
      SkillCtrl.instance.activeSkill(id);
      this.close();
    });
  }

  private awaken(): void {
    if (this.info) partnerFacts.awaken(this.info.awaken);
    this.close();
  }

  /** Parts that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    this.learn.destroy();
    super.onDestroy();
  }
}
