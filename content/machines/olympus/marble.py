"""What the gods own, for a cell of 120, and what their house is built of. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD, INK, mix
from machines.olympus.zeus import bolt
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import ball, gilded, inked, line, shaded
from machines.parts.scenes import plain

MARBLE = "#ffffff 0,#f2f4ff .45,#b8c2e4 1"
UPRIGHT = "#a8b4da 0,#ffffff .28,#f0f3ff .5,#c4cdea .75,#8894c4 1"
AZURE = "#2a8af0"


def column(art, x, top, foot, wide, lit=plain):
    """With its scrolls."""
    light = ",".join(f"{lit(part.split()[0])} {part.split()[1]}" for part in UPRIGHT.split(","))
    art.path(f"M{x - wide * 0.44:.1f} {foot}L{x - wide * 0.36:.1f} {top + wide * 0.5:.1f}H{x + wide * 0.36:.1f}L{x + wide * 0.44:.1f} {foot}Z", art.lin(light, 1, 0), **inked(2))
    for step in range(-2, 3):
        line(art, f"M{x + step * wide * 0.14:.1f} {top + wide * 0.62:.1f}L{x + step * wide * 0.165:.1f} {foot - 8}", lit("#8894c4"), wide * 0.04, opacity=".6")
    for y, half, tall in (foot - wide * 0.16, 0.56, 0.16), (foot - wide * 0.3, 0.5, 0.14), (top, 0.62, 0.14):
        art.rr(x - wide * half, y, 2 * wide * half, wide * tall, 2, art.lin(light, 1, 0), **inked(1.6))
    for side in -1, 1:
        cx, cy, r = x + side * wide * 0.46, top + wide * 0.34, wide * 0.2
        art.circle(cx, cy, r, art.lin(f"{lit('#ffffff')} 0,{lit('#b8c2e4')} 1"), **inked(1.8))
        line(art, f"M{cx:.1f} {cy - r * 0.6:.1f}a{r * 0.6:.1f} {r * 0.6:.1f} 0 1 {int(side > 0)} {-side * r * 0.6:.1f} {r * 0.6:.1f}a{r * 0.35:.1f} {r * 0.35:.1f} 0 0 {int(side < 0)} {side * r * 0.7:.1f} 0", lit("#c8901c"), wide * 0.05)
    art.rr(x - wide * 0.46, top + wide * 0.13, wide * 0.92, wide * 0.22, 3, art.lin(f"{lit('#ffffff')} 0,{lit('#c4cdea')} 1"), **inked(1.6))


def temple(art, x, y, size, lit=plain):
    """Its steps stand at x, y."""
    with art.at(x, y, size):
        for half, top in (78, -8), (72, -16):
            art.rr(-half, top, 2 * half, 9, 1, art.lin(f"{lit('#ffffff')} 0,{lit('#a8b4da')} 1"), **inked(1.6))
        art.rr(-58, -88, 116, 72, 0, lit("#4a62b8"))
        art.rr(-14, -64, 28, 48, 2, art.lin("#fff6c0 0,#ffb83a 1"), **inked(1.4))
        for dx in -54, -27, 27, 54:
            column(art, dx, -92, -16, 17, lit)
        art.rr(-72, -104, 144, 13, 1, art.lin(f"{lit('#ffffff')} 0,{lit('#c4cdea')} 1"), **inked(1.8))
        art.path("M-80 -104L0 -144L80 -104Z", art.lin(f"{lit('#ffffff')} 0,{lit('#c4cdea')} 1"), **inked(2.2))
        art.path("M-52 -109L0 -134L52 -109Z", lit(AZURE), **inked(1.4))
        ball(art, 0, -117, 7, "#ffd24a", 1.4)
        for dx, dy in (-80, -106), (0, -146), (80, -106):
            ball(art, dx, dy, 4.5, "#ffd24a", 1.4)


def house(art, t):
    """Under a dark cloud that flashes."""
    art.circle(0, -6, 55, art.lin(GOLD), **inked(2.6))
    art.circle(0, -6, 50, art.lin("#0c2470 0,#2a6ae0 .55,#8ad0ff 1"), **inked(1.6))
    art.glow(0, -20, 48, "#fffbe0", 0.3 + 0.6 * moves.hump(t))
    temple(art, 0, 36, 0.62)


KEY = "M-20 0V-14H0V-4H-10M0 0H20V-14"


def vase(art):
    """Black on azure; its foot stands at 0, 0, and it is 150 high."""
    for side in -1, 1:
        for colour, width in (INK, 13), ("#ffc83a", 7.5):
            line(art, f"M{side * 18} -134C{side * 50} -140 {side * 54} -104 {side * 40} -92", colour, width)
    shape = "M-24 0H24L20 -12C54 -34 60 -84 34 -106C22 -114 18 -122 20 -138H-20C-18 -122 -22 -114 -34 -106C-60 -84 -54 -34 -20 -12Z"
    art.path(shape, art.lin("#1c5ac0 0,#7ac4ff .3,#3a94f0 .55,#0c3a94 1", 1, 0), **inked(2.8))
    with art.clip(f'<path d="{shape}"/>'):
        art.rr(-60, -88, 120, 34, 0, "#fff6e0")
        for y in -91, -54:
            art.rr(-60, y, 120, 4.5, 0, "#ffc83a", stroke=INK, stroke_width="1")
        for x in -40, 0, 40:
            with art.at(x, -63, 0.96):
                line(art, KEY, "#1c4aa8", 4.4)
        for step in range(-3, 4):
            art.path(f"M{step * 13 - 6} -12L{step * 17} -44L{step * 13 + 6} -12Z", "#ffc83a", stroke=INK, stroke_width="1")
        art.path("M-70 0V-140H-34C-44 -90 -40 -40 -26 0Z", "#fff", opacity=".22")
    art.path(shape, **inked(2.8))
    art.rr(-26, -148, 52, 12, 5, art.lin(GOLD), **inked(2.2))
    art.rr(-28, -6, 56, 10, 3, art.lin(GOLD), **inked(2.2))


def vase_of_gifts(art, t):
    art.glow(0, 0, 60, "#8ad0ff", 0.7 + 0.3 * moves.hump(t))
    with art.at(0, 50, 0.66, 8 * math.sin(4 * math.tau * t) * moves.hump(t)):
        vase(art)
    for x, y, r in (-8, -52, 9), (10, -58, 7):
        art.twinkle(x, y - 10 * moves.hump(t), r + 5 * moves.hump(t))


def helmet(art, t):
    """Of a hero, with a plume of crimson that waves."""
    wave = 6 * math.sin(2 * math.tau * t)
    art.path(f"M-38 -12C-52 -62 20 -78 44 -42C58 -22 {56 + wave:.0f} 14 {42 + wave:.0f} 36C46 6 40 -18 24 -30C2 -44 -24 -36 -30 -8Z", shaded(art, "#f0284a"), **inked(2.8))
    for x, y in (-26, -44), (-8, -55), (14, -54), (34, -40), (46, -16):
        line(art, f"M{x} {y}L{x * 0.72 + 2:.0f} {y * 0.7 + 4:.0f}", "#8a0c2a", 3)
    bowl = "M-36 -6C-38 -42 30 -44 32 -6C33 12 30 30 24 46L6 50L8 14L-2 2L-14 14L-12 50L-28 44C-34 28 -36 12 -36 -6Z"
    art.path(bowl, art.lin("#fffbe0 0,#ffd24a .35,#d88a1c .7,#8a4a12 1"), **inked(3))
    art.path("M-32 -4C-20 -14 16 -14 28 -4L26 4Q-2 -8 -30 4Z", art.lin("#ffffff 0,#ffc83a 1"), **inked(1.6))
    art.ellipse(-18, -22, 6, 12, "#fff", opacity=".6", transform="rotate(24 -18 -22)")
    ball(art, -2, -19, 6, AZURE, 1.8)
    for x, y in (-24, 34), (18, 36):
        art.circle(x, y, 2.6, "#8a4a12")


def lyre(art, t):
    """Its strings tremble."""
    for colour, width in (INK, 19), ("#f0a82a", 13), ("#fff0a0", 4):
        for side in -1, 1:
            line(art, f"M{side * 8} 40C{side * 50} 34 {side * 20} -8 {side * 38} -34C{side * 44} -46 {side * 38} -56 {side * 28} -52", colour, width)
    for number in range(5):
        x = -16 + 8 * number
        shake = 5 * math.sin(math.tau * (5 * t + number * 0.3)) * moves.hump(t)
        line(art, f"M{x} -32Q{x * 0.8 + shake:.1f} 0 {x * 0.6:.1f} 34", "#ffffff", 2.6)
    gilded(art, -42, -40, 84, 10, 5)
    art.path("M-26 30Q0 20 26 30L20 52Q0 58 -20 52Z", art.lin(GOLD), **inked(2.6))
    art.gem(0, 41, 8, AZURE)


def grapes(art, t):
    """Each berry swells in its turn."""
    line(art, "M0 -40Q4 -54 16 -56", INK, 9)
    line(art, "M0 -40Q4 -54 16 -56", "#8a5a2a", 5)
    art.leaf(-4, -36, 52, -66, "#58c04a")
    art.leaf(4, -36, 46, 62, "#7cd04a")
    number = 0
    for row, count in enumerate((4, 5, 4, 3, 1)):
        for column_ in range(count):
            x, y = (column_ - (count - 1) / 2) * 21, -24 + row * 17.5
            ball(art, x, y, 13 + 3 * moves.hump(t, number * 0.04, number * 0.04 + 0.3), "#a04ae8", 2)
            number += 1


def chiselled(art, character, colour, t):
    """A capital as Romans cut it, of enamel between two rims of gold."""
    size = {"Q": 80, "10": 90, "J": 100}.get(character, 114)
    gold = "#fffbe0 0,#ffd24a .45,#c8781a 1"
    layers = (INK, INK, 28, 5), (INK, INK, 28, 0), ("#8a4a12", "#8a4a12", 22, 3.5), (gold, "#ffd24a", 21, 0), ("#fffbe0", "#fffbe0", 14, -0.8)
    layers += (mix(colour, INK, 0.6), mix(colour, INK, 0.6), 11, 0.6), (colour, colour, 8, 0), (enamel(colour), "none", 0, 0)
    art.arc(-12 * (character == "Q"), {"Q": -9, "J": -7}.get(character, -1), character, size, 0, "roman", layers=layers)


def diadem(art):
    """A laurel of gold, and a small cloud with a bolt."""
    for side in -1, 1:
        for step in range(7):
            t = step / 6.6
            with art.at(side * (104 - 96 * t), -48 - 62 * math.sin(t * 1.5), 2.6, side * (30 - 60 * t)):
                art.path("M0 4Q-8 -6 0 -17Q8 -6 0 4Z", art.lin(GOLD), **inked(1.4))
    with art.at(0, -132, 0.62):
        bolt(art, 1, 10)


def plate(art, colour):
    """A medal of marble with a key around it."""
    art.circle(0, 0, 61, art.lin(GOLD), **inked(2.4))
    art.circle(0, 0, 57, art.lin(MARBLE), **inked(1.4))
    for step in range(12):
        with art.at(0, 0, 1, 30 * step), art.at(0, -45, 0.6):
            line(art, KEY, AZURE, 4.6)
    art.circle(0, 0, 43, art.lin(GOLD), **inked(1.6))
    art.circle(0, 0, 39.5, art.rad(f"#ffffff 0,{colour} .55,{mix(colour, '#0c1c6a', 0.6)} 1", 0.5, 0.4, 0.65), **inked(1.4))
