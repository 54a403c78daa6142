"""Those whom the father of the gods looks for. In a vase they show themselves from the waist up."""

from functools import partial

from kit.palette import GOLD, INK, mix
from kit.queen import Face
from machines.parts.figure import flesh
from machines.parts.paint import ball, inked, line
from machines.parts.people import Person, nothing, person, womans


def gown(art, skin, silk):
    """Gathered on both shoulders, and under the breast."""
    fold = mix(silk, "#5a0a5a", 0.55)
    art.path("M-8 -122V-107Q-26 -102 -32 -93L-28 -60H28L32 -93Q26 -102 8 -107V-122Z", flesh(art, skin), **inked(2.2))
    art.path("M-7.5 -115Q0 -102 7.5 -115V-108Q0 -98 -7.5 -108Z", mix(skin, "#7a1c2c", 0.45), opacity=".45")
    shape = "M-31 -96C-22 -84 -12 -72 0 -66C12 -72 22 -84 31 -96C35 -84 34 -64 27 -50C24 -38 24 -24 27 -4Q0 6 -27 -4C-24 -24 -24 -38 -27 -50C-34 -64 -35 -84 -31 -96Z"
    art.path(shape, art.lin(f"{mix(silk, fold, 0.7)} 0,{mix(silk, '#ffffff', 0.5)} .3,{silk} .6,{mix(silk, fold, 0.8)} 1", 1, 0), **inked(2.4))
    for side in -1, 1:
        line(art, f"M{side * 29} -90C{side * 28} -74 {side * 22} -60 {side * 12} -50M{side * 22} -82C{side * 20} -70 {side * 14} -60 {side * 5} -52", fold, 1.7, opacity=".6")
        line(art, f"M{side * 18} -36Q{side * 16} -20 {side * 19} -4M{side * 8} -36V-2", fold, 1.7, opacity=".6")
    art.path("M-27 -50Q0 -42 27 -50L25 -39Q0 -31 -25 -39Z", art.lin(GOLD), **inked(1.8))
    art.gem(0, -40, 5, "#38a8ff")
    line(art, "M-13 -101Q0 -84 13 -101", INK, 4.4)
    line(art, "M-13 -101Q0 -84 13 -101", "#ffd24a", 2.4)
    art.gem(0, -90, 4, "#38a8ff")


def sleeve(art, silk):
    """Of thin silk, held by a brooch."""
    fold = mix(silk, "#5a0a5a", 0.55)
    art.path("M-12 6C-17 -8 -9 -16 1 -16C13 -15 18 -2 19 14Q12 20 7 15Q0 22 -5 14Q-10 14 -12 6Z", art.lin(f"{mix(silk, '#ffffff', 0.6)} 0,{silk} .6,{mix(silk, fold, 0.6)} 1"), **inked(2))
    line(art, "M0 -9Q8 0 8 13M-3 -8Q-2 4 -5 12", fold, 1.6, opacity=".6")
    ball(art, -1, -10, 4.6, "#ffd24a", 1.5)


def diadem(art, petals):
    """With a lily over her ear."""
    for colour, width in (INK, 15), ("#c8780c", 9.5), ("#ffe27a", 5):
        line(art, "M-80 -46Q-58 -88 0 -94Q58 -88 80 -46", colour, width)
    for x, y, r in (-44, -82, 9), (44, -82, 9), (0, -100, 14):
        ball(art, x, y, r, "#ffd24a", 2.6)
    art.gem(0, -100, 9, "#38a8ff")
    with art.at(66, -50, 1.1, 24):
        for turn in range(0, 360, 60):
            with art.at(0, 0, 1, turn):
                art.path("M0 2C-15 -8 -11 -24 0 -32C11 -24 15 -8 0 2Z", art.lin(f"#ffffff 0,{mix(petals, '#ffffff', 0.8)} .5,{petals} 1"), **inked(2.4))
        ball(art, 0, 0, 7, "#ffd24a", 2)


def bangle(art):
    art.path("M-7.4 26Q0 30 7.4 26L6.6 35Q0 39 -6.6 35Z", art.lin(GOLD), **inked(1.5))


def lover(name, face, hair, iris, silk, petals):
    return person(
        name,
        Person(
            **womans(face, hair, iris), body=partial(gown, skin=face.skin, silk=silk), hips=nothing, hat=partial(diadem, petals=petals),
            cuff=bangle, shoulder=partial(sleeve, silk=silk),
        ),
    )  # fmt: skip


LOVERS = (
    lover("Lover0", Face("#ffd6b8", "laugh", "#e0385c", "#e07a9a", -2, 1.12, 5, 0.96, marks="none"), "#b8481c", "#2a98c8", "#ff7aa8", "#ff9ac4"),
    lover("Lover1", Face("#a8683e", "smile", "#b8284a", "#e0a030", 4, 1.06, 2, 0.98, marks="none", style="sleek"), "#3a2028", "#8a5a1c", "#ffc23a", "#ff8a4a"),
    lover("Lover2", Face("#f4c49c", "closed", "#d8485c", "#5a9a78", 2, 1.08, 3, 1, marks="freckles", style="braids"), "#e8b048", "#38a060", "#4ad0b0", "#b88af0"),
)  # fmt: skip
