"""The dialogs of the first-time offer: one template in ten designs, each with a queen and the place where she reigns.
The server names the design, and the program downloads it."""

from functools import partial
from types import SimpleNamespace

from builder import sheet
from builder.sheet import Picture
from kit import Art
from kit.queen import FACES
from machines.africa import scene as africa
from machines.ashtaria import scene as ashtaria
from machines.beach import scene as beach
from machines.circus import scene as circus
from machines.egypt import scene as egypt
from machines.farm import scene as farm
from machines.floral import scene as floral
from machines.leprechaun import scene as leprechaun
from machines.olympus import scene as olympus
from machines.pirates import scene as pirates

USES = ("kit", "machines")

SIZE = 900, 560  # 562.5 x 350 layout units
WINDOW = 50, 60, 360, 440  # through which she is seen
MIDDLE = 630  # of what is written

# By folder: the scene, her gown, eyes and hair, and the velvet around her.
DESIGNS = {
    "queen": (floral.dusk, "#c21a56", "#2fae7a", "#6a1c3c", "#8a1c56 0,#5d1148 .45,#360a35 1"),
    "pirates": (pirates.afternoon, "#1a5ab0", "#2f9ad8", "#b8441c", "#1f5a9c 0,#173c7a .45,#0e1f4a 1"),
    "circus": (circus.day, "#e82868", "#8a48d8", "#f078b0", "#b8286a 0,#7a1450 .45,#42082e 1"),
    "beach": (beach.noon, "#ff8a2a", "#20a8a0", "#5a2818", "#1a8a94 0,#12606c .45,#08363e 1"),
    "egypt": (egypt.starlight, "#1c9aa8", "#28a0c8", "#1c1428", "#2a4a9c 0,#1c2c6c .45,#0e1438 1"),
    "africa": (africa.sunset, "#1ca890", "#c8781c", "#2a1418", "#a8481c 0,#6c2812 .45,#38120a 1"),
    "olympus": (olympus.noon, "#e8ecff", "#2a78d8", "#d8a848", "#3a6cc0 0,#24468a .45,#12244c 1"),
    "ashtaria": (ashtaria.evening, "#12a89a", "#8a4ac8", "#2a1030", "#7a2f9a 0,#4a1a68 .45,#260a38 1"),
    "farm": (farm.morning, "#3a8ad8", "#3a8a4a", "#e8a03a", "#3a8a3c 0,#245c2c .45,#123418 1"),
    "leprechaun": (leprechaun.daylight, "#128a4a", "#38a050", "#c8481c", "#1c8a5a 0,#125c40 .45,#083424 1"),
}

STYLES = """<styles>
  <element id="coinsAmountTxt" font="olijoBoldFont" fontSize="46" color="0xffd24a" fitModeScale="236" attachCenterH="112" attachCenterV="-98"/>
  <element id="coinsLabelTxt" font="TrebuchetMSBoldFont" fontSize="24" color="0xfff4dc" attachCenterH="112" attachCenterV="-62"/>
  <element id="previousPriceTxt" font="TrebuchetMSBoldFont" fontSize="21" color="0xffcf7a" fitModeScale="180" attachCenterH="112" attachCenterV="-31"/>
  <element id="previousPriceStrikeThrough" length="120" thickness="3" angle="-4" color="0xff4a6a" attachCenterH="112" attachCenterV="-31"/>
  <element id="buyBtn" attachCenterH="112" attachCenterV="18"/>
  <element id="buyBtnLbl" fontSize="27"/>
  <element id="expiresInLabelTxt" fontSize="16" color="0xfff4dc" fitModeScale="110" attachCenterH="70" attachCenterV="75"/>
  <element id="timeRemainingTxt" font="TrebuchetMSBoldFont" fontSize="23" color="0xfff4dc" attachCenterH="160" attachCenterV="75"/>
  <element id="packagesRemainingTxt" font="TrebuchetMSBoldFont" fontSize="16" color="0xffcf7a" fitModeScale="220" attachCenterH="112" attachCenterV="113"/>
  <element id="ButtonIDs_FTB_ESCALATION_DLG_CLOSE" attachCenterH="250" attachCenterV="-140"/>
</styles>"""


def background(design):
    scene, gown, eyes, hair, velvet = DESIGNS[design]
    machine = scene.__module__.split(".")[1]
    art = Art(*SIZE)
    width, height = SIZE
    art.panel(34, 40, width - 68, height - 84, 40, 9, velvet)
    x, y, w, h = WINDOW
    with art.clip(f'<rect x="{x}" y="{y}" width="{w}" height="{h}" rx="28"/>'):
        with art.at(x + w / 2, y + h * 0.56, 0.92):
            scene(art)
        art.glow(x + w / 2, y + h * 0.5, 230, "#fff0c0", 0.55)
        art.queen(x + w / 2, y + h * 0.56, 440, gown, eyes, hair, face=FACES[machine])
    art.rr(x, y, w, h, 28, stroke=art.lin("#fffbe0 0,#ffc342 .5,#a8560f 1"), stroke_width="5")
    art.inner_shadow(x + 2, y + 2, w - 4, h - 4, 26, 8, 0.45)
    with art.clip(f'<rect x="43" y="49" width="{width - 86}" height="{height - 102}" rx="31"/>'):
        art.rays(MIDDLE, 140, 230, 18, "#ffe79a", 0.32, 5)
        art.glow(MIDDLE, 140, 220, "#ffb03a", 0.4, 120)
    for side, count in (-1, 3), (1, 5):
        art.stack(MIDDLE + side * 176, 330, 27, count)
    art.well(MIDDLE - 162, 376, 324, 50)
    for place, turn in ((52, height - 62), -135), ((width - 52, height - 62), 135):
        art.petals(*place, 44, turn)
    for tx, ty, r in (MIDDLE + 176, 108, 15), (MIDDLE - 178, 170, 12):
        art.twinkle(tx, ty, r)
    return art


def pack(workshop, design, density):
    """What belongs to the sheet is kept by the module that has the pictures."""
    module = SimpleNamespace(
        __name__=f"firstoffers.{design}", __file__=__file__, pictures=lambda: [Picture("bg", background(design), trim=False)]
    )
    return sheet.build(workshop, [module], sheet.INSTALLED[density], {"styles": STYLES})


def files(workshop):
    return {
        f"ftuDialogs/{design}/{design}_{density}_large_etc.ztex": partial(pack, workshop, design, density)
        for design in DESIGNS
        for density in sheet.INSTALLED
    }
