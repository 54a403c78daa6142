"""The skeleton of the ruins, on the skeleton of all figures: his feet at 0, 0."""

import math

from kit.palette import INK, mix
from machines.parts.figure import ARM, HIPS, NECK, act, stance
from machines.parts.moves import hump
from machines.parts.paint import inked, line, shaded
from machines.parts.puppet import SIDES, Act, Keys, Part, Pose, Puppet, ease_in, ease_out, mirrored
from machines.parts.stage import around

BONE, ACID, SLATE = "#f2eed2", "#a4f02a", "#5a6c7a"
BONES = "#ffffff 0,#f2eed2 .5,#a8a07a 1"


def ivory(art):
    return art.lin(BONES)


def bone(art, x, y, to_x, to_y, width=8.0):
    """With a knob of two at each end."""
    angle = math.atan2(to_y - y, to_x - x)
    aside = width * 0.5 * math.sin(angle), -width * 0.5 * math.cos(angle)
    ends = [(end_x + side * aside[0], end_y + side * aside[1]) for end_x, end_y in ((x, y), (to_x, to_y)) for side in (-1, 1)]
    line(art, f"M{x:.1f} {y:.1f}L{to_x:.1f} {to_y:.1f}", INK, width + 4)
    for u, v in ends:
        art.circle(u, v, width * 0.62 + 2, INK)
    for u, v in ends:
        art.circle(u, v, width * 0.62, BONE)
    line(art, f"M{x:.1f} {y:.1f}L{to_x:.1f} {to_y:.1f}", BONE, width)
    line(art, f"M{x - width * 0.16:.1f} {y:.1f}L{to_x - width * 0.16:.1f} {to_y:.1f}", "#ffffff", width * 0.3, opacity=".9")


def leg(art):
    bone(art, 0, 2, 2, 38, 9)
    bone(art, 3, 46, 0, 78, 8)
    art.path("M-12 90C-14 78 -2 74 8 78C24 80 38 82 38 90Z", ivory(art), **inked())
    line(art, "M14 84v5M22 84v5M30 85v4", "#8a8260", 1.6)


def pelvis(art):
    line(art, "M0 -18V0", INK, 14)
    line(art, "M0 -18V0", BONE, 9)
    art.path("M-38 -10C-30 -22 -10 -14 0 -6C10 -14 30 -22 38 -10C38 8 22 18 12 14Q0 4 -12 14C-22 18 -38 8 -38 -10Z", ivory(art), **inked())
    for side in -1, 1:
        art.ellipse(side * 18, 0, 6.5, 5, "#6a6248", transform=f"rotate({side * 24} {side * 18} 0)")


def ribs(art):
    for colour, width in (INK, 13), (BONE, 8.5):
        line(art, "M0 -104V8", colour, width)
    for y in range(-10, -30, -9):
        line(art, f"M-6 {y}h12", "#8a8260", 2)
    for number, half in enumerate((34, 38, 37, 31)):
        y = -90 + 16 * number
        rib = f"M0 {y}C{-half * 0.7:.0f} {y - 9} {-half} {y} {-half + 4} {y + 13}M0 {y}C{half * 0.7:.0f} {y - 9} {half} {y} {half - 4} {y + 13}"
        line(art, rib, INK, 12)
        line(art, rib, BONE, 7.5)
        line(art, rib, "#ffffff", 2, opacity=".8")
    art.path("M-7 -98H7L5 -36Q0 -30 -5 -36Z", ivory(art), **inked(1.6))
    for colour, width in (INK, 12), (BONE, 7.5):
        line(art, "M-36 -98Q0 -106 36 -98", colour, width)


def skull(art):
    shape = "M-34 -32C-40 -88 40 -88 34 -32C34 -20 28 -16 24 -12L22 0Q0 6 -22 0L-24 -12C-28 -16 -34 -20 -34 -32Z"
    art.path(shape, art.rad("#ffffff 0,#f2eed2 .6,#b0a880 1", 0.42, 0.3, 0.75), **inked(2.4))
    line(art, "M12 -72L6 -60L14 -54L9 -46", "#8a8260", 2.2)
    for side in -1, 1:
        art.ellipse(side * 13.5, -33, 11.5, 12.5, "#1c2a20", **inked(1.6))
        art.glow(side * 13.5, -33, 12, ACID, 0.75)
        art.path(f"M{side * 2} -14L{side * 6} -20Q{side * 4} -26 0 -26", "#2a2a20")
    line(art, "M-14 -8v8M-7 -7v9M0 -6v9M7 -7v9M14 -8v8", "#6a6248", 2)


def jaw(art):
    art.path("M-21 -3Q0 3 21 -3L17 12Q0 20 -17 12Z", ivory(art), **inked(2.2))
    line(art, "M-10 0v7M-3 1v8M4 1v8M11 0v7", "#6a6248", 2)


