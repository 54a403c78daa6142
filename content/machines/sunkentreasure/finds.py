"""What lies and lives around the wreck, for a cell of 120. In a win, t runs from 0 to 1."""

import math
from dataclasses import replace

from kit.palette import GOLD, INK, mix
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import Keys
from machines.parts.scenes import plain
from machines.sunkentreasure import octopus

BRASS = "#fff6c0 0,#f0b848 .3,#a86420 .56,#e0a040 .75,#6a3410 1"
CORAL, PINK, TEAL, PURPLE = "#ff7a4a", "#ff5a9a", "#18a8a0", "#a05ae8"


def low(frame):
    return replace(octopus.CHEER.pose("head", frame), y=0)


DANCE = replace(octopus.CHEER, tracks=octopus.CHEER.tracks | {"head": Keys({frame: low(frame) for frame in range(octopus.CHEER.length)})})


def captain(art, t):
    """The octopus, who dances with all that he has."""
    with art.at(0, 8, 0.62):
        octopus.portrait(art, DANCE if t else octopus.IDLE, round(t * (DANCE.length - 1)) if t else 12)


def branch(art, x, y, size, turn, colour):
    """Of coral; it grows from x, y."""
    twigs = "M0 0C0 -16 -4 -22 -2 -40", "M-1 -16C-12 -22 -16 -28 -17 -38", "M-1 -24C8 -28 12 -34 13 -44", "M-15 -32C-20 -36 -22 -40 -22 -46", "M11 -36C16 -38 19 -42 21 -48", "M-2 -38C-3 -44 -6 -48 -7 -54M-2 -38C1 -44 3 -48 4 -56"
    with art.at(x, y, size, turn):
        for shade, width in (INK, 9.5), (colour, 6), (mix(colour, "#ffffff", 0.5), 2):
            for number, twig in enumerate(twigs):
                line(art, twig, shade, width * (1 if number == 0 else 0.86))


def bubble(art, x, y, r, opacity=0.9):
    art.circle(x, y, r, "#c8fff8", fill_opacity=".22", stroke="#e8fffc", stroke_width=f"{max(1, r * 0.14):.1f}", opacity=opacity)
    art.ellipse(x - r * 0.36, y - r * 0.4, r * 0.26, r * 0.17, "#fff", opacity=opacity, transform=f"rotate(-30 {x - r * 0.36:.1f} {y - r * 0.4:.1f})")


def seahorse(art, t):
    """She rides up and down, and her fin hums."""
    hum = math.sin(6 * math.tau * t)
    body = "M-6 -50C14 -56 28 -44 25 -28C38 -14 36 8 22 20C12 30 8 36 14 42C20 46 26 40 22 35C32 38 30 54 14 54C-2 54 -8 40 2 28C12 16 8 2 0 -6C-8 -14 -8 -20 -6 -24L-32 -24C-36 -32 -34 -36 -28 -36L-12 -38C-14 -44 -12 -48 -6 -50Z"
    with art.at(2, -7 * math.sin(math.tau * t), 1, 6 * math.sin(math.tau * t)):
        with art.at(31, -2, 1, 9 * hum):
            art.path("M-4 -15Q20 -18 20 -2Q20 12 -2 14Q4 0 -4 -15Z", shaded(art, PINK), **inked(2.2))
            line(art, "M2 -9l12 -1M3 -1h14M2 7l11 2", "#ffd0e4", 2)
        for x, y, turn in (2, -52, -12), (13, -50, 14), (23, -42, 40):
            with art.at(x, y, 1, turn):
                art.path("M-6 5Q-4 -14 0 -15Q4 -14 6 5Z", shaded(art, PINK), **inked(2))
        art.path(body, shaded(art, "#ffc23a"), **inked(2.8))
        with art.clip(f'<path d="{body}"/>'):
            for y in range(-14, 34, 9):
                line(art, f"M-12 {y}Q12 {y + 9} 44 {y - 2}", "#e0801c", 2.8, opacity=".75")
            art.ellipse(24, -34, 8, 14, "#fff", opacity=".25")
        art.circle(3, -37, 8.4, "#fff", **inked(1.9))
        art.circle(1.6, -36, 5, INK)
        art.circle(0, -38, 1.9, "#fff")
        art.ellipse(-31, -30, 2.6, 5, "#a84c10", **inked(1.4))
        art.glow(12, -26, 8, "#ff4a5a", 0.7, 6)


