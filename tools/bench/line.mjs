import { execFileSync } from "node:child_process";
import { createHash, X509Certificate } from "node:crypto";
import { readFileSync } from "node:fs";
import net from "node:net";
import { join } from "node:path";

/** Milliseconds from the phone to the server. */
export const WAY = 30;

/**
 * Makes a certificate for this run. With `fingerprint` the browser trusts it, and keeps files as it does for
 * any other page.
 */
export function makeCertificate(folder) {
  const files = { key: join(folder, "key.pem"), cert: join(folder, "cert.pem") };
  const options =
    "-x509 -newkey rsa:2048 -nodes -days 2 -subj /CN=localhost -addext subjectAltName=DNS:localhost";
  execFileSync(
    "openssl",
    ["req", ...options.split(" "), "-keyout", files.key, "-out", files.cert],
    { stdio: "ignore" },
  );
  const [key, cert] = Object.values(files).map(file => readFileSync(file));
  const publicKey = new X509Certificate(cert).publicKey.export({ type: "spki", format: "der" });
  return { key, cert, fingerprint: createHash("sha256").update(publicKey).digest("base64") };
}

/** Opens another port of the same server, as far away as from a phone. Returns a function that closes it. */
export async function openLine(serverPort) {
  const carry = (from, to) => {
    from.on("data", chunk => setTimeout(() => to.write(chunk), WAY));
    from.on("close", () => setTimeout(() => to.destroy(), WAY));
    from.on("error", () => {});
  };
  const line = net.createServer({ noDelay: true }, phone => {
    const server = net.connect({ port: serverPort, host: "127.0.0.1", noDelay: true });
    carry(phone, server);
    carry(server, phone);
  });
  await new Promise(resolve => line.listen(0, "127.0.0.1", resolve));
  return { port: line.address().port, close: () => line.close() };
}
