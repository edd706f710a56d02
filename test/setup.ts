import "../src/engine/platform/node";
