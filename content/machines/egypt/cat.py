"""The cats of the tomb: one who sits and faces the player, in fur or in stone, and one who runs away."""

import math
from dataclasses import dataclass

from kit.palette import GOLD, INK, mix
from machines.parts.paint import inked, line, shaded
from machines.parts.puppet import Act, Keys, Part, Pose, Puppet, blink, ease_in, ease_out, wag
from machines.parts.stage import around

LAPIS, TURQUOISE, CARNELIAN = "#2a4cd0", "#28c8c0", "#e8502a"


@dataclass(frozen=True)
class Coat:
    fur: str
    light: str  # of its edges
    ears: str
    iris: str


BLACK = Coat("#33283f", "#8a78b0", "#d8688a", "#ffd02a")
STONE = Coat("#3a62d8", "#a8d0ff", "#ffc83a", "#ffe88a")
SPENT = Coat("#6a6680", "#b0acc4", "#8a8498", "#3a3448")


def fur(art, coat):
    return art.lin(f"{mix(coat.fur, coat.light, 0.65)} 0,{coat.fur} .4,{mix(coat.fur, INK, 0.5)} 1")


def body(art, coat):
    shape = "M0 -112C-20 -112 -26 -84 -30 -58C-38 -42 -47 -18 -42 0H42C47 -18 38 -42 30 -58C26 -84 20 -112 0 -112Z"
    art.path(shape, fur(art, coat), **inked(2.6))
    for side in -1, 1:
        line(art, f"M{side * 36} -6C{side * 38} -26 {side * 28} -36 {side * 20} -34", coat.light, 2.4, opacity=".7")
        art.path(f"M{side * 2} -70C{side * 4} -40 {side * 4} -20 {side * 3} -6Q{side * 12} -14 {side * 20} -4Q{side * 20} -40 {side * 22} -70Z", fur(art, coat), **inked(1.8))
        art.ellipse(side * 12, -4, 12, 7, fur(art, coat), **inked(2))
        line(art, f"M{side * 9} -5v5M{side * 15} -5v5", INK, 1.4)


def collar(art):
    """Broad, of gold and three stones."""
    art.path("M-22 -100Q0 -84 22 -100L33 -76Q0 -48 -33 -76Z", art.lin(GOLD), **inked(2))
    for bow, colour, dashes in (-68, LAPIS, "5 2"), (-76, CARNELIAN, "4 2"), (-84, TURQUOISE, "4 2"):
        half = 28 + (bow + 68) * 0.35
        art.path(f"M{-half:g} {bow - 9}Q0 {bow + 11} {half:g} {bow - 9}", stroke=colour, stroke_width="5", stroke_dasharray=dashes)


def head(art, coat):
    shape = "M-31 4C-37 -10 -35 -26 -31 -32L-35 -70Q-20 -62 -10 -45Q0 -48 10 -45Q20 -62 35 -70L31 -32C35 -26 37 -10 31 4Q17 23 0 23T-31 4Z"
    art.path(shape, fur(art, coat), **inked(2.6))
    for side in -1, 1:
        art.path(f"M{side * 30} -58L{side * 27} -36L{side * 15} -43Z", shaded(art, coat.ears), **inked(1.2))
        line(art, f"M{side * 12} 9l{side * 26} -3M{side * 12} 12l{side * 25} 4", coat.light, 1.3)
    art.path("M-8 -42L0 -28L8 -42Q0 -46 -8 -42Z", art.lin(GOLD), **inked(1.4))
    art.circle(0, -38, 3, CARNELIAN, **inked(1))
    art.path("M-6 3H6L0 10Z", coat.ears, **inked(1.3))
    line(art, "M0 10Q-3 16 -9 14M0 10Q3 16 9 14", coat.light, 2)
    art.circle(33, -50, 6, stroke=art.lin(GOLD), stroke_width="3")


def eyes(art, coat):
    for side in -1, 1:
        line(art, f"M{side * 25} -1L{side * 33} -7", coat.iris, 2.4)
        art.path(f"M{side * 5} 3Q{side * 14} -13 {side * 26} -3Q{side * 16} 9 {side * 5} 3Z", art.lin(f"#fffbe0 0,{coat.iris} .5,{mix(coat.iris, '#3a8a2a', 0.4)} 1"), **inked(2))
        art.ellipse(side * 15, -2, 2.8, 6, INK)
        art.circle(side * 13.5, -4, 1.5, "#fff")


def tail(art, coat):
    for colour, width in (INK, 15), (coat.fur, 10):
        line(art, "M0 0C26 4 40 -12 34 -34C30 -46 36 -56 46 -54", colour, width)
    line(art, "M4 -4C24 -2 34 -14 30 -32", coat.light, 2, opacity=".7")


