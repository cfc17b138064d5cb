/*
 * Declares the group stage screens of both finals: a shared base with the group tabs, the table
 * and a page of matches, and one subclass for each cup. A subclass builds its own page of matches
 * and hands it to the base through addMatches(). request() then sends the model's xiaozuInfo for a
 * group and names onXiaozuInfoCb() as the receiver of the response. The euro cup splits a group's
 * matches by week, while the stars league puts them in one list.
 */
#pragma once
#include "Model/Countries/CupFinals/CsFinalModel.h"
#include "Model/Countries/CupFinals/StarsFinalModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Common/Competition/SchedulePage.h"
#include "Scenes/Common/Competition/Standings.h"
#include "Scenes/Countries/CupFinals/FinalsKind.h"

class GroupTabs;

// The group stage of a cup's finals: table and matches of one group.
class FinalsGroups : public CompetitionHome {
 protected:
  FinalsGroups(const FinalsStage& stage, int groups, int firstRanks);
  // Returns the page in its own type, so that a subclass can keep a typed pointer for setParam()
  // while the base knows it only as a GroupPage.
  template <class T>
  T* addMatches(const Ref<T>& page) {
    addMatchPage(page);
    return page.get();
  }
  void showTable(const Dictionary<CseuMatchRankVo>& ranks);
  void feed() override;

 private:
  void addMatchPage(const Ref<GroupPage>& page);

  int count_;
  GroupTabs* tabs_;
  Standings* table_;
  // Starts as null, because a subclass can hand over its page only after this base has been built.
  GroupPage* matches_ = nullptr;
};

// The matches of a group in the euro cup, week by week.
class CsFinalXiaozuMain : public SchedulePage {
 public:
  CsFinalXiaozuMain();
  void setParam(int matchLevel, const Dictionary<Dictionary<CseuMatchVo>>& levels);

 private:
  std::vector<Fixture> fixturesOfWeek(int week) const override;
  void viewMatchBtnCallback(const Fixture& fixture) { kEuroFinals.view(fixture.matchId); }
  Dictionary<Dictionary<CseuMatchVo>> levels_;
};

class CsFinalGroups : public FinalsGroups {
 public:
  explicit CsFinalGroups(const FinalsStage& stage);

 private:
  // The result of send() is passed on to the caller, and the group becomes the argument of the
  // model's request.
  bool request(int group) override {
    return request_.send(this, &CsFinalGroups::onXiaozuInfoCb, &CsFinalModel::xiaozuInfo, group);
  }
  void onXiaozuInfoCb(CsFinalModel& model);

  int matchLevel_;
  CsFinalXiaozuMain* schedule_;
  Pending<CsFinalModel> request_;
};

// All matches of a group in the stars league, in one list.
class StarsFinalXiaozuMain : public GroupPage {
 public:
  StarsFinalXiaozuMain();
  void setParam(const Dictionary<CseuMatchVo>& matches);

 private:
  void showRow(Widget& row, const Fixture& fixture);
  void viewMatchBtnCallback(const Fixture& fixture) { kStarsFinals.view(fixture.matchId); }
  FixtureList* list_;
};

class StarsFinalGroups : public FinalsGroups {
 public:
  explicit StarsFinalGroups(const FinalsStage& stage);

 private:
  bool request(int group) override {
    return request_.send(this, &StarsFinalGroups::onXiaozuInfoCb, &StarsFinalModel::xiaozuInfo, group);
  }
  void onXiaozuInfoCb(StarsFinalModel& model);

  StarsFinalXiaozuMain* list_;
  Pending<StarsFinalModel> request_;
};
