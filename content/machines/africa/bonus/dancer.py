"""A mask dancer, who has slept in a crate. He leaps out with the mask that the program gives him, and runs off to the right."""

from dataclasses import replace

from builder.atlas import Animation
from machines.africa.herd import BEADS, CREAM, OCHRE, RED, TEAL
from machines.parts import figure
from machines.parts.figure import dressed, stance
from machines.parts.paint import ball, inked, line, rounded, shaded
from machines.parts.puppet import Keys, Part, Pose, ease_in, ease_out
from machines.parts.stage import around

FPS = 30
SKIN = "#8a5434"


def tunic(art):
    """Over the shirt: a broad collar of beads."""
    for row, (half, y) in enumerate(((33, -98), (38, -88), (43, -77))):
        for number in range(9):
            way = number / 4 - 1
            ball(art, half * way, y + 13 * (1 - way * way), 5.2, BEADS[(number + row) % 6], 1.2)


def ribbons(art):
    """Three rows of them, which fly when he turns."""
    for row, (y, colours) in enumerate(((22, (TEAL, "#2a6ad8")), (10, (OCHRE, CREAM)), (-2, (RED, "#e8702a")))):
        for number in range(9):
            x = (number - 4) * 10.4
            colour = colours[number % 2]
            art.path(f"M{x - 6} {y - 12}H{x + 6}L{x * 1.12 + 6:.0f} {y + 20}L{x * 1.12:.0f} {y + 28}L{x * 1.12 - 6:.0f} {y + 20}Z", shaded(art, colour), **inked(1.5))
    art.rr(-47, -20, 94, 13, 6, shaded(art, RED), **inked(2))
    for x in range(-36, 40, 12):
        art.path(f"M{x - 5} -9l5 -9l5 9Z", (CREAM, OCHRE)[x // 12 % 2])


def sleeve(art):
    art.path("M-13 -4Q0 -16 13 -4Q18 16 16 36H-16Q-18 16 -13 -4Z", rounded(art, OCHRE), **inked())
    for y in 6, 20:
        line(art, f"M-14 {y}L-7 {y + 7}L0 {y}L7 {y + 7}L14 {y}", RED, 3.4)
    figure.hand(art, SKIN, 12)


def nothing(art):
    pass


def parts():
    costume = replace(dressed("#e0582a", "#2a5ab8", "#7a3a1c", "#1c1018", skin=SKIN, iris="#8a4a1c"), forearm=sleeve)
    over = Part("collar", (-60, -116, 60, -50), tunic, "body"), Part("ribbons", (-64, -26, 64, 56), ribbons, "hips", lag=1)
    return figure.figure("Dancer", costume, under_arms=over, over_all=[Part("mask", around(2), nothing, "head", (0, -34), lag=1)])


DANCER = parts()
HELD = (150, 205), (150, 205)
LEAP = figure.act(
    53,
    {
        0: stance(*HELD, y=-60, squash=-0.1),
        6: (stance(*HELD, y=-150, squash=-0.14, legs=30), ease_out),
        12: (stance(*HELD, squash=0.16), ease_in),
        16: stance((120, 170), (120, 170), y=-10, legs=12),
        21: stance((96, 160), (96, 160), lean=-8, nod=-14),
        27: stance((96, 160), (96, 160), lean=8, nod=14),
        33: stance((96, 160), (96, 160), lean=-7, nod=-12, y=-8, legs=14),
        39: stance((96, 160), (96, 160), lean=7, nod=12),
        45: stance((60, 120), (110, 150), lean=-3, nod=-5, y=-6),
        52: stance((40, 100), (96, 150), nod=4),
    },
)
# The mask leaves his hands, and lands on his face.
THROWN = Keys({0: Pose(y=44, wide=0.9, high=0.9), 6: Pose(wide=1, high=1), 9: Pose(y=-36, turn=30, wide=1.28, high=1.28), 13: Pose(y=-30, turn=-20, wide=1.1, high=1.1), 17: Pose(y=14), 20: Pose(), 52: Pose()})


def stride(frame):
    step = frame // 4 % 2
    legs = stance((70, 150) if step else (30, 60), (30, 60) if step else (70, 150), lean=10, nod=-4, y=-12 * (frame % 4 == 2))
    legs["left leg"], legs["right leg"] = (Pose(turn=38), Pose(turn=-42)) if step else (Pose(turn=-42), Pose(turn=38))
    return legs


RUN = figure.act(16, {frame: stride(frame) for frame in (0, 4, 8, 12, 15)})


def masked(name, *acts):
    """An animation whose layer "mask" is for the program to fill."""
    drawn = DANCER.animation(name, FPS, *acts)
    layers = [replace(layer, name="mask") if layer.target == "Dancer.mask" else layer for layer in drawn.layers]
    return Animation(drawn.id, drawn.fps, drawn.length, layers, drawn.labels)


# Small at first, as he comes out of the crate.
GROWN = Keys({0: Pose(y=-70, wide=0.2, high=0.2), 5: (Pose(y=-20), ease_out), 8: Pose(), 52: Pose()})
LEAP = replace(LEAP, tracks=LEAP.tracks | {"mask": THROWN, "ground": GROWN})
ANIMATIONS = [masked("GameShamanOpen", LEAP), masked("GameShamanRun", RUN)]
