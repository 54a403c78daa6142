"""On tiptoe past a dragon: pizzicato, a snore now and then, and what happens if he wakes."""

from functools import partial

from machines.ashtaria2.music import BAND, CELLO, OBOE, ORCHESTRA
from machines.parts.arranger import arrange
from sounds.studio import PIZZICATO, PURE, WOOD, air, effect, hertz, mix, room, struck

TIPTOE = """B4:.5 - D5 - F#5 - E5:.25 D5 C#5:.5   B4:.5 - F#5 - B5:.5 A5:.25 G5 F#5:1   G5:.5 - E5 - C#5 - E5:.5 G5   F#5:.5 E5 D5 C#5 B4:1 -
            D5:.5 - F#5 - B5 - A5:.25 F#5 E5:.5   G5:.5 - B5 - E6:.5 D6:.25 B5 G5:1   F#5:.5 - C#6 - A#5 - F#5:.5 E5   D5:.5 C#5 A#4 C#5 B4:1 - """
LOOP = partial(
    arrange,
    108,
    4,
    "Bm Em F# Bm Bm Em F# Bm " * 2,
    [
        (CELLO, -6, "r:.5 -:1.5 f:.5 -:1.5"),
        (PIZZICATO, -8, "-:.5 x - y - z - y", -0.3),
        (ORCHESTRA, -22, "-:1 42:.5 - -:1 42:.5 42"),
    ],
    [(PIZZICATO, 0, 0, TIPTOE), (OBOE, -6, 8, TIPTOE), (PIZZICATO, -1, 8, TIPTOE)],
    level=-23,
)


def roar():
    """He wakes, and breathes fire."""
    throat = ((0.035 * step, 0.9, struck(WOOD, 58 + 13 * (step % 4), 0.2, bend=0.5)) for step in range(26))
    voice = (0, 0.7, struck(PURE, hertz("B2"), 1.2, bend=-0.35)), (0.02, 0.5, struck(PURE, hertz("F2"), 1.2, bend=-0.25))
    fire = 0.45, 1, air(1.5, ((0, 300, 0), (0.1, 1400, 1), (0.6, 900, 0.8), (1, 240, 0)), 1.3)
    return effect(room(mix(*throat, *voice, fire), 0.3), -16, fade=0.3)


SOUNDS = {
    "GameLoop": LOOP,
    "GameWin": partial(BAND.run, "G5:.125 C6 Eb6 G6 C7:1", -19),
    "GameLose": roar,
    "EndScreen": partial(BAND.fanfare, "C5:.75 G5:.25 Ab5:.5 G5 Eb5 B5", "E5+C6"),
}
