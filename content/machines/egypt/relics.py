"""What lies in the tomb, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD, INK, mix
from machines.egypt import cat
from machines.egypt.cat import CARNELIAN, LAPIS, TURQUOISE
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import ball, gilded, inked, line, shaded

STONES = LAPIS, TURQUOISE, CARNELIAN


def guard(art, t):
    """The black cat, against the moon."""
    art.glow(0, 0, 64, "#ffe9a0", 0.8)
    art.circle(0, 2, 50, art.rad("#fffdf0 0,#fff0b8 .7,#f0c05a 1"), **inked(2.2))
    with art.at(0, 4, 0.62):
        cat.portrait(art, cat.CHEER, round(t * (cat.CHEER.length - 1)))


def feathers(art, side, rows, length):
    """A spread wing that begins at 0, 0: feathers hang from its upper edge."""
    for row, (count, long) in enumerate(rows):
        for number in range(count, -1, -1):
            x, fall = side * (8 + number * length / count), long * (1 - 0.35 * number / count)
            colour = STONES[(row + number) % 2] if row else CARNELIAN
            art.path(f"M{x - 5.5:.1f} {-6 - number * 0.9:.1f}h11l{side * (2 + number * 0.8):.1f} {fall:.1f}q-6 7 -12 0Z", shaded(art, colour), **inked(1.3))
    tip = side * (14 + length)
    art.path(f"M0 -12Q{tip * 0.5:.0f} -26 {tip:.0f} {-16}Q{tip * 0.6:.0f} -6 0 2Z", art.lin(GOLD), **inked(1.8))


def scarab(art, t):
    """It spreads its wings."""
    spread = moves.hump(t)
    for side in -1, 1:
        with art.at(side * 10, -10 + 4 * spread, 1, -side * (8 + 16 * spread)):
            feathers(art, side, ((5, 30), (5, 20)), 38)
    for side in -1, 1:
        line(art, f"M{side * 14} -14L{side * 30} -34L{side * 22} -44M{side * 16} 26L{side * 30} 38L{side * 25} 48", INK, 7)
        line(art, f"M{side * 14} -14L{side * 30} -34L{side * 22} -44M{side * 16} 26L{side * 30} 38L{side * 25} 48", "#ffc83a", 3.6)
    art.ellipse(0, 12, 27, 33, art.rad("#b8fff4 0,#28c8c0 .4,#0c5a8a 1", 0.38, 0.3, 0.8), **inked(2.8))
    line(art, "M0 -8V44M-24 -2Q0 8 24 -2", INK, 2.6)
    art.path("M-20 -18Q0 -36 20 -18Q16 -6 0 -6T-20 -18Z", art.lin(GOLD), **inked(2.2))
    ball(art, 0, -44, 11, "#ff7a2a", 2.2)
    art.ellipse(-10, 6, 5, 13, "#fff", opacity=".5", transform="rotate(14 -10 6)")


def watching_eye(art, t):
    """The eye that sees all, and winks."""
    shut = 1 - 0.86 * moves.hump(t, 0.3, 0.6)
    for colour, width in (INK, 15), ("#ffc83a", 9.5):
        line(art, "M-52 -26Q-4 -54 54 -22", colour, width)
        line(art, "M-4 18Q-8 34 -16 46M14 16C22 44 44 46 46 32C46 24 36 24 36 31", colour, width * 0.85)
    with art.group(transform=f"translate(0 -4) scale(1 {shut:.3f})"):
        shape = "M-54 2Q-10 -32 28 -18Q44 -12 58 4Q36 20 6 20T-54 2Z"
        art.path(shape, "#fffbee", stroke=INK, stroke_width="9", stroke_linejoin="round")
        art.path(shape, "#fffbee", stroke="#ffc83a", stroke_width="4.5", stroke_linejoin="round")
        art.circle(4, -1, 17, art.rad("#8ab4ff 0,#2a4cd0 .6,#0c1460 1", 0.4, 0.35, 0.7), **inked(2))
        art.circle(4, -1, 8, INK)
        art.circle(-2, -7, 4, "#fff")


def ankh(art, t):
    """The key of life."""
    shape = "M0 -56C18 -56 28 -42 24 -26C21 -14 13 -6 10 0L44 -3V17L10 14L14 54H-14L-10 14L-44 17V-3L-10 0C-13 -6 -21 -14 -24 -26C-28 -42 -18 -56 0 -56ZM0 -40C-10 -40 -13 -32 -10 -24C-8 -17 -4 -11 0 -6C4 -11 8 -17 10 -24C13 -32 10 -40 0 -40Z"
    art.path(shape, art.lin(GOLD), fill_rule="evenodd", **inked(3))
    art.path(shape, "none", stroke="#fffbe0", stroke_width="1.2", opacity=".8", transform="translate(0 -1) scale(.96)")
    art.gem(0, 7, 9, "#f0343a", 8)
    for x, y, w, h in (-37, 1, 19, 11), (18, 1, 19, 11):
        art.rr(x, y, w, h, 3, shaded(art, LAPIS), **inked(1.2))
    for y in 22, 35:
        art.rr(-7, y, 14, 9, 2.5, shaded(art, TURQUOISE if y == 22 else CARNELIAN), **inked(1.2))


def pyramid(art, t):
    """The sun rises behind it, and its tip is of gold."""
    rise = -14 - 16 * moves.hump(t)
    art.glow(0, rise - 6, 58, "#fff0a0", 0.95)
    art.rays(0, rise - 6, 56, 14, "#fffbe0", 0.9, 26 * t)
    ball(art, 0, rise - 6, 19, "#ff9a2a", 2)
    art.path("M0 -44L58 36H-58Z", art.lin("#ffe9a8 0,#f0b858 .6,#c8843a 1"), **inked(2.8))
    art.path("M0 -44L58 36H14Z", "#8a4a1a", opacity=".45")
    for y in -14, 2, 18:
        half = (y + 44) * 0.72
        line(art, f"M{-half:.0f} {y}H{half:.0f}", "#9a5a24", 2, opacity=".7")
    for x, y in (-12, -6), (8, -6), (-24, 10), (0, 10), (24, 10), (-36, 26), (-12, 26), (12, 26), (36, 26):
        line(art, f"M{x} {y - 8}v8", "#9a5a24", 2, opacity=".6")
    art.path("M0 -44L17 -21H-17Z", art.lin(GOLD), **inked(2))


STATUE = cat.seated("Statue", cat.STONE)


def statue(art, t):
    """Of lapis, and not as empty as it looks."""
    art.glow(0, 0, 64, "#ffd24a", 0.6 + 0.4 * moves.hump(t))
    art.circle(0, -2, 48, art.rad("#ffe27a 0,#ff9a2a .7,#d8501c 1"), stroke=art.lin(GOLD), stroke_width="5")
    with art.at(0, 3, 0.6, 5 * math.sin(5 * math.tau * t) * moves.hump(t, 0, 0.5)):
        cat.portrait(art, cat.CHEER if t > 0.5 else cat.REST, 12 * (t > 0.5), STATUE)


def inlaid(art, character, colour, t):
    """A heavy letter of gold; its face is striped in enamel and gold, as the cloth of a ruler is."""
    size = {"Q": 88, "10": 78}.get(character, 96)
    gold = "#fffbe0 0,#ffd24a .45,#c8781a 1"
    dark = mix(colour, INK, 0.6)
    layers = (INK, INK, 24, 5), (INK, INK, 24, 0), ("#8a4a12", "#8a4a12", 18, 3.5), (gold, "#ffd24a", 17, 0), ("#fffbe0", "#fffbe0", 9, -0.8)
    bands = art.define(f'<pattern id="@" width="20" height="17" patternUnits="userSpaceOnUse" y="4"><path d="M0 0H20V4.5H0Z" fill="#ffe27a"/><path d="M0 4.5H20V6H0Z" fill="{dark}"/></pattern>')
    art.arc(0, -1, character, size, 0, "slab", layers=(*layers, (dark, dark, 6, 0.6), (enamel(colour), "none", 0, 0), (f"url(#{bands})", "none", 0, 0)))
    if t:
        art.twinkle(-36 + 72 * t, -30 + 16 * t, 18 * moves.hump(t))


def nemes(art):
    """The striped cloth of a ruler, and a golden snake."""
    for side in -1, 1:
        cloth = f"M{side * 20} -150C{side * 90} -146 {side * 112} -80 {side * 118} -10L{side * 140} 96L{side * 88} 104C{side * 96} 40 {side * 84} -30 {side * 70} -70L0 -92V-150Z"
        art.path(cloth, art.lin("#ffe88a 0,#ffc02a .6,#c8781a 1"), **inked(4))
        with art.clip(f'<path d="{cloth}"/>'):
            for step in range(10):
                line(art, f"M0 {-138 + step * 26}Q{side * 70} {-140 + step * 26} {side * 160} {-110 + step * 26}", "#1c3cb8", 11)
        art.path(cloth, **inked(4))
    art.path("M-92 -58Q0 -112 92 -58L88 -36Q0 -86 -88 -36Z", art.lin(GOLD), **inked(4))
    line(art, "M0 -84C-12 -104 14 -116 4 -140", INK, 21)
    line(art, "M0 -84C-12 -104 14 -116 4 -140", "#ffc83a", 13)
    art.path("M-16 -138C-16 -164 20 -166 20 -140Q2 -122 -16 -138Z", shaded(art, TURQUOISE), **inked(3.4))
    art.circle(2, -146, 5, CARNELIAN, **inked(2))


def plate(art, colour):
    """The disc of the sun, in a broad collar of stones."""
    art.circle(0, 0, 61, art.lin(GOLD), **inked(2.4))
    for step in range(24):
        with art.at(0, 0, 1, 15 * step):
            art.path("M-6.2 -58.5H6.2L5 -46H-5Z", shaded(art, STONES[step % 3]), **inked(1))
    art.circle(0, 0, 46, art.lin(GOLD), **inked(1.6))
    art.circle(0, 0, 42, art.rad(f"#fffbd0 0,{colour} .55,{mix(colour, '#5a1008', 0.6)} 1", 0.5, 0.4, 0.65), **inked(1.6))


def column(art, x, top, foot, wide, colours=STONES):
    """Of papyrus: a bundle that opens at its top."""
    art.path(f"M{x - wide * 0.4:.0f} {foot}L{x - wide * 0.46:.0f} {top + 60}H{x + wide * 0.46:.0f}L{x + wide * 0.4:.0f} {foot}Z", art.lin("#9a5a2a 0,#f4c87a .3,#ffe4a0 .42,#d8964a .7,#7a3c1a 1", 1, 0), **inked(2))
    for number in range(3):
        art.rr(x - wide * 0.48, top + 66 + number * 12, wide * 0.96, 9, 2, art.lin(f"{mix(colours[number], INK, 0.4)} 0,{colours[number]} .35,{mix(colours[number], INK, 0.5)} 1", 1, 0), **inked(1.2))
    art.path(f"M{x - wide * 0.42:.0f} {top + 64}C{x - wide * 0.5:.0f} {top + 34} {x - wide * 0.8:.0f} {top + 20} {x - wide * 0.78:.0f} {top}H{x + wide * 0.78:.0f}C{x + wide * 0.8:.0f} {top + 20} {x + wide * 0.5:.0f} {top + 34} {x + wide * 0.42:.0f} {top + 64}Z", art.lin("#8a4a24 0,#f0c070 .3,#ffe4a0 .42,#c8843a .7,#6a3216 1", 1, 0), **inked(2))
    for step in range(-3, 4):
        line(art, f"M{x + step * wide * 0.11:.0f} {top + 62}Q{x + step * wide * 0.13:.0f} {top + 30} {x + step * wide * 0.22:.0f} {top + 6}", colours[step % 3], 5, opacity=".85")
    gilded(art, x - wide * 0.5, foot - 18, wide, 18, 3)
