"""The lair: five gems on their stones, and the dragon asleep behind them."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK, mix
from machines.ashtaria2 import dragon, hoard, scene
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.moves import hump
from machines.parts.paint import inked, shaded
from machines.parts.scenes import plain
from machines.parts.stage import around, moved, picture

FPS = 30
WORLD = -640, -400, 640, 400
STEP, ROW = 110, 150  # between the gems, and the height of their middles
GEMS = ("#f0284a", 8), ("#2a8af0", 6), ("#20c070", 8), ("#ffb02a", 6), ("#b050f8", 10)
LAVA = "#fff6b0", "#ffb02a", "#ff5a14"
AIR_FRAMES = 120
GROUND = 204  # on which the gems' stones stand


def cavern(art):
    with art.at(0, 60, 1.2):
        scene.hollow(art, plain, LAVA, "#2a0a1c 0,#5c1420 .3,#a82c1c .55,#f0702a .72")
        scene.sparks(art, LAVA)
    art.rr(*WORLD[:2], 1280, 800, 0, art.rad("#1c0208/0 0,#1c0208/0 .6,#1c0208/.6 1", 0.5, 0.5, 0.72))


def rock(art):
    """The wall below the dragon, and the floor before it, with fire between its slabs."""
    chance = random.Random(5)
    for row, (top, foot) in enumerate(((88, 124), (127, 162), (165, 204))):
        x = -660 - 50 * (row % 2)
        while x < 640:
            wide = chance.uniform(74, 128)
            slab = f"M{x + 10:.0f} {top}L{x + wide - 14:.0f} {top + chance.uniform(0, 4):.0f}L{x + wide - 3:.0f} {top + 12}V{foot - 9}L{x + wide - 15:.0f} {foot}H{x + 14:.0f}L{x + 2:.0f} {foot - 12}Z"
            tone = mix("#a85c50", "#4a2028", min(1, 0.3 * row + chance.uniform(0, 0.3)))
            art.path(slab, art.lin(f"{mix(tone, '#ffb08a', 0.35)} 0,{tone} .25,{mix(tone, '#1c0810', 0.5)} 1"), **inked(2))
            x += wide
    with art.at(0, GROUND - scene.FLOOR):
        scene.floor(art, plain, LAVA)
    art.rr(-640, GROUND, 1280, 60, 0, art.lin("#1c0810/.7 0,#1c0810/0 1"))
    art.rr(-640, GROUND + 60, 1280, 160, 0, art.lin("#1c0810/0 0,#1c0810/.55 1"))


def ledge(art):
    """The dragon's gold, and a row of stones in front of it."""
    hoard.heap(art, 176, 92, 1.9, seed=4, high=0.62)
    hoard.heap(art, -200, 92, 1.12, seed=5, high=0.8)
    with art.at(-316, 40, 0.9, -12):
        hoard.shield(art, 0)
    with art.at(-262, 26, 0.94, 9):
        hoard.blade(art)
    art.chest(-190, 46, 84, "#8a1c3c", opened=True)
    with art.at(-110, 66, 0.56, 8):
        hoard.goblet(art, 0)
    edge = "M-640 92Q-600 78 -560 84T-430 82H430Q500 76 560 84T640 92"
    art.path(f"{edge}V400H-640Z", art.lin("#c8705a 0,#7a3a3a .08,#4a2028 .35,#1c0810 .75"), **inked(2.8))
    with art.clip(f'<path d="{edge}V400H-640Z"/>'):
        rock(art)
    art.path(edge, stroke="#ffb08a", stroke_width="3", opacity=".6", transform="translate(0 4)")
    for x, y, size, seed in (-376, 230, 0.8, 7), (384, 234, 0.88, 8):  # what has rolled down
        art.ellipse(x, y + 2, 116 * size, 12, INK, opacity=".5")
        hoard.heap(art, x, y, size, seed=seed, high=0.6)
    for number in range(len(GEMS)):
        with art.at((number - 2) * STEP, ROW + 34):
            art.ellipse(0, 26, 54, 11, INK, opacity=".5")
            art.path("M-42 0H42L50 26Q0 40 -50 26Z", art.lin("#ffb08a 0,#a8504a .3,#4a1c28 1"), **inked(2.4))
            art.ellipse(0, 0, 42, 11, art.lin("#ffd0a8 0,#b8604a 1"), **inked(2.2))
            art.ellipse(0, -1, 30, 7, art.lin(GOLD), **inked(1.6))
            art.gem(0, 18, 6, GEMS[number][0], 6)


def prize(art, number):
    colour, sides = GEMS[number]
    art.glow(0, 0, 52, colour, 0.75)
    art.gem(0, 0, 32, colour, sides)
    art.twinkle(13, -17, 15)


def caught(art):
    art.glow(0, 0, 68, "#ff2a14", 1)
    art.rays(0, 0, 68, 14, "#ffd08a", 0.9)


def snore(art):
    art.text(0, 0, "Z", 34, "party", "#ffffff 0,#d8ecff .5,#8ab8f0 1", "#14224a")


