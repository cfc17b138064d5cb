/*
 * Lets the player pick cards in turns from a pool of at most 25. setPool() builds the entries,
 * markPicked() shows who owns them, and beginTurn() empties the places for a number of picks. A
 * tapped card takes an empty place and a tapped place gives it back. Once the number is right, the
 * button can be pressed and the ids go out through onConfirm. A place refers to its entry by
 * index, with -1 for none.
 */
#include "Scenes/Leagues/Qualifying/PickBoard.h"

#include <algorithm>

#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Leagues/Qualifying/QualifyingSquad.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

constexpr int kAcross = 5, kPoolSize = 25;
constexpr float kPoolScale = 0.85f, kHeadWidth = 100;

Ref<ConfigCardItem> scoredCard(int playerId) {
  const auto item = make<ConfigCardItem>(*qualifying::tablePlayer(playerId));
  const int rating = item->playerVo.getCommentBase();
  // A rating above 0 is the score, otherwise it is worked out from the player. setPool() sorts by
  // it.
  const int score = rating > 0 ? rating : user().getNackedPlayerZhanli(item->playerVo);
  item->playerVo.setZonghe(score);
  item->setScore(score);
  return item;
}

}  // namespace

// The side that picks first has one pick in its first turn, the other side one in its last, and
// all other turns have two. With three turns that would be 1 + 2 + 2 against 2 + 2 + 1, so both
// get five. A turn out of range has none.
int PickBoard::picksInTurn(int turn, bool picksFirst) {
  if (turn < 1 || turn > kTurns) return 0;
  return turn == (picksFirst ? 1 : kTurns) ? 1 : 2;
}

PickBoard::PickBoard(Widget& grid, Widget& panel) : grid_(grid), panel_(panel), confirm_(panel.get<Button>("btn")) {
  confirm_->load("cp_ok_1t.png", "cp_ok_2t.png", "cp_ok_3t.png");
  confirm_->onTap(this, &PickBoard::confirmCurData);
  confirm_->setEnabled(false);
  for (int i = 0; i < std::ssize(places_); ++i) {
    auto* head = panel.get<ImageView>(formatted("head%d", i + 1));
    head->load("headbkg.png");
    head->get<ImageView>("add")->load("add.png");
    Place& place = places_[i];
    // The card's tag is the index of its place, which clearCurCard() reads. The marker belongs to
    // the grid, because it lies over a card of the pool.
    place = {head, head->addNode(make<CardSmallItem>(), 0, 0, 1, i),
             grid.addNode(make<Sprite>("q_bg16.png"), 0, 0, 100)};
    place.card->setName(formatted("taken %d", i + 1));
    // Fits the card to a width of 100: one that is 125 wide gets a scale of 0.8.
    place.card->setScale(kHeadWidth / place.card->width());
    place.card->setSwallows(false);
    place.card->onTap(this, &PickBoard::clearCurCard);
    place.marker->setScale(kPoolScale);
    empty(place);
  }
}

void PickBoard::setPool(const std::vector<int>& playerIds) {
  // Comes before the entries are cleared, because empty() still uses the old indices.
  for (Place& place : places_) empty(place);
  // exchange() leaves entries_ empty at once, so addEntry() counts from 0 again.
  for (const Entry& entry : std::exchange(entries_, {})) {
    entry.card->remove();
    entry.overlay->remove();
  }
  std::vector<Ref<ConfigCardItem>> pool;
  for (const int id : playerIds) pool.push_back(scoredCard(id));
  // Equal scores keep the order of playerIds. The cut below then drops the lowest scores.
  std::ranges::stable_sort(pool, std::greater(), [](const auto& item) { return item->getScore(); });
  if (pool.size() > kPoolSize) pool.resize(kPoolSize);
  for (const auto& item : pool) addEntry(item);
}

