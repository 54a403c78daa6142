"""The father of the gods. His feet stand at 0, 0."""

from dataclasses import replace

from kit.palette import GOLD, INK, mix
from machines.parts.figure import act, flesh, stance
from machines.parts.paint import ball, inked, line
from machines.parts.people import STRONG, Person, person
from machines.parts.puppet import HIDDEN, Keys, ease_in, ease_out

SKIN, SNOW, SHADE, AZURE = "#eeb088", "#f6f6ff", "#98a0cc", "#2a78e8"
DEEP = mix(SKIN, "#7a1c2c", 0.5)  # lines on his skin
LINEN = "#b8c0e4 0,#ffffff .3,#f4f6ff .6,#b0b8e0 1"
BOLT = "M-4 -52L26 -50L10 -18L30 -20L-14 52L-2 6L-24 8Z"


def bolt(art, size=1.0, turn=0.0):
    with art.at(0, 0, size, turn):
        art.glow(0, 0, 56, "#8af0ff", 0.8)
        art.path(BOLT, art.lin("#ffffff 0,#fff27a .4,#ffb01a 1"), stroke=INK, stroke_width="5", stroke_linejoin="round")
        art.path(BOLT, art.lin("#ffffff 0,#fff27a .4,#ffb01a 1"))
        line(art, "M2 -44L18 -43L4 -13", "#ffffff", 4)


JAVELIN = "M20 -80L-15 -12L0 -15L-13 27L1 24L-20 80L18 10L4 13L17 -29L3 -26Z"


def javelin(art):
    """The bolt as he throws it."""
    art.glow(0, 0, 22, "#7ae4ff", 0.9, 86)
    art.path(JAVELIN, INK, stroke=INK, stroke_width="6", stroke_linejoin="round")
    art.path(JAVELIN, art.lin("#fffbe0 0,#ffe04a .35,#fff6b0 .5,#ffc02a .7,#ff9a1a 1"), stroke="#ffe88a", stroke_width="1.5", stroke_linejoin="round")
    line(art, "M13 -60L-7 -17L6 -20L-7 20M7 18L-11 56", "#ffffff", 3)


def held(art):
    with art.at(0, 15, 0.92):
        javelin(art)


def strands(art, *paths, width=3.2):
    for path in paths:
        art.mirrored(path, "none", stroke=SHADE, stroke_width=width, stroke_linecap="round", opacity=".85")


def mane(art):
    lock = "M0 -112C-52 -118 -94 -88 -98 -44C-118 -34 -118 -8 -105 3C-126 16 -124 42 -108 52C-126 68 -118 98 -96 100C-84 116 -54 108 -46 90L0 60Z"
    art.mirrored(lock, art.lin(f"#ffffff 0,{SNOW} .5,{SHADE} 1"), **inked(4))
    strands(art, "M-86 -30C-98 -14 -88 0 -92 14C-104 32 -90 44 -94 56C-106 74 -96 86 -88 90", "M-76 20C-86 40 -74 56 -78 72C-84 84 -74 94 -66 98")


def head(art):
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            art.path("M-69 -10C-88 -18 -90 20 -68 26Z", flesh(art, SKIN), **inked(3.5))
    art.path("M0 -92C-54 -92 -75 -54 -73 -6C-72 44 -40 78 0 78S72 44 73 -6C75 -54 54 -92 0 -92Z", flesh(art, SKIN), **inked(4))
    for side in -1, 1:
        art.glow(side * 45, 18, 24, "#ff5a3a", 0.45, 15)
        art.glow(side * 31, -8, 25, "#a84a3a", 0.5, 17)
        line(art, f"M{side * 20} 12Q{side * 32} 17 {side * 44} 10", DEEP, 2.2, opacity=".5")
        line(art, f"M{side * 55} -8L{side * 64} -12M{side * 56} -1H{side * 65}", DEEP, 2.2, opacity=".5")
    line(art, "M-24 -52Q0 -58 24 -52", DEEP, 2.4, opacity=".45")
    line(art, "M-5 -30L-3 -20M5 -30L3 -20", DEEP, 2.6, opacity=".6")
    beard(art)
    nose(art)
    hair(art)
    for side in -1, 1:
        with art.group(transform=f"scale({side} 1)"):
            art.path("M8 -20C20 -36 40 -46 62 -28C52 -30 40 -29 30 -24C22 -20 14 -14 9 -12Z", art.lin(f"#ffffff 0,{SNOW} .5,{SHADE} 1"), **inked(2.6))
            line(art, "M20 -24Q32 -34 46 -33", SHADE, 2)


