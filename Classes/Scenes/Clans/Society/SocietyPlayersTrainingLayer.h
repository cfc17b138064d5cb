/*
 * Declares the training screen, whose requests all go through one Pending<SocietyModel>, each
 * paired with the callback for its reply.
 */
#pragma once
#include "Model/Clans/Society/SocietyModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Society/SocietyPage.h"

class CommonTimer;

// The group training: one member starts it for diamonds, the others join while it runs.
class SocietyPlayersTrainingLayer : public SocietyPage {
 public:
  bool init() override;

 private:
  void onEnterLogic() override { requestInfo(); }
  void requestInfo() { model_.ask(this, &SocietyPlayersTrainingLayer::infoCb, &SocietyModel::getTrainingInfo); }
  void requestStart() { model_.send(this, &SocietyPlayersTrainingLayer::startCb, &SocietyModel::trainingStart); }
  void requestJoin() { model_.send(this, &SocietyPlayersTrainingLayer::joinCb, &SocietyModel::trainingJoin); }
  void infoCb(SocietyModel& model);
  void startCb(SocietyModel& model);
  void joinCb(SocietyModel& model);
  void updatePanel(const SocietyModel& training);
  void sendBtnCallback();
  void notifyJumpToPrivilegeActivity();

  TextView* starter_ = nullptr;
  CommonTimer* timer_ = nullptr;
  ControlButton *start_ = nullptr, *join_ = nullptr;
  // Values from the last replies, 0 until the first one arrives. updatePanel() sets the status and
  // count, the callbacks set the price, and sendBtnCallback() reads all three.
  int trainStatus_ = 0, trainCount_ = 0, price_ = 0;
  Pending<SocietyModel> model_;
};
