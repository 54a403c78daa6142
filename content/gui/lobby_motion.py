"""What moves in the lobby: padlock, sheen and sparkles of a tile, its NEW, the tutorial's hand, the dancing coins."""

import math

from builder.sheet import Picture
from gui.motion import animation, at, phase, swell, twinkle
from kit import Art
from kit.languages import translated
from kit.lettering import measure
from kit.palette import GOLD, INK
from machines.parts.tile import HEIGHT, WIDTH

ATLAS = "gui"


def padlock():
    """The program writes the price on the body, beside the key."""
    shackle, body = Art(56, 52), Art(84, 66)
    bow = "M12 48V26A16 16 0 0 1 44 26V48"
    for stroke, width in (INK, 13), (shackle.lin("#fff 0,#d9d2ea .4,#7d6f9c 1"), 8.5):
        shackle.path(bow, stroke=stroke, stroke_width=width, stroke_linecap="round")
    yield Picture("lobby.tiles.lock.Shackle", shackle, origin=(12, 48))
    body.shadow(6, 4, 72, 50, 12, 4, 2.5, 0.6)
    body.rr(6, 4, 72, 50, 12, body.lin(GOLD), stroke=INK, stroke_width="2.4")
    body.rr(11, 9, 62, 39, 8, body.lin("#fffbe0 0,#ffe28a .6,#ffc342 1"), stroke="#a8500f", stroke_width="1.4")
    body.icon("key", 24, 29, 24, drop=0.6)
    yield Picture("lobby.tiles.lock.Body", body, origin=(42, 29))


def overlays():
    veil, band = Art(WIDTH, HEIGHT), Art(90, HEIGHT)
    veil.rr(0, 0, WIDTH, HEIGHT, 15, veil.lin("#1c0a3c/.4 0,#1c0a3c/.3 .65,#1c0a3c/.1 1"))
    yield Picture("lobby.tileAssets.lockVeil", veil, trim=False)
    for left, width, opacity in (30, 34, 0.55), (72, 9, 0.4):
        band.path(f"M{left} 2h{width}l-28 {HEIGHT - 4}h-{width}Z", "#fff6d0", opacity=opacity, filter=band.blur(1.5))
    yield Picture("lobby.tiles.lock.Sheen", band, origin=(45, HEIGHT / 2))


def new_ribbon(word):
    art, width = Art(150, 60), measure(word, 19, "party") + 34
    art.ribbon(75, 24, width, 32, word, "green", font="party")
    return Picture("lobby.tiles.new.Ribbon", art, origin=(75 + (width - 76) / 2, 24))


def pictures():
    yield from padlock()
    yield from overlays()
    yield from translated(new_ribbon, "NEW", fr_FR="NOUVEAU")
    hand, ring, key = Art(110, 110), Art(80, 80), Art(40, 40)
    hand.icon("backhand-index-pointing-up", 55, 55, 96, drop=3)
    yield Picture("lobby.tutorial.Hand", hand, origin=(48, 12))
    ring.circle(40, 40, 32, stroke="#fffbe6", stroke_width="6", filter=ring.blur(1.2))
    yield Picture("lobby.tutorial.Ring", ring, origin=(40, 40))
    key.icon("key", 20, 20, 36, drop=0.8)
    yield Picture("shop.tabPageExtras.KeyIcon", key, trim=False)


def lock_part(x, y, opens):
    """It rattles, springs open, and floats away."""

    def pose(t):
        rattle = 2.5 * math.sin(6 * math.pi * phase(t, 0, 0.2))
        sprung, gone = opens * phase(t, 0.2, 0.34), phase(t, 0.7, 1)
        return at(x + rattle, y - 4 * sprung - 14 * gone, 1, -38 * sprung, 1 - gone)

    return pose


def sheen(t):
    way = phase(t, 0, 0.5)
    return at(-52 + 104 * way, -0.75, alpha=swell(way))


def hop(x, y, delay):
    return "common.Coin", lambda t: at(x, y - 9 * swell((t + delay) % 1), 0.62, 14 * math.sin(2 * math.pi * (t + delay)))


SPARKS = (-80, -38), (30, 42), (78, -36), (-48, 40), (-14, -43), (82, 22), (-83, 8), (44, -42), (-9, 43), (70, 40)
FINGER = 60, -70  # from the hand's box to the second tile

ANIMATIONS = [
    animation("TileSparkles", 1.6, *(twinkle(x, y, n / len(SPARKS)) for n, (x, y) in enumerate(SPARKS))),
    animation("UnlockingTileSheenAnim", 2, ("lobby.tiles.lock.Sheen", sheen)),
    animation(
        "UnlockingTilePadlockAnim",
        1.5,
        ("lobby.tiles.lock.Shackle", lock_part(-10, -11, True)),
        ("lobby.tiles.lock.Body", lock_part(0, 0, False)),
    ),
    animation(
        "lobby.tiles.new.TileIconNewA",
        2.4,
        ("lobby.tiles.new.Ribbon", lambda t: at(scale=1 + 0.1 * swell(phase(t, 0, 0.25)), turn=-10)),
        twinkle(21, -11, 0.1, 0.55),
        twinkle(-20, 9, 0.5, 0.4),
    ),
    animation(
        "TutorialHandUIAnim",
        1.2,
        ("lobby.tutorial.Ring", lambda t: at(*FINGER, 0.2 + phase(t, 0.5, 1), alpha=swell(phase(t, 0.5, 1)))),
        ("lobby.tutorial.Hand", lambda t: at(FINGER[0] + 8 - 8 * swell(t), FINGER[1] + 16 - 16 * swell(t), 1, -20)),
    ),
    animation(
        "CollectBonusCoins",
        1.2,
        ("common.Glow", lambda t: at(scale=0.55, alpha=0.3 + 0.3 * swell(t))),
        hop(-27, 0, 0),
        hop(27, 0, 0.66),
        hop(0, -3, 0.33),
        twinkle(-38, -14, 0.2),
        twinkle(36, -16, 0.7),
    ),
]
