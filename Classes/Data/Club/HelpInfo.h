#pragma once
#include "Data/Table.h"

// An entry of the help.
struct HelpInfoVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, JumpTo)  // 0: no button
  FIELD(std::string, JumpToDesc)
  FIELD(int, OpenLevel)  // team level that opens the screen of JumpTo
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  FIELD(int, Type)  // the tab
};

class HelpInfo : public Reader<HelpInfo> {
 public:
  void getHelpInfoByType(int type, int channel, Dictionary<HelpInfoVo>& entries);
  void getAllHelpInfo(Dictionary<HelpInfoVo>& entries);
};
