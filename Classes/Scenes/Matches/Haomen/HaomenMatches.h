#pragma once
#include "Model/Matches/Haomen/MatchesHaomenModel.h"
#include "Model/Matches/Haomen/MatchesNewHaomenPveModel.h"
#include "engine/scene/layer.h"

// The club's new prestige or diamonds are written into team state before "done" is called. "name": the opponent's name.
bool startNewHaomenPveMatch(Node* screen, Call<MatchesNewHaomenPveModel&> done);
bool startHaomenPveMatch(Node* screen, const std::string& name, int matchId, Call<MatchesHaomenPveModel&> done);
