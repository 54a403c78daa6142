"""The card table of DOUBLE YOUR WIN, with the styles that lay it out, and the button that leads there."""

import math

from builder.atlas import Animation, Layer
from builder.sheet import Picture
from kit import Art
from kit.palette import CREAM, GOLD, GOLD_SOFT, INK

ATLAS = "gui"

# Each within 100 x 100 around its middle.
SUITS = {
    "heart": "M0 46C-20 24 -48 6 -48 -18C-48 -48 -10 -54 0 -24C10 -54 48 -48 48 -18C48 6 20 24 0 46Z",
    "diamond": "M0 -50Q16 -22 40 0Q16 22 0 50Q-16 22 -40 0Q-16 -22 0 -50Z",
    "spade": "M0 -50C18 -28 46 -12 46 12C46 36 16 42 5 22Q7 40 18 48H-18Q-7 40 -5 22C-16 42 -46 36 -46 12C-46 -12 -18 -28 0 -50Z",
    "club": "M-15 -8A23 23 0 1 1 15 -8A23 23 0 1 1 5 22Q7 40 18 48H-18Q-7 40 -5 22A23 23 0 1 1 -15 -8Z",
}
RED, BLACK = "#ff6f86 0,#e01f4c .5,#a80f3a 1", "#6a4a8c 0,#33184f .5,#1c0a2c 1"
CARD = 208, 292
SMALL = 0.35
BORDER = 320, 92  # around the amount
LAMPS = 24

STYLES = """<styles>
  <element id="mainContent" setFixedSize="800, 450"/>
  <element id="middleContent" setFixedSize="0, 0" attachCenterV="-58"/>
  <element id="multiplierHolder" setFixedSize="0, 0" attachCenterV="107"/>
  <element id="gameButtonsBox" setFixedSize="0, 0" attachCenterV="166"/>
  <element id="titleBox" attachCenterV="-193"/>
  <element id="titleTxt" fitModeScale="400" fontSize="32"/>
  <element id="pickTxtBox" attachCenterV="66"/>

  <element id="winBox" setFixedSize="0, 0" attachCenterH="-240"/>
  <element id="winTxt" attachCenterV="-62"/>
  <element id="winBorderBox" attachCenterV="-14"/>
  <element id="winCountupText" attachCenterV="-14"/>
  <element id="collectBtn" attachCenterV="52"/>
  <element id="mainCard" attachCenterH="0"/>
  <element id="historyBox" attachCenterH="140"/>

  <element id="twoXTxtBox" attachCenterH="-205"/>
  <element id="fourXTxtBox" attachCenterH="162"/>
  <element id="leftGroupBox" attachCenterH="-205" gap="4"/>
  <element id="rightGroupBox" attachCenterH="162" gap="2"/>
</styles>"""
METADATA = {"doubleyourwin.styles": STYLES}


def suit(art, name, x, y, size, turn=0):
    with art.at(x, y, size / 100, turn):
        art.path(SUITS[name], art.lin(RED if name in ("heart", "diamond") else BLACK), stroke=INK, stroke_width="2.5")
        with art.clip(f'<path d="{SUITS[name]}"/>'):
            art.ellipse(-14, -30, 46, 30, art.lin("#fff/.5 0,#fff/.05 1"))


def card(draw, scale=1):
    w, h = CARD
    art = Art(round((w + 24) * scale), round((h + 24) * scale))
    with art.at(art.w / 2, art.h / 2, scale):
        art.shadow(-w / 2, -h / 2, w, h, 18, 3, 3.5, 0.6)
        art.rr(-w / 2, -h / 2, w, h, 18, art.lin(f"#fffdf4 0,{CREAM} .6,#f0d9b8 1"), stroke=INK, stroke_width=2 / math.sqrt(scale))
        draw(art, w - 20, h - 20)
    return art


def face(name):
    def draw(art, w, h):
        art.rr(-w / 2, -h / 2, w, h, 10, stroke=art.lin(GOLD_SOFT), stroke_width="3")
        suit(art, name, 0, 0, 132)
        suit(art, name, 26 - w / 2, 28 - h / 2, 34)
        suit(art, name, w / 2 - 26, h / 2 - 28, 34, 180)

    return draw


def small_face(name):
    """The next card covers its left edge."""
    return lambda art, w, h: suit(art, name, 16, 0, 132)


def back(art, w, h):
    art.rr(-w / 2, -h / 2, w, h, 10, art.lin("#c2185b 0,#8a1c56 .5,#5d1148 1"))
    art.rr(-w / 2, -h / 2, w, h, 10, art.quilt(31, 0.25), stroke=art.lin(GOLD), stroke_width="5")
    art.petals(0, -66, 50)
    art.petals(0, 68, 50, 180)
    art.round(0, 0, 58, "purple")
    art.crown(0, -3, 78)


def felt():
    art = Art(800, 450)
    art.rr(0, 0, 800, 450, 0, art.rad("#22a06a 0,#117050 .45,#0a4038 .8,#1c1430 1", 0.5, 0.4, 0.75))
    art.rays(400, 165, 480, 22, "#9dffc8", 0.14)
    return art


