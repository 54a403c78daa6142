"""The father of the gods, the nymphs whom he looks for, and the cyclops who hides among them."""

from dataclasses import replace

from kit.palette import GOLD, INK
from machines.parts.figure import act, dressed, figure, stance
from machines.parts.paint import ball, inked, line, rounded, shaded
from machines.parts.puppet import Act, Keys, Part, Puppet, ease_in, ease_out, mirrored
from machines.parts.stage import around

SNOW, AZURE = "#eef2ff", "#2a7ae8"
BOLT = "M-4 -52L26 -50L10 -18L30 -20L-14 52L-2 6L-24 8Z"


def bolt(art, size=1.0, turn=0.0):
    with art.at(0, 0, size, turn):
        art.glow(0, 0, 56, "#8af0ff", 0.8)
        art.path(BOLT, art.lin("#ffffff 0,#fff27a .4,#ffb01a 1"), stroke=INK, stroke_width="5", stroke_linejoin="round")
        art.path(BOLT, art.lin("#ffffff 0,#fff27a .4,#ffb01a 1"))
        line(art, "M2 -44L18 -43L4 -13", "#ffffff", 4)


def held(art):
    with art.at(0, 12):
        bolt(art, 0.86, 12)


def laurel(art, y=-66, wide=36):
    """Of gold, around a head."""
    for side in -1, 1:
        for step in range(5):
            t = step / 4.6
            x, top = side * wide * (1 - t * 0.9), y + 12 - 20 * t
            with art.at(x, top, 1, side * (40 - 56 * t)):
                art.path("M0 4Q-8 -6 0 -17Q8 -6 0 4Z", art.lin(GOLD), **inked(1.4))
    ball(art, 0, y - 9, 4.5, "#38a8ff", 1.3)


def toga(art):
    art.path("M-34 -100H34C46 -70 52 -36 46 -8Q0 6 -46 -8C-52 -36 -46 -70 -34 -100Z", rounded(art, SNOW), **inked())
    art.path("M-36 -98L-6 -101L48 -24L46 0Q36 4 24 2L-43 -70Z", shaded(art, AZURE), **inked(1.8))
    line(art, "M-9 -98L45 -28M-41 -74L22 0", "#ffd24a", 4)
    for start, end in ("-24 -88", "38 -8"), ("-34 -82", "30 -3"):
        line(art, f"M{start}L{end}", "#0c3a94", 1.6, opacity=".6")
    ball(art, -25, -94, 7, "#ffd24a", 1.8)


def skirt(art):
    hem = "M-45 -18H45L58 40Q44 52 30 46Q15 54 0 48Q-15 54 -30 46Q-44 52 -58 40Z"
    art.path(hem, rounded(art, SNOW), **inked())
    for x in -26, -9, 9, 26:
        line(art, f"M{x * 0.8:.0f} -8L{x * 1.25:.0f} 40", "#9aa6d0", 2)
    art.path("M-46 -20H46L47 -7Q0 2 -47 -7Z", art.lin(GOLD), **inked(1.6))


def sandalled(art):
    art.path("M-12 70H12C26 64 42 70 42 82Q42 90 30 90H-12Z", shaded(art, "#c8842a"), **inked())
    art.path("M-14 -4H18C22 20 18 50 12 72H-10C-16 50 -16 20 -14 -4Z", rounded(art, "#f4b890"), **inked())
    for y in 46, 58:
        line(art, f"M-11 {y}L13 {y + 9}M13 {y}L-11 {y + 9}", "#c8842a", 3)