def diver(art, t):
    """A helmet. Who lives there now looks out."""
    art.path("M-48 34C-52 54 52 54 48 34L40 22H-40Z", art.lin(BRASS), **inked(2.8))
    for x in range(-36, 40, 18):
        ball(art, x, 42 - x * x * 0.002, 4, "#ffe27a", 1.4)
    art.circle(0, -8, 44, art.lin(BRASS), **inked(2.8))
    for side in -1, 1:
        art.path(f"M{side * 36} -22H{side * 50}V6H{side * 36}Z", art.lin(BRASS), **inked(2.4))
        art.circle(side * 49, -8, 9, art.lin("#1a5a68 0,#0a2c3a 1"), **inked(2))
    art.rr(-13, -61, 26, 15, 5, art.lin(BRASS), **inked(2.4))
    art.circle(0, -6, 30, art.lin("#fffbe0 0,#ffd05a .5,#a86420 1"), **inked(2.4))
    art.circle(0, -6, 23, art.rad("#7af0e8 0,#18a0b0 .6,#0a4a68 1", 0.4, 0.35, 0.75), **inked(2))
    with art.clip('<circle cx="0" cy="-6" r="22"/>'):
        way = -34 + 68 * moves.smooth(t) if t else 0
        with art.at(way, -4 + 4 * math.sin(2 * math.tau * t)):
            art.path("M-14 0L-26 -9V9Z", shaded(art, "#ff8a2a"), **inked(1.8))
            art.ellipse(0, 0, 17, 12, shaded(art, "#ffb02a"), **inked(2))
            art.circle(8, -3, 4, "#fff", **inked(1.3))
            art.circle(9, -2.6, 2.2, INK)
            art.path("M-6 -4Q2 0 -6 5Z", "#ff7a1a")
    for angle in range(0, 360, 60):
        x, y = 26.5 * math.cos(math.radians(angle)), -6 + 26.5 * math.sin(math.radians(angle))
        art.circle(x, y, 2.6, "#8a4a14", **inked(0.9))
    line(art, "M-14 -20Q-6 -26 4 -25", "#fff", 4, opacity=".75")
    art.ellipse(-22, -36, 9, 4.6, "#fff", opacity=".55", transform="rotate(-40 -22 -36)")
    for x, y, r in (26, -50, 6), (36, -62, 4):
        bubble(art, x, y - 12 * moves.hump(t), r)


def puffer(art, t):
    """It takes a deep breath, and needs it."""
    full = 0.86 + 0.26 * moves.hump(t, 0.05, 0.95) ** 0.7 if t else 0.86
    with art.at(0, 2, full, 4 * math.sin(3 * math.tau * t)):
        for number in range(18):
            with art.at(0, 0, 1, 20 * number):
                art.path("M-5 -42L0 -58L5 -42Z", art.lin("#fff4c8 0,#f0b040 1"), **inked(1.8))
        for side in -1, 1:
            with art.at(side * 42, 4, 1, side * 22 * math.sin(5 * math.tau * t)):
                art.path(f"M0 -9Q{side * 22} -18 {side * 22} 0Q{side * 22} 16 0 10Z", shaded(art, "#ff9a3a"), **inked(2.2))
        art.circle(0, 0, 46, art.lin("#c8a0ff 0,#9a5ae8 .38,#fff4dc .56,#f0d0a0 1"), **inked(2.8))
        for x, y, r in (-26, -28, 6), (-6, -37, 5), (18, -32, 6), (34, -16, 4), (-37, -12, 4):
            art.circle(x, y, r, "#6a2cc4", opacity=".6")
        for side in -1, 1:
            art.circle(side * 20, -8, 12.5, "#fff", **inked(2.2))
            art.circle(side * 18, -6, 7, INK)
            art.circle(side * 18 - 2.4, -9, 2.7, "#fff")
        art.ellipse(0, 16, 9, 6 + 3 * moves.hump(t), "#7a0c34", stroke="#ff8a9a", stroke_width="4")
        art.ellipse(-16, -30, 12, 5, "#fff", opacity=".45", transform="rotate(-24 -16 -30)")


