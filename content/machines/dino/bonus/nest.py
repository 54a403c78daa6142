"""The nest of the valley, seen from above, and the crater around it."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import INK, mix
from machines.dino import hatchlings, scene
from machines.dino.rex import CHEER, IDLE, REX, SIGH
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.paint import inked, line
from machines.parts.scenes import plain
from machines.parts.stage import around, moved, picture

FPS = 30
WORLD = -620, -349, 620, 440  # the program lowers it by 45
EGG = around(68, 72)
CRATER_FRAMES = 210
STRAWS = "#fff0a8", "#f0c868", "#d89a3a", "#a8641c"


def crater(art):
    left, top, right, bottom = WORLD
    art.rr(left, top, right - left, 330, 0, art.lin("#0c6a6e 0,#2aa488 .16,#b8e07a .44,#f8f8b0 .6"))
    art.glow(0, -190, 330, "#fffbd0", 0.85, 150)
    scene.volcano(art, -372, -140, 0.82, plain)
    scene.volcano(art, 366, -146, 0.66, plain)
    for y, wide, tall, colours, seed in (-176, 70, 24, "#a8d87a 0,#5ca85c .2", 3), (-142, 96, 30, "#7cc844 0,#2a8438 .2", 6):
        scene.canopy(art, y, wide, tall, colours, seed)
        for x, size in ((-150, 0.7), (-14, 0.9), (196, 0.75)) if seed == 3 else ((-498, 1.3), (-88, 1), (112, 1.1), (520, 1.2)):
            palm(art, x, y - 20, 34 * size, mix("#4aa832", "#a8d87a", 0.45 * (seed == 3)))
    scene.grazer(art, -246, -146, 0.62, "#5aa8c8")
    shore = f"M{left} -96C-460 -122 -260 -104 0 -112S430 -124 {right} -100V{bottom}H{left}Z"
    art.path(shore, art.lin("#e8b464 0,#b8702c .35,#6a3416 1"), **inked(2))
    chance = random.Random(11)
    for _ in range(150):
        x, y = chance.uniform(left, right), chance.uniform(-80, bottom)
        art.ellipse(x, y, chance.uniform(2, 7), chance.uniform(1.5, 4), "#5a2a10", opacity=".35")
    for x, y, turn, size in (-480, 60, 20, 1), (486, 130, -30, 0.9), (-476, 262, -12, 0.8):
        with art.at(x, y, size, turn):
            footprint(art)
    for side in -1, 1:
        for number, turn in enumerate((-64, -34, -6, 24, 50)):
            scene.frond(art, side * 520, 10 + 80 * (number % 2), 150 - number % 2 * 24, side * turn - side * 20, ("#4ab034", "#86d83c")[number % 2], side > 0)
            scene.frond(art, side * 560, 420, 210 - number % 2 * 40, side * turn, ("#3a9a34", "#74cc38")[number % 2], side < 0)


def palm(art, x, y, size, colour):
    """Its crown, over the tops of the others."""
    line(art, f"M{x} {y + 30}Q{x + 3} {y + 10} {x} {y}", "#5c3418", 4)
    for turn in -112, -66, -24, 14:
        scene.frond(art, x, y, size, turn, colour)


def footprint(art):
    for x, turn in (-16, -24), (0, 0), (16, 24):
        art.ellipse(x, -16 - 8 * (not x), 7, 17, "#5a2a10", opacity=".4", transform=f"rotate({turn} {x} -10)")
    art.ellipse(0, 12, 18, 15, "#5a2a10", opacity=".4")


def woven(angle, far):
    """A place in the nest, so far from its middle, and the way that its straw runs there."""
    cos, sin = math.cos(angle), math.sin(angle)
    reach = far / (abs(cos) ** 3.2 + abs(sin) ** 3.2) ** (1 / 3.2)
    return 392 * reach * cos, 10 + 204 * reach * sin, math.degrees(math.atan2(204 * cos, -392 * sin))


def straws(art, chance, count, inner, outer, colours=STRAWS):
    for _ in range(count):
        x, y, turn = woven(chance.uniform(0, math.tau), chance.uniform(inner, outer))
        with art.at(x, y, 1, turn + chance.uniform(-22, 22)):
            half, bend = chance.uniform(12, 26), chance.uniform(-5, 5)
            line(art, f"M{-half:.0f} 0Q0 {bend:.0f} {half:.0f} 0", chance.choice(colours), chance.uniform(2.4, 4.4))


def twigs(art, chance, count, far, colours):
    """They make the rim, and none ends where its neighbour does."""
    for number in range(count):
        x, y, turn = woven(math.tau * (number + chance.uniform(-0.3, 0.3)) / count, far + chance.uniform(-0.016, 0.016))
        with art.at(x, y, 1, turn + chance.uniform(-13, 13)):
            half, bend = chance.uniform(30, 48), chance.uniform(-9, 3)
            way, colour = f"M{-half:.0f} 4Q0 {bend:.0f} {half:.0f} 3", chance.choice(colours)
            for tone, width, up in (INK, 12.4, 0), (mix(colour, "#6a2c0c", 0.35), 8.4, 0), (colour, 4.6, -1.6):
                line(art, way, tone, width, transform=f"translate(0 {up})")


def down(art, x, y, turn, size=1):
    """A feather of those who sat here."""
    with art.at(x, y, size, turn):
        art.path("M0 20C-12 10 -12 -10 2 -22C12 -10 12 8 0 20Z", art.lin("#ffffff 0,#ffe8c8 1"), **inked(1.6))
        line(art, "M0 26Q1 4 2 -14M0 8L-6 2M1 2L7 -4", "#c88a5a", 1.6)


def nest(art):
    """With a slab of pale stone for the heading."""
    chance = random.Random(2)
    art.rr(-388, -190, 776, 416, 190, INK, opacity=".5", filter=art.blur(6), transform="translate(0 8)")
    twigs(art, chance, 56, 0.985, ("#b8742c", "#c88a3c", "#d89a3a"))
    art.rr(-380, -182, 760, 384, 176, "#8a4c18")
    twigs(art, chance, 52, 0.925, ("#d89a3a", "#e8b458", "#f0c868"))
    art.rr(-346, -152, 692, 326, 156, art.rad("#f8d078 0,#dc9c44 .5,#a8641c .85,#7a4014 1", 0.5, 0.6, 0.62))
    hollow = '<rect x="-346" y="-152" width="692" height="326" rx="156"/>'
    with art.clip(hollow):
        straws(art, chance, 260, 0.1, 0.86, ("#8a4c18", "#a8641c", "#b8742c"))
        straws(art, chance, 230, 0.05, 0.82)
        art.path("M-360 40V-170H360V40C352 -60 300 -118 180 -122H-180C-300 -118 -352 -60 -360 40Z", "#4a1c08", opacity=".42", filter=art.blur(9))  # of the rim
        art.glow(-40, 40, 250, "#fff4b0", 0.4, 110)
    twigs(art, chance, 48, 0.865, ("#e8b458", "#f8d880", "#fff0a8"))
    for x, y, turn in (-354, -70, -70), (358, -30, 66), (-344, 92, -110), (346, 112, 118), (-120, -182, 20), (256, -168, 64):
        art.leaf(x, y, 44, turn, "#7ccc34")
    for x, y, turn, size in (-242, -60, 50, 0.8), (136, 66, -40, 0.9), (-12, -66, 100, 0.7), (268, -30, 20, 0.7), (-34, 172, 74, 0.7):
        down(art, x, y, turn, size)
    slab = "M-300 194L-282 188L-120 191L40 187L190 190L284 187L302 196L306 218L294 238L150 241L-40 238L-200 242L-290 238L-306 220Z"
    art.path(slab, INK, opacity=".5", filter=art.blur(4), transform="translate(0 4)")
    art.path(slab, art.lin("#fffbe4 0,#f4dca8 .5,#c89a5a 1"), **inked(2.6))


def bedded(draw):
    """An egg that has sunk into the straw."""

    def drawn(art):
        draw(art)
        art.path("M-37 24C-28 39 28 39 37 24C46 31 43 42 27 46Q0 51 -27 46C-43 42 -46 31 -37 24Z", art.lin("#f8d880 0,#dc9c44 .5,#a8641c 1"), **inked(2))
        line(art, "M-39 32Q-26 43 -4 43M-28 45Q0 49 22 44M6 44Q28 43 39 31M-36 28Q-30 36 -20 39", "#8a4c18", 1.8)
        for colour, width in (INK, 5), ("#f8d880", 2.4):
            line(art, "M-41 36L-52 31M40 38L53 35M-35 43L-46 46M33 43L45 47", colour, width)
        line(art, "M-22 41Q0 45 18 40", "#f8d880", 2.4)

    return drawn


def card(art):
    """A slab of lava rock with a window on the valley's evening."""
    slab = "M-330 -176L-306 -194L-120 -199L60 -194L220 -200L312 -192L334 -170L330 20L336 150L316 172L120 177L-80 171L-240 178L-318 170L-334 148L-329 -20Z"
    art.path(slab, INK, opacity=".55", filter=art.blur(8), transform="translate(0 9)")
    art.path(slab, art.lin("#e8a070 0,#a8542c .35,#5c2414 1"), **inked(3))
    window = "M-312 -160L-296 -176L0 -180L298 -176L314 -158L311 0L316 136L300 152L0 156L-302 152L-314 134L-309 0Z"
    art.path(window, art.lin("#0c4a3a 0,#1c7440 .55,#3a3a14 1"), **inked(2.4))
    with art.clip(f'<path d="{window}"/>'):
        art.glow(60, -20, 330, "#c8f05a", 0.45, 200)
        art.rays(80, -20, 420, 20, "#f0ffb0", 0.14)
        scene.canopy(art, 108, 80, 26, "#2a8438 0,#0c4a2a .2", 4)
        art.path("M-340 150Q0 118 340 150V200H-340Z", art.lin("#c88a44 0,#6a3416 1"), **inked(1.6))
    for side in -1, 1:
        for turn, length in (-30, 70), (8, 84), (44, 74):
            scene.frond(art, side * 322, -162, length, side * (turn - 60), "#74cc38" if turn == 8 else "#4aa832", side > 0)
            scene.frond(art, side * 326, 172, length, side * (turn - 20), "#74cc38" if turn == 8 else "#4aa832", side > 0)


