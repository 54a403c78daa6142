"""The meadow behind the barn: hills in the morning light, and what moves over them."""

import math
import random

from builder.atlas import Animation, Layer
from kit.palette import INK, mix
from machines.farm import harvest, scene
from machines.parts.cards import whole
from machines.parts.garden import bent, down, flower, flowing, tuft
from machines.parts.paint import ball, inked, line, shaded, turned
from machines.parts.scenes import plain
from machines.parts.stage import around, moved, picture

FPS = 30
WORLD = -560, -344, 560, 304  # its middle is as far up as the program raises it
LEFT, TOP, RIGHT, BOTTOM = WORLD
GRASS = "#2c7a34"  # the line of a hill
MILL = 364, -92, 0.5
SKY_FRAMES, LIFE_FRAMES = 900, 240

# From the far hill to the near one: the height of its crest at each 80 units from the left, and its light and shade.
HILLS = (
    ((-92, -108, -121, -129, -133, -135, -136, -136, -135, -131, -126, -119, -110, -102, -96), "#e4f68a #a6de58 #6cc044 #3c963e", 105),
    ((-38, -54, -68, -74, -70, -58, -45, -38, -42, -54, -64, -68, -64, -54, -44), "#dcf27c #98d84e #58b240 #2e883e", 130),
    ((74, 66, 62, 62, 66, 73, 82, 86, 76, 56, 41, 34, 34, 42, 54), "#d2ee70 #84ce48 #48a23e #22743a", 150),
    ((108, 98, 92, 95, 108, 130, 156, 180, 198, 210, 217, 219, 216, 210, 204), "#cdec6a #78c444 #3c963c #185c38", 190),
)
# The path, on each hill: its middle and its half width, and how deep into the hill.
PATH = (
    ((36, -140, 7), (66, -112, 9), (56, -84, 12), (16, -60, 15), (-20, -30, 18)),
    ((-6, -60, 16), (-20, -36, 19), (2, 0, 25), (46, 34, 31), (56, 70, 36), (40, 110, 40)),
    ((78, 50, 34), (70, 84, 38), (20, 120, 46), (-50, 150, 54), (-70, 190, 60), (-60, 230, 66)),
    ((-40, 130, 54), (-52, 172, 62), (-96, 216, 74), (-110, 260, 86), (-90, 320, 96)),
)


def height(crest, x):
    """Of a hill's crest."""
    at = min(max((x - LEFT) / 80, 0), 13.999)
    a, b, c, d = (crest[min(max(int(at) + step, 0), 14)] for step in (-1, 0, 1, 2))
    return bent(a, b, c, d, at % 1)


def heavens(art):
    art.rr(LEFT, TOP, RIGHT - LEFT, 260, 0, art.lin("#1678e0 0,#5cb4f8 .35,#bfe6ff .62,#fff0c8 .84"))
    art.glow(-190, -300, 330, "#fff6c0", 0.95)
    art.rays(-190, -300, 520, 22, "#fffbe0", 0.32)
    for x, y, size in (-455, -196, 1.1), (-120, -190, 0.8), (130, -196, 1), (470, -190, 1.2), (290, -184, 0.7):
        with art.at(x, y, size):
            art.path("M-80 30A24 24 0 0 1 -62 -6A34 34 0 0 1 -6 -24A30 30 0 0 1 44 -14A26 26 0 0 1 82 30Z", art.lin("#ffffff 0,#fff6ea .5,#cfe4f8 1"), opacity=".9")


