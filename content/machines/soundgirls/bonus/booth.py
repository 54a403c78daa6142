"""Where the records stand: shelves in front of the DJ's booth, and the club around them."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import INK, mix
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.moves import hump
from machines.parts.paint import inked, line, shaded, star
from machines.parts.scenes import plain
from machines.parts.stage import around, moved, picture
from machines.soundgirls import dj, gear, scene
from machines.soundgirls.dj import CYAN, MAGENTA, MINT, VIOLET

FPS = 30
WORLD = -660, -420, 660, 420
WIDTH, HEIGHT = 766, 538  # of the game's scene, which counts from its upper left
RECORD = -4, -6, 146, 116
BEAT = 15  # frames
LIGHTS = MAGENTA, CYAN, VIOLET


def hall(art):
    left, top, right, bottom = WORLD
    art.rr(left, top, right - left, bottom - top, 0, art.lin("#2a0a5c 0,#6a1498 .35,#2a0a5c 1"))
    chance = random.Random(3)
    for column in range(48):
        high = 3 + round(10 * abs(math.sin(column * 0.4)) + 4 * chance.random())
        for row in range(high):
            art.rr(left + 6 + column * 28, 176 - row * 23, 22, 17, 3, LIGHTS[min(row // 5, 2)], opacity=".42")
    for number, (x, lean) in enumerate(((-560, 200), (-420, -70), (-250, 150), (250, -150), (420, 70), (560, -200))):
        scene.beam(art, x, -330, lean, LIGHTS[number % 3])
    with art.at(0, 86):
        scene.crowd(art, LIGHTS, plain)
    art.rr(left, 206, right - left, bottom - 206, 0, art.lin("#4a1488 0,#1a0838 1"))
    for row, (y, foot) in enumerate(((210, 236), (240, 284), (290, 440))):
        for column in range(-8, 8):
            x = lambda step, at: step * (60 + 0.34 * (at - 200))
            shade = LIGHTS[(column + row * 2) % 3]
            tile = f"M{x(column, y) + 3:.0f} {y}H{x(column + 1, y) - 3:.0f}L{x(column + 1, foot) - 3:.0f} {foot}H{x(column, foot) + 3:.0f}Z"
            art.path(tile, art.lin(f"{mix(shade, '#ffffff', 0.3)} 0,{mix(shade, INK, 0.3)} 1"), opacity=".8" if (column + row) % 3 else ".3")
    for side in -1, 1:
        gear.speaker(art, side * 566, 250, 112, 216)
        gear.speaker(art, side * 572, 32, 96, 164)
    art.rr(left, top, right - left, bottom - top, 0, art.rad("#0a0224/0 0,#0a0224/0 .6,#0a0224/.6 1", 0.5, 0.5, 0.72))


def shelves(art):
    """Three rows for the records, and the front of the booth above them for the words."""
    art.shadow(4, 160, WIDTH - 8, 354, 22, 10, 12, 0.6)
    art.rr(4, 160, WIDTH - 8, 354, 22, art.lin(gear.STEEL), **inked(2))
    art.rr(9, 165, WIDTH - 18, 344, 18, art.lin("#3a1c84 0,#1c0c4c .5,#12082c 1"), **inked(1.4))
    for row in range(3):
        y = 170 + 115 * row
        art.rr(16, y - 1, WIDTH - 32, 106, 10, art.lin("#12082c 0,#2c1668 .8,#4a2aa0 1"))
        art.rr(12, y + 102, WIDTH - 24, 10, 4, art.lin("#c8b8ff 0,#5a3cc0 .4,#2a1670 1"), **inked(1.4))
        gear.tube(art, f"M26 {y + 107}H{WIDTH - 26}", LIGHTS[row], 2.6)
    for colour, inset in (MAGENTA, 6.5), (CYAN, 11):
        art.rr(inset, 156 + inset, WIDTH - 2 * inset, 362 - 2 * inset, 19, stroke=colour, stroke_width="2.4")
    art.rr(4, 513, WIDTH - 8, 30, 12, art.lin("#2a1468 0,#12082c 1"), **inked(2))
    art.rr(6, 515, WIDTH - 12, 26, 10, stroke=VIOLET, stroke_width="1.6")


def console(art):
    """It stands in front of the DJ, 0, 0 at the middle of its top."""
    art.path("M-262 -2H262L246 84H-246Z", art.lin("#6a48d8 0,#2a1468 .3,#150a34 1"), **inked(2.6))
    art.path("M-254 4H254L240 78H-240Z", stroke=CYAN, stroke_width="2.4", stroke_linejoin="round")
    art.path("M-274 -16H274L266 2H-266Z", art.lin("#b8a0ff 0,#5a3cc0 1"), **inked(2.2))
    for side, label in (-1, MAGENTA), (1, CYAN):
        art.ellipse(side * 130, -17, 52, 9, "#12082c", **inked(2))
        art.ellipse(side * 130, -18, 17, 3.4, label)
        for step in range(4):
            art.rr(side * 206 + step * 9 - 16, -15, 6, 7, 2, (MINT, "#ffd24a", MAGENTA, CYAN)[step])


def record(art):
    """In its sleeve."""
    with art.at(88, 53):
        gear.record(art, 46, MAGENTA, 20)
    art.rr(2, 3, 102, 102, 5, INK, opacity=".45", filter=art.blur(3))
    art.rr(1, 1, 102, 102, 5, art.lin("#ffffff 0,#e0d4ff .5,#a890e0 1"), **inked(2.2))


def shade(art):
    """Over a record that nobody wanted."""
    art.circle(88, 53, 47.5, "#08021a")
    art.rr(-1, -1, 106, 106, 6, "#08021a")


def cover(art, number):
    """What is printed on a sleeve, around its middle."""
    sky = ("#ff8ad8 0,#e01c9c 1", "#7af4ff 0,#1c7ae0 1", "#ffe27a 0,#ff7a2a 1", "#c8a0ff 0,#6a28d8 1", "#a8ffd0 0,#18a078 1")[number]
    art.rr(-46, -46, 92, 92, 3, art.lin(sky), **inked(1.4))
    with art.clip('<rect x="-46" y="-46" width="92" height="92" rx="3"/>'):
        art.rays(0, 0, 66, 12, "#ffffff", 0.5, 8)
        if number == 0:
            art.path("M0 34C-46 4 -34 -32 -12 -26Q-2 -23 0 -12Q2 -23 12 -26C34 -32 46 4 0 34Z", shaded(art, "#ff5ab0"), **inked(3))
            line(art, "M-30 2H-14L-7 -12L3 16L10 2H30", "#ffffff", 4.4)
        elif number == 1:
            with art.at(0, 5, 0.72):
                gear.mirror_ball(art, 44)
        elif number == 2:
            star(art, 0, 2, 36, shaded(art, "#ffffff"), 3)
            star(art, 0, 2, 20, shaded(art, "#ff3a9e"), 2)
        elif number == 3:
            art.path("M6 -40L-24 6H-4L-10 40L26 -10H4Z", art.lin("#ffffff 0,#ffe24a .5,#ff9a1a 1"), **inked(3))
        else:
            with art.at(0, 6, 0.86):
                gear.cans(art, 0)
    art.path("M-46 -46H46L-46 30Z", "#ffffff", opacity=".16")


def lives(art):
    art.rr(-54, -13, 108, 26, 9, art.lin("#f8f0ff 0,#a890e0 1"), **inked(1.8))
    art.rr(-50.5, -9.5, 101, 19, 6, "#150a34")
    for x in -34, 0, 34:
        with art.at(x, 0):
            gear.record(art, 8.4, "#7a68b8")


def strike(art):
    for colour, width in (INK, 8.5), ("#ff2f4a", 5), ("#ffb0b8", 1.6):
        line(art, "M-7 -7L7 7M7 -7L-7 7", colour, width)


def card(art):
    art.panel(-330, -196, 660, 372, 26, 8, "#7a2cd8 0,#3a1494 .45,#16083c 1", quilt=False, metal=gear.STEEL)
    with art.clip('<rect x="-320" y="-186" width="640" height="352" rx="20"/>'):
        art.glow(0, -40, 330, "#ff6ad8", 0.55, 200)
        for number, (x, lean) in enumerate(((-280, 160), (-120, -60), (120, 60), (280, -160))):
            art.path(f"M{x - 5} -190L{x + lean - 60} 180H{x + lean + 60}L{x + 5} -190Z", art.lin(f"{LIGHTS[number % 3]}/.6 0,{LIGHTS[number % 3]}/0 1"))
        for column in range(23):
            high = 2 + round(3.4 * abs(math.sin(column * 0.7 + 0.4)))
            for row in range(high):
                art.rr(-317 + column * 28, 150 - row * 16, 22, 12, 3, LIGHTS[min(row // 2, 2)], opacity=".75")
    for colour, inset in (MAGENTA, 0), (CYAN, 6):
        art.rr(-318 + inset, -184 + inset, 636 - 2 * inset, 348 - 2 * inset, 18, stroke=colour, stroke_width="3")
        art.rr(-318 + inset, -184 + inset, 636 - 2 * inset, 348 - 2 * inset, 18, stroke="#ffffff", stroke_width="1")
    for x in -322, 322:
        for y, colour in (-188, MAGENTA), (168, CYAN):
            art.circle(x, y, 22, art.lin(gear.STEEL), **inked(2))
            art.circle(x, y, 16, "#12082c", stroke=colour, stroke_width="3.4")
            art.circle(x, y, 6, art.rad("#ffffff 0,#8a78e0 1", 0.4, 0.3, 0.7), **inked(1))


def cone(art, r):
    art.circle(0, 0, r, art.rad("#1c1240 0,#3a2c74 .6,#8a78e0 1"), **inked(1.6))
    art.circle(0, 0, r * 0.42, art.rad("#f0e8ff 0,#5a48a0 1", 0.4, 0.3, 0.7), **inked(1.4))


def lights():
    """Everything that beats while the player thinks: cones, the bars beside the booth, and lamps that sweep."""
    frames = 8 * BEAT
    thump = lambda frame, late=0: hump(((frame + late) % BEAT) / BEAT, 0, 0.6)
    layers = []
    for number, (x, lean) in enumerate(((96, 0.5), (670, -0.5))):
        sweep = lambda frame: lean + 0.3 * math.sin(math.tau * frame / frames + number)
        turned = [(f, (math.cos(sweep(f)), -math.sin(sweep(f)), math.sin(sweep(f)), math.cos(sweep(f)), x, -30), 0.55 + 0.35 * thump(f)) for f in range(frames + 1)]
        layers.append(Layer(f"Beam{number}", turned))
    for side in -1, 1:
        for column in range(7):
            x = 383 + side * (286 + 13 * column)
            high = lambda frame: 0.2 + 0.75 * abs(math.sin(math.tau * frame / frames * (2 + column % 3) + column * 1.3)) * (0.6 + 0.4 * thump(frame))
            layers.append(Layer(f"Bar{column % 3}", [(f, (1, 0, 0, high(f), x, 154), None) for f in range(frames + 1)]))
    return Animation("Lights", FPS, frames + 1, layers)


def pulse():
    """The speakers at the sides of the hall, around the middle of the scene."""
    frames, layers = 8 * BEAT, []
    thump = lambda frame: 1 + 0.09 * hump((frame % BEAT) / BEAT, 0, 0.55)
    for side in -1, 1:
        for x, y, size in (side * 566, 250 - 216 * 0.3, 1), (side * 572, 32 - 164 * 0.3, 0.86):
            layers.append(Layer("Cone", [(f, moved(x, y, size * thump(f)), None) for f in range(frames + 1)]))
    return Animation("Pulse", FPS, frames + 1, layers)


ANIMATIONS = [dj.DJ.living("Dj", FPS, idle=dj.GROOVE, cheer=dj.CHEER, sigh=dj.SIGH), lights(), pulse(), cards.coin_shower()]


def bar(art, colour):
    for row in range(11):
        art.rr(-5, -13 * row - 11, 10, 10, 2, art.lin(f"{mix(colour, '#ffffff', 0.5)} 0,{colour} 1"), stroke=INK, stroke_width=".8")


def pictures():
    yield whole("bonusBg", WORLD, hall)
    yield picture("GameBg", (0, 150, WIDTH, HEIGHT + 8), shelves)
    yield picture("GameBooth", (-280, -30, 280, 90), console)
    yield from dj.DJ.pictures()
    for number in range(2):
        yield picture(f"Beam{number}", (-80, -4, 80, 330), lambda art: art.path("M-6 0L-74 320H74L6 0Z", art.lin(f"{LIGHTS[number]}/.8 0,{LIGHTS[number]}/.2 .6,{LIGHTS[number]}/0 1")), density=0.5)
    for number, colour in enumerate(LIGHTS):
        yield picture(f"Bar{number}", (-7, -146, 7, 2), lambda art: bar(art, colour))
    yield picture("Cone", around(44), lambda art: cone(art, 38))
    yield picture("GameItem", RECORD, record)
    yield picture("GameShade", RECORD, shade)
    for number in range(5):
        yield picture(f"GameCover{number}", around(49), lambda art: cover(art, number))
    yield whole("GameLives", around(58, 17), lives)
    yield whole("GameLifeStrike", around(14), strike)
    for name in "StartBg", "EndBg":
        yield whole(name, around(372, 232), card)
    yield whole("EndCoinIcon", around(18), lambda art: art.coin(0, 0, 15))
    yield cards.close_button()
    yield cards.button("EndButton")
    yield cards.button("ShareButton", kind="blue")
    yield from cards.coins()
