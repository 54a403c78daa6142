"""The deck around the pool, and what passengers have spread out on it. It is seen from above and from its near side.

Nothing is cut by the edge of a screen. On long ones the program shows the deck 38 higher, behind the same pool:

    screen   to the sides   upwards   downwards   the pool's near edge
    4:3      421            -315      315         227
    3:2      410            -273      273         227
    16:10    449            -261      301         265
    16:9     449            -233      273         265
    20:9     562            -233      273         265
"""

import math
import random

from kit.palette import GOLD as METAL
from kit.palette import INK, mix
from machines.parts.paint import ball, inked, line, shaded
from machines.rurazazazude.deck import RED, YELLOW
from machines.rurazazazude.duck import COLOURS, NAVY

WORLD = -612, -420, 612, 420  # fills a screen of 21:9
LEFT, TOP, RIGHT, BOTTOM = WORLD
RAIL = -273  # its foot
SKY, MINT, PINK = "#4ac0ff", "#3cc8a0", "#ff7ab8"


def planks(art):
    """Of teak."""
    chance = random.Random(12)
    art.rr(LEFT, TOP, RIGHT - LEFT, BOTTOM - TOP, 0, "#8a4a20")
    for row in range(42):
        y, x = TOP + 20 * row, LEFT - chance.randrange(260)
        while x < RIGHT:
            length = chance.randrange(230, 420)
            tone = mix("#ecc48c", "#d09c68", chance.random())
            art.rr(x + 0.8, y + 0.8, length - 1.6, 18.4, 1.5, art.lin(f"{mix(tone, '#fff4d8', 0.35)} 0,{tone} .3,{mix(tone, '#a8582c', 0.3)} 1"))
            for _ in range(3):
                u, v = x + chance.uniform(10, length - 90), y + chance.uniform(5, 15)
                line(art, f"M{u:.0f} {v:.0f}q20 {chance.uniform(-2, 2):.1f} {chance.randrange(40, 80)} 0", "#a8582c", 1.1, opacity=".4")
            for u in x + 6, x + length - 6:
                art.circle(u, y + 10, 1.4, "#7a3c18", opacity=".7")
            x += length


def sunlight(art):
    """Between the shadows of a sail above each corner."""
    with art.clip(f'<rect x="{LEFT}" y="{RAIL}" width="{RIGHT - LEFT}" height="{BOTTOM - RAIL}"/>'):
        for side in -1, 1:
            art.glow(side * 400, 40, 230, "#fff2b0", 0.5, 190)
            art.path(f"M{side * 612} -420H{side * 120}Q{side * 420} -170 {side * 612} 60Z", "#3a1450", opacity=".2")
            art.path(f"M{side * 612} 420V250Q{side * 440} 330 {side * 330} 420Z", "#3a1450", opacity=".16")


def ground(art, x, y, half, high=None):
    """The shadow below a thing."""
    art.ellipse(x, y, half, high or half * 0.3, INK, opacity=".32")


def palm(art, x, y, size=1):
    """In a striped pot."""
    with art.at(x, y, size):
        ground(art, 4, 3, 34, 11)
        for turn, reach in (-74, 38), (74, 38), (-54, 50), (54, 50), (-32, 64), (32, 64), (-11, 74), (11, 72):
            with art.at(0, -40, 1, turn):
                green = mix("#2aa85a", "#9ae04a", (turn % 5) / 6)
                leaf = f"M-3 0C-19 {-reach * 0.4:.0f} -13 {-reach * 0.8:.0f} 0 {-reach}C13 {-reach * 0.8:.0f} 19 {-reach * 0.4:.0f} 3 0Z"
                art.path(leaf, art.lin(f"{mix(green, '#ffffff', 0.35)} 0,{green} .5,#0c5a3c 1"), **inked(2))
                line(art, f"M0 -4V{-reach + 8}", "#d8ffb0", 1.5, opacity=".8")
                for step in range(2, 6):
                    v = -reach * step / 6.5
                    line(art, f"M0 {v:.0f}L-8 {v - 7:.0f}M0 {v:.0f}L8 {v - 7:.0f}", "#0c5a3c", 1.2, opacity=".6")
        art.path("M-22 -40H22L17 2Q0 9 -17 2Z", art.lin("#ffffff 0,#f0f6ff .6,#a8b8d4 1"), **inked(2.2))
        art.path("M-20.6 -28H20.6L19 -14H-19Z", art.lin(f"#5a8af0 0,{NAVY} 1"))
        art.rr(-25, -45, 50, 9, 4, art.lin(METAL), **inked(1.9))


