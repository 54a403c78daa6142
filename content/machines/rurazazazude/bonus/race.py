"""The pool from above, with five lanes of 638 by 77."""

import math

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK, mix
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import Act
from machines.parts.stage import around, picture
from machines.rurazazazude import deck, duck
from machines.rurazazazude.bonus import ducks
from machines.rurazazazude.deck import RED, YELLOW

FPS = 30
WORLD = -660, -420, 660, 420
LENGTH, LANE = 638, 77


def planks(art):
    """The deck around the pool, with what lies on it."""
    left, top, right, bottom = WORLD
    art.rr(left, top, right - left, bottom - top, 0, "#d8964a")
    for row in range(35):
        y = top + 24 * row
        art.rr(left, y, right - left, 22, 0, art.lin("#f8cc8a 0,#dc9a4c 1"))
        for x in range(left + row % 3 * 90, right, 270):
            line(art, f"M{x} {y}V{y + 22}", "#8a4a1c", 2)
    for side in -1, 1:
        for y, colour in (-250, RED), (10, YELLOW), (270, "#4ac06a"):
            umbrella(art, side * 520, y, 88, colour)
        for y, towel in (-124, "#4ac0ff"), (140, "#ff8ab8"):
            with art.at(side * 500, y, 1, side * 14):
                art.rr(-46, -64, 92, 128, 10, art.lin("#ffffff 0,#d0e0f0 1"), **inked(2.4))
                art.rr(-38, -56, 76, 112, 6, art.lin(f"{mix(towel, '#ffffff', 0.4)} 0,{towel} 1"), **inked(1.6))
                for v in -36, -12, 12, 36:
                    line(art, f"M-36 {v}H36", "#ffffff", 5)
    litter(art)
    art.rr(left, top, right - left, bottom - top, 0, art.rad("#1c0c2c/0 0,#1c0c2c/0 .6,#1c0c2c/.5 1", 0.5, 0.5, 0.74))


def litter(art):
    """What bathers have left along the pool: a high screen shows it."""
    for x, y, turn in (-330, 286, 12), (-96, 292, -20), (330, -300, 40), (-40, -302, 0):
        art.circle(x + 5, y + 8, 30, INK, opacity=".25")
        with art.at(x, y, 0.6, turn):
            deck.ring(art, 0)
    for x, y, r, colour in (-214, 288, 31, "#ff5a8a"), (196, -300, 24, "#2a8af0"):
        umbrella(art, x, y, r, colour)
    for x, y, turn in (20, 280, 16), (-210, -300, -70):
        for side, slant in (-13, -6), (13, 8):
            with art.at(x + side, y, 1, turn + slant):
                art.path("M0 -24Q12 -22 10 -4Q7 8 8 16Q6 26 0 26T-8 16Q-7 8 -10 -4Q-12 -22 0 -24Z", shaded(art, "#ffb82a"), **inked(2))
                art.path("M-8 2Q-6 -10 0 -14Q6 -10 8 2", stroke=RED, stroke_width="4", stroke_linecap="round")
    with art.at(266, 284, 1, 90):
        art.rr(-34, -92, 68, 184, 26, art.lin("#ffffff 0,#d0e0f0 1"), **inked(2.4))
        for y in range(-78, 60, 34):
            art.rr(-26, y, 52, 26, 10, art.lin("#ffe27a 0,#ffb82a 1"), **inked(1.4))
    for x, y, number in (84, 300, 2), (132, 276, 4), (-330, -290, 5):
        with art.at(x, y, 0.8):
            duck.bird(number).draw(art)


def umbrella(art, x, y, r, colour):
    """From above."""
    art.circle(x + 12, y + 16, r, INK, opacity=".3")
    for step in range(10):
        a, b = math.tau * step / 10, math.tau * (step + 1) / 10
        art.path(f"M{x} {y}L{x + r * math.cos(a):.1f} {y + r * math.sin(a):.1f}Q{x + r * 1.02 * math.cos((a + b) / 2):.1f} {y + r * 1.02 * math.sin((a + b) / 2):.1f} {x + r * math.cos(b):.1f} {y + r * math.sin(b):.1f}Z", shaded(art, colour if step % 2 else "#ffffff"), **inked(1.8))
    ball(art, x, y, 7, YELLOW, 1.8)


