"""The five merchants, from the first to the last. Their feet stand at 0, 0."""

from dataclasses import replace
from functools import partial

from kit.palette import GOLD, INK, mix
from kit.queen import Face
from machines.ashtaria import wares
from machines.ashtaria.genie import SAFFRON, TEAL
from machines.parts.faces import braid, brows, cheeks, deep, ears, frown, grin, warm
from machines.parts.figure import act, flesh, sadly, stance, thumbs_up, upright
from machines.parts.men import Man, eyes
from machines.parts.paint import ball, inked, line, patterned, shaded
from machines.parts.people import Person, person, womans
from machines.parts.puppet import Pose, ease_in, ease_out

LINEN = "#fff4e0"
SHADE = "#5a1848"  # of cloth


def folded(art, colour, *folds, width=1.7):
    for fold in folds:
        line(art, fold, mix(colour, SHADE, 0.55), width, opacity=".7")


def glance(skin, iris, size=1.0, down=0):
    def drawn(art):
        with art.at(0, down, size):
            eyes(art, Man(skin, INK, iris))

    return drawn


# Carpets: stout, and proud of every knot.

OLIVE, BLACK = "#dc9860", "#2c1a24"


def carpet_head(art, is_sad=False):
    art.mirrored("M-64 -60C-92 -50 -92 0 -78 22L-62 8Z", shaded(art, BLACK), **inked(4))
    ears(art, OLIVE)
    jowls = "M0 -94C-54 -94 -74 -56 -75 -10C-80 36 -64 76 -34 88Q0 98 34 88C64 76 80 36 75 -10C74 -56 54 -94 0 -94Z"
    art.path(jowls, flesh(art, OLIVE), **inked(4))
    with art.clip(f'<path d="{jowls}"/>'):
        art.path("M-84 14H84V110H-84Z", art.lin("#3a2438/0 0,#3a2438/.34 .45"))
    line(art, "M-26 82Q0 74 26 82", deep(OLIVE), 2.8, opacity=".55")
    cheeks(art, 50, 18, 25)
    for side in -1, 1:
        line(art, f"M{side * 18} 14Q{side * 32} 20 {side * 46} 13", deep(OLIVE), 2.4, opacity=".55")
    brows(art, "M-24 -20C-12 -38 16 -38 33 -14C16 -25 -6 -26 -21 -12Z", shaded(art, BLACK), 31, -8, is_sad, **inked(2.4))
    if is_sad:
        frown(art, 68, 17, OLIVE)
    else:
        grin(art, "M-29 50Q0 58 29 50C24 80 -24 80 -29 50Z", 58)
    art.mirrored("M0 28C-14 20 -34 26 -48 42C-60 54 -74 50 -82 28C-92 54 -70 78 -44 68C-26 62 -12 54 0 46Z", art.lin("#6a4a68 0,#2c1a28 .45,#140a14 1"), **inked(3.4))
    art.mirrored("M-10 34C-28 34 -40 44 -52 56M-14 42C-28 44 -36 52 -46 60", "none", stroke="#8a6a88", stroke_width="2.6", stroke_linecap="round", opacity=".7")
    art.path("M-8 -10C-9 4 -22 10 -21 22C-20 33 -9 31 0 35C9 31 20 33 21 22C22 10 9 4 8 -10Z", warm(art, OLIVE))
    line(art, "M-9 2C-12 10 -22 12 -21 22C-20 33 -9 31 0 35C9 31 20 33 21 22C22 12 12 10 9 2", "#5c2430", 3.2)
    art.ellipse(-4, 13, 4.4, 6, "#ffffff", opacity=".4")


def fez(art):
    art.path("M-58 -56L-46 -138Q0 -152 46 -138L58 -56Q0 -34 -58 -56Z", art.lin("#7a0c30 0,#f0506a .3,#d0204a .62,#6a0a2c 1", 1, 0), **inked(4))
    art.ellipse(0, -139, 46, 10, art.lin("#ff8a98 0,#d0284c 1"), **inked(3.4))
    art.path("M-60 -72Q0 -48 60 -72L62 -54Q0 -28 -62 -54Z", art.lin(GOLD), **inked(3))
    for x in range(-44, 45, 22):
        art.gem(x, -48 - x * x * 0.006, 6, (TEAL, "#e8255f")[x % 44 == 0])
    braid(art, "M0 -141Q40 -150 54 -118", SAFFRON, 4)
    art.path("M46 -118H62L66 -74Q54 -68 42 -74Z", art.lin("#ffe890 0,#ffb82a .5,#c8700c 1"), **inked(3))
    line(art, "M50 -106L48 -76M55 -106V-74M59 -106L61 -76", "#a85c0c", 2)
    ball(art, 54, -118, 8, SAFFRON, 2.6)


def waistcoat(art):
    """Open over a round belly."""
    art.path("M-13 -122V-98H13V-122Z", flesh(art, OLIVE), **inked(2))
    belly = "M-24 -100C-38 -98 -42 -88 -43 -72C-50 -50 -54 -24 -46 2Q0 18 46 2C54 -24 50 -50 43 -72C42 -88 38 -98 24 -100Q0 -88 -24 -100Z"
    art.path(belly, art.lin(f"#ffffff 0,{LINEN} .45,#d8b8b4 1"), **inked(2.4))
    art.path("M-9 -96L0 -70L9 -96Q0 -90 -9 -96Z", flesh(art, OLIVE), **inked(1.5))
    folded(art, LINEN, "M0 -68V-18", "M-9 -52Q-12 -34 -8 -20", "M10 -56Q14 -36 9 -18")
    for y in -60, -46, -32:
        ball(art, 0, y, 2.4, SAFFRON, 1)
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            cut = "M12 -102C28 -102 40 -94 43 -72C50 -50 54 -24 47 -2L30 4C36 -24 32 -60 12 -102Z"
            art.path(cut, art.lin("#3ad8b0 0,#129a80 .45,#07504e 1"), **inked(2.3))
            with art.clip(f'<path d="{cut}"/>'):
                for x, y, r in (38, -66, 7), (43, -42, 8), (42, -16, 7):
                    wares.star8(art, x, y, r, "#ffe08a")
                    wares.star8(art, x, y, r * 0.5, "#d8284a")
            braid(art, "M13 -100C32 -60 36 -24 30 3", SAFFRON, 2.8)
    sash = "M-48 -12Q0 8 48 -12L47 10Q0 28 -47 10Z"
    patterned(art, sash, "#e84a6a", lambda: [line(art, f"M-52 {y}Q0 {y + 20} 52 {y}", colour, 3) for y, colour in ((-6, "#ffd24a"), (2, "#ffffff"), (8, "#ffd24a"))])


