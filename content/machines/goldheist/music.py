"""Raccoon Vault: on tiptoe in D minor, with a muted trumpet, and a chase for the free spins."""

from functools import partial

from machines.parts import runs, tunes, voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import METAL, WOOD, air, struck

VIBRAPHONE, ORGAN, GUITAR, BASS, PIZZICATO, MUTED_TRUMPET, BRASS, SAXOPHONE, DRUMS = 11, 16, 26, 32, 45, 59, 61, 67, -40
KIT = -8
BAND = Band(up=2, tempo=146, lead=MUTED_TRUMPET, sparkle=VIBRAPHONE, chords=GUITAR, bass=BASS, tunes=tunes.CLUB)

SNEAK = """-:1 A4:.5 D5 F5 D5 G#4:1   A4:1.5 F4:.5 D4:2   -:1 G4:.5 Bb4 D5 Bb4 C#5:1   E5:1.5 C#5:.5 A4:2
           -:1 A4:.5 D5 F5 A5 G#5:1   A5:1.5 F5:.5 D5:2   Bb5:.5 A5 G5 E5 C#5:1 E5   D5:3 -:1 """
REFRAIN = """F5:.5 F5 - D5 F5 G5 A5:1   Bb5:.5 Bb5 - G5 Bb5 A5 G5:1   A5:.5 A5 - F5 A5 Bb5 C#6:1   D6:1.5 A5:.5 F5:2
             F5:.5 F5 - D5 F5 G5 A5:1   D6:.5 D6 - Bb5 D6 C6 Bb5:1   A5:.5 G5 E5 G5 Bb5 A5 G5 C#5   D5:3 -:1 """
BASE_GAME = partial(
    arrange,
    124,
    4,
    "Dm Dm Gm A7 Dm Dm A7 Dm " * 2 + "Dm Gm A7 Dm Dm Gm A7 Dm " * 2,
    [
        (BASS, -1, "r:1 f o f"),
        (GUITAR, -10, "-:1 c:.3 -:1.7 c:.3 -:.7", -0.3),
        (DRUMS, -11, "51:1 51+42:.667 51:.333 51:1 51+42:.667 51:.333"),
    ],
    [(PIZZICATO, 0, 0, SNEAK * 2), (MUTED_TRUMPET, -3, 8, SNEAK), (SAXOPHONE, -2, 16, REFRAIN * 2), (VIBRAPHONE, -4, 24, REFRAIN)],
    swing=0.64,
)

CHASE = """D5:.5 F5 A5 D6 C6 A5 F5 A5   G5:.5 Bb5 D6 G6 F6 D6 Bb5 D6   E6:.5 C#6 A5 C#6 E6 G6 F6 E6   D6:1 A5:.5 F5 D5:2 """
FREE_SPINS = partial(
    arrange,
    168,
    4,
    "Dm Gm A7 Dm " * 6,
    [
        (BASS, -2, "r:.5 r o o f f o f"),
        (ORGAN, -10, "-:.5 c:.3 -:.2 -:.5 c:.3 -:.2 -:.5 c:.3 -:.2 c:.3 -:.2 c:.3 -:.2", -0.3),
        (KIT, -8, "36+42:.5 42 38+42 42 36+42 36 38+42 42"),
    ],
    [(BRASS, -2, 0, CHASE * 2), (SAXOPHONE, 0, 8, CHASE * 2), (BRASS, -2, 16, CHASE * 2), (VIBRAPHONE, -4, 16, CHASE * 2)],
    level=-20,
)

# The plan is read out once more, until the player starts.
BRIEFING = partial(
    arrange,
    124,
    4,
    "Dm Dm Gm A7",
    [(BASS, -1, "r:1 f o f"), (DRUMS, -9, "51:1 51+42:.667 51:.333 51:1 51+42:.667 51:.333")],
    [(VIBRAPHONE, 0, 0, "-:1 D6:.5 - A5 - F5:1   -:1 D6:.5 - A5 - F5:1   -:1 D6:.5 - Bb5 - G5:1   E5:.5 G5 C#6 E6 A6:2")],
    swing=0.64,
)


def bolt():
    """Steel slides into steel."""
    slide = 0, 0.2, air(0.09, ((0, 1800, 0), (0.6, 3600, 1), (1, 2600, 0)), 0.5)
    lock = (0.06, 1, struck(WOOD, 104, 0.18, bend=0.5)), (0.06, 0.42, struck(METAL, 380, 0.13)), (0.1, 0.14, struck(METAL, 940, 0.08))
    return reel_stop(slide, *lock)


VOICES = {
    "queen": (SAXOPHONE, "A4:.25 D5 F5:.5 E5:.25 F5 A5:1.5"),
    "raccoon": (MUTED_TRUMPET, "D5:.25 Eb5 D5 A5:.5 G#5:.25 A5:1"),
    "bullion": (VIBRAPHONE, "D5:.167 F5 A5 D6 F6 A6:1"),
    "diamond": (VIBRAPHONE, "A6:.125 D7 A6 F6 D6:1"),
    "safe": (PIZZICATO, "D4:.25 A4 D5 A4 D4:1"),
    "cash": (GUITAR, "F5:.167 A5 D6 A5:1"),
    "plan": (MUTED_TRUMPET, "D5:.33 F5 A5 D6:1.5", -19),
    "key": (VIBRAPHONE, "D6:.167 F6 A6 F6 A6 D7:1.5", -19),
}
SOUNDS = runs.sounds(BAND) | {
    "SpinLoop": BASE_GAME,
    "SpinLoopFreeSpins": FREE_SPINS,
    "FreeSpinIntro": BRIEFING,
    "ReelStop": bolt,
}
SOUNDS |= voices.sounds(BAND, VOICES, GUITAR, ("10", "J", "Q", "K", "A"))
del SOUNDS["ScatterEnd"]  # its free spins end with the tune of their dialog
