import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { PetFazhenCfg } from "../config/IllusionCfg";
import { PetFeedCfg } from "../config/PetFeedCfg";
import { PetMagicShowCfg } from "../config/PetMagicShowCfg";
import { PetRefineCfg } from "../config/PetRefineCfg";
import { PetRankCfg } from "../config/StarRankCfg";
import { showNewAppearance } from "../growthDialogs/showcases";
import { IllusionModel } from "../illusion/IllusionModel";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type {
  CirclePart,
  FeedPart,
  IllusionPart,
  PetLook,
  PetRecord,
  PetSkill,
  RankPart,
  RefinePart,
} from "./messages";
import { PetLooks } from "./PetLooks";

export const REFINE_KINDS = [0, 1, 2, 3] as const;
const CIRCLE_QUALITIES: readonly number[] = [3, 4, 5];
/** The red points of the circles, by the tabs of their qualities. */
export const CIRCLE_DOTS = ["magicPetFazhenZhenpinRP", "magicPetFazhenJipinRP", "magicPetFazhenJuepinRP"] as const;
/** Which growth system the shared cells of illusions belong to now. */
export const [MOUNT, SPIRIT_PET] = [0, 1] as const;

const STARS_OF_RANK = 10;
/** How the dialog for new appearances calls a rank's. */
const RANK_LOOK = 6;

type PetParts = readonly [FeedPart, RankPart, IllusionPart, RefinePart, CirclePart, ...more: readonly number[]];
type Priced = { readonly cost: readonly number[] } | null | undefined;

/** Whether the bag holds what a row costs. */
const isPaid = (row: Priced): boolean => !!row && getPropCountById(row.cost[0] ?? 0) >= (row.cost[1] ?? 0);

/** Whether the bag holds all that fills a level or a star: [item id, count for a press, gain of an item]. */
function canFill({ cost: [itemId = 0, , gain = 1] }: { readonly cost: readonly number[] }, missing: number): boolean {
  return getPropCountById(itemId) >= Math.ceil(missing / gain);
}

const beckons = (skills: readonly PetSkill[]): boolean => skills.some(([, , points]) => points > 0);

const light = (name: RedPoint, isOn: boolean): void => RedPointCtrl.instance.setRPProperty(name, isOn);

/** What the server last told of the spirit pet, and what of it can be raised now. */
export class MagicPetModel {
  static get instance(): MagicPetModel {
    return ModulesUtil.getInstance(MagicPetModel);
  }

  feed: FeedPart | null = null;
  rank: RankPart | null = null;
  _refine: RefinePart | null = null;
  magicShow: IllusionPart | null = null;
  /** The circle that is shown. */
  fazhenId = 0;
  readonly illusions = new PetLooks({
    groups: () => [PetMagicShowCfg.instance.getShowIds()],
    row: (showId, star) => PetMagicShowCfg.instance.getCfgByIdAndLv(showId, star),
    tabOf: (itemId) => (PetMagicShowCfg.instance.haveItem(itemId) ? 0 : -1),
    shown: () => IllusionModel.instance.magicShowId,
  });
  readonly circles = new PetLooks({
    groups: () => PetFazhenCfg.instance.getSkinsArr(),
    row: (skinId, level) => PetFazhenCfg.instance.getHuanhuaCfgByIdAndLev(skinId, level),
    tabOf: (itemId) => CIRCLE_QUALITIES.indexOf(PetFazhenCfg.instance.getpingZhiBayShowId(itemId) ?? 0),
    shown: () => this.fazhenId,
  });
  panelType: typeof MOUNT | typeof SPIRIT_PET = MOUNT;
  /** Missing material is bought when the rank rises. */
  _bollZiDong = false;
  /** The player doesn't want to be asked again before that. */
  _bollTips = false;

  get _curLv(): number {
    return this.feed?.[0] ?? 0;
  }

  get _curExp(): number {
    return this.feed?.[1] ?? 0;
  }

  get feedSkills(): readonly PetSkill[] | null {
    return this.feed?.[2] ?? null;
  }

  get _star(): number {
    return this.rank?.[0] ?? 0;
  }

  get _blessing(): number {
    return this.rank?.[1] ?? 0;
  }

  get upgradeSkills(): readonly PetSkill[] {
    return this.rank?.[3] ?? [];
  }

  // ---- what the server tells

