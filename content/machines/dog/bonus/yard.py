"""The lawn with the twelve mounds, and the crooked kennel where the puppy sleeps."""

import math
import random
from dataclasses import replace

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK, mix
from machines.dog import puppy, scene, toys
from machines.dog.bonus import mole
from machines.dog.tile import BODY, TITLE
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.garden import down, flower, flowing, tuft
from machines.parts.paint import ball, cord, inked, line, shaded
from machines.parts.puppet import Act, Pose, overshoot
from machines.parts.scenes import plain
from machines.parts.stage import around, picture

FPS = 30
WORLD = -706, -498, 706, 404  # its middle is as far up as the program raises it
KENNEL, TILT = (96, 20), -9.9  # as the program places the dog
YARD_FRAMES = 240
SLEEP = 18  # frames, until he stands


def yard(art):
    with art.at(0, -96, 1.19):
        art.rr(-600, -400, 1200, 500, 0, art.lin("#58c0e8 0,#b0ecec .3,#fff4c0 .48"))
        art.glow(0, -330, 420, "#fffbe0", 0.9)
        for x, y, size in (-190, -230, 0.7), (200, -250, 0.8), (-20, -310, 1):
            scene.cloud(art, x, y, size)
        for x, y, wide, high, colour in (
            (-530, -250, 190, 160, "#3f9a38"), (530, -260, 190, 160, "#3f9a38"), (-300, -150, 140, 70, "#6cc048"),
            (320, -146, 140, 70, "#6cc048"), (-90, -120, 130, 44, "#4aa83e"), (110, -118, 130, 44, "#58b444"),
        ):  # fmt: skip
            scene.crown(art, x, y, wide, high, colour)
        with art.at(0, -58, 0.9):  # a wide screen shows none of it, a high one whole pieces
            for side in -1, 1:
                scene.washing(art, side, plain)
        scene.fence(art, plain)
    lawn(art)
    border(art)
    scene.mound(art, 196, 18, 1.3)  # it has been dug under, too
    with art.at(*KENNEL, 1, TILT):
        scene.kennel(art, 0, 0, scene.HOME, inhabited=False)
    scene.hydrant(art, 470, 60, 1.15)
    with art.at(-150, 38, 0.72):
        toys.bowl(art, 0)
    hose(art)
    for x, y in POSIES:
        for dx, dy, size in (-15, 4, 0.8), (2, -3, 0.9), (17, 6, 0.75):
            flower(art, x + dx, y + dy, size, "daisy" if (x + y) % 4 else "buttercup")
    scene.rubber_ball(art, 448, 226, 20)
    scene.bone(art, -470, 262, 74, 24)
    scene.spade(art, 590, 214, 1.4, -10)
    scene.mound(art, 592, 232, 0.5)


# From the fence to the front: the height of a swell at each 202 units from the left, its light and its shade.
SWELLS = (
    ((12, 13, 14, 14, 14, 13, 12, 12), "#f4ffa4 #bcea5c #58ac34", 110),
    ((92, 78, 86, 106, 114, 100, 86, 94), "#f0ff98 #a8e050 #459a30", 140),
    ((190, 206, 226, 214, 188, 180, 200, 214), "#e6fc88 #94d448 #348628", 150),
    ((352, 338, 330, 340, 356, 362, 350, 338), "#d4f478 #78bc3c #2c7424", 90),
)
# Flowers between the mounds
POSIES = (
    (-418, 232), (-392, 284), (-186, 276), (-104, 288), (36, 244), (228, 272), (404, 160), (418, 274),
    (-226, 166), (194, 146), (382, 96), (-196, 110), (590, 90), (-600, 160), (620, 280), (-610, 270),
)  # fmt: skip


