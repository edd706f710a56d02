/*
 * Puts two windows on the shared stage and checks what the handle reports as seen while the upper
 * one's picture is small, fills the screen, or is gone.
 */
import { TextureSource } from "pixi.js";
import { afterEach, expect, test } from "vitest";
import { Bitmap } from "../engine/resource/Bitmap";
import { Texture } from "../engine/resource/Texture";
import { Stage } from "../engine/stage/Stage";
import { Text } from "../engine/text/Text";
import { Box } from "../engine/ui/Box";
import { Image } from "../engine/ui/Image";
import { handle } from "./handle";

const stage = Stage.instance;

class Window extends Box {
  readonly ground = this.addChild(new Image());
  readonly title = this.addChild(Object.assign(new Text(), { text: "窗口" }));
}

afterEach(() => stage.removeChildren());

test("what lies below a window that fills the screen is not seen", () => {
  const below = stage.addChild(Window.create());
  const above = stage.addChild(Window.create());
  below.title.text = "下面";
  above.ground.source = new Texture(new Bitmap(new TextureSource({ width: 8, height: 8 })));
  // Both titles stand at the same spot, so the sort keeps drawing order; without a "#" the last
  // Window, above, is measured.
  expect([handle.texts(), handle.rect("Window.title")?.width]).toEqual([["下面", "窗口"], above.title.width]);
  // With a source, full alpha and the stage's size, the picture now makes seen() drop the window
  // below.
  above.ground.size(stage.width, stage.height);
  expect([handle.texts(), handle.textRect("下面")]).toEqual([["窗口"], null]);
  above.removeSelf();
  expect(handle.texts()).toEqual(["下面"]);
});
