"""Peacock Terrace: a bossa nova in D flat, and a night on the dance floor for the free spins."""

from functools import partial

from machines.parts import voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import GLASS, WOOD, struck

KEYS, VIBRAPHONE, GUITAR, BASS, SLAP_BASS, STRINGS, SAXOPHONE, DRUMS = 4, 11, 24, 32, 36, 48, 65, -8
BAND = Band(up=1, tempo=132, lead=SAXOPHONE, sparkle=VIBRAPHONE, chords=KEYS, bass=BASS)

BOSSA = """F4:1.5 Ab4:.5 C5:1.5 Bb4:.5   Ab4:1.5 F4:2.5   Gb4:1.5 Bb4:.5 Db5:1.5 C5:.5   Bb4:1.5 Gb4:2.5
           Ab4:1 C5:.5 Eb5:1.5 C5:1   Db5:1.5 Ab4:1 F4:1.5   Gb4:1 Bb4:.5 Db5:1 Bb4:.5 Gb4:1   Eb4:3 -:1"""
SUNSET = """Bb4:1.5 Db5:.5 F5:2   Eb5:1.5 C5:.5 Ab4:2   Gb4:1 Bb4:.5 Db5:1.5 Eb5:1   Db5:1.5 C5:.5 Ab4:2
            Bb4:1.5 Db5:.5 F5:1.5 Gb5:.5   Ab5:1.5 F5:.5 C5:2   Db5:1 Bb4:.5 Gb4:1.5 Bb4:1   C5:1 Eb5:.5 Gb5:1.5 -:1"""
BASE_GAME = partial(
    arrange,
    136,
    4,
    "DbM7 Bbm7 Ebm7 Ab7 Fm7 Bbm7 Ebm7 Ab7 " * 2 + "GbM7 Fm7 Ebm7 DbM7 GbM7 Fm7 Ebm7 Ab7 " * 2,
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
    """F5:.75 Db5 Bb4:.5 Db5 F5 Ab5:1   Gb5:.75 Eb5 Bb4:1.5 -:1   Eb5:.75 C5 Ab4:.5 C5 Eb5 Gb5:1   F5:.75 Db5 Ab4:1.5 -:1"""
)
FREE_SPINS = partial(
    arrange,
    128,
    4,
    "Bbm7 Ebm7 Ab7 DbM7 " * 4,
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
    128,
    4,
    "Ebm7 Ab7 Ebm7 Ab7",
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
