"""The count who gives the ball, his feet at 0, 0. He means no harm."""

from kit.palette import GOLD, INK, mix
from machines.parts import men
from machines.parts.figure import HIPS, act, stance, thumbs_up
from machines.parts.men import Man
from machines.parts.paint import ball, inked, line
from machines.parts.people import Person, person
from machines.parts.puppet import SIDES, Act, Keys, Pose, ease_in, ease_out

BLOOD, PALE = "#c80c30", "#ece4f8"
COAT, SHADE = "#3a3672", "#7a5aa0"
HIS = Man(PALE, "#1c1838", "#d01838")
CLOTH = f"#0e0c26 0,{COAT} .28,#5c58a8 .42,{COAT} .64,#0e0c26 1"
SATIN = "#8a86f0 0,#3c38a0 .4,#14124c 1"
SCARLET = "#ff5068 0,#c01038 .45,#5c0420 1"


def head(art):
    """Behind his mask, with the tips of his fangs in his smile."""
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            art.path("M64 -18C76 -36 92 -44 98 -50C98 -22 88 18 66 22Z", art.lin(f"{PALE} 0,{mix(PALE, SHADE, 0.4)} 1"), **inked(4))
            line(art, "M74 -12Q86 -24 91 -34", SHADE, 2.6, opacity=".6")
    face = "M0 -94C-48 -94 -70 -58 -69 -14C-69 10 -67 28 -60 46C-50 66 -30 88 -14 95Q0 99 14 95C30 88 50 66 60 46C67 28 69 10 69 -14C70 -58 48 -94 0 -94Z"
    art.path(face, art.lin(f"#ffffff 0,{PALE} .5,{mix(PALE, SHADE, 0.32)} 1"), **inked(4))
    with art.clip(f'<path d="{face}"/>'):
        for side in -1, 1:
            with art.group(transform=f"scale({side} 1)"):
                art.path("M74 -30C66 10 58 30 40 42C42 58 34 78 20 100H84Z", SHADE, opacity=".28")
        art.ellipse(0, 70, 15, 4.4, SHADE, opacity=".35")
    men.nose(art, PALE, mix(PALE, SHADE, 0.3), SHADE)
    art.path("M-24 49C-13 46 -5 45 0 47.5C6 44.5 18 43 29 41C18 53 -8 56 -24 49Z", "#8a1c48")
    art.path("M-17 53C-4 56 14 53 25 46C20 59 8 63 1 63Q-10 62 -17 53Z", art.lin("#e05a80 0,#a82850 1"))
    line(art, "M-28 46Q-14 55 3 53.5Q20 51 32 39", "#3c0824", 3.4)
    line(art, "M34 32Q39 39 35 46", SHADE, 2.6)
    for x in -12, 17:
        art.path(f"M{x - 4} 52.4L{x} 62L{x + 4} 51.8Z", "#ffffff", stroke="#3c0824", stroke_width="1.4", stroke_linejoin="round")
    line(art, "M0 82V87", SHADE, 2.6, opacity=".6")
    hair(art)
    mask(art)


def hair(art):
    """Combed back from a point."""
    cap = (
        "M-68 18C-80 -4 -89 -40 -81 -70C-70 -108 -36 -121 0 -121S70 -108 81 -70C89 -40 80 -4 68 18C69 0 68 -14 65 -28"
        "C60 -54 46 -72 28 -74C16 -72 7 -62 0 -46C-7 -62 -16 -72 -28 -74C-46 -72 -60 -54 -65 -28C-68 -14 -69 0 -68 18Z"
    )
    art.path(cap, art.lin("#4c4890 0,#1c1838 .5,#0c0a1c 1"), **inked(4))
    for d in "M-6 -64C-12 -88 -8 -104 0 -114", "M-24 -78C-36 -92 -36 -104 -28 -112", "M-46 -66C-62 -78 -64 -90 -56 -98", "M-62 -40C-74 -52 -78 -64 -74 -76":
        art.mirrored(d, "none", stroke="#06040e", stroke_width="3", stroke_linecap="round", opacity=".7")
    for d in "M-13 -74C-20 -90 -18 -102 -12 -110", "M-34 -76C-48 -88 -50 -98 -43 -106", "M-55 -58C-69 -68 -72 -80 -66 -88", "M-68 -26C-76 -36 -80 -48 -78 -58":
        art.mirrored(d, "none", stroke="#a8a4ff", stroke_width="3.8", stroke_linecap="round", opacity=".75")


