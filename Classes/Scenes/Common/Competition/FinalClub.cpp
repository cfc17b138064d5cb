/*
 * Draws one side of a final. The constructor creates the icon, the name and the empty-slot picture
 * once. show() can be called again at any time, because it overwrites the icon, text, colour and
 * empty mark together.
 */
#include "Scenes/Common/Competition/FinalClub.h"

#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr const char* kOpenFinalIcon = "zx_un.png";

}  // namespace

FinalClub::FinalClub(const Look& look) : otherIcon_(look.otherIcon) {
  icon_ = add(make<ImageView>(), look.iconX, 0);
  showIcon(kOpenFinalIcon);
  name_ = add(make<TextView>("", look.fontSize));
  name_->setArea({72, 0});
  name_->setAlign(Align::Center);
  empty_ = add(make<ImageView>("zx_kong.png"));
  empty_->setName("no club");
  empty_->setVisible(false);
}

void FinalClub::show(const Fixture::Side& side) {
  // Icon numbers below 1 get the open-final picture and never reach getClubIcon().
  showIcon(side.icon < 1 ? kOpenFinalIcon : AuditUtil::getInstance()->getClubIcon(side.icon, otherIcon_));
  putName(*name_, side.name);
  name_->setColor(clubNameColor(side.uid));
  empty_->setVisible(side.name.empty());
}

// Scales after each load, because pictures can differ in width.
void FinalClub::showIcon(const std::string& picture) {
  constexpr float kWidth = 46;
  icon_->load(picture);
  scaleToWidth(*icon_, kWidth);
}
