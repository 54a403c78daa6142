"""An offer of the queen's own treasure. It has an element of every kind, and its offer fills in the figures."""

import math

from builder.atlas import Animation, Layer, Movie
from builder.sheet import UNIT, Picture
from gui import letters
from kit import Art
from kit.languages import translated
from sounds.studio import CELESTA, HARP, Part, effect, loop, perform, room

PACK = "queensGift"

WIDTH, HEIGHT = 1000, 660
CHEST = 650, 262
RAYS, TURN_FRAMES = 18, 60  # one ray's turn brings the same picture
TWINKLES = 8
FONT = "GiftDigits", "title", "0123456789+% ", 3.4, False

STYLES = """<styles>
  <element id="STATIC_PANEL"/>
  <element id="ANIM_WRAP_0" layer="1" attachCenterH="94" attachCenterV="-42"/>
  <element id="STATIC_RIBBON" layer="2" attachCenterV="-164"/>
  <element id="PARTICLE_TREASURE" layer="3" settings="sparkles" attachCenterH="94" attachCenterV="-40"/>
  <element id="STATIC_ROSETTE" layer="4" attachCenterH="218" attachCenterV="-84"/>
  <element id="TEXT_BONUS" layer="5" font="GiftDigits" fontSize="31" color="0xfff4dc" text="+200%"
           attachCenterH="218" attachCenterV="-86"/>
  <element id="TEXT_COINS" layer="5" font="olijoBoldFont" fontSize="31" color="0xffd24a" fitModeScale="190"
           text="3,000,000" attachCenterH="114" attachCenterV="54"/>
  <element id="BUTTON_LATER" layer="5" attachCenterH="-1" attachCenterV="126">
    <label id="label" text="OK" fontSize="17"/>
  </element>
  <element id="BUTTON_BUY" layer="5" attachCenterH="150" attachCenterV="126" width="176" height="58"/>
  <element id="BACKGROUND_BUTTON_BUY" sliceBounds="26,22,26,26"/>
  <element id="INNERBOX_BUTTON_BUY" padTop="0" padBottom="8"/>
  <element id="LABEL_BUTTON_BUY" font="TrebuchetMSBoldFont" fontSize="26" color="0xfff4dc" fitModeScale="140"
           text="$4.99">
    <filter type="glow" color="0x0b4420" blurX="4" blurY="4" strength="12"/>
  </element>
  <element id="CLOSE" attachCenterH="276" attachCenterV="-158"/>
</styles>"""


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


def rosette():
    art = Art(170, 170)
    art.glow(85, 85, 85, "#ff8f5c", 0.5)
    art.rays(85, 85, 85, 14, "#ffd24a", 1, width=0.8)
    art.round(85, 85, 62, "ruby")
    return art


def twinkle(frame):
    art = Art(40, 40)
    art.twinkle(20, 20, 15 + 4 * math.sin(2 * math.pi * frame / TWINKLES))
    return art


def pictures():
    rays, button = Art(400, 400), Art(140, 96)
    rays.glow(200, 200, 190, "#ff8f5c", 0.7)
    rays.rays(200, 200, 200, RAYS, strength=0.6)
    button.button(6, 3, 128, 80, kind="green")
    yield Picture("STATIC_PANEL", panel(), trim=False)
    yield from translated(ribbon, "THE QUEEN’S GIFT", fr_FR="LE CADEAU DE LA REINE")
    yield Picture("STATIC_ROSETTE", rosette(), trim=False)
    yield Picture("PARTICLE_TREASURE", treasure(), trim=False)
    yield Picture("BUTTON_BUY", button, trim=False)
    yield Picture("Rays", rays, origin=(200, 200))
    for frame in range(TWINKLES):
        yield Picture(f"Twinkle_{frame}", twinkle(frame), trim=False)
    yield letters.sheet(*FONT)[0]


def fonts():
    return [letters.sheet(*FONT)[1]]


def turning(frame):
    angle = 2 * math.pi / RAYS * frame / TURN_FRAMES
    return frame, (math.cos(angle), math.sin(angle), -math.sin(angle), math.cos(angle), 0, 0), None


def around_the_chest(step):
    """In layout units from the middle of the screen."""
    angle = 2 * math.pi * step / 8
    x, y = CHEST[0] + 170 * math.cos(angle), CHEST[1] + 20 + 70 * math.sin(angle)
    return {"x": round((x - WIDTH / 2) / UNIT), "y": round((y - HEIGHT / 2) / UNIT)}


ANIMATIONS = [Animation("Anim_0", 30, TURN_FRAMES, [Layer("Rays", [turning(n) for n in range(TURN_FRAMES)])])]
MOVIES = [Movie("Twinkle", 16, TWINKLES)]

PARTICLES = {
    "sparkles": {
        "engineSettings": {
            "particleEngineClassDefinition": "main.ui.externalparticle.types.defaultparticle.DefaultParticleEngine",
            "spawnAmount": 1,
            "particleGroupIDs": [
                {
                    "animationID": "Twinkle",
                    "randomXOffsetRange": [-8, 8],
                    "randomYOffsetRange": [-8, 8],
                    "randomVelocityYRange": [-24, -4],
                    "angularVelocityRange": [-1.5, 1.5],
                    "randomScaleXMaxStart": [0.9, 0.9],
                    "randomScaleYMaxStart": [0.9, 0.9],
                    "randomScaleXMaxEnd": [0.2, 0.2],
                    "randomScaleYMaxEnd": [0.2, 0.2],
                    "delayTimeRange": [0, 0.3],
                }
            ],
        },
        "directorSettings": {
            "appendedParticlePaths": [{"path": [around_the_chest(step) for step in range(9)], "curviness": 1}],
            "pathTravelTime": 2.6,
            "progressIntervalStep": 0.02,
        },
    }
}


def reveal():
    parts = [Part(HARP).play("F4:.25 A4 C5 F5 A5 C6:1.5"), Part(CELESTA, -6).play("-:1.25 F6+A6:2")]
    return effect(room(perform(parts, 150), 0.4))


def lull():
    bars = "F4:.5 A4 C5 A4 F5 C5 A4 C5   D4 F4 A4 F4 D5 A4 F4 A4   Bb3 D4 F4 D4 Bb4 F4 D4 F4   C4 E4 G4 E4 C5 G4 E4 G4"
    return loop(room(perform([Part(HARP).play(bars)], 96), 0.4), 10)


SOUNDS = {"sfxEngine/reveal": reveal, "musicEngine/lull": lull}
