"""The graveyard: what the twelve skeletons hide behind, from the back to the front, and the crossbow."""

import math

from builder.atlas import Animation, Layer
from kit.palette import INK
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.moves import hump
from machines.parts.paint import inked, line, shaded
from machines.parts.scenes import plain
from machines.parts.stage import around, moved, picture
from machines.vodivivavoziz import bones, relics, scene
from machines.vodivivavoziz.bones import ACID

FPS = 30
WORLD = -700, -470, 700, 470
LEFT, RIGHT, BOTTOM = -320, 1080, 690  # of the scene, which counts from the upper left of 760 x 500
CELL = -46, -46, 126, 114  # of a skeleton, whose waist is at WAIST
WAIST, SIZE = (40, 114), 0.5
AIR_FRAMES = 150


def night(art):
    """All that is far away."""
    left, top, right, bottom = WORLD
    art.rr(left, top, right - left, bottom - top, 0, art.lin("#101c26 0,#2c4450 .3,#5c7c7c .55,#a8c8a0 .7"))
    art.glow(300, -260, 240, "#d8f8b8", 0.85)
    art.circle(300, -260, 66, art.rad("#ffffff 0,#d8f8b8 .7,#8ab090 1", 0.42, 0.38, 0.7))
    for x, y, r in (284, -276, 13), (322, -238, 18), (310, -292, 8):
        art.circle(x, y, r, "#9ac098", opacity=".55")
    for number in range(70):
        art.circle(left + number * 197 % 1400, top + number * 83 % 330, 1 + number % 3 * 0.5, "#fff", opacity=".7")
    scene.castle(art, -430, -30, 1.35, plain, ACID)
    scene.castle(art, 500, -10, 1, plain, ACID)
    for x, y, size in (-250, -330, 1), (-160, -270, 0.7), (90, -340, 0.8), (470, -330, 1.1):
        bones.bat(art, x, y, size, "#14202a")
    for number in range(15):
        art.glow(-660 + number * 95, number * 37 % 44 - 50, 170, "#e8f8e0", 0.5, 30)
    lawn = f"M{left} 10Q-520 -26 -330 -4T20 -8T380 -2T{right} 8V{bottom}H{left}Z"
    art.path(lawn, art.lin("#8ab04a 0,#4c7438 .06,#2c4a34 .4,#13241f 1"), **inked(2.6))
    for number in range(120):
        x, y = left + number * 137 % 1400, 24 + number * 61 % 440
        size = 0.8 + y / 300
        line(art, f"M{x} {y}q{-3 * size:.0f} {-8 * size:.0f} {-7 * size:.0f} {-12 * size:.0f}M{x + 3} {y}q{size:.0f} {-9 * size:.0f} {5 * size:.0f} {-14 * size:.0f}", "#7aa842", 1.6 * size, opacity=".7")
    for x, y, size, kind in (-610, 70, 0.9, 1), (-500, 60, 0.8, 0), (520, 66, 0.9, 2), (620, 84, 1, 0), (-560, 250, 1.5, 2), (-430, 300, 1.6, 0), (-190, 330, 1.5, 1), (90, 340, 1.6, 2), (330, 320, 1.5, 0), (540, 270, 1.5, 1):
        relics.grave(art, x, y, size, kind)


def battlement(art):
    """The back row looks over a broken wall."""
    stones = "#94a8b0 0,#5a6c7a .4,#2c3c48 1"
    top = [(LEFT, 150), (-180, 150), (-180, 118), (-140, 118), (-140, 146), (-90, 146), (-60, 104), (-20, 104), (-20, 128), (20, 128), (40, 96), (84, 96), (100, 132),
           (250, 134), (262, 92), (366, 94), (368, 112), (470, 114), (482, 136), (614, 138), (628, 92), (672, 92), (680, 122), (730, 122), (748, 84), (800, 84), (812, 130), (870, 130), (884, 104), (930, 104), (944, 148), (RIGHT, 146)]  # fmt: skip
    shape = f"M{LEFT} 300" + "".join(f"L{x} {y}" for x, y in top) + "V300Z"
    art.path(shape, art.lin(stones), **inked(2.8))
    with art.clip(f'<path d="{shape}"/>'):
        for row in range(12):
            y = 84 + row * 18
            line(art, f"M{LEFT} {y}H{RIGHT}", "#34444f", 2, opacity=".75")
            for column in range(34):
                line(art, f"M{LEFT + column * 42 + row % 2 * 21} {y}v18", "#34444f", 2, opacity=".75")
        for x in range(LEFT, RIGHT, 190):
            art.path(f"M{x} 60q30 30 10 70t16 90q-30 -20 -34 -80T{x} 60Z", "#6a9a3a", opacity=".55")
    line(art, "M" + "L".join(f"{x} {y + 3}" for x, y in top), "#d0e0e6", 2, opacity=".5")


