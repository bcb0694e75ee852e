/** Browsers can only make the whole phone vibrate, which is no tap. */
export function playTap(_strength: 'light' | 'medium') {}
