/*
 * Builds a lineup row from a plate, an exchange mark, a name and ratings, and turns touches on the
 * plate into taps. Touches change only the plate's picture; status_ changes in setItemStatus
 * alone.
 */
#include "Scenes/Clans/GuildBattle/SocietyLineupItem.h"

#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Names.h"

bool SocietyLineupItem::init() {
  plate_ = add(make<ImageView>("so_item1.png"));
  plate_->setName("plate");
  plate_->onTouch(this, &SocietyLineupItem::panelTouchEvent);
  mark_ = add(make<ImageView>("so_item3.png"), 96, 0);
  mark_->setName("exchange mark");
  mark_->setVisible(false);
  name_ = add(make<TextView>(), -96, 0);
  name_->setAnchor(0, 0.5f);
  name_->setName("name");
  ratings_ = addNode(make<CommonZonghe>(), 220, 0);
  ratings_->setScale(0.8f);
  return true;
}

void SocietyLineupItem::setData(const SocietyLineupVo& club) {
  putName(*name_, club.getTeamName());
  name_->setColor(clubNameColor(club.getUid()));
  ratings_->updateZonghe(club.getFront(), club.getMiddle(), club.getBack());
}

void SocietyLineupItem::setItemStatus(Status status) {
  status_ = status;
  showPlate(status == Status::Selected);
  mark_->setVisible(status == Status::ExchangeTarget);
}

void SocietyLineupItem::panelTouchEvent(Widget*, TouchEvent event) {
  if (event == TouchEvent::Moved) return;
  // Lit while pressed; a touch that ends or is cancelled returns the plate to what status_ asks
  // for.
  showPlate(event == TouchEvent::Began || status_ == Status::Selected);
  // Called last, so that the plate set by the receiver through setItemStatus isn't overwritten
  // here.
  if (event == TouchEvent::Ended) tapped_(this);
}
