"""The two frames of a new level, and its rewards."""

import math

from builder.sheet import UNIT, Picture
from kit import Art
from kit.languages import translated
from kit.lettering import measure
from kit.palette import GOLD, INK, KINDS, mix

ATLAS = "gui"

WIDTH, HEIGHT = 923, 558  # 577 x 349 layout units
BAND = 40  # gold, enamel with lamps, gold
PITCH = 36
LAMPS = {"Horizontal": 23, "Vertical": 13}
RUBY, AMETHYST = "#f4486b 0,#a8124a .5,#5c0730 1", "#a860ee 0,#6a2cc4 .5,#3c1488 1"


def running_lamps():
    """In layout units from the middle, as MovingLight.cpp has them."""
    yield from ((-237 + 19 * i, -172) for i in range(26))
    yield from ((267, -142 + 24 * i) for i in range(13))
    yield from ((238 - 19 * i, 174) for i in range(26))
    yield from ((-267, 144 - 24 * i) for i in range(13))
    yield from ((257, -162), (258, 164), (-256, 163), (-256, -162))


def marquee(art, w, h, radius, enamel, velvet, light):
    """Around the origin."""
    x, y = -w / 2, -h / 2
    art.shadow(x, y, w, h, radius, 10, 12, 0.6)
    art.rim(x, y, w, h, radius, 6)
    art.rr(x + 7, y + 7, w - 14, h - 14, radius - 7, art.lin(enamel))
    inset = BAND - 6
    x, y, w, h = x + inset, y + inset, w - 2 * inset, h - 2 * inset
    art.panel(x, y, w, h, radius - inset + 6, 5, velvet)
    with art.clip(f'<rect x="{x + 6:g}" y="{y + 6:g}" width="{w - 12:g}" height="{h - 12:g}" rx="18"/>'):
        art.rays(0, y + 20, 560, 26, light, 0.4)
        art.glow(0, y + 40, 380, light, 0.55, 260)


def socket(art, x, y):
    art.circle(x, y, 8.5, art.lin(GOLD), stroke=INK, stroke_width="1.2")
    art.circle(x, y, 6, art.rad("#ffd9a0 0,#d9801f .7,#8f4a12 1", 0.4, 0.35, 0.7))


def lamp(art, x, y):
    art.glow(x, y, 20, "#ffd76a", 1)
    art.circle(x, y, 7, art.rad("#fff 0,#fffbe0 .6,#ffe28a 1"))


def along(side):
    return [(i - (LAMPS[side] - 1) / 2) * PITCH for i in range(LAMPS[side])]


def frame():
    art = Art(WIDTH + 72, HEIGHT + 72)
    with art.at(art.w / 2, art.h / 2):
        marquee(art, WIDTH, HEIGHT, 54, RUBY, "#8a1c56 0,#5d1148 .45,#360a35 1", "#ff8a4a")
        for side in -1, 1:
            for x in along("Horizontal"):
                socket(art, x, side * (HEIGHT - BAND) / 2)
            for y in along("Vertical"):
                socket(art, side * (WIDTH - BAND) / 2, y)
            for end in -1, 1:
                art.gem(side * (WIDTH / 2 - 30), end * (HEIGHT / 2 - 30), 13, "#2f8df0")
    return art


def lights(side, variant):
    """Every other lamp of one side."""
    across = side == "Horizontal"
    art = Art(WIDTH, BAND) if across else Art(BAND, HEIGHT)
    for place in along(side)[variant::2]:
        lamp(art, art.w / 2 + place * across, art.h / 2 + place * (not across))
    return art


def half_frame():
    """The left half; its origin lies on the middle line."""
    art = Art(490, 680)
    with art.at(488, 340):
        marquee(art, 534 * UNIT + BAND, 346 * UNIT + BAND, 60, AMETHYST, "#5a24a8 0,#3a1578 .45,#220b4a 1", "#ff7ad0")
        for x, y in running_lamps():
            socket(art, x * UNIT, (y - 1) * UNIT)
    return art


