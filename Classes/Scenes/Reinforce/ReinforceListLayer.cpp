#include "Scenes/Reinforce/ReinforceListLayer.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Scenes/Common/CardSmallItem.h"
#include "Scenes/Home/NewbieHelper.h"
#include "Util/UserData.h"
#include "engine/ui/layout.h"
#include "engine/ui/scroll.h"

bool ReinforceListLayer::init() {
  setUp("bkg003.jpg", "xzqiuyuan");
  list_ = addList();
  list_->setMargin(4);
  ok_ = add(GmControl::createTextButton("queding", {this, &ReinforceListLayer::okCallback}),
            Vec{width() / 2, NewbieHelper::backButton().y}, 1);
  ok_->setEnabled(false);
  for (auto [id, player] : UserData::getInstance()->playerDic)
    if (player.getRecruit() != 1 && player.getHonourStaus() == 0) players_.push_back(Ref(&player));
  // The lineup first, in its order, then the best.
  std::ranges::stable_sort(players_, {}, [](const Ref<PlayerInstanceVo>& player) {
    const int position = player->getPosition();
    return std::tuple(position <= 0, position, -player->getStar(), -player->getLevel());
  });
  for (const Ref<PlayerInstanceVo>& player : players_) {
    Widget* row = list_->append(loadLayout("reinforceRow.json"));
    row->setTag(list_->count() - 1);
    row->setName(format("player %d", list_->count()));
    row->onTap(this, &ReinforceListLayer::choose);
    if (player->getZonghe() == 0) UserData::getInstance()->calcPlayerZhanli(*player, true);
    auto item = make<ConfigCardItem>();
    item->playerVo = *player;
    auto* card = row->get("card")->add(make<CardSmallItem>());
    card->setConfigData(item);
    card->setScale(84 / card->width());
    card->refuseTouches();
    row->get<TextView>("name")->setText(player->getName());
    row->get<TextView>("rating")->setText(format(StringHelp::get("lineup.xml", "rating"), player->getZonghe()));
    row->get<TextView>("level")->setText(format("Lv%d", player->getLevel()));
  }
  return true;
}

void ReinforceListLayer::onEnter() {
  SubLayer::onEnter();
  observe("reinforcelist", &ReinforceListLayer::notificationCallback);
  if (list_->count() == 0) return;
  list_->scrollToTop();
  NewbieHelper::getInstance()->checkSubHelpStep(9, 5, NewbieHelper::middleOf(*list_->row(0)));
}

void ReinforceListLayer::choose(Widget* row) {
  selected_ = row->tag();
  for (int i = 0; i < list_->count(); ++i) {
    list_->row(i)->get("chosen")->setVisible(i == selected_);
    list_->row(i)->get("tick")->setVisible(i == selected_);
  }
  ok_->setEnabled(true);
}

void ReinforceListLayer::okCallback() {
  if (selected_ < 0) return;
  chosen_(players_[static_cast<size_t>(selected_)].get());
  leftItemCb(nullptr);
}

void ReinforceListLayer::notificationCallback(Object* lesson) {
  const auto* id = as<Box<int>>(lesson);
  if (id && id->value == 905 && list_->count() > 0) {
    choose(list_->row(0));
    NewbieHelper::getInstance()->checkSubHelpStep(9, 6, NewbieHelper::middleOf(*ok_));
  }
  if (id && id->value == 906) okCallback();
}
