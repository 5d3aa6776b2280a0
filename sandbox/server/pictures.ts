import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { ranks } from './ranks';
import { many, one, record, recordsOf } from './records';
import { refusal } from './refusal';
import { type Context, type Player, signedIn, type State, timestamp } from './state';
import type { Api, Resolvers } from './types';

type File = {
  type: string;
  content: Buffer;
};

type Box = {
  left: number;
  top: number;
  width: number;
  height: number;
};

const side = 1024;

const drawing = (content: string): File => ({ type: 'image/svg+xml', content: Buffer.from(content) });

function readDrawings(name: string) {
  const folder = join(__dirname, '../pictures', name);
  return Object.fromEntries(
    readdirSync(folder).map(file => [basename(file, '.svg'), drawing(readFileSync(join(folder, file), 'utf8'))]),
  );
}

const animals = readDrawings('pets');
const scenes = readDrawings('backgrounds');
const sceneNames = Object.keys(scenes);

const own = (name: string) => drawing(readFileSync(join(__dirname, `../../assets/scenes/${name}.svg`), 'utf8'));
/** What stands on the rounds of a game, its card on Home, and a life of another. */
const emblems = {
  'lucky-strike': own('game-lucky-strike-card'),
  'token-teller': own('game-token-teller-card'),
  heart: own('result-heart'),
};

function readPhotos(name: string) {
  const folder = join(__dirname, '../pictures', name);
  return readdirSync(folder).map((file): File => ({ type: 'image/jpeg', content: readFileSync(join(folder, file)) }));
}

const photos = readPhotos('photos');
/** The same ones, as small as lists need them. */
const thumbnails = readPhotos('thumbnails');

/** By their id: first our own pictures, then what players bring and what is made of that. */
export type Files = Map<string, File>;

export const filesOf = recordsOf<State, Files>(() => new Map(Object.entries({ ...animals, ...scenes, ...emblems })));
const imagesOf = recordsOf<State, Map<string, Api<'PetImage'>>>(() => new Map());

const embed = ({ type, content }: File) => `href="data:${type};base64,${content.toString('base64')}"`;

const draw = (content: string) =>
  drawing(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" viewBox="0 0 ${side} ${side}">${content}</svg>`,
  );

const compose = (scene: File, pet: File, { left, top, width, height }: Box) =>
  draw(
    `<image width="${side}" height="${side}" ${embed(scene)} />
    <image x="${left}" y="${top}" width="${width}" height="${height}" preserveAspectRatio="none" ${embed(pet)} />`,
  );

/** Nobody here can tell an animal from what is behind it: the middle of the photo stands for it. */
const cutOut = (photo: File) =>
  draw(
    `<clipPath id="middle"><circle cx="${side / 2}" cy="${side / 2}" r="${side / 2}" /></clipPath>
    <image width="${side}" height="${side}" preserveAspectRatio="xMidYMid slice" clip-path="url(#middle)" ${embed(photo)} />`,
  );

export const fileUrl = (state: State, id: string) => `${state.url}/files/${id}`;

function findFile(state: State, id: string) {
  const file = filesOf(state).get(id);
  if (!file) throw refusal('NOT_FOUND');
  return file;
}

export function findImage(state: State, id: string) {
  const image = imagesOf(state).get(id);
  if (!image) throw refusal('NOT_FOUND');
  return image;
}

/** A picture's record, before it has a file. */
function addImage(state: State) {
  const image: Api<'PetImage'> = { ...record(timestamp(state)), type: 'PET', status: 'CREATED' };
  imagesOf(state).set(image.id, image);
  return image;
}

function setFile(state: State, image: Api<'PetImage'>, file: File, thumbnail = file) {
  const smallId = `${image.id}-small`;
  filesOf(state).set(image.id, file).set(smallId, thumbnail);
  return Object.assign(image, {
    url: fileUrl(state, image.id),
    thumbnailUrl: fileUrl(state, smallId),
    status: 'READY',
  });
}

