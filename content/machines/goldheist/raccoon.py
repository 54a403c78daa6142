"""The raccoon who knows the vault, his feet at 0, 0."""

from kit.palette import INK
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import SIDES, Act, Keys, Part, Pose, Puppet, ease_in, ease_out, mirrored, wag
from machines.parts.stage import around

FUR, PALE, MASK, SHIRT, CAP = "#8a94a8", "#f0f2f8", "#3a3e54", "#f4f0e4", "#2c4a8c"


def tail(art):
    shape = "M0 0C30 10 70 6 84 -34C94 -66 70 -92 52 -78C40 -66 56 -50 48 -34C38 -18 14 -20 0 -24Z"
    art.path(shape, shaded(art, FUR), **inked(2.8))
    with art.clip(f'<path d="{shape}"/>'):
        for d in "M20 -30L36 20", "M40 -40L78 -4", "M46 -54L100 -36", "M44 -70L96 -70":
            line(art, d, MASK, 13)
    art.path(shape, **inked(2.8))


def body(art):
    shape = "M0 -112C-34 -112 -48 -70 -50 -44C-52 -8 -32 2 0 2S52 -8 50 -44C48 -70 34 -112 0 -112Z"
    art.path(shape, shaded(art, SHIRT), **inked(3))
    with art.clip(f'<path d="{shape}"/>'):
        for y in range(-102, 0, 20):
            art.path(f"M-60 {y}Q0 {y + 12} 60 {y}V{y + 10}Q0 {y + 22} -60 {y + 10}Z", "#3a3e54")
        art.rr(-60, -20, 120, 30, 0, shaded(art, CAP))
        art.rr(-60, -24, 120, 9, 0, shaded(art, "#6a3a22"))
        art.path("M-60 -120H-20C-44 -80 -44 -30 -30 4H-60Z", "#fff", opacity=".3")
    art.path(shape, **inked(3))
    art.rr(-10, -28, 20, 16, 4, shaded(art, "#ffd24a"), **inked(1.8))


def foot(art):
    art.path("M-24 4C-30 -18 -12 -26 2 -25C20 -24 30 -12 26 4Q0 10 -24 4Z", shaded(art, MASK), **inked(2.6))
    for x in -10, 2, 14:
        line(art, f"M{x} -6v8", INK, 2.2)


def arm(art):
    """The right one, hanging down."""
    for colour, width in (INK, 23), (SHIRT, 17):
        line(art, "M0 0C12 8 14 20 10 30", colour, width)
    for y in 6, 20:
        line(art, f"M{1 + y * 0.4:.0f} {y + 3}l16 -5", MASK, 5)
    art.ellipse(8, 42, 12, 13, shaded(art, MASK), **inked(2.4))
    for x in 3, 9, 14:
        line(art, f"M{x} 46v7", INK, 1.8)


def head(art):
    for side in -1, 1:
        art.path(f"M{side * 22} -50C{side * 26} -78 {side * 50} -84 {side * 58} -72C{side * 66} -56 {side * 58} -36 {side * 46} -28Z", shaded(art, FUR), **inked(2.8))
        art.path(f"M{side * 34} -52C{side * 38} -66 {side * 50} -70 {side * 53} -62C{side * 55} -52 {side * 50} -44 {side * 46} -40Z", shaded(art, "#e8a0a8"), **inked(1.4))
    face = "M0 -66C-46 -66 -58 -34 -64 -8L-74 4L-58 10L-62 22L-40 22C-26 34 -12 36 0 36S26 34 40 22L62 22L58 10L74 4L64 -8C58 -34 46 -66 0 -66Z"
    art.path(face, shaded(art, FUR), **inked(3))
    for side in -1, 1:
        art.path(f"M{side * 6} -32Q{side * 30} -46 {side * 52} -18Q{side * 30} -30 {side * 8} -20Z", PALE)
        patch = f"M{side * 5} -18C{side * 24} -32 {side * 52} -20 {side * 62} 6C{side * 48} 18 {side * 26} 16 {side * 12} 6Z"
        art.path(patch, shaded(art, MASK), **inked(1.6))
    art.path("M0 -8C-14 -8 -32 6 -30 18C-26 32 -12 34 0 34S26 32 30 18C32 6 14 -8 0 -8Z", shaded(art, PALE), **inked(2))
    art.path("M-11 2Q0 -6 11 2Q9 12 0 14Q-9 12 -11 2Z", "#1c1c2c", **inked(1.6))
    art.ellipse(-3, 2, 4, 2, "#fff", opacity=".8")
    line(art, "M0 14V19M-12 19Q-5 27 0 19Q8 28 15 17", INK, 2.6)


