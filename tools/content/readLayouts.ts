import { rolldown } from "rolldown";
import type { Layout } from "./collectPictures";

interface Found {
  readonly layouts: readonly Layout[];
  /** The files that the layouts come from. */
  readonly modules: readonly string[];
  /** Every layout could be read. */
  readonly complete: boolean;
}

const ALL = "all layouts";
const RECORD = "the record of layouts";

/** Reads the layouts in `files`, with nothing of the client but the values that they take from elsewhere. */
export async function readLayouts(files: readonly string[]): Promise<Found> {
  const imports = files
    .map((file) => JSON.stringify(file))
    .map((file) => `await read(${file}, () => import(${file}));`);
  const own = new Map([
    [ALL, `export { layouts } from "${RECORD}"; export const readAll = async (read) => { ${imports.join("\n")} };`],
    [
      RECORD,
      `export const layouts = [];
       export const layout = (_, props, child) => (layouts.push({ props, child }), class {});`,
    ],
  ]);
  const isLayout = new Set(files);
  const bundle = await rolldown({
    input: ALL,
    treeshake: { moduleSideEffects: false },
    plugins: [
      {
        name: "layouts",
        resolveId: (id) => (own.has(id) ? id : null),
        load: (id) => own.get(id) ?? null,
        transform: (code, id) => (isLayout.has(id) ? withoutClasses(code) : null),
      },
    ],
  });
  const { output } = await bundle.generate({ format: "esm", codeSplitting: false });
  await bundle.close();
  const { code, moduleIds } = output[0];
  // Node 20 has none, and the renderer asks for it as soon as it is loaded.
  Object.assign(globalThis, { navigator: globalThis.navigator ?? { userAgent: "node", maxTouchPoints: 0 } });
  const { layouts, readAll } = await import(`data:text/javascript;base64,${Buffer.from(code).toString("base64")}`);
  let complete = true;
  await readAll((file: string, load: () => Promise<unknown>) =>
    load().catch((error) => {
      complete = false;
      // Its stack would tell the whole bundle.
      console.error("layout", file, String(error));
    }),
  );
  // As they come back from a file.
  return {
    layouts: JSON.parse(JSON.stringify(layouts)),
    modules: moduleIds.filter((id) => /\.ts$/.test(id)),
    complete,
  };
}

/** The classes that a layout names would load the whole client: empty ones do, and `layout` only notes what it gets. */
const withoutClasses = (code: string): string =>
  code.replace(/^import \{([^}]*)\} from ("[^"]+");$/gm, (_, list: string, from: string) => {
    const names = list.split(",").flatMap((name) => name.trim() || []);
    const isClass = (name: string): boolean => /^[A-Z]\w*[a-z]/.test(name);
    const values = names.filter((name) => !isClass(name)).join(", ");
    const classes = names.filter(isClass).map((name) => `class ${name} {}`);
    const rest = values && `import { ${values} } from ${values === "layout" ? `"${RECORD}"` : from};`;
    return [...classes, rest].join(" ");
  });
