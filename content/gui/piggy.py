"""The piggy bank: a queen's pig of porcelain, whole, full and in pieces; what breaks it; and what the shop shows of it."""

import math

from builder.sheet import Picture
from kit import Art
from kit.palette import GOLD, GOLD_SOFT, INK, mix

ATLAS = "gui"

PINK = "#ff8fb0"
HIGH, DEEP = mix(PINK, "#ffffff", 0.55), mix(PINK, "#6a0f4a", 0.55)
GLAZE = f"{HIGH} 0,{PINK} .42,{mix(PINK, '#a8246a', 0.5)} .8,{DEEP} 1"
LINE = dict(stroke=INK, stroke_width="3.4", stroke_linejoin="round", stroke_linecap="round")

BODY = "M-68 6C-70 -40 -34 -62 12 -62C58 -62 86 -34 86 4C86 42 54 62 10 62C-36 62 -66 44 -68 6Z"
LARGE = 384, 352  # 240 x 220 layout units

# Pieces of a broken bank, as polygons around their own middle.
SHARDS = (
    "M-20 -12L4 -22 22 -6 12 16 -14 14Z",
    "M-16 -16L16 -10 20 10 -8 18Z",
    "M-22 4L-4 -18 18 -8 8 18Z",
    "M-12 -14L14 -12 10 14 -16 8Z",
    "M-18 -6L2 -16 20 4 -2 16Z",
)


def shine(art, d, width=5, strength=0.75):
    art.path(d, stroke="#fff", stroke_width=f"{width}", stroke_linecap="round", opacity=f"{strength}")


def leg(art, x, y):
    art.path(f"M{x - 14} {y - 16}L{x - 12} {y + 14}Q{x} {y + 20} {x + 12} {y + 14}L{x + 14} {y - 16}Z", art.lin(GLAZE), **LINE)
    art.path(f"M{x - 12} {y + 8}L{x - 11} {y + 14}Q{x} {y + 20} {x + 11} {y + 14}L{x + 12} {y + 8}Q{x} {y + 13} {x - 12} {y + 8}Z", "#8a2458")


def ear(art, x, y, turn):
    with art.at(x, y, 1, turn):
        art.path("M-15 12C-20 -12 -8 -28 4 -32C16 -20 20 -4 15 12Z", art.lin(GLAZE), **LINE)
        art.path("M-8 8C-10 -8 -3 -18 4 -22C10 -14 12 -2 9 8Z", art.lin("#d8447c 0,#ff9cba 1"))


def eye(art, x, y, mood):
    if mood == "glad":
        art.path(f"M{x - 9} {y + 4}Q{x} {y - 9} {x + 9} {y + 4}", stroke=INK, stroke_width="5", stroke_linecap="round")
    elif mood == "dizzy":
        side = 1 if x < 0 else -1
        art.path(f"M{x - side * 8} {y - 8}L{x + side * 7} {y}L{x - side * 8} {y + 8}", stroke=INK, stroke_width="4.8", stroke_linecap="round", stroke_linejoin="round")
    else:
        art.ellipse(x, y, 7, 9.5, INK)
        art.circle(x + 2.4, y - 3.6, 3, "#fff")
        art.circle(x - 2, y + 4, 1.4, "#fff", opacity=".8")
        art.path(f"M{x - 9} {y - 9}Q{x} {y - 16} {x + 8} {y - 10}", stroke=INK, stroke_width="3", stroke_linecap="round")


