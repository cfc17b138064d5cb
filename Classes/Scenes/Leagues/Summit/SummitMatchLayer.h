#pragma once
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Leagues/Summit/SummitViewer.h"

class Carousel;
class SummitMatchItem;

// The summit's hub: the club's fixture, the cups of the three levels, and the buttons for all other screens.
class SummitMatchLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addMatchBox();
  void addCups();
  void requestInfo();
  void onGetMainInfoCb(SummitMatchModel& model);
  void initSaiChenView();
  void replaceStateCallback(const std::string& performance);

  void select(size_t cup);
  void setCurSelectedLevel(size_t cup);
  void previousCup() { select((selected_ + cups_.size() - 1) % cups_.size()); }
  void nextCup() { select((selected_ + 1) % cups_.size()); }
  void cupBtnCallback(size_t cup);
  void endActionCallback(Node* cup);

  void viewMatchCallback();
  void adjustBtnCallback();
  void zwBtnCallback();
  void gzBtnCallback();
  void prizeBtnCallback();
  void zhenRongBtnCallback();

  SummitMainVo mainInfo_;
  SummitSaiChenVo matchInfo_;
  Fixture shown_;
  size_t selected_ = 0;
  std::vector<SummitMatchItem*> cups_;  // by level, which is also their tag
  Carousel* levelSelector_ = nullptr;
  Widget *box_ = nullptr, *noMatch_ = nullptr;
  ImageView* title_ = nullptr;
  ControlButton* lineupButton_ = nullptr;
  SummitViewer* viewer_ = nullptr;
  Pending<SummitMatchModel> model_;
};
