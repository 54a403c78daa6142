"""What a puppy cares for, for a cell of 120. In a win, t runs from 0 to 1."""

import math
from dataclasses import replace

from kit.palette import GOLD, INK, mix
from machines.dog import puppy, scene
from machines.parts import moves
from machines.parts.motifs import enamel
from machines.parts.paint import ball, inked, line, shaded
from machines.parts.puppet import Keys


def low(frame):
    leap = puppy.CHEER.pose("body", frame)
    return replace(leap, y=leap.y * 0.3)


JOY = replace(puppy.CHEER, tracks=puppy.CHEER.tracks | {"body": Keys({frame: low(frame) for frame in range(puppy.CHEER.length)})})


def hero(art, t):
    """The puppy, who jumps for joy, as high as his cell lets him."""
    with art.at(0, 7, 0.78):
        puppy.portrait(art, JOY if t else puppy.IDLE, round(t * (JOY.length - 1)) if t else 24)


def home(art, t):
    """Whoever lives there knocks at the roof."""
    art.glow(0, 0, 60, "#fff6c0", 0.8)
    with art.at(0, 34, 0.62, 3 * math.sin(2 * math.tau * t)):
        scene.kennel(art, 0, 0, 1)


def dig(art, t):
    """A spade in fresh earth, and the bone that comes up."""
    art.glow(0, 0, 60, "#fff6c0", 0.8)
    with art.at(-4, -14 - 16 * moves.hump(t, 0.2, 0.9)):
        scene.bone(art, 0, 0, 76, -38 + 360 * moves.smooth(moves.within(t, 0.2, 0.9)))
    scene.spade(art, 30, 26, 0.74, 24 + 14 * math.sin(2 * math.tau * t) * (1 - t))
    scene.mound(art, 0, 32, 0.92)
    for number, (x, turn) in enumerate(((-30, -1), (-12, 1), (14, -1), (34, 1))):
        if rise := moves.hump(t, 0.1 + 0.08 * number, 0.6 + 0.08 * number):
            art.ellipse(x + turn * 14 * t, 20 - 44 * rise, 4.5, 3.6, "#a8683a", **inked(1.2))


def hydrant(art, t):
    """It gives way, for a moment."""
    for side in -1, 1:
        if spurt := moves.hump(t, 0.1, 0.85):
            for number, colour in enumerate(("#5ac8f8", "#c8f4ff")):
                line(art, f"M{side * 36} -2Q{side * (40 + 16 * spurt):.0f} {-24 * spurt:.0f} {side * (44 + 18 * spurt):.0f} {40 * spurt:.0f}", colour, 9 - 5 * number)
    with art.at(0, 50, 1, 3 * math.sin(4 * math.tau * t) * (1 - t)):
        scene.hydrant(art, 0, 0, 0.98)


def duck(art, t):
    """Of rubber: it squeaks twice."""
    give = 0.2 * moves.hump(t, 0.05, 0.35) + 0.2 * moves.hump(t, 0.4, 0.7)
    with art.group(transform=f"translate(0 48) scale({1 + give * 0.7:.3f} {1 - give:.3f}) translate(0 -48)"):
        yellow = shaded(art, "#ffcf2a")
        art.path("M-50 -2C-62 -14 -56 -26 -46 -18C-30 -4 -14 -2 4 -6C30 -10 54 -2 50 20C46 42 20 48 -2 48C-30 48 -50 34 -50 -2Z", yellow, **inked(2.8))
        art.path("M-20 14C-8 2 18 4 24 14C20 30 -8 34 -20 14Z", shaded(art, "#ffb81a"), **inked(2.2))
        art.circle(20, -24, 27, yellow, **inked(2.8))
        art.path("M38 -24C50 -32 62 -28 62 -22C62 -14 50 -10 38 -14Z", shaded(art, "#ff7a1a"), **inked(2.4))
        line(art, "M42 -20Q52 -19 60 -21", INK, 2)
        art.circle(27, -31, 5.6, INK)
        art.circle(25.4, -33, 2.1, "#fff")
        art.ellipse(10, -40, 9, 4.5, "#fff", opacity=".7", transform="rotate(-28 10 -40)")
        art.ellipse(-20, 34, 16, 4, "#fff", opacity=".3")
    for number, (x, y) in enumerate(((-14, -34), (-26, -46))):
        if shine := moves.hump(t, 0.05 + 0.35 * number, 0.4 + 0.35 * number):
            line(art, f"M{x} {y}l-9 -9M{x - 8} {y + 12}l-13 -3M{x + 14} {y - 8}l-3 -13", "#fffbe0", 3.4 * shine)


