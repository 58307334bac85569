/** A picture as a server would send it. */
export const samplePicture = (from = '#f7b267', to = '#7459af') =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 60" width="600" height="600"><defs>
    <linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
    <rect width="60" height="60" fill="url(#g)"/><circle cx="30" cy="24" r="10" fill="#fff" opacity=".8"/>
    <path d="M10 60a20 20 0 0 1 40 0z" fill="#fff" opacity=".8"/></svg>`,
  )}`;
