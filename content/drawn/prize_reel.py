"""The back of the last reel, where a prize is drawn: its wall, and the frame in which the prize lands."""

from builder.drawing import Drawing, centred
from kit import Art
from kit.palette import GOLD, INK


def wall_tile():
    """Buttoned velvet, which joins itself on all sides."""
    size, half = 44, 22
    art = Art(size, size)
    art.rr(-2, -2, size + 4, size + 4, 0, "#4c0d42")
    art.path(f"M{half} 0L{size} {half} {half} {size} 0 {half}Z", art.rad("#962060 0,#5d1148 1", 0.5, 0.4, 0.6))
    art.path(f"M{half} 0L{size} {half} {half} {size} 0 {half}Z", stroke=INK, stroke_width="1", opacity=".55")
    for x, y in (half, 0), (size, half), (half, size), (0, half):
        art.circle(x, y, 2, "#ffcf7a", stroke=INK, stroke_width=".6")
    return art


def target(height):
    """Gold around a cell, with a ruby pointer on either side."""
    width, margin = 126, 18
    art = Art(width + 2 * margin, height + 2 * margin)
    frame = margin, margin, width, height, 12
    for thickness, strength in (24, 0.12), (17, 0.22):
        art.rr(*frame, stroke="#ffb070", stroke_width=thickness, opacity=strength)
    art.rr(*frame, stroke=INK, stroke_width="9.5")
    art.rr(*frame, stroke=art.lin(GOLD), stroke_width="6.5")
    for x, turn in (margin, 0), (margin + width, 180):
        with art.at(x, art.h / 2, 1, turn):
            art.path("M-12 -15L13 0 -12 15Z", art.lin(GOLD), stroke=INK, stroke_width="1.8", stroke_linejoin="round")
            art.path("M-8 -8.5L6 0 -8 8.5Z", "#e8255f", stroke=INK, stroke_width=".8", stroke_linejoin="round")
    return art


def drawings():
    yield Drawing("CommonWallTileI", wall_tile(), scale=1)
    yield centred("PrizeTargetBorderA", target(120), scale=1)
    yield centred("PrizeTargetBorderSquashedA", target(92), scale=1)
