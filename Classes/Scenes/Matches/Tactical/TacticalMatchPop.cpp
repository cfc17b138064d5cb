/*
 * Shows an opponent's details and offers his lineup, the match and the ranking. The first
 * onEnter() asks the server for the event, and enterCb() handles the answer in a fixed order: the
 * holders are stored in the map's strongholds_, the opponent is put together from them, and the
 * result is displayed. opponent_, value_ and morale_ carry that result to the labels and to the
 * lineup view. The match can start from here through play_ or from the lineup through challenge_.
 */
#include "Scenes/Matches/Tactical/TacticalMatchPop.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Matches/Tactical/TacticalBossLineupViewLayer.h"
#include "Scenes/Matches/Tactical/TacticalMatchRankPop.h"
#include "Scenes/Matches/Tactical/TacticalPieces.h"
#include "Scenes/Squads/TacticalLineup/TacticalBuffs.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/TacticalCards.h"
#include "Util/Team/HonourUserData.h"

bool TacticalMatchPop::init() {
  setUp({.board = "", .closesOutside = true});
  root_ = addLayout("TAMatchPop.json");
  dressBoard(*root_);
  root_->get<ImageView>("img_bg3")->load("awaed_pop2.png");
  const struct {
    const char* name;
    void (TacticalMatchPop::*tapped)();
  } buttons[] = {{"btn_zhenrong", &TacticalMatchPop::zhenrongBtnCallback},
                 {"btn_match", &TacticalMatchPop::matchBtnCallback},
                 {"btn_rank", &TacticalMatchPop::rankBtnCallback}};
  for (const auto& [name, tapped] : buttons) {
    root_->get(name)->onTap(this, tapped);
    // Hidden until the answer has arrived, because the buttons lead to data that is not there
    // before; showButtons() brings them back.
    root_->get(name)->setVisible(false);
  }
  return true;
}

void TacticalMatchPop::onEnter() {
  Pop::onEnter();
  // The pop is entered again when the lineup view closes, and what was loaded is still valid for
  // it.
  if (!isLoaded_) request_.ask(this, &TacticalMatchPop::enterCb, &TacticalAdvanceModle::viewEvent, block_->getId());
}

void TacticalMatchPop::enterCb(TacticalAdvanceModle& model) {
  isLoaded_ = true;
  // Must come first, since takeOpponent() reads the holder from strongholds_.
  takeHolder(model);
  takeOpponent(model);
  updateUI(model.awardDic);
}

void TacticalMatchPop::takeHolder(TacticalAdvanceModle& model) {
  for (auto [point, holder] : model.bossDic) {
    // Read before set() replaces the entry. The tip appears only if a different holder was known;
    // a stronghold seen for the first time is stored silently.
    const TacticalStrongholdVo* before = strongholds_.at(point);
    if (before && before->getUid() != holder.getUid()) CommonTip::show(texts::tacticalAdvance("bossShuaxin"));
    strongholds_.set(point, Ref(&holder));
  }
  if (!model.bossDic.empty()) notifications::post("updateBlockView", block_->getId());
}

// A stronghold that no club has taken yet has a computer team, as all other blocks do.
void TacticalMatchPop::takeOpponent(TacticalAdvanceModle& model) {
  static constexpr FieldOf<PlayerInstanceVo> kNow[] = {
      FIELDS(PlayerInstanceVo, Position, HonourPlayerType, ZhuangTai, Wound, Number, CardType, CardNum, RecruitStatus)};
  // Starts from the computer team in every case. A club's data is laid over it below, and what
  // isn't replaced, such as the description text, stays.
  tactical::getRobotPlayerData(block_->getRobotId(), opponent_);
  value_ = block_->getRobotValue();
  if (value_ == 0)  // the first map only computes the value of nearby opponents
    value_ = tactical::getRobotValue(block_->getRobotId(), block_->getRobotParam(),
                                     HonourUserData::getInstance()->getTeamValue(), block_->robotPlayers);
  morale_ = block_->getRobotMorale();
  const TacticalStrongholdVo* holder = kind_ == kOpponent ? nullptr : strongholds_.at(block_->getId());
  // The holder's worth and morale count even if no club has taken the stronghold, so they are set
  // before the test for an empty uid.
  if (holder) value_ = holder->getWorth(), morale_ = holder->getMorale();
  if (!holder || holder->getUid().empty()) {
    for (auto [id, player] : model.robotPlayerDic)
      if (PlayerInstanceVo* known = opponent_.players.at(id)) copy(*known, player, kNow);
    return;
  }
  TacticalRobotVo& club = opponent_.robot;
  club.setNickName(Util::getStrBySid(holder->getTeamName(), holder->getUidChannel(), holder->getUidSid()));
  club.setTeamIcon(holder->getTeamIcon());
  club.setClub(holder->getTeamIcon());
  club.setFormatId(holder->getFormatId());
  opponent_.buffs = tactical::parsePlayerGetBuffAddData(holder->getBuffStr());
  // A club brings its own players, so the computer team's are replaced as a whole. Each one is
  // then completed from the card with the same id, if there is one, before the buffs are worked
  // out from the players.
  opponent_.players = model.robotPlayerDic;
  const tactical::Cards cards = tactical::recruitCards();
  for (auto [id, player] : opponent_.players)
    if (const PlayerInstanceVo* card = cards.at(id)) tactical::completeFrom(*card, player);
  opponent_.playerBuffs = tactical::parseBatterPlayerBuffData(opponent_.players);
}

