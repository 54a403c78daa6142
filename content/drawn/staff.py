"""The arrows of the staff's numeric stepper."""

from builder.drawing import Drawing
from kit import Art

STATES = {"up": "purple", "over": "purple", "down": "gold", "disabled": "off"}


def arrow(glyph, kind):
    art = Art(76, 80)
    art.round(38, 37, 34, kind, glyph)
    return art


def drawings():
    for name, glyph in ("StepperLeftA", "back"), ("StepperRightA", "next"):
        yield Drawing(name, {state: arrow(glyph, kind) for state, kind in STATES.items()})
