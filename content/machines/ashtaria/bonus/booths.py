"""The stalls of the five merchants, and what each has to give."""

from functools import partial

from kit.palette import GOLD, INK, mix
from machines.ashtaria import wares
from machines.ashtaria.genie import PLUM, SAFFRON, TEAL
from machines.parts.paint import inked, line, shaded


def carpet(art):
    """Rolled up, with a corner hanging out."""
    with art.at(0, 0, 1, -14):
        art.rr(-50, -17, 100, 34, 15, art.lin("#f07ab0 0,#a81c5a .5,#4a0a38 1"), **inked(2.6))
        for x in -34, -18, 18, 34:
            line(art, f"M{x} -15Q{x + 5} 0 {x} 15", "#ffd24a", 4)
        art.ellipse(50, 0, 9, 17, art.lin("#ffe08a 0,#d8681c 1"), **inked(2.2))
        art.ellipse(50, 0, 4.6, 9, "#a81c5a", **inked(1.6))
        wares.star8(art, 0, 0, 12, "#fff0c0", **inked(1.4))


def saffron(art):
    art.path("M-30 -4Q-18 -36 0 -42Q18 -36 30 -4Z", art.lin("#fff0a0 0,#ffb01a .5,#d8501c 1"), **inked(2.4))
    for x, y, turn in (-10, -18, 30), (6, -26, -20), (12, -12, 50), (-3, -34, 10), (-18, -10, -40), (0, -14, 0):
        with art.at(x, y, 1, turn):
            line(art, "M-5 0Q0 -3 5 1", "#c8281c", 2.6)
    art.path("M-38 -6H38C38 20 22 32 0 32S-38 20 -38 -6Z", art.lin(GOLD), **inked(2.6))
    for x in -20, 0, 20:
        art.gem(x, 10 - abs(x) * 0.12, 6, (TEAL, "#e8255f")[x == 0], 6)


def lamp(art):
    with art.at(4, 22, 0.86):
        wares.genie.lamp(art)


def necklace(art):
    line(art, "M-42 -28Q-36 26 0 30Q36 26 42 -28", INK, 8)
    line(art, "M-42 -28Q-36 26 0 30Q36 26 42 -28", "#ffd24a", 4.4)
    for x, y, r, colour in (-38, -2, 8, "#2a8af0"), (38, -2, 8, "#2a8af0"), (-24, 18, 10, "#20c070"), (24, 18, 10, "#20c070"), (0, 28, 15, "#f0284a"):
        art.circle(x, y, r + 3, art.lin(GOLD), **inked(1.8))
        art.gem(x, y, r, colour)


def riches(art):
    """A vase that holds more than water."""
    with art.at(0, 48, 1.22):
        wares.vase(art, "#d8387c")
    with art.clip('<path d="M-50 -70H50V-36H15Q0 -29 -15 -36H-50Z"/>'):
        for x, y, r in (-8, -46, 9), (9, -45, 9), (0, -38, 10), (-12, -36, 8), (13, -35, 8):
            art.coin(x, y, r)
    for x, y, r in (-28, 42, 9), (30, 43, 9), (-40, 46, 7), (19, 48, 7):
        art.coin(x, y, r)


PRIZES = carpet, saffron, lamp, necklace, riches


def shelf(art, y, things):
    """things: six drawings of about 60. He stands between them."""
    art.rr(-352, y, 704, 11, 3, art.lin("#ffc07a 0,#a8582c .5,#5a2418 1"), **inked(2))
    for x, thing in zip((-308, -216, -124, 124, 216, 308), things):
        with art.at(x, y, 1.45):
            thing(art)


def standing(draw, size, up):
    """A drawing around its middle, on a shelf."""

    def placed(art):
        with art.at(0, -up, size):
            draw(art)

    return placed


def hanging(art, x, y, colours):
    """A carpet on the wall."""
    for inset, colour in zip((0, 8, 15, 24), colours):
        art.rr(x - 52 + inset, y + inset, 104 - 2 * inset, 168 - 2 * inset, 2, shaded(art, colour), **inked(1.6))
    for dy in 46, 84, 122:
        wares.star8(art, x, y + dy, 13 if dy == 84 else 9, "#fff0c0", **inked(1.3))
    for dx in range(-48, 50, 8):
        line(art, f"M{x + dx} {y + 168}v9", "#ffd24a", 3)


