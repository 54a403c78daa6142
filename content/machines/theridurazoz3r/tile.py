"""Golden Sevens in the lobby."""

from machines.parts.tile import heading, tile

ATLAS = "externalMachines"

TITLE, BODY = "Golden Sevens", "#5a1fa8"


def sevens(art, x, y):
    for dx, size, turn in (-62, 74, -9), (62, 74, 9), (0, 94, 0):
        with art.at(x + dx, y + (5 if dx else 0), 1, turn):
            art.letter(0, 0, "7", size, "#f0264f")


def pictures():
    yield tile("theridurazoz3r", TITLE, "#e0a0ff 0,#8f35e8 .45,#32087a 1", BODY, sevens)
    yield heading("theridurazoz3r", TITLE, BODY)
