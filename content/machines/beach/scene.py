"""A cove: at noon, and at sunset with lanterns for the free spins."""

import math

from kit.palette import INK, mix
from machines.parts import drift
from machines.parts.paint import inked, line
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, plain, sky, stars, vignette

WIDE = RIGHT - LEFT
DRIFT = drift.rising(drift.bubble, "#8af0ff")


def noon(art):
    sky(art, "#0a7ce0 0,#38b4f4 .22,#a8ecfa .44,#e8fff4 .52")
    art.glow(-470, -330, 330, "#fffbe0", 0.95)
    art.circle(-470, -330, 40, art.lin("#ffffff 0,#fff0a8 1"))
    for x, y, size in (420, -206, 0.85), (540, -160, 0.6), (-560, -170, 0.9), (220, -306, 0.4):
        cloud(art, x, y, size, "#ffffff", "#cdeefc")
    cove(art, plain)
    vignette(art, "#03486a")


def sunset(art):
    sky(art, "#231058 0,#6a2088 .2,#e04880 .38,#ff9a58 .5,#ffd890 .56")
    stars(art, 90, 190)
    art.glow(430, -40, 260, "#ffe8a0", 0.95)
    art.circle(430, -44, 52, art.lin("#fffbd8 0,#ffb050 1"))
    for x, y, size in (-420, -200, 1.1), (300, -190, 0.7), (540, -250, 0.9), (-560, -90, 0.7):
        cloud(art, x, y, size, "#ffc0a0", "#a03888")
    cove(art, lambda colour: mix(colour, "#8a1a70", 0.4))
    for side in -1, 1:
        lanterns(art, side)
    art.bokeh(LEFT, -80, WIDE, 300, 44, ("#ffd080", "#ff90b0"), 4, 10)
    vignette(art, "#2a0430")


def cloud(art, x, y, size, light, shade):
    with art.at(x, y, size):
        art.path("M-64 26A22 22 0 0 1 -56 -14A36 36 0 0 1 14 -26A29 29 0 0 1 58 -8A18 18 0 0 1 66 26Z", art.lin(f"{light} 0,{light} .5,{shade} 1"))


def cove(art, lit):
    for x, width, height in (-600, 330, 130), (330, 300, 96):  # headlands
        shape = f"M{x} 20C{x + width * 0.1:g} {-height} {x + width * 0.45:g} {-height * 1.15:g} {x + width * 0.6:g} {-height * 0.55:g}T{x + width} 20Z"
        art.path(shape, art.lin(f"{lit('#5fb878')} 0,{lit('#2f8f8a')} .6,{lit('#2a90a8')} 1"))
    for x, size in (-250, 0.8), (272, 1):
        boat(art, x, 16, size, lit)
    for y, crest, trough in (8, "#38d0e0", "#12a0d0"), (40, "#30e0dc", "#10b0d0"), (78, "#70f0dc", "#20c8d0"):
        wave = f"M{LEFT - y % 30 - 10} {y}" + "".join(f"q18 {-9 if i % 2 else 6} 36 0" for i in range(36)) + f"V{BOTTOM + 9}H{LEFT - 40}Z"
        art.path(wave, art.lin(f"{lit(crest)} 0,{lit(trough)} .4"))
        art.path(wave, stroke="#f4fffc", stroke_width="2.4", opacity=".6")
    sand(art, lit)
    for side in -1, 1:
        palm(art, side, lit)
    board(art, -566, 118, 0.95, -9, "#ff5a8a", "#ffe04a", lit)
    board(art, -520, 134, 0.85, 7, "#30c8d8", "#ffffff", lit)
    parasol(art, -418, 172, 1.12, -8, ("#ff4a5a", "#fff8e8"), lit)
    parasol(art, 440, 176, 1.2, 9, ("#ffb020", "#fff8e8"), lit)
    towel(art, -418, 190, "#30b8e0", lit)
    towel(art, 470, 194, "#ff6a9a", lit)
    castle(art, 556, 178, lit)
    art.icon("bucket", 506, 184, 44, turn=9)
    art.icon("volleyball", -500, 196, 40)
    for x, y, size, turn in (-366, 196, 26, 20), (384, 204, 30, -14), (-566, 214, 30, 40):
        art.icon("spiral-shell", x, y, size, turn=turn)


