"""What the theme class plays: the film over the mystery symbols, the curtain, and the title card of its dialogs."""

from builder.atlas import Movie
from kit.palette import GOLD, INK
from machines.dizizizorod.art import LOOK, STAGE, leader
from machines.dizizizorod.props import camera, star, tub
from machines.parts import moves, runs
from machines.parts.dialogs import laid_out
from machines.parts.features import rounded
from machines.parts.stage import around

# The program puts the middle of these two movies so far off the cell's centre, and off the machine's.
FILM_CENTRE, CURTAIN_CENTRE = (-2, -3), (-14, 21)
COUNT, SWEEP = "321", 6  # frames for each figure
FILM_FRAMES = len(COUNT) * SWEEP + 2
SHUT, CURTAIN_FRAMES = 13, 20

MOVIES = [Movie("FilmStart", 18, FILM_FRAMES), Movie("Curtain", 15, CURTAIN_FRAMES)]


def off_centre(centre, half_width, half_height):
    x, y = centre
    return x - half_width, y - half_height, x + half_width, y + half_height


def film(art, frame):
    """It begins and ends as the symbol that it covers."""
    if frame in (0, FILM_FRAMES - 1):
        return leader(art)
    figure, step = divmod(frame - 1, SWEEP)
    leader(art, COUNT[figure], step / SWEEP)


def curtain(art, frame):
    """Its halves gather at the sides, and their hems trail behind."""
    closing = frame <= SHUT
    part = frame / SHUT if closing else (CURTAIN_FRAMES - 1 - frame) / (CURTAIN_FRAMES - 1 - SHUT)
    drawn, trail = moves.smooth(part), moves.hump(part) * (7 if closing else -7)
    left, top, width, height = STAGE.window
    half = width / 2 + 4
    with art.clip(rounded(*STAGE.window, 4)):
        for side in -1, 1:
            slide = f"translate({left + 0.5 * half * (drawn - 1) - 2 * (1 - drawn):.1f} {top})"
            gather = f"skewX({-trail:.1f}) scale({0.5 + 0.5 * drawn:.3f} 1)"
            with art.group(transform=f"scale({side} 1) {slide} translate({-0.02 * half * (1 - drawn):.1f} 0) {gather}"):
                art.rr(half - 10, 0, 22, height, 0, INK, opacity=round(0.6 * part, 2), filter=art.blur(6))
                art.drape(-60, 0, half + 60, height, "#c01828", 4 + side, folds=12)
                art.rr(-60, height - 30, half + 60, 7, 0, art.lin(GOLD))
                art.path(f"M-60 {height - 11}H{half}", stroke="#ffc342", stroke_width="22", stroke_dasharray="2.4 2.4")
                art.rr(half - 4, 0, 4, height, 0, art.lin(GOLD, 1, 0))
        art.glow(STAGE.x, STAGE.y, 260, LOOK.light, round(0.4 * drawn**4, 2), 200)


def title_card(art):
    """A silent film's, in a frame of bulbs."""
    w, h = 240, 152
    art.glow(0, 0, 310, LOOK.light, 0.55, 210)
    art.shadow(-w, -h, 2 * w, 2 * h, 20, 8, 9, 0.7)
    art.rr(-w, -h, 2 * w, 2 * h, 20, art.lin("#f04848 0,#80101c 1"), stroke=INK, stroke_width="7")
    art.rr(-w, -h, 2 * w, 2 * h, 20, stroke=art.lin(GOLD), stroke_width="4")
    screen = 22 - w, 22 - h, 2 * w - 44, 2 * h - 44, 8
    art.rr(*screen, art.rad("#7a4a24 0,#3a1c10 .55,#140806 1", 0.5, 0.5, 0.7), stroke=art.lin(GOLD), stroke_width="3")
    with art.clip(rounded(*screen)):
        art.rays(0, 0, 290, 28, LOOK.light, 0.3)
    art.rr(30 - w, 30 - h, 2 * w - 60, 2 * h - 60, 4, stroke="#ffe8b8", stroke_width="1", opacity=".6")
    rows = [(x, side * (h - 11)) for x in range(-208, 209, 26) for side in (-1, 1)]
    for x, y in rows + [(side * (w - 11), y) for y in range(-117, 118, 26) for side in (-1, 1)]:
        art.glow(x, y, 13, LOOK.light, 0.9)
        art.circle(x, y, 4.4, art.rad("#ffffff 0,#fff2b8 .6,#ffb83a 1", 0.5, 0.35))
    for x, y, r in (-62, 2, 20), (62, 2, 20), (0, -10, 36):
        star(art, x, y - h, r)
    with art.at(-w - 2, h - 44, 1.05, -8):
        camera(art, 0)
    with art.at(w + 6, h - 42, 0.92, 10):
        tub(art)


def pictures():
    cell = off_centre(FILM_CENTRE, STAGE.cell_width / 2 + 4, STAGE.cell_height / 2 + 4)
    for frame in range(FILM_FRAMES):
        yield laid_out(f"FilmStart_{frame}", cell, lambda art: film(art, frame), density=1)
    window = off_centre(CURTAIN_CENTRE, 370, 210)
    for frame in range(CURTAIN_FRAMES):
        density = 1 if frame == SHUT else 0.35
        yield laid_out(f"Curtain_{frame}", window, lambda art: curtain(art, frame), density=density)
    # Small enough to leave the curtain in view.
    yield laid_out("PopUpBgnd", around(310, 210), title_card, width=524)
    yield from runs.buttons("BtnStart")
