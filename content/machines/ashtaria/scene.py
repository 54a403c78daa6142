"""The market by night: in its alley, and when all lanterns rise for the free spins."""

import random

from kit.palette import GOLD, INK, mix
from machines.ashtaria import genie, wares
from machines.ashtaria.genie import PLUM, SAFFRON, TEAL
from machines.ashtaria.wares import ROSE
from machines.parts import drift
from machines.parts.paint import inked, line, shaded
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, plain, sky, standing, stars, vignette

GROUND = 104
DUSK, ROOFS = "#06184a 0,#0c4078 .25,#148a9c .42,#7cd4b0 .56,#ffe8a0 .62", "#0c4468"
COLOURS = SAFFRON, ROSE, TEAL, "#ff8a2a", "#c878ff"
LIGHTS = drift.Lights("#ffd27a", 40, 1, drift.both((574, -262), (481, -226), (388, -244), (582, -157), (485, -147), (388, -205)))
DRIFT = drift.hovering(drift.spark, "#ffc85a", "#ff8ad0")


def evening(art):
    sky(art, DUSK)
    stars(art, 140, 230)
    moon(art, -170, -330, 34)
    city(art, ROOFS, "#ffc85a")
    alley(art, plain)
    strings(art)
    vignette(art, "#04102a")


def festival(art):
    sky(art, "#12062e 0,#3c1068 .3,#8a2484 .5,#f0705a .64")
    stars(art, 220, 330)
    moon(art, 150, -322, 54)
    city(art, "#3c0c50", "#ffe08a")
    chance = random.Random(8)
    for number in range(74):  # paper lanterns, let go by hundreds of hands
        x, y = chance.uniform(LEFT, RIGHT), chance.uniform(-396, 70)
        size = 0.3 + 0.75 * (y + 396) / 466 * chance.uniform(0.6, 1)
        afloat(art, x, y, size, ("#ffb04a", "#ff8a3a", "#ffd07a")[number % 3])
    alley(art, lambda colour: mix(colour, "#3a0a5a", 0.36))
    vignette(art, "#10021c")


def moon(art, x, y, r):
    art.glow(x, y, r * 3.4, "#fff0c0", 0.8)
    art.path(f"M{x + r * 0.3} {y - r}A{r} {r} 0 1 0 {x + r} {y + r * 0.45}A{r * 0.82} {r * 0.82} 0 1 1 {x + r * 0.3} {y - r}Z", art.lin("#fffbe0 0,#ffe08a 1"))


def afloat(art, x, y, size, colour):
    with art.at(x, y, size):
        art.glow(0, 0, 46, colour, 0.9)
        art.path("M-13 -16Q0 -23 13 -16L10 15Q0 19 -10 15Z", art.lin(f"{mix(colour, '#ffffff', 0.3)} 0,{colour} .5,#fffbd0 1"), **inked(1.4))
        art.ellipse(0, 15, 7, 2.6, "#fffff0")


