"""A machine's own dialogs for the start, the retrigger and the end of free spins. `dialogs.xml` lays them out."""

import math

from builder.atlas import Animation, Layer
from kit.languages import translated
from machines.parts.stage import around, moved, picture

SHEET = around(290, 200)  # the background and the overlays have one size, and so lie on each other
PANEL = -215, -118, 430, 270
GLINTS = (-172, -32), (168, 58), (-150, 72), (150, -28), (-62, -160), (66, -150)
WORDS = "FREE SPINS", "ENCORE!", "TOTAL WIN", "NEXT TIME!", "START", "SHARE"
FRENCH_WORDS = "TOURS GRATUITS", "ENCORE !", "GAIN TOTAL", "DOMMAGE !", "LANCER", "PARTAGER"


def laid_out(name, box, draw, **options):
    """One that the program places by its upper left corner."""
    return picture(name, box, draw, trim=False, origin=(0, 0), **options)


def background(art, look, crest):
    x, y, w, h = PANEL
    art.glow(0, 0, 290, look.light, 0.55, 200)
    art.panel(*PANEL, 26, 7, look.plaque, metal=look.metal)
    with art.clip(f'<rect x="{x + 8}" y="{y + 8}" width="{w - 16}" height="{h - 16}" rx="18"/>'):
        art.glow(0, 25, 200, "#ff6a9a", 0.6, 130)
        art.rays(0, 25, 250, 20, look.light, 0.5)
    for side in -1, 1:
        art.petals(side * (w / 2 - 7), y + h - 7, 36, side * 135, gem=look.stone)
        art.petals(side * (w / 2 - 7), y + 7, 30, side * 45, gem=look.stone)
    with art.at(0, y - 20):
        crest(art)


def headline(art, look, words):
    art.logo(0, -62, words, 50, body=look.title, bend=0.0004, fit=380)


def amount(art, look, words, has_won):
    headline(art, look, words)
    art.well(-150, 0, 300, 62)
    for side in (-1, 1) * has_won:
        art.stack(side * 168, 66, 22, 5)
        art.coin(side * 146, 64, 13, side * 15)


def button(name, label, kind="green"):
    return laid_out(name, around(82, 32), lambda art: art.button(-76, -27, 152, 52, label, kind))


def worded(look, award, retrigger, won, lost, start, share):
    yield laid_out("ui.freespinsoverlay1", SHEET, lambda art: headline(art, look, award))
    yield laid_out("ui.retriggeroverlay1", SHEET, lambda art: headline(art, look, retrigger))
    yield laid_out("ui.endFreeSpinWinOverlay1", SHEET, lambda art: amount(art, look, won, True))
    yield laid_out("ui.endFreeSpinNoWinOverlay1", SHEET, lambda art: amount(art, look, lost, False))
    yield button("ui.btnstart", start)
    yield button("ui.btnShare", share, "blue")


def pictures(look, crest):
    """`crest(art)` draws what sits on the upper edge, around 0, 0 and at most 120 high."""
    yield laid_out("ui.bg", SHEET, lambda art: background(art, look, crest))
    yield from translated(lambda words: worded(look, *words), WORDS, fr_FR=FRENCH_WORDS)
    yield button("ui.btnSkip", "OK")
    yield picture("ui.glint", around(16), lambda art: art.twinkle(0, 0, 15))


def animation():
    """Glints that come one after the other."""
    life, step = 20, 8
    length = step * len(GLINTS)
    layers = []
    for number, (x, y) in enumerate(GLINTS):
        shown = {(number * step + age) % length: math.sin(math.pi * age / life) for age in range(1, life)}
        layers.append(Layer("ui.glint", [(frame, moved(x, y, size), None) for frame, size in sorted(shown.items())]))
    return Animation("FreeSpinsBgAtlas", 30, length, layers)
