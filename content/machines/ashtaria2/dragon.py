"""The dragon of the hoard. He sits on his gold and faces the player, his feet at 0, 0."""

import math

from kit.palette import INK
from machines.parts.paint import inked, line, shaded
from machines.parts.puppet import HIDDEN, SIDES, Act, Keys, Part, Pose, Puppet, blink, ease_in, ease_out, mirrored, wag
from machines.parts.stage import around

EMBER, BELLY, HORN, WING = "#e8341c", "#ffc45a", "#fff0c8", "#a81230"


def wing(art):
    """The right one, from its shoulder."""
    skin = "M-4 8C10 -40 34 -84 86 -112C98 -82 112 -62 134 -44Q106 -44 98 -20Q76 -24 64 4Q44 -6 30 22Q14 10 -4 26Z"
    art.path(skin, art.lin(f"#ff7a4a 0,{WING} .55,#5a0a24 1"), **inked(2.8))
    for tip in "134 -44", "98 -20", "64 4", "30 22":
        x, y = map(int, tip.split())
        line(art, f"M2 6Q{x * 0.5 + 6:.0f} {y * 0.5 - 44:.0f} {x - 3} {y - 2}", "#6a0c24", 3, opacity=".75")
    for colour, width in (INK, 13), (EMBER, 8), ("#ff9a6a", 2.6):
        line(art, "M0 8C14 -38 38 -82 86 -110", colour, width)
    art.path("M80 -106Q84 -126 98 -132Q96 -114 92 -104Z", shaded(art, HORN), **inked(1.8))


def tail(art):
    for colour, width in (INK, 27), (EMBER, 21), ("#ff8a5a", 6):
        line(art, "M0 0C40 14 84 8 88 -26C90 -46 76 -56 66 -50", colour, width)
    art.path("M74 -46C54 -40 44 -58 48 -74Q58 -66 66 -70Q66 -82 76 -88C90 -76 90 -54 74 -46Z", shaded(art, "#ffb03a"), **inked(2.6))


def body(art):
    shape = "M0 -138C-46 -138 -62 -84 -66 -48C-70 -8 -40 4 0 4S70 -8 66 -48C62 -84 46 -138 0 -138Z"
    art.path(shape, shaded(art, EMBER), **inked(3))
    for x, y in (-52, -62), (-56, -40), (-46, -84), (52, -62), (56, -40), (46, -84), (-54, -22), (54, -22):
        line(art, f"M{x - 6} {y}q6 8 12 0", "#8a0c1c", 2.6, opacity=".8")
    art.path("M0 -122C-28 -122 -40 -80 -42 -48C-44 -14 -26 0 0 0S44 -14 42 -48C40 -80 28 -122 0 -122Z", art.lin(f"#fff0b8 0,{BELLY} .5,#d87a1c 1"), **inked(2))
    for number, half in enumerate((28, 36, 40, 41, 34)):
        y = -100 + 21 * number
        line(art, f"M{-half} {y}Q0 {y + 13} {half} {y}", "#b8601c", 3)


def foot(art):
    art.path("M-30 4C-36 -26 -16 -38 2 -36C24 -34 34 -16 30 4Z", shaded(art, EMBER), **inked(2.8))
    for x in -20, 0, 20:
        art.path(f"M{x - 9} 5Q{x - 8} -11 {x} -13Q{x + 8} -11 {x + 9} 5Q{x} 12 {x - 9} 5Z", shaded(art, HORN), **inked(2))


def arm(art):
    """The right one, hanging from its shoulder."""
    for colour, width in (INK, 27), (EMBER, 21), ("#ff8a5a", 5):
        line(art, "M0 0C14 12 14 28 0 42", colour, width)
    for x in -12, -1, 10:
        art.path(f"M{x - 5} 44L{x - 2} 62L{x + 6} 46Z", shaded(art, HORN), **inked(1.8))


def horns(art):
    for side in -1, 1:
        horn = f"M{side * 22} -46C{side * 30} -78 {side * 52} -88 {side * 62} -112C{side * 80} -84 {side * 66} -50 {side * 44} -34Z"
        art.path(horn, art.lin(f"#ffffff 0,{HORN} .4,#c88a3a 1"), **inked(2.6))
        for t in 0.3, 0.55, 0.78:
            x, y = side * (32 + 26 * t), -42 - 54 * t
            line(art, f"M{x - side * 8:.0f} {y + 2:.0f}Q{x + side * 4:.0f} {y + 6:.0f} {x + side * 16:.0f} {y + 10:.0f}", "#a8661c", 2.2)
        fin = f"M{side * 46} -26L{side * 84} -44Q{side * 74} -30 {side * 80} -18Q{side * 66} -14 {side * 66} -2Q{side * 54} -2 {side * 46} 6Z"
        art.path(fin, art.lin(f"#ff8a4a 0,{WING} 1"), **inked(2.4))