def distance(art):
    """Blue hills, and fields that bear something else."""
    art.path(f"M{LEFT} -166C-470 -206 -380 -196 -300 -178S-120 -206 0 -184S250 -212 360 -186S490 -198 {RIGHT} -180V-60H{LEFT}Z", art.lin("#9cc8e8 0,#8ac4b8 .5"))
    fields = f"M{LEFT} -146C-430 -176 -300 -172 -180 -156S120 -176 260 -160S450 -178 {RIGHT} -152V-60H{LEFT}Z"
    art.path(fields, art.lin("#d6ec8c 0,#9ad06a .5"), stroke="#4a8a5a", stroke_width="1.2")
    with art.clip(f'<path d="{fields}"/>'):
        for x, wide, light, dark in (-250, 130, "#ffe68a", "#e0a83a"), (-96, 110, "#d8b4f4", "#9a6ad0"), (150, 120, "#ffe68a", "#e0a83a"), (440, 130, "#f8b0c0", "#d86a8a"):
            art.path(f"M{x} -190H{x + wide}L{x + wide * 1.3 + x * 0.1:.0f} -90H{x - wide * 0.3 + x * 0.1:.0f}Z", light)
            for row in range(12):
                at = row / 11
                line(art, f"M{x + wide * at:.0f} -190L{x - wide * 0.3 + x * 0.1 + wide * 1.6 * at:.0f} -90", dark, 2.6)
    chance = random.Random(5)
    for _ in range(58):
        x = chance.uniform(LEFT, RIGHT)
        tree(art, x, -143 - 8 * math.cos(x / 90) + chance.uniform(0, 10), chance.uniform(0.16, 0.3), mix("#3f9a5a", "#7ac0a0", chance.random() * 0.6))


def tree(art, x, y, size, colour, apples=()):
    """Its foot stands at x, y. One that is near has an outline, and apples."""
    outline = inked(2.4) if apples else {}
    with art.at(x, y, size):
        art.path("M-7 0Q-3 -20 -6 -44H8Q4 -20 9 0Z", art.lin("#6a3a1c 0,#b8763a .4,#5a2c18 1", 1, 0), **outline)
        shape = "M-40 -44C-62 -48 -60 -80 -40 -82C-42 -108 -8 -118 4 -102C26 -114 50 -98 44 -78C62 -70 56 -44 36 -44C24 -34 -24 -34 -40 -44Z"
        art.path(shape, art.lin(f"{mix(colour, '#f4ff9a', 0.6)} 0,{colour} .5,{mix(colour, '#0a3a4a', 0.5)} 1"), **outline)
        for apple in apples:
            ball(art, *apple, 5.5, "#f0343a", 1.4)


def hill(art, number):
    """With its part of the path."""
    crest, tones, depth = HILLS[number]
    rim, light, dark, foot = tones.split()
    edge = "M" + " ".join(f"{x} {height(crest, x):.1f}" for x in range(LEFT - 10, RIGHT + 11, 10))
    shape = f"{edge}V{BOTTOM + 9}H{LEFT - 10}Z"
    top = min(crest)
    art.path(shape, down(art, f"{light} 0,{dark} .5,{foot} 1", top, top + depth), stroke=GRASS, stroke_width="1.6")
    with art.clip(f'<path d="{shape}"/>'):
        for index, above in enumerate(crest):  # light lies on the humps, and shade in the hollows
            x, rise = LEFT + 80 * index, (crest[max(index - 1, 0)] + crest[min(index + 1, 14)]) / 2 - above
            if rise > 1:
                art.glow(x, above + 18, 150, "#f8ff9a", min(0.1 * rise, 0.55), 34)
            if rise < -1:
                art.glow(x, above + 30, 130, "#0c5a4a", min(-0.08 * rise, 0.5), 46)
        art.path(edge, stroke=rim, stroke_width="7", opacity=".55", transform="translate(0 3)")
        art.path(edge, stroke="#fbffd0", stroke_width="1.6", opacity=".8", transform="translate(0 2)")
        path(art, PATH[number], top, top + depth)
    grass(art, number)


def fence_height(x):
    return height(HILLS[0][0], x) + 4


def fence(art):
    """It follows the hill, and is open where the path comes in."""
    for start, end in (LEFT, 4), (68, RIGHT):
        for above in -18, -8:
            rail = "M" + " ".join(f"{x} {fence_height(x) + above:.1f}" for x in (*range(start, end, 20), end))
            for colour, wide, lower in (INK, 6.6, 0), ("#fff8ec", 4.2, 0), ("#d8c0b4", 1.4, 1.5):
                line(art, rail, colour, wide, transform=f"translate(0 {lower})")
        for x in range(start + 22, end - 12, 52):
            post(art, x, 4.2, 26)
    for x in 4, 68:
        post(art, x, 5.6, 38)
        ball(art, x, fence_height(x) - 40, 5, "#ffd24a", 1.4)


