"""The duck race: what the program asks for by name, and its cards."""

from machines.parts import cards
from machines.parts.cards import whole
from machines.parts.paint import line
from machines.parts.puppet import Act
from machines.parts.stage import around
from machines.rurazazazude import deck
from machines.rurazazazude.bonus import ducks, sundeck

FPS = 30


def card(art):
    art.panel(-326, -192, 652, 364, 26, 8, "#3c8af0 0,#143a8c .55,#081c4c 1", quilt=False)
    with art.clip('<rect x="-316" y="-182" width="632" height="344" rx="20"/>'):
        art.glow(-190, 10, 250, "#8ae8ff", 0.75, 220)
        art.rays(-190, 20, 470, 28, "#d8f8ff", 0.26)
        for row, (colour, foot) in enumerate((("#1c78d8", "#145ab8"), ("#2ab0f0", "#1c88dc"), ("#7ae4ff", "#38b4f0"))):
            y = 92 + 23 * row
            waves = f"M-330 {y}" + "".join(f"q17 {-10 if (step + row) % 2 else 10} 34 0" for step in range(20))
            art.path(waves + "V200H-330Z", art.lin(f"{colour} 0,{foot} 1"))
            line(art, waves, "#ffffff", 2, opacity=".55")
        for x, y, r in (-284, 6, 7), (-296, -24, 4.5), (-76, -70, 6), (-64, -42, 4), (-272, -92, 5), (-100, 40, 4.5):
            art.circle(x, y, r, art.rad("#ffffff/.05 0,#c8f4ff/.25 .7,#ffffff/.85 1"), stroke="#ffffff", stroke_width=".9")
        for x in -324, -108, 108:
            sundeck.bunting(art, x, -178, 216, 8)
    for side in -1, 1:
        for y in -184, 164:
            with art.at(side * 318, y, 0.46):
                deck.ring(art, 0)


def animations():
    for number in range(1, 6):
        yield ducks.racer(number).living(f"Duck{number}", FPS, idle=Act(30, ducks.SWIM), cheer=Act(30, ducks.BOUNCE))
        mine = ducks.racer(number, is_picked=True)
        yield mine.living(f"DuckHat{number}", FPS, idle=Act(30, ducks.SWIM | ducks.SHINE), cheer=Act(30, ducks.BOUNCE | ducks.SHINE | ducks.HOP))
    yield ducks.CAPTAIN.living("Captain", FPS, cheer=ducks.CALL, sigh=ducks.CONSOLE)
    yield cards.coin_shower()


ANIMATIONS = list(animations())


def pictures():
    yield whole("bonusBg", sundeck.WORLD, sundeck.scenery)
    for number in range(1, 6):
        yield from ducks.racer(number, is_picked=True).pictures()
    yield from ducks.CAPTAIN.pictures()
    yield whole("CardBg", around(352, 218), card)
    yield cards.button("CardButton")
    yield cards.button("ShareButton", kind="blue")
    yield from cards.coins()
