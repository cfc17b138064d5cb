/*
 * Lets a youth player's picture be tried in different skins, redrawing it with updateSkinInfo and
 * marking whether the skin is owned.
 */
#include "Scenes/Staff/Teens/TeensPlayerSkinLayer.h"

#include <algorithm>

#include "Scenes/Cards/PlayerSkin/PlayerSkinItemPanel.h"
#include "Util/Helpers/Util.h"
#include "engine/base/text.h"

bool TeensPlayerSkinLayer::init() {
  SkinPage::init();
  setSkins(player_);
  panel().setSkinDataByTeens(allSkins(), player_, owned_);
  updateSkinInfo();
  return true;
}

void TeensPlayerSkinLayer::updateSkinInfo() {
  const int id = skin().getId();
  // Compares whole ids after the split, so skin 1 does not match 12#15. Skin 0 counts as owned
  // without being listed.
  const auto isIt = [id](const std::string& one) { return toInt(one) == id; };
  player_.setSkinId(id);
  showSkin(player_, skin().getName(), {.owned = id == 0 || std::ranges::any_of(Util::split(owned_, "#"), isIt)});
}
