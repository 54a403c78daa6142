"""Dragon's Hoard: horns and low strings in B minor, and the flight of a dragon for the free spins."""

from functools import partial

from machines.parts import tunes, voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import METAL, TIMPANI, WOOD, air, struck

STRINGS, CHOIR, TRUMPET, TROMBONE, HORN, OBOE, BELLS, HARP, CELLO, ORCHESTRA = 48, 52, 56, 57, 60, 68, 14, 46, 42, -48
BAND = Band(up=-1, tempo=140, lead=HORN, sparkle=HARP, chords=STRINGS, bass=CELLO, tunes=tunes.CRYPT)

VERSE = """B4:1.5 C#5:.5 D5:1 F#5   E5:1.5 D5:.5 C#5:1 D5   B4:1.5 D5:.5 G5:1 F#5   F#5:3 -:1
           B5:1.5 A5:.5 F#5:1 D5   E5:1.5 F#5:.5 G5:1 E5   D5:1 C#5:.5 B4 A#4:1 C#5   B4:3 -:1 """
REFRAIN = """D6:1 D6:.5 C#6 B5:1 F#5   G5:1 G5:.5 A5 B5:2   A5:1 A5:.5 B5 C#6:1 A5   F#5:3 -:1
             D6:1 D6:.5 E6 F#6:1 D6   B5:1 G5:.5 B5 E6:2   C#6:1 B5:.5 A#5 F#5:1 A#5   B5:3 -:1 """
BASE_GAME = partial(
    arrange,
    104,
    4,
    "Bm A G F# Bm Em F# Bm " * 2 + "Bm G A D Bm Em F# Bm " * 2,
    [
        (CELLO, -2, "r:.5 r:.25 r r:.5 f r r:.25 r r:.5 f"),
        (STRINGS, -11, "c:4"),
        (ORCHESTRA, -10, "36:.5 36:.25 36 38:.5 36 36 36:.25 36 38:1"),
    ],
    [(HORN, 0, 0, VERSE * 2), (OBOE, -7, 8, VERSE), (TRUMPET, -2, 16, REFRAIN * 2), (HORN, -4, 24, REFRAIN)],
)

FLIGHT = """B5:.5 F#5:.25 B5 D6:.5 C#6 B5 F#5 B5:1   G5:.5 B5:.25 D6 G6:.5 F#6 E6 D6 B5:1
            E6:.5 D6:.25 E6 G6:.5 F#6 E6 D6 C#6 E6   F#6:.5 E6 D6 C#6 A#5:.5 C#6 F#6:1 """
FREE_SPINS = partial(
    arrange,
    152,
    4,
    "Bm G Em F# " * 6,
    [
        (STRINGS, -7, "c:.25 c c c c c c c c c c c c c c c", -0.3),
        (TIMPANI, -4, "r:.5 r:.25 r f:.5 r r r:.25 r f:.5 r"),
        (TROMBONE, -9, "r:1.5 r:.5 f:1 r", 0.3),
        (ORCHESTRA, -9, "36+49:.5 36:.25 36 38:.5 36 36 36:.25 36 38:.5 38"),
    ],
    [(TRUMPET, -1, 0, FLIGHT * 2), (HORN, 0, 8, FLIGHT * 2), (TRUMPET, -1, 16, FLIGHT * 2), (CHOIR, -4, 16, FLIGHT * 2)],
    level=-20,
)


def anvil():
    """A hammer falls on hot iron."""
    iron = (0, 0.9, struck(METAL, 410, 0.22)), (0, 0.35, struck(METAL, 1130, 0.12)), (0, 1, struck(WOOD, 88, 0.24, bend=0.5))
    return reel_stop(*iron, (0.02, 0.12, air(0.22, ((0, 5200, 0), (0.1, 4200, 1), (1, 2400, 0)), 0.6)))


VOICES = {
    "queen": (OBOE, "F#5:.25 B5 D6:.5 C#6:.25 D6 F#6:.5"),
    "dragon": (TROMBONE, "B3:.25 B3 F#4 D4 F#4 B4:.5", -19),
    "sword": (TRUMPET, "F#5:.125 B5 D6 F#6:1.2"),
    "shield": (HORN, "B4:.25 F#4 B4 D5:1.2"),
    "goblet": (HARP, "B5:.125 D6 F#6 A6 B6:1.2"),
    "orb": (HORN, "B4+D5:.33 B4+D5 D5+F#5 F#5+B5:2", -19),
    "pile": (BELLS, "B4:.167 D5 F#5 D5 F#5 B5 F#5 B5 D6:2", -19),
}

SOUNDS = BAND.sounds() | {"SpinLoop": BASE_GAME, "SpinLoopFreeSpins": FREE_SPINS, "ReelStop": anvil}
SOUNDS |= voices.sounds(BAND, VOICES, HARP, ("10", "J", "Q", "K", "A"))
