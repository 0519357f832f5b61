// biome-ignore lint/plugin: it fetches its own rows
import { type RequestOptions, sendRequest } from "#core/server/ServerRequest";
import { globals } from "#globals";
import { GiftModel } from "#models/GiftModel";
import { readGifts } from "#models/GiftRecords";

interface FetchOptions extends Omit<RequestOptions<unknown>, "success"> {
  success?: (gifts: GiftCollection) => void;
}

/** The gifts with the given identifiers; the single identifier "all" stands for today's gifts. */
export class GiftCollection {
  models: GiftModel[] = [];
  private idents: readonly string[] = [];

  setIdents(idents: readonly string[]): void {
    this.idents = idents;
  }

  fetch({ success, ...options }: FetchOptions = {}): void {
    sendRequest(`${globals.callbackurl}api/get/gift/${this.idents.join(",")}`, {
      ...options,
      success: rows => {
        this.models = readGifts(rows).map(gift => new GiftModel(gift));
        success?.(this);
      },
    });
  }
}
