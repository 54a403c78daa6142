"""The steward who starts the race with his flag, and the queen of the ship, who has the cup. Their feet stand at 0, 0."""

from kit.palette import GOLD as METAL
from kit.palette import INK, mix
from kit.queen import FACES
from machines.parts import men
from machines.parts.figure import act, flesh, stance
from machines.parts.men import Man
from machines.parts.paint import ball, inked, line
from machines.parts.people import Person, person, womans
from machines.parts.puppet import blink, ease_in, ease_out
from machines.rurazazazude.duck import NAVY

FPS = 30
WHITE = "#ffffff 0,#f8fbff .5,#b8c8e4 1"
CREASE = "#8aa0c8"
BRAID = "#ffc83a"
GREEN = "#2cb84a"
FACE = FACES["rurazazazude"]


def cap(art):
    """White, with a gold anchor."""
    art.path("M-78 -66C-104 -96 -92 -132 -40 -138C0 -146 40 -146 66 -134C100 -120 100 -90 78 -66Q0 -84 -78 -66Z", art.lin(WHITE), **inked(4))
    line(art, "M-66 -92C-40 -112 40 -112 66 -92", CREASE, 3, opacity=".7")
    art.path("M-78 -70Q0 -92 78 -70L76 -46Q0 -66 -76 -46Z", art.lin(f"#4a7ae0 0,{NAVY} .6,#0a1a4a 1"), **inked(4))
    line(art, "M-74 -51Q0 -71 74 -51", BRAID, 4)
    art.path("M-70 -47Q0 -68 70 -47C52 -22 -52 -22 -70 -47Z", art.lin("#3c4468 0,#14142c 1"), **inked(4))
    line(art, "M-48 -42Q0 -54 48 -42", "#a8b8f0", 3, opacity=".7")
    ball(art, 0, -88, 15, BRAID, 3.4)
    line(art, "M0 -96V-80M-6 -91H6M-8 -84Q0 -76 8 -84", INK, 3)


def tunic(art):
    shape = "M-15 -104C-30 -101 -40 -96 -42 -84C-46 -62 -45 -34 -40 -8Q0 6 40 -8C45 -34 46 -62 42 -84C40 -96 30 -101 15 -104Q0 -96 -15 -104Z"
    art.path(shape, art.lin(f"{mix(CREASE, '#ffffff', 0.4)} 0,#ffffff .3,#f4f8ff .65,{CREASE} 1", 1, 0), **inked(2.4))
    line(art, "M0 -94V-2", CREASE, 1.8)
    for y in -82, -64, -46, -28:
        ball(art, 0, y, 3.6, BRAID, 1.2)
    for side in -1, 1:
        line(art, f"M{side * 14} -58H{side * 30}V-42H{side * 14}Z", CREASE, 1.6)
        art.path(f"M{side * 12} -106L{side * 2} -94L{side * 18} -92L{side * 22} -101Z", art.lin(f"#4a7ae0 0,{NAVY} 1"), **inked(1.6))
    line(art, "M-10 -98Q-16 -66 -24 -60", "#e82c44", 2.6)
    art.rr(-31, -62, 13, 7, 3, art.lin(METAL), **inked(1.3))


def belted(art):
    """Open below, where the legs go on."""
    art.path("M-41 -14Q0 0 41 -14C44 2 43 14 39 25Q22 31 3 27L0 20L-3 27Q-22 31 -39 25C-43 14 -44 2 -41 -14Z", art.lin(f"{CREASE} 0,#ffffff .35,#f4f8ff 1"))
    art.mirrored("M41 -14C44 2 43 14 39 25", "none", stroke=INK, stroke_width="2.4", stroke_linecap="round")
    line(art, "M0 28V6", INK, 2.2)
    art.path("M-42 -16Q0 -2 42 -16V-6Q0 8 -42 -6Z", art.lin(f"#4a7ae0 0,{NAVY} 1"), **inked(1.8))
    art.rr(-7, -12, 14, 12, 3, art.lin(METAL), **inked(1.5))


def trousers(art):
    art.path("M-12 72H12C24 72 36 76 37 84Q37 90 31 90H-12Q-16 80 -12 72Z", art.lin("#ffffff 0,#d8e4f4 .6,#8aa0c8 1"), **inked(2.2))
    art.path("M-15 0C-17 26 -14 50 -14 76H15C19 50 25 22 24 0Z", art.lin(f"{CREASE} 0,#ffffff .35,#f4f8ff .6,{CREASE} 1", 1, 0), **inked(2.3))
    line(art, "M3 8Q4 40 2 70", CREASE, 1.6)


def epaulette(art):
    art.path("M-14 1C-14 -12 14 -12 14 1Q0 8 -14 1Z", art.lin(METAL), **inked(1.8))
    for x in -10, -5, 0, 5, 10:
        line(art, f"M{x} 3V10", BRAID, 2.6)


