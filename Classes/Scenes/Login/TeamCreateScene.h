/*
 * Declares a login screen that starts from a given team name, kept in teamName_ by the
 * constructor. Answers come back through three callbacks, two taking a TeamInfoModel and one an
 * UpdateModel, with one pending request held for each kind of model.
 */
#pragma once
#include <json/json.h>

#include "Control/GmControl.h"
#include "Model/TeamInfoModel.h"
#include "Model/UpdateModel.h"
#include "Scenes/Login/LoginCommon.h"

// A new user names the team.
class TeamCreateScene : public LoginCommon {
 public:
  static Ref<Scene> scene(const std::string& name);
  explicit TeamCreateScene(const std::string& name) : teamName_(name) {}
  bool init() override;
  void onEnter() override;

 private:
  void randBtnCallback();
  void okBtnCallback();
  void onRequestTeamNameCb(TeamInfoModel& model);
  void onCountListCb(UpdateModel& model);
  void skipCallback();
  void onSkipGuideCb(TeamInfoModel& model);

  std::string teamName_;
  EditBox* nameEditBox_ = nullptr;
  Json::Value nameStrings_;  // first and second halves of names
  Pending<TeamInfoModel> teamInfoModel_;
  Pending<UpdateModel> countModel_;
};
