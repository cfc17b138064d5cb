#pragma once
#include "Model/Matches/Tactical/MatchesWorldCupReviewModel.h"
#include "engine/scene/layer.h"

// The matches of MatchesWorldCupReviewModel.
using WorldCupDone = Call<MatchesWorldCupReviewModel&>;

bool startWorldCupReviewMatch(Node* screen, WorldCupDone done);
bool startWorldCupTopPvpMatch(Node* screen, WorldCupDone done);
bool startNationPvpMatch(Node* screen, WorldCupDone done);

// These call back after a failure too, before its text is shown.
bool startBestWorldCupPvpMatch(Node* screen, WorldCupDone done);
bool startTacticalPveMatch(Node* screen, int pointId, int buffId, const std::string& lookUid, WorldCupDone done);
bool startFightSpiritMatch(Node* screen, int diffGrade, WorldCupDone done);
bool startQualifyingMatch(Node* screen, int matchId, WorldCupDone done);  // played only once the opponent is ready