def jaw(art):
    """Seen when it drops."""
    art.path("M-36 -8C-38 20 -22 34 0 34S38 20 36 -8Z", shaded(art, EMBER), **inked(2.8))
    art.path("M-29 -8C-30 12 -18 24 0 24S30 12 29 -8Z", "#6a0614", **inked(1.6))
    art.ellipse(0, 16, 15, 8, "#ff6a6a")
    for x in -24, -14, 14, 24:
        art.path(f"M{x - 4} {14 - abs(x) * 0.22:.0f}L{x} {1 - abs(x) * 0.1:.0f}L{x + 4} {14 - abs(x) * 0.22:.0f}Z", "#fffbe8", **inked(1))


def head(art):
    for number, (x, y, tall) in enumerate(((0, -58, 26), (-17, -54, 18), (17, -54, 18))):
        art.path(f"M{x - 9} {y + 8}L{x + (x > 0) * 5 - (x < 0) * 5} {y - tall}L{x + 9} {y + 8}Z", shaded(art, "#ffb03a"), **inked(2.2))
    skull = "M-50 -24C-56 -72 56 -72 50 -24C50 -8 46 4 42 10C42 28 22 32 0 32S-42 28 -42 10C-46 4 -50 -8 -50 -24Z"
    art.path(skull, shaded(art, EMBER), **inked(3))
    art.ellipse(-14, -50, 18, 7, "#fff", opacity=".4")
    art.path("M-38 10C-40 -8 -20 -12 0 -12S40 -8 38 10C38 26 20 29 0 29S-38 26 -38 10Z", art.lin("#ff9a6a 0,#f0502a .5,#b81c1c 1"), **inked(2))
    for side in -1, 1:
        art.ellipse(side * 14, 2, 6.5, 4.6, "#4a0614", transform=f"rotate({side * -24} {side * 14} 2)")
        art.path(f"M{side * 22} 24L{side * 27} 40L{side * 33} 22Z", "#fffbe8", **inked(1.6))
    for x, y in (-40, -14), (40, -14), (-34, -40), (34, -40):
        line(art, f"M{x - 5} {y}q5 6 10 0", "#8a0c1c", 2.2, opacity=".7")


def eyes(art):
    for side in -1, 1:
        art.ellipse(side * 23, 0, 12.5, 13, art.rad("#ffffff 0,#ffe95a .5,#ff9a1a 1"), **inked(2.4))
        art.ellipse(side * 22, 1, 3.8, 10, INK)
        art.circle(side * 22 - 3, -5, 3, "#fff")


def lids(art):
    """Asleep."""
    for side in -1, 1:
        art.ellipse(side * 23, 0, 13.5, 14, shaded(art, "#f0502a"), **inked(2.4))
        line(art, f"M{side * 23 - 12} 4Q{side * 23} 13 {side * 23 + 12} 4", INK, 3.4)


def brows(art):
    for side in -1, 1:
        art.path(f"M{side * 5} 7Q{side * 18} -8 {side * 40} -10Q{side * 28} 2 {side * 9} 13Z", shaded(art, "#8a1020"), **inked(2))


def fire(art):
    """Out of his mouth, towards the player."""
    art.glow(0, 24, 76, "#ff9a1a", 0.95)
    for r, colour in (58, "#ff4a14"), (44, "#ff8a1a"), (30, "#ffd03a"), (17, "#fffbe0"):
        points = []
        for step in range(18):
            far, angle = r * (1 if step % 2 else 0.68), math.tau * step / 18
            points.append(f"{far * math.sin(angle):.1f} {24 + far * math.cos(angle):.1f}")
        art.path(f"M{'L'.join(points)}Z", colour, **(inked(2.4) if r == 58 else {}))