def sand(art, lit):
    shore = f"M{LEFT - 9} 112C-480 96 -400 134 -300 140S-60 178 60 166S330 140 420 116S560 102 {RIGHT + 9} 118"
    art.path(f"{shore}V{BOTTOM + 9}H{LEFT - 9}Z", "#ffffff", opacity=".75", transform="translate(0 -9)")
    grains = f"{lit('#fff2c0')} 0,{lit('#ffdf98')} .2,{lit('#f0b868')} 1"
    art.path(f"{shore}V{BOTTOM + 9}H{LEFT - 9}Z", art.lin(grains))
    line(art, shore, "#e8a860", 3, opacity=".5")
    for i in range(150):
        art.circle(LEFT + i * 83 % WIDE, 150 + i * 47 % 140, 1 + i % 3 * 0.4, lit("#c88840"), opacity=".55")


def boat(art, x, y, size, lit):
    with art.at(x, y, size):
        art.path("M2 -4V-66Q34 -34 38 -6Z", art.lin(f"{lit('#ffffff')} 0,{lit('#ffd0d8')} 1"), **inked(1.2))
        art.path("M-3 -4V-56Q-22 -26 -24 -6Z", art.lin(f"{lit('#ff7a8a')} 0,{lit('#e83858')} 1"), **inked(1.2))
        art.path("M-32 -3H44L32 12H-22Z", art.lin(f"{lit('#ffffff')} 0,{lit('#a8d0e8')} 1"), **inked(1.4))


def palm(art, side, lit):
    x = side * 566
    trunk = f"M{x + side * 56} 176C{x + side * 4} 40 {x - side * 8} -90 {x - side * 44} -226l{side * -17} 5C{x - side * 38} -90 {x - side * 28} 50 {x + side * 10} 176Z"
    art.path(trunk, art.lin(f"{lit('#e8b070')} 0,{lit('#9a5a28')} 1"), **inked(1.8))
    for ring in range(9):
        y = 150 - ring * 40
        bend = side * (8 - 0.00052 * (y - 176) ** 2 * 0.82)
        line(art, f"M{x + bend - 6:.0f} {y}q{side * 9} 6 {side * 22} 2", lit("#7a4420"), 2, opacity=".6")
    top = x - side * 52, -226
    for i, turn in enumerate((-136, 130, -112, 104, -86, 78, -58, 52, -28, 24, 0)):
        art.leaf(*top, 150 - i % 3 * 16, turn, lit(("#1f9a50", "#36b85a", "#58d068")[i % 3]), 0.4)
    for dx, dy in (-9, 5), (8, 3), (0, 13):
        art.circle(top[0] + dx, top[1] + dy, 9, art.rad(f"{lit('#c88a58')} 0,{lit('#5c2c14')} 1", 0.35, 0.3, 0.7), **inked(1.3))


def parasol(art, x, y, size, turn, colours, lit):
    """Its foot stands at x, y."""
    light, other = map(lit, colours)
    with art.at(x, y, size, turn):
        art.ellipse(0, 2, 60, 9, INK, opacity=".3")
        art.rr(-3, -168, 6, 172, 2, art.lin(f"#8a5a30 0,{lit('#fff0d0')} .4,#9a6838 1", 1, 0), **inked(1))
        edge = [(-104 + 34.67 * i, -104 + 9 * math.sin(math.pi * i / 6) ** 2) for i in range(7)]
        for i, ((left, top), (right, foot)) in enumerate(zip(edge, edge[1:])):
            colour = (light, other)[i % 2]
            shape = f"M0 -184Q{left * 0.8:.1f} -176 {left:.1f} {top:.1f}Q{(left + right) / 2:.1f} {top - 13:.1f} {right:.1f} {foot:.1f}Q{right * 0.8:.1f} -176 0 -184Z"
            art.path(shape, art.lin(f"{mix(colour, '#ffffff', 0.45)} 0,{colour} .5,{mix(colour, '#50103c', 0.28)} 1"), **inked(1.8))
        art.circle(0, -186, 6, art.lin("#fff0b0 0,#f0a020 1"), **inked(1.4))


