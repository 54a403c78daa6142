"""The three sacks, what they hold, the wheels of the free spins, and the machine's two posters."""

import math

from kit.palette import GOLD, INK, mix
from machines.parts.stage import around, picture
from machines.parts.symbols import filtered
from machines.zazavizuriro import props
from machines.zazavizuriro.props import LEATHER, STEEL, TIMBER, TURQUOISE, badge, inked

BURLAP = "#ffe4a8 0,#e0a860 .45,#a86830 .8,#6a3818 1"
RADIUS = 270  # of a wheel
SPINS = ("10", "#2890d8"), ("15", "#7848d0"), ("5", "#18a898")
MULTIPLIERS = ("1X", "#e89020"), ("2X", "#e04830"), ("3X", "#b01858")


def sack(art):
    """It stands on 0, 0."""
    cloth = art.rad(BURLAP, 0.4, 0.35, 0.75)
    art.ellipse(0, -2, 104, 14, INK, opacity=".6", filter=art.blur(4))
    art.path("M-30 -176L-62 -226Q-44 -240 -28 -228Q-12 -248 6 -232Q26 -246 38 -228Q54 -236 64 -222L30 -176Z", cloth, **inked(3))
    art.path("M-16 -182L-28 -224M2 -182L6 -228M18 -182L36 -222", stroke="#8a5020", stroke_width="2.4", stroke_linecap="round")
    body = "M-30 -178C-70 -150 -104 -104 -102 -52Q-101 -24 -110 -8Q-96 4 -76 -2Q0 10 76 -2Q96 4 110 -8Q101 -24 102 -52C104 -104 70 -150 30 -178Z"
    art.path(body, cloth, **inked(3))
    with art.clip(f'<path d="{body}"/>'):
        weave = "".join(f"M{n * 7} -180Q{n * 12} -70 {n * 9} 10M-110 {n * 8 - 92}q110 22 220 0" for n in range(-12, 13))
        art.path(weave, stroke="#6a3818", opacity=".16")
        art.path("M-110 -44q110 24 220 0v20q-110 24 -220 0Z", art.lin(TURQUOISE), **inked(1.6))
        zigzag = "".join(f"L{x} {-34 + 12 * (1 - (x / 110) ** 2) + (5 if x % 20 else -5):.0f}" for x in range(-110, 111, 10))
        art.path("M" + zigzag[1:], stroke="#fff2cb", stroke_width="2.4")
    art.path("M-20 -170Q-44 -146 -56 -122M22 -170Q42 -150 52 -130", stroke="#8a5020", stroke_width="2.6", stroke_linecap="round")
    art.circle(0, -92, 43, art.lin(LEATHER), **inked())
    art.circle(0, -92, 37, stroke="#ffe0b0", stroke_width="1.6", stroke_dasharray="5 4")
    art.text(0, -93, "?", 62, "title", "#fffce6 0,#ffd24a .5,#f08c1a 1")
    for d in "M22 -176Q58 -178 66 -146", "M22 -176Q42 -160 38 -138", "M-34 -182Q0 -172 34 -182", "M-35 -173Q0 -163 35 -173":
        props.rope(art, d)
    art.coin(-84, -8, 15, -15)
    art.coin(90, -6, 12, 20)


def light(art, radius):
    art.glow(0, 0, radius, "#e04838", 0.7)
    art.rays(0, 0, radius, 18, "#ff9040", 0.6)
    art.glow(0, 0, radius * 0.45, "#ffc060", 0.8)


def highlight(art):
    art.glow(0, -105, 175, "#ffb040", 0.95)
    art.glow(0, -4, 150, "#fff3b8", 1, 34)


def coins(art):
    art.glow(0, 0, 130, "#ffb040", 0.6)
    for x, y, count in (-28, 44, 11), (30, 46, 14), (-74, 62, 7), (76, 64, 8), (0, 76, 6):
        art.stack(x, y, 30, count)
    for x, y, r, turn in (-46, 68, 24, -15), (48, 72, 21, 20), (-92, 80, 14, 10), (-58, -48, 17, -25), (78, -36, 14, 30):
        art.coin(x, y, r, turn)
    for x, y, size in (-20, -62, 16), (96, 14, 13), (-92, 0, 12):
        art.twinkle(x, y, size)


