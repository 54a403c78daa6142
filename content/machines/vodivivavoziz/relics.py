"""What lies about in the ruins, for a cell of 120. In a win, t runs from 0 to 1."""

import math

from kit.lettering import FONT
from kit.palette import INK, mix
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import ball, inked, line, rounded, shaded
from machines.parts.scenes import plain
from machines.vodivivavoziz import bones
from machines.vodivivavoziz.bones import ACID, BONE

IRON = "#e8f0f4 0,#9ab0bc .35,#4a5c68 .7,#2a3842 1"
STONE = "#b8c8d0 0,#7a8e9a .4,#46566a 1"


def host(art, t):
    """The skeleton, who lifts his hat to whoever wins."""
    leap = moves.hump(t)
    with art.clip('<path d="M-99 -120H99V34H58V56H-58V34H-99Z"/>'), art.at(0, 55 + 6 * leap):
        bones.bust(art, bones.CHEER if t else bones.REST, round(t * 49), 0.56 - 0.06 * leap)
    art.path("M-58 57V46Q-50 38 -36 43Q-24 34 -8 43Q6 36 20 43Q36 34 48 43Q58 43 58 57Z", art.lin("#8aa050 0,#4a6a34 .5,#2a3c2a 1"), **inked(2.4))
    for x in -46, -28, -6, 14, 34, 50:
        line(art, f"M{x} 44l-3 -9M{x + 3} 44l5 -8", "#a4d04a", 2.4)


def raven(art, t):
    """He caws, and flaps."""
    flap = moves.hump(2 * t % 1)
    beak = 5 * moves.hump(3 * t % 1)
    for colour, width in (INK, 6.4), ("#8a90a8", 2.8):
        for x in -4, 13:
            line(art, f"M{x} 32V46M{x - 9} 52L{x} 46L{x + 1} 53M{x} 46L{x + 10} 51", colour, width)
    for end, colour in ("72 40L66 49", "#2c2c56"), ("67 50L57 56", "#38386a"), ("58 58L46 58", "#44447c"):
        art.path(f"M26 14L{end}L16 34Z", shaded(art, colour), **inked(2.2))
    art.path("M-34 -18C-36 -52 -2 -56 6 -30C14 -14 42 -2 44 24C38 44 -6 46 -24 26C-34 12 -32 0 -34 -18Z", art.lin("#a8b0f8 0,#5a5ab0 .3,#34346c .7,#1a1838 1"), **inked(2.8))
    for x, y in (-26, -6), (-15, -4), (-5, -6), (-26, 7), (-15, 10), (-4, 9), (-20, 21), (-9, 24):
        line(art, f"M{x - 5} {y}Q{x} {y + 9} {x + 5} {y}", "#a8b0f8", 1.8, opacity=".6")
    line(art, "M-22 -43Q-13 -48 -5 -42", "#ffffff", 3, opacity=".6")
    with art.at(4, -6, 1, -52 * flap):
        for end, colour in ("54 42", "#30305e"), ("45 43", "#3c3c74"), ("35 41", "#48488a"), ("25 37", "#5454a0"):
            art.path(f"M2 2C22 0 40 14 {end}C20 38 2 26 2 2Z", shaded(art, colour), **inked(1.9))
        art.path("M-6 -4C10 -8 24 2 27 20C16 26 0 22 -6 12Z", art.lin("#b8c0ff 0,#6a6ac0 .45,#3c3c80 1"), **inked(2))
        for x, y in (4, 3), (14, 6), (9, 14), (18, 16):
            line(art, f"M{x - 4} {y - 1}Q{x + 1} {y + 6} {x + 5} {y}", "#22224a", 1.7)
    art.path(f"M-29 -24L-54 {-18 + beak:.0f}Q-40 {-11 + beak:.0f} -28 -15Z", shaded(art, "#e08a1a"), **inked(2))
    art.path(f"M-29 -36Q-50 -38 -64 {-22 - beak:.0f}Q-46 -26 -30 -22Z", shaded(art, "#ffb83a"), **inked(2.2))
    line(art, "M-42 -31L-37 -30", "#8a4a12", 2.2)
    art.glow(-17, -30, 15, ACID, 0.7)
    art.circle(-17, -30, 7.6, art.rad(f"#ffffff 0,{ACID} .55,#2a7a1c 1", 0.42, 0.36, 0.7), **inked(2.2))
    art.circle(-18.5, -30, 3, INK)
    art.circle(-20, -32.4, 1.6, "#ffffff")
    line(art, "M-27 -38Q-17 -42 -9 -34", INK, 3)


