"""The lion of the savanna. He lies with his paws at 0, 0 and looks at the player."""

import math

from kit.palette import INK, mix
from machines.parts.paint import inked, line, shaded
from machines.parts.puppet import SIDES, Act, Keys, Part, Pose, Puppet, blink, ease_out, mirrored, wag
from machines.parts.stage import around

FUR, MANE, PALE, TUFT = "#f8b448", "#c8501c", "#fff0cc", "#8a2c14"


def locks(art, r, count, colour, length, turn=0.0):
    """A ring of tufts."""
    step = math.tau / count
    shape = ""
    for number in range(count):
        angle = step * number + math.radians(turn)
        out, to = angle + step * 0.56, angle + step
        tip = r * length * math.cos(out), r * length * math.sin(out)
        end = r * math.cos(to), r * math.sin(to)
        start = r * math.cos(angle), r * math.sin(angle)
        bend = r * length * 1.02 * math.cos(angle + step * 0.16), r * length * 1.02 * math.sin(angle + step * 0.16)
        shape += f"{'L' if shape else 'M'}{start[0]:.1f} {start[1]:.1f}Q{bend[0]:.1f} {bend[1]:.1f} {tip[0]:.1f} {tip[1]:.1f}L{end[0]:.1f} {end[1]:.1f}"
    art.path(f"{shape}Z", art.lin(f"{mix(colour, '#ffc050', 0.42)} 0,{colour} .5,{mix(colour, '#3a0810', 0.45)} 1"), **inked(2.4))


def mane(art):
    locks(art, 46, 15, TUFT, 1.3, 6)
    locks(art, 42, 15, MANE, 1.24, 18)
    locks(art, 34, 13, "#e87a28", 1.22, 4)


def tail(art):
    for colour, width in (INK, 13), (FUR, 8.5):
        line(art, "M0 0C24 4 44 -8 44 -32C44 -42 40 -48 36 -52", colour, width)
    art.path("M38 -44C26 -50 28 -70 38 -80C40 -72 50 -72 48 -60C48 -50 44 -46 38 -44Z", art.lin(f"#f08a3a 0,{MANE} .5,{TUFT} 1"), **inked(2.2))


def body(art):
    art.path("M-40 0C-46 -40 -20 -62 16 -62C62 -62 86 -36 84 0Z", shaded(art, FUR), **inked(2.6))
    art.path("M36 0C26 -26 46 -44 66 -38C82 -32 86 -14 82 0Z", shaded(art, "#f0a438"), **inked(2.2))
    art.ellipse(58, -5, 27, 9, shaded(art, FUR), **inked(2.2))
    line(art, "M76 -9v8M69 -11v9", INK, 1.7, opacity=".7")
    art.path("M-34 -10C-30 -34 -6 -34 2 -10Z", PALE, opacity=".8")


def paw(art):
    art.path("M-15 -20C-18 -32 14 -32 14 -18L18 -8C20 4 -20 4 -20 -6Z", shaded(art, FUR), **inked(2.4))
    line(art, "M-9 -9v8M-1 -10v9M7 -9v8", INK, 1.8, opacity=".7")


def ear(art):
    art.circle(0, 0, 12, shaded(art, FUR), **inked(2.2))
    art.circle(0, 1.5, 6.6, "#ff9a8a")


def face(art):
    art.path("M-33 -6C-34 -30 -18 -38 0 -38S34 -30 33 -6C32 16 20 30 0 30S-32 16 -33 -6Z", shaded(art, FUR), **inked(2.6))
    art.path("M-13 -36L-7 -24L0 -34L7 -24L13 -36Q0 -41 -13 -36Z", "#e87a28")
    art.path("M-8 -20Q0 -24 8 -20L12 4H-12Z", "#ffd07a", opacity=".9")
    for side in -1, 1:
        art.glow(side * 24, 6, 10, "#ff5a3a", 0.5, 7)


def jaw(art):
    art.path("M-14 -2H14C14 16 8 22 0 22S-14 16 -14 -2Z", "#7a0c24", **inked(2))
    art.path("M-8 14Q0 6 8 14Q6 21 0 21T-8 14Z", "#ff7a8a")
    art.path("M-12 20Q0 12 12 20Q10 28 0 28T-12 20Z", shaded(art, PALE), **inked(1.8))


def muzzle(art):
    for x, turn in (-9, 12), (9, -12):
        art.ellipse(x, 4, 13, 10.5, art.lin(f"#ffffff 0,{PALE} .6,#f0c88a 1"), transform=f"rotate({turn} {x} 4)", **inked(1.9))
        for dx, dy in (-3, 3), (3, 5), (0, 0):
            art.circle(x + dx, 4 + dy, 1.1, "#b07a4a")
    art.path("M-10 -8Q0 -12 10 -8Q8 2 0 4T-10 -8Z", art.lin("#8a3a3a 0,#4a1424 1"), **inked(1.8))
    art.ellipse(-3, -6, 3, 1.5, "#fff", opacity=".7")