def bowl(art, t):
    """Full of biscuits, which hop."""
    for number, (x, y, turn) in enumerate(((-26, -16, -30), (24, -18, 24), (0, -30, 6), (-12, -10, 60), (14, -8, -50))):
        with art.at(x, y - 22 * moves.hump(t, 0.06 * number, 0.5 + 0.08 * number)):
            scene.bone(art, 0, 0, 44, turn + 90 * moves.smooth(t) * (-1) ** number, lambda colour: mix(colour, "#d88a3a", 0.5))
    art.path("M-44 -2H44L56 40Q56 46 48 46H-48Q-56 46 -56 40Z", shaded(art, "#2a9af0"), **inked(2.8))
    art.ellipse(0, -2, 45, 9, stroke=INK, stroke_width="8")
    art.path("M-45 -2A45 9 0 0 0 45 -2", stroke="#8ad0ff", stroke_width="4.5")
    puppy.paw(art, 0, 22, 0.82, "#fff8ec")
    line(art, "M-46 8L-52 32", "#fff", 4, opacity=".5")


def sewn(art, character, colour, t):
    """A letter of felt on leather, with a seam around it."""
    size = 98 if len(character) == 1 else 88
    felt = "#f0c888 0,#c88a48 .5,#8a5020 1"
    layers = (INK, INK, 27, 5), (INK, INK, 27, 0), ("#7a4418", "#7a4418", 21, 3), (felt, "#c08040", 20.5, 0)
    with art.at(0, -2, 1, 3 * math.sin(math.tau * t)):
        art.arc(0, 0, character, size, 0, "label", layers=layers)
        before = len(art.body)
        art.arc(0, 0, character, size, 0, "label", layers=[("none", "#fff4dc", 14.5, 0)])
        art.body[before:] = [part.replace("<text ", '<text stroke-dasharray="6 4.5" ') for part in art.body[before:]]
        layers = ("#a8682c", "#a8682c", 10.5, 0), (mix(colour, INK, 0.5), mix(colour, INK, 0.5), 6, 1), (enamel(colour), "none", 0, 0)
        art.arc(0, 0, character, size, 0, "label", layers=layers)
    with art.at(32 if len(character) == 1 else 46, 34, 1, 12 * math.sin(2 * math.tau * t)):
        art.circle(0, 0, 13, art.lin(GOLD), **inked(2))
        puppy.paw(art, 0, 1, 0.42, "#8a4a12")


def biscuit(art, words, body):
    """Baked as a bone, with the holes of its fork."""
    shape = "M-172 -27H172C168 -52 206 -58 218 -38C244 -40 250 -8 230 0C250 8 244 40 218 38C206 58 168 52 172 27H-172C-168 52 -206 58 -218 38C-244 40 -250 8 -230 0C-250 -8 -244 -40 -218 -38C-206 -58 -168 -52 -172 -27Z"
    art.path(shape, INK, opacity=".5", filter=art.blur(4), transform="translate(0 6)")
    art.path(shape, body, **inked(3), transform="translate(0 4)")
    art.path(shape, art.lin("#ffe8b0 0,#f0b868 .45,#c8803a 1"), **inked(3))
    art.path(shape, stroke="#fff6d8", stroke_width="3", opacity=".7", transform="scale(.965 .86)")
    for side in -1, 1:
        for x, y in (212, -24), (212, 24), (196, 0), (226, -10), (226, 12):
            art.circle(side * x, y, 3, "#a8642a")
    art.logo(0, -1, words, 50, "#ffffff 0,#fffbe0 .4,#ffe27a .6,#ffb62a 1", "#fffbe8", body, bend=0, fit=352)


def plate(art, colour):
    """A round tag, hung on a collar."""
    art.circle(0, 0, 58, art.lin("#9af0ec 0,#12a8b0 .45,#0a5a78 1"), **inked(3))
    for step in range(14):
        turn = math.tau * step / 14
        ball(art, 52 * math.cos(turn), 52 * math.sin(turn), 3.1, "#ffd24a", 1.1)
    art.circle(0, 0, 45, art.lin(GOLD), **inked(2.2))
    art.circle(0, 0, 40, art.rad(f"#ffffe0 0,{colour} .6,{mix(colour, '#0c3010', 0.6)} 1", 0.5, 0.4, 0.65), **inked(1.6))


def hood(art):
    """The ears of her friend, on a velvet band, with a small crown."""
    for side in -1, 1:
        with art.group(transform=f"translate({side * 62} -92) scale({side * 2.5} 2.5)"):
            art.path("M-7 -5C4 -15 22 -8 26 12C29 30 25 46 14 47C3 47 2 30 -3 18Z", shaded(art, puppy.EAR), **inked(1.9))
            line(art, "M12 4Q19 16 16 34", "#c88050", 2.6, opacity=".7")
    line(art, "M-82 -70Q0 -140 82 -70", INK, 24)
    line(art, "M-82 -70Q0 -140 82 -70", "#12a8b0", 16)
    art.crown(0, -130, 92)
