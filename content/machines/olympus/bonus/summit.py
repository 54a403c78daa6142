"""The terrace with the nine vases, and all who come out of them."""

import math

from builder.atlas import Animation, Layer
from kit.palette import INK
from machines.olympus import marble, people, scene
from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.paint import inked, line
from machines.parts.puppet import Act, Keys, Pose, ease_out, wag
from machines.parts.scenes import plain
from machines.parts.stage import around, moved, picture

FPS = 30
WORLD = -636, -400, 624, 360  # the program lifts it by 20
FOOT = 180  # of a vase, below the point where the program places it
SIZE = 1.12  # of a vase and who is in it
MOUTH = -148 * SIZE


def terrace(art):
    left, top, right, bottom = WORLD
    art.rr(left, top, right - left, 420, 0, art.lin("#0c62c8 0,#3a9cf0 .35,#9ad8ff .7,#f4fbff 1"))
    art.glow(0, -320, 380, "#fffbe0", 0.9, 240)
    art.rays(0, -340, 760, 26, "#fffbe0", 0.2, 5)
    for x, y, size, seed in (-240, -148, 0.42, 3), (214, -150, 0.4, 4), (130, -300, 0.7, 5), (-540, -300, 0.9, 6):
        scene.cloud(art, x, y, size, plain, seed)
    scene.island(art, 372, -150, 0.72, plain, 8)
    scene.island(art, -376, -140, 0.6, plain, 9)
    for x in range(left, right + 80, 120):
        scene.cloud(art, x, -62 + x * 7 % 23, 0.95, plain, x)
    art.path(f"M{left} -24H{right}V{bottom}H{left}Z", art.lin("#ffffff 0,#dfe6fa .35,#8a98c8 1"), **inked(2))
    for step in range(-12, 13):
        line(art, f"M{step * 70} -23L{step * 190} {bottom}", "#a8b4da", 2.2)
    for y in 6, 50, 112, 200:
        line(art, f"M{left} {y}H{right}", "#a8b4da", 2.2)
    for side in -1, 1:
        marble.column(art, side * 500 - 6, -370, 60, 70)
    art.ellipse(0, 110, 330, 96, stroke="#ffc83a", stroke_width="7")
    art.ellipse(0, 110, 316, 88, stroke="#2a7ae8", stroke_width="4")


def standing(art):
    with art.at(0, FOOT, SIZE):
        art.ellipse(0, 2, 48, 7, INK, opacity=".35")
        marble.vase(art)


def layers_of(puppet, act, start=0, end=None):
    """Those of a puppet at the mouth of a vase."""
    for part in puppet.parts.values():
        frames = []
        for frame in range(start, end or act.length):
            (a, b, c, d, x, y), alpha = puppet.placed(part, act, frame)
            if alpha > 0:
                frames.append((frame, (a * SIZE, b * SIZE, c * SIZE, d * SIZE, x * SIZE, y * SIZE + MOUTH), alpha))
        yield Layer(f"{puppet.name}.{part.name}", frames)


def vase_over(frames):
    """Its front hides whoever is still in it."""
    return Layer("GameItem", [(frame, moved(0, -FOOT), None) for frame in frames])


INSIDE = Pose(y=92, wide=0.7, high=0.7)
LOVER_FRAMES, SEEN = 54, 26
LOVER = Act(
    LOVER_FRAMES,
    {
        "body": Keys({0: INSIDE, 8: Pose(y=60), 18: (Pose(y=-30), ease_out), SEEN: Pose(y=-16), 40: Pose(y=-20), LOVER_FRAMES - 1: Pose(y=-16)}),
        "head": wag(8, 2),
        "left arm": wag(16, 4),
        "right arm": wag(-16, 4, 0.2),
    },
)
CYCLOPS_FRAMES = 76
EMERGE, ZEUS_START, DEATH, EYE_FALL = 6, 20, 35, 56
CYCLOPS = Act(
    CYCLOPS_FRAMES,
    {
        "body": Keys(
            {0: INSIDE, EMERGE: Pose(y=66), 14: (Pose(y=-34), ease_out), ZEUS_START: Pose(y=-22), DEATH - 1: Pose(y=-24), DEATH + 2: Pose(x=9, y=-30, turn=8), DEATH + 6: Pose(x=-7, y=-26, turn=-6, alpha=0.8), EYE_FALL - 4: Pose(y=-34, wide=0.7, high=1.25, alpha=0)}
        ),
        "head": wag(7, 3),
        "left arm": wag(20, 5),
        "right arm": wag(-20, 5),
    },
)


def lover():
    return Animation("GameLover", FPS, LOVER_FRAMES, [*layers_of(people.NYMPH, LOVER), vase_over(range(LOVER_FRAMES))], {"RESULT_VIEW": SEEN})


