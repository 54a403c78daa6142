"""The street at sundown as the saloon's porch frames it, the card table, the guns and the cards."""

import math
from functools import partial

from kit.palette import GOLD, INK, mix
from machines.parts.moves import hump, within
from machines.parts.stage import around, picture
from machines.parts.symbols import filtered
from machines.zazavizuriro import heroes, props, scene
from machines.zazavizuriro.props import LEATHER, TIMBER, TURQUOISE, inked

HALF_WIDTH, HALF_HEIGHT = 424, 243  # of the scene
PORCH_DROP = 21  # the machine raises the picture behind the game by as much
SHOT_FRAMES = 14
MUZZLE = -24, -176  # from the place of the right gun
GUN_TURN = 62  # degrees, from pointing to the left


def sundown(colour):
    return mix(colour, "#581848", 0.28)


def street(art):
    art.rr(-HALF_WIDTH, -HALF_HEIGHT, 2 * HALF_WIDTH, 340, 0, art.lin("#281860 0,#883078 .35,#f06848 .7,#ffc860 .95"))
    art.rays(0, 60, 460, 20, "#ffd890", 0.4)
    art.glow(0, 50, 260, "#ffe8a0", 0.9, 190)
    art.circle(0, 50, 74, art.lin("#fffbe0 0,#ffd060 1"))
    for x, y, width in (-250, -80, 130), (-170, -58, 90), (120, -30, 120), (60, -110, 80), (-60, 6, 70):
        art.ellipse(x, y, width, 7, art.lin("#a84078/.7 0,#ffc080/.9 1"), filter=art.blur(1.5))
    for x, y in (-90, -70), (-62, -86), (-120, -92):
        art.path(f"M{x - 9} {y}q5 -6 9 1q4 -7 9 -1", stroke="#401038", stroke_width="2")
    with art.at(0, 20, 0.82):
        scene.mesas(art, sundown, gap=130)
    art.rr(-HALF_WIDTH, 76, 2 * HALF_WIDTH, 170, 0, art.lin("#f0a058 0,#b05830 .5,#68283c 1"))
    art.path("M-26 76H26L230 243H-230Z", art.lin("#ffe0a0/.8 0,#f0a060/.25 1"))
    art.path("M-8 78L-90 243M8 78L90 243", stroke="#8a3828", stroke_width="3", opacity=".3")
    for side in -1, 1:
        for x, foot, size, name, paint in (
            (196, 96, 0.42, "BANK HOTEL", "#b83840"),
            (272, 116, 0.62, "JAIL STORE", "#d89828"),
            (376, 146, 0.88, "SALOON RANCH", "#20a8a8"),
        ):
            with art.at(side * x, foot, size):
                art.path(f"M-92 0H92L{92 + side * 90} 50H{-92 + side * 60}Z", "#401038", opacity=".35")
                scene.house(art, 0, 0, sundown, name.split()[side > 0], paint)
        art.icon("cactus", side * 122, 78, 48)


def window(art):
    """The scene, in a frame of timber."""
    street(art)
    art.rr(-HALF_WIDTH, -HALF_HEIGHT, 2 * HALF_WIDTH, 2 * HALF_HEIGHT, 0, art.rad("#280828/0 .6,#280828/.55 1", r=0.75))
    art.rr(-HALF_WIDTH, -HALF_HEIGHT, 2 * HALF_WIDTH, 2 * HALF_HEIGHT, 0, **inked(4))


def wanted(art, x, y, figure, turn):
    with art.at(x, y, 1, turn):
        props.poster(art, 84, 124)
        art.text(0, -40, "WANTED", 17, "title", "#6a3018", outline=0, fit=70)
        with art.at(0, 8, 0.56), art.clip('<rect x="-60" y="-60" width="120" height="112"/>'):
            figure(art, 0)
        art.text(0, 49, "5000", 14, "title", "#6a3018", outline=0)


def lantern(art, x, y):
    art.glow(x, y, 110, "#ffb040", 0.75)
    props.cord(art, f"M{x} {y - 70}v40", "#8494b8", 2, 1)
    art.path(f"M{x - 13} {y - 20}h26l5 40h-36Z", art.rad("#fffbe0 0,#ffc040 1"), **inked())
    art.path(f"M{x - 19} {y - 19}l19 -16 19 16ZM{x - 21} {y + 19}h42v8h-42Z", art.lin(TURQUOISE), **inked())


