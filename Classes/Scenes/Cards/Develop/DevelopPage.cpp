/*
 * Lets a tap on the large card choose another player, then redraws the page and posts his id.
 */
#include "Scenes/Cards/Develop/DevelopPage.h"

#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"

void DevelopPage::addSlot(Vec place) {
  slot_ = sheet_->add(make<develop::Slot>(TapItem::Handler(this, &DevelopPage::bigCardCallback)), place);
}

void DevelopPage::bigCardCallback() {
  const auto list = make<ReinforceListLayer>();
  list->setDevelopCradList(bigCardId_);
  list->chooseOne({this, &DevelopPage::upDateBigCard});
}

// For an id without a player the slot is emptied and updateInfo is skipped, but the id is stored
// and posted all the same. The slot must have been added before.
void DevelopPage::upDateBigCard(long long id) {
  bigCardId_ = id;
  if (PlayerInstanceVo* shown = player()) updateInfo(*shown);
  develop::showCard(*slot_, player());
  notifications::post(kPlayerShown, make<Box<long long>>(id));
}
