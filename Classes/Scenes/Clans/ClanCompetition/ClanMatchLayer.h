/*
 * Declares the league list, which opens at a given level and reloads that level until the player
 * picks another.
 */
#pragma once
#include "Model/Clans/ClanCompetition/ClanCompetitionModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Clan/ClanPage.h"

// The matches of the clan league, with a tab for each of its levels.
class ClanMatchLayer : public ClanPage {
 public:
  // Levels run from 1 to this number, which also serves as the level opened from the season's
  // result page.
  static constexpr int kLevels = 4;
  explicit ClanMatchLayer(int level = 1) : level_(level) {}
  bool init() override;
  void onEnter() override;

 private:
  void markTab(int level);
  void selectedMatchTypeEvent(Widget* tab);
  void requestMatchInfo(int level);
  void onMatchInfoCb(ClanCompetitionModel& model);
  void askForNews() { requestMatchInfo(level_); }
  void fillRow(Widget& row, size_t index);
  void matchInfoEvent(size_t index);
  void guizeBtnCallback();

  // level_ belongs to the matches listed, requestedLevel_ to the request last accepted; they
  // differ while a newly chosen level is loading.
  int level_, requestedLevel_ = 0;
  std::vector<CheckBox*> tabs_;
  std::vector<Ref<ClanMatchListVo>> matches_;
  RowList* rows_ = nullptr;
  Pending<ClanCompetitionModel> request_;
};
