"""Passengers on the far edge of the pool, their feet in the water, who follow the race."""

import math
from dataclasses import dataclass, replace
from functools import partial
from typing import Callable

from kit.palette import INK, mix
from kit.queen import Face
from machines.parts import men
from machines.parts.figure import flesh
from machines.parts.men import Man
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.people import nothing
from machines.parts.puppet import HIDDEN, Act, Part, Pose, Puppet

FPS = 30
EDGE = -197  # where they sit, above the middle of the pool
SIZE = 0.385  # of people as large as the house draws them


@dataclass(frozen=True)
class Bather:
    """What is drawn of one stands in the measures of a head: 0, 0 is between the eyes."""

    place: int  # along the edge
    skin: str
    behind: Callable  # the hair behind the head
    head: Callable
    suit: str
    hat: Callable = nothing
    trunks: bool = False


def woman(place, face, hair, iris, suit, hat=nothing):
    def head(art):
        art.head(iris, hair, face)
        art.front_hair(hair, face.style)

    return Bather(place, face.skin, lambda art: art.back_hair(hair, face.style), head, suit, hat)


def man(place, look, suit, hat=nothing):
    def head(art):
        men.head(art, look)
        men.eyes(art, look)

    return Bather(place, look.skin, nothing, head, suit, hat, trunks=True)


def sun_hat(art, colour, band):
    art.path("M-56 -62C-52 -128 52 -128 56 -62Q0 -40 -56 -62Z", shaded(art, colour), **inked(5))
    art.path("M-57 -74Q0 -50 57 -74L57 -58Q0 -34 -57 -58Z", band, **inked(4))
    art.path("M-112 -48C-92 -78 -60 -66 0 -52S92 -78 112 -48C96 -22 52 -30 0 -28S-96 -22 -112 -48Z", shaded(art, mix(colour, "#ffffff", 0.15)), **inked(5))


def bathing_cap(art, colour):
    """With a flower of rubber."""
    art.path("M-78 -20C-92 -132 92 -132 78 -20C56 -56 -56 -56 -78 -20Z", shaded(art, colour), **inked(5))
    line(art, "M-66 -44C-44 -66 44 -66 66 -44", mix(colour, "#ffffff", 0.6), 6)
    for turn in range(0, 360, 72):
        with art.at(46, -84, 1, turn):
            art.ellipse(0, -14, 11, 13, "#ffffff", **inked(3.4))
    ball(art, 46, -84, 9, "#ffd24a", 3)


def goggles(art):
    line(art, "M-80 -42Q0 -62 80 -42", "#1c3a8a", 13)
    for side in -1, 1:
        art.ellipse(side * 30, -54, 25, 18, art.lin("#e8ffff 0,#4ad0f0 .5,#1470c0 1"), stroke=INK, stroke_width="7")
        art.ellipse(side * 30 - 8, -60, 7, 4, "#ffffff", opacity=".9")


def straw(art):
    """A boater."""
    art.path("M-50 -66V-112Q0 -124 50 -112V-66Z", art.lin("#fff4c8 0,#ffd878 1"), **inked(5))
    art.path("M-50 -84Q0 -74 50 -84V-66Q0 -56 -50 -66Z", "#f0384a", **inked(4))
    art.ellipse(0, -64, 88, 15, art.lin("#fff4c8 0,#f0b850 1"), **inked(5))


FOLK = (
    woman(-301, Face("#ffd8c0", "laugh", "#e05060", "#d89060", -3, 1.1, 4, 1.05, marks="freckles", style="braids"), "#e07a2c", "#3a9ad0", "#28b49c", partial(bathing_cap, colour="#ff7ab8")),
    man(-256, Man("#c88a5c", "#3a2018", "#6a4a2c", "cropped", "moustache", "laugh"), "#f0384a", straw),
    woman(-211, Face("#8a5638", "laugh", "#d8486a", "#e09020", 2, 1.05, 3, 1, marks="none", style="cloud"), "#3a2434", "#5a3a20", "#ffd24a"),
    man(211, Man("#f4c49c", "#f0b040", "#3a8ad0", "waves", "", "laugh"), "#2a6ae0", goggles),
    woman(256, Face("#f0c09c", "laugh", "#d83058", "#6a9a50", -2, 1.06, 5, 0.98, marks="spot", style="sleek"), "#5a2c3c", "#2fae7a", "#b07af0", partial(sun_hat, colour="#fff0b8", band="#f0384a")),
    man(301, Man("#e8b088", "#b8b0b8", "#4a8a8a", "sleek", "full", "laugh"), "#28b49c", partial(bathing_cap, colour="#4ac0ff")),
)


def limb(art, skin, d, width):
    line(art, d, INK, width + 5)
    line(art, d, skin, width)
    line(art, d, mix(skin, "#ffffff", 0.35), width * 0.3, opacity=".6", transform="translate(-2 -2)")


def shin(art, who):
    """Below the knee, at 0, 0, with its foot under water."""
    with art.at(0, 0, SIZE):
        art.path("M-11 -6L-8 42H8L11 -6Z", flesh(art, who.skin), **inked(3.4))
        art.path("M-8 42H8Q13 56 2 57Q-12 57 -8 42Z", mix(who.skin, "#3ab8e8", 0.6), stroke="#1c5a9c", stroke_width="2.6", opacity=".8")
        art.ellipse(0, 42, 20, 5.6, stroke="#ffffff", stroke_width="3.6", opacity=".95")


