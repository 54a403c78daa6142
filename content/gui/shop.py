"""The shop: its title, the tiles with their tags, and what they show besides money."""

import math
from contextlib import nullcontext

from builder.sheet import Picture
from gui.buttons import faded
from kit import Art
from kit.languages import translated
from kit.palette import GOLD, INK

ATLAS = "gui"

TILE = 196, 376  # 122 x 235 layout units; six stand side by side
WIDE_TILE = 320, 376  # three
PURPLE = "#a35df0 0,#6a2cc4 .42,#32106e 1"
SUNSET = "#ffa45a 0,#e2376a .42,#7a1148 1"
ROYAL = "#5a6cf2 0,#4327a8 .42,#1e0b56 1"
FADED = "#7d6480 0,#584060 .45,#38263f 1"
GLOW = 20  # how far the frame of light reaches around a tile


def title(words):
    art = Art(240, 76)
    art.glow(120, 38, 118, "#ff6fa5", 0.4, 36)
    art.logo(120, 34, words, 46, bend=0.0004, fit=206)
    return Picture("shop.TitleShop", art, trim=False)


def tile(name, size, fill, light="#ffb8f0", metal=GOLD):
    """A stage for what is sold: rays from behind it, and a dark foot for the price."""
    width, height = size
    art = Art(width, height)
    art.rim(1, 1, width - 2, height - 3, 24, 6, metal)
    box = 8, 8, width - 16, height - 17
    with art.clip(f'<rect x="8" y="8" width="{width - 16}" height="{height - 17}" rx="17"/>'):
        art.rr(*box, 0, art.lin(fill))
        if light:
            art.rays(width / 2, height * 0.5, height * 0.7, 16, light, 0.24, 5)
            art.glow(width / 2, height * 0.5, width * 0.62, light, 0.55, height * 0.26)
        art.rr(8, height - 82, width - 16, 74, 0, art.lin(f"{INK}/0 0,{INK}/.55 .5,{INK}/.7 1"))
    art.inner_shadow(*box, 17, 8, 0.5)
    art.rr(9.5, 9.5, width - 19, height - 20, 15.5, stroke=art.lin("#fff/.65 0,#fff/.1 .2,#fff/.06 1"), stroke_width="1.6")
    return Picture(f"shop.shopTile.{name}", art, trim=False)


def frame_of_light():
    """Lies around a tile; stretched from corners of 24 layout units."""
    art = Art(112, 112)
    for stroke, blur in (12, 5), (5, 1.6):
        art.rr(GLOW, GLOW, 112 - 2 * GLOW, 112 - 2 * GLOW, 22, stroke="#ffb85a", stroke_width=stroke, filter=art.blur(blur))
    return Picture("shop.shopTile.Glow", art, trim=False)


def tag(name, kind):
    """The program writes on it."""
    art = Art(192, 50)
    art.ribbon(96, 20, 152, 34, "", kind)
    return Picture(f"shop.shopTile.{name}", art, trim=False)


def tiles():
    yield tile("Background_1", TILE, PURPLE)
    yield tile("Background_1_highlight", TILE, SUNSET, "#ffe28a")
    yield tile("Background_2", WIDE_TILE, ROYAL, "#b8c8ff")
    yield tile("BackgroundSoldOut_2", WIDE_TILE, FADED, None, "#cdb7c4 0,#8c7089 .5,#5b4160 1")
    yield tile("Background_3", WIDE_TILE, PURPLE)
    yield frame_of_light()
    field = Art(64, 48)  # stretched from corners of 15 x 8 layout units
    field.well(1, 1, 62, 46, 12)
    yield Picture("panels.hud.CoinBarBgA", field, trim=False)
    yield tag("Tag", "ruby")
    yield tag("TagRed", "ruby")
    yield tag("TagBlue", "blue")


def key_ring(*fans):
    """Each fan: how many keys, the angle that they spread over, their distance from the ring, and their size."""
    art = Art(200, 184)
    art.glow(100, 92, 92, "#ffc36a", 0.55)
    for stroke, width in (INK, 17), (art.lin(GOLD), 13), (INK, 5):
        art.ellipse(100, 52, 30, 30, stroke=stroke, stroke_width=width)
    for count, spread, reach, size in fans:
        # The middle one lies on top.
        for place in sorted(range(count), key=lambda place: -abs(place - (count - 1) / 2)):
            lean = spread * (place / (count - 1) - 0.5)
            x, y = (reach * turn(math.radians(lean)) for turn in (math.sin, math.cos))
            art.icon("key", round(100 + x, 1), round(50 + y, 1), size, turn=round(-45 - lean, 1))
    art.gem(100, 22, 12, "#e8255f")
    art.twinkle(164, 38, 15)
    art.twinkle(34, 50, 10)
    return art


def coins_pile():
    art = Art(200, 184)
    art.glow(100, 110, 96, "#ffb03a", 0.6, 70)
    for x, y, coins in (58, 140, 6), (142, 140, 5), (100, 132, 8), (74, 158, 3), (128, 160, 2):
        art.stack(x, y, 34, coins)
    for x, y, r, turn in (32, 164, 17, -20), (166, 166, 16, 16), (100, 168, 15, 6):
        art.coin(x, y, r, turn)
    art.twinkle(112, 36, 14)
    return art


def friends():
    """Stands for the social network, whichever it is."""
    art = Art(200, 184)
    art.glow(100, 92, 92, "#7fd0ff", 0.55)
    art.round(100, 92, 66, "blue")
    art.person(122, 82, 62, "#ff8fb8")
    art.person(82, 96, 74, "#fff4dc")
    return art


def small_things():
    """The signs beside a number, 22 layout units high."""
    for name, draw in {
        "shop.ShopTileGem": lambda art: art.chip(18, 17.5, 16),
        "shop.tabPageCoins.Coin": lambda art: art.coin(18, 17.5, 16),
        "shop.tabPageCoins.KeyIcon": lambda art: art.icon("key", 18, 18, 34),
    }.items():
        art = Art(36, 36)
        draw(art)
        yield Picture(name, art, trim=False)
    for name, state in ("ChipShadow", nullcontext), ("ChipShadowDisabled", faded):
        art = Art(44, 44)
        with state(art):
            art.circle(22, 26, 17, INK, opacity=".6", filter=art.blur(2))
            art.chip(22, 20, 18)
        yield Picture(f"shop.{name}", art, trim=False)
    awarded = Art(80, 80)  # as large as shop.Coin, whose place it takes
    awarded.chip(40, 40, 34)
    yield Picture("shop.GemAwarded", awarded, (40, 40))


def pictures():
    yield from translated(title, "SHOP", fr_FR="BOUTIQUE")
    yield from tiles()
    yield from small_things()
    extras = {
        "KeyRing": key_ring((3, 60, 66, 88)),
        "KeyBunch": key_ring((7, 104, 62, 76)),
        "KeyHeap": key_ring((10, 130, 68, 60), (9, 120, 42, 62)),
        "CoinsPile": coins_pile(),
        "FacebookLogof": friends(),
    }
    for name, art in extras.items():
        yield Picture(f"shop.tabPageExtras.{name}", art, trim=False)
