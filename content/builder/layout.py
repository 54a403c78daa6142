"""Finds places for rectangles on pages."""

LIMIT = 2048  # the largest page that every phone takes


def arrange(sizes, limit=LIMIT, together=()):
    """A place for each (width, height): a list of (page, x, y), and each page's (width, height).

    First those whose indexes are in `together`, then the others, and of both the tall ones first. Each goes to the
    lowest place of the skyline, on the first page that has room.
    """
    places, pages = [None] * len(sizes), []
    for i in sorted(range(len(sizes)), key=lambda i: (i not in together, -sizes[i][1], -sizes[i][0])):
        width, height = sizes[i]
        if width > limit or height > limit:
            raise ValueError(f"a picture of {width} x {height} fits no page")
        for number, skyline in enumerate(pages):
            if place := lowest(skyline, width, height, limit):
                break
        else:
            number, skyline = len(pages), [(0, 0, limit)]
            pages.append(skyline)
            place = 0, 0
        raise_skyline(skyline, place[0], width, place[1] + height)
        places[i] = (number, *place)
    return places, [extent(number, places, sizes) for number in range(len(pages))]


def extent(number, places, sizes):
    """What a page needs, in steps of 4 pixels."""
    on = [(x + w, y + h) for (page, x, y), (w, h) in zip(places, sizes) if page == number]
    return tuple((max(side) + 3) // 4 * 4 for side in zip(*on))


def lowest(skyline, width, height, limit):
    """The lowest, then leftmost place on a skyline of (x, height, width) steps."""
    best = None
    for i, (x, _, _) in enumerate(skyline):
        if x + width > limit:
            break
        top, room = 0, 0
        for _, step, span in skyline[i:]:
            top, room = max(top, step), room + span
            if room >= width:
                break
        if top + height <= limit and (best is None or top < best[1]):
            best = x, top
    return best


def raise_skyline(skyline, left, width, top):
    steps = []
    for x, step, span in skyline:
        end = x + span
        if x < left:
            steps.append((x, step, min(end, left) - x))
        if x <= left < end:
            steps.append((left, top, width))
        if end > left + width:
            start = max(x, left + width)
            steps.append((start, step, end - start))
    skyline[:] = steps