def board(art, x, y, size, turn, colour, stripe, lit):
    with art.at(x, y, size, turn):
        shape = "M-23 40C-31 -50 -16 -140 0 -158C16 -140 31 -50 23 40Z"
        art.path(shape, art.lin(f"{lit(mix(colour, '#ffffff', 0.4))} 0,{lit(colour)} .4,{lit(mix(colour, '#400838', 0.35))} 1", 1, 0), **inked(2))
        with art.clip(f'<path d="{shape}"/>'):
            art.path("M-5 50V-160h10V50Z", lit(stripe))
            for dy in -96, -20:
                art.path(f"M-40 {dy}L40 {dy - 26}v13L-40 {dy + 13}Z", lit(stripe))
        art.ellipse(-10, -70, 3, 42, "#fff", opacity=".5")


def towel(art, x, y, colour, lit):
    with art.at(x, y):
        for part, fill in enumerate((colour, "#fff8e8", colour, "#fff8e8", colour)):
            left = -60 + part * 24
            art.path(f"M{left} 0h24l{6 - part * 1.5:g} 19h-27Z", art.lin(f"{lit(fill)} 0,{lit(mix(fill, '#602040', 0.2))} 1"), **inked(1))


def castle(art, x, y, lit):
    """Of wet sand, with shells and a starfish pressed into it."""
    wall = art.lin(f"{lit('#fff0c0')} 0,{lit('#f4cc80')} .35,{lit('#d89a50')} .75,{lit('#a8682c')} 1", 1, 0)
    grain, shade = lit("#9a5c24"), lit("#6a3814")
    with art.at(x, y):
        line(art, "M0 -70V-98", INK, 2)
        art.path("M1 -98L22 -90 1 -82Z", lit("#ff4a6a"), **inked(1.2))
        for dx, half, top in (-30, 11, -40), (30, 11, -40), (0, 18, -62):
            art.path(f"M{dx - half - 3} 18L{dx - half} {top}H{dx + half}L{dx + half + 3} 18Z", wall, **inked(1.5))
            for number in range(7):
                art.circle(dx - half + 3 + number * 5 % (2 * half - 5), top + 12 + number * 23 % (8 - top), 0.9, grain, opacity=".6")
            teeth = (2 * half + 6) / 5
            battlements = f"M{dx - half - 3} {top + 3}V{top - 10}" + "".join(f"h{teeth:g}v{5 if step % 2 == 0 else -5}" for step in range(4)) + f"h{teeth:g}V{top + 3}Z"
            art.path(battlements, wall, **inked(1.5))
            art.path(f"M{dx - 3} {top + 20}V{top + 12}a3 3 0 0 1 6 0V{top + 20}Z", shade, **inked(0.9))
        for dx in -30, 30:
            art.path(f"M{dx} 2L{dx - 7} -5A8 8 0 0 1 {dx + 7} -5Z", lit("#ff9ec0"), **inked(1))
            line(art, f"M{dx} 1L{dx - 3} -8M{dx} 1L{dx + 3} -8", lit("#c84a78"), 0.9)
        art.path("M-9 18V4A9 9 0 0 1 9 4V18Z", shade, **inked(1.3))
        line(art, "M-4 -2V18M4 -2V18M-8 8H8", lit("#c8843a"), 1.6)
        points = (f"{(7 if step % 2 == 0 else 3) * math.sin(math.pi * step / 5):.1f} {-20 - (7 if step % 2 == 0 else 3) * math.cos(math.pi * step / 5):.1f}" for step in range(10))
        art.path("M" + "L".join(points) + "Z", lit("#ff7a4a"), **inked(1))


def lanterns(art, side):
    """On a string from palm to palm."""
    line(art, f"M{side * 620} -210Q{side * 470} -120 {side * 330} -240", "#3a1030", 2)
    for way, colour in (0.15, "#ffd24a"), (0.38, "#ff6a8a"), (0.62, "#5ce0d0"), (0.85, "#ffa040"):
        x = side * ((1 - way) ** 2 * 620 + 2 * way * (1 - way) * 470 + way**2 * 330)
        y = -((1 - way) ** 2 * 210 + 2 * way * (1 - way) * 120 + way**2 * 240) + 17
        art.glow(x, y, 44, colour, 0.9)
        art.ellipse(x, y, 13, 15, art.rad(f"#fffbe0 0,{colour} .7,{mix(colour, INK, 0.3)} 1"), **inked(1.4))
        for dy in -15, 12:
            art.rr(x - 6, y + dy, 12, 4, 1.5, "#7a3a18", **inked(0.8))
