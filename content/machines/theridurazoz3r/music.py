"""Golden Sevens: ragtime in E flat, and a big band for the free spins."""

from functools import partial

from machines.parts import voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import METAL, WOOD, struck

HONKY_TONK, GLOCKENSPIEL, BANJO, TUBA, CLARINET, TRUMPET, TROMBONE, BRASS, UPRIGHT, DRUMS = 3, 9, 105, 58, 71, 56, 57, 61, 32, -40
BAND = Band(up=3, tempo=150, lead=TRUMPET, sparkle=GLOCKENSPIEL, chords=HONKY_TONK, bass=TUBA)

RAG = """G5:.5 Eb5:1 G5:.5 Bb5:.5 Eb6:1 C6:.5   Bb5:.5 G5:1 Eb5:.5 F5:2   Ab5:.5 F5:1 Ab5:.5 C6:.5 F6:1 D6:.5   Bb5:3 -:1
         G5:.5 Eb5:1 G5:.5 Bb5:.5 Eb6:1 C6:.5   Db6:.5 Bb5:1 G5:.5 Ab5:2   C6:.5 Ab5 F5 D5 Bb4 D5 F5 Ab5   G5:.5 Bb5 Eb6:2 -:1 """
TRIO = """Eb6:1 C6:.5 Ab5:1 C6:.5 Eb6:1   D6:1 Bb5:.5 G5:1.5 Bb5:1   C6:.5 D6 Eb6 F6:1 D6:.5 Bb5:1   Eb6:3 -:1
          Eb6:1 C6:.5 Ab5:1 C6:.5 Eb6:1   G6:1 Eb6:.5 Bb5:1.5 Db6:1   C6:.5 Ab5 C6 Eb6 D6 Bb5 F5 D5   Eb5:.5 G5 Bb5 Eb6:2.5 """
BASE_GAME = partial(
    arrange,
    176,
    4,
    "Eb Eb F7 Bb7 Eb Eb7 Bb7 Eb " * 2 + "Ab Eb Bb7 Eb Ab Eb Bb7 Eb " * 2,
    [
        (TUBA, -4, "r:1 -:1 f:1 -:1"),
        (BANJO, -8, "-:1 c:.4 -:1.6 c:.4 -:.6", -0.3),
        (DRUMS, -15, "-:1 38:1 - 38"),
    ],
    [(HONKY_TONK, 0, 0, RAG * 2), (CLARINET, -4, 8, RAG), (HONKY_TONK, 0, 16, TRIO * 2), (TRUMPET, -5, 24, TRIO)],
)

SWING = """Bb5:1 G5:.667 Bb5:.333 Eb6:1 C6   Bb5:.667 C6:.333 Bb5:.667 G5:.333 Eb5:2   F5:.667 Ab5:.333 C6:.667 Eb6:.333 D6:1 Bb5   Eb6:3 -:1 """
FREE_SPINS = partial(
    arrange,
    184,
    4,
    "Eb Ab Bb7 Eb " * 6,
    [
        (UPRIGHT, -1, "r:1 f o f"),
        (BRASS, -9, "-:1.667 c:.333 -:1 c:.5 -:.5", 0.3),
        (DRUMS, -9, "51:1 51+38:.667 51:.333 51:1 51+38:.667 51:.333"),
    ],
    [(TRUMPET, -1, 0, SWING * 2), (CLARINET, 0, 8, SWING * 2), (TRUMPET, -1, 16, SWING * 2), (TROMBONE, -4, 16, SWING * 2)],
    level=-20,
)

# While the invitation to the bonus spins waits.
VAMP = partial(
    arrange,
    184,
    4,
    "Eb Ab Bb7 Bb7",
    [
        (UPRIGHT, -1, "r:1 f o f"),
        (HONKY_TONK, -5, "-:.667 c:.333 -:1 c:.333 -:1.667", -0.2),
        (DRUMS, -9, "51:1 51+38:.667 51:.333 51:1 51+38:.667 51:.333"),
    ],
    [],
)


def clunk():
    """A drum of old snaps into its place, and a small bell answers."""
    drum = (0, 1, struck(WOOD, 124, 0.16, bend=0.6)), (0.002, 0.5, struck(METAL, 520, 0.07))
    return reel_stop(*drum, (0.02, 0.22, struck(METAL, 2093, 0.35)))


VOICES = {
    "queen": (CLARINET, "G5:.25 C6 E6:.5 D6:.25 E6 G6:1.5"),
    "seven": (TRUMPET, "C5:.167 E5 G5 C6:.33 G5:.167 E6:1.2", -19),
    "gems": (GLOCKENSPIEL, "C6:.125 E6 G6 B6 C7:1"),
    "bells": (GLOCKENSPIEL, "G6:.333 E6 C6 G6:1"),
    "cherries": (CLARINET, "E5:.25 G5 E6:1"),
}

SOUNDS = BAND.sounds() | {
    "SpinLoop": BASE_GAME,
    "SpinLoopFreeSpins": FREE_SPINS,
    "FreeSpinReelsBG_L1": VAMP,
    "ReelStop": clunk,
}
SOUNDS |= voices.sounds(BAND, VOICES, HONKY_TONK, ("bar", "lemons"))
del SOUNDS["ScatterEnd"]  # its free spins end with the tune of their dialog
