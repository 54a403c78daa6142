"""The DJ of the house, her feet at 0, 0."""

from dataclasses import replace

from kit.palette import INK, mix
from machines.parts.figure import HIPS, act, dressed, face, figure, stance
from machines.parts.paint import inked, line, rounded, shaded
from machines.parts.puppet import Act, Keys, ease_in, ease_out

MAGENTA, CYAN, VIOLET, MINT = "#ff2f9e", "#22d8f0", "#7a3cf0", "#7effb7"
SKIN, HAIR = "#ffd0b0", "#20c4e0"


def bob(art):
    """Her hair and face; the fringe hangs to her brows."""
    art.path("M-40 -30C-50 -98 50 -98 40 -30L46 10Q34 18 25 8L22 -20H-22L-25 8Q-34 18 -46 10Z", shaded(art, HAIR), **inked(2.2))
    face(art, SKIN, jaw=24)
    art.path("M-37 -26C-40 -84 40 -84 37 -26Q32 -34 30 -50L18 -46L8 -51L-4 -46L-16 -51L-30 -48Q-32 -34 -37 -26Z", shaded(art, HAIR), **inked(1.8))
    line(art, "M-22 -66Q-6 -74 12 -70", "#c8ffff", 3.4, opacity=".8")
    line(art, "M-3 -22Q0 -19 3 -22", mix(SKIN, "#8a1c3c", 0.6), 2)
    art.path("M-10 -13Q0 -9 10 -13Q7 -2 0 -2T-10 -13Z", "#e01c6a", **inked(1.4))
    art.path("M-7 -12Q0 -9 7 -12L5 -9H-5Z", "#fff")


def gaze(art):
    for side in -1, 1:
        art.ellipse(side * 12.5, 0, 7.6, 8.4, "#fff", **inked(1.3))
        art.circle(side * 12.5 + 0.6, 1, 5.4, "#8a3cf0")
        art.circle(side * 12.5 + 0.6, 1, 3, INK)
        art.circle(side * 12.5 - 1.4, -1.6, 1.8, "#fff")
        line(art, f"M{side * 5} -6Q{side * 12} -12 {side * 20} -5l{side * 4} -4", INK, 2.8)


def headphones(art):
    for colour, width in (INK, 14), (MAGENTA, 9), ("#ffb0dc", 3):
        line(art, "M-40 -32C-42 -98 42 -98 40 -32", colour, width)
    for side in -1, 1:
        art.ellipse(side * 41, -26, 12, 18, shaded(art, MAGENTA), **inked(2.4))
        art.ellipse(side * 43, -26, 6.5, 11, shaded(art, CYAN), **inked(1.5))


def jacket(art):
    art.path("M-32 -100H32C42 -70 44 -40 38 -6Q0 6 -38 -6C-44 -40 -42 -70 -32 -100Z", rounded(art, SKIN), **inked())
    art.path("M-30 -96Q0 -66 30 -96L36 -40Q0 -28 -36 -40Z", shaded(art, "#2a1a5c"), **inked(1.8))
    line(art, "M-13 -60l7 8 6 -16 6 16 7 -8", MINT, 3)
    for side in -1, 1:
        art.path(f"M{side * 32} -101L{side * 10} -100L{side * 24} -4Q{side * 36} 0 {side * 46} -6C{side * 50} -40 {side * 46} -74 {side * 32} -101Z", shaded(art, MAGENTA), **inked(2))
        line(art, f"M{side * 17} -94L{side * 29} -8", "#ffd24a", 2.6)


def skirt(art):
    art.path("M-40 -16H40L54 34Q28 44 0 42T-54 34Z", rounded(art, "#2a1a5c"), **inked())
    for x in -30, -10, 10, 30:
        line(art, f"M{x * 0.8:.0f} -4L{x * 1.3:.0f} 36", VIOLET, 3)
    art.path("M-41 -18H41V-6Q0 2 -41 -6Z", shaded(art, CYAN), **inked(1.6))
    art.rr(-9, -18, 18, 15, 4, shaded(art, "#ffd24a"), **inked(1.4))


def boot(art):
    art.path("M-12 -4H16C20 16 19 32 15 44H-11C-15 30 -15 12 -12 -4Z", rounded(art, SKIN), **inked())
    art.path("M-15 36H19L17 68C32 70 44 74 44 84V92H-14Z", shaded(art, "#f4f0ff"), **inked())
    art.rr(-14, 84, 58, 8, 2, shaded(art, CYAN), **inked(1.5))
    for y in 46, 56, 66:
        line(art, f"M-4 {y}h14", MAGENTA, 2.6)


DJ = figure(
    "Dj",
    replace(
        dressed(MAGENTA, "#2a1a5c", "#ffffff", hair=HAIR, skin=SKIN),
        leg=boot,
        hips=skirt,
        body=jacket,
        head=bob,
        eyes=gaze,
        hat=headphones,
        shoulders=36,
    ),
)

LISTENING, SCRATCHING = (58, 172), (34, 66)
GROOVE = act(
    96,
    {
        0: stance(LISTENING, SCRATCHING, lean=-2, nod=-6),
        12: stance(LISTENING, (44, 50), lean=2, nod=6, squash=0.05),
        24: stance(LISTENING, (30, 76), lean=-3, nod=-7, x=-3),
        36: stance(LISTENING, (44, 50), lean=2, nod=6, squash=0.05),
        48: stance((30, 60), (150, 178), lean=-3, nod=-8, x=-4),
        60: stance((44, 48), (140, 160), lean=3, nod=6, x=2, squash=0.05),
        72: stance((30, 66), (152, 180), lean=-3, nod=-8, x=-4),
        84: stance((46, 110), (60, 90), lean=2, nod=4, squash=0.04),
        95: stance(LISTENING, SCRATCHING, lean=-2, nod=-6),
    },
)
CHEER = act(
    50,
    {
        0: stance(LISTENING, SCRATCHING, lean=-2, nod=-6),
        6: stance((30, 60), (30, 60), squash=0.12),
        14: (stance((150, 175), (150, 175), nod=-6, y=-24, squash=-0.06, legs=18), ease_out),
        21: (stance((130, 195), (160, 150), lean=5, squash=0.1), ease_in),
        29: (stance((160, 150), (130, 195), lean=-5, y=-20, squash=-0.05, legs=14), ease_out),
        36: (stance((130, 190), (155, 160), lean=5, squash=0.08), ease_in),
        49: stance(LISTENING, SCRATCHING, lean=-2, nod=-6),
    },
)
SIGH = act(
    44,
    {
        0: stance(LISTENING, SCRATCHING, lean=-2, nod=-6),
        9: stance((70, 150), (70, 150), nod=-10, squash=-0.03),
        18: stance((66, 168), (66, 168), lean=4, nod=18, squash=0.08),
        32: stance((66, 168), (66, 168), lean=-4, nod=10, squash=0.08),
        43: stance(LISTENING, SCRATCHING, lean=-2, nod=-6),
    },
)
REST = Act(1, {name: keys.at(48) for name, keys in GROOVE.tracks.items() if isinstance(keys, Keys)})


def bust(art, act, frame, size):
    """Her upper half: 0, 0 is her waist."""
    with art.at(0, HIPS * size, size):
        DJ.draw(art, act, frame)


