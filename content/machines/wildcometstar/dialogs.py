"""The ship's screen, on which free spins begin and end."""

from machines.parts import dialogs
from machines.wildcometstar.art import LOOK

ANIMATIONS = [dialogs.animation()]


def crest(art):
    art.icon("ringed-planet", -104, 8, 78)
    art.icon("rocket", 104, 6, 66)
    art.icon("flying-saucer", 0, -6, 104)


def pictures():
    yield from dialogs.pictures(LOOK, crest)
