"""The tyrant of the crater, her feet at 0, 0. She looks to the right."""

from kit.palette import INK
from machines.parts.paint import inked, line, shaded
from machines.parts.puppet import Act, Keys, Part, Pose, Puppet, blink, ease_in, ease_out, wag
from machines.parts.stage import around

LIME, SHADE, RUST, BELLY = "#8fd42e", "#62a628", "#d0541c", "#fff2b8"
TRUNK = "M-36 8C-42 -24 -20 -46 2 -62C14 -70 36 -66 40 -50C48 -26 42 16 20 30C-4 38 -32 30 -36 8Z"


def spine(art, x, y, turn, size):
    with art.at(x, y, size, turn):
        art.path("M-8 4Q-3 -14 2 -15Q9 -6 9 4Z", shaded(art, RUST), **inked(2))


def trunk(art):
    for x, y, turn, size in (-37, 0, -72, 0.9), (-34, -19, -58, 1), (-22, -38, -48, 1), (-7, -54, -42, 0.9):
        spine(art, x, y, turn, size)
    art.path(TRUNK, shaded(art, LIME), **inked(2.6))
    with art.clip(f'<path d="{TRUNK}"/>'):
        art.path("M46 -56C8 -40 -2 4 12 40H52Z", art.lin(f"#fffbe0 0,{BELLY} .5,#e8b858 1"))
        for y in -26, -10, 6, 20:
            line(art, f"M{7 - abs(y) * 0.1:g} {y}Q24 {y + 6} 44 {y - 2}", "#d89a48", 2, opacity=".7")
        for x, y in (-34, -6), (-26, -26), (-12, -44):
            art.path(f"M{x - 10} {y - 4}Q{x + 14} {y - 2} {x + 18} {y + 9}Q{x + 4} {y + 8} {x - 10} {y + 9}Z", RUST, opacity=".75")
    art.path(TRUNK, **inked(2.6))


def tail(art):
    for x, y, turn, size in (-18, -17, -12, 0.8), (-37, -23, -22, 0.7), (-53, -33, -38, 0.55):
        spine(art, x, y, turn, size)
    shape = "M10 -18C-16 -14 -46 -16 -72 -48C-72 -8 -34 26 10 22Z"
    art.path(shape, shaded(art, LIME), **inked(2.6))
    for x in -14, -32, -48:
        line(art, f"M{x} {-14 + (x + 14) * 0.25:g}q-1 10 5 15", RUST, 5, opacity=".75")


def leg(art, colour):
    art.path("M-20 -8C-24 14 -14 24 -11 32C-16 36 -17 42 -14 44H26C32 38 26 30 10 29C18 16 22 4 16 -10C8 -20 -14 -20 -20 -8Z", shaded(art, colour), **inked(2.4))
    for x in 8, 17, 25:
        art.path(f"M{x - 4} 44Q{x} 34 {x + 5} 44Z", "#fff8e0", **inked(1.3))


def arm(art, colour):
    for shade, width in (INK, 12), (colour, 8):
        line(art, "M0 0L11 9L21 4", shade, width)
    for dy in -3, 3:
        line(art, f"M23 {4 + dy}l5 {dy * 0.6:g}", INK, 5)
        line(art, f"M23 {4 + dy}l5 {dy * 0.6:g}", "#fff8e0", 2.6)


def jaw(art):
    """Below the head, which hides its inside until it opens."""
    art.path("M-12 -12L56 -12Q62 -2 54 6C44 22 10 26 -6 16C-14 10 -16 0 -12 -12Z", shaded(art, LIME), **inked(2.4))
    art.path("M-8 -12L53 -10Q54 0 46 5C30 13 6 12 -4 4Z", "#7a0c24", **inked(1.4))
    art.ellipse(26, 3, 15, 5, "#ff7a8a")
    for x in 36, 44:
        art.path(f"M{x - 4} 5L{x} -5L{x + 4} 4Z", "#fffdf0", **inked(1))


SKULL = "M-30 12C-38 -14 -26 -44 2 -47C20 -49 32 -38 44 -35C62 -33 74 -18 68 -4C62 6 44 7 28 7L4 16C-8 20 -24 22 -30 12Z"


def head(art):
    for x, y, turn, size in (-31, -18, -60, 0.8), (-21, -37, -40, 0.9), (-3, -47, -12, 0.8):
        spine(art, x, y, turn, size)
    for x in range(28, 64, 9):
        art.path(f"M{x - 4} 3L{x} 13L{x + 4} 3Z", "#fffdf0", **inked(1.2))
    art.path(SKULL, shaded(art, LIME), **inked(2.6))
    art.ellipse(36, -26, 18, 5, "#fff", opacity=".4", transform="rotate(12 36 -26)")
    art.glow(-2, -2, 13, "#ff6a2a", 0.6, 9)
    art.ellipse(60, -20, 3, 4, INK)
    line(art, "M14 4Q40 10 66 1", INK, 2.4)
    for x, y, r in (-20, -10, 4), (-13, 4, 3), (-22, 4, 2.4):
        art.circle(x, y, r, RUST, opacity=".7")


