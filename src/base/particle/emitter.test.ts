/*
 * Checks the particle emitter from the outside: against the shipped effect and mesh descriptions,
 * and against small cases worked out by hand. Descriptions go through `readEmitter` into a new
 * emitter, whose defines, shader values, vertices or place are then compared with fixed numbers.
 * The slot numbers and the layout of a vertex are written out here, so changing either in the
 * particle code means changing these expectations too. Within a test the steps build on one
 * another, since the same emitter is changed again and again.
 */
import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { Sprite } from "../../engine/display/Sprite";
import { SceneNode } from "../../engine/scene/SceneNode";
import { newModule, type Vector4 } from "./modules";
import { ParticleMesh } from "./ParticleMesh";
import { precompiled } from "./particlePrograms";
import { readEmitter } from "./readEmitter";
import { SnowflakeParticle3D as Emitter } from "./SnowflakeParticle3D";
import { SnowflakeParticleMaterial } from "./SnowflakeParticleMaterial";
import { SnowflakeParticleUtils } from "./SnowflakeParticleUtils";

/**
 * Resolved from the place of this module, so the working directory doesn't matter. Whatever lies
 * in the folder is parsed as JSON, and a file of another kind makes the test fail.
 */
const content = (folder: string): [name: string, data: unknown][] => {
  const source = new URL(`../../../content/${folder}/`, import.meta.url);
  return readdirSync(source).map((name) => [name, JSON.parse(readFileSync(new URL(name, source), "utf8"))]);
};

test("every effect of the game finds its shaders compiled", () => {
  const missing = content("particles").flatMap(([name, data]) =>
    (data as { emitters: unknown[] }).emitters.flatMap((description) => {
      const emitter = new Emitter();
      const { renderMode, texture } = readEmitter(description, emitter);
      emitter.particleRender.renderMode = renderMode;
      const variant = [emitter.particleRender.defines, new SnowflakeParticleMaterial(texture || null)._defines];
      // Arrays become text with commas between their entries, so two pairs are equal when both
      // numbers are, in the same order: defines of the renderer first, then those of the material.
      // What isn't found is listed with the name of its effect.
      return precompiled.some((known) => `${known}` === `${variant}`) ? [] : [`${name} ${variant}`];
    }),
  );
  expect(missing).toEqual([]);
});

test("modules tell the shader what it needs, and take it back", () => {
  const { particleSystem: system, particleRender: render } = new Emitter();
  const velocity = newModule.velocityOverLifetime();
  Object.assign(velocity.velocity, { type: 2, constantMin: [1, 2, 3], constantMax: [4, 5, 6] });
  system.velocityOverLifetime = velocity;
  expect(render.defines).toBe(Emitter.SHADERDEFINE_VELOCITYOVERLIFETIMERANDOMCONSTANT);
  // Switched off but still there: the define goes, while `showVelocity` writes the values all the
  // same. Slots 13 and 17 hold the two constants and 21 the space, here 0.
  velocity.enbale = false;
  system.velocityOverLifetime = velocity;
  expect([render.defines, render.values.get(13), render.values.get(17), render.values.get(21)]).toEqual([
    0,
    new Float32Array([1, 2, 3]),
    new Float32Array([4, 5, 6]),
    0,
  ]);

  const color = newModule.colorOverLifetime();
  color.color.type = 1;
  color.color.gradient = SnowflakeParticleUtils._initParticleColor({
    alphas: [{ key: 0, value: 1 }],
    rgbs: [{ key: 0, value: [1, 0, 0] }],
  });
  system.colorOverLifetime = color;
  expect([render.defines, render.values.get(22)]).toEqual([Emitter.SHADERDEFINE_COLOROVERLIFETIME, expect.anything()]);
  // Without a module the slots stay cleared, unlike with one that is merely switched off.
  system.colorOverLifetime = null;
  expect([render.defines, render.values.get(22), render.values.get(23)]).toEqual([0, undefined, undefined]);

  const sheet = newModule.textureSheetAnimation();
  sheet.tiles = [4, 2];
  sheet.frame.type = 1;
  system.textureSheetAnimation = sheet;
  // One cell of 4 columns and 2 rows is 1/4 wide and 1/2 high.
  expect(render.values.get(49)).toEqual(new Float32Array([0.25, 0.5]));
});

