/*
 * Joins the resource pool, the background actor and the engine's loader, so that files can be
 * asked for. Requests go from the pool through the actor, and per-frame updates keep both going.
 * The same call sets how memory shortage and a lost GPU context are handled. PlatParams.cdn has to
 * be set before, since its value is sent to the actor at once.
 */
import { AssetPoolBase } from "../base/assets/AssetPoolBase";
import { EngineGPU } from "../base/assets/EngineGPU";
import { restorePictures, useLoaderServices } from "../base/assets/loaderServices";
import { ProfilerManager } from "../base/assets/ProfilerManager";
import { RecoverQueue } from "../base/assets/RecoverQueue";
import { ResourcePool } from "../base/assets/ResourcePool";
import { TexturePool } from "../base/assets/TexturePool";
import { Actor } from "../base/background/Actor";
import { InitCommand, InitCompleteCommand } from "../base/background/commands";
import { ForwardActor } from "../base/background/ForwardActor";
import { GlobalData } from "../base/GlobalData";
import { AppConfig } from "../base/platform/AppConfig";
import { DeviceInfoManager } from "../base/platform/DeviceInfoManager";
import { miniGameHost } from "../base/platform/MiniGameHost";
import { PlatParams } from "../base/platform/PlatParams";
import { Stage } from "../engine/stage/Stage";
import { timer } from "../engine/time/Timer";

/** From here on files come from the CDN in their versions, unpacked in the background. */
export function openFiles(): void {
  ProfilerManager.init();
  const gpu = EngineGPU.instance();
  // Functions rather than values: the GPU's fields are read when someone asks, not while this
  // object is made.
  DeviceInfoManager.gpu = {
    astc: () => gpu._compressedTextureASTC !== null,
    s3tc: () => gpu._compressedTextureS3tc !== null,
  };
  DeviceInfoManager.onLowMemory = keepLessReleased;
  // Hosts without this hook skip the call; where it exists, a warning just raises a flag for the
  // texture pool.
  miniGameHost.onMemoryWarning?.(() => {
    TexturePool.instance.memoryLowWarning = true;
  });
  const actor = new ForwardActor(new Actor());
  // Registered before InitCommand goes out, so the answer finds its handler.
  actor.addCommandHandler(InitCompleteCommand, ({ status }) => console.log("routine初始化状态：", status));
  const pool = ResourcePool.instance;
  pool.init(actor);
  actor.sendCommand(new InitCommand(AppConfig.isRelease, AppConfig.isRelease, PlatParams.cdn));
  // The pool, the asset pools and the actor each need their own update in every frame.
  timer.eachFrame(pool, pool.update);
  timer.eachFrame(AssetPoolBase, AssetPoolBase.onUpdate);
  timer.eachFrame(actor, actor.update);
  useLoaderServices();
  watchContext();
}

/** What is no longer used goes at once where memory is short, but for a few textures. */
function keepLessReleased(): void {
  RecoverQueue.default.changeLimit(0);
  ResourcePool.instance.recoverQueue.changeLimit(0);
  // 5 * 1,048,576 = 5,242,880, while the other two queues go down to 0.
  TexturePool.instance.recoverQueue.changeLimit(5 * 1_048_576);
}

/** A GPU that was taken away and given back has lost its pictures. */
function watchContext(): void {
  const stage = Stage.instance;
  stage.on("contextlost", null, (message: string) => {
    GlobalData.isContextLost = true;
    GlobalData.lostMessage = message;
  });
  stage.on("contextrestored", null, () => {
    GlobalData.isContaxtRestored = true;
    ProfilerManager.forget();
    // Comes last, after the flag is raised and the profiler has forgotten what it held.
    restorePictures();
  });
}
