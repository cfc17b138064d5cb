/*
 * Builds what several office pages share: the background, the gallery with its grid, and the
 * balances at the bottom.
 */
#include "Scenes/Staff/Office/OfficePage.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Util/Team/UserData.h"

Sprite* OfficePage::addBackground() { return add(make<Sprite>("manager_bkg2.jpg"), size().middle(), -2); }

// addGallery() also adds the back bar, so a page that calls this must not add another one. The
// area it returns is the room inside the frame.
ClerkGrid* OfficePage::setUpGallery(ClerkGrid::Use use, const ClerkGrid::Choose& choose) {
  addBackground();
  const Rect area =
      addGallery("mana_title_img5.png", texts::manager("managerteamtitle", oneLine(user().teamInfo.getTeamName())),
                 texts::manager("managerteaminfo"));
  return add(make<ClerkGrid>(Size{area.width, area.height}, use, choose), area.x, area.y);
}

void OfficePage::addBalances() {
  add(make<ImageView>("cx_bottom.png"), 320, staffAreaBottom() + 14);
  addStaffBalance(*this, texts::manager("cointext"), Currency::Coin, true)->setName("coins");
  addStaffBalance(*this, texts::manager("diamondtext"), Currency::Diamond, false)->setName("diamonds");
}
