"""What crowns a large win: the plaque of its number, and the animation of the largest."""

import math

from builder.atlas import Animation, Layer
from builder.sheet import Picture
from kit import Art
from kit.languages import translated
from kit.lettering import measure

ATLAS = "gui"
AT_HAND = True

FPS = 30
INTRO_END, OUTRO_BEGIN, LENGTH = 66, 68, 84
WORD, WORD_SIZE = "MEGA", 210


def plaque():
    """The program stretches what lies between its ends, 112 layout units each."""
    art = Art(400, 160)
    art.petals(80, 82, 74, -80)
    art.petals(320, 82, 74, 80)
    art.panel(100, 22, 200, 112, 48, 8, "#5a0a3c 0,#8f1250 .5,#4a0a3c 1", quilt=False)
    return art


def crown():
    art = Art(200, 170)
    art.crown(100, 88, 150)
    art.twinkle(62, 44, 18)
    return art


def cheer(text, size, body):
    art = Art(round(measure(text, size, "party") + size * 0.7), round(size * 1.7))
    art.cheer(art.w / 2, art.h / 2 - size * 0.05, text, size, body)
    return art


def middle(name, art, **options):
    return Picture(f"announce.{name}", art, origin=(art.w / 2, art.h / 2), **options)


def mega_letters(word):
    """Each takes the place of an English one."""
    for place, letter in zip(WORD, word, strict=True):
        yield middle(f"Mega{place}", cheer(letter, WORD_SIZE, "#8a2be2"), density=1.5)


def pictures():
    yield Picture("announce.Plaque", plaque(), trim=False)
    yield Picture("announce.Crown", crown(), origin=(100, 118))
    yield from translated(mega_letters, WORD, fr_FR="MÉGA")
    yield from translated(lambda words: middle("BigWin", cheer(words, 140, "#e01f5c"), density=1.5), "BIG WIN!", fr_FR="GROS GAIN !")
    wing, ring = Art(240, 240), Art(256, 256)
    wing.petals(120, 124, 112, 0, 7, 170, "#2f8df0")
    ring.circle(128, 128, 128, ring.rad("#ffd76a/0 .62,#ffb03a/.5 .82,#fffbe6/.95 .92,#ffd76a/0 1"))
    yield middle("Wing", wing, density=1.5)
    yield middle("Ring", ring, density=1)


def clamped(value):
    return min(1, max(0, value))


def overshoot(t):
    return 1 + 2.7 * (t - 1) ** 3 + 1.7 * (t - 1) ** 2


def layer(picture, first, pose, last=LENGTH):
    """`pose` gives x, y, scale, degrees and alpha for the frames since the first. All blow away in the outro."""
    frames = []
    for frame in range(first, last):
        x, y, scale, turn, alpha = pose(min(frame, INTRO_END) - first)
        gone = clamped((frame - OUTRO_BEGIN) / (LENGTH - 1 - OUTRO_BEGIN))
        growth = 1 + 1.2 * gone * (2 - gone)
        sine, cosine = (scale * growth * f(math.radians(turn)) for f in (math.sin, math.cos))
        frames.append((frame, (cosine, sine, -sine, cosine, x * growth, (y + 60) * growth - 60), alpha * (1 - gone) ** 2))
    return Layer(picture, frames)


def slam(index):
    """A letter falls from the front into its place; later a wave lifts each in turn."""
    widths = [measure(letter, WORD_SIZE / 1.6, "party") + 9 for letter in WORD]
    x = sum(widths[:index]) + widths[index] / 2 - sum(widths) / 2
    first = 2 + 3 * index

    def pose(n):
        fall = 1 - clamped(n / 6)
        bounce = math.sin(math.pi * clamped((n - 6) / 5))
        wave = math.sin(math.pi * clamped((n - 36) / 10))
        scale = 1 + 2.2 * fall**2 - 0.12 * bounce + 0.14 * wave
        return x * (1 + fall), -98 + x * x * 0.0006 - 14 * wave, scale, x * 0.05 - 20 * fall, clamped((n + 1) / 4)

    return layer(f"announce.Mega{WORD[index]}", first, pose)


def wing(side):
    def pose(n):
        spread = overshoot(clamped(n / 12))
        return side * (120 + 82 * spread), -62, spread, side * (10 + 62 * spread), 1

    return layer("announce.Wing", 17, pose)


def falling_crown(n):
    fall = 1 - clamped(n / 7)
    hop = math.sin(math.pi * clamped((n - 7) / 7))
    return 0, -172 - 170 * fall**2 - 14 * hop, 1.15, 8 * hop, clamped(n / 3)


def shock(first):
    return layer("announce.Ring", first, lambda n: (0, -60, 1 + 5 * (n / 14) ** 0.6, 0, 1 - n / 14), first + 15)


def glint(first, x, y):
    return layer("common.Twinkle", first, lambda n: (x, y, 1.5 * math.sin(math.pi * n / 12), 7 * n, 1), first + 13)


ANIMATIONS = [
    Animation(
        "megabigwin",
        FPS,
        LENGTH,
        [
            shock(8),
            shock(19),
            wing(-1),
            wing(1),
            layer("announce.Crown", 20, falling_crown),
            *(slam(index) for index in range(len(WORD))),
            layer("announce.BigWin", 15, lambda n: (0, 8, overshoot(clamped(n / 10)), 0, 1)),
            *(glint(28 + 5 * i, x, y) for i, (x, y) in enumerate(((-150, -132), (140, -8), (24, -238), (-130, 20), (150, -128)))),
        ],
        {"intro_end": INTRO_END, "outro_begin": OUTRO_BEGIN},
    )
]
