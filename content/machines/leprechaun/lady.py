"""Lady leprechaun, who grants wishes to whoever catches her. Her feet stand at 0, 0."""

from dataclasses import replace

from kit.palette import INK, mix
from machines.parts import figure
from machines.parts.figure import act, dressed, face, stance
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import Act, Keys

EMERALD, GOLD, COPPER = "#1ca85a", "#ffc83a", "#e8681c"


def clover(art, x, y, r, colour=EMERALD, leaves=4, turn=0):
    """Its middle at x, y."""
    with art.at(x, y, r / 30, turn):
        line(art, "M0 6Q4 24 14 36", INK, 9)
        line(art, "M0 6Q4 24 14 36", mix(colour, INK, 0.2), 5)
        for leaf in range(leaves):
            with art.at(0, 0, 1, 360 * leaf / leaves + (45 if leaves == 4 else 0)):
                art.path("M0 0C-6 -10 -20 -12 -19 -24C-18 -35 -4 -34 0 -26C4 -34 18 -35 19 -24C20 -12 6 -10 0 0Z", shaded(art, colour), **inked(2.6))
                line(art, "M0 -4V-20", mix(colour, "#ffffff", 0.55), 2)


def hat(art):
    """Its brim at the top of her head."""
    art.path("M-27 -64L-31 -112Q0 -122 31 -112L27 -64Z", shaded(art, EMERALD), **inked(2.4))
    art.path("M-28 -82Q0 -74 28 -82L27 -66Q0 -58 -27 -66Z", "#1c2a28", **inked(1.6))
    art.rr(-10, -84, 20, 18, 3, stroke=INK, stroke_width="7")
    art.rr(-10, -84, 20, 18, 3, stroke=GOLD, stroke_width="4")
    art.path("M-50 -66Q0 -48 50 -66Q54 -58 44 -54Q0 -40 -44 -54Q-54 -58 -50 -66Z", shaded(art, EMERALD), **inked(2.4))
    clover(art, 30, -84, 15, "#6ce04a", 4, 12)


def head(art):
    for side in -1, 1:
        for x, y, r in (38, -40, 15), (46, -20, 15), (44, 0, 15), (38, 18, 13):
            art.circle(side * x, y, r, shaded(art, COPPER), **inked(2))
            art.path(f"M{side * (x - 6)} {y - 3}q{side * 7} -8 {side * 12} 1", stroke=mix(COPPER, "#ffffff", 0.5), stroke_width="2.4", stroke_linecap="round")
    art.path("M-38 -34C-44 -92 44 -92 38 -34L34 -14H-34Z", shaded(art, COPPER), **inked())
    face(art, "#ffe0cc", jaw=25)
    art.path("M-33 -42C-34 -78 34 -78 33 -42Q16 -64 0 -58Q-16 -64 -33 -42Z", shaded(art, COPPER), **inked(1.6))
    for side in -1, 1:
        for x, y in (15, -22), (21, -18), (25, -24):
            art.circle(side * x, y, 1.4, "#d8703a")
        line(art, f"M{side * 5} -49Q{side * 12} -54 {side * 19} -49", mix(COPPER, INK, 0.4), 2.4)
    art.path("M-11 -14Q0 -9 11 -14Q7 -3 0 -3T-11 -14Z", "#c81c44", **inked(1.6))
    art.path("M-7 -12.5Q0 -9.5 7 -12.5L5 -9.5Q0 -7.5 -5 -9.5Z", "#ffffff")
    art.path("M-2 -27Q2 -23 4 -26", stroke="#d8806a", stroke_width="2.2", stroke_linecap="round")


def eyes(art):
    figure.eyes(art, "#38a050", 0.5)
    for side in -1, 1:
        art.path(f"M{side * 4} -6Q{side * 12} -13 {side * 21} -5L{side * 24} -8", stroke=INK, stroke_width="3", stroke_linecap="round")


def skirt(art):
    art.path("M-34 -18H34C46 0 58 26 62 46Q0 66 -62 46C-58 26 -46 0 -34 -18Z", shaded(art, EMERALD), **inked(2.4))
    for x in -34, -12, 12, 34:
        line(art, f"M{x * 0.7} -8Q{x * 1.1} 18 {x * 1.35} 48", mix(EMERALD, INK, 0.4), 2)
    art.path("M-62 42Q0 62 62 42L64 51Q0 71 -64 51Z", shaded(art, GOLD), **inked(1.8))
    art.rr(-36, -22, 72, 12, 3, "#2a2430", **inked(1.8))
    art.rr(-9, -25, 18, 18, 3, stroke=INK, stroke_width="6")
    art.rr(-9, -25, 18, 18, 3, stroke=GOLD, stroke_width="3.6")


def coat(art):
    art.path("M-34 -100H34C44 -72 46 -40 40 -8Q0 4 -40 -8C-46 -40 -44 -72 -34 -100Z", shaded(art, EMERALD), **inked())
    art.path("M-14 -101H14L6 -6Q0 -3 -6 -6Z", "#fffbf0", **inked(1.4))
    for y in -70, -52, -34:
        ball(art, 0, y, 3.4, GOLD, 1.1)
    for side in -1, 1:
        art.path(f"M{side * 14} -102L{side * 30} -98L{side * 22} -64L{side * 7} -50Z", shaded(art, GOLD), **inked(1.4))
    for side in -1, 1:
        art.path(f"M0 -94L{side * 15} -103V-85Z", "#ff8a3a", **inked(1.4))


LADY = figure.figure(
    "Lady",
    replace(dressed(EMERALD, "#fff4e0", "#2a2430", COPPER, skin="#ffe0cc", iris="#38a050", hat=hat), body=coat, head=head, hips=skirt, eyes=eyes),
)
ON_HIP = (48, -38)
WELCOME = act(
    60,
    {
        0: stance(ON_HIP, (104, 160)),
        12: stance(ON_HIP, (112, 196), lean=-3, nod=5),
        24: stance(ON_HIP, (104, 150), lean=2, nod=-4),
        36: stance(ON_HIP, (112, 196), lean=-3, nod=5),
        59: stance(ON_HIP, (104, 160)),
    },
)
STANDING = Act(1, {name: keys.at(0) for name, keys in WELCOME.tracks.items() if isinstance(keys, Keys)})
