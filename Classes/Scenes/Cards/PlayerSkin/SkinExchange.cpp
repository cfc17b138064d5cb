/*
 * Answers a tap on the exchange button from the type, shop and youth flag that setSkin stored
 * last. The tap shows a toast, opens the store at a tab or, for one shop, first asks for the list
 * of malls. setSkin therefore has to be called whenever another skin is shown.
 */
#include "Scenes/Cards/PlayerSkin/SkinExchange.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Cards/PlayerSkin/PlayerSkins.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"

bool SkinExchange::init() {
  // Without the button the node is still valid, so owners can call setSkin regardless. The
  // statuses are read only here; a later change doesn't add or remove the button.
  if (user().getSkinMallStatus() != 1 || user().getEnterStoreStatus() != 0) return true;
  Control* button =
      add(GmControl::createImageButton("btn_text_dh.png", {this, &SkinExchange::duihuanEvent}), 560, barButtonY());
  button->setName("exchange");
  return true;
}

void SkinExchange::setSkin(const PlayerSkinVo& skin, bool ofYouthPlayer) {
  type_ = skin.getType();
  jumpId_ = skin.getJumpId();
  ofYouthPlayer_ = ofYouthPlayer;
  setVisible(type_ != skins::kOwnLook);
}

// The youth test comes first, so such a player never reaches a shop. For a bought skin, a jump id
// of 0 or less gives a toast, 1025 asks for the malls, and any other opens that tab.
void SkinExchange::duihuanEvent() {
  const auto tell = [](const char* key) { CommonTip::show(texts::popup(key)); };
  if (ofYouthPlayer_) return tell("skin_teens_tip");
  if (type_ == skins::kRemoulded) return tell("skin_jinjing_tip");
  if (type_ == skins::kReformed) return tell("skin_gaizao_tip");
  if (type_ != skins::kBought) return;
  if (jumpId_ <= 0) return tell("skin_no_jump_tip");
  constexpr int kTreasureShop = 1025;  // a skin's row names its shop by the tag of a tab in the store
  if (jumpId_ == kTreasureShop)
    malls_.ask(this, &SkinExchange::onMallListCb, &MallModel::getMallList);
  else
    openScreen("NewStoreLayer", jumpId_);
}

// A mall that is not in the list counts as closed and gives the toast.
void SkinExchange::onMallListCb(MallModel& model) {
  constexpr int kLegendMall = 16;
  const MallStatusVo* shop = model.mallStatusDic.at(kLegendMall);
  if (shop && shop->getStatus() == 1) return void(openScreen("TreasureStoreLayer"));
  CommonTip::show(texts::popup("skin_legend_tip"));
}
