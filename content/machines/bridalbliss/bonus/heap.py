"""The heap of presents under the arbour, and the cake that is a wheel."""

import math
import random

from kit.palette import GOLD as METAL
from kit.palette import mix
from machines.bridalbliss import bride, gifts, scene
from machines.bridalbliss.bride import BLUSH, GOLD, PEACH, SATIN
from machines.parts import cards, figure
from machines.parts.cards import whole
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.scenes import plain
from machines.parts.stage import around
from machines.teafortwo.china import rose

FPS = 30
WORLD = -660, -420, 660, 420
RADIUS = 190
ICINGS = "#f0607a", "#7a8ae8", "#f09a4a", "#c070d8", "#e8b83a", "#4ab890"


def terrace(art):
    """Before the lit garden, with silk overhead: dark enough for presents and tags."""
    left, top, right, bottom = WORLD
    art.rr(left, top, right - left, bottom - top, 0, art.lin("#161448 0,#3a2a7c .2,#a44c8c .36,#ff9a78 .5"))
    with art.at(0, -50, 1.1):
        art.glow(0, 40, 680, "#ffc890", 0.8, 210)
        scene.woods(art, plain)
        scene.hedge(art, plain)
    art.rr(left, 30, right - left, bottom, 0, art.lin("#2a7a5c 0,#12504c .35,#0a2c3c 1"), **inked(2))
    art.glow(0, 130, 560, "#ffe08a", 0.28, 190)
    chance = random.Random(5)
    for step in range(90):
        x, y = chance.uniform(left, right), chance.uniform(44, 400)
        art.ellipse(x, y, 6, 3.4, scene.ROSES[step % 3], opacity=".6", transform=f"rotate({step * 47 % 180} {x:.0f} {y:.0f})")
    for x in -440, 440:
        with art.at(0, -52):
            scene.arbour(art, x, plain)
    for step in range(-8, 8):  # silk
        x = step * 84
        tone = "#fff8f0 0,#f0c8d0 .6,#a87aa8 1" if step % 2 else "#ff9aa8 0,#c84a78 .6,#7a2468 1"
        art.path(f"M0 {top - 90}Q{x * 0.7} -300 {x} -236L{x + 84} -236Q{(x + 84) * 0.7} -300 0 {top - 90}Z", art.lin(tone), stroke="#5a1c50", stroke_width="1.6")
        art.path(f"M{x} -238Q{x + 42} -192 {x + 84} -238Z", art.lin("#ffffff 0,#e8c0d0 1" if step % 2 else "#f07a94 0,#a83468 1"), **inked(1.8))
    for side in -1, 1:
        for x, y, size in (366, -150, 1.1), (440, -128, 1.3), (520, -156, 1), (590, -130, 1.2):
            scene.lantern(art, side * x, y, size)
    art.rr(left, top, right - left, bottom - top, 0, art.rad("#0c0628/0 0,#0c0628/0 .62,#0c0628/.6 1", 0.5, 0.5, 0.74))


def heading(art):
    art.shadow(-340, -30, 680, 60, 22, 6, 6, 0.4)
    art.rr(-340, -30, 680, 60, 22, art.lin(METAL), **inked(2.6))
    art.rr(-332, -23, 664, 46, 16, art.lin("#c83464 0,#7a1848 .5,#4a0c38 1"), **inked(1.8))
    line(art, "M40 -20V20", GOLD, 3)
    for side in -1, 1:
        gifts.heart(art, side * 340, 0, 17, "#f0385a")


def tag(art):
    """Of ivory paper, on a ribbon: the program writes on it."""
    art.shadow(-50, -26, 100, 52, 9, 4, 4, 0.5)
    art.rr(-50, -26, 100, 52, 10, art.lin(METAL), **inked(1.6))
    art.rr(-47, -23, 94, 46, 8, art.lin("#ffffff 0,#fff6e4 .6,#f4dcc4 1"))
    for side in -1, 1:
        art.path(f"M0 -27C{side * 6} -38 {side * 18} -38 {side * 16} -30C{side * 14} -24 {side * 6} -25 0 -27Z", shaded(art, "#f0385a"), **inked(1.2))
    ball(art, 0, -27, 3.6, "#f0385a", 1.2)


def wrapped(art, number):
    paper, bow = ((PEACH, "#f0385a"), ("#ffffff", "#ff8a5a"), ("#a8e0d0", "#ffffff"), ("#f8b8d8", "#8a4ac0"))[number]
    with art.at(0, 4, 1.22):  # larger than what can be touched, so that they lie upon each other
        gifts.present(art, 0, paper, bow)


