"""The house of the gods: over the clouds at noon, and in a storm of their own making for the free spins."""

import random

from kit.palette import mix
from machines.olympus import marble, zeus
from machines.parts import drift
from machines.parts.paint import inked, line
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, plain, sky, standing, stars, vignette

DRIFT = drift.rising(drift.star, "#ffffff", "#fff0a0")


def noon(art):
    sky(art, "#0c62c8 0,#3a9cf0 .25,#9ad8ff .5,#f4fbff .72")
    art.glow(0, -380, 420, "#fffbe0", 0.95, 300)
    art.rays(0, -400, 760, 26, "#fffbe0", 0.22, 5)
    heights(art, plain)
    vignette(art, "#0c3a7a")


def storm(art):
    sky(art, "#0c0a34 0,#2a2070 .25,#6a48b0 .5,#c890e0 .72")
    stars(art, 60, 120)
    for x, y, size, side in (-430, -250, 1.5, 1), (458, -290, 1.3, -1), (-250, -390, 0.9, -1):
        flash(art, x, y, size, side)
    heights(art, lambda colour: mix(colour, "#4a34a0", 0.4))
    vignette(art, "#0a0430")


def flash(art, x, y, size, side=1):
    with art.group(transform=f"translate({x} {y}) scale({side * size} {size})"):
        art.glow(0, 40, 130, "#a8c8ff", 0.9)
        way = "M0 -60L22 -10L6 -4L34 44L16 48L40 120"
        line(art, way, "#8ab0ff", 13, opacity=".6")
        line(art, way, "#ffffff", 5)
        line(art, "M6 -4L-24 30L-14 36L-34 70", "#e0ecff", 3.4)


def cloud(art, x, y, size, lit, seed=1):
    """Heaped, and lit from above."""
    chance = random.Random(seed)
    with art.at(x, y, size):
        puffs = [(dx + chance.uniform(-8, 8), chance.uniform(-6, 6) - 26 * (1 - abs(dx) / 110), chance.uniform(24, 38) * (1.15 - abs(dx) / 160)) for dx in range(-100, 101, 28)]
        for dx, dy, r in puffs:
            art.circle(dx, dy + 4, r + 1.6, lit("#7a9ccc"), opacity=".55")
        for dx, dy, r in puffs:
            art.circle(dx, dy, r, art.lin(f"{lit('#ffffff')} 0,{lit('#f4f8ff')} .5,{lit('#b8d0f0')} 1"))


def island(art, x, y, size, lit, seed):
    """A temple that floats."""
    marble.temple(art, x, y, size, lit)
    art.path(f"M{x - 92 * size} {y - 2}H{x + 92 * size}L{x + 50 * size} {y + 30 * size}L{x + 8 * size} {y + 60 * size}L{x - 44 * size} {y + 26 * size}Z", art.lin(f"{lit('#8ad04a')} 0,{lit('#9a8ab0')} .2,{lit('#5a4a80')} 1"), **inked(1.6))
    cloud(art, x, y + 44 * size, size * 0.95, lit, seed)


def heights(art, lit):
    for x, y, size, seed in (-230, -304, 0.3, 3), (250, -306, 0.28, 4), (540, -200, 0.8, 5), (-580, -196, 0.8, 6):
        cloud(art, x, y, size, lit, seed)
    island(art, -420, -130, 0.72, lit, 7)
    island(art, 428, -150, 0.62, lit, 8)
    for x in range(LEFT, RIGHT + 60, 120):
        cloud(art, x, 60 + (x * 7) % 29, 0.95, lit, x)
    art.path(f"M{LEFT - 9} 142H{RIGHT + 9}V{BOTTOM + 9}H{LEFT - 9}Z", art.lin(f"{lit('#ffffff')} 0,{lit('#d8e0f6')} .4,{lit('#8a98c8')} 1"), **inked(2))
    for step in range(-10, 11):
        line(art, f"M{step * 74} 143L{step * 170} {BOTTOM}", lit("#9aa6d0"), 2.2)
    for y in 170, 212:
        line(art, f"M{LEFT} {y}H{RIGHT}", lit("#9aa6d0"), 2.2)
    for side in -1, 1:
        marble.column(art, side * 548, -344, 196, 66, lit)
        for step in range(9):
            art.leaf(side * (520 + 8 * (step % 3)), -240 + step * 46, 40, side * (70 if step % 2 else -60), lit("#58b84a"))
        line(art, f"M{side * 524} -260Q{side * 560} -150 {side * 526} -40T{side * 530} 170", lit("#2f7a34"), 4)
    for x, y, size, seed in (-590, 262, 1, 21), (590, 270, 1.05, 22), (-470, 300, 0.9, 23), (470, 306, 0.9, 24):
        cloud(art, x, y, size, lit, seed)


def the_vases(art):
    for x, y, size in (-438, 206, 0.74), (-392, 218, 0.5):
        with art.at(x, y, size):
            marble.vase(art)


def zeus_himself(art):
    standing(art, 405, 170, 0.84, zeus.ZEUS, zeus.BRANDISHING, shadow=56)


BESIDE = the_vases, zeus_himself
