#pragma once
#include <string>

// What the layers below the screens ask of them. The UI kit puts its own functions here; until then nothing is shown.
struct UiHooks {
  void (*loading)(bool shown, const std::string& message) = nullptr;  // the one indicator over everything
  void (*waiting)(bool shown) = nullptr;               // its like, which goes with the next touch and lets that through
  void (*tip)(const std::string& text) = nullptr;      // the game's own toast
  void (*toast)(const std::string& text) = nullptr;    // the phone's
  void (*lastPop)(const std::string& text) = nullptr;  // its only button ends the game
};
inline UiHooks uiHooks;

template <class... P, class... A>
void ask(void (*hook)(P...), const A&... arguments) {
  if (hook) hook(arguments...);
}