def trio(art):
    for x, y, kind in (-46, -12, 1), (46, -12, 3), (0, 14, 0):
        with art.at(x, y, 0.92, x * 0.14):
            hatchlings.hatched(art, kind, glad=True)


def glowing(art, kind):
    hatchlings.hatchling(art, kind, glad=True)
    for x, y, r in (-40, -30, 9), (42, -40, 11), (30, 6, 7):
        art.twinkle(x, y, r)


def puff(art):
    art.glow(0, 0, 34, "#fff4dc", 0.9)


def wing(art):
    """The right one."""
    art.path("M0 -4Q20 -18 48 -10Q40 0 28 0Q22 8 12 4Q8 10 0 8Z", art.lin("#c88af8 0,#7a3ac0 1"), **inked(1.6))


def flyer(art):
    art.path("M-22 2Q-6 -8 10 -4L32 -2L12 4Q0 12 -22 2Z", art.lin("#d8a0ff 0,#7a3ac0 1"), **inked(1.6))
    art.path("M10 -4L-6 -16L2 -3Z", "#ff9a3a", **inked(1.3))
    art.circle(11, -1, 1.6, INK)


def living_crater():
    """Smoke and sparks from the mountains, and somebody who flies over."""
    layers, chance = [], random.Random(3)
    for x, y in (-372, -322), (366, -292):
        for number in range(5):
            start, life = number * 42, 90
            frames = []
            for age in range(life):
                way, frame = age / life, (start + age) % CRATER_FRAMES
                frames.append((frame, moved(x + 70 * way * way, y - 66 * way, 0.35 + 1.3 * way), round(0.8 * math.sin(math.pi * way), 2)))
            layers.append(Layer("SmokePuff", sorted(frames)))
        for number in range(8):
            start, drift, rise = chance.randrange(CRATER_FRAMES - 40), chance.uniform(-46, 46), chance.uniform(34, 70)
            layers.append(Layer("LavaSpark", [(start + age, moved(x + drift * age / 36, y + 6 - rise * 4 * (age / 36) * (1 - age / 36), 1 - age / 60), None) for age in range(36)]))
    body, wings = [], ([], [])
    for frame in range(CRATER_FRAMES + 1):
        way = frame / CRATER_FRAMES
        x, y, beat = -680 + 1360 * way, -214 + 18 * math.sin(math.tau * 2 * way), 0.7 + 0.5 * math.sin(math.tau * frame / 30)
        body.append((frame, moved(x, y), None))
        for side, track in zip((-1, 1), wings):
            track.append((frame, (side * 0.8, 0, 0, beat, x - 4, y), None))
    layers += [Layer("FlyerWing", wings[0]), Layer("FlyerBody", body), Layer("FlyerWing", wings[1])]
    return Animation("Crater", FPS, CRATER_FRAMES + 1, layers)


