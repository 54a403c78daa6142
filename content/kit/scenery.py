"""Ornament and scenery."""

import random

from kit.palette import GOLD, GOLD_SOFT, INK, mix


class Scenery:
    """What stands around the game: palmettes, curtains, soft lights."""

    def petals(self, x, y, size, turn=0, n=5, spread=150, gem="#e8255f"):
        """A gold palmette with a stone: corners and crests of frames."""
        with self.at(x, y, size / 40, turn):
            for i in sorted(range(n), key=lambda i: -abs(i - (n - 1) / 2)):
                a = (i - (n - 1) / 2) * spread / (n - 1)
                k = 1 - 0.22 * abs(i - (n - 1) / 2) / ((n - 1) / 2)
                self.path(
                    "M0 2C13 -8 13 -26 0 -40C-13 -26 -13 -8 0 2Z",
                    self.lin("#fffbe0 0,#ffd35c .3,#e08c24 .7,#934c12 1", 1, 0.9),
                    stroke=INK,
                    stroke_width="1.5",
                    transform=f"rotate({a:.1f}) scale({k:.2f})",
                )
                self.path(
                    "M0 -8C3 -16 3 -24 0 -32",
                    "none",
                    stroke="#8a4510",
                    stroke_width="1.8",
                    stroke_linecap="round",
                    opacity=".7",
                    transform=f"rotate({a:.1f}) scale({k:.2f})",
                )
            self.circle(0, -1, 11.5, self.lin(GOLD), stroke=INK, stroke_width="1.4")
        self.gem(x, y - size / 40, size * 0.19, gem)

    def drape(self, x, y, w, h, colour="#a3164f", seed=1, sway=0, folds=None):
        """A hanging velvet curtain: folds of uneven width, each lit on its crown."""
        rnd, at = random.Random(seed), 0
        n = folds or max(3, round(w / 34))
        ws = [rnd.uniform(0.7, 1.4) for _ in range(n)]
        hi, lo = mix(colour, "#ff9db8", 0.32), mix(colour, "#1a021c", 0.72)
        for k in ws:
            f = w * k / sum(ws)
            x0 = x + at
            self.path(
                f"M{x0:.1f} {y}C{x0:.1f} {y+h*.4:.1f} {x0+sway:.1f} {y+h*.6:.1f} {x0+sway:.1f} {y+h-6}"
                f"Q{x0+sway+f/2:.1f} {y+h+7} {x0+sway+f:.1f} {y+h-6}C{x0+f+sway+1:.1f} {y+h*.6:.1f} {x0+f+1:.1f} "
                f"{y+h*.4:.1f} {x0+f+1:.1f} {y}Z",
                self.lin(f"{lo} 0,{mix(colour, lo, .35)} .2,{hi} .42,{colour} .6,{lo} 1", 1, 0),
            )
            at += f
        self.path(
            f"M{x} {y}H{x+w}L{x+w+sway} {y+h}H{x+sway}Z",
            self.lin("#1a021c/.55 0,#1a021c/0 .25,#1a021c/0 .55,#1a021c/.6 1"),
        )

    def tassel(self, x, y, h):
        with self.at(x, y, h / 50):
            self.path(
                "M-8 22L-11 48Q0 53 11 48L8 22Z",
                self.lin("#8f4a12 0,#ffe28a .3,#f3a530 .55,#8f4a12 1", 1, 0),
                stroke=INK,
                stroke_width="1",
            )
            self.path("M-5 26L-7 48M0 26V50M5 26L7 48", "none", stroke="#8a4510", stroke_width="1", opacity=".7")
            self.rr(-3, -4, 6, 14, 3, self.lin(GOLD_SOFT))
            self.circle(0, 15, 9, self.lin(GOLD), stroke=INK, stroke_width="1")
            self.rr(-9, 20, 18, 5, 2, self.lin(GOLD), stroke=INK, stroke_width=".8")

    def bokeh(self, x, y, w, h, n=24, colours=("#ffcf7a", "#ff8fb8"), seed=3, big=26):
        rnd = random.Random(seed)
        for _ in range(n):
            r = rnd.uniform(big * 0.2, big)
            self.circle(
                round(x + rnd.random() * w, 1),
                round(y + rnd.random() * h, 1),
                round(r, 1),
                self.rad(f"{rnd.choice(colours)}/.5 0,{rnd.choice(colours)}/.32 .8,#fff/0 1"),
                opacity=f"{rnd.uniform(.12, .5):.2f}",
            )
