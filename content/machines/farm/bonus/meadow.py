"""The meadow behind the barn, its flock, and one who does not belong to it."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import INK
from machines.farm import ewe, harvest, scene
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.moves import hump
from machines.parts.paint import inked, line, shaded
from machines.parts.scenes import plain
from machines.parts.stage import around, moved, picture

FPS = 30
WORLD = -560, -344, 560, 304  # its middle is as far up as the program raises it
SKY_FRAMES = 240
SHEAR_FRAMES = 24  # the program changes the sheep ten before their end


def meadow(art):
    left, top, right, bottom = WORLD
    art.rr(left, top, right - left, 260, 0, art.lin("#2a9af0 0,#8ad4fc .5,#f0fbff .8"))
    art.glow(-250, -320, 260, "#fffbe0", 0.9)
    for crest, light, dark in (
        (f"M{left} -170C-420 -222 -240 -190 -60 -172S320 -216 {right} -178", "#c8e87a", "#7ab84a"),
        (f"M{left} -146C-380 -178 -200 -160 0 -150S380 -182 {right} -154", "#ffe07a", "#e0a030"),
    ):
        art.path(f"{crest}V{bottom}H{left}Z", art.lin(f"{light} 0,{dark} .5"), **inked(1.4))
    scene.barn(art, -322, -136, 0.56, plain)
    scene.windmill(art, 352, -142, 0.46, plain)
    with art.at(352, -233, 0.46, 8):
        scene.sails(art)
    art.path(f"M{left} -128C-380 -146 -180 -132 40 -126S400 -146 {right} -130V{bottom}H{left}Z", art.lin("#a8e85a 0,#58b83a .3,#1f7a2e 1"), **inked(1.6))
    for rail in -142, -126:
        line(art, f"M{left} {rail}H{right}", INK, 8)
        line(art, f"M{left} {rail}H{right}", "#fff8ec", 5)
    for x in range(left + 20, right, 62):
        art.path(f"M{x - 6} -110V-150L{x} -158L{x + 6} -150V-110Z", art.lin("#ffffff 0,#d8ccc0 1"), **inked(1.5))
    chance = random.Random(3)
    for _ in range(150):
        x, y = chance.uniform(left, right), chance.uniform(-96, bottom)
        size = 0.7 + (y + 100) / 320
        line(art, f"M{x:.0f} {y:.0f}l{-5 * size:.1f} {-13 * size:.1f}m{7 * size:.1f} {13 * size:.1f}l{2 * size:.1f} {-16 * size:.1f}", chance.choice(("#c8f47a", "#2f8a34")), 2.6 * size, opacity=".7")
    for _ in range(36):
        x, y, colour = chance.uniform(left, right), chance.uniform(-80, bottom), chance.choice(("#ffffff", "#ffe04a", "#ff9ac8"))
        for petal in range(5):
            art.circle(x + 4 * math.cos(petal * 1.257), y + 3 * math.sin(petal * 1.257), 2.6, colour)
        art.circle(x, y, 2, "#f09a1a")
    for x, y, size in (-462, 40, 1.2), (-372, 58, 0.9), (376, 30, 1), (504, 220, 1.2), (-510, 190, 1.3), (460, 96, 1.2):
        scene.sunflower(art, x, y, size)
    scene.bale(art, -432, 252, 1, plain)


def clipping(art, t):
    """The shears run along a back, and wool flies."""
    for number in range(9):
        life = (t * 1.6 - number * 0.09) % 1
        x, y = -44 + number * 11 + 22 * math.sin(number * 2.1) * life, -8 - 46 * life + 70 * life * life
        size = 13 * hump(life)
        if size > 2:
            art.circle(x, y, size, art.lin(ewe.WOOL), **inked(1.6))
    with art.at(-46 + 92 * min(t * 1.2, 1), -6 + 6 * math.sin(math.tau * 4 * t), 0.86, 66):
        harvest.shears(art, 6 + 17 * abs(math.sin(math.tau * 3 * t)))


def card(art):
    """Boards of the barn's door."""
    art.panel(-330, -196, 660, 372, 20, 9, "#e8503a 0,#b82a28 .5,#6a1018 1", quilt=False, metal="#ffffff 0,#fff4e4 .5,#cbb49c 1")
    with art.clip('<rect x="-320" y="-186" width="640" height="352" rx="12"/>'):
        for x in range(-280, 320, 56):
            line(art, f"M{x} -190V170", "#5a0c14", 3, opacity=".4")
        art.glow(0, -20, 300, "#ff9a6a", 0.5, 170)
        art.path("M-340 140Q0 100 340 140V190H-340Z", art.lin("#8ad84a 0,#2f8a34 1"), **inked(1.8))
    for side in -1, 1:
        for turn in -18, 6, 30:
            harvest.wheat(art, side * 318, 176, 1, side * turn - side * 14)
        scene.sunflower(art, side * 322, -184, 0.95, stalk=0)


