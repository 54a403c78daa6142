"""Peacock Terrace in the lobby."""

from machines.parts.tile import heading, tile, trio

ATLAS = "externalMachines"

NAME, BODY = "PEACOCK TERRACE", "#0c5a66"


def pictures():
    yield tile(
        "ridurazoz",
        NAME,
        "#ffeec0 0,#2a9aa0 .5,#141c30 1",
        BODY,
        trio("peacock", "bottle-with-popping-cork", "clinking-glasses"),
    )
    yield heading("ridurazoz", NAME, BODY)
