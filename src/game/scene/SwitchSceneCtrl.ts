import { CommonConfig } from "../../base/CommonConfig";
import { Loader } from "../../engine/loader/Loader";
import { loader } from "../../engine/loader/LoaderManager";
import { timer } from "../../engine/time/Timer";
import { BaseCtrl } from "../../modules/common/BaseCtrl";
import { CustomClip } from "../../modules/common/CustomClip";
import { LayerManager } from "../../modules/layer/LayerManager";
import { LoadingCtrl } from "../../modules/loading/LoadingCtrl";
import { Launcher } from "../../modules/login/Launcher";
import { RoleComponent } from "../entity/RoleComponent";
import { SceneUtil } from "./SceneUtil";

const FRAMES = 15;
/** The door's pictures. They cover the view, whatever its shape. */
const DOOR = { width: 340, height: 740 };
const FRAMES_A_PICTURE = 2;
const LONGEST_PAUSE_MS = 2000;

/** A door that closes behind a scene and opens on the next one. The own role waits meanwhile. */
export class SwitchSceneCtrl extends BaseCtrl {
  static get instance(): SwitchSceneCtrl {
    return BaseCtrl.single(SwitchSceneCtrl);
  }

  private closing: CustomClip | null = null;
  private opening: CustomClip | null = null;

  /** Fetches the door while the first scene is played, so that it is there when that one is left. */
  prepare(): void {
    for (const name of ["closeDoor", "openDoor"]) {
      const atlas = `resources/ui_effect/${name}.atlas`;
      Loader.keepCache(this, atlas);
      loader.load(atlas);
    }
  }

  /** The door closes. */
  tweenCloudEnter(): void {
    this.closing?.destroy();
    this.closing = this.show("closeDoor");
    timer.afterFrames(FRAMES, this, this.closed);
  }

  /** The next scene is there: the door opens on it. */
  tweenCloudLeave(): void {
    this.closed();
    RoleComponent.canExeAI = false;
    RoleComponent.isBehindDoor = true;
    timer.after(LONGEST_PAUSE_MS, this, this.onOpenDoorComplete);
    const clip = this.show("openDoor");
    this.opening = clip;
    clip.once("complete", this, this.onOpenDoorComplete);
    timer.afterFrames(FRAMES, this, this.opened);
    if (Launcher.instance.isReconnecting) return;
    const name = SceneUtil.sceneCfg?.name;
    LoadingCtrl.instance.showInfoLoading(name ? `正在前往${name}` : "");
  }

  onOpenDoorComplete(): void {
    timer.clear(this, this.onOpenDoorComplete);
    RoleComponent.isBehindDoor = false;
    RoleComponent.canExeAI = true;
    this.opening?.destroy();
    this.opening = null;
  }

  private show(name: string): CustomClip {
    const clip = CustomClip.createClip(name, null, true, false);
    clip.durationFrame = FRAMES_A_PICTURE;
    const { viewWidth, viewHeight } = CommonConfig;
    const scale = Math.max(viewWidth / DOOR.width, viewHeight / DOOR.height);
    clip.scale(scale);
    clip.pos((viewWidth - DOOR.width * scale) / 2, (viewHeight - DOOR.height * scale) / 2);
    LayerManager.instance.addToLoadingLayer(clip);
    return clip;
  }

  private closed(): void {
    LoadingCtrl.instance.hideInfoLoading();
    this.closing?.destroy();
    this.closing = null;
  }

  /** A door whose pictures have not come by now would only open later. */
  private opened(): void {
    LoadingCtrl.instance.hideInfoLoading();
    if (this.opening && this.opening.frames.length === 0) this.onOpenDoorComplete();
  }
}
