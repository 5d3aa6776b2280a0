import { createHash, randomInt, randomUUID } from 'node:crypto';
import { administrator, moderator } from './admin';
import { enter } from './ledger';
import { othersOf } from './others';
import { ownPets } from './pets';
import { many, one, paged, record, recordsOf, wei } from './records';
import { refusal } from './refusal';
import { networkOf, networks } from './social';
import { type Context, now, type Player, signedIn, type State, timestamp } from './state';
import type { Api, Resolvers } from './types';
import type { World } from './world';

type Tasks = {
  social?: Api<'SocialTask'>;
  checks: Api<'VerificationTask'>[];
  move?: Api<'MoveTask'>;
  play?: Api<'PlayTask'>;
  history: Api<'TaskHistoryItem'>[];
};

const maxEnergyReward = 25;
/** For each pet that plays. */
const maxExperience = 40;
/** What a day takes from the health of each pet that plays. */
const hunger = 20;
/** What a point of energy is worth when the day ends. */
const energyPrice = wei(0.5);

const checksPerDay = 3;
const openCheck = (checks: Tasks['checks']) => checks.find(({ status }) => status === 'CREATED');

/** What the next walks ask for. */
const walksOf = recordsOf<State, Pick<Api<'MoveTask'>, 'maxDistanceMeters' | 'maxTimeSeconds'>>(() => ({
  maxDistanceMeters: 2000,
  maxTimeSeconds: 1800,
}));

const tasksOf = recordsOf<Player, Tasks>(() => ({ checks: [], history: [] }));

const newTask = <Type extends Api<'EarnTaskType'>>(state: State, type: Type) => ({
  ...record(timestamp(state)),
  type,
  status: 'CREATED' as const,
  maxEnergyReward,
  petExperienceRewards: [],
});

const playingPets = (state: State, player: Player) =>
  ownPets(state, player).filter(({ id }) => player.petOrderedIds.includes(id));

/** Ends a task: its player gets energy, the pets that play get experience, and the history gets an entry. */
function end(
  state: State,
  player: Player,
  type: Api<'EarnTaskType'>,
  task: Omit<Api<'TaskHistoryItem'>, 'type'>,
  share: number,
) {
  if (task.status === 'COMPLETED' || task.status === 'FAILED') throw refusal('TASK_WRONG_STATE');
  const part = Math.min(share, 1);
  task.status = part ? 'COMPLETED' : 'FAILED';
  task.energyRewarded = Math.round(maxEnergyReward * part);
  player.energy += task.energyRewarded;
  const experienceIncrement = Math.round(maxExperience * part);
  const playing = experienceIncrement ? playingPets(state, player) : [];
  for (const pet of playing) pet.experience += experienceIncrement;
  task.petExperienceRewards = playing.map(pet => ({ ...record(timestamp(state)), experienceIncrement, pet }));
  tasksOf(player).history.unshift({ ...task, type });
}

function checkSignature(player: Player, signature: string, values: (string | number)[]) {
  const text = [player.id, ...values].join('');
  if (signature !== createHash('sha256').update(text).digest('hex')) throw refusal('BAD_USER_INPUT');
}

function running<Task extends { id: string; status: string }>(task: Task | undefined, id: string) {
  if (task?.id !== id || task.status !== 'CREATED') throw refusal('TASK_WRONG_STATE');
  return task;
}

const newPost = (state: State, pet: Api<'Pet'>, platform: string, platformUsername: string): Api<'SocialTask'> => ({
  ...newTask(state, 'SocialTask'),
  token: randomUUID().slice(0, 6).toUpperCase(),
  platform: platform.toUpperCase() as Api<'SocialPlatform'>,
  platformUsername,
  pet,
});

const share = (state: State, player: Player, platform: string, platformUsername: string) =>
  (tasksOf(player).social = newPost(state, player.mainPet!, platform, platformUsername));

/** What made-up players have shared, for somebody who plays alone. Their accounts' names end in the code. */
const othersPosts = recordsOf((state: State) =>
  othersOf(state).map(({ username, mainPet }, index) => {
    const post = newPost(state, mainPet, networks[index % networks.length]!, username);
    return Object.assign(post, { platformUsername: `${username}.${post.token}` });
  }),
);

/** The post that somebody shared today, and what has become of it. */
export type PostSeed = Pick<Api<'SocialTask'>, 'status' | 'moderatorRejectReason'>;

export function seedPost(state: State, player: Player, { status, moderatorRejectReason }: PostSeed) {
  const post = share(state, player, 'tiktok', 'sharer');
  if (status === 'COMPLETED' || status === 'FAILED')
    end(state, player, 'SocialTask', post, status === 'FAILED' ? 0 : 1);
  Object.assign(post, { status, moderatorRejectReason });
}

const taskTypes = ['PlayTask', 'MoveTask', 'VerificationTask', 'SocialTask'] as const;