def lounger(art, x, y, colour, size=1):
    """With a towel over it, its foot towards the player. 0, 0 is its middle."""
    with art.at(x, y, size):
        art.rr(-29, -50, 66, 122, 12, INK, opacity=".3")
        for side in -1, 1:
            art.rr(side * 27 - 4, 50, 8, 18, 3, art.lin("#ffffff 0,#8a9cc0 1"), **inked(1.6))
        art.rr(-33, -62, 66, 122, 11, art.lin("#ffffff 0,#c8d6ec 1"), **inked(2.3))
        art.path("M-29 -10H29V52Q0 58 -29 52Z", art.lin(f"{mix(colour, '#ffffff', 0.35)} 0,{colour} 1"), **inked(1.6))
        art.path("M-29 -58H29L31 -12Q0 -6 -31 -12Z", art.lin(f"{mix(colour, '#ffffff', 0.6)} 0,{mix(colour, '#ffffff', 0.15)} .8,{mix(colour, INK, 0.3)} 1"), **inked(1.8))
        for u in -19, -6.5, 6, 18.5:
            line(art, f"M{u} -57L{u * 1.06:.1f} -12M{u} -4V53", "#ffffff", 5, opacity=".9")
        line(art, "M-30 -10Q0 -4 30 -10", INK, 2, opacity=".5")
        art.rr(-20, -56, 40, 17, 8, art.lin("#ffffff 0,#d8e4f6 1"), **inked(1.8))


def sun_hat(art, x, y, band, size=1):
    with art.at(x, y, size):
        ground(art, 2, 5, 24, 9)
        art.ellipse(0, 0, 24, 11, art.lin("#fff8d0 0,#f0bc58 1"), **inked(2))
        art.path("M-12 -1C-13 -17 13 -17 12 -1Q0 5 -12 -1Z", art.lin("#fffbe0 0,#ffd47a 1"), **inked(1.8))
        art.path("M-12.4 -5Q0 1 12.4 -5L12 -1Q0 5 -12 -1Z", band)


def drinks(art, x, y, size=1):
    """A small round table."""
    with art.at(x, y, size):
        ground(art, 3, 8, 26, 10)
        art.ellipse(0, 4, 25, 11, "#8a9cc0", **inked(2))
        art.ellipse(0, 0, 25, 11, art.lin("#ffffff 0,#dce6f6 1"), **inked(1.8))
        for u, v, colour in (-9, -3, "#ff8a2a"), (10, 1, "#ff5a8a"):
            art.path(f"M{u - 6} {v - 17}H{u + 6}L{u + 4} {v}Q{u} {v + 2} {u - 4} {v}Z", art.lin(f"#ffffff/.9 0,{colour} .3,{mix(colour, INK, 0.25)} 1"), **inked(1.5))
            line(art, f"M{u + 1} {v - 8}L{u + 6} {v - 27}", RED, 2)
            art.circle(u - 5, v - 17, 4.6, shaded(art, "#ffd24a"), **inked(1.2))


def slippers(art, x, y, colour, turn=0, size=0.82):
    for side, slant in (-11, -5), (11, 7):
        along = math.radians(turn)
        with art.at(x + size * side * math.cos(along), y + size * side * math.sin(along), size, turn + slant):
            art.path("M0 -21Q11 -19 9 -3Q6.5 7 7.5 14Q5.5 23 0 23T-7.5 14Q-6.5 7 -9 -3Q-11 -19 0 -21Z", INK, opacity=".3", transform="translate(3 5)")
            art.path("M0 -21Q11 -19 9 -3Q6.5 7 7.5 14Q5.5 23 0 23T-7.5 14Q-6.5 7 -9 -3Q-11 -19 0 -21Z", shaded(art, colour), **inked(2.2))
            line(art, "M-8 0Q-6 -9 0 -12Q6 -9 8 0", INK, 5)
            line(art, "M-8 0Q-6 -9 0 -12Q6 -9 8 0", "#ffffff", 2.6)


