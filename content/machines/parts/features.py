"""What the reel features show: locked wilds, the mystery symbol, stacks that grow tall, and the marks of a respin.

A machine's module takes the pictures and the movies or animations of those that it has: see `fixture/features.py`.
"""

import math

from builder.atlas import Animation, Layer, Movie
from kit.palette import GOLD, GOLD_TEXT, INK
from machines.parts import moves
from machines.parts.moves import hump, smooth, within
from machines.parts.stage import around, moved, picture
from machines.parts.symbols import FPS, MOVIE_DENSITY, ROOM, Symbol, sparkles

LOCKED_FRAMES, WIN_FRAMES = 16, 24
LOCKED_FPS = 14
GROWTH_FRAMES, TALL_FRAMES = 12, 16
TALL_FPS = 18
TALL_DENSITY = 0.75
LOCKED_FORMS = {"SymbolLockedWild": False, "SymbolSpecialLockedWild": True}


def frames(name, count, box, draw, density=MOVIE_DENSITY):
    """The pictures of a loop: draw(art, t)."""
    return (picture(f"{name}_{n}", box, lambda art: draw(art, n / count), density=density) for n in range(count))


def rounded(x, y, w, h, r):
    return f'<rect x="{x:g}" y="{y:g}" width="{w:g}" height="{h:g}" rx="{r:g}"/>'


def padlock(art, x, y, stone):
    with art.at(x, y):
        for colour, width in (INK, 7), (art.lin(GOLD), 4):
            art.path("M-7 -2V-9A7 7 0 0 1 7 -9V-2", stroke=colour, stroke_width=width)
        art.rr(-12, -4, 24, 20, 5, art.lin(GOLD), stroke=INK, stroke_width="1.5")
        art.gem(0, 6, 5.5, stone, 6)


def locked_wilds(stage, look, wild, special):
    """`wild` and `special` are symbols. Their plate is opaque, since the reels run on beneath it."""
    w, h = stage.cell_width, stage.cell_height
    box = around(w / 2 * ROOM, h / 2 * ROOM)
    metal = look.metal.partition(",")[2]  # without its white, which would be a bar between the locks

    def held(art, t, symbol, pose, plate):
        art.shadow(-w / 2, -h / 2, w, h, 12, 2, 2.5, 0.7)
        art.rim(-w / 2, -h / 2, w, h, 12, 5, metal)
        inside = -w / 2 + 6, -h / 2 + 6, w - 12, h - 12, 7
        art.rr(*inside, art.rad(plate, 0.5, 0.45, 0.75))
        with art.clip(rounded(*inside)):
            art.rays(0, 0, w * 0.8, 12, "#fffbe0", 0.3, 30 * t)
        with art.group(transform=f"scale(.88) {pose.transform()}"):
            symbol.draw(art, t)
        for side in -1, 1:
            padlock(art, side * (w / 2 - 13), -h / 2 + 18, look.stone)

    for name, is_special in LOCKED_FORMS.items():
        symbol = special if is_special else wild
        plate = symbol.lit if is_special else look.enamel
        yield from frames(name, LOCKED_FRAMES, box, lambda art, t: held(art, t, symbol, moves.Pose(), plate))
        yield from frames(name + "Win", WIN_FRAMES, box, lambda art, t: held(art, t, symbol, symbol.move(t), symbol.lit))


LOCKED_MOVIES = [Movie(name, LOCKED_FPS, LOCKED_FRAMES) for name in LOCKED_FORMS]
LOCKED_MOVIES += [Movie(name + "Win", FPS, WIN_FRAMES) for name in LOCKED_FORMS]


def mystery(stage, look):
    """Two doors that swing open, and are gone in the last frame. Its picture must be called "Mystery"."""
    w, h = stage.cell_width, stage.cell_height

    def door(art):
        """The right one, from its hinge."""
        art.rr(-w / 2, -h / 2, w / 2, h, 6, art.lin(look.metal), stroke=INK, stroke_width="1.4")
        leaf = -w / 2 + 3.5, -h / 2 + 4.5, w / 2 - 8, h - 9, 3
        art.rr(*leaf, art.lin(look.plaque), stroke=INK, stroke_width="1.2")
        art.rr(*leaf, art.quilt(18, 0.2))

    def draw(art, t):
        opened = smooth(within(t, 0.15, 0.8))
        if 0 < opened < 1:
            art.glow(0, 0, w * 0.6, "#fff3b8", round(0.95 * hump(opened), 2))
        for side in (-1, 1) * (opened < 1):
            with art.group(transform=f"translate({side * w / 2} 0) scale({side * (1 - opened):.3f} 1)"):
                door(art)
        if (burst := within(t, 0.1, 0.45)) < 1:
            with art.at(0, 0, 1 + 0.6 * hump(t, 0, 0.9), opacity=round(1 - burst, 2)):
                art.round(0, 0, 33, "ruby", metal=look.metal)
                art.text(0, -1, "?", 50, "title", GOLD_TEXT)
        sparkles(art, within(t, 0.2, 0.9), ((-30, -34, 15), (34, 26, 13), (28, -38, 11), (-34, 32, 12)))

    return Symbol(draw, moves.still, lit=None, frames=16)


