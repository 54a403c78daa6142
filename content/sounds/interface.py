"""What buttons, menus and small signs sound like: dry and short, wood and glass.

Whatever has a pitch keeps to F major, the salon's key, here and in all other effects, so that it fits the music.
"""

from sounds.studio import CELESTA, GLASS, HARP, METAL, VIBRAPHONE, WOOD
from sounds.studio import Part, air, effect, hertz, mix, note, perform, room, struck


def button_click():
    return effect(
        mix(
            (0, 1, note(WOOD, "C6", 0.09)),
            (0, 0.3, note(GLASS, "C7", 0.12)),
            (0, 0.5, air(0.02, ((0, 5000, 1), (1, 2500, 0)))),
        ),
        -22,
    )


def cancel_click():
    return effect(mix((0, 1, note(WOOD, "A5", 0.1)), (0.055, 0.9, note(WOOD, "F5", 0.13))), -22)


def slide_open():
    rush = air(0.34, ((0, 400, 0), (0.6, 2200, 1), (1, 4500, 0)), 0.6, pan=(-0.4, 0.3))
    return effect(mix((0, 0.6, rush), (0.16, 0.22, note(GLASS, "C6", 0.4)), (0.23, 0.26, note(GLASS, "F6", 0.5))), -22)


def slide_close():
    rush = air(0.3, ((0, 3500, 0), (0.3, 2200, 1), (1, 350, 0)), 0.6, pan=(0.3, -0.4))
    return effect(mix((0, 0.6, rush), (0.14, 0.26, note(WOOD, "F5", 0.16))), -23)


def alert():
    chime = mix((0, 1, note(GLASS, "C6", 0.9, -0.2)), (0.13, 1, note(GLASS, "F6", 1.2, 0.2)))
    return effect(room(chime, 0.3))


def refused():
    knock = mix(*((at, 1, struck(WOOD, hertz(name), 0.22, bend=0.3)) for at, name in ((0, "C4"), (0.13, "A3"))))
    return effect(mix((0, 1, knock), (0, 0.3, air(0.25, ((0, 300, 1), (1, 150, 0))))))


def key_turned():
    """A key in a lock: three small wards, then the bolt."""
    wards = [(0.05 * i, 0.5, struck(METAL, 1900 + 250 * i, 0.05)) for i in range(3)]
    return effect(mix(*wards, (0.2, 1, struck(WOOD, 330, 0.14, bend=0.3)), (0.2, 0.5, struck(METAL, 1300, 0.2))))


def unlocked():
    chain = mix(*((0.04 * i, 0.5, struck(METAL, 1500 + 180 * (i % 4), 0.08)) for i in range(5)))
    harp = perform([Part(HARP).play("F4:.25 A4 C5 F5 A5 C6 F6:2"), Part(CELESTA, -6).play("-:1.5 F6+A6:2")], 150)
    return effect(room(mix((0, 0.2, chain), (0.15, 1, harp)), 0.4))


def key_applied():
    return effect(
        mix((0, 0.7, struck(METAL, 1700, 0.08)), (0.09, 1, struck(WOOD, 440, 0.12)), (0.1, 0.5, note(GLASS, "F6", 0.5)))
    )


def bet_note(name):
    """Loud, since the game plays it at a third of its volume."""
    struck_twice = [Part(VIBRAPHONE).play(f"{name}:.5", 0, 0.7), Part(CELESTA, -8).play(f"{name}:.5", 0, 0.6)]
    return effect(perform(struck_twice, 120), -13)


def star(number):
    """Each star stands a step higher."""
    steps = ("F5", "A5", "C6", "F6", "A6")[:number]
    return effect(
        room(mix(*((0.06 * i, 0.4 + 0.6 * (i == number - 1), note(GLASS, s, 0.7)) for i, s in enumerate(steps))), 0.25)
    )


BET_NOTES = {"c0": "F3", "c1": "F4", "e1": "A4", "g1": "C5", "c2": "F5", "e2": "A5", "g2": "C6", "c3": "F6", "c4": "A6"}

ALL = {
    "LobbyButtonClick": button_click,
    "LobbyCancelClick": cancel_click,
    "LobbyMenuSlideOpen": slide_open,
    "LobbyMenuSlideClose": slide_close,
    "LobbyRequestsAlertS": alert,
    "LobbyMachineLockedS": refused,
    "LobbyLockDecrementS": key_turned,
    "LobbyApplyKeyS": key_applied,
    "LobbyMachineUnlockS": unlocked,
    **{f"{key}S": lambda n=name: bet_note(n) for key, name in BET_NOTES.items()},
    **{f"StarRate{i}S": lambda i=i: star(i) for i in range(1, 6)},
}