def sparks(art):
    """Where his eyes were."""
    for side in -1, 1:
        art.circle(side * 13.5, 3, 6, art.rad(f"#ffffff 0,#e8ff9a .4,{ACID} 1"))


def brim(art):
    """A hat that has seen better centuries."""
    art.path("M-24 -72L-20 -112Q0 -120 21 -110L26 -72Q0 -62 -24 -72Z", shaded(art, "#3a3456"), **inked(2.2))
    art.path("M-24 -84Q0 -74 25 -84L26 -73Q0 -62 -25 -73Z", shaded(art, "#7ac020"), **inked(1.6))
    art.path("M-48 -68Q0 -92 48 -68Q40 -56 20 -60Q0 -64 -20 -59Q-42 -54 -48 -68Z", shaded(art, "#3a3456"), **inked(2.2))
    art.path("M4 -100l9 3 -2 9 -9 -2Z", shaded(art, "#8a5aa8"), **inked(1.4))


def upper_arm(art):
    bone(art, 0, 0, 0, 44, 7.5)


def forearm(art):
    bone(art, -3, 4, -2, 36, 5)
    bone(art, 4, 4, 4, 36, 5)
    for x, reach in (-9, 60), (-3, 65), (4, 65), (10, 59):
        line(art, f"M{x * 0.5:.0f} 42L{x} {reach}", INK, 8)
        line(art, f"M{x * 0.5:.0f} 42L{x} {reach}", BONE, 4.6)
    art.ellipse(0, 43, 8, 6.5, BONE, **inked(1.8))


def frame():
    limb = -36, -30, 36, 80
    yield Part("ground", around(84, 20), lambda art: art.glow(0, 0, 84, INK, 0.75, 17))
    for side, sign in SIDES.items():
        yield Part(f"{side} leg", (-80, -20, 80, 100), mirrored(leg, sign), "hips", (sign * 20, 0))
    yield Part("hips", around(70, 55), pelvis, "ground", (0, -HIPS), (0, HIPS))
    yield Part("body", (-95, -150, 95, 40), ribs, "hips")
    yield Part("head", (-78, -95, 78, 30), skull, "body", (0, -NECK), lag=2)
    yield Part("eyes", around(30, 16), sparks, "head", (0, -36))
    yield Part("hat", (-65, -135, 65, 15), brim, "head", pivot=(0, -30), lag=2)
    yield Part("jaw", (-26, -8, 26, 24), jaw, "head", lag=1)
    for side, sign in SIDES.items():
        yield Part(f"{side} arm", limb, mirrored(upper_arm, sign), "body", (sign * 36, -86))
        yield Part(f"{side} hand", limb, mirrored(forearm, sign), f"{side} arm", (0, ARM))


BONES_MAN = Puppet("Bones", frame())

HANGING, BECKONING = (16, 10), (96, 160)


def rattle(depth=6, times=6):
    """His jaw."""
    return lambda t: Pose(y=depth * max(0.0, math.sin(math.tau * times * t)))


IDLE = act(
    96,
    {
        0: stance(HANGING, HANGING),
        14: stance((22, 26), (14, 6), lean=4, nod=8, x=4),
        30: stance((14, 4), (24, 30), lean=-4, nod=-9, x=-4),
        44: stance(BECKONING, HANGING, lean=-3, nod=-8),
        52: stance((100, 205), (20, 16), lean=-2, nod=6),
        60: stance(BECKONING, HANGING, lean=-3, nod=-8),
        68: stance((100, 205), (20, 16), lean=-2, nod=6),
        95: stance(HANGING, HANGING),
    },
    jaw=rattle(5, 8),
)
CHEER = act(
    50,
    {
        0: stance(HANGING, HANGING),
        6: stance((30, 60), (30, 60), squash=0.12),
        14: (stance((150, 120), (100, 190), nod=-10, y=-38, squash=-0.06, legs=30), ease_out),
        21: (stance((130, 195), (130, 195), squash=0.1), ease_in),
        29: (stance((100, 190), (150, 120), nod=10, y=-32, squash=-0.06, legs=26), ease_out),
        36: (stance((120, 190), (120, 190), squash=0.1), ease_in),
        49: stance(HANGING, HANGING),
    },
    jaw=rattle(10, 7),
)
SIGH = act(
    48,
    {
        0: stance(HANGING, HANGING),
        10: stance((50, 150), (50, 150), lean=-4, nod=-12),
        20: stance((4, 0), (4, 0), lean=10, nod=34, squash=0.06),
        36: stance((4, 0), (4, 0), lean=9, nod=26, squash=0.06),
        47: stance(HANGING, HANGING),
    },
    jaw=Keys({0: Pose(), 18: Pose(y=11), 38: Pose(y=11), 47: Pose()}),
)
REST = Act(1, {name: keys.at(0) for name, keys in IDLE.tracks.items() if isinstance(keys, Keys)})

