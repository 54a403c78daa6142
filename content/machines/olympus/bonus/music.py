"""Among the vases: a slow dance on the lyre, and what a god says to a cyclops."""

from functools import partial

from machines.olympus.music import BAND, FLUTE, HARP, HORN, PIZZICATO, STRINGS
from machines.parts.arranger import arrange
from sounds.studio import METAL, PURE, WOOD, air, effect, hertz, mix, room, struck

DANCE = """E5:1 G5:.5 E5 C6:1 B5   A5:1 C6:.5 A5 G5:2   F5:1 A5:.5 F5 E5:1 G5   D5:1 E5:.5 F5 D5:2
           E5:1 G5:.5 E5 C6:1 B5   A5:1 C6:.5 D6 E6:2   D6:1 C6:.5 A5 G5:1 B5   C6:3 -:1 """
LOOP = partial(
    arrange,
    104,
    4,
    "C F F G C Am G C " * 2,
    [
        (PIZZICATO, -3, "r:1 - f -"),
        (HARP, -7, "x:.5 z y z x z y z", -0.3),
        (STRINGS, -15, "c:4"),
    ],
    [(FLUTE, -1, 0, DANCE), (HORN, -4, 8, DANCE), (FLUTE, -7, 8, DANCE)],
    level=-17,  # the program plays it at half its volume
)


def growl():
    throat = ((0.04 * step, 0.9 - 0.03 * step, struck(WOOD, 66 + 11 * (step % 3), 0.14, bend=0.4)) for step in range(16))
    return effect(room(mix(*throat, (0, 0.5, struck(PURE, hertz("F2"), 0.7, bend=-0.3))), 0.3), -19)


def thunder():
    """A crack, and a long way down."""
    crack = (0, 1, air(0.18, ((0, 6000, 1), (0.3, 3000, 0.8), (1, 900, 0)), 1.2)), (0, 0.8, struck(METAL, 190, 0.3))
    roll = ((0.1 + 0.13 * step, 0.8 - 0.09 * step, air(0.5, ((0, 260, 0), (0.2, 420, 1), (1, 120, 0)), 0.9)) for step in range(7))
    return effect(room(mix(*crack, *roll), 0.4), -17, fade=0.3)


def scorched():
    hiss = (0, 0.8, air(0.9, ((0, 5200, 0), (0.1, 4200, 1), (1, 800, 0)), 0.8))
    groan = ((0.11 * step, 0.6, struck(PURE, hertz("A3") * 0.9**step, 0.3, bend=0.5)) for step in range(6))
    return effect(room(mix(hiss, *groan), 0.3), -22)


def thud():
    """He bounces twice."""
    return effect(room(mix(*((at, loud, struck(PURE, 520 * up, 0.12, bend=-0.4)) for at, loud, up in ((0, 1, 1), (0.24, 0.6, 1.2), (0.4, 0.35, 1.4)))), 0.2), -21)


SOUNDS = {
    "GameLoop": LOOP,
    "GoodPick": partial(BAND.run, "G5:.125 C6 E6 G6 C7:1", -19),
    "BadPick": growl,
    "ZeusBadPick": thunder,
    "CyclopsDeath": scorched,
    "CyclopsDeathEnd": thud,
    "EndScreen": partial(BAND.fanfare, "G4:.75 C5:.25 E5:.5 G5 A5 B5", "E5+C6"),
}
