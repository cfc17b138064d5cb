/*
 * Declares a screen that keeps the matches of the latest answer and shows them in list_, with the
 * goals on board_.
 */
#pragma once
#include <vector>

#include "Model/Matches/Haomen/MatchesNewHaomenModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Matches/Haomen/HaomenScreen.h"

// The day's matches, and the progress of its nine goals.
class NewMatchesHaomenRecord : public HaomenScreen {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onZhanjiListCb(MatchesNewHaomenModel& model);
  void updateGoal(const NewHaomenZhanjiCbVo& record);
  void fill(Node& row, size_t index);

  // Row i shows matches_[i]. A failed answer leaves the old entries in place.
  std::vector<Ref<NewHaomenMatchListVo>> matches_;
  Sprite* board_ = nullptr;
  MixedRowList* list_ = nullptr;
  Pending<MatchesNewHaomenModel> record_;
};