/** Fills the history of former days, four tasks a day; every fifth one was failed. */
export function seedPastTasks(state: State, player: Player, count: number) {
  tasksOf(player).history = many(count, index => {
    const day = new Date(now(state) - Math.floor(1 + index / 4) * 86_400_000).toISOString();
    const isFailed = index % 5 === 4;
    const experienceIncrement = one([40, 25, 8], index);
    return {
      ...record(day),
      type: one(taskTypes, index),
      status: isFailed ? 'FAILED' : 'COMPLETED',
      maxEnergyReward,
      energyRewarded: isFailed ? 0 : one([25, 50 / 3, 5], index),
      petExperienceRewards: isFailed
        ? []
        : playingPets(state, player).map(pet => ({ ...record(day), experienceIncrement, pet })),
    };
  });
}

const allTasks = ({ players }: State) => [...players.values()].map(player => ({ player, tasks: tasksOf(player) }));

type Post = { post: Api<'SocialTask'>; player?: Player };

/** Posts that somebody still has to look at, with the players who shared them. */
const sharedPosts = (state: State) =>
  allTasks(state).flatMap(({ player, tasks: { social } }) =>
    social?.status === 'AWAITS_VERIFICATION' ? [{ player, post: social }] : [],
  );

/** The same, with those of made-up players. */
const waitingPosts = (state: State): Post[] => [
  ...sharedPosts(state),
  ...othersPosts(state).flatMap(post => (post.status === 'CREATED' ? [{ post }] : [])),
];

function findPost<Found extends Post>(posts: Found[], id: string) {
  const found = posts.find(({ post }) => post.id === id);
  if (!found) throw refusal('TASK_WRONG_STATE');
  return found;
}

/** Energy becomes rewards, pets get hungry, and every task can be done again. */
function endDay(state: State) {
  for (const { player, tasks: own } of allTasks(state)) {
    if (player.energy >= state.config.rewardEnergyThreshold) {
      const amount = BigInt(energyPrice) * BigInt(Math.round(player.energy));
      enter(state, player, 'rewards', 'GameIterationReward', amount);
    }
    player.energy = 0;
    for (const pet of playingPets(state, player)) pet.health = Math.max(0, pet.health - hunger);
    Object.assign(own, { social: undefined, checks: [], move: undefined, play: undefined });
  }
}

