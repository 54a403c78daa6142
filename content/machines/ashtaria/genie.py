"""The genie of the bazaar. His lamp stands at 0, 0."""

import math
from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK, mix
from machines.parts.faces import braid, brows, cheeks, deep, ears, frown, grin, warm
from machines.parts.figure import act, flesh, sadly, stance, thumbs_up
from machines.parts.men import Man, eyes
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.people import Person, person
from machines.parts.puppet import SIDES, Part, Pose, Puppet, ease_in, ease_out

SKIN, SAFFRON, PLUM, TEAL = "#ffae3c", "#ffb01a", "#8a1c6a", "#18b0a8"
TURBAN, BEARD = "#a83ad8", "#4a1c60"


def lamp(art):
    """Of gold; its spout points to the left."""
    art.path("M22 -22C40 -38 56 -26 50 -12C46 -2 34 -4 26 -8", stroke=INK, stroke_width="9", fill="none", stroke_linecap="round")
    art.path("M22 -22C40 -38 56 -26 50 -12C46 -2 34 -4 26 -8", stroke="#ffc83a", stroke_width="5", fill="none", stroke_linecap="round")
    art.path("M-20 2H20L14 -7H-14Z", art.lin(GOLD), **inked(2.2))
    art.path("M-66 -32C-58 -38 -50 -36 -44 -28C-34 -34 28 -36 36 -22C36 -10 18 -3 0 -3S-32 -8 -40 -16C-50 -18 -60 -24 -66 -32Z", art.lin(GOLD), **inked(2.6))
    art.path("M-20 -31Q0 -48 20 -31Z", art.lin(GOLD), **inked(2.2))
    ball(art, 0, -43, 4.6, "#ff5a8a", 1.6)
    for x in -18, 0, 18:
        art.gem(x, -18, 5, (TEAL, "#e8255f")[x == 0], 6)
    art.path("M-40 -24Q-20 -31 0 -31", stroke="#fff", stroke_width="3", opacity=".7", stroke_linecap="round", fill="none")


def head(art, is_sad=False):
    ears(art, SKIN, 70)
    for side in -1, 1:
        art.circle(side * 80, 32, 9, stroke=INK, stroke_width="9")
        art.circle(side * 80, 32, 9, stroke="#ffd24a", stroke_width="4.6")
    art.path("M0 -92C-50 -92 -73 -56 -72 -10C-72 30 -58 56 -34 74Q-14 86 0 86T34 74C58 56 72 30 72 -10C73 -56 50 -92 0 -92Z", flesh(art, SKIN), **inked(4))
    art.mirrored("M-68 18C-60 50 -36 74 -12 82C-36 64 -54 42 -68 18Z", deep(SKIN), opacity=".28")
    cheeks(art, 46, 22, 26)
    brows(art, "M-22 -24C-10 -42 16 -44 38 -22C20 -32 -4 -32 -20 -15Z", shaded(art, BEARD), 31, -8, is_sad, **inked(2.6))
    if is_sad:
        frown(art, 61, 17, SKIN)
    else:
        grin(art, "M-30 45C-14 50 14 50 30 45C26 74 -26 74 -30 45Z", 54)
    art.path("M-20 76Q0 66 20 76C18 96 14 108 -6 124C-2 112 -16 100 -20 76Z", shaded(art, BEARD), **inked(3.4))
    line(art, "M-8 80Q-4 96 2 108M8 80Q8 92 6 100", mix(BEARD, "#ffffff", 0.4), 2.4, opacity=".7")
    art.mirrored("M0 36C-16 30 -30 36 -44 38C-60 40 -68 30 -66 20C-78 34 -70 54 -48 54C-28 54 -14 50 0 45Z", shaded(art, BEARD), **inked(3.2))
    art.path("M-7 -8C-8 8 -17 12 -17 21C-16 30 -8 29 0 33C8 29 16 30 17 21C17 12 8 8 7 -8Z", warm(art, SKIN))
    line(art, "M-9 4C-11 12 -17 13 -17 21C-16 30 -8 29 0 33C8 29 16 30 17 21C17 13 11 12 9 4", "#7a2c30", 3)


