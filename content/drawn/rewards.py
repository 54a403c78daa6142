"""What flies and sparkles when the player gets something. Measured in layout units."""

import math

from builder.drawing import Drawing, centred
from kit import Art
from kit.palette import GOLD, KINDS

CELL, COLUMNS, ROWS = 50, 5, 6
COIN = 14.5  # its radius: a little more than that of the body that bounces
THICKNESS = 4.6
# How wide the coin is in each cell. The program narrows its body by the same numbers.
# fmt: off
WIDTHS = (
    1, 1, 0.955, 0.875, 0.76, 0.595, 0.435, 0.235, 0.24, 0.44, 0.595, 0.76, 0.88, 0.96, 1,
    1, 1, 0.955, 0.875, 0.76, 0.595, 0.435, 0.24, 0.245, 0.44, 0.6, 0.76, 0.88, 0.955, 1,
)
# fmt: on
GLINTS = {2: 4, 3: 7.5, 4: 5, 26: 3.5, 27: 6.5, 28: 4}  # cell: radius


def turning_coin(art, cell):
    """Its milled edge shows on one side while it narrows, and on the other while it widens again."""
    width = WIDTHS[cell]
    side = 1 if cell % 15 < 8 else -1
    edge = THICKNESS * math.sqrt(1 - width**2)
    squash = width - edge / 2 / COIN
    face, half = COIN * squash, edge / 2
    if edge:
        outline = f"M{-half:g} {-COIN}H{half:g}A{face:g} {COIN} 0 0 1 {half:g} {COIN}H{-half:g}"
        outline += f"A{face:g} {COIN} 0 0 1 {-half:g} {-COIN}Z"
        art.path(outline, art.lin(GOLD), stroke="#6b2d0a", stroke_width=".9")
        for groove in range(-5, 6):
            angle = groove * 0.26
            x = side * (face * math.cos(angle) - half)
            art.path(f"M{x:.2f} {COIN * math.sin(angle):.2f}h{side * edge:.2f}", stroke="#8f4a12", stroke_width=".5")
    art.coin(-side * half, 0, COIN, 0, squash)
    if cell in GLINTS:
        art.twinkle(-face * 0.6, -COIN * 0.62, GLINTS[cell])


def coin_sheet():
    art = Art(CELL * COLUMNS, CELL * ROWS)
    for cell in range(len(WIDTHS)):
        with art.at(CELL * (cell % COLUMNS + 0.5), CELL * (cell // COLUMNS + 0.5)):
            art.glow(0, 0, 9 + 14 * WIDTHS[cell], "#ff9a3c", 0.55, 23)
            turning_coin(art, cell)
    return art


def star(kind):
    """Cut like a stone, on a halo of its own colour."""
    high, upper, lower, lip, ink = KINDS[kind]
    art = Art(60, 60)
    art.glow(30, 30, 30, upper, 0.7)
    reach = lambda i: 10.5 if i % 2 else 20
    corners = [(reach(i) * math.sin(i * math.pi / 5), -reach(i) * math.cos(i * math.pi / 5)) for i in range(10)]
    points = [f"{x:.2f} {y:.2f}" for x, y in corners]
    outline = f"M{'L'.join(points)}Z"
    with art.at(30, 30):
        art.path(outline, ink, stroke=ink, stroke_width="5.5", stroke_linejoin="round")
        art.path(outline, upper, stroke=art.lin(GOLD), stroke_width="3", stroke_linejoin="round")
        for i, shade in enumerate((upper, high, lower, upper, lip, lower, upper, lower, high, high)):
            art.path(f"M0 0L{points[i]} {points[(i + 1) % 10]}Z", shade)
    art.twinkle(23, 21, 7)
    return art


def swarm_coin():
    art = Art(40, 40)
    art.glow(20, 20, 20, "#ff9a3c", 0.6)
    art.coin(20, 20, 13)
    return art


def prize_halo():
    art = Art(170, 170)
    art.rays(85, 85, 85, 14, "#ffb35c", 0.95)
    art.glow(85, 85, 76, "#ff6fa5", 0.9)
    art.glow(85, 85, 54, "#fff0b8", 1)
    for x, y, size in (36, 44, 11), (134, 52, 8), (126, 130, 12), (42, 124, 7):
        art.twinkle(x, y, size)
    return art


def burst():
    art = Art(400, 400)
    art.glow(200, 200, 170, "#ff5f9e", 0.55)
    art.rays(200, 200, 200, 12, "#ffa645", 0.9, 0, 0.55)
    art.rays(200, 200, 160, 12, "#ffd9a0", 0.8, 15, 0.22)
    art.glow(200, 200, 80, "#fff3c4", 0.95)
    return art


def sparkle():
    art = Art(40, 40)
    art.twinkle(20, 20, 11, "#ffe28a", 45)
    art.twinkle(20, 20, 20)
    return art


def drawings():
    yield Drawing("CoinRotatingSheetA", coin_sheet(), scale=1)
    yield centred("IconSwarmStarA", star("gold"), scale=1.3)
    yield centred("IconMultiSwarmStarA", star("purple"), scale=1.3)
    for name, art in {
        "IconSwarmCoinA": swarm_coin(),
        "MachineFountainPrizeA": prize_halo(),
        "Sparkle": burst(),
        "TestSparkleA": sparkle(),
    }.items():
        yield centred(name, art, scale=1)
