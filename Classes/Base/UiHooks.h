#pragma once
#include <string>

// Functions that show messages, for code that may not include the headers of screens: ask(uiHooks.tip, text). They are
// set when the program starts; until then nothing is shown.
struct UiHooks {
  void (*loading)(bool shown, const std::string& message) = nullptr;  // the loading sign, which blocks all input
  void (*waiting)(bool shown) = nullptr;               // the same sign, but the next touch removes it and goes through
  void (*tip)(const std::string& text) = nullptr;      // the game's own toast
  void (*toast)(const std::string& text) = nullptr;    // the phone's own toast
  void (*lastPop)(const std::string& text) = nullptr;  // a pop whose only button ends the game
};
inline UiHooks uiHooks;

template <class... P, class... A>
void ask(void (*hook)(P...), const A&... arguments) {
  if (hook) hook(arguments...);
}
