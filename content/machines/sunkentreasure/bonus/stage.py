"""The show in the wreck: a great target of planks, seven balloons, and the octopus who trusts the player."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK, mix
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.moves import hump
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.scenes import plain
from machines.parts.stage import around, moved, picture
from machines.sunkentreasure import finds, octopus, scene
from machines.sunkentreasure.finds import BRASS, CORAL, PINK, PURPLE
from machines.sunkentreasure.tile import BODY, TITLE

FPS = 30
WORLD = -664, -481, 664, 380  # its middle is as far up as the program raises it
COLOURS = "#f0384a", "#ff8a1a", "#ffd02a", "#3cc84a", "#20c8d8", "#3a7af0", "#b04ae8"
BALLOON = 50  # how far it hangs below what the program counts from
POP, KNIFE_FRAMES = 3, 12  # the program knows the first
REEF_FRAMES = 180
RINGS = (330, "#8a4c2a"), (306, "#fff0d0"), (250, "#ff7a5a"), (192, "#fff0d0"), (134, "#18a8a0"), (76, "#fff0d0")


def reef(art):
    left, top, right, bottom = WORLD
    art.rr(left, top, right - left, bottom - top, 0, art.lin("#8af4e0 0,#20b8b8 .3,#0c7a90 .6,#0a4a68 1"))
    with art.at(0, -60, 1.12):
        scene.rays(art, "#e8fff0", 0.3)
    for y, height, colour in (40, 120, "#0c7a8c"), (80, 80, "#0a6478"):
        shape = f"M{left} {y}" + "".join(f"Q{left + 70 + i * 140} {y - height * (0.5 + 0.5 * math.sin(i * 2.3 + y)):.0f} {left + 140 + i * 140} {y}" for i in range(10)) + f"V{bottom}H{left}Z"
        art.path(shape, art.lin(f"{colour} 0,#08364c 1"))
    for x, tall, sway in (-640, 420, 22), (-606, 320, -16), (-392, 260, 14), (398, 280, -16), (612, 430, -22), (646, 330, 14):
        scene.kelp(art, x, 150, tall, sway, plain)
    with art.at(-520, 66, 1.35, -8):
        finds.hull(art)
    with art.group(transform="translate(524 70) scale(-1.2 1.2) rotate(-6)"):
        finds.hull(art)
    crest = f"M{left} 132C-480 110 -380 140 -240 136S120 152 260 138S520 116 {right} 134"
    art.path(f"{crest}V{bottom}H{left}Z", art.lin("#fff0b8 0,#e0c88c .35,#6a9a88 1"))
    line(art, crest, "#fffbe0", 3, opacity=".7")
    chance = random.Random(8)
    for _ in range(70):
        x, y = chance.uniform(left, right), chance.uniform(160, bottom)
        line(art, f"M{x:.0f} {y:.0f}q18 -7 36 0t36 0", "#a89a6a", 2.3, opacity=".5")
    for x, y, size, turn, colour in (-620, 180, 1.7, -8, PURPLE), (-566, 192, 1.2, 16, PINK), (-452, 176, 1.3, -12, CORAL), (470, 178, 1.3, 12, PINK), (568, 190, 1.6, -8, CORAL), (626, 184, 1.2, 16, PURPLE), (-596, 330, 1.6, 10, CORAL), (600, 326, 1.5, -10, PINK):
        finds.branch(art, x, y, size, turn, colour)
    for x, y, width in (-470, 230, 70), (500, 236, 64), (420, 330, 60):
        scene.coins(art, x, y, width, plain)


def board(art):
    """Of the planks of the deck, with rings on it and pearls around."""
    art.circle(0, 12, RINGS[0][0], INK, opacity=".45", filter=art.blur(12))
    clip = f'<circle cx="0" cy="0" r="{RINGS[0][0]}"/>'
    for r, colour in RINGS:
        art.circle(0, 0, r, art.lin(f"{mix(colour, '#ffffff', 0.3)} 0,{colour} .5,{mix(colour, '#2a1020', 0.4)} 1"), **inked(3 if r > 300 else 2))
    with art.clip(clip):
        for number in range(-6, 7):
            x = number * 54
            line(art, f"M{x} -330V330", "#5a2c1c", 3.4, opacity=".55")
            for y in range(-300 + number % 2 * 70, 330, 150):
                line(art, f"M{x + 12} {y}q10 40 2 96M{x + 32} {y + 30}q-7 30 0 70", "#6a3420", 2.2, opacity=".3")
                art.circle(x + 8, y, 2.6, "#4a2418", opacity=".7")
        art.ellipse(-90, -190, 240, 90, "#fff", opacity=".1", transform="rotate(-22 -90 -190)")
    for number in range(36):
        angle = math.tau * number / 36
        art.circle(318 * math.cos(angle), 318 * math.sin(angle), 7, art.rad("#ffffff 0,#f8eeff .55,#a898d0 1", 0.38, 0.3, 0.75), **inked(1.8))


def balloon(art, colour):
    """Around its middle, on a short string."""
    line(art, "M0 46Q8 56 0 64T2 82", INK, 4)
    line(art, "M0 46Q8 56 0 64T2 82", "#fff4dc", 2)
    art.path("M-7 48L0 38L7 48Z", shaded(art, colour), **inked(2))
    art.path("M0 40C-24 34 -35 10 -35 -6C-35 -28 -19 -42 0 -42S35 -28 35 -6C35 10 24 34 0 40Z", art.rad(f"{mix(colour, '#ffffff', 0.7)} 0,{colour} .5,{mix(colour, '#2a0830', 0.45)} 1", 0.38, 0.3, 0.78), **inked(2.6))
    art.path("M-22 -12Q-20 -30 -4 -34", stroke="#fff", stroke_width="6", stroke_linecap="round", opacity=".75")
    art.circle(-23, -2, 3, "#fff", opacity=".75")


def thrown(art, frame):
    """It comes from below, bursts the balloon and shivers in the wood."""
    way = min(frame / POP, 1)
    shiver = 9 * math.sin(1.9 * (frame - POP)) * max(0, 1 - (frame - POP) / 8) if frame > POP else 0
    if POP <= frame < POP + 5:
        age = frame - POP
        art.glow(0, BALLOON, 66 - 6 * age, "#ffffff", 0.9 - 0.18 * age)
        for number in range(11):
            angle, far = math.tau * number / 11 + 0.3, 24 + 13 * age
            with art.at(far * math.cos(angle), BALLOON + far * math.sin(angle) + age * age, 1 - 0.14 * age, number * 47 + age * 30):
                art.path("M-9 -4Q0 -11 9 -3Q6 7 -7 6Z", shaded(art, COLOURS[number % 7]), **inked(1.6))
        for number in range(5):
            finds.bubble(art, -30 + 15 * number, BALLOON - 14 - 9 * age * (1 + number % 2), 5 + number % 3 * 2)
    with art.at(70 * (1 - way), BALLOON + 190 * (1 - way), 0.86 + 1.3 * (1 - way), 152 + shiver), art.at(0, -58):
        finds.dagger(art)


def wheel(art):
    """Three sectors; the middle of each is where the program lets the knife rest: 5 above, 3 and 4 below."""
    art.circle(0, 8, 150, INK, opacity=".4", filter=art.blur(8))
    art.circle(0, 0, 150, art.lin(BRASS), **inked(3))
    for middle, colour in (-90, "#ff7a5a"), (150, "#20b8b0"), (30, "#a868f0"):
        points = [(134 * math.cos(math.radians(middle + turn)), 134 * math.sin(math.radians(middle + turn))) for turn in (-60, 60)]
        sector = f"M0 0L{points[0][0]:.1f} {points[0][1]:.1f}A134 134 0 0 1 {points[1][0]:.1f} {points[1][1]:.1f}Z"
        art.path(sector, art.lin(f"{mix(colour, '#ffffff', 0.35)} 0,{colour} .5,{mix(colour, '#1a0a30', 0.35)} 1"), **inked(2.6))
    for number in range(24):
        angle = math.tau * number / 24
        ball(art, 142 * math.cos(angle), 142 * math.sin(angle), 4, ("#fffbe0", "#ff7a5a")[number % 2], 1.3)
    art.circle(0, 0, 20, art.lin(GOLD), **inked(2.4))


def knife(art):
    with art.at(0, -4, 1.35):
        finds.dagger(art)


def shadow(art):
    art.path("M-14 -62H14L30 -18L12 -4L10 46L0 76L-10 46L-12 -4L-30 -18Z", INK, opacity=".4", filter=art.blur(3))


def ammo(art):
    with art.at(0, -4, 0.42):
        finds.dagger(art)


def cabin(art):
    """The wall of the captain's cabin."""
    left, top, right, bottom = -416, -240, 416, 232
    art.rr(left, top + 12, right - left, bottom - top, 34, INK, opacity=".5", filter=art.blur(10))
    art.rr(left, top, right - left, bottom - top, 34, art.lin(BRASS), **inked(3.2))
    art.rr(left + 15, top + 15, right - left - 30, bottom - top - 30, 22, INK)
    with art.clip(f'<rect x="{left + 17}" y="{top + 17}" width="{right - left - 34}" height="{bottom - top - 34}" rx="20"/>'):
        for number in range(9):
            y, colour = top + 10 + number * 54, ("#0c6a78", "#0a5a6a", "#0e7482")[number % 3]
            art.rr(left, y, right - left, 53, 0, art.lin(f"{mix(colour, '#ffffff', 0.16)} 0,{colour} .4,{mix(colour, '#02141c', 0.5)} 1"))
            line(art, f"M{left} {y + 20}q200 8 420 0t420 6", "#063c4a", 2.2, opacity=".6")
        art.glow(0, -20, 380, "#a0ffe8", 0.4, 230)
        art.rays(0, -10, 470, 24, "#d8fff4", 0.12)
        art.path(f"M{left} 196Q-290 168 -170 194Q-110 206 20 204T{right} 201V{bottom}H{left}Z", art.lin("#fff0b8 0,#d8b878 1"), **inked(2.2))
    art.rr(left + 15, top + 15, right - left - 30, bottom - top - 30, 22, **inked(3))
    for x, y, outwards in (left + 16, top + 16, -45), (right - 16, top + 16, 45), (right - 16, bottom - 16, 135), (left + 16, bottom - 16, 225):
        for turn, size, colour in (-52, 1.15, PURPLE), (52, 1.15, PINK), (0, 1.3, CORAL):
            finds.branch(art, x, y, size, outwards + turn, colour)
        art.circle(x, y, 26, art.lin(BRASS), **inked(2.6))
        art.circle(x, y, 14, art.rad("#7af0e8 0,#18a0b0 .6,#0a4a68 1", 0.4, 0.35, 0.75), **inked(2))


