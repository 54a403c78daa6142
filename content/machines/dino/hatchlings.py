"""The eggs of the valley and the five kinds that hatch from them, around the middle of an egg."""

from kit.palette import INK, mix
from machines.parts.paint import ball, inked, line, shaded

KINDS = "#3aa0f0", "#3cc05a", "#b060f0", "#ff8a2a", "#f03a50"  # long-neck, three-horn, flyer, plate-back, king
SHELL = "M0 -46C21 -46 36 -14 36 8C36 32 20 44 0 44S-36 32 -36 8C-36 -14 -21 -46 0 -46Z"
TEETH = "L24 13L12 1L0 13L-12 1L-24 13L-36 2"
CUP = f"M36 2{TEETH}V8C-36 32 -20 44 0 44S36 32 36 8Z"
ABOVE = f"M-80 -90H80V2H36{TEETH}H-80Z"  # what a shell does not hide of who sits in it
CREAM, SPOTS, GLOWING = "#fff4d4", "#c8602a", "#ffd23a"


def speckled(art, shape, colour, spots):
    art.path(shape, art.rad(f"#ffffff 0,{colour} .5,{mix(colour, '#8a4a1a', 0.5)} 1", 0.4, 0.3, 0.8))
    with art.clip(f'<path d="{shape}"/>'):
        for x, y, r in (-22, -12, 7), (6, -28, 5), (20, -2, 8), (-8, 8, 4), (-24, 24, 8), (10, 26, 9), (30, 26, 6):
            art.ellipse(x, y, r, r * 0.85, spots, opacity=".85")
        art.path("M-40 30Q0 56 40 30V50H-40Z", "#5a1c0c", opacity=".25")
    art.path(shape, **inked(2.6))


def egg(art, colour=CREAM, spots=SPOTS):
    art.ellipse(0, 43, 34, 7, "#2a1006", opacity=".45")
    speckled(art, SHELL, colour, spots)
    art.ellipse(-13, -21, 7, 12, "#fff", opacity=".75", transform="rotate(24 -13 -21)")


def cracked(art, colour=CREAM, spots=SPOTS):
    """The lower half, with its inside."""
    art.ellipse(0, 43, 34, 7, "#2a1006", opacity=".45")
    art.path("M-36 2Q-20 -12 0 -12T36 2L24 14H-24Z", art.lin("#7a3a1a 0,#c88a50 1"), **inked(2))
    speckled(art, CUP, colour, spots)


def glowing(art):
    art.glow(0, 0, 62, "#fff08a", 1)
    art.rays(0, -4, 62, 14, "#fffbe0", 0.8)
    cracked(art, GLOWING, "#ff8a1a")


def eyes(art, glad, y=-18, apart=10, r=7.5):
    for side in -1, 1:
        if glad:
            line(art, f"M{side * apart - 6} {y + 2}q6 -9 12 0", INK, 3.4)
            continue
        art.circle(side * apart, y, r, "#fff", **inked(1.6))
        art.circle(side * apart + 0.5, y + 1, r * 0.62, INK)
        art.circle(side * apart - 1.6, y - 2, r * 0.28, "#fff")


def smile(art, glad, y=-7, half=7):
    if glad:
        art.path(f"M{-half} {y}H{half}Q{half - 1} {y + 10} 0 {y + 10}T{-half} {y}Z", "#7a0c24", **inked(1.6))
    else:
        line(art, f"M{-half} {y}Q0 {y + 7} {half} {y}", INK, 2.4)


def head(art, colour, y=-14, r=25):
    art.path("M-21 -8C-30 20 -24 40 0 40S30 20 21 -8Z", shaded(art, colour), **inked(2.2))
    ball(art, 0, y, r, colour, 2.4)
    for side in -1, 1:
        art.glow(side * r * 0.66, y + r * 0.3, 8, "#ff4a6a", 0.65, 5)