void TacticalMatchPop::updateUI(const GoodsList& awards) {
  const TacticalRobotVo& club = opponent_.robot;
  root_->get<TextView>("clubTitleLa")->setText(texts::tacticalAdvance(formatted("layer_matchClub_%d", kind_)));
  root_->get<ImageView>("title")->load("ta_title12.png");
  root_->get<ImageView>("img_club")->load(AuditUtil::getInstance()->getClubIcon(club.getTeamIcon()));
  root_->get<TextView>("lab_desc")->setText(club.getText());
  putName(*root_->get<TextView>("lab_name"), club.getNickName());
  root_->get<TextView>("lab_value")->setText(Util::shortNumber(value_));
  root_->get<TextView>("lab_morale")->setText(Util::shortNumber(morale_));
  // Joins the opponent's buffs with those of his formation by id: level 2 and level 1 of the same
  // buff are shown as one buff of level 3, and a buff found only in the formation is added as it
  // is.
  tactical::Buffs all = opponent_.buffs;
  for (auto [id, buff] : tactical::getLineupBuff(club.getFormatId())) {
    TacticalBuffVo* known = all.at(id);
    if (known)
      known->setBuffLevel(known->getBuffLevel() + buff.getBuffLevel());
    else
      all.set(id, Ref(&buff));
  }
  showBuffs(*root_, all, {.first = {95, 444}, .across = 0});
  showBuffs(*root_, opponent_.playerBuffs, {.first = {95, 363}});
  showGoods(*root_, awards, {.first = {320, 192}, .width = 70, .step = 90, .centred = true});
  showButtons();
}

void TacticalMatchPop::showButtons() {
  Widget* lineup = root_->get("btn_zhenrong");
  auto* match = root_->get<Button>("btn_match");
  lineup->setVisible(true);
  // With a match button the two stand at 205 and 435, each 115 from the middle at 320; alone, the
  // lineup button takes the middle.
  lineup->setX(can_ ? 205 : 320);
  match->setVisible(can_);
  match->setX(435);
  // Only the pictures change for a far opponent. The tap still calls play_, so the map decides
  // what follows.
  if (far_) showGoThere(*match);
  root_->get("btn_rank")->setVisible(kind_ != kOpponent);
}

void TacticalMatchPop::zhenrongBtnCallback() {
  // For an opponent to whom the hero must walk first, the last argument is false even if can_ is
  // set.
  const auto view = make<TacticalBossLineupViewLayer>(opponent_, value_, can_ && !far_);
  view->onChallenge({this, &TacticalMatchPop::tiaozhanCallback});
  LayerController::getInstance()->pushSubLayer(view);
}

void TacticalMatchPop::matchBtnCallback() {
  close();
  play_();
}

void TacticalMatchPop::rankBtnCallback() { Pop::over(this, make<TacticalMatchRankPop>(block_->getId())); }

void TacticalMatchPop::tiaozhanCallback() {
  // close() may release the last reference to the pop, while challenge_ and block_ are still
  // needed after it.
  const Ref<Node> held(this);
  close();
  challenge_(block_->getId());
}