def potion(art, t):
    """It boils."""
    art.glow(0, 12, 58, ACID, 0.5 + 0.4 * moves.hump(t))
    for number in range(4):
        rise = (t + number * 0.25) % 1
        if t:
            art.circle(-10 + 7 * number, -40 - 26 * rise, 3 + 4 * rise, ACID, opacity=round(1 - rise, 2), stroke=INK, stroke_width="1.2")
    flask = "M-11 -42H11V-20C34 -12 44 8 42 24C40 44 22 52 0 52S-40 44 -42 24C-44 8 -34 -12 -11 -20Z"
    art.path(flask, art.lin("#f4fff0/.8 0,#b8e0c8/.7 1"), **inked(3))
    with art.clip(f'<path d="{flask}"/>'):
        level = 8 + 3 * math.sin(math.tau * 2 * t)
        art.path(f"M-50 {level:.1f}q12 -7 25 0t25 0t25 0t25 0V60H-50Z", art.lin(f"#f0ffb0 0,{ACID} .3,#3a8a10 1"))
        for x, y, r in (-18, 28, 5), (6, 38, 4), (20, 24, 6), (-2, 20, 3.4):
            art.circle(x, y, r, "#f4ffc8", opacity=".8")
    art.path(flask, **inked(3))
    art.path("M-32 16Q-30 -4 -14 -10", stroke="#fff", stroke_width="5", stroke_linecap="round", opacity=".8")
    art.rr(-15, -48, 30, 10, 4, art.lin(IRON), **inked(2.2))
    art.path("M-9 -62H9L8 -46H-8Z", shaded(art, "#b8803a"), **inked(2.2))
    with art.at(0, 30, 0.42):
        art.path("M-46 -34H46V34H-46Z", "#f4ecc8", **inked(4))
        bones.little_skull(art, 0, 0, 27)


def lantern(art, t):
    """A light that dances in an iron cage."""
    flicker = 1 + 0.14 * math.sin(math.tau * 3 * t)
    art.glow(0, 8, 62 * flicker, "#8affd0", 0.85)
    line(art, "M-18 -34C-18 -62 18 -62 18 -34", INK, 9)
    line(art, "M-18 -34C-18 -62 18 -62 18 -34", "#8aa0ac", 4.4)
    art.path("M-34 -20L-20 -38H20L34 -20Z", art.lin(IRON), **inked(2.6))
    art.path("M-28 -20H28L24 36H-24Z", art.lin("#e8fff4/.9 0,#5ad8a8/.8 .6,#1c6a5a 1"), **inked(2.4))
    with art.at(0, 26, flicker):
        art.path("M0 4C-16 4 -16 -14 -6 -22C-4 -16 0 -18 0 -34C12 -24 18 4 0 4Z", art.lin("#3ac8a0 0,#c8ffe8 .5,#ffffff 1"), stroke="#0c6a5a", stroke_width="1.6")
    for x in -28, 0, 28:
        line(art, f"M{x} -20L{x * 0.86:.0f} 36", INK, 6)
        line(art, f"M{x} -20L{x * 0.86:.0f} 36", "#7a90a0", 2.8)
    art.path("M-32 36H32L28 50H-28Z", art.lin(IRON), **inked(2.6))


def crypt(art, t):
    """Its door stands open, and something glows in there."""
    art.glow(0, 2, 62, ACID, 0.7 + 0.3 * moves.hump(t))
    art.path("M-48 42V-18L0 -54L48 -18V42Z", art.lin(STONE), **inked(3))
    art.path("M-58 -12L0 -58L58 -12L50 -6L0 -44L-50 -6Z", art.lin("#c8d8e0 0,#5a6c7a 1"), **inked(2.4))
    art.path("M-22 42V2C-22 -20 22 -20 22 2V42Z", art.lin(f"#f8ffd0 0,{ACID} .5,#2a6a14 1"), **inked(2.6))
    for side in -1, 1:
        open_ = 0.55 + 0.35 * moves.hump(t)
        art.path(f"M{side * 22} 42V2C{side * 22} -6 {side * (22 - 10 * (1 - open_)):.0f} -12 {side * (22 - 16 * (1 - open_)):.0f} -13V46Z", shaded(art, "#6a4a3a"), **inked(2))
        for y in -4, 14, 32:
            line(art, f"M{side * 34} {y}h{side * 9}", "#3a4a58", 2.2)
    bones.little_skull(art, 0, -29, 10)


def crossbow(art, bolt=True, drawn=1.0):
    """Seen from above, and aimed upwards; 0, 0 is the nut that holds its string."""
    pull = 26 * drawn
    for side in -1, 1:
        bow = f"M{side * 6} -50C{side * 34} -56 {side * 62} -46 {side * (80 - 6 * drawn):.0f} {-24 + 12 * drawn:.0f}"
        line(art, bow, INK, 13)
        line(art, bow, "#7a90a0", 8)
        line(art, bow, "#dceaf0", 2.4)
        string = f"M{side * (80 - 6 * drawn):.0f} {-24 + 12 * drawn:.0f}L0 {-26 + pull:.0f}"
        line(art, string, INK, 5)
        line(art, string, "#fff8dc", 2.4)
    art.path("M-11 -58H11L13 46C16 62 14 84 10 96H-10C-14 84 -16 62 -13 46Z", rounded(art, "#a86a38"), **inked(2.8))
    art.rr(-4, -56, 8, 62, 3, "#4a2a1c")
    for y in -44, 16, 56:
        art.rr(-14, y, 28, 8, 3, art.lin(IRON), **inked(1.8))
    if bolt:
        with art.at(0, -30):
            dart(art)
    ball(art, 0, 4, 6.5, "#c8dce4", 1.8)


