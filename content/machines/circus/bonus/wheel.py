"""The prize wheel, around its hub. The program writes the slots; slot 0 is at the top and slot 6 at the bottom."""

import math

from kit.palette import GOLD, INK, mix
from machines.circus.paint import CREAM, LILAC, PINK, RED, hat_front, lamps, opening, peppermint, socket
from machines.parts.paint import ball, cord, gilded, inked, line, patterned, rounded, shaded, star
from machines.parts.stage import around, picture

SLOTS = 12
FACE, RIM = 212, 221
LAMPS = [(round(RIM * math.sin(i * math.tau / 36), 1), round(-RIM * math.cos(i * math.tau / 36), 1)) for i in range(36)]
SECTOR = f"M0 0L{-FACE * math.sin(math.pi / SLOTS):.1f} {-FACE * math.cos(math.pi / SLOTS):.1f}a{FACE} {FACE} 0 0 1 {2 * FACE * math.sin(math.pi / SLOTS):.1f} 0Z"


def disc(art):
    for slot in range(SLOTS):
        colour = {0: "#50c850", 6: LILAC}.get(slot, "#30c0c8" if slot % 2 else PINK)
        with art.at(0, 0, 1, slot * 360 / SLOTS):
            shade = art.lin(f"{mix(colour, INK, 0.25)} 0,{colour} .25,{mix(colour, CREAM, 0.75)} .8")
            art.path(SECTOR, shade)
    for slot in range(SLOTS):
        with art.at(0, 0, 1, (slot + 0.5) * 360 / SLOTS):
            line(art, f"M0 0V{-FACE}", "#8a4510", 4)
            line(art, f"M0 0V{-FACE}", "#ffd76a", 2.2)
            ball(art, 0, 10 - FACE, 5, "#ffc342", 1.2)
    art.circle(0, 0, 52, art.lin(GOLD), **inked())
    peppermint(art, 0, 0, 44)


def rim(art):
    for colour, width in (INK, 24), (art.lin(GOLD), 21), (INK, 14), (art.lin("#ff7fb0 0,#c82878 1"), 12):
        art.circle(0, 0, RIM, stroke=colour, stroke_width=width)
    for x, y in LAMPS:
        socket(art, x, y)
    ball(art, 0, 0, 13, "#ffc342")


def stand(art):
    """With the button that the clown hits."""
    art.circle(0, 8, 234, INK, opacity=".5", filter=art.blur(8))
    art.glow(0, 262, 170, INK, 0.8, 22)
    stripes = lambda: line(art, "".join(f"M{x * 0.4} 150L{x} 270" for x in range(-120, 121, 48)), PINK, 20)
    patterned(art, "M-50 160H50L112 250H-112Z", CREAM, stripes)
    gilded(art, -126, 246, 252, 16, 6)
    cord(art, "M-150 250C-130 274 -150 226 -120 254", "#48d4c0", 5)
    with art.at(-182, 212):
        art.glow(0, 52, 70, INK, 0.8, 14)
        art.path("M-38 20H38L44 48Q0 60 -44 48Z", rounded(art, "#48a8f8"), **inked())
        star(art, 0, 41, 10)
        art.ellipse(0, 20, 40, 10, art.lin(GOLD), **inked())
        art.path("M-30 18C-32 -8 32 -8 30 18Q0 30 -30 18Z", shaded(art, RED), **inked())
        art.ellipse(-8, 5, 12, 3.5, "#fff", opacity=".6")


def pointer(art):
    """Around its hinge."""
    shape = "M0 -17Q20 -15 42 0Q20 15 0 17A17 17 0 0 1 0 -17Z"
    art.path(shape, INK, opacity=".6", filter=art.blur(2), transform="translate(0 4)")
    art.path(shape, art.lin(GOLD), **inked())
    art.gem(0, 0, 11, RED)


def stars(art):
    art.glow(-202, -8, 32, "#fff0a0", 0.9)
    for x, y, r in (-214, -34, 9), (-190, -28, 6), (-232, -44, 6), (-184, 16, 5):
        star(art, x, y, r, turn=x)


def light(art):
    """On the slot at the pointer."""
    with art.at(0, 0, 1, -90):
        art.path(SECTOR, stroke="#ffe040", stroke_width="12", filter=art.blur(4))
        art.path(SECTOR, stroke="#fff", stroke_width="4", stroke_linejoin="round")


def small_hat(art, size):
    with art.at(0, -40 * size, size):
        opening(art)
        with art.at(-45, -10):
            hat_front(art)


def glowing_hat(art):
    art.glow(0, 0, 34, "#ffe070", 0.9)
    with art.at(0, 2):
        small_hat(art, 0.44)


ANIMATIONS = [lamps("WheelLamps", LAMPS, 36)]


def pictures():
    yield picture("Wheel", around(FACE + 2), disc)
    yield picture("WheelRim", around(RIM + 14), rim)
    yield picture("WheelStand", (-260, -250, 260, 290), stand, density=1.25)
    yield picture("WheelPointer", (-24, -24, 48, 28), pointer)
    yield picture("WheelStars", (-244, -56, -168, 28), stars)
    yield picture("WheelLight", (-228, -72, 16, 72), light)
    yield picture("WheelHat", around(28), lambda art: small_hat(art, 0.46))
    yield picture("WheelHatGlow", around(34), glowing_hat)
