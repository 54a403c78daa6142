"""The steps with the nine vases, and all who come out of them."""

import math
from dataclasses import replace

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK, mix
from machines.olympus import marble, scene
from machines.olympus.cyclops import CYCLOPS
from machines.olympus.lover import LOVERS
from machines.olympus.zeus import DELIGHTED, HURLING, IDLE, ZEUS, bolt, javelin
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.figure import HIPS, act, stance
from machines.parts.paint import inked, star, turned
from machines.parts.puppet import HIDDEN, Act, Keys, Pose, ease_in, ease_out
from machines.parts.scenes import plain
from machines.parts.stage import around, moved, picture

FPS = 30
WORLD = -636, -400, 624, 360  # the program lifts it by 20
FOOT = 180  # of a vase, below the point where the program places it
SIZE = 1.12  # of a vase
MOUTH = -148 * SIZE


def far(colour):
    """Through much air."""
    return mix(colour, "#a8d8ff", 0.45)


def mountain(art):
    """Where they live, behind the clouds."""
    for x, wide, high in (-190, 210, 84), (200, 230, 94), (0, 250, 116):
        top, foot = -40 - high, -40
        ridge = f"M{x + wide * 0.12:.0f} {top}L{x + wide * 0.2:.0f} {top + high * 0.34:.0f}L{x + wide * 0.14:.0f} {top + high * 0.5:.0f}L{x + wide * 0.3:.0f} {foot}"
        slope = f"L{x + wide * 0.34:.0f} {top + high * 0.36:.0f}L{x + wide * 0.48:.0f} {top + high * 0.44:.0f}L{x + wide} {foot}"
        art.path(f"M{x - wide} {foot}L{x - wide * 0.5:.0f} {top + high * 0.5:.0f}L{x - wide * 0.36:.0f} {top + high * 0.42:.0f}L{x - wide * 0.13:.0f} {top}H{x + wide * 0.12:.0f}{slope}Z", art.lin("#ffffff 0,#cfe4fc .3,#8ab8ec 1"))
        art.path(f"{ridge}H{x + wide}L{x + wide * 0.48:.0f} {top + high * 0.44:.0f}L{x + wide * 0.34:.0f} {top + high * 0.36:.0f}Z", "#4a80cc", opacity=".35")
    marble.temple(art, 0, -154, 0.29, far)


def step(art, y, half_width, half_depth, rise, face="#c8d2f0 0,#ffffff .3,#eef2ff .5,#b8c4e8 .8,#98a6d8 1"):
    """A round one, its middle at 0, y."""
    edge = f"A{half_width} {half_depth} 0 0 0 {half_width} "
    art.path(f"M{-half_width} {y}V{y + rise}{edge}{y + rise}V{y}Z", art.lin(face, 1, 0), **inked(2.4))
    art.ellipse(0, y, half_width, half_depth, art.lin("#b4c2ea 0,#e4eafc .5,#ffffff 1"), **inked(2.4))
    art.ellipse(0, y - 1, half_width - 13, half_depth - 5, stroke="#e8a82a", stroke_width="2.6")
    art.path(f"M{-half_width} {y + 3}{edge}{y + 3}", stroke="#ffffff", stroke_width="2.6")


def mosaic(art):
    """A sun on the floor, between rays of another marble."""
    with art.group(transform="translate(0 170) scale(1 .24)"):
        for ray in range(24):
            with art.at(0, 0, 1, 15 * ray):
                art.path("M0 -128L17 -560H-17Z", "#c4d0f2", opacity=".55")
        for r, colour in (122, INK), (119, "#ffc83a"), (110, INK), (108, "#1c5cd0"), (84, "#ffc83a"), (80, "#7ac4ff"):
            art.circle(0, 0, r, colour)
        for ray in range(12):
            with art.at(0, 0, 1, 30 * ray):
                art.path("M0 -78L13 -30H-13Z", "#ffffff")
                art.circle(0, -96, 5, "#ffe07a")
        art.circle(0, 0, 36, "#ffc83a", stroke=INK, stroke_width="3")


