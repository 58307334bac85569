const isFramed = window.parent !== window;
const app =
  window.ReactNativeWebView ??
  (isFramed && { postMessage: (message) => window.parent.postMessage(message, '*') });

// The app has menus of its own. On phones it hides the page's itself, which no browser lets it do.
if (isFramed) document.documentElement.classList.add('framed');

// In the app, a shop's own page opens there. Elsewhere its link leads to the app.
document.addEventListener('click', (event) => {
  const shop = event.target.closest('[data-shop]');
  if (!shop || !app) return;
  event.preventDefault();
  app.postMessage(JSON.stringify({ type: 'store', id: shop.dataset.shop }));
});
