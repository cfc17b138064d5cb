#pragma once
#include <string>

#include "Scenes/Common/SubLayer.h"
#include "engine/ui/scroll.h"

// A main tab that is a list of things to go to. Its back bar leads home.
class FeatureList : public SubLayer {
 public:
  struct Entry {
    const char *picture, *name, *desc;  // texts of "home.xml"
    const char* screen;
    int argument = 0, level = 0;  // from which team level on
  };
  void leftItemCb(Object*) override { notifications::post("bottommenu", make<Box<int>>(1)); }

 protected:
  Widget* addRow(const std::string& picture, const std::string& name, const std::string& desc);
  void addEntries(std::span<const Entry> entries);  // static ones
  ListView* rows_ = nullptr;
  const char* rowLayout_ = "featureRow.json";

 private:
  void open(Widget* button);
  std::span<const Entry> entries_;
};