def head(art, mood="calm", crown=True):
    """Around its own middle; it looks to the left."""
    ear(art, -24, -36, -22)
    ear(art, 30, -36, 26)
    art.ellipse(0, 0, 50, 45, art.rad(f"{HIGH} 0,{PINK} .5,{mix(PINK, '#a8246a', 0.45)} 1", 0.5, 0.5, 0.62, 0.36, 0.26), **LINE)
    for x in -38, 30:
        art.glow(x, 12, 15, "#ff2f74", 0.6)
    eye(art, -23, -9, mood)
    eye(art, 16, -9, mood)
    smile = {"calm": "M-22 32Q-6 42 10 32", "glad": "M-22 30Q-6 48 12 30Q-6 36 -22 30Z", "dizzy": "M-18 35Q-12 30 -6 35T6 35"}[mood]
    art.path(smile, "#8a1440" if mood == "glad" else "none", stroke=INK, stroke_width="3.4", stroke_linecap="round", stroke_linejoin="round")
    art.ellipse(-6, 14, 21, 15, art.lin(f"#ffd0de 0,{PINK} .55,#d8507f 1"), **LINE)
    for x in -14, 2:
        art.ellipse(x, 14, 3.8, 6, "#8a1c50")
    shine(art, "M-18 6Q-10 2 0 4", 3.4)
    shine(art, "M-32 -28Q-16 -40 4 -38", 5)
    if crown:
        art.crown(4, -54, 58, "#a860ee", turn=-6)


def slot(art):
    art.path("M-4 -56Q16 -66 40 -55L38 -46Q16 -56 -2 -47Z", art.lin(GOLD), stroke=INK, stroke_width="2.2", stroke_linejoin="round")
    art.path("M5 -54Q17 -59 31 -54L30 -50.5Q17 -55 6 -50.5Z", INK)


def hearts(art):
    """Painted under the glaze."""
    for x, y, size, turn in (46, -14, 1, 12), (26, 24, 0.8, -14), (62, 24, 0.62, 22):
        with art.at(x, y, size, turn):
            art.path("M0 12C-20 -2 -12 -16 0 -7C12 -16 20 -2 0 12Z", art.lin("#fff6fa 0,#ffc4d8 1"), opacity=".85")


def pig(art, x, y, size, mood="calm", full=False):
    """x, y = the middle of its belly; it is as wide as `size`."""
    with art.at(x, y, size / 200):
        art.ellipse(4, 76, 84, 11, INK, opacity=".55", filter=art.blur(4))
        art.path("M84 -4C104 -10 106 8 94 8C84 8 88 -8 102 -14", stroke=INK, stroke_width="11", stroke_linecap="round")
        art.path("M84 -4C104 -10 106 8 94 8C84 8 88 -8 102 -14", stroke=PINK, stroke_width="5.4", stroke_linecap="round")
        for u, v in (-26, 54), (56, 52):
            leg(art, u, v)
        if full:
            for u, v, r, turn in (2, -70, 17, -20), (34, -72, 17, 16), (18, -82, 19, 4):
                art.coin(u, v, r, turn)
        art.path(BODY, art.lin(GLAZE), **LINE)
        hearts(art)
        slot(art)
        if full:
            art.coin(18, -62, 13, 8, 0.9)
            art.path("M2 -51Q17 -57 34 -51L38 -46Q16 -56 -2 -47Z", art.lin(GOLD_SOFT))
        shine(art, "M46 -45Q68 -34 74 -12", 7, 0.7)
        art.circle(75, 0, 3.6, "#fff", opacity=".7")
        art.path("M-40 50Q10 66 62 42", stroke="#ffc4dc", stroke_width="4", stroke_linecap="round", opacity=".5")
        for u, v in (-48, 56), (30, 60):
            leg(art, u, v)
        with art.at(-52, -10):
            head(art, mood)


def shard(art, x, y, number, scale=1, turn=0):
    """A piece of porcelain: glazed outside, pale where it broke."""
    shape = SHARDS[number % len(SHARDS)]
    with art.at(x, y, scale, turn):
        art.path(shape, "#ffe9ee", transform="translate(3 4)", **LINE)
        art.path(shape, art.lin(GLAZE), **LINE)
        shine(art, "M-8 -6L4 -9", 3.4, 0.8)


