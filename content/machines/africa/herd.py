"""Who lives on the savanna, and what its people make, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD, INK, mix
from machines.africa import lion, masks
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import Act, Keys, Pose

GREY, SAND, SPOTS, NIGHT = "#8a9ac0", "#ffc850", "#b85a1c", "#2a1c30"
RED, OCHRE, CREAM, TEAL = "#d8341c", "#ffb02a", "#fff0d0", "#12a08a"
BEADS = RED, CREAM, OCHRE, "#1c1420", TEAL, CREAM

ROAR = Act(
    40,
    {
        "mane": Keys({0: Pose(), 6: Pose(wide=0.92, high=0.92, y=3), 13: Pose(wide=1.12, high=1.12, turn=-7), 20: Pose(wide=1.1, high=1.1, turn=7), 28: Pose(wide=1.12, high=1.12, turn=-5), 39: Pose()}),
        "jaw": Keys({0: Pose(high=0.25), 6: Pose(high=0.25), 12: Pose(high=1.3), 29: Pose(high=1.3), 37: Pose(high=0.25), 39: Pose(high=0.25)}),
    },
)


def king(art, t):
    """The lion's head; he roars."""
    frame = round(t * (ROAR.length - 1))
    with art.at(14, 74, 0.98):
        lion.LION.draw(art, ROAR, frame, without=("ground", "tail", "body", "left paw", "right paw"))


def elephant(art, t):
    """She lifts her trunk, and her ears flap."""
    lift, flap = moves.hump(t, 0.08, 0.95), 1 - 0.24 * math.sin(3 * math.tau * t) ** 2
    skin = shaded(art, GREY)
    for side in -1, 1:
        with art.group(transform=f"scale({side * flap:.3f} 1)"):
            art.path("M14 -36C34 -58 62 -46 60 -14C58 12 46 28 32 22C22 18 16 4 14 -8Z", skin, **inked(2.8))
            art.path("M22 -32C36 -46 52 -38 51 -14C49 6 42 16 34 13C26 8 22 -4 21 -14Z", shaded(art, "#f0a0b0"), opacity=".85")
    art.path("M-29 -20C-31 -52 31 -52 29 -20C28 4 20 20 0 20S-28 4 -29 -20Z", skin, **inked(2.8))
    for side in -1, 1:  # tusks
        art.path(f"M{side * 11} 12C{side * 13} 28 {side * 22} 34 {side * 32} 30C{side * 28} 24 {side * 22} 18 {side * 20} 6Z", art.lin("#ffffff 0,#ffe8c0 1"), **inked(2))
    bend = lambda rest, up: round(rest + (up - rest) * lift)
    tip = f"{bend(-2, 2)} {bend(24, 40)} {bend(-4, 38)} {bend(42, 44)} {bend(8, 42)} {bend(48, 8)}"
    trunk = f"M0 4C{tip}Q{bend(17, 44)} {bend(51, -18)} {bend(20, 52)} {bend(42, -30)}"
    for colour, width in (INK, 25), (GREY, 19.5), ("#a8b6d4", 8):
        line(art, trunk, colour, width)
    for side in -1, 1:
        art.circle(side * 15, -15, 5.6, "#fff", **inked(1.6))
        art.circle(side * 15 + 0.5, -14.5, 3.4, INK)
        art.circle(side * 15 - 0.6, -16, 1.3, "#fff")
        line(art, f"M{side * 9} -24q{side * 7} -5 {side * 13} 0", "#4a587c", 2.6)
    line(art, "M-9 -33Q0 -30 9 -33M-6 -27Q0 -25 6 -27", "#5a6a94", 2, opacity=".8")
    for turn in -16, 0, 16:  # a little hair
        with art.at(0, -43, 1, turn):
            line(art, "M0 2Q1 -5 0 -10", INK, 2.2)


