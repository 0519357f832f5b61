import { createHash } from "node:crypto";
import { join } from "node:path";
import { build, type Plugin } from "vite";

const ROOT = join(import.meta.dirname, "..");

/** Puts `src/start/firstRequests.ts` into the head of the built page, and lets its worker load at once. */
export function firstRequests(): Plugin {
  return {
    name: "first-requests",
    apply: "build",
    transformIndexHtml: {
      order: "post",
      async handler(html, { bundle = {} }) {
        const worker = Object.keys(bundle).find(file => file.includes("/postWorker-"));
        if (!worker) throw new Error("The build has no worker that sends requests");
        const script = await bundleScript(`./${worker}`);
        const hash = createHash("sha256").update(script).digest("base64");
        const policy = /script-src 'self'(.*)/;
        // Before the styles, for which a script would wait.
        return html.replace(
          policy,
          (_, rest) =>
            `script-src 'self' 'sha256-${hash}'${rest}
    <script>${script}</script>
    <link rel="modulepreload" href="./${worker}">`,
        );
      },
    },
  };
}

async function bundleScript(worker: string): Promise<string> {
  const result = await build({
    root: ROOT,
    configFile: false,
    logLevel: "warn",
    publicDir: false,
    define: { WORKER: JSON.stringify(worker) },
    build: {
      write: false,
      target: "es2022",
      rolldownOptions: { input: "src/start/firstRequests.ts", output: { format: "iife" } },
    },
  });
  const [script] = "output" in result ? result.output : [];
  return script?.code.trim() ?? "";
}
