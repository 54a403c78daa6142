"""From merchant to merchant: the page that slides past, the frame around it, and the sacks."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK, mix
from machines.ashtaria import genie, scene, wares
from machines.ashtaria.bonus import booths
from machines.ashtaria.genie import PLUM, SAFFRON, TEAL
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.moves import hump
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.scenes import plain
from machines.parts.stage import around, moved, picture

FPS = 30
WORLD = -598, -388, 598, 342  # its middle is as far up as the program raises it
PAGE = 370, 230  # half of it
LANTERNS = (-500, -250, 1.15, 0), (-560, -130, 0.9, 1), (-444, -296, 0.8, 2), (500, -250, 1.15, 3), (560, -130, 0.9, 4), (444, -296, 0.8, 1)
NIGHT_FRAMES = 150


def street(art):
    left, top, right, bottom = WORLD
    art.rr(left, top, right - left, bottom - top, 0, art.lin(scene.DUSK))
    with art.at(0, 20):
        scene.city(art, scene.ROOFS, "#ffc85a")
    with art.at(0, 60, 1.14):
        scene.floor(art, plain)
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            scene.stall(art, 492, 190, plain, (SAFFRON, PLUM) if side > 0 else (TEAL, "#fff0d0"))
    for x, y, size, colour in (-548, 236, 1.3, "#ff5a8a"), (-486, 252, 1, SAFFRON), (540, 240, 1.3, TEAL), (482, 254, 1, "#ff8a2a"):
        scene.jar(art, x, y, size, plain, colour)


def arch(art):
    """A gate of carved wood, through which the pages are seen."""
    wide, high = PAGE
    outer = f"M{-wide - 30} {-high - 24}H{wide + 30}V{high + 24}H{-wide - 30}Z"
    opening = f"M{-wide + 2} {high - 2}V{-high + 60}Q{-wide + 2} {-high + 22} {-wide + 40} {-high + 14}Q-120 {-high + 6} 0 {-high - 4}Q120 {-high + 6} {wide - 40} {-high + 14}Q{wide - 2} {-high + 22} {wide - 2} {-high + 60}V{high - 2}Z"
    art.path(outer + opening, art.lin("#ffc078 0,#b8602c .4,#6a2a20 1"), fill_rule="evenodd", **inked(3))
    art.path(opening, stroke=INK, stroke_width="12", fill="none")
    art.path(opening, stroke=art.lin(GOLD), stroke_width="7.5", fill="none")
    art.path(outer, stroke=art.lin(GOLD), stroke_width="6", fill="none")
    for number in range(17):
        for y in -high - 11, high + 11:
            colour = (SAFFRON, TEAL)[number % 2]
            wares.star8(art, -344 + 43 * number, y, 9.5, shaded(art, colour), **inked(1.4))
    for number in range(9):
        for x in -wide - 14, wide + 14:
            wares.star8(art, x, -180 + 45 * number, 10, shaded(art, (TEAL, SAFFRON)[number % 2]), **inked(1.4))
    for x in -wide - 14, wide + 14:
        for y in -high - 10, high + 10:
            wares.star8(art, x, y, 32, art.lin(GOLD), **inked(2.6))
            wares.star8(art, x, y, 24, shaded(art, PLUM), 22.5, **inked(1.8))
            art.gem(x, y, 13, "#1cc8b8")


def board(art, half):
    art.rr(-half, -21, 2 * half, 42, 21, INK, opacity=".45", filter=art.blur(4), transform="translate(0 4)")
    art.rr(-half, -21, 2 * half, 42, 21, art.lin(GOLD), **inked(2.2))
    art.rr(5 - half, -16, 2 * half - 10, 32, 16, art.lin("#3a0a38 0,#7a1c60 1"), **inked(1.4))


def tally(art):
    """Of the merchants that are behind him."""
    board(art, 118)
    for number in range(5):
        wares.star8(art, -88 + 44 * number, 0, 12, "#2a0630", stroke="#c8609a", stroke_width="2")


def tick(art):
    art.glow(0, 0, 20, "#ffe08a", 0.9)
    wares.star8(art, 0, 0, 14, art.lin(GOLD), **inked(2))
    art.gem(0, 0, 7, "#20c070")


def skull(art):
    """Cursed, and rather pleased with itself."""
    art.glow(0, 0, 58, "#7aff8a", 0.9)
    art.path("M-36 -8C-38 -44 38 -44 36 -8C36 8 26 12 24 18L20 34H-20L-24 18C-26 12 -36 8 -36 -8Z", art.lin("#ffffff 0,#f0f4e0 .5,#a8b89a 1"), **inked(2.8))
    for side in -1, 1:
        art.path(f"M{side * 5} -4C{side * 6} -18 {side * 26} -20 {side * 27} -6C{side * 26} 8 {side * 6} 8 {side * 5} -4Z", "#1c0a28", **inked(1.6))
        art.circle(side * 15, -5, 5.4, art.rad("#f0ffd0 0,#4aff6a .6,#0a8a3a 1"))
        line(art, f"M{side * 4} -21L{side * 27} -26", INK, 4)
    art.path("M-5 12L0 4L5 12Z", "#1c0a28")
    art.path("M-19 20Q0 27 19 20L17 33H-17Z", "#1c0a28", **inked(1.6))
    for x in -12, -4, 4, 12:
        art.rr(x - 3, 22, 6, 9, 1.4, "#fffbe8")
    line(art, "M10 -34l5 9l-6 6", "#8a9a7a", 2.4)


def tapestry(art):
    """A great carpet on a rod, to write on."""
    line(art, "M-408 -206H408", INK, 21)
    line(art, "M-408 -206H408", "#d8944a", 14)
    line(art, "M-400 -210H400", "#ffe0a0", 4, opacity=".8")
    for x in -412, 412:
        ball(art, x, -206, 17, "#ffc83a", 2.6)
        art.gem(x, -206, 8, "#e8255f")
    art.rr(-374, -196, 748, 404, 4, INK, opacity=".5", filter=art.blur(9), transform="translate(0 10)")
    for inset, colour in (0, "#8a1c5a"), (14, SAFFRON), (26, "#12807a"), (42, "#7a1458"):
        art.rr(-374 + inset, -202 + inset, 748 - 2 * inset, 400 - 2 * inset, 3, art.lin(f"{mix(colour, '#ffffff', 0.22)} 0,{colour} .5,{mix(colour, '#1c0424', 0.4)} 1"), **inked(2))
    with art.clip('<rect x="-331" y="-159" width="662" height="314"/>'):
        art.glow(0, -20, 350, "#ff9ad0", 0.45, 190)
        art.rays(0, -20, 420, 24, "#ffe0a0", 0.16)
        for x, y in (-331, -159), (331, -159), (-331, 155), (331, 155):
            wares.star8(art, x, y, 74, "#ffb01a", opacity=".75", **inked(2))
            wares.star8(art, x, y, 50, "#12807a", 22.5, **inked(2))
    for number in range(17):
        for y in -182, 178:
            wares.star8(art, -336 + 42 * number, y, 6.4, "#fff0c0")
    for x in range(-368, 372, 11):
        line(art, f"M{x} 200v15", "#ffd24a", 3.6)


def banner(art):
    shape = "M-222 -36Q0 -48 222 -36L206 2L222 40Q0 28 -222 40L-206 2Z"
    art.path(shape, INK, opacity=".45", filter=art.blur(5), transform="translate(0 6)")
    art.path(shape, art.lin(GOLD), **inked(2.8))
    art.path("M-204 -27Q0 -38 204 -27L190 2L204 31Q0 20 -204 31L-190 2Z", art.lin("#ffb84a 0,#d8601c .5,#8a1c3a 1"), **inked(1.8))


def night():
    """Lanterns sway over the street, and moths go round them."""
    chance, frames, layers = random.Random(2), range(NIGHT_FRAMES + 1), []
    for number, (x, y, size, colour) in enumerate(LANTERNS):
        sway = lambda frame: 0.11 * math.sin(math.tau * (frame / NIGHT_FRAMES * 2 + number * 0.27))
        track = [(f, (size * math.cos(sway(f)), size * math.sin(sway(f)), -size * math.sin(sway(f)), size * math.cos(sway(f)), x, y), None) for f in frames]
        layers.append(Layer(f"Lantern{colour}", track))
        for moth in range(2):
            speed, far, late = chance.choice((2, 3)), chance.uniform(34, 50), chance.random()
            way = lambda frame: math.tau * (frame / NIGHT_FRAMES * speed + late)
            layers.append(Layer("Moth", [(f, moved(x + far * math.cos(way(f)), y + 48 * size + 0.7 * far * math.sin(way(f)), 0.8 + 0.3 * hump(f * 0.2 % 1)), None) for f in frames]))
    return Animation("Night", FPS, NIGHT_FRAMES + 1, layers)


ANIMATIONS = [
    genie.GENIE.living("Genie", FPS, idle=genie.IDLE, cheer=genie.CHEER, sigh=genie.SIGH),
    night(),
    cards.coin_shower(),
]


def pictures():
    yield whole("bonusBg", WORLD, street)
    yield from genie.GENIE.pictures()
    for number, prize in enumerate(booths.PRIZES):
        yield picture(f"GameBg{number}", around(*PAGE), lambda art: booths.booth(art, number), trim=False, density=1.2)
        yield picture(f"GamePrize{number}", around(68, 56), prize)
    for number, colour in enumerate(scene.COLOURS):
        yield picture(f"Lantern{number}", (-80, -40, 80, 124), lambda art: wares.lantern(art, 0, 0, 1, colour))
    yield picture("Moth", around(6), lambda art: art.circle(0, 0, 3, "#fffbe0", opacity=".9"))
    yield picture("GameFrame", around(440, 296), arch)
    yield picture("GameSack", around(62, 62), lambda art: wares.sack(art, 0))
    yield picture("GameSkull", around(60), skull)
    yield picture("GameLives", around(126, 30), tally)
    yield picture("GameTotal", around(160, 30), lambda art: board(art, 146))
    yield picture("GameLifeTick", around(21), tick)
    yield whole("StartBg", around(436, 232), tapestry)
    yield whole("StartBag", around(64, 62), lambda art: wares.sack(art, 0))
    yield whole("StartSkull", around(60), skull)
    yield cards.button("StartButton", 104)
    yield whole("EndTitle", around(230, 52), banner)
    yield cards.close_button()
    yield whole("EndCoinIcon", around(18), lambda art: art.coin(0, 0, 15))
    yield cards.button("EndButton", 92)
    yield cards.button("ShareButton", 92, "blue")
    yield from cards.coins()