def long_neck(art, colour, glad):
    art.path("M-14 20C-9 0 -11 -14 -13 -26H13C11 -14 9 0 14 20Z", shaded(art, colour), **inked(2.4))
    for y in -8, 2:
        line(art, f"M-9 {y}q9 4 18 0", mix(colour, "#ffffff", 0.5), 3)
    for side in -1, 1:
        ball(art, side * 10, -55, 4.5, mix(colour, "#ffffff", 0.4))
        line(art, f"M{side * 8} -46L{side * 10} -53", INK, 3)
    ball(art, 0, -34, 21, colour, 2.4)
    art.ellipse(0, -25, 14, 9, mix(colour, "#ffffff", 0.45), **inked(1.4))
    eyes(art, glad, -38, 8.5, 6.5)
    smile(art, glad, -25, 6)


def three_horn(art, colour, glad):
    frill = "M-26 0C-46 -10 -44 -34 -34 -40C-32 -52 -16 -56 -10 -50Q0 -60 10 -50C16 -56 32 -52 34 -40C44 -34 46 -10 26 0Z"
    art.path(frill, shaded(art, mix(colour, "#f8e04a", 0.55)), **inked(2.4))
    for x, y in (-32, -20), (-22, -38), (0, -45), (22, -38), (32, -20):
        art.circle(x, y, 4, "#ff7a3a", opacity=".9")
    head(art, colour, -12, 23)
    for side in -1, 1:
        art.path(f"M{side * 6} -30L{side * 17} -50L{side * 18} -27Z", shaded(art, CREAM), **inked(1.8))
    eyes(art, glad, -17, 10, 7)
    art.path("M-6 -8L0 -21L6 -8Z", shaded(art, CREAM), **inked(1.6))
    smile(art, glad, -4, 7)


def flyer(art, colour, glad):
    art.path("M2 -28C8 -50 24 -60 40 -58C34 -44 26 -30 14 -22Z", shaded(art, "#ff9a3a"), **inked(2.2))
    for side in -1, 1:
        art.path(f"M{side * 16} 6L{side * 50} -20L{side * 44} -4L{side * 40} 12Z", shaded(art, colour), **inked(2))
    head(art, colour, -16, 22)
    eyes(art, glad, -21, 10, 7.5)
    art.path("M-11 -13Q0 -19 11 -13L0 9Z", shaded(art, "#ffb02a"), **inked(2))
    line(art, "M-8 -8Q0 -4 8 -8", INK, 1.8)


def plate_back(art, colour, glad):
    for x, y, turn, size in (-25, -32, -42, 0.8), (0, -42, 0, 1), (25, -32, 42, 0.8):
        with art.at(x, y, size, turn):
            art.path("M-11 8L-8 -8L0 -20L8 -8L11 8Z", shaded(art, "#e83a5a"), **inked(2.2))
    head(art, colour, -14, 25)
    art.ellipse(0, -5, 16, 10, mix(colour, "#ffffff", 0.5), **inked(1.4))
    eyes(art, glad, -20)
    smile(art, glad, -5)


def king(art, colour, glad):
    head(art, colour, -14, 25)
    for x in -8, 8:
        art.path(f"M{x - 3.5} 0L{x} 8L{x + 3.5} 0Z", "#fff", **inked(1.2))
    art.ellipse(0, -5, 17, 9, mix(colour, "#ffffff", 0.35), **inked(1.4))
    eyes(art, glad, -20)
    smile(art, glad, -6, 9)
    art.crown(0, -43, 40, "#8a2ad0", "#3ad0f0")


FACES = long_neck, three_horn, flyer, plate_back, king


def hatchling(art, kind, glad=False):
    """Who looks out of cracked()."""
    with art.clip(f'<path d="{ABOVE}"/>'):
        FACES[kind](art, KINDS[kind], glad)


def hatched(art, kind, glad=False):
    cracked(art)
    hatchling(art, kind, glad)