def pool(art):
    w, h = LENGTH, 5 * LANE
    art.shadow(-w / 2 - 34, -h / 2 - 76, w + 68, h + 106, 30, 8, 10, 0.5)
    art.rr(-w / 2 - 34, -h / 2 - 76, w + 68, h + 106, 30, art.lin("#ffffff 0,#c8dcf0 1"), **inked(3))
    for x in range(-344, 345, 22):
        for y in (h / 2 + 12,):
            art.rr(x - 8, y - 6, 16, 12, 2, "#2a6ae0")
    art.rr(-w / 2 - 10, -h / 2 - 66, w + 20, 58, 16, art.lin("#3c7ae8 0,#143a8c 1"), stroke=art.lin(GOLD), stroke_width="4")
    art.rr(-w / 2 - 5, -h / 2 - 3, w + 10, h + 6, 8, INK)
    art.rr(-w / 2, -h / 2, w, h, 5, art.lin("#6ae0ff 0,#2ab0f0 .5,#1480d8 1"))
    with art.clip(f'<rect x="{-w / 2}" y="{-h / 2}" width="{w}" height="{h}" rx="5"/>'):
        for row in range(20):
            y = -h / 2 + 12 + 19.4 * row
            for step in range(-7, 8):
                x = 96 * step + row % 2 * 48
                line(art, f"M{x - 26} {y}Q{x - 13} {y - 6} {x} {y}T{x + 26} {y}", "#ffffff", 2.2, opacity=".35")
        for row in range(10):
            for column in range(2):
                art.rr(w / 2 - 34 + 17 * column, -h / 2 + 38.5 * row + (0 if column else 19.25), 17, 19.25, 0, "#ffffff")
                art.rr(w / 2 - 34 + 17 * column, -h / 2 + 38.5 * row + (19.25 if column else 0), 17, 19.25, 0, "#1c2448")
    for lane in range(1, 5):
        y = -h / 2 + LANE * lane
        line(art, f"M{-w / 2} {y}H{w / 2}", INK, 3)
        for step in range(27):
            ball(art, -w / 2 + 12 + 23.6 * step, y, 5, (RED, "#ffffff", YELLOW)[(step // 2 + lane) % 3], 1.3)
    for lane in range(5):
        with art.at(-w / 2 - 19, -h / 2 + LANE * (lane + 0.5)):
            art.circle(0, 0, 14, shaded(art, duck.COLOURS[lane]), **inked(2))
            art.arc(0, 0, str(lane + 1), 20, 0, "title", layers=((INK, INK, 5, 0), ("#ffffff", "none", 0, 0)))


def wave(art):
    art.path("M20 0Q-10 -14 -44 -9Q-20 -5 -14 0Q-20 5 -44 9Q-10 14 20 0Z", "#ffffff", opacity=".75")
    art.path("M-40 -2Q-58 -10 -76 -7Q-62 0 -76 7Q-58 10 -40 2Z", "#ffffff", opacity=".5")


def ripple(art):
    art.ellipse(0, 0, 44, 12, stroke="#ffffff", stroke_width="3", opacity=".7")
    art.ellipse(0, 0, 30, 7, stroke="#ffffff", stroke_width="2", opacity=".4")


def wake():
    """What a swimming duck leaves behind."""
    frames = []
    for frame in range(16):
        beat = 1 + 0.16 * math.sin(math.tau * frame / 15)
        frames.append((frame, (beat, 0, 0, 1.1 - 0.2 * beat + 0.1, -8, 6), 0.9))
    return Animation("Wake", FPS, 16, [Layer("Wave", frames)])


def card(art):
    art.panel(-326, -192, 652, 364, 26, 8, "#4aa0ff 0,#143a8c .55,#081c4c 1", quilt=False)
    with art.clip('<rect x="-316" y="-182" width="632" height="344" rx="20"/>'):
        art.rays(-190, 30, 460, 30, "#a8e8ff", 0.3)
        for row, colour in enumerate(("#1c78d8", "#2ab0f0", "#8ae8ff")):
            y = 88 + 24 * row
            waves = f"M-330 {y}" + "".join(f"q17 {-11 if (step + row) % 2 else 11} 34 0" for step in range(20)) + "V200H-330Z"
            art.path(waves, colour, opacity=".8")
    for side in -1, 1:
        for y in -184, 164:
            with art.at(side * 318, y, 0.42):
                deck.ring(art, 0)


def animations():
    for number in range(1, 6):
        yield ducks.racer(number).living(f"Duck{number}", FPS, idle=Act(30, ducks.SWIM), cheer=Act(30, ducks.BOUNCE))
        mine = ducks.racer(number, is_picked=True)
        yield mine.living(f"DuckHat{number}", FPS, idle=Act(30, ducks.SWIM | ducks.SHINE), cheer=Act(30, ducks.BOUNCE | ducks.SHINE | ducks.HOP))
    yield ducks.CAPTAIN.living("Captain", FPS, cheer=ducks.CALL, sigh=ducks.CONSOLE)
    yield wake()
    yield cards.coin_shower()


ANIMATIONS = list(animations())


def pictures():
    yield whole("bonusBg", WORLD, planks)
    yield picture("GameBg", (-366, -284, 366, 240), pool)
    for number in range(1, 6):
        yield from ducks.racer(number, is_picked=True).pictures()
    yield from ducks.CAPTAIN.pictures()
    yield picture("Wave", (-80, -18, 26, 18), wave)
    yield whole("Ripple", around(48, 16), ripple)
    yield whole("CardBg", around(352, 218), card)
    yield cards.button("CardButton")
    yield cards.button("ShareButton", kind="blue")
    yield from cards.coins()
