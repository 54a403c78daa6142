#pragma once
#include "server/Game.h"
#include "server/features/Language.h"

namespace server::features {

// What a player can do on a machine to earn the last sticker of a card. Their ids follow those of the other stickers.
constexpr int FIRST_ACHIEVEMENT = 101;

void listAchievements(const Language& language, Value& library);

// One that the machine can give; without a machine, one that every machine can.
int drawAchievement(Chance& chance, const Machine* machine);

// What is done of it after a spin, or after a pick of the gamble, of what was done before.
std::int64_t doneAfterSpin(int id, std::int64_t done, const slots::Outcome& spin);
std::int64_t doneAfterGamble(int id, std::int64_t done, bool isWon);
int percentDone(int id, std::int64_t done);

}  // namespace server::features
