"""What is for sale, from a few coins to a crowned chest."""

from builder.sheet import Picture
from kit import Art

ATLAS = "gui"

WIDTH, GROUND = 272, 122

# Piles of coins as (distance from the middle, coins), and what stands between them as (thing, distance, size).
PILES = [
    ([(-30, 3), (32, 2)], []),
    ([(-54, 2), (54, 3), (0, 5)], []),
    ([(-66, 4), (66, 3)], [("money-bag", 0, 92)]),
    ([(-84, 5), (84, 5)], [("money-bag", -30, 88), ("money-bag", 32, 80)]),
    ([(-86, 3), (86, 4)], [("chest", 0, 82)]),
    ([(-98, 6), (98, 6), (-64, 2), (64, 2)], [("treasure", 0, 84)]),
]


def pile(size, stacks, things):
    art = Art(WIDTH, GROUND + 12)
    middle = WIDTH / 2
    for x, coins in stacks:
        art.stack(middle + x, GROUND - 10, 28, coins)
    for thing, x, height in things:
        if thing == "money-bag":
            art.icon(thing, middle + x, GROUND - 44, height)
        else:
            crowned = thing == "treasure"
            art.chest(middle, GROUND - 44, height, "#7a2fd0" if crowned else "#c2185b", True, "#e8255f")
            if crowned:
                art.crown(middle, GROUND - 66, 52)
    art.coin(middle - 34 - size * 7, GROUND - 4, 13, -18)
    art.coin(middle + 18 + size * 8, GROUND - 2, 12, 14)
    return art


def pictures():
    for size, (stacks, things) in enumerate(PILES):
        yield Picture(f"shop.tabPageCoins.Coins_{size}", pile(size, stacks, things), trim=False)
