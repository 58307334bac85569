import { escape } from 'es-toolkit/string/escape';

import { standInEnvironment } from '@/services/config/environments';

import { COUNTRY_CODE } from '../town/people/accounts';
import { settings } from '../town/settings';

const site = standInEnvironment('').base_url_vendor_list;
const phone = COUNTRY_CODE + settings.supportCenterNumber;

/** A page of the web shop or of the sellers' console, with the ways to ask for help at its end. */
export const webPage = (title: string, mailbox: string, content: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escape(title)}</title>
<link rel="stylesheet" href="${site}/style.css">
<script src="${site}/app.js"></script>
${content}
<footer>
  <p>Can't find what you need? We are here every day.</p>
  <nav>
    <a href="tel:${phone}">Call us</a>
    <a href="https://wa.me/${phone.slice(1)}" target="_blank">WhatsApp</a>
    <a href="mailto:${mailbox}@tovi.example">Mail</a>
  </nav>
</footer>
</html>`;