ZEUS = figure(
    "Zeus",
    replace(
        dressed(SNOW, SNOW, "#c8842a", hair=SNOW, skin="#f4b890", iris="#1c7ae0", hat=laurel, prop=held, beard=SNOW),
        leg=sandalled,
        hips=skirt,
        body=toga,
    ),
)
AT_EASE, HOLDING = (14, 8), (24, 40, 100)
IDLE = act(
    90,
    {
        0: stance(AT_EASE, HOLDING),
        20: stance((18, 14), (30, 54, 110), lean=2, nod=4, squash=0.02),
        46: stance((60, 165), (24, 40, 96), lean=-2, nod=-6),
        60: stance((56, 150), (26, 46, 104), lean=-2, nod=4),
        89: stance(AT_EASE, HOLDING),
    },
)
DELIGHTED = act(
    44,
    {
        0: stance(AT_EASE, HOLDING),
        6: stance((30, 60), (30, 60, 110), squash=0.12),
        14: (stance((150, 175), (150, 170, 190), nod=-8, y=-26, squash=-0.06, legs=16), ease_out),
        21: (stance((130, 160), (140, 165, 180), squash=0.1), ease_in),
        30: stance((20, 130), (150, 172, 190), nod=8, lean=4),
        43: stance(AT_EASE, HOLDING),
    },
)
HURLING = act(
    44,
    {
        0: stance(AT_EASE, HOLDING),
        9: stance((70, 80), (170, 215, 250), lean=-14, nod=-6, x=-8),
        14: (stance((30, 20), (80, 84, 90), lean=18, nod=10, x=12, squash=0.05), ease_in),
        24: stance((26, 20), (70, 76, 86), lean=14, nod=8, x=10),
        43: stance(AT_EASE, HOLDING),
    },
)
BRANDISHING = act(
    24,
    {
        0: stance((20, 30), (48, 150, 186)),
        5: stance((30, 60), (60, 170, 214), lean=-4, nod=-6),
        11: stance((24, 40), (50, 130, 160), lean=5, nod=5),
        17: stance((30, 60), (60, 170, 210), lean=-3, nod=-4),
        23: stance((20, 30), (48, 150, 186)),
    },
)
REST = Act(1, {name: keys.at(0) for name, keys in IDLE.tracks.items() if isinstance(keys, Keys)})

GOWNS = ("#ff8ab8", "#f04a8a", "#8a2a1c")  # gown, sash, hair


def arm(art):
    for colour, width in (INK, 13), ("#ffd0b0", 9):
        line(art, "M0 0C16 -6 24 -22 20 -40", colour, width)
    ball(art, 20, -42, 6.5, "#ffd0b0", 1.8)


def nymph_body(art):
    art.path("M-24 34C-30 4 -24 -26 -16 -32H16C24 -26 30 4 24 34Z", shaded(art, GOWNS[0]), **inked(2.2))
    art.path("M-17 -32L6 6L20 -14L16 -32Z", shaded(art, "#ffffff"), **inked(1.6))
    art.path("M-25 4Q0 14 25 4L25 14Q0 24 -26 14Z", art.lin(GOLD), **inked(1.6))
    ball(art, -14, -28, 4, "#38a8ff", 1.3)


def nymph_head(art):
    art.path("M-26 -14C-34 -52 34 -52 26 -14C34 6 30 26 22 34L12 6H-12L-22 34C-30 26 -34 6 -26 -14Z", shaded(art, GOWNS[2]), **inked(2))
    art.path("M-20 -18C-22 -44 22 -44 20 -18C20 0 10 10 0 10S-20 0 -20 -18Z", shaded(art, "#ffd8bc"), **inked(2))
    art.path("M-21 -20Q-14 -38 4 -36Q18 -34 21 -20C16 -50 -16 -50 -21 -20Z", shaded(art, GOWNS[2]), **inked(1.6))
    for side in -1, 1:
        art.circle(side * 8.5, -13, 4.6, "#fff", **inked(1.3))
        art.circle(side * 8.5, -12, 2.9, INK)
        line(art, f"M{side * 12} -17l{side * 4} -3", INK, 1.8)
        art.glow(side * 13, -4, 7, "#ff4a78", 0.7, 5)
    art.path("M-6 -3Q0 4 6 -3Q4 6 0 6T-6 -3Z", "#d41c50", **inked(1.2))
    laurel(art, -38, 20)


