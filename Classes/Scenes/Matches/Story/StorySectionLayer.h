#pragma once
#include "Model/Matches/Story/LegendStoryModel.h"
#include "Net/Pending.h"
#include "Scenes/Matches/Story/StoryPage.h"

class TipItem;

// The map of one story: its eleven sections from the bottom up, and three pictures. Screens and pops above it report
// changes by notifications.
class StorySectionLayer : public StoryPage {
 public:
  StorySectionLayer(const CategoryListVo& category, int leftNum, const Dictionary<StorySectionVo>& sections,
                    bool reportsPictures);
  bool init() override;
  void onEnter() override;

 private:
  void addButtons();
  void scrollToSection(int number);
  void updateCount();
  void countStars();
  void sectionsCb(LegendStoryModel& model);
  Widget* nodeOf(const StorySectionVo& section) const;  // null: the section is not on the map
  void updateSecNode(const StorySectionVo& section, bool animate = false);
  void reloadPanel();

  void enterBtnCallback(Widget* node);
  void sectionDetailCb(LegendStoryModel& model);
  void awardBtnCallback();
  void awardInfoCb(LegendStoryModel& model);
  void resBtnCallback();
  void downloadRes();
  void picTouchCallback(Widget* picture);

  void showSectionPassAnim(int stars);
  void showNextSectionOpen();
  void refreshStarNum(int more);
  void refreshAwardStatus(int status);
  void addChallengeCount(int more);

  Dictionary<StorySectionVo> sections_;
  ServerStamp sectionsLoadedState_ = ServerStamp::now();
  int tipStatus_;
  bool reportsPictures_;
  ScrollView* view_ = nullptr;
  Widget* panel_ = nullptr;
  TipItem* awardTip_ = nullptr;
  Weak<Node> cover_;
  Pending<LegendStoryModel> request_, sectionsRequest_;
};
