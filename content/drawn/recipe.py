"""The drawn assets. Each module yields its own from `drawings()`."""

from builder import sources

USES = ("kit",)


def files(workshop):
    drawings = [(d, module.__name__) for module in sources.modules("drawn", having="drawings") for d in module.drawings()]
    sources.once_each("drawing", ((drawing.name, place) for drawing, place in drawings))
    return {f"drawn/{drawing.name}.svg": drawing.file for drawing, _ in drawings}