NYMPH = Puppet(
    "Nymph",
    [
        Part("left arm", (-34, -56, 12, 12), mirrored(arm, -1), "body", (-18, -24)),
        Part("right arm", (-12, -56, 34, 12), arm, "body", (18, -24)),
        Part("body", around(38, 42), nymph_body),
        Part("head", (-44, -70, 44, 42), nymph_head, "body", (0, -40), (0, 8), lag=2),
    ],
)


def brute_body(art):
    art.path("M-40 44C-50 0 -40 -30 -22 -34H22C40 -30 50 0 40 44Z", shaded(art, "#8a9a4a"), **inked(2.4))
    art.path("M-38 -14L34 44H40C46 20 46 0 40 -14L10 -34H-20Z", shaded(art, "#a8683a"), **inked(1.8))
    for x, y in (-6, -16), (14, 2), (26, 22), (18, -20):
        art.circle(x, y, 4, "#5c2e18", opacity=".7")


def brute_head(art):
    for side in -1, 1:
        art.path(f"M{side * 34} -16Q{side * 52} -30 {side * 46} -8Q{side * 40} 0 {side * 33} -4Z", shaded(art, "#8a9a4a"), **inked(2))
    art.path("M-38 -18C-40 -62 40 -62 38 -18C38 14 20 26 0 26S-38 14 -38 -18Z", shaded(art, "#9cb056"), **inked(2.6))
    art.path("M-8 -54L0 -76L8 -54Z", shaded(art, "#fff4d8"), **inked(2))
    art.path("M-22 6Q0 0 22 6Q16 20 0 20T-22 6Z", "#6a0c24", **inked(1.8))
    for x, up in (-13, 1), (13, 1), (-4, 0), (5, 0):
        art.path(f"M{x - 4} {4 if up else 19}L{x} {14 if up else 11}L{x + 4} {4 if up else 19}Z", "#fffbe8", **inked(1))


def brute_eye(art):
    art.circle(0, 0, 18, "#fff", **inked(2.4))
    art.circle(0, 1, 10, art.rad("#ffb03a 0,#d8401a 1"), **inked(1.4))
    art.circle(0, 1, 5, INK)
    art.circle(-5, -5, 3.4, "#fff")


def brow(art):
    line(art, "M-22 4Q0 -10 22 4", INK, 8)


def brute_arm(art):
    for colour, width in (INK, 20), ("#9cb056", 14.5):
        line(art, "M0 0C18 -2 28 -16 24 -34", colour, width)
    ball(art, 24, -38, 11, "#9cb056", 2.2)


CYCLOPS = Puppet(
    "Cyclops",
    [
        Part("left arm", (-44, -56, 14, 14), mirrored(brute_arm, -1), "body", (-34, -18)),
        Part("right arm", (-14, -56, 44, 14), brute_arm, "body", (34, -18)),
        Part("body", around(54, 50), brute_body),
        Part("head", (-58, -84, 58, 34), brute_head, "body", (0, -50), (0, 12), lag=1),
        Part("eye", around(22), brute_eye, "head", (0, -24)),
        Part("brow", around(28, 12), brow, "head", (0, -44)),
    ],
)


def thunderer(art, t):
    """For a cell of 120: he shakes his bolt, and the sky grows dark behind him."""
    art.circle(0, -2, 57, art.lin(GOLD), **inked(2.6))
    art.circle(0, -2, 52, art.lin("#1c1458 0,#4a3cb8 .55,#a8a0ff 1"), **inked(1.6))
    with art.clip('<path d="M-80 -90H80V50Q0 60 -80 50Z"/>'), art.at(-10, 134, 0.62):
        ZEUS.draw(art, BRANDISHING, round(t * (BRANDISHING.length - 1)))