def star(kind):
    """A cut star in a gold edge, between two palmettes."""
    high, upper, lower, lip, ink = KINDS[kind]
    art = Art(340, 200)
    art.petals(100, 112, 84, -75)
    art.petals(240, 112, 84, 75)
    reach = lambda i: 52 if i % 2 else 84
    points = [f"{reach(i) * math.sin(i * math.pi / 5):.1f} {-reach(i) * math.cos(i * math.pi / 5):.1f}" for i in range(10)]
    outline = f"M{'L'.join(points)}Z"
    with art.at(170, 100):
        art.path(outline, INK, stroke=INK, stroke_width="22", stroke_linejoin="round")
        art.path(outline, upper, stroke=art.lin(GOLD), stroke_width="17", stroke_linejoin="round")
        for i, shade in enumerate((upper, mix(high, upper, 0.5), lower, upper, lip, lower, upper, lower, upper, high)):
            art.path(f"M0 0L{points[i]} {points[(i + 1) % 10]}Z", shade)
        art.path(outline, stroke=ink, stroke_width="2", stroke_linejoin="round")
    art.twinkle(150, 44, 16)
    return art


def starburst():
    art = Art(320, 320)
    art.glow(160, 160, 130, "#ff5f9e", 0.6)
    art.rays(160, 160, 160, 14, "#ffa645", 1)
    art.rays(160, 160, 130, 14, "#ffe9a0", 0.9, 13, 0.25)
    return art


def reward(draw):
    art = Art(200, 128)
    art.glow(100, 68, 96, "#ff9a5c", 0.6, 60)
    draw(art)
    return art


def coins(art):
    for x, count in (-44, 4), (44, 5), (0, 8):
        art.stack(100 + x, 102 + 6 * (x == 0), 28, count)
    art.coin(138, 102, 18, 14)
    art.twinkle(74, 34, 14)


def higher_bet(art):
    art.stack(68, 104, 30, 5)
    arrow = "M124 12L162 58H140V108H108V58H86Z"
    art.path(arrow, INK, stroke=INK, stroke_width="11", stroke_linejoin="round")
    art.path(arrow, art.lin("#d9ff8a 0,#7fdc3c .4,#23a236 1"), stroke=art.lin(GOLD), stroke_width="6", stroke_linejoin="round")


def title(words):
    art = Art(800, 170)
    art.cheer(400, 76, words, min(120, 120 * 700 / measure(words, 120, "party")))
    return Picture("dialogs.levelupwithgems.levelUpText", art, trim=False, density=1.5)


def pictures():
    yield Picture("dialogs.levelup.levelUpBkg", frame(), trim=False, density=1.5)
    for side in LAMPS:
        for variant in 0, 1:
            yield Picture(f"dialogs.levelup.lights{side}_0{variant}", lights(side, variant), trim=False, density=1)
    yield Picture("dialogs.levelup.star", star("blue"), trim=False)
    yield Picture("dialogs.levelup.coinPile", reward(coins), trim=False)
    yield Picture("dialogs.levelup.betup", reward(higher_bet), trim=False)
    plate = Art(224, 54)
    plate.well(2, 2, 220, 50)
    yield Picture("dialogs.levelup.rectangle", plate, trim=False)
    yield Picture("dialogs.chestOpen.ChestStarburst", starburst(), origin=(160, 160), trim=False, density=1.5)

    yield Picture("dialogs.levelupwithgems.levelUpWithGemsHalfBkg", half_frame(), origin=(488, 340), density=1.5)
    yield Picture("dialogs.levelupwithgems.star", star("ruby"), trim=False)
    glow, gem = Art(72, 72), Art(80, 80)
    glow.glow(36, 34.4, 34, "#ffb03a", 0.8)
    lamp(glow, 36, 34.4)
    gem.glow(40, 40, 40, "#7fd0ff", 0.8)
    gem.chip(40, 40, 30)
    yield Picture("dialogs.levelupwithgems.lightBulbGlow", glow, origin=(36, 36))
    yield from translated(title, "LEVEL UP!", fr_FR="NIVEAU SUPÉRIEUR !")
    yield Picture("shop.ShopTileGemShadow", gem, trim=False)
