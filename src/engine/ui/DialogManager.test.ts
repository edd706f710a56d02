/*
 * Checks how the dialog manager orders, closes and centres dialogs on the one shared stage. Each
 * test gets a new manager, opens dialogs through a helper and reads back either the names of the
 * manager's children or the lines that closing dialogs wrote. Taps go through the stage's
 * pointers, as a finger's would.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Sprite } from "../display/Sprite";
import { Stage } from "../stage/Stage";
import { Dialog } from "./Dialog";
import { DialogManager } from "./DialogManager";

const stage = Stage.instance;
let manager: DialogManager;
let closed: string[];

class Question extends Dialog {
  override onClosed(type?: string): void {
    closed.push(`${this.name} ${type}`);
  }
}

/** A dialog of 200 x 100 with a button in its left half. */
function open(name: string, modal = true, closeOther = false): Question {
  const dialog = Question.create();
  dialog.name = name;
  dialog.size(200, 100);
  const button = dialog.addChild(new Sprite());
  // One of the names that close a dialog; it comes back as the close type.
  button.name = "cancel";
  button.size(100, 100);
  button.mouseEnabled = true;
  manager.open(dialog, modal, closeOther);
  return dialog;
}

const order = (): string[] => Array.from({ length: manager.numChildren }, (_, i) => manager.getChildAt(i)?.name ?? "");
const tap = (x: number, y: number): void => {
  stage.pointers.down(x, y);
  stage.pointers.up(x, y);
};

beforeEach(() => {
  closed = [];
  manager = stage.addChild(new DialogManager());
  Dialog.manager = manager;
});

afterEach(() => {
  // The stage outlives each test, so the manager must take its resize listener off it.
  manager.destroy();
  Dialog.manager = null;
});

test("one mask lies right under the topmost modal dialog, however dialogs come and go", () => {
  open("a");
  const b = open("b");
  const c = open("c", false);
  // "c" isn't modal, so the mask stays under "b".
  expect(order()).toEqual(["a", "maskLayer", "b", "c"]);
  manager.close(b);
  expect(order()).toEqual(["maskLayer", "a", "c"]);
  c.destroy();
  open("d", true, true);
  expect(order()).toEqual(["maskLayer", "d"]);
  manager.dialogs[0]?.destroy();
  expect(order()).toEqual([]);
});

test("a named button and a tap beside it close the topmost dialog and say how", () => {
  open("a");
  const b = open("b");
  // (720 - 200) / 2 and (1280 - 100) / 2, for a stage of 720 x 1280.
  expect([b.x, b.y]).toEqual([260, 590]);
  tap(450, 640);
  expect(closed).toEqual([]);
  // The button covers x from 260 to 360: 270 hits it, while 450 above hit only the dialog. The tap
  // at (10, 10) lands on the mask.
  tap(270, 640);
  tap(10, 10);
  expect(closed).toEqual(["b cancel", "a side"]);
  const c = open("c");
  c.on("click", c, c.close);
  tap(450, 640);
  expect(closed.at(-1)).toBe("c undefined");
});

test("a dialog that fails at its end doesn't keep the others", () => {
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  open("a");
  open("b").onClosed = () => {
    throw new Error("in a dialog");
  };
  open("c");
  manager.closeAll();
  // "b" is missing because its throwing handler replaced the one that writes here.
  expect(closed).toEqual(["a undefined", "c undefined"]);
  expect(manager.numChildren).toBe(0);
  expect(error).toHaveBeenCalledOnce();
  error.mockRestore();
});
