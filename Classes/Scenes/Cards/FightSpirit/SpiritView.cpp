/*
 * Gives the spirit screens common access to a squad's data, bonus texts and drawing helpers. The
 * layer type selects between the club's data and the world cup squad's, both for the dictionaries
 * and for what follows a change of wearer. Bonus texts go from the table's strings through
 * getProDetal() into Adds, and from there through bonus() into one line.
 */
#include "Scenes/Cards/FightSpirit/SpiritView.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsItems.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/BwcUserData.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace spirits {
namespace {

constexpr int kStarsInRow = 7;

// Club players go through playerChanged(). World cup players live in another dictionary, so they
// are rated here, and the update is posted only for a position above 0.
void wearerChanged(int layerType, long long playerId) {
  if (layerType != kBestWorldCup) return playerChanged(playerId, Announce::InLineup);
  BwcUserData& squad = *BwcUserData::getInstance();
  PlayerInstanceVo* player = squad.playerDic.at(playerId);
  if (!player) return;
  squad.rate(*player);
  if (player->getPosition() > 0) notifications::post("updatePlayer", player);
}

}  // namespace

Dictionary<FightSpiritVo>& of(int layerType) {
  return layerType == kBestWorldCup ? BwcUserData::getInstance()->fightSpiritDic : user().fightSpiritDic;
}

// The old wearer is read before it is overwritten, because that player must be updated as well.
// Both updates come after the change, so they see the new state. Handing a spirit to its present
// wearer updates that player once.
void hand(int layerType, FightSpiritVo& spirit, long long playerId) {
  const long long before = spirit.getPlayerId();
  const auto& players = layerType == kBestWorldCup ? BwcUserData::getInstance()->playerDic : user().playerDic;
  const PlayerInstanceVo* player = players.at(playerId);
  spirit.setPlayerId(playerId);
  // With nobody, or a player the squad does not hold, the wearer's name is emptied.
  spirit.setWearName(player ? player->getName() : "");
  if (before > 0 && before != playerId) wearerChanged(layerType, before);
  if (playerId > 0) wearerChanged(layerType, playerId);
}

// Value type 1 is a plain number, any other a percentage: 12 becomes "+12" or "+12%".
std::string bonus(const std::string& name, int value, int valueType, const char* gap) {
  return name + gap + formatted(valueType == 1 ? "+%d" : "+%d%%", value);
}

std::string bonuses(const FightSpiritData::Adds& adds, const char* between, const char* gap) {
  std::string all;
  // The separator goes in front of each part but the first, so none is left at the end.
  for (auto [key, add] : adds)
    all += (all.empty() ? "" : between) + bonus(add.getAddName(), add.getAddValue(), add.getAddValueType(), gap);
  return all;
}

// Both calls write into the same Adds: the initial text with a fixed 1, the evolution text with
// the given star.
FightSpiritData::Adds baseAdds(const FightSpiritVo& spirit, int star) {
  FightSpiritData::Adds adds;
  FightSpiritData::getInstance()->getProDetal(spirit.getInitial(), adds, 1, true);
  FightSpiritData::getInstance()->getProDetal(spirit.getEvolution(), adds, star, true);
  return adds;
}

std::string unlockedAt(const FightSpiritVo& spirit, int star) {
  // Keeps the index below within the eight texts: star 2 reads texts[0], star 7 reads high[0] and
  // star 9 reads texts[7].
  if (star < 2 || star > kLastBonusStar) return "";
  const auto high = FightSpiritData::getInstance()->makeStarAdd(spirit.getStarsAdd());
  const std::string texts[] = {spirit.getTwoStars(),
                               spirit.getThreeStars(),
                               spirit.getFourStars(),
                               spirit.getFiveStars(),
                               spirit.getSixStars(),
                               high[0],
                               high[1],
                               high[2]};
  return texts[star - 2];
}

FightSpiritData::Adds unlockedAdds(const FightSpiritVo& spirit, int star) {
  FightSpiritData::Adds adds;
  FightSpiritData::getInstance()->getProDetal(unlockedAt(spirit, star), adds, 1, true);
  return adds;
}

FSSuitVo suit(int type, int count) {
  FSSuitVo found;
  // Type and count are the search key; getSuitInfo() gets the same object to work on.
  found.setType(type);
  found.setCount(count);
  FightSpiritData::getInstance()->getSuitInfo(found, nullptr, 1);
  return found;
}

std::string bothBonuses(const FSSuitVo& suit) {
  std::string both = bonus(suit.getAddName(), suit.getAddValue(), suit.getAddValueType());
  if (suit.getAddType1() > 0) both += " " + bonus(suit.getAddName1(), suit.getAddValue1(), suit.getAddValueType1());
  return both;
}

void showStars(Widget& row, int star, float middle, float step, const char* name) {
  const bool high = star > kStarsInRow;
  const int shown = high ? star - kStarsInRow : star;
  for (int i = 0; i < kStarsInRow; ++i) {
    auto* picture = row.get<ImageView>(formatted(name, i + 1));
    picture->setVisible(i < shown);
    picture->load(high ? "fs_star_2.png" : "fs_star.png");
    // Centres the visible stars on "middle". Three stars at step 35 around 320 stand at 285, 320
    // and 355. Two get offsets of -17.5 and 17.5, cut to -17 and 17, so the row stays symmetric.
    picture->setX(middle + std::trunc(step * static_cast<float>(2 * i + 1 - shown) / 2));
  }
}

Node* showCard(Node& on, const FightSpiritVo& spirit, Vec place, float width, int tag, bool grey) {
  // Screens call this on every refresh, and without the removal the cards would pile up. Different
  // tags let several cards share one node.
  on.removeByTag(tag);
  const auto item = make<CongigFightSpiritItem>();
  item->fightSpiritVo = spirit;
  auto* card = on.add(make<FightSpiritItem>(), place, 0, tag);
  card->setConfigData(item);
  if (grey) card->setGrayEnabled(true);
  // Scales to the wanted width: 150 on a card 100 wide gives 1.5. The lower limit of 1 avoids a
  // division by 0 for a card without width.
  card->setScale(width / std::max(1.0f, card->width()));
  return card;
}

void addHeading(Node& on, const char* key, float y) {
  auto* heading = on.add(make<BitmapLabel>(texts::title(key), "title_font.fnt"), Vec{10, y}, 2);
  heading->setAnchor(0, 0.5f);
  heading->setScale(0.65f);
}

// Touch and look change together, so a button that ignores taps also appears dimmed.
void enable(Widget& button, bool enabled) {
  button.setTouchable(enabled);
  button.setBright(enabled);
}

Widget* addPage(Node& screen, std::string_view file, float drop, float lowest) {
  return addSheetWith(screen, file, {320, LayoutHelp::getInstance()->getMidLayoutTop() - drop}, {.lowest = lowest});
}

}  // namespace spirits
