"""What the vault holds, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import GOLD, INK, mix
from machines.goldheist import raccoon
from machines.goldheist.raccoon import ingot
from machines.parts import moves
from machines.parts.features import rounded
from machines.parts.motifs import enamel
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.symbols import sparkles

STEEL = "#ffffff 0,#d8e2f0 .2,#8a9cb8 .55,#c0cce0 .75,#4a5a78 1"
DARK_STEEL = "#8a9cb8 0,#4a5a78 .45,#26324a 1"


def thief(art, t):
    """He juggles a bar."""
    leap = moves.hump(t)
    with art.clip('<path d="M-99 -120H99V56H-99Z"/>'), art.at(0, 86 - 3 * leap, 0.62 - 0.08 * leap):
        raccoon.RACCOON.draw(art, *((raccoon.JUGGLING, round(t * 29)) if t else (raccoon.STANDING,)))
    for x in -42, 0, 42:
        ingot(art, x - 4, 47, 0.74)


def pyramid(art, t):
    """Bars of gold; a glint runs over them."""
    for row, count in (0, 3), (1, 2), (2, 1):
        for place in range(count):
            ingot(art, (place - (count - 1) / 2) * 47 - 4, 30 - row * 27, 0.84)
    sparkles(art, t, ((-34, 22, 15), (30, -2, 15), (4, -34, 17)))


def wheel(art, r, turn=0.0):
    """The handle of a safe."""
    with art.at(0, 0, r / 30, turn):
        for step in range(5):
            x, y = 31 * math.sin(step * math.tau / 5), -31 * math.cos(step * math.tau / 5)
            for colour, width in (INK, 10), ("#c8d4e8", 6):
                line(art, f"M0 0L{x:.1f} {y:.1f}", colour, width)
            ball(art, x, y, 6.5, "#ffd24a", 1.8)
        art.circle(0, 0, 13, art.lin(STEEL), **inked(2))
        art.circle(0, 0, 6, art.lin(GOLD), **inked(1.4))


def door(art, t=0.0, r=56):
    """Round, with bolts at its edge; its wheel turns."""
    with art.at(0, 0, r / 56):
        for step in range(12):
            with art.at(0, 0, 1, 30 * step), art.at(0, -54 - 3 * moves.hump(t)):
                art.rr(-5, -6, 10, 12, 3, art.lin(STEEL), **inked(1.6))
        art.circle(0, 0, 52, art.lin(STEEL), **inked(3))
        art.circle(0, 0, 44, art.lin(DARK_STEEL), **inked(1.8))
        art.circle(0, 0, 39, art.rad("#e8f0fc 0,#a8b8d0 .55,#5a6c8c 1", 0.4, 0.3, 0.75), **inked(1.4))
        for step in range(16):
            art.circle(34.5 * math.sin(step * math.tau / 16), 34.5 * math.cos(step * math.tau / 16), 1.8, "#34425c")
        wheel(art, 22, 144 * moves.smooth(t))


def safe(art, t):
    art.rr(-52, -48, 104, 94, 10, art.lin("#5a8ab8 0,#2c5484 .45,#14294c 1"), **inked(3))
    for x in -40, 40:
        art.rr(x - 10, 44, 20, 10, 3, art.lin(DARK_STEEL), **inked(2))
    art.rr(-43, -39, 86, 76, 7, art.lin("#8ab8e0 0,#3c6c9c .5,#1c3a64 1"), **inked(2))
    art.circle(-14, -2, 25, art.lin(STEEL), **inked(2))
    art.circle(-14, -2, 19, "#f8fbff", **inked(1.4))
    for step in range(20):
        with art.at(-14, -2, 1, 18 * step):
            line(art, f"M0 -18v{5 if step % 5 else 8}", INK, 1.6)
    with art.at(-14, -2, 1, 300 * moves.smooth(moves.within(t, 0, 0.5)) - 220 * moves.smooth(moves.within(t, 0.5, 1))):
        art.path("M0 -15L6 4H-6Z", "#e8304a", **inked(1.6))
    art.circle(-14, -2, 5, art.lin(GOLD), **inked(1.4))
    line(art, "M26 -20V16", INK, 13)
    line(art, "M26 -20V16", "#dce6f4", 8)
    line(art, "M24 -18V14", "#ffffff", 2.4)
    for y in -30, 26:
        art.rr(-55, y - 7, 10, 16, 3, art.lin(STEEL), **inked(1.8))


def diamond(art, t):
    """On a cushion, behind beams that blink."""
    art.path("M-46 26Q0 12 46 26Q58 46 44 52Q0 44 -44 52Q-58 46 -46 26Z", shaded(art, "#a82a5c"), **inked(2.6))
    for x in -48, 48:
        ball(art, x, 50, 5, "#ffd24a", 1.6)
    top, girdle = "M-26 -42H26L44 -18L0 32L-44 -18Z", "M-44 -18H44M-26 -42L-14 -18L0 32L14 -18L26 -42M-14 -18L0 -42L14 -18"
    art.path(top, art.lin("#ffffff 0,#a8f0ff .4,#3a9af0 .75,#1c50b8 1"), **inked(3))
    line(art, girdle, "#ffffff", 2, opacity=".85")
    art.path("M-26 -42L-14 -18H-44Z", "#ffffff", opacity=".55")
    if t:
        for number, y in enumerate((-30, -4, 18)):
            lit = moves.hump((2 * t + number / 3) % 1)
            line(art, f"M-60 {y + 8}L60 {y - 8}", "#ff3a4a", 4, opacity=round(0.8 * lit, 2))
    sparkles(art, t, ((-16, -26, 15), (22, -8, 13)))


def cash(art, t):
    """Bundles, from which notes fly."""
    for number in range(3 * bool(t)):
        flight = (t + number / 3) % 1
        with art.at(-34 + 34 * number, -8 - 52 * flight, 0.5, 50 * math.sin(7 * flight + number)):
            note(art)
    for x, y, turn in (-16, 28, -4), (18, 12, 5), (-8, -8, -6):
        with art.at(x, y, 0.98, turn):
            art.rr(-42, -17, 84, 34, 4, shaded(art, "#4a9a5c"), **inked(2.6))
            for step in 6, 12:
                line(art, f"M-40 {17 - step + 3}H40", "#2a6a3c", 1.6)
            art.rr(-42, -20, 84, 24, 4, shaded(art, "#a8e0a0"), **inked(2.2))
            art.circle(0, -8, 8.5, "#e8ffd8", **inked(1.6))
            art.crown(0, -8, 11)
            art.rr(-26, -20, 10, 37, 1, shaded(art, "#ffd24a"), **inked(1.4))


def note(art):
    art.rr(-30, -15, 60, 30, 3, shaded(art, "#a8e0a0"), **inked(2.4))
    art.circle(0, 0, 8, "#e8ffd8", **inked(1.6))


def blueprint(art, t):
    """The way in is drawn once more."""
    art.path("M-54 -34L48 -42L54 34L-48 42Z", art.lin("#3a7ae0 0,#1c4aa8 .6,#12307c 1"), **inked(3))
    for x in range(-40, 50, 14):
        line(art, f"M{x} -36L{x + 5} 37", "#8ac0ff", 1, opacity=".5")
    for y in range(-26, 36, 14):
        line(art, f"M-50 {y}L50 {y - 7}", "#8ac0ff", 1, opacity=".5")
    line(art, "M-36 -20L8 -24L10 2L34 0L36 24L-32 30Z", "#ffffff", 2.6)
    line(art, "M-14 -22L-12 4L10 2M-33 12L-10 10", "#ffffff", 2.6)
    way = ((-44, 26), (-22, 20), (-20, -8), (0, -14), (2, 12), (22, 10))
    for number, ((x, y), (to_x, to_y)) in enumerate(zip(way, way[1:])):
        if not t or t > number / 8:
            line(art, f"M{x} {y}L{to_x} {to_y}", "#ff4a5a", 4, stroke_dasharray="6 7")
    with art.at(23, 11, 0.9 + 0.5 * moves.hump(t, 0.5, 1)):
        for colour, width in (INK, 9), ("#ffd24a", 5.4):
            line(art, "M-7 -7L7 7M7 -7L-7 7", colour, width)
    art.path("M44 -42Q58 -46 58 -30L48 -26Z", "#dceaff", **inked(2))


def key(art, t):
    """It turns in a lock that nobody sees."""
    art.glow(0, 0, 60, "#ffe27a", 0.8)
    with art.at(0, -2, 0.98, 45), art.group(transform=f"scale({math.cos(math.tau * moves.smooth(t)):.3f} 1)"):
        for width, colour in (19, INK), (13, "#ffc83a"), (4, "#fff4b0"):
            line(art, "M0 -8V50M0 32H16M0 46H20", colour, width)
        art.circle(0, -28, 24, art.lin(GOLD), **inked(3))
        art.circle(0, -28, 12, INK)
        art.gem(0, -28, 10, "#e8304a", 6)


def strongbox(stage):
    """The mystery: a locker whose door slides away, and is gone in the last frame."""

    def draw(art, t):
        w, h = stage.cell_width - 4, stage.cell_height - 3
        gone = moves.smooth(moves.within(t, 0.35, 0.9))
        if gone == 1:
            return
        with art.clip(rounded(-w / 2, -h / 2, w, h, 9)), art.at(-w * gone, 0):
            art.rr(-w / 2, -h / 2, w, h, 9, art.lin(STEEL), **inked(3))
            art.rr(-w / 2 + 7, -h / 2 + 7, w - 14, h - 14, 6, art.lin("#6a9ac8 0,#34608c .5,#1c3a60 1"), **inked(1.8))
            for x in -w / 2 + 14, w / 2 - 14:
                for y in -h / 2 + 14, h / 2 - 14:
                    ball(art, x, y, 3.4, "#e8eef8", 1)
            wheel(art, 27, 288 * moves.smooth(moves.within(t, 0, 0.4)))
            with art.at(0, 0):
                art.circle(0, 0, 17, art.lin(GOLD), **inked(2))
                art.text(0, 0, "?", 27, "title", "#ffffff 0,#ffe88f 1", "#4a2808")
        sparkles(art, moves.within(t, 0.3, 0.95), ((-36, -30, 13), (38, -26, 12), (-34, 30, 11), (36, 28, 13)))

    return draw


def cast(art, character, colour, t):
    """A letter cast as a bar: its sides are gold, and its face is painted."""
    size = 106 if len(character) == 1 else 92
    sides = [("#b8701c" if depth > 3 else "#e8a02a", "#b8701c" if depth > 3 else "#e8a02a", 15, depth) for depth in range(9, 0, -2)]
    layers = (INK, INK, 21, 10), (INK, INK, 21, 4), (INK, INK, 21, 0), *sides, ("#fff0a0", "#fff0a0", 15, 0)
    layers += (mix(colour, INK, 0.6), mix(colour, INK, 0.6), 6, 0.6), (enamel(colour), "none", 0, 0)
    art.arc(0, -5, character, size, 0, "title", layers=layers)
    if t:
        art.twinkle(-30 + 60 * t, -32 + 20 * moves.hump(t), 17 * moves.hump(t))


def plate(art, colour):
    """A steel plate with four bolts."""
    art.rr(-67, -50, 134, 100, 10, INK, stroke=INK, stroke_width="7")
    art.rr(-67, -50, 134, 100, 10, art.lin(STEEL))
    art.rr(-58, -42, 116, 84, 6, art.rad(f"#ffffff 0,{colour} .5,{mix(colour, '#0c1a34', 0.65)} 1", 0.5, 0.45, 0.7), **inked(2))
    for x in -62, 62:
        for y in -45, 45:
            ball(art, x, y, 4.4, "#ffd24a", 1.4)
