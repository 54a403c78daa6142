"""The badges of the VIP tiers."""

from builder.sheet import Picture
from kit import Art
from kit.palette import GOLD, INK, mix

ATLAS = "gui"

TIERS = {  # from the lowest
    "starlight": "#2887eb",
    "neon": "#12c46e",
    "gold": "#f3a51c",
    "prestige": "#b9772e",
    "royalty": "#d62048",
    "luxury": "#b42ad8",
    "diamond": "#0ab4e6",
    "skyline": "#e548a0",
    "supreme": "#6a55e8",
}


def badge(rank, colour):
    """A shield, which gets palmettes from the third tier on, and a crown from the fifth."""
    art = Art(160, 120)
    if rank >= 2:
        art.petals(44, 70, 28 + 1.5 * rank, -80, gem=colour)
        art.petals(116, 70, 28 + 1.5 * rank, 80, gem=colour)
    shield = "M80 16Q98 28 120 26V64Q120 98 80 113Q40 98 40 64V26Q62 28 80 16Z"
    enamel = art.lin(f"{mix(colour, '#ffffff', 0.45)} 0,{colour} .4,{mix(colour, INK, 0.55)} 1")
    art.path(shield, INK, stroke=INK, stroke_width="10", stroke_linejoin="round")
    art.path(shield, enamel, stroke=art.lin(GOLD), stroke_width="6.5", stroke_linejoin="round")
    art.text(80, 56, "VIP", 36, ink=mix(colour, INK, 0.7))
    art.gem(80, 88, 9, colour)
    if rank >= 4:
        art.crown(80, 19, 40, colour)
    return art


def pictures():
    for rank, (name, colour) in enumerate(TIERS.items()):
        yield Picture(f"dialogs.vip.{name}", badge(rank, colour), trim=False)
