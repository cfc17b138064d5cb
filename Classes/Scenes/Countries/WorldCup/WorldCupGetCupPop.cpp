/*
 * Shows one of two lists, depending on the cup level that the pop was opened with. At level 0 it
 * lists the tasks in the base's list, where an award can be claimed; at other levels it lays a
 * list of phases over the same place. Both lists are requested through request_ and arrive in
 * enterCb(), which picks the branch by the level again. A claim marks its task as taken and then
 * loads the tasks anew.
 */
#include "Scenes/Countries/WorldCup/WorldCupGetCupPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Countries/WorldCup/WorldCupLayer.h"

namespace {

// Pointers to the fields of one kind of goods, so that a loop can treat the numbered fields of a
// phase alike.
struct PhaseGoods {
  int WorldCupPhaseVo::*id, WorldCupPhaseVo::*type, WorldCupPhaseVo::*have, WorldCupPhaseVo::*need;
};
using Phase = WorldCupPhaseVo;
constexpr PhaseGoods kNeeded[] = {{&Phase::mPropId1, &Phase::mPropType1, &Phase::mUserNum1, &Phase::mPropNum1},
                                  {&Phase::mPropId2, &Phase::mPropType2, &Phase::mUserNum2, &Phase::mPropNum2},
                                  {&Phase::mPropId3, &Phase::mPropType3, &Phase::mUserNum3, &Phase::mPropNum3}};

// Adds goods that don't react to taps, centred on x. counted decides whether their number is
// shown.
void addPhaseIcon(Widget& row, int id, int type, int count, int level, float x, bool counted) {
  const auto goods = make<GoodsVo>(type, id, count);
  goods->setLevel(level);
  Widget* place = row.add(make<Panel>(), x, 85);
  showGoods(*place, goods, {.tappable = false, .counts = counted, .origin = "2"});
}

void addCaption(Widget& row, const std::string& text, float x, Color color = colors::white) {
  row.add(make<TextView>(text, 20.0f, color), x, 33);
}

}  // namespace

bool WorldCupGetCupPop::init() {
  if (!ClaimPop::init()) return false;
  // Tasks use the list that the base has already made.
  if (cupLevel_ == 0) return true;
  // Takes the size, place and order of the base's list, so that it covers exactly the same area.
  phaseList_ =
      list().parent()->add(make<MixedRowList>(list().size(), MixedRowList::Fill(this, &WorldCupGetCupPop::fillPhase)),
                           list().position(), list().z());
  return true;
}

void WorldCupGetCupPop::onEnter() {
  ClaimPop::onEnter();
  requestEnter();
}

// Passes on kUpdate, so that the cup's page can catch up with claimed awards.
void WorldCupGetCupPop::close() { closeThen(WorldCupLayer::kUpdate); }

// The choice of request must agree with the branch in enterCb(), as the callback is the same for
// both.
void WorldCupGetCupPop::requestEnter() {
  request_.ask(this, &WorldCupGetCupPop::enterCb,
               cupLevel_ == 0 ? &WorldCupModel::getTaskList : &WorldCupModel::getPhaseAwardList);
}

void WorldCupGetCupPop::enterCb(WorldCupModel& model) {
  if (cupLevel_ == 0) return updateListView1(model);
  // The rows are filled by index from phases_, so it has to be complete before setRows(). The Refs
  // keep the phases alive after the model's answer is gone.
  phases_.clear();
  for (auto [id, phase] : model.phaseDic) phases_.push_back(Ref(&phase));
  phaseList_->setRows(phases_.size(), 160);
}

void WorldCupGetCupPop::updateListView1(const WorldCupModel& model) {
  // Indexed by the server's award status, 0 to 2. Any other status becomes Unknown instead of
  // reading past the end.
  static constexpr ClaimState kStates[] = {ClaimState::Locked, ClaimState::Ready, ClaimState::Taken};
  std::vector<Claim> claims;
  for (auto [id, task] : model.taskDic) {
    const int state = task.getAwardStatus();
    claims.push_back({.id = task.getId(),
                      .state = state >= 0 && state <= 2 ? kStates[state] : ClaimState::Unknown,
                      .text = task.getName(),
                      .goods = task.propDic,
                      .have = task.getTaskCoun(),
                      .need = task.getNeedNum()});
  }
  list().show(std::move(claims));
}

void WorldCupGetCupPop::claim(const Claim& task) {
  // The id is noted only if the request went out; onLignquCb() marks that task.
  if (request_.ask(this, &WorldCupGetCupPop::onLignquCb, &WorldCupModel::lingquTaskAward, task.id)) mLingIdx_ = task.id;
}

void WorldCupGetCupPop::onLignquCb(WorldCupModel& model) {
  gainGoods(model.awardDic);
  // Marks the row at once, without waiting for the new list that is requested next.
  list().markTaken(mLingIdx_);
  requestEnter();
  CommonTip::show(texts::worldcup2018("wp_lingqu_succeed"));
}

// Shows the three kinds of goods that a level needs, and then its reward. Only the first kind has a count.
void WorldCupGetCupPop::fillPhase(Widget& row, size_t index) {
  const WorldCupPhaseVo& phase = *phases_[index];
  addFromLeft(row, make<TextView>(phase.getName(), 20.0f), {32, 140});
  float x = 72;
  // The three kinds stand at 72, 162 and 252, which leaves room for the equals sign at 325 and the
  // reward at 395. x == 72 thus picks out the first.
  for (const PhaseGoods& goods : kNeeded) {
    const int have = phase.*goods.have, need = phase.*goods.need;
    addPhaseIcon(row, phase.*goods.id, phase.*goods.type, have, need, x, x == 72);
    // The owned number is capped at the need: 12 of 5 reads (5/5) in green, while 3 of 5 reads
    // (3/5) in white.
    addCaption(row, formatted("(%d/%d)", std::min(have, need), need), x, have >= need ? colors::green : colors::white);
    x += 90;
  }
  row.add(make<ImageView>("worldCup_equal.png"), 325, 85);
  addPhaseIcon(row, phase.getPropId4(), phase.getPropType4(), 0, 0, 395, true);
  // Status 0 to 2 uses the texts numbered 1 to 3. Other values have no caption.
  if (phase.getAwardStatus() >= 0 && phase.getAwardStatus() <= 2)
    addCaption(row, texts::worldcup2018(formatted("wp_awardStatus%d", phase.getAwardStatus() + 1)), 395);
  row.add(make<ImageView>("awa_line2.png"), 239, 1)->setScale(0.9f, 1);
}