def plank(art, words=None):
    """A board of the ship; blank, the program writes on it."""
    shape = "M-230 -30L-208 -42L-96 -46L96 -46L210 -41L232 -26L220 2L230 28L206 42L110 40L92 46L-94 43L-208 44L-234 26L-218 4Z"
    art.path(shape, INK, opacity=".5", filter=art.blur(5), transform="translate(0 7)")
    art.path(shape, art.lin("#d8a06a 0,#8a5230 .45,#3a2024 1"), **inked(3.2))
    with art.clip(f'<path d="{shape}"/>'):
        for y in -18, 10, 28:
            line(art, f"M-240 {y}Q0 {y + 4} 240 {y - 2}", "#3a1c1c", 2.6, opacity=".7")
    art.path(shape, stroke=art.lin(BRASS), stroke_width="4.6", transform="scale(.955 .86)")
    if words:
        art.logo(0, -1, words, 58, "#ffffff 0,#e0fff6 .35,#7af0d8 .6,#1cb0a8 1", "#eafffa", BODY, bend=0, fit=380)


def swimming(art):
    """To the left."""
    art.path("M10 0L23 -10V10Z", shaded(art, "#ffb02a"), **inked(1.6))
    art.path("M-18 0Q0 -15 14 0Q0 15 -18 0Z", shaded(art, "#ffcf3a"), **inked(1.8))
    line(art, "M-2 -8Q3 0 -2 8", "#ff7a1a", 3)
    art.circle(-9, -2.4, 2.6, INK)


