"""The portraits of players who have no picture of their own: people and animals, no two alike."""

from dataclasses import dataclass

from builder.sheet import Picture
from gui import beasts
from kit import Art
from kit.palette import INK, mix
from kit.queen import Face
from machines.africa import lion
from machines.ashtaria2 import dragon
from machines.dog import puppy
from machines.goldheist import raccoon
from machines.parts import men
from machines.parts.men import Man
from machines.royalribbit import frog

ATLAS = "gui"

SIZE = 180
FINE = 0.44  # of the size in which the kit draws a face

PALE, FAIR, PEACH, OLIVE, TAN, BROWN, DARK, DEEP = (
    "#ffe4d6", "#ffd3b4", "#f8bf98", "#e2ac7c", "#c98a5a", "#a4683f", "#7d4a2c", "#5a3222"
)  # fmt: skip
BLACK, COCOA, CHESTNUT, COPPER, HONEY, BLOND, SILVER, SNOW, PLUM = (
    "#2e2030", "#4c2c22", "#7c4023", "#c4552a", "#d08f3a", "#f2c85e", "#a9a4b4", "#eceaf2", "#8a2f78"
)  # fmt: skip


@dataclass(frozen=True)
class Person:
    skin: str
    hair: str  # its style, of HAIR
    colour: str
    clothes: str
    backdrop: str
    beard: str = ""  # one of BEARDS, or a moustache alone
    wears: tuple = ()
    neck: str = "round"  # or shirt, suit, straps
    lashes: bool = False
    mouth: str = "smile"  # or grin, closed
    is_old: bool = False

    @property
    def iris(self):
        """The darker the skin, the darker the eyes."""
        return {PALE: "#3a8ad0", FAIR: "#4a9a5a", PEACH: "#8a5a2c"}.get(self.skin, "#6a3414")


@dataclass(frozen=True)
class Animal:
    who: str  # one of REGULARS, or of beasts.py
    backdrop: str
    wears: str = ""
    at: tuple = (0, -50)  # where it sits, from the middle
    turn: float = 0
    size: float = 46


FACE = "M0 -35C-25 -35 -33 -16 -32 3C-31 24 -16 40 0 40C16 40 31 24 32 3C33 -16 25 -35 0 -35Z"