def meadow(art):
    """The middle row stands in a ditch behind it; all that comes further to the front stands on it."""
    edge = f"M{LEFT} {BOTTOM}V226C-200 214 -60 232 60 222S210 212 330 212S470 208 540 226S700 240 780 228S960 214 {RIGHT} 228V{BOTTOM}Z"
    art.path(edge, art.lin("#8ab04a 0,#4c7438 .08,#2c4a34 .35,#13241f 1"), **inked(2.8))
    for number in range(170):
        x, y = LEFT + number * 83 % (RIGHT - LEFT), 240 + number * 61 % 430
        size = 0.7 + y / 500
        line(art, f"M{x} {y}q{-3 * size:.0f} {-8 * size:.0f} {-7 * size:.0f} {-12 * size:.0f}M{x + 3} {y}q{size:.0f} {-9 * size:.0f} {5 * size:.0f} {-14 * size:.0f}", "#7aa842", 1.6 * size, opacity=".75")
    for x, y, size, kind in (-190, 300, 1, 1), (-90, 270, 0.8, 0), (70, 262, 0.7, 2), (460, 268, 0.75, 0), (740, 284, 0.9, 1), (860, 300, 1, 0), (960, 270, 0.8, 2), (-240, 440, 1.5, 0), (-70, 400, 1.3, 2), (770, 420, 1.4, 0), (950, 450, 1.6, 1), (30, 520, 1.5, 1):
        relics.grave(art, x, y, size, kind)


def tomb(art):
    """Of stone, with its lid pushed aside; 0, 0 is the middle of its upper edge."""
    art.ellipse(0, 62, 84, 11, INK, opacity=".5")
    art.path("M-72 -2H72L66 62H-66Z", art.lin(relics.STONE), **inked(2.8))
    art.path("M-80 -12H80L74 6H-74Z", art.lin("#dce8ee 0,#8a9eaa 1"), **inked(2.6))
    bones.little_skull(art, 0, 32, 17)
    for side in -1, 1:
        bones.bone(art, side * 26, 22, side * 50, 44, 5)


def well(art):
    art.ellipse(0, 74, 78, 12, INK, opacity=".5")
    shape = "M-66 -4H66L60 66Q0 84 -60 66Z"
    art.path(shape, art.lin("#a8bac4 0,#5a6c7a .5,#32424e 1"), **inked(2.8))
    with art.clip(f'<path d="{shape}"/>'):
        for row in range(5):
            line(art, f"M-70 {10 + row * 15}Q0 {24 + row * 15} 70 {10 + row * 15}", "#34444f", 2.2)
            for column in range(-4, 5):
                line(art, f"M{column * 18 + row % 2 * 9} {13 + row * 15 - abs(column)}v15", "#34444f", 2.2)
    art.path("M-74 -12Q0 4 74 -12L72 4Q0 22 -72 4Z", art.lin("#dce8ee 0,#8a9eaa 1"), **inked(2.6))
    for x in -50, -20, 24, 54:
        art.path(f"M{x - 10} {4 - abs(x) * 0.1:.0f}q4 18 10 22q4 -12 10 -20Z", "#8ac83a", stroke=INK, stroke_width="1.2")


