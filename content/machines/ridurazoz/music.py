"""Peacock Terrace: a bossa nova in A, and a night on the dance floor for the free spins."""

from functools import partial

from machines.parts import voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import GLASS, WOOD, struck

KEYS, VIBRAPHONE, GUITAR, BASS, SLAP_BASS, STRINGS, SAXOPHONE, DRUMS = 4, 11, 24, 32, 36, 48, 65, -8
BAND = Band(up=-3, tempo=132, lead=SAXOPHONE, sparkle=VIBRAPHONE, chords=KEYS, bass=BASS)

BOSSA = """C#5:1.5 E5:.5 G#5:1.5 F#5:.5   E5:1.5 C#5:2.5   D5:1.5 F#5:.5 A5:1.5 G#5:.5   F#5:1.5 D5:2.5
           E5:1 G#5:.5 B5:1.5 G#5:1   A5:1.5 E5:1 C#5:1.5   D5:1 F#5:.5 A5:1 F#5:.5 D5:1   B4:3 -:1"""
SUNSET = """F#5:1.5 A5:.5 C#6:2   B5:1.5 G#5:.5 E5:2   D5:1 F#5:.5 A5:1.5 B5:1   A5:1.5 G#5:.5 E5:2
            F#5:1.5 A5:.5 C#6:1.5 D6:.5   E6:1.5 C#6:.5 G#5:2   A5:1 F#5:.5 D5:1.5 F#5:1   G#5:1 B5:.5 D6:1.5 -:1"""
BASE_GAME = partial(
    arrange,
    122,
    4,
    "AM7 F#m7 Bm7 E7 C#m7 F#m7 Bm7 E7 " * 2 + "DM7 C#m7 Bm7 AM7 DM7 C#m7 Bm7 E7 " * 2,
    [
        (BASS, -4, "r:1.5 f:.5 f:1.5 r:.5"),
        (GUITAR, -5, "c:1 c:.5 - - c:1 c:.5", -0.3),
        (DRUMS, -14, "37+70:.5 70 70 37+70 70 70 37+70 70"),
        (STRINGS, -16, "c:4", 0.3, 0.5, 12),
    ],
    [
        (SAXOPHONE, -1, 0, BOSSA),
        (VIBRAPHONE, 0, 8, BOSSA),
        (VIBRAPHONE, 0, 16, SUNSET),
        (SAXOPHONE, -1, 24, SUNSET),
        (KEYS, -6, 24, SUNSET),
    ],
)

FLOOR = (
    """C#6:.75 A5 F#5:.5 A5 C#6 E6:1   D6:.75 B5 F#5:1.5 -:1   B5:.75 G#5 E5:.5 G#5 B5 D6:1   C#6:.75 A5 E5:1.5 -:1"""
)
FREE_SPINS = partial(
    arrange,
    122,
    4,
    "F#m7 Bm7 E7 AM7 " * 4,
    [
        (SLAP_BASS, -3, "r:.5 o r o r o f o"),
        (KEYS, -7, "-:.5 c:.25 -:.5 c:.5 -:.75 c:.25 -:.5 c:.5", -0.3),
        (DRUMS, -8, "36:.5 46 36+39 46 " * 2),
    ],
    [(STRINGS, 0, 0, f"{FLOOR} {FLOOR}"), (SAXOPHONE, -1, 8, f"{FLOOR} {FLOOR}"), (VIBRAPHONE, -5, 12, FLOOR)],
    level=-20,
)

# While the invitation to the bonus spins waits.
VAMP = partial(
    arrange,
    122,
    4,
    "Bm7 E7 Bm7 E7",
    [
        (SLAP_BASS, -3, "r:.75 r:.25 -:.5 o:.5 r:1 f:.5 o"),
        (VIBRAPHONE, -4, "x:.5 y z y " * 2, 0.3, 0.6, 12),
        (DRUMS, -10, "36:.5 42 39 42 " * 2),
    ],
    [],
)


def clink():
    """A glass is put down."""
    return reel_stop((0, 1, struck(WOOD, 110, 0.14, bend=0.3)), (0.003, 0.4, BAND.ring(GLASS, "G6", 0.45)))


VOICES = {
    "hostess": (SAXOPHONE, "E5:.33 G5 B5 A5:1.5"),
    "peacock": (STRINGS, "C5:.17 E5 G5 B5 D6:1.5"),
    "champagne": (VIBRAPHONE, "C5:.12 G5 C6 E6 G6 C7:1.5"),
    "car": (SAXOPHONE, "C5+E5:.3 -:.2 C5+E5:.8"),
    "yacht": (KEYS, "C4+G4+B4:.75 D4+A4+E5:1.5"),
    "watch": (VIBRAPHONE, "G6:.5 C6 G6:1"),
}

SOUNDS = BAND.sounds() | {
    "SpinLoop": BASE_GAME,
    "SpinLoopFreeSpins": FREE_SPINS,
    "FreeSpinReelsBG_L1": VAMP,
    "ReelStop": clink,
}
SOUNDS |= voices.sounds(BAND, VOICES, GUITAR, ("cocktail", "diamond", "club", "heart", "spade"))
del SOUNDS["ScatterEnd"]  # its free spins end with the tune of their dialog
