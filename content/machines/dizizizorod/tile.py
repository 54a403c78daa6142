"""Silver Screen in the lobby."""

from machines.parts.tile import heading, tile, trio

ATLAS = "externalMachines"

NAME, BODY = "SILVER SCREEN", "#8f1420"


def pictures():
    yield tile(
        "dizizizorod", NAME, "#ffe0a0 0,#d0542a .5,#4a0a14 1", BODY, trio("movie-camera", "popcorn", "clapper-board")
    )
    yield heading("dizizizorod", NAME, BODY)
