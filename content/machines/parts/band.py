"""The tunes and stings that every machine needs, played in its own key and on its own instruments."""

from dataclasses import dataclass
from functools import partial

from machines.parts.tunes import PALACE, Tunes
from sounds.studio import GLASS, METAL, ORCHESTRA, TIMPANI, WOOD
from sounds.studio import Part, air, effect, hertz, mix, perform, room, struck

WINS = ("", "V", "IV V", "I vi IV V", "I IV I V vi IV V", "I vi IV V I IV vi V IV V")  # what leads to the last chord
LANDINGS = "C5+G5", "E5+C6", "G5+E6", "C6+G6", "E6+C7"
WIND_UPS = {
    "FreeSpinAnticipation": (("E4 G4", "C5+E5"), ("G4 B4", "D5+G5"), ("C5 E5 G5", "E5+C6")),
    "BonusAnticipation": (("C5 A4", "F4+C5"), ("D5 B4", "G4+D5"), ("G5 E5 C5", "C5+G5")),
}
CLIMB = "G3+B3+D4 G#3+C4+D#4 A3+C#4+E4 A#3+D4+F4 B3+D#4+F#4 C4+E4+G4 C#4+F4+G#4 D4+G4+B4".split()


def reel_stop(*layers):
    """Whatever stands for a reel that stops: it is heard most often, and equally loud at all machines."""
    return effect(mix(*layers), -20)


