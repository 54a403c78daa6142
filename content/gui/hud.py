"""The tags above the HUD's buttons, and the two skins of the upright experience bar, each piece around its middle."""

import math

from builder.sheet import Picture
from gui.motion import animation, at, swell
from kit import Art
from kit.palette import GOLD, INK, KINDS, NIGHT

ATLAS = "gui"
AT_HAND = True

FILL = 32, 141  # 20 x 88 layout units
FLAME = "panels.hud.xp.red.Flame"
SPARK = "panels.hud.xp.red.Spark"


def tags():
    for name, kind in ("Green", "green"), ("Blue", "blue"):
        hi, top, low, lip, _ = KINDS[kind]
        tag, pointer = Art(72, 64), Art(28, 20)
        tag.shadow(4, 3, 64, 50, 13, 4, 2)
        tag.rr(3, 2, 66, 50, 13, tag.lin(f"{hi} 0,{top} .2,{low} 1"), stroke=lip, stroke_width="3")
        pointer.path("M2 0H26V4L14 17L2 4Z", low)
        pointer.path("M2 4L14 17L26 4", stroke=lip, stroke_width="3", stroke_linejoin="round")
        yield Picture(f"panels.hud.tagBkg{name}", tag, trim=False)
        yield Picture(f"panels.hud.tagPointer{name}", pointer, trim=False)


def piece(name, draw, width=100, height=210):
    art = Art(width, height)
    with art.at(width / 2, height / 2):
        draw(art)
    return Picture(name, art, origin=(width / 2, height / 2), trim=False)


def tube(art, grow, fill="none", **look):
    width, height = (side + 2 * grow for side in FILL)
    art.rr(-width / 2, -height / 2, width, height, 10 + grow, fill, **look)


def overlay(art):
    for stroke, width in (INK, 8), (art.lin(GOLD), 5):
        tube(art, 3, stroke=stroke, stroke_width=width)
    art.rr(-11, -62, 7, 124, 3.5, art.lin("#fff/.55 0,#fff/.1 1"))


def star(art, kind):
    hi, top, low, *_ = KINDS[kind]
    tips = ((42 if n % 2 == 0 else 26, math.pi * n / 5) for n in range(10))
    outline = "M" + "L".join(f"{r * math.sin(a):.1f} {-r * math.cos(a):.1f}" for r, a in tips) + "Z"
    for stroke, width in (INK, 12), (art.lin(GOLD), 8):
        art.path(outline, stroke=stroke, stroke_width=width, stroke_linejoin="round")
    art.path(outline, art.lin(f"{hi} 0,{top} .35,{low} 1"), stroke=INK, stroke_width="1.2", stroke_linejoin="round")


def skin(colour, kind):
    hi, top, *_ = KINDS[kind]
    for name, draw in {
        "XpBgGlowA": lambda art: tube(art, 14, top, filter=art.blur(7)),
        "XpBarShadowA": lambda art: tube(art, 8, INK, opacity=".6", filter=art.blur(4), transform="translate(0 5)"),
        "XPBarBgA": lambda art: tube(art, 2, art.lin(NIGHT)),
        "XpBarOverlayA": overlay,
        "XpStarA": lambda art: star(art, kind),
        "XpGlowingBarA": lambda art: tube(art, 3, stroke=hi, stroke_width="8", filter=art.blur(3)),
    }.items():
        yield piece(f"panels.hud.xp.{colour}.{name}", draw)
    # Beyond its picture a mask is undefined, so that reaches as far as the fill ever moves.
    yield piece(f"panels.hud.xp.{colour}.XPMaskA", lambda art: tube(art, 0, "#fff"), 80, 520)


def flame(art):
    tongues = "M-26 80V-66Q-20 -80 -15 -68Q-8 -86 -2 -69Q6 -84 11 -68Q19 -80 26 -66V80Z"
    art.path(tongues, art.lin("#fff7bd 0,#ffd24a .12,#f4681b .45,#bd1547 1"))


def pictures():
    yield from tags()
    yield from skin("blue", "blue")
    yield from skin("red", "ruby")
    yield piece("panels.hud.xp.blue.XPFillA", lambda art: tube(art, 0, art.lin("#c2f0ff 0,#4fb8f5 .35,#1f74d1 1", 1, 0)))
    yield piece(FLAME, flame)
    yield piece(SPARK, lambda art: (art.glow(0, 0, 24, "#f4681b", 1), art.glow(0, 0, 12, "#fff7bd", 1)), 50, 50)


def explosion(name, seconds, reach, sparks=12):
    def flight(angle):
        way = lambda t: reach * math.sin(t * math.pi / 2)
        return lambda t: at(way(t) * math.cos(angle), way(t) * math.sin(angle), 1.2 - 0.7 * t, alpha=1 - t * t)

    return animation(name, seconds, *((SPARK, flight(2 * math.pi * n / sparks)) for n in range(sparks)))


ANIMATIONS = [
    animation("panels.hud.xp.red.XpLoopA", 0.8, (FLAME, lambda t: at(5 * math.sin(2 * math.pi * t)))),
    animation(
        "panels.hud.xp.red.XpGrowA",
        0.9,
        (FLAME, lambda t: at(5 * math.sin(6 * math.pi * t), -3 * swell(t))),
        (SPARK, lambda t: at(0, -42, 1.2, alpha=swell(t))),
    ),
    explosion("panels.hud.xp.red.XpStarExplodeA", 0.5, 42),
    explosion("panels.hud.xp.DXPFireExplodeA", 0.7, 70, 18),
]
