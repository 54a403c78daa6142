"""The boards of the free spins, with ducks on their edge."""

from kit.palette import GOLD, INK
from machines.parts.dialogs import button, laid_out
from machines.parts.stage import around
from machines.rurazazazude import deck, duck


def board(art):
    art.glow(0, 0, 290, "#a8f0ff", 0.5, 200)
    art.rr(-226, -128, 452, 262, 30, INK, stroke=INK, stroke_width="8")
    art.rr(-226, -128, 452, 262, 30, art.lin("#ffffff 0,#d8ecff 1"))
    art.rr(-214, -116, 428, 238, 22, art.lin("#3c8af0 0,#143a8c .5,#081c4c 1"), stroke=art.lin(GOLD), stroke_width="6")
    with art.clip('<rect x="-208" y="-110" width="416" height="226" rx="18"/>'):
        art.rays(0, 6, 300, 24, "#a8e8ff", 0.24)
        for row in range(3):
            y = 76 + 16 * row
            waves = f"M-220 {y}" + "".join(f"q14 {-9 if step % 2 else 9} 28 0" for step in range(16)) + "V140H-220Z"
            art.path(waves, ("#2a9af0", "#4ac0ff", "#8ae8ff")[row], opacity=".55")
    for side in -1, 1:
        with art.at(side * 214, 118, 0.5):
            deck.ring(art, 0)
    for x, number in (-120, 2), (-62, 3), (64, 4), (122, 5):
        with art.at(x, -132, 1.05):
            duck.bird(number).draw(art)
    with art.at(0, -138, 1.5):
        duck.CAPTAIN.draw(art)


def pictures():
    yield laid_out("ui.DialogBg", around(290, 204), board)
    yield button("ui.buttonBg", "")
