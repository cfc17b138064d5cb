/*
 * Lays out the emblems in a panel whose height follows from their number, and keeps one of them
 * marked. Each picture carries the emblem's id as its tag, which chosen() returns, and a hidden
 * marker as its child.
 */
#include "Scenes/Clans/Clan/EmblemGrid.h"

#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "engine/base/text.h"

namespace {

constexpr int kEmblemsAcross = 4, kMarkerTag = 1, kOpenToAll = 1;
constexpr float kEmblemLine = 114;

}  // namespace

EmblemGrid::EmblemGrid(const Dictionary<ClanIconVo>& earned) {
  Dictionary<ClanIconVo> common;
  ClanData::getInstance()->getClanIconDic(kOpenToAll, common);
  // Rounds up: 5 earned and 4 common emblems give (9 + 3) / 4 = 3 lines, so the panel is 342 high.
  const int lines = (earned.count() + common.count() + kEmblemsAcross - 1) / kEmblemsAcross;
  setSize(435, kEmblemLine * static_cast<float>(lines));
  int place = 0;
  for (auto [key, emblem] : earned) addEmblem(emblem, place++);
  for (auto [key, emblem] : common) addEmblem(emblem, place++);
}

void EmblemGrid::addEmblem(const ClanIconVo& emblem, int place) {
  const auto column = static_cast<float>(place % kEmblemsAcross), line = static_cast<float>(place / kEmblemsAcross);
  auto* picture =
      add(make<ImageView>(clanEmblem(emblem.getIcon())), 55 + 107 * column, height() - kEmblemLine * (line + 0.5f));
  picture->setTag(emblem.getId());
  picture->setName(formatted("emblem %d", place + 1));
  picture->setScale(0.8f);
  picture->onTap(this, &EmblemGrid::choose);
  picture->add(make<ImageView>("clan_icon_selected.png"), Vec{}, 0, kMarkerTag)->setVisible(false);
}

void EmblemGrid::choose(Widget* emblem) {
  // Hiding before showing keeps the mark when the chosen emblem is tapped again; onChosen is
  // called then too.
  if (chosen_) chosen_->child(kMarkerTag)->setVisible(false);
  chosen_ = emblem;
  chosen_->child(kMarkerTag)->setVisible(true);
  onChosen();
}
