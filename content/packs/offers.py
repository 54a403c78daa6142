"""What the packs of special offers share: stages of velvet and light, the words and wells on them, and their sparkle.

Their elements have the same ids, since the server fills any of them: TEXT_TITLE, TEXT_AMOUNT, TEXT_CHIPS, TEXT_BONUS,
TEXT_TIMER and BUTTON_BUY. A figure that stands in the sheet is only seen where no offer has filled it in.
"""

import math

from builder.atlas import Animation, Layer, Movie
from builder.sheet import Picture
from kit import Art
from kit.languages import translated
from kit.palette import GOLD, INK
from sounds.studio import CELESTA, HARP, Part, effect, perform, room

RAYS, TURN_FRAMES = 16, 60  # one ray's turn brings the same picture
TWINKLES = 8


def stage(width, height, fill, light, radius=40):
    """A panel of velvet, lit from its middle; the margin around it is for its shadow."""
    art = Art(width, height)
    art.panel(36, 30, width - 72, height - 76, radius, 10, fill)
    with art.clip(f'<rect x="47" y="41" width="{width - 94}" height="{height - 98}" rx="{radius - 11}"/>'):
        art.glow(width / 2, height * 0.46, width * 0.46, light, 0.55, height * 0.5)
        art.bokeh(50, 60, width - 100, height - 120, 26, (light, "#ffcf7a"))
    for x, turn in (50, -135), (width - 50, 135):
        art.petals(x, height - 62, 46, turn)
    return art


def strip(width, height, fill, light):
    """A bar for the offers that stand inside another screen."""
    art = Art(width, height)
    art.panel(6, 4, width - 12, height - 14, 26, 6, fill, quilt=False)
    with art.clip(f'<rect x="13" y="11" width="{width - 26}" height="{height - 28}" rx="19"/>'):
        art.rays(120, height / 2, width * 0.8, 34, light, 0.4, 3)
        art.glow(120, height / 2, 240, light, 0.7, height)
        art.glow(width - 150, height / 2, 260, light, 0.35, height)
    return art


def headline(name, english, french, size, width, body="#e01f5c"):
    """The words that a pack is known by."""

    def make(words):
        art = Art(width, round(size * 1.9))
        art.glow(width / 2, size * 0.95, width * 0.46, "#ff8f5c", 0.5, size * 0.8)
        art.cheer(width / 2, size * 0.82, words, size, body, fit=width - 60)
        return Picture(name, art, trim=False)

    return translated(make, english, fr_FR=french)


def rays(colour="#ffd9a0", size=440, strength=0.75):
    """They turn behind what is sold."""
    art = Art(size, size)
    art.glow(size / 2, size / 2, size * 0.48, colour, 0.6)
    art.rays(size / 2, size / 2, size / 2, RAYS, colour, strength)
    return Picture("Rays", art, origin=(size / 2, size / 2))


def turning():
    frames = []
    for frame in range(TURN_FRAMES):
        angle = 2 * math.pi / RAYS * frame / TURN_FRAMES
        frames.append((frame, (math.cos(angle), math.sin(angle), -math.sin(angle), math.cos(angle), 0, 0), None))
    return [Animation("Anim_0", 30, TURN_FRAMES, [Layer("Rays", frames)])]


def rosette(light="#ff8f5c", kind="ruby"):
    """For how much more there is than usual."""
    art = Art(184, 184)
    art.glow(92, 92, 90, light, 0.5)
    art.rays(92, 92, 92, 14, "#ffd24a", 1, width=0.8)
    art.round(92, 92, 66, kind)
    return Picture("STATIC_ROSETTE", art, trim=False)


def button(kind="green"):
    art = Art(150, 104)
    art.button(6, 3, 138, 88, kind=kind)
    return Picture("BUTTON_BUY", art, trim=False)


def clock(art, x, y, r):
    art.circle(x, y + 2, r, INK, opacity=".5")
    art.circle(x, y, r, art.lin(GOLD), stroke=INK, stroke_width="1.6")
    art.circle(x, y, r * 0.74, art.rad("#fff 0,#fff4dc .7,#e3c4a4 1"), stroke=INK, stroke_width="1.2")
    for turn in range(0, 360, 90):
        with art.at(x, y, 1, turn):
            art.rr(-1.2, -r * 0.64, 2.4, r * 0.18, 1.2, INK)
    art.path(f"M{x} {y - r * 0.46}V{y}H{x + r * 0.32}", stroke=INK, stroke_width="3", stroke_linecap="round")


def timer(art, x, y, width, height=46):
    """A well for how long it lasts, around x, y."""
    art.well(x - width / 2, y - height / 2, width, height)
    clock(art, x - width / 2 + height * 0.46, y, height * 0.56)


