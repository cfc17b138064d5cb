#pragma once
#include <vector>

#include "Scenes/Common/Pops/Pop.h"

// The drop-down list of a row in the settings: the home skins, or the art packages. If the player chooses another
// value, it is posted as the notification that the constructor names.
class SettingList : public Pop {
 public:
  struct Entry {
    int value;
    std::string text;
  };
  // "corner": position of the middle of the list's upper edge.
  SettingList(const char* notification, std::vector<Entry> entries, int selected, Vec corner);
  bool init() override;

 private:
  void selectedStateEvent(Widget* box);
  void showSelected();

  const char* notification_;
  std::vector<Entry> entries_;
  int selected_;
  Vec corner_;
  std::vector<CheckBox*> boxes_;
};
