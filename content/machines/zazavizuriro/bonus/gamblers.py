"""Who watches the card game: a gambler and the saloon's dealer."""

from machines.parts import cards, figure
from machines.parts.paint import ball, inked, line, shaded


def hat(art, colour, band):
    with art.at(0, -58):
        art.path("M-58 -2Q-44 -16 -28 -10H28Q44 -16 58 -2Q30 14 0 12T-58 -2Z", shaded(art, colour), **inked())
        art.path("M-30 -6C-32 -44 -14 -48 0 -40C14 -48 32 -44 30 -6Q0 4 -30 -6Z", shaded(art, colour), **inked())
        art.path("M-31 -16Q0 -6 31 -16V-6Q0 4 -31 -6Z", shaded(art, band), **inked(1.4))


def bowler(art):
    with art.at(0, -60):
        art.ellipse(0, 0, 46, 10, shaded(art, "#30304c"), **inked())
        art.path("M-30 0C-32 -38 32 -38 30 0Q0 9 -30 0Z", shaded(art, "#3c3c5c"), **inked())
        art.path("M-30 -9Q0 0 30 -9V0Q0 9 -30 0Z", shaded(art, "#d82838"), **inked(1.4))


def fan(art):
    """A hand of cards."""
    for turn, colour in (-34, "#d82838"), (-12, "#282848"), (10, "#d82838"), (32, "#282848"):
        with art.at(0, 10, 1, turn):
            art.rr(-11, 0, 22, 34, 3, art.lin("#fffdf4 0,#f0dcb0 1"), **inked(1.4))
            ball(art, 0, 17, 4.5, colour, 0.8)


def lasso(art):
    line(art, "M0 -6Q-16 30 0 44Q22 52 20 30Q14 12 0 26", "#d8a860", 5)


GAMBLER = figure.figure(
    "Gambler",
    figure.dressed(
        "#d8404a", "#4a6a9c", "#6a3418", "#5a2c14", hat=lambda art: hat(art, "#c8844a", "#20b8b0"), beard="#6a3418", prop=lasso
    ),
)
DEALER = figure.figure(
    "Dealer",
    figure.dressed("#fff2e0", "#30304c", "#1c1828", "#2a1c20", "#e8b088", "#6a4a2a", bowler, "#8a2040", fan),
)

ANIMATIONS = [figure.onlooker(GAMBLER, "Gambler"), figure.onlooker(DEALER, "Dealer"), cards.coin_shower()]


def pictures():
    yield from GAMBLER.pictures()
    yield from DEALER.pictures()
    yield from cards.coins()
