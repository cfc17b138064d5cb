#pragma once
#include "Data/Club/TeamClub.h"
#include "Model/Start/Login/ChoosePlayerModel.h"
#include "Scenes/Start/Login/LoginCommon.h"
#include "engine/draw/armature.h"
#include "engine/ui/widgets.h"

// Lets a new user choose one of twelve clubs: a board of badges, and a page about the tapped badge.
class ChooseClub : public LoginCommon {
 public:
  static Ref<Scene> scene();
  ~ChooseClub() override;
  bool init() override;
  bool backKey() override;  // returns from a club's page to the badges

 private:
  void addBackground();
  void createClubPage();
  void clubCallback(Widget* badge);
  void onFrameEvent(const FrameEvent& event);
  void createClubInfoPage();
  void addStar(const TeamClubVo& club);
  void clubAnim();
  void addPlayer(int playerId, Vec place);
  void addPicture(const std::string& picture, Vec place);
  void addInfoButtons();
  void backBtnCallback();
  void createBtnCallback();
  void onChooseClubCb(ChoosePlayerModel& model);

  int clubId_ = 0;
  int taken_ = 0;  // the club that the server has accepted, if only the login afterwards failed
  bool mayBeTaken_ = false;
  WidgetLayer *clubPage_ = nullptr, *infoPage_ = nullptr;  // null while closed
  Armature *clubEffect_ = nullptr, *star_ = nullptr;
  Widget* chosen_ = nullptr;
  Pending<ChoosePlayerModel> chooseModel_;
};