def baggy(art):
    """Trousers of silk, gathered at the ankles."""
    silk = "#5a48c0"
    legs = "M-46 -6Q0 8 46 -6C58 16 58 48 42 66Q22 72 6 66L0 42L-6 66Q-22 72 -42 66C-58 48 -58 16 -46 -6Z"
    art.path(legs, art.lin(f"{mix(silk, INK, 0.35)} 0,{mix(silk, '#ffffff', 0.28)} .35,{silk} .6,{mix(silk, INK, 0.45)} 1"), **inked(2.4))
    folded(art, silk, "M0 8V40", "M-30 12C-40 30 -38 48 -30 62", "M-16 16C-22 34 -20 50 -18 62", "M30 12C40 30 38 48 30 62", "M16 16C22 34 20 50 18 62", width=2)
    for side in -1, 1:
        line(art, f"M{side * 40} 14Q{side * 47} 32 {side * 41} 50", "#a89af0", 2.6, opacity=".7")


def slipper(art, colour="#ffb01a"):
    """Its tip curls."""
    art.path("M-9 60H9L8 76H-8Z", flesh(art, OLIVE), **inked(2))
    art.path("M-13 74C-6 70 4 76 14 76C26 78 34 72 36 62C46 66 42 86 28 90H-13Q-17 82 -13 74Z", shaded(art, colour), **inked(2.2))
    line(art, "M-11 76Q2 80 14 79", "#fff2b8", 1.8)
    art.path("M-12 58Q0 64 12 58L11 67Q0 72 -11 67Z", art.lin(GOLD), **inked(1.8))


def gold_cuff(art):
    art.path("M-9 32Q0 36 9 32L8 43Q0 47 -8 43Z", art.lin(GOLD), **inked(1.8))


def rug(art):
    """On a rod, for all to feel."""
    with art.at(0, 4):
        for inset, colour in (0, "#b01c4c"), (5, "#ffc24a"), (9, "#0f6f8a"):
            art.path(f"M{-31 + inset} {inset}H{31 - inset}L{32 - inset} {88 - inset}Q16 {94 - inset} 0 {88 - inset}T{-32 + inset} {88 - inset}Z", shaded(art, colour), **inked(1.7))
        wares.star8(art, 0, 44, 16.5, art.lin("#fff6d0 0,#ffc24a 1"), **inked(1.5))
        wares.star8(art, 0, 44, 10.5, "#d8284a", 22.5)
        wares.star8(art, 0, 44, 5.4, "#fff0c0")
        for x, y in (-14, 18), (14, 18), (-14, 70), (14, 70):
            wares.star8(art, x, y, 5.4, "#ff8a5a", **inked(1))
        for x in range(-30, 32, 6):
            line(art, f"M{x} 89v9", "#ffd24a", 2.6)
        line(art, "M-36 0H36", INK, 9)
        line(art, "M-36 0H36", "#d8944a", 5.6)
        for x in -37, 37:
            ball(art, x, 0, 5, SAFFRON, 1.5)


CARPETS = person(
    "Merchant0",
    Person(
        skin=OLIVE, head=carpet_head, sad_head=partial(carpet_head, is_sad=True), eyes=glance(OLIVE, "#7a4a1c", 1.08), hat=fez, body=waistcoat, hips=baggy, leg=slipper,
        sleeve=LINEN, cuff=gold_cuff, prop=rug, prop_side="left", shoulders=39, build=1.22,
    ),
)


# Spices: she knows what your soup lacks.

HONEY, GREY = "#da9860", "#c8c0d0"


def kerchief(art, is_sad=False):
    """Of flowered cotton, tied under her chin, around a face with many summers in it."""
    cotton = "M0 -118C-66 -120 -104 -76 -102 -16C-101 36 -84 84 -46 108Q0 124 46 108C84 84 101 36 102 -16C104 -76 66 -120 0 -118Z"
    art.path(cotton, shaded(art, "#18a8a0"), **inked(4))
    with art.clip(f'<path d="{cotton}"/>'):
        for x, y in (-88, -34), (-92, 22), (-68, 74), (-66, -82), (-24, -104), (24, -104), (66, -82), (88, -34), (92, 22), (68, 74):
            for petal in range(5):
                with art.at(x, y, 1, 72 * petal + x):
                    art.ellipse(0, -7, 4.6, 6, "#ff7a5a", stroke="#a82a3a", stroke_width="1")
            art.circle(x, y, 4, "#ffe07a")
    art.path("M0 -92C-52 -92 -80 -56 -79 -6C-78 44 -48 86 0 86S78 44 79 -6C80 -56 52 -92 0 -92Z", mix(GREY, INK, 0.45))
    face = "M0 -84C-48 -84 -72 -50 -73 -6C-75 44 -44 82 0 82S75 44 73 -6C72 -50 48 -84 0 -84Z"
    art.path(face, flesh(art, HONEY), **inked(3.4))
    art.mirrored("M0 -88C-44 -92 -76 -62 -78 -16C-66 -44 -36 -52 0 -70Z", art.lin(f"#ffffff 0,{GREY} .5,#8a7c98 1"), **inked(3))
    art.mirrored("M-8 -80C-34 -76 -58 -60 -70 -36M-10 -74C-32 -68 -50 -58 -62 -44", "none", stroke="#8a7c98", stroke_width="2.2", stroke_linecap="round", opacity=".8")
    cheeks(art, 44, 24, 28)
    line(art, "M-16 -40Q0 -45 16 -40M-11 -32Q0 -36 11 -32", deep(HONEY), 2.2, opacity=".5")
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            line(art, "M54 -8L65 -15M55 -1H67M54 6L64 11", deep(HONEY), 2.5, opacity=".6")
            line(art, "M18 12Q32 20 46 12M23 18Q33 23 42 18", deep(HONEY), 2.2, opacity=".55")
            line(art, "M20 26Q36 38 33 54", deep(HONEY), 2.6, opacity=".6")
    art.path("M-14 18C-16 6 -8 -4 0 -4S16 6 14 18C11 28 -11 28 -14 18Z", warm(art, HONEY))
    line(art, "M-14 14C-15 25 -6 25 0 27C6 25 15 25 14 14", "#6a2a34", 2.8)
    brows(art, "M-17 -20C-8 -29 10 -28 22 -14C10 -22 -6 -22 -15 -14Z", "#a89cb4", 32, -8, is_sad, stroke="#6a5a78", stroke_width="1.8", stroke_linejoin="round")
    if is_sad:
        frown(art, 50, 18, HONEY)
    else:
        grin(art, "M-26 42C-14 45 14 45 26 42C20 65 -20 65 -26 42Z", 49)
        line(art, "M-10 69Q0 73 10 69", deep(HONEY), 2.4, opacity=".5")
    for side in -1, 1:  # the knot
        art.path(f"M0 100C{side * 14} 92 {side * 40} 104 {side * 44} 126C{side * 28} 132 {side * 8} 122 0 108Z", shaded(art, "#18a8a0"), **inked(3.4))
        line(art, f"M{side * 8} 106Q{side * 22} 108 {side * 32} 120", "#0a5a60", 2.4, opacity=".7")
    art.ellipse(0, 103, 11, 9, shaded(art, "#18a8a0"), **inked(3.4))


