"""The bills before and after the show."""

from functools import partial

from kit.palette import GOLD
from machines.circus.bonus import clown, strongman
from machines.circus.paint import CREAM, PINK, lit, peppermint
from machines.parts.cards import whole
from machines.parts.figure import act, stance
from machines.parts.paint import inked, shaded
from machines.parts.puppet import HIDDEN
from machines.parts.stage import around

HALF_WIDTH, TOP, BOTTOM = 372, -190, 222


def booth(art):
    art.panel(-HALF_WIDTH, TOP, 2 * HALF_WIDTH, BOTTOM - TOP, 30, 14, "#7a2098 0,#4a1478 .5,#2a0a50 1")
    art.glow(0, 20, 320, "#ff6aa0", 0.45, 190)
    art.rays(0, 20, 200, 20, "#ffb070", 0.3)
    for y in range(TOP + 90, BOTTOM - 30, 36):
        for side in -1, 1:
            lit(art, side * (HALF_WIDTH - 7), y)
    for x in range(-324, 325, 36):
        lit(art, x, BOTTOM - 7)
    art.shadow(-HALF_WIDTH, TOP, 2 * HALF_WIDTH, 64, 10, 10, 7, 0.7)
    for stripe in range(-7, 7):
        x, top = stripe * 56, stripe * 48
        art.path(
            f"M{top} {TOP - 32}h48L{x + 56} {TOP + 36}a28 24 0 0 1 -56 0Z",
            shaded(art, (PINK, CREAM)[stripe % 2]),
            **inked(1.5),
        )
    art.rr(-344, TOP - 38, 688, 10, 5, art.lin(GOLD), **inked(1.5))
    art.ribbon(0, -172, 400, 66, "", "purple")
    for side in -1, 1:
        peppermint(art, side * (HALF_WIDTH - 10), BOTTOM - 10, 22)


def performer(art, puppet, poses, facing, size):
    """At the card's foot."""
    still = act(2, {0: poses}, bang=HIDDEN)
    x, y = puppet.parts["ground"].at
    with art.group(transform=f"translate(0 88) scale({facing * size} {size}) translate({-x} {-y})"):
        puppet.draw(art, still)


cheering_clown = partial(
    performer, puppet=clown.CLOWN, poses=stance((115, 160), (40, 150, 172), -4, -8), facing=-1, size=0.66
)
flexing = partial(
    performer, puppet=strongman.STRONGMAN, poses=stance((100, 215), (40, 155, 180), nod=-6), facing=1, size=0.66
)


def end(art):
    booth(art)
    art.well(-182, -16, 364, 68, 26, t=3.5)
    for side, draw in (-1, cheering_clown), (1, flexing):
        with art.at(side * 268, 108):
            draw(art)
    for x, coins in (-62, 2), (62, 3), (-22, 5), (24, 4):
        art.stack(x, 116, 21, coins)
    for side in -1, 1:
        art.coin(side * 102, 106, 15, side * 15)


def button(name, kind="green"):
    return whole(name, around(112, 44), lambda art: art.button(-100, -30, 200, 64, "", kind))


def pictures():
    yield whole("StartBg", around(412, 268), booth)
    yield whole("StartClown", around(120, 140), cheering_clown)
    yield whole("StartStrong", around(120, 140), flexing)
    yield button("StartButton")
    yield whole("EndBgA", around(412, 268), end)
    yield button("SkipButtonA")
    yield button("ShareButton", "blue")
