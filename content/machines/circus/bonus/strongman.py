"""The strongman, who swings his mallet with one hand and flexes the other."""

from functools import partial

from kit.palette import GOLD, INK, mix
from machines.circus.paint import CREAM, FPS, RED, SKY, bang, mallet
from machines.parts import men
from machines.parts.faces import cheeks, deep, ears
from machines.parts.figure import act, flesh, stance
from machines.parts.men import Man
from machines.parts.paint import inked, line, patterned, star
from machines.parts.people import STRONG, Person, fist, person
from machines.parts.puppet import HIDDEN, Keys, Part, Pose, ease_in, ease_out, jump, overshoot
from machines.parts.stage import around

HAIR, PLUM = "#5a2420", "#6a2cc4"
HIS = Man("#f4b88c", HAIR, "#3f8cf5", "sleek")
SKIN = HIS.skin
MUSCLE = deep(SKIN, 0.42)


def striped(art, shape, top, bottom, bend=12):
    bands = "".join(f"M-80 {y}Q-34 {y + bend} 0 {y + bend * 0.3:.0f}Q34 {y + bend} 80 {y}" for y in range(top, bottom, 19))
    patterned(art, shape, CREAM, lambda: line(art, bands, RED, 9.5))


def leg(art):
    """Over a laced boot."""
    art.path("M-13 0H24C27 18 21 34 17 44C21 54 17 64 14 74H-9C-13 62 -13 54 -9 44C-15 32 -17 16 -13 0Z", flesh(art, SKIN, across=True), **inked(2.3))
    line(art, "M-4 42Q4 47 12 42M18 12C17 24 13 32 9 37M-2 50Q-5 56 -3 60", MUSCLE, 1.7, opacity=".8")
    art.path("M-13 58Q2 64 18 58C18 66 16 70 17 74C28 75 37 78 38 85Q39 90 35 90H-13Q-15 74 -13 58Z", art.lin(f"#b48af4 0,{PLUM} .5,#2c0c6a 1"), **inked(2.3))
    art.path("M-14 85H38Q39 91 35 91H-13Z", "#2a1048", **inked(1.4))
    art.path("M-14 56Q2 63 19 56V63Q2 70 -14 63Z", art.lin(GOLD), **inked(1.5))
    line(art, "M8 69l8 2M10 74l8 1", "#ffd24a", 2)


def trunks(art):
    striped(art, "M-37 -14Q0 -4 37 -14C41 0 43 14 41 27Q24 35 4 29L0 21L-4 29Q-24 35 -41 27C-43 14 -41 0 -37 -14Z", -6, 40, 6)
    line(art, "M0 22V6", INK, 1.8, opacity=".7")


def chest(art):
    """Broad, under a striped singlet."""
    trunk = "M-16 -118C-17 -109 -28 -103 -42 -99C-58 -95 -64 -82 -59 -66C-55 -48 -42 -30 -36 -6Q0 6 36 -6C42 -30 55 -48 59 -66C64 -82 58 -95 42 -99C28 -103 17 -109 16 -118Z"
    art.path(trunk, flesh(art, SKIN), **inked(2.4))
    art.path("M-15 -114Q0 -96 15 -114L18 -106Q0 -86 -18 -106Z", deep(SKIN), opacity=".4")
    line(art, "M-6 -93Q-24 -98 -40 -93M6 -93Q24 -98 40 -93M0 -88V-76", MUSCLE, 1.9, opacity=".85")
    singlet = "M-43 -100L-29 -104C-30 -64 -18 -60 0 -60S30 -64 29 -104L43 -100C43 -80 49 -66 56 -56C50 -40 41 -26 36 -6Q0 6 -36 -6C-41 -26 -50 -40 -56 -56C-49 -66 -43 -80 -43 -100Z"
    striped(art, singlet, -98, 10)
    with art.clip(f'<path d="{singlet}"/>'):
        art.mirrored("M2 -46C16 -36 40 -38 54 -60L60 -40C40 -26 16 -26 2 -40Z", "#500838", opacity=".22")
    line(art, "M-41 -97L-31 -100M41 -97L31 -100", "#ffd24a", 2.6)
    art.path("M-38 -15Q0 -3 38 -15L38 4Q0 17 -38 4Z", art.lin("#8a58b8 0,#4a2068 .5,#200838 1"), **inked(2.2))
    line(art, "M-35 -10Q0 2 35 -10M-35 1Q0 13 35 1", "#ffd24a", 1.3, stroke_dasharray="3 2.6")
    art.ellipse(0, 0, 19, 15, art.lin(GOLD), **inked())
    art.ellipse(0, 0, 14, 10.5, art.lin("#8a0c34 0,#e8385c 1"), **inked(1.3))
    star(art, 0, 0, 9.5)