def brazier(art, x, y, size):
    """Its fire never dies."""
    with art.at(x, y, size):
        art.ellipse(0, 2, 40, 7, INK, opacity=".35")
        marble.column(art, 0, -74, 0, 46)
        art.glow(0, -130, 70, "#ffd24a", 0.8, 80)
        for flame, colour in ("M-30 -92C-44 -122 -18 -130 -22 -158C-4 -148 -2 -166 6 -182C18 -160 16 -150 26 -142C42 -122 36 -104 28 -92Z", "#ff8a1a"), ("M-19 -92C-26 -112 -8 -122 -8 -140C8 -132 8 -142 12 -150C16 -130 26 -112 18 -92Z", "#ffd23a"), ("M-9 -92C-12 -106 0 -112 2 -122C8 -110 14 -104 9 -92Z", "#fffbe0"):
            art.path(flame, colour)
        art.path("M-44 -100Q0 -86 44 -100Q38 -72 14 -70H-14Q-38 -72 -44 -100Z", art.lin(GOLD), **inked(2.4))


def terrace(art):
    left, top, right, bottom = WORLD
    art.rr(left, top, right - left, bottom - top, 0, art.lin("#0c58c0 0,#2a8cec .21,#8ad0ff .42,#e8f8ff .6"))
    art.glow(0, -330, 420, "#fffbe0", 0.9, 260)
    art.rays(0, -350, 800, 26, "#fffbe0", 0.2, 5)
    mountain(art)
    for x, y, size, seed in (-400, -200, 0.5, 3), (392, -214, 0.54, 4), (150, -330, 0.7, 5), (-540, -320, 0.9, 6):
        scene.cloud(art, x, y, size, plain, seed)
    for x in range(left, right + 80, 110):
        scene.cloud(art, x, -34 + x * 7 % 23, 0.9, plain, x)
    for side in -1, 1:
        scene.cloud(art, side * 600, 100, 1.2, plain, 40 + side)
    step(art, 146, 680, 70, 52, "#0c2c8a 0,#1c5cd0 .3,#1c58c8 .7,#0c2c8a 1")
    with art.clip('<ellipse cx="0" cy="145" rx="664" ry="63"/>'):
        mosaic(art)
    for side in -1, 1:
        marble.column(art, side * 440, -318, 146, 64)
    step(art, 80, 372, 50, 18)
    for side in -1, 1:
        marble.column(art, side * 316, -172, 64, 40, far)
    step(art, 22, 268, 36, 15)
    for rise in 6, 46:
        art.path(f"M-680 {146 + rise}A680 70 0 0 0 680 {146 + rise}", stroke="#ffc83a", stroke_width="3.4")
    brazier(art, 376, 182, 0.8)
    for y in 326, 374:
        for x in range(left, right + 80, 96):
            scene.cloud(art, x, y - abs(x) * 0.06, 1, plain, x + y)


def standing(art):
    with art.at(0, FOOT, SIZE):
        art.ellipse(0, 2, 48, 7, INK, opacity=".35")
        marble.vase(art)


def layers_of(puppet, act, size, since):
    """Those of somebody whose waist is at the mouth of a vase. What hangs below it shows since a frame, or never."""
    foot = MOUTH + HIPS * size
    for part in puppet.parts.values():
        frames = []
        for frame in range(since.get(part.name, 0), act.length):
            (a, b, c, d, x, y), alpha = puppet.placed(part, act, frame)
            if alpha > 0:
                frames.append((frame, (a * size, b * size, c * size, d * size, x * size, y * size + foot), alpha))
        if frames:
            yield Layer(f"{puppet.name}.{part.name}", frames)


def vase_over(frames):
    """Its front hides whoever is still in it."""
    return Layer("GameItem", [(frame, moved(0, -FOOT), None) for frame in frames])


INSIDE = Pose(y=215, wide=0.58)  # he and she are broader than its neck
UP = 172, 178
LOVER_SIZE, LOVER_FRAMES, SEEN = 0.7, 54, 26
SHOWN = act(
    LOVER_FRAMES,
    {
        0: stance(UP, UP),
        12: stance(UP, UP),
        20: (stance((104, 150), (104, 150), nod=-4), ease_out),
        SEEN: stance((96, 160), (96, 160), lean=3, nod=4),
        36: stance((104, 186), (96, 150), lean=-3, nod=-5),
        44: stance((96, 150), (104, 186), lean=3, nod=5),
        LOVER_FRAMES - 1: stance((96, 160), (96, 160), nod=2),
    },
    hips=Keys({0: INSIDE, 5: Pose(y=150, wide=0.58), 14: (Pose(y=4, wide=0.94), ease_out), 20: Pose(y=16), LOVER_FRAMES - 1: Pose(y=14)}),
)
CYCLOPS_SIZE, CYCLOPS_FRAMES = 0.66, 82
EMERGE, ZEUS_START, DEATH, EYE_FALL = 6, 20, 35, 56
OUT = DEATH + 6  # of his vase
FLOOR = -22 - MOUTH / CYCLOPS_SIZE