def tall_name(symbol_id, length):
    return f"Symbol{symbol_id}_{length}tall"


def tall_symbols(stage, look, symbols):
    """For {server id: symbol}, a panel over each stack that the reels allow. It grows from its top cell."""
    w, pitch = stage.cell_width - 2, stage.cell_height + stage.row_gap

    def panel(art, symbol, length, grown, t):
        h = stage.cell_height - 2 + pitch * (length - 1) * grown
        shape = -w / 2, -h / 2, w, h, 14
        with art.at(0, pitch * (length - 1) * grown / 2):
            art.rr(*shape, art.rad(symbol.lit, 0.5, 0.5, 0.8), stroke=INK, stroke_width="7")
            with art.clip(rounded(*shape)):
                art.rays(0, 0, pitch * length * 0.6, 20, "#fffbe0", 0.5, 18 * t)
                for side in -1, 1:
                    for step, size in enumerate((0.62, 0.4)[: length - 1]):
                        with art.at(0, side * (82 + 58 * step) * grown, size * (0.9 if length == 2 else 1)):
                            symbol.draw(art, 0)
            art.rr(*shape, stroke=art.lin(look.metal), stroke_width="4.5")
            for side in -1, 1:
                art.gem(0, side * (h / 2 - 1), 7, look.stone, 6)
            with art.group(transform=f"scale({1 + 0.14 * grown:.3f}) {moves.swell(t).transform()}"):
                symbol.draw(art, t)
            sparkles(art, t, [(side * 38, side * y * h / 2, 11) for y in (-0.8, 0.35, 0.75) for side in (-1, 1)])

    for symbol_id, symbol in symbols.items():
        for length in range(2, stage.rows + 1):
            left, top, right, bottom = around(stage.cell_width / 2 * ROOM, stage.cell_height / 2 * ROOM)
            box, name = (left, top, right, bottom + pitch * (length - 1)), tall_name(symbol_id, length)
            growing = lambda art, t: panel(art, symbol, length, math.sin(math.pi / 2 * within(t, -0.1, 0.9)), 0)
            yield from frames(name, GROWTH_FRAMES, box, growing, TALL_DENSITY)
            yield from frames(name + "_loop", TALL_FRAMES, box, lambda art, t: panel(art, symbol, length, 1, t), TALL_DENSITY)


def tall_movies(stage, symbols):
    names = [tall_name(symbol_id, length) for symbol_id in symbols for length in range(2, stage.rows + 1)]
    return [Movie(name, FPS, GROWTH_FRAMES) for name in names] + [Movie(f"{name}_loop", TALL_FPS, TALL_FRAMES) for name in names]


def respin_marks(stage, look):
    """A reel that is held gets a gold frame with a lock; one that spins again, a light along its edges."""
    w, h = stage.cell_width + 2, stage.height
    box, shape = around(w / 2 + 18, h / 2 + 24), (-w / 2, -h / 2, w, h, 8)

    def held(art):
        art.rr(*shape, stroke=INK, stroke_width="8")
        art.rr(*shape, stroke=art.lin(look.metal), stroke_width="5")
        with art.at(0, h / 2 - 3, 1.25):
            padlock(art, 0, 0, look.stone)

    def flash(art):
        art.rr(*shape, art.lin(f"{look.light}/.75 0,{look.light}/0 .3,{look.light}/0 .7,{look.light}/.75 1", 1, 0))
        art.rr(*shape, stroke=look.light, stroke_width="9", filter=art.blur(4))
        art.rr(*shape, stroke="#fffbe0", stroke_width="2.5")

    yield picture("ReelHeld", box, held)
    for place in "Side", "Center":
        yield picture(f"MachineForegroundReelFlash{place}A", box, flash, density=0.6)


def respin_animation():
    """The frame snaps shut and holds; sent on, it fades."""
    stem, shut, gone = "MachineForegroundReelAntRespin", 7, 15
    closing = [(n, moved(0, 0, 1 + 0.14 * (1 - n / shut) ** 2), n / shut) for n in range(shut + 1)]
    fading = [(n, moved(0, 0), (gone - n) / (gone - shut)) for n in range(shut + 1, gone + 1)]
    labels = {f"{stem}_end": shut, "MachineForegroundReelAntLocked_fadeOut": shut + 1, f"{stem}_fadeOut_end": gone}
    return Animation(f"{stem}CommonA", 30, gone + 1, [Layer("ReelHeld", closing + fading)], labels)
