"""The chamber of the statues: a hushed dance, and what stone, ghosts and cats have to say."""

from functools import partial

from machines.egypt.music import BAND, DRUMS, DULCIMER, FLUTE, HARP, PIZZICATO
from machines.parts.arranger import arrange
from sounds.studio import GLASS, METAL, PURE, WOOD, air, effect, hertz, mix, room, struck

DANCE = """D5:.5 - F5 - E5 D5 C#5:1   D5:.5 - A5 - G5 F5 E5:1   Bb5:.5 - A5 G5 A5 G5 F5:1   E5:.5 F5 E5 C#5 D5:2 """
LOOP = partial(
    arrange,
    100,
    4,
    "Dm A Gm Dm " * 4,
    [
        (PIZZICATO, -2, "r:1 - f:.5 r -:1"),
        (HARP, -9, "-:.5 x z y -:.5 x z y", -0.3),
        (DRUMS, -14, "64:.5 - 62 63 64 - 54 -"),
    ],
    [(DULCIMER, -1, 0, DANCE * 2), (FLUTE, -2, 8, DANCE * 2)],
    level=-23,
)


def rocking():
    knocks = ((0.11 * step, 0.6 + 0.08 * step, struck(WOOD, 150 + 46 * (step % 2), 0.1)) for step in range(7))
    return effect(mix(*knocks), -21)


def freed():
    """A ghost rises, in thirds of glass."""
    rise = [(0.07 * step, 0.8 - 0.06 * step, struck(GLASS, hertz(name), 0.9)) for step, name in enumerate("D5 F5 A5 D6 F6 A6 D7".split())]
    return effect(room(mix(*rise, (0, 0.25, air(0.9, ((0, 900, 0), (0.5, 3600, 1), (1, 7000, 0)), 0.8))), 0.45), -19)


def hollow():
    """It was the wrong one."""
    notes = ((0.16 * step, 0.8, struck(METAL, hertz(name), 0.5)) for step, name in enumerate(("F4", "E4", "C#4")))
    return effect(room(mix(*notes, (0, 0.8, struck(WOOD, 90, 0.3, bend=0.4))), 0.3), -20)


def meow():
    call = (0, 0.8, struck(PURE, hertz("A5"), 0.34, bend=-0.5)), (0.16, 1, struck(PURE, hertz("D6"), 0.5, bend=0.7))
    paws = ((0.42 + 0.09 * step, 0.4 - 0.04 * step, struck(WOOD, 420, 0.04)) for step in range(7))
    return effect(room(mix(*call, *paws), 0.2), -20)


def landing():
    ring = (0, 1, struck(GLASS, hertz("A6"), 0.4)), (0, 0.4, struck(WOOD, 700, 0.05)), (0.24, 0.5, struck(GLASS, hertz("D7"), 0.4))
    return effect(room(mix(*ring), 0.25), -21)


SOUNDS = {
    "GameLoop": LOOP,
    "VaseRocking": rocking,
    "VaseOpenGood": freed,
    "VaseOpenBad": hollow,
    "CatEmerge": meow,
    "JewelLand": landing,
    "EndScreen": partial(BAND.fanfare, "G4:.5 Ab4:.25 G4 C5:.5 E5 F5 G5", "E5+C6"),
}
