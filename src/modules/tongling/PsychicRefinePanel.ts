/*
 * Shows the companion's skins on the shared skin page and adds its own stars, the gifts beside
 * them and the way to an awakening. Events about the companion end in selectBtnGroup2, directly or
 * through skinAdded. The chosen skin, _showId, feeds both the gifts and the awakening dialog.
 * Stars are read from PsychicModel whenever they are needed, so nothing here has to be kept in
 * step with the server.
 */
import { GlobalData } from "../../base/GlobalData";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { STAR_GAINED, SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { PsychicSkinCfg } from "../config/PsychicSkinCfg";
import type { SkinRow } from "../config/SkinTable";
import { WindowManager } from "../core/WindowManager";
import type { StarPrice } from "../ride/skin/SkinCost";
import { SkinPage } from "../ride/skin/SkinPage";
import { companion } from "./companion";
import type { SkinAdded } from "./messages";
import { PsychicModel } from "./PsychicModel";
import { SpiritGifts } from "./SpiritGifts";
import { SpiritStars } from "./SpiritStars";

const AWAKENING = 1020;
const GAIN = "#16ba17";

/** The skins in which the spirit companion fights. */
export class PsychicRefinePanel extends SkinPage {
  protected readonly system = companion;
  protected override readonly tabLabels = 63009;
  private readonly gifts = SpiritGifts.create();
  private readonly stars = SpiritStars.create();

  protected override initialize(): void {
    super.initialize();
    this.funcName.text = "升星";
    // SpiritStars takes the place of these five images, because a spirit can have more than five
    // stars.
    for (const star of [this.iconStar1, this.iconStar2, this.iconStar3, this.iconStar4, this.iconStar5])
      star.visible = false;
    this.stars.pos(232, 168);
    this.gifts.pos(562, 166);
    this.addChild(this.stars);
    this.addChild(this.gifts);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "PSYCHIC_INFO", this, this.selectBtnGroup2);
    this.addAutoListener(dispatcher, "PSYCHIC_ADD_SKIN_REPLY", this, this.skinAdded);
    this.addAutoListener(dispatcher, "PSYCHIC_REFINE_UP_REPLY", this, this.selectBtnGroup2);
    this.addAutoListener(dispatcher, "PSYCHIC_CHANGE_SKIN_REPLY", this, this.selectBtnGroup2);
    this.addAutoListener(dispatcher, "PSYCHIC_WEAPON_UP", this, this.selectBtnGroup2);
    this.addAutoListener(this.cost, "awaken", this, this.awaken);
  }

  /** What can be activated comes first, then what is owned: the best, and of those the youngest. */
  protected override order(rows: readonly SkinRow[]): SkinRow[] {
    const model = PsychicModel.instance;
    // Index 1 of a skin record is its star; a skin without a record counts as 0.
    const starOf = ({ showId }: SkinRow): number => model.getSkinInfoById(showId)?.[1] ?? 0;
    const placeOf = (row: SkinRow): number =>
      model.checkCanActive(row.showId) ? 0 : model.getSkinInfoById(row.showId) ? 1 : 2;
    // Sorts a copy, since sort works in place and the rows belong to the caller. Only two owned
    // skins are compared beyond their place: higher quality first, then fewer stars. Owned skins
    // of quality 4 with 9 stars, quality 5 with 3 and quality 5 with 1 come out as 5/1, 5/3, 4/9.
    // In the other two places the given order stays, as the sort is stable.
    return [...rows].sort((a, b) => {
      const place = placeOf(a) - placeOf(b);
      return place !== 0 || placeOf(a) !== 1 ? place : b.quality - a.quality || starOf(a) - starOf(b);
    });
  }

  override selectSkinItem(): void {
    super.selectSkinItem();
    // Without a chosen skin there is nothing to look up, so the gifts keep what they show.
    if (this._showId <= 0) return;
    this.gifts.show(this._showId);
  }

  protected override get allPower(): number {
    return PsychicModel.instance._refineFighting;
  }

  protected override setStarLv(star: number): void {
    this.stars.show(star);
  }

  // ---- the next star

  /** Some stars take no item but an awakening. */
  protected override priceOf(row: SkinRow, _next: SkinRow, star: number): StarPrice {
    // The gain is worked out from the star to come: at star 2 the tip says +300%, while at star 0
    // it speaks of activation instead.
    const next = star + 1;
    const tips = star === 0 ? "激活增加评分" : `升星评分${formatHtmlStrByColor(GAIN, `+${next * 100}%`)}`;
    // An empty item list is what marks a star reached by awakening; the tip then names that star
    // in place of the gain.
    return { cost: row.items, tips: row.items.length > 0 ? tips : `献上通灵碎片，觉醒至${next}星`, isOwned: star > 0 };
  }

  private awaken(): void {
    const star = PsychicModel.instance.getSkinInfoById(this._showId)?.[1] ?? 0;
    const skins = PsychicSkinCfg.instance;
    // The dialog gets the row of the present star and the one after it, so a skin at star 3 passes
    // rows 3 and 4.
    const [row, next] = [star, star + 1].map((each) => skins.getHuanhuaCfgByIdAndLev(this._showId, each));
    WindowManager.instance.openDialog(AWAKENING, [this._showId, row, next]);
  }

  /** A new skin is presented, a new star celebrated. */
  private skinAdded(code: SkinAdded[0], showId: number, skin: SkinAdded[2]): void {
    // A refused request can also carry a skin record, so the code has to be checked before the
    // star. Star 1 after a success means that the skin is new. A refusal plays nothing, yet the
    // page is still redrawn below.
    if (code === 0 && skin?.[1] === 1) PsychicModel.instance.present(showId);
    else if (code === 0) SuccessEffectCtrl.instance.play(STAR_GAINED);
    this.selectBtnGroup2();
  }
}
