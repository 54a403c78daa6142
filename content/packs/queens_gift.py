"""An offer of the queen's own treasure. It has an element of every kind, and its offer fills in the figures."""

from builder.sheet import Picture
from gui import letters
from kit import Art
from kit.languages import translated
from packs import offers
from sounds.studio import CELESTA, HARP, Part, effect, loop, perform, room

PACK = "queensGift"

WIDTH, HEIGHT = 1000, 660
FONT = "GiftDigits", "title", "0123456789+% ", 3.4, False

STYLES = offers.sheet(
    offers.static("PANEL", layer=0),
    offers.turning_rays((94, -42)),
    offers.static("RIBBON", (0, -164), 2),
    offers.static("ROSETTE", (218, -84), 4),
    """
  <element id="PARTICLE_TREASURE" layer="3" settings="sparkles" attachCenterH="94" attachCenterV="-40"/>
  <element id="TEXT_BONUS" layer="5" font="GiftDigits" fontSize="31" color="0xfff4dc" text="+200%"
           attachCenterH="218" attachCenterV="-86"/>
  <element id="BUTTON_LATER" layer="5" attachCenterH="-1" attachCenterV="126">
    <label id="label" text="OK" fontSize="17"/>
  </element>""",
    offers.text("COINS", (114, 54), 31, "3,000,000", fit=190),
    offers.buy((150, 126), 176),
    offers.close((276, -158)),
)
ANIMATIONS = offers.turning()
MOVIES = offers.MOVIES
PARTICLES = offers.sparkles(212, 88, (94, -30))


def panel():
    art = Art(WIDTH, HEIGHT)
    art.panel(44, 66, WIDTH - 88, HEIGHT - 116, 40, 9)
    with art.clip(f'<rect x="53" y="75" width="{WIDTH - 106}" height="{HEIGHT - 134}" rx="31"/>'):
        art.glow(235, 340, 260, "#ff8f5c", 0.5)
        art.bokeh(60, 90, 360, 400, 16)
        art.queen(245, 378, 450)
    art.well(470, 384, 380, 72)
    art.coin(478, 420, 42)
    for x, turn in (56, -135), (WIDTH - 56, 135):
        art.petals(x, HEIGHT - 62, 46, turn)
    return art


def ribbon(words):
    art = Art(640, 130)
    art.ribbon(320, 60, 500, 82, words)
    return Picture("STATIC_RIBBON", art, trim=False)


def treasure():
    art = Art(380, 240)
    for x, coins in (-135, 4), (135, 5), (-95, 7), (98, 8):
        art.stack(190 + x, 196, 32, coins)
    art.chest(190, 128, 170, "#7a2fd0", True, "#e8255f")
    art.gem(92, 204, 20, "#2f8df0", turn=-14)
    art.coin(282, 210, 19, 16)
    return art


def pictures():
    yield Picture("STATIC_PANEL", panel(), trim=False)
    yield from translated(ribbon, "THE QUEEN’S GIFT", fr_FR="LE CADEAU DE LA REINE")
    yield Picture("PARTICLE_TREASURE", treasure(), trim=False)
    yield offers.rosette()
    yield offers.button()
    yield offers.rays()
    yield from offers.twinkles()
    yield letters.sheet(*FONT)[0]


def fonts():
    return [letters.sheet(*FONT)[1]]


def reveal():
    parts = [Part(HARP).play("F4:.25 A4 C5 F5 A5 C6:1.5"), Part(CELESTA, -6).play("-:1.25 F6+A6:2")]
    return effect(room(perform(parts, 150), 0.4))


def lull():
    bars = "F4:.5 A4 C5 A4 F5 C5 A4 C5   D4 F4 A4 F4 D5 A4 F4 A4   Bb3 D4 F4 D4 Bb4 F4 D4 F4   C4 E4 G4 E4 C5 G4 E4 G4"
    return loop(room(perform([Part(HARP).play(bars)], 96), 0.4), 10)


SOUNDS = {"sfxEngine/reveal": reveal, "musicEngine/lull": lull}
