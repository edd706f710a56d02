/*
 * Shows the suits of one class in up to three grades, with their parts, attributes, reward and
 * skill. The choice runs from class to suit: selectClass or a grade button puts the suit's id into
 * EquipSuitModel.selectId, and refresh draws everything from there. Lighting goes the other way
 * round: parts are sent through EquipSuitCtrl, LIGHTEN_UP_UPDATE plays the effect, and
 * EQUIP_SUIT_UPDATE redraws with the new lists.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import type { Text } from "../../engine/text/Text";
import type { Box } from "../../engine/ui/Box";
import type { Image } from "../../engine/ui/Image";
import { AttrUtil } from "../common/AttrUtil";
import { ruleHelp } from "../common/alerts";
import { centerChainArr } from "../common/arrange";
import { getColorByQuality, getColorNameByQuality } from "../common/colours";
import { creatEff } from "../common/creatEff";
import { EquipSuitCfg } from "../config/EquipSuitCfg";
import { styleText } from "../itemTip/comp/TipPart";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { SkillTipInfo } from "../skill/SkillTipInfo";
import { AvatarClip } from "../widgets/AvatarClip";
import { dressAsPlayer } from "../widgets/dress";
import { EquipLightItem, LightState } from "./EquipLightItem";
import { EquipSuitCtrl } from "./EquipSuitCtrl";
import { EquipSuitModel } from "./EquipSuitModel";
import { EquipSuitUtil } from "./EquipSuitUtil";
import { attrsOfTier, SUIT_PARTS } from "./suitRules";
import { EquipSuitViewUI } from "./ui/EquipSuitViewUI";

type Suit = RowOf<"equip_suit">;

const RULES = 901001;
const GRADES = 3;
const GRADE_GAP = 20;
const ALL = SUIT_PARTS.length;
const LAST_FRAME = 29;
const HALF_SLOT = 50;
const NOTHING = "没有可激活套装";

/** Collects what is worn: each good enough piece lights its part of a suit for ever. */
export class EquipSuitPanel extends EquipSuitViewUI {
  private readonly model3D = AvatarClip.create(1560, 1560, 850);
  /**
   * One cell for each place, made on first use by cellOf and reused when another suit is shown.
   */
  private readonly cells: EquipLightItem[] = [];
  private classId = 0;

  private get model(): EquipSuitModel {
    return EquipSuitModel.instance;
  }

  /**
   * Looked up anew on each access, so changing selectId and calling refresh is enough to switch.
   * It is null when the id has no row, and refresh then leaves the view as it was.
   */
  private get suit(): Suit | null {
    return EquipSuitCfg.instance.getCfgById(this.model.selectId);
  }

  /** A numbered element of the layout. */
  private at<T extends Sprite>(name: string, i: number): T {
    // The name is put together, "btn" and 2 giving btn2, so the compiler can't check it: a name
    // missing from the layout gives undefined in spite of the type.
    return (this as unknown as Readonly<Record<string, T>>)[`${name}${i}`] as T;
  }

