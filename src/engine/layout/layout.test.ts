import { expect, it } from "vitest";
import "../ui/Box";
import { View } from "../ui/Box";
import { Component } from "../ui/Component";
import { layout } from "./layout";

class PartUI extends layout(View, { width: 100 }, [{ type: "Box", var: "inner", x: 3 }]) {}
class Part extends PartUI {
  protected override initialize(): void {
    this.inner.x += 1;
  }
}

class SampleUI extends layout(View, { width: 720, height: 1280 }, [
  {
    type: "Box",
    var: "panel",
    right: 20,
    centerY: 0,
    width: 200,
    height: 80,
    child: [{ type: Part, var: "part", y: 9 }],
  },
]) {}
class Sample extends SampleUI {
  /**
   * Seen as 5 only if field initialisers run before `initialize`.
   */
  private started = 5;
  readonly seen: number[] = [];
  protected override initialize(): void {
    super.initialize();
    this.seen.push(this.started, this.panel.x, this.panel.y, this.part.inner.x, this.part.y);
  }
}

it("builds typed fields before initialize runs, with places that follow the parent's size", () => {
  const view = Sample.create();
  // 720 - 20 - 200 = 500 and (1280 - 80) / 2 = 600; `inner.x` is 3 plus the 1 added by `Part`.
  expect(view.seen).toEqual([5, 500, 600, 4, 9]);
  view.size(600, 1000);
  expect([view.panel.x, view.panel.y]).toEqual([380, 460]);
  // @ts-expect-error a view is made with create()
  expect(new Sample()).toBeInstanceOf(Component);
  // @ts-expect-error a misspelt property does not compile
  layout(View, { widht: 1 }, []);
  // @ts-expect-error neither does a field that no node has
  expect(view.nothing).toBeUndefined();
});