# Behind the head and on it; what ends in ~ is drawn on both sides.
HAIR = {
    "bald": ("", ""),
    "short": ("", "M-34 2C-39 -34 -21 -50 2 -49C27 -49 39 -32 34 2C32 -10 30 -17 23 -24C8 -19 -12 -20 -22 -25C-29 -18 -32 -10 -34 2Z"),
    "parted": ("", "M-34 4C-41 -32 -18 -52 7 -49C32 -48 38 -26 34 4C32 -7 31 -13 27 -20C9 -15 -8 -21 -16 -31C-20 -20 -31 -14 -34 4Z"),
    "quiff": ("", "M-34 2C-39 -22 -32 -38 -16 -42C-8 -60 24 -62 33 -45C38 -36 37 -14 34 2C32 -10 30 -18 25 -25C8 -29 -10 -25 -25 -22C-30 -16 -32 -8 -34 2Z"),
    "fringe": ("", "M-34 6C-41 -32 -20 -51 1 -50C24 -51 40 -31 34 6C33 -4 31 -9 28 -13L20 -19L13 -12L4 -19L-4 -12L-13 -19L-20 -12L-28 -15Q-33 -8 -34 6Z"),
    "long": (
        "M0 -50C-42 -51 -46 -12 -43 14C-42 40 -50 58 -46 76Q0 92 46 76C50 58 42 40 43 14C46 -12 42 -51 0 -50Z",
        "M2 -49C-36 -53 -45 -18 -37 20C-35 -2 -22 -20 2 -32Z~",
    ),
    "wavy": (
        "M0 -51C-36 -54 -50 -26 -45 -4C-58 8 -42 22 -52 36C-62 54 -44 70 -30 66Q0 74 30 66C44 70 62 54 52 36C42 22 58 8 45 -4C50 -26 36 -54 0 -51Z",
        "M14 -50C-30 -56 -47 -20 -38 14C-34 -6 -16 -18 14 -34C24 -22 36 -14 38 12C47 -20 38 -48 14 -50Z",
    ),
    "bob": (
        "M0 -51C-44 -51 -50 -8 -46 34Q-30 46 0 40Q30 46 46 34C50 -8 44 -51 0 -51Z",
        "M-36 10C-42 -31 -22 -51 0 -51C22 -51 42 -31 36 10C35 -5 33 -11 30 -15Q0 -7 -30 -15C-33 -11 -35 -5 -36 10Z",
    ),
    "pixie": ("", "M-35 8C-43 -28 -22 -54 6 -51C32 -50 41 -26 35 8C33 -6 31 -12 29 -18C18 -28 10 -30 8 -32C0 -16 -18 -8 -28 -8C-32 -4 -34 0 -35 8Z"),
    "bun": ("M0 -79A16 16 0 0 1 0 -47A16 16 0 0 1 0 -79Z", "M0 -49C-30 -50 -41 -26 -35 6C-31 -12 -18 -28 0 -30Z~"),
    "tail": (
        "M18 -50C56 -60 66 -20 54 8C48 26 58 40 50 58C34 50 32 30 36 10C40 -10 30 -30 18 -32Z",
        "M-35 6C-42 -30 -20 -51 4 -50C30 -50 40 -28 35 6C32 -10 26 -20 20 -26C4 -18 -18 -16 -27 -14C-32 -8 -34 -2 -35 6Z",
    ),
    "swept": (
        "M0 -50C-40 -50 -45 -12 -42 10L-40 40Q-26 30 -22 10H22Q26 30 40 40L42 10C45 -12 40 -50 0 -50Z",
        "M-35 10C-43 -26 -26 -53 4 -51C34 -50 43 -22 35 10C33 -8 24 -22 10 -31C-6 -22 -32 -16 -35 10Z",
    ),
}
LOCKS = {  # hair of many locks: those behind the head, and those over the brow
    "curls": (
        [(-34, -18, 13), (34, -18, 13), (-36, 0, 10), (36, 0, 10)],
        [(-27, -31, 13), (27, -31, 13), (-11, -41, 14), (11, -41, 14), (0, -33, 11)],
    ),
    "cloud": (
        [(-44, 2, 20), (44, 2, 20), (-44, -24, 22), (44, -24, 22), (-28, -46, 23), (28, -46, 23), (0, -54, 24), (-38, 24, 16), (38, 24, 16)],
        [(-24, -32, 12), (24, -32, 12), (-8, -37, 12), (9, -37, 12)],
    ),
    "ringlets": (
        [(-40, 14, 13), (40, 14, 13), (-44, 34, 13), (44, 34, 13), (-38, 54, 14), (38, 54, 14), (-40, -10, 15), (40, -10, 15), (-30, -34, 18), (30, -34, 18)],
        [(-26, -30, 13), (26, -30, 13), (-9, -40, 14), (10, -40, 14)],
    ),
    "braids": (
        [(s * x, y, 8.5) for s in (-1, 1) for x, y in ((37, 10), (40, 23), (42, 36), (42, 49), (40, 62))],
        [],
    ),
}
BEARDS = {
    "full": "M-32 2C-34 34 -18 52 0 52C18 52 34 34 32 2C29 14 24 19 14 17Q0 13 -14 17C-24 19 -29 14 -32 2Z",
    "long": "M-32 2C-36 40 -16 74 0 76C16 74 36 40 32 2C29 14 24 19 14 17Q0 13 -14 17C-24 19 -29 14 -32 2Z",
    "goatee": "M-13 26C-14 42 -8 50 0 50C8 50 14 42 13 26Q0 36 -13 26Z",
}


def backdrop(art, colour):
    art.rr(0, 0, SIZE, SIZE, 16, art.rad(f"{mix(colour, '#ffffff', 0.5)} 0,{colour} .6,{mix(colour, '#2a0a4c', 0.45)} 1", 0.5, 0.4, 0.75))
    with art.clip(f'<rect width="{SIZE}" height="{SIZE}" rx="16"/>'):
        art.rays(SIZE / 2, SIZE * 0.45, SIZE * 0.75, 14, "#ffffff", 0.16)


def strand(art, colour):
    return art.lin(f"{mix(colour, '#ffe0b8', 0.42)} 0,{colour} .5,{mix(colour, '#1a0418', 0.5)} 1")