def parts():
    yield Part("ground", around(120, 18), lambda art: art.glow(0, 0, 118, INK, 0.7, 15))
    yield Part("tail", (-16, -94, 108, 30), tail, "ground", (44, -18))
    for side, sign in SIDES.items():
        box = (-12, -136, 140, 32) if sign > 0 else (-140, -136, 12, 32)
        yield Part(f"{side} wing", box, mirrored(wing, sign), "body", (sign * 36, -104))
    yield Part("body", (-76, -144, 76, 10), body, "ground")
    for side, sign in SIDES.items():
        yield Part(f"{side} foot", (-38, -44, 38, 14), foot, "ground", (sign * 42, 2))
    yield Part("horns", (-92, -120, 92, 12), horns, "head")
    yield Part("jaw", (-44, -14, 44, 40), jaw, "head", (0, 14))
    yield Part("head", (-62, -92, 62, 44), head, "body", (0, -140), (0, 24), lag=1)
    yield Part("eyes", around(40, 16), eyes, "head", (0, -24))
    yield Part("lids", around(40, 17), lids, "head", (0, -24))
    yield Part("brows", (-46, -16, 46, 18), brows, "head", (0, -38))
    for side, sign in SIDES.items():
        yield Part(f"{side} arm", (-34, -16, 34, 66), mirrored(arm, sign), "body", (sign * 54, -84))
    yield Part("fire", around(80, 106), fire, "head", (0, 26))


DRAGON = Puppet("Dragon", list(parts()))
AWAKE = {"lids": HIDDEN, "fire": HIDDEN}


def wings(move):
    """move(t) in degrees, upwards."""
    return {f"{side} wing": lambda t, sign=sign: Pose(turn=-sign * move(t)) for side, sign in SIDES.items()}


def arms(left, right):
    return {"left arm": left, "right arm": right}


IDLE = Act(
    96,
    AWAKE
    | wings(lambda t: 7 * math.sin(math.tau * 2 * t))
    | arms(wag(7, 2), wag(-7, 2))
    | {
        "head": Keys({0: Pose(), 16: Pose(turn=-8), 40: Pose(turn=-7), 54: Pose(turn=9), 78: Pose(turn=8), 95: Pose()}),
        "body": lambda t: Pose(high=1 + 0.02 * math.sin(math.tau * 2 * t)),
        "tail": wag(7, 2),
        "eyes": blink(0.48, 0.07),
    },
)
CHEER = Act(
    48,
    AWAKE
    | wings(lambda t: 16 * math.sin(math.tau * 4 * t))
    | {
        "body": Keys({0: Pose(), 6: Pose(wide=1.08, high=0.9), 14: (Pose(y=-26, wide=0.95, high=1.06), ease_out), 21: (Pose(wide=1.08, high=0.92), ease_in), 30: (Pose(y=-20, wide=0.96, high=1.04), ease_out), 37: (Pose(wide=1.05, high=0.95), ease_in), 47: Pose()}),
        "head": wag(10, 2),
        "jaw": Keys({0: Pose(), 8: Pose(y=14), 38: Pose(y=14), 47: Pose()}),
        "left arm": Keys({0: Pose(), 10: Pose(turn=120), 36: Pose(turn=120), 47: Pose()}),
        "right arm": Keys({0: Pose(), 10: Pose(turn=-120), 36: Pose(turn=-120), 47: Pose()}),
        "tail": wag(16, 3),
    },
)
SIGH = Act(
    48,
    AWAKE
    | wings(lambda t: -14 * math.sin(math.pi * t))
    | {
        "body": Keys({0: Pose(), 12: Pose(wide=1.05, high=0.92), 34: Pose(wide=1.05, high=0.92), 47: Pose()}),
        "head": Keys({0: Pose(), 12: Pose(y=8, turn=9), 24: Pose(y=9, turn=-9), 36: Pose(y=8, turn=8), 47: Pose()}),
        "brows": Keys({0: Pose(), 10: Pose(y=-7), 38: Pose(y=-7), 47: Pose()}),
        "eyes": blink(0.5, 0.3),
    },
)