def marigold(art):
    """Behind her ear, with the drop that hangs there."""
    with art.at(82, -62):
        art.leaf(4, 8, 30, 120, "#3aa050")
        for ring, (count, far, colour) in enumerate(((11, 17, "#e8580c"), (9, 11, "#ff8a1c"), (6, 5, "#ffc02a"))):
            for petal in range(count):
                with art.at(0, 0, 1, 360 / count * petal + 17 * ring):
                    art.ellipse(0, -far, 6.4, 7.4, colour, stroke="#8a2a0c", stroke_width="1.6")


def shawl(art):
    art.path("M-16 -116V-96H16V-116Z", flesh(art, HONEY), **inked(2))
    dress = "M-22 -101C-36 -98 -40 -86 -40 -72C-48 -54 -50 -30 -44 0Q0 16 44 0C50 -30 48 -54 40 -72C40 -86 36 -98 22 -101Q0 -84 -22 -101Z"
    art.path(dress, shaded(art, "#c8305c"), **inked(2.4))
    with art.clip(f'<path d="{dress}"/>'):
        for x, y in (-36, -78), (-42, -50), (-40, -22), (36, -78), (42, -50), (40, -22):
            wares.star8(art, x, y, 4.6, "#ffc06a")
    bib = "M-28 -76H28C31 -50 36 -20 36 2Q0 14 -36 2C-36 -20 -31 -50 -28 -76Z"
    art.path(bib, art.lin("#ffffff 0,#fff0d0 .45,#e0b48c 1"), **inked(2.2))
    for x in -16, 0, 16:
        wares.star8(art, x, -30 + 6 * (x == 0), 5.4, "#f0a01a", **inked(0.9))
    for x, y, r in (-20, -18, 5), (14, -22, 4), (22, -10, 3), (-8, -12, 3):  # of her trade
        art.glow(x, y, r * 1.5, "#e87a1c", 0.8)
    wrap = "M-16 -104C-34 -102 -46 -90 -46 -70C-34 -62 -18 -62 -4 -52L0 -47L4 -52C18 -62 34 -62 46 -70C46 -90 34 -102 16 -104Q0 -90 -16 -104Z"
    art.path(wrap, art.lin("#ffe08a 0,#ffb02a .5,#c8601c 1"), **inked(2.3))
    folded(art, "#e8901c", "M-18 -98Q-28 -78 -8 -60", "M18 -98Q28 -78 8 -60", "M-32 -92Q-36 -78 -22 -66", "M32 -92Q36 -78 22 -66")
    art.circle(0, -52, 8, art.lin(GOLD), **inked(1.8))
    art.gem(0, -52, 5, "#18a8a0")


def wide_skirt(art):
    skirt = "M-45 -10H45C60 14 70 44 72 72Q0 92 -72 72C-70 44 -60 14 -45 -10Z"
    art.path(skirt, shaded(art, "#c8305c"), **inked(2.4))
    with art.clip(f'<path d="{skirt}"/>'):
        for x, y in (-54, 12), (-62, 38), (-46, 56), (54, 12), (62, 38), (46, 56):
            wares.star8(art, x, y, 5, "#ffc06a")
        for y, colour, width in (69, "#ffc24a", 7), (60, "#18a8a0", 4):
            line(art, f"M-80 {y - 4}Q0 {y + 18} 80 {y - 4}", colour, width)
    art.path(skirt, **inked(2.4))
    apron = "M-38 -10Q0 2 38 -10C46 10 50 32 50 54Q0 72 -50 54C-50 32 -46 10 -38 -10Z"
    art.path(apron, art.lin("#ffffff 0,#fff0d0 .45,#e0b48c 1"), **inked(2.2))
    folded(art, "#e8c8a8", "M-30 0Q-36 26 -38 52", "M30 0Q36 26 38 52", "M0 34V58")
    for number in range(9):
        x = -44 + 11 * number
        art.path(f"M{x - 5} {57 - x * x * 0.0034:.1f}l5 -8l5 8l-5 6Z", ("#f0642c", "#f0a01a")[number % 2], **inked(0.9))
    for x, turn in (-5, -14), (1, 2), (7, 14):  # cinnamon
        with art.at(x, 26, 1, turn):
            art.rr(-3, -16, 6, 24, 2.6, art.lin("#c87a44 0,#7a3a1c 1", 1, 0), **inked(1.3))
            line(art, "M0 -14V4", "#5a2410", 1.2)
    art.path("M-19 21Q0 26 19 21L17 41Q0 50 -17 41Z", art.lin("#ffd88a 0,#f0a01a 1"), **inked(1.9))
    line(art, "M-16 26Q0 31 16 26", "#a8481c", 1.5, stroke_dasharray="3 2.6")


def clog(art):
    art.path("M-12 66C-4 62 8 66 16 70C28 72 36 80 34 90H-12Q-16 78 -12 66Z", shaded(art, "#a8502c"), **inked(2.2))
    line(art, "M-8 72Q6 70 18 76", "#ffc08a", 2)


def bangles(colours):
    def drawn(art):
        for number, colour in enumerate(colours):
            y = 28 + 5 * number
            art.path(f"M-8.4 {y}Q0 {y + 4} 8.4 {y}V{y + 4.4}Q0 {y + 8.4} -8.4 {y + 4.4}Z", art.lin(f"{mix(colour, '#ffffff', 0.6)} 0,{colour} .5,{mix(colour, INK, 0.4)} 1"), **inked(1.3))

    return drawn


def spoon(art):
    """Of olive wood, heaped with saffron."""
    for colour, width in (INK, 8.6), ("#a8602c", 5.4), ("#f0b070", 1.5):
        line(art, "M0 30L0 -24", colour, width)
    art.path("M-25 -34C-25 -22 -12 -14 0 -14S25 -22 25 -34Z", art.lin("#d8904c 0,#8a4a20 1"), **inked(2))
    art.ellipse(0, -34, 25, 8, art.lin("#8a4a20 0,#e0a060 1"), **inked(2))
    art.path("M-20 -33Q-12 -50 0 -56Q12 -50 20 -33Q0 -26 -20 -33Z", art.lin("#fff0a0 0,#ff9a1a .5,#d83c1c 1"), **inked(1.8))
    for x, y, turn in (-7, -40, 30), (4, -47, -20), (9, -39, 40), (-1, -36, 0):
        with art.at(x, y, 1, turn):
            line(art, "M-3.6 0Q0 -2 3.6 1", "#b81c1c", 1.7)