def wedge(art, colour):
    """A sixth of the cake, its tip at 0, 0, upwards."""
    half = math.pi / 6
    x, y = RADIUS * math.sin(half), -RADIUS * math.cos(half)
    shape = f"M0 0L{-x:.1f} {y:.1f}A{RADIUS} {RADIUS} 0 0 1 {x:.1f} {y:.1f}Z"
    art.path(shape, art.rad(f"{mix(colour, '#ffffff', 0.7)} 0,{colour} .55,{mix(colour, '#4a0c38', 0.3)} 1", 0.5, 1, 1), **inked(3))
    with art.clip(f'<path d="{shape}"/>'):
        art.circle(0, 0, RADIUS - 8, stroke="#fffaf0", stroke_width="18")
        art.circle(0, 0, RADIUS - 18, stroke=mix(colour, "#4a0c38", 0.35), stroke_width="1.6")
        for step in range(7):  # icing that runs inwards
            turn = -half + 2 * half * (step + 0.5) / 7
            art.circle((RADIUS - 19) * math.sin(turn), -(RADIUS - 19) * math.cos(turn), 8.4, "#fffaf0")
    for step in range(5):
        turn = -half + 2 * half * (step + 0.5) / 5
        ball(art, (RADIUS - 11) * math.sin(turn), -(RADIUS - 11) * math.cos(turn), 4.6, GOLD, 1.4)
    art.path(shape, **inked(3))
    rose(art, 0, -42, 10, BLUSH)


def salver(art):
    art.circle(0, 10, RADIUS + 30, "#0c0628", opacity=".5", filter=art.blur(6))
    art.circle(0, 0, RADIUS + 26, art.lin(METAL), **inked(3))
    art.circle(0, 0, RADIUS + 20, art.lin("#c83464 0,#7a1848 .5,#4a0c38 1"), **inked(1.6))
    for step in range(36):
        turn = math.tau * step / 36
        art.glow((RADIUS + 11) * math.sin(turn), -(RADIUS + 11) * math.cos(turn), 10, "#ffd98a", 0.7)
        ball(art, (RADIUS + 11) * math.sin(turn), -(RADIUS + 11) * math.cos(turn), 3.8, "#fff0c0", 1)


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
    art.rr(-310, -176, 620, 332, 16, art.lin("#2c3684 0,#4a3a90 .5,#7a2c74 1"), stroke=art.lin(METAL), stroke_width="4")
    with art.clip('<rect x="-306" y="-172" width="612" height="324" rx="13"/>'):
        art.glow(-208, 0, 230, "#ffd8a0", 0.75)
        art.rays(-208, 0, 520, 28, "#ffe8c0", 0.2)
        for number in range(34):
            x, y = -300 + number * 97 % 600, -160 + number * 61 % 310
            art.ellipse(x, y, 7, 4, (PEACH, "#ffffff", BLUSH)[number % 3], opacity=".6", transform=f"rotate({number * 47 % 180} {x} {y})")
        art.ellipse(-208, 146, 130, 20, "#1c0c4a", opacity=".5")
        for x, y, size in (-292, -112, 0.9), (-116, -128, 0.8):
            scene.lantern(art, x, y, size)
    for x in -306, 306:
        for y in -172, 152:
            for u, v, r, colour in (-11, -6, 13, PEACH), (11, -6, 13, "#ffffff"), (0, 9, 14, BLUSH):
                rose(art, x + u, y + v, r, colour)


ANIMATIONS = [bride.BRIDE.living("Bride", FPS, idle=bride.WAVING, cheer=bride.REJOICING, sigh=figure.upright(figure.sadly(figure.SIGH))), cards.coin_shower()]


def pictures():
    yield whole("bonusBg", WORLD, terrace)
    yield from bride.BRIDE.pictures()
    yield whole("GameHeading", around(362, 42), heading)
    for number in range(4):
        yield whole(f"Present{number + 1}", around(66, 72), lambda art: wrapped(art, number))
    for number, colour in enumerate(ICINGS):
        yield whole(f"CakeSlice{number}", around(100, RADIUS + 4), lambda art: wedge(art, colour))
    yield whole("CakePlate", around(RADIUS + 40), salver)
    yield whole("CakePointer", around(24, 68), server)
    yield whole("GiftCake", around(50, 54), cake)
    yield whole("GiftTag", around(56, 42), tag)
    yield whole("StartShade", around(16), lambda art: art.rr(-16, -16, 32, 32, 0, "#000000", opacity=".4"))
    yield whole("CardBg", around(346, 218), card)
    yield cards.button("CardButton")
    yield cards.button("ShareButton", kind="blue")
    yield from cards.coins()


def cake(art):
    with art.at(0, 2, 0.84):
        gifts.cake(art, 0)
