"""People drawn as finely as the queens, on the skeleton of figure.py: its acts are theirs, too.

Limbs have no seam at their joints: the dark outline of each lies below all of its parts.
"""

from dataclasses import dataclass
from functools import partial
from typing import Callable

from kit.palette import INK, mix
from machines.parts.figure import ARM, HIPS, NECK
from machines.parts.paint import inked, line
from machines.parts.puppet import HIDDEN, SIDES, Part, Puppet, mirrored
from machines.parts.stage import around

HEAD = 0.5  # of the size in which the kit draws one
FACE = -36  # its middle, above the neck, for a head of that size
LIMB = -40, -36, 40, 96
OUTLINE = 4.4


def nothing(art):
    pass


UPPER = f"M-11 2C-13 -14 13 -14 11 2L8.5 {ARM}C8 {ARM + 9} -8 {ARM + 9} -8.5 {ARM}Z"
LOWER = f"M-8.5 0C-8 -9 8 -9 8.5 0L6 {ARM - 7}H-6Z"
STRONG = dict(
    upper="M-13 4C-16 -16 15 -18 16 1C17 12 14 18 13 28C12 38 10 46 9.5 50C9 59 -9 59 -9.5 50C-11 42 -15 32 -15 20C-15 12 -13.5 9 -13 4Z",
    lower="M-9.5 0C-9 -10 9 -10 10 0C14 10 13 20 9 31L6.5 43H-6.5L-8.5 30C-12 19 -11 8 -9.5 0Z",
)


@dataclass(frozen=True)
class Person:
    """Limbs are those on the right, and hang down from their joints. Heads have the measures of the kit's."""

    skin: str
    head: Callable
    eyes: Callable  # which blink
    body: Callable
    hips: Callable
    hat: Callable = nothing
    sad_head: Callable = nothing  # instead of the other, in acts that are played sadly()
    back_hair: Callable = nothing
    locks: Callable = nothing  # before the shoulders
    sleeve: str = None  # its colour; bare without one
    is_rolled_up: bool = False
    cuff: Callable = nothing  # on the lower arm
    shoulder: Callable = nothing  # at the top of the arm
    leg: Callable = nothing
    behind: Callable = nothing  # all of him or her, from the neck
    prop: Callable = nothing
    prop_side: str = "right"
    shoulders: int = 29
    build: float = 1  # how thick the arms are
    upper: str = UPPER  # the shapes of their halves; **STRONG has muscles
    lower: str = LOWER
    hand: Callable = None  # the empty one; open without it
    glove: str = None  # its colour
    head_size: float = HEAD


def womans(face, hair, iris):
    """Her head, as the kit draws its queens."""

    def eyes(art):
        for side in -1, 1:
            art.eye(side, iris, None, face)

    return dict(
        skin=face.skin,
        head=lambda art: (art.head(None, hair, face), art.front_hair(hair, face.style)),
        eyes=eyes,
        back_hair=lambda art: art.back_hair(hair, face.style),
        locks=(lambda art: art.locks(hair, face.style)) if face.style in ("curls", "braids") else nothing,
    )


FINGERS = "M-4.5 56L-7 69", "M-1.4 57L-2.4 73", "M2 57L2.6 72", "M5 55L7.6 67"
THUMB = "M5 50Q11 53 13 60"
PALM = "M-6 44C-9 50 -8 59 -5 61H5C9 58 8 50 6 44Z"
FIST = "M-7 45C-12 50 -11 62 -6 64H6C11 61 11 50 7 45Z"


def outline(art, shape):
    art.path(shape, INK, stroke=INK, stroke_width=OUTLINE, stroke_linejoin="round")


def cloth(art, colour):
    dark = mix(colour, "#2a0a34", 0.24)
    return art.lin(f"{dark} 0,{colour} .4,{mix(colour, '#ffffff', 0.22)} .7,{mix(colour, dark, 0.5)} 1", 1, 0)


def open_hand(art, skin):
    for colour, more in (INK, OUTLINE - 1), (skin, 0):
        art.path(PALM, colour, stroke=colour, stroke_width=more)
        for finger in FINGERS:
            line(art, finger, colour, 4.6 + more)
        line(art, THUMB, colour, 5 + more)
    line(art, "M3 50Q6 53 5 57", mix(skin, "#a83c3c", 0.5), 1.2)
    line(art, "M-4 61L-4.6 65M0 62L0 66", mix(skin, "#a83c3c", 0.3), 1)


