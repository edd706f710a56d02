import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import type { AttrPair } from "../../utils/attr/attributes";
import { AttrUtil } from "../common/AttrUtil";
import { ruleHelp } from "../common/alerts";
import { getColorByQuality } from "../common/colours";
import { getPropCountById } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { getIconById } from "../common/items";
import { getIconGradeByQuality } from "../common/qualityPictures";
import { AttrItemCfg } from "../config/AttrItemCfg";
import { DataCfg } from "../config/DataCfg";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { GuoqingSkinViewUI } from "../guoqing/ui/GuoqingSkinViewUI";
import type { RefineAttr, SkinCell } from "../guoqing/ui/refineParts";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { AvatarClip } from "../widgets/AvatarClip";
import { coreFactor } from "./cores";
import { Deed } from "./messages";
import { PartnerCtrl } from "./PartnerCtrl";
import { PartnerModel } from "./PartnerModel";

type Core = RowOf<"partner_lianhua">;

const RULES = 20205;
const CORE_ABOVE_STAR = 50219;
const LAST_LIGHT = 11;
const ENOUGH = "#2be45c";
const SHORT = "#ef432c";

/** Refines the core of a partner, as far as the stars allow. */
export class ParnerJuexingView extends GuoqingSkinViewUI {
  private readonly model = AvatarClip.create();
  private ids: readonly number[] = [];
  private chosen = 0;

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.bgImg.skin = "partner/bg_partner.jpg";
    this.btn1.visible = this.btn2.visible = false;
    this.compSHenjia.setShowBtnAtt(false);
    this.model.mouseEnabled = false;
    this.modelBox.addChild(this.model);
    this.list.renderHandler = (cell: Sprite, index) => this.updateList(cell as SkinCell, index);
    this.list.selectHandler = () => this.onSelect();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PARTNER_LIST", this, this.freshUI, [true]);
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.freshUI, [true]);
    this.addAutoListener(this.lvBtn, "click", this, this.lvHandler);
    this.addAutoListener(this.helpBtn, "click", this, this.helpHandler);
  }

  override onOpened(): void {
    super.onOpened();
    this.titleTex.text = "伙伴炼化";
    this.freshUI(false);
  }

  private get partners(): PartnerModel {
    return PartnerModel.instance;
  }

  // ---- the order

  sortArry(): number[] {
    const qualityOf = (id: number): number => this.partners.cfg.getCfgByOccId(id)?.quality ?? 0;
    return DataCfg.rows("partner_lianhua")
      .map(({ occ }) => occ)
      .sort((a, b) => this.numSort(b) - this.numSort(a) || qualityOf(b) - qualityOf(a));
  }

  /** Who can be refined now comes first, then all others who are owned. */
  numSort(id: number): number {
    if (this.partners.checkCanRefine(id)) return 3;
    return this.partners.getStar(id) > 0 ? 2 : 1;
  }

  // ---- who is chosen

  /** `keep`: the order and the choice stay. */
  freshUI(keep: boolean): void {
    if (!keep) {
      this.ids = this.sortArry();
      this.chosen = 0;
    }
    this.list.array = this.ids;
    this.list.refresh();
    const id = this.ids[this.chosen] ?? 0;
    const row = DataCfg.getCfgById("partner_lianhua", id);
    const look = ExteriorCfg.instance.getCfgById(this.partners.cfg.getCfgByOccId(id)?.showId ?? 0);
    if (!row || !look) return;
    const level = this.partners.getLv(id);
    const [itemId = 0, needed = 0] = row.actItem;
    this.model.reset(look.id);
    this.txtRideName.text = look.name;
    this.lvSignle.value = `${this.partners.getStar(id)}a`;
    this.skillIcon.skin = getIconById(itemId);
    this.skillName.text = `${look.name}内核`;
    this.lockImg.visible = level === 0;
    this.lvImg.visible = this.lvTex.visible = level > 0;
    this.lvTex.text = `${level}级`;
    this.compSHenjia.setValue(row.fighting * level);
    const isTop = level >= row.lv_limit;
    this.lvItem.visible = this.attrBox.visible = !isTop;
    this.maxTex.visible = isTop;
    this.upRp.visible = !isTop && this.partners.checkCanRefine(id);
    if (isTop) return;
    this.showAttr(row, level);
    const held = getPropCountById(itemId);
    this.lvItem.data = [itemId, 1, 0, null];
    this.lvItem.setNum(`${held}/${needed}`, held < needed ? SHORT : ENOUGH);
  }

  showAttr(row: Core, level: number): void {
    for (const [i, slot] of [this.attr1, this.attr2, this.attr3, this.attr4].entries()) {
      const entry = row.attrs[i];
      slot.visible = !!entry;
      if (entry) this.freshAttr(slot, entry, level, row);
    }
  }

  private freshAttr(slot: RefineAttr, [attrId, base]: AttrPair, level: number, row: Core): void {
    const at = (of: number): number => base * coreFactor(row, of);
    const next = at(level + 1);
    slot.nameTxt.text = AttrItemCfg.instance.getCfgById(attrId)?.name ?? "";
    slot.cur.text = AttrUtil.getResultByAttr([attrId, at(level)])[1];
    slot.add.text = `+${AttrUtil.getResultByAttr([attrId, next === 0 ? 0 : next - at(level)])[1]}`;
  }

  // ---- the strip

  private updateList(cell: SkinCell, index: number): void {
    const id = this.ids[index] ?? 0;
    const partner = this.partners.cfg.getCfgByOccId(id);
    if (!partner) return;
    const quality = ExteriorCfg.instance.getQualityById(partner.showId);
    cell.qualityImg.skin = `resources/ui/ride/quality${quality}.png`;
    cell.icon.skin = partner.headHalf;
    cell.gradeImg.skin = getIconGradeByQuality(quality);
    cell.nameTxt.text = partner.name;
    cell.nameTxt.color = getColorByQuality(quality);
    cell.maskImg.visible = this.partners.getStar(id) === 0;
    cell.rp.visible = this.partners.checkCanRefine(id);
    this.light(cell, index === this.chosen);
  }

  private light(cell: SkinCell, isChosen: boolean): void {
    const known = cell.getChildByName("light");
    if (!known && !isChosen) return;
    const light = (known as ReturnType<typeof creatEff> | null) ?? creatEff(null, "selectRect1", LAST_LIGHT);
    if (!known) {
      light.name = "light";
      light.mouseEnabled = false;
      cell.addChild(light);
    }
    light.visible = isChosen;
    if (isChosen) light.play(0);
    else light.stop();
  }

  private onSelect(): void {
    this.chosen = this.list.selectedIndex;
    this.freshUI(true);
  }

  // ---- what the player does

  private lvHandler(): void {
    const id = this.ids[this.chosen] ?? 0;
    const [itemId = 0, needed = 0] = DataCfg.getCfgById("partner_lianhua", id)?.actItem ?? [];
    const notices = SystemNoticeManager.instance;
    if (this.partners.getStar(id) === 0) notices.addNotice("伙伴未激活", true);
    else if (getPropCountById(itemId) < needed) notices.addNotice("道具不足", true);
    else if (this.partners.getLv(id) >= this.partners.getStar(id)) noticeError(CORE_ABOVE_STAR);
    else PartnerCtrl.instance.PartnerDoTypeReq(id, Deed.refine);
  }

  private helpHandler(): void {
    ruleHelp(RULES);
  }
}
