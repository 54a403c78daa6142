"""Midnight Mix: house in A minor, and its last, brightest hour for the free spins."""

from functools import partial

from machines.parts import tunes, voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import PURE, WOOD, air, struck

PIANO, VIBES, STABS, SYNTH_BASS, SQUARE, SAW, PAD, PLUCK, DRUMS = 4, 11, 62, 38, 80, 81, 89, 6, -25
BAND = Band(up=-3, tempo=140, lead=SAW, sparkle=PLUCK, chords=PIANO, bass=SYNTH_BASS, tunes=tunes.CLUB)

HOOK = """A4:.5 -:.25 A4 C5:.5 E5 -:.5 D5 C5 A4   C5:.5 -:.25 C5 F5:.5 E5 -:.5 C5 A4:1   G4:.5 -:.25 G4 C5:.5 E5 -:.5 G5 E5 C5   B4:.5 D5 G5 D5 B4:2 """
REFRAIN = """E5:.75 E5 E5:.5 D5:.75 C5 A4:.5   A5:.75 A5 G5:.5 F5:.75 E5 C5:.5   G5:.75 G5 G5:.5 E5:.75 D5 C5:.5   D5:.75 E5 D5:.5 B4:2
             E5:.75 E5 E5:.5 D5:.75 C5 A4:.5   A5:.75 A5 C6:.5 A5:.75 G5 F5:.5   E5:.75 G5 C6:.5 B5:.75 G5 E5:.5   A5:3 -:1 """
FOUR_TO_THE_FLOOR = "36+42:.5 46 36+39+42 46 36+42 46 36+39+42 46:.25 42"
BASE_GAME = partial(
    arrange,
    122,
    4,
    "Am F C G " * 4 + "Am F C G Am F C Am " * 2,
    [
        (SYNTH_BASS, -3, "-:.5 r -:.25 r r:.5 -:.5 r -:.25 o r:.5"),
        (PIANO, -7, "-:.5 c:.3 -:.45 c:.5 -:.75 c:.3 -:.45 c:.5 -:.25", -0.3),
        (PAD, -16, "c:4"),
        (DRUMS, -7, FOUR_TO_THE_FLOOR),
    ],
    [(VIBES, 0, 0, HOOK * 2), (SQUARE, -6, 8, HOOK * 2), (VIBES, -3, 8, HOOK * 2), (SAW, -4, 16, REFRAIN * 2), (PLUCK, -7, 24, REFRAIN)],
)

ANTHEM = """A5:.5 A5:.25 C6 E6:.5 D6 C6 A5 C6:1   F5:.5 F5:.25 A5 C6:.5 A5 F6 E6 C6:1
            G5:.5 G5:.25 C6 E6:.5 C6 G6 E6 D6:1   B5:.5 D6 G6 F6 E6 D6 B5:1 """
FREE_SPINS = partial(
    arrange,
    132,
    4,
    "Am F C G " * 6,
    [
        (SYNTH_BASS, -2, "-:.25 r r r -:.25 r r r -:.25 r r r -:.25 o r o"),
        (STABS, -8, "c:.3 -:.45 c:.3 -:.45 c:.5 c:.3 -:.45 c:.3 -:.45 c:.5", -0.3),
        (DRUMS, -5, FOUR_TO_THE_FLOOR),
    ],
    [(SAW, -2, 0, ANTHEM * 2), (SQUARE, 0, 8, ANTHEM * 2), (SAW, -2, 16, ANTHEM * 2), (PLUCK, -4, 16, ANTHEM * 2)],
    level=-20,
)


def scratch():
    """A hand on the record, and the drum under it."""
    push = air(0.07, ((0, 900, 0), (0.4, 2600, 1), (1, 4200, 0)), 0.5)
    pull = air(0.08, ((0, 3800, 0), (0.4, 2200, 1), (1, 800, 0)), 0.5)
    return reel_stop((0, 1, struck(PURE, 62, 0.2, bend=1.6)), (0, 0.28, push), (0.07, 0.22, pull), (0, 0.16, struck(WOOD, 900, 0.03)))


VOICES = {
    "queen": (SAW, "A4:.25 C5 E5:.5 D5:.25 E5 A5:1.5"),
    "dj": (SQUARE, "A4:.125 A4 - A4 C5:.25 E5 A5:1"),
    "headphones": (VIBES, "E5:.25 G5 E5 A5:1"),
    "microphone": (PLUCK, "A5:.125 C6 E6 C6 A6:1"),
    "cocktail": (VIBES, "C6:.167 E6 G6 B6:1"),
    "ball": (STABS, "A4+C5:.33 A4+C5 C5+E5 E5+A5:2", -19),
    "deck": (PLUCK, "A5:.167 C6 E6 C6 E6 A6 E6 A6 C7:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": scratch}
SOUNDS |= voices.sounds(BAND, VOICES, PLUCK, ("10", "J", "Q", "K", "A"))
