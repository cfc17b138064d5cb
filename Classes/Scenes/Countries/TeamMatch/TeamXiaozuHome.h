/*
 * Declares the group stage of the team league: a screen that requests one group at a time, and the
 * page with its fixtures. The screen hands all rounds of a response to the page, which then picks
 * the matches of a single round itself.
 */
#pragma once
#include "Model/Countries/TeamMatch/TeamMatchModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Common/Competition/SchedulePage.h"

class Standings;

// The matches of a group, round by round.
class TeamXiaozuMain : public SchedulePage {
 public:
  TeamXiaozuMain();
  void setParam(int round, const Dictionary<Dictionary<TeamMatchVo>>& rounds);

 private:
  std::vector<Fixture> fixturesOfWeek(int round) const override;
  void showRow(Widget& row, const Fixture& fixture);
  void viewMatchBtnCallback(const Fixture& fixture);
  // A copy of the last response, so that changing the round needs no new request.
  Dictionary<Dictionary<TeamMatchVo>> rounds_;
};

// The group stage of the team league: table and matches of one group.
class TeamXiaozuHome : public CompetitionHome {
 public:
  TeamXiaozuHome(int matchLevel, int group) : CompetitionHome(group), matchLevel_(matchLevel) {}
  bool init() override;

 private:
  bool request(int group) override {
    // The result of send() goes back to the base class, which started the request.
    return request_.send(this, &TeamXiaozuHome::onXiaozuInfoCb, &TeamMatchModel::xiaozuInfo, group);
  }
  void onXiaozuInfoCb(TeamMatchModel& model);
  void feed() override;

  // The round that the fixtures open with. Values outside 1 to 6 open round 6.
  int matchLevel_;
  Standings* table_ = nullptr;
  TeamXiaozuMain* matches_ = nullptr;
  Pending<TeamMatchModel> request_;
};
