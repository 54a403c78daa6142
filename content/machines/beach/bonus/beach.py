"""Where the treasures lie: the beach around the middle of the screen, and the spots in its sand."""

import math

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK
from machines.beach import crab, scene
from machines.beach.treasures import star
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.paint import gilded, inked, line, shaded
from machines.parts.scenes import plain
from machines.parts.stage import around, moved, picture

FPS = 30
WORLD = -620, -350, 620, 450  # the program lowers it by 50
SHORE = -142
SPOT = around(66, 54)
SURF_FRAMES = 180


def beach(art):
    left, top, right, bottom = WORLD
    art.rr(left, top, right - left, 300, 0, art.lin("#0a84e4 0,#4cc0f6 .5,#c8f6fa .72"))
    art.glow(-250, -300, 300, "#fffbe0", 0.9)
    for x, y, size in (-470, -312, 0.7), (240, -334, 0.6), (500, -310, 0.7), (-330, -248, 0.24), (120, -252, 0.28), (326, -247, 0.2):
        scene.cloud(art, x, y, size, "#ffffff", "#cdeefc")
    for x, width, height in (-620, 330, 70), (350, 300, 60):
        art.path(f"M{x} -226Q{x + width * 0.3} {-226 - height * 1.5:g} {x + width * 0.62:g} {-226 - height * 0.5:g}T{x + width} -226Z", art.lin("#5fb878 0,#2f8f8a 1"))
    art.rr(left, -228, right - left, 130, 0, art.lin("#1aa8d4 0,#2cd0dc .5,#8cf4e0 1"))
    scene.boat(art, 430, -166, 0.5, plain)
    shore = f"M{left} {SHORE}C-420 {SHORE + 24} -300 {SHORE - 20} -140 {SHORE}S160 {SHORE + 18} 320 {SHORE - 4}T{right} {SHORE}"
    art.path(f"{shore}V{bottom}H{left}Z", art.lin("#e8b468 0,#fbe0a0 .1,#ffe8ae .35,#f4c47a 1"))
    for row in range(13):  # ripples
        y = SHORE + 30 + row * 44
        for column in range(9):
            x = left + column * 150 + row * 61 % 150
            line(art, f"M{x} {y}q22 -9 44 0t44 0", "#d89a50", 2, opacity=".35")
    for i in range(260):
        art.circle(left + i * 83 % (right - left), SHORE + 24 + i * 59 % 560, 1 + i % 3 * 0.5, "#b87a34", opacity=".45")
    for side, colour, towel in (-1, "#ff4a5a", "#30b8e0"), (1, "#ffb020", "#ff6a9a"):  # where only a long screen shows them
        scene.parasol(art, side * 450, -12, 0.42, side * 4, (colour, "#fff8e8"), plain)
        with art.at(side * 452, 0, 0.7):
            scene.towel(art, 0, 0, towel, plain)
    scene.castle(art, 452, 130, plain)
    for x, y, size, turn in (-468, 148, 32, 20), (372, 250, 30, -20), (-430, 76, 26, 70), (436, 178, 24, 0):
        art.icon("spiral-shell", x, y, size, turn=turn)
    for x, y, r, colour in (-372, -78, 15, "#ff7a4a"), (376, 172, 17, "#ff5a9a"), (0, 262, 16, "#ff9a3a"):
        star(art, x, y, r, colour, x)


def mound(art):
    """A heap with a cross drawn in it."""
    art.ellipse(0, 22, 56, 15, "#8a5420", opacity=".4", filter=art.blur(4))
    art.path("M-54 22C-46 -6 -20 -26 2 -26S46 -4 54 22Q28 34 0 34T-54 22Z", art.lin("#fff4c8 0,#fbd48a .5,#d8944a 1"), **inked(2.2))
    art.path("M-40 14C-30 -8 -12 -18 2 -19", stroke="#fff", stroke_width="4", stroke_linecap="round", opacity=".6")
    for colour, width in ("#8a4a1a", 9), ("#e8384a", 5.5):
        art.path("M-13 -8L13 14M13 -8L-13 14", stroke=colour, stroke_width=width, stroke_linecap="round")


