#pragma once
#include "Model/Equipment/Package/PropertyModel.h"
#include "Model/Grounds/Cheerleaders/StadiumCheerModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Grounds/Cheerleaders/Cheerleader.h"

class Armature;
class LabelCoin;
class TipItem;
class TouchCover;

// One cheerleader: her grade, the next grade, and the items that it costs.
class CheerleadersInfoLayer : public SubLayer {
 public:
  explicit CheerleadersInfoLayer(int number) : girl_(number) {}
  bool init() override;
  void onEnter() override;

 private:
  void enterCb(PropertyModel& model);
  void levelUpBtnCallback();
  void onekeyBtnCallback();
  void levelUpCb(StadiumCheerModle& model);
  void showBtnCallback();
  void updateInfo();
  void updateTip();
  void fill(const char* panel, const CheerleaderVo& row);
  void price(Button& button, const char* text, const CheerleaderVo& next);
  void runLevelUpAni();
  void removeLevelUpAni();
  void runParticleAni();
  void particleCallBack();
  bool isFull() const;
  bool canPay(const CheerleaderVo& next) const;

  Cheerleader girl_;
  Widget* root_ = nullptr;
  Button *unlock_ = nullptr, *levelUp_ = nullptr, *oneKey_ = nullptr;
  TipItem* tip_ = nullptr;
  LabelCoin* amount_ = nullptr;
  Armature* armature_ = nullptr;
  Node* sparks_ = nullptr;
  TouchCover* cover_ = nullptr;     // blocks touches while a new grade is celebrated
  Dictionary<PropertyVo> propDic_;  // items for the grades of all four cheerleaders, by id
  Pending<PropertyModel> count_;
  Pending<StadiumCheerModle> request_;
};
