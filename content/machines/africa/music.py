"""Amber Savanna: a kalimba and voices in D, and the drums at the fire for the free spins."""

from functools import partial

from machines.parts import voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from machines.parts.tunes import Tunes
from sounds.studio import METAL, WOOD, air, struck

MARIMBA, GUITAR, BASS, CHOIR, FLUTE, KALIMBA, TAIKO, DRUMS = 12, 24, 32, 52, 75, 108, 116, -8
CALLS = Tunes(  # one voice calls, and all answer
    {
        "I": ("E4+G4+C5", "C3 G2", "G5:.5 C6:.25 C6 A5:.5 G5 E5:.25 G5 E5:.5 C5:1"),
        "vi": ("E4+A4+C5", "A2 E3", "A5:.5 C6:.25 C6 E6:.5 C6 A5:.25 C6 A5:.5 E5:1"),
        "IV": ("F4+A4+C5", "F2 C3", "A5:.5 C6:.25 C6 D6:.5 C6 A5:.25 C6 A5:.5 F5:1"),
        "V": ("D4+G4+B4", "G2 D3", "B5:.5 D6:.25 D6 B5:.5 A5 G5:.25 A5 B5:.5 D6:1"),
    },
    "36:.5 38:.25 38 36:.5 38 36:.25 36 38:.5 36 38",
    {"F": "E", "B": "A"},
    {
        "PayTableOpen": "C6:.25 A5 G5:.5 C6:1",
        "TakeWin": "G6:.167 A6 C7:1",
        "ScatterEnd": "C7:.25 A6 G6 E6 G6 E6 D6 C6:2",
        "FiveInRow": "G5:.25 G5 A5 C6 A5 C6 D6 E6",
        "FreeSpinsStart": "C5:.5 C5:.25 D5 E5:.5 G5 A5 G5",
        "FreeSpinsEndDialog": "E6:.5 D6:.25 C6 A5:.5 G5 A5 B5",
    },
)
BAND = Band(up=2, tempo=132, lead=FLUTE, sparkle=KALIMBA, chords=MARIMBA, bass=BASS, tunes=CALLS)

CALL = """A5:.5 B5 D6:1 B5:.5 A5 F#5:1   E5:.5 F#5 A5:1.5 -:1.5   B5:.5 D6 E6:1 D6:.5 B5 A5:1   F#5:.5 E5 D5:1.5 -:1.5
          A5:.5 B5 D6:1 E6:.5 D6 B5:1   A5:.5 B5 F#5:1.5 -:1.5   E5:.5 F#5 A5 B5 A5 F#5 E5 F#5   D5:2 -:2 """
ANSWER = """-:4   D5+F#5:.5 D5+F#5 E5+A5:1 D5+F#5:2   -:4   D5+F#5:.5 D5+F#5 C#5+E5:1 D5+F#5:2
            -:4   D5+F#5:.5 D5+F#5 E5+A5:1 D5+F#5:2   -:4   D5+F#5:.5 C#5+E5 D5:3 """
REFRAIN = """F#5+A5:1.5 F#5+A5:.5 G5+B5:1 F#5+A5   E5+G5:1.5 E5+G5:.5 F#5+A5:1 E5+G5   D5+F#5:1.5 D5+F#5:.5 E5+G5:1 F#5+A5   E5+A5:3 -:1
             A5+D6:1.5 A5+D6:.5 B5+E6:1 A5+D6   G5+B5:1.5 G5+B5:.5 A5+D6:1 G5+B5   F#5+A5:1 E5+G5 D5+F#5 C#5+E5   D5+F#5:3 -:1 """
