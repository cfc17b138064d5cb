#pragma once
#include <json/json.h>

#include "Control/GmControl.h"
#include "Model/Home/HomeScreen/TeamInfoModel.h"
#include "Model/Start/Update/UpdateModel.h"
#include "Scenes/Start/Login/LoginCommon.h"

// A new user names the team. Two more pages belong to builds that begin with a prologue or a match.
class TeamCreateScene : public LoginCommon {
 public:
  enum Page { Naming = 0, Prologue = 1, Pitch = 2 };
  static Ref<Scene> scene(const std::string& name, Page page = Naming);
  TeamCreateScene(const std::string& name, Page page) : teamName_(name), page_(page) {}
  bool init() override;

 private:
  void createNamePage();
  void randBtnCallback();
  void okBtnCallback();
  void onRequestTeamNameCb();
  void requestCountList();
  void onCountListCb(UpdateModel& model);
  void skipCallback();
  void onSkipGuideCb();

  std::string teamName_;
  Page page_;
  bool created_ = false;  // the team exists, but the login afterwards has failed
  EditBox* nameEditBox_ = nullptr;
  Json::Value nameStrings_;  // first and second halves of names
  Pending<TeamInfoModel> teamInfoModel_;
  Pending<UpdateModel> countModel_;
};
