/*
 * Draws the six art slots with the details of the chosen one, and on a second tab the arts linked
 * to each slot. Opening sets the fixed texts and the tab, then selects slot 0 and refreshes; later
 * game events go through updateInfo, which redraws the slots and selects the current art again.
 * The pair art and level is the shared state that the cost display and the raise button work on.
 * Raising only sends a request, and the view changes when the events come back.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Node } from "../../engine/display/Node";
import type { Sprite } from "../../engine/display/Sprite";
import type { Text } from "../../engine/text/Text";
import type { Image } from "../../engine/ui/Image";
import { openLackPropAlert } from "../bag/BagUtil";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { getPropCountById } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { getIconById } from "../common/items";
import { SkillTrainCfg } from "../config/SkillTrainCfg";
import { styleText } from "../itemTip/comp/TipPart";
import { isOffered } from "../main/entries";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { SKILL_CURRENCY } from "../player/currencies";
import { BtnGroup } from "../widgets/BtnGroup";
import { highestArt } from "./artCap";
import { SLOTS, slotOf } from "./arts";
import { MagicArtCtrl } from "./MagicArtCtrl";
import { MagicArtModel } from "./MagicArtModel";
import { MagicArtViewUI } from "./ui/MagicArtViewUI";

const CLASS = 10_000;
const LAST_LIGHT = 15;
const ONE_KEY_GUIDE = 7;
const ANCIENT_GODS = 130;
const HIGHEST = 19001;
/**
 * Full width of a slot's progress bar.
 */
const BAR = 107;
/**
 * Left edges of the first two tab buttons, for a row of two or of three.
 */
const [TWO_TABS, THREE_TABS] = [
  [208, 364],
  [126, 282],
] as const;
const AT_CAP = "技能等级达到上限，转职等级可突破上限";
const NOT_KNOWN = "需先激活技能才可升级";

const refuse = (text: string): void => SystemNoticeManager.instance.addNotice(text, true);
/**
 * Finds a part by its place among the children, and the cast isn't checked at run time. In a slot
 * box these are 0 icon, 1 selection mark, 2 name, 3 progress, 4 lock and 5 level badge, so
 * reordering the layout breaks the code below.
 */
const part = <T extends Node>(parent: Node, place: number): T => parent.getChildAt(place) as T;

/** The role's own skills, and what can be learnt beside them. */
export class MagicArtPanel extends MagicArtViewUI {
  private readonly tabs = new BtnGroup();
  private readonly glow = creatEff(null, "btnLight", LAST_LIGHT);
  /** The art that is shown, and its level; one that isn't known is shown at level 1. */
  private art = 0;
  /**
   * Matches the level that selectArt assumes for an unknown art.
   */
  private level = 1;

  private get model(): MagicArtModel {
    return MagicArtModel.instance;
  }

  private get boxes(): readonly Sprite[] {
    return [this.skillBox0, this.skillBox1, this.skillBox2, this.skillBox3, this.skillBox4, this.skillBox5];
  }

  private get dots(): readonly Image[] {
    return [this.rpImg0, this.rpImg1, this.rpImg2, this.rpImg3, this.rpImg4, this.rpImg5];
  }

