/*
 * Congratulates the player on a cleared floor, counts down in its closing line and asks for the
 * next level once closed. The open parameter chooses between the text for the top and the one for
 * an ordinary floor. Opening starts a loop of one tick a second. The loop or a click on the
 * closing line shuts the dialog, and onClosed then stops the loop and sends the request if the
 * player is still in the scene.
 */
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { BlendCfg } from "../config/BlendCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { NINE_SCENE } from "./messages";
import { NineModel } from "./NineModel";
import { NineTitleAlertUI } from "./ui/NineTitleAlertUI";

const [WAIT, SECOND, TO_THE_TOP] = [10812, 1000, 1];
const large = (colour: string, text: string): string => `<span style="color:${colour};font-size:28px">${text}</span>`;

/** A floor is cleared: the player goes up, at once or after a moment. */
export class NineTitleAlert extends NineTitleAlertUI {
  private seconds = 0;

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.contentTxt.style, { color: "#4C5E8A", fontSize: 24, align: "center", lineHeight: 34 });
    this.okBtn.on("click", this, this.close);
  }

  protected override setOpenParam(kind: number | null): void {
    // Without a stored promotion the order reads 0, and without scene data the floor reads 1.
    const [, , order = 0] = NineModel.instance.scenePromote ?? [];
    const floor = SceneModel.instance.enterScene?.[3] ?? 1;
    this.contentTxt.innerHTML =
      kind === TO_THE_TOP
        ? large("#ffffff", "恭喜您通关") +
          large("#ffd592", "第8层") +
          large("#ffffff", "，即将进入顶层宝箱层！您是") +
          large("#ffd592", `第${order}个`) +
          large("#ffffff", "登顶者！")
        : large("#ffffff", "恭喜您通关") + large("#ffd592", `第${floor}层`) + large("#ffffff", "，即将进入下一层");
  }

  override onOpened(): void {
    super.onOpened();
    // Milliseconds become seconds: 3000 shows 3, 2, 1, 0 and closes in the fourth tick, while a
    // missing setting gives 0 and closes in the first.
    this.seconds = (BlendCfg.instance.getIntParam(WAIT)?.[0] ?? 0) / SECOND;
    this.clearTimer(this, this.tick);
    this.timerLoop(SECOND, this, this.tick);
    this.tick();
  }

  private tick(): void {
    this.okBtn.text = `点击空白处关闭(${this.seconds}s)`;
    if (--this.seconds < 0) this.close();
  }

  /** However it closes, it leads up; once the climb is over there is no way on. */
  override onClosed(type?: string): void {
    this.clearTimer(this, this.tick);
    super.onClosed(type);
    if (SceneUtil.currScene === NINE_SCENE) DungeonCtrl.instance.reqEnterNextLevel();
  }
}
