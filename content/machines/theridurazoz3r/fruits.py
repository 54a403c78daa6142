"""What has always turned on three reels, for a cell as wide as two: 250 x 116. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD, INK, mix
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import ball, inked, line, shaded, star
from machines.theridurazoz3r import seven

PURPLE = "#7a2cd0"


def laurels(art, spread=0.0, reach=112):
    """Gold branches at both sides."""
    for side in -1, 1:
        for step in range(6):
            x, y = side * (reach - 9 * step - abs(step - 2) * 3), 38 - 15 * step
            art.leaf(x, y, 27, side * (44 - 12 * step + spread), "#f0b02a")
            art.leaf(x - side * 8, y + 3, 23, side * (-34 - 8 * step - spread), "#ffd65a")


def wings(art, flap):
    """Three feathers of gold at each side."""
    for side in -1, 1:
        for number, (length, turn, y) in enumerate(((62, 58, 20), (76, 74, 6), (84, 92, -10))):
            with art.at(side * 30, y, 1, side * (turn - 14 * flap)):
                art.path(f"M-9 0C-14 {-length * 0.5:.0f} -8 {-length * 0.85:.0f} 4 {-length}C14 {-length * 0.7:.0f} 13 {-length * 0.3:.0f} 8 0Z", art.lin("#fffbe0 0,#ffd35c .4,#c8781a 1"), **inked(2.2))
                line(art, f"M0 -8V{-length * 0.7:.0f}", "#a8601a", 2)


def lucky(art, t):
    """He spreads his wings."""
    wings(art, moves.hump(2 * t % 1) if t else 0)
    with art.at(0, 50 - 6 * moves.hump(t), 0.78, 6 * math.sin(2 * math.tau * t)):
        with art.at(0, -2):
            seven.figure(art)
            with art.at(18, -70):
                seven.mouth(art)
            with art.at(2, -98), art.group(transform=f"scale(1 {1 - 0.9 * moves.hump(t, 0.45, 0.55):.2f})"):
                seven.eyes(art)


def gems(art, t):
    for number, (x, r, colour) in enumerate(((-78, 24, "#28b8f0"), (78, 24, "#28c878"), (0, 46, "#f048b0"))):
        turn = moves.hump(t, 0.2 * number, 0.2 * number + 0.5)
        art.glow(x, 2, r * 1.6, colour, 0.7)
        art.gem(x, 2 - 8 * turn, r * (1 + 0.08 * turn), colour, 8)
        art.twinkle(x + r * 0.4, -r * 0.5, 8 + 12 * turn)


def bell(art, x, y, size, turn):
    with art.at(x, y, size, turn):
        art.circle(0, -45, 8, stroke=INK, stroke_width="9")
        art.circle(0, -45, 8, stroke=art.lin(GOLD), stroke_width="5")
        ball(art, 0, 40, 11, "#e8701a", 2.4)
        art.path("M0 -44C-28 -44 -30 -16 -34 8C-36 22 -46 28 -48 36Q0 50 48 36C46 28 36 22 34 8C30 -16 28 -44 0 -44Z", art.lin("#fffbe0 0,#ffd24a .35,#f0a02a .6,#a85c10 1", 1, 0.25), **inked(3))
        line(art, "M-36 14Q0 26 36 14", "#a85c10", 4)
        art.ellipse(-14, -16, 6, 18, "#fff", opacity=".7", transform="rotate(12 -14 -16)")


def bells(art, t):
    ring = 18 * math.sin(3 * math.tau * t) * (1 - t)
    for side in -1, 1:
        bell(art, side * 66, 6, 0.62, -ring)
    bell(art, 0, -2, 1.06, ring)


def cherries(art, t):
    for side in -1, 1:
        sway = 7 * math.sin(math.tau * 2 * t) * (1 - t)
        with art.at(side * 52, -42, 0.94, side * 6 + sway):
            for x in -22, 22:
                line(art, f"M0 0Q{x * 0.3:.0f} 26 {x} 50", INK, 8)
                line(art, f"M0 0Q{x * 0.3:.0f} 26 {x} 50", "#4a9a3a", 4)
            art.leaf(0, 2, 46, side * 62, "#58c04a")
            for x in -24, 24:
                ball(art, x, 66, 23, "#e8142c", 3)
                art.ellipse(x - 8, 56, 6, 4, "#fff", opacity=".85", transform=f"rotate(-30 {x - 8} 56)")


def slice_(art, x, y, r, turn):
    with art.at(x, y, r / 36, turn):
        art.circle(0, 0, 36, shaded(art, "#ffd21a"), **inked(3))
        art.circle(0, 0, 29, "#fffbe0")
        for step in range(8):
            with art.at(0, 0, 1, 45 * step):
                art.path("M0 -4L-9 -25Q0 -30 9 -25Z", art.lin("#fff27a 0,#ffc81a 1"), stroke="#f0a81a", stroke_width="1")


def lemons(art, t):
    for side in -1, 1:
        slice_(art, side * 72, 14, 30, side * 360 * moves.smooth(t))
    with art.at(0, 0, 1, -14 + 10 * math.sin(2 * math.tau * t)):
        art.path("M-62 4C-56 -6 -50 -14 -44 -22C-26 -46 26 -46 44 -22C50 -14 56 -6 62 4C56 12 50 18 44 24C26 46 -26 46 -44 24C-50 18 -56 12 -62 4Z", art.lin("#fffbb0 0,#ffdc2a .4,#e8a010 1"), **inked(3))
        art.ellipse(-16, -18, 20, 8, "#fff", opacity=".65", transform="rotate(-14 -16 -18)")
        for x, y in (-30, 10), (-8, 22), (20, 18), (32, -2), (8, 4):
            art.circle(x, y, 2, "#d89a10")
    art.leaf(34, -24, 44, 70, "#58c04a")


def bar(art, t):
    """A plate of enamel; the light runs along its edge."""
    shape = "M-112 -30Q-112 -42 -100 -42H100Q112 -42 112 -30V30Q112 42 100 42H-100Q-112 42 -112 30Z"
    art.path(shape, INK, stroke=INK, stroke_width="8")
    art.path(shape, art.lin(GOLD))
    art.rr(-103, -33, 206, 66, 7, art.lin(enamel(PURPLE)), **inked(2.2))
    for number in range(26):
        x, y = (-104 + 16 * number, -37.5) if number < 14 else (104 - 16 * (number - 13), 37.5)
        lit = not t or (number + int(12 * t)) % 3 == 0
        art.circle(x, y, 3.2, "#ffffff" if lit else "#c8781a", stroke="#8a4510", stroke_width=".8")
    art.text(0, 1, "BAR", 60, "title", "#ffffff 0,#fff0a0 .4,#ffc83a 1", "#2a0a4c", spacing=12)


def bonus(art, t):
    """A star that bursts."""
    for step in range(14):
        far = 1 if step % 2 else 0.8
        with art.at(0, 0, 1, 360 / 14 * step + 26 * t):
            art.path(f"M0 0L-12 {-66 * far:.0f}L0 {-78 * far:.0f}L12 {-66 * far:.0f}Z", ("#ffd24a", "#ff8ad8")[step % 2], **inked(1.8))
    star(art, 0, 2, 58 + 6 * moves.hump(t), art.lin("#fffbe0 0,#ffd24a .5,#f0901a 1"), 3)
    art.ribbon(0, 8, 168, 44, "BONUS", "ruby", 34)


def plate(art, colour):
    """An oval between two branches of laurel."""
    laurels(art)
    art.ellipse(0, 0, 66, 57, INK)
    art.ellipse(0, 0, 63, 54, art.lin(GOLD))
    art.ellipse(0, 0, 55, 47, art.rad(f"#ffffff 0,{colour} .5,{mix(colour, '#2a0a4c', 0.7)} 1", 0.5, 0.4, 0.65), **inked(1.8))
