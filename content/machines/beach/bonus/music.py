"""The treasure hunt: a lazy stroll along the water, and what the detector and the spade say."""

from functools import partial

from machines.beach.music import BAND, BASS, DRUMS, MARIMBA, STEEL_DRUM, UKULELE, WHISTLE
from machines.parts.arranger import arrange
from sounds.studio import PURE, WOOD, air, effect, hertz, mix, room, struck

STROLL = """A5:.75 C6 A5:.5 F5:1 G5   Bb5:.75 A5 G5:.5 D5:2   E5:.75 G5 Bb5:.5 A5:1 G5   A5:.75 G5 F5:.5 C5:2
            A5:.75 C6 D6:.5 C6:1 A5   Bb5:.75 C6 D6:.5 F6:2   E6:.75 D6 C6:.5 Bb5:1 G5   F5:3 -:1 """
LOOP = partial(
    arrange,
    112,
    4,
    "F Bb C7 F  F Bb C7 F " * 2,
    [
        (BASS, -4, "r:1 - f -"),
        (UKULELE, -6, "-:.5 c:.3 -:.2 c:.3 -:.7 c:.3 -:.2 c:.3 -:.7 c:.3 -:.2", -0.3),
        (DRUMS, -16, "70:.5 70 69 70 " * 2),
    ],
    [(MARIMBA, 0, 0, STROLL), (STEEL_DRUM, 0, 8, STROLL), (WHISTLE, -8, 8, STROLL)],
    level=-17,  # the program plays it at half its volume
)


def detector():
    """It beeps faster and higher as it nears its find."""
    beeps, at = [], 0.0
    for step in range(9):
        beeps.append((at, 0.6 + 0.04 * step, struck(PURE, hertz("C6") * 2 ** (step / 12), 0.09)))
        at += 0.2 - 0.017 * step
    return effect(room(mix(*beeps, (at, 0.9, struck(PURE, hertz("C7"), 0.5))), 0.2), -22)


def dig():
    scoop = air(0.3, ((0, 1800, 0), (0.12, 3200, 1), (0.6, 1600, 0.5), (1, 900, 0)), 1.1)
    return effect(mix((0, 1, scoop), (0.02, 0.5, struck(WOOD, 120, 0.14, bend=0.5)), (0.24, 0.35, scoop)), -18)


SOUNDS = {
    "GameLoop": LOOP,
    "GameDetector1": detector,
    "GameDig": dig,
    "GameReveal": partial(BAND.run, "G5:.125 C6 E6 G6 C7:1", -19),
    "EndScreen": partial(BAND.fanfare, "C5:.75 E5 G5:.5 A5:.75 G5 E5:.5", "E5+C6"),
}