def head(art):
    """Under a parting as straight as his back, over a moustache that took years."""
    ears(art, SKIN, 70)
    face = "M0 -94C-50 -94 -73 -58 -71 -12C-71 12 -72 34 -68 52C-62 72 -42 90 -24 95Q0 99 24 95C42 90 62 72 68 52C72 34 71 12 71 -12C73 -58 50 -94 0 -94Z"
    art.path(face, flesh(art, SKIN), **inked(4))
    with art.clip(f'<path d="{face}"/>'):
        art.mirrored("M78 -20C62 6 58 26 48 40C54 56 46 76 26 100H84Z", deep(SKIN), opacity=".2")
        art.path("M-80 20C-50 44 50 44 80 20V110H-80Z", art.lin("#5a4860/0 0,#5a4860/.2 .5"))
        art.ellipse(0, 74, 18, 5, deep(SKIN), opacity=".35")
    cheeks(art, 47, 22, 23)
    line(art, "M0 84V91", deep(SKIN), 3, opacity=".7")
    art.path("M-18 59Q0 66 18 59Q12 73 0 73T-18 59Z", "#7a0c34", stroke="#5c1c28", stroke_width="2.4")
    art.path("M-14 61Q0 67 14 61Q8 66 0 66T-14 61Z", "#ffffff")
    men.nose(art, SKIN, mix(SKIN, "#b8483c", 0.4), deep(SKIN))
    whiskers = "M0 40C-12 28 -30 34 -42 44C-56 54 -70 48 -68 36C-67 28 -58 28 -58 34C-52 24 -66 14 -78 24C-92 38 -80 66 -54 66C-32 66 -14 58 0 52Z"
    art.mirrored(whiskers, art.lin(f"#b8645c 0,{HAIR} .5,#2a0c14 1"), **inked(3.4))
    for d in "M-10 42C-26 38 -38 50 -52 55", "M-8 48C-24 48 -38 58 -54 60", "M-62 58C-76 54 -80 42 -74 32":
        art.mirrored(d, "none", stroke="#c87a6a", stroke_width="2.6", stroke_linecap="round", opacity=".7")
    for side in -1, 1:
        men.brow(art, HIS, side)
    men.front_hair(art, HIS)


def eyes(art):
    with art.group(transform="scale(1 .92)"):
        men.eyes(art, HIS)


def muscles(art):
    line(art, "M16 8C12 20 2 22 -6 15M-3 26C-5 34 -3 42 1 46M13 28C13 36 10 42 8 46", MUSCLE, 1.8, opacity=".85")
    art.path("M-2 -9C6 -10 12 -5 12 3C8 -4 3 -6 -4 -5Z", "#ffffff", opacity=".4")


def bracer(art):
    line(art, "M9 4Q12 14 8 24", MUSCLE, 1.6, opacity=".7")
    art.path("M-9.6 27Q0 31 9.6 27L8.4 44Q0 48 -8.4 44Z", art.lin(f"#b48af4 0,{PLUM} .5,#2c0c6a 1"), **inked(1.8))
    for x in -5, 0, 5:
        art.circle(x, 37.5 - abs(x) * 0.2, 1.7, "#ffd24a", stroke=INK, stroke_width=".8")


STRONGMAN = person(
    "Strong",
    Person(
        skin=SKIN, head=head, eyes=eyes, body=chest, hips=trunks, leg=leg, shoulder=muscles, cuff=bracer, hand=fist,
        prop=partial(mallet, colour=SKY, band=CREAM), shoulders=54, build=1.3, head_size=0.46, **STRONG,
    ),
    over_all=[Part("bang", around(76), bang, "ground", (242, -58))],
    at=(10, -25),
)

SHOULDERED = 30, 150, 188
REST = stance((42, -35), SHOULDERED)
FLEXED = partial(stance, right=(34, 154, 193), lean=4, nod=-8)
IDLE = act(
    120,
    {
        0: REST,
        20: stance((45, -35), (33, 152, 191), squash=-0.02, nod=3),
        40: REST,
        54: (FLEXED((92, 165)), overshoot),
        62: FLEXED((100, 218), squash=0.03),
        70: FLEXED((92, 175)),
        78: FLEXED((102, 222), squash=0.035),
        92: FLEXED((98, 212)),
        108: REST,
    },
    bang=HIDDEN,
)

CROUCHED = stance((50, -10), SHOULDERED, squash=0.1)
IN_THE_AIR = stance((100, 130), (50, 160, 195), y=-38, squash=-0.05, legs=20), ease_out
STRUCK = partial(stance, (110, 150), lean=16, nod=6)
SWING = act(
    68,
    {
        0: REST,
        2: CROUCHED,
        7: IN_THE_AIR,
        12: (CROUCHED, ease_in),
        17: stance((60, 20), (110, 170, 205), lean=-4),
        26: stance((80, 60), (165, 205, 262), lean=-17, nod=-8, squash=-0.06),
        29: stance((84, 70), (170, 212, 275), lean=-20, nod=-8, squash=-0.07),
        35: (STRUCK((32, 66, 90), squash=0.03), ease_in),
        38: (STRUCK((40, 78, 108), y=-9), ease_out),
        42: STRUCK((34, 70, 96), squash=0.02),
        49: stance((100, 220), (36, 140, 175), nod=-12),
        53: CROUCHED,
        58: IN_THE_AIR,
        64: (CROUCHED, ease_in),
        67: REST,
    },
    {"whoosh": 29, "impact": 35, "home": 53},
    bang=Keys(
        {
            34: HIDDEN,
            35: (Pose(wide=0.6, high=0.6), jump),
            39: (Pose(wide=1.1, high=1.1), ease_out),
            44: Pose(wide=1.3, high=1.3, alpha=0),
        }
    ),
)

ANIMATIONS = [STRONGMAN.animation("StrongManIdle", FPS, IDLE), STRONGMAN.animation("StrongMan", FPS, SWING)]


def pictures():
    yield from STRONGMAN.pictures()
