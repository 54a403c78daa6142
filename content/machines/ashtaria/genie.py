"""The genie of the bazaar. His lamp stands at 0, 0."""

import math

from kit.palette import GOLD, INK, mix
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import SIDES, Act, Keys, Part, Pose, Puppet, blink, ease_in, ease_out, mirrored, wag
from machines.parts.stage import around

SKIN, SAFFRON, PLUM, TEAL = "#ffae3c", "#ffb01a", "#8a1c6a", "#18b0a8"
TURBAN = "#b03ad0"
ARM = 34


def flesh(art, across=False):
    stops = f"{mix(SKIN, '#ffffff', 0.45)} 0,{SKIN} .5,{mix(SKIN, '#a81c3a', 0.5)} 1"
    return art.lin(stops, 1, 0) if across else art.lin(stops)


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


def smoke(art):
    """It leaves the spout, and becomes a waist."""
    shape = "M-4 2C-18 -6 -22 -18 -8 -28C10 -38 40 -36 42 -56C44 -70 34 -76 30 -92H86C92 -70 88 -52 66 -38C46 -26 22 -24 10 -14C4 -8 6 0 -4 2Z"
    art.path(shape, art.lin(f"{SKIN} 0,{mix(SKIN, '#ffe88a', 0.5)} .6,#fffbe0 1"), **inked(2.5))
    for d in "M76 -80C80 -62 72 -50 54 -42", "M44 -84C50 -66 40 -52 26 -44", "M14 -32Q2 -26 0 -16":
        line(art, d, "#fffbe0", 3, opacity=".75")


def chest(art):
    art.path("M-26 6C-32 -12 -44 -34 -42 -52C-30 -62 30 -62 42 -52C44 -34 32 -12 26 6Q0 14 -26 6Z", flesh(art), **inked(2.6))
    art.path("M-8 -36Q0 -30 8 -36M0 -30V-12", stroke=mix(SKIN, "#8a1c2a", 0.6), stroke_width="2.4", fill="none", stroke_linecap="round")
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            art.path("M13 -59C28 -60 40 -56 42 -52C44 -34 34 -14 29 2L17 6C20 -20 20 -40 13 -59Z", shaded(art, PLUM), **inked(2))
            line(art, "M15 -56C21 -38 21 -18 19 3", "#ffd24a", 3)
    art.path("M-31 -4Q0 8 31 -4L32 10Q0 24 -32 10Z", shaded(art, TURBAN), **inked(2.2))
    art.path("M-7 8L-13 34L0 28L11 36L7 8Z", shaded(art, TURBAN), **inked(2))
    art.gem(0, 7, 7.5, "#e8255f")


def upper_arm(art):
    art.path("M-11 -5C-4 -14 12 -12 13 0C16 14 12 28 9 36H-9C-13 26 -14 8 -11 -5Z", flesh(art, True), **inked(2.4))


def forearm(art):
    art.path("M-10 -2Q0 -10 10 -2Q12 12 8 24H-8Q-12 12 -10 -2Z", flesh(art, True), **inked(2.3))
    art.rr(-11, 14, 22, 11, 4, art.lin(GOLD), **inked(2))
    art.gem(0, 19.5, 4, TEAL, 6)
    art.rr(-11, 26, 22, 18, 9, flesh(art), **inked(2.3))
    line(art, "M-4 34v7M2 34v7M7 33v6", INK, 1.6, opacity=".6")
    art.ellipse(-11, 31, 4.4, 6.4, flesh(art), **inked(1.8))


def head(art):
    for side in -1, 1:
        art.path(f"M{side * 25} -12C{side * 34} -22 {side * 42} -18 {side * 37} -4C{side * 35} 4 {side * 27} 4 {side * 25} 0Z", flesh(art), **inked(2.2))
    art.circle(-33, 6, 5, stroke=INK, stroke_width="5")
    art.circle(-33, 6, 5, stroke="#ffd24a", stroke_width="2.6")
    art.path("M-27 -18C-28 -40 28 -40 27 -18C28 6 20 20 0 24C-20 20 -28 6 -27 -18Z", flesh(art), **inked(2.6))
    art.path("M-9 20Q0 12 9 20Q8 36 -3 46Q4 34 -9 20Z", shaded(art, "#3a1450"), **inked(2))
    art.ellipse(0, -2, 6.4, 5.4, mix(SKIN, "#ff5a5a", 0.45), **inked(1.5))
    for side in -1, 1:
        art.glow(side * 18, 3, 9, "#ff3a4a", 0.6, 7)


def mouth(art):
    art.path("M-15 0Q0 5 15 0Q12 15 0 15T-15 0Z", "#7a0c34", **inked(1.9))
    art.path("M-13 1Q0 6 13 1L12 5Q0 9 -12 5Z", "#fff")
    art.ellipse(0, 12, 6, 3, "#ff7a9a")
    art.path("M0 -3C-8 -9 -22 -8 -26 -15C-22 -3 -8 3 0 1C8 3 22 -3 26 -15C22 -8 8 -9 0 -3Z", shaded(art, "#3a1450"), **inked(1.8))


def eyes(art):
    for side in -1, 1:
        art.ellipse(side * 11, 0, 7.4, 8.4, "#fff", **inked(1.7))
        art.circle(side * 11 + 0.8, 1, 4.8, "#18a098")
        art.circle(side * 11 + 0.8, 1, 2.7, INK)
        art.circle(side * 11 - 1.2, -1.8, 1.8, "#fff")
        line(art, f"M{side * 4} -11Q{side * 12} -18 {side * 20} -11", "#3a1450", 4)


