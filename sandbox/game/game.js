// A small runner: tap, click or press a key to jump over stones and into fruits.
// It stands in for the hosted game, and speaks as that does with the app around it.

/** The app and the page take only messages that carry this. */
const sender = 'runnergamebridge';

/**
 * `data` is turned into a string of its own inside the message, so the receiver parses twice.
 * Without data the key is left out.
 */
function tell(title, data) {
  const message = JSON.stringify({ sender, title, data: data && JSON.stringify(data) });
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
  else window.parent.postMessage(message, '*');
}

const canvas = document.querySelector('canvas');
const pause = document.querySelector('button');
const pen = canvas.getContext('2d');
const pet = Object.assign(new Image(), { src: '/files/corgi' });

const gravity = 30; // metres and seconds, everywhere
/**
 * A jump peaks at about 12² / (2 × 30) = 2.4 metres and lasts 0.8 seconds, enough to reach fruits
 * at height 2.
 */
const jumpSpeed = 12;
const fruitHeight = 2;
const sight = 16;
const petAt = 2;

/**
 * Until launch data brings a target, the infinite score means that no run can be won.
 */
let rules = { lives: 3, score: Infinity, scorePerFruit: 10, scorePerMeter: 1, difficult: 1 };
let run;
let isRunning = false;
let last = 0;

function startOver() {
  run = { distance: 0, height: 0, rise: 0, lives: rules.lives, fruits: 0, things: [], next: 8, isWon: false };
}

/**
 * At difficulty 1 and 200 metres this gives 5 + 1 + 2 = 8 metres per second.
 */
const speed = () => 5 + rules.difficult + run.distance / 100;
const score = () => Math.floor(run.distance * rules.scorePerMeter) + run.fruits * rules.scorePerFruit;
const figures = () => ({ score: score(), countEatenFruits: run.fruits, lives: run.lives });
const event = () => ({
  distanceMeters: Math.floor(run.distance),
  speedMetersPerSecond: Math.round(speed()),
  fruitsCollected: run.fruits,
});

function stop(title, data) {
  isRunning = false;
  pause.hidden = true;
  tell(title, data);
}

/** What the pet has just met, or passed. */
function meet(thing) {
  // A fruit is caught between 1 and 3 metres up; a stone is hit by a pet lower than 0.8.
  const isHit = thing.isFruit ? Math.abs(run.height - fruitHeight) < 1 : run.height < 0.8;
  if (thing.isFruit && isHit) run.fruits++;
  if (!thing.isFruit && isHit) run.lives--;
  const outcome = thing.isFruit ? ['fruit-avoided', 'fruit-collected'] : ['obstacle-avoided', 'obstacle-collided'];
  if (run.lives > 0) tell(outcome[Number(isHit)], event()); // the end tells of the last life itself
  return isHit;
}

function move(seconds) {
  run.distance += speed() * seconds;
  run.rise -= gravity * seconds;
  // On the ground `rise` keeps falling, but the height stops at 0 and a jump sets `rise` afresh.
  run.height = Math.max(0, run.height + run.rise * seconds);
  // Things appear just beyond the right edge, at gaps of 5 to 11 metres.
  if (run.distance + sight > run.next) {
    run.things.push({ at: run.next, isFruit: Math.random() < 0.5 });
    run.next += 5 + Math.random() * 6;
  }
  for (const thing of run.things) {
    // `isMet` makes a thing count once, though it stays in the list for later frames while it
    // slides out of view.
    if (thing.isMet || thing.at > run.distance + petAt) continue;
    thing.isMet = true;
    thing.isEaten = meet(thing) && thing.isFruit;
  }
  run.things = run.things.filter(({ at, isEaten }) => !isEaten && at > run.distance - 1);
  // Losing is checked first, so a last life lost in the winning step is a loss. `isWon` lets the
  // run continue after a win without announcing it again.
  if (run.lives <= 0) stop('loose', { ...figures(), eventData: event() });
  else if (!run.isWon && score() >= rules.score) {
    run.isWon = true;
    stop('win', figures());
  }
}

function draw() {
  const { innerWidth: width, innerHeight: height, devicePixelRatio: ratio } = window;
  // Setting the size also resets the canvas state, so the scaling below doesn't add up from frame
  // to frame.
  Object.assign(canvas, { width: width * ratio, height: height * ratio });
  pen.scale(ratio, ratio);
  const metre = width / sight;
  const ground = height * 0.8;
  const isDark = rules.theme === 'dark';
  pen.fillStyle = isDark ? '#23242a' : '#bde8f7';
  pen.fillRect(0, 0, width, height);
  pen.fillStyle = '#40bf95';
  pen.fillRect(0, ground, width, height);
  for (const { at, isFruit } of run.things) {
    const [x, y] = [(at - run.distance) * metre, ground - (isFruit ? fruitHeight * metre : 0)];
    pen.fillStyle = isFruit ? '#ee7f7f' : '#ad7b60';
    pen.beginPath();
    pen.arc(x, y, metre * (isFruit ? 0.35 : 0.5), isFruit ? 0 : Math.PI, 2 * Math.PI);
    pen.fill();
  }
  const size = 1.8 * metre;
  pen.save();
  pen.scale(-1, 1); // it was drawn looking back
  // Mirroring flips the x axis, so the negative position lands the pet at `petAt` metres from the
  // left.
  pen.drawImage(pet, -petAt * metre - size / 2, ground - run.height * metre - size * 0.95, size, size);
  pen.restore();
  pen.fillStyle = isDark ? '#fff' : '#2f3342';
  pen.font = '700 18px system-ui';
  pen.fillText(`${score()}   ${'♥'.repeat(Math.max(run.lives, 0))}`, 16, 36);
}

function frame(time) {
  // Caps a step at 0.05 seconds, so a tab that slept doesn't carry the pet through things. `last`
  // moves on during a pause too.
  if (isRunning) move(Math.min(time - last, 50) / 1000);
  last = time;
  draw();
  requestAnimationFrame(frame);
}

function jump() {
  if (isRunning && run.height === 0) run.rise = jumpSpeed;
}

const orders = {
  getLaunchData(data) {
    rules = { ...rules, ...data };
    startOver();
    tell('onReady');
  },
  // After a loss this begins a new run; after a pause or a win it resumes the current one.
  play() {
    if (run.lives <= 0) startOver();
    isRunning = true;
    pause.hidden = rules.showPause === false;
  },
};

window.addEventListener('message', ({ data }) => {
  if (typeof data !== 'string') return;
  const { sender: from, message, data: content } = JSON.parse(data);
  if (from === sender) orders[message]?.(content);
});
window.addEventListener('pointerdown', jump);
window.addEventListener('keydown', jump);
pause.addEventListener('click', () => stop('fruit-pause', figures()));

// `draw` reads `run`, so a run must exist before the first frame.
startOver();
requestAnimationFrame(frame);
// A picture that fails to load is reported, and loading goes on.
await pet.decode().catch(error => tell('error', { error: String(error) }));
// Rounding makes the tenth and last value just under 1, so the loop runs ten times, for about a
// second.
for (let value = 0.1; value <= 1; value += 0.1) {
  tell('setLoadingProgressValue', { value });
  await new Promise(resolve => setTimeout(resolve, 100)); // the hosted game is much larger
}
tell('gameInited');