SPICES = person(
    "Merchant1",
    Person(
        skin=HONEY, head=kerchief, sad_head=partial(kerchief, is_sad=True), hat=marigold, body=shawl, hips=wide_skirt, leg=clog, sleeve="#c8305c",
        eyes=glance(HONEY, "#5a7a2c"),
        cuff=bangles(("#ffb82a", "#18a8a0", "#ffb82a")), prop=spoon, prop_side="left", shoulders=37, build=1.25,
    ),
)


# Lamps: he has lit them for sixty years.

TAN, SNOW, MIDNIGHT = "#dca880", "#faf4f0", "#2c48a8"
HAZE = "#a898bc"  # the shade of white hair


def lean_head(art, is_sad=False):
    ears(art, TAN, 66)
    art.mirrored("M-62 -54C-78 -40 -78 -8 -68 20L-56 0Z", art.lin(f"#ffffff 0,{SNOW} .5,{HAZE} 1"), **inked(3.4))
    art.path("M0 -92C-46 -92 -68 -58 -67 -12C-66 30 -46 84 0 92C46 84 66 30 67 -12C68 -58 46 -92 0 -92Z", flesh(art, TAN), **inked(4))
    art.mirrored("M-62 12C-50 16 -42 30 -38 48L-54 44Z", deep(TAN), opacity=".28")
    cheeks(art, 42, 18, 21)
    line(art, "M-22 -46Q0 -52 22 -46M-16 -38Q0 -43 16 -38", deep(TAN), 2.3, opacity=".5")
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            line(art, "M53 -10L62 -16M54 -3H64M53 4L61 9", deep(TAN), 2.3, opacity=".6")
    brows(art, "M-20 -18C-13 -36 11 -40 31 -18C29 -10 23 -14 17 -18C7 -24 -7 -22 -17 -10Z", art.lin(f"#ffffff 0,{SNOW} .6,{HAZE} 1"), 29, -4, is_sad, **inked(2.6))
    art.path("M-7 -14C-7 2 -16 14 -16 22C-15 31 -7 30 0 36C7 30 15 31 16 22C16 14 7 2 7 -14Z", warm(art, TAN))
    line(art, "M-8 0C-10 12 -16 14 -16 22C-15 31 -7 30 0 36C7 30 15 31 16 22C16 14 10 12 8 0", "#6a2c34", 2.9)


def long_beard(art):
    """And spectacles, for the wicks."""
    beard = "M-67 14C-76 60 -70 104 -52 140C-40 166 -20 190 0 208C20 190 40 166 52 140C70 104 76 60 67 14C56 36 40 46 24 42H-24C-40 46 -56 36 -67 14Z"
    art.path(beard, art.lin(f"#ffffff 0,{SNOW} .5,{mix(SNOW, HAZE, 0.8)} 1"), **inked(4))
    art.mirrored("M-58 46C-60 84 -50 116 -36 142M-42 62C-44 98 -32 138 -18 164M-22 76C-24 116 -14 156 -4 182", "none", stroke=HAZE, stroke_width="3.2", stroke_linecap="round", opacity=".75")
    art.path("M-15 50H15C15 66 8 70 0 70S-15 66 -15 50Z", "#7a0c34", **inked(2.8))
    art.ellipse(0, 67, 8, 4, "#ff7a90")
    art.mirrored("M0 36C-16 30 -30 38 -42 56C-50 70 -60 78 -66 80C-48 86 -30 76 -20 64C-12 54 -6 54 0 50Z", art.lin(f"#ffffff 0,{SNOW} .6,{HAZE} 1"), **inked(3.2))
    for side in -1, 1:
        art.circle(side * 29, 2, 22, "#d8f4ff", fill_opacity=".18", stroke=INK, stroke_width="6.4")
        art.circle(side * 29, 2, 22, stroke="#ffc83a", stroke_width="3.2")
        line(art, f"M{side * 51} -2L{side * 66} -8", INK, 5.4)
        line(art, f"M{side * 51} -2L{side * 66} -8", "#ffc83a", 2.6)
        line(art, f"M{side * 29 - 12} -6Q{side * 29 - 8} -14 {side * 29} -15", "#ffffff", 3, opacity=".8")
    line(art, "M-8 -2Q0 -9 8 -2", INK, 6)
    line(art, "M-8 -2Q0 -9 8 -2", "#ffc83a", 3)


def turban(art):
    roll = "M-70 -46C-98 -70 -92 -120 -56 -144C-24 -164 24 -164 56 -144C92 -120 98 -70 70 -46Q0 -78 -70 -46Z"
    art.path(roll, art.lin("#ffffff 0,#fff2d8 .45,#c8a0a0 1"), **inked(4))
    with art.clip(f'<path d="{roll}"/>'):
        for band, colour in ("M-96 -66C-40 -130 30 -150 90 -124", "#ffffff"), ("M-90 -96C-50 -140 0 -156 60 -150", "#ffffff"):
            line(art, band, colour, 12, opacity=".8")
        for fold in "M-84 -54C-44 -108 20 -134 88 -108", "M-92 -84C-54 -128 10 -150 74 -136", "M-84 -116C-50 -142 -10 -156 30 -158", "M84 -54C66 -84 36 -100 4 -108", "M92 -78C80 -98 60 -110 36 -118":
            line(art, fold, "#a87c88", 3, opacity=".75")
    art.path(roll, **inked(4))
    with art.at(0, -82):
        art.path("M0 -14C-16 -44 -10 -78 10 -94C8 -72 28 -54 10 -14Z", art.lin("#8ad8ff 0,#2c6ad8 .5,#1c2c78 1"), **inked(3))
        line(art, "M4 -22Q-2 -56 8 -82", "#d8f4ff", 2.6)
        wares.star8(art, 0, 0, 19, art.lin(GOLD), **inked(2.8))
        art.gem(0, 0, 11, "#2a8af0")


def striped(art, shape, stripes):
    """Silk of saffron and plum."""
    art.path(shape, "#f0a82a")
    with art.clip(f'<path d="{shape}"/>'):
        for path, width in stripes:
            line(art, path, "#8a1c5a", width)
            line(art, path, "#ffe8a0", width * 0.24)
    art.path(shape, art.lin(f"#ffffff/.35 0,#ffffff/0 .4,{SHADE}/.5 1"), **inked(2.4))