void PickBoard::addEntry(const Ref<ConfigCardItem>& item) {
  const int index = static_cast<int>(entries_.size());
  // Five cards make a row. Index 7 is column 2 of row 1, so x is 83 + 240 = 323 and y is 516 - 115
  // = 401.
  const Vec place{static_cast<float>(83 + 120 * (index % kAcross)), static_cast<float>(516 - 115 * (index / kAcross))};
  auto* card = grid_.addNode(make<CardSmallItem>(), place.x, place.y, 0, index);
  card->setName(formatted("pool %d", index + 1));
  card->setConfigData(item, false);
  card->setPositionEnabled(true);
  card->setScale(kPoolScale);
  card->setSwallows(false);
  card->onTap(this, &PickBoard::cardClickCb);
  card->add(qualifying::ratingDigits(item->playerVo), 20, 15);
  card->add(make<TextView>(item->playerVo.getName(), 20.0f), card->width() / 2, -15);
  auto* overlay = grid_.add(make<ImageView>("q_bg11.png"), place, 1);
  overlay->setName(formatted("owner %d", index + 1));
  overlay->setScale(kPoolScale);
  overlay->setVisible(false);
  entries_.push_back({card, overlay});
}

void PickBoard::setOwner(Entry& entry, Owner owner) {
  entry.owner = owner;
  entry.card->setGrayEnabled(false);
  entry.overlay->setVisible(owner != Nobody);
  entry.overlay->load(owner == Opponent ? "q_bg10.png" : "q_bg11.png");
}

void PickBoard::markPicked(const std::vector<int>& own, const std::vector<int>& others) {
  for (Entry& entry : entries_) {
    const int id = entry.card->item()->playerVo.getPlayerId();
    // An id in both lists counts as the player's own. One in neither becomes free again, so the
    // lists have to contain all earlier picks.
    setOwner(entry, std::ranges::count(own, id) ? Own : std::ranges::count(others, id) ? Opponent : Nobody);
  }
}

void PickBoard::beginTurn(int picks) {
  needed_ = picks;
  locked_ = false;
  for (Place& place : places_) empty(place);
  // A single pick uses the first place alone, in the middle. For two picks it moves left to make
  // room for the second.
  places_[0].head->setX(picks > 1 ? -60 : 0);
  places_[1].head->setVisible(picks > 1);
  showCount();
}

int PickBoard::taken() const {
  return static_cast<int>(std::ranges::count_if(places_, [](const Place& place) { return place.entry >= 0; }));
}

void PickBoard::empty(Place& place) {
  // The grey has to go before the index is lost.
  if (place.entry >= 0) entries_[place.entry].card->setGrayEnabled(false);
  place.entry = -1;
  place.card->setVisible(false);
  place.marker->setVisible(false);
}

void PickBoard::showCount() {
  // The number has to match exactly, and a turn with 0 picks keeps the button disabled.
  confirm_->setEnabled(needed_ > 0 && taken() == needed_);
  panel_.get<TextView>("lab_num")->setText(formatted("%d/%d", taken(), needed_));
}

void PickBoard::cardClickCb(Node* card) {
  const int index = card->tag();
  const Entry& entry = entries_[index];
  // After a confirmation the places are still full, so this also refuses further cards until the
  // next turn.
  if (!open_ || entry.owner != Nobody || taken() >= needed_ || std::ranges::count(places_, index, &Place::entry))
    return;
  // As long as needed_ is no larger than the number of places, the check above leaves one empty,
  // so find() has a result.
  Place& place = *std::ranges::find(places_, -1, &Place::entry);
  place.entry = index;
  entry.card->setGrayEnabled(true);
  place.marker->setPosition(card->position());
  place.marker->setVisible(true);
  place.card->setConfigData(Ref(entry.card->item()), false);
  place.card->setPositionEnabled(true);
  place.card->setVisible(true);
  showCount();
}

void PickBoard::clearCurCard(Node* card) {
  if (!open_ || locked_) return;
  empty(places_[card->tag()]);
  showCount();
}

void PickBoard::confirmCurData() {
  if (!open_) return;
  const auto pick = [this](const Place& place) {
    // An empty place reports 0, so a single pick gives its id and 0.
    if (place.entry < 0) return 0;
    setOwner(entries_[place.entry], Own);
    return entries_[place.entry].card->item()->playerVo.getPlayerId();
  };
  // Set before onConfirm runs, so that a receiver that begins the next turn at once isn't locked
  // again afterwards.
  locked_ = true;
  confirm_->setEnabled(false);
  onConfirm(pick(places_[0]), pick(places_[1]));
}
