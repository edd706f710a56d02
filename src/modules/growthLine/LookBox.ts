import type { RedPoint } from "../../base/GameEvents";
import { getColorByQuality } from "../common/colours";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { BtnGroup } from "../widgets/BtnGroup";
import { CustomList } from "../widgets/CustomList";
import type { Looks } from "./looks";
import { SBItem } from "./SBItem";
import { LookBoxUI } from "./ui/LookBoxUI";

const CELL = 100;
const GAP = 25;
/** Where all of a longer row shall be seen. */
const NARROW_GAP = 10;
const SOME = 5;
const LIST_X = 35;
const LIST_Y = 796;

/** The page that a box of looks stands on. */
interface LookPage {
  readonly looks: Looks;
  /** The red points of the qualities. */
  readonly redPoints: readonly RedPoint[];
  /** Another look stands in the middle now. */
  readonly show: (showId: number) => void;
  readonly raise: (showId: number) => void;
  readonly wear: (showId: number) => void;
  readonly showTotals: () => void;
}

/** Activates looks, raises them by stars and chooses the one that is worn. */
export class LookBox extends LookBoxUI {
  private readonly list = CustomList.create("h", LIST_X, LIST_Y, 650, 152, SBItem, GAP) as CustomList<number>;
  private readonly qualities = new BtnGroup();
  private page: LookPage | null = null;
  /** The look on the screen; 0 before there is one. */
  private _showId = 0;
  /** The tab and the place of the look that was chosen last. */
  private _recordSelect: readonly [tab: number, index: number] = [0, 0];

  protected override initialize(): void {
    super.initialize();
    this.mouseThrough = true;
    this.atkMsz.setShowBtnAtt(false);
    this.addChild(this.list);
    this.list.selectEnable = true;
    this.qualities.setBtns(this.zhenpinBtn, this.jipinBtn, this.juepinBtn);
    this.step.take = () => this.page?.raise(this._showId);
  }

  /** To be called once, before the box shows. */
  serve(page: LookPage): void {
    this.page = page;
    this.list.setExternalData(page.looks);
    const hasTabs = page.looks.lookGroups.length > 1;
    for (const btn of this.qualities.btns) btn.visible = hasTabs;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.qualities, "change", this, this.showQuality);
    this.addAutoListener(this.list, "select", this, this.lookChosen);
    this.addAutoListener(this.changeImg, "click", this, () => this.page?.wear(this._showId));
    this.addAutoListener(this.sumAttrBtn, "click", this, () => this.page?.showTotals());
    for (const [i, dot] of [this.dotImg_4, this.dotImg_5, this.dotImg_6].entries()) {
      this.addAutoRegisteRedPoint(dot, this.page?.redPoints.slice(i, i + 1) ?? []);
    }
  }

  protected override onDestroy(): void {
    this.qualities.destroy();
    super.onDestroy();
  }

  /** Begins with the look of the item, else with what can be raised, else with the first one. */
  choose(itemId = 0): void {
    const looks = this.page?.looks;
    if (!looks) return;
    const groups = looks.lookGroups;
    const ofItem = looks.panDuanpingzhi(itemId);
    const wanted = (id: number): boolean => (ofItem >= 0 ? looks.lookCost(id)[0] === itemId : looks.isLookReady(id));
    const tab = Math.max(0, ofItem >= 0 ? ofItem : groups.findIndex((ids) => ids.some(wanted)));
    this._recordSelect = [tab, Math.max(0, groups[tab]?.findIndex(wanted) ?? 0)];
    this.qualities.selectedIndex = tab;
  }

  /** What was chosen on another tab stays on the screen until a look of this one is tapped. */
  private showQuality(): void {
    const tab = this.qualities.selectedIndex;
    const ids = this.page?.looks.lookGroups[tab] ?? [];
    const gap = ids.length > SOME ? NARROW_GAP : GAP;
    const width = ids.length * (CELL + gap) - gap;
    this.list.spaceX = gap;
    this.list.x = Math.max(LIST_X, (this.width - width) / 2);
    this.list.datas = [...ids];
    this.list.selectedIndex = this._recordSelect[0] === tab ? this._recordSelect[1] : -1;
  }

  private lookChosen(): void {
    if (this.list.selectedData) {
      this._showId = this.list.selectedData;
      this._recordSelect = [this.qualities.selectedIndex, this.list.selectedIndex];
    }
    this.showDetails();
  }

  refresh(): void {
    this.list.datas = this.list.datas;
    this.showDetails();
  }

  private showDetails(): void {
    const looks = this.page?.looks;
    const showId = this._showId;
    if (!looks?.hasInfo || !showId) return;
    const star = looks.starOf(showId);
    const isActive = star > 0;
    const next = looks.lookRow(showId, star + 1);
    const look = ExteriorCfg.instance.getCfgById(looks.appearanceOf(showId));
    this.page?.show(showId);
    this.NameTxt.text = look?.name ?? "";
    this.NameTxt.color = getColorByQuality(look?.quality ?? 0);
    this.useImg.visible = looks.isShown(showId);
    this.changeImg.visible = isActive && !this.useImg.visible;
    this.noActImg.visible = this.tipTxt.visible = !isActive;
    this.tipTxt.text = looks.wayTo(showId).join("+");
    this.starTxt.text = isActive ? `${star}阶` : "";
    this.atkMsz.setValue(looks.lookPower);
    this.attrLines.setRows([looks.lookRow(showId, star)?.attrs], [next?.attrs], 0);
    this.step.setStep(next && looks.lookCost(showId), isActive ? "升阶" : "激活");
  }
}
