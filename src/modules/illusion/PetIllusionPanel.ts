/*
 * Shows the illusions of the spirit pet and lets the player raise or wear one. The box does the
 * choosing and calls back into this panel, which moves the model on the stage or sends a request
 * through IllusionCtrl. Answers return as global events that refresh the box. An item passed on
 * opening is kept in wantedItem until the panel is on the stage.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { PetMagicShowCfg } from "../config/PetMagicShowCfg";
import { WindowManager } from "../core/WindowManager";
import { showTotals } from "../growthDialogs/totals";
import { MagicPetModel, SPIRIT_PET } from "../magicPet/MagicPetModel";
import { PetStage } from "../magicPet/PetStage";
import { IllusionCtrl } from "./IllusionCtrl";
import { IllusionModel } from "./IllusionModel";
import { IllusionViewUI } from "./ui/IllusionViewUI";

const RULES = 20004;
const RANKS = 124;
const FEET = 520;

/** What the spirit pet can turn into. */
export class PetIllusionPanel extends IllusionViewUI {
  private readonly stage = PetStage.create().stand(FEET);
  /** The item whose illusion the next opening shows. */
  private wantedItem = 0;

  protected override initialize(): void {
    super.initialize();
    const { illusions } = MagicPetModel.instance;
    const ctrl = IllusionCtrl.instance;
    this.modelBox.addChild(this.stage);
    // Done once at creation; the callbacks get the chosen showId from the box and keep no
    // selection here.
    this.box.serve({
      looks: illusions,
      redPoints: [],
      show: (showId) => this.stage.showLook(showId),
      raise: (showId) => {
        // Must be set before the answer arrives, because IllusionCtrl reads this id to know which
        // illusion was just activated.
        IllusionModel.instance._magicSelectId = showId;
        ctrl.riseMagicShow([showId]);
      },
      wear: (showId) => ctrl.changeMagicShow([showId]),
      showTotals: () =>
        showTotals("灵宠幻化总属性", illusions.lookPower, illusions.attrs, PetMagicShowCfg.instance.attrIndices),
    });
    this.tipsBtn.on("click", this, () => ruleHelp(RULES));
    // Closing leads on to another window instead of merely hiding this one.
    this.closeBtn.on("click", this, () => WindowManager.instance.open(RANKS));
  }

  protected override setOpenParam(itemId: number | null): void {
    this.wantedItem = itemId ?? 0;
    // If the panel is already shown, the new item is chosen at once; otherwise onOpened does it
    // later.
    if (this.displayedInStage) this.choose();
  }

  protected override addListeners(): void {
    super.addListeners();
    // The mount's events are heard as well as the pet's, and each leads to the same refresh.
    for (const change of [
      "MAGIC_PET_INITED",
      "MAGIC_PET_UPDATE",
      "MAGIC_PET_HUANHUA_SHOWID",
      "MAGIC_WEAPON_HUANHUA_SHOWID",
      "MAGIC_WEAPON_UPDATE",
    ] as const) {
      this.addAutoListener(GlobalData.dispatcher, change, this, this.refresh);
    }
  }

  override onOpened(): void {
    super.onOpened();
    // Set before choosing, so anything that reads the panel type meanwhile finds the spirit pet.
    MagicPetModel.instance.panelType = SPIRIT_PET;
    this.choose();
  }

  /**
   * The wish is cleared before use, so it counts once: after opening for an item, the next opening
   * without one passes 0 to the box.
   */
  private choose(): void {
    const itemId = this.wantedItem;
    this.wantedItem = 0;
    this.box.choose(itemId);
  }

  private refresh(): void {
    this.box.refresh();
  }
}
