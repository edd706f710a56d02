import { GlProgram } from "pixi.js";
import { ResourcePool } from "../assets/ResourcePool";
import { AppConfig } from "../platform/AppConfig";

/** The names of a shader's values by slot number. */
export type UniformMap = Readonly<Record<number, string>>;
/** The names of what each corner brings. */
export type AttributeMap = Readonly<Record<string, string>>;

interface Declared {
  readonly name: string;
  readonly attributes: AttributeMap;
  readonly uniforms: UniformMap;
}

export interface GameShader extends Declared {
  readonly vertex: string;
  readonly fragment: string;
  readonly program: GlProgram;
}

const FOLDER = "resources/shader/";

/** The game's own shaders: declared by the code that draws with them, ready once their texts are here. */
export class MaterialInitializer {
  private static step: "new" | "loading" | "ready" = "new";
  private static readonly declared = new Map<string, Declared>();
  private static readonly texts = new Map<string, string>();
  private static readonly sources = new Map<
    string,
    Declared & { readonly vertex: string; readonly fragment: string }
  >();
  private static readonly shaders = new Map<string, GameShader>();
  private static waiting: (() => void)[] = [];

  static declareShader(name: string, attributes: AttributeMap, uniforms: UniformMap): void {
    MaterialInitializer.declared.set(FOLDER + name, { name, attributes, uniforms });
    // Code that comes later than the texts finds them here.
    if (MaterialInitializer.step === "ready") MaterialInitializer.takeTexts();
  }

  /** Calls back when the shaders are ready. Formal builds get the texts with the start-up file. */
  static setup(callback: (() => void) | null): void {
    if (MaterialInitializer.step === "ready") {
      callback?.();
      return;
    }
    if (callback) MaterialInitializer.waiting.push(callback);
    if (MaterialInitializer.step === "loading") return;
    MaterialInitializer.step = "loading";
    if (!AppConfig.isRelease) MaterialInitializer.fetchTexts();
  }

  /** Takes the texts by their paths. */
  static loaded(texts: ReadonlyMap<string, string>): void {
    MaterialInitializer.step = "ready";
    for (const [path, text] of texts) MaterialInitializer.texts.set(path, text);
    MaterialInitializer.takeTexts();
    for (const callback of MaterialInitializer.waiting.splice(0)) {
      try {
        callback();
      } catch (error) {
        console.error("after the shaders:", error);
      }
    }
  }

  /** A shader that is ready to draw with. */
  static get(name: string): GameShader {
    const known = MaterialInitializer.shaders.get(name);
    if (known) return known;
    const source = MaterialInitializer.sources.get(name);
    if (!source) throw new Error(`the shader ${name} is not there`);
    const { vertex, fragment } = source;
    const made = { ...source, program: GlProgram.from({ vertex, fragment, name }) };
    MaterialInitializer.shaders.set(name, made);
    return made;
  }

  private static takeTexts(): void {
    for (const [path, shader] of MaterialInitializer.declared) {
      const vertex = MaterialInitializer.texts.get(`${path}.vert`);
      const fragment = MaterialInitializer.texts.get(`${path}.frag`);
      if (vertex && fragment) MaterialInitializer.sources.set(shader.name, { ...shader, vertex, fragment });
      else console.error("there is no text for the shader", shader.name);
    }
    MaterialInitializer.declared.clear();
  }

  private static fetchTexts(): void {
    const texts = new Map<string, string>();
    const paths = [...MaterialInitializer.declared.keys()].flatMap((path) => [`${path}.vert`, `${path}.frag`]);
    let left = paths.length;
    for (const path of paths) {
      ResourcePool.instance.load(path, (url, _, data) => {
        if (data) texts.set(url, new TextDecoder().decode(data).replaceAll("\r\n", "\n"));
        if (--left === 0) MaterialInitializer.loaded(texts);
      });
    }
  }
}
