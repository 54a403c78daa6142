"""A clearing in the evening, with the nine crates that the dancers have brought."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK, mix
from machines.africa import herd, lion, masks, scene
from machines.africa.bonus import dancer
from machines.africa.herd import CREAM, OCHRE, RED, TEAL
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.moves import hump
from machines.parts.paint import inked, line
from machines.parts.stage import around, moved, picture
from machines.parts.tracers import tongue

FPS = 30
WORLD = -706, -457, 706, 404  # its middle is as far up as the program raises it
CRATE = -124, -200, 124, 46  # with its lid open
OPENING = 8
FIRE = 436, 108
FIRE_FRAMES = 60


def clearing(art):
    left, top, right, bottom = WORLD
    art.rr(left, top, right - left, bottom - top, 0, art.lin("#6a1c52 0,#c83a3a .16,#ff7a2a .27,#ffc04a .37,#fff0a0 .42"))
    scene.sun(art, 0, -190, 120)
    for x, y, size in (-420, -330, 1.3), (330, -350, 1.2), (560, -260, 1), (-230, -230, 0.8):
        scene.streak(art, x, y, size, "#ffb060")
    art.path(f"M{left} -120Q-480 -170 -240 -140T240 -146T{right} -120V0H{left}Z", art.lin("#e8782a 0,#b8441c 1"))
    far = mix(scene.SHADOW, "#c84a2a", 0.4)
    for x, size in (-330, 0.6), (-210, 0.42), (230, 0.5), (360, 0.62):
        scene.acacia(art, x, -116, size, far)
    for x, size, side in (-130, 0.52, 1), (-96, 0.4, 1), (140, 0.5, -1):
        scene.walker(art, x, -112, size * side, size, far)
    art.path(f"M{left} -104Q-300 -128 0 -112T{right} -106V{bottom}H{left}Z", art.lin("#ffc04a 0,#d87a1c .3,#7a2c10 1"))
    for x, size in (-566, 1.3), (584, 1.24):
        scene.acacia(art, x, -86, size, scene.SHADOW)
    trodden(art)
    chance = random.Random(6)
    for _ in range(260):
        x, y = chance.uniform(left, right), chance.uniform(-90, bottom)
        if (x / 520) ** 2 + ((y - 130) / 250) ** 2 < 1:
            continue
        tall = 12 + (y + 100) * 0.03
        line(art, f"M{x:.0f} {y:.0f}q-2 {-tall * 0.6:.0f} -7 {-tall:.0f}M{x + 4:.0f} {y:.0f}q0 {-tall * 0.7:.0f} 2 {-tall * 1.25:.0f}M{x + 8:.0f} {y:.0f}q3 {-tall * 0.6:.0f} 9 {-tall:.0f}", chance.choice(("#ffe08a", "#c8681c", "#8a3a14")), 2.4, opacity=".65")
    for side in -1, 1:
        house(art, side * 448, -62, 0.94)
    for x, y, size, colour in (-540, 20, 0.9, RED), (-584, 34, 0.7, "#e08a1c"), (560, 6, 0.9, "#c8541c"), (-512, 206, 1.15, "#e08a1c"), (520, 214, 1.2, RED):
        art.ellipse(x, y + 2, 36 * size, 8 * size, INK, opacity=".3")
        herd.drum(art, x, y, size, colour)
    art.path("M-544 116C-544 92 -508 78 -468 82C-424 78 -388 96 -394 118Q-468 132 -544 116Z", art.lin("#e8c0a0 0,#a87058 .5,#5a2c28 1"), **inked(2.4))
    with art.at(*FIRE):
        for dx in -56, -38, -16, 10, 34, 54:
            art.ellipse(dx, 10 - abs(dx) * 0.1, 14, 9, art.lin("#b8a8a8 0,#5a4a54 1"), **inked(1.8))


def trodden(art):
    """Earth that many feet have danced on."""
    art.ellipse(0, 130, 520, 236, art.rad("#ffdc98 0,#f0b060 .7,#d88a3a .92,#d88a3a/0 1"))
    for number in range(46):
        angle = math.tau * number / 46
        x, y = 486 * math.cos(angle), 130 + 214 * math.sin(angle)
        art.ellipse(x, y, 9, 6, art.lin("#fff0d8 0,#c89a7a 1"), **inked(1.2))
    for turn in range(0, 360, 15):
        x, y = 430 * math.cos(math.radians(turn)), 130 + 186 * math.sin(math.radians(turn))
        art.path(f"M{x - 9:.0f} {y + 5:.0f}l9 -11l9 11Z", (RED, "#a8501c")[turn // 15 % 2], opacity=".4")


def house(art, x, y, size):
    """Round, its walls painted by the women who live in it, and somebody is at home."""
    with art.at(x, y, size):
        art.ellipse(0, 4, 90, 13, INK, opacity=".3")
        wall = "M-68 0L-64 -96H64L68 0Q0 14 -68 0Z"
        art.path(wall, "#f0b47c")
        with art.clip(f'<path d="{wall}"/>'):
            art.path("M-70 -13Q0 1 70 -13V20H-70Z", "#7a2c1c")
            for number in range(-6, 7):
                px, drop = number * 12, 7 - number * number * 0.19
                art.path(f"M{px - 6} {drop - 21:.1f}l6 -15l6 15Z", CREAM)
                art.path(f"M{px} {drop - 36:.1f}l6 15l6 -15Z", "#3a1c28")
                art.path(f"M{px - 6} {drop - 52:.1f}l6 -9l6 9l-6 9Z", (RED, TEAL)[number % 2], stroke=CREAM, stroke_width="1.4")
            for lift, colour, width in (-21, CREAM, 2.6), (-36, CREAM, 2.6), (-65, "#3a1c28", 3):
                line(art, f"M-70 {lift + 6}Q0 {lift + 20} 70 {lift + 6}", colour, width)
        art.path(wall, art.lin("#4a1018/.5 0,#fff/.2 .3,#fff/0 .55,#4a1018/.5 1", 1, 0), **inked(2.4))
        art.path("M-23 9V-44Q-22 -62 0 -62T23 -44V9Q0 12 -23 9Z", art.lin("#fff8e4 0,#e8c090 1"), **inked(1.8))
        art.path("M-15.5 9.5V-42Q-14 -54 0 -54T15.5 -42V9.5Q0 11.5 -15.5 9.5Z", art.lin("#6a2010 0,#d8641c .5,#ffd070 1"), **inked(1.6))
        for side in -1, 1:
            for number in range(6):
                art.circle(side * 19.3, 3 - number * 9, 1.8, (RED, TEAL)[number % 2])
        for reach, top, foot, seed in (98, -124, -76, 4), (68, -164, -112, 5):  # two coats of grass
            thatch(art, reach, top, foot, seed)
        art.path("M-9 -160C-12 -172 -5 -174 -4 -180H4C5 -174 12 -172 9 -160Q0 -156 -9 -160Z", art.lin("#e8905a 0,#8a3418 1"), **inked(1.8))


def thatch(art, reach, top, foot, seed):
    chance = random.Random(seed)
    edge = "".join(f"L{x:.1f} {foot + 13 * (1 - (x / reach) ** 2) + chance.uniform(-2, 5):.1f}" for x in (reach * (1 - step / 15) for step in range(31)))
    roof = f"M0 {top}Q{reach * 0.5:.0f} {top + (foot - top) * 0.35:.0f} {reach} {foot}{edge}Q{-reach * 0.5:.0f} {top + (foot - top) * 0.35:.0f} 0 {top}Z"
    art.path(roof, art.lin("#ffe8a4 0,#e8ac50 .55,#a8641c 1"), **inked(2.4))
    with art.clip(f'<path d="{roof}"/>'):
        for step in range(-12, 13):
            line(art, f"M{step * reach * 0.03:.1f} {top}Q{step * reach * 0.062:.1f} {(top + foot) / 2:.0f} {step * reach * 0.086:.1f} {foot + 18}", "#8a4a18", 1.7, opacity=".5")
        art.path(roof, art.lin("#fff/.2 0,#fff/.1 .35,#4a1018/0 .5,#4a1018/.4 1", 1, 0))


def boards(art, x, y, width, height, dark=0.0):
    """A wall of a crate."""
    wood = lambda colour: mix(colour, "#3a1208", dark)
    art.rr(x, y, width, height, 5, art.lin(f"{wood('#ffd890')} 0,{wood('#d08a40')} .5,{wood('#7e4418')} 1"), **inked(3))
    for row in 1, 2:
        line(art, f"M{x + 3} {y + height * row / 3:.0f}h{width - 6}", wood("#7a4418"), 3)
    for left in x, x + width - 20:
        art.rr(left, y, 20, height, 3, art.lin(f"{wood('#ffe8b0')} 0,{wood('#b8702c')} 1"), **inked(2.4))
        for row in range(3):
            art.circle(left + 10, y + height * (row + 0.5) / 3, 2.6, INK)


def front(art):
    boards(art, -100, -92, 200, 122)
    for number, colour in enumerate((RED, TEAL, RED)):  # what was painted on it
        x = -40 + 40 * number
        art.path(f"M{x - 17} -31L{x} -48L{x + 17} -31L{x} -14Z", colour, stroke=CREAM, stroke_width="2.6")
        art.path(f"M{x - 6} -31L{x} -37L{x + 6} -31L{x} -25Z", CREAM)


def back(art):
    art.path("M-100 -92L-88 -116H88L100 -92V-70H-100Z", art.lin("#2a0c08 0,#7a3c18 1"), **inked(3))


def idle(art):
    art.ellipse(0, 32, 116, 12, INK, opacity=".3")
    art.path("M-104 -88L-90 -118H90L104 -88Z", art.lin("#ffe8b0 0,#e0a050 1"), **inked(3))
    for x in -32, 32:
        line(art, f"M{x * 0.92:.0f} -116L{x} -90", "#7a4418", 2.6)
    front(art)
    art.rr(-106, -96, 212, 15, 5, art.lin("#ffe8b0 0,#b8702c 1"), **inked(2.6))


def opened(art, way=1.0):
    """All of it but the front."""
    art.ellipse(0, 32, 116, 12, INK, opacity=".3")
    tall = 74 * way  # of its lid
    art.path(f"M-88 -116L-100 {-116 - tall:.0f}H100L88 -116Z", art.lin("#8a4e1c 0,#d08a40 .6,#ffe0a0 1"), **inked(3))
    for x in -32, 32:
        line(art, f"M{x} -117L{x * 1.1:.0f} {-114 - tall:.0f}", "#7a4418", 2.6)
    back(art)


def opening(art, frame):
    way = (frame + 1) / OPENING
    if way < 0.4:  # it is still shut, and shakes
        with art.at((-3, 3)[frame % 2], 0, 1, (-2, 2)[frame % 2]):
            idle(art)
        return
    opened(art, (way - 0.3) / 0.7)
    front(art)
    art.glow(0, -110, 90, "#fff0a0", 0.9 * (1 - way), 40)


def mask_in_crate(art):
    with art.at(0, 46, 0.64):
        opened(art)
        with art.at(0, -110, 1, -6):
            masks.hornbill(art)
        front(art)


def thicket(art):
    """Behind which a dancer is gone for a moment."""
    chance = random.Random(12)
    art.ellipse(0, 9, 98, 9, INK, opacity=".3")
    for row, (y, colours) in enumerate(((0, ("#8a3a14", "#a8501c")), (6, ("#c8681c", "#e0882a")), (12, ("#e89a2a", "#ffc85a")))):
        for number in range(15):
            x = -78 + number * 11 + 4 * row
            tall = chance.uniform(70, 118) * (1 - 0.16 * row) * (1 - abs(x) / 210)
            with art.at(x, y * (1 - (x / 90) ** 2), 1, x * 0.2 + chance.uniform(-7, 7)):
                art.path(f"M-6 0Q-6 {-tall * 0.6:.0f} {chance.uniform(-8, 8):.0f} {-tall:.0f}Q7 {-tall * 0.5:.0f} 6 0Z", chance.choice(colours), **inked(1.5))


def hanging(art):
    """A festive cloth between two carved posts, to write on."""
    for side in -1, 1:
        post = f"M{side * 402} -262H{side * 428}V252H{side * 402}Z"
        art.path(post, art.lin("#d8904a 0,#8a4418 .6,#4a200e 1", side, 0, 0 if side > 0 else 1), **inked(3))
        for y in range(-238, 250, 24):
            art.path(f"M{side * 404} {y}L{side * 415} {y - 9}L{side * 426} {y}L{side * 415} {y + 9}Z", (CREAM, OCHRE)[y // 24 % 2], opacity=".8")
        art.ellipse(side * 415, -266, 18, 9, art.lin("#ffd08a 0,#a8602c 1"), **inked(2.6))
        for y in range(-196, 220, 56):
            line(art, f"M{side * 386} {y}Q{side * 410} {y + 9} {side * 432} {y - 2}", INK, 8)
            line(art, f"M{side * 386} {y}Q{side * 410} {y + 9} {side * 432} {y - 2}", CREAM, 4.6)
    for number in range(-47, 48):  # its fringe
        line(art, f"M{number * 8} 212l{math.sin(number * 1.7) * 2:.1f} 22", INK, 5.4)
    for number in range(-47, 48):
        line(art, f"M{number * 8} 212l{math.sin(number * 1.7) * 2:.1f} 22", (OCHRE, CREAM)[number % 2], 2.8)
    cloth = "M-386 -224Q-190 -234 0 -226T386 -226Q380 -110 387 0T386 214Q190 224 0 216T-386 216Q-380 110 -387 0T-386 -224Z"
    art.path(cloth, INK, opacity=".5", filter=art.blur(9), transform="translate(0 12)")
    art.path(cloth, art.rad("#e0642a 0,#b83a1c .55,#6a1820 1", 0.5, 0.4, 0.75))
    with art.clip(f'<path d="{cloth}"/>'):
        art.rays(70, -30, 460, 24, "#ffc87a", 0.2)
        for top in -232, 178:  # woven in strips
            art.rr(-396, top, 792, 44, 0, "#3a1420")
            for number in range(-9, 9):
                weave(art, number * 44 + 2, top + 4, number)
            for y in top, top + 44:
                line(art, f"M-396 {y}H396", OCHRE, 4)
    art.path(cloth, **inked(3.4))


def weave(art, x, y, number):
    """One of three patterns, 40 wide and 36 high."""
    kind = number % 3
    if kind == 0:
        for step, colour in enumerate((OCHRE, RED, CREAM, TEAL)):
            size = 18 - 4.6 * step
            art.path(f"M{x + 20 - size * 1.1:.1f} {y + 18}L{x + 20} {y + 18 - size:.1f}L{x + 20 + size * 1.1:.1f} {y + 18}L{x + 20} {y + 18 + size:.1f}Z", colour)
    elif kind == 1:
        for row in range(6):
            art.rr(x, y + row * 6, 40, 6, 0, (TEAL, OCHRE, "#3a1420", CREAM, OCHRE, TEAL)[row])
        for column in range(5):
            art.rr(x + column * 8 + 2, y + 12, 4, 12, 0, RED)
    else:
        for row in range(4):
            for column in range(5):
                art.rr(x + column * 8, y + row * 9, 8, 9, 0, (CREAM, RED, "#3a1420", OCHRE)[(row + column) % 4])


def title(art):
    """A board, blank for the program's words."""
    board = "M-262 -46L-196 -54L0 -58L196 -54L262 -46L272 2L260 48L190 54L0 58L-190 54L-260 48L-272 2Z"
    art.path(board, INK, opacity=".45", filter=art.blur(5), transform="translate(0 7)")
    art.path(board, art.lin("#ffc070 0,#c8642a .5,#6a2410 1"), **inked(3.2))
    art.path(board, stroke=art.lin(GOLD), stroke_width="5", transform="scale(.95 .86)")


