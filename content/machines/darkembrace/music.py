"""Moon Masquerade: a waltz in C minor, and a tarantella for the free spins."""

from functools import partial

from machines.parts import tunes, voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import GLASS, WOOD, air, struck

HARPSICHORD, CELESTA, VIOLIN, CELLO, STRINGS, HARP, ORGAN, OBOE, PIZZICATO, ORCHESTRA = 6, 8, 40, 42, 48, 46, 19, 68, 45, -48
BAND = Band(up=0, tempo=126, lead=VIOLIN, sparkle=CELESTA, chords=STRINGS, bass=CELLO, tunes=tunes.CRYPT)

WALTZ = """G5:2 Eb5:1   C5:2 D5:1   Eb5:1 F5 G5   Ab5:3   G5:2 F5:1   D5:2 B4:1   G4:1 B4 D5   G5:3
           G5:2 Eb5:1   C5:2 D5:1   Eb5:1 G5 C6   Bb5:3   Ab5:2 F5:1   D5:1 F5 B5   C6:3   C6:2 -:1 """
REFRAIN = """C6:2 Bb5:1   G5:2 Eb5:1   Ab5:2 G5:1   F5:3   Bb5:2 Ab5:1   F5:2 D5:1   G5:2 F5:1   Eb5:3
             C6:2 D6:1   Eb6:2 C6:1   Ab5:1 Bb5 C6   F6:3   D6:1 B5 G5   F5:1 D5 B4   C5:3   C5:2 -:1 """
BASE_GAME = partial(
    arrange,
    150,
    3,
    "Cm Cm Cm Fm G7 G7 G7 Cm Cm Cm Cm Eb Fm G7 Cm Cm " + "Cm Eb Fm Fm Bb Bb7 Eb Eb Cm Cm Fm Fm G7 G7 Cm Cm ",
    [
        (CELLO, -3, "r:1 -:2"),
        (PIZZICATO, -6, "-:1 c:.6 -:.4 c:.6 -:.4", -0.3),
        (HARP, -14, "x:.5 y z y x y"),
    ],
    [(VIOLIN, 0, 0, WALTZ), (OBOE, -2, 16, REFRAIN), (VIOLIN, -3, 16, REFRAIN), (CELESTA, -6, 16, REFRAIN)],
)

TARANTELLA = """C6:.333 G5 C6 Eb6 D6 C6 B5 C6 D6 G5:1   Ab5:.333 G5 Ab5 C6 Bb5 Ab5 G5 Ab5 Bb5 Eb5:1
                F5:.333 Ab5 C6 F6 Eb6 D6 C6 Bb5 Ab5 C6:1   B5:.333 D6 G6 F6 D6 B5 G5 B5 D6 G5:1 """
FREE_SPINS = partial(
    arrange,
    156,
    4,
    "Cm Ab Fm G7 " * 6,
    [
        (CELLO, -2, "r:1 f r f"),
        (HARPSICHORD, -8, "-:.333 c:.3 -:.033 c:.334 " * 4, -0.3),
        (ORCHESTRA, -10, "36:.667 54:.333 38:.667 54:.333 36:.667 54:.333 38:.667 54:.333"),
    ],
    [(VIOLIN, -1, 0, TARANTELLA * 2), (OBOE, 0, 8, TARANTELLA * 2), (VIOLIN, -1, 16, TARANTELLA * 2), (ORGAN, -9, 16, TARANTELLA * 2)],
    level=-20,
)


def curtsy():
    """A heel on the parquet, and the rustle of silk."""
    heel = (0, 1, struck(WOOD, 236, 0.09, bend=0.4)), (0, 0.5, struck(WOOD, 92, 0.16, bend=0.4))
    return reel_stop(*heel, (0.01, 0.16, air(0.24, ((0, 3200, 0), (0.3, 5200, 1), (1, 3800, 0)), 0.5)), (0.02, 0.08, struck(GLASS, 1568, 0.35)))


VOICES = {
    "queen": (OBOE, "G5:.25 C6 Eb6:.5 D6:.25 Eb6 G6:.5"),
    "count": (ORGAN, "G4+C5:.33 G4+C5 Ab4+D5 G4+Eb5:.5", -20),
    "mask": (CELESTA, "C6:.167 Eb6 G6 Eb6 C7:1"),
    "violin": (VIOLIN, "G5:.125 Ab5 G5 F5 Eb5 D5 C5:1"),
    "candles": (HARP, "C5:.167 Eb5 G5 C6 Eb6:1"),
    "fan": (HARPSICHORD, "G5:.083 Ab5 Bb5 C6 D6 Eb6 G6:1"),
    "moon": (STRINGS, "C4+Eb4:.33 C4+Eb4 Eb4+G4 G4+C5:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": curtsy}
SOUNDS |= voices.sounds(BAND, VOICES, PIZZICATO, ("10", "J", "Q", "K", "A"))