def towel(art, x, y, colour, wide=92, high=29):
    """Spread out on the planks."""
    with art.at(x, y):
        art.rr(-wide / 2 + 3, -high / 2 + 5, wide, high, 4, INK, opacity=".3")
        art.rr(-wide / 2, -high / 2, wide, high, 4, art.lin("#ffffff 0,#e0eaf8 1"), **inked(2.2))
        for step in range(5):
            art.rr(-wide / 2 + 8 + step * (wide - 16) / 5, -high / 2 + 1.4, (wide - 16) / 10, high - 2.8, 0, art.lin(f"{mix(colour, '#ffffff', 0.3)} 0,{colour} 1"))
        for u in -1, 1:
            for v in range(round(-high / 2) + 4, round(high / 2), 6):
                line(art, f"M{u * wide / 2} {v}h{u * 5}", "#ffffff", 2)


def parasol(art, x, y, colour, size=1):
    """Seen from above as much as from the side."""
    with art.at(x, y, size):
        ground(art, 10, 66, 62, 18)
        line(art, "M0 -20V62", INK, 9)
        line(art, "M0 -20V62", "#fff4dc", 5)
        art.ellipse(0, 62, 15, 6, art.lin("#ffffff 0,#8a9cc0 1"), **inked(2))
        rim = [(66 * math.sin(math.tau * step / 10), 8 - 25 * math.cos(math.tau * step / 10)) for step in range(11)]
        for step in sorted(range(10), key=lambda step: -abs(step - 4.5)):
            (a, b), (c, d) = rim[step], rim[step + 1]
            tone = colour if step % 2 else "#ffffff"
            art.path(f"M0 -34L{a:.1f} {b:.1f}Q{(a + c) * 0.53:.1f} {(b + d) / 2 + 5:.1f} {c:.1f} {d:.1f}Z", art.lin(f"{mix(tone, '#ffffff', 0.5)} 0,{tone} .5,{mix(tone, '#5a1c54', 0.35)} 1"), **inked(2))
        ball(art, 0, -36, 6, YELLOW, 1.8)


def beach_ball(art, x, y, r):
    ground(art, x + 3, y + r * 0.9, r, r * 0.34)
    art.circle(x, y, r, "#ffffff", **inked(2))
    with art.clip(f'<circle cx="{x}" cy="{y}" r="{r - 1}"/>'):
        for turn, colour in (0, RED), (120, YELLOW), (240, SKY):
            with art.at(x - r * 0.2, y - r * 0.3, 1, turn):
                art.path(f"M0 0C{r * 0.3:.1f} {-r:.1f} {r * 0.5:.1f} {-r * 1.4:.1f} {r * 0.4:.1f} {-2 * r}H{r * 2}C{r * 1.6:.1f} {-r:.1f} {r:.1f} {-r * 0.3:.1f} 0 0Z", colour)
    art.circle(x, y, r, art.rad("#ffffff/.7 0,#ffffff/0 .4,#3a0a4c/0 .6,#3a0a4c/.4 1", 0.36, 0.28, 0.8), **inked(2))


def trophy(art, x, y, metal):
    for colour, width in (INK, 5), (metal, 2.4):
        line(art, f"M{x - 6} {y - 17}q-7 0 -5 5t6 4M{x + 6} {y - 17}q7 0 5 5t-6 4", colour, width)
    fill = art.lin(f"{mix(metal, '#ffffff', 0.7)} 0,{metal} .5,{mix(metal, '#5a2408', 0.5)} 1", 1, 0)
    art.path(f"M{x - 7.5} {y - 20}H{x + 7.5}Q{x + 7} {y - 9} {x + 1.6} {y - 7}V{y - 4}H{x + 5}V{y}H{x - 5}V{y - 4}H{x - 1.6}V{y - 7}Q{x - 7} {y - 9} {x - 7.5} {y - 20}Z", fill, **inked(1.7))


def podium(art, x, y):
    """For the first three."""
    with art.at(x, y, 0.92):
        ground(art, 2, 3, 42, 10)
        for u, high, number, metal in (-24, 34, 2, "#dce6f4"), (24, 24, 3, "#e89a5c"), (0, 48, 1, "#ffd24a"):
            art.rr(u - 12, -high, 24, high + 2, 3, art.lin("#ffffff 0,#e4ecf8 .6,#a8b8d4 1"), **inked(2))
            art.rr(u - 12, -high, 24, 9, 3, art.lin(f"#5a8af0 0,{NAVY} 1"), **inked(1.8))
            art.arc(u, -high / 2 + 5, str(number), 19, 0, "title", layers=((INK, INK, 4.4, 0), (metal, "none", 0, 0)))
            trophy(art, u, -high, metal)