ANIMATIONS = [REX.living("Rex", FPS, idle=IDLE, cheer=CHEER, sigh=SIGH), living_crater(), cards.coin_shower()]


def pictures():
    yield whole("bonusBg", WORLD, crater)
    yield picture("GameBg", (-408.5, -300, 408.5, 300), nest)
    yield from REX.pictures()
    yield picture("SmokePuff", around(36), puff, density=0.3)
    yield picture("LavaSpark", around(7), lambda art: art.circle(0, 0, 4.4, art.rad("#fffbc0 0,#ff9a1a .6,#d82a0c 1"), **inked(1)))
    yield picture("FlyerWing", around(52, 22), wing)
    yield picture("FlyerBody", around(36, 20), flyer)
    yield picture("GameEgg", EGG, bedded(hatchlings.egg))
    yield picture("GameEggCracked", EGG, bedded(hatchlings.cracked))
    yield picture("GameEggGlow", EGG, bedded(hatchlings.glowing))
    for kind in range(len(hatchlings.KINDS)):
        yield picture(f"GameDino{kind}", EGG, lambda art: hatchlings.hatchling(art, kind))
        yield picture(f"GameDinoGlow{kind}", EGG, lambda art: glowing(art, kind))
    yield whole("DialogBg", around(372, 232), card)
    yield whole("StartIcon", around(104, 78), trio)
    yield cards.close_button()
    yield cards.button("EndButton")
    yield cards.button("ShareButton", kind="blue")
    yield from cards.coins()
