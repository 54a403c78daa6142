"""Ready-made symbols, for a theme to colour. All are drawn for a cell of 120 and fitted to the stage's."""

import math

from builder.sources import ContentError
from kit.palette import GOLD, INK, mix
from kit.queen import FACES
from machines.parts import moves
from machines.parts.symbols import Symbol, sparkles

SILVER = "#ffffff 0,#e6f4ff .14,#b3d2ee .40,#6387b5 .56,#b0d0ee .74,#3a5688 1"
LINED = dict(stroke=INK, stroke_width="2", stroke_linejoin="round")
CORNER_GLINTS = (-40, -36, 12), (42, -30, 13), (-36, 34, 10), (38, 36, 11)


def fitted(stage, draw):
    def scaled(art, t):
        with art.at(0, 0, min(stage.cell_width, stage.cell_height) / 120):
            draw(art, t)

    return scaled


def light(colour):
    """A cell or a plate that shines from its middle."""
    return f"{mix(colour, '#ffffff', 0.75)} 0,{colour} .5,{mix(colour, INK, 0.55)} 1"


def caption(art, words, colour="#ffd24a", y=44, size=25):
    fill = f"#ffffff 0,{mix(colour, '#ffffff', 0.55)} .45,{colour} 1"
    art.text(0, y, words, size, "party", fill, mix(colour, INK, 0.85), fit=128)


def letter(stage, character, colour, lit, metal=GOLD, move=moves.flip, trinket=None, face=None):
    """trinket: an icon at its foot. face(art, character, colour, t) writes it in a theme's own hand."""

    def draw(art, t):
        if face:
            face(art, character, colour, t)
        else:
            art.letter(0, -2, character, 92 if len(character) == 1 else 82, colour, metal)
        if trinket:
            art.icon(trinket, 34 if len(character) == 1 else 44, 28, 40, turn=12)

    return Symbol(fitted(stage, draw), move, lit, frames=18)


def enamel(colour):
    """For the face of a letter."""
    return f"{mix(colour, '#ffffff', 0.65)} 0,{mix(colour, '#ffffff', 0.15)} .45,{colour} .55,{mix(colour, INK, 0.4)} 1"


def shaped(art, shape, colour, metal=GOLD):
    """A plate with this outline."""
    art.path(shape, art.rad(light(colour), 0.5, 0.45, 0.7), stroke=INK, stroke_width="8", stroke_linejoin="round")
    art.path(shape, stroke=art.lin(metal), stroke_width="4.5", stroke_linejoin="round")


def flare(art, t):
    """A plate hides its lit cell, so in a win it shines itself."""
    if t:
        art.glow(0, 0, 62, "#fffbe0", round(0.55 + 0.4 * moves.hump(t), 2))
        art.rays(0, 0, 58, 12, "#fffbe0", 0.9, 30 * t)


def pictured(stage, icon, colour, move, plate=None, size=104, words=None, announces=False):
    """An icon, or what icon(art, t) draws, that moves in front of plate(art, colour), which stands still."""

    def draw(art, t):
        if plate:
            plate(art, colour)
            flare(art, t)
        else:
            art.glow(0, 0, 64, colour, 0.7)
        with art.group(transform=move(t).transform()), art.at(0, -7 if words else 0):
            icon(art, t) if callable(icon) else art.icon(icon, 0, 0, size)
        if words:
            caption(art, words, colour)
        sparkles(art, t, CORNER_GLINTS)

    return Symbol(fitted(stage, draw), moves.still, light(colour), frames=22, announces=announces)


def wild(stage, plate, colour, ribbon="purple", **queen):
    """The machine's queen, looking out of her plate."""
    if stage.name not in FACES:
        raise ContentError(f"the queen of {stage.name} needs a face: a row of FACES in content/kit/queen.py")
    queen = {"face": FACES[stage.name]} | queen

    def draw(art, t):
        plate(art, colour)
        flare(art, t)
        with art.clip('<path d="M-64 -80H64V-34L46 -20V48H-46V-20L-64 -34Z"/>'):
            art.queen(0, 3, 166, turn=round(-4 + 9 * math.sin(math.tau * t), 1), **queen)
        art.ribbon(0, 44, 78, 26, "WILD", ribbon, 21)
        sparkles(art, t, CORNER_GLINTS)

    return Symbol(fitted(stage, draw), moves.sway, light(colour))