def kaftan(art):
    art.path("M-10 -120V-98H10V-120Z", flesh(art, TAN), **inked(2))
    shape = "M-16 -102C-30 -99 -34 -90 -35 -76C-36 -50 -33 -24 -34 4Q0 16 34 4C33 -24 36 -50 35 -76C34 -90 30 -99 16 -102Q0 -92 -16 -102Z"
    striped(art, shape, [(f"M{x * 0.7:.0f} -104Q{x * 1.05:.0f} -50 {x} 14", 5) for x in (-32, -20, 20, 32)])
    art.path("M-12 -102L-9 6Q0 10 9 6L12 -102Q0 -90 -12 -102Z", art.lin("#ffffff 0,#f0e4ff .5,#b8a4d0 1"), **inked(1.8))
    for side in -1, 1:
        braid(art, f"M{side * 13} -102Q{side * 12} -50 {side * 10} 6", MIDNIGHT, 4)
    patterned(art, "M-36 -16Q0 -2 36 -16V2Q0 16 -36 2Z", MIDNIGHT, lambda: [wares.star8(art, x, -2 - x * x * 0.008, 5, "#ffd24a") for x in (-28, -14, 0, 14, 28)])


def robe(art):
    shape = "M-35 -8H35C42 20 48 52 50 78Q0 92 -50 78C-48 52 -42 20 -35 -8Z"
    striped(art, shape, [(f"M{x * 0.72:.0f} -12L{x * 1.08:.0f} 94", 6) for x in (-44, -28, 28, 44)])
    art.path("M-10 -2Q0 2 10 -2L17 83Q0 87 -17 83Z", art.lin("#d8c8f0 0,#ffffff .4,#b8a4d0 1"), **inked(1.8))
    folded(art, "#c8b4e0", "M0 6V78")
    for side in -1, 1:
        braid(art, f"M{side * 10} -2L{side * 18} 82", MIDNIGHT, 4)
    braid(art, "M-50 75Q-34 82 -19 83M50 75Q34 82 19 83", MIDNIGHT, 4)
    braid(art, "M-14 0L-20 34M-14 0L-11 30", "#ffd24a", 2.6)
    for x, y in (-20, 36), (-11, 32):
        line(art, f"M{x} {y}v9M{x - 2.6} {y}l-1 8M{x + 2.6} {y}l1 8", "#ffd24a", 2)


def babouche(art):
    art.path("M-12 72C-4 68 10 72 18 74C32 78 38 80 40 74C46 84 40 90 30 90H-12Q-15 80 -12 72Z", shaded(art, "#d0284c"), **inked(2.2))
    line(art, "M-8 76Q8 76 20 80", "#ffb0b8", 2)


def stripes(art):
    for x in -5, 4:
        line(art, f"M{x * 1.2} -6L{x} 46", "#8a1c5a", 3.6)
        line(art, f"M{x * 1.2} -6L{x} 46", "#ffe8a0", 0.9)


def wide_sleeve(art):
    art.path("M-9 2Q0 6 9 2L13 34Q0 43 -13 34Z", "#f0a82a", **inked(2))
    with art.clip('<path d="M-9 2Q0 6 9 2L13 34Q0 43 -13 34Z"/>'):
        for x in -6, 5:
            line(art, f"M{x * 0.7} 0L{x * 1.3} 44", "#8a1c5a", 3.6)
    braid(art, "M-13 33Q0 42 13 33", MIDNIGHT, 3.4)


def lantern(art):
    art.circle(0, 6, 7.4, stroke=INK, stroke_width="5.4")
    art.circle(0, 6, 7.4, stroke="#ffd24a", stroke_width="2.6")
    wares.lantern(art, 0, 16, 0.78, "#ff9a2a")


LAMPS = person(
    "Merchant2",
    Person(
        skin=TAN, head=lean_head, sad_head=partial(lean_head, is_sad=True), hat=turban, locks=long_beard, body=kaftan, hips=robe, leg=babouche, sleeve="#f0a82a",
        eyes=glance(TAN, "#3a78c8", 0.94, 3),
        cuff=wide_sleeve, shoulder=stripes, prop=lantern, prop_side="left", shoulders=31, build=1.05,
    ),
)


# Jewels: she wears the best of them.

BRONZE, ROSE = "#c47e46", "#e0307c"
FACE = Face(BRONZE, "smile", "#d02450", "#18a098", 5, 1.02, 4, 0.97, marks="jewel", style="curls")


def tiara(art):
    """Chains of gold over her parting, and a veil that is pinned there."""
    silk = "M0 -122C46 -126 92 -100 102 -48C108 -10 104 18 114 48C96 34 86 4 84 -22C78 -66 44 -92 0 -98S-78 -66 -84 -22C-86 4 -96 34 -114 48C-104 18 -108 -10 -102 -48C-92 -100 -46 -126 0 -122Z"
    art.path(silk, art.lin(f"#ff9ac8 0,{ROSE} .5,#7a1458 1"), **inked(4))
    art.mirrored("M0 -101C-46 -95 -80 -66 -87 -20C-89 4 -98 30 -110 43", "none", stroke="#ffd24a", stroke_width="4", stroke_linecap="round")
    art.mirrored("M-20 -112C-60 -104 -88 -78 -95 -36", "none", stroke="#ffc8e4", stroke_width="3.4", stroke_linecap="round", opacity=".7")
    braid(art, "M0 -100Q-2 -84 0 -72", SAFFRON, 4)
    braid(art, "M0 -92C-34 -88 -62 -66 -76 -32M0 -92C34 -88 62 -66 76 -32", SAFFRON, 4)
    for x in -54, -30, 30, 54:
        ball(art, x, -92 + 0.0098 * x * x, 5.4, "#ffffff", 1.8)
    art.path("M0 -86C-12 -74 -14 -62 0 -52C14 -62 12 -74 0 -86Z", art.lin(GOLD), **inked(2.6))
    art.gem(0, -67, 8, "#18b0a0")


