"""Drawings that stay vectors: the program makes them into textures itself, as sharp as its screen is."""

from dataclasses import dataclass

from builder.sheet import UNIT


@dataclass
class Drawing:
    """What `DrawnAsset` finds by its name. It is as large as its sheet, whatever is drawn on that."""

    name: str
    art: object  # a drawing of the kit, or {label: drawing} for the frames of a movie, all of one size
    origin: tuple = (0, 0)  # the point of the sheet that the program places
    scale: float = 1 / UNIT  # layout units for one of the sheet's pixels

    def file(self):
        frames = self.art if isinstance(self.art, dict) else {"drawing": self.art}
        sheet = next(iter(frames.values()))
        left, top = (-place * self.scale for place in self.origin)
        width, height = sheet.w * self.scale, sheet.h * self.scale
        place = f"translate({left:g} {top:g}) scale({self.scale:g})"
        groups = "".join(self.frame(label, art, place) for label, art in frames.items())
        box = f'width="{width:g}" height="{height:g}" viewBox="{left:g} {top:g} {width:g} {height:g}"'
        return f'<svg xmlns="http://www.w3.org/2000/svg" {box}>\n{groups}</svg>\n'.encode()

    def frame(self, label, art, place):
        whole = art.svg()
        if "<text" in whole:
            raise ValueError(f"{self.name}: the program leaves texts out of drawings")
        inner = whole[whole.index("<defs>") : whole.rindex("</svg>")]
        for mention in ' id="', "url(#", 'href="#':  # every frame has definitions of its own
            inner = inner.replace(mention, f"{mention}{label}_")
        return f'<g id="{label}"><g transform="{place}">{inner}</g></g>\n'


def centred(name, art, **options):
    """A drawing that is placed, and turns, by its middle."""
    return Drawing(name, art, (art.w / 2, art.h / 2), **options)
