"""Harvest Hill: a harmonica and a banjo in G, and a barn dance for the free spins."""

from functools import partial

from machines.parts import tunes, voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import WOOD, air, struck

ACCORDION, HARMONICA, GUITAR, BASS, BANJO, FIDDLE, WHISTLE, DRUMS = 21, 22, 25, 32, 105, 110, 78, -8
BAND = Band(up=-5, tempo=160, lead=HARMONICA, sparkle=BANJO, chords=ACCORDION, bass=BASS, tunes=tunes.REEL)

VERSE = """D5:1 B4:.5 D5 G5:1.5 A5:.5   B5:1 A5:.5 G5 E5:2   C5:1 E5:.5 G5 A5:1 G5:.5 E5   D5:3 -:1
           D5:1 B4:.5 D5 G5:1.5 A5:.5   B5:1 D6:.5 B5 A5:1 G5   E5:.5 G5 A5 G5 F#5:1 A5   G5:3 -:1 """
REFRAIN = """B5:.5 B5 C6 D6 E6:1 D6   C6:.5 C6 B5 A5 G5:2   A5:.5 A5 B5 C6 D6:1 C6   B5:3 -:1
             B5:.5 B5 C6 D6 E6:1 G6   E6:.5 D6 C6 A5 G5:1 E5   D5:.5 G5 B5 D6 C6:1 F#5   G5:3 -:1 """
BASE_GAME = partial(
    arrange,
    116,
    4,
    "G Em C D G G D7 G " * 2 + "G C D G G C D7 G " * 2,
    [
        (BASS, -3, "r:1 f r f"),
        (GUITAR, -7, "-:.5 c:.3 -:.2 -:.5 c:.3 -:.2 -:.5 c:.3 -:.2 -:.5 c:.3 -:.2", -0.35),
        (BANJO, -11, "x:.25 y z y x y z y x y z y x y z y", 0.4),
        (DRUMS, -14, "36:.5 70 38 70 36 70 38 70"),
    ],
    [(HARMONICA, -1, 0, VERSE * 2 + REFRAIN * 2), (WHISTLE, -9, 8, VERSE), (FIDDLE, -7, 24, REFRAIN)],
    swing=0.56,
)

DANCE = """G5:.25 A5 B5 G5 D6:.5 B5 G5:.25 A5 B5 D6 C6:.5 A5   F#5:.25 G5 A5 F#5 D5:.5 F#5 A5:.25 C6 B5 A5 G5:1
           E5:.25 G5 C6 E6 D6:.5 C6 B5:.25 C6 D6 B5 G5:1   A5:.25 B5 C6 A5 F#5 G5 A5 F#5 G5:.5 B5 G5:1 """
FREE_SPINS = partial(
    arrange,
    134,
    4,
    "G D7 C D7 " * 6,
    [
        (BASS, -3, "r:.5 - f - r - f -"),
        (ACCORDION, -9, "-:.5 c:.3 -:.2 -:.5 c:.3 -:.2 -:.5 c:.3 -:.2 -:.5 c:.3 -:.2", -0.3),
        (DRUMS, -10, "36:.5 39 36 39 36:.25 36 39:.5 36 39"),
    ],
    [(FIDDLE, 0, 0, DANCE * 2), (HARMONICA, -2, 8, DANCE * 2), (FIDDLE, 0, 16, DANCE * 2), (BANJO, -4, 16, DANCE * 2)],
    level=-20,
)


def gate():
    """A wooden gate falls shut, and its latch drops."""
    wood = (0, 1, struck(WOOD, 140, 0.2, bend=0.4)), (0.004, 0.5, struck(WOOD, 520, 0.06))
    latch = (0.07, 0.45, struck(WOOD, 1500, 0.04)), (0.11, 0.25, struck(WOOD, 1900, 0.03))
    return reel_stop(*wood, *latch, (0, 0.1, air(0.12, ((0, 900, 0), (0.2, 1500, 1), (1, 500, 0)), 0.6)))


VOICES = {
    "queen": (FIDDLE, "D5:.25 G5 B5:.5 A5:.25 B5 D6:1.5"),
    "ewe": (HARMONICA, "G4+B4:.25 D5+G5 B4+D5 G5+B5:1.2"),
    "hen": (BANJO, "D6:.125 - D6 - D6 - B6:.25 D6:.5"),
    "sunflower": (WHISTLE, "G5:.25 B5 D6:1.2"),
    "apple": (GUITAR, "G4:.125 B4 D5 G5:1.4"),
    "barn": (ACCORDION, "G4+B4:.33 G4+B4 A4+D5 B4+G5:2", -19),
    "wool": (BANJO, "G5:.167 B5 D6 B5 D6 G6 D6 G6:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": gate}
SOUNDS |= voices.sounds(BAND, VOICES, GUITAR, ("10", "J", "Q", "K", "A"))
