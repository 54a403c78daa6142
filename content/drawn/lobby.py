"""The banner of a coin sale, and what the button of the inbox shows; the program writes names, times and numbers on them."""

from builder.drawing import Drawing, centred
from kit import Art
from kit.palette import INK, KINDS


def wordless(art):
    art.body = [markup for markup in art.body if "<text" not in markup]
    return art


def banner():
    art = Art(270, 130)
    for x, y, radius in (95, 26, 17), (175, 26, 17), (135, 24, 22):
        art.coin(x, y, radius)
    art.well(45, 86, 180, 38)
    art.ribbon(135, 56, 196, 44, " ")
    return wordless(art)


def counter():
    art = Art(48, 46)
    art.badge(24, 23, " ", 17, "ruby")
    return wordless(art)


def present():
    art = Art(45, 45)
    for kind, parts in {
        "purple": ((7, 19, 31, 21, 3), (4, 12, 37, 10, 3)),
        "gold": ((19, 12, 7, 28, 1),),
    }.items():
        high, top, low, *_ = KINDS[kind]
        for part in parts:
            art.rr(*part, art.lin(f"{high} 0,{top} .4,{low} 1"), stroke=INK, stroke_width="1.6")
    for side in -1, 1:
        art.path(f"M22.5 12Q{22.5 + 5 * side} 1 {22.5 + 13 * side} 4T22.5 12Z", KINDS["gold"][1], stroke=INK, stroke_width="1.6")
    return art


def drawings():
    yield Drawing("CoinSaleBannerA", banner())
    yield centred("RequestCounterBgA", counter())
    yield centred("PresentIconA", present())
