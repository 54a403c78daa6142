"""A symbol's pictures and movies, all from one drawing."""

import math
from dataclasses import dataclass
from typing import Callable

from builder.atlas import Movie
from machines.parts import moves
from machines.parts.stage import around, picture

FPS = 24
POP_FRAMES = 12
ROOM = 1.45  # of its cell: crowns, tails and whoever jumps reach beyond it
MOVIE_DENSITY = 0.85  # what moves need not be sharp, and there is much of it

# What becomes of a pixel, as the rows of a colour matrix.
FILTERS = {
    "Gray": ".2 .5 .1 0 .06  .2 .48 .1 0 .04  .2 .5 .12 0 .08  0 0 0 1 0",
    "White": "0 0 0 0 1  0 0 0 0 1  0 0 0 0 1  0 0 0 2 -1",
    "Shadow": "0 0 0 0 .1  0 0 0 0 .02  0 0 0 0 .1  0 0 0 .7 0",
}


@dataclass(frozen=True)
class Symbol:
    draw: Callable  # draw(art, t) around 0, 0; at rest t is 0, in a win it runs to 1
    move: Callable = moves.swell
    lit: str = "#fff3b8 0,#ffb52e .45,#d6336c 1"  # its cell in a win; None: it stays as it is
    frames: int = 24
    announces: bool = False  # it starts a feature, and pops when it lands


def sparkles(art, t, places):
    """Glints at (x, y, size) that come one after the other."""
    for number, (x, y, size) in enumerate(places):
        start = 0.55 * number / len(places)
        if (shine := moves.hump(t, start, start + 0.45)) > 0.05:
            art.twinkle(x, y, size * shine, turn=90 * t)


def filtered(art, kind):
    blur = '<feGaussianBlur stdDeviation="3"/>' * (kind == "Shadow")
    matrix = f'<feColorMatrix values="{FILTERS[kind]}"/>'
    name = art.define(
        f'<filter id="@" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">{matrix}{blur}</filter>'
    )
    return art.group(filter=f"url(#{name})")


def lit_cell(art, stage, fill, t, height=None):
    """Lit from inside, with rays that turn by one step in each loop."""
    w, h, rays = stage.cell_width - 6, (height or stage.cell_height) - 6, 12
    glow = round(0.75 + 0.25 * math.sin(math.pi * t), 2)
    art.rr(-w / 2 - 3, -h / 2 - 3, w + 6, h + 6, 14, "#ffc94a", opacity=glow, filter=art.blur(4))
    art.rr(-w / 2, -h / 2, w, h, 12, art.rad(fill, 0.5, 0.45, 0.75), stroke="#b3600f", stroke_width="5")
    with art.clip(f'<rect x="{-w / 2}" y="{-h / 2}" width="{w}" height="{h}" rx="12"/>'):
        art.rays(0, 0, max(w, h) * 0.8, rays, "#fffbe0", 0.45 + 0.15 * math.sin(math.pi * t), 360 / rays * t)
    art.rr(-w / 2, -h / 2, w, h, 12, stroke=art.lin("#fffdf0 0,#ffe07a .5,#ffb52e 1"), stroke_width="3")


def pictures(stage, symbols):
    box = around(stage.cell_width / 2 * ROOM, stage.cell_height / 2 * ROOM)
    for name, symbol in symbols.items():

        def still(art, kind):
            with filtered(art, kind):
                symbol.draw(art, 0)

        def winning(art, t):
            if symbol.lit:
                lit_cell(art, stage, symbol.lit, t)
            with art.group(transform=symbol.move(t).transform()):
                symbol.draw(art, t)

        def landing(art, t):
            art.glow(0, 0, 0.6 * stage.cell_width, "#ffd76a", round(0.9 * moves.hump(t), 2))
            with art.group(transform=moves.pop(t).transform()):
                symbol.draw(art, 0)

        yield picture(f"Static{name}", box, lambda art: symbol.draw(art, 0))
        for kind in FILTERS:
            yield picture(kind + name, box, lambda art: still(art, kind), density=0.4 if kind == "Shadow" else 1)
        for frame in range(symbol.frames):
            yield picture(
                f"Symbol{name}_{frame}", box, lambda art: winning(art, frame / symbol.frames), density=MOVIE_DENSITY
            )
        for frame in range(POP_FRAMES * symbol.announces):
            t = frame / (POP_FRAMES - 1)
            yield picture(f"Anticipation{name}_{frame}", box, lambda art: landing(art, t), density=MOVIE_DENSITY)


def stack_name(stage, symbol_id):
    return "stack" + f"_{symbol_id}" * stage.rows


def stack_pictures(stage, symbol_id, symbol):
    """The movie of a reel that is full of one symbol: one tall light, and a wave that runs down it. It is placed by its top cell."""
    step = stage.cell_height + stage.row_gap
    left, top, right, bottom = around(stage.cell_width / 2 * ROOM, stage.cell_height / 2 * ROOM)
    box = left, top, right, bottom + step * (stage.rows - 1)

    def winning(art, t):
        with art.at(0, step * (stage.rows - 1) / 2, 1):
            lit_cell(art, stage, symbol.lit, t, stage.height)
        for row in range(stage.rows):
            late = (t - row / (2 * stage.rows)) % 1
            with art.at(0, step * row, 1), art.group(transform=symbol.move(late).transform()):
                symbol.draw(art, late)

    for frame in range(symbol.frames):
        name = f"{stack_name(stage, symbol_id)}_{frame}"
        yield picture(name, box, lambda art: winning(art, frame / symbol.frames), density=MOVIE_DENSITY)


def stack_movie(stage, symbol_id, symbol):
    return Movie(stack_name(stage, symbol_id), FPS, symbol.frames)


def movies(symbols):
    wins = [Movie(f"Symbol{name}", FPS, symbol.frames) for name, symbol in symbols.items()]
    return wins + [
        Movie(f"Anticipation{name}", FPS, POP_FRAMES) for name, symbol in symbols.items() if symbol.announces
    ]
