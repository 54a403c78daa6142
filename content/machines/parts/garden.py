"""What grows on lawns and meadows, and smooth ways through them."""

from kit.palette import INK, mix
from machines.parts.paint import inked, line


def flowing(points, steps=8):
    """A smooth way through all points, each a tuple of as many numbers as one likes."""
    way = []
    for before, start, end, after in zip((points[0], *points), points, points[1:], (*points[2:], points[-1])):
        for step in range(steps):
            t = step / steps
            way.append([bent(a, b, c, d, t) for a, b, c, d in zip(before, start, end, after)])
    return [*way, list(points[-1])]


def bent(before, start, end, after, t):
    return 0.5 * (2 * start + (end - before) * t + (2 * before - 5 * start + 4 * end - after) * t**2 + (3 * start - before - 3 * end + after) * t**3)


def down(art, spec, top, bottom):
    """A gradient between two heights of the picture."""
    return art.lin(spec, 0, bottom, 0, top, ' gradientUnits="userSpaceOnUse"')


def tuft(art, x, y, size, light="#c8f06a", dark="#2f8a3a"):
    """Five blades of grass."""
    with art.at(x, y, size):
        for reach, high, colour in (-11, 9, dark), (11, 10, dark), (-6, 15, light), (6, 14, light), (0, 19, mix(light, dark, 0.25)):
            art.path(f"M-2.4 1Q{reach * 0.2:.1f} {-high * 0.6:.1f} {reach} {-high}Q{reach * 0.7:.1f} {-high * 0.4:.1f} 2.4 1Z", colour)


def poppy(art):
    art.ellipse(0, -29, 7.5, 6, "#d82a34", **inked(0.9))
    for side in -1, 1:
        art.ellipse(side * 5.4, -24.6, 6.4, 6.6, art.lin("#ff8a5e 0,#ee3a30 .6,#b81a34 1"), **inked(0.9))
    art.path("M-7.6 -25Q0 -29 7.6 -25C8 -16 -8 -16 -7.6 -25Z", art.lin("#ff7a56 0,#e0302e 1"), **inked(0.9))
    art.ellipse(0, -26.6, 2.6, 1.7, INK)


def bellflower(art):
    for x, y in (-4, -16), (4, -20), (-2, -26):
        art.path(f"M{x - 4} {y + 4}Q{x - 4} {y - 4} {x} {y - 4}T{x + 4} {y + 4}L{x} {y + 2}Z", art.lin("#d8c0ff 0,#7a5ae0 1"), **inked(0.8))


def petals(art, count, wide, colour, edge, middle):
    for petal in range(count):
        with art.at(0, -22, 1, petal * 360 / count):
            art.ellipse(0, -5.4, wide, 4.6, colour, stroke=edge, stroke_width=".7")
    art.circle(0, -22, 3, middle, stroke="#a85a1a", stroke_width=".7")


FLOWERS = {
    "poppy": poppy,
    "bellflower": bellflower,
    "daisy": lambda art: petals(art, 8, 2.6, "#ffffff", "#a8849a", "#ffb82a"),
    "buttercup": lambda art: petals(art, 5, 3.6, "#ffe23a", "#a8681c", "#f09a1a"),
}


def flower(art, x, y, size, kind):
    """On its stalk, which stands at x, y."""
    with art.at(x, y, size):
        line(art, "M0 0Q-2 -9 0 -18", "#1f6a2e", 2)
        art.path("M0 -3Q9 -12 12 -5Q8 0 0 -3Z", "#6cc848")
        FLOWERS[kind](art)
