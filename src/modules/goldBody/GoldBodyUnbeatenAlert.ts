/*
 * Shows the invincible body and, on a second tab, the summed attributes of all bodies. Tab changes
 * and GOLD_BODY_UPDATE both lead to showPage, which switches the parts that belong to each page
 * and then lets one of two methods fill in the texts. A rise is only requested here; the new level
 * comes back through the model.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import type { AttrPair } from "../../utils/attr/attributes";
import { AttrUtil } from "../common/AttrUtil";
import { creatEff } from "../common/creatEff";
import { pownerNumToString } from "../common/numbers";
import { BtnGroup } from "../widgets/BtnGroup";
import { BODY_NAMES, STEPS } from "./bodies";
import { GoldBodyCtrl } from "./GoldBodyCtrl";
import { GoldBodyModel } from "./GoldBodyModel";
import { soulTotalAttrIndices } from "./GoldBodyUtil";
import { GoldBodyUnbeatenAlertUI } from "./ui/GoldBodyUnbeatenAlertUI";

const LAST_LIGHT = 15;
/** Shown only when there is some. */
const ART_ATTRS: readonly number[] = [61, 62];
/**
 * The lower place makes room for the mark that says a rise is possible: 38 further down.
 */
const [NEXT_Y, NEXT_Y_BELOW_MARK] = [158, 196];

/**
 * A label and its value, which setAttrs shows, hides and aligns together.
 */
type Pair = readonly [name: Text, value: Text];

