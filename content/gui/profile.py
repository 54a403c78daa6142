"""What frames the pictures of players in the tournament."""

from builder.sheet import Picture
from kit import Art
from kit.palette import GOLD, INK

ATLAS = "gui"


def frame(size, edge, radius, metal=GOLD):
    art = Art(size, size)
    at, side = 1.5 + edge / 2, size - 3 - edge
    art.rr(at, at, side, side, radius, stroke=INK, stroke_width=f"{edge + 3:g}")
    art.rr(at, at, side, side, radius, stroke=art.lin(metal), stroke_width=f"{edge:g}")
    return art


def pictures():
    yield Picture("leaderboard.profiles.frame", frame(192, 7, 19), trim=False)
    chosen = Art(128, 128)
    chosen.rr(6, 6, 116, 116, 14, stroke="#7dff5a", stroke_width="9", opacity=".8", filter=chosen.blur(2.5))
    chosen.rr(6, 6, 116, 116, 14, stroke=INK, stroke_width="8")
    chosen.rr(6, 6, 116, 116, 14, stroke=chosen.lin("#d9ff8a 0,#7fdc3c .5,#23a236 1"), stroke_width="5.5")
    yield Picture("leaderboard.profiles.selected", chosen, trim=False)
    star, edit = Art(64, 64), Art(52, 54)
    star.icon("star", 32, 32, 62)
    edit.round(26, 25, 24, "purple")
    edit.icon("pencil", 26, 24, 26, outline=0.4)
    cup = Art(440, 400)  # where nobody stands yet
    cup.glow(220, 200, 200, "#ff9a3c", 0.55)
    cup.rays(220, 200, 200, 18, "#ffd76a", 0.3)
    cup.icon("trophy", 220, 205, 230)
    for x, y, size in (110, 110, 24), (330, 90, 30), (345, 260, 18):
        cup.twinkle(x, y, size)
    yield Picture("leaderboard.invitation", cup, trim=False)
    yield Picture("dialogs.levelup.legacystar", star, trim=False)
    yield Picture("forms.formedit", edit, trim=False)
