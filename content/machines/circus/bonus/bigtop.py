"""The inside of the big top, its audience, and what all stages share."""

import math
import random
from functools import partial

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK, mix
from machines.circus.paint import CREAM, FPS, LEMON, MIDDLE, MINT, PINK, RED, SKY, SWEETS, WORLD, chase, lamp, sea_lion, socket
from machines.dizizizorod.props import tub
from machines.parts.moves import hump
from machines.parts.paint import ball, cord, gilded, inked, line, patterned, shaded, star, turned
from machines.parts.puppet import Act, Keys, Part, Pose, Puppet
from machines.parts.stage import around, moved, picture

LEFT, _, RIGHT, _ = WORLD
TOP, BOTTOM = -112, 728  # of the backdrop, which the machine raises by 25
DUSK = "#3a0a44"
EAVES, BARRIER = 128, 402
BLOCK = 220  # of seats
CROWD_KINDS = 3
LOOP = 180  # frames


def dimmed(colour, amount=0.5):
    return mix(colour, DUSK, amount)


def garland():
    """The places of the lamps under the eaves."""
    return [
        (x, round(EAVES + 30 + 34 * math.sin(math.pi * ((x - 45) % 220) / 220), 1)) for x in range(LEFT + 22, RIGHT, 44)
    ]


def roof(art):
    for stripe, x in enumerate(range(LEFT - 60, RIGHT + 60, 60)):
        colour = (PINK, CREAM)[stripe % 2]
        art.rr(
            x,
            EAVES,
            60,
            300,
            0,
            art.lin(f"{dimmed(colour, 0.88)} 0,{dimmed(colour, 0.66)} .45,{dimmed(colour, 0.85)} 1"),
        )
    for stripe, x in enumerate(range(LEFT - 1788, RIGHT + 1788, 66)):
        colour, bend = (CREAM, PINK)[stripe % 2], lambda x: 375 + (x - 375) * 0.3
        shape = f"M375 -260Q{bend(x):g} 20 {x} {EAVES}a33 22 0 0 0 66 0Q{bend(x + 66):g} 20 375 -260Z"
        art.path(
            shape, art.lin(f"{dimmed(colour, 0.85)} .3,{dimmed(colour, 0.18)} 1"), stroke="#d9902f", stroke_width="2"
        )
    line(art, "M" + " ".join(f"{x} {y}" for x, y in garland()), "#1c0620", 2)
    for number, (x, y) in enumerate(garland()):
        socket(art, x, y)
        art.path(f"M{x + 9} {y + 2}h26l-13 28Z", dimmed(SWEETS[number % 5], 0.25), **inked(1))


def floor(art):
    art.rr(LEFT, 430, RIGHT - LEFT, BOTTOM - 430, 0, art.lin("#7a2850 0,#c8605a .3,#8a3050 1"))
    art.glow(375, 535, 640, "#ffd890", 0.95, 150)
    chance = random.Random(4)
    for _ in range(420):
        place = round(chance.uniform(LEFT, RIGHT)), round(chance.uniform(445, BOTTOM))
        art.ellipse(*place, 3, 1.1, chance.choice((CREAM, "#6a2040", *SWEETS)), opacity=".4")
    with art.group(transform="translate(375 545) scale(1 .2)", opacity=".5"):
        art.circle(0, 0, 430, stroke=CREAM, stroke_width="14")
        star(art, 0, 0, 410, RED, 0)
        star(art, 0, 0, 290, LEMON, 0)
    for x in -190, 940:  # the ring's near side
        art.glow(x, 728, 420, DUSK, 0.8, 150)


def drum(art):
    art.glow(0, 4, 70, INK, 0.7, 15)
    patterned(art, "M-38 -54H38L48 0Q0 14 -48 0Z", CREAM, lambda: art.path("M-50 6" + "l12.5 -60 12.5 60" * 4, SKY))
    art.ellipse(0, -54, 40, 8, art.lin(GOLD), **inked())


def popcorn(art):
    art.glow(0, 2, 60, INK, 0.7, 13)
    with art.at(0, -44, 0.88):
        tub(art)


def balloons(art):
    for number, (x, y) in enumerate(((-30, -176), (20, -190), (-8, -142), (32, -140))):
        line(art, f"M{x} {y}Q{x / 3:g} -70 0 0", CREAM, 1.2)
        ball(art, x, y, 24, SWEETS[number])


def starred_ball(art):
    ball(art, 0, 0, 17, RED)
    star(art, 0, 0, 10)


