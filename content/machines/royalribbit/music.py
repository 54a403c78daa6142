"""Frog Prince: a courtly dance in A flat for recorder and lute, a bassoon that croaks, and a gallop for the free spins."""

from functools import partial

from machines.parts import lifted
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import PURE, WOOD, air, struck

XYLOPHONE, LUTE, PIZZICATO, HARP, BASSOON, RECORDER, BASS, FIDDLE, ORCHESTRA = 13, 24, 45, 46, 70, 74, 32, 110, -48
BAND = Band(up=-4, tempo=154, lead=RECORDER, sparkle=XYLOPHONE, chords=LUTE, bass=BASSOON)

VERSE = """Eb5:.5 Ab5 - Ab5 Bb5 Ab5 G5 Ab5   C6:1 Ab5 Eb5:2   F5:.5 Bb5 - Bb5 C6 Bb5 Ab5 Bb5   Db6:1 Bb5 G5:2
           Eb5:.5 Ab5 - Ab5 Bb5 Ab5 G5 Ab5   C6:1 Eb6 F6:2   Eb6:.5 Db6 C6 Bb5 Ab5 G5 F5 G5   Ab5:3 -:1 """
REFRAIN = """F6:1 Db6:.5 F6 Eb6:1 C6   Db6:1 Bb5:.5 Db6 C6:2   Bb5:1 G5:.5 Bb5 Ab5:.5 Bb5 C6 Db6   Eb6:3 -:1
             F6:1 Db6:.5 F6 Eb6:1 C6   Db6:1 Bb5:.5 Db6 C6:2   Bb5:.5 C6 Db6 Bb5 G5 Bb5 Eb6 G5   Ab5:3 -:1 """
CROAK = """-:2 Ab3:.25 Ab3 -:.5 Eb3:1   -:4   -:2 Bb3:.25 Bb3 -:.5 Eb3:1   -:4 """
BASE_GAME = partial(
    arrange,
    132,
    4,
    "Ab Ab Bbm Eb7 Ab Fm Eb7 Ab " * 2 + "Db Bbm Eb7 Ab Db Bbm Eb7 Ab " * 2,
    [
        (PIZZICATO, -3, "r:1 f r f"),
        (LUTE, -7, "-:.5 c:.4 -:.1 c:.4 -:.1 c:.25 c:.25 c:.4 -:.6 c:.4 -:.6", -0.35),
        (ORCHESTRA, -17, "54:1 54:.5 54 54:1 54:.5 54"),
    ],
    [(RECORDER, -1, 0, VERSE * 2 + REFRAIN), (BASSOON, 0, 0, CROAK * 4), (FIDDLE, -5, 24, REFRAIN), (XYLOPHONE, -7, 24, REFRAIN)],
)

GALLOP = """Ab5:.5 Ab5:.25 Ab5 C6:.5 Ab5 Eb6:.5 C6 Ab5 C6   Db6:.5 Db6:.25 Db6 F6:.5 Db6 Ab6:1 F6   Eb6:.5 Eb6:.25 Eb6 G6:.5 Eb6 Bb5:.5 Db6 G5 Bb5   Ab5:.5 C6 Eb6 C6 Ab5:2 """
FREE_SPINS = partial(
    arrange,
    164,
    4,
    "Ab Db Eb7 Ab " * 6,
    [
        (BASSOON, -2, "r:1 f r f"),
        (LUTE, -6, "-:.5 c:.3 -:.2 " * 4, -0.3),
        (ORCHESTRA, -11, "36:.5 54 38:.5 54:.25 54 36:.5 54 38:.5 54"),
    ],
    [(FIDDLE, -1, 0, GALLOP * 2), (RECORDER, 0, 8, GALLOP * 2), (FIDDLE, -2, 16, GALLOP * 2), (XYLOPHONE, -4, 16, GALLOP * 2)],
    level=-20,
)


def plop():
    """Somebody dives from his leaf."""
    drops = (0, 1, struck(PURE, 210, 0.13, bend=-0.9)), (0.07, 0.4, struck(PURE, 520, 0.07, bend=-0.9))
    return reel_stop(*drops, (0, 0.5, struck(WOOD, 96, 0.12, bend=0.4)), (0.01, 0.12, air(0.16, ((0, 1400, 0), (0.2, 3000, 1), (1, 1500, 0)), 0.6)))


VOICES = {
    "queen": (RECORDER, "G5:.25 C6 E6:.5 D6:.25 E6 G6:1.5"),
    "prince": (FIDDLE, "C5+E5:.33 C5+E5 E5+G5 G5+C6:1.5", -19),
    "frog": (BASSOON, "C3:.25 C3 - G3:.25 C3:.5 C4:1"),
    "dragonfly": (XYLOPHONE, "G6:.125 A6 G6 F#6 G6 A6 B6 C7:1"),
    "lily": (HARP, "C5:.167 E5 G5 C6 E6 G6:1.5"),
    "snail": (PIZZICATO, "E4:.5 G4:.25 E4 C4:1"),
    "ball": (HARP, "C5:.167 G5 C6 E6 G6 C7 G6 C7 E7:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": plop}
SOUNDS |= lifted.sounds(BAND, VOICES, LUTE, ("10", "J", "Q", "K", "A"))
del SOUNDS["ScatterEnd"]  # its free spins end with the tune of their dialog