def seated(above=0.0):
    return Pose(y=FLOOR - above)


STRUCK = act(
    CYCLOPS_FRAMES,
    {
        0: stance(UP, UP),
        10: stance(UP, UP),
        16: (stance((110, 170), (110, 170), nod=-4), ease_out),
        ZEUS_START: stance((100, 150), (112, 186), lean=4, nod=5),
        27: stance((112, 186), (100, 150), lean=-4, nod=-5),
        DEATH - 1: stance((60, -150), (60, -150), lean=5, nod=-12),  # he sees it coming
        DEATH + 2: stance((130, 100), (130, 100), lean=-9, nod=9),
        DEATH + 5: stance((118, 140), (118, 140), lean=7, nod=-7),
        48: stance((150, 170), (150, 170), lean=-12, nod=8),
        EYE_FALL: (stance((40, 60), (40, 60), nod=10), ease_in),
        60: stance((60, 80), (60, 80), lean=4, nod=-5),
        CYCLOPS_FRAMES - 14: stance((26, 10), (26, 10), lean=-3, nod=12),
        CYCLOPS_FRAMES - 1: stance((24, 6), (24, 6), lean=3, nod=9),
    },
    hips=Keys(
        {0: INSIDE, EMERGE: Pose(y=150, wide=0.58), 14: (Pose(y=4, wide=0.94), ease_out), ZEUS_START: Pose(y=12), DEATH - 1: Pose(y=20), DEATH + 3: Pose(x=6, y=16)}
        | {OUT: Pose(y=-4), OUT + 5: (Pose(y=-44), ease_out), EYE_FALL: (seated(), ease_in), 60: (seated(24), ease_out), 63: (seated(), ease_in), 66: (seated(9), ease_out), 68: (seated(), ease_in)}
    ),
    eyes=Keys({0: Pose(), DEATH - 6: Pose(), DEATH - 1: Pose(wide=1.1, high=1.12), EYE_FALL - 1: Pose(), EYE_FALL + 3: Pose(high=0.1), EYE_FALL + 4: HIDDEN}),
    hat=Keys({0: Pose(), DEATH - 8: Pose(), DEATH - 1: Pose(y=-9), EYE_FALL: Pose(y=-4), EYE_FALL + 4: Pose(y=5)}),
    locks=Keys({0: HIDDEN, DEATH: HIDDEN, DEATH + 2: Pose()}),
    **{"left leg": Pose(x=-17), "right leg": Pose(x=17)},
)


def lover():
    """All of them: the program shows one, whose layers have her name."""
    below = dict.fromkeys(("ground", "hips", "left leg", "right leg"), LOVER_FRAMES)
    layers = [replace(layer, name=each.name) for each in LOVERS for layer in layers_of(each, SHOWN, LOVER_SIZE, below)]
    return Animation("GameLover", FPS, LOVER_FRAMES, [*layers, vase_over(range(LOVER_FRAMES))], {"RESULT_VIEW": SEEN})


