import type { Sprite } from "../../engine/display/Sprite";
import { Easing, Tween, type TweenGroup, tweens } from "../../engine/time/Tween";
import type { Component } from "../../engine/ui/Component";

type Callback = () => void;

const QUICK_MS = 150;
const ITEM_MS = 200;
const ITEM_WAY = 40;
const OUT_WAY = 10;
const ease = Easing.Circular.Out;
const IDENTITY = [1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0];
/** How much of the red input reaches red, green and blue. */
const FLARE = [0, 5, 10];

/** The animations that all views share. Each sets its start values at once and answers the running tween. */
export class TweenUtil {
  /** Panels on their way out, with the place that they came from. */
  private static readonly leaving = new WeakMap<Sprite, { tween: Tween; y: number }>();

  static PlayPanelIn(node: Sprite, callback?: Callback, group: TweenGroup = tweens): Tween {
    node.alpha = 0;
    node.scale(0.95);
    return start(new Tween(node, group).to({ scaleX: 1, scaleY: 1, alpha: 1 }, QUICK_MS), callback);
  }

  /** Lifts and fades a panel; once it is gone it stands where it stood. */
  static PlayPanelOut(node: Sprite, callback?: Callback, group: TweenGroup = tweens): Tween {
    TweenUtil.stopPanelOut(node);
    const { y } = node;
    node.alpha = 1;
    node.scale(1);
    const tween = start(new Tween(node, group).to({ y: y - OUT_WAY, alpha: 0 }, QUICK_MS), () => {
      TweenUtil.leaving.delete(node);
      callback?.();
      if (!node.destroyed) node.y = y;
    });
    TweenUtil.leaving.set(node, { tween, y });
    return tween;
  }

  /** Puts a panel that is leaving back to how it was; false when it was not leaving. */
  static stopPanelOut(node: Sprite): boolean {
    const leaving = TweenUtil.leaving.get(node);
    if (!leaving) return false;
    TweenUtil.leaving.delete(node);
    leaving.tween.stop();
    node.y = leaving.y;
    node.alpha = 1;
    node.scale(1);
    return true;
  }

  static PlayItemIn(node: Sprite, delay = 0, scrollDir = 1, callback?: Callback, group: TweenGroup = tweens): Tween {
    const axis = scrollDir === 1 ? "y" : "x";
    const end = node[axis];
    node.alpha = 0;
    node[axis] = end + ITEM_WAY;
    return start(new Tween(node, group).to({ [axis]: end, alpha: 1 }, ITEM_MS).delay(delay), callback);
  }

  static PlayPanelExpand(node: Sprite, callback?: Callback, group: TweenGroup = tweens): Tween {
    node.alpha = 0;
    node.scaleX = 0;
    return start(new Tween(node, group).to({ scaleX: 1, alpha: 1 }, QUICK_MS), callback);
  }

  /** Flares a node towards white and back. */
  static PlayBright(node: Component, callback?: Callback, group: TweenGroup = tweens): Tween {
    const flare = { weight: 1, rest: 0 };
    const show = (): void => {
      const matrix = [...IDENTITY];
      for (const [i, place] of FLARE.entries()) matrix[place] = i === 0 ? flare.weight : flare.rest;
      if (!node.destroyed) node.colorMatrix = matrix;
    };
    show();
    const tween = new Tween(flare, group).to({ weight: 15, rest: 15 }, QUICK_MS).yoyo(true).repeat(1).onUpdate(show);
    return start(tween, callback);
  }
}

function start<T extends object>(tween: Tween<T>, callback: Callback | undefined): Tween {
  tween.easing(ease);
  if (callback) tween.onComplete(callback);
  return tween.start();
}
