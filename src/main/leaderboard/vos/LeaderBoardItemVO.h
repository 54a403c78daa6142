#pragma once
#include "Vocabulary.h"

namespace client::leaderboard::vos {

// A player on a board, as he tells of himself. What he has written is no markup.
struct LeaderBoardItemVO {
    std::string naid;  // as tournaments know him: compare with Core::naid
    std::string uid;   // with the social network
    std::string name;
    std::string message;
    std::string gender;
    std::string age;  // "0" if he keeps it to himself
    std::string location;
    std::string picSupplied;  // "0" is that of the social network, any other one an avatar
    std::string xpl;          // his level

    double score = 0;
    std::string formattedScore;
    std::string tier;  // the id of a LeaderBoardTierTypesEnum
    std::string stage;
    int movement = 0;  // of a LeaderBoardStageMovementEnum

    int time = 0;

    // What his place wins; empty where it wins none.
    Value reward;
    std::string prizeBox;
    std::string prizeEnvelope;
    std::string prizePoolCr;
};
using LeaderBoardRows = std::vector<LeaderBoardItemVO>;  // the best comes first

}  // namespace client::leaderboard::vos

using client::leaderboard::vos::LeaderBoardItemVO, client::leaderboard::vos::LeaderBoardRows;
