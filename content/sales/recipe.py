"""Posters and banners of coin sales, which the program downloads. They have no words to translate."""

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
    return raster.picture(art)


def banner(bonus, colours):
    """For the corner of the lobby, at twice its size there: a flag that hangs in from the right."""
    width, height = 360, 88
    art = Art(width, height)
    art.shadow(34, 12, width, 62, 31, 4, 5, 0.5)
    art.rim(34, 12, width + 40, 62, 31, 5)
    art.rr(40, 18, width + 40, 50, 25, art.rad(colours, 0.45, 0.5, 0.8))
    art.rr(41, 19, width + 40, 48, 24, stroke=art.lin("#fff/.6 0,#fff/.1 .4,#fff/0 1"), stroke_width="2")
    for x, coins in (46, 6), (92, 4):
        art.stack(x, 80, 25, coins)
    art.coin(122, 66, 15, 14)
    art.twinkle(56, 20, 11)
    art.logo(240, 44, bonus, 50, font="party", fit=196)
    return raster.picture(art)


def files(workshop):
    drawing = sources.of_module(__file__)
    return {
        f"externalassets/sales/{prefix}{number}.png": partial(
            workshop.kept, f"{drawing} {prefix}{number}", partial(draw, *look)
        )
        for number, look in POSTERS.items()
        for prefix, draw in (("", poster), ("banner_", banner))
    }
