/*
 * Shows the exhibits of the equipment collection as buttons with red dots. Each entry to the page
 * sends a request, and its answer sets the dots from a bit mask of equipment kinds. A tap opens
 * the page of the exhibit's kind, and a further button opens the attribute bonuses.
 */
#include "Scenes/Collections/Collection/EquipShowRoomLayer.h"

#include "Control/LayerController.h"
#include "Scenes/Collections/Collection/EquipActiveLayer.h"
#include "Scenes/Collections/Collection/EquipCollectionPops.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Util/Tips/TipUtil.h"

namespace {

// The kind shown by each exhibit, in the order of the buttons and of tips_. The tip mask goes by
// kind, so both uses have to translate through this table.
constexpr int kExhibitKinds[equipCollection::kKinds] = {4, 3, 1, 2};
constexpr int kFirstExhibitTag = 145;

}  // namespace

bool EquipShowRoomLayer::init() {
  setUp("esr_bg.jpg", "zbcls");
  constexpr const char* kLayout = "EquipShowRoom.json";
  initLayout(*addSheet(*this, depthOf(kLayout, {width() / 2, top() + 10}), 68, 84), kLayout, "scsx",
             {this, &EquipShowRoomLayer::scsxBtnCallback});
  int number = 0;
  for (TipItem*& tip : tips_) {
    Widget& button = *root_->get(formatted("btn%d", ++number));
    button.onTouch(this, &EquipShowRoomLayer::itemCallback);
    tip = button.addNode(make<TipItem>(1), button.width() / 2 + 65, 45, 2);
    tip->setName(formatted("exhibit dot %d", number));
  }
  return true;
}

void EquipShowRoomLayer::onEnter() {
  EquipCollectionPage::onEnter();
  request_.send(this, &EquipShowRoomLayer::enterCb, &EquipAchieveModle::getMainInfo);
}

void EquipShowRoomLayer::enterCb(EquipAchieveModle& model) {
  if (!takeSummary(model)) return;
  const int marked = TipUtil::getInstance()->getEquipAchieveiTip();
  for (size_t i = 0; i < tips_.size(); ++i) tips_[i]->setShown(marked & equipCollection::bitOf(kExhibitKinds[i]));
}

// Button tags count up from 145: tag 147 gives exhibit 2, which scales showImg3 and opens kind 1.
// Any event but Began and Moved restores the scale, so a cancelled touch doesn't leave the image
// shrunk.
void EquipShowRoomLayer::itemCallback(Widget* button, TouchEvent event) {
  const int exhibit = button->tag() - kFirstExhibitTag;
  if (event == TouchEvent::Moved || exhibit < 0 || exhibit >= equipCollection::kKinds) return;
  root_->get(formatted("showImg%d", exhibit + 1))->setScale(event == TouchEvent::Began ? 0.9f : 1);
  if (event == TouchEvent::Ended)
    LayerController::getInstance()->pushSubLayer(make<EquipActiveLayer>(kExhibitKinds[exhibit], exhibit + 1));
}

void EquipShowRoomLayer::scsxBtnCallback() { Pop::show<EquipProPop>(); }
