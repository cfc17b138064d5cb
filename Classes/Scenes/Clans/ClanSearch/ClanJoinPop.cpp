/*
 * Shows one clan and applies to it by its id, which is copied so that the record isn't needed
 * later. The answer closes the pop-up and then leads either to a tip or to the clan's home page.
 */
#include "Scenes/Clans/ClanSearch/ClanJoinPop.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Clan/ClanMainLayer.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"

ClanJoinPop::ClanJoinPop(const ClanListVo& clan) : clanId_(clan.getId()) {
  setUp({.board = ""});
  Widget* root = addLayout("ClanJoinPop.json");
  root->get("btn1")->onTap(this, &Pop::close);
  root->get("btn2")->onTap(this, &ClanJoinPop::requestClanJoin);
  showClan(*root, clan);
  // This follows showClan(), so that the picture is placed by the filled-in name.
  putBehind(*root->get("img"), *root->get("tname"), 5);
  // Without a message, the text and colour from the layout stay.
  if (clan.getCorpsMessage().empty()) return;
  auto* message = root->get<TextView>("desc");
  message->setText(clan.getCorpsMessage());
  message->setColor(colors::white);
}

void ClanJoinPop::onClanJoinCb(ClanModel& model) {
  constexpr int kApplied = 1;
  close();
  // Every status other than kApplied is taken as immediate acceptance.
  if (model.getJoinStatus() == kApplied)
    CommonTip::show(texts::clanNew("apply_tip"));
  else
    LayerController::getInstance()->replaceSubLayer(make<ClanMainLayer>());
}