def eye(art):
    art.ellipse(0, 0, 7.6, 8.4, "#fffbe8", **inked(1.8))
    art.circle(0.4, 0.8, 5.4, "#c87818")
    art.circle(0.4, 0.8, 3.3, INK)
    art.circle(-1.6, -2.2, 2, "#fff")


def brow(art):
    line(art, "M-8 2Q0 -4 8 -1", TUFT, 4.4)


def parts():
    yield Part("ground", (-60, -14, 100, 12), lambda art: art.glow(20, 0, 78, "#2a0c08", 0.8, 11))
    yield Part("tail", (-14, -88, 60, 14), tail, "body", (78, -16), lag=1)
    yield Part("body", (-52, -70, 94, 8), body, "ground")
    yield Part("left paw", around(26, 34), paw, "ground", (-32, 0), (0, -6))
    yield Part("right paw", around(26, 34), paw, "ground", (4, 2), (0, -6))
    yield Part("mane", around(66), mane, "body", (-14, -72), (0, 18))
    for side, sign in SIDES.items():
        yield Part(f"{side} ear", around(15), ear, "mane", (sign * 27, -31), lag=1)
    yield Part("face", around(40, 44), face, "mane", (0, 0), (0, 20), lag=1)
    yield Part("jaw", (-20, -8, 20, 34), jaw, "face", (0, 14), (0, 0))
    yield Part("muzzle", (-28, -16, 28, 22), muzzle, "face", (0, 9))
    for side, sign in SIDES.items():
        yield Part(f"{side} eye", around(11), eye, "face", (sign * 15, -9))
        yield Part(f"{side} brow", around(13, 8), mirrored(brow, sign), "face", (sign * 16, -22))


LION = Puppet("Lion", list(parts()))


CLOSED = Pose(high=0.25)
SHUT = {f"{side} eye": blink(0.4, 0.06) for side in SIDES}
IDLE = Act(
    120,
    {
        "body": lambda t: Pose(high=1 + 0.02 * math.sin(math.tau * 2 * t)),
        "tail": wag(15, 3),
        "mane": Keys({0: Pose(), 20: Pose(turn=-9), 44: Pose(turn=-9), 62: Pose(turn=8, y=1), 84: Pose(turn=8), 96: Pose(y=-3, turn=-2), 119: Pose()}),
        "jaw": Keys({0: CLOSED, 84: CLOSED, 94: Pose(high=1.1), 104: Pose(high=1.1), 112: CLOSED, 119: CLOSED}),
        "left ear": Keys({0: Pose(), 30: Pose(), 33: Pose(turn=-20), 36: Pose(), 39: Pose(turn=-20), 42: Pose(), 119: Pose()}),
        "right paw": Keys({0: Pose(), 64: Pose(), 70: Pose(turn=-14, y=-6), 76: Pose(), 119: Pose()}),
        **SHUT,
    },
)
CHEER = Act(
    50,
    {
        "body": Keys({0: Pose(), 6: Pose(high=0.92), 13: (Pose(y=-12, high=1.12), ease_out), 22: Pose(y=-4, high=1.06), 29: (Pose(y=-12, high=1.12), ease_out), 40: Pose(), 49: Pose()}),
        "tail": wag(34, 4),
        "mane": Keys({0: Pose(), 6: Pose(turn=8, wide=0.94, high=0.94), 13: (Pose(turn=-12, wide=1.14, high=1.14), ease_out), 22: Pose(turn=8, wide=1.08, high=1.08), 30: (Pose(turn=-10, wide=1.14, high=1.14), ease_out), 42: Pose(), 49: Pose()}),
        "jaw": Keys({0: CLOSED, 8: CLOSED, 13: Pose(high=1.3), 38: Pose(high=1.3), 46: CLOSED, 49: CLOSED}),
        "left paw": Keys({0: Pose(), 12: Pose(turn=20, y=-26), 20: Pose(y=-6), 28: Pose(turn=20, y=-26), 38: Pose(), 49: Pose()}),
        "right paw": Keys({0: Pose(), 16: Pose(), 21: Pose(turn=-20, y=-26), 30: Pose(y=-4), 37: Pose(turn=-20, y=-22), 45: Pose(), 49: Pose()}),
    },
)
SIGH = Act(
    48,
    {
        "mane": Keys({0: Pose(), 12: Pose(y=26, turn=8, x=-4), 34: Pose(y=26, turn=8, x=-4), 47: Pose()}),
        "jaw": Keys({0: CLOSED, 47: CLOSED}),
        "tail": Keys({0: Pose(), 12: Pose(turn=38), 34: Pose(turn=38), 47: Pose()}),
        **{f"{side} eye": blink(0.5, 0.36) for side in SIDES},
    },
)
REST = Act(1, {"jaw": CLOSED})


def portrait(art, act=REST, frame=0):
    """Around his middle, about 170 wide."""
    with art.at(-18, 62):
        LION.draw(art, act, frame)
