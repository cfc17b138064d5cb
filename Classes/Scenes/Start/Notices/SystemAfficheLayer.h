#pragma once
#include <deque>
#include <string>

#include "Model/Cards/Card/PlayerListModel.h"
#include "Model/Home/Email/EmailModel.h"
#include "Net/Pending.h"
#include "engine/draw/label.h"
#include "engine/scene/layer.h"

// The bar at the top of the home scene, through which notices run one after the other. It also loads news every half
// minute, and counts the time of play.
class SystemAfficheLayer : public Layer {
 public:
  bool init() override;
  void onEnter() override;
  void addOneSystemAffiche(const std::string& text);

 private:
  void setSystemAffiche(const std::string& text);
  void showSystemAffiche();
  void askForNews();
  void askAfterOrders();
  void onPaid();
  void followPayments();
  void getSystemAffich();
  void onGetSystemAfficheListCb(EmailModel& model);
  void takeTeamState(const EmailModel& model);
  void queueNotices(EmailModel& model);
  void onGetNewWoundListCb();
  void doStatisticalLogin();
  void judgeContinueOrExit();

  Label* label_ = nullptr;
  std::deque<std::string> queue_;
  bool busy_ = false;
  float rest_ = 0;  // seconds until outdated balances are loaded again
  int looks_ = 0;   // number of requests for the news that followPayments() has sent since the last payment
  int vip_ = 0;     // the VIP level in the last news
  Pending<EmailModel> notices_;
  Pending<PlayerListModel> injuries_;
};
