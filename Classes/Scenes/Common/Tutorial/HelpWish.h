#pragma once

// What the door "NewHelpPop" carries.
struct HelpWish {
  enum Face { kMain = 1, kGuide = 2, kAssistant = 3 };
  Face face = kMain;
  int topic = 1;  // of the left list
};