def amount(art, x, y, width, draw, height=72):
    """A well for how much it brings; draw(x, y) puts its sign at the left end."""
    art.well(x - width / 2, y - height / 2, width, height)
    draw(x - width / 2 + height * 0.34, y)


def twinkles():
    for frame in range(TWINKLES):
        art = Art(40, 40)
        art.twinkle(20, 20, 15 + 4 * math.sin(2 * math.pi * frame / TWINKLES))
        yield Picture(f"Twinkle_{frame}", art, trim=False)


MOVIES = [Movie("Twinkle", 16, TWINKLES)]


def particles(name, **settings):
    """One kind of what flies from an emitter."""
    return {"animationID": name, "delayTimeRange": [0, 0.3], **settings}


def emitter(width, height, seconds, *kinds, middle=(0, 0), amount=1, step=0.025):
    """Runs around a place, in layout units from the middle of the screen, and leaves its particles on the way."""
    path = []
    for turn in range(9):
        angle, (x, y) = 2 * math.pi * turn / 8, middle
        path.append({"x": round(x + width / 2 * math.cos(angle)), "y": round(y + height / 2 * math.sin(angle))})
    return {
        "engineSettings": {
            "particleEngineClassDefinition": "main.ui.externalparticle.types.defaultparticle.DefaultParticleEngine",
            "spawnAmount": amount,
            "particleGroupIDs": list(kinds),
        },
        "directorSettings": {
            "appendedParticlePaths": [{"path": path, "curviness": 1}],
            "pathTravelTime": seconds,
            "progressIntervalStep": step,
        },
    }


def fading(name, size, rise, **settings):
    """Small things that rise and shrink to nothing."""
    start, end = [size, size], [size * 0.2, size * 0.2]
    return particles(
        name,
        randomXOffsetRange=[-10, 10],
        randomYOffsetRange=[-10, 10],
        randomVelocityYRange=[-rise, -rise / 6],
        angularVelocityRange=[-1.5, 1.5],
        randomScaleXMaxStart=start,
        randomScaleYMaxStart=start,
        randomScaleXMaxEnd=end,
        randomScaleYMaxEnd=end,
        **settings,
    )


def sparkles(width, height, middle=(0, 0)):
    return {"sparkles": emitter(width, height, 2.8, fading("Twinkle", 0.9, 24), middle=middle)}


def text(name, place, size, figure="", font="olijoBoldFont", colour="0xffd24a", outline="0x2b0a24", fit=200, layer=6):
    x, y = place
    shown = f'text="{figure}" ' if figure else ""  # an empty one reads as 0
    return f"""
  <element id="TEXT_{name}" layer="{layer}" font="{font}" fontSize="{size}" color="{colour}" fitModeScale="{fit}"
           {shown}attachCenterH="{x}" attachCenterV="{y}">
    <filter type="glow" color="{outline}" blurX="4" blurY="4" strength="12"/>
  </element>"""


def buy(place, width=180, height=58, size=26, figure="$4.99", outline="0x0b4420"):
    x, y = place
    return f"""
  <element id="BUTTON_BUY" layer="6" attachCenterH="{x}" attachCenterV="{y}" width="{width}" height="{height}"/>
  <element id="BACKGROUND_BUTTON_BUY" sliceBounds="27,24,27,28"/>
  <element id="INNERBOX_BUTTON_BUY" padTop="0" padBottom="8"/>
  <element id="LABEL_BUTTON_BUY" font="TrebuchetMSBoldFont" fontSize="{size}" color="0xfff4dc"
           fitModeScale="{width - 36}" text="{figure}">
    <filter type="glow" color="{outline}" blurX="4" blurY="4" strength="12"/>
  </element>"""


def static(name, place=(0, 0), layer=1):
    return f"""
  <element id="STATIC_{name}" layer="{layer}" attachCenterH="{place[0]}" attachCenterV="{place[1]}"/>"""


def sheet(*elements):
    return "<styles>" + "".join(elements) + "\n</styles>"


def open_up():
    """The lid goes up, and what lies in it glitters."""
    parts = [Part(HARP).play("D4:.12 F#4 A4 D5 F#5 A5 D6:1.4"), Part(CELESTA, -6).play("-:.8 F#6+A6:.3 D7:1.6")]
    return effect(room(perform(parts, 150), 0.4))


SOUNDS = {"sfxEngine/open": open_up}


def turning_rays(place, layer=1):
    return f"""
  <element id="ANIM_WRAP_0" layer="{layer}" attachCenterH="{place[0]}" attachCenterV="{place[1]}"/>"""


def sparkling(layer=7):
    return f"""
  <element id="PARTICLE_SPARKLES" layer="{layer}" settings="sparkles"/>"""


def close(place):
    return f"""
  <element id="CLOSE" attachCenterH="{place[0]}" attachCenterV="{place[1]}"/>"""


NO_CLOSE = """
  <element id="CLOSE" visible="false"/>"""