def city(art, shade, light):
    """Domes and towers, with lit windows."""
    chance = random.Random(3)
    for row, (foot, colour) in enumerate(((30, mix(shade, "#ff9a5a", 0.24)), (66, shade))):
        x = LEFT - 20 + row * 30
        while x < RIGHT + 40:
            wide, tall = chance.uniform(44, 84), chance.uniform(50, 130) * (1 if row else 0.9)
            top = foot - tall
            kind = chance.choice(("dome", "tower", "roof", "dome"))
            if kind == "tower":
                wide = 20
                art.path(f"M{x} {foot + 60}V{top - 50}H{x - 4}V{top - 58}H{x + wide + 4}V{top - 50}H{x + wide}V{foot + 60}Z", colour)
                art.path(f"M{x} {top - 58}C{x - 6} {top - 76} {x + 4} {top - 82} {x + wide / 2} {top - 100}C{x + wide - 4} {top - 82} {x + wide + 6} {top - 76} {x + wide} {top - 58}Z", colour)
            else:
                art.path(f"M{x} {foot + 60}V{top}H{x + wide}V{foot + 60}Z", colour)
                if kind == "dome":
                    art.path(f"M{x + 4} {top + 1}C{x - 8} {top - wide * 0.5} {x + wide * 0.3} {top - wide * 0.62} {x + wide / 2} {top - wide * 0.96}C{x + wide * 0.7} {top - wide * 0.62} {x + wide + 8} {top - wide * 0.5} {x + wide - 4} {top + 1}Z", colour)
                    line(art, f"M{x + wide / 2} {top - wide * 0.94}v-12", colour, 2.6)
            for _ in range(4):
                wx, wy = x + chance.uniform(5, wide - 9), top + chance.uniform(10, max(14, tall - 10))
                art.path(f"M{wx:.0f} {wy + 8:.0f}v-5a2.6 3.4 0 0 1 5.2 0v5Z", light, opacity=chance.uniform(0.5, 1))
            x += wide + chance.uniform(2, 16)


def alley(art, lit):
    floor(art, lit)
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            stall(art, 430, 116, lit, (SAFFRON, PLUM) if side > 0 else (TEAL, "#fff0d0"))
    for x, y, size, turn in (-404, 132, 0.78, 0), (-474, 140, 0.66, 0):
        with art.at(x, y - 46 * size, size, turn):
            wares.spices(art, 0) if x > -440 else wares.sack(art, 0)
    jar(art, 545, 146, 1, lit)
    jar(art, 584, 150, 0.74, lit, TEAL)
    jar(art, -548, 148, 0.9, lit, ROSE)
    for x, y, size in (-250, 232, 0.9), (0, 238, 1), (250, 232, 0.9):
        rug(art, x, y, size, lit)


def floor(art, lit):
    art.path(f"M{LEFT} {GROUND}H{RIGHT}V{BOTTOM}H{LEFT}Z", art.lin(f"{lit('#d8844a')} 0,{lit('#8a3a4a')} .4,{lit('#3a1038')} 1"))
    for row, y in enumerate((GROUND, 122, 146, 178, 220, 274)):
        line(art, f"M{LEFT} {y}H{RIGHT}", lit("#5a1c3a"), 2, opacity=".6")
    for step in range(-16, 17):
        line(art, f"M{step * 52} {GROUND}L{step * 104} {BOTTOM}", lit("#5a1c3a"), 2, opacity=".6")
    for row, y in enumerate((134, 162, 199, 247)):
        for step in range(-11, 12):
            x = (step + row % 2 * 0.5) * (74 + 16 * row)
            with art.group(transform=f"translate({x} {y}) scale(1 .45)"):
                wares.star8(art, 0, 0, 12 + 3 * row, lit("#ffc85a"), opacity=".35")


