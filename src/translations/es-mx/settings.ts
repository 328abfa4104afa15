/*
 * Latin American Spanish texts for the settings: the parent's sidebar, the settings list with its
 * modals, languages, screen time and content control. The annotation ties the keys to the English
 * table, so a missing or misspelt key fails type checking. Two readers are addressed differently:
 * the parent as "usted", as in "Escriba la palabra aquí", and the child as "tú", as in "¿Cuántos
 * años tienes?".
 */
import type { Translations } from '../Translations';

/**
 * Names in double braces are filled in at run time and must stay untranslated: with count 30,
 * minutes reads "30 minutos". The tag pair in the deletion subtitle must stay around the word as
 * well. The line breaks in borderTooltipText split it into three short lines. The 6 in error1 is
 * plain text, so it doesn't follow a change of the password rule.
 */
export const settings: Translations['settings'] = {
  Parent: {
    Sidebar: {
      pupils: 'Alumnos',
      mail: 'Escríbanos',
      transferAccess: 'Acceso para la familia',
      saveProgress: 'Guardar el avance',
    },
  },
  SettingsScreen: {
    narration: 'Leer los acertijos en voz alta',
    contentSettings: 'Control parental',
    contentSettingsSubtitle: 'Acceso a cursos y juegos',
    timeLimit: 'Tiempo de pantalla',
    music: 'Música',
    deleteAccount: 'Eliminar cuenta',
    linkSocialNetworks: 'Vincular redes sociales',
    changePassword: 'Cambiar contraseña',
    problemsTexts: 'Mostrar el texto',
    answerConfirming: 'Botón para confirmar la respuesta',
    modals: {
      avatarSettings: {
        avatarTab: 'Avatar',
        borderTab: 'Marco',
        borderTooltipText: 'Este marco\nse abre en\ntu nivel {{level}}',
      },
      gradeSettings: { header: '¿Cuántos años tienes?', grade1: '7 años', grade2: '8 años', grade3: '9 años y más' },
      changePassword: {
        title: 'Cambiar contraseña',
        input1: 'Nueva contraseña',
        input2: 'Repita la nueva contraseña',
        error1: 'La contraseña debe tener al menos 6 caracteres',
        error2: 'Las contraseñas no coinciden',
      },
      deleteAccount: {
        title: '¿Eliminar la cuenta?',
        title1: '¿Por qué quiere eliminar la cuenta?',
        title2: 'El avance no se podrá recuperar',
        subtitle: 'El avance de su hijo/a se perderá para siempre. Para seguir, escriba <tag>{{word}}</tag>',
        subtitle1: 'Cuéntenos, por favor, por qué se va.',
        placeholder: 'Escriba la palabra aquí',
        placeholder1: 'Escriba unas palabras',
        placeholder2: 'Escriba la palabra {{keyword}}',
        deleteKeyword: 'ELIMINAR',
        delete_button: 'Eliminar',
        leave_button: 'Cancelar',
        reason1: 'Quiero pasar el avance a otro dispositivo',
        reason2: 'Quiero entrar con otra cuenta',
        reason3: 'Quiero empezar el curso de nuevo',
        reason4: 'Quiero eliminar la cuenta para siempre',
        reason5: 'Otro motivo',
        resetProgress: 'Borrar el avance',
      },
    },
  },
  LanguagesScreen: { soundAvailable: 'Acertijos con voz' },
  TimeLimitScreen: {
    title: 'Tiempo de pantalla al día',
    subtitle: 'Decida cuánto tiempo al día puede usar la app su hijo/a. Cuando se acabe, haremos una pausa.',
    unlimited: 'Sin límite',
    minutes: '{{count}} minutos',
  },
  ContentSettingsCategories: {
    games: { logic: 'Juegos de lógica', art: 'Arte y creatividad', other: 'Otros juegos' },
  },
  Settings: {
    edit: 'Editar',
    activeProgram: 'Programa actual',
    chooseComplexity: 'Elige la dificultad',
    adultClasses: '9 años o más',
  },
};
