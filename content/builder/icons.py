"""Colour icons cost more than all else in a picture, for their filters. Each is drawn once a size, and placed as a bitmap."""

import math
import re

ICON = re.compile(r'<g transform="(.*) translate\(-16 -16\)" filter="url\(#(\w+)\)" opacity="(.*?)">(.*)</g>')
GROUP = re.compile(r"<(/?)g\b([^>]*)(?<!/)>")
FACTORS = re.compile(r"(scale|matrix)\(([^)]*)\)")
SMALLEST = 0.1  # pixels for one of an icon's units
BOX = 'x="-6" y="-6" width="44" height="48"'  # of the finish that the kit gives them, around 32 x 32


def placed(svg, scale, bitmap):
    """The picture with `bitmap(svg, width, height)` in place of each icon. `scale`: pixels for one of its units."""
    scales, lines = [scale], []
    for line in svg.split("\n"):
        if icon := ICON.fullmatch(line):
            transform, finish, opacity, body = icon.groups()
            wanted = max(scales[-1] * factor(transform), SMALLEST)
            size = 2 ** (math.ceil(2 * math.log2(1.2 * wanted)) / 2)  # a few sizes serve all frames of a movement
            finish = re.search(rf'<filter id="{finish}"(.*?)</filter>', svg, re.S)[1]
            whole = (
                '<svg xmlns="http://www.w3.org/2000/svg" viewBox="-6 -6 44 48">'
                f'<filter id="finish"{finish}</filter><g filter="url(#finish)">{re.sub(r"i[0-9]+_", "i_", body)}</g></svg>'
            )
            picture = bitmap(whole, math.ceil(44 * size), math.ceil(48 * size))
            image = f'<image {BOX} preserveAspectRatio="none" href="{picture}"/>'
            line = f'<g transform="{transform} translate(-16 -16)" opacity="{opacity}">{image}</g>'
        else:
            for closes, attributes in GROUP.findall(line):
                scales.pop() if closes else scales.append(scales[-1] * factor(attributes))
        lines.append(line)
    return "\n".join(lines)


def factor(transform):
    """How much larger it makes things."""
    found = 1
    for kind, numbers in FACTORS.findall(transform):
        n = [float(number) for number in re.split("[ ,]+", numbers.strip())]
        found *= math.sqrt(abs(n[0] * n[-1] if kind == "scale" else n[0] * n[3] - n[1] * n[2]))
    return found
