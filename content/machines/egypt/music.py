"""Lapis Tomb: an oboe and a dulcimer in D minor, and the drums of a procession for the free spins."""

from functools import partial

from machines.parts import tunes, voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import GLASS, METAL, WOOD, air, hertz, struck

DULCIMER, GUITAR, PIZZICATO, HARP, TRUMPET, OBOE, FLUTE, SITAR, DRUMS = 15, 24, 45, 46, 56, 68, 73, 104, -8
BAND = Band(up=2, tempo=138, lead=OBOE, sparkle=DULCIMER, chords=HARP, bass=PIZZICATO, tunes=tunes.BAZAAR)

VERSE = """A4:1 D5:.5 E5 F5:1 E5:.5 D5   C#5:.5 D5 E5:1 A4:2   Bb4:.5 D5 G5:1 F5:.5 E5 D5:1   E5:1.5 F5:.25 E5 C#5:2
           A4:1 D5:.5 E5 F5:1 G5   A5:.5 Bb5 A5 G5 F5:1 D5   E5:.5 F5 E5 D5 C#5:1 Bb4   D5:3 -:1 """
REFRAIN = """D6:1.5 C6:.5 Bb5 A5 G5:1   A5:1.5 G5:.5 F5 E5 D5:1   E5:.5 F5 G5 A5 Bb5:1 G5   A5:3 -:1
             D6:1.5 C6:.5 Bb5 A5 Bb5:1   A5:.5 F5 D5 F5 A5:1 D6   C#6:.5 Bb5 A5 G5 F5 E5 C#5 E5   D5:3 -:1 """
BASE_GAME = partial(
    arrange,
    108,
    4,
    "Dm A Gm A Dm Gm A Dm " * 2 + "Gm Dm A Dm " * 4,
    [
        (PIZZICATO, -2, "r:1 f:.5 r r:1 f"),
        (HARP, -8, "x:.5 y z y x z y z", -0.35),
        (DRUMS, -10, "64:.75 63:.25 62:.5 63 64 63:.25 63 62:.5 54"),
    ],
    [(OBOE, -1, 0, VERSE * 2 + REFRAIN * 2), (DULCIMER, -7, 8, VERSE), (FLUTE, -7, 24, REFRAIN)],
)

PROCESSION = """D5:.75 E5:.25 F5:.5 E5 D5 C#5 D5:1   G5:.75 A5:.25 Bb5:.5 A5 G5 F5 G5:1
                A5:.5 Bb5:.25 A5 G5:.5 F5 E5 F5:.25 E5 C#5:1   D5:.5 F5 A5 D6:2.5 """
FREE_SPINS = partial(
    arrange,
    140,
    4,
    "Dm Gm A Dm " * 6,
    [
        (GUITAR, -3, "r:.5 r o r f:.5 r o f"),
        (HARP, -8, "-:.5 c:.3 -:.2 c:.3 -:.7 c:.3 -:.2 c:.3 -:.2 c:.3 -:.7", -0.3),
        (DRUMS, -8, "36+64:.75 63:.25 38+62:.5 63 36+64:.5 54:.25 54 38+62:.5 54"),
    ],
    [(TRUMPET, -2, 0, PROCESSION * 2), (OBOE, 0, 8, PROCESSION * 2), (TRUMPET, -2, 16, PROCESSION * 2), (SITAR, -5, 16, PROCESSION * 2)],
    level=-20,
)


def slab():
    """One stone is let down on another, and dust runs out between them."""
    stone = (0, 1, struck(WOOD, 84, 0.26, bend=0.3)), (0.004, 0.4, struck(WOOD, 330, 0.07)), (0.01, 0.12, struck(METAL, 240, 0.1))
    dust = 0.03, 0.16, air(0.3, ((0, 1800, 0), (0.15, 2600, 1), (1, 900, 0)), 0.9)
    return reel_stop(*stone, dust, (0.02, 0.05, struck(GLASS, hertz("D6"), 0.3)))


VOICES = {
    "queen": (OBOE, "D5:.25 F5 A5:.5 Bb5:.25 A5 D6:.5"),
    "cat": (SITAR, "A4:.25 D5 F5 E5 D5:1.5"),
    "scarab": (DULCIMER, "D5:.125 E5 F5 G5 A5 Bb5 C#6 D6:1"),
    "eye": (FLUTE, "A5:.5 G5:.125 A5 Bb5 A5:1"),
    "ankh": (HARP, "D5:.167 F5 A5 D6 F6 A6:1"),
    "pyramid": (TRUMPET, "D5+F5:.33 D5+F5 E5+A5 F5+D6:2", -19),
    "statue": (DULCIMER, "D6:.167 F6 A6 F6 A6 D7 A6 D7:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": slab}
SOUNDS |= voices.sounds(BAND, VOICES, DULCIMER, ("10", "J", "Q", "K", "A"))
