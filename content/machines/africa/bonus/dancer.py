"""A mask dancer in the costume of the feast, who has slept in a crate. He rises with the mask that the program gives him,
and dances off. His feet stand at 0, 0."""

import math
import random
from dataclasses import replace

from kit.palette import GOLD, INK, mix
from machines.africa import masks
from machines.africa.masks import CLAY, COAL, INDIGO, OCHRE, RED
from machines.parts.figure import act, flesh, stance
from machines.parts.men import Man, mans
from machines.parts.moves import smooth
from machines.parts.paint import ball, inked, line
from machines.parts.people import Person, person
from machines.parts.puppet import Keys, Part, Pose, ease_in, ease_out

FPS = 30
FACE = -34  # the mask's middle, above his neck
HIM = Man("#8a5636", hair="#1c1018", iris="#6a3414", style="cropped", jaw=1.02)
GRASS = "#fff0b8", "#f4cc74", "#dca048", "#b87830"


def fringe(art, half, top, length, spread=1.3, colours=GRASS, rows=1, seed=1, width=3.4):
    """Raffia, as it hangs: a dark ground, then the strands."""
    chance = random.Random(seed)
    count, layers = round(half * 2.5 / width), []
    for row in range(rows):
        strands = []
        for number in range(count + 1):
            x = half * (2 * number / count - 1)
            foot = x * spread + chance.uniform(-2, 2)
            drop = length * (1 - 0.14 * row) * chance.uniform(0.9, 1.03)
            strands.append(f"M{x:.1f} {top}Q{x + (foot - x) * 0.3:.1f} {top + drop * 0.55:.1f} {foot:.1f} {top + drop:.1f}")
        layers.append(strands)
    line(art, "".join(layers[0]), INK, width + 3.2)
    for row, strands in enumerate(layers):
        for tone, colour in enumerate(colours[row : row + 3]):
            line(art, "".join(strands[tone::3]), colour, width)


def printed(art, shape):
    """Printed with rings of seeds and leaves."""
    art.path(shape, art.lin(f"#1b2a5e 0,#4c69ab .35,{INDIGO} .6,#1a2858 1", 1, 0))
    with art.clip(f'<path d="{shape}"/>'):
        for row in range(8):
            for column in range(-3, 4):
                x, y = column * 21 + 10.5 * (row % 2), -112 + row * 18
                art.circle(x, y, 7.4, stroke=OCHRE, stroke_width="2.4")
                art.circle(x, y, 3.4, RED if (row + column) % 2 else CLAY)
                for turn in range(0, 360, 60):
                    with art.at(x, y, 1, turn):
                        art.circle(0, -10.6, 1.15, CLAY)


def beads(art, d, colour, width=4.6):
    """A string of them."""
    line(art, d, INK, width + 2.4)
    line(art, d, colour, width)
    line(art, d, "#ffffff", width * 0.36, opacity=".55", stroke_dasharray=f".1 {width}")
    art.path(d, stroke=INK, stroke_width=f"{width}", stroke_dasharray=f".7 {width - 0.6:.1f}", opacity=".45")


def tunic(art):
    """Of printed cloth, under a broad collar of beads."""
    art.path("M-11 -118V-104Q-30 -101 -39 -93H39Q30 -101 11 -104V-118Z", flesh(art, HIM.skin), **inked(2.2))
    shape = "M-15 -104C-32 -102 -41 -96 -42 -84C-43 -62 -38 -44 -36 -28Q-36 -12 -40 -4Q0 8 40 -4Q36 -12 36 -28C38 -44 43 -62 42 -84C41 -96 32 -102 15 -104Q0 -94 -15 -104Z"
    printed(art, shape)
    art.path(shape, **inked(2.4))
    for side in -1, 1:  # bands of shells, crossed before his chest
        line(art, f"M{side * 30} -90Q{side * 2} -58 {side * -34} -26", INK, 9.6)
        line(art, f"M{side * 30} -90Q{side * 2} -58 {side * -34} -26", "#8a2c1c", 6.6)
        masks.shells(art, [(side * (22 - 13.4 * step), -79 + 12.4 * step, 48 * side) for step in range(5)], 0.62)
    for row, colour in enumerate((RED, CLAY, INDIGO, OCHRE, CLAY, RED)):
        wide, deep = 42 - row * 4.6, -64 - row * 5.4
        beads(art, f"M{-wide} {-92 - row * 1.4:.1f}Q0 {deep + 22 - row * 1.2:.1f} {wide} {-92 - row * 1.4:.1f}", colour)


