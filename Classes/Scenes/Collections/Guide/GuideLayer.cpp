/*
 * Adds the title background and sets up the player and equipment tabs, starting with the tab given
 * to the constructor.
 */
#include "Scenes/Collections/Guide/GuideLayer.h"

#include "Scenes/Collections/Guide/GuideEquipPanel.h"
#include "Scenes/Collections/Guide/GuidePlayerPanel.h"
#include "Util/Helpers/LayoutHelp.h"

bool GuideLayer::init() {
  add(make<Sprite>("title_bg_1.png"), Vec{width() / 2, LayoutHelp::getInstance()->getMidLayoutTop() + 51}, -1);
  setTabs({{kPlayers, "kp", pageOf<GuidePlayerPanel>()}, {kEquipment, "zb", pageOf<GuideEquipPanel>()}}, {}, first_);
  return true;
}
