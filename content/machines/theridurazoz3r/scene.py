"""The old casino: by evening, and when everything turns to gold for the free spins."""

import math

from kit.palette import GOLD, INK, mix
from machines.parts import drift
from machines.parts.paint import ball, inked, line
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, plain, standing, vignette
from machines.theridurazoz3r import fruits, seven

WIDE = RIGHT - LEFT
FLOOR = 96
LIGHTS = drift.Lights("#fff0a8", 130, 1, drift.both((446, -222)))
DRIFT = drift.hovering(drift.star, "#ffe060", "#ff9ae0")


def evening(art):
    hall(art, plain, "#8a3cd8 0,#5a1ca0 .45,#2c0a5c 1", "#c82a5c")
    vignette(art, "#12022c")


def jackpot(art):
    """Coins rain from the ceiling."""
    hall(art, lambda colour: mix(colour, "#ffb02a", 0.3), "#ffd86a 0,#d8861c .45,#7a3408 1", "#8a1c5c")
    for number in range(64):
        x, y = LEFT + number * 167 % WIDE, -330 + number * 97 % 560
        art.coin(x, y, 9 + number % 4 * 2.4, number * 37, 0.3 + number % 5 * 0.16)
    vignette(art, "#2c0c02")


def hall(art, lit, wall, velvet):
    art.rr(LEFT, TOP, WIDE, BOTTOM - TOP, 0, art.lin(wall))
    for step in range(-11, 12):  # a paper of fans
        for row in range(9):
            x, y = step * 56 + row % 2 * 28, -360 + row * 52
            for r in 26, 18, 10:
                art.path(f"M{x - r} {y}A{r} {r} 0 0 1 {x + r} {y}", stroke=lit("#ffd24a"), stroke_width="1.6", opacity=".34")
    for x in -560, -330, 330, 560:
        column(art, x, lit)
    for side in -1, 1:
        art.drape(side * 600 - (200 if side > 0 else 0) + (0 if side > 0 else -0), -400, 200, 130, lit(velvet), 5)
        art.path(f"M{side * 600} -270Q{side * 500} -236 {side * 400} -272", stroke=art.lin(GOLD), stroke_width="8")
        for step in range(8):
            art.tassel(side * (410 + 26 * step), -262 + 16 * math.sin(math.pi * step / 7), 26)
    for x, y, size in (-446, -232, 1), (446, -232, 1):
        chandelier(art, x, y, size, lit)
    carpet(art, lit, velvet)
    for x, y, size, tint in (-500, 150, 1, "#2a8ac8"), (508, 150, 1, "#28a06a"):
        bandit(art, x, y, size, tint, lit)


def the_bandit(art):
    bandit(art, -408, 166, 0.76, "#c82a5c", plain)


def the_seven(art):
    standing(art, 398, 166, 0.63, seven.SEVEN, seven.WELCOMING)


BESIDE = the_bandit, the_seven


def column(art, x, lit):
    art.path(f"M{x - 20} -390H{x + 20}V{FLOOR + 8}H{x - 20}Z", art.lin(f"{lit('#4a1c84')} 0,{lit('#e8c8ff')} .35,{lit('#9a5ae0')} .65,{lit('#3a0c6c')} 1", 1, 0), **inked(2.2))
    for y, half in (-396, 32), (-376, 27), (FLOOR - 14, 27), (FLOOR, 33):
        art.rr(x - half, y, 2 * half, 16, 4, art.lin(GOLD), **inked(1.8))


def chandelier(art, x, y, size, lit):
    with art.at(x, y, size):
        line(art, "M0 -170V-40", lit("#ffd24a"), 4)
        art.glow(0, 10, 150, "#fff0a8", 0.75, 110)
        for half, top in (74, 4), (48, -22):
            art.path(f"M{-half} {top}Q0 {top + 34} {half} {top}", stroke=INK, stroke_width="9")
            art.path(f"M{-half} {top}Q0 {top + 34} {half} {top}", stroke=art.lin(GOLD), stroke_width="5.4")
            for step in range(5):
                u = -half + half * step / 2
                v = top + 17 * (1 - (u / half) ** 2)
                art.rr(u - 3, v - 20, 6, 18, 2, "#fffbe8", **inked(1))
                art.path(f"M{u} {v - 36}Q{u + 6} {v - 24} {u} {v - 20}Q{u - 6} {v - 24} {u} {v - 36}Z", art.lin("#ffffff 0,#ffb02a 1"))
                art.gem(u, v + 13, 5, "#c8f0ff", 6, stretch=0.7)
        art.gem(0, 48, 10, "#c8f0ff", 6, stretch=0.8)
        ball(art, 0, -46, 9, "#ffd24a", 1.8)


def carpet(art, lit, velvet):
    art.rr(LEFT - 9, FLOOR, WIDE + 18, BOTTOM - FLOOR + 9, 0, art.lin(f"{lit(mix(velvet, '#ffffff', 0.15))} 0,{lit(velvet)} .2,{lit(mix(velvet, INK, 0.6))} 1"), **inked(2))
    for row, (y, size) in enumerate(((118, 20), (152, 32), (204, 46), (270, 62))):
        for step in range(-9, 10):
            x = (step + row % 2 * 0.5) * size * 2.6
            art.path(f"M{x - size} {y}L{x} {y - size * 0.42}L{x + size} {y}L{x} {y + size * 0.42}Z", lit("#ffc83a"), opacity=".5")
            art.path(f"M{x - size * 0.5} {y}L{x} {y - size * 0.2}L{x + size * 0.5} {y}L{x} {y + size * 0.2}Z", lit("#7a1c8a"), opacity=".8")


def bandit(art, x, y, size, tint, lit):
    """A machine with one arm."""
    with art.at(x, y, size):
        art.ellipse(0, 2, 62, 10, INK, opacity=".5")
        line(art, "M46 -70L66 -84V-132", INK, 13)
        line(art, "M46 -70L66 -84V-132", "#dce6f4", 7)
        ball(art, 66, -140, 12, "#ff2a3a", 2.4)
        art.path("M-48 2V-120Q-48 -168 0 -168T48 -120V2Z", art.lin(f"{lit(mix(tint, '#ffffff', 0.45))} 0,{lit(tint)} .4,{lit(mix(tint, INK, 0.55))} 1"), **inked(2.8))
        art.path("M-40 -120Q-40 -160 0 -160T40 -120Z", art.lin(GOLD), **inked(2))
        art.text(0, -138, "777", 24, "title", "#ffffff 0,#ff5a5a 1", "#4a0414")
        art.rr(-40, -112, 80, 48, 6, art.lin(GOLD), **inked(2))
        for step in range(3):
            art.rr(-36 + 25 * step, -108, 22, 40, 3, art.lin("#c8c0d8 0,#ffffff .5,#c8c0d8 1"), **inked(1))
            with art.at(-25 + 25 * step, -88, 0.14):
                (fruits.cherries if step == 1 else fruits.lemons)(art, 0)
        art.rr(-34, -50, 68, 18, 5, lit(mix(tint, INK, 0.6)), **inked(1.6))
        art.path("M-44 -22H44L50 -4H-50Z", art.lin(GOLD), **inked(2))
        for u in -24, -4, 16:
            art.coin(u, -18, 8)
