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
// reloaded. Meanwhile other orders are refused, and pops that a tap has opened are closed at the end. Orders are
// accepted again after a short pause without touches, so that the player can see the result first.
class Refresher : public Node {
 public:
  void onEnter() override;
  void onExit() override;
  // Returns whether the scene leaves or enters the stage only because it is being reloaded.
  bool entersAgain() const { return entersAgain_; }

 private:
  void onOutdated() { isDue_ = true; }
  void onAnswerLost();
  void onSync();
  void onTapped(std::string& why);
  void onTouch(Node* wanted, bool& isOpen);
  void update(float seconds);
  void tellClub();
  void onClubReloaded(LoginModel& model);
  void enterAgain();

  Pending<LoginModel> club_;
  // Nodes with a selection that the player had begun before a response was lost. They do not delay the reload.
  std::vector<Weak<Object>> oldChoices_;
  long long day_ = 0;  // the server's day when the scene was entered, or when outdated offers were last closed
  // serverState() when the club's data was last requested; 0: never. As long as it returns the same number, the data is
  // not outdated, and no new request is needed.
  long long requestedState_ = 0;
  bool isDue_ = false;   // the scene has to be reloaded as soon as that does not disturb the player
  bool isHeld_ = false;  // orders are refused, since the club's data may be wrong
  float pause_ = 0;      // seconds for which orders are still refused after the data was loaded again
  int minutes_ = 0;      // number of onSync() calls since the last lost response
  bool entersAgain_ = false;
};
