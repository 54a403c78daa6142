"""The hostess, who shows a new player around: she speaks, blinks and breathes for as long as she is there. The program
puts her words and her pointing hand where they belong."""

import math
from dataclasses import replace

from builder.atlas import NESTED, Animation, Layer
from builder.sheet import Picture
from gui.motion import FPS, animation, at, phase, swell
from kit import Art
from kit.palette import GOLD, GOLD_SOFT, INK, mix
from kit.queen import FACES, HAIR

ATLAS = "gui"
AT_HAND = True

TUTORIAL = "tutorial."
GOWN, EYES = "#c21a56", "#2fae7a"
FACE = replace(FACES["floral"], wide=1.1, brow=5, lids="#b8507e")
SIZE = 0.64  # of the drawing that all her parts share
NECK = 60  # below the middle of her face: there her head turns
WIDTH, HEIGHT, MIDDLE, CHIN = 300, 330, 150, 140
GLOVE = "#fffaf0 0,#ffe3ee .5,#e9a9c4 1"


def part(name, draw, pivot=(0, 0)):
    """Drawn about the middle of her face, and placed by a point of hers."""
    art = Art(WIDTH, HEIGHT)
    with art.at(MIDDLE, CHIN, SIZE):
        draw(art)
    return Picture(TUTORIAL + name, art, origin=(MIDDLE + pivot[0] * SIZE, CHIN + pivot[1] * SIZE))


def body(art):
    art.back_hair(HAIR)
    art.collar(GOWN)
    art.bust(GOWN)
    art.locks(HAIR)


def head(art, face=FACE):
    art.head(EYES, HAIR, face)
    art.front_hair(HAIR)
    art.crown(0, -112, 168, GOWN)
    art.rose(84, -62, 25, "#ff5c8a", 2, 20)


def eyelids(art):
    """Both eyes closed, to lie over the open ones."""
    for side in (-1, 1):
        with art.group(transform=f"translate({side * 32} -2) scale({side} 1) rotate({-FACE.slant:g}) scale(1.04 1.1)"):
            lid = "M-25 7C-18 -18 6 -26 24 -15L33 -15L24 2C12 13 -10 16 -25 7Z"
            art.path(lid, art.lin(f"{mix(FACE.skin, FACE.lids, 0.55)} 0,{mix(FACE.skin, FACE.lids, 0.25)} 1"))
            for d in ("M-24 5C-12 14 10 13 25 0", "M25 0L34 -3M19 5L28 6M10 9L17 13"):
                art.path(d, stroke="#1e0a1e", stroke_width="4", stroke_linecap="round")


def mouth(kind):
    """The lower part of her face, with another mouth."""

    def draw(art):
        with art.clip('<ellipse cx="0" cy="51" rx="37" ry="21"/>'):
            art.head(EYES, HAIR, replace(FACE, mouth=kind))

    return draw


def arm(art):
    """Her raised hand, in a long glove: from the elbow up."""
    line = dict(stroke=INK, stroke_width="4", stroke_linejoin="round", stroke_linecap="round")
    glove = art.lin(GLOVE, 1, 1)
    art.path("M-26 64C-24 20 -18 -16 -14 -44L16 -44C20 -14 26 22 28 64Z", glove, **line)
    # The hand: four fingers together, the thumb apart.
    art.path(
        "M-15 -42C-22 -58 -24 -72 -20 -88L-17 -116C-16 -124 -6 -124 -5 -116L-3 -96L0 -126C1 -134 11 -134 12 -126L12 -96"
        "L18 -120C20 -128 30 -125 28 -117L23 -90L32 -106C36 -113 45 -108 41 -100C34 -82 30 -60 17 -42Z",
        glove,
        **line,
    )
    art.path("M-17 -56C-30 -62 -38 -72 -42 -84C-44 -92 -34 -96 -30 -88C-27 -80 -22 -76 -16 -74", glove, **line)
    for d in "M-6 -92L-7 -78", "M11 -92L8 -78", "M22 -88L17 -76":
        art.path(d, stroke="#c9819f", stroke_width="2.5", stroke_linecap="round")
    art.path("M-17 -42Q0 -34 18 -42", stroke=INK, stroke_width="15", stroke_linecap="round")
    art.path("M-17 -42Q0 -34 18 -42", stroke=art.lin(GOLD_SOFT), stroke_width="9.5", stroke_linecap="round")
    art.gem(0, -38, 8)


def roses():
    """What she rises from. It hides where the drawing ends."""
    art = Art(WIDTH, 90)
    for x, y, r, colour, turn in (
        (38, 58, 21, "#b8104a", 0),
        (262, 58, 21, "#b8104a", 70),
        (74, 50, 25, "#ee2f5b", 40),
        (226, 50, 25, "#ee2f5b", 100),
        (114, 56, 24, "#ff7a9c", 10),
        (186, 56, 24, "#ff7a9c", 55),
        (150, 52, 28, "#ee2f5b", 25),
    ):
        art.rose(x, y, r, colour, 3, turn)
    return art


