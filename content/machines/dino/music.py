"""Volcano Valley: drums of hide and bones in D minor, and a horn that calls the herd for the free spins."""

from functools import partial

from machines.parts import tunes, voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import WOOD, air, struck

XYLOPHONE, MARIMBA, BASS, TROMBONE, TUBA, HORN, OCARINA, DRUMS = 13, 12, 33, 57, 58, 60, 79, -8
BAND = Band(up=2, tempo=150, lead=HORN, sparkle=XYLOPHONE, chords=MARIMBA, bass=TUBA, tunes=tunes.CLUB)

VERSE = """D5:.5 F5 G5:1 A5:.5 G5 F5:1   E5:.5 G5 C5:1 E5:.5 D5 C5:1   D5:.5 F5 A5:1 C6:.5 A5 G5:1   A5:3 -:1
           D5:.5 F5 G5:1 A5:.5 G5 F5:1   G5:.5 A5 C6:1 A5:.5 G5 E5:1   F5:.5 G5 A5:1 G5:.5 F5 C5:1   D5:3 -:1 """
REFRAIN = """A5:.5 A5 C6:1 D6:1.5 C6:.5   Bb5:1 A5:.5 G5 F5:1 G5   A5:.5 A5 C6:1 F6:1.5 D6:.5   C6:3 -:1
             D6:1 C6:.5 A5 G5:1 F5   G5:.5 A5 Bb5:1 A5:.5 G5 F5 E5   F5:1 D5:.5 F5 E5:1 C5   D5:3 -:1 """
STOMP = "43+70:.5 70 64:.25 64 63:.5 45 70 62:.25 62 63:.5"
BASE_GAME = partial(
    arrange,
    122,
    4,
    "Dm C Dm Am Dm C F Dm " * 2 + "Dm Bb F C Dm Gm Am Dm " * 2,
    [
        (BASS, -3, "r:.75 r r:.5 f:.75 r o:.5"),
        (MARIMBA, -9, "x:.5 z y z x z y:.25 y z:.5", 0.35),
        (DRUMS, -8, STOMP),
    ],
    [(OCARINA, -1, 0, VERSE * 2 + REFRAIN * 2), (XYLOPHONE, -8, 8, VERSE), (HORN, -6, 24, REFRAIN)],
)

STAMPEDE = """D5:.5 D5:.25 F5 A5:.5 F5 D6:1 A5   Bb5:.5 Bb5:.25 A5 G5:.5 Bb5 D6:2
              C6:.5 C6:.25 Bb5 A5:.5 G5 E5 G5 C6 E6   D6:.75 C6 A5:.5 D5:2 """
FREE_SPINS = partial(
    arrange,
    156,
    4,
    "Dm Gm C Dm " * 6,
    [
        (TUBA, -3, "r:.5 -:.25 r f:.5 r r:.5 -:.25 r o:.5 f"),
        (TROMBONE, -9, "-:.5 c:.3 -:.2 c:.3 -:.7 c:.3 -:.2 c:.3 -:.2 c:.3 -:.7", -0.3),
        (DRUMS, -7, "36+43:.5 45:.25 45 38+64:.5 43 36+45:.25 45 47:.5 38+64 47:.25 45"),
    ],
    [(HORN, 0, 0, STAMPEDE * 2), (OCARINA, -2, 8, STAMPEDE * 2), (HORN, 0, 16, STAMPEDE * 2), (XYLOPHONE, -6, 16, STAMPEDE * 2)],
    level=-20,
)


def stomp():
    """A large foot comes down, and the stones around it jump."""
    foot = (0, 1, struck(WOOD, 62, 0.3, bend=0.6)), (0.01, 0.25, air(0.2, ((0, 700, 0), (0.1, 1300, 1), (1, 300, 0)), 0.8))
    stones = ((0.06 + 0.035 * step, 0.2 - 0.05 * step, struck(WOOD, 900 + 260 * step, 0.05)) for step in range(3))
    return reel_stop(*foot, *stones)


VOICES = {
    "queen": (OCARINA, "D5:.25 F5 A5:.5 G5:.25 A5 D6:1.5"),
    "rex": (TROMBONE, "D3:.25 F3 D3:.25 A3:1.2", -18),
    "threehorn": (HORN, "D4:.25 A4 D5:1.2"),
    "amber": (XYLOPHONE, "A5:.125 C6 D6 F6 A6:1"),
    "ammonite": (MARIMBA, "D5:.125 E5 F5 A5 D6:1.2"),
    "volcano": (HORN, "D4+A4:.33 D4+A4 F4+C5 A4+D5:2", -18),
    "egg": (XYLOPHONE, "D6:.167 F6 A6 F6 A6 D7:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": stomp}
SOUNDS |= voices.sounds(BAND, VOICES, MARIMBA, ("10", "J", "Q", "K", "A"))
