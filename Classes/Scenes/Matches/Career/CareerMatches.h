#pragma once
#include "Model/Matches/Career/PlayerCareerPveModel.h"
#include "engine/scene/layer.h"

// The matches and sweeps of the two careers. "name": the stage's name.
using CareerDone = Call<PlayerCareerPveModel&>;

bool startPlayerPveMatch(Node* screen, const std::string& name, int matchId, CareerDone done);
bool startPlayerPveMatchSaodang(Node* screen, const std::string& name, int matchId, CareerDone done);
// Posts "saodangManyTimes" with the count. The screen has to show the result when "done" is called.
bool startPlayerCareerMatchSaodang(Node* screen, const std::string& name, int matchId, int count, CareerDone done);

bool startPveMatch(const std::string& name, int matchId);
bool startPveMatchSaodang(Node* screen, const std::string& name, int matchId);
