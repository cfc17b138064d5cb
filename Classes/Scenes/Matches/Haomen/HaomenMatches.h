#pragma once
#include "Model/Matches/Haomen/MatchesHaomenModel.h"
#include "Model/Matches/Haomen/MatchesNewHaomenPveModel.h"
#include "engine/scene/layer.h"

// The club has its new prestige, or its new diamonds, before the call back. "name" is the opponent's.
bool startNewHaomenPveMatch(Node* screen, Call<MatchesNewHaomenPveModel&> done);
bool startHaomenPveMatch(Node* screen, const std::string& name, int matchId, Call<MatchesHaomenPveModel&> done);
