"""The pots, and what grows in them. The soil lies at 0, 0."""

from functools import partial

from kit.palette import GOLD, INK, mix
from machines.parts.stage import picture

BOX = -62, -84, 62, 62
STEM = "#3fae4a"
OUTLINED = dict(stroke=INK, stroke_width="1.1", stroke_linejoin="round")


def shaded(art, colour):
    return art.lin(f"{mix(colour, '#ffffff', 0.6)} 0,{colour} .5,{mix(colour, '#3a0020', 0.35)} 1")


def pot(art):
    """Glazed porcelain with gold rims."""
    art.ellipse(0, 53, 36, 5, INK, opacity=".6", filter=art.blur(2))
    body = "M-35 8C-37 30 -28 42 -19 48H19C28 42 37 30 35 8Z"
    art.path(body, art.lin("#4a1482 0,#b070f0 .28,#8a42d8 .5,#5a20a8 .8,#300f66 1", 1, 0), **OUTLINED)
    art.path("M-34 19Q-23 32 -11 22Q0 34 11 22Q23 32 34 19", stroke="#ffd76a", stroke_width="1.6")
    art.path("M-28 19Q-28 33 -19 41", stroke="#fff", stroke_width="2.6", stroke_linecap="round", opacity=".45")
    art.gem(0, 36, 5, "#ff5a8c")
    art.rr(-24, 46, 48, 7, 3, art.lin(GOLD), **OUTLINED)
    art.path("M-39 1V9A39 8 0 0 0 39 9V1Z", art.lin("#8f4a12 0,#ffe9a0 .3,#f7b53a .55,#8f4a12 1", 1, 0), **OUTLINED)
    art.ellipse(0, 1, 39, 8, art.lin("#fffbe0 0,#ffc342 1"), **OUTLINED)
    art.ellipse(0, 1, 34, 5.6, art.lin("#2a120c 0,#70401e 1"))


def rose(art, colour):
    art.rose(0, 0, 17, colour, 0)


def daisy(art, colour):
    for petal in range(13):
        with art.at(0, 0, 1, petal * 360 * 5 / 13):
            art.ellipse(0, -11.5, 4, 8.5, shaded(art, colour), stroke=mix(colour, INK, 0.75), stroke_width=".8")
    art.circle(0, 0, 6.5, art.rad("#fff0a0 0,#f0a020 .6,#8a4510 1", 0.45, 0.35, 0.65), **OUTLINED)


def tulip(art, colour):
    art.path("M0 14C-13 6 -9 -10 0 -19C9 -10 13 6 0 14Z", shaded(art, mix(colour, INK, 0.2)), **OUTLINED)
    for side in -1, 1:
        petal = f"M{-2 * side} 15C{19 * side} 15 {16 * side} -4 {14 * side} -16C{2 * side} -11 {-7 * side} 4 {-2 * side} 15Z"
        art.path(petal, shaded(art, colour), **OUTLINED)


def lupin(art, colour):
    for row, count in enumerate((1, 2, 2, 3, 3, 4, 3)):
        for bell in range(count):
            art.circle((bell - (count - 1) / 2) * 6.4, row * 5.6 - 19, 4.4, shaded(art, colour), stroke=mix(colour, INK, 0.7), stroke_width=".7")


KINDS = [
    (head, colour)
    for head, colours in (
        (rose, ("#f0264f", "#ff8fc0", "#ffb42e")),
        (daisy, ("#fff4f0", "#ffd02a", "#e860e0")),
        (tulip, ("#ff4a3a", "#ffe040", "#c070ff")),
        (lupin, ("#58a0ff", "#ff6aa8", "#a890ff")),
    )
    for colour in colours
]


def stem(art, x, y, colour=STEM):
    for ink, width in ("#0c2f22", 4.6), (colour, 2.8):
        art.path(f"M{x / 6:g} 2Q{x / 5:g} {y * 0.6:g} {x} {y}", stroke=ink, stroke_width=width, stroke_linecap="round")


def shoot(art, height, leaves):
    stem(art, 0, -height)
    for side in -1, 1:
        art.leaf(0, -height * 0.2, leaves, side * 66, STEM)


def bloom(art, head, colour, x, y, size):
    with art.at(x, y, size, x * 0.8):
        head(art, colour)


def growing(art, stage, head, colour):
    height = (12, 24, 35, 42)[stage]
    shoot(art, height, (0, 17, 23, 27)[stage] or 1)
    if stage < 2:
        for side in -1, 1:
            art.leaf(0, -height, 13, side * 55, "#7fdc3c")
    elif stage == 2:
        art.ellipse(0, -height - 5, 5.5, 8, shaded(art, colour), **OUTLINED)
        for side in -1, 1:
            art.leaf(0, 2 - height, 10, side * 32, STEM, 0.7)
    else:
        bloom(art, head, colour, 0, -height, 0.75)


def flower(art, head, colour):
    art.glow(0, -34, 58, "#fff0a0", 0.5, 48)
    for side in -1, 1:
        stem(art, side * 27, -27)
    shoot(art, 44, 31)
    for x, y, size in (-28, -28, 0.82), (28, -28, 0.82), (0, -45, 1.15):
        bloom(art, head, colour, x, y, size)
    for x, y, size in (-25, -56, 7), (22, -61, 5), (45, -42, 6):
        art.twinkle(x, y, size)


def withered(art):
    for ink, width in (INK, 5), ("#9a7a3a", 3):
        art.path("M0 2C-8 -30 -2 -56 14 -52Q26 -48 25 -34", stroke=ink, stroke_width=width, stroke_linecap="round")
    for y, turn in (-24, -125), (-14, 112):
        art.leaf(-3, y, 23, turn, "#a07a34", 0.7)
    with art.at(25, -25, 0.8, 172):
        tulip(art, "#96586a")
    for x, y, turn in (-22, 1, 15), (19, 2, -20):
        with art.at(x, y, 1, turn):
            art.ellipse(0, 0, 7, 3.2, shaded(art, "#96586a"), **OUTLINED)


def pictures():
    yield picture("GameItem", BOX, pot)
    yield picture("FlowerBad", BOX, withered)
    for kind, (head, colour) in enumerate(KINDS):
        yield picture(f"Flower{kind}_Good", BOX, partial(flower, head=head, colour=colour))
        for stage in range(4):
            yield picture(f"Flower{kind}_{stage}", BOX, partial(growing, stage=stage, head=head, colour=colour))
