"""Bursts, confetti and fireworks. Measured in layout units."""

import math
import random

from builder.drawing import Drawing, centred
from kit import Art
from kit.palette import INK, KINDS


def burst():
    """White light on black: it takes its colours from the machine, and shines through to the symbols that have won."""
    art = Art(520, 520)
    art.circle(260, 260, 260, art.rad("#000/.9 0,#000/.8 .45,#000/0 1"))
    art.rays(260, 260, 260, 12, "#fff", 0.6, 0, 0.45)
    art.glow(260, 260, 250, "#fff", 0.3)
    return art


def light_rays():
    art, chance = Art(520, 520), random.Random(3)
    art.rays(260, 260, 250, 12, "#fff", 0.45, 15, 0.2)
    art.rays(260, 260, 190, 24, "#fff", 0.3, 7.5, 0.12)
    art.glow(260, 260, 160, "#fff", 0.8)
    for i in range(24):
        turn, reach = math.radians(i * 15 + chance.uniform(-6, 6)), chance.uniform(130, 245)
        art.twinkle(260 + reach * math.cos(turn), 260 + reach * math.sin(turn), chance.uniform(3, 8), "#fff")
    return art


def star():
    art = Art(32, 32)
    art.glow(16, 16, 16, "#ff9a3c", 0.7)
    reach = lambda i: 4.6 if i % 2 else 10
    corners = (f"{16 + reach(i) * math.sin(i * math.pi / 5):.2f} {16 - reach(i) * math.cos(i * math.pi / 5):.2f}" for i in range(10))
    art.path(f"M{'L'.join(corners)}Z", art.lin("#fffce6 0,#ffd24a 1"), stroke="#f39a1c", stroke_width="1", stroke_linejoin="round")
    return art


def streamer(art, kind):
    high, upper, lower, *_ = KINDS[kind]
    curl = "M14 4C28 8 8 14 18 18S28 24 16 28S18 34 22 33"
    art.path(curl, stroke=INK, stroke_width="5.6", stroke_linecap="round")
    art.path(curl, stroke=art.lin(f"{high} 0,{upper} .3,{lower} .5,{high} .7,{upper} 1"), stroke_width="4", stroke_linecap="round")


def paper(art, kind):
    high, upper, lower, *_ = KINDS[kind]
    art.path("M10 12Q18 8 27 12L25 24Q17 20 8 24Z", art.lin(f"{high} 0,{upper} .4,{lower} 1", 1, 0.4), stroke=INK, stroke_width=".8")


CONFETTI = [
    lambda art: art.coin(18, 18, 13),
    lambda art: art.gem(18, 18, 12, "#2f8df0"),
    lambda art: art.gem(18, 18, 11, "#2db35a"),
    lambda art: streamer(art, "gold"),
    lambda art: streamer(art, "ruby"),
    lambda art: paper(art, "purple"),
    lambda art: art.coin(18, 18, 14, 0, 0.55),
]


def firework(colours):
    """Three rings of sparks, each at the end of its trail."""
    art, chance = Art(340, 340), random.Random(5)
    art.glow(170, 170, 120, colours[0], 0.35)
    for ring, (count, reach) in enumerate(((28, 156), (20, 112), (12, 66))):
        for i in range(count):
            colour = colours[(i + ring) % len(colours)]
            end = reach * chance.uniform(0.9, 1)
            with art.at(170, 170, 1, 360 * (i + ring / 2) / count):
                trail = f"M{end * 0.35:.1f} 0L{end:.1f} -1.7V1.7Z"
                art.path(trail, art.lin(f"{colour}/0 0,{colour} 1", 1, 0))
                art.glow(round(end, 1), 0, 9, colour, 0.8)
                art.circle(round(end, 1), 0, 2.4, "#fff")
    art.twinkle(170, 170, 26, "#fff")
    return art


def winnings():
    art = Art(340, 200)
    with art.group(transform="translate(170 100) scale(1 .58)"):
        art.rays(0, 0, 170, 18, "#ffa645", 0.8)
    art.glow(170, 100, 150, "#ff7a5c", 0.7, 95)
    for x, coins in (-84, 5), (84, 6), (-116, 2), (118, 3):
        art.stack(170 + x, 146, 21, coins)
    art.chest(170, 96, 112, opened=True)
    for x, y, turn, squash in (62, 60, -25, 0.7), (96, 32, 15, 1), (250, 34, 30, 0.55), (284, 62, -10, 0.9):
        art.coin(x, y, 11, turn, squash)
    for x, y, size in (128, 40, 11), (216, 64, 9), (44, 100, 7):
        art.twinkle(x, y, size)
    return art


def host_shade():
    art = Art(16, 16)
    art.rr(0, 0, 16, 16, 0, art.lin("#360a35/0 .55,#360a35 .95"))
    return art


def drawings():
    yield Drawing("HostShadeA", host_shade(), scale=1)
    yield centred("AnnounceBurstA", burst(), scale=1)
    yield centred("AnnounceRaysA", light_rays(), scale=1)
    yield centred("AnnounceStarA", star(), scale=1)
    yield centred("AnnounceFireworkImage1", firework(("#ffd24a", "#ff6fa5", "#5fd0ff", "#9dff6a")), scale=0.9)
    yield centred("AnnounceFireworkImage2", firework(("#ffffff",)), scale=0.9)
    yield centred("EndFreeSpinStackA", winnings(), scale=1)
    for number, draw in enumerate(CONFETTI):
        art = Art(36, 36)
        draw(art)
        yield centred(f"WinConfetti{number}A", art, scale=1)
