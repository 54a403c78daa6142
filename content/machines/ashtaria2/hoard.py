"""What the dragon has gathered, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD, INK, mix
from machines.ashtaria2 import dragon
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import ball, gilded, inked, line, shaded
from machines.parts.scenes import plain
from machines.parts.tracers import tongue

STEEL = "#ffffff 0,#dfe8f4 .3,#8a9ab8 .6,#c8d4e8 .8,#4a5878 1"


def guardian(art, t):
    """The dragon's head, behind his gold; he breathes fire."""
    with art.clip('<path d="M-72 -72H72V56H-72Z"/>'), art.at(0, 2, 0.6):
        dragon.portrait(art, *((dragon.GUARDING, round(8 + 38 * t)) if t else ()))
    art.path("M-60 58C-58 38 -40 32 -26 40C-16 32 -4 34 4 40C14 32 30 32 38 40C50 34 60 44 60 58Z", art.lin("#fff0a0 0,#ffb92e .5,#b8601c 1"), **inked(2.4))
    for x, y in (-42, 48), (-22, 50), (-2, 49), (18, 51), (40, 49), (-32, 42), (28, 43), (8, 44):
        art.ellipse(x, y, 8, 4.2, art.lin("#fff6c0 0,#f0a02a 1"), stroke="#8a4510", stroke_width="1")


def blade(art):
    """Its point is up."""
    art.path("M-9 22V-46L0 -62L9 -46V22Z", art.lin(STEEL, 1, 0), **inked(2.6))
    line(art, "M0 18V-46", "#6a7a9a", 2.6)
    art.path("M-32 18Q0 8 32 18L36 28Q0 20 -36 28Z", art.lin(GOLD), **inked(2.4))
    for side in -1, 1:
        ball(art, side * 35, 23, 6, dragon.EMBER, 1.8)
    art.path("M-6 26H6V48H-6Z", shaded(art, "#8a1a2a"), **inked(2.2))
    for y in 31, 38, 45:
        line(art, f"M-6 {y}L6 {y - 3}", "#ffc45a", 2)
    ball(art, 0, 54, 8.5, "#ffd24a", 2.2)


def sword(art, t):
    """A glint runs up the blade."""
    with art.at(0, 2, 1.02, 38 + 8 * math.sin(2 * math.tau * t) * moves.hump(t)):
        blade(art)
        if t:
            art.twinkle(0, 20 - 78 * t, 17)


def shield(art, t):
    """With a dragon's claw on it."""
    shape = "M0 -54Q24 -42 50 -44C52 0 34 38 0 56C-34 38 -52 0 -50 -44Q-24 -42 0 -54Z"
    art.path(shape, art.lin(GOLD), **inked(3))
    with art.at(0, 0, 0.82):
        art.path(shape, art.lin("#4a8af0 0,#1c4ac8 .5,#0c1c6a 1"), **inked(2.2))
        with art.clip(f'<path d="{shape}"/>'):
            art.path("M0 -60H60V60H0Z", art.lin("#ff7a4a 0,#d82a1c .5,#6a0c1c 1"))
        line(art, "M0 -50V50", "#ffd24a", 5)
    for side in -1, 1:
        line(art, f"M{side * 8} 28C{side * 6} 4 {side * 12} -18 {side * 24} -28", INK, 11)
        line(art, f"M{side * 8} 28C{side * 6} 4 {side * 12} -18 {side * 24} -28", "#fff0c8", 6)
    line(art, "M0 32V-32", INK, 11)
    line(art, "M0 32V-32", "#fff0c8", 6)
    art.gem(0, 30, 11, "#ff3a2a", 8)
    for x, y in (-39, -36), (39, -36), (-34, 16), (34, 16), (0, 48):
        ball(art, x, y, 3.2, "#fff0a0", 1.2)
    if t:
        with art.clip(f'<path d="{shape}"/>'):
            art.path(f"M{-90 + 190 * t:.0f} -70h26l-50 140h-26Z", "#fff", opacity=".55")