def giraffe(art, t):
    """She chews, and her tongue comes out for more."""
    sway, chew = 6 * math.sin(math.tau * t), 3 * math.sin(4 * math.tau * t)
    with art.at(0, 60, 1, sway):
        neck = "M-13 -40C-14 -20 -18 -8 -24 2H26C18 -8 15 -20 14 -40Z"
        art.path(neck, shaded(art, SAND), **inked(2.8))
        with art.clip(f'<path d="{neck}"/>'):
            for x, y, r in (-9, -22, 8), (9, -24, 7), (0, -8, 9), (-18, -4, 7), (18, -5, 8):
                art.path(f"M{x - r} {y}l{r * 0.6:.1f} {-r}l{r} 1l{r * 0.4:.1f} {r}l{-r * 0.7:.1f} {r * 0.8:.1f}l{-r} -1Z", SPOTS)
        with art.at(0, -66, 1, -sway * 1.6):
            for side in -1, 1:
                line(art, f"M{side * 9} -30L{side * 12} -48", INK, 10)
                line(art, f"M{side * 9} -30L{side * 12} -48", SAND, 5.6)
                ball(art, side * 12, -50, 6.4, SPOTS, 2)
                with art.at(side * 25, -22, 1, side * (58 + 14 * math.sin(3 * math.tau * t))):
                    art.path("M-6 8C-12 -8 -6 -22 0 -26C6 -22 12 -8 6 8Z", shaded(art, SAND), **inked(2.2))
                    art.path("M-3 4C-6 -6 -3 -14 0 -17C3 -14 6 -6 3 4Z", "#ff9a8a")
            tongue = moves.hump(t, 0.4, 0.8)
            if tongue > 0.05:
                art.path(f"M4 28Q{8 + 10 * tongue:.0f} {34 + 6 * tongue:.0f} {12 + 14 * tongue:.0f} {30 + 2 * tongue:.0f}Q{10 + 8 * tongue:.0f} 26 10 22Z", "#8a5ac0", **inked(1.8))
            art.path("M-25 -18C-26 -38 26 -38 25 -18C24 -4 18 8 16 18H-16C-18 8 -24 -4 -25 -18Z", shaded(art, SAND), **inked(2.8))
            for d in "M-6 -34l6 -3l7 4l-2 9l-8 2l-5 -5Z", "M-22 -14l5 -4l4 8l-4 6l-4 -2Z", "M22 -14l-5 -4l-4 8l4 6l4 -2Z":
                art.path(d, SPOTS)
            art.ellipse(chew * 0.5, 17, 21, 13, art.lin("#fffbe8 0,#ffe0a8 .6,#e0a860 1"), **inked(2.4))
            for side in -1, 1:
                art.ellipse(side * 8, 11, 2.6, 3.4, "#7a3a1c")
                art.circle(side * 17, -9, 7.4, "#fff", **inked(1.8))
                art.circle(side * 17 + 0.6, -8, 5, INK)
                art.circle(side * 17 - 1, -10.6, 2, "#fff")
                line(art, f"M{side * 22} -17l{side * 6} -4M{side * 17} -18l{side * 3} -6", INK, 2)
            line(art, f"M{-8 + chew:.1f} 22Q{chew:.1f} 27 {8 + chew:.1f} 22", "#7a3a1c", 2.4)


def zebra(art, t):
    """He tosses his mane."""
    toss = 12 * math.sin(2 * math.tau * t) * (1 - t)
    with art.at(0, 30, 1, toss):
        for side in -1, 1:
            with art.at(side * 20, -64, 1, side * 20 - toss):
                art.path("M-8 12C-14 -6 -6 -20 0 -25C6 -20 14 -6 8 12Z", shaded(art, "#ffffff"), **inked(2.4))
                art.path("M-4 8C-7 -4 -3 -13 0 -16C3 -13 7 -4 4 8Z", NIGHT)
        for number in range(5):
            with art.at(0, -66, 1, -28 + 14 * number - toss * 0.8):
                art.path("M-6 14L0 -24L6 14Z", (NIGHT, "#fff8f0")[number % 2], **inked(1.8))
        head = "M-27 -54C-28 -76 28 -76 27 -54C26 -34 19 -10 17 2H-17C-19 -10 -26 -34 -27 -54Z"
        art.path(head, art.lin("#ffffff 0,#fff6ec .6,#d8c4c8 1"))
        with art.clip(f'<path d="{head}"/>'):
            for y, bend in (-70, 8), (-57, 9), (-28, -9), (-16, -8), (-5, -6):
                for side in -1, 1:
                    line(art, f"M{side * 30} {y}Q{side * 16} {y + bend * 0.3:.0f} {side * 5} {y + bend}", NIGHT, 5.6)
            line(art, "M0 -74V-54", NIGHT, 5)
        art.path(head, **inked(2.8))
        art.path("M-19 -4C-22 18 -12 24 0 24S22 18 19 -4C12 -10 -12 -10 -19 -4Z", art.lin("#6a5a78 0,#3a2c44 .6,#1e1428 1"), **inked(2.4))
        for side in -1, 1:
            art.ellipse(side * 8, 5, 3.2, 4, "#120a18")
            art.circle(side * 16, -42, 7.4, "#fff", **inked(1.8))
            art.circle(side * 16 + 0.6, -41, 4.8, INK)
            art.circle(side * 16 - 1, -43.4, 1.9, "#fff")
        line(art, "M-7 15Q0 19 7 15", "#a890b0", 2.2)


def drum(art, x, y, size, colour, beat=0.0):
    """Its foot stands at x, y; a beat pushes its skin down."""
    with art.at(x, y, size):
        art.path("M-25 0C-20 -16 -22 -22 -30 -52H30C22 -22 20 -16 25 0Q0 7 -25 0Z", art.lin(f"{mix(colour, '#2a0808', 0.5)} 0,{mix(colour, '#ffffff', 0.35)} .32,{colour} .6,{mix(colour, '#2a0808', 0.6)} 1", 1, 0), **inked(2.6))
        for number in range(7):
            bead = number / 6 * 2 - 1
            art.path(f"M{bead * 25 - 5:.0f} -22l5 -9l5 9Z", (CREAM, OCHRE)[number % 2], **inked(1))
        for number in range(-3, 4):
            line(art, f"M{number * 9.4:.0f} {-52 - (9 - number * number) * 0.3 + 4:.0f}L{number * 7:.0f} -30", CREAM, 2)
        art.ellipse(0, -53 + 3 * beat, 31, 9, art.lin("#fffbe8 0,#ffe0a8 .6,#d89a50 1"), **inked(2.4))
        art.ellipse(0, -53 + 3 * beat, 22, 5.4, stroke="#c88a48", stroke_width="1.6", opacity=".7")