def hair(art, d, colour):
    line = dict(stroke=INK, stroke_width="3", stroke_linejoin="round")
    if d.endswith("~"):
        art.mirrored(d[:-1], strand(art, colour), **line)
    elif d:
        art.path(d, strand(art, colour), **line)


def locks(art, places, colour):
    for x, y, r in places:
        art.circle(x, y, r + 1.6, INK)
    for x, y, r in places:
        art.circle(x, y, r, art.rad(f"{mix(colour, '#ffe0b8', 0.4)} 0,{colour} .6,{mix(colour, '#1a0418', 0.45)} 1", 0.5, 0.5, 0.62, 0.38, 0.28))


def clothes(art, who):
    high, low = mix(who.clothes, "#ffffff", 0.35), mix(who.clothes, "#1a021c", 0.5)
    line = dict(stroke=INK, stroke_width="3", stroke_linejoin="round")
    shade = mix(who.skin, "#8a2c2c", 0.35)
    art.path("M-13 28V54Q0 68 13 54V28Z", art.lin(f"{shade} 0,{who.skin} 1"), **line)
    if who.neck == "straps":
        art.path("M-62 96C-62 66 -42 58 -14 54Q0 66 14 54C42 58 62 66 62 96Z", art.lin(f"{who.skin} 0,{shade} 1"), **line)
        art.path("M-46 96L-40 66L-30 62Q-22 80 0 80Q22 80 30 62L40 66L46 96Z", art.lin(f"{high} 0,{who.clothes} .5,{low} 1"), **line)
        for i in range(-4, 5):
            art.circle(i * 5.2, 70 - i * i * 0.75, 2.6, "#fff4dc", stroke=INK, stroke_width=".8")
        return
    art.path("M-62 96C-62 66 -42 58 -15 52Q0 70 15 52C42 58 62 66 62 96Z", art.lin(f"{high} 0,{who.clothes} .45,{low} 1"), **line)
    if who.neck in ("shirt", "suit"):
        if who.neck == "suit":
            art.path("M-15 54L0 96L15 54Q0 70 -15 54Z", "#fff8ec", **line)
            art.path("M-4 68H4L7 90L0 96L-7 90Z", "#d42a5f", stroke=INK, stroke_width="2")
        collar = "#fff8ec" if who.neck == "suit" else high
        art.mirrored("M-15 50L-1 68L-14 78L-24 58Z", collar, **line)
    else:
        art.path("M-17 53Q0 73 17 53", stroke=high, stroke_width="4", stroke_linecap="round")


def face(art, who):
    skin, shade, deep = who.skin, mix(who.skin, "#b0382c", 0.32), mix(who.skin, "#6a1428", 0.5)
    for side in -1, 1:
        art.ellipse(side * 33, 4, 6.5, 9, art.lin(f"{skin} 0,{shade} 1"), stroke=INK, stroke_width="2.6")
    art.path(FACE, art.lin(f"{mix(skin, '#ffffff', 0.25)} 0,{skin} .5,{shade} 1"), stroke=INK, stroke_width="3")
    art.mirrored("M-31 8C-28 24 -14 38 -2 39C-14 33 -26 22 -31 8Z", deep, opacity=".25")
    for side in -1, 1:
        art.glow(side * 19, 17, 11, mix(skin, "#ff2858", 0.5), 0.6)
    if who.is_old:
        lines = dict(stroke=deep, stroke_width="1.7", stroke_linecap="round", opacity=".8")
        art.mirrored("M-26 9Q-22 13 -17 12M-29 -2L-33 -4M-29 2L-33 2M-15 18Q-20 23 -18 29", "none", **lines)
    if who.beard in BEARDS:  # a moustache comes with each
        hair(art, BEARDS[who.beard], who.colour)
    with art.at(0, 2, FINE):
        features(art, who, deep)
    if who.beard:
        art.mirrored("M0 17C-8 13 -17 18 -20 25C-12 26 -4 24 0 21Z", strand(art, who.colour), stroke=INK, stroke_width="1.6")


