"""The queen's glasshouse, and the cards before and after the game."""

from kit.languages import translated
from kit.palette import GOLD, INK
from machines.floral import scene
from machines.floral.bonus import plants
from machines.floral.tile import BODY
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.stage import around

# The left end, the right end and the height of what the rows of pots stand on.
SHELVES = (100, 660, 108), (60, 700, 234), (36, 724, 355)
HOUSE = "M30 440V110C30 10 170 -26 380 -26S730 10 730 110V440Z"
CARD = -320, -150, 640, 310


def garden(art):
    art.rr(-620, 300, 1240, 151, 0, INK)
    with art.at(0, 40, 1.04):
        scene.dusk(art, 24)


def garland(art, places):
    for number, (x, y, size) in enumerate(places):
        for turn in -70, 20, 110, 200:
            art.leaf(x, y, size * 1.75, turn + number * 47, scene.GREENS[number % 3])
    for number, (x, y, size) in enumerate(places):
        art.rose(x, y, size, scene.REDS[number % 4], 0, number * 40)


def glass(art):
    art.path(HOUSE, art.lin("#14606a/.94 0,#0f4a58/.95 .5,#1c1848/.97 1"))
    art.glow(380, 130, 380, "#7fe8c8", 0.3, 230)
    for i in range(34):  # palms in the depth of the house
        art.leaf(30 + i * 21, 372 - i * 29 % 40, 70 + i * 37 % 60, i * 53 % 80 - 40, "#0f5a4c", 0.6)
    art.path(HOUSE, "#0c2c48", opacity=".6")
    ribs = "".join(f"M{380 + i * 88} 440V110Q{380 + i * 88} 0 {380 + i * 20} -26" for i in range(-3, 4))
    art.path(ribs + "M30 110Q380 -50 730 110", stroke="#ffd76a", stroke_width="2", opacity=".28")
    for x, width in (150, 46), (215, 16), (560, 30):
        art.path(f"M{x} -30h{width}l-150 400h{-width}Z", art.lin("#fff/.14 0,#fff/0 1"))


def shelf(art, left, right, y):
    art.shadow(left, y, right - left, 12, 4, 8, 5)
    art.path(f"M{left + 12} {y - 8}H{right - 12}L{right} {y + 3}H{left}Z", art.lin("#c890a8 0,#ffe8dc 1"), **plants.OUTLINED)
    art.rr(left, y + 3, right - left, 7, 3, art.lin(GOLD), **plants.OUTLINED)


def board(art):
    with art.clip(f'<path d="{HOUSE}"/>'):
        glass(art)
    for ink, width in (INK, 12), (art.lin("#fff3b8 0,#ffc342 .3,#d9801f .7,#f9b63c 1"), 9), ("#fff8d0", 1.2):
        art.path(HOUSE, stroke=ink, stroke_width=width, stroke_linejoin="round")
    art.panel(20, 362, 720, 82, 16, 4)
    for side in -1, 1:
        art.well(380 + side * 200 - 140, 403, 280, 34)
    for row in SHELVES:
        shelf(art, *row)
    art.crown(380, -24, 52)
    climbing = (36, 330, 17), (28, 292, 13), (34, 190, 12), (28, 132, 15), (38, 92, 18), (60, 52, 15), (96, 22, 13), (142, 0, 10)
    garland(art, climbing)
    garland(art, [(760 - x, y, size) for x, y, size in climbing])


def card(art):
    x, y, w, h = CARD
    art.panel(*CARD, 28, 7, "#4a1474 0,#33105c .5,#1e0844 1")
    for side in -1, 1:
        garland(art, [(side * (w / 2 - dx), y + h - dy, size) for dx, dy, size in ((40, 2, 11), (2, 40, 11), (10, 10, 17))])


def potted(art, x, y, size, kind):
    with art.at(x, y, size):
        plants.pot(art)
        plants.flower(art, *plants.KINDS[kind])


def start(art):
    """The gardener stands between the pots."""
    card(art)
    art.glow(-130, 20, 190, "#ff6a9a", 0.6, 130)
    art.rays(-130, 10, 150, 18, "#ffb070", 0.4)
    shelf(art, -292, 32, 122)
    for x, kind in (-236, 4), (-24, 9):
        potted(art, x, 66, 1.05, kind)


def end(art):
    """He stands on the left, in front of what he has grown."""
    card(art)
    art.glow(-205, 10, 170, "#ff6a9a", 0.7, 130)
    art.rays(-205, 0, 140, 18, "#ffb070", 0.5)
    art.well(-95, -76, 350, 84, 30)
    shelf(art, -300, -108, 132)
    for x, size, kind in (-272, 1.05, 0), (-138, 1.05, 10):
        potted(art, x, 76, size, kind)


def header(words):
    return whole("StartHeader", around(260, 60), lambda art: art.logo(0, -22, words, 52, body=BODY, bend=0.0003))


ANIMATIONS = [cards.coin_shower()]


def pictures():
    yield whole("bonusBg", (-620, -349, 620, 451), garden)  # the machine lowers it by 51
    yield whole("GameBoard", (0, -57, 760, 462), board)
    yield whole("StartBg", around(360, 205), start)
    yield from translated(header, "ROYAL GARDEN", fr_FR="JARDIN ROYAL")
    yield cards.button("StartPlayButton")
    yield whole("EndBg", around(360, 215), end)
    yield cards.close_button()
    yield cards.button("EndSkipButton")
    yield cards.button("ShareButton", kind="blue")
    yield from cards.coins()
    yield from cards.verdicts()
