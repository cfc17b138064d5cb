/*
 * Builds the question shown before a set takes pieces away from their wearers. The tip states how
 * many pieces are affected, and addRow() draws one row for each: the piece, an arrow and the
 * wearer's card. Only confirm() runs the stored call; the cancel button just closes the pop.
 */
#include "Scenes/Equipment/Wardrobe/WardrobeSurePop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Equipment/Gear/SlotBoard.h"
#include "engine/base/text.h"

bool WardrobeSurePop::init() {
  setUpBoard("wardrobe_title2.png", false);
  list_->setSize(514, 310);
  const std::string text = texts::cardinfo("wardrobe_userTip", static_cast<int>(worn_.size()));
  TextView* tip = root_->add(make<TextView>(text, 22.0f), 320, 540);
  tip->setAnchor(0.5f, 1);
  tip->setArea({400, 66});
  tip->setAlign(Align::Center);
  offer("sureBtn", this, &WardrobeSurePop::confirm)->load("quding001_1t.png", "quding001_2t.png", "quding001_1t.png");
  offer("cancelBtn", this, &Pop::close)->load("quxiao001_1t.png", "quxiao001_2t.png", "quxiao001_1t.png");
  for (const long long id : worn_) addRow(id);
  return true;
}

void WardrobeSurePop::addRow(long long pieceId) {
  constexpr float kHead = 72, kMiddle = 55;
  Panel* row = list_->append(make<Panel>(526.0f, 110.0f));
  const GearStore store = mode_.store();
  const EquipmentInstanceVo* piece = store.pieces.at(pieceId);
  // The wearer is found through the player id in the piece, so the piece must be tested for null
  // first.
  const PlayerInstanceVo* wearer = piece ? store.players.at(piece->getPid()) : nullptr;
  if (!wearer) return;

  auto* equipment = row->addNode(make<EquipSmallItem>(), 115, kMiddle);
  equipment->setConfigData(itemOfPiece(*piece, mode_.store), true);
  // Scales to a fixed width, whatever the size of the item: one 96 wide gets 72 / 96 = 0.75.
  equipment->setScale(kHead / equipment->width());
  row->add(make<ImageView>("hp_arrow.png"), 263, kMiddle)->setScale(1.2f);
  auto* head = row->addNode(make<CardSmallItem>(), 410, kMiddle);
  head->setConfigData(make<ConfigCardItem>(*wearer));
  head->setScale(kHead / head->width());
}

void WardrobeSurePop::confirm() {
  // sure_ is a member of this pop, so it runs before close() can let go of the pop.
  sure_();
  close();
}
