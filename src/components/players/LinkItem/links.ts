import { settings, websiteUrl } from '@/utils/env';

export type LinkEntry = { id: string; url: string };

/** What the build knows no address for leads to the web site. */
const link = (id: string, key = id): LinkEntry => ({ id, url: settings.communityLinks?.[key] || websiteUrl });

export const COMMUNITIES = [link('discord'), link('telegram')];

export const MEDIA = [
  { id: 'website', url: websiteUrl },
  link('twitter'),
  link('instagram'),
  link('youtube'),
  link('tiktok'),
];

const officialChannel = link('main', 'telegram');
const englishChat = link('en');

/** Languages, and countries by keys of our own. */
export const TELEGRAM_CHATS = [
  officialChannel,
  englishChat,
  ...['ru', 'uk', 'pl', 'id', 'es', 'tr', 'in', 'fr', 'pt', 'cn', 'kr', 'jp', 'ab', 'pp', 'vt', 'bg'].map(id =>
    link(id),
  ),
];

/** Chats whose language is also spoken where there is none of its own. */
export const RECOMMENDED_CHATS = [{ id: 'ru', resolve: ['ru', 'uz', 'be', 'ka', 'kk', 'mn', 'sr', 'tk'] }];

const findChat = (id: string | undefined) => TELEGRAM_CHATS.find(chat => chat.id === id);

export const getChat = (id: string): LinkEntry => findChat(id) ?? officialChannel;

/** The chat for a locale such as "pt-BR": its language counts before its script and region. */
export function getRecommendedChat(locale: string): LinkEntry {
  for (const part of locale.toLowerCase().split('-')) {
    const chat = findChat(part) ?? findChat(RECOMMENDED_CHATS.find(({ resolve }) => resolve.includes(part))?.id);
    if (chat) return chat;
  }
  return englishChat;
}
