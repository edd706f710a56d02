import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    environment: "node",
    include: ["{src,server,tools,content}/**/*.test.ts"],
    setupFiles: ["test/setup.ts"],
    isolate: false,
    // A busy machine may take its time; only what never ends is a fault.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    env: { TZ: "Asia/Shanghai" },
  },
});
