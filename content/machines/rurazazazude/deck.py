"""What is found on the pool deck, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD as METAL
from kit.palette import INK, mix
from machines.parts import moves
from machines.parts.paint import ball, inked, line, shaded
from machines.rurazazazude import duck
from machines.rurazazazude.duck import NAVY

YELLOW, RED = "#ffd82a", "#f0384a"
WATER = "#c8f8ff 0,#4ac8f0 .45,#1470c0 1"


def swimmer(art, t):
    """The duck, on the water of the pool."""
    leap = moves.hump(t)
    with art.at(-4, 24 + 16 * leap, 1.75 - 0.3 * leap):
        duck.CAPTAIN.draw(art, *((duck.BOUNCE, round(29 * t)) if t else ()))
    art.path("M-58 28Q-44 18 -29 27T0 27T29 27T58 28Q52 46 0 48T-58 28Z", art.lin(WATER), **inked(2.6))
    for x in -34, 4, 36:
        line(art, f"M{x - 9} 36Q{x} 31 {x + 9} 36", "#ffffff", 2.4)


def ring(art, t):
    """A lifebuoy, which turns."""
    with art.at(0, -2, 1, 90 * moves.smooth(t)):
        for colour, width in (INK, 31), ("#ffffff", 25):
            art.circle(0, 0, 36, stroke=colour, stroke_width=width)
        for turn in 0, 90, 180, 270:
            with art.at(0, 0, 1, turn):
                art.path("M-13 -23.5Q0 -27 13 -23.5L20 -44Q0 -52 -20 -44Z", shaded(art, RED), **inked(1.8))
        for turn in 45, 135, 225, 315:
            with art.at(0, 0, 1, turn):
                line(art, "M-17 -45Q0 -58 17 -45", INK, 6)
                line(art, "M-17 -45Q0 -58 17 -45", "#ffe9a0", 3)


def liner(art, t):
    """The ship herself, under steam."""
    for number in range(3):
        way = (t + number / 3) % 1
        for x in -16, 14:
            art.circle(x - 26 * way, -38 - 20 * way, 5 + 7 * way, "#ffffff", opacity=round(0.9 * (1 - way), 2))
    for x in -16, 14:
        art.path(f"M{x - 9} -8L{x - 7} -36H{x + 9}L{x + 11} -8Z", shaded(art, RED), **inked(2.2))
        art.path(f"M{x - 8} -36H{x + 9}V-29H{x - 8}Z", "#2a2434", **inked(1.6))
    art.path("M-40 16V-2H-30V-14H32V-2H42V16Z", art.lin("#ffffff 0,#c8d8e8 1"), **inked(2.4))
    for x in range(-30, 40, 12):
        art.circle(x, 6, 3, "#ffe27a", stroke=INK, stroke_width="1.2")
    art.path("M-58 10H60Q50 44 34 46H-38Q-52 36 -58 10Z", art.lin(f"#4a7ae0 0,{NAVY} .5,#0a1a4a 1"), **inked(3))
    line(art, "M-54 20H56", YELLOW, 4)
    art.path("M-62 42Q-46 32 -31 41T0 41T31 41T62 42Q54 54 0 56T-62 42Z", art.lin(WATER), **inked(2.4))


def helm(art, t):
    with art.at(0, 0, 1, 180 * moves.smooth(t)):
        for turn in range(0, 360, 45):
            with art.at(0, 0, 1, turn):
                art.path("M-4 -12L-5 -50Q-9 -58 0 -62Q9 -58 5 -50L4 -12Z", shaded(art, "#c8742a"), **inked(2.2))
        for colour, width in (INK, 17), ("#a85a1c", 11), ("#ffb86a", 3):
            art.circle(0, 0, 36, stroke=colour, stroke_width=width)
        art.circle(0, 0, 14, art.lin(METAL), **inked(2.4))
        art.gem(0, 0, 8, RED, 8)


def anchor(art, t):
    with art.at(0, -4, 1, 14 * math.sin(math.tau * t)):
        for colour, width in (INK, 19), ("#3c5cb8", 13), ("#a8c0ff", 3):
            line(art, "M0 -34V46M-26 -16H26M-44 14C-40 42 -20 50 0 50S40 42 44 14", colour, width)
        for side in -1, 1:
            art.path(f"M{side * 45} 2L{side * 58} 24L{side * 33} 22Z", shaded(art, "#3c5cb8"), **inked(2.4))
        art.circle(0, -44, 11, stroke=INK, stroke_width="12")
        art.circle(0, -44, 11, stroke=YELLOW, stroke_width="6.5")
        for colour, width in (INK, 8), ("#fff0c0", 4):
            line(art, "M0 -36C26 -30 -24 -2 4 8S22 34 -2 44", colour, width)


def drink(art, t):
    """With an umbrella, and bubbles that rise."""
    with art.at(20, -30, 1, 24 + 30 * math.sin(math.tau * t)):
        line(art, "M0 0V52", INK, 5)
        line(art, "M0 0V52", "#ffe9a0", 2.4)
        for step, colour in enumerate((RED, YELLOW, RED, YELLOW)):
            art.path(f"M0 -20L{-32 + 16 * step} 2Q{-24 + 16 * step} 7 {-16 + 16 * step} 2Z", shaded(art, colour), **inked(1.8))
    art.path("M-36 -22H36L20 30Q0 40 -20 30Z", art.lin("#ffffff/.9 0,#c8f0ff/.85 1"), **inked(2.8))
    art.path("M-31 -8H31L18 28Q0 37 -18 28Z", art.lin("#ffe04a 0,#ff8a2a .5,#f0385a 1"))
    for number in range(4):
        way = (t * 2 + number / 4) % 1
        art.circle(-12 + 8 * number, 26 - 30 * way, 3, "#ffffff", opacity=".8")
    art.path("M-4 34H4V46H20Q24 54 0 54T-20 46H-4Z", art.lin("#ffffff 0,#a8d8f0 1"), **inked(2.2))
    art.circle(-34, -22, 13, shaded(art, "#ff9a2a"), **inked(2))
    art.circle(-34, -22, 8.5, "#ffd88a")
    for turn in range(0, 360, 60):
        line(art, f"M-34 -22l{8 * math.cos(math.radians(turn)):.1f} {8 * math.sin(math.radians(turn)):.1f}", "#ff9a2a", 1.6)


def pennant(art, character, colour, t):
    """A letter on a signal flag, which flies."""
    wave = 5 * math.sin(math.tau * t)
    line(art, "M-52 -50V56", INK, 10)
    line(art, "M-52 -50V56", YELLOW, 5.6)
    ball(art, -52, -52, 6, YELLOW, 2)
    shape = f"M-50 -42C-24 {-52 + wave:.1f} 16 {-34 - wave:.1f} 54 {-44 + wave:.1f}V{38 + wave:.1f}C16 {48 - wave:.1f} -24 {30 + wave:.1f} -50 40Z"
    art.path(shape, art.lin(f"{mix(colour, '#ffffff', 0.35)} 0,{colour} .5,{mix(colour, INK, 0.4)} 1"), **inked(3))
    with art.clip(f'<path d="{shape}"/>'):
        for x in -43, 48:
            line(art, f"M{x} -60V60", "#ffffff", 6, opacity=".9")
    size = {"Q": 92, "10": 76}.get(character, 98)
    art.arc(2, -4 if character == "Q" else -1, character, size, 0, "title", layers=((INK, INK, 15, 3), (INK, INK, 15, 0), ("#ffffff 0,#fffbe0 .5,#ffe27a 1", "none", 0, 0)))
    if t:
        art.twinkle(-34 + 70 * t, -26 + 10 * math.sin(math.tau * t), 16 * moves.hump(t))


def plate(art, colour):
    """A porthole."""
    art.ellipse(0, 0, 68, 56, INK)
    art.ellipse(0, 0, 65, 53, art.lin(METAL))
    art.ellipse(0, 0, 52, 42, art.rad(f"#ffffff 0,{colour} .5,{mix(colour, '#0a1a4a', 0.7)} 1"), **inked(2))
    for step in range(12):
        turn = math.tau * step / 12
        ball(art, 58.5 * math.sin(turn), -47.5 * math.cos(turn), 4, "#ffffff", 1.3)
