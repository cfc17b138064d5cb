/*
 * Lists squad players or honour players, depending on wish_.side, and hands the id of the picked
 * one to done_. fetch() asks for the lists with build() as callback, gather() offers the
 * candidates, and scoreOf() both filters and ranks them. For the squad side built() looks up
 * growth types afterwards, and showRow() leaves that text empty until they are there. The sets of
 * honour clubs and countries must be filled before a squad player is scored.
 */
#include "Scenes/Cards/HonourPlayer/HorPlayerSelectLayer.h"

#include "Base/Texts.h"
#include "Data/Players/PlayerCountry.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Cards/HonourGrowth/GrowthParts.h"
#include "Scenes/Cards/Reinforce/PlayerUse.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"

// Position 2 gives 3, position 5 gives 6, and 8 stays 8. Position 7 and those above 8 give 0,
// which matches no line that a wish can ask for.
int HorPlayerSelectLayer::lineOfPosition(int position) {
  return position <= 3 ? 3 : position <= 6 ? 6 : position == 8 ? 8 : 0;
}

// At position 2 the player type decides: type 8 gives 3, type 12 gives 6, type 20 gives 8, and
// types above 21 give 0. At other positions the type is ignored.
int HorPlayerSelectLayer::lineOf(const Card& squadPlayer) {
  constexpr int kMidfield = 2;
  if (squadPlayer.getSelfPosition() != kMidfield) return lineOfPosition(squadPlayer.getSelfPosition());
  const int type = squadPlayer.getPlayerType();
  return type <= 8 ? 3 : type <= 18 ? 6 : type <= 21 ? 8 : 0;
}

bool HorPlayerSelectLayer::init() {
  PlayerCountry::getInstance()->getSomePlayerCountryIcon("1,2,3,4,5,6,7,8,37", flags_);
  kind_.empty = wish_.side == Side::Squad ? "emptylist11.png" : "emptylist10.png";
  preset({wish_.chosen});
  return setUp("qylb", "bindPickRow.json");
}

bool HorPlayerSelectLayer::fetch() {
  if (picks().empty()) lists_.need({this, &HorPlayerSelectLayer::build});
  return true;
}

void HorPlayerSelectLayer::gather() {
  // This loop comes before the hand-over to the base class because fitsAsSquadPlayer() tests
  // against both sets.
  for (auto [id, honour] : user().honourCardDic) {
    honourClubs_.insert(honour.getClubAdd());
    honourCountries_.insert(honour.getCountry());
  }
  if (wish_.side == Side::Squad) return PlayerPickList::gather();
  std::set<int> bound;
  std::set<std::string> twins;
  for (auto [id, player] : user().honourCardDic) {
    if (player.getRecruit() == 1 || player.getHonourStaus() == 0) continue;
    // A card with bind status 1 enters its player id here and is then skipped by the next test, as
    // are the cards of the same player that come after it.
    if (player.getBindStatus() == 1) bound.insert(player.getPlayerId());
    if (bound.contains(player.getPlayerId())) continue;
    const Score score = scoreOf(player, isTicked(id));
    // The score is tested first, so an unfit card does not use up its twin key. Among fitting
    // twins the first in dictionary order is offered, whatever the scores.
    if (score && twins.insert(honourGrowth::twinKeyOf(player)).second) offer(id, make<ConfigCardItem>(player), *score);
  }
}

void HorPlayerSelectLayer::built() {
  if (wish_.side != Side::Squad || picks().empty()) return;
  Ids players;
  for (const Pick& pick : picks()) players.push_back(itemOf(pick)->playerVo.getPlayerId());
  // Fills growTypes_ for all listed players with one lookup; the refresh has to follow it, since
  // showRow() reads the dictionary.
  PlayerData::getInstance()->getGrowTypeByIdStr(honourGrowth::joined(players, ","), growTypes_);
  rows().refresh();
}

