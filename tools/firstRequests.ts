import { createHash } from "node:crypto";
import { join } from "node:path";
import { build, type Plugin } from "vite";

const ROOT = join(import.meta.dirname, "..");

/**
 * Puts `src/start/firstRequests.ts` into the head of the game's built page. It starts the game, whose script
 * only loads there.
 */
export function firstRequests(): Plugin {
  return {
    name: "first-requests",
    apply: "build",
    transformIndexHtml: {
      order: "post",
      async handler(html, { path, bundle = {} }) {
        // Other pages, such as those of the bench, start without it.
        if (path !== "/index.html") return html;
        const worker = Object.keys(bundle).find(file => file.includes("/postWorker-"));
        const [tag, game] =
          html.match(/<script type="module" crossorigin src="(.+?)"><\/script>/) ?? [];
        if (!worker || !tag || !game)
          throw new Error("The build lacks a script that its page starts");
        const script = await bundleScript({ WORKER: `./${worker}`, GAME: game });
        const hash = createHash("sha256").update(script).digest("base64");
        return (
          html
            .replace(
              tag,
              // Compiles the game's script while it comes. iOS 16 knows only the second link, which merely fetches it.
              `<link rel="modulepreload" crossorigin href="${game}">
    <link rel="preload" as="script" crossorigin href="${game}">`,
            )
            // The script stands before the styles, for which it would wait.
            .replace(
              /script-src 'self'(.*)/,
              (_, rest) =>
                `script-src 'self' 'sha256-${hash}'${rest}\n    <script>${script}</script>`,
            )
        );
      },
    },
  };
}

async function bundleScript(names: Record<string, string>): Promise<string> {
  const define = Object.fromEntries(
    Object.entries(names).map(([name, address]) => [name, JSON.stringify(address)]),
  );
  const result = await build({
    root: ROOT,
    configFile: false,
    logLevel: "warn",
    publicDir: false,
    define,
    build: {
      write: false,
      target: "es2022",
      rolldownOptions: { input: "src/start/firstRequests.ts", output: { format: "iife" } },
    },
  });
  const [script] = "output" in result ? result.output : [];
  return script?.code.trim() ?? "";
}