def beard(art):
    shape = "M-75 -6C-90 18 -90 42 -79 55C-88 74 -76 94 -61 96C-62 116 -44 128 -31 124C-26 144 -9 151 0 142C9 151 26 144 31 124C44 128 62 116 61 96C76 94 88 74 79 55C90 42 90 18 75 -6C66 22 46 34 26 32H-26C-46 34 -66 22 -75 -6Z"
    art.path(shape, art.lin(f"#ffffff 0,{SNOW} .5,{mix(SNOW, SHADE, 0.8)} 1"), **inked(4))
    strands(
        art,
        "M-72 22C-78 38 -66 46 -68 58C-74 72 -66 82 -58 84",
        "M-56 40C-60 56 -48 64 -50 78C-56 94 -48 106 -38 110",
        "M-38 66C-42 80 -30 90 -32 104C-34 114 -28 122 -22 124",
        "M-18 76C-22 90 -12 98 -14 112C-16 124 -10 132 -5 132",
    )
    art.path("M-22 50Q0 45 22 50Q16 66 0 66T-22 50Z", art.lin("#a83a3a 0,#e88a78 1"), stroke=DEEP, stroke_width="2")
    line(art, "M-24 50Q0 56 24 50", "#6a1828", 3)
    art.mirrored("M0 30C-14 20 -34 26 -47 42C-56 54 -68 56 -76 46C-76 72 -52 78 -36 66C-22 56 -9 54 0 45Z", art.lin(f"#ffffff 0,{SNOW} .6,{SHADE} 1"), **inked(3.2))
    strands(art, "M-8 36C-24 32 -36 44 -48 56", "M-12 43C-24 42 -32 52 -42 60", width=2.4)


def nose(art):
    """Straight from the brow, as on coins."""
    art.path("M-8 -22C-7 -6 -10 6 -15 13C-21 18 -18 29 -10 28Q0 35 10 28C18 29 21 18 15 13C10 6 7 -6 8 -22Z", art.lin(f"{SKIN} 0,{mix(SKIN, '#ffffff', 0.35)} .5,{mix(SKIN, '#d8503c', 0.35)} 1"))
    line(art, "M8 -18C7 -6 10 6 15 13C21 18 18 29 10 28Q0 35 -10 28C-18 29 -21 18 -15 13", DEEP, 2.8)
    line(art, "M-2 -12L-3 10", "#ffffff", 4, opacity=".55")


def hair(art):
    """Swept back."""
    shape = "M-76 -14C-92 -50 -84 -112 0 -116C84 -112 92 -50 76 -14C72 -34 66 -50 54 -60C38 -74 16 -74 0 -62C-16 -74 -38 -74 -54 -60C-66 -50 -72 -34 -76 -14Z"
    art.path(shape, art.lin(f"#ffffff 0,{SNOW} .55,{SHADE} 1"), **inked(4))
    strands(art, "M-4 -70C-14 -84 -30 -94 -46 -96", "M-22 -74C-36 -84 -52 -86 -64 -78", "M-48 -66C-62 -68 -74 -58 -78 -42")


def eyes(art):
    """Lightning stands in them."""
    for side in -1, 1:
        with art.group(transform=f"translate({side * 31} -4) scale({side} 1) rotate(-4)"):
            white = "M-18 6C-12 -10 8 -13 19 -1C12 11 -8 14 -18 6Z"
            art.path(white, art.lin("#c8c8e4 0,#ffffff .45"), stroke="#5a2430", stroke_width="1.6")
            with art.clip(f'<path d="{white}"/>'):
                art.circle(0, -1, 11.5, art.rad("#e8ffff 0,#4ac0ff .45,#1450b8 1", 0.5, 0.7, 0.7), stroke="#0c1c44", stroke_width="2.4")
                art.circle(0, -1, 5, "#0c1030")
            art.circle(-4 * side, -6, 3.8, "#ffffff")
            line(art, "M-20 7C-13 -12 9 -15 22 -2", "#3a1420", 4.2)


def laurel(art):
    """Of gold, around his brow."""
    line(art, "M-80 -40Q-66 -78 0 -84Q66 -78 80 -40", INK, 9)
    line(art, "M-80 -40Q-66 -78 0 -84Q66 -78 80 -40", "#e09a24", 5)
    for side in -1, 1:
        for step in range(6):
            t = step / 5.6
            x, y = side * (82 - 68 * t), -42 - 42 * t**0.6
            for turn, size in (side * (64 - 20 * t), 0.92), (side * (14 - 34 * t), 1.15):
                with art.at(x, y, size, turn):
                    art.path("M0 5C-13 -4 -10 -22 0 -34C10 -22 13 -4 0 5Z", art.lin("#fffbe0 0,#ffd24a .4,#c8780c 1"), **inked(2.6))
                    line(art, "M0 0V-22", "#a8600c", 1.8)
    ball(art, 0, -88, 11, "#38a8ff", 3)


