"""The sounds and the music that the program carries with it, each under the name that it asks for."""

from sounds import effects, music

USES = ()


def files(workshop):
    made = {
        **effects.ALL,
        "LobbyMusicLoopS": music.lobby,
        "MachineLoadingS": music.machine_loading,
    }
    return {f"sounds/{name}.ogg": make for name, make in made.items()}
