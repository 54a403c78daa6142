"""Marble Thunder: harps and horns in C, and a storm of strings for the free spins."""

from functools import partial

from machines.parts import voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import GLASS, METAL, TIMPANI, WOOD, air, hertz, struck

HARP, STRINGS, CHOIR, TRUMPET, HORN, FLUTE, PIZZICATO, ORCHESTRA = 46, 48, 52, 56, 60, 73, 45, -48
BAND = Band(up=0, tempo=138, lead=HORN, sparkle=HARP, chords=STRINGS, bass=TIMPANI)

VERSE = """G4:1.5 C5:.5 E5:1 G5   A5:1.5 G5:.5 F5:1 E5   D5:1 F5:.5 A5 G5:1 F5   E5:3 -:1
           G4:1.5 C5:.5 E5:1 G5   C6:1.5 B5:.5 A5:1 G5   F5:1 A5:.5 G5 F5:1 D5   C5:3 -:1 """
REFRAIN = """C6:1 C6:.5 D6 E6:1 C6   A5:1 A5:.5 B5 C6:1 A5   F5:1 A5 C6:.5 D6 E6 F6   D6:3 -:1
             E6:1 E6:.5 D6 C6:1 G5   A5:.5 B5 C6 D6 E6:1 C6   D6:1 F6:.5 E6 D6:1 B5   C6:3 -:1 """
BASE_GAME = partial(
    arrange,
    112,
    4,
    "C F Dm C C Am F C " * 2 + "C Am F G C Am G7 C " * 2,
    [
        (PIZZICATO, -3, "r:1 f r f"),
        (HARP, -8, "x:.5 y z y x y z y", -0.35),
        (STRINGS, -14, "c:4"),
        (ORCHESTRA, -16, "36:1.5 36:.5 38:1 36"),
    ],
    [(FLUTE, -1, 0, VERSE * 2), (HORN, -7, 8, VERSE), (HORN, 0, 16, REFRAIN * 2), (FLUTE, -6, 24, REFRAIN)],
)

STORM = """A5:.5 E5:.25 A5 C6:.5 B5 A5 G#5 A5:1   D6:.5 A5:.25 D6 F6:.5 E6 D6 C6 D6:1
           E6:.5 D6:.25 C6 B5:.5 A5 G#5 B5 E5 G#5   A5:.5 C6 E6 A6:2.5 """
FREE_SPINS = partial(
    arrange,
    150,
    4,
    "Am Dm E7 Am " * 6,
    [
        (STRINGS, -8, "c:.25 c c c c c c c c c c c c c c c", -0.3),
        (TIMPANI, -4, "r:.5 r:.25 r f:.5 r r r:.25 r f:.5 r"),
        (ORCHESTRA, -10, "36:.5 38:.25 38 36:.5 38 36 36:.25 36 38:.5 38"),
    ],
    [(TRUMPET, -2, 0, STORM * 2), (HORN, 0, 8, STORM * 2), (TRUMPET, -2, 16, STORM * 2), (CHOIR, -6, 16, STORM * 2)],
    level=-20,
)


def block():
    """Marble on marble, with a ring in it."""
    stone = (0, 1, struck(WOOD, 112, 0.2, bend=0.4)), (0.003, 0.4, struck(METAL, 620, 0.08)), (0.01, 0.16, struck(GLASS, hertz("G5"), 0.4))
    return reel_stop(*stone, (0.01, 0.1, air(0.16, ((0, 1200, 0), (0.2, 2000, 1), (1, 600, 0)), 0.7)))


VOICES = {
    "queen": (FLUTE, "G5:.25 C6 E6:.5 D6:.25 E6 G6:.5"),
    "zeus": (TRUMPET, "C5:.25 C5 G5:.5 E5:.25 G5 C6:1.5", -19),
    "helmet": (TRUMPET, "G4:.167 G4 G4 C5:1.2"),
    "lyre": (HARP, "C5:.125 E5 G5 B5 C6 E6 G6:1.2"),
    "grapes": (PIZZICATO, "E5:.125 G5 C6 G5 E6:1"),
    "temple": (HORN, "C4+G4:.33 C4+G4 E4+C5 G4+E5:2", -19),
    "vase": (HARP, "C6:.167 E6 G6 E6 G6 C7 G6 C7 E7:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": block}
SOUNDS |= voices.sounds(BAND, VOICES, HARP, ("10", "J", "Q", "K", "A"))