def cloak(art):
    """From his shoulders to the ground."""
    shape = "M-38 -2C-62 30 -74 106 -88 172Q-66 186 -46 176Q-24 190 0 180Q24 190 46 176Q66 186 88 172C74 106 62 30 38 -2Z"
    art.path(shape, art.lin(f"#123c9c 0,{AZURE} .2,#123c9c .4,#0c2c80 .6,{AZURE} .8,#123c9c 1", 1, 0), **inked(2.6))
    for x in -62, -44, 44, 62:
        line(art, f"M{x * 0.62:.0f} 20Q{x * 0.9:.0f} 90 {x * 1.12:.0f} 168", "#8ac4ff" if abs(x) > 50 else "#0c2470", 2.2, opacity=".55")
    line(art, "M-86 165Q-66 178 -46 168Q-24 182 0 172Q24 182 46 168Q66 178 86 165", "#ffc83a", 4.5)


TORSO = "M-14 -108C-34 -105 -47 -99 -50 -84C-51 -66 -45 -56 -43 -44C-39 -30 -37 -18 -38 -2Q0 10 38 -2C37 -18 39 -30 43 -44C45 -56 51 -66 50 -84C47 -99 34 -105 14 -108Q0 -98 -14 -108Z"
DRAPE = "M-46 -98C-38 -106 -26 -108 -16 -107C-8 -76 18 -40 42 -26L39 0Q0 10 -39 0C-38 -24 -50 -48 -51 -82Z"


def torso(art):
    """Of a wrestler, with his mantle over one shoulder."""
    art.path(TORSO, flesh(art, SKIN), **inked(2.6))
    art.path("M4 -66C16 -54 36 -54 46 -70C44 -60 40 -54 30 -52C18 -50 8 -54 4 -66Z", DEEP, opacity=".4")
    line(art, "M2 -88V-64Q18 -50 44 -68M4 -60Q6 -44 14 -34M34 -50Q36 -42 34 -34M20 -46Q26 -44 32 -48", DEEP, 1.8, opacity=".7")
    art.ellipse(28, -80, 11, 6, "#ffffff", opacity=".3", transform="rotate(-12 28 -80)")
    art.path(DRAPE, art.lin(LINEN, 1, 0.2), **inked(2.4))
    with art.clip(f'<path d="{DRAPE}"/>'):
        for start, bend, end in ("-44 -92", "-34 -40", "-2 6"), ("-36 -98", "-24 -46", "14 6"), ("-48 -76", "-42 -30", "-18 6"):
            line(art, f"M{start}Q{bend} {end}", SHADE, 2.4, opacity=".8")
        for colour, width in ("#ffc83a", 19), ("#1c5cc8", 13), (AZURE, 9):
            line(art, "M-21 -112C-13 -76 14 -34 46 -18", colour, width)
    art.path(DRAPE, **inked(2.4))
    art.circle(-26, -96, 8.5, art.lin(GOLD), **inked(2))
    art.gem(-26, -96, 5, "#38a8ff")
    art.path("M-40 -14Q0 -3 40 -14L40 0Q0 12 -40 0Z", art.lin(GOLD), **inked(2))
    art.gem(0, -1, 7.5, "#38a8ff")


def robe(art):
    """Linen to his calves, and the end of the mantle across."""
    shape = "M-39 -16H39C46 8 54 34 58 58Q48 66 38 60Q26 70 14 62Q0 72 -14 62Q-26 70 -38 60Q-48 66 -58 58C-54 34 -46 8 -39 -16Z"
    art.path(shape, art.lin(LINEN, 1, 0), **inked(2.6))
    with art.clip(f'<path d="{shape}"/>'):
        for x in -40, -24, -8, 10, 26, 42:
            art.path(f"M{x * 0.7:.0f} -16L{x * 1.15 - 4:.0f} 74H{x * 1.15 + 5:.0f}Z", SHADE, opacity=".55")
        line(art, "M-60 51Q-48 59 -38 53Q-26 63 -14 55Q0 65 14 55Q26 63 38 53Q48 59 60 51", "#ffc83a", 4)
        art.path("M-60 -20H44C30 10 -8 34 -60 40Z", art.lin(f"#8ac4ff 0,{AZURE} .45,#123c9c 1"), **inked(2.2))
        for end in 6, 20, 31:
            line(art, f"M{34 - end * 0.4:.0f} -14Q8 {end * 0.7:.0f} -56 {end}", "#0c3a94", 1.8, opacity=".65")
        line(art, "M43 -18C29 10 -8 32 -60 38", "#ffc83a", 3.6)
    art.path(shape, **inked(2.6))


