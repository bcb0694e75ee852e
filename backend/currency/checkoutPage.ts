/*
 * Renders a checkout as one self-contained HTML page. An unpaid one shows a button with the price,
 * a paid one a notice in its place, so a page loaded after payment offers no second one.
 */
import { escape as escapeHtml } from 'es-toolkit';
import type { Checkout } from './CurrencyShop';

/** Stands for a payment provider's page. Its form is sent as plain text, which the server reads without a plugin. */
export function checkoutPage({ account, pack, isPaid }: Checkout): string {
  // The form has no action, so the browser posts it to the address that the page itself came from.
  const step = isPaid
    ? '<p class="paid">Paid. You can go back to Kivo.</p>'
    : `<form method="post" enctype="text/plain"><button>Pay $${pack.price}</button></form>`;
  // The user name is escaped because it could hold characters that mean something in HTML.
  return `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Checkout</title>
<link rel="icon" href="data:,">
<style>
  body { margin: 48px auto; padding: 0 24px; max-width: 360px; font: 16px/1.5 system-ui, sans-serif; text-align: center }
  h1 { margin: 0; font-size: 40px }
  p { margin: 0 0 24px; color: #667 }
  button { width: 100%; height: 48px; margin-bottom: 24px; border: 0; border-radius: 8px; background: #0483d7; color: #fff; font: inherit; font-weight: 700 }
  .paid { color: #00754a; font-weight: 700 }
</style>
<h1>${pack.amountLabel} Zib</h1>
<p>for @${escapeHtml(account.user.userName)}</p>
${step}
<p><small>This checkout is for development. Nothing is charged.</small></p>`;
}
