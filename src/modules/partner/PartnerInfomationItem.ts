/*
 * Shows one story award of a partner with its text, rewards and claim button. The row holds
 * partner, award and record, and `isReached` compares the record's star with the award's for the
 * display as well as for both click handlers. When the partner list changes, the row swaps in the
 * new record and keeps the rest.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { CustomList } from "../widgets/CustomList";
import type { PartnerRecord } from "./messages";
import { PartnerCtrl } from "./PartnerCtrl";
import { PartnerInfomationItemUI } from "./ui/PartnerInfomationItemUI";

export type ArchiveRow = readonly [partner: RowOf<"partner">, award: RowOf<"partner_star">, record: PartnerRecord];

const STORY = 516;
const TOO_FEW_STARS = "伙伴星级条件不足";
const REACHED = "#2be45c";
const MISSING = "#ff7462";
const GAP = 10;

/** A chapter of a partner's story, which a star opens and which pays once. */
export class PartnerInfomationItem extends PartnerInfomationItemUI {
  private readonly rewards = CustomList.create("h", 24, 84, 400, 104, BaseItem, GAP);

  protected override initialize(): void {
    super.initialize();
    this.rewards.fadeInTween = false;
    this.contentHtml.style.fontFamily = "SimHei";
    this.contentHtml.style.fontSize = 22;
    this.addChild(this.rewards);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PARTNER_LIST", this, this.refreshPartnerList);
    this.addAutoListener(this.btnGet, "click", this, this.getHandler);
    this.addAutoListener(this.viewTxt, "click", this, this.viewHandler);
  }

  override setData(row: ArchiveRow | null): void {
    super.setData(row);
    if (!row) return;
    // From the record only the star, second place, and the claimed stars, seventh place, are used.
    const [{ name }, { star, storyAward }, [, own, , , , , claimed]] = row;
    const isClaimed = claimed.includes(star);
    // The getter reads `this.data`, not the argument, so it relies on the row having been handed
    // to the parent first.
    const { isReached } = this;
    this.itemTxt.text = `档案${star}`;
    this.rewards.datas = storyAward.map(([id, count]) => [id, count, 0, null]);
    // The count stops at the goal: with 5 stars an award for 3 reads （3/3）, with 2 stars （2/3） in
    // the other colour.
    this.contentHtml.innerHTML =
      formatHtmlStrByColor("#ffffff", `${name}进阶至${star}星获得奖励`) +
      formatHtmlStrByColor(isReached ? REACHED : MISSING, `（${isReached ? star : own}/${star}）`);
    // A claimed award swaps the button for a picture. One not yet reached keeps a gray button,
    // whose click explains what is missing; only a reached, unclaimed one has the red point.
    this.btnGet.visible = !isClaimed;
    this.btnGet.gray = !isReached;
    this.btnGet.label = isReached ? "领取" : "未达成";
    this.rpGet.visible = isReached && !isClaimed;
    this.ImgGet.visible = isClaimed;
  }

  private get isReached(): boolean {
    // Without data the award is missing and the answer is false.
    const [, award, record] = this.data ?? [];
    return !!award && !!record && record[1] >= award.star;
  }

  private getHandler(): void {
    const [partner, award] = this.data ?? [];
    if (!partner || !award) return;
    // Claims are keyed by partner and star, so the star tells the server which chapter is meant.
    if (this.isReached) PartnerCtrl.instance.TakePartnerStoryAwardReq(partner.occ, award.star);
    else SystemNoticeManager.instance.addNotice(TOO_FEW_STARS, true);
  }

  private viewHandler(): void {
    // The story window gets the partner's name, not its id, and looks the text up by it.
    if (this.isReached) WindowManager.instance.openDialog(STORY, [this.data?.[0].name ?? "", 0]);
    else SystemNoticeManager.instance.addNotice(TOO_FEW_STARS, true);
  }

  private refreshPartnerList(list: readonly PartnerRecord[]): void {
    if (!this.data) return;
    const [partner, award, record] = this.data;
    // A partner missing from the new list, such as one not owned yet, keeps the record it had.
    this.data = [partner, award, list.find(([id]) => id === partner.occ) ?? record];
  }
}
