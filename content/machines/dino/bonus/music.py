"""What the nest says: a shell that breaks, and the third of a kind."""

from functools import partial

from machines.dino.music import BAND
from machines.parts.murmur import SECONDS, followed, strewn
from sounds.studio import GLASS, PURE, WOOD, air, hertz, mix, room, struck


def crater():
    """Lava bubbles, and the mountain breathes."""
    bubbles = strewn(60, lambda chance: struck(PURE, chance.uniform(170, 520), 0.14, chance.uniform(-0.6, 0.6), -0.7))
    breath = air(SECONDS, ((0, 220, 0.4), (0.2, 420, 1), (0.4, 240, 0.3), (0.6, 460, 1), (0.8, 260, 0.3), (1, 400, 1)), 0.7)
    return room(mix((0, 0.5, bubbles), (0, 0.6, breath)), 0.4)


def crack():
    """Two taps from inside, a shell that gives way, and a squeak."""
    taps = ((0.07 * step, 0.5 + 0.2 * step, struck(WOOD, 1500 + 300 * step, 0.04)) for step in range(2))
    shell = (0.15, 0.5, air(0.16, ((0, 5200, 0), (0.08, 6400, 1), (1, 2400, 0)), 0.7)), (0.15, 0.9, struck(WOOD, 760, 0.07))
    squeak = (0.24, 0.4, struck(GLASS, hertz("D6"), 0.16, bend=-0.35)), (0.36, 0.5, struck(GLASS, hertz("A6"), 0.2, bend=-0.3))
    return followed(room(mix(*taps, *shell, *squeak), 0.15), crater(), -19)


SOUNDS = {
    "GameOpen": crack,
    "GameWin": partial(BAND.fanfare, "G4:.25 C5 E5 G5", "E5+C6"),
    "EndScreen": partial(BAND.fanfare, "C5:.75 C5:.25 E5:.5 F5 G5 B5", "E5+G6"),
}
