#pragma once
#include "Model/Matches/Show/MatchViewModel.h"
#include "engine/scene/layer.h"

// Matches whose response has both teams. "screen" and "done" may be null.
using Replayed = Call<MatchViewModel&>;

// "report": the scripts show the match as a report (see MatchUtil.h). startLeaguePvpMatch() also replays cup matches
// and guild battles.
bool startLeaguePvpMatch(Node* screen, int matchId, Replayed done = {}, bool report = false);
bool startSummitPvpMatch(Node* screen, int matchId, Replayed done = {}, bool report = false);
bool startEmailPvpMatch(Node* screen, int matchId, Replayed done = {});
bool startKuafuPvpMatch(Node* screen, int matchId, Replayed done = {});
bool startStarsPvpMatch(Node* screen, int matchId, Replayed done = {});
// Also for the team league. "done" is also called after a failure.
bool startCSEUFinalPvpMatch(Node* screen, int matchId, Replayed done = {});
bool startClanPvpMatch(Node* screen, int matchId, Replayed done = {});  // also for the points match and world cups

// The server picks the opponent.
bool startCSEUFriendPvpMatch(Node* screen, Replayed done = {});
bool startCSEULadderPvpMatch(Node* screen, Replayed done = {});
bool startStarsPrepareMatch(Node* screen, Replayed done = {});

// The match replaces the running scene. After it, the user chooses a club.
bool startFirstMatch(Node* screen);
