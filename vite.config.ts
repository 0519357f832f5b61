import icons from "unplugin-icons/vite";
import { defineConfig } from "vite";
import { practice } from "./practice/plugin.ts";

export default defineConfig({
  base: "./",
  plugins: [icons({ compiler: "raw" }), practice()],
  build: { target: "es2022" },
});
