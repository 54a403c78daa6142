"""At the merchants': coins on the counter, and a skull that has waited for this."""

import random
from functools import partial

from machines.ashtaria.music import BAND
from machines.parts.murmur import SECONDS, followed, strewn
from sounds.studio import METAL, PURE, WOOD, air, effect, hertz, mix, room, struck


def babble(seed):
    """Somebody who talks, too far away to be understood."""
    chance, syllables = random.Random(seed), 5 * SECONDS
    curve = [(at / syllables, chance.uniform(280, 900), chance.random() ** 2) for at in range(syllables + 1)]
    return air(SECONDS, curve, 0.35, seed, [chance.uniform(-0.8, 0.8)] * 2)


def bazaar():
    """Merchants, their customers, and finger cymbals."""
    cymbals = strewn(14, lambda chance: struck(METAL, chance.choice((2637, 3322)), 0.5, chance.uniform(-0.7, 0.7)))
    return room(mix((0, 0.12, cymbals), *((0, 1, babble(seed)) for seed in range(5))), 0.4)


def deal():
    """The sack opens, and coins run over the counter."""
    cloth = (0, 0.5, air(0.2, ((0, 1200, 0), (0.4, 3000, 1), (1, 1600, 0)), 0.7))
    coins = ((0.14 + 0.06 * step, 0.8 - 0.07 * step, struck(METAL, 1700 + 330 * (step * 2 % 5), 0.16)) for step in range(9))
    chime = ((0.16 + 0.11 * step, 0.5, struck(PURE, hertz(name), 0.5)) for step, name in enumerate(("E6", "G#6", "B6", "E7")))
    return followed(room(mix(cloth, *coins, *chime), 0.25), bazaar(), -19)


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
