/*
 * Fills the shared refining view with partners: which can be refined, their stars and core levels,
 * and what happens on a click. The getters read from the partner model and the config, while
 * `refine` sends its request through the partner controller. A `PARTNER_LIST` event redraws the
 * view.
 */
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { DataCfg } from "../config/DataCfg";
import { CompanionRefineView } from "../guoqing/CompanionRefineView";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { Deed } from "./messages";
import { PartnerCtrl } from "./PartnerCtrl";
import { PartnerModel } from "./PartnerModel";

const CORE_ABOVE_STAR = 50219;

/** Refines the core of a partner, as far as the stars allow. */
export class ParnerJuexingView extends CompanionRefineView {
  protected readonly rule = 20205;

  protected override initialize(): void {
    super.initialize();
    this.titleTex.text = "伙伴炼化";
    this.bgImg.skin = "partner/bg_partner.jpg";
    this.btn1.visible = this.btn2.visible = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PARTNER_LIST", this, this.freshUI, [true]);
  }

  private get partners(): PartnerModel {
    return PartnerModel.instance;
  }

  protected memberOf(id: number) {
    return this.partners.cfg.getCfgByOccId(id);
  }

  protected coreOf(id: number) {
    return DataCfg.getCfgById("partner_lianhua", id);
  }

  protected starOf(id: number): number {
    return this.partners.getStar(id);
  }

  protected levelOf(id: number): number {
    return this.partners.getLv(id);
  }

  protected canRefine(id: number): boolean {
    return this.partners.checkCanRefine(id);
  }

  /**
   * Sorts by rank first and by quality among equals, so a refinable partner of quality 3 stands
   * before one of quality 6 that can't be refined now. `map` makes a new array, which leaves the
   * order of the config rows alone.
   */
  protected sortArry(): number[] {
    const qualityOf = (id: number): number => this.memberOf(id)?.quality ?? 0;
    return DataCfg.rows("partner_lianhua")
      .map(({ occ }) => occ)
      .sort((a, b) => this.numSort(b) - this.numSort(a) || qualityOf(b) - qualityOf(a));
  }

  /** Who can be refined now comes first, then all others who are owned. */
  private numSort(id: number): number {
    if (this.canRefine(id)) return 3;
    return this.starOf(id) > 0 ? 2 : 1;
  }

  protected refine(id: number): void {
    const [itemId = 0, needed = 0] = this.coreOf(id)?.actItem ?? [];
    const notices = SystemNoticeManager.instance;
    // The first failing check picks the notice, so a partner who isn't owned is reported as such
    // even if items are missing too. The core may only follow the star: level 3 at star 3 is
    // refused, level 3 at star 4 is sent.
    if (this.starOf(id) === 0) notices.addNotice("伙伴未激活", true);
    else if (getPropCountById(itemId) < needed) notices.addNotice("道具不足", true);
    else if (this.levelOf(id) >= this.starOf(id)) noticeError(CORE_ABOVE_STAR);
    else PartnerCtrl.instance.PartnerDoTypeReq(id, Deed.refine);
  }
}
