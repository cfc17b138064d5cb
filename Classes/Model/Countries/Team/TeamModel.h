#pragma once
#include "Model/Countries/Team/TeamVo.h"
#include "Model/Squads/Lineup/SavedLineupModel.h"

// Requests for teams of several clubs: joining and leading one, and the lineups of its clubs.
class TeamModel : public SavedLineupModel {
  using Self = TeamModel;

 public:
  static constexpr int kNotInTeam = 8349;

  OwnTeamVo team;
  Dictionary<TeamVo> teamDic;          // teams that the club can join, by id
  Dictionary<TeamMemberVo> memberDic;  // by index

  bool info(Call<> done) { return post(1436, &Self::infoCb, done); }
  bool create(int icon, const std::string& name, Call<> done) {
    return post(1437, {{"icon", icon}, {"name", name}}, done);
  }
  bool join(int id, Call<> done) { return post(1438, {{"id", id}}, done); }
  bool modifyIocn(int icon, Call<> done) { return post(1439, {{"icon", icon}}, &Self::modifyIconCb, done); }
  bool modifyNotice(const std::string& notice, Call<> done) { return post(1440, {{"notice", notice}}, done); }
  bool memberList(Call<> done) { return post(1441, &Self::memberListCb, done); }
  bool memberLineupView(const std::string& friendUid, Call<> done) {
    return post(1442, {{"friendUid", friendUid}}, &Self::lineupCb, done);
  }
  bool lineup(Call<> done) { return post(1443, &Self::lineupCb, done); }
  // Makes the club's current lineup the one for the team's matches, and loads it.
  bool lineupSync(Call<> done) { return post(1444, &Self::lineupCb, done); }

 private:
  void infoCb(const Json::Value& data);
  void modifyIconCb(const Json::Value& data);
  void memberListCb(const Json::Value& data);
  void lineupCb(const Json::Value& data) { readSavedLineup(data, {.more = cardFields::kCondition}); }
};
