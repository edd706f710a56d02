/*
 * Puts table effects, a world picture, an unpacked DDS texture and two meshes side by side on one
 * stage. The default function first opens the files, loads the config tables and waits for the
 * materials; what follows depends on these. The DDS file is built in memory by ddsPicture and the
 * corners of both meshes come from square, so these parts need no files of their own.
 */
import { BufferImageSource } from "pixi.js";
import { DDSParser } from "../../base/assets/DDSParser";
import { ResourcePool } from "../../base/assets/ResourcePool";
import { CommonConfig } from "../../base/CommonConfig";
import { configStore } from "../../base/config/ConfigStore";
import { AvatarMaterial, AvatarSkinnedMaterial } from "../../base/materials/avatarMaterials";
import { GeometryMesh, SharedBuffer, SkinnedGeometryMesh } from "../../base/materials/GeometryMesh";
import { Image3D } from "../../base/materials/Image3D";
import { MaterialInitializer } from "../../base/materials/MaterialInitializer";
import { MeshSprite } from "../../base/materials/MeshSprite";
import { PlatParams } from "../../base/platform/PlatParams";
import type { Sprite } from "../../engine/display/Sprite";
import { Bitmap } from "../../engine/resource/Bitmap";
import { Texture } from "../../engine/resource/Texture";
import { SceneQuad } from "../../engine/scene/SceneQuad";
import { timer } from "../../engine/time/Timer";
import { ParticlePool2D } from "../../modules/effect2d/ParticlePool2D";
import { openFiles } from "../openFiles";

const load = (url: string): Promise<ArrayBuffer> =>
  new Promise((ready, failed) =>
    ResourcePool.instance.load(url, (_, __, data) => (data ? ready(data) : failed(new Error(url)))),
  );

/** A block of four pixels by four: red, blue and two colours between them. */
const BLOCK = [0x00, 0xf8, 0x1f, 0x00, 0b11100100, 0b10010011, 0b01001110, 0b00111001];

/**
 * Builds a DDS file of 32 by 32 pixels, has the parser unpack it and wraps the result as a
 * texture. The picture is 8 by 8 blocks of 8 bytes each: 128 + 64 * 8 = 640 bytes.
 */
function ddsPicture(): Texture {
  const file = new Uint8Array(128 + 64 * BLOCK.length);
  const view = new DataView(file.buffer);
  const header = [
    [0, 0x20534444],
    [4, 124],
    [8, 0x81007],
    [12, 32],
    [16, 32],
    [80, 4],
    [84, 0x31545844],
  ] as const;
  // DDS numbers are little-endian, hence the true.
  for (const [at, value] of header) view.setUint32(at, value, true);
  // The blocks start behind the 4 bytes of the magic number and the 124 of the header; the second
  // one stands at 136.
  for (let i = 0; i < 64; i++) file.set(BLOCK, 128 + i * BLOCK.length);
  const parser = new DDSParser();
  parser.reset(file.buffer);
  // The result can be read only after reset and parsing, in this order.
  parser.proceedParsing();
  const resource = parser.result;
  // The format asks for four bytes per pixel, so the result has to hold 32 * 32 * 4 = 4096 bytes.
  return new Texture(new Bitmap(new BufferImageSource({ resource, width: 32, height: 32, format: "rgba8unorm" })));
}

/**
 * Four corners in one flat list, each with position, texture coordinates and the extra values. The
 * third corner of square(160) is 160, 160, 1, 1.
 */
const square = (size: number, more: readonly number[] = []): number[] =>
  [
    [0, 0],
    [1, 0],
    [1, 1],
    [0, 1],
  ].flatMap(([x = 0, y = 0]) => [x * size, y * size, x, y, ...more]);

/** What no window shows by itself: effects of the table, pictures and meshes of the world, unpacked pictures. */
export default async function effects(stage: Sprite): Promise<void> {
  CommonConfig.viewWidth = stage.width;
  CommonConfig.viewHeight = stage.height;
  PlatParams.cdn = "/cdn/;/cdn/;/bak/";
  openFiles();
  // The four files load side by side, and each bundle is taken in as soon as it arrives.
  await Promise.all(
    ["k", "o", "p", "z"].map(async (last) => configStore.loadBundle(await load(`datas/configBytes${last}.obj`))),
  );
  await new Promise<void>((ready) => MaterialInitializer.setup(ready));

  const pool = ParticlePool2D.instance;
  const show = (id: number, x: number, y: number): void => {
    const effect = pool.loadParticleByID(id, true);
    // An id for which the pool gives nothing is passed over.
    if (effect) stage.addChild(effect).pos(x, y);
  };
  show(3, 180, 300);
  show(10, 540, 300);
  // Shown again and again, every 1500 by the timer.
  timer.every(1500, effects, () => show(2, 360, 300));

  const picture = stage.addChild(new Image3D());
  picture.sWidth = picture.sHeight = 160;
  picture.pos(180, 500);
  picture.imgUrl = "resources/icon/item/90140001.png";

  const dds = stage.addChild(new SceneQuad());
  dds.setTexture(ddsPicture(), 160, 160);
  dds.pos(540, 500);

  // Two triangles, 0 1 2 and 0 2 3, make the square; both meshes share these indices.
  const indices = new SharedBuffer(new Uint16Array([0, 1, 2, 0, 2, 3]), 6);
  const material = new AvatarMaterial();
  material.diffuseTexture = ddsPicture();
  // Red and blue change places.
  material.colorMatrix = new Float32Array([0, 0, 1, 0, 0, 1, 0, 0, 1, 0, 0, 0, 0, 0, 0, 1]);
  const plain = new GeometryMesh(new SharedBuffer(new Float32Array(square(160)), 4), indices);
  stage.addChild(new MeshSprite(plain, material)).pos(100, 640);

  // Each corner carries eight extra values here, so it takes 12 numbers instead of 4 and the whole
  // square 48.
  const skinned = new SkinnedGeometryMesh(
    new SharedBuffer(new Float32Array(square(160, [0, 1, 0, 0, 0.5, 0.5, 0, 0])), 4),
    indices,
    2,
  );
  const bones = new AvatarSkinnedMaterial();
  bones.diffuseTexture = ddsPicture();
  stage.addChild(new MeshSprite(skinned, bones)).pos(460, 640);
  timer.after(500, effects, () => show(11, 0, 0));
}
