import { feature } from "../feature";

const byJuniper = { poster_name: "Juniper Marsh", poster_snuid: "wx_juniper" };
const byOtto = { poster_name: "Otto Brandt", poster_snuid: "wx_otto" };

/** What the King's criers have to say, newest first. "ptc" marks a note on changes to the game. */
const NEWS = [
  {
    id: 5,
    category: "news",
    title: "The Bakers&#39; Guild wants its rolling pins back",
    subtitle: "Nine are missing, one is dented",
    description: "Whoever hunts at the Windmill this week may find one in the flour.",
    body: "<p>The Guild asks <b>every</b> hunter to look twice before using one as a base.</p>",
    date: "This week",
    banner_visible: true,
    banner_image_url: "/images/environments/windmill.svg",
    banner_color: "#d9a441",
    ...byJuniper,
  },
  {
    id: 4,
    category: "ptc",
    title: "Quieter horns",
    subtitle: "",
    description: "The horn no longer wakes the cows.",
    body: "<ul><li>The horn no longer wakes the cows.</li><li>The cows say thank you.</li></ul>",
    date: "Last week",
    banner_visible: false,
    banner_image_url: "",
    banner_color: "#6f8f2f",
    ...byOtto,
  },
  {
    id: 3,
    category: "news",
    title: "Ship sighted off the Harbour",
    subtitle: "It sits rather low in the water",
    description: "Bring a hydro trap and a dry pair of socks.",
    body: "<p>The crew claims to carry <i>nothing of value</i>. All six of them said so at once.</p>",
    date: "Two weeks ago",
    banner_visible: true,
    banner_image_url: "/images/environments/harbour.svg",
    banner_color: "#4d86b0",
    ...byOtto,
  },
];

declare module "../player" {
  interface Player {
    /** The newest post he has seen. */
    last_read_news_id: number;
  }
}

export const news = feature({
  first: () => ({ last_read_news_id: 3 }),

  told: player => ({
    news: {
      gdn: NEWS,
      ptc: NEWS.filter(post => post.category === "ptc"),
      last_read_id: player.last_read_news_id,
    },
  }),

  paths: {
    /** He has read everything up to this post. */
    "action/newsposts"({ player, form }) {
      player.last_read_news_id = Math.max(player.last_read_news_id, form.number("id"));
    },
  },
});
