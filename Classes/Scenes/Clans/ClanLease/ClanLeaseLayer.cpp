/*
 * Hosts the pages for borrowing and lending as two tabs, under a shared title and with a button
 * that opens the rules.
 */
#include "Scenes/Clans/ClanLease/ClanLeaseLayer.h"

#include "Scenes/Clans/Clan/ClanRulePop.h"
#include "Scenes/Clans/ClanLease/ClanLeasePanel.h"
#include "Scenes/Clans/ClanLease/ClanRentPanel.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pages/PlainTabs.h"
#include "Util/Helpers/LayoutHelp.h"

bool ClanLeaseLayer::init() {
  // The Page values are the tabs' ids, so first_ selects the opening page by the same number.
  setTabs({{kBorrow, "zrqy", pageOf<ClanLeasePanel>()}, {kLend, "czqy", pageOf<ClanRentPanel>()}},
          {.background = "clan_bg.jpg"}, first_);
  add(make<Sprite>("title_bg_1.png"), Vec{320, LayoutHelp::getInstance()->getMidLayoutTop() + 51}, -1);
  addBarButton(*this, GmControl::createImageButton("btn_text_gz.png", {this, &ClanLeaseLayer::ruleBtnCallback}),
               "rules", 560);
  return true;
}

void ClanLeaseLayer::ruleBtnCallback() { ClanRulePop::show(ClanRulePop::Lease); }
