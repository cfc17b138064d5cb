#pragma once
#include <vector>

#include "Data/Campaigns/PlayerCareerCategory.h"
#include "Model/Matches/Career/PlayerCareerModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/MainTab.h"
#include "engine/ui/table.h"

using CareerChapters = std::vector<Ref<PlayerCareerCategoryVo>>;
CareerChapters readCareerChapters();  // of the player's club, in their order

// The career tab: a strip of chapters, a large picture of the selected one, and the player's progress.
class PlayerCareerLayer : public MainTab, private TableSource {
 public:
  static constexpr int kTab = 2;
  static void push();  // opens the tab over the present screen, to which its back bar then returns

  PlayerCareerLayer() : MainTab(kTab) {}
  bool init() override;
  void onEnter() override;
  void onExit() override;
  void leftItemCb(Object* sender) override;

  void setJumpCategoryId(int categoryId) { jumpTo_ = categoryId; }  // selected when the tab is shown again
  void setBackHome(bool pushed) { pushed_ = pushed; }

 private:
  int numberOfCellsInTableView(TableView*) override { return static_cast<int>(chapters_.size()); }
  Size cellSizeForTable(TableView*) override;
  Ref<TableCell> tableCellAtIndex(TableView* table, int index) override;
  void tableCellTouched(TableView*, TableCell* cell) override;

  PlayerCareerCategoryVo* chapter(int categoryId) const;
  void requestProgress();
  void onCategoryInfoCb(PlayerCareerModel& model);
  void showProgress();
  void scrollTo(int categoryId, float seconds);
  void choose(int categoryId);
  void goOnWithLesson();
  void start() { open(chosen_); }
  void open(int categoryId);
  void onLesson(int click);

  CareerChapters chapters_;
  Widget* root_ = nullptr;
  TableView* strip_ = nullptr;
  ControlButton* start_ = nullptr;
  int chosen_ = 0, furthest_ = 0, jumpTo_ = 0;  // category ids; 0: none
  bool pushed_ = false;
  Pending<PlayerCareerModel> progress_;
};
