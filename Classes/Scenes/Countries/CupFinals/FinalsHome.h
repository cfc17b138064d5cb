#pragma once
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Countries/CupFinals/FinalsKind.h"

// The stages of a cup's finals, with a page for the groups and one for the knock-out.
class FinalsHome : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  FinalsHome(const FinalsKind& kind, const FinalsStage& stage) : kind_(kind), stage_(stage) {}

 private:
  enum Page { Groups, KnockOut };
  void enterLayerWithTag(Page page);
  void xiaozuBtnCallback() { enterLayerWithTag(Groups); }
  void juesaiBtnCallback() { enterLayerWithTag(KnockOut); }
  void jiangliBtnCallback();
  void askForNews();

  const FinalsKind& kind_;
  FinalsStage stage_;
  Ref<CompetitionHome> pages_[2];
  Node* buttons_[2] = {};  // each button opens the page with the same index
  Node* clock_ = nullptr;
  Page shown_ = Groups;
  bool toAward_ = false;  // whether the awards are open above this screen
};

struct CsFinalXiaozuHome : FinalsHome {
  explicit CsFinalXiaozuHome(const FinalsStage& stage) : FinalsHome(kEuroFinals, stage) {}
};

struct StarsFinalXiaozuHome : FinalsHome {
  explicit StarsFinalXiaozuHome(const FinalsStage& stage) : FinalsHome(kStarsFinals, stage) {}
};