def pit(art, treasure):
    """What was dug up, in its hole."""
    art.glow(0, 0, 64, "#fff0a0", 0.9)
    art.path("M-56 20C-50 2 -26 -6 0 -6S50 2 56 20Q30 36 0 36T-56 20Z", art.lin("#fff0c0 0,#f0c070 1"), **inked(2.2))
    art.ellipse(0, 15, 42, 12, art.lin("#5c3010 0,#b87838 1"), **inked(1.6))
    with art.clip('<path d="M-70 -70H70V16Q40 27 0 27T-70 16Z"/>'):
        treasure(art)
    for x, y, r in (-34, -30, 10), (32, -36, 12), (4, -48, 8):
        art.twinkle(x, y, r)


def sea_shell(art):
    with art.at(0, -6, 1, -8):
        art.path("M-13 16Q-16 26 -6 26H6Q16 26 13 16Z", shaded(art, "#c870f0"), **inked(2))
        edge = [(39 * math.sin(math.radians(turn)), 14 - 50 * math.cos(math.radians(turn))) for turn in range(-75, 76, 25)]
        fan = "M0 20L" + f"{edge[0][0]:.1f} {edge[0][1]:.1f}" + "".join(f"A9.5 9.5 0 0 1 {x:.1f} {y:.1f}" for x, y in edge[1:]) + "Z"
        art.path(fan, art.rad("#fff0ff 0,#e8a0ff .45,#a048e0 1", 0.5, 0.95, 0.95), **inked(2.4))
        for x, y in edge[1:-1]:
            line(art, f"M{x * 0.12:.1f} 12L{x * 0.94:.1f} {y + 3:.1f}", "#7a2cc0", 2)
        art.path("M-26 -8Q-20 -24 -6 -29", stroke="#ffffff", stroke_width="3.4", stroke_linecap="round", opacity=".7")


def pearls(art):
    art.path("M-38 6Q0 34 38 6L30 -4Q0 10 -30 -4Z", shaded(art, "#ff9ec8"), **inked(2))
    for x, y, r in (-20, -6, 9), (20, -6, 9), (-7, -14, 10), (9, -14, 10), (0, -2, 12):
        art.circle(x, y, r, art.rad("#ffffff 0,#f4e8ff .55,#a898d0 1", 0.38, 0.3, 0.75), **inked(1.4))


def goblet(art):
    art.path("M-24 -44H24C24 -14 12 -4 5 -2V14H-5V-2C-12 -4 -24 -14 -24 -44Z", art.lin(GOLD, 1, 0), **inked(2))
    gilded(art, -20, 12, 40, 8, 3)
    for x, colour in (-13, "#e8255f"), (0, "#2f8df0"), (13, "#20c070"):
        art.gem(x, -30, 6, colour)


def crown(art):
    art.crown(0, -14, 88)


def hoard(art):
    art.chest(0, -14, 84, "#1a9ab8", opened=True)


TREASURES = sea_shell, pearls, goblet, crown, hoard


def card(art):
    art.panel(-330, -196, 660, 372, 34, 9, "#1c9cc8 0,#0c6ea6 .5,#083e74 1")
    with art.clip('<rect x="-320" y="-186" width="640" height="352" rx="26"/>'):
        art.glow(0, -60, 300, "#7ff4f0", 0.55, 190)
        art.rays(0, -70, 330, 22, "#d8fffa", 0.22)
        for y, colour in (94, "#38d0e0"), (118, "#20b0d0"):
            art.path(f"M-330 {y}" + "".join(f"q15 {-9 if i % 2 else 7} 30 0" for i in range(22)) + "V180H-330Z", colour, opacity=".55")
        art.path("M-330 140Q-180 112 0 130T330 138V180H-330Z", art.lin("#fff0b8 0,#f0bc6a 1"), **inked(1.6))
    for x, y, turn in (-322, -188, 12), (322, -188, -14):
        star(art, x, y, 30, "#ff7a4a" if x < 0 else "#ff5a9a", turn)