@dataclass(frozen=True)
class Band:
    up: int  # semitones from C to its key
    tempo: int
    lead: int
    sparkle: int
    chords: int
    bass: int
    tunes: Tunes = PALACE

    def part(self, instrument, level, score, start=0.0, force=0.75, pan=0.0):
        return Part(instrument, level, pan).play(self.tunes.say(score), start, force, self.up)

    def ring(self, material, name, decay):
        return struck(material, hertz(self.tunes.say(name)) * 2 ** (self.up / 12), decay)

    def finish(self, parts, level=-18.0):
        return effect(room(perform(parts, self.tempo), 0.35), level, fade=0.4)

    def count_ups(self):
        """How long the count of each win runs: up to the last chord of its tune."""
        return [round((1 + 4 * len(bars.split())) * 60 / self.tempo, 2) for bars in WINS]

    def win(self, progression):
        """Its last chord rings for two seconds, which the count-up does not wait for. Larger wins are louder."""
        lead, sparkle = Part(self.lead, 0, -0.1), Part(self.sparkle, -6, 0.4)
        chords, bass, drums = Part(self.chords, -5, -0.3), Part(self.bass, -4), Part(ORCHESTRA, -13)
        at, say = 1.0, self.tunes.say
        sparkle.play(say("C5:.25 E5 G5 B5"), 0, 0.7, self.up)
        for name in progression.split():
            chord, low, figure = self.tunes.bars[name]
            lead.play(figure, at, 0.8, self.up - 12)
            sparkle.play(figure, at, 0.6, self.up)
            chords.play(f"-:.5 {chord} " * 4, at, 0.65, self.up)
            bass.play(f"{low} {low}", at, 0.8, self.up)
            drums.play(self.tunes.drums, at, 0.6)
            at += 4
        lead.play(say("E5+C6:3"), at, 0.85, self.up - 12)
        sparkle.play(say("C6:.167 E6 G6 C7:3"), at, 0.7, self.up)
        chords.play(say("C4+E4+G4+C5:3"), at, 0.75, self.up)
        bass.play("C2:3", at, 0.85, self.up)
        level = -20.5 + 0.5 * min(len(progression.split()), 7)
        return self.finish([lead, sparkle, chords, bass] + [drums.play("49:3", at, 0.7)] * bool(progression), level)

    def fanfare(self, call, last):
        beats = sum(length for _, length, _, _ in Part(0).play(call).notes)
        return self.finish(
            [
                self.part(self.lead, 0, f"{call} {last}:3", force=0.85),
                self.part(self.chords, -4, "C4+E4+G4+C5:3", beats),
                self.part(self.sparkle, -5, "C5:.125 E5 G5 C6 E6 G6 C7:2", beats - 0.5, pan=0.4),
                self.part(TIMPANI, -4, "G2:.25 G2 C3:2", beats - 0.5),
                Part(ORCHESTRA, -10).play("49:3", beats, 0.7),
            ],
            -17,
        )

    def run(self, score, level=-20.0):
        return self.finish([self.part(self.sparkle, 0, score), self.part(self.chords, -12, score, force=0.5)], level)

    def landing(self, chord):
        """A symbol lands that may start a feature."""
        return self.finish(
            [self.part(self.sparkle, 0, f"{chord}:1.5", force=0.9), self.part(self.lead, -4, f"{chord}:.5")]
        )

    def ping(self):
        """A small win in free spins is a run of these, eight a second, over the music."""
        bell = mix((0, 1, self.ring(GLASS, "G6", 0.35)), (0, 0.4, self.ring(METAL, "C6", 0.2)))
        return effect(bell, -25)

    def shimmer(self):
        """Over the voice of a line that a wild has helped."""
        notes = [
            (0.045 * step, 1 - 0.1 * step, self.ring(GLASS, name, 0.6))
            for step, name in enumerate("C6 E6 G6 C7 E7 G7".split())
        ]
        rush = air(0.6, ((0, 2500, 0), (0.4, 7000, 1), (1, 9000, 0)), 0.5, pan=(-0.5, 0.5))
        return effect(room(mix(*notes, (0, 0.12, rush)), 0.3), -25, fade=0.3)

    def wind_up(self, run, chord):
        """A symbol that counts towards a feature: each lands higher than the one before."""
        beats = 0.125 * len(run.split())
        return self.finish(
            [
                self.part(self.sparkle, 0, f"{run.replace(' ', ':.125 ', 1)} {chord}:1.5", force=0.9),
                self.part(self.lead, -3, f"{chord}:.75", beats, force=0.85),
                self.part(TIMPANI, -6, "C3:1"),
            ]
        )

    def build_up(self):
        """A roll that climbs for six seconds at any tempo, and is cut off when the reel lands."""
        chords, sparkle, drum = Part(self.chords, 0, -0.2), Part(self.sparkle, -7, 0.3), Part(TIMPANI, -5)
        for step, chord in enumerate(CLIMB):
            force = 0.55 + 0.4 * step / len(CLIMB)
            low, *_, high = chord.split("+")
            chords.play(f"{chord}:.125 " * 8, step, force, self.up)
            sparkle.play(f"{low}:.125 {high} " * 4, step, force, self.up + 12)
            drum.play("G2:.125 " * 8, step, force, self.up)
        return effect(room(perform([chords, sparkle, drum], 80), 0.3), -18, fade=0.4)

    def latch(self):
        thud = struck(WOOD, 98, 0.22, bend=0.5)
        return reel_stop((0, 1, thud), (0, 0.35, struck(WOOD, 560, 0.05)), (0.004, 0.1, self.ring(GLASS, "C6", 0.3)))

    def spin_start(self):
        rush = air(0.45, ((0, 300, 0), (0.4, 1500, 1), (1, 3200, 0)), 0.6, pan=(-0.4, 0.4))
        return effect(mix((0, 0.6, struck(METAL, 900, 0.05)), (0.02, 0.5, rush), (0, 0.5, struck(WOOD, 180, 0.1))), -19)

    def page(self):
        return effect(air(0.22, ((0, 1200, 0), (0.3, 4200, 1), (1, 2000, 0)), 0.7, pan=(0.4, -0.4)), -26)

    def feature_sounds(self):
        """For machines with respins or mystery symbols."""
        return {
            "Respin": self.spin_start,
            "RespinTrigger": partial(self.run, "G5:.167 C6 G5 C6 E6+G6:1"),
            "Mystery": partial(self.run, "C6:.125 E6 G6 B6 D7:.75", -23),
        }

    def sounds(self):
        """By their names in the package."""
        call = self.tunes.call
        return {
            **{f"Win{number}": partial(self.win, bars) for number, bars in enumerate(WINS, 1)},
            **{f"Bonus{number}": partial(self.landing, chord) for number, chord in enumerate(LANDINGS, 1)},
            **{
                f"{stem}{number}": partial(self.wind_up, *notes)
                for stem, series in WIND_UPS.items()
                for number, notes in enumerate(series, 1)
            },
            "ScatterAnticipation": partial(self.wind_up, "E5 G5 C6", "G5+E6"),
            "Anticipation": self.build_up,
            "ReelStop": self.latch,
            "ComboWild": self.shimmer,
            "FreespinsWintunePing": self.ping,
            "SpinStart": self.spin_start,
            "PayTablePage": self.page,
            "PayTableOpen": partial(self.run, call("PayTableOpen"), -23),
            "TakeWin": partial(self.run, call("TakeWin")),
            "ScatterEnd": partial(self.run, call("ScatterEnd")),
            "FiveInRow": partial(self.fanfare, call("FiveInRow"), "E5+G6"),
            "FreeSpinsStart": partial(self.fanfare, call("FreeSpinsStart"), "E5+C6"),
            "FreeSpinsEndDialog": partial(self.fanfare, call("FreeSpinsEndDialog"), "E5+C6"),
        }
