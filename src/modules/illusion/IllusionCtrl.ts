import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { showNewAppearance } from "../growthDialogs/showcases";
import { MagicPetModel } from "../magicPet/MagicPetModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { IllusionModel } from "./IllusionModel";
import { illusionRaised, illusionShown, raiseIllusion, showIllusion } from "./messages";

/** How the dialog for new appearances calls an illusion. */
const ILLUSION = 4;

/** Raises the illusions of the spirit pet, and changes what it goes about in. */
export class IllusionCtrl extends BaseCtrl {
  static get instance(): IllusionCtrl {
    return BaseCtrl.single(IllusionCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(illusionRaised, this, this.raised).subscribe(illusionShown, this, this.shown);
  }

  riseMagicShow(param: readonly [showId: number]): void {
    Channel.instance.publish(raiseIllusion, param);
  }

  changeMagicShow(param: readonly [showId: number]): void {
    Channel.instance.publish(showIllusion, param);
  }

  /** What has just been activated is celebrated and put on. The pet's record comes before this answer. */
  private raised([code]: readonly [code: number, ...more: readonly number[]]): void {
    const showId = IllusionModel.instance._magicSelectId;
    if (code !== 0 || MagicPetModel.instance.getShowInfoById(showId)?.[1] !== 1) return;
    showNewAppearance(showId, ILLUSION);
    this.changeMagicShow([showId]);
  }

  private shown([code, showId]: readonly [code: number, showId: number]): void {
    if (code !== 0) return;
    SystemNoticeManager.instance.addNotice("更换成功");
    IllusionModel.instance.magicShowId = showId;
  }
}
