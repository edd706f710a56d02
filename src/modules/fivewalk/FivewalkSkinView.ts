/*
 * Shows one spirit beast at a time, picked by a group button and then by a box within that group.
 * The two picks are kept as _type and _sort, and the table rows, the skin id and the drawing all
 * derive from them. Picking a group refills the boxes and goes back to the first one, while
 * picking a box or receiving new skin data runs refresh, which redraws the chosen beast and the
 * red dots. Levels and the shown skin are read from FivewalkModel; the view itself only sends
 * requests through FivewalkCtrl.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { ruleHelp } from "../common/alerts";
import { centerChainArr } from "../common/arrange";
import { getPropCountById } from "../common/costs";
import { FiveElementsSkinCfg, type SkinRow } from "../config/fiveElementsTables";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import type { BaseItem } from "../item/BaseItem";
import { PlayerModel } from "../player/PlayerModel";
import { AvatarClip } from "../widgets/AvatarClip";
import { BtnGroup } from "../widgets/BtnGroup";
import { FivewalkCtrl } from "./FivewalkCtrl";
import { FivewalkModel } from "./FivewalkModel";
import { BEASTS, SKILL } from "./realmWindows";
import { FivewalkSkinViewUI } from "./ui/FivewalkSkinViewUI";

const [RULE, ATTRS, WIDTH, GAP] = [280018, 3, 720, 10];

/**
 * The cast hides a missing child, so the names must exist in the layout: group buttons need light
 * and rp, beast boxes need light, min and rp.
 */
const part = (parent: Sprite, name: "light" | "min" | "rp"): Sprite => parent.getChildByName(name) as Sprite;

/** Spirit beasts of the five elements: each can be woken, raised and shown. */
export class FivewalkSkinView extends FivewalkSkinViewUI {
  private readonly groups = new BtnGroup();
  private readonly beasts = new BtnGroup();
  private readonly _modelClip = AvatarClip.create(1024, 1024, 1024);
  private _type = 1;
  private _sort = 1;

  private get model(): FivewalkModel {
    return FivewalkModel.instance;
  }

  /**
   * Rows of the picked beast, indexed by level: rows[0] describes it asleep and rows[level + 1] is
   * its next step.
   */
  private get rows(): readonly SkinRow[] {
    return FiveElementsSkinCfg.instance.getCfg(this._type, this._sort);
  }

  /**
   * Falls to 0 when the pick has no rows.
   */
  private get _showId(): number {
    return this.rows[0]?.skinId ?? 0;
  }

