"""What a client downloads of a machine: its settings, and a pack of pictures and sounds."""

import colorsys
import importlib
import xml.etree.ElementTree as xml
from types import SimpleNamespace

from builder import archive, sheet, sources
from machines import needs
from machines.description import FOLDER, MYSTERY
from styles import recipe as styles

SHOWN_AS = {MYSTERY: 13}  # the reels know the two mystery symbols as one
HIDDEN_ROWS = 3  # that a reel keeps in its queue beside those that show
NAMED_SHEETS = "styles/*.xml", "bonus/*.xml"  # found by their own names, not by the machine's


def module(machine, name):
    return importlib.import_module(f"machines.{machine.name}.{name}")


def picture_modules(machine):
    """art.py, whatever else in its folder has pictures and names no atlas of the interface, and their TRACERS."""
    found = (each for name in machine.art_folders for each in sources.modules(f"machines/{name}", having="pictures"))
    own = [each for each in found if not hasattr(each, "ATLAS")]
    return own + [tracers_of(each) for each in own if hasattr(each, "TRACERS")]


def tracers_of(art):
    """They go into the atlas like a module of their own."""
    parts = {name: getattr(art.TRACERS, name) for name in ("pictures", "ANIMATIONS", "MOVIES")}
    return SimpleNamespace(__name__=f"{art.__name__}.TRACERS", __file__=art.__file__, **parts)


def bonus_modules(machine, having):
    """Of its folder bonus/: those with pictures() make the bonus atlas, those with SOUNDS its sounds."""
    return sources.modules(f"machines/{machine.name}/bonus", having)


def element(parent, tag, **children):
    node = xml.SubElement(parent, tag)
    for name, value in children.items():
        xml.SubElement(node, name).text = str(value)
    return node


def vivid(colour):
    """A pale one would be lost on pale reels."""
    hue, lightness, saturation = colorsys.rgb_to_hls(*(int(colour[i : i + 2], 16) / 255 for i in (1, 3, 5)))
    rgb = colorsys.hls_to_rgb(hue, min(lightness, 0.55), max(saturation, 0.7))
    return "".join(f"{round(255 * part):02x}" for part in rgb)


def settings(machine):
    """The house's sections, the machine's own in their place, and those that follow from its description."""
    classic = [FOLDER / "parts/classic.xml"] * machine.is_classic
    paths = FOLDER / "house.xml", *classic, machine.folder / "settings.xml"
    sections = {section.tag: section for path in paths if path.exists() for section in xml.parse(path).getroot()}
    root = xml.Element("Machine")
    xml.SubElement(root, "Template").text = machine.template_name
    root.extend(sections.values())
    if zone := module(machine, "art").STAGE.safe_zone:
        xml.SubElement(sections["GeneralSettings"], "boundSettings").text = ",".join(map(str, zone))

    if machine.is_classic:
        brackets = ",".join(map(str, module(machine, "music").BAND.count_ups()))
        xml.SubElement(sections["WinSfx"], "WinDurationBrackets").text = brackets

    look = module(machine, "art").LOOK
    announcement = sections.get("Announcement")
    announcement = element(root, "Announcement") if announcement is None else announcement
    xml.SubElement(announcement, "Rays", burst=vivid(look.stone), light=look.light.strip("#"))

    symbols, voices = element(root, "Symbols"), element(element(root, "SymbolSfx"), "Symbols")
    sounds, looks = module(machine, "music").SOUNDS, module(machine, "art").SYMBOLS
    for symbol in machine.data["symbols"]:
        name = symbol["picture"]
        machine.demand(name in looks, f"art.py draws no symbol {name!r}")
        server_id = SHOWN_AS.get(symbol["id"], symbol["id"])
        element(
            symbols, "Symbol", SrvId=server_id, Id=name, Name=name, LoopAnimation="true", LoopSkipFirstFrame="false"
        )
        voice = element(voices, "Symbol", Id=name)
        if f"Symbol{name}" in sounds:
            xml.SubElement(voice, "WinSfx").text = f"Symbol{name}.somesfx"
        if looks[name].announces:
            landings = element(voice, "AnticipationReelSfxs")
            for reel in range(machine.template["reels"]):
                xml.SubElement(landings, "sfxReel").text = f"Bonus{reel + 1}.somesfx"

    stops = xml.SubElement(root, "NiceReelStops", adjust=str(machine.template["rows"] + HIDDEN_ROWS))
    for indexes in machine.tuning["quietStops"]:
        xml.SubElement(stops, "stops").text = ",".join(map(str, indexes))
    xml.indent(root)
    return xml.tostring(root, encoding="utf-8")


