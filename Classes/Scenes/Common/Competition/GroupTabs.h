#pragma once
#include "engine/ui/widgets.h"

// Two tabs at the position of a title, for the table and the fixtures of a group stage. Both pages stay on stage.
//   tabs_ = add(make<GroupTabs>());
//   table_ = tabs_->addPage(GroupTabs::kTable, make<Standings>());
class GroupTabs : public Widget {
 public:
  enum Tab { kTable, kFixtures };
  explicit GroupTabs(Tab first = kTable, const char* tableKey = "ph");
  template <class T>
  T* addPage(Tab tab, const Ref<T>& page) {
    return pages_[tab]->add(page);
  }
  void select(Tab tab);

 private:
  void tapped(Widget* box) { select(box == boxes_[kTable] ? kTable : kFixtures); }

  CheckBox* boxes_[2];
  Widget* pages_[2];
};