def post(art, x, half, high):
    y = fence_height(x)
    art.path(f"M{x - half} {y + 3:.1f}V{y - high + half:.1f}L{x} {y - high:.1f}L{x + half} {y - high + half:.1f}V{y + 3:.1f}Z", art.lin("#ffffff 0,#fff4e4 .5,#c8b4b0 1"), **inked(1.3))


def trodden(points, scale=1.0, shift=0.0):
    """The outline of a path."""
    way = flowing(points)
    left = [f"{x + half * (shift - scale):.1f} {y:.1f}" for x, y, half in way]
    right = [f"{x + half * (shift + scale):.1f} {y:.1f}" for x, y, half in reversed(way)]
    return f"M{' '.join(left + right)}Z"


def path(art, points, top, bottom):
    art.path(trodden(points, 1.14), "#2f7a30", opacity=".4")
    shape = trodden(points)
    art.path(shape, down(art, "#fff0c4 0,#f2ca88 .5,#d29a5c 1", top, bottom), stroke="#a06c38", stroke_width="1.8", stroke_linejoin="round")
    with art.clip(f'<path d="{shape}"/>'):
        for shift in -0.45, 0.45:  # of a cart
            art.path(trodden(points, 0.12, shift), "#a8683a", opacity=".3")
        chance = random.Random(len(points) + int(top))
        for x, y, half in flowing(points, 4):
            size, side = half / 40 + 0.2, chance.choice((-1, 1))
            for _ in range(2):  # pebbles lie where no wheel runs
                at = x + side * chance.choice((chance.uniform(0, 0.2), chance.uniform(0.7, 0.95))) * half, y + chance.uniform(-9, 9)
                art.ellipse(*at, chance.uniform(1.6, 3.4) * size, chance.uniform(1.1, 1.9) * size, chance.choice(("#fff6da", "#c08a58", "#dcbc98")), stroke="#8a5a34", stroke_width=".6")


def trough(art, x, y, size):
    """Of boards, full of water."""
    with art.at(x, y, size):
        art.ellipse(0, 3, 62, 9, "#12482c", opacity=".5")
        for dx in -38, 38:
            art.path(f"M{dx - 7} -10H{dx + 7}L{dx + 9} 3H{dx - 9}Z", art.lin("#9a5c30 0,#5a2c1c 1"), **inked(2))
        art.path("M-56 -34H56L48 -4H-48Z", art.lin("#e8a860 0,#b8703a .5,#74401f 1"), **inked(2.4))
        line(art, "M-51 -19H51", "#6a3418", 1.8)
        art.ellipse(0, -34, 56, 9, "#f4c080", **inked(2.4))
        art.ellipse(0, -33, 49, 6, art.lin("#2a8ad0 0,#7ad8ff .6,#d8f8ff 1"), **inked(1.4))
        line(art, "M-30 -33H-12M6 -31H26", "#ffffff", 1.8)
        for dx in -44, 44:
            art.path(f"M{dx - 4} -32L{dx - 3 - dx * 0.06:.0f} -4H{dx + 4 - dx * 0.06:.0f}L{dx + 4} -32Z", art.lin("#c8d4e0 0,#7a8aa0 1"), **inked(1.4))


def stool(art, x, y, size):
    """Where the shearer sits, with his harvest."""
    with art.at(x, y, size):
        art.ellipse(4, 3, 66, 10, "#12482c", opacity=".5")
        for dx, lean in (-44, -5), (-14, 5), (-29, 0):
            art.path(f"M{dx - 4} -30H{dx + 4}L{dx + lean + 4} 2H{dx + lean - 4}Z", art.lin("#c88048 0,#6a3418 1"), **inked(2))
        art.ellipse(-29, -30, 27, 8, "#8a4a22", **inked(2.2))
        art.ellipse(-29, -34, 27, 8, art.lin("#ffd8a0 0,#d8935a 1"), **inked(2.2))
        with art.at(-30, -39, 0.5, 78):
            harvest.shears(art, 12)
        with art.at(30, -24, 0.58):
            harvest.basket(art)