def dart(art):
    """A bolt whose head glows."""
    for side in -1, 1:
        art.path(f"M0 24L{side * 9} 32V44L0 36Z", shaded(art, "#a4f02a"), **inked(1.6))
    line(art, "M0 -34V38", INK, 8)
    line(art, "M0 -34V38", "#e8c890", 4)
    art.path("M0 -58L10 -32H-10Z", art.lin("#ffffff 0,#8aa8b8 1"), **inked(2.2))


def bow_and_bolt(art, t):
    """It shoots, and is loaded again."""
    fired = 0.15 < t < 0.7
    with art.at(0, 2, 0.66, 38):
        crossbow(art, not fired, 0.0 if fired else 1.0)
        if 0.15 < t < 0.4:
            with art.at(0, -40 - 420 * (t - 0.15)):
                dart(art)


def slimed(art, character, colour, t):
    """A letter of bone, over which something green runs down."""
    size = {"Q": 92, "10": 84}.get(character, 100)
    family, _, cap = FONT["party"]
    layers = (INK, INK, 27, 5), (INK, INK, 27, 0), ("#8a8260", "#8a8260", 20, 2.4), (BONE, BONE, 19, 0)
    layers += (mix(colour, INK, 0.55), mix(colour, INK, 0.55), 6, 0.8), (enamel(colour), "none", 0, 0)
    art.arc(0, -1, character, size, 0, "party", layers=layers)
    place = f'x="0" y="{size * cap / 2 - 1:.1f}" font-family="{family}" font-size="{size}" text-anchor="middle"'
    drop = 14 * moves.hump(t)
    run = f"M-70 -60V{-20 + drop * 0.3:.0f}" + "".join(
        f"q4 {deep + drop * (number % 2):.0f} 9 {deep + drop * (number % 2):.0f}t8 {-deep - drop * (number % 2):.0f}" for number, deep in enumerate((6, 20, 9, 26, 12, 22, 7, 18, 9))
    ) + "V-60Z"
    with art.clip(f"<text {place}>{character}</text>"):
        art.path(run, art.lin(f"#f0ffb8 0,{ACID} .45,#5ab010 1"), stroke="#2a5a0c", stroke_width="3")


def plate(art, colour):
    """A pointed window with a frame of bones."""
    shape = "M-46 58V-14C-46 -40 -22 -56 0 -64C22 -56 46 -40 46 -14V58Z"
    art.path(shape, INK, stroke=INK, stroke_width="15", stroke_linejoin="round")
    art.path(shape, art.rad(f"#ffffff 0,{colour} .5,{mix(colour, '#142028', 0.7)} 1", 0.5, 0.45, 0.7), stroke=BONE, stroke_width="10", stroke_linejoin="round")
    art.path(shape, stroke="#a8a07a", stroke_width="2", stroke_linejoin="round")
    for x, y in (-46, 58), (46, 58), (-46, 16), (46, 16), (-44, -26), (44, -26), (0, -64):
        for side in -1, 1:
            art.circle(x + side * 3.4, y, 6, BONE, **inked(1.4))


def grave(art, x, y, size, kind=0, lit=plain):
    """Its foot stands at x, y; 0 is round, 1 an obelisk, 2 broken."""
    stone = f"{lit('#b8c8d0')} 0,{lit('#7a8e9a')} .4,{lit('#46566a')} 1"
    with art.at(x, y, size):
        art.ellipse(0, 2, 44, 8, INK, opacity=".45")
        if kind == 1:
            art.path("M-15 -8L-11 -84L0 -100L11 -84L15 -8Z", art.lin(stone), **inked(2.6))
            line(art, "M-9 -12L-6 -82", lit("#dce8ee"), 2.4, opacity=".7")
            art.rr(-25, -14, 50, 16, 3, art.lin(stone), **inked(2.4))
            art.circle(0, -62, 5, stroke=lit("#3a4a58"), stroke_width="3")
            line(art, "M-5 -44H6M-5 -34H6", lit("#3a4a58"), 2.6)
        else:
            shape = "M-30 2V-48C-30 -82 30 -82 30 -48V2Z" if kind == 0 else "M-30 2V-60L-14 -52L-4 -64L10 -46L30 -54V2Z"
            art.path(shape, art.lin(stone), **inked(2.6))
            line(art, "M-23 -2V-46", lit("#dce8ee"), 2.6, opacity=".7")
            line(art, "M-12 -34H12M-9 -24H9", lit("#3a4a58"), 3)
            if kind == 0:
                art.path("M4 -62A10 10 0 1 0 4 -44A11 11 0 0 1 4 -62Z", lit("#3a4a58"))
        art.path("M-36 4Q-30 -12 -20 -4Q-10 -14 0 -3Q12 -13 20 -3Q32 -10 36 4Z", art.lin(f"{lit('#a4c850')} 0,{lit('#3f6034')} 1"), **inked(1.8))
