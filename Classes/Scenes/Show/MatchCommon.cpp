/*
 * Takes one match or sweep from the request to its result. start() stores the caller, the kind and
 * the model, and answered() continues from them: a bad code goes to failed(), while a good one
 * books the gains and completes both sides. Then a sweep shows its result, and a match is played
 * by the scripts or the native scenes. The fields hold one request at a time, and a callback may
 * start the next, so the steps after an answer work on local copies where that matters.
 */
#include "Scenes/Show/MatchCommon.h"

#include <algorithm>

#include "Data/Club/TeamClub.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Login/ChooseClub.h"
#include "Scenes/Show/LuaHelp.h"
#include "Scenes/Show/MatchOpenScene.h"
#include "Scenes/Show/NewMatchSaodangResultScene.h"
#include "Scenes/Show/WonCards.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"
#include "engine/base/single.h"
#include "engine/scene/stage.h"

namespace {

constexpr int kFirstMatchType = 8, kQualifying = 31;

}  // namespace

MatchCommon* MatchCommon::getInstance() { return single<MatchCommon>(); }

void MatchCommon::clearModel() {
  model_ = {};
  callback_ = {};
  layer_ = {};
  report_ = false;
}

// A new team's first match has no screen to come back to.
void MatchCommon::leave() {
  if (matchType() == kFirstMatchType)
    stage::replace(ChooseClub::scene());
  else
    stage::pop();
}

bool MatchCommon::start(const Kind& kind, Node* layer, Call<> done, Text opponent, const Parameters& parameters,
                        int param, bool report) {
  const std::string name = opponent;  // may be the last match's
  clearModel();
  const Ref<MatchModel> model = kind.model();
  model->setLuaMatchTypeName(kind.luaTypeName);
  kind_ = &kind;
  model_ = model;
  layer_ = layer;
  // A weak reference is empty both when no layer was given and when the layer is gone. This flag
  // lets answered() tell the two apart.
  hasLayer_ = layer != nullptr;
  callback_ = std::move(done);
  matchName_ = name;
  matchParam_ = param;
  sweepCount_ = integer(parameters.json(), "count");
  report_ = report;
  const auto ask = kind.sweep ? &MatchModel::sweep : &MatchModel::match;
  // The fields are filled before sending because answered() reads them. If nothing was sent, the
  // model and the callback are dropped again.
  if (((*model).*ask)(kind.command, parameters, {this, &MatchCommon::answered})) return true;
  clearModel();
  return false;
}

void MatchCommon::answered() {
  const Ref<MatchModel> model = model_;
  const Call<> done = callback_;
  // Holds the layer to the end of the method, since the callback may close the screen.
  const Ref<Node> layer(layer_.get());
  if (hasLayer_ && !layer) return;  // the player has left the screen
  if (model->getCode() != 200) return failed(done);
  // The gains are booked before the callback, so that the screen already finds the new totals when
  // it is called.
  takeGains();
  completeSides();
  if (kind_->sweep) return showSweep(layer.get(), done);
  if (kind_->calledOnDone) done();
  if (model == model_) play();  // else the screen has started another match
}

void MatchCommon::failed(const Call<>& done) {
  const Ref<MatchModel> model = model_;
  const Kind& kind = *kind_;
  const int code = model->getCode();
  if (kind.shortage && code == kind.shortage) {  // 0 is a lost connection
    OutOfResPop::show(*model);
    return;
  }
  // Code 305 counts as a lack of money only for a moneyPop of 6; otherwise it is treated like any
  // other failure below. Neither of the two offers calls the screen back.
  if (kind.moneyPop && (code == 302 || (code == 305 && kind.moneyPop == 6))) {
    OutOfMoneyPop::show(code, model->getMsg(), kind.moneyPop);
    return;
  }
  const bool soldOut = kind.type == 26 && code == 4247;  // the sponsor's matches of today: the screen shows it
  if (kind.failure == Kind::CallAndText || kind.failure == Kind::CallOnly) done();
  if (kind.failure != Kind::CallOnly) CommonTip::show(model->getMsg());
  if (kind.failure == Kind::TextAndCall || soldOut) done();
}

