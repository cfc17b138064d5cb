#pragma once
#include "Model/Clans/Society/SocietyModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Society/SocietyPage.h"

class TipItem;

// The society's home screen: notice, chairman and contribution, and the buttons for all its activities.
class SocietyLayer : public SocietyPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void setUpInfo();
  void setUpPanels();
  void addButtons();

  void onEnterLogic() override { model_.send(this, &SocietyLayer::onInfo, &SocietyModel::getInfo); }
  void onInfo(SocietyModel& model);
  void updateInfo(const SocietyModel& info);
  void updatePanels(const SocietyModel& info);
  void showMark(const char* panel, bool shown);
  void goOnWithLessons();

  void editNotice();
  void notificationCallback(Object* notice);
  void onModifyNotice();
  void helperCallback(int stage);

  void showRule();
  void openMembers();
  void openChat();
  void openMaintenance();
  void openGuildBattle();
  void openTraining();
  void openContention();
  void clubBtnCallback();
  void storeBtnCallback();

  Widget* root_ = nullptr;
  TipItem* storyTip_ = nullptr;
  std::string modifyTitle_;  // the notice that the player has written, until the server accepts it
  Pending<SocietyModel> model_;
};