def wagon(art):
    """Without its wheels."""
    art.path(
        "M-86 14C-112 -40 -108 -78 -92 -92Q0 -70 92 -92C108 -78 112 -40 86 14Z",
        art.lin("#fffdf4 0,#f6e0b0 .6,#c89860 1"),
        **inked(2.6),
    )
    for x in -56, -19, 19, 56:
        art.path(f"M{x * 0.9} 10Q{x * 1.25} -40 {x} {-81 - abs(x) / 14}", stroke="#a87840", stroke_width="2.4", opacity=".7")
    badge(art, 0, -36, 30)
    props.cord(art, "M84 38L118 50", "#9a5a2a", 5)
    props.planks(art, -94, 2, 188, 44, 15)
    art.rr(-98, -2, 196, 10, 4, art.lin(TURQUOISE), **inked())


def wagon_wheel(art):
    for spoke in range(12):
        with art.at(0, 0, 1, spoke * 30):
            art.path("M-15 40L-9 200H9L15 40Z", art.lin(TIMBER, 1, 0), **inked(7))
    for colour, width in (INK, 56), (art.lin(TIMBER), 40):
        art.circle(0, 0, 200, stroke=colour, stroke_width=width)
    art.circle(0, 0, 216, stroke=art.lin(STEEL), stroke_width="10")
    art.circle(0, 0, 52, art.lin(GOLD), **inked(8))
    art.gem(0, 0, 26, "#20c8c0")


def whole_wagon(art):
    wagon(art)
    for side in -1, 1:
        with art.at(side * 70, 50, 0.2):
            wagon_wheel(art)


def card_game(art):
    art.glow(0, 0, 130, "#ff7050", 0.6)
    for turn, suit in (-26, "Hearts"), (26, "Diamonds"), (0, "Spades"):
        with art.at(0, 70, 0.92, turn), art.at(0, -100):
            props.card(art, suit)
    with art.at(18, 40, 0.82, 12):
        props.revolver(art)


def wheel(art, values, side):
    """The pointer stands towards the middle of the screen: at its `side`, 1 for its right."""
    art.circle(0, 0, RADIUS, art.rad("#54280f .85,#c8844a .93,#6a3818 1"), **inked(3))
    inner, half = RADIUS - 30, math.radians(15)
    x, y = side * inner * math.cos(half), inner * math.sin(half)
    for sector in range(12):
        words, colour = values[sector % 3]
        with art.at(0, 0, 1, -30 * sector):
            face = art.lin(
                f"{mix(colour, INK, 0.65)} 0,{colour} .6,{mix(colour, '#ffffff', 0.35)} 1", (1 + side) / 2, 0, (1 - side) / 2
            )
            art.path(f"M0 0L{x:.1f} {-y:.1f}A{inner} {inner} 0 0 {int(side > 0)} {x:.1f} {y:.1f}Z", face)
            art.text(side * 182, 0, words, 62, "title", "#ffffff 0,#fff2cb .5,#ffc860 1")
    for spoke in range(12):
        with art.at(0, 0, 1, 15 + 30 * spoke):
            art.path(f"M50 -7L{inner} -4V4L50 7Z", art.lin(TIMBER), **inked(1.6))
    art.circle(0, 0, inner, **inked(9))
    art.circle(0, 0, inner, stroke="#ffc342", stroke_width="5")
    for peg in range(24):
        with art.at(0, 0, 1, 15 * peg):
            if peg % 2:
                art.circle(RADIUS - 13, 0, 7.5, art.rad("#fffbe0 0,#ffc342 .6,#8f4a12 1"), **inked(1.4))
            else:
                art.gem(RADIUS - 14, 0, 6, "#20c8c0", 4)
    art.circle(0, 0, 70, art.rad("#c8844a 0,#54280f 1"), **inked(3))
    badge(art, 0, 0, 62)


def arrow(art):
    """It points to the left, and turns about 0, 0."""
    art.path("M-48 0L4 -22Q28 -20 28 0T4 22Z", art.lin(GOLD), **inked(2.6))
    art.gem(6, 0, 12, props.RED)


