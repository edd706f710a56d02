/*
 * Renders a linked art with its description and either the mark that it is known or the button and
 * item count for learning it. setData fills in the fixed parts and calls refresh, which skill and
 * bag events also call. A click on the button goes to learn, which sends the request through the
 * controller or tells the player what stands in the way.
 */
import { GlobalData } from "../../base/GlobalData";
import { openLackPropAlert } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { SkillActiveCfg } from "../config/SkillActiveCfg";
import { styleText } from "../itemTip/comp/TipPart";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { MagicArtCtrl } from "./MagicArtCtrl";
import { MagicArtModel } from "./MagicArtModel";
import { MagicArtItemRightUI } from "./ui/MagicArtItemRightUI";

const CLASS = 10_000;

/** An art that is linked to a slot, by its configuration. */
export class rightItem extends MagicArtItemRightUI {
  protected override initialize(): void {
    super.initialize();
    styleText(this.skiiDes, "#b8bfc9", 20);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.lockBtn, "click", this, this.learn);
    for (const event of ["SKILL_UPDATE", "SKILL_INITED", "BAG_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.refresh);
    }
  }

  override setData(configId: number | null): void {
    super.setData(configId);
    if (configId === null) return;
    const row = MagicArtModel.instance.getCfgById(configId);
    this.skillIcon.skin = `resources/icon/skill/${row?.icon}.png`;
    this.skillName.text = row?.name ?? "";
    this.skiiDes.innerHTML = row?.des ?? "";
    this.lockIcon.skin = getIconById(this.cost[0], true);
    this.refresh();
  }

  /**
   * Without a row for the art the cost is item 0, count 0, so the callers can take the pair apart
   * without checks.
   */
  private get cost(): readonly [itemId: number, count: number] {
    const [itemId = 0, count = 0] = SkillActiveCfg.instance.getSkillById(this.data ?? 0)?.cost ?? [];
    return [itemId, count];
  }

  private refresh(): void {
    const model = MagicArtModel.instance;
    const isKnown = model.checkHasSkill(Math.floor((this.data ?? 0) / CLASS));
    const [itemId, count] = this.cost;
    const held = getPropCountById(itemId);
    this.unlock.visible = isKnown;
    this.lockBtn.visible = this.lockIcon.visible = this.lockNum.visible = !isKnown;
    this.skillIcon.gray = !isKnown;
    this.lockNum.text = `${held}/${count}`;
    // Having exactly the count is enough, so 1/1 is already green.
    this.lockNum.color = held >= count ? "#2be45c" : "#f6554d";
    this.rpImg.visible = model.canLearn(this.data ?? 0);
  }

  private learn(): void {
    const model = MagicArtModel.instance;
    const configId = this.data ?? 0;
    const art = Math.floor(configId / CLASS);
    const [itemId, count] = this.cost;
    // The order decides what the player hears: a missing slot art is named before a missing item,
    // since the item alone would not help.
    if (model.canLearn(configId)) MagicArtCtrl.instance.openSkill(configId);
    else if (!model.checkHasSkill(art - (art % 10))) {
      SystemNoticeManager.instance.addNotice("需先激活对应的绝学", true);
    } else openLackPropAlert(itemId, count - getPropCountById(itemId));
  }
}