def features(art, who, deep):
    """Those of the queens, or of the men beside them."""
    brow = SILVER if who.colour == SNOW else who.colour
    if who.lashes:
        lips = mix("#d42a50", who.skin, 0.15)
        look = Face(who.skin, {"grin": "laugh", "closed": "closed"}.get(who.mouth, "smile"), lips, mix(who.skin, "#a8387a", 0.5))
        for side in -1, 1:
            art.eye(side, who.iris, brow, look)
        art.path("M-6 22Q0 29 7 22", "none", stroke=deep, stroke_width="3.6", stroke_linecap="round")
        art.mouth(look)
        return
    look = Man(who.skin, brow, who.iris, mouth="half" if who.mouth == "closed" else "laugh")
    men.nose(art, who.skin, mix(who.skin, "#b8483c", 0.4), deep)
    men.mouth(art, look, deep)
    for side in -1, 1:
        men.eye(art, look, side)
        men.brow(art, look, side)


def glasses(art, frame="#3a1430", glass="#bfe8ff", opacity=0.3, square=False):
    for side in -1, 1:
        if square:
            art.rr(side * 14 - 11, -8, 22, 18, 5, glass, fill_opacity=opacity, stroke=frame, stroke_width="3")
        else:
            art.circle(side * 14, 1, 10.5, glass, fill_opacity=opacity, stroke=frame, stroke_width="3")
        art.path(f"M{side * 25} -1L{side * 32} -3", stroke=frame, stroke_width="2.6")
    art.path("M-4 -1Q0 -4 4 -1", stroke=frame, stroke_width="2.6")


def hat(art, kind, colour="#d42a5f"):
    """Its lower edge lies on the brow, at 0."""
    high, low = mix(colour, "#ffffff", 0.4), mix(colour, "#1a021c", 0.5)
    fill, line = art.lin(f"{high} 0,{colour} .5,{low} 1"), dict(stroke=INK, stroke_width="3", stroke_linejoin="round")
    if kind == "cap":
        art.path("M-36 2C-38 -34 -18 -38 0 -38C20 -38 38 -32 36 2Z", fill, **line)
        art.path("M-30 -2Q0 -12 36 -4C54 0 58 8 52 10Q20 -2 -30 4Z", art.lin(f"{colour} 0,{low} 1"), **line)
        art.circle(0, -38, 4, high, stroke=INK, stroke_width="2")
    elif kind == "beanie":
        art.path("M-36 -2C-38 -34 -18 -42 0 -42C18 -42 38 -34 36 -2Z", fill, **line)
        art.rr(-39, -10, 78, 16, 7, art.lin(f"{high} 0,{colour} 1"), **line)
        locks(art, [(0, -46, 9)], "#fff4dc")
    elif kind == "straw":
        art.path("M-26 -2C-28 -34 -16 -38 0 -38C16 -38 28 -34 26 -2Z", art.lin("#fff0b0 0,#f2c85e .5,#b5782a 1"), **line)
        art.path("M-27 -12H27V-2H-27Z", colour, **line)
        art.ellipse(0, 1, 54, 9, art.lin("#fff0b0 0,#f2c85e .5,#b5782a 1"), **line)
    elif kind == "beret":
        art.path("M-38 0C-54 -22 -26 -42 8 -38C44 -36 52 -8 36 0Q0 -10 -38 0Z", fill, **line)
        art.path("M6 -38L10 -47", stroke=INK, stroke_width="5", stroke_linecap="round")
    elif kind == "top":
        art.path("M-22 0L-25 -44Q0 -52 25 -44L22 0Z", art.lin("#6a3a78 0,#3a1848 .4,#1e0a2a 1"), **line)
        art.path("M-23 -12Q0 -6 23 -12V-2Q0 4 -23 -2Z", colour, **line)
        art.path("M-38 -4Q0 10 38 -4Q42 6 0 10Q-42 6 -38 -4Z", art.lin("#6a3a78 0,#1e0a2a 1"), **line)
    elif kind == "cowboy":
        art.path("M-26 0C-30 -30 -20 -42 -8 -36Q0 -30 8 -36C20 -42 30 -30 26 0Z", art.lin("#d8a068 0,#9a5a2c .6,#5c2c18 1"), **line)
        art.path("M-56 -10Q-46 8 0 8Q46 8 56 -10Q58 12 0 14Q-58 12 -56 -10Z", art.lin("#d8a068 0,#8a4a24 1"), **line)
        art.path("M-27 -8Q0 0 27 -8V0Q0 8 -27 0Z", colour, stroke=INK, stroke_width="2")
    elif kind == "turban":
        art.path("M-37 6C-44 -34 -20 -52 0 -52C20 -52 44 -34 37 6Q16 -12 0 -14Q-16 -12 -37 6Z", fill, **line)
        for d in "M-35 -4Q-10 -22 2 -50", "M-30 -22Q-8 -34 8 -51", "M35 -4Q14 -14 0 -14":
            art.path(d, stroke=low, stroke_width="2.6", stroke_linecap="round")
        art.gem(0, -20, 7, "#2f8df0")
    elif kind == "scarf":
        art.path(
            "M0 -50C-46 -52 -52 -6 -46 26C-44 52 -60 62 -52 74Q0 92 52 74C60 62 44 52 46 26C52 -6 46 -52 0 -50Z"
            "M0 -22C26 -22 32 0 30 16C28 36 14 50 0 50C-14 50 -28 36 -30 16C-32 0 -26 -22 0 -22Z",
            fill, fill_rule="evenodd", **line,
        )  # fmt: skip
        art.path("M-40 52Q-10 74 34 58M-42 30Q-38 50 -16 62", stroke=low, stroke_width="3", stroke_linecap="round")