NODDED_OFF = Pose(y=24, turn=-7)
FOLDED = 22
SLEEPING = {"eyes": HIDDEN, "fire": HIDDEN, "brows": Pose(y=-3)}
SNORING = Act(
    84,
    SLEEPING
    | wings(lambda t: -FOLDED + 3 * math.sin(math.tau * t))
    | {
        "head": lambda t: NODDED_OFF + Pose(y=-5 * math.sin(math.tau * t), turn=3 * math.sin(math.tau * t)),
        "body": lambda t: Pose(wide=1 + 0.018 * math.sin(math.tau * t), high=1 + 0.035 * math.sin(math.tau * t)),
        "jaw": lambda t: Pose(y=5 + 5 * math.sin(math.tau * t)),
        "tail": wag(5),
    },
)
# He wakes, looks for the thief on both sides, and finds nobody.
LOOKING = Act(
    52,
    wings(lambda t: -FOLDED * (1 - min(4 * t, 1)))
    | {
        "fire": HIDDEN,
        "lids": Keys({0: Pose(), 3: Pose(high=0.5), 5: HIDDEN, 51: HIDDEN}),
        "eyes": Keys({0: HIDDEN, 3: Pose(high=0.3), 6: Pose(high=1.1), 51: Pose()}),
        "brows": Keys({0: Pose(y=-3), 7: Pose(y=-9), 51: Pose(y=-6)}),
        "head": Keys({0: NODDED_OFF, 7: (Pose(y=-6), ease_out), 13: Pose(turn=-15, x=-8), 25: Pose(turn=-15, x=-8), 32: Pose(turn=15, x=8), 44: Pose(turn=15, x=8), 51: Pose()}),
        "jaw": Keys({0: Pose(y=5), 7: Pose(y=0), 51: Pose()}),
        "tail": wag(10, 2),
    },
)
DOZING_OFF = Act(
    34,
    wings(lambda t: -FOLDED * t)
    | {
        "fire": HIDDEN,
        "eyes": Keys({0: Pose(), 10: Pose(high=0.4), 16: Pose(high=0.8), 24: Pose(high=0.2), 26: HIDDEN, 33: HIDDEN}),
        "lids": Keys({0: HIDDEN, 22: HIDDEN, 26: Pose(), 33: Pose()}),
        "brows": Keys({0: Pose(y=-6), 33: Pose(y=-3)}),
        "head": Keys({0: Pose(), 12: Pose(y=14, turn=-4), 17: Pose(y=4), 33: NODDED_OFF}),
        "jaw": Keys({0: Pose(), 8: Pose(y=14), 16: Pose(y=2), 33: Pose(y=5)}),
    },
)
# He has him: a roar, and fire.
CAUGHT = Act(
    50,
    wings(lambda t: -FOLDED + (FOLDED + 26) * min(6 * t, 1) + 6 * math.sin(math.tau * 3 * t))
    | {
        "lids": Keys({0: Pose(), 2: HIDDEN, 49: HIDDEN}),
        "eyes": Keys({0: HIDDEN, 2: Pose(high=0.6), 5: Pose(wide=1.08, high=1.15), 49: Pose()}),
        "brows": Keys({0: Pose(y=-3), 5: Pose(y=5), 49: Pose(y=4)}),
        "head": Keys({0: NODDED_OFF, 7: (Pose(y=-16, wide=1.1, high=1.1), ease_out), 12: Pose(y=-18, turn=4, wide=1.1, high=1.1), 15: (Pose(y=4, wide=1.2, high=1.2), ease_in), 34: Pose(y=2, wide=1.18, high=1.18), 49: Pose(wide=1.06, high=1.06)}),
        "jaw": Keys({0: Pose(y=5), 7: Pose(y=6), 14: Pose(y=22), 34: Pose(y=22), 49: Pose(y=10)}),
        "fire": Keys({0: HIDDEN, 14: HIDDEN, 16: Pose(wide=0.4, high=0.4), 20: Pose(wide=1.25, high=1.25), 24: Pose(turn=12, wide=1.1, high=1.1), 28: Pose(turn=-10, wide=1.3, high=1.3), 33: Pose(wide=1.15, high=1.15), 38: Pose(wide=0.3, high=0.3, alpha=0), 49: HIDDEN}),
        "left arm": Keys({0: Pose(), 8: Pose(turn=100), 40: Pose(turn=96), 49: Pose(turn=70)}),
        "right arm": Keys({0: Pose(), 8: Pose(turn=-100), 40: Pose(turn=-96), 49: Pose(turn=-70)}),
        "tail": wag(18, 3),
    },
)
REST = Act(1, AWAKE)
# For a small cell, which has no room for his wings and his tail.
SNUG = {"tail": HIDDEN, "left wing": Pose(x=8, wide=0.56, high=0.8), "right wing": Pose(x=-8, wide=0.56, high=0.8)}
GUARDING = Act(CAUGHT.length, CAUGHT.tracks | SNUG)
WATCHING = Act(1, AWAKE | SNUG)


def portrait(art, act=WATCHING, frame=0):
    """His head and horns, around their middle."""
    with art.at(0, 168):
        DRAGON.draw(art, act, frame)

