"""What every machine has: letters, reels and their frame."""

import math

from kit.lettering import FONT
from kit.palette import GOLD, INK, mix


class MachineParts:
    """Parts of a slot machine."""

    def letter(self, x, y, c, size, colour, metal=GOLD):
        """A card letter of the reels: coloured enamel in a thick gold edge."""
        family, _, cap = FONT["title"]
        base = y + size * cap / 2
        span = lambda spec: self.lin(
            spec, 0, base + size * 0.1, 0, base - size * cap - size * 0.1, ' gradientUnits="userSpaceOnUse"'
        )
        t = lambda dy, fill, stroke, w: self.add(
            f'<text x="{x:g}" y="{base+dy:.1f}" font-family="{family}" font-size="{size}" '
            f'text-anchor="middle" fill="{fill}" stroke="{stroke}" stroke-width="{w:.1f}" '
            f'stroke-linejoin="round">{c}</text>'
        )
        t(size * 0.06, INK, INK, size * 0.2)
        t(0, INK, INK, size * 0.2)
        t(size * 0.02, "#8f4a12", "#8f4a12", size * 0.145)
        t(0, span(metal), span(metal), size * 0.13)
        t(0, INK, INK, size * 0.03)
        lo, hi = mix(colour, "#1d0026", 0.45), mix(colour, "#ffffff", 0.62)
        t(0, span(f"{hi} .08,{mix(colour, '#ffffff', .2)} .46,{colour} .52,{lo} .95"), "none", 0)

    def portrait(self, x, y, size, who="princess-light", fill="#ff9ec4 0,#b02a86 .55,#4a1268 1"):
        """A queen in a gold oval; her crown stands out of the frame."""
        r = size / 2
        self.ellipse(x, y + r * 0.1, r * 0.9, r, INK, opacity=".6", filter=self.blur(r * 0.07))
        self.ellipse(x, y, r * 0.88, r * 0.98, self.lin(GOLD), stroke=INK, stroke_width="1.6")
        for i in range(28):
            t = 2 * math.pi * i / 28
            self.circle(
                round(x + r * 0.82 * math.sin(t), 1),
                round(y - r * 0.92 * math.cos(t), 1),
                r * 0.036,
                "#fff8d0",
                stroke="#8a4510",
                stroke_width=".7",
            )
        self.ellipse(x, y, r * 0.76, r * 0.86, self.rad(fill, 0.5, 0.4, 0.6), stroke=INK, stroke_width="2")
        with self.clip(
            f'<path d="M{x-r} {y-r*1.7}H{x+r}V{y-r*.1}H{x+r*.76:g}V{y}A{r*.76:g} {r*.86:g} 0 0 1 {x-r*.76:g} '
            f'{y}V{y-r*.1}H{x-r}Z"/>'
        ):
            self.icon(who, x, y - r * 0.2, r * 2.1, outline=0.4)

    def frame(self, x, y, w, h, t=26, enamel="#f4486b 0,#a8124a .5,#5c0730 1", metal=GOLD, bulbs=True):
        """The frame around the reels at x, y, w, h: gold, enamel with lamps, gold again."""
        X, Y, W, H = x - t, y - t, w + 2 * t, h + 2 * t
        self.shadow(X, Y, W, H, t + 8, 14, 14, 0.75)
        self.rim(X - 3, Y - 3, W + 6, H + 6, t + 11, 9, metal)
        self.rr(X + 6.5, Y + 6.5, W - 13, H - 13, t + 1, self.lin(enamel))
        self.rr(
            X + 8,
            Y + 8,
            W - 16,
            H - 16,
            t,
            "none",
            stroke=self.lin("#fff/.7 0,#fff/.1 .15,#fff/.15 1"),
            stroke_width="1.6",
        )
        if bulbs:
            m, s = t / 2 + 0.4, 30
            pts = [
                (X + t + 14 + i * (W - 2 * t - 28) / round(W / s), yy)
                for yy in (Y + m, Y + H - m)
                for i in range(round(W / s) + 1)
            ]
            pts += [
                (xx, Y + t + 14 + i * (H - 2 * t - 28) / round(H / s))
                for xx in (X + m, X + W - m)
                for i in range(round(H / s) + 1)
            ]
            for i, (u, v) in enumerate(pts):
                if i % 2:
                    self.glow(u, v, 11, "#ffd98a", 0.75)
                self.circle(
                    round(u, 1),
                    round(v, 1),
                    3.6,
                    self.rad("#fff 0,#fff2b8 .5,#ffb83a 1" if i % 2 else "#ffd9a0 0,#d9762a .7,#8a3a12 1", 0.5, 0.35),
                    stroke="#5c1a10",
                    stroke_width=".9",
                )
        self.rim(x - 7, y - 7, w + 14, h + 14, 13, 6, metal)

    def corners(self, x, y, w, h, t=26, size=46, stone="#e8255f"):
        """The palmettes of the frame, drawn after the reels."""
        for u, v, a in (
            (x - t * 0.5, y - t * 0.5, -45),
            (x + w + t * 0.5, y - t * 0.5, 45),
            (x + w + t * 0.5, y + h + t * 0.5, 135),
            (x - t * 0.5, y + h + t * 0.5, 225),
        ):
            self.petals(u, v, size, a, gem=stone)

    def reel(self, x, y, w, h, fill="#150a3c 0,#3b1f86 .2,#5a34b4 .5,#3b1f86 .8,#150a3c 1"):
        """One reel strip: a cylinder, bright where it bulges."""
        self.rr(x, y, w, h, 4, self.lin(fill))
        self.rr(x, y, w, h, 4, self.lin("#0c0428/.65 0,#fff/.07 .3,#fff/.1 .5,#fff/.05 .7,#0c0428/.65 1", 1, 0))

    def cell(self, x, y, w, h, fill="#fff3b8 0,#ffb52e .45,#d6336c 1", colour="#ffd35c"):
        """A winning cell: lit from inside, edged in light."""
        self.rr(
            x - 2, y - 2, w + 4, h + 4, 16, "none", stroke=colour, stroke_width="9", opacity=".7", filter=self.blur(6)
        )
        self.rr(x, y, w, h, 14, self.rad(fill, 0.5, 0.45, 0.75))
        with self.clip(f'<rect x="{x}" y="{y}" width="{w}" height="{h}" rx="14"/>'):
            self.rays(x + w / 2, y + h / 2, w * 0.8, 14, "#fffbe0", 0.55, 6)
        self.rr(x, y, w, h, 14, "none", stroke=self.lin("#fffdf0 0,#ffe07a .5,#ffb52e 1"), stroke_width="4")
