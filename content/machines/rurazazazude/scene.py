"""The liner's pool deck at noon, and on the night of the free spins."""

import math
import random

from kit.palette import INK, mix
from machines.parts import drift
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, plain, vignette
from machines.rurazazazude import deck, duck
from machines.rurazazazude.deck import RED, YELLOW

WIDE = RIGHT - LEFT
RAIL, POOL = 40, 104
DRIFT = drift.rising(drift.bubble, "#ffc0f0", "#a0f0ff")


def noon(art):
    ship(art, plain, "#2a8af0 0,#8ad8ff .6,#e8fbff 1", "#1c78c8 0,#3cb0e0 1")
    vignette(art, "#041c44")


def gala(art):
    """Fireworks over the sea."""
    ship(art, lambda colour: mix(colour, "#1c1468", 0.42), "#0a0838 0,#2c1c84 .55,#d8488a 1", "#1c1468 0,#8a3a9c 1")
    chance = random.Random(5)
    for x, y, r, colour in (-490, -230, 78, "#ffd84a"), (-330, -300, 60, "#4af0ff"), (330, -290, 66, "#ff6ab8"), (500, -220, 84, "#9cff5a"), (-590, -90, 50, "#ff8a4a"):
        art.glow(x, y, r * 1.3, colour, 0.6)
        for step in range(22):
            turn, reach = math.tau * step / 22, r * chance.uniform(0.8, 1.05)
            line(art, f"M{x + 0.3 * reach * math.cos(turn):.0f} {y + 0.3 * reach * math.sin(turn):.0f}L{x + reach * math.cos(turn):.0f} {y + reach * math.sin(turn):.0f}", colour, 3)
            art.circle(x + reach * math.cos(turn), y + reach * math.sin(turn) + 3, 3.4, "#ffffff")
    vignette(art, "#060428")


def ship(art, lit, sky, sea):
    art.rr(LEFT, TOP, WIDE, BOTTOM - TOP, 0, art.lin(sky))
    for x, y, size in (-470, -250, 1.1), (380, -300, 0.9), (560, -180, 0.8):
        with art.at(x, y, size), art.group(opacity=".85"):
            art.path("M-60 14C-80 10 -74 -14 -54 -10C-50 -34 -14 -38 -6 -18C18 -30 40 -14 34 0C56 -2 58 16 40 14Z", lit("#ffffff"))
    art.rr(LEFT - 9, -60, WIDE + 18, 200, 0, art.lin(sea))
    for number in range(26):
        x, y = LEFT + number * 167 % WIDE, -48 + number * 37 % 80
        line(art, f"M{x - 16} {y}Q{x} {y - 4} {x + 16} {y}", "#ffffff", 2, opacity=".6")
    island(art, -566, lit)
    funnel(art, 540, lit)
    rail(art, lit)
    planks(art, lit)
    pool(art, lit)
    for x, colour in (-438, RED), (438, YELLOW), (-590, YELLOW), (596, RED):
        parasol(art, x, 92, 0.9, lit(colour), lit)
    for x, y, number in (-470, 186, 2), (-540, 226, 4), (498, 196, 3), (536, 236, 5), (-300, 236, 5), (250, 244, 2), (-90, 250, 3), (60, 236, 4):
        with art.at(x, y, 0.9 + (y - 180) * 0.006):
            duck.bird(number).draw(art)
    garland(art)


def the_ring(art):
    with art.at(-400, 150, 0.56):
        deck.ring(art, 0)
    ripple(art, -400, 176, 44)


def the_captain(art):
    with art.at(404, 158, 1.75):
        duck.CAPTAIN.draw(art)
    ripple(art, 404, 178, 62)


BESIDE = the_ring, the_captain


def island(art, x, lit):
    art.path(f"M{x - 110} -50Q{x} -92 {x + 120} -50Z", art.lin(f"{lit('#ffe9a0')} 0,{lit('#d8a85a')} 1"), **inked(1.8))
    for u, lean in (-20, -14), (24, 16):
        line(art, f"M{x + u} -66Q{x + u + lean} -110 {x + u + 1.5 * lean} -140", INK, 11)
        line(art, f"M{x + u} -66Q{x + u + lean} -110 {x + u + 1.5 * lean} -140", lit("#b87a3a"), 7)
        for turn in -100, -60, -15, 30, 75, 115:
            with art.at(x + u + 1.5 * lean, -140, 1, turn):
                art.path("M0 0Q-11 -24 0 -46Q11 -24 0 0Z", art.lin(f"{lit('#8ae05a')} 0,{lit('#1c9a4a')} 1"), **inked(1.3))