def porch(art):
    """What a screen that is not 16:9 shows around the scene."""
    with art.at(0, PORCH_DROP + 3.5):
        props.planks(art, -640, -390, 1280, 780, 30, "#7a4424")
        art.rr(-640, -390, 1280, 780, 0, art.rad("#280828/0 .5,#280828/.65 1", r=0.7))
        w, h = HALF_WIDTH + 16, HALF_HEIGHT + 16
        art.shadow(-w, -h, 2 * w, 2 * h, 4, 6, 8, 0.7)
        art.rr(-w, -h, 2 * w, 2 * h, 5, art.lin(TIMBER), **inked(2.4))
        props.rope(art, f"M{8 - w} {8 - h}H{w - 8}V{h - 8}H{8 - w}Z")
        for side, figure in (-1, heroes.sheriff), (1, heroes.belle):
            lantern(art, side * 486, -140)
            wanted(art, side * 488, 10, figure, side * 4)
            props.horseshoe(art, side * 486, 150, 52, side * -10)
        for number in range(-12, 13):
            colour = ("#d82838", "#fff2cb", "#20b8b0")[number % 3]
            art.path(f"M{number * 48 - 22} -316h44l-22 46Z", art.lin(f"{colour} 0,{mix(colour, INK, 0.3)} 1"), **inked(1.6))
            with art.at(number * 48, 290):
                art.circle(0, 0, 16, art.rad(props.PAPER), **inked(1.6))
                props.pip(art, list(props.SUITS)[number % 4], 0, 0, 20)
        props.rope(art, "M-640 -316H640", 5)


def table(art):
    """Each third lies where the barrel points for one number of bullets."""
    art.ellipse(0, 10, 340, 200, INK, opacity=".6", filter=art.blur(7))
    art.ellipse(0, 0, 336, 196, art.lin(LEATHER), **inked(3))
    art.ellipse(0, 0, 325, 185, stroke="#ffe0b0", stroke_width="1.8", stroke_dasharray="8 6")
    with art.clip('<ellipse rx="312" ry="172"/>'):
        for start, end, colour in (135, 255, "#b82840"), (255, 370, "#12949c"), (10, 135, "#6838b0"):
            edge = "".join(
                f"L{500 * math.cos(math.radians(a)):.0f} {500 * math.sin(math.radians(a)):.0f}"
                for a in (start, (start + end) / 2, end)
            )
            art.path(f"M0 0{edge}Z", colour, stroke="#ffd76a", stroke_width="3")
        art.ellipse(0, 0, 312, 172, art.quilt(26, 0.12))
        art.ellipse(0, 0, 312, 172, art.rad("#ffe8a0/.45 0,#ffe8a0/0 .55,#200820/.55 1"))
    art.ellipse(0, 0, 312, 172, stroke=art.lin(GOLD), stroke_width="6")
    art.circle(0, 0, 58, art.lin(LEATHER), stroke=art.lin(GOLD), stroke_width="4")
    for turn, suit in (-50, "Clubs"), (-25, "Hearts"), (0, None):
        with art.at(-232, 176, 0.52, turn), art.at(0, -70):
            props.card(art, suit)
    for x, y, count in (262, 122, 6), (296, 104, 4), (288, 140, 3):
        art.stack(x, y, 20, count)


def spun_gun(art):
    with art.at(0, 0, 0.95):
        props.revolver(art)


def gun_shadow(art):
    with filtered(art, "Shadow"):
        spun_gun(art)


def held_gun(art):
    """The right one. The palm lies behind the grip, and the fingers close around it."""
    glove, skin = art.lin(LEATHER, 0.3, 1), "#c8844a"
    with art.at(*MUZZLE, 0.92, GUN_TURN), art.at(140, 10):
        art.path("M128 26L214 44V132L122 92Z", art.lin("#fff0d8 0,#c8a078 1"), **inked(2.4))
        art.path("M74 4Q112 -4 134 24L130 92Q100 104 78 90Z", glove, **inked(2.4))
        art.rr(122, 16, 20, 84, 7, art.lin(TURQUOISE), **inked(2.4))
        props.revolver(art)
        props.cord(art, "M94 32Q66 22 36 34", skin, 14)
        for number, y in enumerate((44, 60, 76)):
            art.rr(48 + 3 * number, y - 3, 60, 17.5, 8.7, glove, **inked(2.2))
            art.path(f"M{58 + 3 * number} {y + 1}h18", stroke="#ffd8a0", stroke_width="2.4", stroke_linecap="round", opacity=".5")
        props.cord(art, "M112 24Q92 2 66 4", skin, 15)


