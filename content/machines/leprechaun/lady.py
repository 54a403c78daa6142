"""Lady leprechaun, who grants wishes to whoever catches her. Her feet stand at 0, 0."""

from kit.palette import GOLD as METAL
from kit.palette import INK, mix
from kit.queen import FACES
from machines.parts.figure import act, flesh, stance
from machines.parts.paint import inked, line, patterned, shaded
from machines.parts.people import Person, person, womans
from machines.parts.puppet import Act, Keys

EMERALD, DEEP, GOLD, COPPER = "#1ca85a", "#085a30", "#ffc83a", "#d8581c"


def clover(art, x, y, r, colour=EMERALD, leaves=4, turn=0):
    """Its middle at x, y."""
    with art.at(x, y, r / 30, turn):
        line(art, "M0 6Q4 24 14 36", INK, 9)
        line(art, "M0 6Q4 24 14 36", mix(colour, INK, 0.2), 5)
        for leaf in range(leaves):
            with art.at(0, 0, 1, 360 * leaf / leaves + (45 if leaves == 4 else 0)):
                art.path("M0 0C-6 -10 -20 -12 -19 -24C-18 -35 -4 -34 0 -26C4 -34 18 -35 19 -24C20 -12 6 -10 0 0Z", shaded(art, colour), **inked(2.6))
                line(art, "M0 -4V-20", mix(colour, "#ffffff", 0.55), 2)


def hat(art):
    """Tilted, with its brim over her brow."""
    with art.at(0, -74, 1, -7):
        art.path("M-62 -2C-60 -40 -66 -80 -74 -112Q0 -134 74 -112C66 -80 60 -40 62 -2Z", art.lin(f"{DEEP} 0,#3cd07a .28,{EMERALD} .6,{DEEP} 1", 1, 0), **inked(4))
        art.ellipse(0, -114, 73, 15, art.lin(f"#8af0b0 0,{EMERALD} 1"), **inked(4))
        art.path("M-63 -32Q0 -12 63 -32L62 -4Q0 18 -62 -4Z", art.lin("#3a2a4a 0,#14101c 1"), **inked(3))
        for colour, width in (INK, 15), (art.lin(METAL), 9):
            art.rr(-19, -33, 38, 34, 5, stroke=colour, stroke_width=width)
        art.path("M-112 -12C-70 10 70 10 112 -12C126 -6 118 10 100 16C60 34 -60 34 -100 16C-118 10 -126 -6 -112 -12Z", art.lin(f"#7aeaa4 0,{EMERALD} .45,{DEEP} 1"), **inked(4))
        art.path("M-100 -1Q0 26 100 -1", stroke="#c8ffd8", stroke_width="3", stroke_linecap="round", opacity=".55")
        clover(art, 58, -38, 31, "#7cf05a", 4, 14)


def stocking(art):
    """White and green rings, and a shoe with a buckle."""
    leg = "M-9 0H9C11 24 7 44 6 74H-5C-7 44 -11 24 -9 0Z"
    rings = "".join(f"M-14 {y}Q0 {y + 5} 14 {y}" for y in range(16, 76, 11))
    patterned(art, leg, "#fffaf0", lambda: line(art, rings, EMERALD, 5))
    art.path("M-9 70Q0 76 9 69C16 74 27 78 28 85Q28 89 23 89H-9Q-12 80 -9 70Z", art.lin("#5a4a6a 0,#241a30 .5,#100a18 1"), **inked(2))
    art.rr(1, 72, 10, 9, 2, stroke=INK, stroke_width="5")
    art.rr(1, 72, 10, 9, 2, stroke=GOLD, stroke_width="2.8")


def skirt(art):
    """Wide pleats over a petticoat of lace."""
    lace = "M-58 36" + "q4.8 12 9.7 0" * 12
    art.path(f"M-56 30{lace[4:]}L56 28Z", "#fffaf0", **inked(2))
    art.path("M-20 -22H20C30 2 50 14 66 30C62 42 50 36 44 44C36 52 26 40 17 48C8 55 -8 55 -17 48C-26 40 -36 52 -44 44C-50 36 -62 42 -66 30C-50 14 -30 2 -20 -22Z", art.lin(f"#3cd07a 0,{EMERALD} .45,{DEEP} 1"), **inked(2.4))
    for fold, tone in (
        ("M-12 -16C-18 8 -34 26 -44 43C-36 50 -28 42 -20 46C-18 26 -12 6 -8 -16Z", DEEP),
        ("M12 -16C18 8 34 26 44 43C36 50 28 42 20 46C18 26 12 6 8 -16Z", DEEP),
        ("M-4 -16C-6 10 -12 30 -14 49Q-6 53 0 52C-2 30 0 8 1 -16Z", "#8af0b0"),
        ("M-16 -12C-26 8 -44 20 -58 34Q-52 38 -48 39C-36 26 -22 8 -14 -12Z", "#8af0b0"),
    ):
        art.path(fold, tone, opacity=".38")
    hem = "M-66 30C-62 42 -50 36 -44 44C-36 52 -26 40 -17 48C-8 55 8 55 17 48C26 40 36 52 44 44C50 36 62 42 66 30"
    line(art, hem, INK, 7.6)
    line(art, hem, GOLD, 4.2)


