/*
 * Shows the children of one quality group as cards, with the selected child's look, power, skill
 * and price, and sends the request that brings a child home or raises its star. Opening the page
 * runs search, which picks a tab and a child; redraw then sorts the cards and selects one, and
 * showChild paints it. childId remembers the child on show across updates, while wantedId
 * overrides it for a single search. The star decides nearly everything else, with 0 meaning not at
 * home.
 */
import { GlobalData } from "../../../base/GlobalData";
import { BagModel } from "../../bag/BagModel";
import { openLackPropAlert } from "../../bag/BagUtil";
import { chatFacts } from "../../chat/facts";
import { AttrUtil } from "../../common/AttrUtil";
import { BlendCfg } from "../../config/BlendCfg";
import { MarriageChildStarCfg } from "../../config/MarriageChildStarCfg";
import { WindowManager } from "../../core/WindowManager";
import { PlayerModel } from "../../player/PlayerModel";
import { skinGroupName, skinGroupRpName } from "../../ride/skinGroups";
import { MarriageCtrl } from "../MarriageCtrl";
import { MarriageModel } from "../MarriageModel";
import { childCards } from "./childCards";
import { CHILDREN } from "./MarriageChildren";
import { MarriageChildUpstarViewUI } from "./ui/MarriageChildUpstarViewUI";

const GROUP_NAMES = 63007;
const ATTRIBUTES = 510;
const DRAW = 2485;
const SHARED_AS = 11;
const WORTH = 184;

/** All children that there are: those at home grow, the others can be brought home. */
export class MarriageChildUpstarPanel extends MarriageChildUpstarViewUI {
  /**
   * The child on show; raise, share and the tips all act on it.
   */
  private childId = 0;
  /** Whom the page shall turn to; 0 leaves it to what there is to do. */
  private wantedId = 0;

