// The lineup tab: who plays where, and who waits on the bench.
#include "Control/Doors.h"
#include "Data/SubPos.h"
#include "Model/LineupListModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/CommonTip.h"
#include "Scenes/Common/LineupView.h"
#include "Scenes/Common/NewZongHeItem.h"
#include "Scenes/Home/MainTab.h"
#include "Util/LayoutHelp.h"
#include "Util/UserData.h"

namespace {

class NewLineupLayer : public MainTab {
 public:
  NewLineupLayer() : MainTab(4) {}
  bool init() override {
    addBars("zhenrong");
    ratings_ = add(make<NewZongHeItem>(), Vec{width() / 2, top() - 34}, 2);
    add(GmControl::createTextButton("zhenxing", {this, &NewLineupLayer::showFormations}),
        Vec{width() / 2, bottom() - 48}, 1);
    return true;
  }
  void onEnter() override {
    MainTab::onEnter();
    showTeam();
  }

 private:
  void showTeam() {
    UserData& user = *UserData::getInstance();
    user.updatePlayerBattleDic();
    showRatings();
    if (view_) view_->remove();
    constexpr float kPitch = 760, kRatings = 60;
    const float place = LayoutHelp::getInstance()->getMidCenterPoint().y - 320;
    ratings_->setVisible(top() - place - kPitch > kRatings);  // low windows have no room for them
    view_ = add(make<LineupView>(), Vec{0, place}, -2);
    choosing_ = false;
    Dictionary<SubPosVo> bench;
    SubPos::getInstance()->getAllSubPos(bench);
    view_->setDataWithArrayAndFormationId(user.playerBattleDic, user.teamInfo.getformationId());
    view_->setDataTibu(bench, user.playerBattleDic);
    view_->onChange({this, &NewLineupLayer::save});
  }

  void showRatings() {
    UserData& user = *UserData::getInstance();
    user.calcBattleZhanli();
    ratings_->refreshZongHe(user.getZongheQianchang(), user.getZongheZhongchang(), user.getZongheHouchang());
    ratings_->refreshValue(user.honorRoom, 0);
  }

  void showFormations() {  // in place of the bench, and back
    choosing_ = !choosing_;
    view_->setTibuStatus(!choosing_);
  }

  void save() {
    if (request_.waiting()) return;  // what has changed since goes when the answer is there
    saved_ = view_->getPositions();
    savedFormation_ = view_->getFormationId();
    Dictionary<Box<long long>> positions;
    for (const auto& [position, player] : saved_) positions.set(position, make<Box<long long>>(player));
    request_.send(this, &NewLineupLayer::onSaved, &LineupListModel::getModifyLineup, savedFormation_, positions);
  }

  void onSaved(LineupListModel& model) {
    if (CommonTip::showFailure(model)) return showTeam();
    UserData& user = *UserData::getInstance();
    user.teamInfo.setformationId(savedFormation_);
    for (auto [id, player] : user.playerDic) player.setPosition(0);
    for (const auto& [position, id] : saved_)
      if (PlayerInstanceVo* player = user.playerDic.at(id)) player->setPosition(position);
    user.setPlayerBattleSyncFlag(1);
    user.updatePlayerBattleDic();
    showRatings();
    if (view_->getPositions() != saved_ || view_->getFormationId() != savedFormation_) save();
  }

  NewZongHeItem* ratings_ = nullptr;
  LineupView* view_ = nullptr;
  std::map<int, long long> saved_;
  int savedFormation_ = 0;
  bool choosing_ = false;  // a formation
  Pending<LineupListModel> request_;
};

const Door door{"NewLineupLayer", [](int) { return Ref<Layer>(make<NewLineupLayer>()); }};

}  // namespace
