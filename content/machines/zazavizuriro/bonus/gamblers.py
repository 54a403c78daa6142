"""Who watches the card game: a gambler and the saloon's dealer."""

from functools import partial

from kit.palette import GOLD, INK, mix
from machines.parts import cards
from machines.parts.figure import IDLE, act, stance
from machines.parts.men import Man, mans
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.people import Person, person
from machines.parts.puppet import ease_in, ease_out
from machines.zazavizuriro import props
from machines.zazavizuriro.props import LEATHER, RED, TURQUOISE

DENIM, COAL, LINEN, WINE = "#4a7ac0", "#4a4668", "#fff4e4", "#a01c48"
TRUNK = "M-15 -104C-30 -101 -40 -96 -42 -84C-46 -62 -44 -34 -39 -8Q0 6 39 -8C44 -34 46 -62 42 -84C40 -96 30 -101 15 -104Q0 -96 -15 -104Z"


def across(art, colour):
    """Cloth around a body."""
    dark = mix(colour, INK, 0.4)
    return art.lin(f"{dark} 0,{mix(colour, '#ffffff', 0.3)} .3,{colour} .62,{dark} 1", 1, 0)


def seat(art, colour):
    """Open below, where the legs go on."""
    art.path("M-40 -14Q0 0 40 -14C43 2 43 14 40 25Q22 31 3 27L0 20L-3 27Q-22 31 -40 25C-43 14 -43 2 -40 -14Z", art.lin(f"{mix(colour, INK, 0.35)} 0,{colour} .4"))
    art.mirrored("M40 -14C43 2 43 14 40 25", "none", stroke=INK, stroke_width="2.4", stroke_linecap="round")
    line(art, "M0 28V4", INK, 2.2)
    line(art, "M-30 9Q-20 15 -10 10M30 9Q20 15 10 10", mix(colour, INK, 0.5), 1.7, opacity=".7")


def trouser(art, colour):
    art.path("M-17 0C-19 26 -15 50 -14 76H14C19 50 27 26 26 0Z", across(art, colour), **inked(2.3))


def jeans(art):
    """Over a boot with a high heel."""
    art.path("M-13 62H12C12 72 24 74 38 80Q44 84 40 90H12L8 84H0V90H-13Q-16 76 -13 62Z", art.lin(LEATHER), **inked(2.2))
    art.path("M24 75L38 80Q44 84 40 90H26Q30 82 24 75Z", art.lin(GOLD), **inked(1.6))
    trouser(art, DENIM)
    line(art, "M20 4C21 26 15 50 10 72", "#ffd890", 1.4, stroke_dasharray="3 2.4")
    line(art, "M-12 40Q-4 45 4 40M-12 48Q-5 52 2 49", mix(DENIM, INK, 0.5), 1.6, opacity=".6")


def vest(art):
    """Of leather, over a red shirt."""
    art.path(TRUNK, across(art, RED), **inked(2.4))
    for y in -56, -42, -28:
        ball(art, 0, y, 2.6, LINEN, 1)
    half = "M14 -104C30 -101 40 -96 42 -84C46 -62 44 -34 39 -8Q30 -3 20 -2C16 -30 24 -60 14 -104Z"
    art.mirrored(half, art.lin(LEATHER), **inked(2))
    art.mirrored("M21 -90C26 -60 20 -34 23 -7", "none", stroke="#ffe0b0", stroke_width="1.3", stroke_dasharray="3 2.4")
    art.path("M-41 -12Q0 4 41 -12L40 0Q0 16 -40 0Z", art.lin("#7a4424 0,#3c1c10 1"), **inked(1.8))
    art.ellipse(0, 2, 12, 9, art.lin(GOLD), **inked(1.8))
    art.gem(0, 2, 5, "#20c8c0")
    props.badge(art, 30, -66, 9)
    art.path("M-24 -103Q0 -84 24 -103L20 -88Q10 -66 0 -58Q-10 -66 -20 -88Z", art.lin(TURQUOISE), **inked(2))
    for x, y in (-10, -84), (0, -78), (10, -84), (-4, -69), (5, -70):
        art.circle(x, y, 1.7, LINEN)


def cuff(art, colour):
    art.path("M-8.6 33Q0 37 8.6 33L7.6 45Q0 49 -7.6 45Z", art.lin(f"{mix(colour, '#ffffff', 0.4)} 0,{colour} 1"), **inked(1.8))
    ball(art, 3, 41, 1.8, "#ffd24a", 0.8)


def wide_hat(art):
    with art.at(0, -7, 0.9):
        props.stetson(art, "#e8b078 0,#8a4a22 1")


def lasso(art):
    for x, y, wide in (-3, 26, 19), (4, 28, 18), (0, 25, 15):
        props.rope(art, f"M0 0C{-wide * 1.5:.0f} {y * 0.5:.0f} {-wide} {y * 2} {x} {y * 2}C{wide} {y * 2} {wide * 1.5:.0f} {y * 0.5:.0f} 0 0", 4)


