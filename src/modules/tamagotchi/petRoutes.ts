/** The screens of the game; the first one lets choose a pet. */
export type PetRoutes = {
  TamagotchiList: undefined;
  TamagotchiHome: undefined;
  TamagotchiKitchen: undefined;
  TamagotchiBathroom: undefined;
  TamagotchiBedroom: undefined;
};