def thighs(art, who):
    """Towards the player."""
    for side in -1, 1:
        thigh = f"M{side * 6} -20C{side * 22} -26 {side * 38} -18 {side * 38} 0C{side * 38} 20 {side * 32} 27 {side * 21} 27C{side * 9} 27 {side * 4} 16 {side * 3} 4Z"
        art.path(thigh, flesh(art, who.skin), **inked(3.4))
        if who.trunks:
            art.path(f"M{side * 3} -22C{side * 24} -28 {side * 41} -20 {side * 41} -2L{side * 40} 9Q{side * 22} 17 {side * 2} 9Z", shaded(art, who.suit), **inked(3.4))
        art.ellipse(side * 21 - 3, 15 if who.trunks else 6, 6, 4, "#ffffff", opacity=".35")


def sitting(art, who, cheers):
    """All above the knees; 0, 0 is the seat."""
    neck = (-112, -115)[cheers]
    with art.at(0, 0, SIZE):
        with art.at(0, neck, 0.52):
            who.behind(art)
        trunk = "M-13 -82C-32 -78 -41 -70 -38 -52C-35 -34 -33 -20 -35 -4Q0 8 35 -4C33 -20 35 -34 38 -52C41 -70 32 -78 13 -82Q0 -76 -13 -82Z"
        art.path(trunk, flesh(art, who.skin), **inked(4))
        if who.trunks:
            line(art, "M-18 -50Q-9 -44 -3 -48M18 -50Q9 -44 3 -48M0 -34V-26", mix(who.skin, "#7a1c2c", 0.5), 2.6, opacity=".7")
        else:
            art.path("M-25 -76L-14 -79Q0 -50 14 -79L25 -76C27 -62 31 -54 38 -50C34 -34 33 -20 35 -4Q0 8 -35 -4C-33 -20 -34 -34 -38 -50C-31 -54 -27 -62 -25 -76Z", shaded(art, who.suit), **inked(3.4))
            for x, y in (-18, -36), (2, -44), (19, -30), (-4, -26), (-26, -22), (26, -44):
                art.circle(x, y, 4, "#ffffff", opacity=".85")
        thighs(art, who)
        for side in -1, 1:
            if cheers:
                arm = f"M{side * 35} -68Q{side * 66} -74 {side * 62} -118"
            else:
                arm = f"M{side * 35} -68Q{side * 58} -36 {side * 50} 4"
            limb(art, who.skin, arm, 13)
        with art.at(0, neck, 0.52, -5 if cheers else 3):
            who.head(art)
            who.hat(art)


def bather(number, who):
    x, y = who.place, EDGE
    shins = [Part(f"{side} shin", (-10, -4, 10, 26), partial(shin, who=who), at=(x + sign * 21 * SIZE, y + 4)) for side, sign in (("left", -1), ("right", 1))]
    return Puppet(
        f"Bather{number}",
        [
            *shins,
            Part("calm", (-36, -84, 36, 14), partial(sitting, who=who, cheers=False), at=(x, y)),
            Part("merry", (-36, -88, 36, 14), partial(sitting, who=who, cheers=True), at=(x, y)),
        ],
    )


def kicks(phase, beats, reach):
    """Feet that paddle, one after the other."""
    return {
        f"{side} shin": lambda t, late=late: Pose(turn=reach * math.sin(math.tau * (beats * t + phase + late)), high=1 - 0.02 * reach * math.cos(math.tau * (beats * t + phase + late)))
        for side, late in (("left", 0), ("right", 0.5))
    }


def watching(phase):
    sway = lambda t: Pose(turn=2.4 * math.sin(math.tau * (t + phase)), high=1 + 0.012 * math.sin(2 * math.tau * (t + phase)))
    return Act(120, {"calm": sway, "merry": HIDDEN, **kicks(phase, 3, 5)})


def cheering(phase):
    """Arms go up and down, for as long as a race takes."""

    def beat(t):
        return (11 * t + phase) % 1

    def hop(t):
        return Pose(y=-2.6 * abs(math.sin(math.pi * beat(t))), turn=4 * math.sin(math.tau * (5 * t + phase)))

    def shown(is_up):
        return lambda t: hop(t) if (beat(t) < 0.72 and 0.02 < t < 0.97) == is_up else HIDDEN

    return Act(200, {"calm": shown(False), "merry": shown(True), **kicks(phase, 11, 9)})


BATHERS = [bather(number, who) for number, who in enumerate(FOLK)]


def crowd():
    """All of them, around the middle of the pool."""
    parts = []
    for number, puppet in enumerate(BATHERS):
        phase = number * 0.37 % 1
        parts.append(puppet.living("Bathers", FPS, idle=watching(phase), cheer=cheering(phase)))
    return replace(parts[0], layers=[layer for part in parts for layer in part.layers])


def pictures():
    for puppet in BATHERS:
        yield from puppet.pictures()


ANIMATIONS = [crowd()]