def sleeping():
    """With what he says in his sleep."""
    asleep = dragon.DRAGON.animation("GameSpiderIdle", FPS, dragon.SNORING)
    for number in range(3):
        frames = []
        for frame in range(asleep.length):
            age = (frame / asleep.length + number / 3) % 1
            place = moved(60 + 46 * age + 8 * math.sin(9 * age), -150 - 76 * age, 0.35 + 0.75 * age)
            frames.append((frame, place, round(min(1, 5 * age, 3 * (1 - age)), 2)))
        asleep.layers.append(Layer("Snore", frames))
    return asleep


def air():
    """Embers rise, glints run over the gold, and bubbles burst in the lava."""
    layers = []
    for number in range(26):
        x, speed, phase = -600 + number * 47, 1 + number % 2, number * 0.37 % 1
        frames = []
        for frame in range(AIR_FRAMES + 1):
            age = (speed * frame / AIR_FRAMES + phase) % 1
            frames.append((frame, moved(x + 22 * math.sin(7 * age + number), 120 - 420 * age, 0.6 + 0.8 * hump(age)), round(hump(age), 2)))
        layers.append(Layer("Ember", frames))
    for number, (x, y) in enumerate(((40, 44), (120, 30), (250, 34), (310, 56), (-232, 40), (-160, 58), (190, 66), (-60, 74))):
        start = 13 * number
        layers.append(Layer("GoldGlint", [(start + age, moved(x, y, hump(age / 18)), None) for age in range(1, 18)]))
    return Animation("Air", FPS, AIR_FRAMES + 1, layers)


ANIMATIONS = [
    dragon.DRAGON.living("Dragon", FPS, idle=dragon.IDLE, cheer=dragon.CHEER, sigh=dragon.SIGH),
    sleeping(),
    dragon.DRAGON.animation("GameSpiderWin", FPS, dragon.LOOKING),
    dragon.DRAGON.animation("GameSpiderReset", FPS, dragon.DOZING_OFF),
    dragon.DRAGON.animation("GameSpiderLose", FPS, dragon.CAUGHT),
    air(),
    cards.coin_shower(),
]


def card(art):
    """Black iron with an edge of scales, and gold at its foot."""
    art.panel(-330, -196, 660, 372, 20, 9, "#a8281c 0,#5c1020 .5,#240612 1", quilt=False)
    with art.clip('<rect x="-320" y="-186" width="640" height="352" rx="12"/>'):
        art.glow(0, 90, 380, "#ff9a2a", 0.7, 230)
        art.rays(0, 40, 440, 24, "#ffd08a", 0.14)
        for side in -1, 1:
            for step in range(8):
                x = side * (20 + step * 40)
                art.path(f"M{x - 22} -190H{x + 22}L{x + side * 3} {-158 + step * step * 1.6:.0f}Z", art.lin("#7a2a2a 0,#3a1018 1"), **inked(1.6))
        hoard.heap(art, -190, 186, 1.5, seed=3, high=0.6)
        hoard.heap(art, 210, 190, 1.3, seed=6, high=0.5)
    for x, y, turn in (-326, -190, -45), (326, -190, 45), (326, 172, 135), (-326, 172, 225):
        with art.at(x, y, 1, turn):
            for lean in -46, 46, 0:
                with art.at(0, -6, 1.1, lean):
                    art.path("M-8 4C-11 -14 -6 -30 3 -42C9 -28 11 -10 8 4Z", art.lin("#ffffff 0,#fff0c8 .4,#c88a3a 1"), **inked(1.8))
            art.circle(0, 0, 18, shaded(art, dragon.EMBER), **inked(2.2))
        art.gem(x, y, 11, "#ff3a2a")


def header(art):
    """The five gems, on a band of gold."""
    art.path("M-190 -7Q0 -20 190 -7L182 12Q0 0 -182 12Z", art.lin(GOLD), **inked(2.2))
    for number, (colour, sides) in enumerate(GEMS):
        x = (number - 2) * 72
        art.glow(x, -3 + abs(x) * 0.03, 34, colour, 0.7)
        art.gem(x, -5 + abs(x) * 0.03, 21, colour, sides)
        art.twinkle(x + 8, -16 + abs(x) * 0.03, 9)


def pictures():
    yield whole("bonusBg", WORLD, cavern)
    yield picture("GameBg", (-640, -90, 640, 400), ledge)
    yield from dragon.DRAGON.pictures()
    yield picture("Snore", around(24), snore)
    yield picture("Ember", around(7), lambda art: (art.glow(0, 0, 7, "#ff8a1a", 1), art.circle(0, 0, 2, "#fff0a0")))
    yield picture("GoldGlint", around(14), lambda art: art.twinkle(0, 0, 13))
    for number in range(len(GEMS)):
        yield picture(f"GamePrize{number}", around(54), lambda art: prize(art, number))
    yield picture("GameBadGlow", around(70), caught)
    for name in "StartBg", "EndBg":
        yield whole(name, around(380, 236), card)
    yield whole("StartHeader", around(200, 36), header)
    yield whole("EndCoinIcon", around(18), lambda art: art.coin(0, 0, 15))
    yield cards.close_button()
    yield cards.button("EndButton", 84, "gold")
    yield cards.button("ShareButton", 84, "blue")
    yield from cards.coins()