def mound(art):
    """Fresh earth, and the planks of what lay under it."""
    art.ellipse(0, 58, 100, 13, INK, opacity=".5")
    for x, turn in (-52, -22), (58, 18), (6, 6):
        with art.at(x, 4, 1, turn):
            art.path("M-9 40V-26L0 -32L9 -24V40Z", shaded(art, "#8a5c3a"), **inked(2.2))
            line(art, "M-3 -18V30", "#5c3a22", 2)
    art.path("M-96 58C-88 18 -60 -4 -34 -6Q-14 -12 4 -4Q34 -12 54 0C76 12 92 30 96 58Q0 72 -96 58Z", art.lin("#9a7a4a 0,#5c4630 .5,#2c241c 1"), **inked(2.8))
    for x, y in (-60, 34), (-30, 20), (0, 38), (30, 22), (58, 36), (-10, 10), (14, 52):
        art.ellipse(x, y, 7, 4.6, "#b8966a", stroke=INK, stroke_width="1.2")
    bones.bone(art, -44, 44, -18, 50, 5)


def skeleton(art, act, frame):
    """What shows of him over the edge."""
    left, top, right, bottom = CELL
    with art.clip(f'<path d="M{left} {top}H{right}V{bottom}H{left}Z"/>'), art.at(*WAIST):
        bones.bust(art, act, frame, SIZE)


def movie(name, act, step=2):
    """Every second frame of an act."""
    for number, frame in enumerate(range(0, act.length, step)):
        yield picture(f"{name}_{number}", CELL, lambda art: skeleton(art, act, frame), density=0.9)


SKELETONS = {
    "GameSkeletonReveal1": (bones.RISING[1], 1),
    "GameSkeletonReveal2": (bones.RISING[2], 1),
    "GameSkeletonHide0": (bones.HIDING[0], 1),
    "GameSkeletonHide1": (bones.HIDING[1], 1),
    "GameSkeletonIdle": (bones.WAITING, 2),
    "GameSkeletonHit": (bones.FALLING_APART, 1),
    "GameSkeletonDodge": (bones.DODGING, 1),
    "GameSkeletonLaugh": (bones.LAUGHING, 1),
}
BOW = around(96, 112)
# How far the string is drawn, and whether a bolt lies on it.
SHOT = ((1, False), (0.2, False), (-0.12, False), (0.06, False))
LOADING = ((0.1, False), (0.35, False), (0.65, False), (1, False), (1, True), (1, True))


def air():
    """Fog that drifts, fireflies, and bats."""
    layers = []
    for number in range(7):
        x, y, way = -300 + number * 220, 190 + number * 71 % 330, (-1) ** number
        frames = [(f, moved(x + way * 46 * math.sin(math.tau * f / AIR_FRAMES), y), round(0.55 + 0.25 * math.sin(math.tau * f / AIR_FRAMES + number), 2)) for f in range(AIR_FRAMES + 1)]
        layers.append(Layer("Fog", frames))
    for number in range(16):
        x, y, phase = -260 + number * 83, 160 + number * 97 % 330, number * 0.31
        flight = lambda f: (math.tau * f / AIR_FRAMES, phase)
        frames = []
        for frame in range(AIR_FRAMES + 1):
            angle, late = flight(frame)
            frames.append((frame, moved(x + 30 * math.sin(angle + late), y + 18 * math.sin(2 * angle + late)), round(0.3 + 0.7 * hump((frame / AIR_FRAMES * 3 + late) % 1), 2)))
        layers.append(Layer("Firefly", frames))
    for number in range(3):
        frames = []
        for frame in range(AIR_FRAMES + 1):
            way = (frame / AIR_FRAMES + number / 3) % 1
            beat = 0.75 + 0.45 * math.sin(math.tau * frame / 10 + number)
            frames.append((frame, (0.9, 0, 0, 0.9 * beat, -340 + 1440 * way, -30 + 34 * number + 30 * math.sin(9 * way + number)), None))
        layers.append(Layer("Bat", frames))
    return Animation("Air", FPS, AIR_FRAMES + 1, layers)


ANIMATIONS = [
    bones.BONES_MAN.living("Bones", FPS, idle=bones.IDLE, cheer=bones.CHEER, sigh=bones.SIGH),
    air(),
    cards.coin_shower(),
]


