/*
 * Lets the player name a guild and pick the parts of its emblem, for founding one or renaming the
 * own. The picks are kept as row indexes in the model's createItems, which the lists, the preview
 * and the request all read. Opening fixes the mode and seeds these indexes; confirming checks name
 * and cost before sending; a successful answer closes the dialog.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { openLackPropAlert } from "../bag/BagUtil";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { getIconById } from "../common/items";
import { vipLvNotEnoughAlert } from "../common/vip";
import { BlendCfg } from "../config/BlendCfg";
import { FamilyFlagConfig } from "../config/familyTables";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { vipFacts } from "../vip/facts";
import { EMBLEM_PARTS, jiazuBiaoshiGrp } from "./emblem";
import { JiazuCtrl } from "./JiazuCtrl";
import { JiazuModel } from "./JiazuModel";
import { FOUNDING_TOKEN, P } from "./params";
import { JiazuCreateAlertUI } from "./ui/JiazuCreateAlertUI";

const GUILD = 456;
const RENAMING = "gaiming";
const [ENOUGH, SHORT] = ["#b8bfc9", "#ef432c"];

/** Founds a guild, or gives the own one another name and emblem. */
export class JiazuCreateAlert extends JiazuCreateAlertUI {
  private _from = "";

  protected override initialize(): void {
    super.initialize();
    this.btn_close.on("click", this, () => this.close());
    this.btn_create.on("click", this, this.confirm);
    for (const [i, list] of this.lists.entries()) {
      list.selectEnable = true;
      list.selectHandler = (index) => this.choose(i, index);
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_CREATE_SELCET", this, this.showChosen);
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_CREATE_RES", this, this.done);
  }

  protected override setOpenParam(from: unknown): void {
    // Any other parameter means founding, so an earlier renaming does not linger.
    this._from = from === RENAMING ? RENAMING : "";
  }

  override onOpened(): void {
    super.onOpened();
    const { isRenaming } = this;
    const { selfFamilyInfo: guild, createItems } = JiazuModel.instance;
    this.txtCreate.text = isRenaming ? "改名" : "创建帮会";
    this.btn_create.label = isRenaming ? "帮会改名" : "创建帮会";
    this.ti_name.text = (isRenaming && guild?.[1]) || "";
    this.showCost();
    for (const [i, part] of EMBLEM_PARTS.entries()) {
      // The guild's number for a part is taken as one above the row index: 3 selects index 2.
      // Without a guild the default 1 gives index 0, and a stored 0 is held at 0 rather than -1.
      createItems.set(part, Math.max(0, ((guild?.[2 + i] as number | undefined) ?? 1) - 1));
      this.fill(i);
    }
    // The rows write what is chosen once they are drawn.
    timer.callLater(this, this.showChosen);
  }

  private get isRenaming(): boolean {
    return this._from === RENAMING;
  }

  private get lists() {
    return [this.list_qizhi, this.list_huawen, this.list_jiumen] as const;
  }

  private fill(group: number): void {
    const part = EMBLEM_PARTS[group] ?? "qizhi";
    const rows = FamilyFlagConfig.instance.getCfgByGrp(jiazuBiaoshiGrp[part]);
    const list = this.lists[group];
    // The rows are built anew each time, so that each is drawn again and compares itself with the
    // current pick.
    if (list) list.array = rows.map((_, index) => ({ part, index }));
  }

  /**
   * Only the index is stored here. Refilling the list redraws the picked row, which then raises
   * the event that updates the preview.
   */
  private choose(group: number, index: number): void {
    JiazuModel.instance.createItems.set(EMBLEM_PARTS[group] ?? "qizhi", index);
    this.fill(group);
  }

  private showChosen(): void {
    const icon = (part: (typeof EMBLEM_PARTS)[number]): string => {
      const index = JiazuModel.instance.createItems.get(part) ?? 0;
      // An index beyond the table gives no row, and the preview of that part is left blank.
      const row = FamilyFlagConfig.instance.getCfgByGrp(jiazuBiaoshiGrp[part])[index];
      return row ? `resources/ui/jiazu/${row.icon}.png` : "";
    };
    this.img_qizhi.skin = icon("qizhi");
    this.img_huawen.skin = icon("huawen");
    this.img_xingshi.skin = icon("xingshi");
  }

  private get cost(): readonly [item: number, count: number] {
    // A missing parameter reads as item 0 and count 0, so the callers need no check of their own.
    const [item = 0, count = 0] =
      BlendCfg.instance.getIntParam(this.isRenaming ? P.renamingCost : P.foundingCost) ?? [];
    return [item, count];
  }

  private showCost(): void {
    const [item, count] = this.cost;
    this.txtCostImage.skin = getIconById(item);
    this.lb_goldnum.text = `${count}`;
    this.lb_goldnum.color = getPropCountById(item) >= count ? ENOUGH : SHORT;
    this.txtVipNeed.visible = !this.isRenaming;
    this.txtVipNeed.text = `SVIP${neededVip()}`;
    this.txtVipNeed.color = vipFacts.vipLevel() >= neededVip() ? ENOUGH : SHORT;
  }

  /**
   * The order of the checks matters. Renaming only needs enough of the cost item. For founding,
   * one token is enough and skips both the SVIP level and the price; without a token the level is
   * checked first, and only then is the player asked to pay.
   */
  private confirm(): void {
    const [item, count] = this.cost;
    if (this.ti_name.text.trim() === "") SystemNoticeManager.instance.addNotice("帮会名称不能为空", true);
    else if (this.isRenaming) {
      if (getPropCountById(item) >= count) this.send();
      else openLackPropAlert(item, 1);
    } else if (getPropCountById(FOUNDING_TOKEN) > 0) this.send();
    else if (vipFacts.vipLevel() < neededVip()) vipLvNotEnoughAlert();
    else useCurrencyConfirm(item, count, () => this.send());
  }

  private send(): void {
    const { createItems } = JiazuModel.instance;
    // The results are taken by position, so the order of EMBLEM_PARTS has to stay banner, pattern,
    // surname. What is sent is the row's sId, not its index, and 1 where no row is found.
    const [banner = 1, pattern = 1, surname = 1] = EMBLEM_PARTS.map((part) => {
      const rows = FamilyFlagConfig.instance.getCfgByGrp(jiazuBiaoshiGrp[part]);
      return rows[createItems.get(part) ?? 0]?.sId;
    });
    JiazuCtrl.instance.familyCreateReq(this.ti_name.text.trim(), banner, pattern, surname);
  }

  /**
   * Runs after renaming too, since both use the same request. The event is raised only for code 0,
   * so a refused name leaves the dialog open with its input.
   */
  private done(): void {
    this.close();
    BottomTabCtrl.instance.openTabByFunc(GUILD);
  }
}

const neededVip = (): number => BlendCfg.instance.getIntParam(P.foundingVip)?.[0] ?? 0;