def stripes(art):
    art.path("M-8.6 30Q0 34 8.6 30L7.6 44Q0 48 -7.6 44Z", art.lin(f"#4a7ae0 0,{NAVY} 1"), **inked(1.6))
    for y in 35, 40:
        line(art, f"M-7.4 {y}Q0 {y + 3.6} 7.4 {y}", BRAID, 1.7)


def flag(art):
    """Its stick goes on from the forearm."""
    line(art, "M0 -12V116", INK, 8)
    line(art, "M0 -12V116", "#fff0c0", 4.4)
    ball(art, 0, 118, 5.5, BRAID, 1.8)
    cloth = "M-3 110C-22 118 -38 98 -62 108L-58 48C-38 40 -22 60 -3 50Z"
    art.path(cloth, art.lin(f"{mix(GREEN, '#0a3a1c', 0.4)} 0,{GREEN} .55,{mix(GREEN, '#ffffff', 0.5)} 1", 1, 0.3), **inked(2.4))
    line(art, "M-8 101C-24 107 -40 90 -55 98M-8 58C-24 66 -40 49 -53 56", "#ffffff", 3.4, opacity=".9")
    art.circle(-30, 79, 11, "#ffffff", opacity=".95")


STEWARD = person(
    "Steward",
    Person(
        **men.mans(Man("#d89a6c", "#3a2018", "#5a7a3a", "cropped", "moustache", "laugh", 6)), hat=cap, body=tunic, hips=belted, leg=trousers, sleeve="#f4f8ff",
        shoulder=epaulette, cuff=stripes, glove="#ffffff", prop=flag, shoulders=37, build=1.12,
    ),
)

AT_REST, ON_HIP = (12, 162, 181), (27, -37)
IDLE = act(
    96,
    {
        0: stance(ON_HIP, AT_REST),
        18: stance(ON_HIP, (15, 164, 184), lean=2, nod=5, squash=0.025),
        36: stance(ON_HIP, (10, 160, 179), lean=-2, nod=-6, x=-2),
        50: stance((62, -162), (11, 161, 180), lean=-2, nod=-5),
        64: stance((62, -162), (12, 163, 182), lean=-2, nod=-4),
        80: stance(ON_HIP, (14, 163, 183), squash=0.02),
        95: stance(ON_HIP, AT_REST),
    },
)
HIGH = (158, 174, 178)
START = act(  # he holds his breath for two seconds, and gives them the way
    110,
    {
        0: stance(ON_HIP, AT_REST),
        10: stance(ON_HIP, HIGH, lean=-3, nod=-7, squash=-0.03),
        30: stance(ON_HIP, (160, 176, 184), lean=-4, nod=-6, squash=-0.02),
        54: stance(ON_HIP, (166, 186, 196), lean=-7, nod=-4, squash=-0.05),
        60: (stance(ON_HIP, (84, 70, 60), lean=10, nod=8, squash=0.1), ease_in),
        66: (stance(ON_HIP, (60, 36, 20), lean=12, nod=6, squash=0.08), ease_out),
        80: stance(ON_HIP, (66, 56, 46), lean=6, nod=-4),
        96: stance(ON_HIP, (20, 145, 180), lean=1),
        109: stance(ON_HIP, AT_REST),
    },
    eyes=blink(0.9, 0.06),
)


def gown(art):
    """Of a sailor, in navy."""
    shape = "M-22 -24H22C32 0 50 24 60 52C62 60 62 64 60 66Q0 84 -60 66C-62 64 -62 60 -60 52C-50 24 -32 0 -22 -24Z"
    art.path(shape, art.lin(f"#5a8af0 0,{NAVY} .5,#0a1a4a 1"), **inked(2.6))
    with art.clip(f'<path d="{shape}"/>'):
        for x in -44, -22, 0, 22, 44:
            art.path(f"M{x * 0.3:.0f} -24L{x - 7} 90H{x + 7}Z", "#0a1444", opacity=".5")
        for y, width in (52, 5), (61, 2.6):
            line(art, f"M-66 {y}Q0 {y + 17} 66 {y}", "#ffffff", width)
    art.path("M-23 -28Q0 -20 23 -28V-17Q0 -9 -23 -17Z", art.lin(METAL), **inked(1.8))