def drums(art, t):
    """Two, and nobody who would touch them."""
    art.glow(0, 0, 60, "#fff0b0", 0.8)
    hits = [abs(math.sin(3 * math.tau * t + shift)) * (t > 0) for shift in (0, math.pi / 2)]
    for side, x in zip((0, 1), (-27, 26)):
        drum(art, x, 34 - 4 * hits[side], 0.94, (RED, "#e08a1c")[side], hits[side])
        if hits[side] > 0.8:
            line(art, f"M{x - 22} -26l-7 -9M{x} -30v-11M{x + 22} -26l7 -9", "#fffbe0", 3.4)


def crate(art, t):
    """A mask looks out of it, and draws back."""
    art.glow(0, 0, 60, "#fff0b0", 0.8)
    with art.at(0, -12 - 10 * moves.hump(t, 0.1, 0.9), 1, 7 * math.sin(2 * math.tau * t)):
        with art.at(0, 0, 0.6):
            masks.heart(art)
    art.path("M-46 6H46L42 40H-42Z", art.lin("#ffd48a 0,#c8843a .5,#7a4418 1"), **inked(2.8))
    for y in 17, 29:
        line(art, f"M-44 {y}H44", "#7a4418", 2.2)
    for x in -36, 36:
        art.rr(x - 6, 4, 12, 37, 2, art.lin("#ffe4a8 0,#b8702c 1"), **inked(1.8))
        for y in 11, 34:
            art.circle(x, y, 1.9, INK)


def painted(art, character, colour, t):
    """Cut from a block of wood, and painted with a row of teeth."""
    size = {"10": 68, "Q": 92}.get(character, 92)
    hand = "title" if character == "Q" else "carved"  # whose own Q has a hole too small to see
    dark = mix(colour, INK, 0.62)
    wood = "#fffbe8 0,#ffe8b8 .5,#d8a05a 1"
    teeth = art.define(f'<pattern id="@" width="13" height="200" patternUnits="userSpaceOnUse" y="-100"><path d="M0 100L6.5 88L13 100L6.5 112Z" fill="{CREAM}"/></pattern>')
    layers = (INK, INK, 27, 6), (INK, INK, 27, 0), ("#8a4a1c", "#8a4a1c", 20, 3.5), (wood, "#ffe8b8", 19, 0)
    layers += (dark, dark, 6, 0.6), (enamel(colour), "none", 0, 0)
    with art.at(0, -2, 1, 4 * math.sin(math.tau * t)):
        art.arc(0, -4 if character == "Q" else 0, character, size, 0, hand, layers=(*layers, (f"url(#{teeth})", "none", 0, 0)))


def plate(art, colour):
    """A round shield of hide, in a ring of beads."""
    art.circle(0, 0, 59, art.lin("#e8843a 0,#a8441c .5,#5a1c10 1"), **inked(3))
    for number in range(30):
        angle = math.tau * number / 30
        ball(art, 52.5 * math.cos(angle), 52.5 * math.sin(angle), 4.7, BEADS[number % 6], 1.1)
    art.circle(0, 0, 45, art.lin(GOLD), **inked(2))
    art.circle(0, 0, 41, art.rad(f"#fffbe0 0,{colour} .6,{mix(colour, '#5a1008', 0.6)} 1", 0.5, 0.4, 0.65), **inked(1.6))


def wrap(art):
    """Cloth, wound high and pinned with a stone."""
    cloth = shaded(art, "#e8501c")
    art.path("M-84 -62C-116 -110 -96 -168 -40 -172C-30 -196 40 -200 52 -172C104 -166 112 -108 84 -62Q0 -104 -84 -62Z", cloth, **inked(4.4))
    for d, colour in ("M-92 -96Q-20 -150 96 -130", OCHRE), ("M-74 -150Q10 -158 70 -74", TEAL), ("M-30 -176Q40 -150 90 -96", OCHRE):
        line(art, d, mix(colour, INK, 0.5), 15)
        line(art, d, colour, 10)
    line(art, "M-86 -64Q0 -110 86 -64", INK, 24)
    line(art, "M-86 -64Q0 -110 86 -64", "#ffcf4a", 16)
    for number in range(9):
        x = -72 + number * 18
        ball(art, x, -88 + 0.0032 * x * x * 1.4, 5.6, BEADS[number % 6], 1.6)
    art.gem(0, -112, 19, "#1cb89a")
