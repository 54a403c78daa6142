"""The heap of presents under the arbour, and the cake that is a wheel."""

import math
import random

from kit.palette import GOLD as METAL
from kit.palette import mix
from machines.bridalbliss import bride, gifts, scene
from machines.bridalbliss.bride import BLUSH, GOLD, PEACH, SATIN
from machines.parts import cards, figure
from machines.parts.cards import whole
from machines.parts.paint import ball, inked, line
from machines.parts.stage import around
from machines.teafortwo.china import rose

FPS = 30
WORLD = -660, -420, 660, 420
RADIUS = 190
ICINGS = "#ff9a8a", "#fff0d8", "#ffc08a", "#f8b8d8", "#ffe08a", "#b8e8c8"


def marquee(art):
    """Silk overhead, the garden behind, and a long table in front."""
    left, top, right, bottom = WORLD

    def pale(colour):
        return mix(colour, "#fff0e0", 0.34)

    art.rr(left, top, right - left, bottom - top, 0, art.lin("#ffe4c8 0,#fff6e4 .4,#ffffff .6"))
    with art.at(0, -40):
        scene.hedge(art, pale)
    art.rr(left, 30, right - left, bottom, 0, art.lin(f"{pale('#a8e08a')} 0,{pale('#5cb86a')} 1"), **inked(2))
    chance = random.Random(5)
    for step in range(90):
        art.ellipse(chance.uniform(left, right), chance.uniform(44, 200), 6, 3.4, (PEACH, "#ffffff", BLUSH)[step % 3], opacity=".8")
    for step in range(-8, 8):
        x = step * 84
        art.path(f"M0 {top - 90}Q{x * 0.7} -260 {x} -196L{x + 84} -196Q{(x + 84) * 0.7} -260 0 {top - 90}Z", art.lin("#ffffff 0,#ffe4d0 1" if step % 2 else "#ffe0cc 0,#ffc4a8 1"), stroke="#d8987c", stroke_width="1.6")
        art.path(f"M{x} -198Q{x + 42} -156 {x + 84} -198Z", "#ffffff" if step % 2 else PEACH, **inked(1.8))
    for x in -404, 404:
        with art.at(0, 56):
            scene.arbour(art, x, pale)
    scene.table(art, -404, 150, pale)
    art.path(f"M{left} 206H{right}V{bottom}H{left}Z", art.lin("#ffffff 0,#fff4e8 .3,#e8c8b4 1"), **inked(3))
    art.path(f"M{left} 300" + "q20 34 40 0" * 33 + "V294H-660Z", "#ffffff", **inked(2.4))
    art.path(f"M{left} 216H{right}", stroke=PEACH, stroke_width="5")
    art.path(f"M{left} 226H{right}", stroke="#f0b8a0", stroke_width="3", stroke_dasharray="2 9", stroke_linecap="round")
    art.rr(left, top, right - left, bottom - top, 0, art.rad("#5a1428/0 0,#5a1428/0 .62,#5a1428/.4 1", 0.5, 0.5, 0.74))


def heading(art):
    art.shadow(-340, -30, 680, 60, 22, 6, 6, 0.4)
    art.rr(-340, -30, 680, 60, 22, art.lin(METAL), **inked(2.6))
    art.rr(-332, -23, 664, 46, 16, art.lin("#e8786a 0,#a83c50 .5,#6a1c34 1"), **inked(1.8))
    line(art, "M40 -20V20", GOLD, 3)
    for side in -1, 1:
        gifts.heart(art, side * 340, 0, 17, "#f0385a")


def wrapped(art, number):
    paper, bow = ((PEACH, "#f0385a"), ("#ffffff", "#ff8a5a"), ("#a8e0d0", "#ffffff"), ("#f8b8d8", "#8a4ac0"))[number]
    with art.at(0, 4, 1.22):  # larger than what can be touched, so that they lie upon each other
        gifts.present(art, 0, paper, bow)