BASE_GAME = partial(
    arrange,
    108,
    4,
    "D D G D D Bm A D " * 2 + "D G D A D G A D " * 2,
    [
        (BASS, -4, "r:.75 r:.25 f:.5 - r f r f"),
        (KALIMBA, -6, "x:.5 z:.25 y z:.5 y:.25 z x:.5 z:.25 y z:.5 y", 0.35),
        (GUITAR, -12, "-:.5 c:.25 c -:.5 c:.25 c -:.5 c:.25 c -:.5 c:.25 c", -0.35),
        (TAIKO, -15, "50:1 - 50:.5 50 -:1"),
        (DRUMS, -14, "70:.25 70 70 70 " * 4),
    ],
    [(FLUTE, 0, 0, CALL * 2), (CHOIR, -6, 0, ANSWER * 2), (CHOIR, -3, 16, REFRAIN * 2), (FLUTE, -7, 24, CALL)],
)

CHANT = """D5+A5:.5 D5+A5 -:.5 D5+A5 F#5+B5:.5 D5+A5 -:1   D5+A5:.5 D5+A5 -:.5 D5+A5 E5+B5:.5 C#5+A5 -:1
           D5+A5:.5 D5+A5 -:.5 D5+A5 F#5+D6:.5 E5+B5 D5+A5:1   G5+B5:.5 F#5+A5 E5+A5 C#5+E5 D5+F#5:1.5 -:.5 """
RUNS = """A5:.25 B5 D6 E6 F#6:.5 E6 D6:.25 E6 D6 B5 A5:1   B5:.25 D6 E6 F#6 A6:.5 F#6 E6:.25 F#6 E6 D6 B5:1
          D6:.25 E6 F#6 E6 D6:.5 B5 A5:.25 B5 D6 B5 A5:.5 F#5   E5:.25 F#5 A5 B5 D6 B5 A5 F#5 D5:1 - """
FREE_SPINS = partial(
    arrange,
    138,
    4,
    "D A G D " * 6,
    [
        (BASS, -4, "r:.5 r f r r r f o"),
        (TAIKO, -5, "50:.5 50:.25 50 62:.5 50 50:.25 62 50:.5 62 50"),
        (MARIMBA, -9, "c:.25 - c c - c c - " * 2, -0.3),
        (DRUMS, -9, "36:.5 70:.25 70 38:.5 70:.25 36 36:.5 70:.25 70 38:.25 38 38:.5"),
    ],
    [(CHOIR, 0, 0, CHANT * 2), (FLUTE, -2, 8, RUNS * 2), (CHOIR, 0, 16, CHANT * 2), (KALIMBA, -3, 16, RUNS * 2)],
    level=-20,
)


def rattle():
    """A drum is set down, and its beads run after it."""
    skin = (0, 1, struck(WOOD, 92, 0.3, bend=0.6)), (0, 0.5, struck(WOOD, 210, 0.12, bend=0.3))
    beads = ((0.03 + 0.02 * step, 0.22 - 0.03 * step, struck(WOOD, 1500 + 260 * (step % 3), 0.03)) for step in range(6))
    return reel_stop(*skin, *beads, (0.03, 0.06, air(0.12, ((0, 4000, 0), (0.2, 6000, 1), (1, 3000, 0)), 0.6)), (0, 0.04, struck(METAL, 900, 0.05)))


VOICES = {
    "queen": (FLUTE, "A5:.25 B5 D6:.5 E6:.25 D6 F#6:1.5"),
    "lion": (TAIKO, "38:.25 38 45+38:.5 50+38:1.5"),
    "elephant": (57, "A4:.25 D5:.5 A5:1.2"),
    "giraffe": (KALIMBA, "D5:.125 F#5 A5 D6 F#6:1"),
    "zebra": (MARIMBA, "D5:.125 A5 D5 A5 D6 A5 D6:1"),
    "drums": (TAIKO, "45:.25 45 50:.125 50 50:.25 45:.125 45 50:.25 57:1.5", -18),
    "crate": (KALIMBA, "A5:.167 D6 E6 F#6 E6 F#6 A6 F#6 D7:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": rattle}
SOUNDS |= voices.sounds(BAND, VOICES, GUITAR, ("10", "J", "Q", "K", "A"))
