"""The club at midnight, and in its last hour for the free spins."""

import math
import random

from kit.palette import INK, mix
from machines.parts import drift
from machines.parts.paint import inked, line
from machines.parts.scenes import BOTTOM, LEFT, RIGHT, TOP, plain, sky, standing, vignette
from machines.soundgirls import dj, gear
from machines.soundgirls.dj import CYAN, MAGENTA, VIOLET
from machines.soundgirls.gear import NIGHT, STEEL

FLOOR = 112
WIDE = RIGHT - LEFT
LIGHTS = drift.Lights("#ffffff", 90, 2, drift.both((428, -214)))
DRIFT = drift.rising(drift.note, "#ff7af4", "#6afffd", half=15, sway=26)


def midnight(art):
    club(art, plain, (MAGENTA, CYAN, VIOLET), "#3a0c6c 0,#6a1498 .3,#3a0c74 .62")
    vignette(art, "#0a0224")


def last_hour(art):
    club(art, lambda colour: mix(colour, "#ff8a1c", 0.22), ("#ffc83a", "#ff5a3a", "#ff3a9a"), "#5c0c3c 0,#b0283c .3,#7a1450 .62")
    confetti(art)
    vignette(art, "#24020c")


def club(art, lit, lights, wall):
    sky(art, wall)
    screen(art, lights, lit)
    for x, lean, colour in (-480, 210, 0), (-360, -60, 1), (-210, 130, 2), (210, -130, 2), (360, 60, 1), (480, -210, 0):
        beam(art, x, -318, lean, lights[colour])
    crowd(art, lights, lit)
    floor(art, lights, lit)
    truss(art, lit)
    for x in -480, -360, -210, 210, 360, 480:
        lamp(art, x, lights[(abs(x) // 120) % 3])
    for x, y, r in (-428, -214, 40), (428, -214, 40):
        line(art, f"M{x} -330V{y - r}", lit("#c8b8ff"), 3)
        art.glow(x, y, r * 2.4, "#ffffff", 0.4)
        with art.at(x, y):
            gear.mirror_ball(art, r)
        art.twinkle(x - 14, y - 16, 16)
    for side in -1, 1:
        gear.speaker(art, side * 560, 214, 96, 168, lit)
        gear.speaker(art, side * 566, 48, 82, 130, lit)


def screen(art, lights, lit):
    """A wall of light: columns of an equaliser."""
    chance = random.Random(12)
    for column in range(42):
        x = LEFT + 8 + column * 28.4
        high = 4 + round(7 * abs(math.sin(column * 0.55)) + 4 * chance.random())
        for row in range(16):
            colour = lights[min(row // 5, 2)]
            art.rr(x, 82 - row * 22, 22, 16, 3, colour if row < high else lit("#2a0c54"), opacity=".8" if row < high else ".4")


def beam(art, x, y, lean, colour):
    path = f"M{x - 7} {y}L{x + lean - 66} {FLOOR + 130}H{x + lean + 66}L{x + 7} {y}Z"
    art.path(path, art.lin(f"{colour}/.75 0,{colour}/.28 .5,{colour}/0 1"))
    art.path(f"M{x - 3} {y}L{x + lean * 0.8 - 20:g} {FLOOR}H{x + lean * 0.8 + 20:g}L{x + 3} {y}Z", art.lin("#fff/.6 0,#fff/.1 .5,#fff/0 1"))


def truss(art, lit):
    for y in -352, -322:
        art.rr(LEFT - 9, y, WIDE + 18, 7, 3, art.lin(STEEL), **inked(1.4))
    zigzag = f"M{LEFT} -346" + "".join(f"l20 {25 if step % 2 == 0 else -25}" for step in range(61))
    line(art, zigzag, INK, 6)
    line(art, zigzag, lit("#a8a8e0"), 3)


def lamp(art, x, colour):
    art.glow(x, -306, 46, colour, 0.9)
    art.path(f"M{x - 14} -326H{x + 14}L{x + 18} -300H{x - 18}Z", art.lin("#6a58b8 0,#1c1240 1"), **inked(2))
    art.ellipse(x, -300, 17, 6, art.lin(f"#ffffff 0,{colour} 1"), **inked(1.6))


def crowd(art, lights, lit):
    """Who dances at the back, with arms in the air."""
    chance = random.Random(5)
    for row, (base, colour, size) in enumerate(((98, "#5c1c94", 0.85), (124, "#34105c", 1))):
        for number in range(34):
            x = LEFT + number * 37 + chance.uniform(-8, 8) + row * 18
            y = base + chance.uniform(-10, 10)
            with art.at(x, y, size * chance.uniform(0.9, 1.1)):
                shade = lit(colour)
                for side in -1, 1:
                    if chance.random() < 0.7:
                        reach = chance.uniform(6, 16)
                        line(art, f"M{side * 11} -2L{side * (13 + reach * 0.6):.0f} -24L{side * reach:.0f} -54", shade, 7.5)
                art.path("M-16 40V6Q-15 -10 0 -10T16 6V40Z", shade)
                art.circle(0, -22, 11.5, shade)
                art.path("M-10 -28Q0 -38 10 -28", stroke=lights[number % 3], stroke_width="2.4", stroke_linecap="round", opacity=".85")


def floor(art, lights, lit):
    """Tiles of light that run to a point behind the reels."""
    art.rr(LEFT - 9, FLOOR + 14, WIDE + 18, BOTTOM - FLOOR, 0, lit(NIGHT))
    rows = [FLOOR + 14, FLOOR + 32, FLOOR + 58, FLOOR + 96, BOTTOM + 12]
    spread = lambda x, y: x * (0.55 + 0.9 * (y - FLOOR) / (BOTTOM - FLOOR))
    for row, (top, foot) in enumerate(zip(rows, rows[1:])):
        for column in range(-11, 11):
            left, right = column * 96 + 3, column * 96 + 93
            corners = f"M{spread(left, top):.0f} {top + 2}H{spread(right, top):.0f}L{spread(right, foot):.0f} {foot - 2}H{spread(left, foot):.0f}Z"
            colour = lights[(column * 2 + row * 4 + column // 3) % 3]
            is_on = (column * 7 + row * 5) % 4 != 0
            art.path(corners, art.lin(f"{mix(colour, '#ffffff', 0.35)} 0,{colour} .5,{mix(colour, NIGHT, 0.5)} 1"), opacity=".85" if is_on else ".3")
    line(art, f"M{LEFT} {FLOOR + 14}H{RIGHT}", "#ffffff", 3, opacity=".8")


def the_dj(art):
    standing(art, 404, 164, 0.6, dj.DJ, dj.CHEER, 14)


def the_decks(art):
    """On a stand of light."""
    with art.at(-420, 164, 0.68):
        art.ellipse(0, 2, 72, 10, INK, opacity=".5")
        art.path("M-62 -64H62L54 2H-54Z", art.lin("#5a3cc0 0,#24125c 1"), **inked(2.4))
        for number in range(9):
            high = 8 + 30 * abs(math.sin(number * 0.9 + 0.6))
            art.rr(-46 + number * 10.4, -8 - high, 8, high, 2, (MAGENTA, CYAN)[number % 2])
        art.path("M-70 -76H70L64 -60H-64Z", art.lin("#a890ff 0,#4a30a8 1"), **inked(2.2))
        for side, label in (-1, MAGENTA), (1, CYAN):
            art.ellipse(side * 33, -76, 28, 8.5, "#150c30", **inked(2))
            art.ellipse(side * 33, -77, 10, 3, label)
        with art.at(0, -98, 0.42):
            gear.cans(art, 0)


BESIDE = the_decks, the_dj


def confetti(art):
    chance = random.Random(21)
    for number in range(190):
        x, y = chance.uniform(LEFT, RIGHT), chance.uniform(TOP + 60, BOTTOM)
        colour = ("#ffe27a", "#ff8ac8", "#8af4ff", "#ffffff")[number % 4]
        art.rr(x, y, 8, 4.4, 1, colour, opacity=".9", transform=f"rotate({chance.randrange(180)} {x:.0f} {y:.0f})")
