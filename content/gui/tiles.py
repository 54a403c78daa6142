"""The tiles of machines that have no folder of their own yet. The server announces them as coming soon."""

from machines.parts.tile import tile, trio

ATLAS = "externalMachines"


def sevens(art, x, y):
    for dx, size, turn in (-62, 74, -9), (62, 74, 9), (0, 94, 0):
        with art.at(x + dx, y + (5 if dx else 0), 1, turn):
            art.letter(0, 0, "7", size, "#f0264f")


def frog(art, x, y):
    for side in -1, 1:
        art.icon("lotus", x + side * 70, y + 18, 56)
    art.icon("frog", x, y + 10, 84)
    art.crown(x, y - 28, 46)


# template: name, sky from top to bottom, body of the title, scene
MACHINES = {
    "theridurazoz3r": ("GOLDEN SEVENS", "#e0a0ff 0,#8f35e8 .45,#32087a 1", "#5a1fa8", sevens),
    "royalribbit": ("FROG PRINCE", "#ffe95c 0,#3fbc6a .5,#07505a 1", "#1a7a3a", frog),
    "darkembrace": (
        "MOON MASQUERADE",
        "#c9b0ff 0,#5a3fc2 .5,#1c1260 1",
        "#3f2a9c",
        trio("performing-arts", "crescent-moon"),
    ),
}
LIKE = {"theridurazoz3r": "wildcometstar"}  # the built machine beside which the lobby lists it, if not the first


def pictures():
    for template, look in MACHINES.items():
        yield tile(template, *look)
        yield tile(template, *look, coming_soon=True)