def turban(art):
    roll = "M-74 -40C-104 -66 -96 -116 -58 -138C-24 -156 24 -156 58 -138C96 -116 104 -66 74 -40Q0 -74 -74 -40Z"
    art.path(roll, art.lin(f"{mix(TURBAN, '#ffffff', 0.5)} 0,{TURBAN} .45,#4a0c78 1"))
    with art.clip(f'<path d="{roll}"/>'):
        for fold in "M-88 -50C-48 -102 16 -128 86 -102", "M-96 -78C-58 -122 6 -144 70 -130", "M-86 -112C-50 -138 -10 -150 28 -151", "M86 -50C68 -80 38 -96 6 -104", "M95 -74C82 -94 62 -106 38 -114":
            line(art, fold, "#5a1090", 3.4, opacity=".7")
        line(art, "M-74 -100C-46 -128 -14 -138 18 -140M-66 -66C-30 -100 14 -114 56 -106", "#f0c8ff", 4, opacity=".6")
    art.path(roll, **inked(4))
    with art.at(0, -76):
        art.path("M-2 -14C-18 -40 -14 -68 4 -90C6 -70 26 -50 10 -14Z", shaded(art, TEAL), **inked(3.2))
        line(art, "M2 -22Q-4 -50 3 -76", "#b8fff0", 3)
        art.circle(0, 0, 19, art.lin(GOLD), **inked(3))
        art.gem(0, 0, 13, "#e8255f")


def chest(art):
    """Broad, under a short waistcoat; his sash ends it."""
    art.path("M-13 -122V-100H13V-122Z", flesh(art, SKIN), **inked(2))
    shape = "M-15 -103C-32 -101 -42 -94 -43 -80C-44 -60 -32 -46 -27 -30H27C32 -46 44 -60 43 -80C42 -94 32 -101 15 -103Q0 -98 -15 -103Z"
    art.path(shape, flesh(art, SKIN), **inked(2.5))
    line(art, "M0 -78V-40M-15 -72Q-6 -62 0 -69Q6 -62 15 -72M-8 -52Q0 -49 8 -52", deep(SKIN), 1.8, opacity=".65")
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            art.path("M13 -104C32 -102 42 -95 43 -80C44 -60 32 -46 28 -28L17 -25C24 -52 22 -82 13 -104Z", art.lin("#e070c0 0,#9a1c78 .4,#4a0a48 1"), **inked(2.2))
            braid(art, "M14 -103C23 -80 25 -52 18 -26", SAFFRON, 2.8)
    line(art, "M-13 -101Q0 -84 13 -101", INK, 4.4)
    line(art, "M-13 -101Q0 -84 13 -101", "#ffd24a", 2.4)
    art.gem(0, -88, 5.4, TEAL)
    art.path("M-5 -26L-12 4L-2 -2L6 7L9 -26Z", shaded(art, TURBAN), **inked(2))
    art.path("M-29 -37Q0 -27 29 -37L28 -21Q0 -10 -28 -21Z", shaded(art, TURBAN), **inked(2.3))
    line(art, "M-26 -30Q0 -20 26 -30", "#5a1090", 1.7, opacity=".8")
    art.circle(0, -24, 8.4, art.lin(GOLD), **inked(1.8))
    art.gem(0, -24, 5.6, "#e8255f")


