"""The race: a band that waits, a band that runs, and a deck full of people."""

from functools import partial

import numpy as np

from machines.parts.arranger import arrange
from machines.rurazazazude.music import BAND, BANJO, CLARINET, DRUMS, GALLOP, PICCOLO, PIZZICATO, TROMBONE, TRUMPET, TUBA, XYLOPHONE
from sounds.studio import METAL, WOOD, air, effect, loop, mix, room, struck

WAITING = partial(
    arrange,
    112,
    4,
    "C Am Dm G7 " * 2,
    [(TUBA, -4, "r:.6 -:.4 f:.6 -:.4 r:.6 -:.4 f:.6 -:.4"), (PIZZICATO, -6, "-:1 c:.3 -:.7 -:1 c:.3 -:.7", -0.3), (DRUMS, -15, "42:.5 42 42 42 42 42 42 42:.25 42")],
    [(CLARINET, -1, 0, "E5:.5 - E5 - G5:1 E5   A5:.5 - A5 - C6:2   F5:.5 - F5 - A5:1 F5   G5:.5 A5 B5 A5 G5:2 " * 2), (XYLOPHONE, -7, 16, "C6:4 ")],
    swing=0.62,
    level=-21,
)
RACING = partial(
    arrange,
    176,
    4,
    "C F G7 C " * 4,
    [
        (TUBA, -2, "r:.5 -:.5 f:.5 -:.5 r:.5 -:.5 f:.5 -:.5"),
        (BANJO, -8, "-:.5 c:.3 -:.2 " * 4, -0.3),
        (DRUMS, -7, "36:.5 38:.25 38 " * 4),
    ],
    [(TRUMPET, -2, 0, GALLOP * 2), (PICCOLO, -4, 8, GALLOP * 2), (TROMBONE, -2, 8, GALLOP * 2)],
    level=-20,
)


def paddling():
    """Ten feet under water."""
    strokes = [(0.11 * step, 0.6 + 0.4 * (step % 3 == 0), air(0.2, ((0, 500 + 90 * (step % 4), 0), (0.25, 1500 + 130 * (step % 5), 1), (1, 420, 0)), 0.6, seed=step)) for step in range(18)]
    return loop(mix(*strokes), 1.98, -27)


def shot():
    """Of a cork."""
    return effect(room(mix((0, 1, air(0.12, ((0, 2600, 1), (0.3, 1100, 0.6), (1, 500, 0)), 0.9)), (0, 1, struck(WOOD, 150, 0.12, bend=0.9)), (0.02, 0.3, struck(METAL, 900, 0.2))), 0.4), -17)


def cheer():
    chance = np.random.default_rng(11)
    shout = [(0.04 * step, 0.7, air(1.3, ((0, 560 + 30 * step, 0), (0.12, 980 + 40 * step, 1), (0.6, 860, 0.7), (1, 520, 0)), 0.35, seed=50 + step)) for step in range(6)]
    claps = [(0.15 + chance.uniform(0, 1.2), 0.2, air(0.05, ((0, 1600, 1), (1, 1200, 0)), 0.8, seed=step)) for step in range(34)]
    return effect(room(mix(*shout, *claps), 0.3), -20, fade=0.3)


SOUNDS = {
    "BackgroundWaiting": WAITING,
    "BackgroundRacing": RACING,
    "DuckSplash1": paddling,
    "GunShot": shot,
    "Cheer1": cheer,
    "GameWin": partial(BAND.fanfare, "C5:.25 C5 C5:.5 E5 G5 C6 E6", "G5+C6"),
    "GameLose": partial(BAND.fanfare, "G5:.5 F5 E5 D5 C5 B4", "C4+G4"),
}
