#include "Scenes/Common/Cards/PlayerRow.h"

#include "Base/StringHelp.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Util/Team/UserData.h"
#include "engine/ui/widgets.h"

void showPlayer(Widget& row, PlayerInstanceVo* player) {
  constexpr int kCard = 1;
  Widget* place = row.get("card");
  auto* card = place->child<CardSmallItem>(kCard);
  if (!card) {
    card = place->add(make<CardSmallItem>(), Vec{}, 0, kCard);
    card->setScale(84 / card->width());
    card->refuseTouches();
  }
  place->setVisible(player);
  if (player && player->getZonghe() == 0) UserData::getInstance()->calcPlayerZhanli(*player, true);
  if (player) card->setConfigData(make<ConfigCardItem>(*player));
  row.get<TextView>("name")->setText(player ? player->getName() : "");
  row.get<TextView>("rating")->setText(player ? format(StringHelp::get("lineup.xml", "rating"), player->getZonghe())
                                              : "");
}