def headphones(art):
    art.path("M-37 2C-40 -60 40 -60 37 2", stroke=INK, stroke_width="11")
    art.path("M-37 2C-40 -60 40 -60 37 2", stroke="#f4486b", stroke_width="6")
    for side in -1, 1:
        art.rr(side * 38 - 7, -8, 14, 26, 7, art.lin("#ffb0b8 0,#f4486b .5,#8a0f34 1"), stroke=INK, stroke_width="3")


WORN = {
    "round glasses": lambda art: glasses(art),
    "square glasses": lambda art: glasses(art, "#7a2438", square=True),
    "gold glasses": lambda art: glasses(art, "#d08a1c"),
    "sunglasses": lambda art: glasses(art, "#2b0a24", "#3a1a58", 0.95, True),
    "headphones": headphones,
    "flower": lambda art: art.rose(30, -28, 12, "#ff5a8c", 2),
    "yellow flower": lambda art: art.rose(-30, -28, 12, "#ffb52e", 2),
    "bow": lambda art: art.icon("ribbon", 22, -42, 36, turn=14),
    "earrings": lambda art: [art.gem(side * 35, 20, 5.5, "#2f8df0") for side in (-1, 1)],
    "gold rings": lambda art: [art.circle(side * 36, 20, 6, stroke="#ffc342", stroke_width="3") for side in (-1, 1)],
    "band": lambda art: art.path("M-36 -14Q0 -32 36 -14", stroke="#4fb8f5", stroke_width="8"),
}
HATS = {
    "red cap": ("cap", "#e0304c"), "blue cap": ("cap", "#2f7df0"), "beanie": ("beanie", "#2a9a8a"), "straw hat": ("straw", "#d42a5f"),
    "beret": ("beret", "#8a2fb8"), "cowboy hat": ("cowboy", "#d42a5f"), "turban": ("turban", "#e8732c"), "pink scarf": ("scarf", "#e86a9c"),
    "teal scarf": ("scarf", "#1f9a9a"), "top hat": ("top", "#d42a5f"), "green beanie": ("beanie", "#5aa83a"),
}  # fmt: skip


def person(who):
    art = Art(SIZE, SIZE)
    backdrop(art, who.backdrop)
    with art.clip(f'<rect width="{SIZE}" height="{SIZE}" rx="16"/>'), art.at(SIZE / 2, 88, 1.08):
        behind, before = HAIR.get(who.hair, ("", ""))
        hair(art, behind, who.colour)
        locks(art, LOCKS.get(who.hair, ((), ()))[0], who.colour)
        clothes(art, who)
        if who.hair in ("braids", "ringlets"):
            locks(art, [each for each in LOCKS[who.hair][0] if each[1] > 20], who.colour)
        face(art, who)
        hair(art, HAIR["bun"][1] if who.hair == "braids" else before, who.colour)
        locks(art, LOCKS.get(who.hair, ((), ()))[1], who.colour)
        for thing in who.wears:
            if thing in HATS:
                with art.at(0, 0 if HATS[thing][0] == "scarf" else -17):
                    hat(art, *HATS[thing])
            else:
                WORN[thing](art)
    return art