def bubble():
    """It grows with its words."""
    art = Art(96, 96)
    art.shadow(10, 8, 76, 76, 24, 4, 4, 0.5)
    art.rr(8, 6, 80, 80, 25, art.lin(GOLD), stroke=INK, stroke_width="2")
    art.rr(12, 10, 72, 72, 21, art.lin("#fffdf6 0,#fff0dc .7,#ffe0cc 1"), stroke="#b8660f", stroke_width="1")
    return art


EDGE = 9  # of the bubble's ink, from the foot of its picture, and from the head of the tail's


def tail():
    """Towards whoever speaks. It opens the bubble's lower edge."""
    art = Art(60, 52)
    art.path("M8 16C14 28 14 36 8 47C26 43 38 32 44 16Z", INK, opacity=".4", filter=art.blur(2), transform="translate(0 3)")
    sides = f"M6 {EDGE - 1}C15 22 16 34 8 46C28 41 42 27 48 {EDGE - 1}Z"
    art.path(sides, "#b8660f", stroke=INK, stroke_width="2", stroke_linejoin="round")
    art.path(f"M7 {EDGE - 4}H47L46.4 {EDGE + 0.5}H7.6Z", "#b8660f")
    art.path(f"M11 {EDGE - 7}C19 18 20 30 15 39C28 33 38 21 43 {EDGE - 7}Z", "#ffe0cc")
    return art


def medal():
    """Her portrait, beside the hints that she gives later."""
    art = Art(96, 96)
    art.circle(48, 50, 41, INK, opacity=".5", filter=art.blur(3))
    art.circle(48, 46, 41, art.lin(GOLD), stroke=INK, stroke_width="2")
    with art.clip('<circle cx="48" cy="46" r="35.5"/>'):
        art.circle(48, 46, 36, art.rad("#c78bff 0,#6a2cc4 .7,#300f66 1"))
        with art.at(48, 54, 0.3):
            body(art)
            head(art)
    art.circle(48, 46, 35.5, stroke=INK, stroke_width="1.6")
    return art


def pictures():
    yield part("HostessBody", body)
    yield part("HostessHead", head, (0, NECK))
    yield part("HostessEyelids", eyelids, (0, NECK))
    for kind in "closed", "laugh":
        yield part("HostessMouth" + kind.capitalize(), mouth(kind), (0, NECK))
    yield part("HostessArm", arm, (0, 56))
    yield Picture(TUTORIAL + "HostessRoses", roses(), origin=(MIDDLE, 84))
    yield Picture(TUTORIAL + "Bubble", bubble(), trim=False)
    yield Picture(TUTORIAL + "BubbleTail", tail(), origin=(8, EDGE), trim=False)
    yield Picture(TUTORIAL + "Medal", medal(), trim=False)


# The same moves again and again. Places are layout units from the foot of the roses.
FACE_AT = 0, -114
ELBOW = 66, 84  # from there
REST, SPEECH = 6, 3.2  # seconds
WORDS = "LCSLSCLS" "SLCSLLCS" "SSSS"  # her mouth: laughs, closes, smiles


def figure(name, seconds, lively, blinks, mouth_at):
    """Of the eyelids and the other mouths only the frames are listed on which they show."""
    length = round(seconds * FPS)
    times = [n / length for n in range(length)]
    breath = lambda t: 0.9 * math.sin(2 * math.pi * t)
    turn = lambda t: -3 + (2 + lively) * math.sin(2 * math.pi * t) * math.cos(math.pi * t * lively)

    def held(picture, x, y, turned, is_shown=lambda t: True):
        frames = [(n, *at(x, y - breath(t), 1, turned(t))) for n, t in enumerate(times) if is_shown(t)]
        return Layer(TUTORIAL + picture, frames)

    def on_neck(picture, is_shown=lambda t: True):
        return held(picture, FACE_AT[0], FACE_AT[1] + NECK * SIZE / 1.6, turn, is_shown)

    def waving(t):
        return 4 + (15 * math.sin(8 * math.pi * t) * swell(phase(t, 0, 0.6)) if lively else 3 * math.sin(2 * math.pi * t))

    layers = [
            held("HostessArm", FACE_AT[0] + ELBOW[0], FACE_AT[1] + ELBOW[1], waving),
            held("HostessBody", *FACE_AT, lambda t: 0),
            on_neck("HostessHead"),
            on_neck("HostessMouthLaugh", lambda t: mouth_at(t) == "L"),
            on_neck("HostessMouthClosed", lambda t: mouth_at(t) == "C"),
            on_neck("HostessEyelids", lambda t: any(blink <= t * seconds < blink + 0.13 for blink in blinks)),
            Layer(TUTORIAL + "HostessRoses", [(n, *at()) for n in range(length)]),
    ]
    return Animation(name, FPS, length, [layer for layer in layers if layer.frames])


