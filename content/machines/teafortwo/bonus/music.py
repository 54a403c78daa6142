"""The party's sounds. The program plays those of the dishes three times as loud, so they are soft here."""

from functools import partial

from machines.parts.arranger import arrange
from machines.teafortwo.music import BAND, CELESTA, HARP, MUSIC_BOX, PIZZICATO, STRINGS
from sounds.studio import GLASS, METAL, WOOD, air, effect, mix, room, struck

SOFT = -32
CHAT = "G#5:1.5 B5:.5 E6:1 D#6   C#6:1.5 B5:.5 A5:2   F#5:1.5 A5:.5 C#6:1 B5   A5:1 F#5 B5:2 "
CHATTER = partial(
    arrange,
    96,
    4,
    "E A F#m B7 " * 2,
    [(PIZZICATO, -3, "r:1 f r f"), (HARP, -9, "x:.5 z y z x z y z", -0.3), (STRINGS, -15, "c:4")],
    [(MUSIC_BOX, 0, 0, CHAT), (CELESTA, -1, 4, CHAT)],
    level=-17,  # the program plays it at half its volume
)


def ringing(*notes):
    """The cover sings as it rises."""
    rub = 0, 0.1, air(0.3, ((0, 2400, 0), (0.3, 4200, 1), (1, 3000, 0)), 0.5)
    return effect(room(mix(rub, *((0.07 * step, 0.6, struck(GLASS, pitch, 0.7)) for step, pitch in enumerate(notes))), 0.2), SOFT)


def bare():
    """Nothing but a plate."""
    return effect(room(mix((0, 1, struck(METAL, 210, 0.3, bend=-0.2)), (0.16, 0.7, struck(WOOD, 130, 0.22, bend=0.4)), (0.32, 0.5, struck(WOOD, 98, 0.3, bend=0.4))), 0.2), SOFT)


SOUNDS = {
    "Atmosphere": CHATTER,
    "GoodPick": partial(ringing, 988, 1319, 1661, 1976),
    "PlusPick2": partial(ringing, 1319, 1661, 1976, 2637, 3322),
    "RevealRemaining": partial(ringing, 1661, 1319, 988),
    "BadPick": bare,
    "GameWin": partial(BAND.fanfare, "G5:.5 G5:.25 A5 B5:.5 C6 D6 E6", "E6+G6"),
    "GameLose": partial(BAND.fanfare, "E6:.5 D6 C6 A5 G5 E5", "C5+E5"),
}