def board(art):
    """For the heading."""
    shape = "M-180 -24L176 -26L186 0L178 25L-178 24L-188 2Z"
    art.path(shape, INK, opacity=".45", filter=art.blur(4), transform="translate(0 5)")
    art.path(shape, art.lin("#ffe8a8 0,#e0a04a .5,#9a5a20 1"), **inked(2.6))
    for x in -166, 166:
        art.circle(x, 0, 4, "#8a4a1a", **inked(1.2))


def icon(art):
    """What the day has brought."""
    for x, y, r in (-24, -8, 22), (24, -8, 22), (0, -22, 25):
        ewe.fleece(art, x, y, r, r * 0.85, 10)
    art.path("M-46 4H46L38 40H-38Z", art.lin("#ffe09a 0,#d8963a .5,#8a4e18 1"), **inked(2.6))
    for x in -24, 0, 24:
        art.coin(x, 8, 13)


def sky():
    """Clouds drift above the heading, where a screen is high enough, and butterflies cross the meadow."""
    layers = []
    for x, y, size in (-226, -258, 0.62), (30, -270, 0.44), (232, -254, 0.7):
        drift = [(f, moved(x + 26 * math.sin(math.tau * f / SKY_FRAMES), y, size), None) for f in range(SKY_FRAMES + 1)]
        layers.append(Layer("Cloud", drift))
    for number in range(3):
        wings = [], []
        for frame in range(SKY_FRAMES + 1):
            way = math.tau * (frame / SKY_FRAMES + number / 3)
            x, y = (-330, 20, 340)[number] + 90 * math.cos(way), -84 + 60 * number + 24 * math.sin(2 * way)
            beat = 0.3 + 0.7 * abs(math.sin(math.tau * frame / 16))
            for side, track in zip((-1, 1), wings):
                track.append((frame, (side * beat, -0.2 * side, 0, 1, x, y), None))
        layers += [Layer("Butterfly", track) for track in wings]
    return Animation("Sky", FPS, SKY_FRAMES + 1, layers)


def cloud(art):
    """Round below, too: the edge of the screen may cut it."""
    art.path("M-58 14C-78 12 -74 -14 -54 -13C-50 -38 -14 -42 -2 -22C10 -36 40 -30 42 -9C62 -12 70 12 52 17C44 29 22 28 14 21C4 31 -16 29 -22 21C-34 29 -52 26 -58 14Z", art.lin("#ffffff 0,#ffffff .5,#c8e4f4 1"))


def butterfly(art):
    """The right wing."""
    art.path("M0 0C4 -16 18 -18 18 -8C18 0 8 2 0 2Z", shaded(art, "#ff9a3a"), **inked(1.3))
    art.path("M0 1C10 2 16 6 13 12C9 16 2 10 0 4Z", shaded(art, "#ffd24a"), **inked(1.3))


ANIMATIONS = [
    ewe.EWE.animation("GameSheep", FPS, ewe.GRAZE),
    ewe.EWE.living("Ewe", FPS, idle=ewe.GRAZE, cheer=ewe.CHEER, sigh=ewe.SIGH),
    sky(),
    cards.coin_shower(),
]


def pictures():
    yield whole("bonusBg", WORLD, meadow)
    yield from ewe.EWE.pictures()
    yield picture("Cloud", around(76, 50), cloud)
    yield picture("Butterfly", around(22), butterfly)
    for frame in range(SHEAR_FRAMES):
        yield picture(f"GameShears_{frame}", around(96, 86), lambda art: clipping(art, frame / SHEAR_FRAMES), density=0.7)
    yield from ewe.WOLF.frames("GameWolf", (-84, -200, 84, 16), ewe.POUNCE, density=0.8)
    yield picture("GameWinSheep", (-80, -140, 96, 16), ewe.shorn)
    yield picture("GameItemFloatIcon", around(30), lambda art: art.coin(0, 0, 26))
    yield whole("DialogBg", around(372, 232), card)
    yield whole("StartTitle", around(196, 36), board)
    yield whole("EndIcon", around(56, 52), icon)
    yield cards.close_button()
    yield cards.button("DialogButton", 96)
    yield cards.button("ShareButton", 96, "blue")
    yield from cards.coins()
    yield from cards.verdicts()