def eye(art):
    art.ellipse(0, 0, 12, 13.5, "#fff", **inked(2))
    art.circle(3, 1, 8, "#e8901a")
    art.circle(4, 1, 5.2, INK)
    art.circle(0.5, -4, 3, "#fff")


def brow(art):
    line(art, "M-13 -3Q0 -10 14 -2", INK, 4.5)


def parts():
    yield Part("ground", around(80, 14), lambda art: art.glow(0, 0, 74, "#2a1408", 0.7, 12))
    body = "trunk"
    yield Part("tail", (-92, -60, 24, 34), tail, body, (-24, 6), lag=2)
    yield Part("far leg", around(42, 56), lambda art: leg(art, SHADE), body, (18, 14))
    yield Part("far arm", around(36, 24), lambda art: arm(art, SHADE), body, (34, -24))
    yield Part(body, (-60, -84, 54, 42), trunk, "ground", (0, -58), (0, 58))
    yield Part("near leg", around(42, 56), lambda art: leg(art, LIME), body, (-9, 14))
    yield Part("near arm", around(36, 24), lambda art: arm(art, LIME), body, (20, -18))
    yield Part("jaw", (-20, -18, 64, 30), jaw, "head", (10, 3), (-8, 0))
    yield Part("head", (-52, -70, 80, 30), head, body, (20, -62), (-6, 10), lag=2)
    yield Part("eye", around(16), eye, "head", (10, -24))
    yield Part("brow", around(18, 14), brow, "head", (11, -38))


REX = Puppet("Rex", list(parts()))

IDLE = Act(
    96,
    {
        "trunk": Keys({0: Pose(), 24: Pose(wide=1.02, high=0.97), 48: Pose(turn=-3), 72: Pose(wide=1.02, high=0.97), 95: Pose()}),
        "head": Keys({0: Pose(), 18: Pose(turn=-7), 40: Pose(turn=-7), 56: Pose(turn=9), 80: Pose(turn=9), 95: Pose()}),
        "tail": wag(9, 3),
        "near arm": wag(10, 4),
        "far arm": wag(-10, 4),
        "jaw": Keys({0: Pose(), 58: Pose(), 64: Pose(turn=16), 74: Pose(turn=16), 80: Pose(), 95: Pose()}),
        "eye": blink(0.3, 0.08),
    },
)
ROAR = 10, 36  # from frame to frame
CHEER = Act(
    48,
    {
        "trunk": Keys(
            {
                0: Pose(),
                5: Pose(wide=1.1, high=0.86),
                13: (Pose(y=-26, turn=-9, wide=0.96, high=1.05), ease_out),
                20: (Pose(turn=-6, wide=1.08, high=0.9), ease_in),
                28: (Pose(y=-20, turn=-9, wide=0.96, high=1.04), ease_out),
                35: (Pose(turn=-5, wide=1.07, high=0.92), ease_in),
                47: Pose(),
            }
        ),
        "head": Keys({0: Pose(), ROAR[0]: Pose(turn=-17), ROAR[1]: Pose(turn=-17), 47: Pose()}),
        "jaw": Keys({0: Pose(), ROAR[0]: Pose(turn=31), ROAR[1]: Pose(turn=28), 44: Pose(), 47: Pose()}),
        "tail": wag(18, 4),
        "near arm": wag(26, 5),
        "far arm": wag(-26, 5),
        "near leg": wag(12, 2),
        "far leg": wag(-12, 2),
        "brow": Keys({0: Pose(), ROAR[0]: Pose(y=-4), ROAR[1]: Pose(y=-4), 47: Pose()}),
    },
)
SIGH = Act(
    40,
    {
        "trunk": Keys({0: Pose(), 10: Pose(turn=4, wide=1.05, high=0.9), 28: Pose(turn=4, wide=1.05, high=0.9), 39: Pose()}),
        "head": Keys({0: Pose(), 10: Pose(turn=22), 28: Pose(turn=20), 39: Pose()}),
        "tail": Keys({0: Pose(), 10: Pose(turn=-24), 28: Pose(turn=-24), 39: Pose()}),
        "eye": blink(0.5, 0.5),
    },
)
REST = Act(1)


def portrait(art, act=REST, frame=0):
    """Around her middle, about 180 wide."""
    with art.at(4, 84):
        REX.draw(art, act, frame)
