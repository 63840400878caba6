/*
 * Holds a title and a message that explain how to allow something that the browser has blocked.
 */
import type { OwnText } from './types';

/**
 * The two keys belong together but are looked up one by one. `translate` reads the locale at each
 * call, so both should be looked up in the same drawing to stand in the same language.
 */
export const ownPermissions = {
  'browser-permission-title': {
    en: 'Allow it in your browser',
    ar: 'اسمح به من المتصفح',
    vi: 'Cho phép trong trình duyệt',
    id: 'Izinkan di browser Anda',
    fil: 'Payagan ito sa browser mo',
    hi: 'अपने ब्राउज़र में अनुमति दें',
  },
  'browser-permission-message': {
    en: 'Press the icon beside the address of this page, allow what is blocked there, and load the page again.',
    ar: 'اضغط على الرمز بجانب عنوان هذه الصفحة، واسمح بما هو محظور هناك، ثم أعد تحميل الصفحة.',
    vi: 'Nhấn vào biểu tượng bên cạnh địa chỉ của trang này, cho phép mục đang bị chặn rồi tải lại trang.',
    id: 'Tekan ikon di samping alamat halaman ini, izinkan yang diblokir, lalu muat ulang halaman.',
    fil: 'Pindutin ang icon sa tabi ng address ng page na ito, payagan ang naka-block doon, at i-load muli ang page.',
    hi: 'इस पेज के पते के पास वाले आइकन को दबाएं, वहां जो रोका गया है उसकी अनुमति दें, और पेज फिर से लोड करें।',
  },
} satisfies Record<string, OwnText>;
