"""Backgrounds of the buttons, one for each role, stretched by the program from corners of 15 layout units."""

from builder.sheet import Picture
from kit import Art

ROLES = {
    "STANDARD": "purple",
    "SOCIAL": "blue",
    "EARN": "green",
    "PURCHASE": "gold",
}


def pictures():
    for role, kind in ROLES.items():
        for name, state in ("STD", "up"), ("DISABLED", "off"):
            art = Art(112, 68)
            art.button(2, 1, 108, 62, kind=kind, state=state)
            yield Picture(f"buttons.{role}.{name}", art, trim=False)
