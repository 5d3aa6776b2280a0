import type { TypedDocumentNode } from '@apollo/client';
import {
  LINK_FACEBOOK,
  LINK_INSTAGRAM_USERNAME,
  LINK_TIKTOK,
  LINK_TWITTER,
  UNLINK_FACEBOOK,
  UNLINK_INSTAGRAM,
  UNLINK_TIKTOK,
  UNLINK_TWITTER,
} from '@/api/documents/account';
import type { SocialId } from '@/components/players/SocialIcons/socials';
import type { TextKey } from '@/i18n/i18n';
import { graphQlErrorIncludes } from '@/utils/graphqlErrors';

/** A refusal by its code, with what the server's own words hold where that matters, and what the player reads. One that may pass says nothing about the name. */
type Refusal = { code: string; says?: string; text: TextKey; mayPass?: boolean };

type Platform = {
  link: TypedDocumentNode<unknown, { username: string }>;
  unlink: TypedDocumentNode<unknown, Record<string, never>>;
  /** Where the texts of its sheet stand in the catalogue. */
  texts: `socialMediaConnect.connect${'Instagram' | 'Facebook' | 'Tiktok' | 'Twitter'}Modal`;
  /** Told in a toast, where nothing else tells it. */
  linked?: TextKey;
  unlinked: TextKey;
  /** The first that fits counts. */
  refusals: Refusal[];
};

export const PLATFORMS: Record<SocialId, Platform> = {
  instagram: {
    link: LINK_INSTAGRAM_USERNAME,
    unlink: UNLINK_INSTAGRAM,
    texts: 'socialMediaConnect.connectInstagramModal',
    unlinked: 'socialMediaConnect.success.unLinkInstagram',
    refusals: [
      { code: 'INSTAGRAM_ALREADY_LINKED', text: 'socialMediaConnect.connectInstagramModal.errors.alreadyLinked' },
    ],
  },
  facebook: {
    link: LINK_FACEBOOK,
    unlink: UNLINK_FACEBOOK,
    texts: 'socialMediaConnect.connectFacebookModal',
    linked: 'socialMediaConnect.success.linkFacebook',
    unlinked: 'socialMediaConnect.success.unLinkFacebook',
    refusals: [
      { code: 'FACEBOOK_ALREADY_LINKED', text: 'socialMediaConnect.connectFacebookModal.errors.alreadyLinked' },
      { code: 'FACEBOOK_USERNAME_NOT_FOUND', text: 'socialMediaConnect.connectFacebookModal.errors.notExist' },
    ],
  },
  tiktok: {
    link: LINK_TIKTOK,
    unlink: UNLINK_TIKTOK,
    texts: 'socialMediaConnect.connectTiktokModal',
    unlinked: 'socialMediaConnect.success.unLinkTiktok',
    refusals: [
      { code: 'TIKTOK_USERNAME_NOT_FOUND', text: 'socialMediaConnect.connectTiktokModal.errors.notExist' },
      {
        code: 'TIKTOK_USERNAME_VALIDATION_FAILED',
        says: 'followers',
        text: 'socialMediaConnect.connectTiktokModal.errors.likeFollowers',
      },
      {
        code: 'TIKTOK_USERNAME_VALIDATION_FAILED',
        text: 'socialMediaConnect.connectTiktokModal.errors.cannotLoad',
        mayPass: true,
      },
      { code: 'TIKTOK_NOT_LINKED', text: 'socialMediaConnect.connectTiktokModal.errors.notLinked' },
      { code: 'TIKTOK_ALREADY_LINKED', text: 'socialMediaConnect.connectTiktokModal.errors.alreadyLinked' },
    ],
  },
  twitter: {
    link: LINK_TWITTER,
    unlink: UNLINK_TWITTER,
    texts: 'socialMediaConnect.connectTwitterModal',
    unlinked: 'socialMediaConnect.success.unLinkTwitter',
    refusals: [
      { code: 'TWITTER_ALREADY_LINKED', text: 'socialMediaConnect.connectTwitterModal.errors.alreadyLinked' },
      { code: 'TWITTER_USERNAME_NOT_FOUND', text: 'socialMediaConnect.connectTwitterModal.errors.notExist' },
    ],
  },
};

/** What an account name was refused with; nothing for all other failures. */
export const refusalOf = ({ refusals }: Platform, failure: unknown) =>
  refusals.find(({ code, says = '' }) => graphQlErrorIncludes(failure, code, says));
