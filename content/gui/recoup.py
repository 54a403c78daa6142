"""What a player has lost flies back to him: the background of that offer."""

import math

from builder.sheet import Picture
from kit import Art

ATLAS = "gui"

SIZE = 880, 500  # 550 x 312.5 layout units; the words stand on the right


def background():
    art = Art(*SIZE)
    width, height = SIZE
    art.rr(0, 0, width, height, 0, art.rad("#d8388a 0,#8a1c66 .35,#4a1050 .7,#240726 1", 0.27, 0.6, 0.8))
    art.rr(0, 0, width, height, 0, art.quilt(44, 0.1))
    art.rays(236, 330, 620, 20, "#ffb0c8", 0.26, 6)
    art.glow(236, 320, 230, "#ffb03a", 0.6, 190)
    for step in range(15):  # they come back in a wide turn
        way = step / 14
        angle = math.radians(-38 - 205 * way)
        reach = 196 - 46 * way
        x, y = 236 + reach * math.cos(angle) * 1.02, 250 + reach * math.sin(angle) * 0.86
        art.coin(round(x, 1), round(y, 1), 11 + 11 * way, 24 * step, 0.55 + 0.45 * abs(math.cos(step * 0.9)))
    for x, count in (76, 4), (396, 5), (112, 7), (360, 3):
        art.stack(x, 446, 31, count)
    art.chest(236, 352, 232, "#7a2fd0", True, "#e8255f")
    for x, y, r, turn in (150, 462, 20, -18), (322, 464, 18, 14), (240, 474, 16, 4):
        art.coin(x, y, r, turn)
    for x, y, r in (66, 96, 18), (420, 120, 14), (300, 60, 11):
        art.twinkle(x, y, r)
    art.rr(452, 0, width - 452, height, 0, art.lin("#240726/0 0,#240726/.5 .35,#240726/.6 1", 1, 0))
    return art


def pictures():
    yield Picture("ryl.bg", background(), trim=False)
