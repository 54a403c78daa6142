"""Posters of coin sales, which the program downloads and shows over the whole screen. They have no words to translate."""

import math
from functools import partial

from builder import raster, sources
from kit import Art

USES = ("kit",)

WIDTH, HEIGHT = 1280, 720
POSTERS = {  # by the number that the server names: what the sale adds, and the colours from the middle outwards
    100: ("+100%", "#ffb03a 0,#f2453f .3,#b3155f .6,#4a0f5c 1"),
    112: ("+150%", "#ff9ad5 0,#a860ee .3,#5a22b0 .6,#24094f 1"),
    122: ("+200%", "#9ff0ff 0,#2f9df0 .3,#2a4fc0 .6,#24094f 1"),
}


def poster(bonus, colours):
    art = Art(WIDTH, HEIGHT)
    middle = WIDTH / 2
    art.rr(0, 0, WIDTH, HEIGHT, 0, art.rad(colours, 0.5, 0.6, 0.75))
    art.rays(middle, 450, 860, 22, "#ffd9c0", 0.4, 4)
    for side in -1, 1:
        for step in range(9):
            way = step / 8
            x, y = middle + side * (370 + 200 * math.sin(way * 2.2)), 110 + 540 * way + 20 * math.sin(step * 2.3)
            art.coin(x, y, 18 + 26 * way, side * step * 25, 0.6 + 0.4 * abs(math.cos(step)))
        for distance, coins in (300, 4), (205, 8):
            art.stack(middle + side * distance, 660, 62, coins)
        art.twinkle(middle + side * 270, 400, 26)
    art.chest(middle, 520, 340, opened=True)
    art.logo(middle, 190, bonus, 190, font="party", fit=680)
    return raster.png(raster.draw(art.svg(), WIDTH, HEIGHT))


def files(workshop):
    drawing = sources.of_module(__file__)
    return {
        f"externalassets/sales/{number}.png": partial(workshop.kept, f"{drawing} {number}", partial(poster, *look))
        for number, look in POSTERS.items()
    }