def near(y):
    """How large things are that stand there."""
    return 0.42 + (y + 130) / 420


def on_path(number, x, y, room=6):
    return any(abs(y - b) < 14 and abs(x - a) < half + room for a, b, half in flowing(PATH[number]))


def grass(art, number):
    """In tufts, along the crest and in patches."""
    crest, tones, depth = HILLS[number]
    rim, light, dark, foot = tones.split()
    chance = random.Random(number)
    for _ in range(26):  # over the crest
        x = chance.uniform(LEFT, RIGHT)
        if not on_path(number, x, height(crest, x), 12):
            tuft(art, x, height(crest, x) + 3, near(crest[7]) * chance.uniform(0.5, 0.9), light, dark)
    for _ in range(11):
        x, lower = chance.uniform(LEFT, RIGHT), chance.uniform(16, depth * 0.75)
        for _ in range(chance.randrange(2, 5)):
            at = x + chance.uniform(-34, 34), height(crest, x) + lower + chance.uniform(-9, 9)
            if not on_path(number, *at, 12):
                tuft(art, *at, near(at[1]) * chance.uniform(0.55, 0.95), rim, mix(dark, foot, 0.6))


# Where they grow together: kind, how many, the middle and how far they spread.
FLOWERS = (
    ("daisy", 9, -70, -98, 54, 9),
    ("poppy", 7, 150, -92, 40, 8),
    ("daisy", 8, 392, -14, 60, 12),
    ("bellflower", 8, -392, -16, 46, 14),
    ("buttercup", 9, -200, -2, 44, 14),
    ("daisy", 7, 190, 4, 44, 12),
    ("poppy", 8, -60, 62, 44, 10),
    ("bellflower", 8, 140, 92, 34, 14),
    ("buttercup", 10, 420, 96, 70, 22),
    ("daisy", 10, -420, 130, 50, 26),
    ("poppy", 8, -366, 216, 44, 14),
    ("daisy", 9, 196, 142, 50, 9),
    ("buttercup", 9, -190, 224, 40, 16),
    ("bellflower", 9, 40, 262, 70, 16),
    ("poppy", 12, 300, 268, 110, 18),
    ("daisy", 12, -310, 276, 110, 16),
    ("buttercup", 9, 470, 236, 50, 18),
    ("bellflower", 9, -484, 220, 50, 20),
)


def cut(x, y, r):
    """By the edge of a screen."""
    return any(abs(abs(x) - side) < r for side in (400, 500)) or any(abs(y - foot) < r for foot in (225, 300))


def flowers(art):
    chance, found = random.Random(11), []
    for kind, count, x, y, wide, deep in FLOWERS:
        for _ in range(count * 3):
            place = x + chance.uniform(-wide, wide), y + chance.uniform(-deep, deep)
            size = near(place[1]) * chance.uniform(0.72, 0.94)
            if cut(place[0], place[1] - 25 * size, 13 * size):
                continue
            crowded = any(abs(place[0] - u) < 15 * size and abs(place[1] - v) < 11 * size for v, u, _, _ in found)
            if not crowded and not any(on_path(number, *place) for number in range(4)):
                found.append((place[1], place[0], size, kind))
                count -= 1
            if not count:
                break
    for y, x, size, kind in sorted(found):
        flower(art, x, y, size, kind)


def meadow(art):
    heavens(art)
    distance(art)
    tree(art, -398, -110, 0.5, "#3f9a3e")
    tree(art, -262, -118, 0.44, "#4aa84a")
    scene.barn(art, -334, -112, 0.49, plain)
    hill(art, 0)
    fence(art)
    for number in 1, 2, 3:
        hill(art, number)
    flowers(art)
    trough(art, 346, -30, 0.8)
    stool(art, 106, 206, 0.8)
    scene.bale(art, 346, 152, 0.7, plain)
    for x, y in (-452, 44), (454, -6):  # beside what most screens show
        art.ellipse(x, y + 2, 44, 7, "#0c4a34", opacity=".5")
        tree(art, x, y, 0.76, "#3f9e3c", ((-34, -62), (-16, -86), (4, -62), (24, -88), (36, -60), (-8, -48)))
    for x, y, size in (-376, 26, 0.62), (-358, 52, 0.76), (372, 40, 0.7):
        scene.sunflower(art, x, y, size)


