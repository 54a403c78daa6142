"""The tea room in the morning light."""

from kit.palette import INK, mix
from machines.parts import drift
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, vignette
from machines.teafortwo import china, treats
from machines.teafortwo.china import MINT, PINK, PORCELAIN, rose

WIDE = RIGHT - LEFT
FLOOR = 128
DRIFT = drift.Drift(drift.petal, ("#ffc0d8", "#ffffff"))


def parlour(art):
    art.rr(LEFT, TOP, WIDE, BOTTOM - TOP, 0, art.lin("#d4fff0 0,#a0ecd4 1"))
    for step in range(-18, 19):
        art.rr(step * 36 - 9, TOP, 18, BOTTOM - TOP, 0, "#ffffff", opacity=".55")
        for row in range(7):
            if step % 2 == row % 2:
                rose(art, step * 36, -330 + row * 62, 5.4, (PINK, "#ff7aa0")[row % 2])
    for x in -452, 452:
        window(art, x)
    for side in -1, 1:
        shelf(art, side, -120)
    bunting(art)
    wainscot(art)
    floor(art)
    for x, y, size in (-408, 176, 1), (408, 176, 1), (LEFT, 196, 1.5), (RIGHT, 196, 1.5):
        table(art, x, y, size)
    with art.at(RIGHT - 66, 78, 0.62):
        treats.cup(art, 0)
    with art.at(LEFT + 66, 100, 0.56):
        china.SUGAR.draw(art)
    vignette(art, "#0c4a48")


def the_cakes(art):
    with art.at(-382, 62, 0.66):
        treats.stand(art, 0)


def the_teapot(art):
    with art.at(374, 92, 0.53):
        china.TEAPOT.draw(art, china.STEAMING, 0)


BESIDE = the_cakes, the_teapot


def window(art, x):
    shape = f"M{x - 66} 20V-210Q{x - 66} -290 {x} -290T{x + 66} -210V20Z"
    art.path(shape, "#ffffff", stroke=INK, stroke_width="19", stroke_linejoin="round")
    art.path(shape, art.lin("#8ad8ff 0,#e4faff .6,#b8f0a0 .62,#5cc06a 1"), stroke="#ffffff", stroke_width="13")
    with art.clip(f'<path d="{shape}"/>'):
        art.glow(x - 20, -210, 90, "#fffbd0", 0.95)
        for u, v, r in (-40, -160, 17), (-22, -168, 21), (2, -160, 16), (34, -112, 15), (52, -118, 18):
            art.circle(x + u, v, r, "#ffffff", opacity=".9")
        for u, r in (-56, 26), (-20, 32), (20, 28), (56, 34):
            art.circle(x + u, 8, r, art.rad("#a8e87a 0,#3cac5a 1", 0.4, 0.25), stroke="#1c7a44", stroke_width="1.4")
            for step in range(3):
                rose(art, x + u - 12 + 12 * step, -2 - 9 * (step % 2), 4.4, (PINK, "#ffffff", "#ff5a8a")[step])
    line(art, f"M{x} -286V16M{x - 62} -130H{x + 62}M{x - 62} -210H{x + 62}", INK, 8)
    line(art, f"M{x} -286V16M{x - 62} -130H{x + 62}M{x - 62} -210H{x + 62}", "#ffffff", 5)
    for side in -1, 1:  # lace curtains, tied back
        fall = f"M{x + side * 6} -300Q{x + side * 30} -170 {x + side * 66} -120Q{x + side * 58} -60 {x + side * 72} 20H{x + side * 92}V-300Z"
        art.path(fall, art.lin("#ffffff/.96 0,#ffe8f0/.94 1"), **inked(1.8))
        for step in range(3):
            line(art, f"M{x + side * (34 + 18 * step)} -296Q{x + side * (50 + 12 * step)} -180 {x + side * (72 + 5 * step)} -124", "#f0b8cc", 1.8)
        ball(art, x + side * 72, -118, 8, PINK, 1.8)
    art.path(f"M{x - 98} -310H{x + 98}V-282" + "".join("q-9.8 22 -19.6 0" for _ in range(10)) + "Z", art.lin(f"#ffffff 0,{PINK} 1"), **inked(2))


