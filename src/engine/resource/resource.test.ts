/*
 * Checks how pictures on the GPU are counted, released and ended, and how textures are cut from
 * them. The bitmaps wrap pixi sources that have a size but no pixel data, so no renderer is
 * needed. Textures raise the count of their bitmap when they are built and lower it in destroy,
 * and most checks follow that count.
 */
import { Sprite as DrawnSprite, TextureSource } from "pixi.js";
import { expect, test, vi } from "vitest";
import { Bitmap } from "./Bitmap";
import { Resource } from "./Resource";
import { Texture } from "./Texture";

const bitmap = (): Bitmap => new Bitmap(new TextureSource({ width: 64, height: 32 }));

test("a resource is freed by force even when it is locked or free already, and ends only once", () => {
  expect([Resource.getResourceSize(512, 256), Resource.getResourceSize(0, 100)]).toEqual([524288, 0]);
  const picture = bitmap();
  const released = vi.fn();
  picture.on("released", null, released);
  picture.lock = true;
  // The lock stops only the unforced call. Both forced ones go through and each sends its event,
  // though the second finds nothing left to free.
  expect([picture.releaseResource(false), picture.releaseResource(), picture.releaseResource()]).toEqual([
    false,
    true,
    true,
  ]);
  picture.lock = false;
  expect([picture.releaseResource(false), released.mock.calls.length]).toEqual([false, 2]);
  picture.destroy();
  picture.destroy();
  expect([released.mock.calls.length, picture.destroyed]).toEqual([3, true]);
});

test("a bitmap ends with its last texture, or with the first that is destroyed by force", () => {
  const page = bitmap();
  const [a, b] = [new Texture(page), new Texture(page)];
  a.destroy();
  // The second call finds no bitmap any more and must not lower the count again, or b would lose
  // its picture.
  a.destroy();
  expect([page.referenceCount, page.destroyed, b.loaded]).toEqual([1, false, true]);
  b.destroy();
  expect(page.destroyed).toBe(true);

  const other = bitmap();
  const frames = [new Texture(other), new Texture(other)];
  // The first forced call ends the page and sets its count to 0, at which the second returns
  // early.
  for (const frame of frames) frame.destroy(true);
  expect([other.destroyed, other.referenceCount, frames.map(({ loaded }) => loaded)]).toEqual([
    true,
    0,
    [false, false],
  ]);
});

test("what still shows a picture that ended can be drawn", () => {
  const page = bitmap();
  // Taken before the end, since afterwards _drawn would answer the empty texture and not the
  // source under test.
  const shown = new DrawnSprite(new Texture(page)._drawn);
  page.dispose();
  const { source } = shown.texture;
  expect([source.destroyed, source.style === null, source.pixelWidth, source.resource]).toEqual([
    false,
    false,
    1,
    null,
  ]);
});

test("pieces are cut in the untrimmed pixels of their source, down to what is visible", () => {
  const page = bitmap();
  page.scale = 0.5;
  const source = new Texture(page, {
    x: 8,
    y: 0,
    width: 10,
    height: 5,
    offsetX: 4,
    offsetY: 6,
    sourceWidth: 30,
    sourceHeight: 20,
  });
  expect([source.width, source.height]).toEqual([20, 10]);
  // The visible part spans 4 to 24 across and 6 to 16 down. The cut keeps 4 to 12 and 6 to 10,
  // which is 8 by 4 in the layout and 4 by 2 in pixels at scale 0.5.
  const piece = Texture.cut(source, 0, 0, 12, 10);
  expect(piece).toMatchObject({ x: 8, y: 0, pixelWidth: 4, pixelHeight: 2, offsetX: 4, offsetY: 6 });
  expect(piece).toMatchObject({ width: 8, height: 4, sourceWidth: 12, sourceHeight: 10 });
  // This piece ends at 4, just where the visible part begins, so nothing is left of it.
  expect(Texture.cut(source, 0, 0, 4, 20)).toBeNull();
  page.dispose();
  expect(Texture.cut(source, 0, 0, 12, 10)).toBeNull();
});