def seated(name, coat, at=(0, 0), before=(), over=()):
    """Its paws at `at`. `before` and `over` are further parts, on "ground" or on the cat."""
    return Puppet(
        name,
        [
            Part("ground", around(62, 14), lambda art: art.glow(0, 0, 60, "#0a0420", 0.7, 11), at=at),
            *before,
            Part("tail", (-12, -68, 58, 16), lambda art: tail(art, coat), "body", (30, -8)),
            Part("body", (-54, -120, 54, 10), lambda art: body(art, coat), "ground"),
            Part("collar", (-40, -108, 40, -44), collar, "body"),
            Part("head", (-48, -80, 48, 32), lambda art: head(art, coat), "body", (0, -116), (0, 16)),
            Part("eyes", around(38, 16), lambda art: eyes(art, coat), "head", (0, -12)),
            *over,
        ],
    )


BAST = seated("Bast", BLACK)


IDLE = Act(
    100,
    {
        "head": Keys({0: Pose(), 16: Pose(turn=-8), 40: Pose(turn=-8), 54: Pose(turn=10), 80: Pose(turn=10), 99: Pose()}),
        "body": lambda t: Pose(high=1 + 0.02 * math.sin(math.tau * 2 * t)),
        "tail": wag(12, 3),
        "eyes": blink(0.46, 0.07),
    },
)
CHEER = Act(
    48,
    {
        "body": Keys(
            {
                0: Pose(),
                5: Pose(wide=1.1, high=0.86),
                14: (Pose(y=-30, wide=0.93, high=1.08), ease_out),
                21: (Pose(wide=1.08, high=0.9), ease_in),
                30: (Pose(y=-20, wide=0.95, high=1.05), ease_out),
                37: (Pose(wide=1.06, high=0.93), ease_in),
                47: Pose(),
            }
        ),
        "head": wag(14, 2),
        "tail": wag(24, 4),
    },
)
SIGH = Act(
    44,
    {
        "head": Keys({0: Pose(), 12: Pose(y=7, turn=16), 32: Pose(y=7, turn=16), 43: Pose()}),
        "body": Keys({0: Pose(), 12: Pose(wide=1.05, high=0.92), 32: Pose(wide=1.05, high=0.92), 43: Pose()}),
        "eyes": blink(0.5, 0.6),
    },
)
REST = Act(1)


def portrait(art, act=REST, frame=0, puppet=BAST):
    """Around its middle, about 190 high."""
    with art.at(-4, 92):
        puppet.draw(art, act, frame)


def paw(art, colour):
    for shade, width in (INK, 13), (colour, 8.5):
        line(art, "M0 0Q2 12 -2 22L5 24", shade, width)


def barrel(art):
    art.path("M-38 -4C-34 -20 -4 -18 16 -18C36 -18 40 2 34 12C18 18 -20 18 -34 12Z", fur(art, BLACK), **inked(2.4))
    line(art, "M-30 -8Q0 -18 26 -12", BLACK.light, 2.4, opacity=".7")


def profile(art):
    art.path("M-17 8C-24 -8 -14 -20 -8 -20L-10 -38L6 -23Q12 -24 14 -22L22 -36L24 -12C30 -8 32 0 28 6Q14 18 -17 8Z", fur(art, BLACK), **inked(2.4))
    art.ellipse(13, -5, 5, 5.5, BLACK.iris, **inked(1.4))
    art.ellipse(14, -5, 1.9, 4.4, INK)
    line(art, "M20 5l10 -2M20 7l10 3", BLACK.light, 1.3)


def run_parts():
    far, near = mix(BLACK.fur, INK, 0.5), BLACK.fur
    yield Part("barrel", around(44, 24), barrel)
    yield Part("tail", (-12, -68, 58, 16), lambda art: tail(art, BLACK), "barrel", (-32, -6))
    for number, (x, colour) in enumerate(((-26, near), (26, near), (-18, far), (20, far))):
        yield Part(f"leg{number}", around(18, 32), lambda art, colour=colour: paw(art, colour), "barrel", (x, 8))
    yield Part("head", (-30, -44, 36, 22), profile, "barrel", (36, -14))
    yield Part("collar", around(12, 18), lambda art: line(art, "M-4 -9Q4 0 -2 11", "#ffd24a", 5), "barrel", (26, -8))


RUNNER = Puppet("Runner", list(run_parts()))
ESCAPE = 18


def escape():
    """He leaps out, and runs off to the right."""
    stride = {f"leg{number}": wag(44 * (-1) ** (number % 2), 3) for number in range(4)}

    def way(t):
        return Pose(x=10 + 300 * t**1.4, y=-26 * abs(math.sin(math.tau * 1.5 * t)) + 24 * t, turn=-16 * math.sin(math.tau * 3 * t), alpha=min(1, (1 - t) * 5))

    return Act(ESCAPE, {"barrel": way, "tail": Pose(turn=-70)} | stride)