/** The invincible golden body, which rises with all others, and what all of them give together. */
export class GoldBodyUnbeatenAlert extends GoldBodyUnbeatenAlertUI {
  private readonly tabs = new BtnGroup();
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);

  private get model(): GoldBodyModel {
    return GoldBodyModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.light.pos(0, -9).scale(1.08, 1);
    this.light.mouseEnabled = false;
    this.trainingBtn.addChild(this.light);
    // The order gives the index that showPage tests: 0 is the invincible body, 1 the totals.
    this.tabs.setBtns(this.unbeatenBtn, this.qualityBtn);
    this.tabs.on("change", this, this.showPage);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.trainingBtn, "click", this, () => GoldBodyCtrl.instance.riseSoul());
    this.addAutoListener(GlobalData.dispatcher, "GOLD_BODY_UPDATE", this, this.showPage);
  }

  protected override setOpenParam(): void {
    this.tabs.selectedIndex = 0;
  }

  protected override onDestroy(): void {
    // The group is never added as a child of this dialog, so it is destroyed by hand.
    this.tabs.destroy();
    super.onDestroy();
  }

  private showPage(): void {
    const isUnbeaten = this.tabs.selectedIndex === 0;
    const canRise = this.model.checkRiseCanTraining();
    // Sets the button by page first; unbeatenUpdate runs later and hides it again at the top
    // level.
    this.unbeatenDetail.visible = this.trainingBtn.visible = isUnbeaten;
    this.totalInfo.visible = !isUnbeaten;
    this.riseRedImg.visible = this.light.visible = canRise;
    // The light runs only while a rise is possible, and is stopped as well as hidden otherwise.
    if (canRise) this.light.play();
    else this.light.stop();
    if (isUnbeaten) this.unbeatenUpdate();
    else this.totalinfoHandler();
  }

  /**
   * A row of the rise table holds the attributes of its level and the condition for leaving it. So
   * the present level's condition is read from the row before, and the next one's from the present
   * row.
   */
  private unbeatenUpdate(): void {
    const { model } = this;
    const [level, canRise] = model._rise;
    const row = model.getAttrByLevel(level);
    const isMax = model.checkIsRiseMax();
    this.titleText.text = `不败金身·${level}重`;
    this.powerNum.value = pownerNumToString(row?.fight);
    this.nowText.visible = this.nowhasText.visible = level > 0;
    this.nowText.text = condition(model.getAttrByLevel(level - 1));
    setAttrs(row?.attrs ?? [], [this.nowfirName, this.nowfirNum], [this.nowsecName, this.nowsecNum]);
    // Has to follow setAttrs, which hides the name when there is no attribute to put in it.
    if (level === 0) {
      this.nowfirName.visible = true;
      this.nowfirName.text = "无加成";
    }
    this.maxCSText.visible = isMax;
    this.nextText.visible = this.nextInfo.visible = this.nexthasText.visible = !isMax;
    this.trainingBtn.visible = !isMax;
    this.activeTxt.visible = !isMax && canRise;
    // At the top the parts filled below are already hidden, and there is no next level to
    // describe.
    if (isMax || !row) return;
    const next = model.getAttrByLevel(level + 1);
    // This count is only for display. With a bodyLevel of 20, bodies at 30, 20 and 10 count as
    // two; whether the rise is allowed comes from canRise.
    const reached = BODY_NAMES.filter((_, type) => model.getNowLvById(type) >= row.bodyLevel).length;
    this.nextText.text = condition(row);
    this.nexthasText.text = `(${reached}/${row.bodies})`;
    this.nexthasText.color = canRise ? "#2be45c" : "#f6554d";
    this.nextInfo.y = canRise ? NEXT_Y_BELOW_MARK : NEXT_Y;
    this.trainingBtn.disabled = !canRise;
    setAttrs(next?.attrs ?? [], [this.nextfirName, this.nextfirNum], [this.nextsecName, this.nextsecNum]);
  }

  /**
   * Fills twelve slots from a list of ten attribute ids. The last two slots find no id and are
   * hidden.
   */
  private totalinfoHandler(): void {
    const { model } = this;
    const texts = this as unknown as Readonly<Record<string, Text>>;
    this.titleText.text = "金身总属性";
    this.powerNum.value = pownerNumToString(
      Math.round(model._refine[1] + (model.getAttrByLevel(model._rise[0])?.fight ?? 0)),
    );
    for (let i = 0; i < 12; i++) {
      const [name, value] = [texts[`attrName${i}`], texts[`attrValue${i}`]];
      const id = soulTotalAttrIndices[i];
      // The 0 only stands in for a missing id; its amount isn't shown, because such a slot is
      // hidden below.
      const amount = AttrUtil.getAttrValueByType(id ?? 0, model._attr);
      // The ids in ART_ATTRS vanish at 0, while the others stay in view even without a value.
      const isShown = id !== undefined && (amount !== 0 || !ART_ATTRS.includes(id));
      if (!name || !value) continue;
      name.visible = value.visible = isShown;
      if (!isShown) continue;
      const [label, shown] = AttrUtil.getResultByAttr([id, amount]);
      name.text = `${label}：`;
      value.text = ` ${shown}`;
      // Set after the name, since its measured width decides where the value begins: a name at 40
      // that is 96 wide puts it at 143.
      value.x = name.x + name.textWidth + 7;
    }
  }
}

/**
 * Levels become stages, rounded up: a bodyLevel of 20 gives 2, and 15 would give 2 as well. No row
 * gives an empty text, as for the level before 0.
 */
const condition = (row: { readonly bodies: number; readonly bodyLevel: number } | null): string =>
  row ? `${row.bodies}种金身达到${Math.ceil(row.bodyLevel / STEPS)}阶` : "";

/**
 * Fills the pairs in order. Pairs without an attribute are hidden, and attributes beyond the last
 * pair are not shown.
 */
function setAttrs(attrs: readonly AttrPair[], ...pairs: readonly Pair[]): void {
  for (const [i, [name, value]] of pairs.entries()) {
    const attr = attrs[i];
    name.visible = value.visible = attr !== undefined;
    if (!attr) continue;
    const [label, shown] = AttrUtil.getResultByAttr(attr);
    name.text = label;
    value.text = `+${shown}`;
    value.x = name.x + name.textWidth + 8;
  }
}