def silk_bodice(art):
    art.path("M-8.5 -120V-106Q-28 -101 -33 -92L-29 -74H29L33 -92Q28 -101 8.5 -106V-120Z", flesh(art, BRONZE), **inked(2.2))
    art.path("M-8 -114Q0 -102 8 -114V-107Q0 -98 -8 -107Z", deep(BRONZE), opacity=".4")
    shape = "M-31 -88Q-14 -84 0 -74Q14 -84 31 -88C35 -70 32 -54 26 -42Q22 -30 24 -10Q0 0 -24 -10Q-22 -30 -26 -42C-32 -54 -35 -70 -31 -88Z"
    art.path(shape, art.lin(f"#8a1458 0,#ff6aa8 .3,{ROSE} .6,#8a1458 1", 1, 0), **inked(2.4))
    with art.clip(f'<path d="{shape}"/>'):
        for x, y in (-18, -66), (18, -66), (0, -58), (-12, -44), (12, -44), (0, -32), (-14, -22), (14, -22):
            wares.star8(art, x, y, 4.2, "#ffd24a")
    braid(art, "M-31 -87Q-14 -83 0 -73Q14 -83 31 -87", SAFFRON, 3)
    for row, (count, dip, colour) in enumerate(((9, 12, "#ffffff"), (7, 22, "#ffc83a"))):
        for step in range(count):
            x = (step / (count - 1) * 2 - 1) * (17 - 3 * row)
            ball(art, x, -102 + dip * (1 - (x / 18) ** 2) + row * 3, 2.5, colour, 0.9)
    art.path("M0 -82C-7 -74 -7 -68 0 -62C7 -68 7 -74 0 -82Z", art.lin(GOLD), **inked(1.5))
    art.gem(0, -71, 4.8, "#18b0a0")
    art.path("M-26 -19Q0 -9 26 -19L27 -6Q0 5 -27 -6Z", art.lin(GOLD), **inked(1.8))
    for x in -18, -9, 0, 9, 18:
        line(art, f"M{x} {-2 - x * x * 0.01:.1f}v8", "#ffd24a", 1.8)
        ball(art, x, 8 - x * x * 0.01, 2.4, ("#18b0a0", "#ffffff")[x % 18 == 0], 0.9)


def silk_skirt(art):
    shape = "M-22 -8H22C34 8 54 34 66 74Q0 96 -66 74C-54 34 -34 8 -22 -8Z"
    art.path(shape, art.lin(f"#ff8abc 0,{ROSE} .4,#a01868 .75,#5a0c48 1"), **inked(2.5))
    with art.clip(f'<path d="{shape}"/>'):
        for x in -52, -32, -12, 12, 32, 52:
            art.path(f"M{x * 0.3:.0f} -14C{x * 0.6:.0f} 20 {x * 0.95:.0f} 50 {x * 1.1:.0f} 96H{x * 1.1 + 9:.0f}C{x * 0.95 + 6:.0f} 50 {x * 0.6 + 4:.0f} 20 {x * 0.3 + 1:.0f} -14Z", "#4a0840", opacity=".3")
        for x, y in (-14, 18), (14, 18), (0, 34), (-28, 38), (28, 38), (-15, 50), (15, 50), (-42, 54), (42, 54):
            wares.star8(art, x, y, 4.6, "#ffd24a")
        for dy, colour, width in (0, "#7a1458", 17), (-9, "#ffd24a", 3), (8, "#ffd24a", 4):
            line(art, f"M-76 {66 + dy}Q0 {90 + dy} 76 {66 + dy}", colour, width)
        for number in range(9):
            x = -56 + 14 * number
            art.gem(x, 77 - x * x * 0.0026, 4.6, (TEAL, "#ffb02a")[number % 2])
    art.path(shape, **inked(2.5))


def gauze(art):
    """Behind her shoulders, to the knee."""
    shape = "M-30 -86C-66 -56 -74 30 -86 110Q-44 132 0 122Q44 132 86 110C74 30 66 -56 30 -86Q0 -98 -30 -86Z"
    art.path(shape, art.lin(f"#ff9ac8/.9 0,{ROSE}/.7 .5,#a01868/.85 1"), **inked(2.2))
    for x in -58, -30, 30, 58:
        line(art, f"M{x * 0.4:.0f} -70Q{x * 0.9:.0f} 20 {x * 1.2:.0f} 108", "#ffc0e0", 2.4, opacity=".5")
    braid(art, "M-86 109Q-44 131 0 121Q44 131 86 109", SAFFRON, 3.4)


def short_sleeve(art):
    art.path("M-11 14C-13 0 -10 -11 2 -11C13 -10 14 2 11 15Q0 20 -11 14Z", art.lin(f"#ff8abc 0,{ROSE} .5,#8a1458 1"), **inked(2))
    braid(art, "M-11 14Q0 20 11 14", SAFFRON, 2.6)


def sandal(art):
    art.path("M-9 68C-2 64 6 68 12 74C24 78 30 84 28 90H-9Q-12 78 -9 68Z", art.lin(GOLD), **inked(2))


def necklace(art):
    """It would suit you, too."""
    for colour, width in (INK, 6), ("#ffd24a", 3.2):
        line(art, "M-3 0C-26 18 -30 50 0 66C30 50 26 18 3 0", colour, width)
    for x, y, r, colour in (-19, 20, 5, "#2a8af0"), (19, 20, 5, "#2a8af0"), (-21, 39, 6, "#20c070"), (21, 39, 6, "#20c070"), (-12, 56, 6.4, "#ffb02a"), (12, 56, 6.4, "#ffb02a"):
        art.circle(x, y, r + 2.4, art.lin(GOLD), **inked(1.4))
        art.gem(x, y, r, colour)
    art.path("M0 58C-15 70 -14 90 0 98C14 90 15 70 0 58Z", art.lin(GOLD), **inked(2))
    art.gem(0, 78, 10.5, "#f0284a")


JEWELS = person(
    "Merchant3",
    Person(
        **womans(FACE, "#3a1c34", "#7a4a1c"), sad_head=womans(replace(FACE, mouth="pout", brow=-9), "#3a1c34", None)["head"], body=silk_bodice, hips=silk_skirt, hat=tiara, cuff=bangles(("#ffb82a", "#18b0a0", "#ffb82a")),
        shoulder=short_sleeve, leg=sandal, behind=gauze, prop=necklace, prop_side="left",
    ),
)


# Vases: he makes them himself, and it shows.

UMBER, CLAY = "#b4703e", "#c8683c"


