"""The opening of a box: the place where it lands, its light, and the cards that come out of it face down."""

import math
import random

from builder.atlas import Animation, Layer
from builder.sheet import Picture
from gui.motion import animation, at, phase, swell
from kit import Art
from kit.languages import translated
from kit.palette import GOLD, GOLD_SOFT, INK, KINDS, mix

ATLAS = "gui"

OPENING = "dialogs.chestOpen."
WIDTH, HEIGHT = 1280, 800  # the program makes it cover any screen
SIDE = 160  # a card is as large as a sticker: 67 layout units

RARITIES = {"Common": ("blue", "#7fd0ff"), "Rare": ("purple", "#ff9af0"), "Epic": ("gold", "#ffb03a")}


def salon():
    art = Art(WIDTH, HEIGHT)
    art.rr(0, 0, WIDTH, HEIGHT, 0, art.rad("#d79af4 0,#9a3fd6 .3,#52209c .66,#24083c 1", 0.5, 0.5, 0.72))
    art.bokeh(0, 0, WIDTH, HEIGHT, 40)
    for side in -1, 1:
        with art.group(transform=f"translate(640 0) scale({side} 1)"):
            art.drape(520, -10, 150, 820, "#7a1460", 3 + side)
            art.tassel(556, 300, 110)
    art.ellipse(640, 690, 470, 76, art.rad("#ffd0f4/.6 0,#ffd0f4/0 1"))
    return art


def rays():
    """They turn in the middle of each of these places, and reach beyond its corners."""
    art = Art(1600, 1600)
    art.rays(800, 800, 800, 20, "#ffd0f4", 0.5, 4)
    return art


def city():
    """The skyline from the palace's terrace, where the hourly box waits."""
    art, chance = Art(WIDTH, HEIGHT), random.Random(5)
    art.rr(0, 0, WIDTH, HEIGHT, 0, art.lin("#12083e 0,#45187c .38,#c2407e .66,#ffab6a .86,#ffd08a 1"))
    for _ in range(90):
        art.circle(chance.uniform(0, WIDTH), chance.uniform(0, 330), chance.uniform(0.7, 2.2), "#fff4dc", opacity=f"{chance.uniform(0.3, 1):.2f}")
    art.glow(980, 150, 170, "#ffe9c8", 0.7)
    art.circle(980, 150, 56, art.rad("#fffdf0 0,#ffe9c0 .7,#f0c890 1", 0.4, 0.4, 0.7))
    for tone, top, bottom, wide in ("#7a2f86", 300, 430, 64), ("#4a1a68", 370, 520, 80), ("#28093f", 470, 620, 104):
        x = -20
        while x < WIDTH:
            width, roof = chance.uniform(0.6, 1.2) * wide, chance.uniform(top, bottom)
            art.rr(x, roof, width, HEIGHT, 3, art.lin(f"{mix(tone, '#ff9ac8', 0.18)} 0,{tone} .4"))
            if chance.random() < 0.3:
                art.path(f"M{x + width * 0.2:.0f} {roof + 2:.0f}Q{x + width / 2:.0f} {roof - 60:.0f} {x + width * 0.8:.0f} {roof + 2:.0f}Z", tone)
            for row in range(int((HEIGHT - roof) / 26)):
                for column in range(int(width / 18)):
                    if chance.random() < 0.4:
                        art.rr(x + 8 + column * 18, roof + 14 + row * 26, 7, 11, 1.5, "#ffd98a", opacity=f"{chance.uniform(0.25, 0.95):.2f}")
            x += width + chance.uniform(-8, 6)
    art.rr(0, 610, WIDTH, 190, 0, art.lin("#5d1148 0,#2a0a2c 1"))
    art.rr(0, 606, WIDTH, 10, 0, art.lin(GOLD), stroke=INK, stroke_width="2")
    art.glow(640, 420, 430, "#ff9ad0", 0.6, 330)
    art.ellipse(640, 700, 420, 60, art.rad("#ffd0e4/.55 0,#ffd0e4/0 1"))
    return art