def lawn(art):
    """Softly waved, and mown in stripes."""
    left, _, right, bottom = WORLD
    chance = random.Random(8)
    for crest, tones, depth in SWELLS:
        rim, light, dark = tones.split()
        way = flowing([(left + 202 * step, height) for step, height in enumerate(crest)], 12)
        edge = "M" + " ".join(f"{x:.0f} {y:.1f}" for x, y in way)
        shape = f"{edge}V{bottom + 9}H{left}Z"
        top = min(crest)
        art.path(shape, down(art, f"{light} 0,{dark} 1", top, top + depth))
        with art.clip(f'<path d="{shape}"/>'):
            for stripe in range(-8, 9):
                x = stripe * 128
                art.path(f"M{x * 0.8:.0f} 8L{(x + 64) * 0.8:.0f} 8L{(x + 64) * 1.5:.0f} {bottom}H{x * 1.5:.0f}Z", "#f4ffa0", opacity=".13")
            art.path(edge, stroke=rim, stroke_width="9", opacity=".5", transform="translate(0 4)")
        for _ in range(20):
            x, y = chance.choice(way)
            tuft(art, x + chance.uniform(-9, 9), y + 4, chance.uniform(0.7, 1.1), light, dark)
        for _ in range(16):
            x, y = chance.choice(way)
            tuft(art, x, y + chance.uniform(24, depth * 0.8), chance.uniform(0.8, 1.2), rim, dark)
    art.rr(left, 14, right - left, bottom, 0, art.lin("#0a4a2c/.5 0,#0a4a2c/0 .24,#0a4a2c/0 .76,#0a4a2c/.5 1", 1, 0))
    for step in range(13):  # somebody comes here often
        x, y = 40 - 38 * step, 292 - 3 * step + 9 * (-1) ** step
        with art.at(x, y, 0.34, -78):
            puppy.paw(art, 0, 0, 1, "#2f8426")


def hose(art):
    """Coiled, from the hydrant."""
    coils = "M446 22C420 60 350 64 352 44C354 26 430 28 428 46C426 62 362 62 364 46C366 34 416 34 414 46C412 58 340 74 322 36"
    cord(art, coils, "#ffc23a", 6)
    art.path(coils, stroke="#fff4b0", stroke_width="1.8", opacity=".8", transform="translate(0 -1.6)")


