/*
 * Shows the cards of all secretaries that have a row, and under the chosen one her power,
 * attributes and cost. Server state and bag changes both rebuild the cards; a selection sets the
 * row, from which the rest is drawn. At level 0 the covered portrait shows, from level 1 on the
 * model. When the level of the drawn secretary leaves 0, an effect plays first and stepOut brings
 * in the model after a short delay. Portrait atlases are loaded on demand and dropped when another
 * is needed or the panel closes.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { Loader } from "../../engine/loader/Loader";
import { loader } from "../../engine/loader/LoaderManager";
import { openLackPropAlert } from "../bag/BagUtil";
import { AttrUtil } from "../common/AttrUtil";
import { getPropCountById } from "../common/costs";
import { SecretaryCfg } from "../config/SecretaryCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { CardItem, type CardVO } from "../widgets/CardItem";
import { CompAttrListItemVO } from "../widgets/CompAttrListItemVO";
import { CustomList } from "../widgets/CustomList";
import { picturesOf } from "./mosaic";
import { developedAttrs } from "./pieces";
import { SecretaryCtrl } from "./SecretaryCtrl";
import { SecretaryModel } from "./SecretaryModel";
import { SecretaryStage } from "./SecretaryStage";
import { SecretaryPanelUI } from "./ui/SecretaryPanelUI";

type Secretary = RowOf<"secretary">;

const [SHOW, RELATION, ATTRIBUTES] = [2621, 2622, 510];
const GAP = 3;
/** The last piece has its moment before she steps out. */
const MOMENT_MS = 800;
const PLACE = [320, 370] as const;
const LIGHT = [-10, -70] as const;

/** The secretaries: their portraits, and once they are won themselves. */
export class SecretaryPanel extends SecretaryPanelUI {
  private readonly list = CustomList.create("h", 0, 0, 634, 220, CardItem, GAP) as CustomList<CardVO<Secretary>>;
  private readonly model = SecretaryStage.create();
  private row: Secretary | null = null;
  /**
   * Who was drawn last and at which level; updateAvatarUI compares it with the present level to
   * notice a win.
   */
  private portrait = { id: 0, level: 0 };
  /**
   * Set when a win starts its effect, so that the second draw of the same selection leaves the
   * portrait alone.
   */
  private isPending = false;
  /**
   * Set once the list has had its first selection. Later updates then keep the chosen position and
   * don't scroll.
   */
  private isFilled = false;
  /** What is held of the cost beyond what is needed. */
  private spare = 0;
  /**
   * Whether at least one of the cost item is held, which is enough to uncover a piece.
   */
  private isHeld = false;
  /** Of the portrait that shows. */
  private atlas = "";
  private costItem = 0;