test("particles start in their cell of the sheet, a mesh with its corners", () => {
  const { particleSystem: system, particleRender: render } = new Emitter();
  const sheet = newModule.textureSheetAnimation();
  Object.assign(sheet, { tiles: [4, 2] });
  // Counted from 0 along the rows, cell 6 of 4 columns is column 2 of row 1. It reaches from 2/4
  // to 3/4 across and from 1/2 to 1 down, which gives the four corners below.
  sheet.startFrame.constant = 6;
  system.textureSheetAnimation = sheet;
  system.maxParticles = 2;
  render.renderMode = 0;
  system.emit(0);
  const flat = system._geometry?.vertices ?? new Float32Array();
  // A flat particle has four corners, so a quarter of its floats belongs to each; the texture
  // coordinates are the third and fourth of them.
  const corner = (system._geometry?.particleFloats ?? 0) / 4;
  expect([0, 1, 2, 3].map((i) => [...flat.slice(i * corner + 2, i * corner + 4)])).toEqual([
    [0.5, 1],
    [0.75, 1],
    [0.75, 0.5],
    [0.5, 0.5],
  ]);
  render.renderMode = 4;
  // In mode 4 nothing can be emitted until there is a mesh.
  expect(system.emit(0)).toBe(false);
  const corners = new Float32Array([0, 0, 0, 1, 0, 0, 0, 1, 0]);
  render.mesh = new ParticleMesh(corners, new Uint16Array([0, 1, 2]), undefined, new Float32Array([0, 0, 1, 0, 0, 1]));
  system.emit(0);
  // The first vertex of the mesh: its position, four ones, and its texture coordinates 0, 0 moved
  // to the start of cell 6, at 0.5, 0.5.
  expect([...(system._geometry?.vertices.slice(0, 9) ?? [])]).toEqual([0, 0, 0, 1, 1, 1, 1, 0.5, 0.5]);
  expect(system._geometry?.lifetimeOf(0)).toBe(5);
  expect(() => {
    // The limit itself is refused when it is set, not at the next `emit`.
    system.maxParticles = 30_000;
  }).toThrow("too many");
});

test("an emitter stands in the world where its nodes and its effect put it", () => {
  // A plain sprite is no `SceneNode`, so `worldOf` stops at it and its 5000 must not show up in
  // any place below.
  const layer = new Sprite();
  layer.pos(5000, 5000);
  const role = layer.addChild(new SceneNode());
  role.pos(100, 50).scale(-2, 2);
  const emitter = role.addChild(new Emitter());
  emitter.transform.localPosition[0] = 10;
  emitter.transform.localPosition[1] = 5;
  emitter._findPlace();
  // The role stands at 100, -50 once y points upwards. Its scale turns the local 10, 5 into -20,
  // 10, and the sum is 80, -40.
  expect(emitter.transform.position.map(Math.round)).toEqual([80, -40, 0]);
  // In a mirror what flies up to the right flies up to the left.
  emitter.transform.setAngles([0, 0, 30]);
  emitter._findPlace();
  const [, , z, w] = emitter.transform.rotation;
  // z and w are the sine and cosine of half the angle, hence 360 instead of 180. The mirror turns
  // 30 degrees into -30.
  expect([emitter.transform.scale, (Math.atan2(z, w) * 360) / Math.PI]).toEqual([[-2, 2, 2], expect.closeTo(-30)]);
  role.scale(1).rotation = 90;
  emitter.transform.setAngles([-90, 0, 0]);
  emitter._findPlace();
  // A quarter turn clockwise takes 10, 5 to 5, -10, and with 100, -50 that makes 105, -60. The
  // emitter's own turn by -90 about x leaves its place alone, because `enter` applies it after the
  // shift.
  expect(emitter.transform.position.map(Math.round)).toEqual([105, -60, 0]);
});