  protected override initialize(): void {
    super.initialize();
    this.tabs.setBtns(this.knowledgeBtn, this.scienceBtn);
    this.tabs.on("change", this, this.changeTabHandler);
    styleText(this.descTex, "#b8bfc9", 24);
    this.compPower.setShowBtnAtt(false);
    this.costImg.skin = getIconById(SKILL_CURRENCY, true);
    this.glow.pos(0, -9).scale(1.08, 1);
    // The glow lies on the button and must not take the taps meant for it.
    this.glow.mouseEnabled = false;
    this.oneKeyBtn.addChild(this.glow);
    this.leftList.selectHandler = (index) => this.selectSkinItem(index);
    this.regGuideSpr(ONE_KEY_GUIDE, this.oneKeyBtn);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const [slot, box] of this.boxes.entries()) {
      // The slot travels as an argument, so one handler serves all boxes.
      this.addAutoListener(box, "click", this, this.selectTabHandler, [slot]);
    }
    this.addAutoListener(this.levelUpBtn, "click", this, this.levelUpHandler);
    this.addAutoListener(this.oneKeyBtn, "click", this, this.oneKeyHandler);
    this.addAutoListener(this.gushenBtn, "click", this, () => BottomTabCtrl.instance.openTabByFunc(ANCIENT_GODS, true));
    for (const event of ["SKILL_UPDATE", "SKILL_INITED", "PLAYER_UPDATE_ZQ", "BORN_UPDATE"] as const) {
      this.addAutoListener(dispatcher, event, this, this.updateInfo);
    }
    this.addAutoRegisteRedPoint(this.gushenRP, ["guShenRP"]);
  }

  protected override setOpenParam(param: readonly number[] | number | null): void {
    // Accepts a bare number or a list whose first entry counts; null or an empty list means tab 0.
    // The clamp below turns 5 into 1 and -3 into 0.
    const wanted = typeof param === "number" ? param : (param?.[0] ?? 0);
    // Icon, name and unlock text don't depend on progress, so they are set on opening and left out
    // of updateInfo.
    for (const [slot, box] of this.boxes.entries()) this.showArt(slot, box);
    this.tabs.selectedIndex = Math.min(1, Math.max(0, wanted));
    GlobalData.dispatcher.event("MAGIC_ART_OPEN");
  }

  override onOpened(): void {
    super.onOpened();
    const hasGods = isOffered(ANCIENT_GODS);
    const [first, second] = hasGods ? THREE_TABS : TWO_TABS;
    this.gushenBtn.visible = hasGods;
    this.knowledgeBtn.x = this.knowledgeBtn0.x = first;
    this.scienceBtn.x = this.scienceBtn0.x = second;
    // Continues the spacing of the first two: 126 and 282 give 438.
    this.gushenBtn.x = second + (second - first);
    this.leftList.array = SLOTS.map((_, slot) => slot);
    this.leftList.selectedIndex = 0;
    // Called directly so that the right list is filled whether or not setting the index has
    // triggered the handler.
    this.selectSkinItem(0);
    this.selectTabHandler(0);
    // Runs after slot 0 is selected, because it keeps the current art instead of choosing one.
    this.updateInfo();
  }

  protected override onDestroy(): void {
    // The panel created this group itself, so it also has to dispose of it.
    this.tabs.destroy();
    super.onDestroy();
  }

  /**
   * Index 0 shows the raisable arts, index 1 the linked ones.
   */
  private changeTabHandler(): void {
    const isKnowledge = this.tabs.selectedIndex === 0;
    this.artBox.visible = isKnowledge;
    this.msBox.visible = !isKnowledge;
  }

  // ---- the six slots

  private showArt(slot: number, box: Sprite): void {
    // The row for level 1 supplies the looks of a slot, whatever level the player has.
    const config = this.model.getRowSkillId(slot) * CLASS + 1;
    const row = this.model.getCfgById(config);
    part<Image>(box, 0).skin = `resources/icon/skill/${row?.icon}.png`;
    part<Text>(box, 2).text = row?.name ?? "";
    part<Text>(part(box, 4), 0).text = this.model.getKnowledgeInfoById(config)?.unlockText ?? "";
  }

  private updateInfo(): void {
    this.knowledgeUpdate();
    this.scienceList.array = [...SkillTrainCfg.instance.getScienceCfg().keys()];
    this.compPower.visible = this.model._fighting > 0;
    this.compPower.setValue(this.model._fighting);
    this.checkUp();
    // Selecting again fetches the new level after a raise. Before the first choice art is 0, and
    // slot 0 steps in.
    this.selectArt(slotOf(this.art || this.model.getRowSkillId(0)));
  }

  private knowledgeUpdate(): void {
    const { model } = this;
    const levels = new Map(model._knowledgeSkill);
    for (const [slot, box] of this.boxes.entries()) {
      const art = model.getRowSkillId(slot);
      // An art missing from the map has level 0, which turns the icon grey and shows the lock in
      // place of progress and badge.
      const level = levels.get(art) ?? 0;
      const isKnown = level > 0;
      const [progress, lock, badge] = [part<Sprite>(box, 3), part<Sprite>(box, 4), part<Sprite>(box, 5)];
      part<Image>(box, 0).gray = !isKnown;
      lock.visible = !isKnown;
      progress.visible = badge.visible = isKnown;
      // Level 30 of 120 gives 26.75. The inner maximum avoids dividing by a cap of 0, and the
      // outer minimum keeps the bar within its frame.
      part<Image>(progress, 1).width = BAR * Math.min(1, level / Math.max(1, model.maxLevel));
      part<Text>(progress, 2).text = `${level}/${model.maxLevel}`;
      part<Text>(badge, 1).text = `${level}`;
      const dot = this.dots[slot];
      if (dot) dot.visible = model.redArry[art] === true;
    }
  }

  private selectTabHandler(slot: number): void {
    for (const [i, box] of this.boxes.entries()) part<Image>(box, 1).visible = i === slot;
    this.selectArt(slot);
  }

  private selectArt(slot: number): void {
    const art = this.model.getRowSkillId(slot);
    // An unknown art falls back to level 1, so its description and first cost can still be read.
    const [, level = 1] = this.model._knowledgeSkill.find(([known]) => known === art) ?? [];
    this.freshRound(art, level);
  }

  private freshRound(art: number, level: number): void {
    // Has to be worked out before the next line overwrites the old pair. Refreshes that change
    // nothing thus keep the player's scroll position.
    const isNew = art !== this.art || level !== this.level;
    [this.art, this.level] = [art, level];
    const row = this.model.getCfgById(art * CLASS + level);
    this.skillInfoTxt.text = `${row?.name ?? ""} Lv.${level}`;
    this.descTex.innerHTML = row?.des ?? "";
    // Measured after the new text is in place, and kept at 1 or more for an empty description.
    this.descTex.height = Math.max(1, this.descTex.contextHeight);
    if (isNew) this.descList.scrollTo(0, 0);
    // The last two digits give the place, so 1030 is place 3. Places 1 and 2 both turn to 30
    // degrees, then each further place adds 72: place 3 is at 102 and place 6 at 318.
    const place = (art % 100) / 10;
    this.round.rotation = (place > 1 ? place - 2 : place - 1) * 72 + 30;
    this.updateZQ();
  }

  private updateZQ(): void {
    const cost = this.model.costAt(this.art, this.level);
    const held = getPropCountById(SKILL_CURRENCY);
    // A cost of 0, which also stands for a missing row, hides the box.
    this.costBox.visible = cost > 0;
    this.zqTxt.text = `${held}/${cost}`;
    // With 120 held and a cost of 200 the text reads 120/200 in red.
    this.zqTxt.color = held >= cost ? "#ffffff" : "#f6554d";
  }

  // ---- raising

  private levelUpHandler(): void {
    const { model, art, level } = this;
    // The server decides; the dialog only shows where to get more.
    if (model.costAt(art, level) > getPropCountById(SKILL_CURRENCY)) openLackPropAlert(SKILL_CURRENCY, 1);
    if (!model.checkHasSkill(art)) refuse(NOT_KNOWN);
    else if (level < model.maxLevel) MagicArtCtrl.instance.addSkillLevel(art);
    else if (level >= highestArt()) noticeError(HIGHEST);
    else refuse(AT_CAP);
  }

  private oneKeyHandler(): void {
    const { model } = this;
    const arts = model._knowledgeSkill;
    // Must come first: on an empty list the check with every further down would be true and blame
    // the cap.
    if (arts.length === 0) refuse(NOT_KNOWN);
    else if (arts.some((art) => model.canRaise(art))) MagicArtCtrl.instance.addSkillLevelOfAll();
    else if (model.maxLevel === highestArt()) noticeError(HIGHEST);
    else if (arts.every(([, level]) => level >= model.maxLevel)) refuse(AT_CAP);
    else openLackPropAlert(SKILL_CURRENCY, 1);
  }

  /**
   * The model's tests decide the lights of both tabs; the glow is also stopped when hidden, so it
   * doesn't keep playing unseen.
   */
  private checkUp(): void {
    const { model } = this;
    const canRaise = model._knowledgeSkill.some((art) => model.canRaise(art));
    this.glow.visible = this.knowledgeRP.visible = canRaise;
    this.scienceRP.visible = model.canLearnAny;
    if (canRaise) this.glow.play();
    else this.glow.stop();
  }

  private selectSkinItem(slot: number): void {
    // The list counts slots from 0 and the configuration from 1, so the first entry asks for slot
    // 1.
    this.rightList.array = this.model.getKnowInfoArry(slot + 1);
    this.rightList.scrollTo(0);
  }
}