def mask(art):
    shape = "M0 -8C-10 -27 -34 -40 -74 -42C-84 -12 -70 18 -44 21C-24 22 -14 11 0 11S24 22 44 21C70 18 84 -12 74 -42C34 -40 10 -27 0 -8Z"
    art.path(shape, art.lin(SATIN), **inked(4))
    art.path("M0 -4C-10 -22 -34 -34 -69 -36C-76 -12 -64 13 -43 15C-24 16 -14 6 0 6S24 16 43 15C64 13 76 -12 69 -36C34 -34 10 -22 0 -4Z", stroke="#ffd24a", stroke_width="2.8")
    for side in -1, 1:
        with art.group(transform=f"translate({side * 32} -2) scale({side} 1)"):
            art.path("M-23 7C-15 -15 10 -18 25 -3C17 14 -10 17 -23 7Z", mix(PALE, SHADE, 0.7), stroke="#0c0a28", stroke_width="3.4", stroke_linejoin="round")
            line(art, "M2 -23C14 -25 26 -22 32 -12M34 -27C28 -29 22 -28 18 -25", "#ffd24a", 2.2)
    art.gem(0, -8, 8, "#f0284a", 8)


def eyes(art):
    men.eyes(art, HIS)


def tailcoat(art):
    """Over a waistcoat of brocade and a cascade of lace."""
    trunk = "M-15 -104C-30 -101 -39 -97 -41 -86C-43 -62 -35 -34 -31 -8Q0 4 31 -8C35 -34 43 -62 41 -86C39 -97 30 -101 15 -104Q0 -96 -15 -104Z"
    art.path(trunk, art.lin(SCARLET), **inked(2.4))
    with art.clip(f'<path d="{trunk}"/>'):
        for row in range(6):
            for column in range(-2, 3):
                x, y = column * 12 + row % 2 * 6, row * 12 - 66
                art.path(f"M{x} {y - 4}L{x + 3} {y}L{x} {y + 4}L{x - 3} {y}Z", "#ffb06a", opacity=".6")
    line(art, "M0 -50V-4", "#4a0418", 1.8)
    for y in -44, -32, -20:
        ball(art, 4.5, y, 2.5, "#ffd24a", 1)
    front = "M13 -104C30 -101 39 -97 41 -86C43 -62 35 -34 33 -7Q26 -3 18 -3C21 -20 22 -40 12 -60Z"
    art.mirrored(front, art.lin(CLOTH, 1, 0), **inked(2.2))
    art.mirrored("M13 -105L28 -99L25 -80L31 -78L12 -46C6 -62 8 -84 13 -105Z", art.lin(SATIN), **inked(1.8))
    for y in -34, -22:
        for side in -1, 1:
            ball(art, side * 27, y, 2.2, "#ffd24a", 0.9)
    for y, half, deep in (-64, 13, 14), (-76, 12, 13), (-88, 10, 13):
        art.path(f"M{-half * 0.5} {y - 8}L{-half} {y + deep - 4}q{half * 0.33:.1f} 7 {half * 0.66:.1f} 1q{half * 0.34:.1f} 7 {half * 0.68:.1f} 0q{half * 0.33:.1f} 6 {half * 0.66:.1f} -1L{half * 0.5} {y - 8}Z", art.lin("#ffffff 0,#ffffff .5,#c0b4e0 1"), **inked(1.5))
        line(art, f"M{-half * 0.3:.1f} {y - 2}L{-half * 0.4:.1f} {y + deep - 4}M{half * 0.3:.1f} {y - 2}L{half * 0.4:.1f} {y + deep - 4}", "#a89ad0", 1.2)
    art.path("M-14 -108Q0 -99 14 -108L13 -95Q0 -87 -13 -95Z", art.lin("#ffffff 0,#d8d0f0 1"), **inked(1.8))
    art.gem(0, -92, 6, "#f0284a", 6)


def breeches(art):
    """Open below, where the legs go on."""
    art.mirrored("M0 -10L32 -14C37 2 38 14 36 25Q20 31 3 27L0 20Z", art.lin(CLOTH, 1, 0))
    art.mirrored("M32 -14C37 2 38 14 36 25", "none", stroke=INK, stroke_width="2.4", stroke_linecap="round")
    line(art, "M0 28V4", INK, 2.2)
    art.mirrored("M31 -16C33 0 24 12 12 14L8 -10Z", art.lin(CLOTH, 1, 0), **inked(2))  # the coat is cut away
    art.path("M-17 -11Q0 -5 17 -11L8 4L0 -2L-8 4Z", art.lin(SCARLET), **inked(1.8))


