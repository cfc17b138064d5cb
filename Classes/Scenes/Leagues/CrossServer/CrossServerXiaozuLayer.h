/*
 * Supplies what CompetitionHome leaves to its screens for the group stage: the request for a
 * group, the handling of its response and the setting of the picker.
 */
#pragma once
#include "Model/Leagues/CrossServer/CrossServerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"

struct Fixture;
class FixtureList;
class GroupPage;
class Standings;

// Fixtures and table of the championship's groups, A to H.
class CrossServerXiaozuLayer : public CompetitionHome {
 public:
  explicit CrossServerXiaozuLayer(int group) : CompetitionHome(group) {}
  bool init() override;

 private:
  bool request(int group) override;
  void onXiaozuInfoCb(CrossServerModel& model);
  void feed() override;
  // Both update methods leave the picker alone; the callback calls feed() after them.
  void updateXiaozuData(const Dictionary<MatchKuafuVo>& matches);
  void updateRankData(const Dictionary<MatchKuafuRankVo>& ranks);
  void viewMatchBtnCallback(const Fixture& fixture);

  // The three views are created in init() and are null before it, so feed() and the callbacks rely
  // on init() having run.
  GroupPage* groups_ = nullptr;
  FixtureList* fixtures_ = nullptr;
  Standings* table_ = nullptr;
  Pending<CrossServerModel> model_;
};
