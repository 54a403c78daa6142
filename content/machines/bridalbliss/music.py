"""Ivory Vows: a serenade in A flat for strings and harp, and a wedding dance for the free spins."""

from functools import partial

from machines.parts import voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import GLASS, METAL, mix, room, struck

CELESTA, BELLS, BASS, VIOLIN, PIZZICATO, HARP, STRINGS, FLUTE, HORN, ORCHESTRA = 8, 14, 43, 40, 45, 46, 48, 73, 60, -48
BAND = Band(up=-4, tempo=128, lead=VIOLIN, sparkle=CELESTA, chords=STRINGS, bass=PIZZICATO)

SERENADE = """Eb5:1 Ab5:1.5 Bb5:.5 C6:1   Bb5:1 Ab5 Eb5:2   F5:1 Db6:1.5 C6:.5 Bb5:1   Ab5:1 G5 Eb5:2
              Eb5:1 Ab5:1.5 Bb5:.5 C6:1   Eb6:1 Db6 C6:2   Bb5:1 Db6 G5 Bb5   Ab5:3 -:1 """
VOWS = """C6:1.5 Db6:.5 Eb6:1 C6   Db6:1.5 Eb6:.5 F6:2   Eb6:1 C6 Ab5 C6   Bb5:3 -:1
          C6:1.5 Db6:.5 Eb6:1 C6   F6:1 Eb6 Db6:2   C6:1 Eb6 Bb5 G5   Ab5:3 -:1 """
BASE_GAME = partial(
    arrange,
    116,
    4,
    "Ab Fm Bbm Eb7 Ab Ab Eb7 Ab " * 2 + "Ab Db Ab Eb7 Ab Db Eb7 Ab " * 2,
    [(BASS, -3, "r:2 f"), (HARP, -5, "x:.5 z y z x z y z", -0.3), (STRINGS, -15, "c:4", 0.3)],
    [(VIOLIN, -1, 0, SERENADE), (FLUTE, -1, 8, SERENADE), (VIOLIN, 0, 16, VOWS * 2), (FLUTE, -5, 24, VOWS)],
)

DANCE = """Ab5:.5 C6 Eb6 C6 Ab5 C6 Eb6:1   F6:.5 Db6 Ab5 Db6 F6:1 Db6   Eb6:.5 Db6 Bb5 G5 Bb5 Db6 Eb6:1   C6:.5 Eb6 C6 Bb5 Ab5:2 """
FREE_SPINS = partial(
    arrange,
    138,
    4,
    "Ab Db Eb7 Ab " * 6,
    [
        (BASS, -2, "r:1 f r f"),
        (PIZZICATO, -6, "-:.5 c:.3 -:.2 " * 4, -0.3),
        (ORCHESTRA, -12, "36:.5 54 38:.5 54 36:.5 54 38:.5 54"),
    ],
    [(VIOLIN, -1, 0, DANCE * 2), (FLUTE, 0, 8, DANCE * 2), (VIOLIN, -1, 16, DANCE * 2), (BELLS, -8, 16, DANCE * 2)],
    level=-20,
)


def chime():
    """Two glasses, and a far bell."""
    return reel_stop((0, 1, room(mix((0, 1, struck(GLASS, 1661, 0.18)), (0.02, 0.5, struck(GLASS, 2489, 0.2)), (0, 0.35, struck(METAL, 415, 0.16))), 0.12)))


VOICES = {
    "queen": (VIOLIN, "G5:.25 C6 E6:.5 D6:.25 E6 G6:.5"),
    "bride": (FLUTE, "C6:.33 C6 C6 F6:1.5"),
    "cake": (CELESTA, "C6:.167 E6 G6 E6 C7:1"),
    "bouquet": (HARP, "C5:.125 E5 G5 C6 E6 G6:1.5"),
    "champagne": (CELESTA, "E7:.25 G7:1.5"),
    "rings": (BELLS, "C5:.5 G5 E5 C6:2", -20),
    "present": (CELESTA, "G5:.125 C6 E6 G6 C7 E7 G7:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": chime}
SOUNDS |= voices.sounds(BAND, VOICES, PIZZICATO, ("10", "J", "Q", "K", "A"))