def blouse(art):
    art.path("M-8.5 -120V-106Q-28 -101 -33 -92L-29 -76H29L33 -92Q28 -101 8.5 -106V-120Z", flesh(art, FACE.skin), **inked(2.2))
    art.path("M-8 -114Q0 -102 8 -114V-107Q0 -98 -8 -107Z", "#a8583c", opacity=".5")
    shape = "M-15 -104C-28 -102 -34 -96 -34 -86C-34 -66 -26 -44 -23 -20Q0 -11 23 -20C26 -44 34 -66 34 -86C34 -96 28 -102 15 -104L0 -74Z"
    art.path(shape, art.lin(f"{CREASE} 0,#ffffff .3,#f4f8ff .65,{CREASE} 1", 1, 0), **inked(2.3))
    art.mirrored("M14 -105C28 -103 36 -95 36 -84L20 -70L0 -70Q10 -84 14 -105Z", art.lin(f"#5a8af0 0,{NAVY} 1"), **inked(1.8))
    art.mirrored("M32 -85L19 -74L6 -73", "none", stroke="#ffffff", stroke_width="2")
    art.mirrored("M0 -70L15 -61L12 -46L0 -66Z", art.lin("#ff8a94 0,#e82c44 .5,#8a0c2c 1"), **inked(1.7))
    ball(art, 0, -68, 5, "#e82c44", 1.6)
    for y in -46, -33:
        ball(art, 0, y, 2.8, BRAID, 1)


def pump(art):
    art.path("M-8 0H9C11 30 9 52 8 76H-6C-9 52 -10 30 -8 0Z", flesh(art, FACE.skin, across=True), **inked(2.2))
    art.path("M-9 72Q1 80 11 72C20 76 28 80 28 86Q28 90 22 90H-8Q-12 80 -9 72Z", art.lin("#ff8a94 0,#e82c44 .5,#8a0c2c 1"), **inked(2))


def crown(art):
    art.circle(0, -110, 30, art.lin("#ffd89a 0,#d89a4a .5,#7a4418 1"), **inked(4))
    art.crown(0, -100, 118, "#1c3a8a")


def cup(art):
    """By its foot, upside down: her forearm points upwards."""
    with art.at(0, 8, 1, 180):
        art.path("M-15 2H15L12 -8H-12Z", art.lin(f"#5a8af0 0,{NAVY} 1"), **inked(2))
        art.path("M-5 -8C-4 -18 -6 -22 -14 -28H14C6 -22 4 -18 5 -8Z", art.lin(METAL), **inked(2))
        for side in -1, 1:
            for colour, width in (INK, 9), (BRAID, 4.6):
                line(art, f"M{side * 24} -62C{side * 46} -66 {side * 44} -36 {side * 18} -38", colour, width)
        art.path("M-29 -72H29C30 -44 18 -26 0 -24C-18 -26 -30 -44 -29 -72Z", art.lin("#fffbe0 0,#ffd24a .35,#e0901c .7,#a85c10 1", 1, 0), **inked(2.4))
        art.ellipse(0, -72, 29, 6, art.lin("#b8700c 0,#ffe28a 1"), **inked(2))
        art.path("M-20 -64C-20 -48 -14 -38 -8 -33", stroke="#ffffff", stroke_width="4", stroke_linecap="round", opacity=".8")
        art.gem(4, -50, 8, "#e82c44", 8)


QUEEN = person(
    "CupQueen",
    Person(**womans(FACE, "#d89a4a", "#2888c8"), hat=crown, body=blouse, hips=gown, leg=pump, sleeve="#f4f8ff", cuff=stripes, glove="#ffffff", prop=cup, prop_side="left"),
)
PRESENTING, WAVING = (34, 150, 180), (24, 160)
WAVE = act(
    90,
    {
        0: stance(PRESENTING, WAVING),
        12: stance((36, 150, 180), (28, 192), lean=2, nod=5, squash=0.03),
        24: stance((34, 154, 180), WAVING, lean=-2, nod=-4),
        36: stance((34, 154, 180), (28, 192), lean=-2, nod=-6, x=-2),
        50: stance((46, 146, 180), (24, 164), lean=3, nod=7, squash=0.03),
        70: stance((42, 148, 180), (26, 170), lean=2, nod=4),
        89: stance(PRESENTING, WAVING),
    },
)
REJOICE = act(
    50,
    {
        0: stance(PRESENTING, WAVING),
        6: stance((50, 140, 180), (34, 170), squash=0.12),
        14: (stance((150, 172, 180), (150, 175), nod=-8, y=-30, squash=-0.07, legs=16), ease_out),
        21: (stance((140, 168, 180), (140, 176), squash=0.12), ease_in),
        29: (stance((152, 174, 180), (155, 180), nod=-8, y=-24, squash=-0.06, legs=12), ease_out),
        36: (stance((110, 160, 180), (120, 176), squash=0.1), ease_in),
        49: stance(PRESENTING, WAVING),
    },
)


def pictures():
    for puppet in STEWARD, QUEEN:
        yield from puppet.pictures(density=0.9)  # they are shown at half their size


ANIMATIONS = [STEWARD.living("Steward", FPS, idle=IDLE, start=START), QUEEN.living("CupQueen", FPS, idle=WAVE, cheer=REJOICE)]
