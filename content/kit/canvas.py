"""The sheet that everything is drawn on: shapes, gradients and light."""

from contextlib import contextmanager
import math

from kit.palette import INK


def attributes(attr):
    return "".join(f' {name.replace("_", "-")}="{value}"' for name, value in attr.items())


class Canvas:
    """One picture as SVG: definitions first, then shapes from back to front."""

    def __init__(self, w, h):
        self.w, self.h, self.defs, self.body, self.icons = w, h, {}, [], 0

    def svg(self):
        """The finished picture as SVG text."""
        defs = "".join(markup.replace('id="@"', f'id="{name}"') for markup, name in self.defs.items())
        return (
            f'<svg xmlns="http://www.w3.org/2000/svg" width="{self.w:g}" height="{self.h:g}" '
            f'viewBox="0 0 {self.w:g} {self.h:g}"><defs>{defs}</defs>\n' + "\n".join(self.body) + "\n</svg>\n"
        )

    def add(self, *markup):
        self.body += markup

    def define(self, markup):
        """Keeps a definition once; write id="@" in it. Returns its id."""
        return self.defs.setdefault(markup, f"d{len(self.defs)}")

    def stops(self, spec):
        """'#fff/.5 0,#000 1' : colour, optional /opacity, optional offset."""
        parts = [p.split() for p in spec.split(",")]
        out = ""
        for i, p in enumerate(parts):
            c, _, o = p[0].partition("/")
            at = p[1] if len(p) > 1 else f"{i/max(1, len(parts)-1):.3g}"
            out += f'<stop offset="{at}" stop-color="{c}"' + (f' stop-opacity="{o}"' if o else "") + "/>"
        return out

    def lin(self, spec, x2=0, y2=1, x1=0, y1=0, units=""):
        return "url(#%s)" % self.define(
            f'<linearGradient id="@" x1="{x1:g}" y1="{y1:g}" x2="{x2:g}" '
            f'y2="{y2:g}"{units}>{self.stops(spec)}</linearGradient>'
        )

    def rad(self, spec, cx=0.5, cy=0.5, r=0.5, fx=None, fy=None):
        f = f' fx="{fx}" fy="{fy}"' if fx is not None else ""
        return "url(#%s)" % self.define(
            f'<radialGradient id="@" cx="{cx}" cy="{cy}" r="{r}"{f}>{self.stops(spec)}</radialGradient>'
        )

    def blur(self, s):
        return "url(#%s)" % self.define(
            f'<filter id="@" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur '
            f'stdDeviation="{s:g}"/></filter>'
        )

    @contextmanager
    def group(self, **attr):
        self.add(f"<g{attributes(attr)}>")
        yield self
        self.add("</g>")

    def at(self, x, y, scale=1, turn=0, **attr):
        return self.group(transform=f"translate({x:g} {y:g}) rotate({turn:g}) scale({scale:g})", **attr)

    def clip(self, shape):
        return self.group(clip_path="url(#%s)" % self.define(f'<clipPath id="@">{shape}</clipPath>'))

    def element(self, tag, **attr):
        has_fill, has_stroke = attr.get("fill") != "none", "stroke" in attr
        if "opacity" in attr and has_fill != has_stroke:  # a whole shape would first be drawn on a sheet of its own
            attr["fill_opacity" if has_fill else "stroke_opacity"] = attr.pop("opacity")
        self.add(f"<{tag}{attributes(attr)}/>")

    def rr(self, x, y, w, h, r, fill="none", **attr):
        """A box with round corners."""
        places = dict(x=f"{x:g}", y=f"{y:g}", width=f"{w:g}", height=f"{h:g}", rx=f"{min(r, w / 2, h / 2):g}")
        self.element("rect", **places, fill=fill, **attr)

    def circle(self, x, y, r, fill="none", **attr):
        self.element("circle", cx=f"{x:g}", cy=f"{y:g}", r=f"{r:g}", fill=fill, **attr)

    def ellipse(self, x, y, rx, ry, fill="none", **attr):
        self.element("ellipse", cx=f"{x:g}", cy=f"{y:g}", rx=f"{rx:g}", ry=f"{ry:g}", fill=fill, **attr)

    def path(self, d, fill="none", **attr):
        self.element("path", d=d, fill=fill, **attr)

    def shadow(self, x, y, w, h, r, drop=5, soft=5, strength=0.5):
        self.rr(x, y + drop, w, h, r, INK, opacity=strength, filter=self.blur(soft))

    def glow(self, x, y, r, colour="#ffd76a", strength=0.8, ry=None):
        """Soft light without a filter: cheap, use it freely."""
        light = f"{colour}/{strength} 0,{colour}/{strength * 0.45:.3g} .4,{colour}/0 1"
        self.ellipse(x, y, r, ry or r, self.rad(light))

    def rays(self, x, y, r, n=18, colour="#ffe79a", strength=0.5, turn=0, width=0.5):
        """A star burst, fading outwards."""
        d = ""
        for i in range(n):
            a, h = 2 * math.pi * i / n + math.radians(turn), math.pi / n * width
            d += f"M0 0L{r*math.cos(a-h):.1f} {r*math.sin(a-h):.1f} {r*math.cos(a+h):.1f} {r*math.sin(a+h):.1f}Z"
        stops = self.stops(f"{colour}/{strength} 0,{colour}/{strength * 0.6:.3g} .5,{colour}/0 1")
        place = f'gradientUnits="userSpaceOnUse" cx="0" cy="0" r="{r:g}"'
        light = self.define(f'<radialGradient id="@" {place}>{stops}</radialGradient>')
        with self.at(x, y):
            self.path(d, f"url(#{light})")

    def twinkle(self, x, y, r, colour="#fffbe6", turn=0):
        self.glow(x, y, r * 0.9, colour, 0.55)
        k = r * 0.1
        with self.at(x, y, 1, turn):
            self.path(f"M0 {-r}Q{k} {-k} {r} 0Q{k} {k} 0 {r}Q{-k} {k} {-r} 0Q{-k} {-k} 0 {-r}Z", colour)
