import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { BossReviveManager } from "../notice/BossReviveManager";
import { zhandouFacts } from "./facts";
import { skipsCoffins } from "./skipsCoffins";
import { ZhandouModel } from "./ZhandouModel";

/** The last lines of the chat stand below what is in the middle. */
const CHAT = 90;
const LISTS = [1278, 1293];
/** The coffins to choose from when treasures fall from the sky. */
const [COFFINS, COFFINS_HEIGHT] = [901212, 176];
/** What a copy that brings material and a trial say of themselves, and whom one hunts on the nine floors. */
const DISPLAYS = [901110, 901128, 901911];

/** Tells others where the widgets of boss scenes leave room. */
export class ZhandouCtrl extends BaseCtrl {
  static get instance(): ZhandouCtrl {
    return BaseCtrl.single(ZhandouCtrl);
  }

  override setup(): void {
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
    const isOpen = (id: number): boolean => WindowManager.instance.isOpened(id);
    zhandouFacts.bottom = () => ZhandouModel.instance.getBottmStartValue() + (isOpen(COFFINS) ? COFFINS_HEIGHT : CHAT);
    zhandouFacts.getLetBottmStartValue = () => ZhandouModel.instance.getLetBottmStartValue();
    zhandouFacts.skipsCoffins = skipsCoffins;
    zhandouFacts.coversChat = () => [...LISTS, COFFINS, ...DISPLAYS].some(isOpen);
  }

  /** Nobody is called away from a fight: the reminder would lie over what belongs to it. */
  enterScene(): void {
    const reminder = BossReviveManager.instance;
    if (SceneUtil.isCommonScene) reminder.show();
    else reminder.hide();
  }
}
