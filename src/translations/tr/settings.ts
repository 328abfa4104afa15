import type { Translations } from '../Translations';

export const settings: Translations['settings'] = {
  Parent: {
    Sidebar: {
      pupils: 'Çocuklar',
      mail: 'Bize yazın',
      transferAccess: 'Aileyle paylaş',
      saveProgress: 'İlerlemeyi kaydet',
    },
  },
  SettingsScreen: {
    narration: 'Bulmacaları sesli oku',
    contentSettings: 'Ebeveyn denetimi',
    contentSettingsSubtitle: 'Kurslara ve oyunlara erişim',
    timeLimit: 'Ekran süresi',
    music: 'Müzik',
    deleteAccount: 'Hesabı sil',
    linkSocialNetworks: 'Sosyal hesapları bağla',
    changePassword: 'Şifreyi değiştir',
    problemsTexts: 'Bulmaca metinleri',
    answerConfirming: 'Cevabı onaylama düğmesi',
    modals: {
      avatarSettings: {
        avatarTab: 'Avatar',
        borderTab: 'Çerçeve',
        borderTooltipText: 'Bu çerçeve\nseviye {{level}}\nile açılır',
      },
      gradeSettings: { header: 'Kaç yaşındasın?', grade1: '7 yaş', grade2: '8 yaş', grade3: '9+ yaş' },
      changePassword: {
        title: 'Şifreyi değiştir',
        input1: 'Yeni şifre',
        input2: 'Yeni şifre tekrarı',
        error1: 'Şifre en az\u00a06 karakter olmalı',
        error2: 'Şifreler aynı değil',
      },
      deleteAccount: {
        title: 'Hesap silinsin mi?',
        title1: 'Hesabı neden siliyorsunuz?',
        title2: 'Silinen ilerleme geri gelmez',
        subtitle: 'Çocuğunuzun ilerlemesi tamamen silinecek. Devam etmek için <tag>{{word}}</tag> yazın',
        subtitle1: 'Lütfen neden ayrıldığınızı bize yazın.',
        placeholder: 'Kelimeyi buraya yazın',
        placeholder1: 'Birkaç kelime yeter',
        placeholder2: '{{keyword}} kelimesini yazın',
        deleteKeyword: 'SIL',
        delete_button: 'Sil',
        leave_button: 'Hesabım kalsın',
        reason1: 'İlerlemeyi başka bir cihaza taşımak istiyorum',
        reason2: 'Başka bir hesaba geçmek istiyorum',
        reason3: 'İlerlemeyi sıfırlamak istiyorum',
        reason4: 'Hesabımı tamamen silmek istiyorum',
        reason5: 'Başka bir nedenim var',
        resetProgress: 'İlerlemeyi sıfırla',
      },
    },
  },
  LanguagesScreen: { soundAvailable: 'Sesli bulmacalar' },
  TimeLimitScreen: {
    title: 'Günlük ekran süresi',
    subtitle: 'Çocuğunuz uygulamayı günde ne kadar kullanabilir? Süre dolunca ara veririz.',
    unlimited: 'Sınırsız',
    minutes: '{{count}} dakika',
  },
  ContentSettingsCategories: {
    games: { logic: 'Mantık oyunları', art: 'Sanat ve eğlence', other: 'Diğer oyunlar' },
  },
  Settings: {
    edit: 'Düzenle',
    activeProgram: 'Şu anki program',
    chooseComplexity: 'Zorluğu seç',
    adultClasses: '9+ yaş',
  },
};