def perched(art):
    with art.at(-3, -28, 0.92):
        sea_lion(art)


# What goes on at the sides of the ring, around the middle of the screen.
SIDESHOW = Puppet(
    "Sideshow",
    [
        Part("drum", (-70, -66, 70, 22), drum, at=(432, 185)),
        Part("seal", (-54, -92, 74, 18), perched, "drum", (0, -54)),
        Part("ball", around(20), starred_ball, "drum", (-25, -122)),
        Part("balloons", (-60, -220, 60, 4), balloons, at=(-436, 130)),
        Part("popcorn", (-60, -104, 60, 18), popcorn, at=(-436, 178)),
    ],
)
JUGGLING = Act(
    LOOP,
    {
        "seal": lambda t: Pose(high=1 - 0.1 * hump((6 * t + 0.15) % 1, 0, 0.3), turn=3 * math.sin(6 * math.tau * t)),
        "ball": lambda t: Pose(y=-62 * hump(6 * t % 1), turn=720 * t),
        "balloons": lambda t: Pose(turn=7 * math.sin(2 * math.tau * t)),
    },
)


def tent(art):
    art.rr(LEFT, TOP, RIGHT - LEFT, BOTTOM - TOP, 0, dimmed(PINK, 0.7))
    roof(art)
    floor(art)


def crowd(art, kind):
    """A row of a block of seats, in the half dark."""
    chance = random.Random(kind)
    for seat in range(6):
        x, y = (seat - 2.5) * BLOCK / 6, chance.uniform(-5, 5)
        shirt = dimmed(chance.choice(SWEETS), 0.45)
        skin, hair = dimmed(chance.choice(("#ffd0b0", "#e0a070", "#a86840")), 0.3), dimmed(
            chance.choice(("#502020", "#f0b040", "#c04828")), 0.4
        )
        for side in (-1, 1) * ((seat + kind) % 3 == 0):
            cord(art, f"M{x + side * 12:.0f} {y + 20:.0f}l{side * 8} -30", shirt, 5)
            art.circle(x + side * 21, y - 14, 4.5, skin, **inked(1))
        art.rr(x - 16, y + 10, 32, 46, 13, shaded(art, shirt), **inked(1.2))
        art.circle(x, y - 3, 13, hair, **inked(1.2))
        art.ellipse(x, y + 2, 10.5, 10, skin)
        for side in -1, 1:
            art.circle(x + side * 4, y, 1.4, INK)
        art.path(f"M{x - 4:.0f} {y + 5:.0f}h8a4 4 0 0 1 -8 0Z", "#5a0c2c")


def barrier(art):
    """A block's length of it."""
    art.rr(-111, 0, 222, 42, 0, art.lin(f"{dimmed(RED, 0.1)} 0,{dimmed(RED, 0.55)} 1"))
    for x in -82.5, -27.5, 27.5, 82.5:
        art.path(
            f"M{x - 27.5} 6a27.5 26 0 0 0 55 0Z", shaded(art, dimmed(CREAM if x % 110 > 55 else MINT, 0.2)), **inked(1)
        )
        star(art, x, 17, 7, outline=0.8)
    for y in -2, 38:
        art.rr(-111, y, 222, 8, 0, art.lin(GOLD))
    art.rr(-110, 46, 220, 12, 0, art.lin(f"{INK}/.5 0,{INK}/0 1"))


def beam(art):
    art.path("M-10 0H10L90 640H-90Z", art.lin("#fff4d0/.4 0,#ffd0a0/.14 .6,#ffd0a0/0 1"), filter=art.blur(7))


