"""What the nest says: a shell that breaks, and the third of a kind."""

from functools import partial

from machines.dino.music import BAND
from sounds.studio import GLASS, WOOD, air, effect, hertz, mix, room, struck


def crack():
    """Two taps from inside, a shell that gives way, and a squeak."""
    taps = ((0.07 * step, 0.5 + 0.2 * step, struck(WOOD, 1500 + 300 * step, 0.04)) for step in range(2))
    shell = (0.15, 0.5, air(0.16, ((0, 5200, 0), (0.08, 6400, 1), (1, 2400, 0)), 0.7)), (0.15, 0.9, struck(WOOD, 760, 0.07))
    squeak = (0.24, 0.4, struck(GLASS, hertz("D6"), 0.16, bend=-0.35)), (0.36, 0.5, struck(GLASS, hertz("A6"), 0.2, bend=-0.3))
    return effect(room(mix(*taps, *shell, *squeak), 0.15), -19)


SOUNDS = {
    "GameOpen": crack,
    "GameWin": partial(BAND.fanfare, "G4:.25 C5 E5 G5", "E5+C6"),
    "EndScreen": partial(BAND.fanfare, "C5:.75 C5:.25 E5:.5 F5 G5 B5", "E5+G6"),
}
