/*
 * Declares the screen that lists the stories and passes the tapped one on to its own screen; one
 * request member serves both the list and the sections.
 */
#pragma once
#include "Model/Matches/Story/LegendStoryModel.h"
#include "Net/Pending.h"
#include "Scenes/Matches/Story/StoryPage.h"

// The list of the club's stories.
class LegendStoryLayer : public StoryPage {
 public:
  bool init() override;
  void onEnter() override;
  static std::string getZhuanjiUrl(int club);  // web address of the club's album

 private:
  void onMainInfoCb(LegendStoryModel& model);
  void showCategory(Widget& row, size_t index);
  void cateBtnCallback(Widget* picture);
  void onCategoryInfoCb(LegendStoryModel& model);
  void clubBtnCallback();

  Ref<LegendStoryMainVo> info_;
  // Set by a tap and read when the sections arrive.
  Ref<CategoryListVo> selected_;
  RowList* rows_ = nullptr;
  Pending<LegendStoryModel> request_;
};