def heap(colour, art):
    art.path("M-22 -12Q-12 -34 0 -40Q12 -34 22 -12Z", art.lin(f"{mix(colour, '#ffffff', 0.45)} 0,{colour} .6,{mix(colour, '#4a0c10', 0.4)} 1"), **inked(1.8))
    art.path("M-27 -14H27L20 0H-20Z", art.lin("#ffd8a0 0,#b8602c 1"), **inked(2))


def gem(colour, art):
    art.path("M-20 0L-15 -12H15L20 0Z", shaded(art, PLUM), **inked(1.8))
    art.gem(0, -24, 14, colour)


SHELVES = (
    (),
    tuple(partial(heap, colour) for colour in ("#f0a01a", "#c8341c", "#ffd02a", "#3a9a3a", "#e8601c", "#8a3ac0")),
    tuple(standing(lamp, size, 16 * size) for size in (0.54, 0.42, 0.48, 0.42, 0.54, 0.48)),
    tuple(partial(gem, colour) for colour in ("#e8255f", "#2a8af0", "#20c070", "#ffb02a", "#b050f8", "#20c8d8")),
    tuple(standing(partial(wares.vase, colour=colour), 0.71, 0) for colour in (SAFFRON, TEAL, "#e8406a", "#2a78e0", "#f0702a", "#9a48d8")),
)
# The wall, and the two cloths of the awning.
COLOURS = (
    ("#7a2a4a", "#d8284a", "#fff0d8"),
    ("#7a4a1c", "#ffb01a", "#12807a"),
    ("#24306a", "#4a6ae0", "#fff0d8"),
    ("#125a5a", "#18b0a8", "#ff9ac8"),
    ("#5a1458", "#ffc83a", "#8a1c6a"),
)


def booth(art, number):
    """His stall, as large as the page."""
    wall, cloth, other = COLOURS[number]
    art.rr(-370, -230, 740, 460, 0, art.lin(f"{mix(wall, '#ffffff', 0.12)} 0,{wall} .45,{mix(wall, '#10041c', 0.55)} 1"))
    for row in range(5):
        for column in range(-7, 8):
            wares.star8(art, column * 56 + row % 2 * 28, -150 + row * 46, 11, mix(wall, "#ffffff", 0.2), opacity=".35")
    art.glow(0, -60, 330, "#ffc86a", 0.6, 190)
    if number == 0:
        for x, colours in (-304, ("#a81c5a", SAFFRON, "#12807a", "#7a1448")), (-190, ("#2a5ab8", "#fff0d8", "#d8284a", "#24306a")), (190, ("#12807a", SAFFRON, "#7a1448", "#0c5a58")), (304, ("#d8681c", "#fff0d8", "#8a1c6a", "#a8341c")):
            hanging(art, x, -148, colours)
    else:
        for y, order in (-78, 1), (14, -1):
            shelf(art, y, SHELVES[number][::order])
    art.path("M-370 92H370V230H-370Z", art.lin("#c87a4a 0,#8a3a4a .5,#4a1438 1"), **inked(2.2))
    for inset, colour in (0, mix(cloth, "#2a0430", 0.35)), (12, other), (22, cloth):
        art.path(f"M{-318 + inset} {106 + inset * 0.4}H{318 - inset}L{356 - inset} {222 - inset * 0.4}H{-356 + inset}Z", shaded(art, colour), **inked(1.8))
    for x in range(-280, 300, 80):
        with art.group(transform=f"translate({x} 164) scale(1 .5)"):
            wares.star8(art, 0, 0, 26, "#fff0c0", opacity=".8", **inked(1.6))
    for stripe in range(12):
        left = -384 + stripe * 64
        colour = (cloth, other)[stripe % 2]
        art.path(f"M{left} -240H{left + 64}V-182Q{left + 32} -156 {left} -182Z", art.lin(f"{mix(colour, '#ffffff', 0.3)} 0,{colour} .6,{mix(colour, '#2a0430', 0.45)} 1"), **inked(2))