def stage():
    """Curtains and lamps for the daily box."""
    art = Art(WIDTH, HEIGHT)
    art.rr(0, 0, WIDTH, HEIGHT, 0, art.rad("#ffd08a 0,#f0603a .3,#a3164f .62,#3a0628 1", 0.5, 0.5, 0.72))
    art.rays(640, 400, 960, 22, "#ffe9a8", 0.45, 3)
    for side in -1, 1:
        with art.group(transform=f"translate(640 0) scale({side} 1)"):
            art.drape(430, -10, 230, 700, "#a3164f", 6 + side, 30)
    art.rr(-10, 690, WIDTH + 20, 120, 0, art.lin("#7a3a12 0,#3a1408 1"))
    art.rr(-10, 684, WIDTH + 20, 14, 0, art.lin(GOLD), stroke=INK, stroke_width="2")
    for i in range(20):
        art.glow(32 + 64 * i, 716, 30, "#ffd76a", 0.9)
        art.circle(32 + 64 * i, 716, 10, art.rad("#fff 0,#fff3c4 .6,#f7b53a 1"), stroke="#8f4a12", stroke_width="1.5")
    art.drape(-10, -20, WIDTH + 20, 130, "#c2184f", 9, 0, 22)
    art.rr(-10, 104, WIDTH + 20, 9, 0, art.lin(GOLD_SOFT), stroke=INK, stroke_width="1.5")
    return art


def title(name, kind):
    def ribbon(words):
        art = Art(620, 112)
        art.ribbon(310, 44, 480, 76, words, kind, 46)
        return Picture(OPENING + name, art, trim=False)

    return ribbon


def ribbon():
    """The program writes the name of a box on it."""
    art = Art(620, 112)
    art.ribbon(310, 44, 480, 76, "", "ruby")
    return art


def card(kind, light):
    """The back of a card, whose rarity its colour tells."""
    high, upper, lower, lip, ink = KINDS[kind]
    art = Art(SIDE, SIDE)
    art.shadow(8, 4, 144, 146, 30, 4, 3, 0.55)
    art.rim(8, 4, 144, 146, 30, 8)
    art.rr(17, 13, 126, 128, 21, art.lin(f"{upper} 0,{lower} .6,{lip} 1"))
    art.rr(17, 13, 126, 128, 21, art.quilt(32, 0.3))
    art.glow(80, 77, 64, light, 0.8)
    art.inner_shadow(17, 13, 126, 128, 21, 7, 0.5)
    art.text(80, 76, "?", 88, "title", f"#fff 0,{high} 1", ink, outline=7)
    return art


def burst(radius, colour, core, rays=16):
    art = Art(2 * radius, 2 * radius)
    art.glow(radius, radius, radius * 0.8, colour, 0.8)
    art.rays(radius, radius, radius, rays, core, 0.9)
    art.glow(radius, radius, radius * 0.42, "#fffbe0", 0.8)
    return art


def beam():
    """Light that stands up from an open box; its foot is the middle of the lower edge."""
    art = Art(480, 400)
    fading = f'<rect width="480" height="400" fill="{art.lin("#fff 0,#fff .74,#fff/0 .98")}"/>'
    foot = art.define(f'<mask id="@" maskUnits="userSpaceOnUse" x="0" y="0" width="480" height="400">{fading}</mask>')
    with art.group(mask=f"url(#{foot})"):
        art.glow(240, 398, 232, "#ffb03a", 0.9, 380)
        with art.group(transform="translate(240 398) scale(1 1.65)"):
            art.rays(0, 0, 238, 30, "#fff0b0", 0.9)
        art.glow(240, 388, 130, "#fffbe0", 0.9, 150)
    return art


def counter(bright):
    art = Art(72, 72)
    if bright:
        art.glow(36, 34, 36, "#fff3a0", 1)
    art.round(36, 34, 27, "gold" if bright else "ruby")
    return art


def spark(draw, size=100):
    art = Art(size, size)
    draw(art, size / 2)
    return art


def lights():
    shadow, meter = Art(230, 50), Art(72, 54)
    shadow.ellipse(115, 25, 112, 23, shadow.rad(f"{INK}/.85 0,{INK}/.5 .5,{INK}/0 1"))
    meter.well(1, 1, 70, 52, 15)
    sphere = spark(lambda art, c: (art.glow(c, c, c, "#ffb03a", 1), art.glow(c, c, c * 0.5, "#fffbe0", 1)))
    star = spark(lambda art, c: art.twinkle(c, c, c, "#fff3a0"))
    loot = spark(lambda art, c: (art.glow(c, c, c, "#ff9af0", 0.9), art.twinkle(c, c, c * 0.8)))
    for name, art, origin in (
        ("shadow", shadow, (115, 25)),
        ("chestOpenGlow", beam(), (240, 400)),
        ("LootStarburst", burst(200, "#ff5f9e", "#ffc26a"), (200, 200)),
        ("particleSphere", sphere, (50, 50)),
        ("particleStar", star, (50, 50)),
        ("ParticleRareEpicLoot", loot, (50, 50)),
    ):
        yield Picture(OPENING + name, art, origin, trim=False, density=1)
    yield Picture(OPENING + "lootAmountMeterBackground", meter, trim=False)
    yield Picture(OPENING + "ChestItemCounterBkg", counter(False), (36, 36), trim=False)
    yield Picture(OPENING + "ChestItemCounterBkgBright", counter(True), (36, 36), trim=False)


