#pragma once

// Argument of the door "NewHelpPop": what the assistant shows first.
struct HelpWish {
  enum Face { kMain = 1, kGuide = 2, kAssistant = 3 };
  Face face = kMain;
  int topic = 1;  // entry of the list on the left
};
