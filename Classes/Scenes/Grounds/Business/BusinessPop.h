#pragma once
#include "Model/Grounds/Business/BusinessExtendModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/AwardPop.h"

// How the club that holds a cell can be overcome. The choice is posted as "BusinessGameLayer".
class BusinessPop : public Pop {
 public:
  enum Choice { kChallenge = 100, kPayThrough, kView };

  // "type" is the cell's, one of BusinessInfoVo::GridType.
  static BusinessPop* show(const std::string& rival, const GoodsList& goods, int type) {
    return Pop::show<BusinessPop>(rival, goods, type);
  }
  BusinessPop(const std::string& rival, const GoodsList& goods, int type) : rival_(rival), goods_(goods), type_(type) {}
  bool init() override;

 private:
  void addEvent();
  void addChoice(Choice choice, const char* picture, float x, const char* cost = "");
  void choose(Control* button);

  std::string rival_;
  GoodsList goods_;
  int type_;
};

// The box for a share of the map. "BusinessGameLayerAward" says that it was taken.
class BusinessAwardPop : public AwardPop {
 public:
  static BusinessAwardPop* show(const BusinessAwardVo& award) { return Pop::show<BusinessAwardPop>(award); }
  explicit BusinessAwardPop(const BusinessAwardVo& award);

 private:
  void take() override;
  void onLingquCb(BusinessExtendModel& model);
  int id_;
  Pending<BusinessExtendModel> request_;
};