def hull(art, lit=plain):
    """The bow of a galleon that has been here for long, around 0, 0 and 200 wide."""
    wood = f"{lit('#d8945a')} 0,{lit('#8a4c2a')} .5,{lit('#3a1c1c')} 1"
    for x, top, lean in (-30, -118, -7), (36, -92, -7):
        line(art, f"M{x} -20L{x + lean} {top}", INK, 11)
        line(art, f"M{x} -20L{x + lean} {top}", lit("#a8683a"), 7)
    art.path("M-74 -104Q-36 -114 6 -100Q-2 -80 4 -56Q-8 -66 -20 -54Q-34 -66 -46 -52Q-56 -64 -70 -56Q-62 -82 -74 -104Z", art.lin(f"{lit('#fff4dc')} 0,{lit('#c8d0b8')} 1"), **inked(2.4))
    art.path("M-54 -92Q-40 -78 -46 -66M-14 -100Q-20 -84 -12 -72", stroke=lit("#8aa090"), stroke_width="2.4", fill="none")
    shape = "M-98 -34L-80 -26H50L76 -40L98 -44C92 -6 66 34 40 44H-62C-84 30 -96 0 -98 -34Z"
    art.path(shape, art.lin(wood), **inked(2.8))
    with art.clip(f'<path d="{shape}"/>'):
        for y in (-14, 0, 14, 28):
            line(art, f"M-100 {y}Q0 {y + 6} 96 {y - 12}", lit("#4a2418"), 2.4)
        art.path("M-20 50L-26 22L-12 26L-4 10L8 22L20 14L18 32L28 50Z", lit("#0a1c28"), **inked(2))
    for x in -62, -38, 46:
        art.rr(x - 7, -9, 14, 13, 2, lit("#12202c"), stroke=lit("#e8b04a"), stroke_width="2.6")
    line(art, "M74 -42L112 -66", INK, 9)
    line(art, "M74 -42L112 -66", lit("#a8683a"), 5.6)


def wreck(art, t):
    """It groans, and sheds its bubbles."""
    art.glow(0, 0, 60, "#c8fff0", 0.85)
    with art.at(0, 12, 0.54, -5 + 5 * math.sin(math.tau * t)):
        hull(art)
    branch(art, -44, 34, 0.5, -14, CORAL)
    branch(art, 46, 34, 0.44, 16, PINK)
    art.path("M-58 34Q-30 24 0 29T58 33Q30 44 0 44T-58 34Z", shaded(art, "#f0d090"), **inked(1.8))
    for number, (x, r) in enumerate(((-24, 5), (4, 7), (28, 4))):
        if rise := moves.within(t, 0.06 * number, 0.7 + 0.1 * number):
            bubble(art, x, 10 - 66 * rise, r, 1 - rise**3)


def dagger(art, colour=CORAL):
    """It points down; its point is at 0, 58."""
    art.path("M-10 -6H10L8 36L0 58L-8 36Z", art.lin("#6a88a8 0,#ffffff .42,#e0f0ff .5,#8aa8c8 .58,#4a6484 1", 1, 0), **inked(2.4))
    line(art, "M0 0V44", "#5a7898", 1.8)
    art.path("M-24 -12Q0 -4 24 -12L22 -2Q0 6 -22 -2Z", art.lin(GOLD), **inked(2.2))
    art.rr(-6.5, -42, 13, 33, 4, shaded(art, colour), **inked(2.2))
    for y in -34, -26, -18:
        line(art, f"M-6 {y}l12 4", "#ffe0c0", 2.2)
    ball(art, 0, -46, 8, "#ffd24a", 2)