def fist(art, skin):
    """Around what it holds."""
    art.path(FIST, art.lin(f"{mix(skin, '#ffffff', 0.3)} 0,{skin} .5,{mix(skin, '#b8483c', 0.3)} 1"), **inked(2))
    for y in 50, 54.5, 59:
        line(art, f"M-9 {y}Q-3 {y + 1.6} 4 {y}", mix(skin, "#7a2030", 0.55), 1.3)


def person(name, look, under_arms=(), over_all=(), at=(0, 0)):
    """His or her feet stand at 0, 0. Further parts may hang on those that are here."""
    sleeve = look.sleeve or look.skin
    lower_sleeve = look.skin if look.is_rolled_up else sleeve
    face = round(FACE * look.head_size / HEAD)

    def limb(draw):
        def drawn(art):
            with art.group(transform=f"scale({look.build} 1)"):
                draw(art)

        return drawn

    def upper_arm(art):
        art.path(look.upper, cloth(art, sleeve))
        look.shoulder(art)

    def lower_arm(art, hand):
        hand(art, look.glove or look.skin)
        art.path(look.lower, cloth(art, lower_sleeve))
        line(art, "M-6 1Q-1 4 4 2", mix(lower_sleeve, "#2a0a34", 0.35), 1.3)
        look.cuff(art)

    def of_head(draw):
        def drawn(art):
            with art.at(0, face, look.head_size):
                draw(art)

        return drawn

    def eyes(art):
        with art.at(0, 1, look.head_size):
            look.eyes(art)

    parts = [
        Part("ground", around(84, 20), lambda art: art.glow(0, 0, 84, INK, 0.75, 17), at=at),
        Part("behind", (-130, -110, 130, 210), look.behind, "body", (0, -NECK), (0, -30), lag=3),
        Part("back hair", (-80, -100, 80, 80), of_head(look.back_hair), "head"),
    ]
    for side, sign in SIDES.items():
        parts.append(Part(f"{side} leg", (-70, -20, 70, 100), mirrored(look.leg, sign), "hips", (sign * 15, 0)))
    parts += [
        Part("hips", (-110, -50, 110, 116), look.hips, "ground", (0, -HIPS), (0, HIPS)),
        Part("body", (-80, -130, 80, 30), look.body, "hips"),
        Part("head", (-80, -100, 80, 60), of_head(look.head), "body", (0, -NECK), lag=2),
        Part("sad head", (-80, -100, 80, 60), of_head(look.sad_head), "head", rest=HIDDEN),
        Part("eyes", around(46, 30), eyes, "head", (0, face - 1)),
        Part("locks", (-80, -70, 80, 90), of_head(look.locks), "head"),
        Part("hat", (-90, -160, 90, 20), of_head(look.hat), "head", pivot=(0, -30), lag=2),
        *under_arms,
    ]
    for side, sign in SIDES.items():
        arm, hand, holds = f"{side} arm", f"{side} hand", side == look.prop_side and look.prop is not nothing
        parts += [
            Part(f"{arm} outline", LIMB, mirrored(limb(partial(outline, shape=look.upper)), sign), arm),
            Part(f"{hand} outline", LIMB, mirrored(limb(partial(outline, shape=look.lower)), sign), hand),
            Part(arm, LIMB, mirrored(limb(upper_arm), sign), "body", (sign * look.shoulders, -84)),
        ]
        if holds:
            parts.append(Part("prop", (-60, -60, 60, 132), look.prop, hand, (0, ARM)))
        drawn = limb(partial(lower_arm, hand=fist if holds else look.hand or open_hand))
        parts.append(Part(hand, LIMB, mirrored(drawn, sign), arm, (0, ARM)))
    bare = {"behind": look.behind, "sad head": look.sad_head, "back hair": look.back_hair, "locks": look.locks, "hat": look.hat}
    return Puppet(name, [*(part for part in parts if bare.get(part.name) is not nothing), *over_all])
