"""Around the fire: a lid that creaks, and who wakes beneath it."""

from functools import partial

from machines.africa.music import BAND, CHOIR, TAIKO
from machines.parts.murmur import followed, strewn
from sounds.studio import METAL, PURE, WOOD, Part, air, effect, mix, perform, room, struck


def cricket(chance):
    hz, pan = chance.uniform(3900, 4700), chance.uniform(-0.8, 0.8)
    return mix(*((0.045 * pulse, 1, struck(PURE, hz, 0.05, pan)) for pulse in range(5)))


def night():
    """Crickets, the fire, and drums in the next village."""
    sparks = strewn(90, lambda chance: struck(WOOD, chance.uniform(700, 2600), 0.03, chance.uniform(-0.3, 0.3)))
    drums = Part(TAIKO).play("C3:.75 C3:.25 G3:1 C3:.5 C3 G3:1 " * 4, 0, 0.5)
    return mix((0, 0.12, strewn(22, cricket)), (0, 0.25, sparks), (0, 1, room(perform([drums], 100), 0.5)))


def lid():
    """Old hinges, and boards that give way."""
    creak = ((0.02 * step, 0.25 + 0.02 * step, struck(WOOD, 420 + 26 * step + 40 * (step % 2), 0.04)) for step in range(15))
    opened = (0.33, 1, struck(WOOD, 130, 0.2, bend=0.4)), (0.34, 0.3, struck(METAL, 760, 0.06))
    return followed(room(mix(*creak, *opened), 0.15), night(), -20)


def knock():
    """The mask is free."""
    rush = air(0.25, ((0, 600, 0), (0.4, 2200, 1), (1, 4200, 0)), 0.8)
    return effect(room(mix((0, 0.6, rush), (0.03, 1, struck(WOOD, 310, 0.12)), (0.12, 0.8, struck(WOOD, 410, 0.14))), 0.2), -22)


def woken():
    """A roll on the drum, and a shout."""
    roll = BAND.part(TAIKO, 0, "45:.125 45 45 50 50 50 57:.5")
    shout = BAND.part(CHOIR, -3, "C4+G4:.2 C5+E5:.6", 0.75, 0.95)
    return effect(room(perform([roll, shout], BAND.tempo), 0.25), -17, fade=0.2)


SOUNDS = {
    "GameBoxOpen": lid,
    "GameClick": knock,
    "GameWin": partial(BAND.run, "G5:.125 A5 C6 E6 G6:1", -19),
    "GameLose": woken,
    "EndScreen": partial(BAND.fanfare, "G5:.5 G5:.25 A5 C6:.5 A5 C6 D6", "E5+C6"),
}
