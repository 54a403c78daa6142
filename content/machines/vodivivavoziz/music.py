"""Rattlebone Ruins: a waltz of bones in G minor, and a gallop through the fog for the free spins."""

from functools import partial

from machines.parts import tunes, voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import WOOD, air, struck

HARPSICHORD, XYLOPHONE, ORGAN, BASS, VIOLIN, TREMOLO, PIZZICATO, CLARINET, OCARINA, DRUMS = 6, 13, 19, 32, 40, 44, 45, 71, 79, -8
BAND = Band(up=7, tempo=132, lead=CLARINET, sparkle=XYLOPHONE, chords=HARPSICHORD, bass=PIZZICATO, tunes=tunes.CRYPT)

VERSE = """D5:1 G5:.5 F#5 G5:1   Bb5:1.5 A5:.5 G5:1   Eb5:1 G5:.5 F5 Eb5:1   D5:2 -:1   C5:1 Eb5:.5 D5 C5:1   Bb4:1 D5:.5 C5 Bb4:1   A4:1 C5 F#5   G5:2 -:1 """
REFRAIN = """G5:.5 A5 Bb5:1 D6   C6:1.5 Bb5:.5 A5:1   F5:.5 G5 A5:1 C6   Bb5:1.5 A5:.5 G5:1   Eb5:.5 F5 G5:1 Bb5   A5:1 G5 F#5   D5:.5 F#5 A5 C6 Bb5 A5   G5:2 -:1 """
BASE_GAME = partial(
    arrange,
    138,
    3,
    "Gm Gm Cm D7 Cm Gm D7 Gm " * 2 + "Gm F F Gm Cm D7 D7 Gm " * 2,
    [
        (BASS, -3, "r:1 -:2"),
        (HARPSICHORD, -8, "-:1 c:.4 -:.6 c:.4 -:.6", -0.3),
        (DRUMS, -14, "36:1 76:.5 77 76:1"),
    ],
    [(CLARINET, 0, 0, VERSE * 2), (XYLOPHONE, -4, 8, VERSE), (VIOLIN, -1, 16, REFRAIN * 2), (XYLOPHONE, -4, 24, REFRAIN)],
)

GALLOP = """G5:.5 D5:.25 G5 Bb5:.5 A5 G5 D5 G5:1   Eb5:.5 G5:.25 Bb5 Eb6:.5 D6 C6 Bb5 G5:1
            C6:.5 G5:.25 C6 Eb6:.5 D6 C6 Bb5 A5 C6   D6:.5 C6 A5 F#5 D5:.5 F#5 A5:1 """
FREE_SPINS = partial(
    arrange,
    158,
    4,
    "Gm Cm Cm D7 " * 6,
    [
        (BASS, -2, "r:.5 r:.25 r f:.5 r r r:.25 r f:.5 o"),
        (ORGAN, -13, "c:4", 0.3),
        (HARPSICHORD, -8, "-:.5 c:.3 -:.2 -:.5 c:.3 -:.2 -:.5 c:.3 -:.2 -:.5 c:.3 -:.2", -0.3),
        (DRUMS, -9, "36:.5 76:.25 77 38:.5 76 36:.5 36:.25 77 38:.5 76"),
    ],
    [(VIOLIN, -1, 0, GALLOP * 2), (XYLOPHONE, 0, 8, GALLOP * 2), (VIOLIN, -1, 16, GALLOP * 2), (TREMOLO, -7, 16, GALLOP * 2)],
    level=-20,
)


def rattle():
    """A handful of bones falls on a stone."""
    knocks = [(at, loud, struck(WOOD, pitch, 0.09)) for at, loud, pitch in ((0, 1, 520), (0.035, 0.7, 690), (0.075, 0.55, 610), (0.12, 0.35, 820), (0.18, 0.2, 740))]
    return reel_stop(*knocks, (0, 0.7, struck(WOOD, 105, 0.16, bend=0.4)), (0, 0.06, air(0.1, ((0, 2400, 1), (1, 1200, 0)), 0.8)))


VOICES = {
    "queen": (VIOLIN, "D5:.25 G5 Bb5:.5 A5:.25 Bb5 D6:.5"),
    "skeleton": (XYLOPHONE, "G5:.125 A5 Bb5 C6 D6:.25 Bb5 G6:1"),
    "raven": (CLARINET, "D5:.167 C#5 D5 Ab5:1"),
    "potion": (OCARINA, "G5:.125 Bb5 D6 Bb5 D6 G6:1"),
    "lantern": (HARPSICHORD, "D6:.167 G6 Bb5 D6 G6:1"),
    "crypt": (ORGAN, "G4+Bb4:.33 G4+Bb4 Bb4+D5 D5+G5:2", -19),
    "crossbow": (XYLOPHONE, "G5:.167 Bb5 D6 Bb5 D6 G6 D6 G6 Bb6:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": rattle}
SOUNDS |= voices.sounds(BAND, VOICES, XYLOPHONE, ("10", "J", "Q", "K", "A"))
