import { fileURLToPath } from "node:url";
import { build, defineConfig, type Plugin } from "vite";
import { limitDownloads } from "./tools/firstDownload.ts";

const file = (name: string): string => fileURLToPath(new URL(name, import.meta.url));

export default defineConfig({
  appType: "mpa",
  publicDir: false,
  cacheDir: ".cache/vite",
  plugins: [
    backgroundWorker("_webres/routine.js"),
    // What the player waits for before the login screen, and before the game behind it.
    limitDownloads([
      { name: "login page", entry: "index.html", most: 200 },
      { name: "world", entry: "src/boot/game.ts", after: "index.html", most: 220 },
      { name: "features", entry: "src/boot/features.ts", after: "src/boot/game.ts", most: 280 },
    ]),
  ],
  // Found late, they would make the page load again in the middle of the game.
  optimizeDeps: { include: ["fflate", "idb", "jpeg-js", "@msgpack/msgpack", "@tweenjs/tween.js", "pixi.js"] },
  // Thousands of drawn pictures come and go in there.
  server: { watch: { ignored: ["**/.cache/**", "**/dist/**"] } },
  build: {
    target: "es2022",
    chunkSizeWarningLimit: 2000,
    rolldownOptions: {
      input: { main: file("index.html"), h5: file("h5.html"), gallery: file("gallery.html") },
      // Checks and the console find views by the names of their classes.
      output: { keepNames: true },
    },
  },
});

/** The client asks for its background worker by a fixed name, and gets one classic script without imports. */
function backgroundWorker(fileName: string): Plugin {
  const lib = { entry: file("src/routine/routine.ts"), formats: ["iife" as const], name: "routine" };
  const bundle = async (): Promise<string> => {
    const made = await build({ configFile: false, logLevel: "error", build: { target: "es2022", write: false, lib } });
    const [script] = Array.isArray(made) ? made.flatMap(({ output }) => output) : [];
    if (script?.type !== "chunk") throw new Error("the background worker has no script");
    return script.code;
  };
  return {
    name: "background-worker",
    async generateBundle() {
      this.emitFile({ type: "asset", fileName, source: await bundle() });
    },
    configureServer({ middlewares }) {
      middlewares.use(`/${fileName}`, (_, response, next) => {
        bundle().then((script) => response.setHeader("Content-Type", "text/javascript").end(script), next);
      });
    },
  };
}