  protected override initialize(): void {
    super.initialize();
    this.bgImg.skin = "marriageChild/bg_fuwa.jpg";
    this.funcName.text = "福娃升星";
    this.compPower.setShowBtnAtt(false);
    this.btnShare.handler = () => this.share();
    this.btnShare.restMs = 0;
    this.fillTabs();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MARRIAGE_UPDATE", this, this.redraw);
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.redraw);
    this.addAutoListener(this.compPageTab, "change", this, this.redraw);
    this.addAutoListener(this.list, "select", this, this.showChild);
    this.addAutoListener(this.cost, "raise", this, this.raise);
    this.addAutoListener(this.goTip, "click", this, this.showWays);
    this.addAutoListener(this.btnAtt, "click", this, this.showAttributes);
    this.addAutoListener(this.btnDraw, "click", this, () => WindowManager.instance.open(DRAW));
  }

  /** The page turns to the child that an item brings. */
  protected override setOpenParam(itemId: number | null): void {
    const stars = MarriageChildStarCfg.instance;
    // The row of star 0 holds the price of bringing a child home, so its first item leads back to
    // the child. No match, or a null item, gives 0.
    this.wantedId = stars.getIds().find((id) => stars.getCfgById(id, 0)?.items[0]?.[0] === itemId) ?? 0;
    // A page not yet on the stage is left to onOpened, which searches once the list has its card
    // source.
    if (this.displayedInStage) this.search();
  }

  override onOpened(): void {
    super.onOpened();
    this.list.setExternalData(childCards());
    this.search();
  }

  /** Turns to the wanted child, or to the first who can come home or grow. */
  private search(): void {
    const cards = this.groups.flatMap((group) => MarriageModel.instance.getChileListByGroup(group));
    // A wanted child is found whether or not it has a dot; without one, the first card with a dot
    // wins.
    const found = cards.find(({ showDot, data }) => (this.wantedId > 0 ? data.childId === this.wantedId : showDot));
    // Stays set until redraw has run, since redraw takes its selection from it. With nothing found
    // it is 0.
    this.wantedId = found?.data.childId ?? 0;
    // A group that isn't there gives -1 from indexOf, which becomes the first tab.
    this.compPageTab.selectedIndex = Math.max(0, this.groups.indexOf(found?.data.group ?? 0));
    this.redraw();
    // Cleared so that later updates keep the child the player has picked since.
    this.wantedId = 0;
  }

  private get groups(): number[] {
    const groups = MarriageChildStarCfg.instance.getGroupList().sort((a, b) => a - b);
    // A group without cards gets no tab. search and fillTabs both use this list, so the index of a
    // group is the index of its tab.
    return groups.filter((group) => MarriageModel.instance.getChileListByGroup(group).length > 0);
  }

  private fillTabs(): void {
    const labels = BlendCfg.instance.getStringParam(GROUP_NAMES) ?? [];
    const all = MarriageChildStarCfg.instance.getGroupList();
    this.setTabs(
      this.groups.map((group) => skinGroupName(labels, group)),
      this.groups.map((group) => skinGroupRpName(CHILDREN, group, all)),
      this.groups,
    );
  }

  /** Who can come home is first, then who is there; good ones before plain ones, grown ones before young ones. */
  private redraw(): void {
    const cards = MarriageModel.instance.getChileListByGroup(this.compPageTab.getSelectGroupId());
    // A child that can be brought home ranks 0, one at home 1, one out of reach 2. So a payable
    // child of star 0 comes before a child of star 5.
    const placeOf = ({ star, showDot }: (typeof cards)[number]): number => (star > 0 ? 1 : showDot ? 0 : 2);
    cards.sort((a, b) => placeOf(a) - placeOf(b) || b.quality - a.quality || b.star - a.star);
    const ids = cards.map(({ data }) => data.childId);
    this.setCards(ids);
    // Keeps the same child although its position may have changed: with ids 7, 9, 4 and child 4 on
    // show, index 2 is selected. A child from another tab isn't found and gives index 0.
    this.select(Math.max(0, ids.indexOf(this.wantedId || this.childId)));
  }

  private showChild(): void {
    const model = MarriageModel.instance;
    const childId = this.list.selectedData ?? 0;
    const stars = MarriageChildStarCfg.instance;
    const star = model.Child_getById(childId)?.[1] ?? 0;
    // Two rows: this one has the price of the next step, while the one below has the values to
    // show. For a child not at home they are the rows of star 0 and star 1, so the player sees
    // what it will bring.
    const row = stars.getCfgById(childId, star);
    const shown = stars.getCfgById(childId, star || 1);
    if (!row || !shown) return;
    // Must come before childId is overwritten, or the look would never change; an update of the
    // same child doesn't reload it.
    if (childId !== this.childId) this.showLook(row.showId);
    this.childId = childId;
    this.setStarLv(star);
    this.btnShare.visible = star > 0 && chatFacts.canShowOff();
    this.compPower.setValue(shown.fight);
    this.compSHenjia.setValue(AttrUtil.getAttrValueByType(WORTH, shown.attr));
    // Needs this.childId, which was set above.
    this.showSkill(star);
    const [cost] = row.items;
    const tips = star > 0 ? "上阵的福娃属性加倍" : "送子可得，商城亦有缘";
    // The tip shows for a child not at home whose price the bag can't cover: 0 of 1 shows it, 1 of
    // 1 doesn't.
    this.goTip.visible = star === 0 && !!cost && BagModel.instance.getItemCountById(cost[0]) < cost[1];
    // A row without items has no next step to pay for, and null tells the price box so.
    this.cost.setPrice(cost ? { cost, tips, isOwned: star > 0 } : null);
  }

  /** The skill as it is now, or as its first star will bring it. */
  private showSkill(star: number): void {
    const skills = [...MarriageModel.instance.Child_getSkillList(this.childId).values()];
    // With skills from stars 1, 3 and 5, star 4 gives the one from 3, and next is the one from 5.
    // At star 0 none has been reached, so the first is taken. This relies on ascending stars.
    const [id = 0] = skills.findLast(([, from]) => from <= star) ?? skills[0] ?? [];
    const next = skills.find(([, from]) => from > star);
    // The last four digits of the id go in as the second number: id 120003 gives 3. Before the
    // first star it is 0.
    this.skill1.setSkill([id, star > 0 ? id % 10_000 : 0, 0], 1, next ? `${next[1]}星时提升` : "");
    const info = this.skill1.skillInfo;
    if (info) info.title = "福娃技能";
  }

  private raise(): void {
    const star = MarriageModel.instance.Child_getById(this.childId)?.[1] ?? 0;
    const { items } = MarriageChildStarCfg.instance.getCfgById(this.childId, star) ?? { items: [] };
    // Bringing home and raising use the same request; a row without items sends nothing.
    if (items.length > 0) MarriageCtrl.instance.ReqAddChildStar(this.childId);
  }

  /** Where a child comes from that isn't at home yet. */
  private showWays(): void {
    this.goTip.visible = false;
    const [cost] = MarriageChildStarCfg.instance.getCfgById(this.childId, 0)?.items ?? [];
    // The entry is spread into item id and count, the two arguments the alert takes.
    if (cost) openLackPropAlert(...cost);
  }

  private showAttributes(): void {
    const star = MarriageModel.instance.Child_getById(this.childId)?.[1] ?? 0;
    // Like the power, the attributes of a child not at home are those of star 1.
    const attrs = MarriageChildStarCfg.instance.getCfgById(this.childId, star || 1)?.attr ?? [];
    WindowManager.instance.openDialog(ATTRIBUTES, ["子女属性", attrs, null]);
  }

  private share(): void {
    const model = MarriageModel.instance;
    const { occ, roleName } = PlayerModel.instance;
    const star = model.Child_getById(this.childId)?.[1] ?? 0;
    const showId = MarriageChildStarCfg.instance.getCfgById(this.childId, star)?.showId ?? 0;
    const family = [model.getPartnerTotalPower(), model.getPartnerTotalNum()] as const;
    chatFacts.showOff([SHARED_AS, showId, star, occ, ...family, occ, 0], [roleName]);
  }
}
