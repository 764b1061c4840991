/** Set once the screens were shown. Sign-out clears them with the fast store, so they count for one owner. */
export const HAS_SEEN_PRE_PERMISSION_SCREEN = 'HAS_SEEN_PRE_PERMISSION_SCREEN'
export const HAS_SEEN_SET_PERMISSION_SCREEN = 'HAS_SEEN_SET_PERMISSION_SCREEN'