def mark(machine):
    """Changes with all that its packs are made from."""
    modules = (*picture_modules(machine), module(machine, "music"))
    modules += (*bonus_modules(machine, "pictures"), *bonus_modules(machine, "SOUNDS"))
    names = "styles.xml", "machine.toml", "settings.xml", "needs.py", *NAMED_SHEETS
    tables = [path for name in names for path in machine.folder.glob(name)]
    tables += [FOLDER / "parts/dialogs.xml", FOLDER / "house.xml", FOLDER / "parts/classic.xml"]
    return " ".join(
        [sources.fingerprint(tables), sources.of_module(__file__), *(sources.of_module(m.__file__) for m in modules)]
    )


def style_sheet(machine, drawn):
    """The rows of the shared dialogs, if it draws those; each of its own takes the place of the one with its id."""
    sheets = [styles.join([FOLDER / "parts/dialogs.xml"])] * ("ui.bg" in drawn)
    sheets += [styles.join([path]) for path in machine.folder.glob("styles.xml")]
    root = xml.Element("styles")
    root.extend({row.get("id"): row for each in sheets for row in xml.fromstring(each)}.values())
    return xml.tostring(root, encoding="unicode") if sheets else None


def check(machine, half, contents, sounds):
    own = getattr(module(machine, "needs"), half, None) if (machine.folder / "needs.py").exists() else None
    given = contents, sounds, xml.fromstring(settings(machine))
    unmet = [*(own.unmet(*given) if own else ()), *(needs.unmet(machine, *given) if half == "MACHINE" else ())]
    machine.demand(not unmet, f"its package lacks: {', '.join(unmet)}")


def sound_files(workshop, folder, modules):
    """OGG, under names that the loader keeps as they are."""
    return {
        f"{folder}/{name}.somesfx": sound
        for each in modules
        for name, sound in workshop.sounds(each, "SOUNDS").items()
    }


def machine_half(workshop, machine):
    modules, music = picture_modules(machine), module(machine, "music")
    contents = [sheet.contents(workshop, each, sheet.DOWNLOADED) for each in modules]
    drawn = {piece.texture.id for part in contents for piece in part.pieces}
    check(machine, "MACHINE", contents, music.SOUNDS)

    named = sorted(path for name in NAMED_SHEETS for path in machine.folder.glob(name))
    metadata = {f"{path.stem}.styles": styles.join([path]).decode() for path in named}
    if rows := style_sheet(machine, drawn):
        metadata[f"{machine.name}.styles"] = rows
    machine.demand(rows or b"<AnnounceFreeSpins" not in settings(machine), "its dialogs of free spins have no styles")
    atlas = sheet.build(workshop, modules, sheet.DOWNLOADED, metadata)
    return {"machine/machine.ztex": atlas} | sound_files(workshop, "machine", [music])


def bonus_half(workshop, machine):
    modules, scores = bonus_modules(machine, "pictures"), bonus_modules(machine, "SOUNDS")
    if not modules:
        machine.demand(not machine.has_bonus or machine.name != machine.template_name, "bonus/ draws no pictures")
        return {}
    contents = [sheet.contents(workshop, each, sheet.DOWNLOADED) for each in modules]
    check(machine, "BONUS", contents, {name for each in scores for name in each.SOUNDS})
    return {"bonus/bonus.ztex": sheet.build(workshop, modules, sheet.DOWNLOADED)} | sound_files(workshop, "bonus", scores)


def pack(workshop, machine):
    return archive.resource_pack(machine_half(workshop, machine) | bonus_half(workshop, machine))