def coat(art):
    """Fitted, with golden lapels over a frilled blouse."""
    art.path("M-8 -120V-104Q-22 -98 -24 -92H24Q22 -98 8 -104V-120Z", flesh(art, FACE.skin), **inked(2))
    art.path("M-8 -112Q0 -101 8 -112V-106Q0 -97 -8 -106Z", "#c8705a", opacity=".5")
    shape = "M-13 -102C-24 -99 -33 -95 -35 -84C-36 -72 -31 -64 -31 -54C-30 -38 -22 -28 -22 -14L0 -6L22 -14C22 -28 30 -38 31 -54C31 -64 36 -72 35 -84C33 -95 24 -99 13 -102Q0 -88 -13 -102Z"
    art.path(shape, art.lin(f"{DEEP} 0,#34c872 .26,{EMERALD} .62,{DEEP} 1", 1, 0), **inked(2.4))
    for side in -1, 1:
        line(art, f"M{side * 27} -60C{side * 25} -44 {side * 19} -34 {side * 18} -18", DEEP, 2, opacity=".7")
    art.path("M-13 -100L0 -30L13 -100Q0 -90 -13 -100Z", "#fffaf0", **inked(1.6))
    for y, half in (-86, 10), (-74, 9), (-62, 7.5), (-50, 5.5):
        art.path(f"M{-half} {y - 6}Q0 {y - 2} {half} {y - 6}L{half + 3} {y + 3}q{-half / 2 - 1} 6 {-half - 3} 0q{-half / 2 - 2} 6 {-half - 3} 0Z", art.lin("#ffffff 0,#f0e0cc 1"), stroke="#a8886a", stroke_width="1.2")
    for side in -1, 1:
        art.path(f"M{side * 12} -103C{side * 20} -100 {side * 25} -96 {side * 27} -88L{side * 20} -80L{side * 23} -74L{side * 1} -28C{side * 4} -54 {side * 12} -76 {side * 12} -103Z", art.lin(f"#fff2a8 0,{GOLD} .4,#c8780c 1"), **inked(1.8))
    art.path("M-23 -22Q0 -14 23 -22V-11Q0 -3 -23 -11Z", art.lin("#4a3a5a 0,#14101c 1"), **inked(1.8))
    art.rr(-8, -24, 16, 15, 3, stroke=INK, stroke_width="6")
    art.rr(-8, -24, 16, 15, 3, stroke=GOLD, stroke_width="3.4")
    art.path("M0 -99C-6 -107 -17 -108 -17 -100S-6 -92 0 -97C6 -92 17 -92 17 -100S6 -107 0 -99Z", art.lin("#ffb86a 0,#f0701c 1"), **inked(1.6))


def puff(art):
    """Where the sleeve begins."""
    art.path("M-13 7C-17 -9 -9 -17 2 -16C13 -15 17 -5 13 8Q0 14 -13 7Z", art.lin(f"#7aeaa4 0,{EMERALD} .5,{DEEP} 1"), **inked(2))
    line(art, "M-5 7Q-7 -3 -2 -10M5 8Q7 -2 4 -9", DEEP, 1.8, opacity=".7")


def cuff(art):
    art.path("M-9 32Q0 36 9 32L8 44Q0 48 -8 44Z", art.lin(f"#fff2a8 0,{GOLD} .5,#c8780c 1"), **inked(1.8))
    art.path("M-8 43q2.7 5 5.3 1q2.7 5 5.4 0q2.6 4 5.3 -1Z", "#fffaf0", **inked(1.2))


FACE = FACES["leprechaun"]
LADY = person(
    "Lady",
    Person(**womans(FACE, COPPER, "#38a050"), body=coat, hips=skirt, hat=hat, sleeve=EMERALD, cuff=cuff, shoulder=puff, leg=stocking),
)
ON_HIP = (48, -38)
WELCOME = act(
    60,
    {
        0: stance(ON_HIP, (104, 160)),
        12: stance(ON_HIP, (112, 196), lean=-3, nod=5),
        24: stance(ON_HIP, (104, 150), lean=2, nod=-4),
        36: stance(ON_HIP, (112, 196), lean=-3, nod=5),
        59: stance(ON_HIP, (104, 160)),
    },
)
STANDING = Act(1, {name: keys.at(0) for name, keys in WELCOME.tracks.items() if isinstance(keys, Keys)})
