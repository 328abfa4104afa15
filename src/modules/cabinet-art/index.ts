/** The desk on which pictures lie, and the sign for keeping one. */
export const ART_PICTURES = {
  desk: require('./images/bg@opt.webp'),
  camera: require('./images/photo-button@opt.webp'),
};
