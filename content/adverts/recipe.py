"""The poster that stands in for an advert, and its icon. The program downloads them."""

from functools import partial

from builder import raster, sources
from kit import Art

USES = ("kit",)

WIDTH, HEIGHT = 1280, 720
WORDS = {
    "poster": ("THIS STANDS IN", "FOR AN ADVERT", "There is no advertiser."),
    "poster_fr": ("CECI REMPLACE", "UNE PUBLICITÉ", "Il n’y a pas d’annonceur."),
}


def poster(first, second, note):
    """An empty stage: only the curtains, the lights and the words are there."""
    art = Art(WIDTH, HEIGHT)
    middle = WIDTH / 2
    art.rr(0, 0, WIDTH, HEIGHT, 0, art.rad("#8a3cc8 0,#4a1a8c .45,#1a0844 1", 0.5, 0.42, 0.75))
    art.bokeh(200, 40, 880, 420, 26)
    art.rays(middle, 300, 620, 18, "#ffd9f0", 0.28, 6)
    art.ellipse(middle, 690, 620, 130, art.lin("#e08a4a 0,#8a3a2a .5,#3a1020 1"))
    art.ellipse(middle, 640, 330, 42, art.rad("#fff6c4/.9 0,#ffd35c/.5 .5,#ffd35c/0 1"))
    for side in -1, 1:
        x = -20 if side < 0 else WIDTH - 230
        art.drape(x, 0, 250, 740, seed=8 + side)
        art.tassel(x + (225 if side < 0 else 25), 360, 110)
    art.drape(-10, -60, WIDTH + 20, 150, "#c21a56", seed=3, folds=17)
    art.logo(middle, 232, first, 84, fit=760)
    art.logo(middle, 350, second, 84, fit=760)
    art.text(middle, 462, note, 42)
    art.rose(middle, 600, 46)
    for x, y, r in (330, 190, 22), (948, 206, 18), (372, 420, 14), (930, 410, 20):
        art.twinkle(x, y, r)
    return raster.picture(art)


def icon():
    """Of the app that there isn't."""
    art = Art(256, 256)
    art.panel(10, 8, 236, 236, 56, 10, "#ff9ad5 0,#a860ee .45,#3b1488 1")
    art.icon("framed-picture", 128, 126, 150)
    art.twinkle(196, 64, 20)
    return raster.picture(art)


def files(workshop):
    drawing = sources.of_module(__file__)
    drawn = {name: partial(poster, *words) for name, words in WORDS.items()} | {"icon": icon}
    return {
        f"externalassets/adverts/{name}.png": partial(workshop.kept, f"{drawing} {name}", draw)
        for name, draw in drawn.items()
    }
