/*
 * Fills the layout with pictures and gives its three buttons consecutive tags. One callback serves
 * all of them and picks the destination by tag.
 */
#include "Scenes/Festivals/Anniversary/FourYearBingoGetPop.h"

#include "Control/Hubs.h"
#include "Data/Names/Tabs.h"

bool FourYearBingoGetPop::init() {
  constexpr int kFirst = 101;
  setUp({.board = ""});
  Widget& root = *addLayout("BingoGetPop.json");
  for (const auto& [name, picture] : {std::pair{"img_bg1", "awaed_pop2.png"},
                                      {"img_bg2", "gl_panel3.png"},
                                      {"img_line1", "awa_line2.png"},
                                      {"img_line2", "awa_line2.png"}})
    root.get<ImageView>(name)->load(picture);
  for (int i = 0; i < 3; ++i) {
    auto* button = root.get<Button>(formatted("btn_%d", i + 1));
    button->load("qianwang000_1t.png", "qianwang000_2t.png");
    // Gives the tags 101, 102 and 103, which goBtnCallback() tells apart; change both together.
    button->setTag(kFirst + i);
    button->onTap(this, &FourYearBingoGetPop::goBtnCallback);
  }
  auto* ok = root.get<Button>("btn_confirm");
  ok->load("close01_1t.png", "close01_2t.png");
  ok->onTap(this, &FourYearBingoGetPop::close);
  return true;
}

void FourYearBingoGetPop::goBtnCallback(Widget* button) {
  // Going to another page may release this pop, and close() still needs it afterwards.
  const Ref<Node> keep(this);
  switch (button->tag()) {
    case 101:
      goToTab(tab::kCareer);
      break;
    case 102:
      goToTab(tab::kMatches);
      break;
    // Takes the third button, with tag 103.
    default:
      turnToPage("ActivityCommonLayer6");
  }
  close();
}