def cloud(art):
    """Round below, too: the edge of the screen may cut it."""
    art.path("M-58 14C-78 12 -74 -14 -54 -13C-50 -38 -14 -42 -2 -22C10 -36 40 -30 42 -9C62 -12 70 12 52 17C44 29 22 28 14 21C4 31 -16 29 -22 21C-34 29 -52 26 -58 14Z", art.lin("#ffffff 0,#ffffff .5,#c8e4f4 1"))


def shade(art):
    """Of a cloud, on the grass."""
    art.path("M-128 8C-128 -18 -86 -20 -70 -18C-50 -38 20 -40 40 -24C80 -34 130 -18 126 4C120 26 70 26 50 20C20 34 -40 32 -60 22C-90 30 -128 26 -128 8Z", "#083c44", opacity=".34", filter=art.blur(9))


def butterfly(art):
    """The right wing."""
    art.path("M0 0C4 -16 18 -18 18 -8C18 0 8 2 0 2Z", shaded(art, "#ff9a3a"), **inked(1.3))
    art.path("M0 1C10 2 16 6 13 12C9 16 2 10 0 4Z", shaded(art, "#ffd24a"), **inked(1.3))


def train(picture_id, count, apart, place):
    """Each comes to where the one before it was, and it begins anew."""
    for number in range(count):
        start = (number - count / 2) * apart
        yield Layer(picture_id, [(frame, moved(*place(start + apart * frame / SKY_FRAMES)), None) for frame in range(SKY_FRAMES)])


def sky():
    """Clouds drift by above the heading, where a screen is high enough, and their shadows over the meadow."""
    clouds = train("Cloud", 4, 370, lambda x: (x, -264 + 10 * math.sin(x / 110), 0.6 + 0.14 * math.sin(x / 150)))
    shadows = train("Shade", 3, 560, lambda x: (x, 60 + 60 * math.sin(x / 260), 1.1))
    return Animation("Sky", FPS, SKY_FRAMES, [*clouds, *shadows])


def life():
    """The wind turns the mill, and butterflies cross the meadow."""
    x, y, size = MILL
    mill = Layer("Mill", [(frame, moved(x, y, size), None) for frame in range(LIFE_FRAMES)])
    layers = [mill, Layer("Sails", [(frame, turned(x, y - 198 * size, 90 * frame / LIFE_FRAMES, size, size), None) for frame in range(LIFE_FRAMES)])]
    for number in range(3):
        wings = [], []
        for frame in range(LIFE_FRAMES):
            way = math.tau * (frame / LIFE_FRAMES + number / 3)
            x, y = (-330, 20, 340)[number] + 90 * math.cos(way), -84 + 60 * number + 24 * math.sin(2 * way)
            beat = 0.3 + 0.7 * abs(math.sin(math.tau * frame / 16))
            for side, track in zip((-1, 1), wings):
                track.append((frame, (side * beat, -0.2 * side, 0, 1, x, y), None))
        layers += [Layer("Butterfly", track) for track in wings]
    return Animation("Meadow", FPS, LIFE_FRAMES, layers)


ANIMATIONS = [sky(), life()]


def pictures():
    yield whole("bonusBg", WORLD, meadow)
    yield picture("Cloud", around(76, 50), cloud)
    yield picture("Shade", around(160, 52), shade, density=0.4)
    yield picture("Mill", (-36, -218, 58, 4), lambda art: scene.windmill(art, 0, 0, 1, plain), density=0.8)
    yield picture("Sails", around(56), scene.sails, density=0.8)
    yield picture("Butterfly", around(22), butterfly)
