/*
 * Lets the player pick a category and then an item, has the server store this choice, and pays for
 * it as a separate last step. choosing_ holds the choice while the pops and the request are open;
 * selectKaoheItemCb copies it to pending_, which showChange draws and xiugaiBtnCallback pays for.
 * The constructor and enterCb both go through takePlayer, so a choice stored earlier comes back
 * with the player's data. done_ marks a change that is paid.
 */
#include "Scenes/Staff/TeensTraining/TeensInspectLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Staff/Teens/TeensTexts.h"
#include "Scenes/Staff/TeensTraining/TeensSelectPop.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"

TeensInspectLayer::TeensInspectLayer(const TeensPlayerVo& youth, int assessmentId, const Dictionary<TeensTalkVo>& talks)
    : talks_(talks) {
  takePlayer(youth, assessmentId);
}

// The rows have to be loaded before restore, which looks up the stored row among them.
void TeensInspectLayer::takePlayer(const TeensPlayerVo& youth, int assessmentId) {
  player_ = youth.playerInstance;
  rows_.clear();
  TeensData::getInstance()->getPlayrResetAssesssData(assessmentId, player_.getSelfPosition(), rows_);
  restore(youth.getResetAssTemp());
}

// Reads the four fields that selectItemCallback sends, such as "3#12#2#Pace" for row 3, code 12,
// kind 2 and the name. Fewer fields, or a row id that isn't in rows_, leave no pending choice.
void TeensInspectLayer::restore(const std::string& stored) {
  enum { kRow, kCode, kKind, kName, kFields };
  pending_.reset();
  const auto fields = Util::split(stored, "#");
  TeensPlayerAssessVo* row = fields.size() < kFields ? nullptr : rows_.at(toInt(fields[kRow]));
  if (!row) return;
  assess::Item item = assess::itemOfCode(row->getMinType(), fields[kCode]);
  if (item.percent == 0) item.name = fields[kName];  // the stored name of a bonus includes the percentage
  pending_ = {Ref<TeensPlayerAssessVo>(row), item};
}

bool TeensInspectLayer::init() {
  constexpr int kRule = 117;
  setUp("st_bg.jpg", "TeensInspectLayer.json");
  addAction("xiugai", {this, &Self::xiugaiBtnCallback});
  addRules(kRule);
  Widget& board = *root_->get("pro_bg");
  board.get("btn_select")->onTap(this, &Self::selectBtnCallback);
  panel_.attach(board);
  panel_.showPlayer(player_);
  panel_.showText(texts::teens("reset_tip2"));
  return true;
}

void TeensInspectLayer::onEnter() {
  TeensPage::onEnter();
  if (loadedState_.isOld())
    request_.ask(this, &Self::enterCb, &TeensModel::getHasSignLayer, user().getTeensPlayerZhanLiFlag());
  if (pending_ && !done_) showChange();
}

void TeensInspectLayer::enterCb(TeensModel& model) {
  loadedState_.note();
  // An answer without a player leaves the present data and choice as they are.
  if (!model.teensPlayerVo) return;
  takePlayer(*model.teensPlayerVo, model.getAssessmentId());
  done_ = false;
  showChange();
}

void TeensInspectLayer::showChange() {
  // The talk's id is the kind plus 9, so kind 2 reads talk 11. Without such a talk the label keeps
  // its text.
  constexpr int kTalkOfKind = 9;
  if (!pending_) {
    panel_.showText(texts::teens("reset_tip2"));
    return panel_.showCosts({});
  }
  panel_.showItems(assess::itemOfPlayer(pending_->kind(), player_).caption(), pending_->item.caption());
  panel_.showCosts(*pending_->row);
  if (const TeensTalkVo* talk = talks_.at(pending_->kind() + kTalkOfKind))
    root_->get<TextView>("lab_tip")->setText(talk->getText());
}

// ---- choosing

void TeensInspectLayer::selectBtnCallback() {
  if (rows_.empty()) return teens::tell("reset_tip1");
  // An open request still needs choosing_ as it was sent, because selectKaoheItemCb copies it to
  // pending_.
  if (request_.waiting()) return;
  Dictionary<ReformItemVo> categories;
  for (auto [id, row] : rows_) {
    ReformItemVo& category = categories.need(id);
    category.setId(row.getId());
    category.setItemId(row.getMinType());
    category.setName(row.getTypeDesc());
  }
  Pop::show<TeensSelectPop>(categories, TeensSelectPop::Choice{.kind = TeensSelectPop::kCategory},
                            TeensSelectPop::Chosen(this, &Self::showDetailItemPop));
}

void TeensInspectLayer::showDetailItemPop(const ReformItemVo& category) {
  // kind() reads the row, so the row has to be set before the kind is asked for. pending_ stays
  // untouched until the server has answered, so leaving the pops changes nothing.
  choosing_.row = Ref<TeensPlayerAssessVo>(rows_.at(category.getId()));
  const assess::Offer offer = assess::offerOf(*choosing_.row, user().teamInfo.getIcon());
  if (offer.options.empty()) return;
  const int kind = choosing_.kind();
  Pop::show<TeensSelectPop>(
      offer.options,
      TeensSelectPop::Choice{
          .kind = kind, .current = assess::itemOfPlayer(kind, player_).id, .percent = offer.percent, .changing = true},
      TeensSelectPop::Chosen(this, &Self::selectItemCallback));
}

void TeensInspectLayer::selectItemCallback(const ReformItemVo& option) {
  const assess::Item& item = choosing_.item = assess::itemOfOption(choosing_.kind(), option);
  request_.ask(this, &Self::selectKaoheItemCb, &TeensModel::getSelectKaoheItem,
               formatted("%d#%s#%d#%s", choosing_.row->getId(), item.code, choosing_.kind(), item.caption()),
               TeensModel::kChange);
}

void TeensInspectLayer::selectKaoheItemCb() {
  pending_ = choosing_;
  done_ = false;
  showChange();
  teens::tell("assess_tip5");
}

// ---- paying

void TeensInspectLayer::xiugaiBtnCallback() {
  // pending_ stays set after the payment, so done_ has to be checked first, or the same change
  // could be sent again.
  if (done_) return teens::tell("reset_tip4");
  if (!pending_) return teens::tell("reset_tip2");
  if (!panel_.isCovered()) return teens::tell("reset_tip3");
  request_.ask(this, &Self::resetTargetCb, &TeensModel::getResetTrainTarget, pending_->row->getId(),
               pending_->item.code);
}

void TeensInspectLayer::resetTargetCb(TeensModel& model) {
  teens::followedChanged();
  // Brings the local player in line with the paid change, so that the next pop marks the new item
  // as the current one.
  assess::give(player_, pending_->kind(), pending_->item);
  done_ = true;
  panel_.updateCounts(model.reportVo.propDic);
  AnimateCommon::show({"nr_gai.png", "nr_zao.png", "skillBreak_cheng.png", "skillBreak_gong.png"});
}