def leg(art):
    art.path("M-11 20H12C16 40 14 56 8 74H-7C-12 56 -14 40 -11 20Z", flesh(art, SKIN, across=True), **inked(2.3))
    art.path("M-9 68Q0 74 9 68C20 72 32 76 34 84Q34 88 30 88H-9Q-12 78 -9 68Z", flesh(art, SKIN), **inked(2.3))
    for x in 20, 26:
        line(art, f"M{x} 80L{x + 3} 85", DEEP, 1.6)
    art.path("M-11 84H35Q36 91 29 91H-9Q-12 89 -11 84Z", art.lin("#f0b040 0,#a8600c 1"), **inked(1.6))
    for way in "M-11 50Q0 56 11 49M-10 62Q0 68 9 61", "M-9 74Q4 80 12 72M8 84Q10 78 16 75":
        line(art, way, INK, 5.6)
        line(art, way, "#e8a83a", 3.2)


def muscles(art):
    line(art, "M-9 14Q-13 20 -10 30M8 10Q13 14 12 22", DEEP, 1.6, opacity=".6")
    art.ellipse(-3, -3, 5, 8, "#ffffff", opacity=".3", transform="rotate(20 -3 -3)")


def bracer(art):
    art.path("M-10.5 16Q0 21 11.5 16L8 39Q0 43 -8 39Z", art.lin(GOLD), **inked(1.8))
    art.gem(0, 29, 5, "#38a8ff")


ZEUS = person(
    "Zeus",
    Person(
        skin=SKIN, head=head, eyes=eyes, back_hair=mane, hat=laurel, body=torso, hips=robe, leg=leg, behind=cloak, prop=held,
        cuff=bracer, shoulder=muscles, shoulders=43, build=1.16, head_size=0.45, **STRONG,
    ),
)  # fmt: skip
AT_EASE, SCEPTRE = (46, -34), (28, 136, 178)
IDLE = act(
    90,
    {
        0: stance(AT_EASE, SCEPTRE),
        22: stance((49, -34), (32, 142, 184), lean=2, nod=5, squash=0.015),
        40: stance((38, -112), (26, 134, 176), lean=-2, nod=-5),
        50: stance((42, -122), (26, 134, 176), lean=-2, nod=-3),
        60: stance((38, -110), (26, 134, 176), lean=-2, nod=-5),
        76: stance((48, -30), (30, 140, 182), nod=3, squash=0.01),
        89: stance(AT_EASE, SCEPTRE),
    },
)
DELIGHTED = act(
    44,
    {
        0: stance(AT_EASE, SCEPTRE),
        6: stance((14, 136), (30, 90, 150), squash=0.08, nod=5),
        14: (stance((138, 172), (146, 172, 228), nod=-7, y=-18, squash=-0.05, legs=6), ease_out),
        21: (stance((126, 158), (134, 160, 214), squash=0.07), ease_in),
        30: stance((134, 170), (146, 170, 236), nod=6, lean=3),
        36: stance((36, 146), (80, 144, 200), nod=3),
        43: stance(AT_EASE, SCEPTRE),
    },
)
HURLED, NEXT = 12, 30


def thrown(act):
    """The same, but between these frames his hand is empty."""
    track = act.tracks["prop"]
    poses = {frame: track.at(frame) for frame in range(act.length)}
    return replace(act, tracks=act.tracks | {"prop": Keys(poses | {frame: HIDDEN for frame in range(HURLED, NEXT)})})


HURLING = thrown(act(
    44,
    {
        0: stance(AT_EASE, SCEPTRE),
        9: stance((24, 40), (118, 186, 250), lean=-13, nod=-4, x=-8),
        13: (stance((40, 20), (96, 92, 90), lean=15, nod=6, x=10, squash=0.04), ease_in),
        19: stance((34, 10), (60, 52, 70), lean=17, nod=9, x=12, squash=0.05),
        NEXT: stance((40, 0), (70, 140, 184), lean=3, nod=2, x=3),
        43: stance(AT_EASE, SCEPTRE),
    },
))
BRANDISHING = act(
    24,
    {
        0: stance((8, 4), (4, 172, 182)),
        5: stance((8, 4), (10, 178, 194), lean=-3, nod=-5),
        11: stance((8, 4), (4, 168, 174), lean=3, nod=4),
        17: stance((8, 4), (10, 178, 192), lean=-3, nod=-4),
        23: stance((8, 4), (4, 172, 182)),
    },
)


def thunderer(art, t):
    """For a cell of 120: he shakes his bolt, and the sky grows dark behind him."""
    art.circle(0, -2, 57, art.lin(GOLD), **inked(2.6))
    art.circle(0, -2, 52, art.lin("#1c1458 0,#4a3cb8 .55,#a8a0ff 1"), **inked(1.6))
    with art.clip('<path d="M-80 -90H80V32H43A54 54 0 0 1 -43 32H-80Z"/>'), art.at(-1, 133, 0.635):
        ZEUS.draw(art, BRANDISHING, round(t * (BRANDISHING.length - 1)))
    for colour, width in (INK, 8), ("#f0a82a", 4.4):
        line(art, "M43 31A54 54 0 0 1 -43 31", colour, width)