def heap(art, x, y, size, coins=False):
    """What is left of it: with the coins that were in it, or with a plaster, for while it is put together again."""
    with art.at(x, y, size / 200):
        art.ellipse(0, 62, 96, 12, INK, opacity=".55", filter=art.blur(4))
        if coins:
            for u, v, count in (-64, 56, 3), (62, 56, 4), (20, 50, 5):
                art.stack(u, v, 24, count)
        for u, v, number, scale, turn in (
            (-34, 20, 1, 1.5, -20), (66, 22, 0, 1.5, 24), (28, 22, 2, 1.5, 8),
        ):
            shard(art, u, v, number, scale, turn)
        with art.at(-8, 4, 1, -9):
            head(art, "glad" if coins else "dizzy")
            if not coins:
                art.icon("adhesive-bandage", 31, -20, 34, turn=20)
        for u, v, number, scale, turn in (
            (-78, 52, 3, 1.15, 30), (44, 54, 4, 1.2, -12), (84, 58, 1, 0.8, 70), (-40, 62, 2, 0.85, 10), (8, 62, 0, 0.8, 40),
        ):
            shard(art, u, v, number, scale, turn)
        if coins:
            for u, v, r, turn in (-62, 74, 13, -16), (26, 76, 13, 12), (66, 74, 11, 30):
                art.coin(u, v, r, turn)


def whole(size=LARGE, full=False):
    width, height = size
    art = Art(width, height)
    art.glow(width / 2, height / 2, width / 2, "#ff8f5c", 0.55, height / 2)
    if full:
        art.rays(width / 2, height * 0.52, width * 0.5, 16, "#ffd76a", 0.55)
        for side, count in (-1, 4), (1, 6):
            art.stack(width / 2 + side * width * 0.36, height * 0.86, width * 0.075, count)
    pig(art, width * 0.51, height * 0.55, width * 0.78, "glad" if full else "calm", full)
    art.twinkle(width * 0.84, height * 0.2, width * 0.05)
    art.twinkle(width * 0.14, height * 0.34, width * 0.035)
    return art


def pieces(size=LARGE, coins=False):
    width, height = size
    art = Art(width, height)
    art.glow(width / 2, height * 0.52, width / 2, "#ff8f5c" if coins else "#a860ee", 0.55, height / 2)
    heap(art, width * 0.5, height * (0.5 if coins else 0.58), width * 0.92, coins)
    return art


def hammer():
    """It swings about the end of its handle."""
    art = Art(220, 220)
    with art.at(110, 110, 1, 0):
        art.rr(-9, -52, 18, 150, 8, art.lin("#5c2a10 0,#c8803c .35,#8f4a1a .7,#4a1f0a 1", 1, 0), **LINE)
        art.rr(-10, 74, 20, 26, 7, art.lin(GOLD_SOFT), **LINE)
        art.path("M-58 -92Q-64 -70 -58 -46H58Q64 -70 58 -92Z", art.lin("#e6b5ff 0,#a860ee .3,#6a2cc4 .7,#3c1488 1"), **LINE)
        for side in -1, 1:
            art.rr(side * 60 - 9, -97, 18, 56, 7, art.lin(GOLD), **LINE)
        art.rr(-14, -96, 28, 54, 5, art.lin(GOLD), **LINE)
        art.gem(0, -69, 11)
        shine(art, "M-44 -83H-22", 5, 0.7)
    return art


def blow():
    """The flash of the blow."""
    art = Art(320, 320)
    art.glow(160, 160, 150, "#fff0a0", 1)
    art.rays(160, 160, 158, 14, "#fffbe0", 1, 6, 0.62)
    points = (f"{160 + r * math.cos(a):.1f} {160 + r * math.sin(a):.1f}" for r, a in ((70 if i % 2 else 118, math.pi * i / 9) for i in range(18)))
    art.path("M" + "L".join(points) + "Z", art.rad("#fff 0,#fff6c0 .5,#ffd24a 1"), opacity=".95")
    return art


def pictures():
    yield Picture("piggy.fullLarge", whole(full=True), trim=False)
    yield Picture("piggy.broken", pieces(), trim=False)
    yield Picture("piggy.hammer", hammer(), (110, 204))
    yield Picture("piggy.blow", blow(), (160, 160), density=1)
    for number in range(len(SHARDS)):
        art = Art(72, 72)
        shard(art, 36, 34, number, 1.15)
        yield Picture(f"piggy.shard{number}", art, (36, 36))
    tile = 200, 184
    yield Picture("shop.tabPageExtras.Piggy", whole(tile), trim=False)
    yield Picture("shop.tabPageExtras.PiggyBroken", pieces(tile), trim=False)