def strip(art):
    """Of pale bark, for the one line that nobody may miss."""
    bark = "M-250 -20L-244 -24Q-120 -27 0 -24T244 -25L250 -20L245 -8L251 4L246 22Q120 26 0 23T-244 24L-251 18L-246 6L-252 -6Z"
    art.path(bark, INK, opacity=".45", filter=art.blur(4), transform="translate(0 5)")
    art.path(bark, art.lin("#fffaea 0,#fff0c8 .6,#f0d49a 1"), **inked(2.4))


def blaze(art):
    for shift, wide, tall, colour in (-19, 34, 84, "#ff4a14"), (19, 34, 92, "#ff5a14"), (0, 52, 130, "#ff7a1a"), (-9, 32, 84, "#ffa82a"), (10, 27, 74, "#ffc83a"), (0, 17, 50, "#fffbd0"):
        tongue(art, shift, 0, wide, tall, colour, shift * 0.3)


def logs(art):
    for turn in -62, 62, -80, 80:
        with art.at(0, -4, 1, turn):
            art.rr(-9, -46, 18, 82, 6, art.lin("#6a3a1c 0,#c87a3a .4,#4a2010 1", 1, 0), **inked(2.2))


def evening():
    """The fire burns, its sparks rise, and birds cross the sun."""
    x, y = FIRE
    flicker = lambda frame, speed: math.sin(math.tau * frame * speed / FIRE_FRAMES)
    frames = range(FIRE_FRAMES + 1)
    layers = [
        Layer("FireGlow", [(f, moved(x, y - 40, 1 + 0.07 * flicker(f, 4)), 0.85 + 0.15 * flicker(f, 3)) for f in frames]),
        Layer("FireLogs", [(f, moved(x, y), None) for f in frames]),
        Layer("FireBlaze", [(f, (1 + 0.08 * flicker(f, 5), 0, 0.16 * flicker(f, 3), 1 + 0.13 * flicker(f, 7), x, y - 4), None) for f in frames]),
    ]
    chance = random.Random(3)
    for _ in range(14):
        start, px, drift = chance.randrange(FIRE_FRAMES - 36), x + chance.uniform(-24, 24), chance.uniform(-34, 34)
        layers.append(Layer("FireSpark", [(start + age, moved(px + drift * age / 34, y - 70 - 4.4 * age, hump(age / 35)), None) for age in range(1, 35)]))
    for number in range(5):
        wings = [], []
        for frame in frames:
            way = frame / FIRE_FRAMES
            beat = 0.3 + 0.7 * math.sin(math.tau * (way * 5 + number * 0.2))
            px = -150 + 34 * number + 16 * math.sin(math.tau * way)
            py = -262 + 12 * abs(number - 2) + 5 * math.sin(math.tau * (way + number * 0.2))
            for side, track in zip((-1, 1), wings):
                track.append((frame, (side * 0.7, 0, 0, 0.7 * beat, px, py), None))
        layers += [Layer("BirdWing", track) for track in wings]
    return Animation("Evening", FPS, FIRE_FRAMES + 1, layers)


