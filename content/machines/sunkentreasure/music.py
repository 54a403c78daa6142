"""Coral Wreck: a vibraphone under water in B flat, and the band of the ship for the free spins."""

from functools import partial

from machines.parts import voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from machines.parts.tunes import Tunes
from sounds.studio import GLASS, METAL, WOOD, air, struck

VIBRAPHONE, MARIMBA, GUITAR, BASS, HARP, CLARINET, OCARINA, CRYSTAL, CONCERTINA, DRUMS = 11, 12, 26, 32, 46, 71, 79, 98, 23, -40
SWELL = Tunes(  # it comes and goes like the tide
    {
        "I": ("E4+G4+B4", "C3 G2", "G5:.5 B5 D6:.75 B5:.25 G5:.5 E5 G5:1"),
        "vi": ("E4+G4+C5", "A2 E2", "A5:.5 C6 E6:.75 C6:.25 A5:.5 G5 E5:1"),
        "IV": ("E4+A4+C5", "F2 C3", "A5:.5 C6 E6:.75 D6:.25 C6:.5 A5 F5:1"),
        "V": ("F4+A4+D5", "G2 D3", "B5:.5 D6 F6:.75 E6:.25 D6:.5 B5 A5:1"),
    },
    "36:1 42:.5 38 36:1 42:.5 38",
    calls={
        "PayTableOpen": "E6:.25 B5 D6:1",
        "TakeWin": "D6:.167 E6 B6:1",
        "ScatterEnd": "B6:.25 G6 E6 D6 B5 A5 G5:.5 C6:2",
        "FiveInRow": "G5:.5 A5:.25 B5 D6:.5 B5:.25 D6 E6:.5",
        "FreeSpinsStart": "E5:.75 G5:.25 B5:.5 D6 B5 G5",
        "FreeSpinsEndDialog": "E6:.5 D6:.25 B5 A5:.5 C6 B5 G5",
    },
)
BAND = Band(up=-2, tempo=136, lead=OCARINA, sparkle=VIBRAPHONE, chords=HARP, bass=BASS, tunes=SWELL)

VERSE = """D5:1.5 F5:.5 A5:1 F5   G5:1.5 Eb5:.5 D5:2   C5:1.5 Eb5:.5 G5:1 Bb5   A5:1.5 F5:.5 C5:2
           D5:1.5 F5:.5 A5:1 C6   Bb5:1.5 G5:.5 Eb5:2   Eb5:1 G5:.5 F5 Eb5:1 C5   D5:3 -:1 """
REFRAIN = """F5:.5 G5 A5:1 D6 C6   Bb5:1.5 A5:.5 G5:2   Eb5:.5 F5 G5:1 C6 Bb5   A5:1.5 G5:.5 F5:2
             F5:.5 G5 A5:1 D6 F6   Eb6:1.5 D6:.5 Bb5:2   C6:1 Bb5:.5 G5 F5:1 A5   Bb5:3 -:1 """
BASE_GAME = partial(
    arrange,
    112,
    4,
    "BbM7 Gm7 Cm7 F7 BbM7 EbM7 Cm7 Bb6 " * 4,
    [
        (BASS, -4, "r:1.5 f:.5 r:1 f"),
        (HARP, -8, "x:.5 y z y:.5 x y z y", -0.35),
        (GUITAR, -11, "-:1 c:.5 -:1 c:.5 -:1", 0.3),
        (CRYSTAL, -17, "c:4"),
        (DRUMS, -14, "36:1 42:.5 42 38:1 42:.5 42"),
    ],
    [(VIBRAPHONE, 0, 0, VERSE * 2 + REFRAIN * 2), (OCARINA, -3, 8, VERSE + REFRAIN * 2), (CLARINET, -8, 24, REFRAIN)],
    swing=0.6,
)

SHANTY = """F5:.5 F5:.25 G5 F5:.5 D5 Bb5:1 F5   G5:.5 G5:.25 A5 G5:.5 Eb5 C6:1 G5   A5:.5 A5:.25 Bb5 C6:.5 A5 Eb6:.5 C6 A5:1   Bb5:.5 D6 C6 A5 Bb5:1 F5 """
SWIRL = """Bb5:.25 D6 F6 D6 Bb5:.5 F5 D6:.25 F6 D6 Bb5 F5:1   G5:.25 C6 Eb6 C6 G5:.5 Eb5 C6:.25 Eb6 C6 G5 Eb5:1
           A5:.25 C6 Eb6 F6 Eb6:.5 C6 A5:.25 C6 A5 F5 C5:1   D5:.25 F5 Bb5 D6 C6:.5 A5 Bb5:1 - """
FREE_SPINS = partial(
    arrange,
    142,
    4,
    "Bb Cm F7 Bb " * 6,
    [
        (BASS, -3, "r:1 f r f"),
        (MARIMBA, -8, "-:.5 c:.25 -:.25 " * 4, -0.3),
        (DRUMS, -9, "36:.5 42 38 42 36:.25 36 42:.5 38 42"),
    ],
    [(CONCERTINA, 0, 0, SHANTY * 2), (VIBRAPHONE, -1, 8, SWIRL * 2), (CONCERTINA, -2, 16, SHANTY * 2), (OCARINA, -3, 16, SWIRL * 2)],
    level=-20,
)


def valve():
    """A brass valve turns shut, and the last air gets out."""
    brass = (0, 0.8, struck(METAL, 330, 0.18)), (0.002, 1, struck(WOOD, 120, 0.2, bend=0.5)), (0.01, 0.3, struck(METAL, 910, 0.07))
    bubbles = ((0.06 + 0.035 * step, 0.3 - 0.04 * step, struck(GLASS, 620 * 1.16**step, 0.06, bend=-0.5)) for step in range(5))
    return reel_stop(*brass, *bubbles, (0, 0.06, air(0.1, ((0, 500, 0), (0.3, 900, 1), (1, 300, 0)), 0.6)))


VOICES = {
    "queen": (OCARINA, "F5:.25 Bb5 D6:.5 C6:.25 D6 F6:1.5"),
    "octopus": (CONCERTINA, "F4+Bb4:.25 D5+F5 Bb4+D5 F5+Bb5:1.2"),
    "seahorse": (VIBRAPHONE, "Bb5:.167 D6 F6 D6 F6 Bb6:1"),
    "diver": (HARP, "Bb3:.25 F4 D5 Bb5:1.2"),
    "puffer": (CLARINET, "Bb4:.125 C5 D5 Eb5 F5 G5 A5 Bb5:.8"),
    "wreck": (CONCERTINA, "D5+F5:.33 D5+F5 Eb5+G5 F5+Bb5:2", -19),
    "target": (VIBRAPHONE, "F5:.167 Bb5 D6 F6 D6 F6 Bb6 F6 D7:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": valve}
SOUNDS |= voices.sounds(BAND, VOICES, GUITAR, ("10", "J", "Q", "K", "A"))
