"""The offer to buy the adverts away: a plain dialog with two cards, and a large one with a look of its own."""

from builder.sheet import Picture
from kit import Art
from kit.palette import GOLD_SOFT, INK

ATLAS = "gui"

LARGE = 900, 600  # 562.5 x 375 layout units

STYLES = """<styles>
  <element id="contentContainer" gap="7" padTop="44"/>
  <element id="descriptionTxt" font="mainAppFont" fontSize="17" color="0xfff4dc" lineWidth="470" setTextAlignH="1"/>
  <element id="offerSectionContainer" gap="6"/>
  <element id="offerSectionTopRowContainer" gap="9"/>
  <element id="getTxt" font="TrebuchetMSBoldFont" fontSize="24" color="0xfff4dc"/>
  <element id="freeCoinsTxt" font="TrebuchetMSBoldFont" fontSize="24" color="0xfff4dc"/>
  <element id="coinValueTxt" font="olijoBoldFont" fontSize="40" color="0xffd24a"/>
  <element id="offerSectionBottomRowContainer" gap="14"/>
  <element id="costTxt" font="TrebuchetMSBoldFont" fontSize="21" color="0xffcf7a"/>
</styles>"""


def silent_screen(art, x, y, size):
    art.glow(x, y, size * 0.56, "#8fdcff", 0.5)
    art.icon("television", x, y, size)
    art.icon("prohibited", x + size * 0.3, y + size * 0.24, size * 0.52)


def card():
    art = Art(400, 300)
    art.rim(4, 4, 392, 290, 26, 4, GOLD_SOFT)
    art.rr(9, 9, 382, 280, 21, art.lin("#7a2f9a 0,#4a1668 .5,#2a0a44 1"))
    with art.clip('<rect x="9" y="9" width="382" height="280" rx="21"/>'):
        art.rays(200, 130, 260, 18, "#e6b5ff", 0.16, 4)
    art.inner_shadow(9, 9, 382, 280, 21, 8, 0.5)
    art.rr(10.5, 10.5, 379, 277, 20, stroke=art.lin("#fff/.5 0,#fff/.08 .3,#fff/.05 1"), stroke_width="1.5")
    return art


def background():
    art = Art(*LARGE)
    width, height = LARGE
    art.panel(40, 62, width - 80, height - 106, 40, 9, "#5a2ba8 0,#3a1680 .5,#1e0848 1")
    with art.clip(f'<rect x="50" y="72" width="{width - 100}" height="{height - 126}" rx="30"/>'):
        art.rays(width / 2, 130, 560, 22, "#c8a0ff", 0.24, 4)
        art.glow(width / 2, 110, 300, "#8fdcff", 0.35, 160)
    for x, turn in (54, -135), (width - 54, 135):
        art.petals(x, height - 56, 46, turn)
    art.ellipse(width / 2, 128, 74, 10, INK, opacity=".4", filter=art.blur(5))
    silent_screen(art, width / 2, 76, 132)
    for x, y, r in (width / 2 - 116, 60, 14), (width / 2 + 122, 92, 17):
        art.twinkle(x, y, r)
    return art


METADATA = {"removeads.extravagant.styles": STYLES}


def pictures():
    yield Picture("dialogs.removeads.simple.contentContainerBG", card(), trim=False)
    yield Picture("dialogs.removeads.extravagant.background", background(), trim=False)