def funnel(art, x, lit):
    """Of the ship, over the upper deck."""
    art.path(f"M{x - 56} 40L{x - 44} -190H{x + 56}L{x + 68} 40Z", art.lin(f"{lit('#ff6a6a')} 0,{lit(RED)} .4,{lit('#8a0c2c')} 1", 1, 0), **inked(2.6))
    art.path(f"M{x - 45} -190H{x + 57}L{x + 59} -150H{x - 47}Z", lit("#2a2440"), **inked(2.2))
    art.path(f"M{x - 50} -100H{x + 62}L{x + 64} -66H{x - 52}Z", lit("#ffffff"), **inked(2))
    with art.at(x + 6, -82, 0.36):
        deck.anchor(art, 0)


def rail(art, lit):
    for x in range(LEFT - 4, RIGHT + 10, 38):
        art.rr(x - 3, RAIL - 44, 6, 62, 2, art.lin(f"{lit('#ffffff')} 0,{lit('#b8c8dc')} 1"), stroke=INK, stroke_width="1.2")
    for y in RAIL - 48, RAIL - 24:
        art.rr(LEFT - 9, y, WIDE + 18, 8 if y == RAIL - 48 else 5, 3, lit("#c87a3a") if y == RAIL - 48 else lit("#ffffff"), **inked(1.6))
    for x in -520, -356, 356, 520:
        with art.at(x, RAIL - 14, 0.4):
            deck.ring(art, 0)


def planks(art, lit):
    art.rr(LEFT - 9, RAIL + 14, WIDE + 18, POOL - RAIL, 0, art.lin(f"{lit('#f0b86a')} 0,{lit('#c88034')} 1"), **inked(2))
    for row in range(4):
        y = RAIL + 14 + 13 * row
        line(art, f"M{LEFT} {y}H{RIGHT}", lit("#8a4a1c"), 1.4)


def pool(art, lit):
    art.rr(LEFT - 9, POOL, WIDE + 18, BOTTOM - POOL + 9, 0, art.lin(f"{lit('#8af0ff')} 0,{lit('#2ab0f0')} .3,{lit('#0c5ab0')} 1"), **inked(2))
    for row in range(7):
        y = POOL + 24 + row * 25
        half = 20 + 6 * row
        for step in range(-12, 13):
            x = (step + row % 2 / 2) * half * 2.6
            if LEFT < x < RIGHT:
                line(art, f"M{x - half:.0f} {y}Q{x - half / 2:.0f} {y - 6 - row} {x:.0f} {y}T{x + half:.0f} {y}", "#ffffff", 1.8 + row * 0.3, opacity=".4")
    art.rr(LEFT - 9, POOL - 6, WIDE + 18, 17, 3, art.lin("#ffffff 0,#c8e0f0 1"), **inked(2))
    for x in range(LEFT, RIGHT, 24):
        art.rr(x, POOL - 3, 12, 11, 1, lit("#2a6ae0"))


def ripple(art, x, y, half):
    art.path(f"M{x - half} {y}Q{x - half * 0.5:.0f} {y - 9} {x} {y}T{x + half} {y}Q{x} {y + 13} {x - half} {y}Z", "#c8f4ff", opacity=".9", stroke="#1470c0", stroke_width="1.6")


def parasol(art, x, y, size, colour, lit):
    with art.at(x, y, size):
        line(art, "M0 0V-112", INK, 8)
        line(art, "M0 0V-112", lit("#fff4dc"), 4.6)
        for step in range(6):
            shade = colour if step % 2 else lit("#ffffff")
            art.path(f"M0 -146L{-72 + 24 * step} -98Q{-60 + 24 * step} -88 {-48 + 24 * step} -98Z", shaded(art, shade), **inked(1.8))
        ball(art, 0, -148, 5, YELLOW, 1.6)
        art.path("M-50 4L34 -8L62 -40L70 -36L44 2L50 8H40L36 2L-36 12L-38 18H-46Z", art.lin(f"{lit('#ffffff')} 0,{lit('#a8c8f0')} 1"), **inked(2))


def garland(art):
    for number in range(-5, 5):
        x = 128 * number
        line(art, f"M{x} -346Q{x + 64} -304 {x + 128} -346", "#ffffff", 3)
        for step in range(4):
            t = (step + 0.5) / 4
            u, v = x + 128 * t, -346 + 84 * t * (1 - t)
            art.path(f"M{u - 11:.0f} {v:.0f}H{u + 11:.0f}V{v + 20:.0f}H{u - 11:.0f}Z", shaded(art, (RED, YELLOW, "#ffffff", "#2a6ae0")[(step + number) % 4]), **inked(1.5))