def border(art):
    """Flowers along the fence, behind stones."""
    left, _, right, _ = WORLD
    chance = random.Random(12)
    for start, end in (left, -26), (262, right):
        art.path(f"M{start} 24V8Q{(start + end) / 2} -4 {end} 10V26Q{(start + end) / 2} 36 {start} 24Z", art.lin("#8a5028 0,#5a2c14 1"), **inked(1.6))
        kinds = "poppy", "daisy", "bellflower", "buttercup", "daisy"
        for number, x in enumerate(range(start + 14, end - 8, 19)):
            if number % 3 == 1:
                tuft(art, x, 18, 1.5, "#8ad84a", "#2a7a2c")
            flower(art, x + chance.uniform(-4, 4), 16 + chance.uniform(-3, 4), chance.uniform(1.15, 1.7), kinds[number // 2 % 5])
        for x in range(start + 6, end, 24):
            grey = mix("#d8ccd8", ("#e8b890", "#a8b4d8", "#ffffff")[x // 24 % 3], 0.45)
            art.ellipse(x, 27 + chance.uniform(-2, 1), chance.uniform(11, 15), chance.uniform(6, 9), art.lin(f"#ffffff 0,{grey} .5,#7a6a88 1"), **inked(1.6))


def closed(art):
    """With a print on it: somebody has been here."""
    scene.mound(art, 0, 16, 0.9)
    puppy.paw(art, 0, -6, 0.62, "#6a3414")
    for side in -1, 1:
        line(art, f"M{side * 50} 22l{side * 5} -13M{side * 56} 22l{side * 12} -9M{side * 46} 23v-11", "#3a9426", 3.4)


def opened(art):
    art.ellipse(0, 18, 60, 13, INK, opacity=".28")
    art.path("M-58 18C-56 2 -40 -2 -30 -6C-14 -14 14 -14 30 -6C40 -2 56 2 58 18Q30 28 0 28T-58 18Z", art.lin("#d8985a 0,#9a5a2a .5,#5a2c10 1"), **inked(2.2))
    art.ellipse(0, 6, 36, 11, art.lin("#241008 0,#6a3818 1"), **inked(1.8))
    for x, y in (-60, 8), (58, 4), (-44, -8), (46, -10), (-70, 20), (70, 18):
        art.ellipse(x, y, 5, 3.6, "#8a4c20", **inked(1.1))


def disc(art):
    """To throw and to fetch."""
    art.ellipse(0, 7, 44, 20, "#0a6a2a", **inked(2.6))
    art.ellipse(0, 0, 44, 20, art.lin("#b8ff9a 0,#2cc84a .5,#0c8a36 1"), **inked(2.6))
    art.ellipse(0, -2, 31, 12.5, stroke="#d8ffc0", stroke_width="2.6", opacity=".85")
    with art.group(transform="translate(0 -4) scale(1 .55)"):
        puppy.paw(art, 0, 0, 0.8, "#eaffd8")


def slipper(art):
    """It has been chewed before."""
    art.path("M-46 16C-50 -2 -34 -12 -14 -10C-2 -26 26 -26 40 -8C50 6 48 20 36 24H-30Q-44 26 -46 16Z", shaded(art, "#2ab8f8"), **inked(2.6))
    art.ellipse(-22, 0, 21, 9, art.lin("#0c4a90 0,#2a80d0 1"), **inked(1.8))
    for x, y, r in (-4, -13, 8), (6, -19, 9), (17, -22, 8), (-6, -4, 7):
        ball(art, x, y, r, "#fff8ec", 1.6)
    for x in -30, -12, 6, 24:
        line(art, f"M{x} 22v-5", "#d8f4ff", 3)
    art.path("M40 -8l-8 4l6 6l-7 4l10 3Q46 0 40 -8Z", "#0c4a90")


def treasure(art):
    """A golden bone with a crown."""
    with art.at(0, 6, 1, -16):
        scene.bone(art, 0, 0, 96, 0, lambda colour: mix(colour, "#ff9a1a", 0.62))
    art.crown(2, -20, 48)
    art.twinkle(36, -8, 9)


PRIZES = (
    lambda art: scene.rubber_ball(art, 0, 0, 31),
    disc,
    lambda art: toys.duck(art, 0),
    slipper,
    treasure,
)
SIZES = 1, 1, 0.66, 1, 1
COLOURS = "#ff5a5a", "#6aff6a", "#fff04a", "#5ae0ff", "#ffb03a"


def prize(art, kind, shines=False):
    if shines:
        art.glow(0, 0, 66, COLOURS[kind], 1)
        art.rays(0, 0, 66, 12, "#fffbe0", 0.95)
    with art.at(0, 0, SIZES[kind]):
        PRIZES[kind](art)
    if shines:
        for x, y, r in (-38, -26, 12), (36, -32, 14), (4, -46, 9), (44, 14, 9):
            art.twinkle(x, y, r)


def planks(art):
    """A piece of the fence, bound with a collar, on the lawn."""
    left, top, right, bottom = -430, -236, 430, 226
    art.rr(left, top + 12, right - left, bottom - top, 40, INK, opacity=".5", filter=art.blur(10))
    art.rr(left, top, right - left, bottom - top, 38, INK)
    art.rr(left + 2, top + 2, right - left - 4, bottom - top - 4, 36, art.lin("#5ad8d8 0,#12a8b0 .5,#0a5a78 1"))
    art.rr(left + 7, top + 7, right - left - 14, bottom - top - 14, 32, stroke="#fff4dc", stroke_width="2.4", stroke_dasharray="9 6")
    inside = f'<rect x="{left + 20}" y="{top + 20}" width="{right - left - 40}" height="{bottom - top - 40}" rx="22"/>'
    with art.clip(inside):
        art.rr(left, top, right - left, bottom - top, 0, "#3a1808")
        for number in range(20):
            x, colour = left + 10 + number * 44, ("#9a5c28", "#8a4e20", "#a46430")[number % 3]
            art.rr(x, top, 43, bottom - top, 0, art.lin(f"{mix(colour, '#3a1808', 0.4)} 0,{mix(colour, '#ffffff', 0.12)} .25,{colour} .6,{mix(colour, '#3a1808', 0.45)} 1", 1, 0))
            line(art, f"M{x + 12} {top}q6 200 -2 460M{x + 30} {top}q-6 260 3 460", "#5a2c10", 2, opacity=".4")
        art.glow(70, -40, 360, "#ffe9a0", 0.5, 220)
        art.path(f"M{left} 168Q-180 140 0 158T{right} 150V{bottom}H{left}Z", art.lin("#c0f060 0,#5cb830 .5,#2c7a1c 1"), **inked(2.2))
        for x in range(left + 20, right, 26):
            line(art, f"M{x} 168l-5 -16M{x + 6} 168l1 -20M{x + 12} 168l7 -14", "#5cb830", 3.4)
    art.rr(left + 20, top + 20, right - left - 40, bottom - top - 40, 22, stroke=INK, stroke_width="3")
    for x, y in (left + 14, top + 14), (right - 14, top + 14), (left + 14, bottom - 14), (right - 14, bottom - 14):
        art.circle(x, y, 34, art.lin(GOLD), **inked(2.6))
        art.circle(x, y, 26, art.lin("#fffbd0 0,#ffc83a .5,#d8841c 1"), **inked(1.6))
        puppy.paw(art, x, y + 2, 0.9, "#8a4512")


def loot(art):
    """All that may lie in the ground."""
    scene.mound(art, 0, 56, 1.5)
    for kind, x, y, size, turn in (3, -52, -2, 0.9, -18), (1, 46, -10, 0.9, 14), (0, -8, -34, 0.9, 0), (4, 10, 14, 0.9, 6):
        with art.at(x, y, size, turn):
            prize(art, kind)


def waking(name):
    """He sleeps below the sill, gets up, and has a party of his own."""
    party = puppy.CHEER.length

    def pose(t):
        frame = round(t * (WAKING.length - 1))
        found = puppy.CHEER.pose(name, (frame - SLEEP) % party if frame > SLEEP else 0)
        if name.endswith("eye") and frame < SLEEP // 2:
            return Pose(high=0.12)
        if name == "mouth" and frame < SLEEP:
            return Pose(high=0.1)
        if name == "body":
            found = replace(found, y=found.y * 0.25 + 64 * (1 - overshoot(max(0.0, min(1.0, (frame - 4) / (SLEEP - 4))))))
        return found

    return pose


WAKING = Act(SLEEP + 4 * puppy.CHEER.length)
WAKING = replace(WAKING, tracks={name: waking(name) for name in puppy.PUPPY.parts if name != "ground"})


def wing(art):
    """The right one of a butterfly."""
    art.path("M0 0C4 -22 26 -26 28 -12C28 -2 12 2 0 2Z", art.lin("#fff0a0 0,#ff9a3a .6,#e84a3a 1"), **inked(1.6))
    art.path("M0 2C12 2 22 8 18 18C10 24 2 14 0 4Z", art.lin("#ffd24a 0,#f0603a 1"), **inked(1.6))
    ball(art, 18, -13, 3.4, "#fff8e0", 0.8)


def robin(art):
    art.path("M-22 -6L-38 -14L-34 -2Z", "#7a5030", **inked(1.6))
    art.path("M-24 -4C-22 -22 -2 -24 6 -20C20 -14 18 8 2 10C-12 12 -24 8 -24 -4Z", shaded(art, "#9a6a44"), **inked(2))
    art.path("M2 -8C14 -8 18 4 4 9C-6 9 -8 -4 2 -8Z", "#ff7a2a")
    art.circle(9, -19, 10, shaded(art, "#9a6a44"), **inked(2))
    art.path("M18 -20L27 -17L18 -14Z", "#ffc83a", **inked(1.3))
    art.circle(12, -21, 2.5, INK)
    line(art, "M-4 10v7M3 10v7", INK, 2)


def life():
    """Butterflies over the flowers, and a robin who hops along the fence."""
    layers = []
    for number, (x, y, wide, high) in enumerate(((-420, 40, 90, 50), (-180, -60, 110, 40), (400, -50, 110, 60), (610, 90, 60, 70))):
        wings = [], []
        for frame in range(YARD_FRAMES + 1):
            way = math.tau * (frame / YARD_FRAMES + number * 0.27)
            px, py = x + wide * math.sin(way), y + high * math.sin(2 * way) + 5 * math.sin(8 * way)
            beat = 0.55 + 0.45 * math.sin(math.tau * frame / 10 + number)
            for side, track in zip((-1, 1), wings):
                track.append((frame, (side * beat * 0.9, 0.1 * beat, 0, 0.9, px, py), None))
        layers += [Layer("ButterflyWing", track) for track in wings]
    hops = []
    for frame in range(YARD_FRAMES + 1):
        half = YARD_FRAMES // 2
        step, ahead = frame % half, frame < half
        way = min(step // 15, 5) + min(step % 15 / 9, 1) * (step // 15 < 5)  # five hops, and a look around
        rise = math.sin(math.pi * min(step % 15 / 9, 1)) * (step // 15 < 5)
        x = -510 + 36 * way if ahead else -330 - 36 * way
        hops.append((frame, (0.9 if ahead else -0.9, 0, 0, 0.9, x, -262 - 13 * rise), None))
    layers.append(Layer("Robin", hops))
    return Animation("Yard", FPS, YARD_FRAMES + 1, layers)


ANIMATIONS = [
    puppy.PUPPY.living("Puppy", FPS, idle=puppy.IDLE, cheer=puppy.CHEER, sigh=puppy.SIGH),
    puppy.PUPPY.animation("GameDog", FPS, WAKING),
    mole.MOLE.living("Mole", FPS, idle=mole.IDLE, cheer=mole.CHEER, sigh=mole.SIGH),
    life(),
    cards.coin_shower(),
]


def pictures():
    yield whole("bonusBg", WORLD, yard)
    yield from puppy.PUPPY.pictures()
    yield from mole.MOLE.pictures()
    yield picture("ButterflyWing", around(32, 30), wing)
    yield picture("Robin", around(42, 34), robin)
    yield picture("GameMoundClosed0", around(76, 44), closed)
    yield picture("GameMoundOpen0", around(78, 36), opened)
    for kind in range(len(PRIZES)):
        yield picture(f"GamePrize{kind}", around(68, 58), lambda art: prize(art, kind))
        yield picture(f"GamePrizeGlow{kind}", around(72), lambda art: prize(art, kind, True))
    yield whole("DialogBg", around(474, 280), planks)
    yield whole("StartTitle", around(262, 66), lambda art: toys.biscuit(art, TITLE.upper(), BODY))
    yield whole("StartPic", around(120, 90), loot)
    yield whole("EndCoinIcon", around(24), lambda art: art.coin(0, 0, 20))
    yield whole("EndCloseButton", around(34), lambda art: art.round(0, 0, 26, "ruby", "close"))
    yield whole("DialogButton", around(118, 44), lambda art: art.button(-108, -30, 216, 62, "", "green"))
    yield whole("ShareButton", around(118, 44), lambda art: art.button(-108, -30, 216, 62, "", "blue"))
    yield from cards.coins()
