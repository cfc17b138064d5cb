#pragma once
#include "Model/Grounds/Honour/HonourModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The legends behind the badges, and what the club's badges add to each line of the team.
class LegendPalaceLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  using Bonuses = Dictionary<IntDictionary>;  // by line, then by attribute
  struct Entry {
    Ref<BadgeListlVo> badge;
    Widget* item;
  };

  void enterCb(HonourModel& model);
  void addItem(const Ref<BadgeListlVo>& badge);
  void setAddPro(const Bonuses& bonuses);
  void showCurInfo(Widget* head);
  void btnCallback(Widget* arrow);
  void updateCurShowInfo(int place);
  void scrollToCurrent();
  int count() const { return static_cast<int>(entries_.size()); }
  void showBtnCallback();

  Widget* root_ = nullptr;
  ListView* strip_ = nullptr;
  std::vector<Entry> entries_;
  int current_ = 0;  // number of the shown badge, from 1
  Pending<HonourModel> request_;
};