  protected override initialize(): void {
    super.initialize();
    this.content.addChild(this.model3D);
    for (const text of [this.txtDesc, this.requestTxt]) {
      styleText(text, "#ffffff", 22);
      text.style.align = "center";
    }
    this.classList.selectHandler = (index) => this.selectClass(index);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "EQUIP_SUIT_UPDATE", this, this.refresh);
    this.addAutoListener(dispatcher, "LIGHTEN_UP_UPDATE", this, this.playEff);
    this.addAutoListener(this.getBtn, "click", this, this.lightAll);
    this.addAutoListener(this.aboutBtn, "click", this, () => ruleHelp(RULES));
    // Each button passes its own grade, counted from 1, to the shared handler.
    for (let i = 1; i <= GRADES; i++)
      this.addAutoListener(this.at(`btn`, i), "click", this, this.onTabChangeHandler, [i]);
  }

  override onOpened(): void {
    super.onOpened();
    const { bClassIds } = EquipSuitCfg.instance;
    // The window's place among the panels must exist; it also picks the class that selectClass
    // falls back on when the list has no entry for an index.
    const place = EquipSuitUtil.panels.indexOf(this.panelId);
    if (place < 0) throw new Error("装备套装大类数量配置错误---");
    this.classId = bClassIds[place] ?? 0;
    this.classList.array = bClassIds;
    // The first class with something to light, else the last one that is open.
    const isOpen = (id: number): boolean => this.model.getState(this.suitsOf(id)[0] ?? 0)[0];
    // Looks through all grades of a class, while isOpen asks just for its first suit.
    const hasNews = (id: number): boolean => this.suitsOf(id).some((suit) => this.model.checkEquipSuitTabRP(suit));
    const start = Math.max(bClassIds.findIndex(hasNews), -1);
    // If no class has news and none is open, both searches give -1 and the first class is taken.
    this.classList.selectedIndex = start >= 0 ? start : Math.max(0, bClassIds.findLastIndex(isOpen));
    // Called directly, so that the suit is chosen and drawn without relying on the list to run
    // selectHandler.
    this.selectClass(this.classList.selectedIndex);
    dressAsPlayer(this.model3D);
  }

  private suitsOf(classId: number): readonly number[] {
    return EquipSuitCfg.instance.getIdsBybClass(classId) ?? [];
  }

  private selectClass(index: number): void {
    this.classId = EquipSuitCfg.instance.bClassIds[index] ?? this.classId;
    const ids = this.suitsOf(this.classId);
    // Prefers the lowest grade with a part to light, else shows the first grade; a class without
    // suits gives 0.
    this.model.selectId = ids.find((id) => this.model.checkEquipSuitTabRP(id)) ?? ids[0] ?? 0;
    this.refresh();
  }

  private onTabChangeHandler(grade: number): void {
    // Grade 1 is at index 0. The check below keeps a grade closed until the model says that it is
    // open, and the selected suit stays as it was.
    const id = this.suitsOf(this.classId)[grade - 1] ?? 0;
    if (!this.model.getState(id)[0]) {
      SystemNoticeManager.instance.addNotice("请先激活上一阶套装", true);
      return;
    }
    this.model.selectId = id;
    this.refresh();
  }

  private refresh(): void {
    const { suit } = this;
    if (!suit) return;
    this.showGrades();
    this.showAttrs(suit);
    this.showParts(suit);
    const [stage = 0, quality = 0, star = 0] = suit.grade;
    const marked = (text: string): string => `<span style='color:${getColorByQuality(quality)}'>${text}</span>`;
    // Stage and quality appear as they stand in the grade, the stars one lower: a star value of 3
    // reads "2星".
    this.txtDesc.innerHTML =
      `点亮条件:穿戴装备阶数≥${marked(`${stage}阶`)}` +
      `,品质≥${marked(`${getColorNameByQuality(quality)}品`)},星数≥${marked(`${star - 1}星`)}`;
  }

  private showGrades(): void {
    const { model } = this;
    const ids = this.suitsOf(this.classId);
    const shown: Image[] = [];
    for (let i = 1; i <= GRADES; i++) {
      const button = this.at<Image>("btn", i);
      const row = EquipSuitCfg.instance.getCfgById(ids[i - 1] ?? 0);
      // A class may have fewer than three grades. Buttons without a suit are hidden and stay out
      // of shown, so the others are centred without a hole.
      button.visible = row !== null;
      if (!row) continue;
      shown.push(button);
      const lit = model.getLightCountById(row.id);
      const [isOpen] = model.getState(row.id);
      const count = this.at<Text>("txtBtnNum", i);
      this.at<Text>("txtBtnLabel", i).text = `${row.name}.${row.gradeText}`;
      count.text = `(${lit}/8)`;
      count.color = lit >= ALL ? "#ffffff" : "#ef432c";
      this.at<Image>("imgBtn", i).skin = `resources/icon/item/${row.icon}.png`;
      button.skin = `equip_suit/btn_syc_xingji${row.id === model.selectId ? "xz" : ""}.png`;
      // A closed grade is grey and locked but still takes taps, which lead to the notice in
      // onTabChangeHandler.
      button.gray = !isOpen;
      this.at("lockImg", i).visible = !isOpen;
      this.at("imgRp", i).visible = isOpen && model.checkEquipSuitTabRP(row.id);
    }
    centerChainArr(this.btnCon.width, shown, GRADE_GAP);
  }

  private showAttrs({ id, attrTiers }: Suit): void {
    const lit = this.model.getLightCountById(id);
    const at = attrTiers.findLastIndex(([count]) => count === lit);
    const next = attrTiers[at + 1];
    const shown = attrsOfTier(attrTiers[at] ?? attrTiers[0] ?? []);
    // Gains are matched to the shown attributes by position, so tiers next to each other must list
    // the same attributes in the same order.
    const gains = next ? attrsOfTier(next) : [];
    this.attrcountTxt.text = `收集${lit}件属性`;
    this.m_list.array = shown.map(([attrId, value], i) => {
      const now = at < 0 ? 0 : value;
      // From 100 now to 160 in the next tier the gain is 60. Before the first tier now is 0, so
      // that tier's whole value is the gain. After the last tier gains is empty, now stands in for
      // it, and the difference of 0 leaves the text blank.
      const gain = (gains[i]?.[1] ?? now) - now;
      return {
        name: AttrUtil.getResultByAttr([attrId, value])[0],
        value: at < 0 ? "0" : AttrUtil.getResultByAttr([attrId, now])[1],
        gain: gain > 0 ? AttrUtil.getResultByAttr([attrId, gain])[1] : "",
      };
    });
  }

  private cellOf(i: number): EquipLightItem {
    const known = this.cells[i];
    if (known) return known;
    const made = EquipLightItem.create();
    this.cells[i] = this.at<Box>("item", i + 1).addChild(made);
    return made;
  }

  /** Shows the parts of the suit; answers those that can be lit now. */
  private showParts(suit: Suit): number[] {
    const { model } = this;
    const isActive = model.ids.includes(suit.id);
    const lit = model.getLightCountById(suit.id);
    // Worked out once for the cells, the red point and the answer to lightAll, so the three agree.
    const lightable = model.parts.filter((part) => model.canLight(part, suit.id));
    for (const [i, part] of model.parts.slice(0, ALL).entries()) {
      const cell = this.cellOf(i);
      // ids holds whole suits and lightParts single parts, so a part counts as lit if either names
      // it.
      const isLit = isActive || (model.lightPartsById(suit.id)?.includes(part) ?? false);
      // The order matters: equipsuitid reads the part from the item in data, and state puts the
      // hint found by equipsuitid on the label.
      cell.data = [EquipSuitCfg.instance.getEquipId(suit, part), 1, 0, null];
      cell.equipsuitid = suit.id;
      cell.state = isLit ? LightState.lit : lightable.includes(part) ? LightState.canLight : LightState.notMet;
    }
    const request = `${suit.needText}（${lit}/8）`;
    const [reward] = suit.rewards;
    this.getBtn.visible = !isActive;
    this.activeRP.visible = lightable.length > 0;
    this.imgGot.visible = isActive;
    this.stateImg.visible = lit >= ALL;
    this.requestTxt.innerHTML = request;
    // Stars count from 1: with 3 parts lit, the first three are coloured and the rest grey. They
    // show how many are lit, not which.
    for (let i = 1; i <= ALL; i++) this.at<Image>("starImg", i).gray = i > lit;
    this.rewardIcon.visible = reward !== undefined;
    if (reward) this.rewardIcon.data = [reward[0], reward[1], 0, null];
    this.showSkill(suit.skill, isActive, request);
    return lightable;
  }

  private showSkill(skillId: number, isActive: boolean, condition: string): void {
    // Asks for level 1 once the suit is active and level 0 before. Without info the rest is
    // skipped and the slot gets the empty answer.
    const info = SkillTipInfo.getSkillTipInfo(skillId, isActive ? 1 : 0);
    if (info) {
      info.title = "装备技能";
      info.isShowLv = true;
      info.type = 1;
      info.showType = false;
      const [text, colour] = isActive ? ["已激活", "#2be45e"] : [condition, "#ef432c"];
      info.activeCodition = `<span style='color:${colour};font-size:28px'>${text}</span>`;
    }
    this.skill.skillInfo = info;
  }

  private lightAll(): void {
    const { model, suit } = this;
    // Draws the parts again to get a fresh list, so what is sent matches what the cells show. An
    // active suit is not asked about and ends in the notice.
    const parts = suit && !model.ids.includes(suit.id) ? this.showParts(suit) : [];
    if (!suit || parts.length === 0) {
      SystemNoticeManager.instance.addNotice(NOTHING);
      return;
    }
    model.selectPart = parts;
    // One request for each part, so each gets its own reply and its own effect.
    for (const part of parts) EquipSuitCtrl.instance.lightenUp([suit.id, part]);
  }

  private playEff(parts: readonly number[]): void {
    for (const part of parts) {
      // A part that the model doesn't list gives indexOf -1 and the name item0; without such an
      // element the effect is skipped.
      const box = this.at<Box>("item", this.model.parts.indexOf(part) + 1);
      if (!box) continue;
      const burst = creatEff(box, "StrengtheningSuccessBoom", LAST_FRAME, 0, false);
      burst.pos(-HALF_SLOT, -HALF_SLOT).mouseEnabled = false;
      burst.autoRemove = true;
      burst.play(0);
    }
  }
}
