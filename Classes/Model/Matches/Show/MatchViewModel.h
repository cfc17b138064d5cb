#pragma once
#include "Model/Matches/Show/MatchModel.h"

// A match whose response has both lineups, usually a match that was played before.
class MatchViewModel : public MatchModel {
 public:
  bool viewMatch(int matchId, Call<> done) { return view(1104, matchId, done); }
  // This also removes the mail that offers the match.
  bool emailViewMatch(int matchId, Call<> done) { return view(1164, matchId, done, Loading); }
  bool kuafuViewMatch(int matchId, Call<> done) { return view(1337, matchId, done); }
  // If it is the club's own match in a fuzion room, this also marks it as watched.
  bool finalViewMatch(int matchId, Call<> done) { return view(1410, matchId, done, Loading); }
  bool starPvpViewMatch(int matchId, Call<> done) { return view(1548, matchId, done); }
  bool clanPvpViewMatch(int matchId, Call<> done) { return view(1751, matchId, done); }
  bool ladderViewMatch(Call<> done) { return post(1383, &MatchViewModel::onViewMatchCb, done); }
  bool prepareFriendViewMatch(Call<> done) { return post(1411, &MatchViewModel::onViewMatchCb, done); }
  bool starViewMatch(Call<> done) { return post(1530, &MatchViewModel::onViewMatchCb, done); }

 private:
  bool view(int command, int matchId, const Call<>& done, RequestMode show = Asking);
  void onViewMatchCb(const Json::Value& data);
  static void readSide(MatchSide& team, const Json::Value& data, const std::string& side);
};