/** A player's own pet. Browsers treat photos otherwise than drawings: they have to decode them first. */
export const photographPet = (state: State, index: number) =>
  setFile(state, addImage(state), one(photos, index), one(thumbnails, index));

/** An animal in some place, another one for each index. */
export function drawPet(state: State, index: number, animal = one(Object.keys(animals), index)) {
  const scene = scenes[one(sceneNames, index)]!;
  const box = { left: 192, top: 288, width: 640, height: 640 };
  return setFile(state, addImage(state), compose(scene, animals[animal]!, box));
}

const title = (name: string) => name.charAt(0).toUpperCase() + name.slice(1).replace('-', ' ');

type Field = {
  id: string;
  options: string[];
  isRequired?: boolean;
  maxSelections?: number;
};

const fields: Field[] = [
  { id: 'animal', options: Object.keys(animals), isRequired: true },
  { id: 'cat', options: ['siamese', 'persian', 'tabby'] },
  { id: 'dog', options: ['beagle', 'poodle', 'husky'] },
  { id: 'color', options: ['white', 'brown', 'black'] },
  { id: 'accessories', options: ['hat', 'glasses', 'scarf', 'bow'], maxSelections: 3 },
];

const maxDailyUserUsage = 10;
const usageOf = recordsOf<Player, { count: number }>(() => ({ count: 0 }));

export const pictures = {
  imageUploadUrl(_, context) {
    signedIn(context);
    const image = addImage(context.state);
    return Object.assign(image, { signedUploadUrl: fileUrl(context.state, image.id) });
  },
  /** Nobody here recognises a photo without an animal: `fail` plays the refusal. */
  markImageUploaded({ fileId, metadata }: { fileId: string; metadata: Api<'FileMetadataInput'> }, { state }) {
    const image = findImage(state, fileId);
    const detectionResult = [
      { label: 'Dog', confidence: 93 },
      { label: 'Cat', confidence: 5 },
    ];
    image.metadata = { ...metadata, detectionResult };
    return setFile(state, image, cutOut(findFile(state, fileId)));
  },
  backgrounds: (_, { state }) =>
    sceneNames.map((name, index) => ({
      id: name,
      en: title(name),
      icon: fileUrl(state, name),
      original: fileUrl(state, name),
      ranks: ranks
        .slice(index)
        .map(({ slug }) => slug)
        .toReversed(),
    })),
  composeNftImage({ composeNftImageInput }: { composeNftImageInput: Api<'ComposeNftImageInput'> }, { state }) {
    const { fileId, backgroundId, ...box } = composeNftImageInput;
    return setFile(state, addImage(state), compose(findFile(state, backgroundId), findFile(state, fileId), box));
  },

  text2ImageData: (_, { state }) =>
    fields.map(({ id, options, isRequired = false, maxSelections = 1 }) => ({
      id,
      name: title(id),
      isRequired,
      maxSelections,
      options: options.map(option => ({
        id: option,
        name: title(option),
        icon: fileUrl(state, option in animals ? option : 'meadow'),
      })),
    })),
  text2ImageQuota: (_, context) => ({
    dailySystemUsagePercentage: 20,
    currentSystemUsagePercentage: 10,
    maxDailyUserUsage,
    currentDailyUserUsage: usageOf(signedIn(context)).count,
  }),
  text2Image({ text2ImageInput }: { text2ImageInput: Api<'Text2ImageInput'>[] }, context) {
    const usage = usageOf(signedIn(context));
    if (usage.count >= maxDailyUserUsage) throw refusal('TEXT2IMAGE_USER_RATE_LIMIT');
    usage.count++;
    const animal = text2ImageInput.find(({ id }) => id === 'animal')?.optionIds[0];
    return many(4, index => {
      const { id, url } = drawPet(context.state, usage.count + index, animal);
      return { id, imageUrl: url! };
    });
  },
  createNftImageFromGeneratedImage: ({ id }: { id: string }, { state }) => ({
    ...findImage(state, id),
    filename: `${id}.svg`,
  }),
} satisfies Resolvers<Context>;
