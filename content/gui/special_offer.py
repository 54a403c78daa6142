"""The offer for who has never paid: the queen's own hand, with room for two numbers and a price."""

from builder.sheet import Picture
from kit import Art
from kit.languages import translated

ATLAS = "gui"

SIZE = 800, 500  # 500 x 312.5 layout units
MIDDLE = 556  # of what is written


def background(words):
    heading, more = words
    art = Art(*SIZE)
    width, height = SIZE
    art.rr(0, 0, width, height, 0, art.rad("#ff9a6a 0,#e2376a .32,#7a1148 .66,#360a35 1", 0.7, 0.42, 0.8))
    art.rays(MIDDLE, 210, 640, 22, "#ffe0b0", 0.34, 4)
    art.rr(0, 0, width, height, 0, art.quilt(44, 0.07))
    art.glow(190, 300, 240, "#ffb86a", 0.5)
    art.bokeh(20, 30, 330, 420, 16)
    art.queen(170, 300, 450, "#6a2cc4")
    art.ribbon(MIDDLE, 50, 330, 54, heading, size=30)
    art.text(MIDDLE, 200, more, 32, "label", "#fffce6,#ffcf7a", "#560828", fit=360)
    art.well(MIDDLE - 178, 226, 356, 74)
    art.coin(MIDDLE - 170, 262, 42)
    for x, count in (MIDDLE - 150, 4), (MIDDLE + 156, 5), (MIDDLE - 104, 2), (MIDDLE + 112, 3):
        art.stack(x, 396, 25, count)
    for x, y, r in (MIDDLE + 190, 130, 18), (MIDDLE - 176, 150, 14), (336, 60, 12):
        art.twinkle(x, y, r)
    return Picture("nps.bg", art, trim=False)


def pictures():
    yield from translated(background, ("JUST FOR YOU", "MORE COINS"), fr_FR=("RIEN QUE POUR VOUS", "DE PIÈCES EN PLUS"))
