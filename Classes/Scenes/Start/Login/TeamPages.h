#pragma once
#include "engine/draw/label.h"
#include "engine/ui/widgets.h"

// The prologue, which a new manager reads in two taps before he chooses a club.
class ProloguePage : public WidgetLayer {
 public:
  explicit ProloguePage(const std::string& team) : team_(team) {}
  bool init() override;

 private:
  void touchEvent();
  void tell(const char* key);

  std::string team_;
  Label* words_ = nullptr;
  bool secondTextShown_ = false;
};

// The new team on its pitch, with the button into its first match.
class LineupPage : public Layer {
 public:
  bool init() override;

 private:
  void startFirstMatch();
};
