/*
 * Pins down what the node tree promises: when display notices are sent and in which order, what
 * destroy ends, and how child order and the renderer's views stay in step. All tests use the one
 * shared stage, which is emptied before each of them. Painting and timers are driven by hand
 * through flushLater and advance, so no test waits for a real frame.
 */
import { GraphicsContext } from "pixi.js";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { Stage } from "../stage/Stage";
import { timer } from "../time/Timer";
import type { Node } from "./Node";
import { Sprite } from "./Sprite";

const stage = Stage.instance;
const named = (name: string, parent?: Node): Sprite => {
  const node = new Sprite();
  node.name = name;
  parent?.addChild(node);
  return node;
};
const names = (node: Node): string[] =>
  Array.from({ length: node.numChildren }, (_, i) => node.getChildAt(i)?.name ?? "");

beforeEach(() => stage.removeChildren());

describe("display notices", () => {
  it("reach children before their parent, only on change, also for views built before they are shown", () => {
    const heard: string[] = [];
    const parent = named("parent");
    // The node in between has no listener, yet the notices must pass through it: listening marks
    // every ancestor, and adding a marked node marks its new parents.
    const child = named("child", named("between", parent));
    for (const node of [parent, child]) {
      for (const type of ["display", "undisplay"]) node.on(type, null, () => heard.push(`${node.name} ${type}`));
    }
    stage.addChild(parent);
    parent.removeSelf();
    expect(heard).toEqual(["child display", "parent display", "child undisplay", "parent undisplay"]);
  });

  it("forgets nobody when one that hears of it goes to another place", () => {
    const parent = named("parent");
    const heard: string[] = [];
    for (const name of ["first", "second", "third"]) {
      const child = named(name, parent);
      child.on("display", null, () => heard.push(name));
      // Raising zOrder in the middle of the round turns the order into second, third, first. The
      // round then starts again from the front, and the first child, already told, isn't told
      // twice.
      if (name === "first") child.on("display", null, () => (child.zOrder = 1));
    }
    stage.addChild(parent);
    expect(heard).toEqual(["first", "second", "third"]);
  });

  it("say nothing to a node that listens when it already stands on the stage", () => {
    const node = named("node", stage);
    const display = vi.fn();
    const undisplay = vi.fn();
    // Listening only records that the node is on the stage and sends nothing. Without that record
    // the removal below would look like no change, and "undisplay" would stay unsent.
    node.on("display", null, display).on("undisplay", null, undisplay);
    expect([node.displayedInStage, display.mock.calls.length]).toEqual([true, 0]);
    stage.removeChild(node);
    expect(undisplay).toHaveBeenCalledOnce();
  });
});

describe("destroy", () => {
  it("calls the hook when the parent is gone and the children are still there", () => {
    const seen: unknown[] = [];
    class View extends Sprite {
      protected override onDestroy(): void {
        // Noted before the first child is destroyed, hence 2 children. The hook ends one of them
        // itself, and destroy must cope with the one that is left.
        seen.push(this.parent, this.destroyed, this.numChildren);
        this.getChildAt(0)?.destroy();
      }
    }
    const view = new View();
    stage.addChild(view);
    const [first, second] = [named("a", view), named("b", view)];
    const tick = vi.fn();
    timer.every(10, view, tick);
    view.destroy();
    // The second call must return at once, or the hook would add three more values to the list.
    view.destroy();
    timer.advance(50);
    expect(seen).toEqual([null, true, 2]);
    expect([first.destroyed, second.destroyed, tick.mock.calls.length]).toEqual([true, true, 0]);
  });

  it("leaves the children alive when asked to", () => {
    const parent = named("parent");
    const child = named("child", parent);
    parent.destroy(false);
    expect([child.destroyed, child.parent]).toEqual([false, null]);
  });

  it("lets late answers write to a node that has gone", () => {
    const node = named("late");
    node.destroy();
    // A destroyed node gets a fresh, empty view, so these writes land somewhere harmless.
    expect(() => {
      node.pos(1, 2).scale(2).size(3, 4);
      node.x = node.localToGlobal({ x: 1, y: 1 }).x;
      node.visible = false;
    }).not.toThrow();
  });
});

it("keeps children in the order of their zOrder, then of their coming", () => {
  const parent = named("parent");
  const [a, b] = [named("a", parent), named("b", parent)];
  a.zOrder = 5;
  named("c", parent);
  // Index 9 is cut to the end, then b steps back before a, whose zOrder is 5. The order goes from
  // b, c, a to c, b, a.
  parent.addChildAt(b, 9);
  expect(names(parent)).toEqual(["c", "b", "a"]);
  expect(parent._view.children).toEqual([0, 1, 2].map((i) => parent.getChildAt(i)?._view));
  expect([parent.removeChildAt(3), parent.removeChildAt(0)?.name, names(parent)]).toEqual([null, "c", ["b", "a"]]);
});

it("lets children overtake each other above what their parent draws, and the renderer hear of it", () => {
  const parent = named("parent", stage);
  parent.graphics.drawRect(0, 0, 9, 9, "#ffffff");
  // Paints the rectangle now, so the parent's own content takes view 0 and the children's views
  // start at 1.
  timer.flushLater();
  parent._drawApart();
  const [a, , c] = [named("a", parent), named("b", parent), named("c", parent)];
  const group = parent._view.renderGroup;
  for (const [node, zOrder, order, isNews] of [
    [a, 2, ["b", "c", "a"], true],
    [c, -1, ["c", "b", "a"], true],
    [c, -2, ["c", "b", "a"], false],
    [a, -3, ["a", "c", "b"], true],
  ] as const) {
    // Cleared before each step, so the flag shows that step alone. Moving c from -1 to -2
    // overtakes nobody and must leave it unset.
    group.structureDidChange = false;
    node.zOrder = zOrder;
    expect([names(parent), group.structureDidChange]).toEqual([order, isNews]);
    expect(parent._view.children.slice(1)).toEqual([0, 1, 2].map((i) => parent.getChildAt(i)?._view));
  }
});

it("leaves no shapes behind in the renderer when a drawing changes or ends", () => {
  const ended = vi.spyOn(GraphicsContext.prototype, "destroy");
  const node = named("drawing", stage);
  const counts: number[] = [];
  // The first painting has nothing to replace. The circle makes the whole list be painted anew and
  // ends the old drawing, and destroying the node ends the second: 0, 1, 2.
  for (const step of [
    () => node.graphics.drawRect(0, 0, 9, 9, "#ffffff"),
    () => node.graphics.drawCircle(5, 5, 5, "#ffffff"),
    () => node.destroy(),
  ]) {
    step();
    timer.flushLater();
    counts.push(ended.mock.calls.length);
  }
  expect(counts).toEqual([0, 1, 2]);
});
