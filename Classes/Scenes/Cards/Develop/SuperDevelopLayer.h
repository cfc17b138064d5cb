/*
 * Declares a page that keeps a selected type, the held item counts and one running request, from
 * which its methods redraw the costs.
 */
#pragma once
#include "Data/Names/Items.h"
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Scenes/Cards/Develop/DevelopPage.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "engine/ui/controls.h"

// Super training raises a player's level in attack (type 1), defence (2) or goalkeeping (3) for items.
class SuperDevelopLayer : public DevelopPage {
 public:
  bool init() override;
  void onEnter() override;
  void setPotentialItems(int count) override { held_.set(item::kPotential, count); }

 private:
  Widget& itemOf(int type) const;
  void updateInfo(PlayerInstanceVo& player) override;
  void updateItem(int type, int level);
  void selectBtnCallback(Widget* select);
  void updatePro();
  void shengjiBtnCallback();
  void superDevelopCb(ReinforceModel& model);

  Widget *types_ = nullptr, *awardBg_ = nullptr;
  CostStrip* icons_ = nullptr;
  ControlButton* levelUpBtn_ = nullptr;
  int selectType_ = 0;  // 0: no type is selected
  int topLevel_ = 0;
  // Set by updatePro() for the next level of the selected type, and read by shengjiBtnCallback()
  // before it sends.
  bool isEnough_ = false;
  // Card and type of the last request, so that its response raises the right level.
  struct {
    long long cardId;
    int type;
  } requested_{};
  HeldItems held_;
  Pending<ReinforceModel> request_;
};
