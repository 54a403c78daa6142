"""The pay lines of each grid: a line is its row on each reel, top row 0."""

from itertools import product

# The buttons stand in a fixed order, five beside each row on either side. Each line touches the row of its button.
BUTTON_ORDER = (4, 28, 2, 24, 20, 16, 10, 1, 11, 17, 13, 21, 3, 29, 5,
                14, 26, 18, 12, 9, 22, 6, 30, 7, 23, 8, 19, 25, 27, 15)  # fmt: skip
WITH_BUTTONS = """
    11111 00000 22222 01210 21012 10001 12221 00122 22100 12101
    10121 01110 21112 01010 21212 11011 11211 00200 22022 02220
    20002 12021 10201 02020 20202 21000 01222 00012 22210 10101
"""
OF_THREE_REELS = "111 000 222 012 210 010 212 101 121"

FIRST = {(5, 3): WITH_BUTTONS, (3, 3): OF_THREE_REELS}


def roughness(line):
    """Calm and symmetric lines come first."""
    steps = [abs(a - b) for a, b in zip(line, line[1:])]
    return max(steps), line != line[::-1], sum(steps), line


def pay_lines(reels, rows, count):
    """The well-known lines of a grid; then the calmest others, spread evenly over the ways in which a win can begin."""
    lines = [tuple(map(int, word)) for word in FIRST.get((reels, rows), "").split()]
    others = sorted(set(product(range(rows), repeat=reels)) - set(lines), key=roughness)
    while len(lines) < count:
        beginnings = [line[:3] for line in lines]
        lines.append(min(others, key=lambda line: (roughness(line)[0] > 1, beginnings.count(line[:3]))))
        others.remove(lines[-1])
    return [list(line) for line in lines[:count]]