def detector(art, x, colour):
    with art.at(x, 0):
        art.well(-65, -65, 130, 130, 24, "#fff4c8 0,#f4c878 1")
        with art.at(4, -4, 0.92, 22):
            line(art, "M0 34V-46", INK, 9)
            line(art, "M0 34V-46", "#d8e4f0", 5.4)
            art.ellipse(0, 40, 33, 13, shaded(art, colour), **inked(2.4))
            art.ellipse(0, 38, 18, 6, "#fff4c8", **inked(1.8))
            art.rr(-13, -40, 26, 26, 6, shaded(art, colour), **inked(2))
            art.rr(-8, -35, 16, 10, 3, art.lin("#d8ff8a 0,#38b848 1"), **inked(1.2))
            line(art, "M0 -46Q-2 -58 -16 -58", INK, 10)
            line(art, "M0 -46Q-2 -58 -16 -58", "#3a4a78", 6.4)


def boxes(art):
    for x, colour in (-145, "#ff5a6a"), (0, "#ffb020"), (145, "#8a5af0"):
        detector(art, x, colour)


def foam(art):
    wave = "M-170 4" + "".join(f"q14 {-12 - i % 3 * 3} 28 0" for i in range(12)) + "Q150 14 0 13T-170 4Z"
    art.path(wave, "#ffffff", opacity=".9")
    art.path("M-160 12Q0 24 160 12", stroke="#d8fffa", stroke_width="4", opacity=".6", stroke_linecap="round")


def gull(art):
    """The right wing."""
    art.path("M0 0Q14 -16 36 -8Q22 -4 0 6Z", art.lin("#ffffff 0,#b8cce0 1"), **inked(1.5))


def surf():
    """The waves run up the sand, the sea glitters, and a gull flies over."""
    layers = []
    for number, x in enumerate((-470, -160, 150, 460)):
        way = lambda frame: math.sin(math.tau * (frame / SURF_FRAMES * 2 + number * 0.23))
        frames = [(f, moved(x + 7 * way(f), SHORE + 2 + 7 * way(f)), 0.45 + 0.4 * way(f)) for f in range(SURF_FRAMES + 1)]
        layers.append(Layer("Foam", frames))
    for number in range(14):
        x, y, start = -560 + number * 83, -216 + number * 29 % 54, number * 37 % (SURF_FRAMES - 20)
        layers.append(Layer("SeaGlint", [(start + age, moved(x, y, math.sin(math.pi * age / 18)), None) for age in range(1, 18)]))
    wings = [], []
    for frame in range(SURF_FRAMES + 1):
        x, y = -640 + 1280 * frame / SURF_FRAMES, -262 + 16 * math.sin(math.tau * frame / SURF_FRAMES * 2)
        beat = 0.75 + 0.5 * math.sin(math.tau * frame / 20)
        for side, track in zip((-1, 1), wings):
            track.append((frame, (side * 0.8, 0, 0, 0.8 * beat, x, y), None))
    layers += [Layer("GullWing", track) for track in wings]
    return Animation("Surf", FPS, SURF_FRAMES + 1, layers)


ANIMATIONS = [
    crab.CRAB.living("Crab", FPS, idle=crab.IDLE, cheer=crab.CHEER, sigh=crab.SIGH),
    surf(),
    cards.coin_shower(),
]


def pictures():
    yield whole("bonusBg", WORLD, beach)
    yield from crab.CRAB.pictures()
    yield picture("Foam", around(180, 30), foam)
    yield picture("SeaGlint", around(10), lambda art: art.twinkle(0, 0, 9))
    yield picture("GullWing", around(42, 24), gull)
    yield picture("GameItem", SPOT, mound)
    for kind, treasure in enumerate(TREASURES):
        yield picture(f"GamePrize{kind}", around(70, 74), lambda art: pit(art, treasure))
    yield whole("DialogBg", around(372, 232), card)
    yield whole("StartBoxes", around(220, 74), boxes)
    yield cards.close_button()
    yield cards.button("EndButton")
    yield cards.button("ShareButton", kind="blue")
    yield from cards.coins()
