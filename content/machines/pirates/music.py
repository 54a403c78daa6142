"""Pearl Pirates: a jig in E minor, and a hornpipe for the free spins."""

from functools import partial

from machines.parts import runs, tunes, voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import METAL, WOOD, air, struck

ACCORDION, GUITAR, BASS, FIDDLE, WHISTLE, STEEL_DRUM, DRUMS = 21, 25, 32, 40, 72, 114, -48
BAND = Band(up=-5, tempo=168, lead=ACCORDION, sparkle=STEEL_DRUM, chords=GUITAR, bass=BASS, tunes=tunes.REEL)

JIG = """E5:1 B4 E5 G5 F#5 E5   D5 A4 D5 F#5 E5 D5   E5 B4 E5 G5 A5 B5   A5:2 F#5:1 D5:3
         G5:1 A5 B5 D6:2 B5:1   A5 F#5 D5 F#5:2 A5:1   G5 E5 C5 E5 G5 E5   F#5:2 D#5:1 B4:3"""
JIG_ON = """B5:2 G5:1 B5:2 G5:1   A5:2 F#5:1 A5:2 F#5:1   G5 A5 B5 E6:2 B5:1   A5 G5 F#5 D5:3
            G5:1 B5 D6 B5 G5 B5   A5 F#5 A5 D6:2 A5:1   G5 E5 G5 F#5 D#5 F#5   E5:5 -:1"""
OPEN_SEA = """D6:3 B5:2 G5:1   A5:3 F#5:2 D5:1   E5:1 G5 B5 E6:2 D6:1   C6:2 B5:1 A5 G5 E5
              D5:1 G5 B5 D6:2 B5:1   A5 D6 C6 A5:2 F#5:1   E5 G5 C6 E6:2 C6:1   B5:2 F#5:1 D#5:3"""
OPEN_SEA_ON = """D6:3 B5:2 G5:1   A5:3 F#5:2 D5:1   E5:1 G5 B5 E6:2 D6:1   C6:2 B5:1 A5 G5 E5
                 B5:1 A5 G5 D6:2 B5:1   C6 B5 A5 E6:2 C6:1   B5 A5 F#5 D#5 F#5 B5   E5:5 -:1"""
BASE_GAME = partial(
    arrange,
    330,
    6,
    "Em D Em D G D C B7  Em D Em D G D C Em " * 2 + "G D Em C G D C B7  G D Em C G Am B7 Em",
    [
        (BASS, -4, "r:2 -:1 f:2"),
        (GUITAR, -7, "-:1 c:.8 -:.2 c:.8 -:1.2 c:.8 -:.2 c:.8", -0.3),
        (DRUMS, -14, "36:2 54:1 38:2 54:1"),
    ],
    [
        (ACCORDION, 0, 0, f"{JIG} {JIG_ON}"),
        (FIDDLE, -1, 16, f"{JIG} {JIG_ON}"),
        (WHISTLE, -6, 24, JIG_ON),
        (WHISTLE, -1, 32, f"{OPEN_SEA} {OPEN_SEA_ON}"),
        (FIDDLE, -4, 40, OPEN_SEA_ON),
    ],
)

HORNPIPE = """G5:.5 F#5 G5:1 D5 B4   C5:.5 E5 G5 E5 C6:1 G5   B5:.5 A5 G5 B5 D6:1 B5   A5:.5 G5 F#5 E5 D5:2
              G5:.5 B5 D6 B5 G5:1 B5   C6:.5 B5 A5 G5 E5:1 G5   F#5:.5 A5 D6 C6 B5 A5 G5 F#5   G5:1 G5 G5:2"""
FREE_SPINS = partial(
    arrange,
    176,
    4,
    "G C G D G C D G " * 3,
    [
        (BASS, -3, "r:1 f r f"),
        (ACCORDION, -8, "-:.5 c:.4 -:.6 c:.4 -:.6 c:.4 -:.6 c:.4"),
        (DRUMS, -12, "36:1 38:.5 38 36:1 38"),
    ],
    [(WHISTLE, -1, 0, HORNPIPE), (STEEL_DRUM, 0, 8, HORNPIPE), (FIDDLE, -1, 16, HORNPIPE), (WHISTLE, -4, 16, HORNPIPE)],
    level=-20,
)

# All hands on deck, until the player starts.
MUSTER = partial(
    arrange,
    176,
    4,
    "G G C D7",
    [(BASS, -3, "r:1 - f -"), (GUITAR, -7, "-:1 c:.5 c -:1 c"), (DRUMS, -12, "36:1 38:.5 38 36:1 38:.33 38 38")],
    [(ACCORDION, -1, 0, "D5:1.5 G5:.5 G5:2   D5:1.5 B5:.5 B5:2   C6:1 G5 E5 G5   A5:1 F#5 D5 -")],
)


def barrel_down():
    """A barrel is set down on the deck, and its chain clinks."""
    slosh = air(0.2, ((0, 500, 0), (0.3, 1100, 1), (1, 600, 0)), 0.6)
    barrel = (0, 1, struck(WOOD, 82, 0.28, bend=0.7)), (0, 0.4, struck(WOOD, 247, 0.1))
    return reel_stop(*barrel, (0.03, 0.07, struck(METAL, 1976, 0.12)), (0.02, 0.08, slosh))


VOICES = {
    "captain": (ACCORDION, "G4:.33 C5 E5 G5:.66 E5:.33 C5+G5:1.5"),
    "map": (STEEL_DRUM, "C5:.33 E5 G5 C6 G5 C6 E6:2"),
    "parrot": (WHISTLE, "G6:.2 C7:.4 -:.2 G6:.2 C7:.3 E6:.8"),
    "oyster": (STEEL_DRUM, "E5:.25 G5 C6 E6:1.5"),
    "ship": (FIDDLE, "C5:.66 G4:.33 C5 D5 E5:1.5"),
    "compass": (STEEL_DRUM, "G5:.25 E5 G5 C6:1"),
    "anchor": (ACCORDION, "G4:.5 C4+E4:1.2"),
}
SOUNDS = runs.sounds(BAND) | {
    "SpinLoop": BASE_GAME,
    "SpinLoopFreeSpins": FREE_SPINS,
    "FreeSpinIntro": MUSTER,
    "ReelStop": barrel_down,
}
SOUNDS |= voices.sounds(BAND, VOICES, GUITAR, ("10", "J", "Q", "K", "A"))
