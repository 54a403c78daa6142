"""The machines' tiles in the lobby. Each is a small stage: sky, rays, a hero with two companions, the name."""

from builder.sheet import Picture
from kit import Art
from kit.palette import INK, mix

ATLAS = "externalMachines"

WIDTH, HEIGHT = 256, 127  # 160 x 79 layout units; the lobby puts its own frame around it


def roses(art, x, y):
    for side in -1, 1:
        art.rose(x + side * 74, y + 6, 25, "#f0264f")
    art.icon("princess-light", x, y - 2, 108)
    for side in -1, 1:
        art.rose(x + side * 42, y + 32, 17, "#ff86ac", 2)


def trio(hero, companion, other=None, size=98):
    def draw(art, x, y):
        art.icon(companion, x - 74, y + 8, 62, turn=-12)
        art.icon(other or companion, x + 74, y + 8, 62, turn=12)
        art.icon(hero, x, y, size)

    return draw


def hoard(art, x, y):
    for dx, coins, r in (-94, 3, 20), (-58, 4, 21), (58, 4, 21), (94, 3, 20):
        art.stack(x + dx, y + 42, r, coins)
    art.icon("dragon-face", x, y, 98)
    art.gem(x - 74, y + 40, 12, "#2f8df0")
    art.gem(x + 78, y + 41, 11, "#2db35a", 6)


def sevens(art, x, y):
    for dx, size, turn in (-62, 74, -9), (62, 74, 9), (0, 94, 0):
        with art.at(x + dx, y + (5 if dx else 0), 1, turn):
            art.letter(0, 0, "7", size, "#f0264f")


def frog(art, x, y):
    for side in -1, 1:
        art.icon("lotus", x + side * 70, y + 18, 56)
    art.icon("frog", x, y + 10, 84)
    art.crown(x, y - 28, 46)


# id: name, sky from top to bottom, body of the title, scene
MACHINES = {
    "crownofroses": ("CROWN OF ROSES", "#ff7fb0 0,#d81e6a .5,#5a0a48 1", "#a01350", roses),
    "tigertemple": ("TIGER TEMPLE", "#b6ee4a 0,#16a04a .5,#06483a 1", "#0f6b3c", trio("tiger-face", "lotus")),
    "dragonshoard": ("DRAGON'S HOARD", "#ffc040 0,#ee4420 .5,#6b0a2c 1", "#a3231c", hoard),
    "candycarousel": (
        "CANDY CAROUSEL",
        "#ffc2e6 0,#ff5cae .5,#8f209a 1",
        "#c2307f",
        trio("carousel-horse", "lollipop", "cupcake"),
    ),
    "pearlpirates": (
        "PEARL PIRATES",
        "#86ecff 0,#1490ea .5,#0c2f8f 1",
        "#155a9c",
        trio("oyster", "parrot", "compass"),
    ),
    "goldensevens": ("GOLDEN SEVENS", "#e0a0ff 0,#8f35e8 .45,#32087a 1", "#5a1fa8", sevens),
    "frogprince": ("FROG PRINCE", "#ffe95c 0,#3fbc6a .5,#07505a 1", "#1a7a3a", frog),
    "moonmasquerade": (
        "MOON MASQUERADE",
        "#c9b0ff 0,#5a3fc2 .5,#1c1260 1",
        "#3f2a9c",
        trio("performing-arts", "crescent-moon"),
    ),
}


def tile(name, sky, body, scene):
    art = Art(WIDTH, HEIGHT)
    middle = WIDTH / 2
    with art.clip(f'<rect width="{WIDTH}" height="{HEIGHT}" rx="15"/>'):
        art.rr(0, 0, WIDTH, HEIGHT, 0, art.lin(sky))
        art.glow(middle, 50, 130, "#fff3c0", 0.45)
        art.rays(middle, 50, 190, 16, "#fff6d0", 0.36, 8)
        deep = mix(sky.split(",")[-1].split()[0], INK, 0.35)
        art.rr(0, HEIGHT * 0.58, WIDTH, HEIGHT * 0.45, 0, art.lin(f"{deep}/0 0,{deep}/.92 .62"))
        scene(art, middle, 50)
    art.inner_shadow(0, 0, WIDTH, HEIGHT, 15, 4, 0.4)
    art.rr(1, 1, WIDTH - 2, HEIGHT - 2, 14, stroke=art.lin("#fff/.8 0,#fff/.1 .3,#fff/.1 1"), stroke_width="1.6")
    art.logo(middle, HEIGHT - 20, name, 28, body=body, bend=0.0002, fit=WIDTH - 40)
    return art


def pictures():
    for machine, look in MACHINES.items():
        yield Picture(f"machine.{machine}.LobbyTile", tile(*look), trim=False)
