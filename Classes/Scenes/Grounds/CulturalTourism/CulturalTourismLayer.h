#pragma once
#include "Model/Grounds/CulturalTourism/CulturalTourismModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class LabelCoin;
class TipItem;

// Seven areas in a ring. Journeys cost tickets, raise an area's level, and bring points for stories.
class CulturalTourismLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addButtons();
  void dress();
  void enterCb(CulturalTourismModle& model);
  void handMainData(const CulturalTourismVo& own);
  void updateView();
  void addPage(int area);
  void pageScrollCallback();
  void turn(int direction);
  void turnBack() { turn(-1); }
  void turnOn() { turn(1); }
  void choose(int area);

  const CulturalTourismGrapVo* areaAt(int type) const { return tourism_.grapDic.at(type); }
  void showLevelOnMap(const CulturalTourismGrapVo& area);
  void updateGrap();
  void showNextLevel(const CulturalTourismGrapVo& area);
  void updateCost();
  void updateTip();

  void travelOnce() { travel(1); }
  void travelTen() { travel(10); }
  void travel(int times);
  void travelCb(CulturalTourismModle& model);
  int raise(int area, int level);  // raises the area's bonus for the team; returns by how many levels
  void buyProCb();
  void showAddCb(int points);
  void showRules();
  void stories();
  void additions();

  CulturalTourismVo tourism_;  // the areas also have the values from their table
  int area_ = 1, travelled_ = 0;
  Pending<CulturalTourismModle> request_;
  Widget *root_ = nullptr, *map_ = nullptr;
  ImageView* guide_ = nullptr;
  PageView* pages_ = nullptr;
  LabelCoin* tickets_ = nullptr;
  TipItem* tip_ = nullptr;
};