def wrapper(art):
    """The cloth below his skirt, open where the legs go on."""
    art.path("M-39 -14Q0 -2 39 -14C44 10 44 24 40 40Q20 46 0 42Q-20 46 -40 40C-44 24 -44 10 -39 -14Z", "#7a2418", **inked(2.4))


def skirt(art):
    """Of raffia, in two lengths, with an apron and a belt of shells."""
    fringe(art, 40, -12, 70, 1.6, rows=2, seed=3)
    fringe(art, 41, -14, 36, 1.34, ("#f0784a", "#d84a28", "#b82c1c"), seed=5)
    apron = "M-17 -12H17L20 46L0 56L-20 46Z"
    art.path(apron, INK, stroke=INK, stroke_width="4.6", stroke_linejoin="round")
    art.path(apron, art.lin("#fff8e4 0,#f4dcb0 1"))
    with art.clip(f'<path d="{apron}"/>'):
        for row in range(7):
            y = -5 + row * 9
            line(art, f"M-24 {y + 7}L-16 {y}L-8 {y + 7}L0 {y}L8 {y + 7}L16 {y}L24 {y + 7}", (COAL, INDIGO, RED, COAL, OCHRE, COAL, RED)[row], 3.6)
        art.path(apron, art.lin("#28081a/.3 0,#28081a/0 .3,#28081a/0 .7,#28081a/.3 1", 1, 0))
    belt = "M-42 -22Q0 -9 42 -22L43 -9Q0 5 -43 -9Z"
    art.path(belt, art.lin("#c8482c 0,#8a1c1c 1"), **inked(2.2))
    masks.shells(art, [(x, -8.6 - 0.0068 * x * x, x * -0.3) for x in range(-35, 36, 10)], 0.86)


