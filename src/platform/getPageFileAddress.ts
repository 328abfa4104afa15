import { Platform } from 'react-native';

const FOLDER = Platform.OS === 'android' ? 'asset:/Web.bundle' : 'Web.bundle';

/** Where the app's own views find a picture that ships with a local page: "draw-ui/contours/00001.png". */
export const getPageFileAddress = (path: string): string => `${FOLDER}/${path}`;
