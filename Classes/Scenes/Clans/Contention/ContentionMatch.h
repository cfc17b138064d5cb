#pragma once
#include "Model/Clans/Contention/SocietyStadiumMatchModel.h"
#include "Scenes/Matches/Show/MatchCommon.h"

inline bool startStadiumContentionMatch(Node* screen, int positionId, Call<SocietyStadiumMatchModel&> done) {
  return MatchCommon::start({.type = MatchType::Stadium,
                             .luaTypeName = "stadiumcontention",
                             .moneyPop = OutOfMoneyPop::Grounds,
                             .coinToo = true},
                            {screen, done}, &SocietyStadiumMatchModel::match, positionId);
}
