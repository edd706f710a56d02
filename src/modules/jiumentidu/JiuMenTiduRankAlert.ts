/*
 * Fills the shared ranking dialog with the damage ranking: the first entry of the model's `ranks`
 * gives the figure its looks, `damageRows` the list and `ownDamage` the player's own line. Opening
 * draws what the model already holds and then requests new data; the update event runs the same
 * `update` again.
 */
import { GlobalData } from "../../base/GlobalData";
import { CommonRankAlert } from "../common/CommonRankAlert";
import { damageRows, ownDamage } from "./damageRows";
import { JiuMenTiduCtrl } from "./JiuMenTiduCtrl";
import { JiuMenTiduModel } from "./JiuMenTiduModel";

const [WEAPON, CLOTHES, OCC] = [6, 7, 1];

/** Who has struck the guardian hardest, with the first of them as he looks. */
export class JiuMenTiduRankAlert extends CommonRankAlert {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIUMEN_TIDU_PNL_UPDATE", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
    JiuMenTiduCtrl.instance.reqNineDoorINfo();
  }

  private update(): void {
    const look = JiuMenTiduModel.instance.ranks[0]?.[7] as unknown as readonly number[] | undefined;
    // With an empty ranking `look` is undefined and all three ids become 0. The order here is
    // clothes, weapon, occ, as they are passed on below, not the order of the constants.
    const [clothes = 0, weapon = 0, occ = 0] = [CLOTHES, WEAPON, OCC].map((place) => look?.[place]);
    const [place, damage] = ownDamage();
    const columns = ["排名", "玩家", "总伤害"] as const;
    this.setOpenParam(
      CommonRankAlert.GetItemVO(clothes, weapon, occ, place, damageRows(), 0, 0, 0, damage, ...columns),
    );
  }
}