def rail(art):
    """The ship's side, and the sea beyond it: a high screen shows them."""
    foot = RAIL - 6
    art.rr(LEFT, TOP, RIGHT - LEFT, foot - TOP, 0, art.lin("#1c8ad0 0,#3cc0e8 .6,#8ae8f0 1"))
    chance = random.Random(6)
    for _ in range(90):
        x, y = chance.uniform(LEFT, RIGHT), chance.uniform(TOP + 20, foot - 6)
        line(art, f"M{x - 14:.0f} {y:.0f}q7 -4 14 0t14 0", "#ffffff", 1.8, opacity=".6")
    art.rr(LEFT, foot - 6, RIGHT - LEFT, 12, 0, art.lin("#ffffff 0,#b8c8e0 1"), **inked(2))
    for x in range(LEFT + 20, RIGHT, 44):
        art.rr(x - 3, foot - 30, 6, 28, 2, art.lin("#ffffff 0,#b8c8e0 1", 1, 0), **inked(1.6))
    for y, high in (foot - 18, 4), (foot - 34, 8):
        art.rr(LEFT - 5, y, RIGHT - LEFT + 10, high, 3, art.lin("#ffc88a 0,#b86a2c 1" if high > 5 else "#ffffff 0,#b8c8e0 1"), **inked(1.6))


def roll(art, x, y, colour):
    """A towel, rolled up."""
    ground(art, x + 3, y + 9, 24, 6)
    art.rr(x - 22, y - 9, 44, 19, 9, art.lin(f"{mix(colour, '#ffffff', 0.6)} 0,{colour} .5,{mix(colour, INK, 0.3)} 1"), **inked(2))
    for u in -8, 2, 12:
        line(art, f"M{x + u} {y - 7}V{y + 8}", "#ffffff", 3.4)
    art.ellipse(x - 17, y + 0.5, 6.4, 9, "#ffffff", **inked(1.8))
    art.path(f"M{x - 17} {y + 0.5}q3 -4 4 0t-7 2t2 -8", stroke=colour, stroke_width="1.8")


def bunting(art, x, y, width, number, dip=52):
    """Pennants in the colours of the ducks."""
    for colour, thick in (INK, 3.4), ("#fff4dc", 1.7):
        line(art, f"M{x} {y}Q{x + width / 2:g} {y + dip / 2:g} {x + width} {y}", colour, thick)
    for step in range(number):
        t = (step + 0.5) / number
        u, v, slope = x + width * t, y + dip * t * (1 - t), dip * (1 - 2 * t) / width
        art.path(f"M{u - 9:.1f} {v - 9 * slope:.1f}L{u + 9:.1f} {v + 9 * slope:.1f}L{u:.1f} {v + 21:.1f}Z", shaded(art, COLOURS[step % 5]), **inked(1.8))


def scenery(art):
    planks(art)
    rail(art)
    art.rr(LEFT, RAIL, RIGHT - LEFT, 130, 0, art.lin("#3a1444/.55 0,#3a1444/0 1"))  # what the upper deck keeps in the shade
    sunlight(art)
    for x in range(LEFT, RIGHT, 150):
        bunting(art, x, -238, 150, 5)
    for side in -1, 1:
        palm(art, side * 378, -128, 0.58)
        parasol(art, side * 505, -100, RED if side < 0 else MINT, 0.76)
        lounger(art, side * 478, 64, YELLOW if side < 0 else SKY, 0.72)
        lounger(art, side * 531, 64, MINT if side < 0 else RED, 0.72)
        palm(art, side * 505, 236, 0.8)
    lounger(art, -378, 148, SKY, 0.94)
    sun_hat(art, -378, 127, RED)
    slippers(art, -377, 232, YELLOW, 8)
    podium(art, 376, 166)
    drinks(art, 365, 216, 0.84)
    beach_ball(art, 395, 231, 12)
    for x, colour in (-270, PINK), (-40, SKY), (196, YELLOW):
        towel(art, x, 246, colour)
    sun_hat(art, -34, 244, NAVY, 0.8)
    beach_ball(art, 86, 247, 12)
    beach_ball(art, -160, 287, 11)
    for x, colour in (-352, MINT), (20, RED), (300, SKY):
        roll(art, x, 287, colour)
    for x, turn in (-246, 80), (130, 100):
        slippers(art, x, 287, YELLOW if turn < 90 else PINK, turn, 0.56)
    art.rr(LEFT, TOP, RIGHT - LEFT, BOTTOM - TOP, 0, art.rad("#1c0c2c/0 0,#1c0c2c/0 .5,#1c0c2c/.55 1", 0.5, 0.5, 0.72))
