/*
 * Draws the fields of a stadium map and reports taps on them. setMapType() loads the scene and has
 * to come before show(), which matches each stadium with a field widget by number. The kind of
 * field follows from the map's plan, its look from the stadium's status. Each widget carries its
 * stadium record, which the tap handler passes to onStadium.
 */
#include "Scenes/Clans/Contention/ContentionMap.h"

#include <algorithm>

#include "Scenes/Clans/Contention/ContentionParts.h"
#include "engine/ui/layout.h"

namespace {

// The numbers of the special fields on one map. All other fields are training grounds.
struct MapPlan {
  std::vector<int> clubs, largeTraining, nest;
};
// Map types count from 1, so the first entry is type 1. On type 3, field 10 is a nest, field 9 a
// large training ground and field 3 a normal one.
const MapPlan kMapPlans[] = {{{1, 2, 10, 11}, {6}, {}},
                             {{1, 2, 12, 13}, {}, {7}},
                             {{1, 4, 16, 19}, {2, 9, 11, 18}, {10}},
                             {{1, 4, 18, 21}, {2, 7, 9, 13, 15, 20}, {11}}};

// Club fields up to this number count as the left end of the map: on type 3 these are 1 and 4,
// while 16 and 19 are on the right.
constexpr int kLastLeftField = 4;

}  // namespace

BlockType getBlockType(int mapType, int field) {
  // With four plans, types 0 and 5 give None; this check also keeps the index below in range.
  if (mapType < 1 || mapType > std::ssize(kMapPlans)) return BlockType::None;
  const MapPlan& plan = kMapPlans[mapType - 1];
  if (std::ranges::count(plan.clubs, field)) return BlockType::Club;
  if (std::ranges::count(plan.largeTraining, field)) return BlockType::LargeTraining;
  // Numbers in none of the lists become Training, even those beyond the map's last field.
  return std::ranges::count(plan.nest, field) ? BlockType::Nest : BlockType::Training;
}

// Only club pictures depend on the club; the other kinds differ by look alone. None has no picture
// and gives "".
std::string fieldPicture(BlockType block, int club, FieldLook look) {
  const int number = static_cast<int>(look);
  switch (block) {
    case BlockType::Club:
      return formatted("club%d_field%d.png", club, number);
    case BlockType::Training:
      return formatted("train_field%d.png", number);
    case BlockType::LargeTraining:
      return formatted("m_train_field%d.png", number);
    case BlockType::Nest:
      return formatted("nest_field%d.png", number);
    case BlockType::None:
      break;
  }
  return "";
}

void ContentionMap::setMapType(int mapType) {
  // Testing fields_ makes the first call load a scene even if the type equals the initial
  // mapType_. Later calls with the same type keep the scene and its scroll position.
  if (fields_ && mapType == mapType_) return;
  mapType_ = mapType;
  removeAll();
  Widget* scene = add(loadLayout(formatted("soStadiumScene%d.json", mapType)), 0, 0);
  scene->setAnchor(0.5f, 0.5f);
  // The old view went with removeAll(), so the pointer has to be renewed for each scene.
  fields_ = scene->get<ScrollView>("scrollview");
}

void ContentionMap::show(const Dictionary<SocietyStadiumInfoVo>& stadiums) {
  for (auto [index, stadium] : stadiums) {
    // Dictionary indexes start at 0, field numbers and widget tags at 1. Stadiums without a widget
    // on this map are skipped.
    const int number = static_cast<int>(index) + 1;
    const BlockType block = getBlockType(mapType_, number);
    if (auto* field = fields_->inner()->child<ImageView>(number)) refreshImgView(*field, stadium, block);
    // The exchange comes last, so the single jump is used up only when an own club is found. An
    // own club on field 4 scrolls to 0, one on field 16 to 100; later updates leave the player's
    // scroll position alone.
    if (block == BlockType::Club && stadium.getMyStatus() == 1 && std::exchange(firstJump_, false))
      fields_->scrollTo(number <= kLastLeftField ? 0 : 100);
  }
}

void ContentionMap::refreshImgView(ImageView& field, SocietyStadiumInfoVo& stadium, BlockType block) {
  field.setVisible(true);
  // Every update attaches the new record, so a tap reports the latest state of the field.
  field.setUserObject(Ref<Object>(&stadium));
  field.onTap(this, &ContentionMap::cellDefendTouchEvent);
  // Own is tested first and wins if both statuses are 1.
  const FieldLook look = stadium.getMyStatus() == 1      ? FieldLook::Own
                         : stadium.getEnemyStatus() == 1 ? FieldLook::Enemy
                                                         : FieldLook::Neutral;
  // On an unknown map type the field keeps its present picture, as there is no file name to load.
  if (block != BlockType::None) field.load(fieldPicture(block, stadium.getClubIcon(), look));

  auto* board = field.get<ImageView>("board");
  board->load(formatted("so_filed_board%d.png", stadium.getRank()));
  showHolderEmblem(*board->get<ImageView>("icon"), stadium.getFiledClub());
  board->get<TextView>("name")->setText(stadium.getStadiumName());
  showDurability(*board, "bar", stadium.getNaijiu());
  field.get("flag")->setVisible(stadium.getTargetStatus() == 1);
}

// The cast relies on refreshImgView(), which attaches the record before it sets this handler.
void ContentionMap::cellDefendTouchEvent(Widget* field) { onStadium(*as<SocietyStadiumInfoVo>(field->userObject())); }