# Who is also met at a machine looks as he does there: how he is drawn, where his feet stand, and his size.
REGULARS = {
    "dragon": (lambda art: dragon.DRAGON.draw(art, dragon.REST), (90, 236), 1),
    "frog": (lambda art: frog.FROG.draw(art), (90, 222), 1.05),
    "lion": (lambda art: lion.LION.draw(art, lion.REST), (107, 190), 1.2),
    "puppy": (lambda art: puppy.PUPPY.draw(art, puppy.REST), (90, 216), 1.25),
    "raccoon": (lambda art: raccoon.RACCOON.draw(art, raccoon.STANDING, without=("tail",)), (90, 236), 1),
}


def animal(one):
    art = Art(SIZE, SIZE)
    backdrop(art, one.backdrop)
    draw, place, size = REGULARS.get(one.who) or (getattr(beasts, one.who), (90, 98), 1.15)
    with art.clip(f'<rect width="{SIZE}" height="{SIZE}" rx="16"/>'), art.at(*place, size):
        draw(art)
    if one.wears:
        with art.at(90 + one.at[0], 98 + one.at[1], one.size / 46, one.turn):
            if one.wears == "crown":
                art.crown(0, -10, 50)
            elif one.wears in HATS:
                hat(art, *HATS[one.wears])
            elif one.wears == "rose":
                art.rose(0, 0, 13, "#ff4a7c", 2)
            elif one.wears in WORN:
                WORN[one.wears](art)
            else:
                art.icon(one.wears, 0, 0, 46)
    return art


PINK, CORAL, AMBER, LIME, JADE, SKY, INDIGO, VIOLET, ROSE, SAND = (
    "#ff8fb8", "#ff7a5c", "#ffb03a", "#8fd04a", "#3fbf9a", "#5ab8f5", "#6a7af0", "#a868ee", "#d84a8a", "#d8a878"
)  # fmt: skip

