/** Pictures that other games share: the background of the colouring screen, and the camera on its save button. */
export const ART_PICTURES = {
  desk: require('./images/bg@opt.webp'),
  camera: require('./images/photo-button@opt.webp'),
};
