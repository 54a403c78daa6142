"""What stands around the symbols: the scene with the reels' frame, its lamps, the title and the line buttons."""

import math
from dataclasses import dataclass
from typing import Callable

from builder.atlas import Animation, Layer
from kit.palette import GOLD, INK
from machines.parts.drift import FPS
from machines.parts.stage import WORLD, around, moved, picture

LAMP_STEP = 27
LAMP_PHASES = 3
PALE = "#fffdf0 0,#f4dcb0 1"
BUTTONS_A_SIDE = 15
DRIFT_FRAMES = 200  # that what drifts needs at least


def palmettes(art, stage, look):
    art.corners(*stage.window, stage.border + 8, 30, look.stone)


@dataclass(frozen=True)
class Look:
    """A theme's colours, in the kit's notation for gradients."""

    enamel: str
    reel: str
    plaque: str
    title: str  # the body of its letters
    stone: str
    light: str  # behind the frame, and of its lamps
    metal: str = GOLD
    ornament: Callable = palmettes  # what sits on the frame
    inlay: Callable = None  # what covers its border, under the lamps
    button: str = "#1c0620 0,#43104a 1"  # of a line: dark, for a number in its colour; PALE for a dark one
    button_size: tuple = (26, 21)
    plate: Callable = None  # draws a button of the theme's own: plate(art, width, height)


def widened(art, scene, margin):
    """The scene, and its mirror images in a margin at both sides."""
    _, top, right, bottom = WORLD
    seam = right - 2
    with art.group(id="scene"):
        scene(art)
    for side in (-1, 1) * bool(margin):
        beyond = f'<path d="M{side * seam} {top}h{side * 2 * margin}V{bottom}H{side * seam}Z"/>'
        with art.clip(beyond), art.group(opacity=".999"):  # cut as one picture, or each layer would show at the seam
            art.element("use", href="#scene", transform=f"translate({side * 2 * seam} 0) scale(-1 1)")


def backdrop(name, stage, look, scene):
    """The scene and the empty reels are one opaque picture, the cheapest thing that a GPU can draw."""

    def draw(art):
        with art.at(*stage.scene_origin, stage.scene_scale):
            widened(art, scene, stage.margin)
        art.glow(stage.x, stage.y, stage.width * 0.75, look.light, 0.35, stage.height * 0.85)
        frame(art, stage, look)
        if look.inlay:
            look.inlay(art, stage, look)
        reels(art, stage, look)
        for x, y in lamp_places(stage):
            art.circle(
                x, y, 2.5, art.rad("#ffd9a0 0,#d9762a .7,#8a3a12 1", 0.5, 0.35), stroke="#5c1a10", stroke_width=".6"
            )
        look.ornament(art, stage, look)
        for x, y in button_places(stage) if stage.paints_buttons else ():
            with art.at(x, y):
                line_button(art, look)

    return picture(name, stage.world, draw, trim=False)


def bystander(name, stage, draw):
    """Who looks out from behind the frame, drawn where he stands in the scene. He is no part of the backdrop: the program
    makes him smaller where the screen leaves less room."""
    _, top, _, bottom = stage.world
    edges = stage.left - stage.border, stage.left + stage.width + stage.border
    if "lineButtons" in stage.template:
        edges = (stage.template["lineButtons"][side][0] + beyond for side, beyond in (("left", -13), ("right", 13)))

    def place(art):
        beside = "".join(f"M{edge:g} {top}H{way * 1000}V{bottom}H{edge:g}Z" for edge, way in zip(edges, (-1, 1)))
        with art.clip(f'<path d="{beside}"/>'), art.at(*stage.scene_origin, stage.scene_scale):
            draw(art)

    return picture(name, stage.world, place)


def frame(art, stage, look):
    """Metal, enamel, metal: the kit's frame, drawn smaller so that the enamel shows in a narrow border."""
    shrink = stage.border / 26
    with art.at(0, 0, shrink):
        art.frame(*(side / shrink for side in stage.window), 26, look.enamel, look.metal, bulbs=False)


def outline(art, stage, distance, **stroke):
    """A line around the reels."""
    left, top, right, bottom = stage.box(distance)
    art.rr(left, top, right - left, bottom - top, distance, **stroke)


def reels(art, stage, look):
    post = art.lin(look.metal, 1, 0)
    art.rr(*stage.window, 4, INK)
    for reel in range(stage.reels):
        left = stage.reel_left(reel)
        art.reel(
            left - 2 * (reel > 0),
            stage.top,
            stage.cell_width + 2 * (reel > 0) + 2 * (reel < stage.reels - 1),
            stage.height,
            look.reel,
        )
    width = max(stage.gap - 4, 3)
    for reel in range(1, stage.reels):
        middle = stage.reel_left(reel) - stage.gap / 2
        art.rr(middle - width / 2, stage.top, width, stage.height, 1, post, stroke=INK, stroke_width=".6")


def lamp_places(stage):
    """Clockwise, without the corners, where the palmettes stand."""
    for x, y, to_x, to_y, _ in stage.sides(stage.border / 2 + 0.6):
        steps = round(math.dist((x, y), (to_x, to_y)) / LAMP_STEP)
        for step in range(1, steps):
            yield round(x + (to_x - x) * step / steps, 1), round(y + (to_y - y) * step / steps, 1)