def goblet(art, t):
    """Of gold, with a drink that steams."""
    for number in range(3):
        rise = (t + number / 3) % 1
        art.circle(-14 + 14 * number, -40 - 18 * rise, 4 + 3 * rise, "#ffb0a0", opacity=round(0.7 * (1 - rise), 2))
    art.path("M-38 -40H38C38 0 20 14 8 18V34H-8V18C-20 14 -38 0 -38 -40Z", art.lin(GOLD, 1, 0), **inked(2.8))
    art.ellipse(0, -40, 38, 9, art.lin("#8a1020 0,#ff5a4a 1"), **inked(2.4))
    art.path("M-8 32H8L30 48Q0 56 -30 48Z", art.lin(GOLD), **inked(2.6))
    gilded(art, -12, 20, 24, 8, 4)
    for x, colour in (-22, "#2f8df0"), (0, "#e8255f"), (22, "#20c070"):
        art.gem(x, -14 - abs(x) * 0.16, 8, colour, 6)


def claw(art, x, y, size, turn):
    """A claw that holds something at x, y."""
    with art.at(x, y, size, turn):
        art.path("M-9 36C-26 12 -22 -18 -2 -34C-8 -12 -2 8 11 28Z", art.lin("#ffffff 0,#fff0c8 .4,#c88a3a 1"), **inked(2.4))


def orb(art, t):
    """A ball of fire, in the grip of three claws."""
    art.glow(0, -6, 64, "#ffb03a", 0.8 + 0.2 * moves.hump(t))
    art.path("M-30 44Q0 30 30 44L36 54H-36Z", art.lin(GOLD), **inked(2.4))
    art.circle(0, -6, 38, art.rad("#fffbe0 0,#ffd03a .3,#ff6a14 .65,#a8140c 1", 0.5, 0.55, 0.55), **inked(2.8))
    with art.clip('<circle cy="-6" r="36.5"/>'):
        for number in range(5):
            lean = 8 * math.sin(math.tau * (t + number * 0.2))
            tongue(art, -26 + 13 * number, 32, 15, 44 + 12 * (number % 2), ("#ffb02a", "#ffe27a")[number % 2], lean)
    art.ellipse(-13, -24, 9, 6, "#fff", opacity=".85", transform="rotate(-30 -13 -24)")
    for x, y, turn in (-33, 14, -8), (33, 14, 52), (0, 28, 24):
        claw(art, x, y, 0.62, turn)


def pile(art, t):
    """Gems on gold; one after the other flashes."""
    art.glow(0, 0, 62, "#ffd24a", 0.8)
    art.path("M-60 38C-50 14 -24 -4 0 -8S50 14 60 38Q0 52 -60 38Z", art.lin("#fff0a0 0,#ffb92e .5,#b8601c 1"), **inked(2.4))
    for number in range(26):
        x = -48 + number * 37 % 97
        y = 8 + abs(x) * 0.42 + number * 7 % 16
        art.ellipse(x, y, 7.5, 4, art.lin("#fff6c0 0,#f0a02a 1"), stroke="#8a4510", stroke_width="1")
    for number, (x, y, r, colour, sides) in enumerate(((-31, 4, 15, "#2f8df0", 6), (31, 4, 15, "#20c070", 8), (0, -20, 25, "#f0284a", 8))):
        flash = moves.hump(t, 0.25 * number, 0.25 * number + 0.4)
        art.gem(x, y - 7 * flash, r + 3 * flash, colour, sides)
        if flash > 0.1:
            art.twinkle(x + 6, y - r * 0.6, 15 * flash)


