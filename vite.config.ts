import { fileURLToPath } from "node:url";
import { defineConfig } from "vite";

const page = (name: string): string => fileURLToPath(new URL(name, import.meta.url));

export default defineConfig({
  appType: "mpa",
  publicDir: false,
  cacheDir: ".cache/vite",
  build: {
    target: "es2022",
    chunkSizeWarningLimit: 2000,
    rolldownOptions: {
      input: { main: page("index.html"), gallery: page("gallery.html") },
      // Checks and the console find views by the names of their classes.
      output: { keepNames: true },
    },
  },
});
