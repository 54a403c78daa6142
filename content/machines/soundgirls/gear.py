"""What a club plays and drinks, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.palette import INK, mix
from machines.parts import moves
from machines.parts.paint import inked, line, rounded, shaded
from machines.parts.scenes import plain
from machines.soundgirls import dj
from machines.soundgirls.dj import CYAN, MAGENTA, MINT, VIOLET

NIGHT = "#1a0c3c"
STEEL = "#ffffff 0,#c8d0f0 .4,#6a6a9c .55,#b0b8e0 .8,#4a4878 1"


def tube(art, d, colour, width=5, lit=1.0):
    """A neon tube."""
    line(art, d, colour, width * 2.6, opacity=round(0.28 * lit, 2))
    line(art, d, mix(colour, INK, 0.55 * (1 - lit)), width)
    line(art, d, mix(colour, "#ffffff", 0.35 + 0.5 * lit), width * 0.42)


def record(art, r, label=MAGENTA, turn=0.0):
    art.circle(0, 0, r, art.rad("#4a4270 0,#2a2048 .5,#120a28 1"), **inked(max(1.4, r * 0.045)))
    for ring in 0.9, 0.8, 0.7, 0.6, 0.5:
        art.circle(0, 0, r * ring, stroke="#6a5c9c", stroke_width=f"{r * 0.018:.2f}", opacity=".8")
    for angle in -52, 128:
        with art.at(0, 0, r / 50, angle):
            art.path("M0 0L46 -9A47 47 0 0 1 46 9Z", "#d8c8ff", opacity=".34")
    with art.at(0, 0, r / 50, turn):
        art.circle(0, 0, 19, art.lin(f"{mix(label, '#ffffff', 0.55)} 0,{label} .5,{mix(label, INK, 0.4)} 1"), **inked(2))
        line(art, "M-11 -5H11M-8 6H8", "#ffffff", 3, opacity=".9")
        art.circle(0, 0, 3.6, "#fff", **inked(1.2))


def mirror_ball(art, r, t=0.0):
    """Its squares go round."""
    art.circle(0, 0, r, art.rad("#ffffff 0,#b8c8ff .35,#7a5ae8 .75,#2a1a6c 1", 0.5, 0.5, 0.5, 0.36, 0.3), **inked(max(1.6, r * 0.05)))
    colours = "#ffffff", "#ffb0e0", "#a8f4ff", "#d0b8ff", "#5a48c0", "#f070c0", "#58c8f0", "#8a78e0"
    with art.clip(f'<circle r="{r * 0.96:.1f}"/>'):
        for row in range(-4, 5):
            y = math.sin(row * 0.36)
            wide, tall = math.sqrt(1 - y * y), 0.3 * math.cos(row * 0.36)
            for column in range(-5, 6):
                angle = (column + t % 1 * 2 % 1) * 0.34
                if abs(angle) < 1.56:
                    x, w = math.sin(angle) * wide, 0.28 * math.cos(angle) * wide
                    colour = colours[(row * 5 + column * 3 - int(t * 2)) % 8]
                    art.rr((x - w / 2) * r, (y - tall / 2) * r, w * r, tall * r, r * 0.03, colour, opacity=".8")
    art.ellipse(-r * 0.34, -r * 0.42, r * 0.26, r * 0.16, "#fff", opacity=".75", transform=f"rotate(-34 {-r * 0.34:.1f} {-r * 0.42:.1f})")
    art.rr(-r * 0.16, -r * 1.14, r * 0.32, r * 0.2, r * 0.05, art.lin(STEEL), **inked(max(1.2, r * 0.035)))


def hanging_ball(art, t):
    art.glow(0, -4, 62, "#ffb0f0", 0.85)
    for step in range(8):
        angle = math.tau * (step + t) / 8
        art.path(f"M0 0L{62 * math.cos(angle - 0.09):.1f} {62 * math.sin(angle - 0.09):.1f}L{62 * math.cos(angle + 0.09):.1f} {62 * math.sin(angle + 0.09):.1f}Z", (MAGENTA, CYAN)[step % 2], opacity=".5")
    mirror_ball(art, 43, t)
    art.twinkle(-16, -20, 15 + 6 * moves.hump(t))
    art.twinkle(20, 12, 9 + 6 * moves.hump(t, 0.3))


def deck(art, t):
    """A turntable, whose record turns."""
    art.rr(-54, -34, 108, 76, 11, shaded(art, "#4a30a8"), **inked(2.8))
    art.rr(-49, -29, 98, 62, 8, art.lin("#8a6af0 0,#4a2cb0 .5,#2a1670 1"), **inked(1.4))
    with art.at(-12, 1):
        art.circle(0, 0, 33, art.lin(STEEL), **inked(1.8))
        record(art, 30, MAGENTA, 360 * t)
    art.circle(36, -18, 8, art.lin(STEEL), **inked(1.6))
    for colour, width in (INK, 7.5), ("#e8ecff", 4):
        line(art, "M36 -18L34 12L14 20", colour, width)
    art.rr(6, 14, 13, 10, 3, shaded(art, CYAN), **inked(1.5))
    for step in range(3):
        art.rr(28 + 7 * step, 20, 5, 9, 2, (MINT, "#ffd24a", MAGENTA)[step], **inked(1))


def portrait(art, t):
    """The DJ behind her decks."""
    with art.clip('<path d="M-80 -90H80V32H-80Z"/>'):
        with art.at(0, 46):
            dj.bust(art, dj.GROOVE, round(t * 95), 0.54)
    art.path("M-58 30H58L52 56H-52Z", shaded(art, "#4a30a8"), **inked(2.4))
    for x, label in (-28, MAGENTA), (28, CYAN):
        art.ellipse(x, 31, 22, 6.5, "#1a0c34", **inked(1.8))
        art.ellipse(x, 30.5, 8, 2.6, label)
    tube(art, "M-44 48H44", CYAN, 2.6)


def cans(art, t):
    """Headphones that beat."""
    beat = moves.hump(4 * t % 1) if t else 0
    for colour, width in (INK, 21), (VIOLET, 14), ("#d8c0ff", 4):
        line(art, "M-38 10C-42 -62 42 -62 38 10", colour, width)
    for side in -1, 1:
        if beat:
            for ring in 1, 2:
                line(art, f"M{side * (50 + 5 * ring)} {4 - 8 * ring}q{side * 6} {10 + 8 * ring} 0 {20 + 16 * ring}", CYAN, 3, opacity=round(beat, 2))
        with art.at(side * 36, 16, 1 + 0.1 * beat):
            art.ellipse(-side * 7, 0, 13, 24, shaded(art, "#2a1a5c"), **inked(2.4))
            art.ellipse(side * 4, 0, 16, 27, shaded(art, MAGENTA), **inked(2.8))
            art.ellipse(side * 7, 0, 9, 17, shaded(art, CYAN), **inked(1.8))
            art.ellipse(side * 5, -6, 3, 6, "#fff", opacity=".8")


def microphone(art, t):
    for number, colour in enumerate((MAGENTA, "#ffd24a", CYAN)):
        rise = (t + number / 3) % 1
        if t:
            with art.at(26 + 12 * math.sin(9 * rise), 18 - 66 * rise, 0.9):
                art.ellipse(0, 0, 6, 4.6, colour, **inked(1.4))
                line(art, "M5 -1V-20Q12 -16 12 -9", colour, 3)
    with art.at(-4, 0, 1, 34 + 9 * math.sin(2 * math.tau * t)):
        art.path("M-11 -8H11L7 56Q0 61 -7 56Z", rounded(art, "#4a38a8"), **inked(2.6))
        art.rr(-5, 14, 10, 15, 4, shaded(art, MINT), **inked(1.5))
        art.rr(-17, -16, 34, 12, 5, shaded(art, "#ffd24a"), **inked(2.2))
        art.circle(0, -34, 24, art.rad("#ffffff 0,#c8d0f8 .45,#6a68a8 1", 0.38, 0.3, 0.7), **inked(2.8))
        with art.clip('<circle cy="-34" r="22.5"/>'):
            for step in range(-4, 5):
                line(art, f"M{step * 9 - 40} -74L{step * 9 + 40} 6M{step * 9 + 40} -74L{step * 9 - 40} 6", "#4a4888", 1.7, opacity=".75")
        line(art, "M-23 -34H23", "#ff8ac8", 5)
        art.ellipse(-9, -44, 6, 4, "#fff", opacity=".9")


def cocktail(art, t):
    """Pink, with a slice and bubbles."""
    line(art, "M6 -22L30 -62", INK, 9)
    line(art, "M6 -22L30 -62", MINT, 5)
    art.path("M-46 -38H46L5 14V42H-5V14Z", art.lin("#ffffff/.75 0,#c8f4ff/.5 1"), **inked(2.8))
    art.path("M-36 -25H36L4 11H-4Z", art.lin("#ffb0e8 0,#ff3aa8 .5,#a81cc8 1"), stroke="#7a1080", stroke_width="1.2")
    for number in range(5):
        rise = (t + number * 0.2) % 1
        art.circle(-14 + 7 * number, 2 - 24 * rise - abs(number - 2) * 5 + 4, 2.6, "#fff", opacity=".85")
    art.ellipse(0, 46, 27, 7.5, art.lin("#ffffff 0,#a8c8f0 1"), **inked(2.4))
    with art.at(-40, -40, 1, -14 + 10 * math.sin(2 * math.tau * t)):
        art.circle(0, 0, 17, shaded(art, "#ffd24a"), **inked(2.4))
        art.circle(0, 0, 12.5, "#fff8c0")
        for step in range(6):
            line(art, f"M0 0L{12 * math.cos(step * math.tau / 6):.1f} {12 * math.sin(step * math.tau / 6):.1f}", "#f0a82a", 1.8)
    line(art, "M-34 -32L-6 6", "#fff", 4, opacity=".7")


def glowing(art, character, colour, t):
    """A letter of neon on black glass; in a win it flickers on."""
    lit = 1.0 if not t or t > 0.3 else 0.25 + 0.75 * (round(t * 40) % 3 > 0)
    size = {"Q": 92, "10": 79}.get(character, 96)
    art.glow(0, 0, 62, colour, round(0.55 * lit, 2))
    bright = mix(colour, "#ffffff", 0.2 + 0.6 * lit)
    layers = (INK, INK, 30, 5), (INK, INK, 30, 0), (mix(colour, NIGHT, 0.6), mix(colour, NIGHT, 0.6), 24, 0)
    layers += (NIGHT, NIGHT, 18, 0), ("none", mix(colour, INK, 0.4 - 0.4 * lit), 11, 0), ("none", bright, 4.4, 0)
    art.arc(0, -1, character, size, 0, "title", layers=layers)


def plate(art, colour):
    """A record in a ring of neon."""
    art.circle(0, 0, 61, INK)
    art.circle(0, 0, 58, stroke=mix(colour, INK, 0.15), stroke_width="6")
    art.circle(0, 0, 58, stroke=mix(colour, "#ffffff", 0.75), stroke_width="2")
    art.circle(0, 0, 54, art.rad("#4a3a80 0,#2a1c54 .6,#140a2c 1"))
    for r in 51, 47.5, 44:
        art.circle(0, 0, r, stroke="#8a78c8", stroke_width="1", opacity=".8")
    art.circle(0, 0, 40, art.rad(f"#ffffff 0,{colour} .5,{mix(colour, NIGHT, 0.65)} 1", 0.5, 0.4, 0.65), **inked(1.6))


def speaker(art, x, y, w, h, lit=plain):
    """A cabinet with its foot at x, y: a horn above, a cone below."""
    with art.at(x, y):
        art.rr(-w / 2, -h, w, h, 7, art.lin(f"{lit('#5a48a0')} 0,{lit('#2a1c5c')} .3,{lit('#150c34')} 1"), **inked(2.4))
        art.rr(-w / 2 + 5, -h + 5, w - 10, h - 10, 5, stroke=lit("#7a68c8"), stroke_width="1.6")
        for cy, r, ring in (-h * 0.3, w * 0.36, MAGENTA), (-h * 0.78, w * 0.2, CYAN):
            art.circle(0, cy, r, lit("#120a2c"), **inked(2))
            art.circle(0, cy, r * 0.9, stroke=ring, stroke_width=f"{r * 0.09:.1f}")
            art.circle(0, cy, r * 0.9, stroke="#ffffff", stroke_width=f"{r * 0.03:.1f}", opacity=".8")
            art.circle(0, cy, r * 0.74, art.rad(f"{lit('#1c1240')} 0,{lit('#3a2c74')} .6,{lit('#6a58b8')} 1"), **inked(1.2))
            art.circle(0, cy, r * 0.3, art.rad(f"{lit('#c8b8ff')} 0,{lit('#5a48a0')} 1", 0.4, 0.3, 0.7), **inked(1.2))
