"""The magician. In his own drawing, the hat that he stands at has its opening at OPENING."""

import math
from functools import partial

from kit.palette import GOLD
from machines.circus.paint import FELT, FPS, RED, opening
from machines.parts import men
from machines.parts.figure import act, stance
from machines.parts.men import Man
from machines.parts.moves import hump
from machines.parts.paint import ball, inked, line, star
from machines.parts.people import Person, person
from machines.parts.puppet import HIDDEN, Keys, Part, Pose, ease_in, ease_out, overshoot
from machines.parts.stage import around

FEET = 172, 346
OPENING = 213 - FEET[0], 248 - FEET[1]
ANIMALS = {"Fish": "tropical-fish", "Chicken": "rooster", "Pigeon": "dove", "Rabbit": "rabbit"}
HIS = Man("#f6c8a4", "#3a1c4c", "#8a48d8", "waves", "goatee", "laugh", brow=8)
SKIN = HIS.skin
COAT, NIGHT = "#d81c4c", "#241044"
SATIN = f"#9a7ad8 0,#4a2890 .45,{NIGHT} 1"
VELVET = f"#5a0420 0,{COAT} .3,#ff6a84 .44,{COAT} .66,#5a0420 1"


def head(art):
    men.head(art, HIS)


def eyes(art):
    men.eyes(art, HIS)


def top_hat(art):
    """A little aslant, with a star in its band."""
    with art.at(6, -78, 1, 5):
        art.path("M-52 0C-52 -28 -58 -52 -60 -74Q0 -94 60 -74C58 -52 52 -28 52 0Q0 18 -52 0Z", art.lin(f"{NIGHT} 0,{FELT} .25,#a070e8 .42,{FELT} .62,{NIGHT} 1", 1, 0), **inked(4.4))
        art.ellipse(0, -76, 58, 10, art.lin("#a880e8 0,#5a2890 1"), **inked(3.6))
        art.path("M-53 -26Q0 -8 53 -26L52 -2Q0 18 -52 -2Z", art.lin(f"#ff8a9c 0,{RED} .5,#8a0c34 1"), **inked(3.4))
        art.path("M-98 -16C-76 2 76 2 98 -16C112 -8 104 10 82 14C40 24 -40 24 -82 14C-104 10 -112 -8 -98 -16Z", art.lin(f"#b890f4 0,{FELT} .5,{NIGHT} 1"), **inked(4.4))
        line(art, "M-88 2C-50 14 50 14 88 2", "#ffd24a", 3)
        star(art, 22, -18, 20, outline=3)


def cape(art):
    """Violet without, a sky of stars within."""
    shape = "M-28 -10C-66 30 -92 90 -104 180Q0 200 104 180C92 90 66 30 28 -10Z"
    art.path(shape, art.lin("#5a48d8 0,#2c1c88 .5,#140a48 1"), **inked(2.8))
    with art.clip(f'<path d="{shape}"/>'):
        for x, y, r in (-52, 60, 5), (-66, 96, 7), (-46, 118, 4), (54, 56, 4), (64, 92, 6), (48, 124, 5), (82, 132, 4), (-84, 138, 5):
            star(art, x, y, r, "#ffe890", 0, turn=x)
        art.mirrored("M26 -12C62 30 86 90 96 190H112V-12Z", art.lin("#e0a8ff 0,#8a42d8 .4,#3c1488 1"), stroke="#ffd24a", stroke_width="2")
    art.mirrored("M6 8C26 6 38 -14 50 -30L68 -44C70 -20 58 6 34 16Q16 22 6 18Z", art.lin("#e0a8ff 0,#8a42d8 .5,#3c1488 1"), **inked(2.4))
    art.mirrored("M68 -44C70 -20 58 6 34 16", "none", stroke="#ffd24a", stroke_width="2.2", stroke_linecap="round")


def leg(art):
    """Behind his table."""
    art.path("M-14 0H22L12 80H-11Z", art.lin(SATIN), **inked(2.2))


def trousers(art):
    art.path("M-32 -14Q0 -2 32 -14C38 4 38 24 36 40H-36C-38 24 -38 4 -32 -14Z", art.lin(SATIN), **inked(2.2))


