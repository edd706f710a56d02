import type { RowOf } from "../../../content/table";
import type { GameDispatcher, GameEvent, GameListener, RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { Node } from "../../engine/display/Node";
import type { Sprite } from "../../engine/display/Sprite";
import type { AnyDispatcher, EventDispatcher, Listener } from "../../engine/events/EventDispatcher";
import type { Make } from "../../engine/layout/blueprint";
import type { Box } from "../../engine/ui/Box";
import type { Image } from "../../engine/ui/Image";
import { CustomClip } from "../common/CustomClip";
import { DataCfg } from "../config/DataCfg";
import type { CompActivityDailyReward } from "../dailyReward/CompActivityDailyReward";
import { GuideModel } from "../guide/GuideModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { WindowConfig } from "./WindowConfig";

interface AutoListener {
  readonly target: AnyDispatcher;
  readonly type: string;
  readonly caller: object;
  readonly handler: Listener;
}

interface Destroyable {
  destroy(): void;
}

/**
 * What panels, dialogs and rows share: listeners, red dots and guide targets that live as long as the view is on the
 * stage, and keyed effect clips that end with it.
 */
export function viewParts<B extends Make<Box>>(base: B) {
  class ViewParts extends (base as Make<Box>) {
    /** What was tied while the view was made: every opening begins with it. */
    private readonly tiedWhenMade: (() => void)[] = [];
    private readonly autoListeners: AutoListener[] = [];
    private readonly redDots: Image[] = [];
    private readonly guideTargets = new Map<string, Sprite>();
    private dailyReward: CompActivityDailyReward | null = null;
    private readonly effects = new Map<string, CustomClip>();

    protected override initialize(): void {
      super.initialize();
      this.on("display", this, this.shown);
      this.on("undisplay", this, this.hidden);
    }

    /** Runs each time the view is put on the stage. */
    protected addListeners(): void {}

    protected removeListeners(): void {
      this.removeAutoListeners();
      for (const image of this.redDots.splice(0)) RedPointCtrl.instance.retireRedPoint(image);
    }

    /** Runs after `addListeners`. */
    onOpened(): void {}

    /** Runs after `removeListeners`. */
    protected onCloseed(): void {}

    setOpenParamInterface(param: unknown): void {
      this.setOpenParam(param);
    }

    protected setOpenParam(_param: unknown): void {}

    /**
     * Listens as long as the view is on the stage. From `initialize` it listens anew at every opening, for a closed
     * window is kept a while and may open again; from anywhere else until the view closes.
     */
    addAutoListener(
      target: EventDispatcher,
      type: string,
      caller: object,
      handler: Listener,
      args?: readonly unknown[] | null,
    ): void;
    addAutoListener<K extends GameEvent, B extends readonly unknown[]>(
      target: GameDispatcher,
      type: K,
      caller: object,
      handler: GameListener<K, B>,
      args: readonly [...B],
    ): void;
    addAutoListener<K extends GameEvent>(
      target: GameDispatcher,
      type: K,
      caller: object,
      handler: GameListener<K>,
    ): void;
    addAutoListener(
      target: AnyDispatcher,
      type: string,
      caller: object,
      handler: Listener,
      args: readonly unknown[] | null = null,
    ): void {
      this.whileOpen(() => {
        target.on(type, caller, handler, args);
        this.autoListeners.push({ target, type, caller, handler });
      });
    }

    removeAutoListeners(): void {
      for (const { target, type, caller, handler } of this.autoListeners.splice(0)) target.off(type, caller, handler);
    }

    /** Shows an image as long as one of the named red points is lit and the view is on the stage; ties like a listener. */
    addAutoRegisteRedPoint(image: Image, names: readonly RedPoint[]): void {
      this.whileOpen(() => {
        RedPointCtrl.instance.registeRedPoint(image, names);
        this.redDots.push(image);
      });
    }

    addAutoRegisteRedPointByFuncID(image: Image, funcId: number): void {
      this.addAutoRegisteRedPointByFuncIDs(image, [funcId]);
    }

    addAutoRegisteRedPointByFuncIDs(image: Image, funcIds: readonly number[]): void {
      const points = RedPointCtrl.instance;
      this.whileOpen(() =>
        this.addAutoRegisteRedPoint(
          image,
          funcIds.flatMap((id) => points.getPropertysByFuncID(id)),
        ),
      );
    }

    /** Hangs the day's gift of the window's function into the window, as long as it can be claimed. */
    checkShowViewCompnent(): void {
      const funcId = this.isWindow ? WindowConfig.instance.getFuncIDByPanelId(this.windowId) : 0;
      const row = funcId > 0 ? DataCfg.getCfgById("action_login_reward", funcId) : null;
      if (!row || row.isCommunity >= 1 || row.pos.length === 0) return;
      this.addAutoListener(GlobalData.dispatcher, "ON_ACTIVITY_DAILYREWARD", this, this.showDailyReward, [row]);
      void this.showDailyReward(row);
    }

    /** The window that the view is, or 0. */
    protected get windowId(): number {
      return 0;
    }

    /** Whether the view is the live instance of its window. */
    protected get isWindow(): boolean {
      return false;
    }

    regGuideSpr(id: number, sprite: Sprite | null): void {
      this.regGuideSprNew(id, sprite);
    }

    /** Makes a sprite the target of a guide while it is on the stage. */
    regGuideSprNew(id: number, spr: Sprite | null, tag = ""): void {
      if (!spr) return;
      const key = tag === "" ? `${id}` : `${id}_${tag}`;
      for (const [other, sprite] of this.guideTargets) {
        // A row that shows other data now is no longer the target that it was.
        const isMoved = sprite === spr && tag !== "" && other !== key && other.startsWith(`${id}_`);
        if (isMoved || (other === key && sprite !== spr)) this.forgetGuideTarget(other, sprite);
      }
      this.guideTargets.set(key, spr);
      spr.on("display", this, this.guideTargetShown, [spr]);
      spr.on("undisplay", this, this.guideTargetHidden, [spr]);
      if (spr.displayedInStage) GuideModel.instance.registeUINew(key, spr);
    }

    /** Registers every node of a subtree that the tutorial can point at. */
    findGuideComp(node: Node): void {
      const sprite = node as Sprite;
      if (sprite.guideCompId > 0) {
        const row = rowAbove(node);
        const tag = row?.getGuideTag();
        if (!row) this.regGuideSprNew(sprite.guideCompId, sprite);
        else if (tag) this.regGuideSprNew(sprite.guideCompId, sprite, tag);
      }
      for (let i = 0; i < node.numChildren; i++) {
        const child = node.getChildAt(i);
        if (child) this.findGuideComp(child);
      }
    }

    /** The effect clip of a key; another name replaces the clip that the key had. */
    addEffect(
      key: string,
      name: string,
      parentNode: Node | null = null,
      auto = true,
      loop = true,
      autoRemove = false,
    ): CustomClip {
      const old = this.effects.get(key);
      if (old && !old.destroyed && old.name === name) {
        if (parentNode) parentNode.addChild(old);
        else old.removeSelf();
        old.loop = loop;
        if (auto) old.play();
        return old;
      }
      this.removeEffect(key);
      const clip = CustomClip.createClip(name, parentNode, auto, loop);
      clip.autoRemove = autoRemove;
      this.effects.set(key, clip);
      return clip;
    }

    getEffect(key: string): CustomClip | null {
      return this.effects.get(key) ?? null;
    }

    removeEffect(key: string): void {
      this.effects.get(key)?.destroy();
      this.effects.delete(key);
    }

    /** Ends a node, anything that can be destroyed, or a list of them; answers null for the field that held it. */
    destroyElement(x: Destroyable | readonly Destroyable[] | null | undefined): null {
      if (!x) return null;
      if (isList(x)) {
        for (const element of x) this.destroyElement(element);
        return null;
      }
      if (x instanceof Node) x.removeSelf();
      x.destroy();
      return null;
    }

    protected override onDestroy(): void {
      this.removeAutoListeners();
      for (const [key, sprite] of this.guideTargets) this.forgetGuideTarget(key, sprite);
      for (const key of [...this.effects.keys()]) this.removeEffect(key);
      super.onDestroy();
    }

    private async showDailyReward(row: RowOf<"action_login_reward">): Promise<void> {
      const { CompActivityDailyReward } = await import("../dailyReward/CompActivityDailyReward");
      if (!this.displayedInStage) return;
      this.dailyReward ??= CompActivityDailyReward.create();
      this.dailyReward.setRewardCfg(row);
      this.addChild(this.dailyReward);
    }

    private whileOpen(tie: () => void): void {
      if (this.isMade) tie();
      else this.tiedWhenMade.push(tie);
    }

    private shown(): void {
      for (const tie of this.tiedWhenMade) this.runHook("initialize", tie);
      this.runHook("addListeners", this.addListeners);
      this.runHook("onOpened", this.openedOnStage);
    }

    private hidden(): void {
      this.runHook("removeListeners", this.removeListeners);
      this.runHook("onCloseed", this.onCloseed);
    }

    /** Dialogs are opened by the dialog manager instead. */
    protected openedOnStage(): void {
      this.onOpened();
    }

    /** A hook that throws must not keep the other hooks of the view from running. */
    private runHook(name: string, hook: () => void): void {
      try {
        hook.call(this);
      } catch (error) {
        GlobalData.recordError(`${this.constructor.name}.${name}`, error);
      }
    }

    /** One sprite may be the target of several guides. */
    private guideTargetShown(sprite: Sprite): void {
      for (const [key, target] of this.guideTargets) {
        if (target === sprite) GuideModel.instance.registeUINew(key, sprite);
      }
    }

    private guideTargetHidden(sprite: Sprite): void {
      for (const [key, target] of this.guideTargets) {
        if (target === sprite) GuideModel.instance.removeUINew(key, sprite);
      }
    }

    private forgetGuideTarget(key: string, sprite: Sprite): void {
      this.guideTargets.delete(key);
      GuideModel.instance.removeUINew(key, sprite);
      if ([...this.guideTargets.values()].includes(sprite)) return;
      sprite.off("display", this, this.guideTargetShown);
      sprite.off("undisplay", this, this.guideTargetHidden);
    }
  }
  return ViewParts as unknown as Make<ViewParts & InstanceType<B>> & Omit<B, "prototype">;
}

const isList = (x: Destroyable | readonly Destroyable[]): x is readonly Destroyable[] => Array.isArray(x);

interface Row {
  getGuideTag(): string;
}

function rowAbove(node: Node): Row | null {
  for (let at = node.parent; at; at = at.parent) if ("getGuideTag" in at) return at as unknown as Row;
  return null;
}
