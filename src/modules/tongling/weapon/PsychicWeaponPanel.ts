/*
 * Shows the artefacts of all spirits as cards, with the details of the chosen one and the state of
 * the formation. Events of the model lead to showCards, which rebuilds the cards, restores the
 * selection and redraws the formation; a selection leads to showArtefact. Two kinds of id run
 * through the code: cards carry an artefact's own id, while artefactOf, hasNews and the upgrade
 * dialog take the skin's id.
 */
import { GlobalData } from "../../../base/GlobalData";
import { ExteriorCfg } from "../../config/ExteriorCfg";
import { PsychicSkinCfg } from "../../config/PsychicSkinCfg";
import { PsychicArtifactCfg, PsychicFormationCfg } from "../../config/psychicTables";
import { WindowManager } from "../../core/WindowManager";
import type { CardSource } from "../../ride/skin/CardListRender";
import { PsychicModel } from "../PsychicModel";
import { PsychicWeaponUI } from "../ui/PsychicWeaponUI";
import { type Artefact, artefactOf, attrTexts } from "./artefacts";

const [FORMATION, UPGRADE] = [901606, 901607];

/** What hinders an artefact from rising, in the order in which it is asked for. */
function hintOf({ star, tier, level, row }: Artefact, owner: string): string {
  if (star === 0) return `激活「${owner}」后方可驾驭此器`;
  if (level >= row.levelLimit) return "神器已臻化境";
  if (level >= star) return `「${owner}」升至${level + 1}星后可继续提升`;
  // The tier is the trial still waiting, so tier - 1 trials are passed and the level may rise to
  // that number. At tier 3 and level 2, with stars to spare, the hint asks for trial 3.
  return level >= tier - 1 ? `与器灵切磋${tier}阶后可继续提升` : "材料充足即可提升";
}

/** The artefacts of all spirits. */
export class PsychicWeaponPanel extends PsychicWeaponUI {
  /**
   * The skin of the artefact on show, 0 before the first. The upgrade dialog is opened with it,
   * and showArtefact compares against it.
   */
  private skinId = 0;