PORTRAITS = [
    Person(FAIR, "wavy", CHESTNUT, "#d42a5f", SKY, neck="straps", lashes=True, wears=("flower",)),
    Person(TAN, "quiff", BLACK, "#2f8df0", AMBER, neck="shirt", mouth="grin"),
    Animal("fox", JADE, "top hat", (0, -46)),
    Person(DARK, "cloud", BLACK, "#ffb52e", ROSE, lashes=True, wears=("gold rings",), mouth="grin"),
    Animal("cat", VIOLET, "crown", (0, -44)),
    Person(PALE, "short", SILVER, "#6a4ad8", LIME, "full", ("round glasses",), "shirt", is_old=True),
    Animal("panda", CORAL, "rose", (34, -42)),
    Person(OLIVE, "long", BLACK, "#2a9a8a", PINK, lashes=True, wears=("earrings",)),
    Person(BROWN, "bald", BLACK, "#f4486b", SKY, "full", (), "suit", mouth="grin"),
    Animal("owl", INDIGO, "graduation-cap", (0, -52)),
    Person(FAIR, "bob", COPPER, "#3fbf6a", VIOLET, lashes=True, wears=("square glasses",)),
    Animal("puppy", AMBER, "blue cap", (0, -40)),
    Person(PEACH, "parted", HONEY, "#1f74d1", CORAL, neck="suit", mouth="closed"),
    Person(DEEP, "braids", BLACK, "#e86a2c", JADE, lashes=True, mouth="grin", wears=("band",)),
    Animal("lion", ROSE, "sunglasses", (0, -7), size=58),
    Person(TAN, "bald", BLACK, "#8a2fb8", LIME, wears=("pink scarf",), lashes=True),
    Person(PALE, "fringe", BLOND, "#f4486b", INDIGO, wears=("headphones",), mouth="grin"),
    Animal("koala", PINK, "ribbon", (0, -44)),
    Person(OLIVE, "curls", COCOA, "#e8a02c", VIOLET, "goatee", (), "shirt"),
    Animal("penguin", SKY, "beanie", (0, -42)),
    Person(FAIR, "bun", SNOW, "#a86ad8", AMBER, lashes=True, wears=("gold glasses",), is_old=True),
    Person(BROWN, "short", BLACK, "#2a9a5a", PINK, "goatee", ("red cap",)),
    Animal("tiger", JADE, "rose", (-38, -40)),
    Person(PEACH, "tail", BLOND, "#2f8df0", CORAL, lashes=True, mouth="grin"),
    Animal("rabbit", LIME, "ribbon", (28, -38)),
    Person(TAN, "bald", COCOA, "#1f4ab0", SKY, "full", ("turban",), "suit"),
    Person(DARK, "pixie", PLUM, "#ffd24a", INDIGO, lashes=True, wears=("gold rings",)),
    Animal("bear", SAND, "straw hat", (0, -40)),
    Person(PALE, "ringlets", COPPER, "#2a9a8a", ROSE, neck="straps", lashes=True, mouth="grin"),
    Animal("frog", PINK, "crown", (0, -44)),
    Person(FAIR, "bald", SNOW, "#b0402c", JADE, "long", (), "shirt", is_old=True, mouth="closed"),
    Person(OLIVE, "swept", CHESTNUT, "#d42a8c", SKY, neck="straps", lashes=True, wears=("straw hat",)),
    Animal("unicorn", VIOLET),
    Person(DEEP, "curls", BLACK, "#4fb8f5", AMBER, wears=("square glasses",), mouth="grin", neck="shirt"),
    Animal("hamster", CORAL, "red cap", (0, -40)),
    Person(PEACH, "long", PLUM, "#6a2cc4", LIME, lashes=True, wears=("beret",)),
    Person(TAN, "parted", SILVER, "#3a3a58", ROSE, "moustache", (), "suit", is_old=True),
    Animal("monkey", SKY, "top hat", (0, -46)),
    Person(BROWN, "long", COCOA, "#f4486b", JADE, lashes=True, neck="straps", wears=("yellow flower",)),
    Animal("polar_bear", INDIGO, "green beanie", (0, -42)),
    Person(PALE, "quiff", COPPER, "#2a8a4a", SAND, "full", (), "shirt", mouth="grin"),
    Person(FAIR, "bob", BLACK, "#ffb52e", CORAL, lashes=True, mouth="grin"),
    Animal("parrot", AMBER),
    Person(DARK, "short", BLACK, "#8a2fb8", PINK, wears=("sunglasses",), neck="suit"),
    Animal("raccoon", LIME, "rose", (36, -38)),
    Person(OLIVE, "bald", BLACK, "#e86a9c", INDIGO, wears=("teal scarf", "gold glasses"), lashes=True),
    Person(PEACH, "fringe", COCOA, "#e0304c", SKY, wears=("beanie",), mouth="grin"),
    Animal("pig", VIOLET, "straw hat", (0, -40)),
    Person(TAN, "wavy", BLACK, "#ff7a5c", LIME, lashes=True, wears=("earrings",), mouth="grin"),
    Animal("horse", ROSE),
    Person(FAIR, "swept", HONEY, "#2a6a9a", PINK, "full", ("cowboy hat",), "shirt"),
    Person(DEEP, "bun", SILVER, "#2a9a8a", CORAL, lashes=True, wears=("earrings",), is_old=True, mouth="grin"),
    Animal("dragon", JADE),
    Person(PALE, "tail", BLACK, "#f4486b", AMBER, lashes=True, wears=("headphones",)),
    Animal("hedgehog", SKY),
    Person(BROWN, "fringe", BLACK, "#ffd24a", VIOLET, "moustache", (), "shirt", mouth="closed"),
    Animal("wolf", SAND, "sunglasses", (0, -9), size=68),
    Person(PEACH, "ringlets", BLOND, "#a860ee", JADE, lashes=True, wears=("round glasses",)),
    Animal("flamingo", INDIGO),
    Person(OLIVE, "short", SNOW, "#d42a5f", AMBER, "moustache", ("gold glasses",), "suit", is_old=True, mouth="grin"),
]


def pictures():
    for number, one in enumerate(PORTRAITS, 1):
        art = person(one) if isinstance(one, Person) else animal(one)
        yield Picture(f"leaderboard.profiles.{number}", art, trim=False, density=1)
