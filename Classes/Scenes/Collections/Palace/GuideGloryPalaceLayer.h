#pragma once
#include <optional>
#include <vector>

#include "Control/GmControl.h"
#include "Control/GmProgressHUD.h"
#include "Net/Pending.h"
#include "Scenes/Collections/Palace/GuideGloryItem.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

class Carousel;

// The glory palace: its clubs on a carousel, and buttons for the lent cards, the glory players and the player
// collection.
class GuideGloryPalaceLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void addBar();
  void addCarousel();
  Button* addButton(const char* name, const char* normal, const char* pressed, Vec place);
  int frontClubId() const;

  void onGetMainInfoCb(GuideGloryPalaceModel& model);
  void markHomeTeam(int clubId);
  void updateItemInfo(size_t index);
  void updateFetterView();
  void stopPulse();

  void arrowBtnCallback(Control* arrow);
  void clubBtnCallback(size_t index);
  void switchBtnCallback();
  void chooseHeamTeam(int clubId);
  void onChooseHeamTeamCb(GuideGloryPalaceModel& model);
  void myAidBtnCallback();
  void guideBtnCallback();
  void chooseBtnCallback();
  void activeCallback() { updateZhanli_ = true; }
  void laterUpdateZhanli();

  std::vector<Ref<GuideGloryItem>> items_;
  std::optional<size_t> selected_;  // empty until the clubs are loaded
  int homeClubId_ = 0;
  ServerStamp loadedState_;  // whether the shown clubs may be out of date
  bool updateZhanli_ = false;
  Pending<GuideGloryPalaceModel> request_;

  Carousel* carousel_ = nullptr;
  ImageView* clubName_ = nullptr;
  Button* switch_ = nullptr;
  TipItem* collectionTip_ = nullptr;
  Ref<GmProgressHUD> progress_;
};
