#pragma once
#include "Model/Grounds/Business/BusinessExtendModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/AwardPop.h"

// Lets the player choose how to overcome the club that holds a cell.
class BusinessPop : public Pop {
 public:
  enum Choice { kChallenge = 100, kPayThrough, kView };

  // "type" is the cell's BusinessInfoVo::GridType.
  static BusinessPop* show(const std::string& rival, const GoodsList& goods, int type, const Call<int>& chosen) {
    return Pop::show<BusinessPop>(rival, goods, type, chosen);
  }
  BusinessPop(const std::string& rival, const GoodsList& goods, int type, const Call<int>& chosen)
      : rival_(rival), goods_(goods), type_(type), chosen_(chosen) {}
  bool init() override;

 private:
  void addEvent();
  void addChoice(Choice choice, const char* picture, float x, const char* cost = "");
  void choose(Control* button);

  const std::string rival_;
  const GoodsList goods_;
  const int type_;
  const Call<int> chosen_;
};

// Shows the goods in a box for a share of the map. Posts "BusinessGameLayerAward" when the player has claimed them.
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
