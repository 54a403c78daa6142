"""A piggy bank breaks."""

import random

from sounds.coins import coins_poured
from sounds.studio import GLASS, WOOD, air, effect, mix, room, struck


def smash():
    """The blow, the porcelain, its pieces on the floor, and the coins after them."""
    chance = random.Random(11)
    blow = mix((0, 1, struck(WOOD, 130, 0.22, bend=0.4)), (0, 0.7, air(0.16, ((0, 2600, 1), (0.3, 1500, 0.5), (1, 900, 0)), 1.4)))
    pieces = [
        (0.01 + 0.34 * chance.random() ** 1.8, chance.uniform(0.15, 0.55), struck(GLASS, chance.uniform(1300, 4200), chance.uniform(0.06, 0.22), chance.uniform(-0.7, 0.7)))
        for _ in range(26)
    ]
    return effect(room(mix((0, 1.3, blow), *pieces, (0.16, 0.55, coins_poured(0.9, 22))), 0.25), -16)


ALL = {"PiggySmashS": smash}