def shelf(art, side, y):
    """It goes on in the picture's mirror image."""
    edge = side * (RIGHT - 2)
    for row in range(3):
        v = y + 62 * row - 40
        for step in range(2):
            u = edge - side * (19 + 38 * step)
            art.circle(u, v - 19, 17, art.lin(PORCELAIN), **inked(1.8))
            art.circle(u, v - 19, 12.5, stroke=(MINT, PINK, "#8ab8f0")[(step + row) % 3], stroke_width="3")
            rose(art, u, v - 19, 4.6)
        art.rr(min(edge, edge - side * 80), v, 80, 8, 3, art.lin("#ffffff 0,#c8dce0 1"), **inked(1.8))


def bunting(art):
    for number in range(-4, 4):
        x, wide = number * 152, 152
        line(art, f"M{x} -352Q{x + wide / 2} -310 {x + wide} -352", "#ffffff", 4)
        for step in range(5):
            t = (step + 0.5) / 5
            u, v = x + wide * t, -352 + 84 * t * (1 - t)
            colour = (PINK, "#ffffff", "#ffd86a", "#8ac8f8", "#2ca890")[(step + number) % 5]
            art.path(f"M{u - 12:.0f} {v:.0f}H{u + 12:.0f}L{u:.0f} {v + 27:.0f}Z", shaded(art, colour), **inked(1.6))


def wainscot(art):
    art.rr(LEFT - 9, 34, WIDE + 18, FLOOR - 30, 0, art.lin("#ffffff 0,#dcecec 1"), **inked(2))
    art.rr(LEFT - 9, 30, WIDE + 18, 12, 3, art.lin("#ffffff 0,#b8d0d0 1"), **inked(2))
    for x in range(-612, 620, 72):
        art.rr(x - 28, 52, 56, FLOOR - 66, 5, art.lin("#e4f4f0 0,#ffffff 1"), stroke="#9cc0bc", stroke_width="2")


def floor(art):
    art.rr(LEFT - 9, FLOOR, WIDE + 18, BOTTOM - FLOOR + 9, 0, art.lin("#7ad8bc 0,#3c9c8a 1"), **inked(2))
    rows = [FLOOR, FLOOR + 14, FLOOR + 36, FLOOR + 70, FLOOR + 120, BOTTOM + 12]
    spread = lambda x, y: x * (0.62 + 0.8 * (y - FLOOR) / (BOTTOM - FLOOR))
    for row, (top, foot) in enumerate(zip(rows, rows[1:])):
        for column in range(-14, 14):
            if (column + row) % 2:
                left, right = 62 * column, 62 * column + 62
                art.path(f"M{spread(left, top):.0f} {top}H{spread(right, top):.0f}L{spread(right, foot):.0f} {foot}H{spread(left, foot):.0f}Z", art.lin("#ffffff 0,#e4f4ec 1"))


def table(art, x, y, size):
    """Round, under a cloth with a lace hem. Its top is 84 above the ground."""
    with art.at(x, y, size):
        art.ellipse(0, 2, 74, 13, INK, opacity=".4")
        hem = "M-72 -84C-74 -50 -70 -30 -78 -6" + "q7.8 15 15.6 0" * 10 + "C70 -30 74 -50 72 -84Z"
        art.path(hem, art.lin("#ffffff 0,#f4fbf8 .5,#c0d8d4 1"), **inked(2.4))
        for step in range(10):
            u = -70 + 15.6 * step
            art.circle(u, -4, 3.2, mix(MINT, "#ffffff", 0.2))
        for u in -46, -18, 14, 44:
            line(art, f"M{u * 0.9} -72Q{u * 1.1} -40 {u * 1.05} -14", "#b8d4d0", 2)
        art.ellipse(0, -84, 73, 14, art.lin("#ffffff 0,#e8f8f2 1"), **inked(2.2))
        art.path("M-72 -82Q0 -58 72 -82", stroke=PINK, stroke_width="4")
        for u, v in (-50, -73), (-18, -68), (18, -68), (50, -73):
            rose(art, u, v, 5)
