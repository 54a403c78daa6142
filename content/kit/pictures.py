"""The game's own things: coin, gem, crown, rose, chest, and the finish that colour icons get."""

import math
import os
import re
from functools import lru_cache
from pathlib import Path

from kit.palette import CREAM, GOLD, INK, mix


@lru_cache
def icon_markup(name):
    return Path(os.environ["VQ_ICONS"], name).read_text()


class Pictures:
    """Things, placed by their centre."""

    def icon(self, name, x, y, size, outline=0.55, ink=INK, drop=1.2, turn=0, rim=0.6, opacity=1):
        """A colour icon finished as game art: smooth edge, round outline, rim light from above, shadow below."""
        self.icons += 1
        p = f"i{self.icons}_"
        b = icon_markup(name)
        b = re.sub(r'\bid="', f'id="{p}', b)
        b = re.sub(r"url\(#", f"url(#{p}", b)
        b = re.sub(r'href="#', f'href="#{p}', b)
        # The icons' inner shadows harden their edges into steps; cut them back to the soft alpha of the shape.
        b = re.sub(
            r"(<filter(?:(?!</filter>).)*?) 127 0(.*?)</filter>",
            lambda m: m[0]
            .replace(" 127 0", " 1 0")
            .replace("</filter>", '<feComposite in2="SourceAlpha" operator="in"/></filter>'),
            b,
            flags=re.S,
        )
        px = max(1.2, outline * 0.55 * size / 32)  # blur in pixels: below 1.2 the outline breaks into dots
        soft, steep = px * 32 / size, px * 4.2
        f = self.define(
            '<filter id="@" filterUnits="userSpaceOnUse" x="-6" y="-6" width="44" height="48" '
            'color-interpolation-filters="sRGB">'
            f'<feGaussianBlur in="SourceAlpha" stdDeviation="{soft:.3g}"/><feComponentTransfer '
            f'result="fat"><feFuncA type="linear" slope="{steep:.2g}" '
            f'intercept="{-.055*steep:.2g}"/></feComponentTransfer>'
            f'<feFlood flood-color="{ink}"/><feComposite in2="fat" operator="in" result="line"/>'
            f'<feOffset in="line" dy="{drop}"/><feGaussianBlur stdDeviation=".7"/><feComponentTransfer '
            f'result="drop"><feFuncA type="linear" slope=".6"/></feComponentTransfer>'
            '<feOffset in="SourceAlpha" dy=".5"/><feGaussianBlur stdDeviation=".25" result="down"/>'
            f'<feFlood flood-color="#fffbe8" flood-opacity="{rim}"/><feComposite in2="SourceAlpha" '
            f'operator="in"/><feComposite in2="down" operator="out" result="rim"/>'
            '<feOffset in="SourceAlpha" dy="-1.2"/><feGaussianBlur stdDeviation=".8" result="up"/>'
            f'<feFlood flood-color="{ink}" flood-opacity=".4"/><feComposite in2="SourceAlpha" '
            f'operator="in"/><feComposite in2="up" operator="out" result="shade"/>'
            '<feMerge><feMergeNode in="drop"/>'
            + ('<feMergeNode in="line"/>' if outline else "")
            + '<feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/><feMergeNode in="rim"/></feMerge></filter>'
        )
        k = size / 32
        self.add(
            f'<g transform="translate({x:g} {y:g}) rotate({turn:g}) scale({k:.4f}) translate(-16 -16)" '
            f'filter="url(#{f})" opacity="{opacity}">{b}</g>'
        )

    def picture(self, name, x, y, size):
        """The game's own coin, chip, gem, crown or chest where there is one, else the colour icon."""
        if name == "coin":
            self.coin(x, y, size * 0.45)
        elif name == "gem":
            self.gem(x, y, size * 0.42, "#2f8df0")
        elif name == "chip":
            self.chip(x, y, size * 0.45)
        elif name == "crown":
            self.crown(x, y, size)
        elif name == "chest":
            self.chest(x, y - size * 0.06, size, "#ff5a8c")  # small: brighter velvet
        elif name == "person":
            self.person(x, y, size)
        elif name == "people":
            self.person(x + size * 0.17, y - size * 0.05, size * 0.8, "#ff8fb8")
            self.person(x - size * 0.13, y + size * 0.05, size * 0.9)
        else:
            self.icon(name, x, y, size, drop=0.8)

    CROWN = "M-10 7L-12 -5 -6 -1 0 -9 6 -1 12 -5 10 7Z"

    def coin(self, x, y, r, turn=0, squash=1):
        """The game's own coin: a crown struck in gold."""
        with self.group(transform=f"translate({x:g} {y:g}) rotate({turn:g}) scale({r/20*squash:.4f} {r/20:.4f})"):
            self.circle(0, 1.6, 20.6, "#6b2d0a")
            self.circle(
                0, 0, 20, self.lin("#fff6c4 0,#ffd04e .35,#e8921f .7,#b35d14 1"), stroke="#6b2d0a", stroke_width="1"
            )
            self.circle(0, 0.6, 15.4, self.lin("#b35f12 0,#e99a26 .6,#ffe79a 1"))
            self.circle(0, 0.6, 14, self.lin("#ffdb63 0,#ffb92e .5,#f09a1e 1"))
            self.path(self.CROWN, "#a4530f", transform="translate(0 1.9) scale(.8)")
            self.path(self.CROWN, self.lin("#fffbd6 0,#ffe07a 1"), transform="translate(0 .5) scale(.8)")
            self.path(
                "M-16 -7A17.6 17.6 0 0 1 4 -17",
                "none",
                stroke="#fff",
                stroke_width="2.2",
                stroke_linecap="round",
                opacity=".8",
            )

    CHIP = "#2f7df0"

    def chip(self, x, y, r, turn=0, squash=1, colour=CHIP):
        """What players spend besides coins: a chip of the house, with a stone in its middle."""
        hi, low = mix(colour, "#ffffff", 0.5), mix(colour, "#1a0440", 0.55)
        with self.group(transform=f"translate({x:g} {y:g}) rotate({turn:g}) scale({r/20*squash:.4f} {r/20:.4f})"):
            self.circle(0, 1.6, 20.8, INK)
            self.circle(0, 0, 20, self.lin(f"{hi} 0,{colour} .45,{low} 1"), stroke=INK, stroke_width="1.2")
            for i in range(6):
                with self.at(0, 0, 1, 60 * i + 30):
                    self.path("M-4.2 -19.2Q0 -20.2 4.2 -19.2L3 -12.6Q0 -13.4 -3 -12.6Z", "#fff4dc", stroke=low, stroke_width=".6")
            self.circle(0, 0, 12.8, self.lin("#fff6c4 0,#ffc342 .5,#a8560f 1"), stroke=INK, stroke_width=".8")
            self.circle(0, 0, 10.8, self.rad(f"{mix(colour, '#1a0440', 0.3)} 0,{mix(colour, '#1a0440', 0.75)} 1"))
            self.gem(0, 0, 8.2, mix(colour, "#8fe8ff", 0.35))
            self.path("M-16 -7A17.6 17.6 0 0 1 4 -17", stroke="#fff", stroke_width="2", stroke_linecap="round", opacity=".75")

    def chips(self, x, y, r, n, colour=CHIP):
        """A pile of n lying chips; x, y = middle of its foot."""
        hi, low = mix(colour, "#ffffff", 0.45), mix(colour, "#1a0440", 0.6)
        t, e = r * 0.3, 0.36
        for i in range(n):
            dx, yy = math.sin(i * 2.2 + n + x) * r * 0.06, y - i * t
            edge = f"M{x+dx-r:.1f} {yy-t:.1f}V{yy:.1f}A{r:g} {r*e:.2f} 0 0 0 {x+dx+r:.1f} {yy:.1f}V{yy-t:.1f}"
            line = dict(stroke=INK, stroke_width=f"{r * 0.06:.2f}", stroke_linejoin="round")
            self.path(edge + "Z", self.lin(f"{low} 0,{hi} .25,{colour} .5,{low} 1", 1, 0), **line)
            for a in (-52, 0, 52):  # the pale marks on its edge
                u, half = math.sin(math.radians(a + 9 * math.sin(i * 5 + x))), 0.13 * math.cos(math.radians(a))
                x0, x1 = x + dx + r * (u - half), x + dx + r * (u + half)
                drop = r * e * math.sqrt(max(0, 1 - u * u))
                self.path(f"M{x0:.1f} {yy-t+drop:.1f}H{x1:.1f}V{yy+drop:.1f}H{x0:.1f}Z", "#fff4dc" if abs(a) < 9 else "#d8cfe6")
            self.ellipse(x + dx, yy - t, r, r * e, self.lin(f"{hi} 0,{colour} 1"), **line)
        for a in range(6):
            u, v = math.sin(math.pi * a / 3 + 0.5), math.cos(math.pi * a / 3 + 0.5)
            self.ellipse(x + dx + u * r * 0.82, yy - t + v * r * e * 0.82, r * 0.12, r * 0.06, "#fff4dc")
        self.ellipse(x + dx, yy - t, r * 0.62, r * e * 0.62, self.lin("#ffe28a 0,#c77a1c 1"))
        self.ellipse(x + dx, yy - t, r * 0.52, r * e * 0.52, self.lin(f"{low} 0,{colour} 1"))

    def crown(self, x, y, size, velvet="#d42a5f", stone="#2f8df0", turn=0):
        """The crown of the house."""
        with self.at(x, y, size / 112, turn):
            body = (
                "M-40 30L-51 -14Q-38 8 -31 7 -28 -6 -27 -27 -19 6 -13 5 -5 -10 0 -38 5 -10 13 5 19 6 27 -27 "
                "28 -6 31 7 38 8 51 -14L40 30Q0 44 -40 30Z"
            )
            self.path(
                body,
                INK,
                stroke=INK,
                stroke_width="8",
                stroke_linejoin="round",
                transform="translate(0 3)",
                opacity=".75",
            )
            self.path(
                "M-40 12Q-34 -22 0 -22 34 -22 40 12Z",
                self.lin(f'{mix(velvet, "#ffffff", .3)} 0,{velvet} .4,{mix(velvet, "#1a021c", .6)} 1'),
                stroke=INK,
                stroke_width="2.5",
            )
            self.path(
                body,
                self.lin("#fffbe0 0,#ffe07a .3,#ffbd3a .55,#e08a22 .8,#a8560f 1"),
                stroke=INK,
                stroke_width="3",
                stroke_linejoin="round",
            )
            self.path(body, self.lin("#8f4a12/.75 0,#fff/0 .25,#fff/.5 .38,#fff/0 .5,#8f4a12/.1 .7,#8f4a12/.8 1", 1, 0))
            self.path(
                "M-41.5 17Q0 31 41.5 17L39 33Q0 47 -39 33Z",
                self.lin("#fffbe0 0,#ffd35c .35,#d9801f 1"),
                stroke="#6b2d0a",
                stroke_width="1.8",
            )
            for u, v, r in ((-51, -17, 6), (-27, -31, 6.5), (0, -43, 8), (27, -31, 6.5), (51, -17, 6)):
                self.circle(
                    u,
                    v,
                    r,
                    self.rad("#fff 0,#ffeebc .35,#f5a93a .8,#a8560f 1", 0.5, 0.5, 0.55, 0.38, 0.3),
                    stroke=INK,
                    stroke_width="2",
                )
            self.gem(0, 33, 8.5, velvet)
            for sg in (-1, 1):
                self.gem(sg * 17, 31, 5.6, stone, 6)
                self.gem(sg * 31, 27, 5, velvet, 6)
                self.gem(sg * 26, 6, 4.2, stone, 4)
            self.gem(0, 4, 7, stone, 4, 0, 0.8)

    def person(self, x, y, size, colour="#7fd0ff"):
        """Any player: head and shoulders."""
        with self.at(x, y, size / 48):
            shade = self.lin(f'{mix(colour, "#ffffff", .55)} 0,{colour} .5,{mix(colour, "#2a0a4c", .45)} 1')
            shoulders = "M-17 20C-18 6 -10 0 0 0C10 0 18 6 17 20Q0 24 -17 20Z"
            self.path(shoulders, INK, stroke=INK, stroke_width="5", stroke_linejoin="round", transform="translate(0 1)")
            self.circle(0, -9, 12.4, INK)
            self.path(shoulders, shade)
            self.circle(0, -10, 9.8, shade)
            self.path(
                "M-6 -14Q-3 -18 2 -17.6", "none", stroke="#fff", stroke_width="2", stroke_linecap="round", opacity=".8"
            )

    def leaf(self, x, y, size, turn, colour="#3fae4a", slim=1):
        with self.group(transform=f"translate({x:g} {y:g}) rotate({turn:g}) scale({size/40*slim:.4g} {size/40:.4g})"):
            self.path(
                "M0 4C22 -4 14 -30 0 -46C-14 -30 -22 -4 0 4Z",
                self.lin(f'{mix(colour, "#eaff9a", .55)} 0,{colour} .45,{mix(colour, "#06261c", .6)} 1'),
                stroke="#0c2f22",
                stroke_width="2",
            )
            self.path(
                "M0 2V-34M0 -10L8 -18M0 -10L-8 -18M0 -20L6 -27M0 -20L-6 -27",
                "none",
                stroke="#d8ff9a",
                stroke_width="1.3",
                opacity=".5",
                stroke_linecap="round",
            )

    def rose(self, x, y, r, colour="#ee2f5b", leaves=3, turn=0):
        """A full rose: rings of petals, each petal lit from above."""
        for i in range(leaves):
            self.leaf(x, y + r * 0.1, r * 1.28, turn + (i * 360 / leaves) + 60)
        self.circle(x, y + r * 0.1, r * 1.02, INK, opacity=".5", filter=self.blur(r * 0.08))
        k = lambda t: mix(colour, "#ffffff", t) if t > 0 else mix(colour, "#3a0020", -t)
        for ring, n, R, p, a0 in (
            (0, 6, 0.5, 0.52, 0),
            (1, 5, 0.34, 0.43, 20),
            (2, 4, 0.19, 0.33, 60),
            (3, 3, 0.08, 0.22, 10),
        ):
            order = sorted(range(n), key=lambda i: -math.cos(2 * math.pi * i / n + math.radians(a0 + turn)))
            for i in order:
                t = 2 * math.pi * i / n + math.radians(a0 + turn)
                u, v = x + R * r * math.sin(t), y - R * r * math.cos(t)
                self.circle(
                    round(u, 2),
                    round(v, 2),
                    round(p * r, 2),
                    self.lin(f"{k(.62-ring*.06)} 0,{k(.12-ring*.07)} .3,{k(-.18-ring*.1)} .75,{k(-.55)} 1"),
                    stroke=k(-0.72),
                    stroke_width=f"{max(.5, r*.028):.2f}",
                )
        self.path(
            f"M{x-r*.1:.1f} {y+r*.03:.1f}a{r*.1:.1f} {r*.09:.1f} 0 1 1 {r*.17:.1f} {r*.04:.1f}",
            "none",
            stroke=k(-0.75),
            stroke_width=f"{r*.045:.1f}",
            stroke_linecap="round",
        )

    def chest(self, x, y, size, velvet="#c2185b", opened=False, stone="#2f8df0", money="coin", metal=GOLD):
        """The prize box: velvet with gold bands; x, y = middle of the body's upper edge."""
        lo, hi = mix(velvet, "#1a021c", 0.62), mix(velvet, "#ffffff", 0.32)
        gold = lambda d, **k: self.path(d, self.lin(metal), stroke=INK, stroke_width="1.4", stroke_linejoin="round", **k)
        with self.at(x, y, size / 100):
            self.ellipse(0, 52, 50, 8, INK, opacity=".6", filter=self.blur(3))
            if opened:
                gold("M-46 0L-56 -44Q0 -66 56 -44L46 0Z")
                self.path(
                    "M-41 0L-49 -39Q0 -58 49 -39L41 0Z",
                    self.lin(f"{lo} 0,{velvet} .5,#ffcf6a 1"),
                    stroke=INK,
                    stroke_width="1.2",
                )
                self.path("M-46 0Q0 -12 46 0Q0 10 -46 0Z", "#fff6c0")
                self.glow(0, -4, 66, "#fff0a0", 1, 34)
                for i, (u, v) in enumerate(((-30, -4), (-12, -9), (8, -10), (27, -5), (-20, 0), (0, -2), (18, 0))):
                    getattr(self, money)(u, v, 10.5, u, 0.9)
            self.path(
                "M-46 0H46L40 46Q39 51 34 51H-34Q-39 51 -40 46Z",
                self.lin(f"{hi} 0,{velvet} .25,{lo} 1"),
                stroke=INK,
                stroke_width="2",
            )
            self.path("M-46 0H46L40 46Q39 51 34 51H-34Q-39 51 -40 46Z", self.quilt(14, 0.3))
            gold("M-46 0H-34L-30 51H-34Q-39 51 -40 46Z")
            gold("M46 0H34L30 51H34Q39 51 40 46Z")
            gold("M-41 40H41L40 47Q39 51 34 51H-34Q-39 51 -40 47Z")
            if not opened:
                self.path(
                    "M-49 1V-14Q-47 -40 0 -40T49 -14V1Z",
                    self.lin(f"{hi} 0,{velvet} .4,{lo} 1"),
                    stroke=INK,
                    stroke_width="2",
                )
                self.path(
                    "M-42 -16Q-38 -34 0 -35",
                    "none",
                    stroke="#fff",
                    stroke_width="3",
                    opacity=".45",
                    stroke_linecap="round",
                )
                gold("M-49 1V-14Q-48 -29 -34 -35L-30 -36Q-37 -26 -37 -12V1Z")
                gold("M49 1V-14Q48 -29 34 -35L30 -36Q37 -26 37 -12V1Z")
            gold("M-50 -5H50V6H-50Z")
            gold("M-13 -9H13V12Q13 22 0 25Q-13 22 -13 12Z")
            self.gem(0, 6, 8.5, stone)

    def stack(self, x, y, r, n):
        """A pile of n lying coins; x, y = middle of its foot."""
        t, e = r * 0.3, 0.34
        for i in range(n):
            dx, yy = math.sin(i * 2.4 + n + x) * r * 0.07, y - i * t
            self.path(
                f"M{x+dx-r:.1f} {yy-t:.1f}V{yy:.1f}A{r} {r*e:.1f} 0 0 0 {x+dx+r:.1f} {yy:.1f}V{yy-t:.1f}Z",
                self.lin("#8f450f 0,#ffdd73 .22,#f5a62a .5,#c26a17 .8,#7a360b 1", 1, 0),
                stroke="#6b2d0a",
                stroke_width=f"{r*.05:.2f}",
            )
            self.ellipse(
                x + dx,
                yy - t,
                r,
                r * e,
                self.lin("#fff3b0 0,#ffc63f 1"),
                stroke="#8a4510",
                stroke_width=f"{r * 0.05:.2f}",
            )
        self.ellipse(x + dx, yy - t, r * 0.7, r * e * 0.66, "#f0a02a", stroke="#fff0ae", stroke_width=f"{r * 0.05:.2f}")

    def gem(self, x, y, r, colour="#e8255f", sides=8, turn=0, stretch=1):
        """A cut stone: each facet takes its light from its own slope."""
        with self.group(transform=f"translate({x:g} {y:g}) scale({stretch} 1)"):
            off = math.radians(turn) + math.pi / sides
            P = lambda rad, i: (
                rad * math.sin(off + 2 * math.pi * i / sides),
                -rad * math.cos(off + 2 * math.pi * i / sides),
            )
            ring = lambda rad: "M" + "L".join(f"{a:.2f} {b:.2f}" for a, b in (P(rad, i) for i in range(sides))) + "Z"
            self.path(
                ring(r * 1.03),
                INK,
                transform=f"translate(0 {r*.05:.1f})",
                stroke=INK,
                stroke_width=f"{r*.07:.1f}",
                stroke_linejoin="round",
            )
            for i in range(sides):
                up = math.cos(off + 2 * math.pi * (i + 0.5) / sides - 0.5)  # light a little from the left
                c = mix(colour, "#ffffff", 0.15 + 0.55 * up) if up > -0.1 else mix(colour, "#25002e", -0.62 * up)
                a, b, c2, d = P(r, i), P(r, i + 1), P(r * 0.58, i + 1), P(r * 0.58, i)
                self.path(
                    "M" + "L".join(f"{u:.2f} {v:.2f}" for u, v in (a, b, c2, d)) + "Z", c, stroke=c, stroke_width=".4"
                )
            self.path(
                ring(r * 0.58),
                self.lin(
                    f'{mix(colour, "#ffffff", .55)} 0,{colour} .5,{mix(colour, "#30003a", .35)} 1', 0.6, 1, 0.3, 0
                ),
            )
            self.path(ring(r * 0.58), "none", stroke="#fff", stroke_width=f"{r*.035:.2f}", opacity=".55")
            self.path(
                f"M{-r*.42:.1f} {-r*.1:.1f}L{-r*.1:.1f} {-r*.44:.1f}L{r*.12:.1f} {-r*.44:.1f}L{-r*.42:.1f} "
                f"{r*.12:.1f}Z",
                "#fff",
                opacity=".5",
            )

    GLYPH = {
        "back": "M5 -10L-6 0 5 10",
        "next": "M-5 -10L6 0 -5 10",
        "close": "M-8 -8L8 8M8 -8L-8 8",
        "plus": "M-9 0H9M0 -9V9",
        "minus": "M-9 0H9",
        "menu": "M-9 -7H9M-9 0H9M-9 7H9",
        "check": "M-9 1L-3 7 9 -7",
        "up": "M-9 5L0 -5 9 5",
        "spin": "M9.5 -5A11 11 0 1 0 11 2M10.5 -12V-4.2H2.6",
        "wide": "M4 -9H9V-4M-4 9H-9V4M9 -9L3 -3M-9 9L-3 3",
        "info": "M0 -2V8M0 -8.6V-8.4",
    }

    def glyph(self, name, x, y, size, ink=INK, colour=CREAM, weight=5):
        with self.at(x, y, size / 24):
            for dy, c, w in ((1.6, ink, weight + 4), (0, ink, weight + 4), (0, colour, weight)):
                self.path(
                    self.GLYPH[name],
                    "none",
                    stroke=c,
                    stroke_width=w,
                    stroke_linecap="round",
                    stroke_linejoin="round",
                    transform=f"translate(0 {dy})",
                )
