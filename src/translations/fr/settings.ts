/*
 * French texts for the settings: the parent's sidebar, the settings list with its modals,
 * languages, screen time and content control. The annotation ties the keys to the English table,
 * so a missing or misspelt key fails type checking. The parent is addressed as "vous", as in
 * "Tapez le mot ici", and the child as "tu", as in "Quel âge as-tu ?", so the reader decides the
 * form of a new text.
 */
import type { Translations } from '../Translations';

/**
 * Names in double braces are filled in at run time and must stay untranslated: with level 5, the
 * last line of borderTooltipText reads "au niveau 5". Its line breaks split it into three short
 * lines. The tag pair in the deletion subtitle must stay around the word to type. The keys grade1
 * to grade3 carry ages, 7, 8 and 9 or more, not school years. The 6 in error1 is plain text and
 * doesn't follow a change of the password rule.
 */
export const settings: Translations['settings'] = {
  Parent: {
    Sidebar: {
      pupils: 'Enfants',
      mail: 'Nous écrire',
      transferAccess: 'Partage en famille',
      saveProgress: 'Enregistrer les progrès',
    },
  },
  SettingsScreen: {
    narration: 'Lire les énigmes à voix haute',
    contentSettings: 'Contrôle parental',
    contentSettingsSubtitle: 'Accès aux cours et aux jeux',
    timeLimit: "Temps d'écran",
    music: 'Musique',
    deleteAccount: 'Supprimer le compte',
    linkSocialNetworks: 'Relier un autre compte',
    changePassword: 'Changer le mot de passe',
    problemsTexts: 'Afficher le texte des énigmes',
    answerConfirming: 'Bouton pour valider la réponse',
    modals: {
      avatarSettings: {
        avatarTab: 'Avatar',
        borderTab: 'Cadre',
        borderTooltipText: "Ce cadre\nt'attend\nau niveau {{level}}",
      },
      gradeSettings: { header: 'Quel âge as-tu ?', grade1: '7 ans', grade2: '8 ans', grade3: '9 ans et plus' },
      changePassword: {
        title: 'Changer le mot de passe',
        input1: 'Nouveau mot de passe',
        input2: 'Encore une fois',
        error1: 'Il faut au moins 6 caractères',
        error2: 'Les mots de passe sont différents',
      },
      deleteAccount: {
        title: 'Supprimer le compte ?',
        title1: 'Pourquoi supprimer le compte ?',
        title2: 'Les progrès ne pourront pas être retrouvés',
        subtitle: 'Les progrès de votre enfant seront perdus pour toujours. Pour continuer, tapez <tag>{{word}}</tag>',
        subtitle1: 'Dites-nous, si vous le voulez bien, pourquoi vous partez.',
        placeholder: 'Tapez le mot ici',
        placeholder1: 'Quelques mots suffisent',
        placeholder2: 'Tapez le mot {{keyword}}',
        deleteKeyword: 'SUPPRIMER',
        delete_button: 'Supprimer',
        leave_button: 'Annuler',
        reason1: 'Je veux passer sur un autre appareil',
        reason2: 'Je veux utiliser un autre compte',
        reason3: 'Je veux recommencer le parcours',
        reason4: 'Je veux supprimer le compte pour toujours',
        reason5: 'Une autre raison',
        resetProgress: 'Effacer les progrès',
      },
    },
  },
  LanguagesScreen: { soundAvailable: 'Énigmes lues à voix haute' },
  TimeLimitScreen: {
    title: "Temps d'écran par jour",
    subtitle: "Combien de temps par jour votre enfant peut-il utiliser l'application ? Ensuite, nous ferons une pause.",
    unlimited: 'Sans limite',
    minutes: '{{count}} minutes',
  },
  ContentSettingsCategories: {
    games: { logic: 'Jeux de logique', art: 'Dessin et création', other: 'Autres jeux' },
  },
  Settings: {
    edit: 'Modifier',
    activeProgram: 'Parcours actuel',
    chooseComplexity: 'Choisis la difficulté',
    adultClasses: '9 ans et plus',
  },
};