def turban(art):
    art.path("M-34 -2C-46 -24 -30 -50 0 -52S46 -24 34 -2Q0 -18 -34 -2Z", shaded(art, TURBAN), **inked(2.6))
    for d in "M-36 -12Q-6 -44 26 -38", "M-30 -30Q4 -34 38 -12", "M-14 -48Q20 -40 38 -22":
        line(art, d, mix(TURBAN, "#2a0640", 0.5), 2.4, opacity=".8")
    art.path("M0 -24C-12 -46 -8 -66 6 -76C4 -60 18 -50 8 -26Z", shaded(art, TEAL), **inked(2.2))
    line(art, "M3 -30Q-2 -50 4 -68", "#b8fff0", 2)
    art.gem(0, -20, 10, "#e8255f")


def parts():
    yield Part("ground", around(70, 12), lambda art: art.glow(0, 0, 68, "#1a0420", 0.8, 11))
    yield Part("smoke", (-28, -100, 96, 8), smoke, "ground", (-52, -36), (0, 0))
    for side, sign in SIDES.items():
        yield Part(f"{side} arm", (-20, -18, 20, 44), mirrored(upper_arm, sign), "chest", (sign * 39, -46))
        yield Part(f"{side} hand", (-22, -14, 22, 50), mirrored(forearm, sign), f"{side} arm", (0, ARM), lag=1)
    yield Part("chest", (-50, -68, 50, 42), chest, "smoke", (58, -96), (0, 10), lag=1)
    yield Part("head", around(46, 54), head, "chest", (0, -76), (0, 18), lag=2)
    yield Part("mouth", around(30, 20), mouth, "head", (0, 7))
    yield Part("eyes", around(24, 22), eyes, "head", (0, -14))
    yield Part("turban", (-48, -82, 48, 4), turban, "head", (0, -18), (0, -6), lag=1)
    yield Part("lamp", (-70, -52, 60, 6), lamp, "ground")


GENIE = Puppet("Genie", list(parts()))


def arms(left, right):
    """Each is (upper arm, forearm), by where they point: 0 down, 90 outwards, 180 up."""
    poses = {}
    for (side, sign), (upper, fore) in zip(SIDES.items(), (left, right)):
        poses[f"{side} arm"] = Pose(turn=-sign * upper)
        poses[f"{side} hand"] = Pose(turn=-sign * (fore - upper))
    return poses


def gestures(stances):
    return {name: Keys({frame: arms(*stance)[name] for frame, stance in stances.items()}) for name in arms((0, 0), (0, 0))}


FOLDED = 28, -62
CLOSED = Pose(high=0.55)
IDLE = Act(
    120,
    {
        **gestures({0: (FOLDED, FOLDED), 40: (FOLDED, FOLDED), 54: (FOLDED, (80, 150)), 66: (FOLDED, (86, 180)), 76: (FOLDED, (80, 150)), 92: (FOLDED, FOLDED), 119: (FOLDED, FOLDED)}),
        "smoke": lambda t: Pose(turn=5 * math.sin(math.tau * t), high=1 + 0.04 * math.sin(math.tau * 2 * t)),
        "chest": lambda t: Pose(turn=-6 * math.sin(math.tau * t), y=2 * math.sin(math.tau * 2 * t)),
        "head": Keys({0: Pose(), 20: Pose(turn=-8), 42: Pose(turn=-6), 60: Pose(turn=9), 80: Pose(turn=9), 100: Pose(), 119: Pose()}),
        "mouth": Keys({0: CLOSED, 50: CLOSED, 58: Pose(), 80: Pose(), 90: CLOSED, 119: CLOSED}),
        "eyes": blink(0.25, 0.06),
    },
)
CHEER = Act(
    50,
    {
        **gestures({0: (FOLDED, FOLDED), 9: ((130, 165), (130, 165)), 17: ((110, 190), (110, 190)), 25: ((135, 165), (135, 165)), 33: ((110, 190), (110, 190)), 40: ((120, 160), (120, 160)), 49: (FOLDED, FOLDED)}),
        "smoke": Keys({0: Pose(), 6: Pose(high=0.84, wide=1.08), 14: (Pose(high=1.24, wide=0.94, turn=-6), ease_out), 22: (Pose(high=0.94), ease_in), 30: (Pose(high=1.2, wide=0.95, turn=6), ease_out), 39: Pose(high=0.96), 49: Pose()}),
        "head": wag(8, 2),
        "lamp": wag(4, 5),
        "turban": Keys({0: Pose(), 15: Pose(y=-9), 22: Pose(), 31: Pose(y=-7), 39: Pose(), 49: Pose()}),
    },
)
SIGH = Act(
    46,
    {
        **gestures({0: (FOLDED, FOLDED), 12: ((20, 165), (20, 165)), 32: ((20, 165), (20, 165)), 45: (FOLDED, FOLDED)}),
        "smoke": Keys({0: Pose(), 12: Pose(high=0.84, turn=4), 32: Pose(high=0.84, turn=4), 45: Pose()}),
        "head": Keys({0: Pose(), 12: Pose(turn=10, y=4), 32: Pose(turn=10, y=4), 45: Pose()}),
        "mouth": Pose(high=0.4),
        "eyes": Keys({0: Pose(), 10: Pose(high=1.2, wide=1.1), 32: Pose(high=1.2, wide=1.1), 45: Pose()}),
    },
)
REST = Act(1, {**arms(FOLDED, FOLDED), "mouth": CLOSED})


def portrait(art, act=IDLE, frame=24):
    """Around his middle, about 260 high."""
    with art.at(0, 128):
        GENIE.draw(art, act, frame)
