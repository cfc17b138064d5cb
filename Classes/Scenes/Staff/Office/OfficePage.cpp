#include "Scenes/Staff/Office/OfficePage.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Util/Team/UserData.h"

Sprite* OfficePage::addBackground() { return add(make<Sprite>("manager_bkg2.jpg"), size().middle(), -2); }

ClerkGrid* OfficePage::setUpGallery(ClerkGrid::Use use, const ClerkGrid::Choose& choose) {
  addBackground();
  const Rect area = addGallery("mana_title_img5.png", texts::manager("managerteamtitle", user().teamInfo.getTeamName()),
                               texts::manager("managerteaminfo"));
  return add(make<ClerkGrid>(Size{area.width, area.height}, use, choose), area.x, area.y);
}

void OfficePage::addBalances() {
  add(make<ImageView>("cx_bottom.png"), 320, staffAreaBottom() + 14);
  coins_ = addStaffBalance(*this, "", Currency::Coin, true);
  coins_->setName("coins");
  diamonds_ = addStaffBalance(*this, "", Currency::Diamond, false);
  diamonds_->setName("diamonds");
  updateCoinAndDiamond();
}

void OfficePage::updateCoinAndDiamond() {
  coins_->setText(texts::manager("cointext", user().teamInfo.getCoin()));
  diamonds_->setText(texts::manager("diamondtext", user().teamInfo.getDiamond()));
}