export const tasks = {
  currentGameIteration: (_, { state }) => ({ status: state.round.status }),
  singleEnergyEstimatedGameReward: () => energyPrice,

  socialTaskConfig(_, context) {
    const { social } = tasksOf(signedIn(context));
    return { canStart: !social, maxEnergyReward, latestTask: social };
  },
  createSocialTask({ socialPlatform }: { socialPlatform: string }, context) {
    const player = signedIn(context);
    const account = player[networkOf(socialPlatform)];
    if (tasksOf(player).social) throw refusal('TASK_CREATE_FORBIDDEN');
    if (!player.mainPet) throw refusal('USER_NO_MAIN_PET');
    if (!account) throw refusal('FORBIDDEN');
    return share(context.state, player, socialPlatform, account.username);
  },
  markSocialTaskAsCompleted({ socialTaskId }: { socialTaskId: string }, context) {
    const task = running(tasksOf(signedIn(context)).social, socialTaskId);
    return Object.assign(task, { status: 'AWAITS_VERIFICATION', sharedAt: timestamp(context.state) });
  },

  verificationTaskConfig(_, context) {
    const { checks } = tasksOf(signedIn(context));
    const currentTask = openCheck(checks);
    const canStart = !currentTask && checks.length < checksPerDay;
    return {
      status: currentTask || canStart ? 'CREATED' : 'COMPLETED',
      canStart,
      maxEnergyReward,
      totalEnergyRewarded: checks.reduce((total, { energyRewarded }) => total + (energyRewarded ?? 0), 0),
      currentTask,
      tasks: checks,
    };
  },
  createVerificationTask(_, context) {
    const player = signedIn(context);
    const { checks } = tasksOf(player);
    if (openCheck(checks) || checks.length === checksPerDay) throw refusal('TASK_CREATE_FORBIDDEN');
    const isNew = ({ id }: { id: string }) => !checks.some(({ socialTask }) => socialTask.id === id);
    const posts = sharedPosts(context.state).flatMap(({ player: sharer, post }) =>
      sharer !== player && isNew(post) ? [post] : [],
    );
    const next = posts[randomInt(Math.max(posts.length, 1))] ?? othersPosts(context.state).find(isNew);
    if (!next) throw refusal('VERIFICATION_TASK_NO_SOCIAL_TASKS');
    const check: Api<'VerificationTask'> = {
      ...newTask(context.state, 'VerificationTask'),
      maxEnergyReward: Math.round(maxEnergyReward / checksPerDay),
      isRated: false,
      socialTask: next,
      remainingVerificationAttempts: 3,
    };
    checks.push(check);
    return check;
  },
  completeVerificationTask({ taskId, token }: { taskId: string; token?: string }, context) {
    const player = signedIn(context);
    const task = running(
      tasksOf(player).checks.find(({ id }) => id === taskId),
      taskId,
    );
    const { socialTask: post } = task;
    const sharer = othersPosts(context.state).includes(post)
      ? undefined
      : findPost(sharedPosts(context.state), post.id).player;
    if (token?.toUpperCase() === post.token) {
      end(context.state, player, 'VerificationTask', task, 1 / checksPerDay);
      if (sharer) end(context.state, sharer, 'SocialTask', post, 1);
    } else if (--task.remainingVerificationAttempts === 0 || !token)
      end(context.state, player, 'VerificationTask', task, 0);
    return task;
  },
  rateVerificationTaskPet({ taskId, rate }: { taskId: string; rate: 'LIKE' | 'DISLIKE' }, context) {
    const task = tasksOf(signedIn(context)).checks.find(({ id }) => id === taskId);
    if (!task?.socialTask.pet || task.isRated) throw refusal('TASK_WRONG_STATE');
    task.isRated = true;
    task.socialTask.pet[rate === 'LIKE' ? 'likeCount' : 'dislikeCount']++;
    return true;
  },

  moveTaskConfig(_, context) {
    const { move } = tasksOf(signedIn(context));
    return { canStart: !move, maxEnergyReward, currentTask: move };
  },
  createMoveTask(_, context) {
    const own = tasksOf(signedIn(context));
    if (own.move) throw refusal('TASK_CREATE_FORBIDDEN');
    return (own.move = { ...newTask(context.state, 'MoveTask'), ...walksOf(context.state) });
  },
  markMoveTaskDone(
    {
      taskId,
      signature,
      ...done
    }: { taskId: string; signature: string; elapsedTimeSeconds: number; traveledDistanceMeters: number },
    context,
  ) {
    const player = signedIn(context);
    const task = running(tasksOf(player).move, taskId);
    checkSignature(player, signature, [taskId, done.elapsedTimeSeconds, done.traveledDistanceMeters]);
    end(context.state, player, 'MoveTask', task, done.traveledDistanceMeters / task.maxDistanceMeters);
    return Object.assign(task, done);
  },

  playTaskConfig(_, context) {
    const { play } = tasksOf(signedIn(context));
    return { canStart: !play, maxEnergyReward, currentTask: play };
  },
  createPlayTask(_, context) {
    const own = tasksOf(signedIn(context));
    if (own.play) throw refusal('TASK_CREATE_FORBIDDEN');
    return (own.play = { ...newTask(context.state, 'PlayTask'), maxPoints: 1000 });
  },
  markPlayTaskDone(
    {
      taskId,
      signature,
      ...done
    }: { taskId: string; signature: string; gainedPoints: number; livesCount: number; fruitsCount: number },
    context,
  ) {
    const player = signedIn(context);
    const task = running(tasksOf(player).play, taskId);
    checkSignature(player, signature, [taskId, done.gainedPoints, done.livesCount, done.fruitsCount]);
    end(context.state, player, 'PlayTask', task, done.gainedPoints / task.maxPoints);
    return Object.assign(task, done);
  },

  tasksHistory({ paginationInput }: { paginationInput: Api<'TaskPaginationInput'> }, context) {
    const { statuses } = paginationInput;
    const { history } = tasksOf(signedIn(context));
    return paged(
      history.filter(({ status }) => !statuses || statuses.includes(status)),
      paginationInput,
    );
  },

  moderationSocialTask(_, context) {
    moderator(context);
    return waitingPosts(context.state)[0]?.post;
  },
  moderationSocialTasks(_, context) {
    moderator(context);
    return waitingPosts(context.state).map(({ post }) => post);
  },
  moderateSocialTask(
    {
      taskId,
      token,
      moderatorRejectReason,
    }: { taskId: string; token?: string; moderatorRejectReason?: Api<'ModeratorRejectReason'> },
    context,
  ) {
    moderator(context);
    const { player, post } = findPost(waitingPosts(context.state), taskId);
    if (!moderatorRejectReason && token?.toUpperCase() !== post.token) return false;
    post.moderatorRejectReason = moderatorRejectReason;
    if (player) end(context.state, player, 'SocialTask', post, moderatorRejectReason ? 0 : 1);
    else post.status = moderatorRejectReason ? 'FAILED' : 'COMPLETED';
    return true;
  },
  failUncompletedSocialTasks(_, context) {
    administrator(context);
    for (const {
      player,
      tasks: { social },
    } of allTasks(context.state)) {
      if (social && social.status !== 'COMPLETED' && social.status !== 'FAILED')
        end(context.state, player, 'SocialTask', social, 0);
    }
    return true;
  },
  iterateGame(_, context) {
    administrator(context);
    endDay(context.state);
    return true;
  },
} satisfies Resolvers<Context>;

export const taskControls = {
  endDay: ({ state }: World) => endDay(state),
  /** Begins or ends the counting of a round's rewards. A given end stands until it's taken away: the next is late. */
  setRound({ state }: World, { status = 'COMPLETED', endDate }: Partial<State['round']>) {
    state.round = { status, endDate };
  },
  /** Sets how far and how long the next walks are. */
  setWalks({ state }: World, limits: Partial<ReturnType<typeof walksOf>>) {
    return Object.assign(walksOf(state), limits);
  },
};
