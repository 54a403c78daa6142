"""Puppy Patch: somebody whistles in A, to a ukulele and a clarinet, and a chase for the free spins."""

from functools import partial

from machines.parts import voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from machines.parts.tunes import Tunes
from sounds.studio import PURE, WOOD, air, hertz, struck

UKULELE, BASS, BASSOON, CLARINET, PICCOLO, WHISTLE, XYLOPHONE, DRUMS = 24, 32, 70, 71, 72, 78, 13, -8
STROLL = Tunes(  # it skips, and looks around in between
    {
        "I": ("E4+G4+C5", "C3 G2", "G5:.25 G5 E5:.5 C5 E5 G5:.75 A5:.25 G5:1"),
        "vi": ("E4+A4+C5", "A2 E2", "A5:.25 A5 E5:.5 C5 E5 A5:.75 B5:.25 C6:1"),
        "IV": ("F4+A4+C5", "F2 C3", "A5:.25 A5 F5:.5 C5 F5 A5:.75 C6:.25 D6:1"),
        "V": ("F4+G4+B4", "G2 D3", "B5:.25 B5 G5:.5 D5 G5 B5:.5 D6 F6:1"),
    },
    "36:.75 38:.25 36:.5 38 36:.75 38:.25 36:.5 38",
    calls={
        "PayTableOpen": "G5:.25 - G5 C6:1",
        "TakeWin": "C6:.125 E6 G6:.25 E6 C7:1",
        "ScatterEnd": "C7:.25 - C7 - G6:.125 A6 G6 E6 C6:.5 G5 C6:2",
        "FiveInRow": "C5:.25 C5 E5 G5 - C6 C6 E6",
        "FreeSpinsStart": "G5:.25 G5 E5:.5 C5:.25 C5 E5:.5 G5:1",
        "FreeSpinsEndDialog": "E6:.25 E6 C6:.5 A5:.25 A5 F5:.5 G5 B5",
    },
)
BAND = Band(up=-3, tempo=148, lead=CLARINET, sparkle=XYLOPHONE, chords=UKULELE, bass=BASS, tunes=STROLL)

VERSE = """E5:.5 C#5 E5 A5 - A5 G#5:.25 A5 B5:.5   F#5:.5 D5 F#5 B5 - B5 A#5:.25 B5 C#6:.5   E6:.5 C#6 A5 E5 F#5 A5 G#5 B5   A5:1 - E5:.5 E5 A5:1
           E5:.5 C#5 E5 A5 - A5 G#5:.25 A5 B5:.5   F#5:.5 D5 F#5 B5 - B5 D6 C#6   B5:.5 G#5 E5 G#5 B5 D6 C#6 B5   A5:1 A5:.5 A5 A5:1 - """
REFRAIN = """D6:1 A5:.5 F#5 D5:1 F#5   C#6:1 A5:.5 E5 C#5:1 E5   B5:.5 A5 G#5 F#5 E5 G#5 B5 D6   C#6:1.5 E6:.5 C#6:1 -
             D6:1 A5:.5 F#5 D5:1 F#5   C#6:1 A5:.5 E5 C#5:1 E5   F#5:.5 A5 G#5 B5 E5 G#5 B5 G#5   A5:1 E5:.5 E5 A5:1 - """
BASE_GAME = partial(
    arrange,
    122,
    4,
    "A Bm A A A Bm E7 A " * 2 + "D A E7 A D A E7 A " * 2,
    [
        (BASS, -4, "r:1 f r f"),
        (UKULELE, -7, "-:.5 c:.25 -:.25 -:.5 c:.25 c:.25 -:.5 c:.25 -:.25 -:.5 c:.25 c:.25", -0.35),
        (BASSOON, -11, "r:.5 - - - f - r -", 0.3),
        (DRUMS, -15, "36:.5 70 37 70 36 70 37 70"),
    ],
    [(WHISTLE, 0, 0, VERSE * 2 + REFRAIN * 2), (CLARINET, -6, 8, VERSE + REFRAIN * 2), (XYLOPHONE, -10, 16, REFRAIN)],
    swing=0.6,
)

CHASE = """A5:.25 B5 C#6 D6 E6:.5 C#6 A5:.25 C#6 E6 C#6 A5:.5 E5   B5:.25 C#6 D6 E6 F#6:.5 D6 B5:.25 D6 F#6 D6 B5:.5 F#5
           E6:.25 D6 C#6 B5 A5:.5 C#6 E6:.25 F#6 G#6 F#6 E6:.5 D6   C#6:.25 E6 D6 B5 A5 G#5 A5 B5 A5:.5 E5 A5:1 """
FREE_SPINS = partial(
    arrange,
    146,
    4,
    "A Bm E7 A " * 6,
    [
        (BASS, -3, "r:.5 o f o r o f o"),
        (UKULELE, -8, "-:.5 c:.25 -:.25 " * 4, -0.3),
        (DRUMS, -10, "36:.5 38 36:.25 36 38:.5 36 38 36:.25 38 38:.5"),
    ],
    [(PICCOLO, -1, 0, CHASE * 2), (CLARINET, -1, 8, CHASE * 2), (PICCOLO, -2, 16, CHASE * 2), (XYLOPHONE, -5, 16, CHASE * 2)],
    level=-20,
)


def flap():
    """The little door of the kitchen swings, twice."""
    swings = ((0, 1, struck(WOOD, 190, 0.14, bend=0.3)), (0.09, 0.45, struck(WOOD, 240, 0.1, bend=0.3)))
    hinge = (0.01, 0.1, struck(PURE, hertz("E6"), 0.07, bend=0.3)), (0, 0.14, air(0.1, ((0, 700, 0), (0.3, 1500, 1), (1, 500, 0)), 0.6))
    return reel_stop(*swings, *hinge)


VOICES = {
    "queen": (CLARINET, "E5:.25 A5 C#6:.5 B5:.25 C#6 E6:1.5"),
    "puppy": (XYLOPHONE, "A5:.125 A5 - E6 E6 - A6:.75"),
    "hydrant": (BASSOON, "A3:.25 E4 C#4 E4 A4:1"),
    "duck": (CLARINET, "E6:.125 C#6 - - E6 C#6 - - A5:.75"),
    "bowl": (UKULELE, "A4:.125 C#5 E5 A5:1.4"),
    "kennel": (PICCOLO, "A5:.33 A5 C#6 E6:.5 C#6 E6:2", -19),
    "dig": (XYLOPHONE, "A4:.125 B4 C#5 D5 E5 F#5 G#5 A5 C#6 E6 A6:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": flap}
SOUNDS |= voices.sounds(BAND, VOICES, UKULELE, ("10", "J", "Q", "K", "A"))