void MatchCommon::takeGains() {
  const MatchGains& gains = model_->gains;
  TeamInfoVo& team = UserData::getInstance()->teamInfo;
  if (kind_->gains == Kind::Jingli) team.setJingli(gains.jingli);
  // Without a positive level the answer holds no team totals, and storing them would overwrite the
  // real ones.
  if (kind_->gains == Kind::None || kind_->gains == Kind::Jingli || gains.newLevel <= 0) return;
  if (kind_->gains != Kind::TeamButTili) team.setTili(gains.tili);
  if (kind_->gains == Kind::TeamAndYinji) team.setYinji(gains.yinji);
  // These are new totals and not increases, so they are set rather than added.
  team.setCoin(gains.totalCoin);
  team.setLevel(gains.newLevel);
  team.setExperience(gains.newTotal);
}

// The club that the team plays for.
std::string MatchCommon::clubName() const {
  UserData& user = *UserData::getInstance();
  if (!user.getClubName().empty()) return user.getClubName();
  TeamClubVo club;
  TeamClub::getInstance()->getTeamClubById(user.teamInfo.getClub(), club);
  return club.getName();
}

// What the answer leaves out is the player's own club.
void MatchCommon::completeSides() {
  UserData& user = *UserData::getInstance();
  const TeamInfoVo& team = user.teamInfo;
  MatchSide &home = model_->home, &away = model_->away;
  if (away.name.empty()) away.name = matchName_;
  if (!home.icon) home.icon = team.getIcon();
  // A home side that came with players is already complete. Otherwise it is the player's own team,
  // and the rest is filled in from his data.
  if (!home.players.empty()) return;
  if (home.name.empty()) home.name = clubName();
  home.subName = team.getTeamName();
  home.uid = user.getUid();
  home.privilege = std::max(team.getPrivilege(), 1);
  home.leagueRank = team.getLeagueRank();
  home.guild = team.getGuildStatus() != 0;
  home.formation = team.getformationId();
  // Brings the line-up up to date before the loop copies positions 1 to 11 from it; other
  // positions are left out.
  user.updatePlayerBattleDic();
  for (auto [position, player] : user.playerBattleDic)
    if (position >= 1 && position <= 11) home.players.set(position, Ref<PlayerInstanceVo>(&player));
}

void MatchCommon::showSweep(Node* layer, const Call<>& done) {
  const int sweep = kind_->sweep;
  // Unlike completeSides(), this replaces even a name that the server sent.
  if (!matchName_.empty()) model_->away.name = matchName_;
  for (const MatchGains::Drops& drops : model_->gains.sweeps) addWonCards(drops);
  if (sweep == 3) notifications::post("saodangManyTimes", sweepCount_);
  done();
  // Kind 3 is shown by the screen itself in its callback. The others need a layer: without one the
  // gains are booked, but no result appears.
  if (sweep != 3 && layer) layer->add(NewMatchSaodangResultScene::create(sweep), Vec{}, sweep == 1 ? 101 : 10);
}

void MatchCommon::play() {
  // A qualifying match may go to the scripts only with match status 3; the other kinds may at
  // once.
  const bool isOver = kind_->type != kQualifying || model_->getMatchStatus() == 3;
  // The scripts come first if the answer is marked for them and the kind allows it. If they do not
  // take the match, the native scenes do, except for kinds that only the scripts can play.
  if (model_->getLuaMatchStatus() == 1 && kind_->player != Kind::Native && isOver &&
      LuaHelp::getInstance()->play(model_->getLuaMatchData(), report_))
    return;
  if (kind_->player == Kind::Scripts) return;
  if (!model_->isPlayable()) return void(CommonTip::show("data error"));
  // Has to match leave(): the first match replaces the scene there too, while others are pushed
  // here and popped there.
  if (kind_->type == kFirstMatchType)
    stage::replace(MatchOpenScene::scene());
  else
    stage::push(MatchOpenScene::scene());
}
