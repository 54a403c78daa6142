"""Candy Carousel: a fairground organ in G, and the band that marches in for the free spins."""

from functools import partial

from machines.parts import lifted
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import METAL, WOOD, struck

GLOCKENSPIEL, ORGAN, TUBA, TROMBONE, TRUMPET, PICCOLO, CALLIOPE, DRUMS = 9, 20, 58, 57, 56, 72, 82, -48
BAND = Band(up=-5, tempo=176, lead=CALLIOPE, sparkle=GLOCKENSPIEL, chords=ORGAN, bass=TUBA)

ROUNDABOUT = """D5:1 G5 B5   D6:1.5 C#6:.5 D6:1   C6:1 A5 F#5   A5:3   C6:1 B5 A5   F#5:1.5 E5:.5 D5:1   G5:1 A#5 B5   D5:3
                B5:1 A5 G5   F5:1.5 G5:.5 B5:1   E6:1 C6 G5   E5:3   D5:1 G5 B5   A5:1 F#5 D6   G5:3   -:3"""
GALLERY = """E5:2 G5:1   C6:2 B5:1   B5:2 A5:1   G5:3   D5:2 F5:1   B5:2 A5:1   A5:1 G5 F#5   G5:3
             E5:2 G5:1   C6:1 Bb5 G5   A5:2 C6:1   A5:3   G5:1 E5 C5   D5:1 F5 B4   C5:3   F#5:1 A5 D6"""
BASE_GAME = partial(
    arrange,
    196,
    3,
    "G G D7 D7 D7 D7 G G G G7 C C G D7 G D7 " * 2 + "C C G7 G7 G7 G7 C C C C7 F F C G7 C D7 " * 2,
    [(TUBA, -4, "r:.8"), (ORGAN, -7, "-:1 c:.5 -:.5 c:.5", -0.3), (DRUMS, -15, "36:1 38 38")],
    [
        (CALLIOPE, 0, 0, f"{ROUNDABOUT} {ROUNDABOUT}"),
        (GLOCKENSPIEL, -6, 16, ROUNDABOUT),
        (PICCOLO, -1, 32, f"{GALLERY} {GALLERY}"),
        (CALLIOPE, -5, 48, GALLERY),
    ],
)

MARCH = """G5:.75 G5:.25 G5:.5 B5 D6:1 B5   C6:.75 B5:.25 C6:.5 E6 G5:2   F#5:.5 G5 A5 B5 C6 A5 F#5 D5   G5:1 D5 G5 -"""
FREE_SPINS = partial(
    arrange,
    168,
    4,
    "G C D7 G " * 6,
    [
        (TUBA, -3, "r:.6 -:.4 f:.6 -:.4 " * 2),
        (TROMBONE, -8, "-:.5 c:.3 -:.2 " * 4, -0.3),
        (DRUMS, -10, "36+59:1 38:.25 38 38:.5 36:1 38"),
    ],
    [(TRUMPET, 0, 0, f"{MARCH} {MARCH}"), (PICCOLO, -2, 8, f"{MARCH} " * 4), (TRUMPET, 0, 16, f"{MARCH} {MARCH}")],
    level=-20,
)


def clop():
    """A wooden hoof, and the bells on its harness."""
    hoof = (0, 1, struck(WOOD, 120, 0.15, bend=0.5)), (0, 0.7, struck(WOOD, 640, 0.07, bend=0.2))
    return reel_stop(*hoof, *((0.02 * i, 0.07, struck(METAL, 2900 + 370 * i, 0.2)) for i in range(3)))


VOICES = {
    "ringmistress": (TRUMPET, "G5:.33 G5 G5 C6:1.5"),
    "tent": (ORGAN, "C5+E5:.5 D5+F5 E5+G5 G5+C6:2"),
    "hat": (GLOCKENSPIEL, "C6:.17 D6 E6 F#6 G#6 A#6 C7:2"),
    "horse": (CALLIOPE, "G5:.5 C6:.25 G5 E6:.5 C6:.25 E6 G6:1.5"),
    "clown": (TROMBONE, "C4:.5 G3:.25 F#3 G3:.5 A3 G3:1"),
    "lion": (TUBA, "C3:.25 D#3 F#3 G3:2"),
    "seal": (PICCOLO, "E6:.25 - E6 - G6:1"),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": clop}
SOUNDS |= lifted.sounds(BAND, VOICES, GLOCKENSPIEL, ("candy", "cone", "doughnut", "lollipop", "cupcake"))
