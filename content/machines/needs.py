"""What the program asks of a machine's package. A machine's `needs.py` may have MACHINE and BONUS, one for each half."""

from dataclasses import dataclass, field


@dataclass(frozen=True)
class Needs:
    pictures: tuple = ()
    frames: dict = field(default_factory=dict)  # frame list or animation: the fewest frames that its cues need
    labels: dict = field(default_factory=dict)  # animation: its labels
    sounds: tuple = ()
    settings: dict = field(default_factory=dict)  # path in the machine's XML: its text, or None for any

    def unmet(self, contents, sounds, settings):
        """What is lacking, given the modules' contents, the sounds' names and the root of the XML."""
        drawn = {piece.texture.id for part in contents for piece in part.pieces}
        played = {each.id: each for part in contents for each in (*part.animations, *part.movies)}
        yield from (f"picture {name}" for name in self.pictures if name not in drawn)
        for name, count in self.frames.items():
            if not (played[name].length >= count if name in played else {f"{name}_{n}" for n in range(count)} <= drawn):
                yield f"{count} frames of {name}"
        for name, labels in self.labels.items():
            if name not in played:
                yield f"animation {name}"
            else:
                yield from (f"label {label} in {name}" for label in labels if label not in played[name].labels)
        yield from (f"sound {name}" for name in self.sounds if name not in sounds)
        for path, text in self.settings.items():
            if settings.find(path) is None or text not in (None, settings.findtext(path).strip()):
                yield f"setting {path}" + f" = {text}" * (text is not None)
