/*
 * Builds variants of one particle shader that differ only in the #define lines put into their
 * source. The bits of two numbers are matched against static constants of SnowflakeParticle3D and
 * SnowflakeParticleMaterial, and the names found become the defines. A finished program stays in a
 * map under its pair of numbers, so what precompile builds ahead of time is what later requests
 * for the same pair get.
 */
import { GlProgram, Shader } from "pixi.js";
import { Stage } from "../../engine/stage/Stage";
import { MaterialInitializer } from "../materials/MaterialInitializer";
import { slotNames } from "./ShaderValues";
import { SnowflakeParticle3D } from "./SnowflakeParticle3D";
import { SnowflakeParticleMaterial } from "./SnowflakeParticleMaterial";

const NAME = "custom_particle_shader";
const PREFIX = "SHADERDEFINE_";

MaterialInitializer.declareShader(NAME, {}, slotNames);

/** What the game's effects draw with: the defines of the emitter, then those of its material. */
export const precompiled: readonly (readonly [sprite: number, material: number])[] = [
  [69214344, 14],
  [69206152, 14],
  [2097288, 14],
  [36208768, 14],
  [136, 14],
  [33554560, 14],
  [33554432, 46],
  [75501704, 14],
  [35815552, 6],
  [69206160, 14],
  [35651712, 14],
  [35651712, 6],
  [35815552, 14],
  [33718400, 14],
  [67285128, 14],
  [67276936, 14],
  [35815552, 30],
  [33554432, 14],
  [69210256, 14],
  [69218448, 6],
  [69214344, 6],
  [69771400, 14],
  [33718400, 6],
  [35815552, 22],
  [69771400, 2],
  [69206152, 2],
  [67109008, 2],
  [2097312, 2],
  [103350272, 0],
  [69206032, 2],
  [2097288, 2],
];

const programs = new Map<string, GlProgram>();

/** The variant of the particle shader for what an emitter and its material bring. */
export function particleProgram(sprite: number, material: number): GlProgram {
  // The space keeps pairs apart: without it 13 and 614 would give the same key as 136 and 14.
  const key = `${sprite} ${material}`;
  const known = programs.get(key);
  if (known) return known;
  const { vertex, fragment } = MaterialInitializer.get(NAME);
  const names = [...namesOf(SnowflakeParticle3D, sprite), ...namesOf(SnowflakeParticleMaterial, material)];
  const defines = names.map((name) => `#define ${name}\n`).join("");
  // GLSL wants #version first, so the defines go right behind that line; a source that doesn't
  // open with it stays as it is.
  const variant = (text: string): string => text.replace(/^#version.*\n/, (version) => version + defines);
  const made = GlProgram.from({ vertex: variant(vertex), fragment: variant(fragment), name: NAME });
  programs.set(key, made);
  return made;
}

/** Compiles what the effects use before the first of them plays. */
export function precompile(): void {
  const renderer = Stage.instance._renderer;
  if (!renderer) return;
  for (const defines of precompiled) renderer.shader.bind(new Shader({ glProgram: particleProgram(...defines) }), true);
}

/**
 * A constant counts when it shares a bit with the number: 136 is 128 + 8, so constants holding 8
 * or 128 give their names.
 */
const namesOf = (owner: object, defines: number): string[] =>
  Object.entries(owner)
    .filter(([name, bit]) => name.startsWith(PREFIX) && defines & Number(bit))
    .map(([name]) => name.slice(PREFIX.length));
