"""Crab Cove: steel drums in F, and a carnival on the sand for the free spins."""

from functools import partial

from machines.parts import tunes, voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import GLASS, WOOD, air, struck

MARIMBA, UKULELE, BASS, TROMBONE, TRUMPET, WHISTLE, STEEL_DRUM, DRUMS = 12, 24, 32, 57, 56, 72, 114, -8
BAND = Band(
    up=5, tempo=144, lead=STEEL_DRUM, sparkle=MARIMBA, chords=UKULELE, bass=BASS, tunes=tunes.ISLAND
)

VERSE = """C5:.75 F5 A5:.5 G5:.75 F5 D5:.5   C5:.75 F5 A5:.5 C6:2   Bb5:.75 A5 G5:.5 F5:.75 G5 A5:.5   G5:3 -:1
           C5:.75 F5 A5:.5 G5:.75 F5 D5:.5   C5:.75 F5 A5:.5 D6:2   C6:.75 Bb5 G5:.5 E5:.75 G5 A5:.5   F5:3 -:1"""
REFRAIN = """D6:1.5 C6:.5 Bb5:1 F5   C6:1.5 A5:.5 F5:2   Bb5:.5 C6 Bb5 A5 G5:1 E5   F5:.75 G5 A5:.5 C6:2
             D6:1.5 C6:.5 Bb5:1 D6   C6:.75 D6 C6:.5 A5:2   Bb5:.75 A5 G5:.5 E5:.75 D5 E5:.5   F5:3 -:1"""
BASE_GAME = partial(
    arrange,
    126,
    4,
    "F F Bb C F Dm C7 F  F F Bb C F Dm C7 F  Bb F C7 F Bb F C7 F  Bb F C7 F Bb F C7 F",
    [
        (BASS, -4, "r:1.5 f:.5 r:1 f"),
        (UKULELE, -7, "-:.5 c:.4 -:.1 c:.25 c:.25 c:.4 -:.6 c:.4 -:.1 c:.25 c:.25 c:.4 -:.1", -0.35),
        (DRUMS, -14, "70:.5 70 69:.5 70 70 70 69 70"),
        (MARIMBA, -11, "x:.5 z y z x z y:.5 z", 0.4),
    ],
    [(STEEL_DRUM, 0, 0, f"{VERSE} {VERSE} {REFRAIN} {REFRAIN}"), (WHISTLE, -7, 24, REFRAIN)],
)

PARADE = """F5:.5 F5:.25 A5 C6:.5 A5 F6:1 C6   D6:.5 D6:.25 C6 Bb5:.5 D6 C6:2   E6:.5 E6:.25 D6 C6:.5 Bb5 A5:.5 G5 Bb5 D6   C6:.75 A5 G5:.5 F5:2 """
FREE_SPINS = partial(
    arrange,
    152,
    4,
    "F Bb C7 F " * 6,
    [
        (BASS, -3, "r:.75 f r:.5 r:.75 f o:.5"),
        (TROMBONE, -9, "-:.5 c:.3 -:.2 c:.3 -:.7 c:.3 -:.2 c:.3 -:.2 c:.3 -:.7", -0.3),
        (DRUMS, -10, "36+70:.5 70 38:.25 70:.25 36+70:.5 36+70 70 38 70"),
    ],
    [(TRUMPET, -1, 0, PARADE * 2), (STEEL_DRUM, 0, 8, PARADE * 2), (TRUMPET, -1, 16, PARADE * 2), (WHISTLE, -5, 16, PARADE * 2)],
    level=-20,
)


def splash():
    """A coconut drops into wet sand."""
    spray = air(0.22, ((0, 2600, 0), (0.1, 4200, 1), (1, 1400, 0)), 0.8)
    shell = (0, 1, struck(WOOD, 130, 0.2, bend=0.5)), (0, 0.5, struck(WOOD, 410, 0.08))
    return reel_stop(*shell, (0.015, 0.16, spray), (0.03, 0.05, struck(GLASS, 1250, 0.2)))


VOICES = {
    "queen": (STEEL_DRUM, "G5:.25 C6 E6:.5 D6:.25 E6 G6:1.5"),
    "crab": (MARIMBA, "C6:.125 - C6 - G6 - C7:.25 G6 C7:1"),
    "starfish": (WHISTLE, "E5:.25 G5 C6:1.2"),
    "fish": (STEEL_DRUM, "G5:.167 A5 C6 D6 E6 G6:1"),
    "coconut": (UKULELE, "C5:.125 E5 G5 C6:1.5"),
    "castle": (TRUMPET, "C5+E5:.33 C5+E5 D5+G5 E5+C6:2", -19),
    "chest": (MARIMBA, "C6:.167 E6 G6 E6 G6 C7 G6 C7 E7:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": splash}
SOUNDS |= voices.sounds(BAND, VOICES, STEEL_DRUM, ("10", "J", "Q", "K", "A"))
