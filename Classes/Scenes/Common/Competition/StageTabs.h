#pragma once
#include "Base/Texts.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "engine/ui/widgets.h"

// The title of a cup's screen, and below it a bar of tabs, each with its page. Tabs count from 1, and their names are
// the keys of their texts. Positions are window coordinates.
//   tabs_ = add(make<StageTabs>(StageTabs::Kind{.tabs = {{"chamjuesai", 169}, {"chamzongjuesai", 471}}}));
//   final_ = tabs_->addPage(2, make<MatchCupGuanjunFinJuesai>());
class StageTabs : public Widget {
 public:
  struct Tab {
    const char* key;
    float x;
  };
  struct Kind {
    std::vector<Tab> tabs;
    const char *titleKey = "dz", *bar = "cup_main_panel1.png", *tab = "cup_main_panel2.png";
    TextTable texts = texts::match;  // contains the tabs' keys
    float depth = 96.5f;             // distance from the top of the middle area
    Color chosenColor{0, 255, 223};
  };

  explicit StageTabs(const Kind& kind);
  template <class T>
  T* addPage(int tab, const Ref<T>& page) {
    return stages_[tab - 1].page->add(page);
  }
  void select(int tab);  // does nothing if there is no such tab
  int chosen() const { return chosen_; }
  Call<> onChoose;  // called when the player has chosen another tab

 private:
  struct Stage {
    TextView* label;
    Widget* page;
  };
  void panelTouchevent(Widget* tab);

  Color chosenColor_;
  std::vector<Stage> stages_;
  int chosen_ = 0;
};
