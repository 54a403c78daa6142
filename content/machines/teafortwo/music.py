"""Porcelain Parlour: two waltzes in E, one for a music box and one for an accordion."""

from functools import partial

from machines.parts import voices
from machines.parts.arranger import arrange
from machines.parts.band import Band, reel_stop
from sounds.studio import GLASS, WOOD, struck

CELESTA, MUSIC_BOX, ACCORDION, PIZZICATO, HARP, STRINGS, FLUTE, BASS = 8, 10, 21, 45, 46, 48, 73, 32
BAND = Band(up=4, tempo=120, lead=FLUTE, sparkle=MUSIC_BOX, chords=HARP, bass=PIZZICATO)

WALTZ = """B4:1 E5 G#5   B5:2 G#5:1   A5:1 F#5 D#5   F#5:3   B4:1 D#5 F#5   A5:2 F#5:1   G#5:1 E5 B4   E5:3
           B4:1 E5 G#5   B5:2 C#6:1   C#6:1 A5 F#5   A5:3   G#5:1 E5 C#5   F#5:1 D#5 B4   E5:3   E5:2 -:1 """
MUSETTE = """C#5:1 E5 G#5   C#6:2 B5:1   A5:1 G#5 F#5   G#5:3   F#5:1 A5 C#6   E6:2 C#6:1   B5:1 A5 F#5   B5:3
             C#5:1 E5 G#5   C#6:2 D#6:1   E6:1 C#6 A5   G#5:3   F#5:1 A5 C#6   B5:1 A5 F#5   E5:3   E5:2 -:1 """
THREE_FOUR = [(PIZZICATO, -2, "r:1 -:2"), (HARP, -8, "-:1 c:.8 -:.2 c:.8 -:.2", -0.3), (STRINGS, -16, "c:3", 0.3)]


def sung(tempo, chords, tune, first, second):
    """Twice, and the second time by two."""
    return arrange(tempo, 3, chords * 2, THREE_FOUR, [(first, 0, 0, tune), (second, -2, 16, tune), (first, -4, 16, tune)])


def clink():
    """A cup finds its saucer."""
    ring = (0, 1, struck(GLASS, 1480, 0.16)), (0.035, 0.45, struck(GLASS, 1970, 0.2)), (0, 0.7, struck(WOOD, 210, 0.06))
    return reel_stop(*ring)


VOICES = {
    "queen": (FLUTE, "G5:.25 C6 E6:.5 D6:.25 E6 G6:.5"),
    "teapot": (CELESTA, "C6:.25 E6 G6 C7:.5 G6:.25 C7:1"),
    "stand": (MUSIC_BOX, "C6:.125 D6 E6 F6 G6 A6 B6 C7:1"),
    "cup": (HARP, "G5:.167 C6 E6 G6:1.5"),
    "macarons": (PIZZICATO, "C5:.25 E5 G5 C6:1"),
    "cloche": (MUSIC_BOX, "G5:.167 C6 E6 G6 C7 E7 C7 E7 G7:2", -19),
}

SOUNDS = BAND.sounds() | {
    "Waltz": partial(sung, 126, "E E B7 B7 B7 B7 E E E E A A C#m B7 E E ", WALTZ, MUSIC_BOX, FLUTE),
    "Musette": partial(sung, 138, "C#m C#m A E F#m F#m B7 B7 C#m C#m A E F#m B7 E E ", MUSETTE, ACCORDION, CELESTA),
    "ReelStop": clink,
}
SOUNDS |= voices.sounds(BAND, VOICES, HARP, ("10", "J", "Q", "K", "A"))