def young_head(art, is_sad=False):
    curls = (-74, -44, 19), (74, -44, 19), (-80, -16, 16), (80, -16, 16), (-72, 10, 13), (72, 10, 13)
    for x, y, r in curls:
        art.circle(x, y, r + 2, INK)
    for x, y, r in curls:
        art.circle(x, y, r - 1, art.rad("#7a4a58 0,#3a2030 .5,#1c0c18 1", 0.5, 0.5, 0.6, 0.35, 0.3))
    ears(art, UMBER, 68)
    art.circle(77, 27, 6, stroke=INK, stroke_width="5.4")
    art.circle(77, 27, 6, stroke="#ffd24a", stroke_width="2.8")
    jaw = "M0 -92C-48 -92 -71 -56 -70 -10C-69 24 -58 52 -34 72Q-14 88 0 88T34 72C58 52 69 24 70 -10C71 -56 48 -92 0 -92Z"
    art.path(jaw, flesh(art, UMBER), **inked(4))
    art.mirrored("M-66 20C-58 50 -34 76 -10 84C-34 66 -52 44 -66 20Z", deep(UMBER), opacity=".3")
    cheeks(art, 44, 22, 25)
    brows(art, "M-20 -23C-8 -35 14 -35 29 -18C14 -26 -6 -25 -19 -16Z", "#2c1824", 31, -8, is_sad, stroke="#2c1824", stroke_width="2.4", stroke_linejoin="round")
    art.path("M-7 -6C-8 8 -15 12 -15 20C-14 28 -6 27 0 30C6 27 14 28 15 20C15 12 8 8 7 -6Z", warm(art, UMBER))
    line(art, "M-14 15C-18 26 -7 27 0 30C7 27 18 26 14 15", "#542030", 2.9)
    if is_sad:
        frown(art, 52, 19, UMBER)
    else:
        grin(art, "M-31 41C-18 46 18 46 32 37C28 70 -20 74 -31 41Z", 51)
        line(art, "M34 33Q38 37 37 42M-33 37Q-37 40 -36 45", deep(UMBER), 2.6)
    art.path("M44 30C54 24 62 30 58 38C52 44 42 40 44 30Z", CLAY, opacity=".85")
    art.path("M-40 -46C-34 -52 -24 -48 -26 -42C-30 -38 -38 -40 -40 -46Z", CLAY, opacity=".7")


def headband(art):
    """Curls, and what keeps them out of the clay."""
    curls = (-58, -88, 20), (58, -88, 20), (-36, -112, 22), (36, -112, 22), (0, -122, 24), (-18, -98, 22), (18, -98, 22), (-46, -72, 14), (48, -72, 14)
    for x, y, r in curls:
        art.circle(x, y, r + 3, INK)
    for x, y, r in curls:
        art.circle(x, y, r, art.rad("#8a5a68 0,#3a2030 .5,#1c0c18 1", 0.5, 0.5, 0.6, 0.35, 0.3))
        line(art, f"M{x - r * 0.5:.0f} {y}q{r * 0.2:.0f} {-r * 0.6:.0f} {r * 0.8:.0f} {-r * 0.4:.0f}", "#a87884", 2.4, opacity=".7")
    with art.at(78, -48, 1, 14):
        for d in "M0 0C22 -8 36 4 44 22C30 22 14 18 0 8Z", "M0 2C12 14 18 28 14 44C4 36 -4 20 -4 6Z":
            art.path(d, shaded(art, "#18b0a8"), **inked(3))
    art.path("M-76 -42Q0 -92 76 -42L74 -24Q0 -72 -74 -24Z", shaded(art, "#18b0a8"), **inked(3.4))
    for x in -48, -24, 0, 24, 48:
        art.path(f"M{x - 6} {-58 + x * x * 0.0046:.1f}l6 -8l6 8l-6 8Z", "#ffe08a", **inked(1.2))
    ball(art, 76, -38, 9, "#18b0a8", 3)


def tunic(art):
    """Of saffron linen, and a sash that ties up the apron."""
    art.path("M-11 -120V-98H11V-120Z", flesh(art, UMBER), **inked(2))
    shape = "M-20 -101C-30 -99 -35 -94 -36 -82C-36 -58 -29 -36 -31 4Q0 14 31 4C29 -36 36 -58 36 -82C35 -94 30 -99 20 -101Q0 -66 -20 -101Z"
    art.path(shape, art.lin("#fff4c0 0,#ffc848 .45,#d07a20 1"), **inked(2.4))
    art.path("M-19 -101Q0 -66 19 -101Q0 -92 -19 -101Z", flesh(art, UMBER))
    folded(art, "#e8a02a", "M-31 -66Q-23 -56 -25 -44", "M31 -66Q23 -56 25 -44", "M-26 -34Q-18 -26 -16 -16", "M26 -34Q18 -26 16 -16")
    art.path("M-5 -82H5L4 -42Q0 -38 -4 -42Z", art.lin("#b43a8c 0,#6a1458 1"), **inked(1.6))
    for y in -72, -62, -52:
        ball(art, 0, y, 2.3, SAFFRON, 0.9)
    braid(art, "M-20 -101Q0 -66 20 -101", "#c8409a", 3.4)
    patterned(art, "M-32 -14Q0 -2 32 -14L33 3Q0 15 -33 3Z", "#18b0a8", lambda: [line(art, f"M-36 {y}Q0 {y + 12} 36 {y}", colour, 2.6) for y, colour in ((-8, "#ffd24a"), (-1, "#fff4dc"))])


def apron(art):
    """As white as it will ever be again."""
    trousers = "M-31 -8H31C42 14 43 38 37 58H4L0 40L-4 58H-37C-43 38 -42 14 -31 -8Z"
    art.path(trousers, shaded(art, "#8a48b0"), **inked(2.4))
    cloth = "M-29 -6Q0 4 29 -6C35 10 37 28 35 45Q18 52 0 49T-35 45C-37 28 -35 10 -29 -6Z"
    art.path(cloth, art.lin("#fffaf0 0,#f8e8d0 .45,#cca890 1"), **inked(2.3))
    folded(art, "#e0c4a8", "M-22 6Q-26 24 -25 44", "M22 6Q26 24 25 44")
    for x, turn in (-4, -10), (4, 12):  # for scratching patterns
        with art.at(x, 22, 1, turn):
            art.rr(-2.2, -16, 4.4, 20, 2, shaded(art, "#f0a83a"), **inked(1.2))
    art.path("M-13 19Q0 23 13 19L12 33Q0 40 -12 33Z", art.lin("#fff4e0 0,#e0c0a0 1"), **inked(1.7))
    for x, y, turn in (-23, 24, 12), (24, 31, -14):  # where he wipes his fingers
        with art.at(x, y, 1, turn):
            for finger, long in (-5, 9), (-1.6, 13), (1.8, 12), (5, 8):
                line(art, f"M{finger} {-long / 2}V{long / 2}", CLAY, 2.7, opacity=".75")


def bare_shin(art):
    art.path("M-9 40H10L8 74H-8Z", flesh(art, UMBER), **inked(2.2))
    art.path("M-10 74C-4 70 4 72 12 76C26 78 34 82 34 86H-10Q-13 80 -10 74Z", flesh(art, UMBER), **inked(2.2))
    art.path("M-13 84H36Q38 91 31 91H-11Q-15 89 -13 84Z", "#5a2a1c", **inked(1.6))
    braid(art, "M-7 75Q8 74 16 85M4 85Q10 74 22 78", "#a8602c", 2.6)


