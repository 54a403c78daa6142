"""Emerald Glen: a reel and an air in G for whistle, fiddle and harp, and a jig for the free spins."""

from functools import partial

from machines.parts import tunes, voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import GLASS, METAL, WOOD, struck

CELESTA, GUITAR, BASS, HARP, STRINGS, WHISTLE, PIPES, FIDDLE, DRUMS = 8, 25, 32, 46, 48, 72, 109, 110, -8
BAND = Band(up=7, tempo=172, lead=WHISTLE, sparkle=CELESTA, chords=HARP, bass=BASS, tunes=tunes.REEL)

REEL = """G5:.5 F#5 G5 A5 B5 G5 D5 G5   B5:.5 C6 D6 B5 G5 B5 D6 B5   C6:.5 B5 C6 D6 E6 C6 A5 C6   A5:.5 F#5 D5 F#5 A5 C6 B5 A5
          G5:.5 F#5 G5 A5 B5 G5 D5 G5   B5:.5 C6 D6 B5 G6 F#6 E6 D6   C6:.5 E6 D6 C6 B5 A5 G5 F#5   G5:1 B5 G5:2 """
TURN = """D6:.5 E6 D6 B5 G5 B5 D6 B5   E6:.5 F#6 G6 E6 C6 E6 G6 E6   D6:.5 E6 D6 B5 G5 B5 D6 B5   A5:.5 B5 C6 A5 F#5 A5 D6 A5
          D6:.5 E6 D6 B5 G5 B5 D6 B5   E6:.5 F#6 G6 E6 C6 E6 G6 E6   D6:.5 C6 B5 A5 F#5 A5 D6 F#5   G5:1 B5 G5:2 """
DANCE = partial(
    arrange,
    112,
    4,
    "G G C D7 G G D7 G " * 2 + "G C G D7 G C D7 G " * 2,
    [
        (BASS, -3, "r:1 f r f"),
        (GUITAR, -9, "-:.5 c:.4 -:.1 c:.4 -:.1 c:.25 c:.25 c:.4 -:.6 c:.4 -:.6", -0.35),
        (DRUMS, -13, "41:.5 43:.25 43 41:.5 43 41 43:.25 43 45:.5 43"),
    ],
    [(WHISTLE, -3, 0, REEL), (FIDDLE, 0, 8, REEL), (FIDDLE, -1, 16, TURN * 2), (WHISTLE, -4, 24, TURN)],
)

AIR = """G5:2 A5:1   B5:2 D6:1   C6:1 B5 A5   B5:3   E6:2 D6:1   B5:2 G5:1   A5:1 B5 A5   D5:3
         G5:2 A5:1   B5:2 D6:1   E6:1 D6 C6   B5:3   C6:2 E6:1   D6:1 B5 G5   A5:1 G5 F#5   G5:3 """
SONG = partial(
    arrange,
    104,
    3,
    "G G C G C G D7 D7 G G C G C G D7 G " * 2,
    [(BASS, -5, "r:3"), (HARP, -5, "x:.5 y z y z y", -0.3), (STRINGS, -15, "c:3", 0.3)],
    [(WHISTLE, -2, 0, AIR), (FIDDLE, -2, 16, AIR), (WHISTLE, -6, 16, AIR)],
)

JIG = """B5:.333 A5 G5 D5 G5 B5 D6 B5 G5 D6 B5 G5   C6:.333 E6 G6 E6 C6 E6 A5 C6 E6 C6 A5 C6
         D6:.333 E6 F#6 D6 A5 F#5 A5 D6 F#6 A6 F#6 D6   G6:.333 D6 B5 G5 B5 D6 G5:1 G5 """
FREE_SPINS = partial(
    arrange,
    132,
    4,
    "G C D7 G " * 6,
    [
        (BASS, -2, "r:.667 r:.333 f:.667 f:.333 r:.667 r:.333 f:1"),
        (GUITAR, -8, "-:.667 c:.25 -:.083 " * 4, -0.3),
        (DRUMS, -9, "41:.333 43 43 45 43 43 41 43 43 45 43 43"),
    ],
    [(FIDDLE, -1, 0, JIG * 2), (WHISTLE, -3, 8, JIG * 2), (FIDDLE, -1, 16, JIG * 2), (PIPES, -7, 16, JIG * 2)],
    level=-20,
)


def coins():
    """One more falls into the pot."""
    ring = (0, 1, struck(METAL, 880, 0.12)), (0.03, 0.5, struck(GLASS, 2217, 0.16)), (0, 0.9, struck(WOOD, 124, 0.1, bend=0.4))
    return reel_stop(*ring)


VOICES = {
    "queen": (FIDDLE, "G5:.25 C6 E6:.5 D6:.25 E6 G6:1.5"),
    "lady": (WHISTLE, "C6:.167 D6 E6 G6 E6 G6 C7:1"),
    "hat": (GUITAR, "G4:.25 C5 E5 C5:1"),
    "clover": (HARP, "C5:.125 E5 G5 C6 E6 G6 C7:1.5"),
    "horseshoe": (CELESTA, "C6:.25 G6 C7 G6 C7:1"),
    "rainbow": (HARP, "C5:.125 D5 E5 F5 G5 A5 B5 C6 D6 E6 G6:2", -19),
    "pot": (CELESTA, "C6:.125 E6 G6 C7 G6 E7 C7 G7:2", -19),
}

SOUNDS = BAND.sounds() | {"Reel": DANCE, "Air": SONG, "Jig": FREE_SPINS, "ReelStop": coins}
SOUNDS |= voices.sounds(BAND, VOICES, GUITAR, ("10", "J", "Q", "K", "A"))