  dataInit(feed: FeedPart, rank: RankPart, refine: RefinePart, circles: CirclePart, illusions: IllusionPart): void {
    this.store([feed, rank, illusions, refine, circles]);
    GlobalData.dispatcher.event("MAGIC_PET_INITED");
    this.checkRedPoint();
  }

  updatePetInfo(record: PetRecord): void {
    const [star] = record[1];
    const before = this.rank?.[0] ?? star;
    // The second rank is the first that brings another appearance.
    if (star % STARS_OF_RANK === 1 && star > before && star !== 1) {
      showNewAppearance(IllusionModel.instance.magicShowId, RANK_LOOK);
    }
    this.store(record);
    GlobalData.dispatcher.event("FZHUANHUA_UPDATA");
    GlobalData.dispatcher.event("MAGIC_PET_UPDATE");
    this.checkRedPoint();
  }

  InitializeFaZhen([power, attrs, owned, shown]: CirclePart): void {
    this.circles.store(owned, power, attrs);
    this.fazhenId = shown;
  }

  private store([feed, rank, illusions, refine, circles]: PetParts): void {
    this.feed = feed;
    this.rank = rank;
    this.magicShow = illusions;
    this.illusions.store(...illusions);
    this._refine = refine;
    this.InitializeFaZhen(circles);
  }

  // ---- illusions and circles

  /** The record of an illusion that the player owns. */
  getShowInfoById(showId: number): PetLook | null {
    return this.illusions.owned.get(showId) ?? null;
  }

  /** The circles that the player has activated, by their ids. */
  get huanhuaList(): ReadonlyMap<number, PetLook> {
    return this.circles.owned;
  }

  /** What the circles give. */
  get fighting(): number {
    return this.circles.lookPower;
  }

  /** Whether a circle can rise from this level now. */
  judge(skinId: number, level: number): boolean {
    return this.circles.judge(skinId, level);
  }

  /** The tab of the circle that an item activates or raises; -1 when none needs the item. */
  panDuanpingzhi(itemId: number): number {
    return this.circles.panDuanpingzhi(itemId);
  }

  // ---- refining

  refineLevel(kind: number): number {
    return this._refine?.[0].find(([of]) => of === kind)?.[1] ?? 0;
  }

  /** A row that needs just the player's level doesn't beckon yet, though it can be paid. */
  canRefine(kind: number): boolean {
    const level = this.refineLevel(kind);
    const row = PetRefineCfg.instance.getCfgByTypeAndLv(kind, level);
    const hasRoom = level !== PetRefineCfg.instance.getMaxLvByLv(kind, level);
    return !!row && row.needLevel < PlayerModel.instance.level && hasRoom && isPaid(row);
  }

  // ---- red points

  checkRedPoint(): void {
    this.huanhuaRedPoint();
    const { feedSkills } = this;
    if (!feedSkills) return;
    light("petFeedSkillRP", beckons(feedSkills));
    light("petRankSkillRP", beckons(this.upgradeSkills));
    this.updateBag();
  }

  huanhuaRedPoint(): void {
    for (const [tab, skins] of PetFazhenCfg.instance.getSkinsArr().entries()) {
      light(
        CIRCLE_DOTS[tab] ?? "",
        skins.some((id) => this.circles.isLookReady(id)),
      );
    }
  }

  /** What depends on the bag. A pet that hasn't begun with one line leaves the lines behind it as they are. */
  updateBag(): void {
    if (this.feed) {
      if (this._curLv === 0) return;
      const row = PetFeedCfg.instance.getPetFeedCfgByLv(this._curLv);
      const hasNext = !!PetFeedCfg.instance.getPetFeedCfgByLv(this._curLv + 1);
      light("petFeedMatRP", !!row && hasNext && canFill(row, row.exp - this._curExp));
    }
    if (this.rank) {
      if (this._star === -1) return;
      const row = PetRankCfg.instance.getPetRankCfgBySt(this._star);
      const hasNext = !!PetRankCfg.instance.getPetRankCfgBySt(this._star + 1);
      light("petRankMatRP", !!row && hasNext && canFill(row, row.blessing - this._blessing));
    }
    if (this._refine)
      light(
        "petRefineMaterialRP",
        REFINE_KINDS.some((kind) => this.canRefine(kind)),
      );
    if (this.magicShow) {
      const ids = PetMagicShowCfg.instance.getShowIds();
      light(
        "petIllusionRP",
        ids.some((id) => this.illusions.isLookReady(id)),
      );
    }
  }
}