def shot(art, t):
    """A flash, and smoke that is gone in the last frame. The program places it 40 to the left of the gun, 140 above."""
    with art.at(MUZZLE[0] + 40, MUZZLE[1] + 140, 1, GUN_TURN - 90):
        for number in range(6):
            x, y, r = (number * 37 % 50 - 25) * t, -(14 + 20 * number) * t**0.5, (10 + 3 * number) * (0.4 + t)
            art.circle(x, y, r, art.rad("#fff4e8 0,#e0c8d0 .7,#e0c8d0/0 1"), opacity=round(0.8 * hump(t**0.5), 2))
        if (flash := 1 - within(t, 0.08, 0.36)) > 0:
            art.glow(0, -36, 90, "#ffb040", round(0.9 * flash, 2))
            for size, colour in (1, "#ff7020"), (0.72, "#ffd24a"), (0.42, "#fffbe0"):
                with art.at(0, 0, size * (0.6 + 0.5 * flash)):
                    art.mirrored("M1 6L-44 -8 -20 -20 -52 -62 -16 -48 1 -124Z", colour, opacity=round(flash**0.5, 2))


def chambers():
    return [(27 * math.cos(math.radians(a)), 27 * math.sin(math.radians(a))) for a in range(30, 390, 60)]


def cylinder_back(art):
    art.circle(0, 4, 53, INK, opacity=".6", filter=art.blur(3))
    art.circle(0, 0, 51, art.lin(GOLD), **inked())
    art.circle(0, 0, 46, "#30183c")


def cylinder_top(art):
    art.circle(0, 0, 44, art.rad("#f4f8ff 0,#a8b8d8 .6,#606890 1"), **inked())
    for number, (x, y) in enumerate(chambers()):
        art.circle(x, y, 12, art.rad("#100418 0,#40305c 1"), **inked(1.4))
        with art.at(0, 0, 1, 60 * number):
            art.ellipse(43, 0, 6, 7, "#30183c")
    art.gem(0, 0, 7, "#20c8c0", 6)


def bullet(art):
    art.circle(0, 0, 12, art.rad("#fffbe0 0,#ffc342 .6,#b5651b 1"), **inked(1.4))
    art.circle(0, 0, 4.4, "#d06838", **inked(1))


def hole(art):
    """The program cuts out a radius of 11."""
    art.circle(0, 0, 16, stroke="#8a4a22", stroke_width="9", opacity=".55", filter=art.blur(2))
    art.path(
        "".join(
            f"M{11 * math.cos(a):.1f} {11 * math.sin(a):.1f}L{(17 + a % 2 * 2.5) * math.cos(a + 0.1):.1f} {(17 + a % 2 * 2.5) * math.sin(a + 0.1):.1f}"
            for a in (n * 0.7 for n in range(9))
        ),
        **inked(1.4),
    )
    art.circle(0, 0, 11.5, **inked(3))


def meter(art):
    """From its upper left corner. The program writes what each suit pays to the left of it."""
    art.shadow(4, 8, 166, 168, 10, 4, 3, 0.6)
    for x in 30, 144:
        props.rope(art, f"M{x} -20V12", 5)
    art.rr(4, 8, 166, 168, 10, art.lin(TIMBER), **inked())
    for row, suit in enumerate(props.SUITS):
        y = 37 + 37 * row
        art.rr(12, y - 16, 150, 32, 8, art.lin("#30100c 0,#5c2c14 1"), **inked(1.2))
        art.rr(132, y - 17, 28, 34, 4, art.lin("#fffdf4 0,#f6e4bc 1"), **inked(1.4))
        props.pip(art, suit, 146, y, 22)


def pictures():
    yield picture("bonusBg", around(640, 364), porch, trim=False, density=1)
    yield picture("GameBg", around(HALF_WIDTH, HALF_HEIGHT), window, trim=False)
    yield picture("StartChooseBulletsBg", around(360, 230), table, density=1.3)
    yield picture("StartSceneSpinGun", around(145, 105), spun_gun)
    yield picture("StartSceneSpinGunShadow", around(155, 115), gun_shadow, density=0.4)
    yield picture("ShotGun", (-60, -195, 140, 75), held_gun, trim=False)
    for frame in range(SHOT_FRAMES):
        yield picture(f"ShotGunAnim_{frame}", (-120, -200, 110, 30), partial(shot, t=frame / (SHOT_FRAMES - 1)), density=0.7)
    yield picture("CylinderBack", around(64), cylinder_back)
    yield picture("CylinderTop", around(52), cylinder_top)
    yield picture("CylinderBullet", around(14), bullet)
    yield picture("GameMeter", (0, -22, 175, 190), meter, trim=False)
    yield picture("CardsBack", around(53, 73), props.card)
    for suit in props.SUITS:
        yield picture(f"Card{suit}", around(53, 73), partial(props.card, suit=suit))
    yield picture("CardBulletHole", around(23), hole, trim=False)
