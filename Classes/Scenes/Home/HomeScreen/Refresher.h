#pragma once
#include <string>
#include <vector>

#include "Model/Start/Login/LoginModel.h"
#include "Net/Pending.h"
#include "engine/scene/node.h"

// Part of the home scene that keeps its data up to date. Questions that failed are repeated (Net/QuestionRetry.h).
// After midnight, or after a long time in the background, the scene is reloaded: its pages leave the stage and enter it
// again, and so request their data.
// If the response to an order (a request that pays or changes the club) was lost, the server may have carried out the
// order. Pops that could sell the same thing again are then closed, the club's data is loaded again, and the scene is
// reloaded. Until the player has had time to see the result, other orders are refused, and pops that a tap has opened
// meanwhile are closed at the end.
class Refresher : public Node {
 public:
  void onEnter() override;
  void onExit() override;
  // Returns whether the scene is being reloaded, and does not end.
  bool entersAgain() const { return entersAgain_; }

 private:
  void onOutdated() { isDue_ = true; }
  void onAnswerLost();
  void onSync();
  void onTapped(std::string& why);
  void onTouch(Node* wanted, bool& isOpen);
  void update();
  void tellClub();
  void onClubReloaded(LoginModel& model);
  void enterAgain();

  Pending<LoginModel> club_;
  std::vector<Weak<Object>> oldChoices_;  // made before an answer was lost
  long long day_ = 0;                     // of what is shown
  long long requestedState_ = 0;          // the server's state when the club was asked for
  bool isDue_ = false;                    // the scene is to enter again
  bool isHeld_ = false;                   // orders wait
  float pause_ = 0;                       // seconds for which they still wait after that
  int minutes_ = 0;                       // for so long, with a server that answers
  bool entersAgain_ = false;
};