def stall(art, x, y, lit, cloth):
    """With an awning; its counter stands at x, y."""
    light, dark = map(lit, cloth)
    with art.at(x, y):
        art.rr(-92, -176, 184, 176, 0, art.lin(f"{lit('#4a1440')} 0,{lit('#7a2a3a')} 1"), **inked(2))
        art.glow(0, -70, 130, "#ffb04a", 0.75, 90)
        for shelf in -112, -66:
            art.rr(-84, shelf, 168, 7, 2, lit("#c87a3a"), **inked(1.4))
            for number in range(7):
                px, colour = -70 + number * 23, lit(COLOURS[(number + shelf) % 5])
                if (number + shelf) % 3:
                    art.path(f"M{px - 7} {shelf}C{px - 12} {shelf - 14} {px - 4} {shelf - 18} {px - 4} {shelf - 24}H{px + 4}C{px + 4} {shelf - 18} {px + 12} {shelf - 14} {px + 7} {shelf}Z", shaded(art, colour), **inked(1.4))
                else:
                    art.path(f"M{px - 9} {shelf}V{shelf - 12}H{px + 9}V{shelf}Z", shaded(art, colour), **inked(1.4))
        for px in -94, 94:
            line(art, f"M{px} 8V-190", INK, 10)
            line(art, f"M{px} 8V-190", lit("#d8944a"), 6)
        art.path("M-96 -22H96V10H-96Z", art.lin(f"{lit('#ffb86a')} 0,{lit('#b8602c')} .5,{lit('#5a2418')} 1"), **inked(2.2))
        for px in range(-80, 90, 32):
            wares.star8(art, px, -5, 10, lit("#ffd24a"), **inked(1.2))
        for stripe in range(8):
            left, top = -112 + stripe * 28, -92 + stripe * 23
            colour = (light, dark)[stripe % 2]
            art.path(f"M{top} -214H{top + 23}L{left + 28} -168Q{left + 14} -150 {left} -168Z", art.lin(f"{mix(colour, '#ffffff', 0.3)} 0,{colour} .6,{mix(colour, '#2a0430', 0.4)} 1"), **inked(1.8))


def jar(art, x, y, size, lit, colour=SAFFRON):
    with art.at(x, y, size):
        art.ellipse(0, 2, 26, 6, INK, opacity=".3")
        art.path("M-14 2C-34 -18 -30 -46 -12 -58L-15 -70H15L12 -58C30 -46 34 -18 14 2Z", art.lin(f"{mix(lit(colour), '#2a0430', 0.5)} 0,{mix(lit(colour), '#ffffff', 0.4)} .3,{lit(colour)} .6,{mix(lit(colour), '#2a0430', 0.6)} 1", 1, 0), **inked(2.2))
        line(art, "M-25 -30Q0 -22 25 -30", lit("#fff0d0"), 3.4)
        for dx in -12, 0, 12:
            art.path(f"M{dx - 4} -16l4 -6l4 6l-4 6Z", lit("#fff0d0"))
        art.rr(-17, -74, 34, 7, 3, art.lin(GOLD), **inked(1.6))


def rug(art, x, y, size, lit):
    """Laid out for those who might buy it."""
    with art.at(x, y, size):
        for inset, colour in (0, "#7a1448"), (9, SAFFRON), (17, "#12807a"), (27, "#a81c5a"):
            art.path(f"M{-96 + inset} {-30 + inset * 0.5}H{96 - inset}L{110 - inset * 1.1} {30 - inset * 0.5}H{-110 + inset * 1.1}Z", art.lin(f"{lit(mix(colour, '#ffffff', 0.2))} 0,{lit(colour)} 1"), **inked(1.6))
        for px in -50, 0, 50:
            with art.group(transform=f"translate({px} 0) scale(1 .5)"):
                wares.star8(art, 0, 0, 20, lit("#ffe08a"), **inked(1.4))


def strings(art):
    """Of lanterns, from roof to roof."""
    for side in -1, 1:
        for x, y, to_x, to_y, sag, count, size in ((620, -300, 250, -372, 46, 4, 0.62), (630, -190, 340, -262, 40, 3, 0.8)):
            line(art, f"M{side * x} {y}Q{side * (x + to_x) / 2} {(y + to_y) / 2 + 2 * sag} {side * to_x} {to_y}", "#1c0628", 2.4)
            for number in range(count):
                way = (number + 0.5) / count
                px = (1 - way) ** 2 * x + way * (1 - way) * (x + to_x) + way**2 * to_x
                py = (1 - way) ** 2 * y + 2 * way * (1 - way) * ((y + to_y) / 2 + 2 * sag) + way**2 * to_y
                wares.lantern(art, side * px, py + 2, size, COLOURS[(number * 2 + (side > 0) + count) % 5])


def the_genie(art):
    standing(art, 418, 150, 0.72, genie.GENIE, genie.IDLE, 24)


BESIDE = (the_genie,)