def pictures(stage, look):
    """All but the backdrops and the title."""

    def lamp(art):
        art.glow(0, 0, 10, look.light, 0.85)
        art.circle(0, 0, 2.9, art.rad("#fff 0,#fff2b8 .5,#ffb83a 1", 0.5, 0.35))

    def shade(art):
        art.rr(stage.left, stage.top, stage.width, 20, 3, art.lin("#0c0428/.7 0,#0c0428/0 1"))

    def halo(art):
        left, top, right, bottom = stage.box(stage.border + 5)
        rim = dict(stroke=look.light, stroke_width="7", filter=art.blur(5), opacity=".8")
        art.rr(left, top, right - left, bottom - top, stage.border + 12, **rim)

    yield picture("machineMask", stage.box(), lambda art: art.rr(*stage.window, 4, INK), trim=False, density=0.5)
    yield picture("machineBgHighLight", stage.box(stage.border + 24), halo, density=0.25)
    yield picture("FrameShade", stage.box(), shade, density=0.5)
    yield picture("FrameLamp", around(10), lamp)
    yield picture("FrameTwinkle", around(14), lambda art: art.twinkle(0, 0, 13))
    for moving in stage.moving:
        yield from moving.pictures()
    if "lineButtons" in stage.template and not stage.paints_buttons:
        for line in range(1, stage.template["lines"] + 1):
            yield picture(f"activeLineButton{line}", around(16, 13), lambda art: line_button(art, look))


def button_places(stage):
    row = stage.template["lineButtons"]
    for x, y in row["left"], row["right"]:
        yield from ((x, y + row["gap"] * number) for number in range(BUTTONS_A_SIDE))


def line_button(art, look):
    """The program writes the number on it."""
    width, height = look.button_size
    if look.plate:
        return look.plate(art, width, height)
    x, y = -width / 2, -height / 2
    art.shadow(x, y, width, height, 7, 1.2, 0.8, 0.6)
    art.rr(x, y, width, height, 7, art.lin(look.metal), stroke=INK, stroke_width="1")
    art.rr(x + 1.7, y + 1.7, width - 3.4, height - 3.4, 5.5, art.lin(look.button))
    art.rr(x + 3, y + 2.5, width - 6, 7, 4, "#fff", opacity=".12")


def foreground(name, stage, seconds, shade=True):
    """Lights that chase around the frame once in `seconds`, a glint on each corner in turn, and what drifts beside."""
    round_frames = round(seconds * FPS)
    rounds = 4 * math.ceil(DRIFT_FRAMES / (4 * round_frames))
    length = round_frames * rounds
    frames = range(length + 1)
    layers = [layer for moving in stage.moving for layer in moving.layers(stage, length)]
    layers += [Layer("FrameShade", [(frame, moved(0, 0), None) for frame in frames])] * shade
    for number, (x, y) in enumerate(lamp_places(stage)):
        lit = lambda frame: max(0.0, math.cos(math.tau * (frame / round_frames - number / LAMP_PHASES)))
        layers.append(Layer("FrameLamp", [(frame, moved(x, y), lit(frame)) for frame in frames if lit(frame) > 0.02]))
    left, top, right, bottom = stage.box(stage.border / 2 + 4)
    corners = ((left, top), (right, bottom), (right, top), (left, bottom))
    for number in range(rounds):
        x, y = corners[number % 4]
        first = number * round_frames
        glint = [(first + i, moved(x + 2, y - 3, math.sin(math.pi * i / 16)), None) for i in range(1, 16)]
        layers.append(Layer("FrameTwinkle", glint))
    return Animation(name, FPS, length + 1, layers, {"MachineForeground_start": 0, "MachineForeground_end": length})


def plaque(art, words, look, size=40):
    """A title on an arched sign, around 0, 0."""
    half = 185
    shape = (
        lambda x, y, tip: f"M{-x} {-y}Q0 {-y - 20} {x} {-y}L{x + tip} 3 {x} {y + 6}Q0 {y - 14} {-x} {y + 6}L{-x - tip} 3Z"
    )
    art.path(shape(half, 23, 19), INK, opacity=".6", filter=art.blur(4), transform="translate(0 4)")
    art.path(shape(half, 23, 19), art.lin(look.metal), stroke=INK, stroke_width="1.5", stroke_linejoin="round")
    art.path(shape(half - 3, 18.5, 16), art.lin(look.plaque), stroke=INK, stroke_width="1.4", stroke_linejoin="round")
    art.path(f"M{5 - half} -16Q0 -35.5 {half - 5} -16", stroke="#fff", stroke_width="1.4", opacity=".5")
    for side in -1, 1:
        art.petals(side * (half + 16), 3, 28, side * 90, gem=look.stone)
    art.logo(0, -7, words, size, body=look.title, bend=0.00027, fit=2 * half - 34)


def title(stage, sign):
    """sign(art) sits on the frame's upper edge, so that a wide screen still shows it whole."""
    middle = stage.top - stage.border - 10 - stage.title_anchor

    def draw(art):
        with art.at(stage.x, middle):
            sign(art)

    return picture("MachineTitleMaster", (-330, middle - 90, 330, middle + 60), draw)
