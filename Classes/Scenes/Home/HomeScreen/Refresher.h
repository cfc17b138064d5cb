#pragma once
#include <string>
#include <vector>

#include "Model/Start/Login/LoginModel.h"
#include "Net/Pending.h"
#include "engine/scene/node.h"

// Lies in a scene and keeps what is shown there true. Questions that failed are asked again (Net/QuestionRetry.h). When
// another day has begun, or the game was away for long, the scene enters again, so that its pages ask. When the answer
// to an order was lost, it may have been carried out: pops that could sell the same again close, the club is told anew,
// and the scene enters again. Until that is answered and could be seen no other order goes out, and what a tap has
// opened meanwhile closes then.
class Refresher : public Node {
 public:
  void onEnter() override;
  void onExit() override;
  // Whether the scene leaves the stage only to come back at once.
  bool entersAgain() const { return entersAgain_; }

 private:
  void onOutdated() { isDue_ = true; }
  void onAnswerLost();
  void onSync();
  void onTapped(std::string& why);
  void onTouch(Node* wanted, bool& isOpen);
  void update();
  void tellClub();
  void onClubTold(LoginModel& model);
  void enterAgain();

  Pending<LoginModel> club_;
  std::vector<Weak<Object>> oldChoices_;  // made before an answer was lost
  long long day_ = 0;                     // of what is shown
  long long told_ = 0;                    // the server's state when the club was asked for
  bool isDue_ = false;                    // the scene is to enter again
  bool isHeld_ = false;                   // orders wait
  float unseen_ = 0;                      // and for so many seconds more
  int minutes_ = 0;                       // for so long, with a server that answers
  bool entersAgain_ = false;
};
