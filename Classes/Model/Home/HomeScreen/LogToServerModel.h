#pragma once
#include "Net/BaseModel.h"

// Reports to the server what the player did, and ignores the response: make<LogToServerModel>()->enterForeGround().
class LogToServerModel : public BaseModel {
 public:
  bool downloadLogToServer() { return report(1586); }
  bool picLogToServer(int categoryId, int matchNumber) {
    return report(1585, {{"categoryId", categoryId}, {"matchNumber", matchNumber}});
  }
  // "type": 1 and 2 for the pages of the last and the next match on the home screen, 3 and 4 for the normal and the
  // elite career, 5 for the copy button of the player call.
  bool mainLogToServer(int type, int multiple) { return report(1638, {{"type", type}, {"multiple", multiple}}); }
  bool enterForeGround() { return report(1673); }
};