def leg(art):
    """Bare, with rattles of seeds above the foot."""
    skin, deep = HIM.skin, mix(HIM.skin, INK, 0.55)
    art.path("M-7 70C-10 78 -11 84 -9 89H23C31 89 32 82 26 80C17 78 10 76 8 70Z", flesh(art, skin), **inked(2.2))
    line(art, "M26 81Q23 84 24 88M20 79.6Q17.6 83 18.6 88M14.6 78Q12.6 82 13.6 88", deep, 1.3)
    art.path("M-12 0C-14 24 -13 38 -11 48C-9 60 -8 66 -7.4 74H7.4C8 66 12 56 12.4 44C13 30 13 14 12 0Z", flesh(art, skin, across=True), **inked(2.2))
    fringe(art, 9.5, 64, 13, 1.5, width=2.6, seed=9)
    for row in range(3):
        for x in range(-10, 11, 5):
            ball(art, x + 1.2 * (row % 2), 53 + row * 4.8 - 0.03 * x * x, 3.1, ("#d8904a", "#b06a30")[(x // 5 + row) % 2], 1.1)


def armlet(art):
    """Brass, with a tuft that flies when he turns."""
    fringe(art, 8.5, 20, 22, 1.7, width=2.8, seed=4)
    for y, colour in (15, art.lin(GOLD, 1, 0)), (20.4, RED):
        art.path(f"M-10.4 {y}Q0 {y + 4} 10.4 {y}V{y + 5}Q0 {y + 9} -10.4 {y + 5}Z", colour, **inked(1.5))


def bracelets(art):
    for number, colour in enumerate((OCHRE, INDIGO, CLAY, RED)):
        y = 24 + number * 4.2
        art.path(f"M{-8.6 + number * 0.3:.1f} {y}Q0 {y + 3} {8.6 - number * 0.3:.1f} {y}v4Q0 {y + 7} {-8.6 + number * 0.3:.1f} {y + 4}Z", colour, **inked(1.2))


def gourd(art):
    """A rattle in a net of beads."""
    line(art, "M0 -12V16", INK, 9)
    line(art, "M0 -12V16", "#a8602c", 5.4)
    shape = "M-5 10C-6 18 -19 22 -19 39C-19 53 -10 60 0 60S19 53 19 39C19 22 6 18 5 10Z"
    art.path(shape, art.rad("#ffe8a0 0,#e8983a .5,#8a4418 1", 0.5, 0.5, 0.62, 0.36, 0.34), **inked(2.4))
    with art.clip(f'<path d="{shape}"/>'):
        for x in range(-4, 5):
            line(art, f"M{x * 2.2:.1f} 14Q{x * 9} 38 {x * 2} 64", "#7a3414", 1.3)
        for row, y in enumerate((24, 32, 40, 48, 56)):
            for x in range(-3, 4):
                px = (x + 0.5 * (row % 2)) * (5.8 - abs(row - 2) * 0.5)
                art.circle(px, y, 2.1, (RED, CLAY, INDIGO)[(x + row) % 3], stroke=INK, stroke_width=".8")
    art.path(shape, **inked(2.4))


def cape(art):
    """Raffia, which falls from his neck behind his arms."""
    chance = random.Random(8)
    strands = []
    for number in range(-24, 25):
        way = number / 24
        foot = 82 - 30 * way * way + chance.uniform(-4, 4)
        strands.append(f"M{way * 22:.1f} {2 + 5 * abs(way):.1f}Q{way * 70:.1f} {12 + 14 * abs(way):.1f} {way * 74:.1f} {foot:.1f}")
    line(art, "".join(strands), INK, 7)
    for tone, colour in enumerate(GRASS[1:]):
        line(art, "".join(strands[tone::3]), colour, 3.6)


def hood(art):
    """Knitted, around his face."""
    shape = "M0 -122C-74 -122 -96 -76 -92 -6C-90 40 -66 88 -36 108Q0 120 36 108C66 88 90 40 92 -6C96 -76 74 -122 0 -122Z"
    opening = "M0 -66C-36 -68 -60 -44 -60 -6C-60 40 -36 86 0 86S60 40 60 -6C60 -44 36 -68 0 -66Z"
    art.path(shape + opening, art.lin(f"#e86a44 0,{RED} .4,#6a1418 1"), fill_rule="evenodd", **inked(4))
    for ring in 0.8, 0.9:
        art.path(opening, stroke=(CLAY, OCHRE)[ring > 0.85], stroke_width="5", stroke_dasharray="7 6", transform=f"translate(0 {-3 * ring:.1f}) scale({1 + ring * 0.24:.3f} {1 + ring * 0.17:.3f})")


DANCER = person(
    "Dancer",
    Person(
        **mans(HIM), body=tunic, hips=wrapper, hat=hood, leg=leg, shoulder=armlet, cuff=bracelets, prop=gourd, behind=cape,
        shoulders=38, build=1.12,
    ),
    under_arms=[Part("skirt", (-84, -34, 84, 84), skirt, "hips", pivot=(0, -16), lag=2)],
    over_all=[Part("mask", masks.BOX, masks.heart, "head", (0, FACE), lag=1)],
)

def step(poses, side):
    """With that foot in the air."""
    return poses | {f"{side} leg": Pose(y=-15, turn=12 if side == "left" else -12)}


def swing(times, degrees=5):
    """Of the skirt, which comes after the hips."""
    return lambda t: Pose(turn=degrees * math.sin(math.tau * times * t) * math.sin(math.pi * t))


REST = (24, 10), (40, 142)
ON_HEART = 26, -120
IDLE = act(
    90,
    {
        0: stance(*REST),
        14: stance((32, 26), (44, 134), lean=3, nod=-4, x=3, squash=0.02),
        28: stance((28, 16), (40, 146), lean=-3, nod=5, x=-3),
        40: stance((46, 66), (64, 166), lean=-4, nod=6, x=-3, squash=0.02),
        45: stance((46, 66), (64, 142), lean=-4, nod=5, x=-3),
        50: stance((46, 66), (64, 168), lean=-4, nod=6, x=-3),
        55: stance((46, 66), (64, 144), lean=-4, nod=5, x=-3),
        60: stance((44, 60), (62, 166), lean=-3, nod=4, x=-2),
        74: stance((30, 20), (44, 138), lean=2, nod=-3, squash=0.02),
        89: stance(*REST),
    },
    skirt=swing(2, 3),
)
CHEER = act(
    60,
    {
        0: stance(*REST),
        7: stance((50, 80), (50, 130), squash=0.08),
        14: (step(stance((96, 150), (104, 172), lean=-7, nod=8, x=-5, y=-10), "left"), ease_out),
        20: (stance((90, 134), (100, 150), lean=-4, nod=3, squash=0.07), ease_in),
        27: (step(stance((104, 172), (96, 150), lean=7, nod=-8, x=5, y=-10), "right"), ease_out),
        33: (stance((100, 150), (90, 134), lean=4, nod=-3, squash=0.07), ease_in),
        41: (stance((142, 174), (142, 178), nod=-4, y=-24, squash=-0.05, legs=12), ease_out),
        48: (stance((110, 150), (110, 160), squash=0.1), ease_in),
        59: stance(*REST),
    },
    skirt=swing(2.5, 9),
)
SIGH = act(
    60,
    {
        0: stance(*REST),
        6: (stance((74, 152), (80, 164), lean=-4, nod=-7, y=-8, squash=-0.05), ease_out),
        13: stance((70, 144), (74, 156), lean=-4, nod=-6, squash=0.03),
        24: stance(ON_HEART, (18, 12), nod=9, squash=0.02),
        31: stance(ON_HEART, (18, 12), nod=-8, squash=0.02),
        38: stance(ON_HEART, (18, 12), nod=7, squash=0.02),
        47: stance(ON_HEART, (20, 16), lean=3, nod=4, squash=0.03),
        59: stance(*REST),
    },
    skirt=swing(1.5, 4),
)

# What the crate lets out: he wakes, throws up his mask, wears it, and lays a hand on his heart.
HELD = (150, 205), (150, 205)
LIFTED = 9  # frames in which the mask comes from the crate into his hands
HUNG = 0.9, 0, 0, 0.9, 0, -54  # where it was
LEAP = act(
    53,
    {
        0: stance(*HELD, y=-40, squash=-0.1),
        6: (stance(*HELD, y=-84, squash=-0.08, legs=12), ease_out),
        12: (stance(*HELD, squash=0.13), ease_in),
        17: stance((120, 168), (120, 168), y=-6),
        23: stance((84, 156), (88, 166), lean=-6, nod=-9, squash=-0.03),
        29: stance((80, 148), (84, 156), lean=5, nod=8),
        38: stance(ON_HEART, (22, 16), nod=9, squash=0.02),
        45: stance(ON_HEART, (20, 14), nod=-8, squash=0.02),
        52: stance(ON_HEART, (20, 14), nod=4, squash=0.02),
    },
    skirt=swing(2, 8),
    eyes=Keys({0: Pose(high=0.1), 9: Pose(high=0.1), 12: Pose()}),
    ground=Keys({0: Pose(y=-70, wide=0.2, high=0.2), 5: (Pose(y=-20), ease_out), 8: Pose()}),  # small, as he comes out
    mask=Keys({0: Pose(y=-72), 9: Pose(y=-104, turn=30, wide=1.28, high=1.28), 13: Pose(y=-88, turn=-20, wide=1.1, high=1.1), 17: (Pose(y=14), ease_in), 20: Pose()}),
)


def stride(frame):
    """Away to the right, where both feet point."""
    ahead = frame // 5 % 2
    arms = ((40, 100), (70, 160)) if ahead else ((66, 130), (46, 120))
    poses = stance(*arms, lean=8, nod=-3, y=-3)
    far, near = (-26, 22) if ahead else (24, -24)
    return poses | {"left leg": Pose(turn=far, wide=-1, y=-6 * ahead), "right leg": Pose(turn=near, y=-6 * (1 - ahead)), "skirt": Pose(turn=6 if ahead else 1)}


def passing(frame):
    """Between two strides, when he is highest."""
    poses = stride(frame)
    return poses | {"hips": Pose(y=-12), "left leg": Pose(turn=-2, wide=-1, y=-8), "right leg": Pose(turn=2), "skirt": Pose(turn=4)}


RUN = act(21, {0: stride(0), 5: passing(0), 10: stride(5), 15: passing(5), 20: stride(0)})


def masked(name, act, lifted=0):
    """An animation whose layer "mask" is for the program to fill."""
    drawn = DANCER.animation(name, FPS, act)
    number, worn = next((number, layer) for number, layer in enumerate(drawn.layers) if layer.target == "Dancer.mask")
    rising = [
        (frame, tuple(a + (b - a) * smooth(frame / lifted) for a, b in zip(HUNG, worn.frames[lifted][1])), 1)
        for frame in range(lifted)
    ]
    drawn.layers[number] = replace(worn, name="mask", frames=rising + worn.frames[lifted:])
    return drawn


ANIMATIONS = [
    DANCER.living("Dancer", FPS, idle=IDLE, cheer=CHEER, sigh=SIGH),
    masked("GameShamanOpen", LEAP, LIFTED),
    masked("GameShamanRun", RUN),
]
