#pragma once
#include <vector>

#include "Scenes/Common/Pops/Pop.h"

// The list that drops from a row of the settings: the home skins, or the art packages. Another value than the present
// one is posted under the list's name.
class SettingList : public Pop {
 public:
  struct Entry {
    int value;
    std::string text;
  };
  // "corner": the middle of its upper edge.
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
