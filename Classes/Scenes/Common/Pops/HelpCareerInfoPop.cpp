/*
 * Shows one of two help texts in a panel above a given height, leaving the window undimmed.
 */
#include "Scenes/Common/Pops/HelpCareerInfoPop.h"

#include "Base/Texts.h"
#include "engine/base/text.h"

bool HelpCareerInfoPop::init() {
  setUp({.board = "", .closesAnywhere = true});
  setOpacity(0);
  Widget& panel = *addLayout("helpInfoPanel.json");
  panel.setAnchor(0.5f, 0);
  // With the anchor at its lower edge, the panel extends upwards from 10 above the given height.
  panel.setPosition(width() / 2 + 65, height_ + 10);
  TextView& label = *panel.get<TextView>("lab");
  if (type_ == kYouthRetirement) {
    label.setFontSize(14);
    label.setArea({350, 196});
  }
  const char* key = type_ == kQuickSweep ? "career_quick_saodang_info" : "teens_tuiyi_info";
  label.setText(replaceAll(texts::newhelp(key), "\\n", "\n"));
  return true;
}