def no_sleeve(art):
    art.path("M-11 8C-14 -2 -9 -12 2 -12C12 -11 14 -1 11 9Q0 14 -11 8Z", art.lin("#fff4c0 0,#ffc848 .5,#c8701c 1"), **inked(2))


def clayed(art):
    art.path("M-7 26Q-2 30 2 26Q6 30 7.4 27L6.4 44H-6Z", CLAY, opacity=".75")


def vase(art):
    """Fresh from the kiln."""
    with art.at(0, 22):
        wares.vase(art, TEAL)


VASES = person(
    "Merchant4",
    Person(
        skin=UMBER, head=young_head, sad_head=partial(young_head, is_sad=True), hat=headband, body=tunic, hips=apron, leg=bare_shin, cuff=clayed, shoulder=no_sleeve,
        eyes=glance(UMBER, "#4a8a3a", 1.1), prop=vase, prop_side="left", shoulders=33, build=1.08,
    ),
)


MERCHANTS = CARPETS, SPICES, LAMPS, JEWELS, VASES


# How each of them lives at his stall: stances between two rests.


def living(merchant, size, swing, rest, idle, cheer, sigh):
    def played(length, stances):
        keys = {0: stance(*rest), **stances, length - 1: stance(*rest)}
        whole = act(length, keys, ground=Pose(wide=size, high=size))
        return thumbs_up(upright(whole, "left", swing), "right")

    return merchant.living(merchant.name, 30, idle=played(110, idle), cheer=played(54, cheer), sigh=sadly(played(50, sigh)))


def leaps(left, right, high, legs=18):
    """Two of them."""
    return {
        6: stance((20, 146, 0), (34, -90), squash=0.12),
        14: (stance(left, right, nod=-7, y=-high, squash=-0.07, legs=legs), ease_out),
        22: (stance(left, right, squash=0.11), ease_in),
        30: (stance(left, right, nod=-7, y=-0.8 * high, squash=-0.07, legs=0.8 * legs), ease_out),
        38: (stance(left, right, squash=0.09), ease_in),
    }


def woe(left, right):
    return {
        10: stance(left, right, lean=3, nod=10, squash=0.03),
        22: stance(left, right, lean=4, nod=15, squash=0.06),
        34: stance(left, right, lean=3, nod=11, squash=0.04),
    }


ON_HIP, ON_HEAD, DOWN = (48, -38), (126, -142), (12, 6)
SHOWN = 24, 134, 0  # what they hold
ANIMATIONS = [
    living(
        CARPETS, 1, 0.5, ((18, 144, 0), (32, -62)),
        {  # he shakes it, and invites to feel it
            12: stance((52, 130, 0), (32, -62), lean=-3, nod=-6),
            20: stance((44, 104, 0), (32, -62), lean=-3, nod=-6),
            28: stance((52, 130, 0), (32, -62), lean=-3, nod=-6),
            38: stance((44, 104, 0), (32, -62), lean=-2, nod=-4),
            56: stance((30, 100, 0), (52, -248), lean=3, nod=6, x=2),
            66: stance((30, 100, 0), (46, -264), lean=3, nod=6, x=2),
            76: stance((30, 100, 0), (52, -248), lean=3, nod=4, x=2),
        },
        leaps((112, 140, 0), (140, -192), 30),
        woe((16, 50, 0), ON_HEAD),
    ),
    living(
        SPICES, 0.93, 0, ((24, 126, 0), ON_HIP),
        {  # a pinch more, and then you will see
            12: stance((40, 146, 0), ON_HIP, lean=-4, nod=-8),
            19: stance((30, 122, 0), ON_HIP, lean=-3, nod=-5),
            26: stance((40, 146, 0), ON_HIP, lean=-4, nod=-8),
            33: stance((30, 122, 0), ON_HIP, lean=-3, nod=-5),
            52: stance((22, 120, 0), (40, -232), lean=3, nod=7),
            60: stance((22, 120, 0), (40, -200), lean=3, nod=9),
            68: stance((22, 120, 0), (40, -232), lean=3, nod=7),
            76: stance((22, 120, 0), (40, -200), lean=3, nod=9),
        },
        leaps((100, 158, 0), (140, -188), 20, 8),
        woe((14, 80, 0), ON_HEAD),
    ),
    living(
        LAMPS, 1.03, 0.7, (SHOWN, DOWN),
        {  # he holds it up to the light of the others, and strokes his beard
            20: stance((70, 138, 0), DOWN, lean=-3, nod=-9),
            38: stance((66, 128, 0), (26, -120), lean=-2, nod=-7),
            50: stance((50, 118, 0), (22, -146), lean=1, nod=3),
            60: stance((44, 114, 0), (20, -112), lean=1, nod=4),
            70: stance((40, 114, 0), (22, -146), lean=1, nod=3),
            80: stance((36, 112, 0), (20, -112), nod=2),
        },
        leaps((104, 146, 0), (130, -200), 14, 3),
        woe((14, 60, 0), ON_HEAD),
    ),
    living(
        JEWELS, 1, 0.7, (SHOWN, ON_HIP),
        {  # it would suit you
            16: stance((56, 128, 0), ON_HIP, lean=-3, nod=-8, x=-2),
            30: stance((50, 118, 0), ON_HIP, lean=-3, nod=-8, x=-2),
            48: stance((30, 108, 0), (44, -220), lean=3, nod=7, x=3),
            60: stance((30, 108, 0), (52, -242), lean=3, nod=8, x=3),
            74: stance((30, 108, 0), (44, -220), lean=2, nod=5, x=2),
        },
        leaps((108, 148, 0), (146, -186), 34),
        woe((16, 60, 0), ON_HEAD),
    ),
    living(
        VASES, 1.02, 0, ((22, 130, 0), DOWN),
        {  # nothing leaks, and he greets a friend
            14: stance((44, 152, 0), DOWN, lean=-4, nod=-8, x=-3),
            28: stance((40, 146, 0), DOWN, lean=-4, nod=-6, x=-3),
            44: stance((22, 128, 0), (104, -204), lean=3, nod=6, x=3),
            52: stance((22, 128, 0), (110, -168), lean=3, nod=6, x=3),
            60: stance((22, 128, 0), (104, -204), lean=3, nod=6, x=3),
            68: stance((22, 128, 0), (110, -168), lean=3, nod=6, x=3),
            78: stance((22, 128, 0), (100, -210), lean=2, nod=4, x=2),
        },
        leaps((120, 166, 0), (150, -184), 36),
        woe((14, 80, 0), ON_HEAD),
    ),
]


def pictures():
    for merchant in MERCHANTS:
        yield from merchant.pictures(density=1.2)