ANIMATIONS = [
    lion.LION.living("Lion", FPS, idle=lion.IDLE, cheer=lion.CHEER, sigh=lion.SIGH),
    *dancer.ANIMATIONS,
    evening(),
    cards.coin_shower(),
]


def pictures():
    yield whole("bonusBg", WORLD, clearing)
    yield from lion.LION.pictures()
    yield from dancer.DANCER.pictures()
    yield picture("FireGlow", around(170, 130), lambda art: art.glow(0, 0, 168, "#ffa03a", 0.7, 128), density=0.25)
    yield picture("FireLogs", around(72, 54), logs)
    yield picture("FireBlaze", (-52, -140, 52, 14), blaze)
    yield picture("FireSpark", around(5), lambda art: art.circle(0, 0, 3, "#ffd87a"))
    yield picture("BirdWing", (-2, -12, 34, 8), lambda art: art.path("M0 0Q14 -14 32 -4Q16 -6 0 5Z", scene.SHADOW))
    yield picture("GameCrateIdle", CRATE, idle)
    for frame in range(OPENING):
        yield picture(f"GameCrateOpening_{frame}", CRATE, lambda art: opening(art, frame), density=0.85)
    yield picture("GameCrateOpen", CRATE, opened)
    yield picture("GameCrateFront", CRATE, front)
    for number, mask in enumerate(masks.MASKS):
        yield picture(f"GameMask{number}", masks.BOX, mask)
    yield picture("GameThicket", (-110, -130, 110, 20), thicket)
    yield whole("DialogBg", around(448, 282), hanging)
    yield whole("StartTitle", around(286, 72), title)
    yield whole("StartWarning", around(260, 36), strip)
    yield whole("StartCrate", around(112, 112), mask_in_crate)
    yield whole("EndCoinIcon", around(24), lambda art: art.coin(0, 0, 20))
    yield whole("EndCloseButton", around(34), lambda art: art.round(0, 0, 26, "ruby", "close"))
    yield whole("DialogButton", around(118, 44), lambda art: art.button(-108, -30, 216, 62, "", "green"))
    yield whole("ShareButton", around(118, 44), lambda art: art.button(-108, -30, 216, 62, "", "blue"))
    yield from cards.coins()
    yield from cards.verdicts()
