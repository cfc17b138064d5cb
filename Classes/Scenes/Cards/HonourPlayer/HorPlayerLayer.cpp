#include "Scenes/Cards/HonourPlayer/HorPlayerLayer.h"

#include "Control/Doors.h"
#include "Control/GmControl.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/HonourStore/HonorStoreLayer.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Cards/Shared/HubRow.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr struct {
  const char *door, *picture;
} kHonourRooms[] = {{"HorPlayerListLayer", "hp_playerBtn"},
                    {"HorPlayerBindLayer", "hp_bindBtn"},
                    {"HorReinforceLayer", "hp_peiyangBtn"},
                    {"HorPlayerSellListLayer", "hp_sellBtn"}};
constexpr int kListRoom = 0, kGrowthRoom = 2;

const Door horPlayerDoor{"HorPlayerLayer", [](int) { return make<HorPlayerLayer>(); }};

}  // namespace

bool HorPlayerLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float listTop = layout.getMidLayoutTop(), listBottom = layout.getMidLayoutBottom();
  add(make<Sprite>("hp_bg.jpg"), size().middle(), -2);
  const auto title = make<Sprite>("hp_title.png");
  add(title, Vec{320, listTop - title->height() / 2 - 45}, 1);
  auto* list = add(make<ListView>(), 0, listBottom);
  list->setName("rooms");
  list->setSize(width(), listTop - listBottom - title->height() / 2 - 80);
  const bool underReview = isUnderReview();
  for (int room = 0; room < std::ssize(kHonourRooms); ++room) {
    const char* picture = underReview && room == kListRoom ? "audit_hpBtn" : kHonourRooms[room].picture;
    Button* button = appendHubButton(*list, picture, room % 2 == 0, room);
    button->setName(kHonourRooms[room].door);
    button->onTap(this, &HorPlayerLayer::openRoom);
  }
  const float y = layout.getOffsetBottom() + 32;
  add(GmControl::createTextButton("rydt", {this, &HorPlayerLayer::openPalace}), Vec{320, y}, 2);
  add(GmControl::createImageButton("btn_text_rysc.png", {this, &HorPlayerLayer::openStore}), Vec{560, y}, 2);
  addBackBar(*this);
  return true;
}

void HorPlayerLayer::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &HorPlayerLayer::enterCb, &HonourPlayerModel::getHonourOpneStatus);
}

void HorPlayerLayer::enterCb(HonourPlayerModel& model) { open_ = model.getOpenStatus() != 0; }

void HorPlayerLayer::openRoom(Widget* button) {
  if (!open_ || (button->tag() == kGrowthRoom && TipUtil::getInstance()->getHonorLevelAndStarStatus() == 0))
    return reinforceTip("honour_no_open");
  openScreen(kHonourRooms[button->tag()].door);
}

void HorPlayerLayer::openPalace() { openScreen("GuideGloryPalaceLayer"); }

void HorPlayerLayer::openStore() {
  if (TipUtil::getInstance()->getHonorMallStatus() == 0) return reinforceTip("honour_no_open");
  LayerController::getInstance()->pushSubLayer(make<HonorStoreLayer>());
}