def tailcoat(art):
    """Of crimson velvet, embroidered, over a golden waistcoat."""
    trunk = "M-15 -104C-30 -101 -40 -97 -42 -85C-44 -62 -37 -34 -33 -4Q0 8 33 -4C37 -34 44 -62 42 -85C40 -97 30 -101 15 -104Q0 -96 -15 -104Z"
    art.path(trunk, art.lin("#fff8c8 0,#ffd24a .4,#c8781c 1"), **inked(2.4))
    with art.clip(f'<path d="{trunk}"/>'):
        for row in range(7):
            for column in range(-2, 3):
                x, y = column * 11 + row % 2 * 5.5, row * 11 - 66
                art.path(f"M{x} {y - 4}L{x + 3} {y}L{x} {y + 4}L{x - 3} {y}Z", "#a8500f", opacity=".5")
    art.path("M-16 -104L0 -52L16 -104Q0 -94 -16 -104Z", art.lin("#ffffff 0,#f4ecff .6,#c8b8e0 1"), **inked(1.7))
    line(art, "M-5 -90L-1 -66M5 -90L1 -66", "#c0a8d8", 1.3)
    line(art, "M0 -50V2", "#8a3c0c", 1.8)
    for y in -42, -29, -16:
        ball(art, 4, y, 2.7, RED, 1)
    front = "M14 -104C30 -101 40 -97 42 -85C44 -62 37 -34 35 -2Q27 3 17 3C23 -18 24 -40 13 -56Z"
    art.mirrored(front, art.lin(VELVET, 1, 0), **inked(2.3))
    for y in -42, -30, -18:
        art.mirrored(f"M23 {y}H35", "none", stroke="#ffd24a", stroke_width="2.6", stroke_linecap="round")
    art.mirrored("M15 -105C25 -103 31 -100 33 -95L27 -79L33 -75L13 -47C8 -62 9 -84 15 -105Z", art.lin(SATIN), **inked(1.9))
    art.mirrored("M30 -94L24 -78L29 -74L14 -53", "none", stroke="#ffd24a", stroke_width="1.4")
    art.path("M0 -92C-8 -101 -21 -100 -20 -91S-8 -83 0 -89C8 -83 21 -82 20 -91S8 -101 0 -92Z", art.lin("#ffffff 0,#d8c8f0 1"), **inked(1.8))
    ball(art, 0, -90.5, 3.6, "#ffffff", 1.5)


def epaulette(art):
    line(art, "".join(f"M{x} 0l{x * 0.12:.1f} 9" for x in (-10, -6, -2, 2, 6, 10)), "#d8902a", 3)
    art.path("M-12.6 1C-13 -13 13 -13 12.6 1Q0 8 -12.6 1Z", art.lin(GOLD), **inked(1.7))


def cuff(art):
    art.path("M-8.4 38Q0 42 8.4 38L8 47Q0 50 -8 47Z", "#ffffff", **inked(1.4))
    art.path("M-9.6 27Q0 31 9.6 27L9 40Q0 44 -9 40Z", art.lin(SATIN), **inked(1.8))
    line(art, "M-9 29Q0 33 9 29", "#ffd24a", 1.6)


def wand(art):
    art.rr(-3.5, -14, 7, 80, 2, art.lin(f"#a890e8 0,{NIGHT} .5,#0c0418 1", 1, 0), **inked(1.4))
    for y in -14, 52:
        art.rr(-3.5, y, 7, 14, 2, art.lin("#ffffff 0,#c8b8e0 1", 1, 0), **inked(1.4))
    art.glow(0, 74, 30, "#ffe890", 0.8)
    art.twinkle(0, 74, 18)


def smoke(art):
    for x, y, r in (-50, 30, 38), (48, 34, 40), (-38, -24, 42), (40, -30, 40), (0, -66, 40), (0, 50, 40), (0, -6, 52):
        art.circle(x, y, r, art.rad("#ffffff 0,#f0d8ff .7,#b888f0 1", 0.45, 0.35, 0.65))
    for x, y in (-70, -56), (72, -8), (20, -30):
        star(art, x, y, 12, turn=x)


def halo(art):
    art.glow(0, 0, 100, "#ffb060", 0.85)
    art.rays(0, 0, 110, 14, "#fff4c0", 0.8)


def spark(art):
    art.glow(0, 0, 14, "#ffe890", 0.7)
    star(art, 0, 0, 8, outline=0.8)


SPARKS = [f"spark{number}" for number in range(6)]
MASTER = person(
    "Master",
    Person(
        skin=SKIN, head=head, eyes=eyes, hat=top_hat, body=tailcoat, hips=trousers, leg=leg, behind=cape, sleeve=COAT, shoulder=epaulette,
        cuff=cuff, glove="#ffffff", prop=wand, prop_side="left", shoulders=39, build=1.16,
    ),
    under_arms=[
        Part("halo", around(110), halo, "ground", OPENING),
        Part("opening", around(52, 16), opening, "ground", OPENING),
    ],
    over_all=[
        *(Part(name, around(14), spark, "ground", OPENING) for name in SPARKS),
        *(
            Part(name, (-66, -122, 66, 14), lambda art, icon=icon: art.icon(icon, 0, -54, 112), "ground", OPENING)
            for name, icon in ANIMALS.items()
        ),
        Part("smoke", around(96, 110), smoke, "ground", (0, -180)),
    ],
    at=FEET,
)
UNSEEN = dict.fromkeys((*ANIMALS, *SPARKS, "halo", "smoke"), HIDDEN)