def waistcoat(art):
    """With a watch on its chain."""
    art.path(TRUNK, across(art, LINEN), **inked(2.4))
    line(art, "M-5 -96V-60M5 -96V-60", "#d8b8a0", 1.4)
    shape = "M-26 -102C-34 -99 -40 -95 -41 -84C-45 -62 -43 -34 -39 -8Q-20 0 -10 2L0 -6L10 2Q20 0 39 -8C43 -34 45 -62 41 -84C40 -95 34 -99 26 -102L0 -52Z"
    art.path(shape, across(art, WINE), **inked(2.2))
    with art.clip(f'<path d="{shape}"/>'):
        for row in range(7):
            for column in range(-3, 4):
                art.path("M0 -3L2.4 0L0 3L-2.4 0Z", "#ffb86a", opacity=".5", transform=f"translate({column * 13 + row % 2 * 6.5:g} {row * 14 - 92})")
    art.mirrored("M26 -102L0 -52L-1 -44L14 -56L18 -70L25 -70L33 -99Z", art.lin(f"{mix(WINE, '#ffffff', 0.35)} 0,{mix(WINE, INK, 0.3)} 1"), **inked(1.8))
    line(art, "M0 -46V-6", INK, 1.8)
    for y in -38, -26, -14:
        ball(art, 4, y, 2.5, "#ffd24a", 1)
    for colour, width in (INK, 4), ("#ffd24a", 2):
        line(art, "M4 -26Q16 -8 28 -24", colour, width)
    ball(art, 28, -22, 5, "#ffd24a", 1.4)
    art.path("M0 -84C-8 -93 -21 -92 -20 -83S-8 -75 0 -81C8 -75 21 -74 20 -83S8 -93 0 -84Z", art.lin("#5a5078 0,#1c1430 1"), **inked(1.6))


def garter(art):
    art.path("M-10.4 22Q0 27 10.4 22V30Q0 35 -10.2 30Z", shaded(art, RED), **inked(1.5))


def dress_trousers(art):
    art.path("M-13 70H13C26 72 38 77 40 84Q40 90 34 90H-13Q-17 80 -13 70Z", art.lin("#8a84a8 0,#2c2440 .5,#100a18 1"), **inked(2.2))
    trouser(art, COAL)
    for x in -8, 2, 12:
        line(art, f"M{x * 1.3:.0f} 4L{x * 0.8:.0f} 73", mix(COAL, "#ffffff", 0.35), 1.2, opacity=".7")


def bowler(art):
    with art.at(0, -78, 1, -5):
        art.path("M-66 -6C-72 -78 72 -78 66 -6Q0 10 -66 -6Z", art.lin("#8a86b0 0,#3c3858 .5,#1c1830 1"), **inked(4))
        art.path("M-67 -22Q0 -2 67 -22L67 -4Q0 16 -67 -4Z", art.lin(f"#ff7a84 0,{RED} .5,#7a0c24 1"), **inked(3))
        art.path("M-102 -18C-86 -2 86 -2 102 -18C112 -10 104 8 84 12C40 22 -40 22 -84 12C-104 8 -112 -10 -102 -18Z", art.lin("#8a86b0 0,#3c3858 .5,#1c1830 1"), **inked(4))
        line(art, "M-44 -50Q-26 -62 0 -62", "#d8d4f0", 4, opacity=".6")


def fan(art):
    """A hand of aces."""
    for turn, suit in (-42, "Hearts"), (-14, "Spades"), (14, "Diamonds"), (42, "Clubs"):
        with art.at(0, 12, 0.32, turn + 180), art.at(0, -70):
            props.card(art, suit)


GAMBLER = person(
    "Gambler",
    Person(
        **mans(Man("#eab48a", "#7a4222", "#3a8ac8", "cropped", "stubble", "laugh")), hat=wide_hat,
        body=vest, hips=partial(seat, colour=DENIM), leg=jeans, sleeve=RED, cuff=partial(cuff, colour=LINEN), prop=lasso, shoulders=37, build=1.2,
    ),
)
DEALER = person(
    "Dealer",
    Person(
        **mans(Man("#d89c70", "#2a1c24", "#7a5a2a", "sleek", "moustache")), hat=bowler,
        body=waistcoat, hips=partial(seat, colour=COAL), leg=dress_trousers, sleeve=LINEN, shoulder=garter, cuff=partial(cuff, colour=LINEN), prop=fan, shoulders=37, build=1.2,
    ),
)

HANGING = 12, 6
SHOWING = 34, -78, 176  # his cards, before his chest
DEALING = act(
    90,
    {
        0: stance(HANGING, SHOWING),
        18: stance((18, 20), (30, -70, 170), lean=-3, nod=-6, squash=0.02),
        40: stance((14, 8), (40, -84, 182), lean=2, nod=8, x=2),
        54: stance((14, 8), (40, -84, 182), lean=2, nod=3, x=2),
        72: stance((18, 16), (32, -72, 172), lean=-2, nod=-5, squash=0.03),
        89: stance(HANGING, SHOWING),
    },
)
UP = 38, 172
CHEERING = act(  # again and again, so their arms stay up, and on the screen
    46,
    {
        0: stance(UP, UP),
        6: stance((46, 166), (46, 166), squash=0.14),
        14: (stance((150, 175), (150, 175), nod=-8, y=-36, squash=-0.08, legs=24), ease_out),
        21: (stance((130, 185), (130, 185), squash=0.12), ease_in),
        29: (stance((155, 180), (155, 180), nod=-8, y=-30, squash=-0.08, legs=20), ease_out),
        36: (stance((60, 170), (60, 170), squash=0.12), ease_in),
        45: stance(UP, UP),
    },
)

ANIMATIONS = [
    GAMBLER.living("Gambler", 30, idle=IDLE, cheer=CHEERING),
    DEALER.living("Dealer", 30, idle=DEALING, cheer=CHEERING),
    cards.coin_shower(),
]


def pictures():
    yield from GAMBLER.pictures()
    yield from DEALER.pictures()
    yield from cards.coins()
