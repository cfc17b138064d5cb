#pragma once
#include "Model/Matches/Haomen/MatchesHaomenModel.h"
#include "Model/Matches/Haomen/MatchesNewHaomenPveModel.h"
#include "engine/scene/layer.h"

// "name" is the opponent's. The club has its new prestige, or its new diamonds, before the call back.
bool startNewHaomenPveMatch(Node* screen, const std::string& name, Call<MatchesNewHaomenPveModel&> done);
bool startHaomenPveMatch(Node* screen, const std::string& name, int matchId, Call<MatchesHaomenPveModel&> done);
