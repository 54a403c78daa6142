"""A clearing in the evening, with the nine crates that the dancers have brought."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK, mix
from machines.africa import herd, lion, scene
from machines.africa.bonus import dancer
from machines.africa.herd import CREAM, OCHRE, RED, TEAL
from machines.parts import cards, figure
from machines.parts.cards import whole
from machines.parts.moves import hump
from machines.parts.paint import inked, line, shaded
from machines.parts.stage import around, moved, picture
from machines.parts.tracers import tongue

FPS = 30
WORLD = -706, -457, 706, 404  # its middle is as far up as the program raises it
CRATE = -124, -200, 124, 46  # with its lid open
OPENING = 8
FIRE = 452, 52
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
    for side in -1, 1:
        hut(art, side * 440, -66, 1)
    trodden(art)
    chance = random.Random(6)
    for _ in range(260):
        x, y = chance.uniform(left, right), chance.uniform(-90, bottom)
        if (x / 520) ** 2 + ((y - 130) / 250) ** 2 < 1:
            continue
        tall = 12 + (y + 100) * 0.03
        line(art, f"M{x:.0f} {y:.0f}q-2 {-tall * 0.6:.0f} -7 {-tall:.0f}M{x + 4:.0f} {y:.0f}q0 {-tall * 0.7:.0f} 2 {-tall * 1.25:.0f}M{x + 8:.0f} {y:.0f}q3 {-tall * 0.6:.0f} 9 {-tall:.0f}", chance.choice(("#ffe08a", "#c8681c", "#8a3a14")), 2.4, opacity=".65")
    for x, y, size, colour in (-540, 20, 0.9, RED), (-584, 34, 0.7, "#e08a1c"), (560, 6, 0.9, "#c8541c"), (-470, 300, 1.15, "#e08a1c"), (470, 296, 1.2, RED):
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


def hut(art, x, y, size):
    """Round, with a roof of grass."""
    with art.at(x, y, size):
        art.ellipse(0, 2, 78, 11, INK, opacity=".3")
        art.path("M-60 0V-52H60V0Q0 10 -60 0Z", art.lin("#a84c1c 0,#ffb06a .35,#e0803a .6,#7a2c14 1", 1, 0), **inked(2.4))
        for step in range(-5, 6):
            art.path(f"M{step * 11 - 5.5} -16l5.5 -10l5.5 10Z", (CREAM, RED)[step % 2])
        art.path("M-15 5V-32Q0 -44 15 -32V5Z", "#3a1010", **inked(1.8))
        art.path("M-84 -42Q-40 -72 -6 -118H6Q40 -72 84 -42Q42 -30 0 -30T-84 -42Z", art.lin("#ffe09a 0,#e8a84a .5,#8a4a18 1"), **inked(2.6))
        for step in range(-6, 7):
            line(art, f"M{step * 1.2:.0f} -112Q{step * 7} -70 {step * 12} {-34 - abs(step) * 1.4:.0f}", "#8a4a18", 2, opacity=".55")
        art.path("M-10 -114L0 -136L10 -114Z", shaded(art, RED), **inked(1.8))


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
        x = -36 + 36 * number
        art.path(f"M{x - 16} -10L{x} -44L{x + 16} -10Z", colour, opacity=".75")
    art.ellipse(0, -24, 62, 3, "#7a2c14", opacity=".3")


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
    with art.at(0, 56, 0.8):
        opened(art)
        with art.at(0, -110, 1, -6):
            herd.tribal(art, 4)
        front(art)


def thicket(art):
    """Behind which a dancer is gone for a moment."""
    chance = random.Random(12)
    for row, (y, colours) in enumerate(((0, ("#8a3a14", "#a8501c")), (6, ("#c8681c", "#e0882a")), (12, ("#e89a2a", "#ffc85a")))):
        for number in range(15):
            x = -78 + number * 11 + 4 * row
            tall = chance.uniform(70, 118) * (1 - 0.16 * row) * (1 - abs(x) / 210)
            with art.at(x, y, 1, x * 0.2 + chance.uniform(-7, 7)):
                art.path(f"M-6 0Q-6 {-tall * 0.6:.0f} {chance.uniform(-8, 8):.0f} {-tall:.0f}Q7 {-tall * 0.5:.0f} 6 0Z", chance.choice(colours), **inked(1.5))


def hide(art):
    """A large one, stretched between poles, to write on."""
    for side in -1, 1:
        line(art, f"M{side * 414} -262V252", INK, 26)
        line(art, f"M{side * 414} -262V252", "#8a4418", 20)
        line(art, f"M{side * 418} -260V250", "#d8904a", 5, opacity=".8")
        for y in range(-220, 250, 58):
            line(art, f"M{side * 426} {y}L{side * 384} {y + 16}", INK, 8)
            line(art, f"M{side * 426} {y}L{side * 384} {y + 16}", CREAM, 4.6)
    skin = "M-388 -224Q-360 -236 -330 -222Q-180 -240 0 -226T330 -224Q364 -238 388 -220Q378 -180 390 -120Q376 0 390 110Q380 170 388 214Q350 226 320 212Q160 232 0 218T-330 216Q-362 230 -388 212Q-376 150 -390 100Q-376 -20 -390 -130Q-378 -180 -388 -224Z"
    art.path(skin, INK, opacity=".5", filter=art.blur(9), transform="translate(0 12)")
    art.path(skin, art.rad("#e0642a 0,#b83a1c .55,#6a1820 1", 0.5, 0.4, 0.75), **inked(3.4))
    with art.clip(f'<path d="{skin}"/>'):
        art.rays(70, -30, 460, 24, "#ffc87a", 0.2)
        for y, way in (-196, 1), (188, -1):
            for number in range(-13, 14):
                x = number * 30
                art.path(f"M{x - 14} {y}L{x} {y - 20 * way}L{x + 14} {y}Z", (OCHRE, CREAM, TEAL)[number % 3], **inked(1.4))
            line(art, f"M-400 {y + 7 * way}H400", OCHRE, 4)
    art.path(skin, **inked(3.4))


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
    figure.onlooker(dancer.DANCER, "Dancer"),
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
    for number in range(len(herd.MASKS)):
        yield picture(f"GameMask{number}", (-62, -98, 62, 70), lambda art: herd.tribal(art, number))
    yield picture("GameThicket", (-110, -130, 110, 20), thicket)
    yield whole("DialogBg", around(448, 276), hide)
    yield whole("StartTitle", around(286, 72), title)
    yield whole("StartWarning", around(260, 36), strip)
    yield whole("StartCrate", around(112, 112), mask_in_crate)
    yield whole("EndCoinIcon", around(24), lambda art: art.coin(0, 0, 20))
    yield whole("EndCloseButton", around(34), lambda art: art.round(0, 0, 26, "ruby", "close"))
    yield whole("DialogButton", around(118, 44), lambda art: art.button(-108, -30, 216, 62, "", "green"))
    yield whole("ShareButton", around(118, 44), lambda art: art.button(-108, -30, 216, 62, "", "blue"))
    yield from cards.coins()
    yield from cards.verdicts()
