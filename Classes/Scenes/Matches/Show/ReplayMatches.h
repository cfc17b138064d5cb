#pragma once
#include "Model/Matches/Show/MatchViewModel.h"
#include "engine/scene/layer.h"

// Matches whose answer tells both teams. Screen and call back may be none.
using Replayed = Call<MatchViewModel&>;

// "report": the scripts show it as one; MatchUtil tells them more. The league's serves cups and guild battles too.
bool startLeaguePvpMatch(Node* screen, int matchId, Replayed done = {}, bool report = false);
bool startSummitPvpMatch(Node* screen, int matchId, Replayed done = {}, bool report = false);
bool startEmailPvpMatch(Node* screen, int matchId, Replayed done = {});
bool startKuafuPvpMatch(Node* screen, int matchId, Replayed done = {});
bool startStarsPvpMatch(Node* screen, int matchId, Replayed done = {});
// The team league too. It calls back after a failure as well.
bool startCSEUFinalPvpMatch(Node* screen, int matchId, Replayed done = {});
bool startClanPvpMatch(Node* screen, int matchId, Replayed done = {});  // points match and world cups too

// The server knows the opponent.
bool startCSEUFriendPvpMatch(Node* screen, Replayed done = {});
bool startCSEULadderPvpMatch(Node* screen, Replayed done = {});
bool startStarsPrepareMatch(Node* screen, Replayed done = {});

// In place of the running scene; it leads on to the choice of a club.
bool startFirstMatch(Node* screen);