def spectators():
    """Bubbles rise, fish swim past, and a seahorse and a blowfish watch from their places."""
    chance, frames, layers = random.Random(4), range(REEF_FRAMES + 1), []
    for number in range(22):
        start, life = chance.randrange(REEF_FRAMES - 80), 80
        x, y, size = chance.choice((-1, 1)) * chance.uniform(350, 640), chance.uniform(60, 300), chance.uniform(0.4, 1.1)
        layers.append(Layer("Bubble", [(start + age, moved(x + 9 * math.sin(age * 0.16 + number), y - 4.2 * age, size), hump(age / life)) for age in range(1, life)]))
    for number, (y, way, size) in enumerate(((-210, 1, 0.9), (-120, -1, 0.8), (-40, 1, 0.7))):
        track = []
        for frame in frames:
            x = -720 + 1440 * ((frame / REEF_FRAMES + number * 0.37) % 1)
            track.append((frame, (-way * size, 0, 0, size, way * x, y + 12 * math.sin(math.tau * (frame / REEF_FRAMES * 3 + number * 0.3))), None))
        layers.append(Layer("SwimmingFish", track))
    bob = lambda frame, speed, shift=0.0: math.sin(math.tau * (frame / REEF_FRAMES * speed + shift))
    layers.append(Layer("Seahorse", [(f, moved(-432, 112 + 9 * bob(f, 3), 1.1), None) for f in frames]))
    layers.append(Layer("Puffer", [(f, moved(438, 118 + 7 * bob(f, 2, 0.3), 0.94 + 0.12 * bob(f, 4)), None) for f in frames]))
    return Animation("Reef", FPS, REEF_FRAMES + 1, layers)


