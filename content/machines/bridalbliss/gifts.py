"""What belongs to a wedding, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD as METAL
from kit.palette import INK, mix
from machines.bridalbliss import bride
from machines.bridalbliss.bride import BLUSH, PEACH, SATIN
from machines.parts import moves
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.symbols import sparkles
from machines.teafortwo.china import rose


def lady(art, t):
    with art.clip('<path d="M-82 -86H82V57H-82Z"/>'), art.at(4, 104, 0.56):
        bride.BRIDE.draw(art, *((bride.WAVING, round(59 * t)) if t else (bride.STANDING,)))
    for step in range(7):
        rose(art, -38 + 14 * step, 54 - 2 * (step % 2), 9, (PEACH, "#ffffff", BLUSH)[step % 3])


def cake(art, t):
    """Three storeys; a heart beats on top."""
    art.ellipse(0, 50, 58, 9, art.lin("#ffffff 0,#b8c4d4 1"), **inked(2.4))
    for y, half, high, icing in (46, 49, 30, PEACH), (17, 36, 27, "#ffffff"), (-9, 24, 25, BLUSH):
        art.path(f"M{-half} {y}V{y - high}H{half}V{y}Q0 {y + 9} {-half} {y}Z", art.lin(SATIN), **inked(2.6))
        drips = f"M{-half} {y - high}" + "".join(f"q{half / 6:.1f} 15 {half / 3:.1f} 0" for _ in range(6))
        art.path(drips + "Z", shaded(art, icing), **inked(1.6))
        art.ellipse(0, y - high, half, 6, art.lin(f"#ffffff 0,{mix(icing, '#ffffff', 0.5)} 1"), **inked(2))
        for step in range(4):
            rose(art, -half * 0.72 + half * 0.48 * step, y - 4, 5, (BLUSH, "#ffffff")[step % 2])
    heart(art, 0, -47 - 5 * moves.hump(t * 2 % 1), 15 + 5 * moves.hump(t * 2 % 1), "#f0385a")


def heart(art, x, y, r, colour):
    art.path(f"M{x} {y + r}C{x - 1.9 * r:.1f} {y - 0.1 * r:.1f} {x - 0.9 * r:.1f} {y - 1.4 * r:.1f} {x} {y - 0.4 * r:.1f}C{x + 0.9 * r:.1f} {y - 1.4 * r:.1f} {x + 1.9 * r:.1f} {y - 0.1 * r:.1f} {x} {y + r}Z", shaded(art, colour), **inked(2.2))
    art.ellipse(x - 0.45 * r, y - 0.4 * r, 0.22 * r, 0.16 * r, "#fff", opacity=".8")


def flowers(art, t):
    """The bouquet is thrown, and caught."""
    with art.at(0, 2 - 16 * moves.hump(t), 1, 24 * math.sin(math.tau * t)):
        art.path("M-9 16L-13 50Q0 56 13 50L9 16Z", art.lin("#8ad86a 0,#3c9a4a .5,#1c5a34 1", 1, 0), **inked(2.4))
        line(art, "M-4 20L-5.5 51M4 20L5.5 51", "#1c5a34", 1.8)
        for turn in range(-126, 127, 28):
            with art.at(0, -10, 1, turn):
                art.leaf(0, -26, 28, 0, "#4cb85a")
        for step in range(13):  # the edge of a lace cuff
            turn = math.radians(-132 + 22 * step)
            art.circle(38 * math.sin(turn), -12 - 36 * math.cos(turn), 9, "#ffffff", **inked(1.8))
        art.path("M-34 4Q-14 12 -11 26H11Q14 12 34 4Z", shaded(art, "#fff0e8"), **inked(2))
        for x, y, r, colour in (-14, -37, 14, PEACH), (15, -36, 14, "#ffffff"), (-28, -14, 15, "#ffffff"), (28, -13, 15, PEACH), (-14, 5, 13, BLUSH), (15, 5, 13, "#ffffff"), (0, -15, 18, "#f0406a"):
            art.rose(x, y, r, colour, 0, 3 * x)
        for side in -1, 1:
            art.path(f"M0 28L{side * 15} 50L{side * 24} 43Z", shaded(art, BLUSH), **inked(1.8))
            art.path(f"M0 26C{side * 10} 12 {side * 28} 14 {side * 26} 26S{side * 10} 38 0 26Z", shaded(art, BLUSH), **inked(2))
        ball(art, 0, 26, 6, PEACH)


def champagne(art, t):
    """Two glasses meet."""
    clink = moves.hump(t, 0.1, 0.5)
    for side in -1, 1:
        with art.at(side * (25 - 7 * clink), 0, 1, side * (12 - 16 * clink)):
            line(art, "M0 14V44", INK, 8)
            line(art, "M0 14V44", "#e8f4ff", 4)
            art.ellipse(0, 47, 16, 4.6, art.lin("#ffffff 0,#b8d0e4 1"), **inked(2))
            art.path("M-15 -46H15C17 -10 12 16 0 18C-12 16 -17 -10 -15 -46Z", "#ffffff", opacity=".75", **inked(2.6))
            art.path("M-14.5 -26H14.5C14 -2 10 13 0 15C-10 13 -14 -2 -14.5 -26Z", art.lin("#fff2a0 0,#ffb83a 1"))
            for number in range(4):
                way = (t * 2 + number / 4) % 1
                art.circle(-6 + 4 * number, 8 - 30 * way, 2, "#ffffff")
    if t:
        art.twinkle(0, -36, 30 * clink)


def rings(art, t):
    """Two, of which one has a stone."""
    with art.at(0, 4):
        for x, front in (16, False), (-16, True):
            turn = 12 * math.sin(math.tau * t) * (1 if front else -1)
            with art.at(x, 0, 1, turn):
                for colour, width in (INK, 18), (art.lin(METAL), 12), ("#fffbd0", 2.6):
                    art.circle(0, 8, 29, stroke=colour, stroke_width=width)
                if front:
                    art.gem(0, -32, 17, "#8ae8ff", 8)
    sparkles(art, t, ((-16, -34, 20), (30, -14, 12)))


def present(art, t, paper=PEACH, bow="#f0385a"):
    """Its lid jumps up, and light comes out."""
    lift = 17 * moves.hump(t)
    if t:
        art.glow(0, -8, 50, "#fff6b0", 0.9)
        art.rays(0, -8, 58, 14, "#fff2a0", moves.hump(t), 30 * t)
    art.path("M-40 -8H40L36 44H-36Z", art.lin(f"{mix(paper, '#ffffff', 0.45)} 0,{paper} .5,{mix(paper, INK, 0.35)} 1"), **inked(2.8))
    for x, y in (-25, 8), (24, 10), (-22, 30), (22, 32):
        heart(art, x, y, 4.6, "#ffffff")
    art.path("M-9 -8H9L8 44H-8Z", shaded(art, bow), **inked(1.8))
    with art.at(0, -lift, 1, -10 * moves.hump(t)):
        art.rr(-46, -24, 92, 18, 4, art.lin(f"{mix(paper, '#ffffff', 0.6)} 0,{paper} 1"), **inked(2.6))
        art.rr(-10, -24, 20, 18, 1, shaded(art, bow), **inked(1.8))
        for side in -1, 1:
            art.path(f"M0 -24C{side * 10} -52 {side * 40} -50 {side * 36} -32C{side * 34} -22 {side * 14} -22 0 -24Z", shaded(art, bow), **inked(2.2))
            line(art, f"M{side * 6} -27Q{side * 18} -38 {side * 28} -36", mix(bow, "#ffffff", 0.5), 2)
        ball(art, 0, -27, 7, bow, 2)


def laced(art, character, colour, t):
    """A letter on a heart with a border of pearls."""
    with art.at(0, 0, 1 + 0.06 * math.sin(math.tau * 2 * t) * moves.hump(t)):
        shape = "M0 52C-84 8 -62 -56 -24 -50Q-8 -48 0 -30Q8 -48 24 -50C62 -56 84 8 0 52Z"
        art.path(shape, "#ffffff", stroke=INK, stroke_width="12", stroke_linejoin="round")
        art.path(shape, "#ffffff", stroke="#ffffff", stroke_width="7", stroke_linejoin="round")
        art.path(shape, stroke=PEACH, stroke_width="5", stroke_dasharray="1 8", stroke_linecap="round")
        with art.at(0, 0, 0.87):
            art.path(shape, art.lin(f"{mix(colour, '#ffffff', 0.4)} 0,{colour} .55,{mix(colour, INK, 0.4)} 1"), **inked(2))
    size = 86 if len(character) == 1 else 70
    art.arc(0, -6, character, size, 0, "title", layers=((INK, INK, 14, 3), (INK, INK, 14, 0), ("#ffffff 0,#fff8ea .5,#ffdcc0 1", "none", 0, 0)))
    if t:
        art.twinkle(-32 + 64 * t, -26 + 12 * math.sin(math.tau * t), 17 * moves.hump(t))


def plate(art, colour):
    """An arch of roses."""
    art.path("M-58 50V-10A58 54 0 0 1 58 -10V50Z", INK, stroke=INK, stroke_width="10", stroke_linejoin="round")
    art.path("M-58 50V-10A58 54 0 0 1 58 -10V50Z", art.lin(SATIN))
    art.path("M-44 50V-8A44 40 0 0 1 44 -8V50Z", art.rad(f"#ffffff 0,{colour} .55,{mix(colour, '#a8485a', 0.6)} 1"), **inked(1.8))
    for step in range(13):
        turn = math.pi * step / 12
        x, y = -54 * math.cos(turn), -10 - 50 * math.sin(turn)
        rose(art, x, y, 7.5, (PEACH, "#ffffff", BLUSH)[step % 3])
    for side in -1, 1:
        for y in 6, 22, 38:
            rose(art, side * 54, y, 7, (BLUSH, PEACH, "#ffffff")[y % 3])
