"""The particles of the tracers that run along a reel while the player waits for it."""

import math

from builder.drawing import Drawing, centred
from kit import Art
from kit.palette import INK

BRASS = "#fff6c8 0,#ffc94a .35,#c9741a .75,#5c2a08 1"


def jagged(middle, radii):
    corners = ((math.tau * number / len(radii), radius) for number, radius in enumerate(radii))
    return "M" + "L".join(f"{middle + r * math.cos(a):.1f} {middle + r * math.sin(a):.1f}" for a, r in corners) + "Z"


def bullet():
    """Lodged in a hole with a torn rim."""
    art = Art(34, 34)
    tears = 16.5, 10, 12, 9.5, 15, 11, 10, 13.5, 9, 16, 10.5, 12.5, 9.5, 10.5, 14.5, 9.5
    rim = art.lin("#ffffff 0,#b8b0b8 .5,#5c5060 1", 1, 1)
    art.path(jagged(17, tears), rim, stroke=INK, stroke_width="1", stroke_linejoin="round")
    art.circle(17, 17, 8.8, art.rad("#0c0408 .7,#ff5a14 1"))
    art.circle(17, 17, 4.8, art.rad(BRASS, 0.38, 0.32, 0.75))
    return art


def explosion():
    art = Art(88, 88)
    art.glow(44, 44, 44, "#ff7a1a", 0.9)
    for radius, colour in (42, "#ff8a1e"), (30, "#ffd84a"), (17, "#fffdf0"):
        art.path(jagged(44, [radius * share for share in (1, 0.42, 0.72, 0.42) * 5]), colour)
    return art


def smoke():
    art = Art(72, 72)
    for x, y, radius in (36, 36, 30), (24, 28, 20), (49, 27, 19), (46, 48, 21), (23, 46, 18):
        art.circle(x, y, radius, art.rad("#fff6ea 0,#e8dccd/.8 .55,#d8ccc0/0 1"))
    return art


def diamond():
    """A brilliant, from the side."""
    art = Art(28, 28)
    art.glow(14, 14, 14, "#8fdcff", 0.9)
    art.path("M8 5H20L26 12 14 26 2 12Z", "#bfeeff", stroke="#173a8c", stroke_width="1.2", stroke_linejoin="round")
    for facet, colour in {
        "M8 5 2 12H9Z": "#e8fbff",
        "M8 5 9 12 14 5ZM20 5 19 12 14 5Z": "#9fdcff",
        "M14 5 9 12H19Z": "#ffffff",
        "M2 12H9L14 26Z": "#7cc6f8",
        "M9 12H19L14 26Z": "#dcf6ff",
        "M26 12H19L14 26Z": "#4a94e8",
    }.items():
        art.path(facet, colour)
    return art


def spark(size, colour, turn):
    art = Art(size, size)
    art.twinkle(size / 2, size / 2, size / 2, colour, turn)
    return art


def glowing_frame():
    """Stretched by slices of 48; its line runs 24 inside."""
    art = Art(112, 112)
    for width in range(44, 6, -3):
        colour = "#ff9a1e" if width > 22 else "#ffd84a"
        art.rr(24, 24, 64, 64, 10, stroke=colour, stroke_width=str(width), opacity=f"{0.3 - width / 160:.2f}")
    art.rr(24, 24, 64, 64, 10, stroke="#fffdf0", stroke_width="5")
    return art


def drawings():
    for name, art in {
        "Bullet": bullet(),
        "Explosion": explosion(),
        "Smoke": smoke(),
        "Spark": spark(28, "#ffffff", 0),
        "Spark2": spark(14, "#c8f0ff", 45),
    }.items():
        yield centred(name, art, scale=1)
    yield centred("Diamond", diamond(), scale=0.72)
    yield Drawing("GlowRectA", glowing_frame(), scale=1)