def leg(art):
    """A buckled shoe."""
    art.path("M-10 72H10C15 78 28 78 37 85Q38 90 33 90H10L6 86L0 90H-11Q-14 80 -10 72Z", art.lin("#a8a4d8 0,#2c2850 .4,#08060f 1"), **inked(2.2))
    art.path("M-14 0C-15 26 -11 52 -10 76H10C14 52 22 26 22 0Z", art.lin(CLOTH, 1, 0), **inked(2.2))
    line(art, "M16 8C17 28 12 52 9 73", "#8a86f0", 2.2)
    art.rr(9, 75, 11, 8, 2, art.lin(GOLD), **inked(1.4))


def cuff(art):
    art.path("M-9 40L-11 51q4 5 7 0q4 5 8 0q4 4 7 0L9 40Z", art.lin("#ffffff 0,#c8bce8 1"), **inked(1.4))
    art.path("M-9.6 30Q0 34 9.6 30L9 42Q0 46 -9 42Z", art.lin(SATIN), **inked(1.8))
    ball(art, 4, 38, 2, "#ffd24a", 0.9)


def cape(art):
    """Black without, red within, and a collar to be afraid of."""
    shape = "M-30 -12C-62 30 -78 100 -92 176Q-74 164 -58 178Q-40 166 -22 180Q0 168 22 180Q40 166 58 178Q74 164 92 176C78 100 62 30 30 -12Z"
    art.path(shape, art.lin(SCARLET), **inked(2.8))
    with art.clip(f'<path d="{shape}"/>'):
        for x, foot in (10, 40), (18, 66), (3, 14):
            art.mirrored(f"M{x} 0C{x + foot * 0.4:.0f} 60 {foot - 8} 120 {foot - 8} 184H{foot + 6}C{foot + 4} 120 {x + foot * 0.5:.0f} 60 {x + 3} 0Z", "#3c0214", opacity=".45")
        art.mirrored("M28 -14C60 30 74 100 84 184H104V-14Z", art.lin(f"#5c58a8 0,{COAT} .3,#0e0c26 1"), stroke=INK, stroke_width="2")
        art.mirrored("M28 -14C60 30 74 100 84 184", "none", stroke="#ff8a98", stroke_width="1.6", opacity=".8")
    collar = "M4 6C24 2 34 -20 46 -44L72 -72C74 -38 66 -4 38 12Q16 20 4 18Z"
    art.mirrored(collar, art.lin(SCARLET), **inked(2.6))
    art.mirrored("M14 8C36 0 48 -26 66 -60M20 12C44 4 56 -18 68 -44", "none", stroke="#5c0420", stroke_width="1.8", opacity=".7")
    art.mirrored("M72 -72C74 -38 66 -4 38 12", "none", stroke="#6a66c0", stroke_width="2.4", stroke_linecap="round")


COUNT = person(
    "Count",
    Person(
        skin=PALE, head=head, eyes=eyes, body=tailcoat, hips=breeches, leg=leg, sleeve=COAT, cuff=cuff,
        behind=cape, shoulders=36, build=1.06,
    ),
)

ON_HIS_HEART = 52, -112
HANGING = 14, 368  # the forearm rises and falls before him
BOW = act(  # he bows, and touches his mask
    40,
    {
        0: stance(HANGING, ON_HIS_HEART, lean=-2, nod=-4),
        9: (stance((24, 374), (46, -108), lean=4, nod=13, squash=0.08), ease_in),
        19: (stance((68, 192), (54, -114), lean=-3, nod=-8, y=-1, squash=-0.02), ease_out),
        28: stance((70, 197), (52, -112), lean=-2, nod=-5),
        39: stance(HANGING, ON_HIS_HEART, lean=-2, nod=-4),
    },
    behind=Keys({0: Pose(), 9: Pose(wide=0.96), 20: Pose(wide=1.18, high=0.97), 30: Pose(wide=1.1), 39: Pose()}),
)
GREETING = thumbs_up(BOW, *SIDES)
WELCOMING = thumbs_up(Act(1, stance((58, 172), ON_HIS_HEART, lean=-3, nod=-5) | {"behind": Pose(turn=4, wide=1.16)}), "right")


def bust(art, t, size):
    """His upper half: 0, 0 is his waist."""
    with art.at(0, HIPS * size, size):
        COUNT.draw(art, GREETING, round(39 * t))
