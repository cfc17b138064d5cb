#pragma once
#include <array>

#include "Base/Unfinished.h"
#include "Model/Grounds/Infirmary/InfirmaryModel.h"
#include "Scenes/Common/Goods/HeldItems.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Grounds/Infirmary/CurePanel.h"
#include "Scenes/Grounds/Infirmary/InfirmaryBed.h"

// The infirmary: injured players lie in its beds, are cured with medical packs and are discharged.
class InfirmaryLayer : public SubLayer, public Choices {
 public:
  explicit InfirmaryLayer(long long firstPlayerId = 0) : firstPlayerId_(firstPlayerId) {}
  bool init() override;
  void onEnter() override;
  void onExit() override;
  bool isUnfinished() const override { return panel_->patient() != 0; }

 private:
  void initBeds();
  void updateTime();
  void choose(const PlayerInstanceVo* patient);
  void enterCb();
  void jiuzhengBtCallback(InfirmaryBed& bed);
  void requestZhiLiao();
  void zhiLiaoCb(InfirmaryModel& model);
  void chuYuanCb(InfirmaryModel& model);
  void smallCardCallback(InfirmaryBed& bed);
  void selsecCardCallback(long long id);
  void sheshiBtCallback();
  void jumpToLineupLayer();

  long long firstPlayerId_;  // the player who gets the first bed on the first entry
  std::array<Ref<InfirmaryBed>, 2> beds_;
  Ref<CurePanel> panel_;
  InfirmaryBed* changing_ = nullptr;  // the bed for which the player is choosing a patient
  HeldItems held_;
  Pending<InfirmaryModel> request_;
  struct {
    long long player = 0;
    int hours = 0;
  } sent_;
};
