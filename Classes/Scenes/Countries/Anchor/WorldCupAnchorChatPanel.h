#pragma once
#include "Model/Countries/Anchor/WorldCupAnchorRecords.h"
#include "engine/ui/scroll.h"

class EditBox;

// The latest lines of the chat, and a new one to be written.
class WorldCupAnchorChatPanel : public Widget {
 public:
  WorldCupAnchorChatPanel();
  void updateInfo(const Dictionary<WorldCupAnchorChatInfoVo>& lines);

  void lineArrived();  // until then it stays in the box

  Call<const std::string&> onSend;

 private:
  void sendBtnCallback();
  ListView* list_;
  EditBox* box_;
};
