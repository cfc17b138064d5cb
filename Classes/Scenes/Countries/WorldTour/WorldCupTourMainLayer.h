/*
 * Declares the screen of the world tour, which joins a map of cities, pages of pictures with texts
 * and a package on sale. The work is split into steps that ask and steps that answer:
 * requestInfo(), startBtnCallback(), requestSwitchCity() and buyBtnCallback() each have a matching
 * callback that takes the model. The current city, the package and the three dictionaries are
 * members, so they outlast a single response.
 */
#pragma once
#include "Data/Competitions/WorldCupTourSpot.h"
#include "Model/Countries/WorldTour/WorldCupTourModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/PageTarget.h"
#include "Scenes/Common/Pages/SubLayer.h"

// These three appear here only as pointers, so the header needs their names but not their
// definitions.
class LabelCoin;
class TouchCover;
class WorldCupTourMapPanel;

// The world tour: a route of cities, each of which has sights and a package to buy.
class WorldCupTourMainLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void requestInfo();
  void infoCb(WorldCupTourModel& model);
  void startBtnCallback();
  void startCb(WorldCupTourModel& model);
  void requestSwitchCity(int cityId);
  void switchCityCb(WorldCupTourModel& model);
  void buyBtnCallback();
  void buyPkgCb(WorldCupTourModel& model);
  void closeIfOver(const WorldCupTourModel& model);
  bool isRefused(const WorldCupTourModel& model);
  void takeCity(const WorldCupTourModel& model);
  void flyOrRefresh(bool hasLine);
  void flyEnded();

  void createMainLayer();
  void addMap();
  void addInfo();
  void addPackage();
  void addFoot();
  void refresh();
  void updateMapPanel();
  void updatePanelStatus();
  void updateBrowsePageView();
  void updateAutoSwitchSchedule();
  void updateTourImg();
  void updateTourInfoLabel();
  void updatePkgInfo();
  void updateBuyBtnStatus();

  // Only flips the state; setBrowsing() takes the wanted state itself, so other callers need not
  // know the present one.
  void browseBtnCallback() { setBrowsing(!isBrowsing_); }
  void setBrowsing(bool browsing);
  void pagePtnTouchCb(Widget* arrow);
  void pageScrollCallback();
  void autoSwitchPage();
  void guizeBtnCb();

  // 0 stands for no city: the map panel's placeOf() accepts 1 to 11 and returns null for 0.
  int curCityId_ = 0, oldCityId_ = 0;  // oldCityId_ is the city that the map still shows
  int boughtCityId_ = 0;               // the city whose package is being bought
  int pkgPrice_ = 0, pageIndex_ = 1;
  std::string pkgName_;
  bool isFirstEnter_ = false, isBrowsing_ = false;
  Dictionary<WorldCupTourCityVo> cityDic_;
  Dictionary<GoodsExVo> propDic_;
  Dictionary<WorldCupTourSpotVo> spotDic_;
  // Typed by the same model that every callback above takes.
  Pending<WorldCupTourModel> request_;

  Widget* panel_ = nullptr;  // null before the first response; all pointers below are in it
  WorldCupTourMapPanel* map_ = nullptr;
  PageView* pages_ = nullptr;
  PageTarget heading_;
  Button *arrows_[2] = {}, *browse_ = nullptr;
  ImageView* picture_ = nullptr;
  TextView *spotText_ = nullptr, *tourText_ = nullptr, *package_ = nullptr;
  Widget* goods_ = nullptr;
  ControlButton* buy_ = nullptr;
  Label* buyCaption_ = nullptr;
  LabelCoin* price_ = nullptr;
  TouchCover* cover_ = nullptr;
};
