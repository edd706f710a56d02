/*
 * Sets up the shared star page for partners. The index selected in the head group is the current
 * type, so choosing a type and reading it both go through that group. Story awards and awakening
 * join the checks of the base page, and the tip of the last skill is built from the awakening row
 * and the partner's record.
 */
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { CompanionStarUp, type StarPage } from "../companion/CompanionStarUp";
import { headsOf } from "../companion/heads";
import type { Member } from "../config/CompanionCfg";
import { PartnerCfg } from "../config/PartnerCfg";
import { WindowManager } from "../core/WindowManager";
import { SkillTipInfo } from "../skill/SkillTipInfo";
import type { CardVO } from "../widgets/CardItem";
import { PartnerCtrl } from "./PartnerCtrl";

const INFORMATION = 901510;
const PASSIVE = 1;

export class PartnerUpStar extends CompanionStarUp {
  protected readonly page: StarPage = {
    ground: "partner/bg_partner.jpg",
    place: [358, 760],
    listY: 915,
    lines: [712, 768, 844],
    awakeDialog: 511,
    shareKind: 7,
  };

  protected override initialize(): void {
    super.initialize();
    this.tabBox.visible = false;
  }

  protected get ctrl(): PartnerCtrl {
    return PartnerCtrl.instance;
  }

  protected get type(): number {
    return this.headGroup.curSelectIndex;
  }

  protected choose(type: number): void {
    this.headGroup.curSelectIndex = type;
  }

  protected showPositions(): void {
    const { model } = this.ctrl;
    // Names are paired by index: head i gets star i and active i, or an empty string where active
    // is shorter.
    const { star, active } = model.kind.redPoints;
    this.headGroup.setData({
      selectIndexFuc: (type) => this.updateViewData(type),
      headVOList: headsOf(
        model,
        star.map((name, i) => [name, active[i] ?? ""]),
      ),
    });
  }

  protected override get reasons() {
    // The base reasons are kept; a type also counts as soon as the model finds a group of story
    // awards for it, told by anything but null.
    return [...super.reasons, (type: number) => this.ctrl.model.getItemsStoryCanAwardGroups(type) !== null];
  }

  protected override get wanted() {
    const { model } = this.ctrl;
    return [...super.wanted, (id: number) => model.checkPartnerStoryCanAward(id), (id: number) => model.canAwaken(id)];
  }

  /** The tip of the skill awakens the partner as soon as the stars are there. */
  protected override lastSkill(id: number, star: number): SkillTipInfo | null {
    const { model } = this.ctrl;
    const row = model.isAwakenId(id);
    if (!row) return null;
    const info = new SkillTipInfo();
    // Index 7 of the record is the awakened value; a partner without a record counts as not
    // awakened.
    const isAwake = (model.getPartnerDataByPartnerID(id)?.[7] ?? 0) > 0;
    info.title = "觉醒技能";
    info.type = PASSIVE;
    info.skill = [row.skill, isAwake ? 1 : 0, model.canAwaken(id) ? 1 : 0];
    // With a condition of 5, a partner at 3 stars gets the hint 5星可觉醒; at 5 stars or once awakened
    // the hint is empty.
    info.activeCodition = isAwake || star >= row.condition ? "" : `${row.condition}星可觉醒`;
    // The id is passed on only while awakening is possible, otherwise 0.
    info.awaken = model.canAwaken(id) ? id : 0;
    return info;
  }

  protected override greet(): void {
    this.showTalk();
  }

  private showTalk(line = 0): void {
    // With nothing selected the talks of 0 are asked, and a missing line gives empty text, which
    // hides the bubble.
    const text = PartnerCfg.instance.getTalk(this.list.selectedData?.data.occ ?? 0)[line] ?? "";
    this.talkObj.visible = text !== "" && !DeviceInfoManager.isIOSShenhe();
    this.talkTxt.text = text;
  }

  protected onInfoClick(card: CardVO<Member>): void {
    WindowManager.instance.openDialog(INFORMATION, [card, this.ctrl.model.getPartnerDataByPartnerID(card.data.occ)]);
  }
}