# What the program plays, by the names of the tutorial's steps and of the hints that come later. In the first group the
# hostess stands at the right of a screen of 16:9, or for -1 at its left; places count from the middle of its foot.
STEPS = {
    "machinepick": 1,
    "welcome": -1,
    "welcomeTwoMore": -1,
    "welcomeOneMore": -1,
    "twoMore": -1,
    "oneMore": -1,
    "gotBox": 1,
    "bakingBox": 1,
    "gotPrizes": 1,
    "infoButton": -1,
    "leaders": 1,
}
HINTS = {"gameicon": 1, "cardheader": 1, "anycardheader": 1, "home": 1, "legacyPrizeToggle": -1, "profile": 0}  # 0: above what it is about
BRIEF = {"tournaments": 1}  # its words lie over the reels: soon only the finger is left

STANDS = 300, -69  # on the bar at the foot of the screen, whose labels stay free
DOUBLE = 42  # at the left she leaves room for that button
BUBBLE = 256, -275  # the middle of its lower edge
HINT = 172, 66  # the middle of a hint's bubble, from the tip of the finger
ABOVE = 130, -44
ARRIVAL, SPOKEN, LEAVING = 12, round(SPEECH * FPS), 9  # frames
READ = 6 * FPS


def spring(t):
    """From 0 to 1, a little beyond, and back."""
    return 1 + 2.4 * (t - 1) ** 3 + 1.4 * (t - 1) ** 2


def stages():
    """Each comes, and stands until it is told to go. The layers with a name are filled by the program."""
    layers = {
        "speaks": Layer("HostessSpeaksAnim", [], NESTED),
        "rests": Layer("HostessRestsAnim", [], NESTED),
        "words": Layer("common.Nothing", [], name="words"),
        "tail": Layer(TUTORIAL + "BubbleTail", []),
        "hand": Layer("common.Nothing", [], name="hand"),
    }
    labels, frame = {}, 0

    def show(layer, x, y, scale, alpha, side=1):
        layers[layer].frames.append((frame, (side * scale, 0, 0, scale, x, y), alpha))

    def show_step(side, n, left):
        """`left` goes from 1 to 0 as she leaves."""
        come = spring(min(n / ARRIVAL, 1))
        is_over = n >= SPOKEN
        inwards = DOUBLE if side < 0 else 0
        show("rests" if is_over else "speaks", side * STANDS[0] + inwards, STANDS[1] + 60 * (1 - come) + 40 * (1 - left), 1, min(n / 5, 1) * left, -side)
        said = phase(n, 8, 18)
        if said > 0:
            size = 0.3 + 0.7 * spring(said) * left
            show("words", side * BUBBLE[0] + inwards, BUBBLE[1], size, min(2 * said, 1) * left)
            show("tail", side * (BUBBLE[0] + 22) + inwards, BUBBLE[1] - EDGE / 1.6 * size, size, min(2 * said, 1) * left, -side)
        show("hand", 0, 0, 1, phase(n, 20, 28) * left)

    def show_hint(side, n, left, legible=1):
        come = spring(min(n / ARRIVAL, 1))
        x, y = (side * HINT[0], HINT[1]) if side else ABOVE
        if legible > 0:
            show("words", x, y, 0.3 + 0.7 * come * left, min(n / 5, legible) * left)
        if side:
            show("hand", 0, 0, 1, phase(n, 4, 10) * left)

    def show_brief_hint(side, n, left):
        show_hint(side, n, left, min((READ - n) / LEAVING, 1))

    for names, draw, length in (STEPS, show_step, SPOKEN), (HINTS, show_hint, ARRIVAL), (BRIEF, show_brief_hint, READ):
        for name, side in names.items():
            labels[name] = frame
            for n in range(length + 1):
                draw(side, n, 1)
                frame += 1
            labels[name + "_end"] = labels[name + "End"] = frame - 1
            for n in range(1, LEAVING + 1):
                draw(side, length + n, 1 - n / LEAVING)
                frame += 1
            labels[name + "End_end"] = frame - 1
    return Animation("TutorialStagesUIAnim", FPS, frame, list(layers.values()), labels)


ANIMATIONS = [
    figure("HostessSpeaksAnim", SPEECH, 1, (1.4,), lambda t: WORDS[int(t * len(WORDS))]),
    figure("HostessRestsAnim", REST, 0, (0.9, 3.6, 3.85), lambda t: "C" if 0.62 < t < 0.8 else "S"),
    stages(),
    # The tip of its finger is the place that it points at from below.
    animation(
        "TutorialPointerUIAnim",
        1.2,
        ("lobby.tutorial.Ring", lambda t: at(0, 0, 0.2 + phase(t, 0.5, 1), alpha=swell(phase(t, 0.5, 1)))),
        ("lobby.tutorial.Hand", lambda t: at(5 - 5 * swell(t), 16 - 16 * swell(t), 1, -12)),
    ),
]
