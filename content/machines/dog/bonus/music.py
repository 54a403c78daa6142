"""Among the mounds: steps on tiptoe, and what the ground says when it is dug."""

from functools import partial

from machines.dog.music import BAND, BASS, BASSOON, CLARINET, DRUMS, UKULELE, WHISTLE, XYLOPHONE
from machines.parts.arranger import arrange
from sounds.studio import GLASS, PURE, WOOD, air, effect, hertz, mix, room, struck

TIPTOE = """A4:.5 - C#5 - E5 - C#5 -   B4:.5 - D5 - F#5:1 -   E5:.5 F#5 E5 D5 C#5 - A4 -   B4:.5 C#5 D5 G#4 A4:1 -
            A4:.5 - C#5 - E5 - A5 -   F#5:.5 - D5 - B4:1 -   C#5:.5 E5 A5 E5 D5 B4 G#4 B4   A4:.5 - E5 - A4:1 - """
LOOP = partial(
    arrange,
    108,
    4,
    "A Bm A E7 A Bm E7 A " * 2,
    [
        (BASS, -3, "r:.5 - - - f - - -"),
        (UKULELE, -8, "-:1 c:.25 -:.75 -:1 c:.25 -:.75", -0.3),
        (DRUMS, -17, "70:.5 - 70 - 70 70 70 -"),
    ],
    [(BASSOON, 0, 0, TIPTOE), (CLARINET, -2, 8, TIPTOE), (XYLOPHONE, -10, 8, TIPTOE), (WHISTLE, -12, 8, TIPTOE)],
    level=-17,  # the program plays it at half its volume
)


def sniff():
    """Twice, and a small yap."""
    breath = ((at, 0.6, air(0.09, ((0, 2200, 0), (0.3, 3800, 1), (1, 2600, 0)), 0.5)) for at in (0, 0.13))
    yap = (0.3, 1, struck(PURE, hertz("A4"), 0.1, bend=-0.6)), (0.3, 0.35, struck(WOOD, 620, 0.06, bend=-0.4))
    return effect(room(mix(*breath, *yap), 0.12), -21)


def dig():
    """Four paws' worth of earth."""
    scoops = []
    for step in range(4):
        at = 0.05 + 0.12 * step
        scoops.append((at, 0.9, air(0.14, ((0, 900, 0), (0.2, 2400, 1), (1, 700, 0)), 1, seed=step + 1)))
        scoops.append((at, 0.5, struck(WOOD, 96 + 9 * (step % 2), 0.1, bend=0.4)))
    return effect(mix(*scoops), -20)


def landing():
    return effect(room(mix((0, 1, struck(WOOD, 150, 0.14, bend=0.5)), (0.02, 0.4, struck(GLASS, hertz("E6"), 0.3))), 0.15), -21)


SOUNDS = {
    "GameLoopS": LOOP,
    "GamePickStartS": sniff,
    "GameDigS": dig,
    "GamePickEndS": landing,
    "GameWinS": partial(BAND.run, "G5:.125 C6 E6 G6 - C7:1", -28),  # the program plays it threefold
    "GameRevealS": partial(BAND.run, "C6:.125 G5:.5", -25),
    "EndScreenWinS": partial(BAND.fanfare, "G5:.25 G5 E5:.5 C5:.25 E5 G5 C6", "E5+C6"),
    "EndScreenLoseS": partial(BAND.run, "E5:.25 G5 C6:.5 A5:.25 G5 C6:1.5", -18),
}