def bunch():
    """Three balloons that sway on a card."""
    frames, layers = range(91), []
    for number, (x, y, colour) in enumerate(((-44, 20, 1), (46, 10, 4), (0, -44, 6))):
        sway = lambda frame: 0.1 * math.sin(math.tau * (frame / 90 * 2 + number * 0.3))
        layers.append(Layer(f"GameBalloon{colour}", [(f, (math.cos(sway(f)), math.sin(sway(f)), -math.sin(sway(f)), math.cos(sway(f)), x + 20 * sway(f), y + 4 * math.sin(math.tau * f / 90 + number)), None) for f in frames]))
    return Animation("Balloons", FPS, 91, layers)


ANIMATIONS = [
    octopus.OCTOPUS.living("Octopus", FPS, idle=octopus.IDLE, cheer=octopus.CHEER, sigh=octopus.SIGH),
    spectators(),
    bunch(),
    cards.coin_shower(),
]


def pictures():
    yield whole("bonusBg", WORLD, reef)
    yield from octopus.OCTOPUS.pictures()
    yield picture("Bubble", around(13), lambda art: finds.bubble(art, 0, 0, 11))
    yield picture("SwimmingFish", around(26, 16), swimming)
    yield picture("Seahorse", around(60, 72), lambda art: finds.seahorse(art, 0))
    yield picture("Puffer", around(66, 62), lambda art: finds.puffer(art, 0))
    yield picture("GameBg", around(346), board)
    for number, colour in enumerate(COLOURS):
        yield picture(f"GameBalloon{number}", around(42, 90), lambda art: balloon(art, colour))
    for frame in range(KNIFE_FRAMES):
        yield picture(f"GameKnife_{frame}", (-130, -70, 214, 470), lambda art: thrown(art, frame), density=0.85)
    yield picture("GameAmmo", around(15, 34), ammo)
    yield whole("DialogBg", around(480, 300), cabin)
    yield whole("StartTitle", around(246, 62), lambda art: plank(art, TITLE.upper()))
    yield whole("EndTitle", around(246, 62), plank)
    yield whole("StartWheel", around(166), wheel)
    yield whole("StartKnife", around(46, 86), knife)
    yield whole("StartKnifeShadow", around(46, 92), shadow)
    yield whole("EndCloseButton", around(32), lambda art: art.round(0, 0, 24, "ruby", "close"))
    yield whole("EndButton", around(112, 42), lambda art: art.button(-102, -28, 204, 58, "", "green"))
    yield whole("ShareButton", around(112, 42), lambda art: art.button(-102, -28, 204, 58, "", "blue"))
    yield from cards.coins()