  protected override initialize(): void {
    super.initialize();
    this.groups.setBtns(this.btn_1, this.btn_2, this.btn_3, this.btn_4, this.btn_5);
    this.beasts.setBtns(this.box1, this.box2, this.box3);
    this.conAvatar.addChild(this._modelClip);
    this.compSHenjia.setShowBtnAtt(false);
    // The id is read when the step asks for it, not when the view is built, so the request is for
    // the beast picked at that moment.
    this.step.take = () => FivewalkCtrl.instance.activeWuxingSkinReq(this._showId);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.groups, "change", this, this.pickGroup);
    this.addAutoListener(this.beasts, "change", this, this.pickBeast);
    // New data redraws the picked beast and the dots. Which boxes are visible is settled in
    // pickGroup, so that stays as it was until a group is picked.
    this.addAutoListener(GlobalData.dispatcher, "FIVEWALK_SKIN_INFO", this, this.refresh);
    this.addAutoListener(this.weapBtn, "click", this, this.showBeast);
    this.addAutoListener(this.skillBox, "click", this, () => {
      const level = this.model.getSkinLv(this._showId);
      // The skill comes from the first row at every level, and the null tells the dialog to read
      // the skill table instead of an array row.
      WindowManager.instance.openDialog(SKILL, [this.rows[0]?.skillIDList ?? 0, level, null]);
    });
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULE));
  }

  override onOpened(): void {
    super.onOpened();
    this.strip.show(BEASTS);
    FivewalkCtrl.instance.wuxingDataInfoReq(0);
    this.groups.selectedIndex = 0;
  }

  private pickGroup(): void {
    const index = this.groups.selectedIndex;
    // Buttons count from 0 and types from 1, so the button at index 2 picks type 3.
    this._type = index + 1;
    for (const [i, button] of this.groups.btns.entries()) part(button, "light").visible = i === index;
    const table = FiveElementsSkinCfg.instance;
    const sorts = table.getSort(this._type);
    // The filter does two jobs: it sets up each box and collects the visible ones for the centring
    // below.
    const shown = this.beasts.btns.filter((box, i) => {
      const sort = sorts[i] ?? 0;
      const [row] = table.getCfg(this._type, sort);
      const [itemId] = row?.items[0] ?? [0];
      // Level 0 means asleep. A beast of sort 2 at level 0 is hidden with none of its item in the
      // bag and appears with one; sort 1 needs only a row.
      const isAsleep = this.model.getSkinLv(row?.skinId ?? 0) === 0;
      // Those behind the first one show when they can be woken, or have been.
      box.visible = row !== undefined && !(sort > 1 && isAsleep && getPropCountById(itemId) === 0);
      if (!box.visible) return false;
      (box.getChildByName("item") as BaseItem).dataSource = [itemId, 1, 0, null];
      part(box, "light").visible = false;
      part(box, "min").visible = isAsleep;
      return true;
    });
    centerChainArr(WIDTH, shown, GAP);
    this.beasts.selectedIndex = 0;
  }

  private pickBeast(): void {
    const index = this.beasts.selectedIndex;
    // Boxes are taken as sorts 1, 2 and 3 here, and showDots relies on the same order, while
    // pickGroup reads sorts[i]. The two agree only as long as getSort lists the sorts from 1
    // without gaps.
    this._sort = index + 1;
    for (const [i, box] of this.beasts.btns.entries()) part(box, "light").visible = i === index;
    this.refresh();
  }

  private refresh(): void {
    const { rows, _showId: id, model } = this;
    const level = model.getSkinLv(id);
    // At level 0 these are rows 0 and 1. At the top level next is undefined, which also leaves the
    // step without a cost.
    const [row, next] = [rows[level], rows[level + 1]];
    this.showDots();
    this.weapBtn.visible = level > 0;
    // The same comparison decides in showBeast what a click does, so the label and the request
    // must change together.
    const [picture, words] = model.shownSkin === id ? ["longhunxiexia", "卸下"] : ["huanxing", "幻形"];
    this.weapBtn.skin = `guixi/img_guixi_${picture}.png`;
    this.weapBtn.label = words;
    this.minImg.visible = this.lockImg.visible = level === 0;
    const box = this.beasts.selectedBtn;
    if (box) part(box, "min").visible = level === 0;
    // The cost is read from the first row whatever the level is; a missing next row passes null
    // instead.
    this.step.setStep(next ? rows[0]?.items[0] : null, level > 0 ? "升阶" : "激活");
    this.attrs.setRows(row, next, ATTRS);
    this.compSHenjia.setValue(row?.fighting ?? 0);
    const look = PlayerModel.instance.getExteriorCfg(id);
    // A scale of 0 falls back to 1 as well, which ?? would let through.
    this._modelClip.avatarScale = look?.scale || 1;
    this._modelClip.reset(id);
    this.txtRideName.text = look?.name ?? "";
    this.lvSignle.value = `${level}a`;
    this.skillImg.skin = `resources/icon/skill/${SkillCfg.instance.getCfgById(rows[0]?.skillIDList ?? 0)?.icon ?? ""}.png`;
  }

  /**
   * Clears every dot before lighting any, because one group button can stand for several beasts.
   * The three boxes are shared by all groups, so a box is lit only for the group on view: a skin
   * of group 3, sort 2 lights the third button, and the second box only while _type is 3.
   */
  private showDots(): void {
    for (const button of [...this.groups.btns, ...this.beasts.btns]) part(button, "rp").visible = false;
    for (const { skinId, group, sort } of FiveElementsSkinCfg.instance.getShows()) {
      if (!this.model.skinRp.has(skinId)) continue;
      const [ofGroup, ofBeast] = [this.groups.btns[group - 1], this.beasts.btns[sort - 1]];
      if (ofGroup) part(ofGroup, "rp").visible = true;
      if (ofBeast && group === this._type) part(ofBeast, "rp").visible = true;
    }
  }

  private showBeast(): void {
    const isShown = this.model.shownSkin === this._showId;
    // A request for 0 takes off the beast that is shown now.
    FivewalkCtrl.instance.wuxingSkinSetShowReq(isShown ? 0 : this._showId);
  }
}
