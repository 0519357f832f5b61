import { mkdtempSync, rmSync } from "node:fs";
import { readFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { pathToFileURL } from "node:url";
import { build, type Connect, type Plugin } from "vite";

type Listener = typeof import("./listener");

const HERE = import.meta.dirname;
const OURS = /^\/(api\/|images\/(?!views\/)|profilepicture\.php)/;

/**
 * The practice server and its page, inside Vite's own server: `vite` serves the source with them,
 * `vite preview` a build. Neither is ever part of a build.
 */
export function practice(): Plugin {
  return {
    name: "practice",
    apply: "serve",
    config: () => ({ server: { watch: { ignored: [join(HERE, ".players/**")] } } }),

    configureServer(server) {
      // The server's modules are loaded anew with each request, so that a changed feature answers at once.
      const load = () => server.ssrLoadModule("/practice/listener.ts") as Promise<Listener>;
      server.middlewares.use(answer(load));
    },
    transformIndexHtml: () => [
      { tag: "script", attrs: { type: "module", src: "/practice/page.ts" }, injectTo: "head" },
    ],

    async configurePreviewServer(server) {
      const loading = buildListener();
      server.middlewares.use(answer(() => loading));
      const { root, build: options } = server.config;
      server.middlewares.use(addPage(resolve(root, options.outDir, "index.html")));
    },
  };
}

const answer =
  (load: () => Promise<Listener>): Connect.NextHandleFunction =>
  (request, response, next) => {
    if (!OURS.test(request.url ?? "")) next();
    else load().then(({ listener }) => listener(request, response), next);
  };

/** Adds the practice page's script to a built page on its way out. */
function addPage(file: string): Connect.NextHandleFunction {
  let script: Promise<string> | undefined;
  const readPage = async () =>
    (await readFile(file, "utf8")).replace(
      /<meta charset.*?>/,
      `$&<script src="practice.js"></script>`,
    );
  return (request, response, next) => {
    const send = (type: string, text: Promise<string>) =>
      text.then(body => response.writeHead(200, { "content-type": type }).end(body), next);
    const path = request.url?.split("?")[0];
    if (path === "/practice.js") send("text/javascript", (script ??= bundlePage()));
    else if (path === "/" || path === "/index.html") send("text/html", readPage());
    else next();
  };
}

/** Builds the practice server's modules, which a build of the game can't load. It takes a moment only. */
async function buildListener(): Promise<Listener> {
  const folder = mkdtempSync(join(tmpdir(), "practice-"));
  try {
    await build({
      configFile: false,
      root: join(HERE, ".."),
      logLevel: "warn",
      publicDir: false,
      define: { "import.meta.dirname": JSON.stringify(HERE) },
      ssr: { noExternal: true },
      build: {
        ssr: join(HERE, "listener.ts"),
        outDir: folder,
        emptyOutDir: true,
        rolldownOptions: { output: { codeSplitting: false, entryFileNames: "listener.mjs" } },
      },
    });
    return await import(pathToFileURL(join(folder, "listener.mjs")).href);
  } finally {
    rmSync(folder, { recursive: true });
  }
}

async function bundlePage(): Promise<string> {
  const result = await build({
    configFile: false,
    logLevel: "warn",
    publicDir: false,
    build: {
      write: false,
      rolldownOptions: { input: join(HERE, "page.ts"), output: { format: "iife" } },
    },
  });
  const [page] = "output" in result ? result.output : [];
  return page?.code ?? "";
}