// An empty score means unfit. The weights keep the criteria apart as long as the rating stays
// below a million: a ticked card rated 80 gets 1,000,000,080, an unticked focused one rated 90
// gets 100,000,090.
HorPlayerSelectLayer::Score HorPlayerSelectLayer::scoreOf(const Card& player, bool ticked) const {
  if (!(wish_.side == Side::Squad ? fitsAsSquadPlayer(player) : fitsAsHonourPlayer(player))) return {};
  return ticked * 1'000'000'000LL + player.getFocusStatus() * 100'000'000LL + player.getBindStatus() * 1'000'000LL +
         player.getZonghe();
}

// A club of 0 or less switches off the country test as well.
bool HorPlayerSelectLayer::sharesClubOrCountry(const Card& player) const {
  return wish_.club <= 0 || player.getCountry() == wish_.country || player.getClubAdd() == wish_.club;
}

bool HorPlayerSelectLayer::fitsAsSquadPlayer(const Card& player) const {
  constexpr int kLeastStars = 4;
  const bool ofHonourClub = honourClubs_.contains(player.getClubAdd());
  // Academy players are not compared with the wished club or country. It is enough that some
  // honour country has an icon in flags_, or that their own club has an honour player.
  if (player.getAcademyId() > 0) {
    const bool anyFlag =
        std::ranges::any_of(honourCountries_, [this](int country) { return flags_.at(country) != nullptr; });
    if (isOfAcademy(player) || !(anyFlag || ofHonourClub)) return false;
  } else if (!sharesClubOrCountry(player)) {
    return false;
  }
  if (player.getHonourStaus() == 1 || player.getStar() < kLeastStars) return false;
  if (wish_.fitsSomeHonour && !ofHonourClub && !honourCountries_.contains(player.getCountry())) return false;
  return wish_.line == 0 || lineOf(player) == wish_.line;
}

bool HorPlayerSelectLayer::fitsAsHonourPlayer(const Card& player) const {
  // The position is compared with the wished line directly, without the conversion of lineOf().
  if (wish_.line > 0 && player.getSelfPosition() != wish_.line) return false;
  return wish_.youth ? flags_.at(player.getCountry()) || player.getClubAdd() == wish_.club
                     : sharesClubOrCountry(player);
}

void HorPlayerSelectLayer::showRow(Widget& row, const Pick& pick) {
  const Card& player = itemOf(pick)->playerVo;
  const auto showPicture = [&](const char* name, const std::string& picture) {
    row.get(name)->setVisible(!picture.empty());
    if (!picture.empty()) row.get<ImageView>(name)->load(picture);
  };
  headOf<CardSmallItem>(row).setConfigData(itemOf(pick));
  row.get<TextView>("name")->setText(player.getName());
  row.get<TextView>("rating")->setText(formatted("%s %d", texts::reinforce("cellZonghe"), player.getZonghe()));
  const AuditUtil& audit = *AuditUtil::getInstance();
  const Box<int>* flag = flags_.at(player.getCountry());
  showPicture("club", audit.getClubIcon(player.getClubAdd()));
  showPicture("country", flag ? audit.getCountryImage(flag->value, "icondefault.png") : "");
  if (wish_.side == Side::Honour) {
    row.get<TextView>("growth")->setText(texts::reinforce("honour_star", player.getStar(), player.getLevel()));
    return showPicture("mark", formatted("hp_bind%d.png", player.getBindStatus()));
  }
  const Box<int>* growth = growTypes_.at(player.getPlayerId());
  row.get<TextView>("growth")->setText(growth ? honourGrowth::numberedText("grow_type_%d", growth->value) : "");
  const bool busy = player.getPosition() > 0 || playsElsewhere(player);
  // A bond hides the busy mark: a bound player who is also in a position gets hp_bind1.png.
  showPicture("mark", PlayerUtil::getInstance()->getBindHonourPlayerId(pick.id) > 0 ? "hp_bind1.png"
                      : busy                                                        ? "player_status.png"
                                                                                    : "");
}

void HorPlayerSelectLayer::chosen(const Ids& ids) {
  if (!ids.empty()) done_(ids.front());
}
