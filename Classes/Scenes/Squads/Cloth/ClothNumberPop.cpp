/*
 * Lets the user renumber the shirts of a squad in a dialog that works on its own copy of the
 * numbers. Opening it makes one row per fielded player in both list_ and rows_, and the arrows
 * change only the number in rows_. OK sends all numbers in one text, and the reply's callback then
 * writes them to the cards and to the squad's records, so cancelling changes neither. The kind
 * picks the squad, the request and the separator from one table.
 */
#include "Scenes/Squads/Cloth/ClothNumberPop.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Data/Lineup/LineupHelp.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Util/Team/BwcUserData.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/HonourUserData.h"
#include "Util/Team/NationUserData.h"
#include "engine/ui/scroll.h"

namespace {

constexpr int kNumbers = 40;
constexpr float kWidth = 552, kRow = 68;

template <class T>
Squad& squadOf() {
  return *T::getInstance();
}

// A squad whose shirt numbers can be changed. kNumberings follows the order of ClothNumberPop::Kind.
struct Numbering {
  Squad& (*squad)();
  bool (LineupListModel::*exchange)(const std::string& numbers, Call<>);
  char between = ',';
};
// The index is the kind minus 1, because Kind starts at 1: Nation = 3 uses entry 2. A new kind
// needs its entry at the matching place.
constexpr Numbering kNumberings[] = {{&clubSquad, &LineupListModel::exchangeNumber},
                                     {&squadOf<ClanUserData>, &LineupListModel::exchangeNumber2},
                                     {&squadOf<NationUserData>, &LineupListModel::exchangeNumber3},
                                     {&squadOf<BwcUserData>, &LineupListModel::exchangeNumber4},
                                     {&squadOf<HonourUserData>, &LineupListModel::exchangeNumber5, '#'}};

// numbered.squad has to be 1 to 5, since the cast does not check it and kind_ - 1 becomes an index
// into kNumberings.
const Door clothNumberPop{"ClothNumberPop", [](const NumberedCards& numbered) {
                            return make<ClothNumberPop>(numbered.cards,
                                                        static_cast<ClothNumberPop::Kind>(numbered.squad));
                          }};

}  // namespace

Squad& ClothNumberPop::squad() const { return kNumberings[kind_ - 1].squad(); }

bool ClothNumberPop::init() {
  setUp({.board = "cloth_pop.png"});
  const Vec middle = board()->size().middle();
  board()->add(make<Sprite>("cloth_title.png"), Vec{middle.x, board()->height() - 47});
  addOk({this, &ClothNumberPop::okCallback}, {middle.x - 123, middle.y - 302});
  addCancel({this, &Pop::close}, {middle.x + 123, middle.y - 302});
  auto* widgets = addWidgets(*this);
  list_ = widgets->add(make<ListView>(), size().middle() - Vec{276, 249});
  list_->setSize(kWidth, 538);
  // Empty cards and players without a position above 0 get no row. Their numbers are therefore not
  // sent, and nextNumber counts them as free.
  for (const Ref<CardSmallItem>& card : cards_)
    if (!card->getEmpty() && card->item()->playerVo.getPosition() > 0) addRow(card);
  return true;
}

void ClothNumberPop::addRow(const Ref<CardSmallItem>& card) {
  const PlayerInstanceVo& player = card->item()->playerVo;
  Panel* row = list_->append(make<Panel>(kWidth, kRow));
  row->add(make<ImageView>("cp_line.png"), kWidth / 2, 1);
  addPosition(*row, player.getPosition());
  row->add(make<TextView>(player.getName(), 26.0f), 110, kRow / 2)->setAnchor(0, 0.5f);
  auto* number = row->add(make<TextView>(std::to_string(player.getNumber()), 26.0f), 438, kRow / 2);
  number->setName("number " + player.getName());
  auto* left = row->add(make<Button>("cloth_left.png", "cloth_leftH.png"), 362, kRow / 2);
  left->setName("left " + player.getName());
  left->onTap(this, &ClothNumberPop::leftBtnCb);
  auto* right = row->add(make<Button>("cloth_right.png", "cloth_rightH.png"), 514, kRow / 2);
  right->setName("right " + player.getName());
  right->onTap(this, &ClothNumberPop::rightBtnCb);
  // Appended together with the row in list_, so one index fits both; stepNumber relies on this to
  // find the number that belongs to a tapped arrow.
  rows_.push_back({card, player.getNumber(), number});
}

void ClothNumberPop::addPosition(Widget& row, int position) {
  std::string picture = "cloth_posTibu.png";
  // Positions up to 11 get the picture of their place in the squad's current formation; higher
  // ones keep the default picture. If the formation or the place is unknown, the row simply has no
  // picture.
  if (position <= 11) {
    const FormationData* formation = LineupHelp::getInstance()->getFormationById(squad().formation());
    const PositionData* place = formation ? formation->positionDic.at(position) : nullptr;
    if (!place) return;
    picture = formatted("cloth_pos%s.png", place->getPosDesc());
  }
  row.add(make<ImageView>(picture), 14, kRow / 2)->setAnchor(0, 0.5f);
}

// Walks from the number in the given direction, wrapping at both ends, to the first one that no
// row has. Adding kNumbers keeps the left side of % from going negative: from 0 with step -1 it is
// (0 - 1 + 40) % 40 = 39, and from 39 with step 1 it is 80 % 40 = 0. At most 39 tries visit every
// other number once.
int ClothNumberPop::nextNumber(int number, int step) const {
  int next = number;
  for (int tries = 1; tries < kNumbers; ++tries) {
    next = (next + step + kNumbers) % kNumbers;
    if (std::ranges::find(rows_, next, &ClothNumberInfo::number) == rows_.end()) return next;
  }
  return number;  // all are taken
}

void ClothNumberPop::stepNumber(int step) {
  // A negative index would turn into a huge size_t, so the one comparison below rejects it as well
  // as an index past the end.
  const auto place = static_cast<size_t>(list_->selectedIndex());
  if (place >= rows_.size()) return;
  ClothNumberInfo& row = rows_[place];
  row.number = nextNumber(row.number, step);
  row.numberLabel->setText(row.number);
}

// Returns "id-number,id-number". Some squads have another character in place of the comma.
std::string ClothNumberPop::numbersText() const {
  std::string all;
  for (const ClothNumberInfo& row : rows_) {
    const PlayerInstanceVo& player = row.item->item()->playerVo;
    // The separator goes before each entry but the first. Players with sent ids 12 and 15 and
    // numbers 7 and 9 give "12-7,15-9", or "12-7#15-9" for Honour.
    if (!all.empty()) all += kNumberings[kind_ - 1].between;
    all += std::to_string(squad().sentIdOf(player)) + "-" + std::to_string(row.number);
  }
  return all;
}

void ClothNumberPop::okCallback() {
  const std::string numbers = numbersText();
  // Without rows there is nothing to send, so the dialog closes without a request.
  if (numbers.empty()) return close();
  request_.ask(this, &ClothNumberPop::exchangeNumberCb, kNumberings[kind_ - 1].exchange, numbers);
}

void ClothNumberPop::exchangeNumberCb() {
  for (const ClothNumberInfo& row : rows_) {
    PlayerInstanceVo& shown = row.item->item()->playerVo;
    row.item->setClothNum(row.number);
    shown.setNumber(row.number);
    // The squad's record is looked up by getId, not by the id used in the request, and is skipped
    // if the squad no longer has the player.
    if (PlayerInstanceVo* stored = squad().players().at(shown.getId())) stored->setNumber(row.number);
  }
  close();
}