RUNES = {
    "A": "M-45 47L-14 -39L-24 -50H16L46 50L15 43L10 25H-12L-17 43ZM-5 5H5L0 -19Z",
    "K": "M-42 -50L-9 -45L-11 -13L16 -51L46 -43L15 -3L47 51L13 44L-10 13L-8 44L-41 50L-35 0Z",
    "Q": "M2 -52L32 -41L45 -9L38 20L52 50L21 41L-2 49L-32 38L-46 5L-36 -33ZM0 -25L-16 -15L-20 3L-13 17L0 22L14 16L19 0L14 -17Z",
    "J": "M-18 -50L39 -48L32 -37L34 17L15 44L-14 51L-42 33L-35 4L-13 12L-9 23L4 16L3 -25L-23 -24Z",
    "10": "M-58 -26L-33 -50L-14 -46L-17 0L-12 50L-47 47L-40 0L-41 -17ZM24 -51L46 -39L56 -6L50 31L27 50L4 42L-8 8L0 -32ZM24 -25L15 -13L13 6L24 24L33 10L34 -11Z",
}


def forged(art, character, colour, t):
    """A rune, cut with a blade: its edge is of molten gold, and glows."""
    shape = RUNES[character]
    heat = 0.5 + 0.5 * math.sin(2 * math.tau * t) if t else 0.3
    art.glow(0, 0, 66, "#ff7a1a", round(0.35 + 0.4 * heat * bool(t), 2))
    with art.at(0, 0, 0.9):
        for colour_, width, drop in (INK, 22, 5), (INK, 22, 0), ("#c8380c", 16, 2), (art.lin("#fffbd0 0,#ffd23a .45,#ff7a14 1"), 15, 0), (mix(colour, INK, 0.6), 5, 0):
            art.path(shape, stroke=colour_, stroke_width=width, stroke_linejoin="round" if width > 5 else "miter", transform=f"translate(0 {drop})")
        art.path(shape, art.lin(enamel(colour)), fill_rule="evenodd")
    for number in range(7 * bool(t)):  # embers
        rise = (t + number / 7) % 1
        art.glow(-45 + 15 * number + 6 * math.sin(math.tau * rise), 44 - 92 * rise, 8, "#ffd23a", round(moves.hump(rise), 2))


def plate(art, colour):
    """A wheel of dragon scales around a fiery stone."""
    for ring, count, r in (0, 16, 53), (1, 14, 45):
        for step in range(count):
            turn = 360 / count * (step + ring / 2)
            with art.at(0, 0, 1, turn), art.at(0, -r):
                shade = ("#e8442a", "#b81c2a")[(step + ring) % 2]
                art.path("M-11 9C-12 -4 -5 -10 0 -12C5 -10 12 -4 11 9Z", shaded(art, shade), **inked(1.6))
    art.circle(0, 0, 43, art.lin(GOLD), **inked(2.2))
    art.circle(0, 0, 38.5, art.rad(f"#fffbe0 0,{colour} .5,{mix(colour, '#5a0418', 0.7)} 1", 0.5, 0.4, 0.65), **inked(1.6))


def heap(art, x, y, size, lit=plain, seed=0, high=1.0):
    """Gold with what lies in it; the middle of its foot stands at x, y."""
    with art.group(transform=f"translate({x:g} {y:g}) scale({size:g} {size * high:g})"):
        gold = f"{lit('#fff0a0')} 0,{lit('#ffc03a')} .3,{lit('#d8841c')} .7,{lit('#8a4510')} 1"
        art.path("M-150 6C-120 -30 -92 -34 -60 -62C-34 -86 -8 -92 14 -80C50 -62 66 -40 96 -30C126 -20 140 -6 152 6Z", art.lin(gold), **inked(2.6))
        for number in range(84):
            across = (number * 61 + seed * 17) % 280 - 140
            crest = 76 * math.exp(-((across - 4) / 78) ** 2)
            down = crest * ((number * 29 % 100) / 100)
            art.ellipse(across, -down + 1, 9, 4.6, art.lin(f"{lit('#fff6c0')} 0,{lit('#f0a02a')} 1"), stroke=lit("#8a4510"), stroke_width="1.1")
        for dx, dy, r, colour, sides in (-64, -42, 13, "#2f8df0", 6), (50, -38, 14, "#f0284a", 8), (-14, -30, 10, "#20c070", 8), (100, -14, 10, "#b050f8", 6), (-106, -12, 9, "#f0284a", 8):
            art.gem(dx, dy, r, lit(colour), sides)
