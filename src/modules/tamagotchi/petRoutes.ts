/** The screens of the game. In the first one the child chooses a pet. */
export type PetRoutes = {
  TamagotchiList: undefined;
  TamagotchiHome: undefined;
  TamagotchiKitchen: undefined;
  TamagotchiBathroom: undefined;
  TamagotchiBedroom: undefined;
};
