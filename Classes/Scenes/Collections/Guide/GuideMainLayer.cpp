/*
 * Lays out the hub's three entry buttons and pushes the layer that belongs to the tapped one. init
 * creates the two dots and onEnter sets them on each entry, so the hub shows current news after
 * the user comes back from another layer. Feature::Palace decides three things separately: the
 * grey look in init, the dot in onEnter and the way in through openPalace. During a review two
 * buttons get other pictures and the palace button is hidden.
 */
#include "Scenes/Collections/Guide/GuideMainLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Features.h"
#include "Scenes/Collections/Guide/GuideEquipPanel.h"
#include "Scenes/Collections/Guide/GuideLayer.h"
#include "Scenes/Collections/Guide/GuideRemouldPlayerLayer.h"
#include "Scenes/Collections/Palace/GuideGloryPalaceLayer.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// The closed button and the tip after a tap on it share this text.
constexpr TextKey kPalaceClosed{texts::guide, "glory_openLevel"};

// The factory ignores its argument, so this door opens the hub the same way whatever number it
// gets.
const Door guideMainDoor{"GuideMainLayer", [](int) { return make<GuideMainLayer>(); }};

TipItem* addEntryDot(Node& entry) {
  return entry.add(make<TipItem>(1), Vec{entry.width() - 80, entry.height() - 70}, 2);
}

// Changes only the look. The button still takes taps, which openPalace answers with the tip.
void showEntryClosed(ControlButton& entry) {
  const Vec middle = entry.size().middle();
  entry.setColor({80, 80, 80});
  // The text is added twice, in black 17 below the middle and in gold 15 below it, so the black
  // copy forms a shadow 2 lower.
  for (const auto& [color, drop] : {std::pair{Color{0, 0, 0}, 17.0f}, {Color{255, 198, 0}, 15.0f}})
    entry.add(make<Label>(kPalaceClosed.text(), 48.0f, color), Vec{middle.x, middle.y - drop}, 1)
        ->setAnchor(0.5f, 0.5f);
}

}  // namespace

bool GuideMainLayer::init() {
  add(make<Sprite>("guide_bg.jpg"), size().middle(), -2);
  const auto light = make<Sprite>("ad_sign_light3.png");
  add(light, 320, LayoutHelp::getInstance()->getMidLayoutTop() + 40 - light->height() / 2);
  add(make<Sprite>("guide_img_title.png"), 320, light->position().y + 30);
  addBackBar(*this);

  const bool inReview = isUnderReview();
  const std::string prefix = inReview ? "audit_guide_" : "guide_";
  const float middle = height() / 2;
  equipTip_ = addEntryDot(*addEntry("catalogue", prefix + "equipBtn_1t.png", prefix + "equipBtn_2t.png",
                                    {0, middle + 250}, {this, &GuideMainLayer::openCatalogue}));
  addEntry("remoulded", prefix + "playerBtn_1t.png", prefix + "playerBtn_2t.png", {width(), middle - 20},
           {this, &GuideMainLayer::openRemoulded});
  ControlButton* palace = addEntry("palace", "palace_rukou01.png", "palace_rukou02.png", {0, middle - 290},
                                   {this, &GuideMainLayer::openPalace});
  // The button is hidden and not left out, because onEnter uses palaceTip_ without a null check.
  palace->setVisible(!inReview);
  palaceTip_ = addEntryDot(*palace);
  if (!isOpen(Feature::Palace)) showEntryClosed(*palace);
  return true;
}

// The anchor keeps the button on the screen: at the left edge it extends to the right, at the right edge to the left.
ControlButton* GuideMainLayer::addEntry(const char* name, const std::string& normal, const std::string& pressed,
                                        Vec place, Tap tap) {
  ControlButton* entry = add(GmControl::createButton(normal, pressed, tap), place);
  // A place at x 0 gives anchor 0, and one at width() gives anchor 1.
  entry->setAnchor(place.x / width(), 0.5f);
  entry->setName(name);
  return entry;
}

void GuideMainLayer::onEnter() {
  SubLayer::onEnter();
  const TipUtil& tips = *TipUtil::getInstance();
  // A closed palace shows no dot, even when the counters are above zero.
  palaceTip_->setShown(isOpen(Feature::Palace) && tips.getGuideGloryPalaceTip() + tips.getPlayerAchieveTip() > 0);
  equipTip_->setShown(GuideEquipPanel::hasNews());
}

// Uses the same test as the dot on the button, so a user who follows the dot lands on the
// equipment tab, where the showroom button has its own.
void GuideMainLayer::openCatalogue() {
  LayerController::getInstance()->pushSubLayer(
      make<GuideLayer>(GuideEquipPanel::hasNews() ? GuideLayer::kEquipment : GuideLayer::kPlayers));
}

void GuideMainLayer::openRemoulded() { LayerController::getInstance()->pushSubLayer(make<GuideRemouldPlayerLayer>()); }

void GuideMainLayer::openPalace() {
  // The cast to void drops whatever show returns, so that the tip and the return fit in one
  // statement.
  if (!isOpen(Feature::Palace)) return void(CommonTip::show(kPalaceClosed.text()));
  LayerController::getInstance()->pushSubLayer(make<GuideGloryPalaceLayer>());
}
