/*
 * Italian texts for the settings: the parent's sidebar, the settings list with its modals,
 * languages, screen time and content control. The annotation ties the keys to the English table,
 * so a missing or misspelt key fails type checking. Parent and child are both addressed as "tu",
 * as in "Scrivi qui la parola" and "Quanti anni hai?", while the screen time subtitle stays
 * impersonal.
 */
import type { Translations } from '../Translations';

/**
 * Names in double braces are filled in at run time and must stay untranslated: with keyword
 * ELIMINA, placeholder2 reads "Scrivi la parola ELIMINA". The tag pair in the deletion subtitle
 * must stay around the word to type. The line breaks in borderTooltipText split it into three
 * short lines. Texts with an apostrophe, such as "Elimina l'account", stand in double quotes. The
 * 6 in error1 is plain text and doesn't follow a change of the password rule.
 */
export const settings: Translations['settings'] = {
  Parent: {
    Sidebar: {
      pupils: 'Allievi',
      mail: 'Scrivici',
      transferAccess: 'Condividi in famiglia',
      saveProgress: 'Salva i progressi',
    },
  },
  SettingsScreen: {
    narration: 'Rompicapi ad alta voce',
    contentSettings: 'Controllo genitori',
    contentSettingsSubtitle: 'Accesso a corsi e giochi',
    timeLimit: 'Tempo di utilizzo',
    music: 'Musica',
    deleteAccount: "Elimina l'account",
    linkSocialNetworks: 'Collega i social',
    changePassword: 'Cambia password',
    problemsTexts: 'Testo dei rompicapi',
    answerConfirming: 'Conferma della risposta',
    modals: {
      avatarSettings: {
        avatarTab: 'Avatar',
        borderTab: 'Cornice',
        borderTooltipText: 'Questa cornice\nti aspetta\nal livello {{level}}',
      },
      gradeSettings: { header: 'Quanti anni hai?', grade1: '7 anni', grade2: '8 anni', grade3: '9+ anni' },
      changePassword: {
        title: 'Cambia password',
        input1: 'Nuova password',
        input2: 'Ripeti la nuova password',
        error1: 'Servono almeno 6 caratteri',
        error2: 'Le password sono diverse',
      },
      deleteAccount: {
        title: "Vuoi eliminare l'account?",
        title1: "Perché vuoi eliminare l'account?",
        title2: 'I progressi non si potranno recuperare',
        subtitle: 'I progressi del tuo bambino andranno persi per sempre. Per continuare, scrivi <tag>{{word}}</tag>',
        subtitle1: 'Se ti va, dicci perché ci lasci.',
        placeholder: 'Scrivi qui la parola',
        placeholder1: 'Bastano poche parole',
        placeholder2: 'Scrivi la parola {{keyword}}',
        deleteKeyword: 'ELIMINA',
        delete_button: 'Elimina',
        leave_button: 'Annulla',
        reason1: 'Voglio passare a un altro dispositivo',
        reason2: 'Voglio usare un altro account',
        reason3: 'Voglio ricominciare il percorso',
        reason4: "Voglio eliminare l'account per sempre",
        reason5: 'Un altro motivo',
        resetProgress: 'Cancella i progressi',
      },
    },
  },
  LanguagesScreen: { soundAvailable: 'Rompicapi letti ad alta voce' },
  TimeLimitScreen: {
    title: 'Tempo al giorno',
    subtitle: "È possibile decidere per quanto tempo al giorno il bambino usa l'app. Poi si fa una pausa.",
    unlimited: 'Senza limiti',
    minutes: '{{count}} minuti',
  },
  ContentSettingsCategories: {
    games: { logic: 'Giochi di logica', art: 'Disegno e fantasia', other: 'Altri giochi' },
  },
  Settings: {
    edit: 'Modifica',
    activeProgram: 'Percorso attuale',
    chooseComplexity: 'Scegli la difficoltà',
    adultClasses: '9+ anni',
  },
};
