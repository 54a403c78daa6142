"""What the symbols and the show are painted with. The show's places count from the upper left of the ring."""

import math

from builder.atlas import Animation, Layer
from kit.palette import INK
from machines.parts.paint import ball, gilded, inked, line, patterned, rounded, shaded, star
from machines.parts.stage import moved

MIDDLE = 375, 333  # of the screen
WORLD = -285, -62, 1035, 728  # all that a screen can show
PINK, CREAM, MINT, LEMON, LILAC, RED, SKY = "#ff5c9c", "#fff6e6", "#48d4c0", "#ffd24a", "#a068f0", "#ee2f55", "#48a8f8"
FELT = "#5a2890"
SWEETS = PINK, LEMON, MINT, LILAC, SKY
FPS = 30
HANDLE = 96  # from the hand to the middle of a mallet's head


def peppermint(art, x, y, r, colour="#ff4888"):
    art.circle(x, y, r, "#fffaf0", stroke=INK, stroke_width="1.4")
    for turn in range(0, 360, 60):
        with art.at(x, y, r / 20, turn):
            art.path("M0 0Q2 -12 -4 -19A19.5 19.5 0 0 1 7 -18Q9 -8 0 0Z", colour)
    art.ellipse(x - r * 0.25, y - r * 0.45, r * 0.45, r * 0.25, "#fff", opacity=".5")


def opening(art):
    """Of a hat that stands on its crown, with the far half of its brim."""
    art.ellipse(0, 0, 47, 13, shaded(art, FELT), **inked())
    art.ellipse(0, 0, 31, 7.5, art.lin("#1c0420 0,#a01848 1"), stroke="#ffc342", stroke_width="1.5")


def hat_front(art):
    """From the upper left of the hat."""
    with art.at(45, 10):
        art.path("M-30 6L-33 64Q0 78 33 64L30 6Z", rounded(art, FELT), **inked())
        art.path("M-30 8L-31 23Q0 35 31 23L30 8Z", rounded(art, RED), **inked(1.3))
        art.path("M-47 0A47 13 0 0 0 47 0H31A31 7.5 0 0 1 -31 0Z", rounded(art, "#7a40b8"))
        line(art, "M-47 0A47 13 0 0 0 47 0", INK, 2)
        line(art, "M-31 0A31 7.5 0 0 0 31 0", "#ffc342", 1.5)
        star(art, 0, 22, 7, outline=0.9)


def mallet(art, colour, band):
    handle = f"M-5 -20H5V{HANDLE}H-5Z"
    patterned(
        art, handle, "#fff6e6", lambda: line(art, "".join(f"M-8 {y}l16 10" for y in range(-24, HANDLE, 16)), colour, 6)
    )
    ball(art, 0, -22, 7, "#ffc342")
    top = HANDLE - 24
    barrel = f"M-31 {top + 3}Q0 {top - 5} 31 {top + 3}v42Q0 {top + 53} -31 {top + 45}Z"
    patterned(art, barrel, colour, lambda: art.rr(-13, top - 5, 26, 60, 0, band))
    for x in -35, 26:
        gilded(art, x, top, 9, 48, 4)
    star(art, 0, HANDLE, 12, turn=180)


def bang(art):
    """Where a mallet lands."""
    art.glow(0, 0, 70, "#ffe070", 0.9)
    art.rays(0, 0, 70, 12, "#ffffff", 1)
    for x, y, r in (-50, -26, 12), (48, -34, 14), (-24, -54, 8), (58, 6, 8), (-60, 8, 7):
        star(art, x, y, r, turn=x)


def socket(art, x, y):
    art.circle(x, y, 4, art.rad("#ffe0b0 0,#e08a3a .7,#8a3a12 1", 0.5, 0.35), stroke="#5c1a10", stroke_width=".8")


def lamp(art):
    art.glow(0, 0, 14, "#ffe9a0", 0.9)
    art.circle(0, 0, 4.2, art.rad("#fff 0,#fff6c8 .6,#ffc84a 1", 0.5, 0.35))


def lit(art, x, y):
    with art.at(x, y):
        lamp(art)


def chase(places, length, phases=3, laps=1):
    """The layers of lamps that light one after the other."""
    for number, (x, y) in enumerate(places):
        shine = (math.cos(math.tau * (laps * frame / length - number / phases)) for frame in range(length))
        yield Layer("Lamp", [(frame, moved(x, y), round(now, 2)) for frame, now in enumerate(shine) if now > 0.05])


def lamps(name, places, length=30, phases=3):
    return Animation(name, FPS, length, list(chase(places, length, phases)))


def sea_lion(art):
    """It looks up to what it balances on its nose, at -22, -21, and sits on 30."""
    coat = art.lin("#c4d8ff 0,#7c9ae0 .45,#41509c 1")
    art.path("M30 14C34 -2 28 -14 17 -21C31 -26 41 -19 44 -9C47 -20 56 -25 67 -20C60 -13 53 0 46 14Z", coat, **inked(2.6))
    art.path("M-37 -2C-40 -18 -28 -27 -14 -24C2 -20 2 -4 9 4C16 11 24 9 31 4C40 -1 50 4 48 15C46 25 36 30 22 30H-20C-31 27 -35 12 -37 -2Z", coat, **inked(2.6))
    art.path("M-35 4C-32 18 -28 26 -19 28H-4C-14 20 -19 8 -22 -2Q-30 4 -35 4Z", "#e4eeff", opacity=".75")
    art.path("M-8 10C-10 22 -20 29 -33 31C-24 38 0 38 8 22Z", coat, **inked(2.4))
    art.ellipse(-25, -12, 12.5, 8.5, art.lin("#ffffff 0,#c8d8fc 1"), **inked(2), transform="rotate(38 -25 -12)")
    art.ellipse(-24, -20, 5, 3.8, INK, transform="rotate(-12 -24 -20)")
    art.ellipse(-25.4, -21.2, 1.5, 1, "#ffffff")
    for y in -13, -9, -5:
        line(art, f"M-29 {y}L-43 {y - 1 + (y + 9) * 0.6:.1f}", INK, 1)
    line(art, "M-25 -6Q-19 -4 -16 -9", INK, 1.8)
    art.ellipse(-10, -13, 3.8, 4.8, INK)
    art.circle(-11.3, -15, 1.6, "#ffffff")
    art.glow(-9, -4, 7, "#ff6a9a", 0.6)
