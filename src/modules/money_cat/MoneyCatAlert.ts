/*
 * Shows the stages of the lucky cat, the ingots it has brought so far, and one button that claims
 * whatever is ready. Everything is drawn from MoneyCatModel, on opening and again after each
 * update the model announces. Claims go out through MoneyCatCtrl, and the view changes when the
 * new state comes back.
 */
import { GlobalData } from "../../base/GlobalData";
import { getIconById } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { INGOT } from "../player/currencies";
import type { Claimable, ClaimState } from "../widgets/Claimable";
import { MoneyCatCtrl } from "./MoneyCatCtrl";
import { MoneyCatModel } from "./MoneyCatModel";
import { MoneyCatAlertUI } from "./ui/MoneyCatAlertUI";

/**
 * An era keeps the turn in its hundreds and the stage in the remainder: 305 reads as 3转5阶.
 */
const TURN = 100;

export class MoneyCatAlert extends MoneyCatAlertUI {
  protected override initialize(): void {
    super.initialize();
    this.itemImg.skin = getIconById(INGOT, true);
    this.getBtn.on("click", null, () => MoneyCatCtrl.instance.claim());
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FIGHT_TALISMAN_UPDATE", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  /**
   * The red dot and the button follow the same flag, so they can't disagree. A stage without a row
   * in money_cat is still listed, with no rewards.
   */
  private show(): void {
    const { stages, got } = MoneyCatModel.instance;
    const canClaim = MoneyCatModel.instance.hasStage();
    this.money.text = `${got}`;
    this.imgRp.visible = canClaim;
    this.getBtn.disabled = !canClaim;
    this.list.rows = stages.map(
      ([era, state]): Claimable => ({
        id: era,
        text: `转职达到${Math.floor(era / TURN)}转${era % TURN}阶可获得`,
        rewards: DataCfg.getCfgById("money_cat", era)?.rewards ?? [],
        state: state as ClaimState,
        lock: "未激活",
        // One tap takes all that wait.
        claim: () => MoneyCatCtrl.instance.claim(),
      }),
    );
  }
}
