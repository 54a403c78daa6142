"""What is served, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import INK, mix
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.symbols import sparkles
from machines.teafortwo import china
from machines.teafortwo.china import GOLD, MINT, PINK, PORCELAIN, rose

SILVER = "#ffffff 0,#e8f2f8 .25,#a0b4c8 .6,#dce8f0 .8,#6a8098 1"


def hostess(art, t):
    with art.at(-4, 46, 0.64):
        china.TEAPOT.draw(art, *((china.CHEERING, round(44 * t)) if t else (china.REST,)))


def saucer(art, y, half, band=MINT):
    art.ellipse(0, y + 3, half, half * 0.2, "#3c5a64", opacity=".5")
    art.ellipse(0, y, half, half * 0.2, art.lin(PORCELAIN), **inked(2.4))
    art.ellipse(0, y - 0.5, half * 0.86, half * 0.145, stroke=band, stroke_width="3")
    art.ellipse(0, y - 1, half * 0.6, half * 0.09, "#ffffff", stroke="#b8ccd0", stroke_width="1")


def cup(art, t):
    """The tea steams, and goes round."""
    for number in range(2):
        way = (t * 2 + number / 2) % 1 if t else 0.5
        x = -10 + 22 * number
        art.path(f"M{x} {-34 - 16 * way:.1f}q-9 -9 0 -17q9 -8 0 -16", stroke="#ffffff", stroke_width="5", stroke_linecap="round", opacity=round(0.85 * moves.hump(way), 2))
    saucer(art, 44, 56, PINK)
    for colour, width in (INK, 15), ("#fdfaf4", 9), (PINK, 3):
        line(art, "M36 -8C66 -18 62 26 26 26", colour, width)
    art.path("M-46 -20C-46 22 -26 42 0 42S46 22 46 -20Z", art.lin(PORCELAIN), **inked(3))
    art.path("M-44 2Q0 16 44 2Q40 14 34 22Q0 32 -34 22Q-40 14 -44 2Z", PINK, opacity=".9")
    art.ellipse(0, -20, 46, 12, art.lin("#ffffff 0,#d8e4e4 1"), **inked(2.6))
    art.ellipse(0, -18, 39, 8.5, art.lin("#e0a05a 0,#a85a1c 1"), stroke="#7a3c10", stroke_width="1.4")
    line(art, "M-46 -20A46 12 0 0 0 46 -20", GOLD, 2.6)
    for x in -20, 0, 20:
        rose(art, x, 13 - abs(x) * 0.12, 5.5, "#ffffff" if x else "#ff5a90")


def cupcake(art, x, y, size, colour=PINK, cherry="#e8243c"):
    with art.at(x, y, size):
        art.path("M-17 0L-12 24H12L17 0Z", art.lin("#ffd08a 0,#c87a34 1"), **inked(2.4))
        for step in -8, 0, 8:
            line(art, f"M{step * 1.2} 2L{step} 22", "#a85a24", 2)
        for width, v in (21, 0), (16, -9), (10, -17):
            art.path(f"M{-width} {v}Q{-width - 2} {v - 11} 0 {v - 10}T{width} {v}Q0 {v + 7} {-width} {v}Z", art.lin(f"#ffffff 0,{colour} 1"), **inked(1.8))
        ball(art, 0, -30, 6, cherry, 1.8)


def macaron(art, x, y, size, colour, turn=0):
    with art.at(x, y, size, turn):
        art.path("M-26 -3C-26 -20 26 -20 26 -3Z", shaded(art, colour), **inked(2.4))
        art.path("M-27 -3H27V6H-27Z", "#fff4dc", **inked(2))
        art.path("M-26 5H26C26 21 -26 21 -26 5Z", shaded(art, colour), **inked(2.4))
        line(art, "M-26 -4q4 5 8.6 0t8.6 0t8.6 0t8.6 0t8.6 0t8.6 0", mix(colour, "#ffffff", 0.4), 2.4)


def macarons(art, t):
    """A tower, of which each storey turns."""
    saucer(art, 46, 50)
    for number, (x, y, colour) in enumerate(((-24, 32, "#8ad86a"), (24, 32, "#ffb84a"), (0, 6, "#ff7ab0"), (0, -22, "#a88af0"))):
        lean = 10 * math.sin(math.tau * (t * 2 + number / 4)) * moves.hump(t)
        macaron(art, x + lean * 0.3, y - 12 * moves.hump(t, number * 0.15, 0.4 + number * 0.15), 0.9, colour, lean)
    sparkles(art, t, ((-30, -20, 13), (30, 4, 13)))


def stand(art, t):
    """Three storeys of cakes, which hop one after the other."""
    line(art, "M0 -56V52", INK, 8)
    line(art, "M0 -56V52", GOLD, 4)
    art.circle(0, -60, 7, stroke=INK, stroke_width="7")
    art.circle(0, -60, 7, stroke=GOLD, stroke_width="3.6")
    for row, (y, half, cakes) in enumerate(((50, 54, 3), (14, 41, 2), (-22, 27, 1))):
        for place in range(cakes):
            x = (place - (cakes - 1) / 2) * 33
            hop = 11 * moves.hump(t, 0.12 * (row + place), 0.12 * (row + place) + 0.4)
            cupcake(art, x, y - 19 - hop, 0.76, (PINK, "#8ae0f0", "#ffe08a")[(row + place) % 3])
        with art.at(0, y + 2):
            art.path(f"M{-half} -3H{half}Q{half - 6} 8 0 8T{-half} -3Z", art.lin(PORCELAIN), **inked(2.2))
            line(art, f"M{-half} -3H{half}", MINT, 3.4)


def cloche(art, t):
    """A silver cover rises a little, and light comes out."""
    lift = 24 * moves.hump(t)
    art.glow(0, 22, 58, "#fff6a0", 0.6 + 0.4 * moves.hump(t), 30)
    art.ellipse(0, 32, 58, 12, art.lin(SILVER), **inked(2.6))
    art.ellipse(0, 30, 46, 7, "#fff0a0", stroke="#8a9cb0", stroke_width="1.4")
    if t:
        art.rays(0, 26, 60, 14, "#fff2a8", round(0.9 * moves.hump(t), 2), 40 * t)
        cupcake(art, 0, 8, 0.74)
    with art.at(0, -lift, 1, -8 * moves.hump(t)):
        dome(art, 46, 50)


def dome(art, half, high, metal=SILVER):
    """Its foot at y = 28."""
    shape = f"M{-half} 26C{-half} {28 - high * 1.36:.0f} {half} {28 - high * 1.36:.0f} {half} 26Z"
    art.path(shape, art.lin(metal), **inked(3))
    with art.clip(f'<path d="{shape}"/>'), art.group(transform="translate(0 4) scale(.8 .88)"):
        art.path(shape, stroke="#ffffff", stroke_width="7", stroke_dasharray=f"{high * 1.2:.0f} 999", stroke_linecap="round", opacity=".9")
    art.path(f"M{-half - 5} 23H{half + 5}V31H{-half - 5}Z", shaded(art, GOLD), **inked(2))
    ball(art, 0, 22 - high, 8, GOLD, 2.2)


def doily(art, r, colour="#ffffff"):
    """Lace of paper."""
    steps = 18
    for step in range(steps):
        turn = math.tau * step / steps
        x, y = r * math.sin(turn), -r * math.cos(turn)
        art.circle(x, y, r * 0.2, colour, **inked(2))
    art.circle(0, 0, r, colour)
    for step in range(steps):
        turn = math.tau * step / steps
        art.circle(r * 1.01 * math.sin(turn), -r * 1.01 * math.cos(turn), r * 0.075, mix(colour, "#4a8a8a", 0.55))


def iced(art, character, colour, t):
    """A letter of icing on a biscuit, on its doily."""
    with art.at(0, 0, 0.98, 12 * math.sin(math.tau * t) if t else 0):
        doily(art, 46)
        art.circle(0, 0, 38, art.rad("#fff0c0 0,#f0b868 .65,#b86a28 1", 0.42, 0.35, 0.7), **inked(2))
        for step in range(12):
            turn = math.tau * step / 12
            art.circle(31 * math.sin(turn), 31 * math.cos(turn), 1.8, "#a85a24")
    size = 104 if len(character) == 1 else 88
    layers = (INK, INK, 18, 4), (INK, INK, 18, 0), ("#ffffff", "#ffffff", 11, 0), (mix(colour, INK, 0.35), mix(colour, INK, 0.35), 4, 1), (enamel(colour), "none", 0, 0)
    art.arc(0, 0, character, size, 0, "party", layers=layers)
    if t:
        art.twinkle(-32 + 64 * t, -26 + 12 * math.sin(math.tau * t), 16 * moves.hump(t))


def plate(art, colour):
    """A portrait plate with roses at its rim."""
    art.ellipse(0, 0, 68, 56, INK)
    art.ellipse(0, 0, 65, 53, art.lin(PORCELAIN))
    art.ellipse(0, 0, 61, 49, stroke=MINT, stroke_width="6")
    art.ellipse(0, 0, 52, 42, art.rad(f"#ffffff 0,{colour} .5,{mix(colour, '#0c4a44', 0.6)} 1"), stroke=GOLD, stroke_width="3")
    for step in range(10):
        turn = math.tau * (step + 0.5) / 10
        rose(art, 60 * math.sin(turn), -48 * math.cos(turn), 6)
