#pragma once
#include "Model/Countries/Anchor/WorldCupAnchorRecords.h"
#include "engine/ui/scroll.h"

class EditBox;

// Shows the latest lines of the chat, with a box for writing a new one.
class WorldCupAnchorChatPanel : public Widget {
 public:
  WorldCupAnchorChatPanel();
  void updateInfo(const Dictionary<WorldCupAnchorChatInfoVo>& lines);

  void lineArrived();  // clears the box, which keeps the line until the server has it

  Call<const std::string&> onSend;

 private:
  void sendBtnCallback();
  ListView* list_;
  EditBox* box_;
};
