import type { Language } from '@/i18n/i18n';

/** A text of the release notes; English stands in for a missing one. */
export type UpdateText = { en: string } & Partial<Record<Language, string>>;
export type UpdateBlockData = { title: UpdateText; data: UpdateText[] };

export const UPDATES_DATA: UpdateBlockData[] = [
  {
    title: {
      en: 'New Features',
      es: 'Novedades',
      id: 'Fitur Baru',
      pl: 'Nowości',
      ru: 'Что нового',
      tr: 'Yenilikler',
      uk: 'Що нового',
    },
    data: [
      {
        en: 'Play, mint and care for your pets in the browser too',
        es: 'Juega, crea y cuida a tus mascotas también en el navegador',
        id: 'Bermain, mencetak, dan merawat hewan peliharaan kini juga bisa di browser',
        pl: 'Graj, twórz i opiekuj się zwierzakami także w przeglądarce',
        ru: 'Играйте, создавайте питомцев и заботьтесь о них и в браузере',
        tr: 'Artık tarayıcıda da oyna, evcil hayvan oluştur ve onlara bak',
        uk: 'Грайте, створюйте улюбленців і дбайте про них і в браузері',
      },
    ],
  },
  {
    title: {
      en: 'Fixes',
      es: 'Correcciones',
      id: 'Perbaikan',
      pl: 'Poprawki',
      ru: 'Исправления',
      tr: 'Düzeltmeler',
      uk: 'Виправлення',
    },
    data: [
      {
        en: 'Payments survive a lost connection and a closed app',
        es: 'Los pagos resisten una conexión perdida y una app cerrada',
        id: 'Pembayaran tetap aman saat koneksi terputus atau aplikasi ditutup',
        pl: 'Płatności przetrwają utratę połączenia i zamknięcie aplikacji',
        ru: 'Платежи переживают обрыв связи и закрытие приложения',
        tr: 'Ödemeler, bağlantı kopsa ya da uygulama kapansa da tamamlanır',
        uk: 'Платежі переживають обрив зв’язку та закриття застосунку',
      },
      {
        en: 'The app starts faster',
        es: 'La app se abre más rápido',
        id: 'Aplikasi terbuka lebih cepat',
        pl: 'Aplikacja uruchamia się szybciej',
        ru: 'Приложение запускается быстрее',
        tr: 'Uygulama daha hızlı açılıyor',
        uk: 'Застосунок запускається швидше',
      },
    ],
  },
];