test("an emitter changes its own material only, and reading its offset changes nothing", () => {
  const shared = new SnowflakeParticleMaterial();
  const [one, other] = [new Emitter(), new Emitter()];
  one.particleRender.sharedMaterials = [shared, null];
  one.cloneTo(other);
  expect(other.particleRender.sharedMaterials).toEqual([shared, null]);
  // The second entry is null, so the default material stands in.
  expect(one._createRenderElement(1).material).toBe(SnowflakeParticleMaterial.defaultMaterial);
  const offset: Vector4 = [1, 1, 0.5, 0];
  const node = { transform: { entity: { owner: one } } };
  // The node's entity decides whose material is read; `other` would count only if there were no
  // node.
  expect(SnowflakeParticleUtils._getParticleRenderSharedMaterialTilingOffset(node, other)).toEqual([0, 0, 0, 0]);
  expect(shared._defines).toBe(0);
  // Writing goes through `material` instead of `sharedMaterial`, which leaves `one` with a
  // material of its own and `shared` as it was for `other`.
  SnowflakeParticleUtils._setParticleRenderSharedMaterialTilingOffset(node, other, offset);
  expect(one.particleRender.sharedMaterial.tilingOffset).toEqual(offset);
  expect(one.particleRender.sharedMaterial._defines).toBe(SnowflakeParticleMaterial.SHADERDEFINE_TILINGOFFSET);
  expect([other.particleRender.sharedMaterial, shared._defines]).toEqual([shared, 0]);
  // A node without an entity gives null and doesn't fall back to the sprite.
  const nobody = { transform: { entity: null } };
  expect(SnowflakeParticleUtils._getParticleRenderSharedMaterialTilingOffset(nobody, one)).toBeNull();
});

test("every effect and mesh of the game can be read", () => {
  for (const [name, data] of content("particles")) {
    const { emitters } = data as { emitters: unknown[] };
    for (const emitter of emitters) expect(readEmitter(emitter, new Emitter()).renderMode, name).toBeLessThan(5);
  }
  // A single triangle already needs three vertices.
  for (const [name, data] of content("meshes")) expect(ParticleMesh.from(data).vertexCount, name).toBeGreaterThan(2);
});

test("a description says what is wrong with it", () => {
  // One key more than `MOST_KEYS` allows.
  const entries = Array.from({ length: 9 }, (_, key) => ({ key, value: 1 }));
  const wrong: [description: object, message: string][] = [
    [{ system: { startSpeedConstnat: 1 } }, "an emitter.system.startSpeedConstnat"],
    [{ system: { looping: 1 } }, "an emitter.system.looping"],
    [{ position: [1, 2] }, "an emitter.position is no list of 3 numbers"],
    [{ sizeOverLifetime: { size: { gradient: { sizes: entries } } } }, "9 keys"],
  ];
  // A string given to `toThrow` need only be part of the message, so the path to the wrong entry
  // is enough.
  for (const [description, message] of wrong) expect(() => readEmitter(description, new Emitter())).toThrow(message);
  const turn = { gradient: { angularVelocitys: [{ key: 0, value: 180 }] } };
  const emitter = new Emitter();
  readEmitter({ rotationOverLifetime: { angularVelocity: turn } }, emitter);
  // Index 1 is the value of the first key, 180 degrees read as radians; it is only close to pi
  // because curves hold 32-bit floats.
  expect(emitter.particleSystem.rotationOverLifetime?.angularVelocity.gradient[1]).toBeCloseTo(Math.PI);
});