def fountain(rounds):
    """Stars that keep leaping from the hat."""

    def flight(number, t):
        t = (t * rounds + number / len(SPARKS)) % 1
        return Pose(
            (number * 5 % 6 - 2.5) * 40 * t,
            -(70 + number % 3 * 22) * hump(t, 0, 1.4),
            300 * t,
            alpha=min(3 * hump(t), 1),
        )

    return {name: partial(flight, number) for number, name in enumerate(SPARKS)}


INVITING = stance((55, 130, 150), (40, 100), lean=-3, nod=5)
IDLE = act(
    120,
    {
        0: INVITING,
        22: stance((70, 80, 60), (35, 60), lean=-8, nod=-8, x=-34),
        34: stance((80, 140, 175), (30, 50), lean=-5, x=-36),
        44: stance((66, 75, 50), (35, 60), lean=-8, nod=-6, x=-32),
        72: stance((40, 150, 185), (65, 85), lean=8, nod=8, x=34),
        84: stance((44, 140, 160), (75, 125), lean=5, x=36, squash=-0.02),
        94: stance((40, 150, 185), (62, 80), lean=8, nod=6, x=30),
        119: INVITING,
    },
    opening=HIDDEN,
    **UNSEEN,
)

DEEP = stance((86, 146, 168), (14, -34), lean=9, nod=14)
SHALLOW = stance((74, 166, 198), (36, -38), lean=2, nod=-8)
DIG = act(
    58,
    {
        0: stance((100, 150, 164), (120, 160), squash=0.1),
        10: (stance((104, 152, 170), (125, 170), squash=-0.02), overshoot),
        17: stance((86, 148, 168), (100, 10), nod=12),
        23: (DEEP, ease_in),
        **{frame: (SHALLOW, DEEP)[beat % 2] for beat, frame in enumerate(range(29, 54, 6))},
        57: DEEP,
    },
    **UNSEEN | {"smoke": Keys({0: Pose(), 3: Pose(wide=1.2, high=1.2), 12: Pose(y=-30, wide=1.5, high=1.5, alpha=0)})},
)

PRESENTING = partial(stance, x=-88)
TA_DA = PRESENTING((92, 146, 158), (35, 82), lean=-4, nod=8)
ALOFT = -6
MOVES = {
    "Fish": lambda t: Pose(y=-16 * hump(2 * t % 1), turn=20 * math.sin(2 * math.tau * t)),
    "Chicken": lambda t: Pose(turn=-24 * (hump(t, 0.1, 0.3) + hump(t, 0.35, 0.55)), high=1 + 0.1 * hump(t, 0.6, 1)),
    "Pigeon": lambda t: Pose(9 * math.sin(math.tau * t), -14 * hump(t), high=1 - 0.16 * hump(4 * t % 1)),
    "Rabbit": lambda t: Pose(y=-16 * hump(2 * t % 1, 0.25, 1), high=1 - 0.16 * hump(2 * t % 1, 0, 0.3)),
}


def sequence(animal):
    """The animal leaps out, and then moves in a loop from the label "shown" on."""
    leap = Keys(
        {
            0: Pose(y=40, wide=0.3, high=0.3),
            9: (Pose(y=-60, turn=-14, wide=0.9, high=1.15), ease_out),
            16: (Pose(y=ALOFT, wide=1.15, high=0.85), ease_in),
            20: Pose(y=ALOFT),
        }
    )
    rays = lambda t: Pose(y=-58, turn=360 / 14 * 2 * t)
    appears = act(
        21,
        {0: DEEP, 8: (PRESENTING((100, 152, 170), (120, 140), lean=-10, squash=-0.04), ease_out), 20: TA_DA},
        **UNSEEN | fountain(0.5) | {animal: leap, "halo": lambda t: Pose(y=-58, wide=t, high=t)},
    )
    stays = act(
        49,
        {0: TA_DA, 24: PRESENTING((88, 162, 184), (38, 88), lean=-7, nod=-4, squash=-0.02), 48: TA_DA},
        {"shown": 0},
        **UNSEEN | fountain(1) | {animal: lambda t: Pose(y=ALOFT) + MOVES[animal](t), "halo": rays},
    )
    return MASTER.animation(f"Master{animal}", FPS, appears, stays)


ANIMATIONS = [
    MASTER.animation("MasterIdle", FPS, IDLE),
    MASTER.animation("MasterDig", FPS, DIG),
    *map(sequence, ANIMALS),
]


def pictures():
    yield from MASTER.pictures()
