/*
 * Shows a strip of companions and, for the chosen one, the level of its core, its attributes, the
 * gain of the next level and the item cost. Subclasses supply the ids and look up stars, levels
 * and cores, while this class draws them. Everything passes through freshUI: opening sorts the ids
 * anew, while a choice in the strip or a change in the bag keeps order and choice. The upgrade
 * button only hands the chosen id to refine; the view redraws when BAG_UPDATE arrives.
 */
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
import { ExteriorCfg } from "../config/ExteriorCfg";
import { coreFactor } from "../partner/cores";
import { AvatarClip } from "../widgets/AvatarClip";
import { GuoqingSkinViewUI } from "./ui/GuoqingSkinViewUI";
import type { RefineAttr, SkinCell } from "./ui/refineParts";

/** What a companion carries inside, and how it grows. */
export interface Core {
  /** [item id, count] of one level. */
  readonly actItem: readonly number[];
  /**
   * Pairs of attribute id and base value; the base is multiplied by coreFactor for a level, and
   * only the first four pairs are shown.
   */
  readonly attrs: readonly AttrPair[];
  readonly add: readonly number[];
  /**
   * From this level on the cost and the attributes give way to maxTex.
   */
  readonly lv_limit: number;
  /**
   * Counted per level: 50 at level 3 shows 150.
   */
  readonly fighting: number;
}

interface Member {
  readonly name: string;
  readonly showId: number;
  readonly headHalf: string;
}

const LAST_LIGHT = 11;
const [ENOUGH, SHORT] = ["#2be45c", "#ef432c"];

/** Refines what companions carry inside, as far as their stars allow. Partners and pets say what is theirs. */
export abstract class CompanionRefineView extends GuoqingSkinViewUI {
  protected readonly model = AvatarClip.create();
  private ids: readonly number[] = [];
  /**
   * An index into ids, not an id, so it goes back to 0 whenever ids is sorted anew.
   */
  private place = 0;

  /**
   * The first id returned is the one chosen on opening.
   */
  protected abstract sortArry(): number[];
  /**
   * Without a member the strip leaves its cell as it was; showId is the key into ExteriorCfg.
   */
  protected abstract memberOf(id: number): Member | null | undefined;
  /**
   * On null freshUI stops after redrawing the strip, and the details keep their former content.
   */
  protected abstract coreOf(id: number): Core | null;
  protected abstract starOf(id: number): number;
  /**
   * Level 0 shows the lock instead of a level.
   */
  protected abstract levelOf(id: number): number;
  protected abstract canRefine(id: number): boolean;
  /**
   * Called on every click of lvBtn without asking canRefine, and with id 0 when the list is empty.
   */
  protected abstract refine(id: number): void;
  protected abstract get rule(): number;

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.compSHenjia.setShowBtnAtt(false);
    this.model.mouseEnabled = false;
    this.modelBox.addChild(this.model);
    this.list.renderHandler = (cell: Sprite, index) => this.updateList(cell as SkinCell, index);
    this.list.selectHandler = () => this.onSelect();
  }

  protected override addListeners(): void {
    super.addListeners();
    // The true reaches freshUI as keep, so a change in the bag doesn't throw the player back to
    // the first companion.
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.freshUI, [true]);
    this.addAutoListener(this.lvBtn, "click", this, () => this.refine(this.chosen));
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(this.rule));
  }

  override onOpened(): void {
    super.onOpened();
    this.freshUI(false);
  }

  /** Who is shown. */
  protected get chosen(): number {
    return this.ids[this.place] ?? 0;
  }

  /** `keep`: the order and the choice stay. */
  freshUI(keep: boolean): void {
    if (!keep) {
      this.ids = this.sortArry();
      this.place = 0;
    }
    this.list.array = this.ids;
    // With keep the same array is assigned again although stars, levels or red points may differ,
    // so the cells are redrawn explicitly.
    this.list.refresh();
    const id = this.chosen;
    const row = this.coreOf(id);
    const look = ExteriorCfg.instance.getCfgById(this.memberOf(id)?.showId ?? 0);
    if (!row || !look) return;
    const level = this.levelOf(id);
    const [itemId = 0, needed = 0] = row.actItem;
    this.model.reset(look.id);
    this.txtRideName.text = look.name;
    this.lvSignle.value = `${this.starOf(id)}a`;
    this.skillIcon.skin = getIconById(itemId);
    this.skillName.text = `${look.name}内核`;
    this.lockImg.visible = level === 0;
    this.lvImg.visible = this.lvTex.visible = level > 0;
    this.lvTex.text = `${level}级`;
    this.compSHenjia.setValue(row.fighting * level);
    const isTop = level >= row.lv_limit;
    this.lvItem.visible = this.attrBox.visible = !isTop;
    this.maxTex.visible = isTop;
    this.upRp.visible = !isTop && this.canRefine(id);
    // At the top there is no next level to compare with or pay for.
    if (isTop) return;
    this.showAttr(row, level);
    const held = getPropCountById(itemId);
    this.lvItem.data = [itemId, 1, 0, null];
    // Holding 3 of 5 gives "3/5" in the colour for short; 5 of 5 already counts as enough.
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
    // The whole value at a level, not the step to it.
    const at = (of: number): number => base * coreFactor(row, of);
    const next = at(level + 1);
    slot.nameTxt.text = AttrItemCfg.instance.getCfgById(attrId)?.name ?? "";
    slot.cur.text = AttrUtil.getResultByAttr([attrId, at(level)])[1];
    // The gain is the difference of two whole values: 100 now and 120 next give +20. A next value
    // of 0 shows a gain of 0, not the current value as a loss.
    slot.add.text = `+${AttrUtil.getResultByAttr([attrId, next === 0 ? 0 : next - at(level)])[1]}`;
  }

  // ---- the strip

  private updateList(cell: SkinCell, index: number): void {
    const id = this.ids[index] ?? 0;
    const member = this.memberOf(id);
    if (!member) return;
    const quality = ExteriorCfg.instance.getQualityById(member.showId);
    cell.qualityImg.skin = `resources/ui/ride/quality${quality}.png`;
    cell.icon.skin = member.headHalf;
    cell.gradeImg.skin = getIconGradeByQuality(quality);
    cell.nameTxt.text = member.name;
    cell.nameTxt.color = getColorByQuality(quality);
    cell.maskImg.visible = this.starOf(id) === 0;
    cell.rp.visible = this.canRefine(id);
    this.light(cell, index === this.place);
  }

  /**
   * The effect is made when a cell is first chosen and found again by its name, so a cell reused
   * for another index never gets a second one. When the choice moves on it is hidden and stopped,
   * not removed.
   */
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
    // The place must be set before the redraw, which reads it both for the details and for the
    // light in the strip.
    this.place = this.list.selectedIndex;
    this.freshUI(true);
  }
}