def result_frame(art):
    """Around the sector of the right wheel that its pointer shows. The wheel's hub lies at 130, 10."""
    shape = "M62 -8L-102 -52A240 240 0 0 0 -102 72L62 28Z"
    art.path(shape, "#fff3b8", opacity=".22")
    art.path(shape, stroke="#ffd24a", stroke_width="16", filter=art.blur(6))
    art.path(shape, stroke="#fffbe0", stroke_width="6", stroke_linejoin="round")


def patch(art, x, y, w, h, hide):
    """Stitched leather around x, y, for the program to write on."""
    art.shadow(x - w / 2, y - h / 2, w, h, 20, 4, 3, 0.6)
    art.rr(x - w / 2, y - h / 2, w, h, 20, art.lin(hide), **inked(3))
    art.rr(x - w / 2 + 7, y - h / 2 + 7, w - 14, h - 14, 14, stroke="#fff2cb", stroke_width="1.6", stroke_dasharray="6 4")


def titles(art):
    patch(art, 0, 0, 610, 66, LEATHER)
    badge(art, 0, 0, 25)


def award(art):
    patch(art, 0, 0, 560, 144, LEATHER)
    for side in -1, 1:
        badge(art, side * 280, 0, 34)


def board(art, w, h):
    """A poster on planks, under two crossed revolvers."""
    art.glow(0, 0, w * 0.72, "#ffb040", 0.6, h * 0.78)
    art.shadow(-w / 2, -h / 2, w, h, 8, 8, 7, 0.6)
    props.planks(art, -w / 2, -h / 2, w, h, h / 7)
    props.rope(art, f"M{-w / 2} {-h / 2}h{w}v{h}h{-w}Z", 9)
    with art.at(0, 4):
        props.poster(art, w - 50, h - 50)
    for side in -1, 1:
        with art.group(transform=f"translate({side * 84} {-h / 2 - 16}) scale({-side * 0.62} .62) rotate(6)"):
            props.revolver(art)
        props.horseshoe(art, side * (w / 2 - 4), 6 - h / 2, 52, side * 20)
    badge(art, 0, -h / 2 - 6, 42)


def retrigger(art):
    board(art, 400, 310)
    art.rays(0, 0, 130, 18, "#f08030", 0.6)
    patch(art, 0, 114, 148, 76, TURQUOISE)


def reward(art):
    board(art, 500, 290)
    patch(art, 0, 32, 392, 116, TURQUOISE)
    with art.at(-246, 158, 0.56, -6):
        sack(art)
    with art.at(244, 112, 0.62):
        coins(art)


def missed(draw):
    def grey(art):
        with filtered(art, "Gray"):
            draw(art)

    return grey


def pictures():
    item = around(135)
    yield picture("BonusSelectSack", (-125, -250, 125, 22), sack)
    yield picture("BonusSelectSackHighlight", (-180, -285, 180, 75), highlight, density=0.4)
    yield picture("BonusSelectRays", around(430), lambda art: light(art, 430), density=0.4)
    for name, draw, grey in (
        ("CoinsItem", coins, coins),
        ("FreeSpinsItem", wagon, whole_wagon),
        ("BonusItem", card_game, card_game),
    ):
        yield picture(name, item, draw)
        yield picture(f"{name}Grey", item, missed(grey), density=1)
    yield picture("FreeSpinsWagonWheel", around(232), wagon_wheel, density=0.5)
    yield picture("FreeSpinsWheelSpins", around(RADIUS + 3), lambda art: wheel(art, SPINS, 1), density=1.1)
    yield picture("FreeSpinsWheelMult", around(RADIUS + 3), lambda art: wheel(art, MULTIPLIERS, -1), density=1.1)
    yield picture("FreeSpinsWheelArrow", around(52, 28), arrow)
    yield picture("FreeSpinsWheelHighlight", around(135, 100), result_frame, density=1)
    yield picture("FreeSpinsTitlesBg", around(316, 46), titles, density=1.3)
    yield picture("FreeSpinsAwardBg", around(320, 88), award, density=1.3)
    for name, kind in ("SkipShareButton", "green"), ("ShareButton", "blue"):
        yield picture(name, around(60, 32), lambda art: art.button(-56, -29, 112, 54, "", kind), trim=False)
    yield picture("RetriggerFreeSpinsBg", around(290, 245), retrigger, trim=False, density=1.3)
    yield picture("EndWinShareBg", around(362, 230), reward, density=1.3)