# What those do who hide in the ruins. They stand in a hole: `sunk` is below the edge.
SUNK = Pose(y=230)
ALERT = (60, 172), (60, 172)


def rising(length, stances, turn=0):
    return act(
        length,
        stances,
        ground=Keys({0: SUNK, 3: Pose(y=120, turn=turn), 6: (Pose(y=-26, turn=-turn * 0.4), ease_out), length - 1: Pose()}),
        jaw=rattle(8, 3),
    )


RISING = {
    1: rising(10, {0: stance((20, 20), (20, 20)), 6: stance((140, 170), (140, 170), nod=-8), 9: stance(HANGING, HANGING)}),
    2: rising(11, {0: stance(*ALERT), 6: stance((40, 170), (120, 190), lean=8, nod=14), 10: stance(HANGING, HANGING)}, turn=16),
}
HIDING = {
    0: act(8, {0: stance(HANGING, HANGING), 3: stance((130, 170), (130, 170)), 7: stance((150, 178), (150, 178))}, ground=Keys({0: Pose(), 2: Pose(y=-14), 7: (SUNK, ease_in)})),
    1: act(9, {0: stance(HANGING, HANGING), 4: stance((60, 160), (60, 160), lean=-8, nod=-16), 8: stance((60, 160), (60, 160), nod=20)}, ground=Keys({0: Pose(), 3: Pose(turn=-12, y=10), 8: (Pose(y=230, turn=14), ease_in)})),
}
WAITING = act(
    30,
    {
        0: stance(HANGING, HANGING),
        7: stance((30, 50), (14, 4), lean=5, nod=10, x=5),
        15: stance((16, 10), (18, 14), nod=-3),
        22: stance((14, 4), (30, 50), lean=-5, nod=-10, x=-5),
        29: stance(HANGING, HANGING),
    },
    jaw=rattle(6, 4),
)
DODGING = act(
    12,
    {
        0: stance(HANGING, HANGING),
        3: stance((80, 100), (40, 60), lean=-26, nod=-16, x=-22),
        8: stance((80, 100), (40, 60), lean=-28, nod=-10, x=-24),
        11: stance((40, 60), (40, 60)),
    },
)
LAUGHING = act(
    20,
    {
        0: stance((40, 60), (40, 60)),
        3: stance((44, -34), (96, 110), lean=-6, nod=-14, y=-8),
        6: stance((44, -34), (96, 96), lean=2, nod=8),
        9: stance((44, -34), (96, 110), lean=-6, nod=-14, y=-8),
        12: stance((44, -34), (96, 96), lean=2, nod=8),
        15: stance((44, -34), (96, 110), lean=-6, nod=-14, y=-8),
        19: stance(HANGING, HANGING),
    },
    jaw=rattle(13, 6),
)


def flying(x, y, turn):
    """A bone that leaves the others."""
    return lambda t: Pose(x=x * t, y=y * hump(t, 0, 0.9) + 190 * t * t, turn=turn * t, alpha=min(1, 3.4 * (1 - t)))


FALLING_APART = Act(
    13,
    {
        "hips": lambda t: Pose(y=30 * t, alpha=min(1, 3 * (1 - t))),
        "body": flying(-8, -20, -50),
        "head": flying(30, -120, 300),
        "hat": flying(-40, -70, -200),
        "jaw": flying(-26, -20, 160),
        "left arm": flying(-70, -70, -260),
        "right arm": flying(70, -60, 240),
        "left hand": flying(-20, -40, 200),
        "right hand": flying(20, -40, -200),
        "ground": Pose(),
    },
)


def bust(art, act=REST, frame=0, size=1.0, puppet=BONES_MAN):
    """His upper half: 0, 0 is his waist."""
    with art.at(0, 88 * size, size):
        puppet.draw(art, act, frame)


def little_skull(art, x, y, r):
    with art.at(x, y, r / 36):
        with art.at(0, 34):
            jaw(art)
            skull(art)
            with art.at(0, -36):
                sparks(art)


def bat(art, x, y, size, colour=mix(SLATE, INK, 0.6)):
    with art.at(x, y, size):
        art.path("M0 4Q-6 -8 -12 -4Q-26 -18 -44 -10Q-34 -4 -34 6Q-24 0 -18 8Q-8 4 0 12Q8 4 18 8Q24 0 34 6Q34 -4 44 -10Q26 -18 12 -4Q6 -8 0 4Z", colour)
