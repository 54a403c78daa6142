"""Stickers: their backings, what they show, and the signs of their rarities."""

from builder.sheet import Picture
from gui.buttons import faded
from gui.sticker_things import SILVER, THINGS
from kit import Art
from kit.palette import GOLD, INK

ATLAS = "gui"

SIDE, UNITS = 160, 67  # drawn larger than shown, for they are also shown enlarged
SMALL = 45
SHARP = 1.4  # enough for an enlarged one on the finest screens
FACE = 7, 4, 146, 146, 30

RARITIES = {  # metal, thickness of the edge, face, light
    "common": (SILVER, 6, "#6fb0ff 0,#2f66d8 .5,#1a2f8a 1", "#c2ecff"),
    "rare": (GOLD, 7, "#d07aff 0,#8a30d0 .5,#44107e 1", "#ffb8f0"),
    "epic": (GOLD, 9, "#ffc04a 0,#ee4a3a .5,#8a0f4a 1", "#fff3a0"),
}


def backing(art, rarity):
    metal, edge, face, light = RARITIES[rarity]
    x, y, w, h, r = FACE
    art.shadow(x, y, w, h, r, 4, 3, 0.5)
    art.rim(x, y, w, h, r, edge, metal)
    inner = x + edge + 1, y + edge + 1, w - 2 * edge - 2, h - 2 * edge - 2, r - edge - 1
    art.rr(*inner, art.lin(face))
    shape = 'x="{}" y="{}" width="{}" height="{}" rx="{}"'.format(*inner)
    with art.clip(f"<rect {shape}/>"):
        art.glow(80, 76, 76, light, 0.75)
        if rarity != "common":
            art.rays(80, 76, 110, 14, light, 0.6 if rarity == "epic" else 0.35, 8)
    art.inner_shadow(*inner, 7, 0.4)
    if rarity == "epic":
        for u, v in (21, 18), (139, 18), (21, 136), (139, 136):
            art.circle(u, v, 13, art.lin(GOLD), stroke=INK, stroke_width="2")
            art.gem(u, v, 9, "#e8255f")


def sticker(art, number, x, y, size, turn=0):
    """One of the library as the player sees it."""
    with art.at(x, y, size / SIDE, turn), art.at(-80, -77):
        backing(art, "common" if number <= 24 else "rare" if number <= 36 else "epic")
        with art.at(80, 77):
            THINGS[number - 1](art)


def things():
    for number, draw in enumerate(THINGS, 1):
        art, gone = Art(SIDE, SIDE), Art(SIDE, SIDE)
        with art.at(80, 77):
            draw(art)
        with faded(gone), gone.at(80, 77):
            draw(gone)
        yield Picture(f"stickers.{number}", art, trim=False, width=UNITS, density=SHARP)
        yield Picture(f"stickers.soldout.{number}", gone, trim=False, width=UNITS, density=0.67)


def sign(art, rarity, x, y, size, turn=0):
    """One small sticker."""
    metal, _, face, light = RARITIES[rarity]
    with art.at(x, y, size / 40, turn):
        art.rr(-17, -17, 34, 34, 9, art.lin(metal), stroke=INK, stroke_width="2.4")
        art.rr(-13, -13, 26, 26, 6, art.lin(face), stroke=INK, stroke_width="1")
        art.icon("star", 0, 0, 24, drop=0.6)


def signs():
    for rarity in RARITIES:
        art = Art(64, 64)
        sign(art, rarity, 32, 32, 62)
        yield Picture(f"stickers.icon{rarity}", art, trim=False, width=24)
    every, glow = Art(80, 72), Art(128, 120)
    for art, x, y in (every, 40, 36), (glow, 64, 60):
        if art is glow:
            art.glow(64, 60, 62, "#ffd76a", 0.9)
        sign(art, "common", x - 17, y + 4, 46, -14)
        sign(art, "epic", x + 17, y + 4, 46, 14)
        sign(art, "rare", x, y - 2, 52)
    yield Picture("stickers.iconall", every, trim=False, width=30)
    yield Picture("stickers.iconallGlow", glow, trim=False, width=48)


def pictures():
    for rarity in RARITIES:
        art, gone = Art(SIDE, SIDE), Art(SIDE, SIDE)
        backing(art, rarity)
        with faded(gone):
            backing(gone, rarity)
        yield Picture(f"stickers.{rarity}", art, trim=False, width=UNITS, density=SHARP)
        yield Picture(f"stickers.small.{rarity}", art, trim=False, width=SMALL, density=0.5)
        yield Picture(f"stickers.{rarity}SoldOut", gone, trim=False, width=UNITS, density=0.67)
    yield from things()
    yield from signs()
