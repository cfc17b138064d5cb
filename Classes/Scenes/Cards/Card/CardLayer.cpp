/*
 * Builds the menu from the table kRooms, one button for each room that has a picture in the
 * current mode. The index in the table travels as the button's tag, and panelCallback() uses it to
 * find the room again, check the team's level and open the door of that name. Red dots are created
 * once with the buttons but set at every entry, since the screens behind the buttons can change
 * the status bits.
 */
#include "Scenes/Cards/Card/CardLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Items/PosterData.h"
#include "Data/Names/Features.h"
#include "Scenes/Cards/Shared/HubRow.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

struct Room {
  const char *door, *picture;
  const char* reviewPicture;  // null: hidden while the game is under review
  int dotBits = 0;            // bits of TipUtil::getNewDebrisStatus() that show the red dot
  OpeningLevel level = 0;
};
// The order matters: an index is also the button's tag and decides its side, and kPosterRoom
// refers to it. PosterLayer has two bits, 16 | 32 = 48, and either one lights its dot.
constexpr Room kRooms[] = {{"CardPlayerLayer", "dress_playerBtn", "audit_playerBtn", 1},
                           {"CardEquipLayer", "dress_equipBtn", "audit_equipBtn", 2},
                           {"CardSkinLayer", "dress_skinBtn", "audit_skinBtn", 4},
                           {"HorPlayerLayer", "dress_hpBtn", "audit_dress_hpBtn", 0, 75},
                           {"FightSpiritListLayer", "fd_btn", "fd_btn", 8, Feature::FightSpirit},
                           {"PosterLayer", "dress_hbBtn", nullptr, 16 | 32, 100},
                           {"SouvenirLayer", "dress_souBtn", "audit_souBtn", 64, 110}};
// Must be changed along with the place of PosterLayer in kRooms.
constexpr int kPosterRoom = 5;

const Door cardLayerDoor{"CardLayer", [](int) { return make<CardLayer>(); }};

}  // namespace

bool CardLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float listTop = layout.getMidLayoutTop(), listBottom = layout.getMidLayoutBottom();
  add(make<Sprite>("bp_bkg.jpg"), size().middle(), -2);
  const auto title = make<Sprite>("dress_title.png");
  add(title, Vec{width() / 2, listTop - title->height() / 2}, 1);
  auto* list = add(make<ListView>(), 0, listBottom);
  list->setName("rooms");
  // With listTop 900, listBottom 100 and a title 80 high, the list is 900 - 100 - 40 - 15 = 745
  // high. The title's z order of 1 keeps it in front where the two meet.
  list->setSize(width(), listTop - listBottom - title->height() / 2 - 15);
  for (int index = 0; index < std::ssize(kRooms); ++index) addRoom(*list, index);
  addBackBar(*this);
  return true;
}

// The buttons reach in from the right and the left edge of the list in turn.
void CardLayer::addRoom(ListView& list, int index) {
  constexpr float kDotInset = 485;
  const Room& room = kRooms[index];
  const char* picture = isUnderReview() ? room.reviewPicture : room.picture;
  // A skipped room still uses up its index, so the tags stay valid. Without index 5, the buttons 4
  // and 6 both come from the right.
  if (!picture) return;
  const bool fromRight = index % 2 == 0;
  Button* button = appendHubButton(list, picture, fromRight, index);
  button->setName(room.door);
  button->onTap(this, &CardLayer::panelCallback);
  dots_.push_back({button->addNode(make<TipItem>(), fromRight ? -kDotInset : kDotInset, 60, 2), room.dotBits});
}

void CardLayer::onEnter() {
  SubLayer::onEnter();
  // A status of 34 is 32 + 2, so it lights the dots of PosterLayer and CardEquipLayer. Rooms with
  // no bits never light up.
  for (const Dot& dot : dots_) dot.mark->setShown(TipUtil::getInstance()->getNewDebrisStatus() & dot.bits);
}

void CardLayer::panelCallback(Widget* button) {
  const Room& room = kRooms[button->tag()];
  const int level = room.level;
  // The required level itself is enough: a room with level 75 refuses a team at 74 and opens at
  // 75.
  if (user().teamInfo.getLevel() < level) return void(CommonTip::show(texts::reinforce("open_level", level)));
  // The poster screen loads the posters again if they are cleared.
  if (button->tag() == kPosterRoom) PosterData::getInstance()->getPropDic().clear();
  openScreen(room.door);
}