def pictures():
    for name, art in ("fullscreenbg", salon()), ("cityscapebg", city()), ("vegasbg", stage()):
        yield Picture(OPENING + name, art, trim=False, density=1)
    yield Picture(OPENING + "Rays", rays(), (800, 800), trim=False, density=0.35)
    yield Picture(OPENING + "Ribbon", ribbon(), trim=False)
    yield from translated(title("HourlyCoinsBonus", "ruby"), "HOURLY BONUS", fr_FR="BONUS HORAIRE")
    yield from translated(title("DailyCoinsBonus", "purple"), "DAILY BONUS", fr_FR="BONUS DU JOUR")
    yield from lights()
    for rarity, (kind, light) in RARITIES.items():
        yield Picture(f"{OPENING}{rarity}Unknown", card(kind, light), (SIDE / 2, SIDE / 2), trim=False, width=67)
    yield Picture("common.Nothing", Art(2, 2), trim=False)  # stands in a layer that the program fills


def out_of_the_box(rarity, sparks):
    """A card flies up, turns over and over, and comes to rest with its middle at the origin."""
    length = 26

    def flight(n):
        t = n / (length - 1)
        rise = 1 - (1 - t) ** 3
        size, turn = 0.25 + 0.75 * rise, abs(math.cos(4 * math.pi * (1 - t) ** 2)) + 0.02
        lean = math.radians(-28 * (1 - rise))
        hop = -46 * swell(t)
        x, y = -86 * (1 - rise), 96 * (1 - rise) + hop
        return (size * turn * math.cos(lean), size * turn * math.sin(lean), -size * math.sin(lean), size * math.cos(lean), x, y)

    def trail(i):
        first, angle = 2 + 2 * i, 2.4 * i
        for n in range(first, min(length, first + 12)):
            life = (n - first) / 12
            start = flight(first)[4:]
            x, y = start[0] + 34 * life * math.cos(angle), start[1] + 34 * life * math.sin(angle) + 16 * life**2
            (a, b, c, d, *_), alpha = at(0, 0, 0.36 * swell(0.2 + 0.8 * life) + 0.02, 60 * life)
            yield n, (a, b, c, d, x, y), 1 - life

    layers = [Layer(OPENING + "particleStar", list(trail(i))) for i in range(sparks)]
    layers.append(Layer(f"{OPENING}{rarity}Unknown", [(n, flight(n), min(1, (n + 1) / 4)) for n in range(length)]))
    return Animation(f"{OPENING}loot.UnknownLootItem{rarity}", 30, length, layers, {"end": length - 1})


def dispensing():
    """Shown twice as large. Its placeholders are the middles of the box and of the words below it."""

    def drop(t):
        fall, bounce = phase(t, 0.04, 0.24), swell(phase(t, 0.24, 0.42))
        return at(0, -12 - 150 * (1 - fall) ** 2 - 16 * bounce, 0.5 * (1 + 0.5 * (1 - fall)), 6 * math.sin(9 * t) * bounce, fall)

    def light(t):
        return at(0, -12, 0.72 * phase(t, 0.2, 0.5) + 0.01, 40 * t, phase(t, 0.2, 0.4))

    def words(t):
        pop = phase(t, 0.4, 0.56)
        return at(0, 36, 1 + 0.6 * (1 - pop) + 0.1 * swell(phase(t, 0.56, 0.7)), 0, pop)

    def star(angle, delay):
        def pose(t):
            life = phase(t, delay, delay + 0.42)
            return at(math.cos(angle) * 84 * life, -12 + math.sin(angle) * 62 * life, 0.42 * swell(life) + 0.01, 90 * life, swell(life))

        return OPENING + "particleStar", pose

    stars = [star(2 * math.pi * i / 12, 0.22 + 0.05 * (i % 3)) for i in range(12)]
    made = animation("BoxDispensingAnim", 1.8, (OPENING + "LootStarburst", light), *stars, ("common.Nothing", drop), ("common.Nothing", words))
    made.layers[-2].name, made.layers[-1].name = "placeholder", "txt_placeholder"
    return made


ANIMATIONS = [*(out_of_the_box(rarity, sparks) for rarity, sparks in (("Common", 5), ("Rare", 8), ("Epic", 11))), dispensing()]