def target(art, t):
    """A lid of a barrel with rings, and a dagger that just hits."""
    art.glow(0, 0, 60, "#fff6c0", 0.8)
    with art.at(0, -2, 1, 5 * math.sin(6 * math.tau * t) * (1 - t) * (t > 0.3)):
        for r, colour in (45, "#a8642a"), (38, "#fff4dc"), (29, "#18a8a0"), (19, "#fff4dc"), (10, "#ff5a4a"):
            art.circle(0, 0, r, shaded(art, colour), **inked(2 if r > 40 else 1.3))
    way = 1 - moves.within(t, 0.1, 0.34) if t else 0
    with art.at(26 + 20 * way, -30 - 24 * way, 0.72 + 0.5 * way, 40):
        dagger(art)
    if 0.32 < t < 0.6:
        art.twinkle(2, -2, 22 * moves.hump(t, 0.3, 0.62))


def overgrown(art, character, colour, t):
    """A letter that corals have settled on."""
    size = 92 if len(character) == 1 else 80

    def ring(stroke, width, drop, dots):
        before = len(art.body)
        art.arc(0, 0, character, size, 0, "party", layers=[("none", stroke, width, drop)])
        art.body[before:] = [part.replace("<text ", f'<text stroke-linecap="round" stroke-dasharray="0.1 {dots}" ') for part in art.body[before:]]

    with art.at(0, -1, 1, 4 * math.sin(math.tau * t)):
        art.arc(0, 0, character, size, 0, "party", layers=[(INK, INK, 22, 4)])
        for stroke, width, drop in (INK, 31, 3), ("#b8305a", 26, 2), ("#ff7a6a", 23, 0):
            ring(stroke, width, drop, 12.5)
        ring("#ffc0a0", 8, -1, 12.5)
        layers = (("#ffd0b0", "#ffd0b0", 12, 0), (mix(colour, INK, 0.55), mix(colour, INK, 0.55), 6, 1), (enamel(colour), "none", 0, 0))
        art.arc(0, 0, character, size, 0, "party", layers=layers)
    for x, y, r, late in (30, -36, 6, 0), (40, -26, 4, 0.2):
        bubble(art, x, y - 14 * moves.hump(t, late, 1), r)


def plate(art, colour):
    """A porthole with a view."""
    art.circle(0, 0, 59, art.lin(BRASS), **inked(3))
    for number in range(12):
        angle = math.tau * (number + 0.5) / 12
        art.circle(51 * math.cos(angle), 51 * math.sin(angle), 4, art.rad("#fffbe0 0,#d89038 .6,#6a3410 1", 0.4, 0.35, 0.7), **inked(1.2))
    art.circle(0, 0, 43, art.rad(f"#e8fffa 0,{colour} .55,#0a4a68 1", 0.5, 0.35, 0.7), **inked(2.4))
    for x, y, r in (-30, -18, 5), (30, -22, 4), (-33, 4, 3):
        bubble(art, x, y, r)


def diadem(art):
    """Of coral and pearls, with a shell."""
    for x, y, size, turn, colour in (-74, -92, 1.5, -42, PURPLE), (74, -92, 1.5, 42, PURPLE), (-46, -106, 1.8, -20, CORAL), (46, -106, 1.8, 20, CORAL):
        branch(art, x, y, size, turn, colour)
    line(art, "M-84 -70Q0 -138 84 -70", INK, 22)
    line(art, "M-84 -70Q0 -138 84 -70", "#f0b848", 14)
    for number in range(9):
        x = -72 + 18 * number
        art.circle(x, -106 + 0.0062 * x * x, 8, art.rad("#ffffff 0,#f8eeff .55,#a898d0 1", 0.38, 0.3, 0.75), **inked(2))
    art.path("M0 -100C-26 -104 -44 -128 -38 -146C-28 -166 -12 -170 0 -166C12 -170 28 -166 38 -146C44 -128 26 -104 0 -100Z", shaded(art, "#ffb0c8"), **inked(3.6))
    line(art, "M0 -104V-160M-6 -106L-20 -156M6 -106L20 -156M-12 -110L-33 -142M12 -110L33 -142", "#e0608a", 3.4)
