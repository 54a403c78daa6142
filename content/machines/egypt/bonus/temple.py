"""The steps with the eleven statues, in the hall of the cats."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK
from machines.egypt import cat, relics, scene
from machines.egypt.cat import BLACK, CARNELIAN, LAPIS, SPENT, STONE, TURQUOISE
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.moves import hump
from machines.parts.paint import gilded, inked, line, shaded
from machines.parts.puppet import HIDDEN, Act, Keys, Part, Pose, ease_out
from machines.parts.scenes import plain
from machines.parts.stage import around, moved, picture
from machines.parts.tracers import tongue

FPS = 30
WORLD = -690, -526, 690, 396  # its middle is as far up as the program raises it
STATUE = -16, -112, 128, 128  # its 0, 0 is where the program counts from
PAWS, SIZE = (48, 102), 0.86
OPENS, ESCAPES = 12, 30  # frames that the program knows
TORCHES = (-420, -96), (420, -96), (-596, -96), (596, -96)
TORCH_FRAMES = 60
JEWELS = ("#f0284a", 8), ("#2a7af0", 6), ("#20c070", 4), ("#b050f8", 10)


def hall(art):
    left, top, right, bottom = WORLD
    scene.wall(art, left, -356, right, 60, plain)
    art.glow(0, -260, 420, "#fff0b0", 0.6, 240)
    art.rr(left, top, right - left, -336 - top, 0, art.lin("#0c1250 0,#2a3ca8 1"))
    for x in range(left + 18, right, 42):
        with art.at(x, -364, 1.2):
            for turn, colour in (-34, CARNELIAN), (34, CARNELIAN), (0, "#ffd24a"):
                art.path("M-5 16Q-8 -8 0 -18Q8 -8 5 16Z", colour, transform=f"rotate({turn} 0 16)", stroke=INK, stroke_width="1")
    gilded(art, left - 5, -338, right - left + 10, 10, 2)
    scene.writing(art, left + 26, right, -246, "#7a3c14")
    scene.writing(art, left + 40, right, -20, "#7a3c14", 1.5, 52)
    art.path(f"M{left} 58H{right}V{bottom}H{left}Z", art.lin("#ffd890 0,#b8702e .5,#4a2010 1"), **inked(2))
    for step in range(-12, 13):
        line(art, f"M{step * 66} 60L{step * 150} {bottom}", "#7a4018", 2.2, opacity=".5")
    for side in -1, 1:
        relics.column(art, side * 494, -328, 108, 64)
    for x, y in TORCHES:
        with art.at(x, y):
            art.path("M-22 -6H22L14 12H-14Z", art.lin(GOLD), **inked(2))
            art.path("M-9 12H9L4 78H-4Z", art.lin("#c8843a 0,#6a3214 1"), **inked(2))
        with art.at(x, y - 4, 0.9):
            flame(art)
    scene.hoard(art, -466, 250, 0.8, plain)
    scene.hoard(art, 470, 262, 0.74, plain)


def carpet(art):
    """Dark, so that jewels shine on it and amounts are read, even faded ones."""
    for inset, fill in (0, "#ffc83a"), (6, "#d8401a"), (12, "#ffc83a"), (15, art.lin("#0c1450 0,#1c2a8a 1")):
        art.path(f"M{inset - 368} {192 + inset * 0.4}H{368 - inset}L{398 - inset} {340 - inset}H{inset - 398}Z", fill, stroke=INK, stroke_width="1.4")
    for x in range(-385, 392, 14):
        line(art, f"M{x} 341v11", "#ffc83a", 3)


def steps(art):
    """Three, and a throne for the guard behind them."""
    art.rr(-52, -96, 104, 130, 8, art.lin("#ffe9b0 0,#e0a050 .5,#9a5a24 1"), **inked(2.4))
    gilded(art, -60, -86, 120, 14, 4)
    for number, y in enumerate(range(-60, 20, 18)):
        line(art, f"M-40 {y}H40", (LAPIS, TURQUOISE, CARNELIAN)[number % 3], 7)
    for half, top, foot, face in (332, 18, 62, 15), (368, 77, 112, 15), (404, 127, 160, 30):
        art.path(f"M{-half + 34} {top}H{half - 34}L{half} {foot}H{-half}Z", art.lin("#fff0c4 0,#f0c880 1"), **inked(2))
        art.rr(-half, foot, 2 * half, face, 2, art.lin("#4a70e8 0,#1c2c94 1" if face < 20 else "#1c2c94 0,#101a68 1"), **inked(2))
        for x in range(-half + 12, half - 8, 24) if face < 20 else ():  # the lowest is written on
            art.path(f"M{x} {foot + face - 3}l6 {6 - face}l6 {face - 6}Z", "#ffd24a")
    carpet(art)


def pedestal(art):
    art.path("M-44 -3H44L48 22H-48Z", art.lin(GOLD), **inked(2.2))
    art.rr(-38, 5, 76, 9, 2, shaded(art, LAPIS), **inked(1))


def ghost(art):
    """Of an ancient cat: all light, and a wisp for a tail."""
    art.glow(0, -20, 52, "#a8fff8", 0.9)
    art.path("M-24 -8C-28 -20 -26 -30 -24 -34L-26 -62L-8 -46Q0 -48 8 -46L26 -62L24 -34C26 -30 28 -20 24 -8C26 16 12 26 4 34Q12 44 2 56Q-2 44 -8 36C-18 26 -26 12 -24 -8Z", art.lin("#ffffff 0,#b8fff4 .5,#4ad8f0/.4 1"), stroke="#1c7aa8", stroke_width="2")
    for side in -1, 1:
        line(art, f"M{side * 6 - 5} -24q5 -8 10 0", "#0c4a7a", 3)
    line(art, "M-6 -12Q0 -6 6 -12", "#0c4a7a", 2.4)


def shadow(art):
    cat.seated("Shadow", SPENT).draw(art)


GUARDED = cat.seated(
    "Statue",
    STONE,
    before=[Part("pedestal", around(52, 26), pedestal, "ground"), Part("ghost", around(60, 90), ghost, "ground", (0, -118))],
    over=[Part("shadow", (-60, -190, 90, 14), shadow, "ground")],
)
ROCKING = Keys({0: Pose(), 2: Pose(turn=-6), 4: Pose(turn=6), 6: Pose(turn=-7), 8: Pose(turn=7), 10: Pose(turn=-4), OPENS: Pose()})
CLOSED = Act(1, {"ghost": HIDDEN, "shadow": HIDDEN})
FREED = Act(
    27,
    {
        "ground": ROCKING,
        "shadow": HIDDEN,
        "ghost": Keys({0: HIDDEN, OPENS: HIDDEN, OPENS + 3: Pose(y=-8, wide=0.7, high=0.7), 21: (Pose(y=-66), ease_out), 26: Pose(y=-78, alpha=0)}),
        "head": Keys({0: Pose(), OPENS: Pose(), OPENS + 3: (Pose(y=-9, turn=-10), ease_out), 22: Pose(y=-6, turn=8), 26: Pose()}),
        "body": Keys({0: Pose(), OPENS: Pose(), OPENS + 2: Pose(wide=1.08, high=0.95), OPENS + 6: Pose(), 26: Pose()}),
    },
)
EMPTY = Act(
    35,
    {
        "ground": Keys({0: Pose(), 2: Pose(turn=-6), 4: Pose(turn=6), 6: Pose(turn=-7), 8: Pose(turn=7), 10: Pose(turn=-4), 12: Pose(), 19: Pose(), 21: Pose(turn=4), 23: Pose(turn=-5), 25: Pose(turn=6), 27: Pose(turn=-6), 29: Pose(turn=4), ESCAPES: Pose(), 34: Pose()}),
        "ghost": HIDDEN,
        "shadow": Keys({0: HIDDEN, OPENS: HIDDEN, OPENS + 6: Pose(), 34: Pose()}),
    },
)


def standing(art, act=CLOSED, frame=0):
    with art.at(*PAWS, SIZE):
        GUARDED.draw(art, act, frame)


def freed_statue(art):
    with art.at(-48, -4):
        standing(art, FREED, 17)


def frames(name, act):
    for frame in range(act.length):
        yield picture(f"{name}_{frame}", STATUE, lambda art: standing(art, act, frame), density=0.7)


def smoke():
    """It rolls out of the neck, and thins."""
    count = 9
    for frame in range(count):
        t = frame / (count - 1)

        def cloud(art):
            for number in range(7):
                angle = math.tau * number / 7 + t
                far = 12 + 26 * t
                art.glow(far * math.cos(angle), -14 * t + far * 0.7 * math.sin(angle), 20 + 12 * t, "#c8fff8", round(0.9 * (1 - t) + 0.02, 2))

        yield picture(f"GameSmokeAnim_{frame}", around(76), cloud, density=0.3)


def life(art, coat):
    puppet = cat.seated("Life", coat)
    art.circle(0, 0, 23, art.lin(GOLD), **inked(2))
    art.circle(0, 0, 19.5, art.lin("#4a78f0 0,#12207a 1" if coat is BLACK else "#8a84a0 0,#3a3450 1"), **inked(1.2))
    with art.clip('<path d="M-24 -40H24V0A19 19 0 0 1 -24 0Z"/>'), art.at(0, 58, 0.47):
        puppet.draw(art)


def lost(art):
    life(art, SPENT)
    for colour, width in (INK, 10), ("#ff4a4a", 5.5):
        line(art, "M-13 -13L13 13M13 -13L-13 13", colour, width)


def jewel(art, colour, sides):
    art.glow(0, 0, 28, colour, 0.8)
    art.gem(0, 0, 17, colour, sides)
    art.twinkle(9, -10, 9)


def card(art):
    """A gate in the wall of a temple."""
    art.panel(-330, -196, 660, 372, 16, 9, "#2a4cc8 0,#18288a .5,#0c1250 1", quilt=False)
    with art.clip('<rect x="-320" y="-186" width="640" height="352" rx="10"/>'):
        art.glow(0, -30, 320, "#6ab0ff", 0.5, 190)
        art.rays(0, -60, 420, 22, "#cfe4ff", 0.14)
        for side in -1, 1:
            art.path(f"M{side * 330} -190H{side * 296}L{side * 286} 170H{side * 330}Z", art.lin("#ffe4a0 0,#d8964a .6,#8a4a1e 1"), **inked(2))
            for number in range(11):
                line(art, f"M{side * 302} {-168 + number * 30}h{side * 16}", (LAPIS, TURQUOISE, CARNELIAN)[number % 3], 10)
    with art.at(0, -186):
        for side in -1, 1:
            with art.at(side * 20, 0, 0.9):
                relics.feathers(art, side, ((10, 34), (10, 24)), 120)
        art.circle(0, -4, 20, art.rad("#fff0a0 0,#ff9a2a .6,#d8401a 1", 0.4, 0.35, 0.7), **inked(2.4))


def banner(art, fill):
    shape = "M-168 -26H168L152 0L168 26H-168L-152 0Z"
    art.path(shape, INK, opacity=".45", filter=art.blur(4), transform="translate(0 5)")
    art.path(shape, art.lin(GOLD), **inked(2.4))
    art.path("M-156 -20H156L143 0L156 20H-156L-143 0Z", art.lin(fill), **inked(1.6))


def flame(art):
    for shift, wide, tall, colour in (-9, 24, 54, "#ff5a14"), (9, 24, 56, "#ff6a1a"), (0, 34, 80, "#ff8a1a"), (0, 22, 56, "#ffd03a"), (0, 11, 32, "#fffbd0"):
        tongue(art, shift, 0, wide, tall, colour, shift * 0.4)


def torches():
    """Their flames lick, and gold dust floats through the light."""
    layers, chance = [], random.Random(9)
    for number, (x, y) in enumerate(TORCHES):
        flicker = lambda frame, speed: math.sin(math.tau * (frame * speed / TORCH_FRAMES + number * 0.3))
        layers.append(Layer("TorchGlow", [(f, moved(x, y - 34, 1 + 0.08 * flicker(f, 5)), 0.85 + 0.15 * flicker(f, 3)) for f in range(TORCH_FRAMES + 1)]))
        tongues = [(f, (1 + 0.1 * flicker(f, 4), 0, 0.14 * flicker(f, 3), 1 + 0.16 * flicker(f, 6), x, y - 4), None) for f in range(TORCH_FRAMES + 1)]
        layers.append(Layer("TorchFlame", tongues))
    for _ in range(16):
        start, x, y, drift = chance.randrange(TORCH_FRAMES - 32), chance.uniform(-560, 560), chance.uniform(-230, -60), chance.uniform(-16, 16)
        layers.append(Layer("GoldDust", [(start + age, moved(x + drift * age / 30, y + age * 0.5, hump(age / 31)), None) for age in range(1, 31)]))
    return Animation("Torches", FPS, TORCH_FRAMES + 1, layers)


ANIMATIONS = [cat.BAST.living("Bast", FPS, idle=cat.IDLE, cheer=cat.CHEER, sigh=cat.SIGH), torches(), cards.coin_shower()]


def large(name, half_width, half_height, draw):
    """Of a card: the program draws the whole game at three quarters."""
    size = 1.3

    def enlarged(art):
        with art.at(0, 0, size):
            draw(art)

    return whole(name, around(round(size * half_width), round(size * half_height)), enlarged)


def pictures():
    yield whole("bonusBg", WORLD, hall)
    yield picture("GameBg", (-440, -110, 440, 356), steps)
    yield from cat.BAST.pictures()
    yield picture("TorchGlow", around(96), lambda art: art.glow(0, 0, 94, "#ffb43a", 0.85), density=0.25)
    yield picture("TorchFlame", (-34, -92, 34, 10), flame)
    yield picture("GoldDust", around(7), lambda art: art.twinkle(0, 0, 6, "#ffe9a0"))
    yield picture("GameItem", STATUE, standing)
    yield from frames("GameItemWin", FREED)
    yield from frames("GameItemLose", EMPTY)
    yield from smoke()
    yield from cat.RUNNER.frames("GameCatAnim", (-90, -100, 400, 60), cat.escape(), density=0.8)
    yield picture("GameLifeCat", around(27, 34), lambda art: life(art, BLACK))
    yield picture("GameLifeCatLost", around(27, 34), lost)
    for number, (colour, sides) in enumerate(JEWELS, 1):
        yield picture(f"GameJewel{number}", around(30), lambda art: jewel(art, colour, sides))
    yield large("DialogBg", 372, 232, card)
    yield large("StartTitle", 176, 36, lambda art: banner(art, "#ff8a4a 0,#d8401a .5,#8a1410 1"))
    yield large("EndTitleWin", 176, 36, lambda art: banner(art, "#6ae08a 0,#1c9a4a .5,#0c5a30 1"))
    yield large("EndTitleLose", 176, 36, lambda art: banner(art, "#8a7ac8 0,#4a3a90 .5,#241a58 1"))
    yield large("StartCat", 76, 124, freed_statue)
    yield large("EndCoinIcon", 18, 18, lambda art: art.coin(0, 0, 15))
    yield cards.close_button()
    for name, half_width, kind in ("StartButton", 104, "green"), ("EndButton", 84, "green"), ("ShareButton", 84, "blue"):
        yield large(name, half_width + 8, 34, lambda art: art.button(-half_width, -23, 2 * half_width, 50, "", kind))
    yield from cards.coins()