def eyes(art):
    for side in -1, 1:
        art.ellipse(side * 24, 0, 10, 10.5, "#ffffff", **inked(1.8))
        art.circle(side * 23, 1, 6.6, "#ffb02a")
        art.circle(side * 23, 1, 3.8, INK)
        art.circle(side * 23 - 2.4, -2.6, 2.4, "#fff")


def cap(art):
    art.path("M-44 -42C-48 -82 -20 -96 4 -94C34 -92 50 -70 46 -46Q0 -62 -44 -42Z", shaded(art, CAP), **inked(2.8))
    for d in "M-20 -88Q-30 -70 -28 -52", "M4 -94V-56", "M28 -88Q36 -70 32 -54":
        line(art, d, "#1a2c5c", 2.2)
    art.path("M-52 -40Q-10 -66 50 -46Q30 -34 4 -40Q-30 -42 -52 -40Z", shaded(art, "#4a72c8"), **inked(2.4))
    ball(art, 4, -95, 5, "#4a72c8", 2)


def ingot(art, x=0, y=0, size=1.0, turn=0):
    with art.at(x, y, size, turn):
        art.path("M-26 14L-20 -8H22L30 14Z", art.lin("#fff6b8 0,#ffc83a .5,#d8861c 1"), **inked(2.2))
        art.path("M-20 -8L-12 -17H28L22 -8Z", art.lin("#ffffff 0,#ffe27a 1"), **inked(2.2))
        art.path("M22 -8L28 -17L37 4L30 14Z", shaded(art, "#d8861c"), **inked(2.2))
        line(art, "M-10 4H12", "#a85c10", 3.4)


def loot(art):
    """What he holds above his head."""
    ingot(art, -4, 0, 1.15)
    art.twinkle(16, -16, 14)


def parts():
    yield Part("ground", around(82, 15), lambda art: art.glow(0, 0, 80, INK, 0.7, 13))
    yield Part("tail", (-16, -100, 104, 22), tail, "ground", (36, -14))
    for side, sign in SIDES.items():
        yield Part(f"{side} foot", (-34, -32, 34, 12), foot, "ground", (sign * 26, 0))
    yield Part("body", (-60, -120, 60, 10), body, "ground", (0, -8))
    yield Part("head", (-82, -92, 82, 42), head, "body", (0, -124), (0, 26), lag=1)
    yield Part("eyes", around(38, 14), eyes, "head", (0, -6))
    yield Part("cap", (-58, -106, 58, -30), cap, "head", lag=1)
    for side, sign in SIDES.items():
        yield Part(f"{side} arm", (-34, -18, 34, 62), mirrored(arm, sign), "body", (sign * 42, -88))
    yield Part("loot", around(52, 36), loot, "ground", (0, -250))


RACCOON = Puppet("Raccoon", list(parts()))
GONE = {"loot": Pose(alpha=0)}


# He throws a bar of gold up, and catches it.
JUGGLING = Act(
    30,
    {
        "body": Keys({0: Pose(), 4: Pose(high=0.9, wide=1.06), 10: (Pose(high=1.07, wide=0.96), ease_out), 22: Pose(high=0.94, wide=1.04), 29: Pose()}),
        "head": Keys({0: Pose(), 10: Pose(turn=-9, y=-4), 22: Pose(turn=5), 29: Pose()}),
        "left arm": Pose(turn=112),
        "right arm": Pose(turn=-112),
        "loot": Keys({0: Pose(), 12: (Pose(y=-42, turn=170), ease_out), 24: (Pose(turn=360), ease_in), 29: Pose(turn=360)}),
        "tail": wag(14, 2),
    },
)
REST = Act(1, {"left arm": Pose(turn=112), "right arm": Pose(turn=-112)})
STANDING = Act(1, GONE)


def portrait(art, act=STANDING, frame=0):
    """His head, around its middle."""
    with art.at(0, 142):
        RACCOON.draw(art, act, frame)
