#pragma once
#include "Net/BaseModel.h"

// Tells the server what the player did. Nobody waits for an answer: make<LogToServerModel>()->enterForeGround().
class LogToServerModel : public BaseModel {
 public:
  bool downloadLogToServer() { return report(1586); }
  bool picLogToServer(int categoryId, int matchNumber) {
    return report(1585, {{"categoryId", categoryId}, {"matchNumber", matchNumber}});
  }
  // 3 and 4: the left and right button of the match page, 5: the copy button of the player call; else an entry's tag.
  bool mainLogToServer(int type, int multiple) { return report(1638, {{"type", type}, {"multiple", multiple}}); }
  bool enterForeGround() { return report(1673); }
};
