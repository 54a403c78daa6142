"""Lantern Bazaar: an oud in E, and the dance of the lanterns for the free spins."""

from functools import partial

from machines.parts import voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from machines.parts.tunes import Tunes
from sounds.studio import GLASS, METAL, WOOD, air, struck

OUD, BASS, STRINGS, CLARINET, SANTUR, SITAR, SHANAI, TABLA, BELLS = 25, 32, 48, 71, 15, 104, 111, -8, 14
CARAVAN = Tunes(  # it steps down, slowly, and turns around at the bottom
    {
        "I": ("E4+G4+C5", "C3 G2", "G5:.75 Ab5:.25 G5:.25 F5 E5:.5 C5:.25 Db5 E5:.5 G5:1"),
        "vi": ("F4+Ab4+Db5", "Db3 Ab2", "Ab5:.75 Bb5:.25 Ab5:.25 G5 F5:.5 Db5:.25 E5 F5:.5 Ab5:1"),
        "IV": ("F4+Ab4+C5", "F2 C3", "C6:.75 Db6:.25 C6:.25 Bb5 Ab5:.5 F5:.25 G5 Ab5:.5 C6:1"),
        "V": ("E4+G4+Bb4", "C3 G2", "Bb5:.75 C6:.25 Bb5:.25 Ab5 G5:.5 E5:.25 F5 G5:.5 Bb5:1"),
    },
    "36:.75 38:.25 38:.5 36 36 38:.25 38 36:.5 38",
    {"D": "Db", "A": "Ab", "B": "Bb"},
    {
        "PayTableOpen": "C6:.125 Db6 C6:.25 G5:1",
        "TakeWin": "G6:.125 Ab6 G6:.25 C7:1",
        "ScatterEnd": "C7:.25 Bb6 Ab6 G6 F6:.125 G6 F6 E6 Db6:.5 C6:2",
        "FiveInRow": "C5:.25 E5 G5 Ab5 G5 Bb5 C6 Db6",
        "FreeSpinsStart": "C6:.5 Bb5:.25 Ab5 G5:.5 F5:.25 E5 Db5:.5 E5",
        "FreeSpinsEndDialog": "G5:.5 Ab5:.25 G5 F5:.5 E5 F5 Db5",
    },
)
BAND = Band(up=4, tempo=140, lead=CLARINET, sparkle=SANTUR, chords=OUD, bass=BASS, tunes=CARAVAN)

VERSE = """E5:.75 F5:.25 G#5:.5 A5 B5:1.5 C6:.5   B5:.5 A5 G#5 F5 E5:2   A5:.75 B5:.25 C6:.5 B5 A5:1 G#5   F5:.5 G#5 F5 E5 D5:2
           E5:.75 F5:.25 G#5:.5 A5 B5:1.5 D6:.5   C6:.5 B5 A5 G#5 A5:2   F5:.5 A5 G#5 F5 E5:1 D5   E5:3 -:1 """
REFRAIN = """B5:.5 B5:.25 C6 B5:.5 A5 G#5:1 B5   A5:.5 A5:.25 B5 A5:.5 G#5 F5:2   G#5:.5 G#5:.25 A5 G#5:.5 F5 E5:1 G#5   F5:.5 E5 D5 F5 E5:2
             B5:.5 B5:.25 C6 D6:.5 C6 B5:1 E6   D6:.5 C6:.25 B5 C6:.5 B5 A5:2   F5:.5 G#5 A5 G#5 F5:1 D5   E5:3 -:1 """
BASE_GAME = partial(
    arrange,
    116,
    4,
    "E E Am F E Am F E " * 2 + "E F E E E Am F E " * 2,
    [
        (BASS, -4, "r:.75 r:.25 f:.5 r r f r:.25 r f:.5"),
        (OUD, -7, "-:.5 c:.25 c -:.5 c:.25 c -:.5 c:.25 c -:.5 c:.25 c", -0.35),
        (STRINGS, -16, "c:4"),
        (TABLA, -11, "36:.75 70:.25 38:.5 70:.25 70 36:.5 70 38 70:.25 70"),
    ],
    [(CLARINET, 0, 0, VERSE * 2 + REFRAIN * 2), (SANTUR, -5, 8, VERSE + REFRAIN * 2), (SITAR, -8, 24, REFRAIN)],
)

WHIRL = """E6:.25 F6 E6 D6 C6 B5 A5:.5 B5:.25 C6 B5 A5 G#5:1   A5:.25 B5 C6 D6 C6 B5 A5:.5 G#5:.25 A5 G#5 F5 E5:1
           F5:.25 G#5 A5 B5 A5 G#5 F5:.5 A5:.25 B5 C6 B5 A5:1   G#5:.25 A5 B5 D6 C6 B5 A5 G#5 F5:.5 G#5 E5:1 """
FREE_SPINS = partial(
    arrange,
    148,
    4,
    "E Am F E " * 6,
    [
        (BASS, -3, "r:.5 r:.25 r f:.5 r r r:.25 r f:.5 o"),
        (OUD, -8, "c:.25 - c c - c c - " * 2, -0.3),
        (TABLA, -8, "36:.5 38:.25 38 36 38 38:.5 36:.25 36 38:.5 36:.25 38 38 38"),
    ],
    [(SHANAI, -2, 0, WHIRL * 2), (SANTUR, -1, 8, WHIRL * 2), (CLARINET, 0, 16, WHIRL * 2), (SITAR, -5, 16, WHIRL * 2)],
    level=-20,
)


def latch():
    """The little door of a lantern shuts, and its glass rings."""
    door = (0, 1, struck(METAL, 410, 0.12)), (0.003, 0.9, struck(WOOD, 150, 0.16, bend=0.4)), (0.05, 0.35, struck(METAL, 1250, 0.05))
    glass = ((0.01 + 0.05 * step, 0.22 - 0.06 * step, struck(GLASS, 1480 * 1.26**step, 0.3)) for step in range(3))
    return reel_stop(*door, *glass, (0, 0.04, air(0.08, ((0, 900, 0), (0.3, 1800, 1), (1, 700, 0)), 0.6)))


VOICES = {
    "queen": (CLARINET, "E5:.25 G#5 B5:.5 A5:.25 B5 E6:1.5"),
    "genie": (SITAR, "E4:.125 G#4 B4 E5 G#5 B5 E6:1.2"),
    "camel": (SHANAI, "E5:.25 F5 E5 D5 E5:1"),
    "carpet": (SANTUR, "E5:.125 F5 G#5 A5 B5 C6 B5 E6:1"),
    "spices": (OUD, "B4:.125 E5 G#5 B5:1.2"),
    "lamps": (SANTUR, "E6:.167 B5 E6 G#6 E6 G#6 B6:2", -19),
    "sack": (BELLS, "B4:.167 E5 F5 G#5 F5 G#5 B5 G#5 E6:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": latch}
SOUNDS |= voices.sounds(BAND, VOICES, OUD, ("10", "J", "Q", "K", "A"))
