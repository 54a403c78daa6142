"""The laid table: dishes under their covers, what is on them, and who has invited to tea."""

import math

from builder.atlas import Animation, Layer
from kit.palette import INK
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.paint import ball, inked, line
from machines.parts.stage import around, moved
from machines.teafortwo import china, treats
from machines.teafortwo.china import GOLD, MINT, PINK, PORCELAIN, rose

FPS = 30
WORLD = -660, -420, 660, 420
LACE = 44  # loops in the hem of the cloth


def room(art):
    left, top, right, bottom = WORLD
    art.rr(left, top, right - left, bottom - top, 0, art.lin("#c8fff0 0,#8ce0c8 1"))
    for step in range(-18, 19):
        art.rr(step * 36 - 9, top, 18, bottom - top, 0, "#ffffff", opacity=".5")
        for row in range(5):
            if step % 2 == row % 2:
                rose(art, step * 36, -390 + row * 56, 5.4, PINK)
    garden(art)
    for side in -1, 1:
        sideboard(art, side * 430)
    art.rr(left, 40, right - left, bottom - 40, 0, art.lin("#4cb8a0 0,#1c6a64 1"))
    cloth(art)
    art.rr(left, top, right - left, bottom - top, 0, art.rad("#0c3a3c/0 0,#0c3a3c/0 .62,#0c3a3c/.5 1", 0.5, 0.5, 0.74))


def garden(art):
    """Behind the wide window."""
    art.rr(-226, -400, 452, 330, 10, "#ffffff", **inked(3))
    art.rr(-214, -388, 428, 306, 6, art.lin("#8ad8ff 0,#e4faff .6,#c0f0a0 .62,#6ccc6a 1"), **inked(1.6))
    with art.clip('<rect x="-214" y="-388" width="428" height="306" rx="6"/>'):
        art.glow(-120, -330, 110, "#fffbd0", 0.95)
        for x in range(-210, 230, 52):
            r = 30 + x % 5 * 4
            art.circle(x, -104, r, art.rad("#a8e87a 0,#3cac5a 1", 0.4, 0.25), stroke="#1c7a44", stroke_width="1.6")
            for step in range(3):
                rose(art, x - 14 + 14 * step, -116 - 9 * (step % 2), 5, (PINK, "#ffffff", "#ff5a8a")[step])
    line(art, "M-72 -386V-84M72 -386V-84M-212 -280H212", INK, 10)
    line(art, "M-72 -386V-84M72 -386V-84M-212 -280H212", "#ffffff", 6.5)
    for side in -1, 1:
        fall = f"M{side * 130} -410Q{side * 150} -260 {side * 222} -200Q{side * 212} -130 {side * 226} -64H{side * 262}V-410Z"
        art.path(fall, art.lin("#ffffff 0,#ffdce8 1"), **inked(2.2))
        for step in range(4):
            line(art, f"M{side * (158 + 22 * step)} -408Q{side * (180 + 16 * step)} -270 {side * (226 + 8 * step)} -204", "#f0a8c0", 2.2)
        ball(art, side * 228, -198, 10, PINK, 2)


def sideboard(art, x):
    art.rr(x - 150, -112, 300, 190, 8, art.lin("#ffffff 0,#d8ecec .4,#a8c8c8 1"), **inked(2.6))
    art.rr(x - 160, -120, 320, 16, 5, art.lin("#ffffff 0,#c0d8d8 1"), **inked(2.4))
    for side in -1, 1:
        art.rr(x + side * 72 - 62, -92, 124, 150, 6, art.lin("#e4f8f2 0,#ffffff 1"), stroke="#8cb8b4", stroke_width="2.4")
        ball(art, x + side * 18, -30, 6, GOLD, 1.8)
        rose(art, x + side * 72, -30, 15)


def cloth(art):
    """It covers a round table that holds both rings of dishes."""
    x, y, wide, high = 0, 108, 566, 232
    art.ellipse(x, y + 26, wide + 14, high + 12, "#0c3a3c", opacity=".45")
    for step in range(LACE):
        turn = math.tau * step / LACE
        art.circle(x + wide * math.sin(turn), y - high * math.cos(turn), 27, "#ffffff", **inked(2.4))
    art.ellipse(x, y, wide + 6, high + 6, art.rad("#ffffff 0,#f4fffb .6,#d0ece4 1"))
    for step in range(LACE):
        turn = math.tau * step / LACE
        art.circle(x + (wide + 6) * math.sin(turn), y - (high + 6) * math.cos(turn), 8, MINT)
    art.ellipse(x, y, wide - 22, high - 16, stroke=PINK, stroke_width="5")
    art.ellipse(x, y, wide - 34, high - 24, stroke=MINT, stroke_width="3", stroke_dasharray="3 9", stroke_linecap="round")
    art.ellipse(0, 48, 138, 70, art.lin("#7ae8cc 0,#2ca890 .55,#0c6a64 1"), **inked(3))
    art.ellipse(0, 48, 130, 63, stroke="#ffffff", stroke_width="4")
    for step in range(12):
        turn = math.tau * (step + 0.5) / 12
        rose(art, 134 * math.sin(turn), 48 - 67 * math.cos(turn), 9, (PINK, "#ff5a8a")[step % 2])


def dish(art, half):
    art.ellipse(0, 9, half + 5, half * 0.36, "#0c3a3c", opacity=".35", filter=art.blur(4))
    art.ellipse(0, 0, half, half * 0.36, art.lin(PORCELAIN), **inked(2.8))
    art.ellipse(0, -1.5, half * 0.88, half * 0.29, stroke=PINK if half > 80 else MINT, stroke_width="4.5")
    art.ellipse(0, -2, half * 0.66, half * 0.2, art.lin("#e4f0f0 0,#ffffff 1"), stroke="#a8c0c4", stroke_width="1.4")