def audience():
    """Around the middle of the screen."""
    blocks = range(LEFT + BLOCK // 2 - MIDDLE[0], RIGHT - MIDDLE[0], BLOCK)
    layers = list(chase([(x - MIDDLE[0], y - MIDDLE[1]) for x, y in garland()], LOOP, laps=4))
    for row, y in enumerate((BARRIER - 96, BARRIER - 64, BARRIER - 30)):
        for block, x in enumerate(blocks):
            bob = lambda frame: 6 * abs(math.sin(math.pi * (frame * (7 + (row + block) % 3) / LOOP + block / 3.7)))
            frames = [(frame, moved(x + (row - 1) * 17, y - MIDDLE[1] - bob(frame)), None) for frame in range(LOOP)]
            layers.append(Layer(f"Crowd{(row + block * 2) % CROWD_KINDS}", frames))
    layers += [
        Layer("Barrier", [(frame, moved(x, BARRIER - MIDDLE[1]), None) for frame in range(LOOP)]) for x in blocks
    ]
    layers += SIDESHOW.animation("Sideshow", FPS, JUGGLING).layers
    for side in -1, 1:
        sweep = lambda frame: side * 14 + 20 * math.sin(math.tau * frame / LOOP + side)
        layers.append(Layer("Beam", [(frame, turned(side * 430, -400, sweep(frame)), None) for frame in range(LOOP)]))
    return Animation("Audience", FPS, LOOP, layers)


def confetti(count=70, length=84):
    """Shot from both sides, around the middle of the screen."""
    chance, layers = random.Random(9), []
    for number in range(count):
        side, first = (-1) ** number, chance.randrange(10)
        reach, height, spin = chance.uniform(80, 560), chance.uniform(260, 560), chance.uniform(-700, 700)
        frames = []
        for frame in range(first, length - 1):
            t = (frame - first) / (length - 1 - first)
            thrown = 1 - math.exp(-7 * t)
            x, y = side * (470 - reach * thrown) + 16 * math.sin(9 * t + number), 230 - height * thrown + 330 * t * t
            frames.append((frame, turned(x, y, spin * t, 1, math.cos(16 * t + number)), min(5 * (1 - t), 1)))
        layers.append(Layer(f"Paper{number % len(SWEETS)}", frames))
    return Animation("Confetti", FPS, length, layers)


def entrance(art):
    """The performers' curtain, before which the apparatus stands."""
    arch = "M188 446V230Q188 116 467 116T746 230V446"
    art.path(arch, INK, opacity=".6", filter=art.blur(10))
    with art.clip(f'<path d="{arch}Z"/>'):
        art.drape(188, 110, 558, 346, "#4a2498", 5)
        art.glow(467, 300, 330, "#b070ff", 0.4, 220)
        chance = random.Random(2)
        for _ in range(34):
            art.twinkle(
                round(chance.uniform(200, 740)), round(chance.uniform(130, 430)), chance.randrange(3, 8), "#ffe8b0"
            )
    cord(art, arch, CREAM, 15)
    art.path(arch, stroke=PINK, stroke_width="15", stroke_dasharray="15 15")
    art.path(arch, stroke="#fff", stroke_width="3", opacity=".5", transform="translate(-2 -3)")
    for x in 188, 746:
        gilded(art, x - 17, 438, 34, 20, 5)


def plaque(art):
    """What a line of text stands on."""
    art.shadow(-170, -20, 340, 40, 20, 4, 4)
    art.well(-170, -20, 340, 40, t=3)


def finger(art):
    art.icon("backhand-index-pointing-up", 16, 28, 66, turn=-28)


def ripple(art):
    art.circle(0, 0, 30, stroke="#fffbe0", stroke_width="4")


INVITATION = Puppet("TapHere", [Part("ripple", around(34), ripple), Part("finger", (-30, -16, 62, 72), finger)])
TAPPING = Act(
    36,
    {
        "finger": lambda t: Pose(*[14 * (1 - hump(t, 0, 0.6))] * 2),
        "ripple": Keys(
            {9: Pose(wide=0.2, high=0.2, alpha=0), 11: Pose(wide=0.4, high=0.4), 28: Pose(wide=1.3, high=1.3, alpha=0)}
        ),
    },
)

ANIMATIONS = [audience(), confetti(), INVITATION.animation("TapHere", FPS, TAPPING)]


def pictures():
    yield picture("bonusBg", (LEFT, TOP, RIGHT, BOTTOM), tent, trim=False)
    yield picture("GameBg1", (150, 80, 784, 490), entrance, density=1.25)
    yield picture("Plaque", around(184, 38), plaque)
    yield from SIDESHOW.pictures()
    yield from INVITATION.pictures()
    yield picture("Lamp", around(14), lamp)
    yield picture("Beam", (-120, -20, 120, 650), beam, density=0.2)
    yield picture("Barrier", (-110.5, -2, 110.5, 58), barrier, trim=False)
    for kind in range(CROWD_KINDS):
        yield picture(f"Crowd{kind}", (-125, -30, 125, 64), partial(crowd, kind=kind), density=1.25)
    for number, colour in enumerate(SWEETS):
        yield picture(f"Paper{number}", around(9, 6), lambda art: art.rr(-8, -5, 16, 10, 2, shaded(art, colour)))