def fittings():
    """What stands still on the table; the styles above put the rest on it."""
    art = Art(1280, 720)
    line = dict(stroke=art.lin(GOLD_SOFT), stroke_width="2.5")
    art.ribbon(640, 52, 700, 76, "")
    for x, w in (72, 480), (590, 618):
        art.rr(x, 532, w, 172, 26, INK, fill_opacity=".4", **line)
        art.well(x + w / 2 - 56, 506, 112, 52)
    art.rr(72, 126, 368, 282, 26, INK, fill_opacity=".4", **line)
    art.well(256 - BORDER[0] / 2, 245 - BORDER[1] / 2, *BORDER, t=4)
    art.rr(792, 196, 416, 142, 26, INK, fill_opacity=".4", **line)
    w, h = (SMALL * side for side in CARD)
    with art.group(opacity=0.4):
        for place in reversed(range(6)):  # where the cards that were turned will lie, each half under the one before
            with art.at(864 + 56 * place, 267):
                art.rr(-w / 2, -h / 2, w, h, 7, "#0c2a2c", stroke="#ffe28a", stroke_width="2")
                art.text(8 if place else 0, 0, "?", 34, fill="#ffe28a", outline=0)
    art.glow(624, 267, 230, "#ffe9a0", 0.4)
    return art


def pick(name, enabled):
    is_colour = name in ("red", "black")
    art = Art(224 if is_colour else 144, 128)
    kind = {"red": "ruby", "black": "plum"}.get(name, "gold")
    art.button(6, 4, art.w - 12, 112, kind=kind, state="up" if enabled else "off")
    if name == "black" and enabled:
        art.rr(11, 9, art.w - 22, 102, 21, "#12061f", opacity=".55")
    if not is_colour:
        with art.group(opacity=1 if enabled else 0.45):
            art.rr(20, 17, art.w - 40, 80, 16, art.lin(f"#fffdf4 0,{CREAM} 1"), stroke="#8f4a12", stroke_width="2")
            suit(art, name, art.w / 2, 57, 64)
    return art


def double_button():
    """It stands on the crest in the middle of the bar, and hides it. The program writes on it."""
    art = Art(176, 136)
    art.glow(88, 66, 88, "#ff9a3c", 0.85, 66)
    for name, x, y, turn in ("spade", 60, 51, -20), ("club", 116, 51, 20), ("heart", 88, 44, 0):
        with art.at(x, y, 1, turn):
            art.rr(-21, -30, 42, 62, 6, CREAM, stroke=INK, stroke_width="2")
            suit(art, name, 0, -6, 27)
    art.button(19, 61, 138, 56, kind="gold")
    return art


def middle(name, art, **options):
    return Picture(f"doubleyourwin.{name}", art, (art.w / 2, art.h / 2), trim=False, **options)


def pictures():
    yield Picture("doubleyourwin.bg", felt(), trim=False, density=1)
    yield Picture("doubleyourwin.dividers", fittings(), trim=False, density=1.5)
    yield middle("largecards.backcardlarge", card(back))
    for name in SUITS:
        yield middle(f"largecards.{name}cardlarge", card(face(name)))
        yield middle(f"smallcards.{name}cardsmall", card(small_face(name), SMALL))
    for name in *SUITS, "red", "black":
        yield Picture(f"doubleyourwin.buttons.{name}Button", pick(name, True), trim=False)
        yield Picture(f"doubleyourwin.buttons.{name}ButtonDisabled", pick(name, False), trim=False, density=1)
    lamp = Art(40, 40)
    lamp.glow(20, 20, 20, "#ffd76a", 1)
    lamp.circle(20, 20, 6, "#fffbe6")
    yield middle("lamp", lamp)
    yield middle("hudButton", double_button())


def around_border(part):
    """In layout units, at a part of the way round the amount's well."""
    radius, straight = BORDER[1] / 3.2, (BORDER[0] - BORDER[1]) / 1.6
    half, way = divmod(part * 2, 1)
    way *= straight + math.pi * radius
    turn = max(0, way - straight) / radius
    x, y = min(way, straight) - straight / 2 + radius * math.sin(turn), -radius * math.cos(turn)
    return (-x, -y) if half else (x, y)


def running_lamp(index):
    x, y = around_border(index / LAMPS)
    return Layer("doubleyourwin.lamp", [(n, (1, 0, 0, 1, x, y), 1 - (n - 3 * index) % 12 / 14) for n in range(12)])


def scaled(scale, x=0, y=0):
    return scale, 0, 0, scale, x, y


ANIMATIONS = [
    Animation("winborder", 30, 12, [running_lamp(index) for index in range(LAMPS)]),
    Animation(
        "doubleButton",
        30,
        20,
        [
            Layer("doubleyourwin.hudButton", [(n, scaled(1 - 0.7 * 0.62**n * math.cos(n * 0.65)), None) for n in range(20)]),
            Layer("common.Twinkle", [(n, scaled(0.9 * math.sin(math.pi * (n - 5) / 14), 36, -2), None) for n in range(6, 19)]),
        ],
    ),
]