def card(art):
    """An iron gate in a frame of bones."""
    art.panel(-330, -196, 660, 372, 16, 9, "#4c6a74 0,#26404a .5,#0e1c24 1", quilt=False, metal="#ffffff 0,#d8e4ea .14,#9ab0bc .40,#5a7080 .56,#a8bcc8 .74,#3a4c5a 1")
    with art.clip('<rect x="-320" y="-186" width="640" height="352" rx="9"/>'):
        art.glow(-170, 40, 230, "#c8f07a", 0.6)
        scene.castle(art, 190, 96, 1, plain, ACID)
        art.path("M-330 108Q-160 84 0 104T330 100V180H-330Z", art.lin("#6a8a44 0,#1c3028 1"), **inked(2))
        relics.grave(art, -286, 140, 0.9, 0)
        relics.grave(art, -52, 130, 0.7, 2)
    for x, y, to_x, to_y, steps in (-296, -192, 296, -192, 7), (-296, 172, 296, 172, 7), (-326, -150, -326, 132, 4), (326, -150, 326, 132, 4):
        for step in range(steps):
            ends = [(x + (to_x - x) * way, y + (to_y - y) * way) for way in ((step + 0.1) / steps, (step + 0.9) / steps)]
            bones.bone(art, *ends[0], *ends[1], 7)
    for x, y in (-326, -192), (326, -192), (-326, 172), (326, 172):
        bones.little_skull(art, x, y, 27)


def parchment(art):
    art.rr(-100, -65, 200, 130, 12, "#3a2a14", opacity=".6")
    art.rr(-98, -64, 196, 126, 11, art.lin("#fffbe8 0,#f2e6bc .6,#d8c088 1"), **inked(2.2))


def slate(art):
    """Behind the words of the end card, which the castle would outshine."""
    art.rr(-206, -160, 412, 320, 18, art.lin("#1c3440/.94 0,#0c1820/.94 1"), stroke="#9ab0bc", stroke_width="2")


def ammo(art):
    with art.at(0, 0, 0.74, 14):
        relics.dart(art)


def bow(art):
    with art.at(0, 2, 0.2, 38):
        relics.crossbow(art)


def darts(art):
    for x in -9, 0, 9:
        with art.at(x, 0, 0.32, 8):
            relics.dart(art)


def pictures():
    yield whole("bonusBg", WORLD, night)
    yield picture("GameWall", (LEFT, 70, RIGHT, 302), battlement)
    yield picture("GameMeadow", (LEFT, 196, RIGHT, BOTTOM), meadow)
    yield picture("GameTomb", (-90, -20, 90, 76), tomb)
    yield picture("GameWell", (-84, -20, 84, 90), well)
    yield picture("GameMound", (-104, -40, 104, 74), mound)
    for name, (act, step) in SKELETONS.items():
        yield from movie(name, act, step)
    yield picture("GameCrossbowLoaded", BOW, lambda art: relics.crossbow(art))
    for name, states in ("GameCrossbowFire", SHOT), ("GameCrossbowReload", LOADING):
        for number, (drawn, loaded) in enumerate(states):
            yield picture(f"{name}_{number}", BOW, lambda art: relics.crossbow(art, loaded, drawn))
    yield picture("GameBolt", around(14, 62), relics.dart)
    yield whole("GameAmmo", around(24, 48), ammo)
    yield picture("Fog", around(250, 44), lambda art: art.glow(0, 0, 248, "#e8f8e0", 0.5, 42), density=0.25)
    yield picture("Firefly", around(12), lambda art: (art.glow(0, 0, 12, ACID, 1), art.circle(0, 0, 2.6, "#fbffd8")))
    yield picture("Bat", around(46, 20), lambda art: bones.bat(art, 0, 0, 1, "#14202a"))
    yield from bones.BONES_MAN.pictures()
    yield whole("DialogBg", around(372, 232), card)
    yield whole("DialogShade", around(100, 66), parchment)
    yield whole("EndShade", around(210, 164), slate)
    yield whole("StartSkull", around(20), lambda art: bones.little_skull(art, 0, -2, 13.5))
    yield whole("StartCrossBow", around(22), bow)
    yield whole("StartAmmo", around(20), darts)
    yield whole("EndCoinIcon", around(18), lambda art: art.coin(0, 0, 15))
    yield cards.close_button()
    yield cards.button("DialogButton")
    yield cards.button("ShareButton", kind="blue")
    yield from cards.coins()
    yield from cards.verdicts()
