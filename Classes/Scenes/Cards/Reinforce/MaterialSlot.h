#pragma once
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Util/Team/UserData.h"

// The place of a player who is to be used up.
class MaterialSlot : public Node {
 public:
  MaterialSlot(const char* name, float scale, const TapItem::Handler& tap)
      : card_(add(make<CardSmallItem>())), cover_(add(make<Node>())) {
    card_->setName(name);
    card_->setScale(scale);
    card_->setSelectorWithTarget(tap);
    cover_->add(make<Sprite>("re_head.png"));
    cover_->add(make<Sprite>("add.png"))->setScale(scale);
  }

  // An id that the club does not own empties it.
  void show(long long id) {
    const PlayerInstanceVo* player = user().playerDic.at(id);
    card_->setConfigData(player ? make<ConfigCardItem>(*player) : Ref<ConfigCardItem>());
    cover_->setVisible(!player);
  }
  long long playerId() const { return card_->item() ? card_->item()->playerVo.getId() : 0; }

 private:
  CardSmallItem* card_;
  Node* cover_;
};
