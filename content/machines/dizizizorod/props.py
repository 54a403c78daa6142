"""What the picture palace's reels show, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD, INK, mix
from machines.parts import moves
from machines.parts.motifs import LINED, enamel


def star(art, x, y, r, fill=GOLD):
    reach = lambda point: r * (0.5 if point % 2 else 1)
    points = (
        f"{x + reach(i) * math.sin(i * math.pi / 5):.1f} {y - reach(i) * math.cos(i * math.pi / 5):.1f}"
        for i in range(10)
    )
    art.path("M" + "L".join(points) + "Z", art.lin(fill), stroke=INK, stroke_width="2", stroke_linejoin="round")


def tickets(art, t):
    """Two, which fan out."""
    ticket = "M-50 -25H50V-8A8 8 0 0 0 50 8V25H-50V8A8 8 0 0 0 -50 -8Z"
    spread = 10 + 14 * moves.hump(t)
    for turn, fill in (spread, "#ff8a98 0,#c01828 1"), (-spread, "#fff3b8 0,#ffc342 .5,#e08a20 1"):
        with art.at(0, -2, 1, round(turn, 1)):
            art.path(ticket, art.lin(fill), **LINED)
            art.rr(-35, -19, 70, 38, 4, stroke="#80101c", stroke_width="1.8")
            for x, r in (-22, 8), (22, 8), (0, 15):
                star(art, x, 0, r, "#ff6a70 0,#b01420 1")


def fame(art, t):
    star(art, 0, 2, 50)
    star(art, 0, 2, 30, "#ffffff 0,#ffe88f 1")


def clapper(art, t):
    def stick(y):
        art.rr(0, y, 96, 17, 3, "#fff4dc", **LINED)
        art.path("".join(f"M{x} {y + 16}l10 -15h12l-10 15Z" for x in range(1, 90, 24)), "#2c2438")

    with art.at(-48, -14, 1, -4):
        art.rr(0, 14, 96, 50, 6, art.lin("#2c8a88 0,#10444c 1"), **LINED)
        art.path("M8 40H88M36 40V58M62 40V58", stroke="#fff4dc", stroke_width="1.8")
        for x in 30, 48, 66:
            star(art, x, 28, 8)
        for x, figure in zip((22, 49, 75), "127"):
            art.text(x, 50, figure, 15, outline=0)
        stick(0)
        with art.at(0, 0, 1, round(-19 * abs(math.cos(math.tau * t)), 1)):
            stick(-17)
        art.circle(5, 0, 6, art.lin(GOLD), **LINED)


def camera(art, t):
    """Its reels turn, and it shines a light."""
    if t:
        art.path("M-38 14L-92 -18V58L-38 30Z", art.lin(f"#fff6c0/0 0,#fff6c0/{0.85 * moves.hump(t):.2f} 1", 1, 0))
    steel = art.lin("#a8b8e8 0,#5a6aa8 .5,#2a3468 1")
    art.path("M-28 14L-50 2V42L-28 32Z", steel, **LINED)
    art.rr(-30, 0, 72, 44, 9, steel, **LINED)
    for x, r in (-12, 20), (24, 23):
        with art.at(x, -20, 1, 360 * t):
            art.circle(0, 0, r, art.lin("#ffffff 0,#c8d0ec .5,#7a88b8 1"), **LINED)
            for turn in range(0, 360, 72):
                with art.at(0, 0, 1, turn):
                    art.circle(0, -r * 0.6, r * 0.22, "#2a3468", **LINED)
            art.circle(0, 0, r * 0.2, art.lin(GOLD), **LINED)
    art.circle(28, 14, 5, "#ff4a5a", **LINED)
    art.rr(-20, 24, 40, 9, 3, art.lin(GOLD), **LINED)


def trophy(art, t):
    """For the best of all spins."""
    art.rays(0, -14, 62, 14, "#fff6c0", round(0.35 + 0.6 * moves.hump(t), 2), 26 * t)
    for side in -1, 1:
        for colour, width in (INK, 15), ("#ffc83a", 8.5):
            art.path(f"M{side * 26} -38C{side * 58} -42 {side * 54} -2 {side * 20} -2", stroke=colour, stroke_width=width, stroke_linecap="round")
    art.path("M-8 6H8L11 30H-11Z", art.lin(GOLD, 1, 0), **LINED)
    art.path("M-34 -50H34C36 -14 22 10 0 12C-22 10 -36 -14 -34 -50Z", art.lin("#fffbe0 0,#ffd24a .35,#e08a1c .75,#8a4a12 1", 1, 0), **LINED)
    art.rr(-38, -55, 76, 11, 5, art.lin(GOLD), **LINED)
    star(art, 0, -20, 18, "#ffffff 0,#fff0a0 1")
    art.path("M-26 28H26L32 52H-32Z", art.lin("#8a4ac8 0,#3a1478 1"), **LINED)
    art.rr(-18, 35, 36, 10, 2, art.lin(GOLD), **LINED)


def kernel(art, x, y, r, turn):
    lobes = [(x + 0.62 * r * math.sin(math.radians(turn + step)), y - 0.62 * r * math.cos(math.radians(turn + step))) for step in (0, 125, 235)]
    for u, v in lobes:
        art.circle(round(u, 1), round(v, 1), 0.72 * r + 1.5, INK)
    for u, v in lobes:
        art.circle(round(u, 1), round(v, 1), 0.72 * r, art.rad("#fffdf0 0,#fff0b8 .6,#e8b45a 1", 0.4, 0.3, 0.75))
    art.circle(x, y, 0.24 * r, "#e09a30")


def tub(art):
    """Of popcorn, 106 high."""
    for x, y, turn in (0, -42, 10), (-15, -33, 60), (16, -34, 200), (-27, -20, 20), (27, -20, 150), (1, -27, 100), (-13, -16, 250), (14, -17, 40), (0, -10, 330):
        kernel(art, x, y, 11, turn)
    side = "M-36 -13L-26 50Q0 56 26 50L36 -13"
    art.path(side + "Z", art.lin("#fffaf0 0,#f0dcd0 1"), stroke=INK, stroke_width="2.6", stroke_linejoin="round")
    for stripe in -2, 0, 2:
        left, right = stripe * 14.4 - 7.2, stripe * 14.4 + 7.2
        art.path(f"M{left:.1f} -12L{left * 0.72:.1f} {52 - abs(stripe):g}H{right * 0.72:.1f}L{right:.1f} -12Z", art.lin("#ff7a7a 0,#e8283c .5,#98101c 1"))
    art.path("M-36 -13" + "q7.2 12 14.4 0" * 5, art.lin("#fffaf0 0,#f4d8c8 1"), stroke=INK, stroke_width="2", stroke_linejoin="round")
    art.path(side + "Z", art.lin("#3a0410/.35 0,#fff/.2 .3,#fff/0 .6,#3a0410/.4 1", 1, 0), stroke=INK, stroke_width="2.6", stroke_linejoin="round")
    art.circle(0, 24, 13.5, art.lin(GOLD), stroke=INK, stroke_width="1.8")
    star(art, 0, 24, 9)


def popcorn(art, t):
    tub(art)
    for kernel in range(6 * bool(t)):
        flight = (t + kernel * 0.37) % 1
        x, y = (kernel - 2.5) * 23 * flight, -34 - 24 * moves.hump(flight, 0, 0.7) + 70 * max(flight - 0.7, 0)
        for dx, dy in (-3, 1), (3, 2), (0, -3):
            art.circle(round(x + dx, 1), round(y + dy, 1), 4.2, "#fff4d0", stroke="#a8702c", stroke_width=".8")


def glasses(art, t):
    """Of cardboard, one eye red and one blue."""
    with art.at(0, 6, 1, -9):
        for side in -1, 1:
            art.path(f"M{side * 60} -18L{side * 34} -44 {side * 18} -38 {side * 44} -16Z", "#d8b888", **LINED)
        art.path("M-62 -22H62V20Q62 26 56 26H14Q0 -4 -14 26H-56Q-62 26 -62 20Z", art.lin("#fffaf0 0,#e8cca0 1"), **LINED)
        for x, colour in (-54, "#f0264f"), (14, "#20b8f0"):
            art.rr(x, -13, 40, 29, 7, art.lin(enamel(colour)), **LINED)
            art.path(f"M{x + 8} 10l13 -18h7l-13 18Z", "#ffffff", opacity=".5")


def marquee(art, character, colour, t):
    """A letter with bulbs along its edge, which chase each other in a win."""
    write = lambda *layers: art.arc(0, -3, character, 100 if character in ("Q", "10") else 110, 0, "label", 8, layers)
    trough = mix(colour, INK, 0.6)
    write((INK, INK, 21, 4), (INK, INK, 21, 0), ("#ffc342", "#ffc342", 17, 0), (trough, trough, 12, 0))
    write((enamel(colour), colour, 4, 0))
    with art.group(stroke_dasharray="0 13", stroke_linecap="round", stroke_dashoffset=round(26 * t, 1)):
        write(("none", trough, 7.5, 0), ("none", "#fffbe0", 6.5 if t else 5, 0))


def headband(art):
    for turn, size in (38, 130), (16, 116), (60, 104):
        art.leaf(58, -78, size, turn, "#fff0f4", 0.5)
    art.path("M-88 -56Q0 -112 88 -56", stroke=INK, stroke_width="24", stroke_linecap="round")
    art.path("M-88 -56Q0 -112 88 -56", stroke=art.lin(GOLD), stroke_width="17", stroke_linecap="round")
    art.gem(58, -74, 22, "#e02838")


DIVA = dict(gown="#2a2030", eyes="#3a8ad8", hair="#e8b850", hat=headband)
