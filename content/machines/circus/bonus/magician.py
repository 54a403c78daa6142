"""The magician. In his own drawing, the hat that he stands at has its opening at OPENING."""

import math
from functools import partial

from kit.palette import GOLD
from machines.circus.paint import CREAM, FPS, RED, opening
from machines.parts import figure
from machines.parts.figure import act, stance
from machines.parts.moves import hump
from machines.parts.paint import ball, gilded, inked, line, rounded, shaded, star
from machines.parts.puppet import HIDDEN, Keys, Part, Pose, ease_in, ease_out, overshoot
from machines.parts.stage import around

FEET = 172, 346
OPENING = 213 - FEET[0], 248 - FEET[1]
COAT, HAIR = "#e0244f", "#38184c"
ANIMALS = {"Fish": "tropical-fish", "Chicken": "rooster", "Pigeon": "dove", "Rabbit": "rabbit"}


def leg(art):
    art.rr(-16, 0, 32, 80, 8, HAIR)


def hips(art):
    art.rr(-38, -8, 76, 48, 8, rounded(art, HAIR), **inked())


def body(art):
    art.path("M-44 -98Q-84 -40 -86 36H86Q84 -40 44 -98Z", art.lin("#b070f0 0,#5a20a8 1"), **inked())
    art.mirrored("M10 -98L50 -136Q56 -110 44 -92Z", shaded(art, "#8a42d8"), **inked())
    art.path("M-44 -96Q0 -112 44 -96Q46 -40 40 36H-40Q-46 -40 -44 -96Z", rounded(art, COAT), **inked())
    art.path("M-19 -102H19L22 -40 16 12H-16L-22 -40Z", art.lin(GOLD), **inked(1.5))
    art.path("M-18 -102H18L0 -46Z", CREAM, **inked(1.3))
    art.mirrored("M18 -103L35 -92 28 -80 34 -72 16 -34Z", shaded(art, HAIR), **inked(1.4))
    for y in -34, -18, -2:
        ball(art, 0, y, 3, COAT, 1)
    art.mirrored("M0 -90L17 -98V-80Z", shaded(art, "#48d4c0"), **inked(1.4))
    ball(art, 0, -89, 4, "#48d4c0", 1.2)


def head(art):
    art.path("M-36 -24C-48 -84 48 -84 36 -24Z", shaded(art, HAIR), **inked())
    figure.face(art, jaw=24)
    line(art, "M-22 -48q8 -8 17 -1M22 -51q-8 -8 -17 1", HAIR, 3.2)
    art.path("M-7 1H7L0 20Z", HAIR, **inked(1.2))
    figure.grin(art, -15, 14, 12)
    line(art, "M-1 -19C-12 -24 -16 -12 -27 -17Q-34 -23 -27 -26M1 -19C12 -24 16 -12 27 -17Q34 -23 27 -26", HAIR, 4)
    line(art, "M-4 -25q4 4 8 0", "#c4574f", 2.4)


def hat(art):
    with art.at(-2, -62, 1, -6):
        art.ellipse(0, 0, 47, 10, shaded(art, HAIR), **inked())
        art.path("M-27 -2L-32 -52Q0 -62 32 -52L27 -2Q0 6 -27 -2Z", rounded(art, "#5a2890"), **inked())
        art.path("M-27 -3L-28 -17Q0 -10 28 -17L27 -3Q0 5 -27 -3Z", rounded(art, RED), **inked(1.4))
        star(art, 12, -13, 10)


def upper_arm(art):
    art.rr(-13, -12, 26, 74, 13, rounded(art, COAT), **inked())
    line(art, "".join(f"M{x} -2v14" for x in range(-12, 15, 5)), "#ffc342", 3.4)
    art.ellipse(0, -4, 17, 9, art.lin(GOLD), **inked(1.5))


def forearm(art):
    art.rr(-12, -11, 24, 48, 11, rounded(art, COAT), **inked())
    figure.hand(art, "#ffffff", 12)
    gilded(art, -14, 29, 28, 10, 3)


def wand(art):
    art.rr(-3.5, -10, 7, 76, 2, rounded(art, HAIR), **inked(1.4))
    art.rr(-3.5, 52, 7, 15, 2, CREAM, **inked(1.4))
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
COSTUME = figure.Costume(
    leg, hips, body, head, partial(figure.eyes, iris="#8a48d8"), hat, upper_arm, forearm, wand, 44, "left"
)
MASTER = figure.figure(
    "Master",
    COSTUME,
    FEET,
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

DEEP = stance((100, 150, 170), (14, -34), lean=9, nod=14)
SHALLOW = stance((85, 175, 205), (36, -38), lean=2, nod=-8)
DIG = act(
    58,
    {
        0: stance((120, 160, 170), (120, 160), squash=0.1),
        10: (stance((125, 165, 180), (125, 170), squash=-0.04), overshoot),
        17: stance((90, 150, 170), (100, 10), nod=12),
        23: (DEEP, ease_in),
        **{frame: (SHALLOW, DEEP)[beat % 2] for beat, frame in enumerate(range(29, 54, 6))},
        57: DEEP,
    },
    **UNSEEN | {"smoke": Keys({0: Pose(), 3: Pose(wide=1.2, high=1.2), 12: Pose(y=-30, wide=1.5, high=1.5, alpha=0)})},
)

PRESENTING = partial(stance, x=-88)
TA_DA = PRESENTING((115, 150, 160), (35, 82), lean=-4, nod=8)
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
        {0: DEEP, 8: (PRESENTING((125, 165, 180), (120, 140), lean=-10, squash=-0.04), ease_out), 20: TA_DA},
        **UNSEEN | fountain(0.5) | {animal: leap, "halo": lambda t: Pose(y=-58, wide=t, high=t)},
    )
    stays = act(
        49,
        {0: TA_DA, 24: PRESENTING((125, 175, 195), (38, 88), lean=-7, nod=-4, squash=-0.02), 48: TA_DA},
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
