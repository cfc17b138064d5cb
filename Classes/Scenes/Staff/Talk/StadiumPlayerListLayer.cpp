/*
 * Fills a list of players in one of two modes, set by the constructor used. When picking, it
 * offers those whom a talk can still change and hands the chosen id to the callback. Otherwise it
 * shows the results of a group or squad talk, filtered by the line of the team. gather walks
 * through the squad, scoreOf decides who is left out and how the others are sorted, and showRow
 * adds the old condition.
 */
#include "Scenes/Staff/Talk/StadiumPlayerListLayer.h"

#include <cctype>

#include "Base/Texts.h"
#include "Data/Lineup/Formation.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Players/Injury.h"
#include "Util/Players/PlayerScores.h"
#include "Util/Team/UserData.h"

bool isInTalkGroup(TalkGroup group, int position, const std::string& formation, bool mustBeTen) {
  constexpr int kGoalkeeper = 1, kOutfield = 10;
  if (formation.size() < 3 || !isStarter(position)) return false;
  const auto line = [&](size_t at) {
    return std::isdigit(static_cast<unsigned char>(formation[at])) ? formation[at] - '0' : 0;
  };
  // Positions count on from the goalkeeper at 1: "442" gives defenders 2 to 5, midfielders 6 to 9
  // and forwards 10 and 11.
  const int lastDefender = kGoalkeeper + line(0), lastMidfielder = lastDefender + line(1),
            lastForward = lastMidfielder + line(2);
  // Only three digits are read, so "4231" adds up to 9. With "mustBeTen" nobody matches then;
  // without it position 11 still belongs to no group.
  if (mustBeTen && lastForward != kGoalkeeper + kOutfield) return false;
  if (position == kGoalkeeper || position > lastForward) return false;
  return group == (position <= lastDefender     ? TalkGroup::Defence
                   : position <= lastMidfielder ? TalkGroup::Midfield
                                                : TalkGroup::Forwards);
}

StadiumPlayerListLayer::StadiumPlayerListLayer(long long inTalk, const Call<long long>& picked)
    : picking_(true), picked_(picked) {
  // Ticks the player who is already in the talk; scoreOf gets this as "ticked".
  preset({inTalk});
}

bool StadiumPlayerListLayer::init() {
  kind_ = {.closes = false};
  setUp("qylb", picking_ ? "talkPickRow.json" : "talkResultRow.json");
  find("queding")->setVisible(picking_);
  return true;
}

bool StadiumPlayerListLayer::fetch() { return fetched_ = PlayerPickList::fetch(); }

void StadiumPlayerListLayer::gather() {
  FormationVo formation;
  // The formation is looked up only for one line of the team, as the whole squad needs no filter.
  if (group_ != TalkGroup::None)
    Formation::getInstance()->getFormationInfoById(user().teamInfo.getformationId(), formation);
  for (auto [id, player] : user().playerDic) {
    if (group_ != TalkGroup::None && !isInTalkGroup(group_, player.getPosition(), formation.getName(), !fetched_))
      continue;
    // An empty score keeps the player out of the list.
    if (const Score score = scoreOf(player, isTicked(id))) offer(id, make<ConfigCardItem>(player), *score);
  }
}

PlayerPickList::Score StadiumPlayerListLayer::scoreOf(const Card& player, bool ticked) const {
  constexpr int kBeyondTalk = 6;  // the condition that no talk changes
  if (isInjured(player)) return {};
  const int position = player.getPosition(), star = player.getStar(), playerId = player.getPlayerId();
  if (picking_) {
    // Players at position 0 can't be picked, nor can those whose condition a talk would not
    // change.
    if (position == 0 || player.getZhuangTai() == kBeyondTalk) return {};
    return PlayerScores::getTalkPlayerScore(ticked, position, player.getZhuangTai(), player.getHonourStaus(), star,
                                            player.getLevel(), playerId);
  }
  if (fetched_) return PlayerScores::getMajorPlayerScore(false, position > 0, player.getSex(), star, playerId);
  return PlayerScores::getMajorPlayerScore2(false, position, player.getSex(), player.getHonourStaus(), star,
                                            player.getLevel(), playerId);
}

void StadiumPlayerListLayer::showRow(Widget& row, const Pick& pick) {
  PlayerPickList::showRow(row, pick);
  if (picking_) return;
  row.get("tick")->setVisible(false);
  const Card& player = itemOf(pick)->playerVo;
  auto* stamina = row.get<TextView>("stamina");
  stamina->setText(texts::reinforce("tilinum", player.getTili()));
  keepOnPlate(*stamina, *stamina->parent());
  auto* before = row.get<ImageView>("before");
  // The picture is loaded only for a valid condition, and the mark stays hidden if loading fails.
  before->setVisible(isPlayerCondition(player.getOldZhuangTai()) &&
                     before->load(formatted("ztl_%d.png", player.getOldZhuangTai())));
  before->setGrey(true);
}

void StadiumPlayerListLayer::chosen(const Ids& ids) {
  // Without a choice only a tip appears, and the callback is not called.
  if (ids.empty()) return void(CommonTip::show(texts::manageOffice("select_player_tip")));
  // The callback runs before the list is left, so the panel already has its new player when the
  // room is entered again.
  picked_(ids.front());
  leftItemCb(nullptr);
}
