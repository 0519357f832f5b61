/**
 * Texts about the bans that can lie on a hunter, each under the name of the feature that it
 * closes, and a list of bans that are over. It is plain data, and nothing here decides who is
 * banned. The texts are written as HTML, with character references and a tag in them, so escaping
 * them once more would show the codes to the reader.
 */
interface Ban {
  name: string;
  description: string;
  /**
   * Null where no reason is given, as for the stockade, so a reader has to allow for both.
   */
  ban_reason: string | null;
  is_permanent: boolean;
  /**
   * A date in words, as in "March 1, 2031", meant to be shown.
   */
  end_date: string;
}

/** Features from which the staff can keep a hunter, by their names in the setting "ban". */
export const BANS: Record<string, Ban> = {
  marketplace: {
    name: "Marketplace",
    description: "You can&#39;t buy or sell on the Marketplace.",
    ban_reason: "Selling one cheese <i>twice</i>",
    is_permanent: false,
    end_date: "March 1, 2031",
  },
  account: {
    name: "The whole kingdom",
    description: "You can&#39;t hunt.",
    ban_reason: "Trading with the other side",
    is_permanent: false,
    end_date: "June 1, 2031",
  },
  stockade: {
    name: "Daylight",
    description: "You stay in the King&#39;s Stockade.",
    ban_reason: null,
    is_permanent: true,
    end_date: "",
  },
  communication: {
    name: "Cork Board",
    description: "You can&#39;t write on anybody&#39;s cork board.",
    ban_reason: null,
    is_permanent: true,
    end_date: "",
  },
  treasuremaps: {
    name: "Treasure Maps",
    description: "You can&#39;t hunt for treasure with others.",
    ban_reason: "Drew a moustache on a map",
    is_permanent: false,
    end_date: "June 1, 2031",
  },
  teams: {
    name: "Teams",
    description: "You can&#39;t join a team or found one.",
    ban_reason: "Taught the whole team to yodel",
    is_permanent: false,
    end_date: "June 1, 2031",
  },
  tournaments: {
    name: "Tournaments",
    description: "You can&#39;t hunt against other teams.",
    ban_reason: null,
    is_permanent: true,
    end_date: "",
  },
};

/** Earlier bans of every hunter who is banned now. */
export const PAST_BANS = [
  {
    name: "Gifts",
    ban_reason: "Gifts that squeak",
    duration: "2 weeks",
    start_date: "April 1, 2021",
    end_date: "April 15, 2021",
  },
];
