"""Canyon Belle: a slow ride in A minor, and a hoedown for the free spins."""

from functools import partial

from machines.parts.arranger import arrange
from machines.parts.band import Band

PIANO, HARMONICA, GUITAR, BASS, FIDDLE, WHISTLE, BANJO, DRUMS = 3, 22, 25, 32, 110, 78, 105, -32
BAND = Band(up=-3, tempo=172, lead=FIDDLE, sparkle=BANJO, chords=PIANO, bass=BASS)

RIDE = """A4:.5 E5:3.5   D5:1 E5:.5 G5 D5:2   C5:1.5 D5:.5 C5:1 A4   B4:3 -:1
          A4:.5 E5 A5:3   G5:1 E5:.5 G5 C6:2   A5:1.5 F5:.5 D5:1 F5   E5:3 -:1"""
BASE_GAME = partial(
    arrange,
    112,
    4,
    "Am G F E Am C Dm E " * 2,
    [(BASS, -4, "r:1 - f -"), (GUITAR, -6, "c:.5 c:.25 c " * 4, -0.3, 0.55), (DRUMS, -14, "77:.5 76:.25 76 " * 4, 0.3)],
    [(HARMONICA, -1, 0, RIDE), (WHISTLE, -1, 8, RIDE)],
)

HOEDOWN = """A5:.5 B5 C#6 A5 E6:1 C#6   D6:.5 B5 A5 F#5 D5:1 F#5   E5:.5 G#5 B5 E6 D6 B5 G#5 B5   A5:1 A5:.5 C#6 A5:2"""
FREE_SPINS = partial(
    arrange,
    200,
    4,
    "A D E A " * 6,
    [(BASS, -3, "r:1 - f -"), (BANJO, -6, "x:.5 y z x y z x z", 0.35, 0.65, 12), (DRUMS, -11, "36:1 38:.5 38 36:1 38")],
    [(FIDDLE, 0, 0, f"{HOEDOWN} {HOEDOWN}"), (PIANO, 0, 8, f"{HOEDOWN} " * 4), (FIDDLE, 0, 16, f"{HOEDOWN} {HOEDOWN}")],
    level=-20,
)

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS}
