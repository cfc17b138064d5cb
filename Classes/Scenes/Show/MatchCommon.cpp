#include "Scenes/Show/MatchCommon.h"

#include "Data/TeamClub.h"
#include "Model/PlayerCareerPveModel.h"
#include "Scenes/Common/CommonTip.h"
#include "Scenes/Show/MatchOpenScene.h"
#include "Util/UserData.h"
#include "engine/base/single.h"
#include "engine/scene/stage.h"

const MatchCommon::Kind MatchCommon::career{3, 1073, "career", Kind::Team};
const MatchCommon::Kind MatchCommon::legend{4, 1090, "legend", Kind::Team};
const MatchCommon::Kind MatchCommon::friendMatch{9, 1121, "friendmatch"};
const MatchCommon::Kind MatchCommon::ladder{23, 1643, "ladder"};
const MatchCommon::Kind MatchCommon::worldRank{2, 1028};

MatchCommon* MatchCommon::getInstance() { return single<MatchCommon>(); }

void MatchCommon::clearModel() {
  model_ = {};
  owner_ = {};
}

void MatchCommon::begin(const Kind& kind, const Ref<MatchModel>& model, Layer* owner, Call<> callback,
                        const std::string& opponent) {
  clearModel();
  kind_ = &kind;
  model_ = model;
  owner_ = Ref<Layer>(owner);
  callback_ = std::move(callback);
  matchName_ = opponent;
  model->setLuaMatchTypeName(kind.luaTypeName);
}

bool MatchCommon::start(const Kind& kind, Layer* owner, Call<> callback, const std::string& opponent,
                        const Parameters& parameters) {
  auto model = make<MatchModel>();
  matchParam_ = 0;
  begin(kind, model, owner, callback, opponent);
  if (model->match(kind.command, parameters, {this, &MatchCommon::answered})) return true;
  clearModel();
  return false;
}

bool MatchCommon::startPlayerPveMatch(Layer* owner, const std::string& name, int matchId, Call<> callback) {
  auto model = make<PlayerCareerPveModel>();
  matchParam_ = matchId;
  begin(career, model, owner, callback, name);
  if (model->match(matchId, {this, &MatchCommon::answered})) return true;
  clearModel();
  return false;
}

void MatchCommon::answered() {
  const Ref<Layer> owner = std::move(owner_);
  const Ref<MatchModel> model = model_;
  const Kind& kind = *kind_;
  if (model->getCode() != 200) {
    CommonTip::show(model->getMsg());
    if (kind.calledAlways) callback_();
    return;
  }
  takeGains();
  completeSides();
  callback_();
  if (model != model_) return;  // the screen has started another match
  if (kind.native) stage::push(MatchOpenScene::scene());
}

void MatchCommon::takeGains() {
  if (kind_->gains == Kind::None) return;
  const MatchGains& gains = model_->gains;
  TeamInfoVo& team = UserData::getInstance()->teamInfo;
  if (kind_->gains == Kind::Team) team.setTili(gains.tili);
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

// What the answer leaves out is the club's own.
void MatchCommon::completeSides() {
  UserData& user = *UserData::getInstance();
  MatchSide &home = model_->home, &away = model_->away;
  if (home.name.empty()) home.name = clubName();
  if (home.subName.empty()) home.subName = user.teamInfo.getTeamName();
  if (!home.icon) home.icon = user.teamInfo.getIcon();
  if (home.uid.empty()) home.uid = user.getUid();
  if (away.name.empty()) away.name = matchName_;
  if (home.players.empty()) {
    user.updatePlayerBattleDic();
    home.formation = user.teamInfo.getformationId();
    for (auto [position, player] : user.playerBattleDic)
      if (position >= 1 && position <= 11) home.players.set(position, Ref<PlayerInstanceVo>(&player));
  }
}