  protected override initialize(): void {
    super.initialize();
    this.funcName.text = "神器";
    this.bgImg.skin = "tongling/bg_tongling_shenqi.jpg";
    this.compPower.setShowBtnAtt(false);
    this.compPower.x = 326;
    const { iconStar1, iconStar2, iconStar3, iconStar4, iconStar5 } = this;
    const unused = [iconStar1, iconStar2, iconStar3, iconStar4, iconStar5];
    // CardPage brings these parts, but nothing on this page fills them.
    for (const part of [...unused, this.btnShare, this.compSHenjia, this.cost, this.compPageTab]) part.visible = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const change of [
      "PSYCHIC_INFO",
      "PSYCHIC_WEAPON_UP",
      "PSYCHIC_FORMATION_UP",
      "MAGIC_WEAPON_UPDATE",
    ] as const) {
      this.addAutoListener(dispatcher, change, this, this.showCards);
    }
    this.addAutoListener(this.list, "select", this, this.showArtefact);
    this.addAutoListener(this.fzBtn, "click", this, () => WindowManager.instance.openDialog(FORMATION));
    this.addAutoListener(this.upBtn, "click", this, () => WindowManager.instance.openDialog(UPGRADE, this.skinId));
    this.addAutoListener(this.conAvatar, "click", this, () => WindowManager.instance.openDialog(UPGRADE, this.skinId));
  }

  override onOpened(): void {
    super.onOpened();
    // The list gets its source before showCards gives it any cards.
    this.list.setExternalData(this.cards);
    this.showCards();
  }

  /** Cards stand for artefacts here: their stars are levels, and dots tell of trials and levels. */
  private get cards(): CardSource {
    // A card's id is the artefact's, so it has to be turned into the skin's id before the lookups
    // below.
    const skinOf = (id: number): number => PsychicArtifactCfg.instance.getCfg(id)?.psyhic ?? 0;
    const owner = {
      getSkinInfoById: (id: number) => [id, artefactOf(skinOf(id))?.level ?? 0] as const,
      canActiveByShowID: (id: number) => this.hasNews(skinOf(id)),
    };
    const table = {
      getHuanhuaCfgByIdAndLev: (id: number) => ({ modelId: id, quality: ExteriorCfg.instance.getQualityById(id) }),
    };
    return [owner, table];
  }

  /**
   * A dot means that a trial can be tried, or that a level can be paid for and is also allowed.
   */
  private hasNews(skinId: number): boolean {
    const artefact = artefactOf(skinId);
    const [canTry, canPay] = PsychicModel.instance.checkWeaponRp1(skinId);
    // Both limits must leave room. With star 5, tier 3 and level 2 the lower limit is 2, so the
    // level is held; at tier 4 it is 3 and the level is free.
    const isFree = !!artefact && artefact.level < Math.min(artefact.star, artefact.tier - 1);
    return canTry || (canPay && isFree);
  }

  private showCards(): void {
    // Read before setCards replaces the cards, so that an update leaves the player on the same
    // card.
    const before = this.list.selectedIndex;
    const rows = PsychicSkinCfg.instance
      .getGroups()
      .flatMap((group) => PsychicSkinCfg.instance.getSkinCfgByType(group));
    // Skins without an artefact yield an empty array, which flatMap drops.
    const artefacts = rows.flatMap(({ showId }) => artefactOf(showId)?.row ?? []);
    this.setCards(artefacts.map(({ showId }) => showId));
    const wanted = artefacts.findIndex(({ psyhic }) => this.hasNews(psyhic));
    // Without an earlier selection the first artefact with news is chosen, or the first card if
    // none has any, since findIndex then gives -1.
    this.select(before >= 0 ? before : Math.max(0, wanted));
    this.showFormation();
  }

  private showFormation(): void {
    const [{ id = 0 } = {}] = PsychicFormationCfg.instance.getAllCfg();
    const level = PsychicModel.instance.getZhenfa(id)?.[1] ?? 0;
    this.fzTex.text = level > 0 ? `阵法${level}级` : "阵法未激活";
    this.fzDot.visible = PsychicModel.instance.checkFormation(id);
  }

  private showArtefact(): void {
    const id = this.list.selectedData ?? 0;
    const skinId = PsychicArtifactCfg.instance.getCfg(id)?.psyhic ?? 0;
    const artefact = artefactOf(skinId);
    if (!artefact) return;
    // Updates come while the same artefact is on show; its look is then left alone and just the
    // texts are redrawn. The comparison has to come before skinId is overwritten.
    if (skinId !== this.skinId) this.showLook(id);
    this.skinId = skinId;
    const owner = ExteriorCfg.instance.getCfgById(skinId)?.name ?? "";
    const { row, level, power } = artefact;
    this.ownerTxt.text = `${owner}之器`;
    this.lvTex.text = level > 0 ? `${level}阶` : "";
    // A power of 0, as for an artefact not yet raised, gives way to the row's own figure.
    this.compPower.setValue(power || row.fighting);
    // At the limit next equals level, and the lines below show one value without an arrow. An
    // attribute of 100 reads 200 → 300 at level 2.
    const next = Math.min(level + 1, row.levelLimit);
    const now = attrTexts(row.attrs, level);
    const lines = attrTexts(row.attrs, next).map(([name, value], i) =>
      next > level ? `${name}　${now[i]?.[1]}　→　${value}` : `${name}　${value}`,
    );
    // The page has room for two attributes; further ones are dropped, and missing ones clear the
    // text left by another artefact.
    [this.attr1.text = "", this.attr2.text = ""] = lines;
    this.hintTxt.text = hintOf(artefact, owner);
    this.upDot.visible = this.hasNews(skinId);
  }
}
