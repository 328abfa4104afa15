import { StyleSheet } from 'react-native';
import { moderateScale } from '#/shared/scaling';

export const TAB_SIZE = moderateScale(54);
export const ACTIVE_TAB_SIZE = moderateScale(66);
/** A reward's tab swells to this while a sticker or page flies into it. */
export const COLLECTION_ACTIVE_TAB_SIZE = moderateScale(66);

// The flying sticker at its start, at the top of its flight and inside the tab.
export const STICKER_WIDTH_1 = moderateScale(54);
export const STICKER_WIDTH_2 = moderateScale(72);
export const STICKER_WIDTH_3 = moderateScale(24);
export const STICKER_HEIGHT_1 = moderateScale(60);
export const STICKER_OFFSET_1 = moderateScale(60);
export const STICKER_OFFSET_2 = moderateScale(-80);
export const STICKER_OFFSET_3 = moderateScale(-14);

/** The look that all tabs of the row share. */
export const tabStyles = StyleSheet.create({
  tab: {
    zIndex: 2,
    width: TAB_SIZE,
    height: TAB_SIZE,
    marginHorizontal: moderateScale(3),
    padding: moderateScale(6),
    borderTopLeftRadius: moderateScale(18),
    borderTopRightRadius: moderateScale(18),
    borderBottomLeftRadius: 1,
    borderBottomRightRadius: 1,
    backgroundColor: 'rgba(0,0,0,0.15)',
  },
  newYearTab: { backgroundColor: '#57BB6F' },
  tabImage: { width: '100%', height: '100%' },
  tabBow: {
    position: 'absolute',
    alignSelf: 'center',
    top: moderateScale(-18),
    width: moderateScale(42),
    height: moderateScale(18),
  },
});