def cyclops():
    """A bolt throws him out of his vase. He lands at its foot, sees stars, and his eye falls shut."""
    top = MOUTH - 76
    bolt = [(DEATH - 5 + age, turned(-150 + 30 * age, top - 150 + 32 * age, -38, 1.1, 1.1), None) for age in range(5)]
    flash = [(DEATH + age, moved(0, top, 1.2 + 0.16 * age), round(1 - age / 9, 2)) for age in range(9)]
    smoke = [
        Layer("VaseSmoke", [(DEATH + 2 + number * 2 + age, moved(26 * math.sin(number * 2.2) * (1 + age / 14), top + 50 - 4 * age, 0.6 + age / 16), round(0.85 * math.sin(math.pi * (age + 1) / 20), 2)) for age in range(18)])
        for number in range(5)
    ]
    stars = []
    for number in range(3):
        frames = []
        for frame in range(EYE_FALL + 3, CYCLOPS_FRAMES):
            turn = math.tau * (number / 3 + (CYCLOPS_FRAMES - 1 - frame) / 30 + 0.08)
            frames.append((frame, moved(44 * math.cos(turn), -142 + 10 * math.sin(turn), 0.85 + 0.25 * math.sin(turn)), None))
        stars.append(Layer("VaseStar", frames))
    shade = Layer("Zeus.ground", [(frame, moved(0, 0, 0.75), None) for frame in range(EYE_FALL - 3, CYCLOPS_FRAMES)])
    since = {"ground": CYCLOPS_FRAMES} | dict.fromkeys(("hips", "left leg", "right leg"), OUT)
    layers = [shade, *layers_of(CYCLOPS, STRUCK, CYCLOPS_SIZE, since), vase_over(range(OUT)), *smoke]
    layers += [*stars, Layer("VaseFlash", flash), Layer("VaseBolt", bolt)]
    cues = {"EMERGE": EMERGE, "ZEUS_START": ZEUS_START, "DEATH": DEATH, "EYE_FALL": EYE_FALL}
    return Animation("GameCyclops", FPS, CYCLOPS_FRAMES, layers, cues)


def ending(act, label):
    return Act(act.length, act.tracks, {label: act.length - 1})


ANIMATIONS = [
    lover(),
    cyclops(),
    ZEUS.animation("GameZeus", FPS, IDLE),
    ZEUS.animation("GameZeusGood", FPS, ending(DELIGHTED, "GOODPICK_END")),
    ZEUS.animation("GameZeusBad", FPS, ending(HURLING, "BADPICK_END")),
    cards.coin_shower(),
]


def card(art):
    """A tablet between two columns."""
    art.panel(-330, -196, 660, 372, 12, 9, "#3a94f0 0,#1c58c8 .5,#0c2c8a 1", quilt=False, metal="#ffffff 0,#e8ecfc .5,#9aa6d0 1")
    with art.clip('<rect x="-320" y="-186" width="640" height="352" rx="6"/>'):
        art.glow(0, -120, 320, "#bfe4ff", 0.6, 200)
        art.rays(0, -190, 520, 22, "#ffffff", 0.16)
    for side in -1, 1:
        marble.column(art, side * 318, -206, 178, 46)
        scene.cloud(art, side * 316, 196, 0.46, plain, 4)
    art.path("M-300 -196L0 -230L300 -196Z", art.lin(marble.MARBLE), **inked(2.4))
    with art.at(0, -206, 0.4):
        bolt(art, 1, 12)


def looking_out(puppet, act, frame, size):
    def draw(art):
        with art.at(0, 126, 0.83):
            with art.at(0, HIPS * size - 148, size):
                puppet.draw(art, act, frame, ("ground", "hips", "left leg", "right leg"))
            marble.vase(art)

    return draw


def pictures():
    yield whole("bonusBg", WORLD, terrace)
    yield picture("GameItem", (-70, -4, 70, 192), standing)
    for puppet in ZEUS, *LOVERS, CYCLOPS:
        yield from puppet.pictures()
    yield picture("VaseSmoke", around(34), lambda art: art.glow(0, 0, 32, "#5c5a78", 0.85), density=0.3)
    yield picture("VaseStar", around(14), lambda art: star(art, 0, 0, 11))
    yield picture("VaseFlash", around(84), lambda art: (art.glow(0, 0, 80, "#d8f4ff", 1), art.rays(0, 0, 80, 12, "#ffffff", 0.9)), density=0.5)
    yield picture("VaseBolt", around(40, 94), javelin)
    yield whole("DialogBg", around(372, 240), card)
    yield whole("StartLover", around(80, 130), looking_out(LOVERS[0], SHOWN, SEEN, LOVER_SIZE))
    yield whole("StartCyclops", around(80, 130), looking_out(CYCLOPS, STRUCK, ZEUS_START, CYCLOPS_SIZE))
    yield whole("EndCoinIcon", around(18), lambda art: art.coin(0, 0, 15))
    yield cards.close_button()
    yield cards.button("EndButton", 100)
    yield cards.button("ShareButton", 100, "blue")
    yield from cards.coins()
    yield from cards.verdicts()