def silver(art):
    with art.at(0, -30, 1.26):
        treats.dome(art, 46, 54)


def painted(art):
    """A cover of china, higher than those of silver."""
    with art.at(0, -31, 1.36):
        treats.dome(art, 47, 62, "#ffffff 0,#fdfaf4 .5,#c8dcdc 1")
        art.path("M-45.5 14Q0 26 45.5 14Q46 20 46 23H-46Q-46 20 -45.5 14Z", MINT, **inked(1.2))
        for x, y, r in (-24, -2, 7), (0, -10, 9), (24, -2, 7):
            rose(art, x, y, r, "#ff5a8a" if x else PINK)


def treat(art, number):
    with art.at(0, -6, 1.4):
        if number == 0:
            treats.cupcake(art, 0, -18, 1.25)
        elif number == 1:
            for x, y, colour in (-20, -2, "#8ad86a"), (20, -2, "#ffb84a"), (0, -24, "#ff7ab0"):
                treats.macaron(art, x, y, 0.74, colour)
        elif number == 2:  # a piece of strawberry cake
            art.path("M-38 -30L34 -38V-4L-38 8Z", art.lin("#fff0c0 0,#f0b868 1"), **inked(2.6))
            art.path("M-38 -14L34 -21V-15L-38 -7Z", "#ff5a7a")
            art.path("M-38 -30L8 -46L34 -38Z", art.lin("#ffffff 0,#ffc0d8 1"), **inked(2.4))
            ball(art, 4, -48, 9, "#e8243c", 2)
        else:  # scones
            for x, y in (-19, 0), (19, 0), (0, -20):
                art.ellipse(x, y, 23, 15, art.rad("#ffe8a8 0,#e09a44 .7,#a85a20 1", 0.4, 0.3), **inked(2.4))
                art.ellipse(x, y - 4, 13, 6, "#e8304a", stroke="#8a0c24", stroke_width="1.2")


def card(art):
    """An invitation on lace paper."""
    for x in range(-312, 330, 26):
        for y in -184, 164:
            art.circle(x, y, 17, "#ffffff", **inked(2.2))
    for y in range(-158, 160, 26):
        for x in -318, 318:
            art.circle(x, y, 17, "#ffffff", **inked(2.2))
    art.rr(-326, -192, 652, 364, 22, "#ffffff")
    art.rr(-310, -176, 620, 332, 16, art.lin("#8cf0d8 0,#2ca890 .5,#0c5a5a 1"), **inked(2.4))
    art.rr(-302, -168, 604, 316, 12, stroke=GOLD, stroke_width="3")
    with art.clip('<rect x="-300" y="-166" width="600" height="312" rx="10"/>'):
        art.glow(-190, 20, 240, "#f4fff0", 0.8)
        art.rays(-190, 20, 520, 26, "#ffffff", 0.22)
        art.ellipse(-196, 134, 150, 30, art.lin("#ffffff 0,#c8e4dc 1"), **inked(2.4))
    for x in -304, 304:
        for y in -170, 150:
            rose(art, x, y, 20, "#ff5a8a")
            rose(art, x - x / 304 * 26, y, 12, PINK)


def heap(art, towers):
    for x, count in towers:
        art.stack(x, 20 + abs(x) * 0.06, 18, count)


def sparkles():
    """Once, over a dish that was worth its cover."""
    length, layers = 30, []
    for number in range(14):
        turn, start, life = math.tau * number * 0.382, number % 7, 20
        frames = []
        for age in range(life):
            way = age / life
            x, y = (30 + 70 * way) * math.cos(turn), -44 + (24 + 58 * way) * math.sin(turn) + 26 * way * way
            frames.append((start + age, moved(x, y, 1.1 * math.sin(math.pi * way)), None))
        layers.append(Layer("ShowerGlint", [frame for frame in frames if frame[1][0] > 0]))
    return Animation("Sparkles", FPS, length, layers)


ANIMATIONS = [
    china.TEAPOT.living("Teapot", FPS, idle=china.STEAMING, cheer=china.CHEERING, sigh=china.SIGH),
    china.SUGAR.living("Sugar", FPS, idle=china.WAITING, cheer=china.LEAPING, sigh=china.SIGH),
    sparkles(),
    cards.coin_shower(),
]


def pictures():
    yield whole("bonusBg", WORLD, room)
    yield from china.TEAPOT.pictures()
    yield from china.SUGAR.pictures()
    yield whole("PlateBig", around(98, 44), lambda art: dish(art, 90))
    yield whole("PlateSmall", around(84, 38), lambda art: dish(art, 76))
    yield whole("GameCover0", around(74, 100), silver)
    yield whole("GameCover1", around(80, 112), painted)
    for number in range(4):
        yield whole(f"GamePrize{number}", around(68, 96), lambda art: treat(art, number))
    yield whole("StartShade", around(16), lambda art: art.rr(-16, -16, 32, 32, 0, "#000000", opacity=".4"))
    yield whole("DialogBg", around(346, 216), card)
    yield cards.button("ButtonBg")
    yield cards.button("ShareButton", kind="blue")
    yield whole("EndCoinsMany", around(80, 64), lambda art: heap(art, ((-44, 4), (44, 3), (0, 6))))
    yield whole("EndCoinsFew", around(80, 64), lambda art: heap(art, ((-18, 2), (18, 1))))
    yield from cards.coins()