def wisp(art, bends, widths):
    """Smoke along a line of curves, from his waist to its tip."""
    steps, left, right, middle = 24, [], [], []
    for number in range(len(bends) // 3):
        curve = bends[3 * number : 3 * number + 4]
        for step in range(steps + 1):
            t = step / steps
            parts = (1 - t) ** 3, 3 * t * (1 - t) ** 2, 3 * t * t * (1 - t), t**3
            slopes = -((1 - t) ** 2), (1 - t) * (1 - 3 * t), t * (2 - 3 * t), t * t
            x, y = (sum(part * point[axis] for part, point in zip(parts, curve)) for axis in (0, 1))
            dx, dy = (sum(slope * point[axis] for slope, point in zip(slopes, curve)) for axis in (0, 1))
            half = (widths[number] + (widths[number + 1] - widths[number]) * t) / 2 / math.hypot(dx, dy)
            left.append((x - dy * half, y + dx * half))
            right.append((x + dy * half, y - dx * half))
            middle.append((x - dy * half * 0.4, y + dx * half * 0.4))
    path = lambda points: "M" + "L".join(f"{x:.1f} {y:.1f}" for x, y in points)
    art.path(path(left + right[::-1]) + "Z", art.lin(f"{SKIN} 0,{mix(SKIN, '#fff0a0', 0.6)} .45,#fff6d8 .75,#f0c8ff 1"), **inked(2.5))
    line(art, path(middle[5:-14]), "#fffbe0", 3, opacity=".8")


def tail(art):
    """Out of the spout."""
    wisp(art, ((0, -36), (3, -12), (20, 4), (6, 19), (-10, 35), (-44, 26), (-62, 53)), (48, 25, 5))


def curl(art):
    """For where there is no lamp."""
    wisp(art, ((0, -36), (-3, -14), (-16, 14), (10, 16), (34, 18), (48, -2), (36, -13), (26, -21), (14, -8), (26, -2)), (48, 19, 11, 3))


def bracelet(art):
    art.path("M-9 28Q0 32 9 28L8 42Q0 46 -8 42Z", art.lin(GOLD), **inked(1.9))
    art.gem(0, 37, 3.8, TEAL)


LEGS = "left leg", "right leg"


def spirit(smoke, tip, *more):
    """He has no legs to stand on, and sways about the tip of his smoke."""
    looks = Person(
        skin=SKIN, head=head, sad_head=partial(head, is_sad=True), eyes=lambda art: eyes(art, Man(SKIN, BEARD, "#18a098")), hat=turban, body=chest, hips=smoke, cuff=bracelet,
        shoulders=40, build=1.3,
    )
    parts = person("Genie", looks).parts
    parts["hips"] = replace(parts["hips"], pivot=tip)
    return Puppet("Genie", [*(part for part in parts.values() if part.name not in LEGS), *more])


GENIE = spirit(tail, (-62, 53), Part("lamp", (-70, -52, 60, 6), lamp, "ground"))
IN_A_CELL = spirit(curl, (0, 16))

FOLDED = (32, -106), (30, -92)  # his arms, before his chest
ASTONISHED = (40, -210), (40, -210)


def floating(length, stances, sway=4):
    """He sways over his lamp."""
    played = thumbs_up(act(length, stances), *SIDES)

    def afloat(t):
        breath = Pose(turn=sway * math.sin(math.tau * t), high=1 + 0.02 * math.sin(2 * math.tau * t))
        return played.pose("hips", t * (length - 1)) + breath

    tracks = {name: track for name, track in played.tracks.items() if name not in LEGS}
    return replace(played, tracks=tracks | {"hips": afloat})


IDLE = floating(
    120,
    {
        0: stance(*FOLDED),
        24: stance(*FOLDED, lean=-3, nod=-5),
        42: stance(*FOLDED, lean=-2, nod=-4),
        56: stance(FOLDED[0], (60, -210), lean=3, nod=6),
        64: stance(FOLDED[0], (70, -176), lean=3, nod=8),
        72: stance(FOLDED[0], (60, -210), lean=3, nod=8),
        80: stance(FOLDED[0], (70, -176), lean=3, nod=6),
        102: stance(*FOLDED, lean=1),
        119: stance(*FOLDED),
    },
)
CHEER = floating(
    50,
    {
        0: stance(*FOLDED),
        6: stance((36, -104), (36, -104), squash=0.1),
        15: (stance((120, -195), (120, -195), nod=-6, squash=-0.08), ease_out),
        23: (stance((104, -174), (104, -174), nod=5, squash=0.03), ease_in),
        31: (stance((124, -195), (124, -195), nod=-6, squash=-0.07), ease_out),
        39: (stance((100, -180), (100, -180), squash=0.04), ease_in),
        49: stance(*FOLDED),
    },
)
SIGH = sadly(floating(
    46,
    {
        0: stance(*FOLDED),
        12: stance(*ASTONISHED, lean=2, nod=10, squash=0.08),
        32: stance(*ASTONISHED, lean=3, nod=13, squash=0.1),
        45: stance(*FOLDED),
    },
    1,
))  # fmt: skip
OPEN = (100, -178), (100, -178)
GRANTING = floating(
    49,
    {
        0: stance(*OPEN),
        10: stance(*FOLDED, nod=4),
        15: stance(*FOLDED, nod=6, squash=0.04),
        24: (stance((116, -190), (116, -190), nod=-5), ease_out),
        33: stance((96, -172), (96, -172), nod=4),
        40: stance((108, -186), (108, -186), nod=-3),
        48: stance(*OPEN),
    },
    1.5,
)


def large_headed(t):
    """To be known from afar."""
    return GRANTING.pose("head", t * (GRANTING.length - 1)) + Pose(wide=1.36, high=1.36)


WISH = replace(GRANTING, tracks=GRANTING.tracks | {"head": large_headed})
