/*
 * Turns the groups of a PlayerCollection into rows: a title for each club that fits the filter,
 * then its players in fours. show() builds lines_ and the row heights, and fillRow() draws a row
 * from the line with the same index. Cards and buttons carry the player's id as their tag, through
 * which a tap finds the player and passes it to choose_.
 */
#include "Scenes/Collections/Collection/PlayerActiveList.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Scenes/Collections/Collection/CollectionTexts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "engine/ui/layout.h"

namespace {

constexpr float kClubTitleHeight = 80, kPlayersHeight = 254, kHeadY = 58;
// The number of slots follows from this array, but the row layout must contain the numbered labels
// for each slot as well.
constexpr float kSlotX[] = {88, 242, 398, 553};
constexpr size_t kSlots = std::size(kSlotX);

}  // namespace

// The list keeps a reference to the collection, and its lines point to the collection's groups, so
// the collection has to outlive the list.
PlayerActiveList::PlayerActiveList(Size size, const PlayerCollection& collection, const Choose& choose)
    : MixedRowList(size), collection_(collection), choose_(choose) {
  setName("players");
  setHasCards(true);
  setFill({this, &PlayerActiveList::fillRow});
  TeamClub::getInstance()->getAllTeamName(clubNames_);
}

void PlayerActiveList::show(PlayerCollection::Filter filter) {
  lines_.clear();
  for (const PlayerCollection::Group& group : collection_.groups()) {
    if (!PlayerCollection::fits(group.club, filter)) continue;
    // A group of six players gives a title and two lines starting at 0 and 4, in all 80 + 254 +
    // 254 = 588 high. A club without players still gets its title.
    lines_.push_back({&group, true, 0});
    for (size_t first = 0; first < group.players.size(); first += kSlots) lines_.push_back({&group, false, first});
  }
  std::vector<float> heights;
  for (const Line& line : lines_) heights.push_back(line.isTitle ? kClubTitleHeight : kPlayersHeight);
  // The lines must be complete before the rows are set, because fillRow() looks up its index in
  // lines_.
  setRows(heights);
}

// Adds up the heights of the lines above the player's line. For place 5 of the first group the
// depth is 80 + 254 = 334; with a view of 600 and a content height of 2000, the position becomes
// 334 + 600 - 2000 = -1066. The limit of 0 keeps the list from scrolling past its end. An unknown
// id gives a null player, which no group contains.
void PlayerActiveList::scrollToPlayer(int playerId) {
  const PlayerInstanceVo* player = collection_.player(playerId);
  float depth = 0;
  for (const Line& line : lines_) {
    const auto& players = line.group->players;
    const auto place = static_cast<size_t>(std::ranges::find(players, player) - players.begin());
    if (!line.isTitle && place < players.size() && place < line.first + kSlots)
      return setInnerPosition({0, std::min(0.0f, depth + height() - innerSize().height)});
    depth += line.isTitle ? kClubTitleHeight : kPlayersHeight;
  }
  scrollToTop();
}

void PlayerActiveList::fillRow(Widget& row, size_t index) {
  const Line& line = lines_[index];
  if (line.isTitle) return fillTitle(row, line.group->club);
  Widget& item = *row.add(loadLayout("PlayerActiveItem.json"));
  for (int slot = 1; slot <= static_cast<int>(kSlots); ++slot) {
    const size_t place = line.first + static_cast<size_t>(slot - 1);
    // The last line of a club may have fewer than four players, so the labels of its free slots
    // are hidden. The "active" label starts hidden in every slot, and fillSlot() shows it only
    // where a text replaces the button.
    const bool used = place < line.group->players.size();
    for (const char* label : {"name%d", "name2_%d", "name1_%d", "num%d"})
      item.get(formatted(label, slot))->setVisible(used);
    item.get(formatted("active%d", slot))->setVisible(false);
    if (used) fillSlot(item, slot, *line.group->players[place]);
  }
}

void PlayerActiveList::fillTitle(Widget& row, int club) {
  const PlayerClubVo* named = clubNames_.at(club);
  auto* title = row.add(make<ImageView>("esr_bg7.png"), row.size().middle());
  title->add(make<TextView>(named ? named->getClubName() : std::to_string(club), 24));
}

void PlayerActiveList::fillSlot(Widget& item, int slot, const PlayerInstanceVo& player) {
  using enum PlayerCollection::State;
  const PlayerCollection::State state = PlayerCollection::stateOf(player);
  // A player who isn't owned has star -1, which is shown like star 0.
  const int star = std::max(0, PlayerCollection::starOf(player.getPlayerId()));
  const auto label = [&](const char* name) { return item.get<TextView>(formatted(name, slot)); };
  label("name%d")->setText(player.getName());
  label("name2_%d")->setText(collectionStarText(star));
  label("num%d")->setText(CommonPlayerCollectData::getInstance()->getTotleValueByType(1, star));

  Widget& heads = *item.get("playerNode");
  auto* head = heads.addNode(make<CardSmallItem>(), kSlotX[slot - 1], kHeadY, 0, player.getPlayerId());
  head->setName(formatted("head %d", player.getPlayerId()));
  head->setConfigData(make<ConfigCardItem>(player));
  head->setGrayEnabled(state == NotOwned || state == Activatable);
  // The card gets its handler in every state, so it can open a player whose button is disabled or
  // absent.
  head->onTap(this, &PlayerActiveList::playerTapped);
  if (state == Activatable) {
    auto* note = heads.add(make<TextView>(texts::guide("esr_active"), 18), head->position(), 1, slot);
    note->setOutline(colors::black, 2);
  }

  // These two states allow no further step, so a text takes the place of the button.
  if (state != CollectedElsewhere && state != Full) return addButton(item, slot, player, state);
  label("active%d")->setText(texts::guide(state == Full ? "player_active2" : "player_active1"));
  label("active%d")->setVisible(true);
}

void PlayerActiveList::addButton(Widget& item, int slot, const PlayerInstanceVo& player,
                                 PlayerCollection::State state) {
  using enum PlayerCollection::State;
  constexpr float kY = 38;
  // Raisable and Waiting share the face for raising, NotOwned and Activatable the one for
  // activating. Waiting and NotOwned show theirs disabled.
  const char* face = state == Raisable || state == Waiting ? "pc_btn2_%dt.png" : "esr_active%dt.png";
  const auto button = GmControl::createButton(formatted(face, 1), formatted(face, 2), formatted(face, 3),
                                              {this, &PlayerActiveList::playerTapped});
  button->setName(formatted("collect %d", player.getPlayerId()));
  button->setEnabled(state == Activatable || state == Raisable);
  item.addNode(button, kSlotX[slot - 1], kY, 1, player.getPlayerId());
}

void PlayerActiveList::playerTapped(Node* tapped) {
  if (const PlayerInstanceVo* player = collection_.player(tapped->tag())) choose_(*player);
}
