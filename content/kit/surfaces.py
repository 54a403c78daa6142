"""Buttons, panels, wells and all else that holds a text or a number."""

from kit.lettering import measure
from kit.palette import CREAM, GOLD, GOLD_SOFT, INK, KINDS, NIGHT, VELVET, mix


class Surfaces:
    """Surfaces, placed by their upper left corner."""

    def rim(self, x, y, w, h, r, t=4, metal=GOLD):
        """A metal edge of thickness t, dark line outside and inside."""
        self.rr(x, y, w, h, r, self.lin(metal), stroke=INK, stroke_width="1.6")
        self.rr(
            x + 1.4,
            y + 1.4,
            w - 2.8,
            h - 2.8,
            r - 1.4,
            "none",
            stroke=self.lin("#fffbe0/.95 0,#fffbe0/.1 .5,#fff3b0/.35 1"),
            stroke_width="1",
        )
        self.rr(x + t, y + t, w - 2 * t, h - 2 * t, r - t, INK)

    def gloss(self, x, y, w, h, r, strength=0.5):
        """The reflection on the upper half, and the rim light at its edge."""
        self.rr(
            x + 3,
            y + 2,
            w - 6,
            h * 0.46,
            min(r - 2, h * 0.23),
            self.lin(f"#fff/{strength} 0,#fff/{strength*.25:.3g} 1"),
        )
        self.rr(
            x + 0.8,
            y + 0.8,
            w - 1.6,
            h - 1.6,
            r - 0.8,
            "none",
            stroke=self.lin("#fff/.85 0,#fff/.1 .35,#fff/0 1"),
            stroke_width="1.6",
        )

    def inner_shadow(self, x, y, w, h, r, size=7, strength=0.6):
        with self.clip(f'<rect x="{x:g}" y="{y:g}" width="{w:g}" height="{h:g}" rx="{min(r, w/2, h/2):g}"/>'):
            self.rr(
                x - size,
                y - size * 0.4,
                w + 2 * size,
                h + 2 * size,
                r + size,
                "none",
                stroke="#16021a",
                stroke_width=2 * size,
                opacity=strength,
                filter=self.blur(size * 0.6),
            )

    def button(
        self, x, y, w, h, label="", kind="green", state="up", icon=None, size=None, sub=None, r=None, glyph=None
    ):
        """state: up, down, off. The lip is the button's thickness: it goes when the button is pressed."""
        hi, top, low, lip, ink = KINDS["off" if state == "off" else kind]
        r, t = r or min(h * 0.34, 26), max(2.5, min(4, h * 0.06))
        d = 0 if state == "down" else max(3, h * 0.075)  # thickness of the lip
        if state != "down":
            self.shadow(x, y, w, h, r, h * 0.07, h * 0.06, 0.55)
        self.rim(x, y, w, h, r, t, GOLD if state != "off" else "#cdb7c4 0,#8c7089 .5,#5b4160 1")
        x, y, w, h, r = x + t + 0.8, y + t + 0.8, w - 2 * t - 1.6, h - 2 * t - 1.6, r - t - 0.8
        if state == "down":
            top, low, hi = mix(top, lip, 0.42), mix(low, lip, 0.25), low
            self.rr(x, y, w, h, r, self.lin(f"{mix(low, lip, .6)} 0,{top} .3,{low} 1"))
            self.inner_shadow(x, y, w, h, r, h * 0.1, 0.6)
        else:
            self.rr(x, y, w, h, r, lip)
            self.rr(
                x, y, w, h - d, r, self.lin(f"{hi} 0,{top} .16,{mix(top, low, .45)} .52,{low} .54,{low} .8,{top} 1")
            )
            self.gloss(x, y, w, h - d, r, 0.42 if state == "up" else 0.15)
        cy, cx = y + (h - d) / 2 + (1.5 if state == "down" else 0), x + w / 2
        face = CREAM if state == "up" else "#d9c6cf" if state == "off" else "#efe0c8"
        size = size or h * 0.44
        isz = h * 0.66
        if glyph:
            self.glyph(glyph, cx, cy, min(w, h) * 0.5, ink, face)
        if icon:
            tw = measure(label, size) if label else 0
            room = w - 2 * r * 0.45
            gap = h * 0.1 if label else 0
            size *= min(1, (room - isz - gap) / tw) if tw else 1
            tw = measure(label, size) if label else 0
            x0 = cx - (isz + gap + tw) / 2
            self.picture(icon, x0 + isz / 2, cy, isz)
            if label:
                self.text(x0 + isz + gap + tw / 2, cy, label, size, fill=face, ink=ink)
        elif label:
            if sub:
                self.text(cx, cy - h * 0.16, label, size * 0.88, fill=face, ink=ink, fit=w - r)
                self.text(cx, cy + h * 0.25, sub, size * 0.6, fill="#fff0b8", ink=ink, fit=w - r, outline=1.6)
            else:
                self.text(cx, cy, label, size, fill=face, ink=ink, fit=w - r * 0.9)

    def round(self, x, y, r, kind="plum", glyph=None, icon=None, state="up", metal=GOLD):
        """A round button around x, y."""
        hi, top, low, lip, ink = KINDS["off" if state == "off" else kind]
        t, d = max(2.5, r * 0.12), r * 0.09
        self.circle(x, y + r * 0.14, r, INK, opacity=".55", filter=self.blur(r * 0.1))
        self.circle(x, y, r, self.lin(metal), stroke=INK, stroke_width="1.6")
        self.circle(x, y, r - 1.5, "none", stroke=self.lin("#fffbe0/.95 0,#fffbe0/0 .5,#fff3b0/.4 1"), stroke_width="1")
        self.circle(x, y, r - t, INK)
        r -= t + 0.8
        self.circle(x, y, r, lip)
        self.circle(x, y - d / 2, r - d / 2, self.lin(f"{hi} 0,{top} .2,{low} .85,{top} 1"))
        self.ellipse(x, y - r * 0.46, r * 0.74, r * 0.42, self.lin("#fff/.6 0,#fff/.06 1"))
        if glyph:
            self.glyph(glyph, x, y - d / 2, r * 1.02, ink)
        if icon:
            self.picture(icon, x, y - d / 2, r * 1.42)

    def panel(self, x, y, w, h, r=26, t=7, fill=VELVET, quilt=True, metal=GOLD):
        """Velvet in a gold edge. The quilt must not stretch: for a nine-slice take quilt=False and cut at r+t+8."""
        self.shadow(x, y, w, h, r, 10, 12, 0.6)
        self.rim(x, y, w, h, r, t, metal)
        x, y, w, h, r = x + t + 1, y + t + 1, w - 2 * t - 2, h - 2 * t - 2, r - t - 1
        self.rr(x, y, w, h, r, self.lin(fill))
        if quilt:
            self.rr(x, y, w, h, r, self.quilt())
        self.inner_shadow(x, y, w, h, r, 9, 0.55)
        self.rr(
            x + 1.5,
            y + 1.5,
            w - 3,
            h - 3,
            r - 1.5,
            "none",
            stroke=self.lin("#ffc4dc/.7 0,#ff9ec4/.12 .2,#ff9ec4/.1 1"),
            stroke_width="1.5",
        )

    def quilt(self, s=44, strength=0.13):
        """Buttoned velvet, to lay over a panel's colour."""
        h = s / 2
        return "url(#%s)" % self.define(
            f'<pattern id="@" width="{s}" height="{s}" patternUnits="userSpaceOnUse">'
            f'<path d="M0 0L{s} {s}M{s} 0L0 {s}" stroke="#1c0320" stroke-width="1.6" opacity="{strength*1.9:.3g}"/>'
            f'<path d="M0 1.6L{s} {s+1.6}M{s} 1.6L0 {s+1.6}" stroke="#ff9ccb" stroke-width="1" '
            f'opacity="{strength:.3g}"/>'
            f'<circle cx="{h}" cy="{h}" r="2" fill="#ffcf7a" opacity="{strength*2.2:.3g}"/><circle cx="0" '
            f'cy="0" r="2" fill="#ffcf7a" opacity="{strength*2.2:.3g}"/><circle cx="{s}" cy="0" r="2" '
            f'fill="#ffcf7a" opacity="{strength*2.2:.3g}"/>'
            f'<circle cx="0" cy="{s}" r="2" fill="#ffcf7a" opacity="{strength*2.2:.3g}"/><circle cx="{s}" '
            f'cy="{s}" r="2" fill="#ffcf7a" opacity="{strength*2.2:.3g}"/></pattern>'
        )

    def well(self, x, y, w, h, r=None, fill=NIGHT, metal=GOLD_SOFT, t=2.5):
        """A dark inset that holds a number or a list."""
        r = h / 2 if r is None else r
        self.rr(x, y, w, h, r, self.lin(metal), stroke=INK, stroke_width="1.4")
        self.rr(x + t, y + t, w - 2 * t, h - 2 * t, r - t, self.lin(fill))
        self.inner_shadow(x + t, y + t, w - 2 * t, h - 2 * t, r - t, min(6, h * 0.12), 0.75)
        self.rr(
            x + t + 1,
            y + t + 1,
            w - 2 * t - 2,
            h - 2 * t - 2,
            r - t - 1,
            "none",
            stroke=self.lin("#fff/0 0,#fff/0 .7,#ffb6d8/.4 1"),
            stroke_width="1.2",
        )

    def counter(self, x, y, w, h, icon, value, plus=False, size=None):
        """A number with its icon sitting on the left edge, and a green plus on the right."""
        self.well(x, y, w, h)
        left, right = h * 0.78, (h * 0.95 if plus else h * 0.35)
        self.text(x + left + (w - left - right) / 2, y + h / 2, value, size or h * 0.56, fit=w - left - right)
        self.picture(icon, x + h * 0.36, y + h / 2, h * 1.28)
        if plus:
            self.round(x + w - h * 0.44, y + h / 2, h * 0.5, "green", "plus")

    def bar(self, x, y, w, h, part, label="", kind="green"):
        """A progress bar: part from 0 to 1."""
        hi, top, low, lip, ink = KINDS[kind]
        self.well(x, y, w, h)
        t = 4
        fw = max(h - 2 * t, (w - 2 * t) * part)
        self.rr(x + t, y + t, fw, h - 2 * t, h / 2, self.lin(f"{hi} 0,{top} .3,{low} .9,{top} 1"))
        self.rr(x + t + 4, y + t + 1.5, fw - 8, (h - 2 * t) * 0.34, h / 2, "#fff", opacity=".5")
        if label:
            self.text(x + w / 2, y + h / 2, label, h * 0.56, outline=2, fit=w - h)

    def badge(self, x, y, s, r=13, kind="ruby"):
        """A notice: how many wait here."""
        hi, top, low, lip, ink = KINDS[kind]
        w = max(2 * r, measure(s, r * 1.15) + r * 1.05)
        self.rr(x - w / 2, y - r + 2.5, w, 2 * r, r, INK, opacity=".6", filter=self.blur(1.6))
        self.rr(x - w / 2, y - r, w, 2 * r, r, self.lin("#fff 0,#ffe4c2 1"), stroke=INK, stroke_width="1.2")
        self.rr(x - w / 2 + 2.4, y - r + 2.4, w - 4.8, 2 * r - 4.8, r, self.lin(f"{hi} 0,{top} .3,{low} 1"))
        self.text(x, y, s, r * 1.15, ink=ink, outline=1.3)

    def ribbon(self, x, y, w, h, s, kind="ruby", size=None, font="label", fill=CREAM):
        """A banner with folded ends around x, y."""
        hi, top, low, lip, ink = KINDS[kind]
        l, q = x - w / 2, h * 0.5
        for sgn in (-1, 1):
            with self.group(transform=f"translate({x:g} {y:g}) scale({sgn} 1)"):
                self.path(
                    f"M{w/2-q*.7:.1f} {-h*.28:.1f}H{w/2+q*1.1:.1f}L{w/2+q*.62:.1f} {h*.22:.1f}L{w/2+q*1.1:.1f} "
                    f"{h*.72:.1f}H{w/2-q*.7:.1f}Z",
                    self.lin(f"{low} 0,{lip} 1"),
                    stroke=INK,
                    stroke_width="1.5",
                    stroke_linejoin="round",
                )
                self.path(f"M{w/2:.1f} {h*.49:.1f}L{w/2-q*.7:.1f} {h*.72:.1f}V{h*.49:.1f}Z", INK)
        self.rr(l, y - h / 2 + 3, w, h, h * 0.18, INK, opacity=".5", filter=self.blur(3))
        self.rr(l, y - h / 2, w, h, h * 0.18, self.lin(f"{top} 0,{top} .35,{low} 1"), stroke=INK, stroke_width="1.6")
        self.rr(
            l + 2.5,
            y - h / 2 + 3,
            w - 5,
            h - 6,
            h * 0.14,
            "none",
            stroke=self.lin(GOLD_SOFT),
            stroke_width=f"{max(1.3, h*.035):.1f}",
        )
        self.rr(l + 4, y - h / 2 + 4, w - 8, h * 0.36, h * 0.12, self.lin("#fff/.35 0,#fff/.04 1"))
        if s:
            self.text(x, y, s, size or h * 0.56, font, fill, ink, fit=w - h * 0.5)

    def tab(self, x, y, w, h, label, on=False, icon=None):
        if on:
            self.button(x, y, w, h, label, "gold", icon=icon, size=h * 0.46, r=h * 0.42)
        else:
            self.button(x, y + 2, w, h - 4, label, "plum", icon=icon, size=h * 0.46, r=h * 0.42)

    def toggle(self, x, y, on=True, w=92, h=44, labels=("ON", "OFF")):
        self.well(x, y, w, h, fill="#1d7a2c 0,#6fd53c 1" if on else NIGHT)
        self.text(
            x + (w * 0.34 if on else w * 0.66),
            y + h / 2,
            labels[0 if on else 1],
            h * 0.38,
            outline=1.8,
            ink=KINDS["green"][4] if on else INK,
        )
        self.round(x + (w - h / 2 if on else h / 2), y + h / 2, h * 0.52, "gold" if on else "plum")
