"""At the merchants': coins on the counter, and a skull that has waited for this."""

from functools import partial

from machines.ashtaria.music import BAND
from sounds.studio import METAL, PURE, WOOD, air, effect, hertz, mix, room, struck


def deal():
    """The sack opens, and coins run over the counter."""
    cloth = (0, 0.5, air(0.2, ((0, 1200, 0), (0.4, 3000, 1), (1, 1600, 0)), 0.7))
    coins = ((0.14 + 0.06 * step, 0.8 - 0.07 * step, struck(METAL, 1700 + 330 * (step * 2 % 5), 0.16)) for step in range(9))
    chime = ((0.16 + 0.11 * step, 0.5, struck(PURE, hertz(name), 0.5)) for step, name in enumerate(("E6", "G#6", "B6", "E7")))
    return effect(room(mix(cloth, *coins, *chime), 0.25), -19)


def curse():
    """It rattles its teeth, and laughs from far below."""
    teeth = ((0.05 * step, 0.6 - 0.03 * step, struck(WOOD, 1250 + 190 * (step % 2), 0.035)) for step in range(10))
    laugh = ((0.5 + 0.17 * step, 0.9 - 0.12 * step, struck(PURE, hertz("E3") * 0.94**step, 0.2, bend=0.4)) for step in range(5))
    return effect(room(mix(*teeth, *laugh, (0.1, 0.25, air(1.2, ((0, 300, 0), (0.4, 800, 1), (1, 250, 0)), 0.6))), 0.35), -18)


SOUNDS = {
    "GameWin": deal,
    "GameLose": curse,
    "EndScreen": partial(BAND.fanfare, "G5:.5 Ab5:.25 G5 F5:.5 E5 G5:.25 Ab5 Bb5:.5", "E5+C6"),
}
