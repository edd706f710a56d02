import { fileURLToPath } from "node:url";
import { defineConfig } from "vite";

const page = (name: string): string => fileURLToPath(new URL(name, import.meta.url));

export default defineConfig({
  appType: "mpa",
  publicDir: false,
  cacheDir: ".cache/vite",
  // Found late, they would make the page load again in the middle of the game.
  optimizeDeps: { include: ["fflate", "idb", "jpeg-js", "@msgpack/msgpack", "@tweenjs/tween.js", "pixi.js"] },
  build: {
    target: "es2022",
    chunkSizeWarningLimit: 2000,
    rolldownOptions: {
      input: { main: page("index.html"), gallery: page("gallery.html"), routine: page("src/routine/routine.ts") },
      // Checks and the console find views by the names of their classes.
      output: {
        keepNames: true,
        // The background worker is asked for by this name.
        entryFileNames: ({ name }) => (name === "routine" ? "_webres/routine.js" : "assets/[name]-[hash].js"),
      },
    },
  },
});
