"""The pictures of the whole program: what the start needs, and the rest of the interface."""

from builder import archive, sheet
from gui import buttons

USES = ("kit",)


def atlas(workshop, pictures, density):
    return archive.compress(sheet.build(workshop, pictures(), density).pack())


def files(workshop):
    atlases = {"guiEmbed": buttons.pictures}
    return {
        f"gui/{name}_{density}_large_etc.ztex": lambda p=pictures, d=density: atlas(workshop, p, d)
        for name, pictures in atlases.items()
        for density in sheet.DENSITIES
    }
