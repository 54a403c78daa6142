"""On the meadow: a lazy waltz of the shears, and what a sheep and a wolf think of it."""

from functools import partial

from machines.farm.music import ACCORDION, BAND, BASS, DRUMS, GUITAR, HARMONICA, WHISTLE
from machines.parts.arranger import arrange
from sounds.studio import METAL, PURE, WOOD, air, effect, hertz, mix, room, struck

WALTZ = """D5:1 G5 B5   A5:2 G5:1   E5:1 G5 C6   B5:3   D6:1 B5 G5   A5:1.5 B5:.5 C6:1   B5:1 A5 F#5   G5:3 """
LOOP = partial(
    arrange,
    128,
    3,
    "G D C G G Am D7 G " * 2,
    [
        (BASS, -3, "r:1 -:2"),
        (GUITAR, -7, "-:1 c:.5 -:.5 c:.5 -:.5", -0.3),
        (DRUMS, -17, "36:1 70 70"),
    ],
    [(WHISTLE, -3, 0, WALTZ), (HARMONICA, -1, 8, WALTZ), (ACCORDION, -10, 8, WALTZ)],
    level=-23,
)


def snips():
    """Four bites of the shears."""
    cuts = []
    for step in range(4):
        at = 0.19 * step
        cuts += [(at, 0.5, struck(METAL, 2300 + 140 * step, 0.05)), (at + 0.06, 0.8, struck(METAL, 3100 + 140 * step, 0.07))]
        cuts.append((at, 0.3, air(0.1, ((0, 3600, 0), (0.4, 6200, 1), (1, 3000, 0)), 0.7)))
    return effect(mix(*cuts), -23)


def growl():
    """It was no sheep."""
    throat = ((0.035 * step, 0.8 - 0.02 * step, struck(WOOD, 74 + 9 * (step % 3), 0.12, bend=0.4)) for step in range(18))
    return effect(room(mix(*throat, (0, 0.5, struck(PURE, hertz("G2"), 0.8, bend=0.5))), 0.25), -18)


SOUNDS = {
    "GameLoop": LOOP,
    "GameClick": snips,
    "GameWin": partial(BAND.run, "G5:.125 C6 E6 G6:.8", -19),
    "GameLose": growl,
    "EndScreen": partial(BAND.fanfare, "G4:.333 C5 D5 E5:.667 C5:.333 G5 E5 G5", "E5+C6"),
}