def cyclops():
    """A bolt meets him, he turns to smoke, and his eye drops to the floor."""
    top = MOUTH - 90
    bolt = [(DEATH - 5 + age, moved(-130 + 26 * age, top - 150 + 34 * age, 1.4), None) for age in range(5)]
    flash = [(DEATH + age, moved(0, top, 1.2 + 0.16 * age), round(1 - age / 9, 2)) for age in range(9)]
    smoke = [
        Layer("VaseSmoke", [(DEATH + 3 + number * 2 + age, moved(22 * math.sin(number * 2.2) * (1 + age / 14), top + 40 - 4 * age, 0.5 + age / 16), round(0.85 * math.sin(math.pi * (age + 1) / 20), 2)) for age in range(18)])
        for number in range(4)
    ]
    eye = []
    for frame in range(EYE_FALL - 4, CYCLOPS_FRAMES):
        age = max(frame - EYE_FALL, 0)
        if age < 8:
            x, y = 8 * age, top + 14 + (-top - 30) * (age / 8) ** 2
        else:
            hop = (age - 8) / 6
            x, y = 64 + 2.4 * (age - 8), -16 - 34 * max(0.0, 4 * hop * (1 - hop) if hop < 1 else 0)
        eye.append((frame, (SIZE * math.cos(age * 0.3), SIZE * math.sin(age * 0.3), -SIZE * math.sin(age * 0.3), SIZE * math.cos(age * 0.3), x, y), None))
    layers = [*layers_of(people.CYCLOPS, CYCLOPS), vase_over(range(EYE_FALL - 4)), *smoke]
    layers += [Layer("VaseFlash", flash), Layer("VaseBolt", bolt), Layer("Cyclops.eye", eye)]
    cues = {"EMERGE": EMERGE, "ZEUS_START": ZEUS_START, "DEATH": DEATH, "EYE_FALL": EYE_FALL}
    return Animation("GameCyclops", FPS, CYCLOPS_FRAMES, layers, cues)


def ending(act, label):
    return Act(act.length, act.tracks, {label: act.length - 1})


ANIMATIONS = [
    lover(),
    cyclops(),
    people.ZEUS.animation("GameZeus", FPS, people.IDLE),
    people.ZEUS.animation("GameZeusGood", FPS, ending(people.DELIGHTED, "GOODPICK_END")),
    people.ZEUS.animation("GameZeusBad", FPS, ending(people.HURLING, "BADPICK_END")),
    cards.coin_shower(),
]


def card(art):
    """A tablet between two columns."""
    art.panel(-330, -196, 660, 372, 12, 9, "#3a94f0 0,#1c58c8 .5,#0c2c8a 1", quilt=False, metal="#ffffff 0,#e8ecfc .5,#9aa6d0 1")
    with art.clip('<rect x="-320" y="-186" width="640" height="352" rx="6"/>'):
        art.glow(0, -120, 320, "#bfe4ff", 0.6, 200)
        art.rays(0, -190, 520, 22, "#ffffff", 0.16)
        for x in range(-320, 360, 110):
            scene.cloud(art, x, 176, 0.8, plain, x)
    for side in -1, 1:
        marble.column(art, side * 318, -206, 178, 46)
    art.path("M-300 -196L0 -230L300 -196Z", art.lin(marble.MARBLE), **inked(2.4))
    with art.at(0, -206, 0.4):
        people.bolt(art, 1, 12)


def held_by(puppet):
    def draw(art):
        with art.at(0, 96, 0.8):
            with art.at(0, -148, 1):
                puppet.draw(art, Act(1, {"body": Pose(y=-18)}))
            marble.vase(art)

    return draw


def pictures():
    yield whole("bonusBg", WORLD, terrace)
    yield picture("GameItem", (-70, -4, 70, 192), standing)
    for puppet in people.ZEUS, people.NYMPH, people.CYCLOPS:
        yield from puppet.pictures()
    yield picture("VaseSmoke", around(34), lambda art: art.glow(0, 0, 32, "#8a78a8", 0.9), density=0.3)
    yield picture("VaseFlash", around(84), lambda art: (art.glow(0, 0, 80, "#d8f4ff", 1), art.rays(0, 0, 80, 12, "#ffffff", 0.9)), density=0.5)
    yield picture("VaseBolt", around(64), lambda art: people.bolt(art, 1, -10))
    yield whole("DialogBg", around(372, 240), card)
    yield whole("StartLover", around(62, 116), held_by(people.NYMPH))
    yield whole("StartCyclops", around(62, 116), held_by(people.CYCLOPS))
    yield whole("EndCoinIcon", around(18), lambda art: art.coin(0, 0, 15))
    yield cards.close_button()
    yield cards.button("EndButton", 100)
    yield cards.button("ShareButton", 100, "blue")
    yield from cards.coins()
    yield from cards.verdicts()