  protected override initialize(): void {
    super.initialize();
    this.list.selectEnable = true;
    this.list.fadeInTween = false;
    this.listBox.addChild(this.list);
    this.model.pos(...PLACE);
    // Taking the index of cardContainer puts the model directly beneath it, so effects in the
    // container play over the model.
    this.addChildAt(this.model, this.getChildIndex(this.cardContainer));
    // The effect for a complete portrait plays in this box, not in the scaled mosaic.
    this.card.container = this.cardContainer;
    this.itemCost.nameVisible = false;
    // The row is read when the callback runs, so the dialog tells the attributes of whoever is
    // chosen then.
    this.compPower.setAttCallBack(() =>
      WindowManager.instance.openDialog(ATTRIBUTES, ["女神属性", AttrUtil.getAttrShowList(this.row?.attr), null]),
    );
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.bagChanged);
    this.addAutoListener(dispatcher, "SecretaryUpdate", this, this.updateSecretaryList);
    this.addAutoListener(this.list, "select", this, this.selected);
    this.addAutoListener(this.btnLvUp, "click", this, this.rise);
    this.addAutoListener(this.btnShow, "click", this, this.showHer);
    this.addAutoListener(this.btnRelation, "click", this, () => WindowManager.instance.openDialog(RELATION));
    this.addAutoRegisteRedPoint(this.rpRelation, [SecretaryModel.instance.secretaryRelationRP]);
  }

  override onOpened(): void {
    super.onOpened();
    // A win that was cut off by closing must not make the first draw after opening return early.
    this.isPending = false;
    this.updateSecretaryList();
  }

  protected override onCloseed(): void {
    // Without this the dialog of stepOut could open after the panel has closed.
    this.clearTimer(this, this.stepOut);
    this.dropPortrait();
    super.onCloseed();
  }

  // ---- the cards

  private updateSecretaryList(): void {
    const model = SecretaryModel.instance;
    const cfg = SecretaryCfg.instance;
    const cards = cfg.getGroupList().flatMap((id) => {
      const level = model.getSecretaryLv(id);
      // A level above the highest in the tables still finds the top row.
      const row = cfg.getCfgByGroupAndLv(id, Math.min(level, cfg.maxLv));
      // An empty array leaves out a secretary without a row.
      if (!row) return [];
      const picture = `resources/icon/secretary/${id}.png`;
      return [
        CardItem.GetItemVO(row.quality, 0, picture, level === 0, false, row, model.checkSecretaryRp(id), row.name),
      ];
    });
    // Cards in colour, which are those already won, come before the grey ones; within each group
    // the lower ID is first.
    this.list.datas = cards.sort((a, b) => Number(a.gray) - Number(b.gray) || a.data.ID - b.data.ID);
    if (this.isFilled) {
      this.list.setSelectedIndex(this.list.selectedIndex);
      return;
    }
    this.isFilled = true;
    // The first card with a dot is chosen. findIndex gives -1 when there is none, and the first
    // card is taken instead.
    const first = Math.max(
      0,
      cards.findIndex(({ showDot }) => showDot),
    );
    this.list.selectedIndex = first;
    this.list.scrollToIndex(first);
  }

  private selected(): void {
    this.row = this.list.selectedData?.data ?? null;
    // updateView already ends in updateAvatarUI, so the call below is the second draw of this
    // selection. The isPending flag in updateAvatarUI counts on exactly this pair.
    this.updateView();
    this.updateAvatarUI();
  }

  // ---- the chosen one

  private updateView(): void {
    const { row } = this;
    if (!row) return;
    this.compPower.setValue(row.fighting);
    this.txtRideName.text = row.name;
    this.lvSignle.value = `${SecretaryModel.instance.getSecretaryLv(row.ID)}a`;
    this.updateCost();
    this.updateAttList();
    this.updateAvatarUI();
  }

  private bagChanged(): void {
    this.updateSecretaryList();
    // The cost is drawn again here, whether or not the list reports a selection.
    this.updateCost();
  }

  private updateCost(): void {
    const { row } = this;
    if (!row) return;
    const model = SecretaryModel.instance;
    const level = model.getSecretaryLv(row.ID);
    // No row for the next level means that the top is reached. Item and count then fall back to 0,
    // and the full mark takes the place of the cost and the button.
    const isTop = !SecretaryCfg.instance.getCfgByGroupAndLv(row.ID, level + 1);
    const [item = 0, count = 0] = isTop ? [] : row.items;
    const held = item > 0 ? getPropCountById(item) : 0;
    this.conUpGrade.visible = !isTop;
    this.goFull.visible = isTop;
    this.costItem = item;
    // Negative when something is lacking: nothing held of a cost of 20 gives -20, and rise then
    // reports 20 as lacking. At level 0 it can be negative while the button still sends a request.
    this.spare = held - count;
    this.isHeld = held > 0;
    this.imgRp.visible = !isTop && model.checkSecretaryRp(row.ID);
    // The cost and the button are hidden now, so there is nothing left to fill.
    if (isTop) return;
    this.itemCost.data = [item, 0, 0, null];
    this.itemCost.setNum(`${held}/${count}`, held < count ? "#ff7462" : "#ffffff");
    this.btnLvUp.label = level > 0 ? "升 阶" : "激 活";
  }

  /** With pieces of the portrait only what they give is told. */
  private updateAttList(): void {
    const { row } = this;
    if (!row) return;
    const next = SecretaryCfg.instance.getCfgByGroupAndLv(row.ID, row.level + 1);
    const pieces = SecretaryModel.instance.getSecretaryDataById(row.ID)?.[2] ?? 0;
    // While pieces are uncovered the present value is the share developedAttrs works out;
    // otherwise it is what the row itself gives. The next level stands beside it, or an empty list
    // at the top.
    const current = pieces > 0 && next ? developedAttrs(row.ID, row.level, pieces) : row.attr;
    this.compAtt.array = CompAttrListItemVO.CreateAttItemList(current, next?.attr ?? []);
  }

  private updateAvatarUI(): void {
    const { row, portrait } = this;
    if (!row) return;
    if (this.isPending) {
      // Each choice draws twice; the second time would cut the moment short.
      this.isPending = false;
      return;
    }
    const level = SecretaryModel.instance.getSecretaryLv(row.ID);
    // Only a change seen on the same secretary counts as a win. Choosing another one who was won
    // long ago shows her model at once.
    const isWon = portrait.id === row.ID && portrait.level === 0 && level > 0;
    // Replaced after the comparison above, which needs the old value, and before the timer, as
    // stepOut reads the id from here.
    this.portrait = { id: row.ID, level };
    if (isWon) {
      this.addEffect("puzzleAll", "puzzle2", this.cardContainer, true, false, true).pos(...LIGHT);
      this.isPending = true;
      // The card stays visible until then, since showPortrait is not called on this path.
      this.timerOnce(MOMENT_MS, this, this.stepOut);
    } else this.showPortrait(level > 0);
  }

  private stepOut(): void {
    this.isPending = false;
    WindowManager.instance.openDialog(SHOW, this.portrait.id);
    this.showPortrait(true);
  }

  private showPortrait(isWon: boolean): void {
    const { row } = this;
    if (!row) return;
    // Model and card exclude each other: one is shown exactly when the other is hidden.
    this.model.visible = isWon;
    this.card.visible = !isWon;
    if (isWon) {
      this.model.show(row.modelId);
      return;
    }
    const atlas = `res/atlas/${picturesOf(row.ID)}.atlas`;
    // Moving to another portrait releases the old one first. dropPortrait empties the atlas field,
    // so the next line registers the new atlas; for an unchanged one it is skipped, and the atlas
    // is not registered twice.
    if (atlas !== this.atlas) this.dropPortrait();
    if (!this.atlas) Loader.keepCache(this, atlas);
    // Set before loading starts, as the callback compares against it.
    this.atlas = atlas;
    loader.load(atlas, () => {
      // By the time the atlas is there the player may have chosen someone else or closed the
      // panel, which empties the field. A late answer must not draw over the present state.
      if (this.atlas !== atlas || this.row !== row) return;
      // The order of the pieces stands in the row of level 0, whatever row is shown.
      const order = SecretaryCfg.instance.getCfgByGroupAndLv(row.ID, 0)?.puzzle ?? [];
      this.card.setLockInfo(row.ID, order, SecretaryModel.instance.getSecretaryDataById(row.ID)?.[2] ?? 0);
    });
  }

  /** Portraits are large: only the one that shows stays in memory. */
  private dropPortrait(): void {
    if (!this.atlas) return;
    // The images let go of their skins before the atlas behind them is cleared.
    this.card.forget();
    Loader.clearCache(this, this.atlas, false, true);
    this.atlas = "";
  }

  // ---- what the player taps

  private rise(): void {
    const { row } = this;
    if (!row) return;
    // Holding 3 of 20 is enough at level 0, as each request may uncover a piece. From level 1 on
    // the whole cost must be held.
    const canUncover = SecretaryModel.instance.getSecretaryLv(row.ID) === 0 && this.isHeld;
    if (this.spare >= 0 || canUncover) SecretaryCtrl.instance.ReqSecretaryAddLevel(row.ID);
    else openLackPropAlert(this.costItem, -this.spare);
  }

  private showHer(): void {
    // Without a chosen row the id is 0, which has no level unless the server sends such a record,
    // so the notice appears.
    const id = this.row?.ID ?? 0;
    if (SecretaryModel.instance.getSecretaryLv(id) > 0) WindowManager.instance.openDialog(SHOW, id);
    else SystemNoticeManager.instance.addNotice("激活女神后可查看", true);
  }
}