def wedge(art, colour):
    """A sixth of the cake, its tip at 0, 0, upwards."""
    half = math.pi / 6
    x, y = RADIUS * math.sin(half), -RADIUS * math.cos(half)
    shape = f"M0 0L{-x:.1f} {y:.1f}A{RADIUS} {RADIUS} 0 0 1 {x:.1f} {y:.1f}Z"
    art.path(shape, art.rad(f"#ffffff 0,{mix(colour, '#ffffff', 0.35)} .5,{colour} 1", 0.5, 1, 1), **inked(3))
    for step in range(5):
        turn = -half + 2 * half * (step + 0.5) / 5
        ball(art, (RADIUS - 14) * math.sin(turn), -(RADIUS - 14) * math.cos(turn), 9, "#ffffff", 1.8)
        ball(art, (RADIUS - 14) * math.sin(turn), -(RADIUS - 14) * math.cos(turn) - 3, 3.6, "#e8243c", 1)
    rose(art, 0, -42, 9, BLUSH)
    art.path(f"M{-x * 0.2:.1f} {y * 0.2:.1f}L{x * 0.2:.1f} {y * 0.2:.1f}", stroke="#ffffff", stroke_width="3")


def salver(art):
    art.circle(0, 10, RADIUS + 30, "#5a1428", opacity=".35", filter=art.blur(6))
    art.circle(0, 0, RADIUS + 26, art.lin("#ffffff 0,#dce4ec .5,#8a9cb0 1"), **inked(3))
    for step in range(36):
        turn = math.tau * step / 36
        ball(art, (RADIUS + 16) * math.sin(turn), -(RADIUS + 16) * math.cos(turn), 5, "#ffffff", 1.3)


def server(art):
    """A cake server that points at the slice below."""
    art.path("M-17 -34H17L13 14L0 34L-13 14Z", art.lin("#ffffff 0,#c8d4e0 .5,#8a9cb0 1", 1, 0), **inked(2.8))
    art.rr(-10, -62, 20, 30, 8, art.lin(METAL), **inked(2.4))
    gifts.heart(art, 0, -8, 9, "#f0385a")


def card(art):
    for x in range(-312, 330, 26):
        for y in -186, 166:
            art.circle(x, y, 16, "#ffffff", **inked(2.2))
    art.rr(-328, -194, 656, 368, 24, art.lin(SATIN), **inked(2))
    art.rr(-310, -176, 620, 332, 16, art.lin("#ffc8b0 0,#e0746a .45,#7a2440 1"), stroke=art.lin(METAL), stroke_width="4")
    with art.clip('<rect x="-306" y="-172" width="612" height="324" rx="13"/>'):
        art.glow(-208, 0, 230, "#fff8ea", 0.85)
        art.rays(-208, 0, 520, 28, "#ffffff", 0.2)
        for number in range(34):
            x, y = -300 + number * 97 % 600, -160 + number * 61 % 310
            art.ellipse(x, y, 7, 4, (PEACH, "#ffffff", BLUSH)[number % 3], opacity=".6", transform=f"rotate({number * 47 % 180} {x} {y})")
        art.ellipse(-208, 146, 130, 22, "#ffffff", opacity=".8")
    for x in -306, 306:
        for y in -172, 152:
            for u, v, r, colour in (-11, -6, 13, PEACH), (11, -6, 13, "#ffffff"), (0, 9, 14, BLUSH):
                rose(art, x + u, y + v, r, colour)


ANIMATIONS = [bride.BRIDE.living("Bride", FPS, idle=bride.WAVING, cheer=figure.CHEER, sigh=figure.SIGH), cards.coin_shower()]


def pictures():
    yield whole("bonusBg", WORLD, marquee)
    yield from bride.BRIDE.pictures()
    yield whole("GameHeading", around(362, 42), heading)
    for number in range(4):
        yield whole(f"Present{number + 1}", around(66, 72), lambda art: wrapped(art, number))
    for number, colour in enumerate(ICINGS):
        yield whole(f"CakeSlice{number}", around(100, RADIUS + 4), lambda art: wedge(art, colour))
    yield whole("CakePlate", around(RADIUS + 40), salver)
    yield whole("CakePointer", around(24, 68), server)
    yield whole("GiftCake", around(50, 54), cake)
    yield whole("StartShade", around(16), lambda art: art.rr(-16, -16, 32, 32, 0, "#000000", opacity=".4"))
    yield whole("CardBg", around(346, 218), card)
    yield cards.button("CardButton")
    yield cards.button("ShareButton", kind="blue")
    yield from cards.coins()


def cake(art):
    with art.at(0, 2, 0.84):
        gifts.cake(art, 0)
