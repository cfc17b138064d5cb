/*
 * Lists the ranking of one stage at a time and lets the player move through the stages in a
 * circle. Each onEnter() asks for the lists again, and the answer goes to stages_. showStage() is
 * the single place that changes stage_: the arrows, the three top buttons and a new answer all go
 * through it. It relabels the buttons, rebuilds the rows and shows the player's own rank. Each
 * row's prize button carries its rank record, from which the prizes are shown.
 */
#include "Scenes/Matches/Tactical/TacticalMatchRankPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/ItemPopNode.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/Util.h"
#include "engine/ui/scroll.h"

namespace {

constexpr float kRowWidth = 510, kRowHeight = 84;
enum Arrow { kLeft = 101, kRight };

}  // namespace

bool TacticalMatchRankPop::init() {
  setUp({.board = "", .closesOutside = true});
  root_ = addLayout("TacticalRank.json");
  root_->get<ImageView>("bg")->load("awaed_pop1.png");
  root_->get<ImageView>("title")->load("awaed_popTitle.png");
  root_->get<ImageView>("content")->load("awaed_pop2.png");
  for (const auto& [name, tag] : {std::pair("arrowLeftBtn", kLeft), {"arrowRightBtn", kRight}}) {
    auto* arrow = root_->get<Button>(name);
    arrow->load("abus_arrow1.png", "abus_arrow2.png", "abus_arrow1.png");
    arrow->setTag(tag);
    arrow->onTap(this, &TacticalMatchRankPop::arrowBtnCallback);
  }
  root_->get("closeBtn")->onTap(this, &Pop::close);
  for (const char* name : {"topBtn1", "topBtn2", "topBtn3"}) {
    root_->get(name)->onTap(this, &TacticalMatchRankPop::chooseBtnCallback);
    // Hidden until showStage() has given them a stage as tag, which chooseBtnCallback() relies on.
    root_->get(name)->setVisible(false);
  }
  return true;
}

void TacticalMatchRankPop::onEnter() {
  Pop::onEnter();
  request_.ask(this, &TacticalMatchRankPop::onGetRankListInfoCb, &TacticalAdvanceModle::getMatchRankInfo, block_);
}

void TacticalMatchRankPop::onGetRankListInfoCb(TacticalAdvanceModle& model) {
  stages_ = model.rankListDic;
  // A repeated load keeps the stage that the player was looking at, if it still exists. At first
  // stage_ is 0, and without a list of that number the current stage is taken.
  showStage(stages_.has(stage_) ? stage_ : model.getCurRankStage());
}

// Takes the stages to be numbered from 1 without gaps. With four stages, one step back from 1
// gives 0 and so 4, and one step on from 4 gives 5 and so 1.
int TacticalMatchRankPop::stageBeside(int step) const {
  const int stage = stage_ + step;
  return stage < 1 ? stages_.count() : stage > stages_.count() ? 1 : stage;
}

void TacticalMatchRankPop::showStage(int stage) {
  // stage_ must be replaced before the loop, because stageBeside() counts from it. The old value
  // tells whether the stage has changed.
  const bool another = std::exchange(stage_, stage) != stage;
  const bool several = stages_.count() > 1;
  for (int place = 1; place <= 3; ++place) {
    Widget* button = root_->get(formatted("topBtn%d", place));
    button->setVisible(several || place == 2);
    // The middle button stands for the shown stage and the outer ones for its neighbours: at stage
    // 1 of 4 the tags are 4, 1 and 2. With a single stage only the middle one is visible.
    button->setTag(place == 2 ? stage : stageBeside(place - 2));
    button->get<TextView>("btnLa")->setText(texts::tacticalAdvance("rankTitle", button->tag()));
  }
  auto* list = root_->get<ListView>("ListView");
  list->removeAll();
  const Ranks* ranks = stages_.at(stage);
  if (!ranks) return;
  for (auto [place, rank] : *ranks) addRank(rank);
  // Loading the same stage again does not send the player back to the top.
  if (another) list->scrollToTop();
  if (const TacticalMatchRankVo* first = ranks->at(0)) {
    // The player's own rank is read from the entry at 0. A rank from 1 up is shown as a number and
    // -1 as the text for having none; other values, such as 0, become "10+".
    const int own = first->getMyRank();
    root_->get<TextView>("myRankNum")
        ->setText(own >= 1    ? std::to_string(own)
                  : own == -1 ? texts::tacticalAdvance("noMyRankLa")
                              : "10+");
  }
}

void TacticalMatchRankPop::addRank(TacticalMatchRankVo& rank) {
  constexpr float kMiddle = kRowHeight / 2;
  constexpr Color kDim{150, 150, 150}, kGreen{0, 255, 0};
  Panel* row = root_->get<ListView>("ListView")->append(make<Panel>(kRowWidth, kRowHeight));
  const auto dim = [&](const char* picture, float x) {
    ImageView* word = addFromLeft(*row, make<ImageView>(picture), {x, kMiddle});
    word->setColor(kDim);
  };
  // Rank 0 is a row without a place or club, but it has a prize button like the others.
  if (rank.getRank() == 0) {
    row->add(make<ImageView>("ta_tenAdd.png"), 50, kMiddle);
    dim("ta_rank_canyu.png", 140);
  } else {
    // The first three places have pictures of their own; from the fourth on, the number is set in
    // picture digits.
    if (rank.getRank() <= 3)
      row->add(make<ImageView>(formatted("Integral_rank%d.png", rank.getRank())), 40, kMiddle);
    else
      row->addNode(make<AtlasLabel>(std::to_string(rank.getRank()), "Integral_rankNum.png", 20.0f, 30.0f), 40, kMiddle)
          ->setAnchor(0.5f, 0.5f);
    // A place without a user gets a grey word picture instead of the club's icon, name and morale.
    if (rank.getUserUid().empty()) {
      dim("ta_rank_xuyd.png", 130);
    } else {
      scaleToWidth(*row->add(make<ImageView>(formatted("%d.png", rank.getClubId())), 110, kMiddle), 35);
      auto* name = keepClear(
          addText<TextView>(*row, Util::getStrBySid(rank.getUserName(), rank.getUserChannel(), rank.getUserSid()),
                            {130, kMiddle}, {.size = 16}));
      name->setArea({120, 0});
      addText<TextView>(*row, Util::shortNumber(rank.getMorale()), {340, kMiddle},
                        {.size = 22, .color = kGreen, .anchor = 0.5f});
    }
  }
  auto* prize =
      row->add(make<Button>("ta_rank_lookBtn01.png", "ta_rank_lookBtn02.png", "ta_rank_lookBtn01.png"), 455, kMiddle);
  // Ties the record to the button, so that prizeBtnCallback() can read the prizes without looking
  // up the stage or place.
  prize->setUserObject(Ref(&rank));
  prize->setName(formatted("prize %d", rank.getRank()));
  prize->onTap(this, &TacticalMatchRankPop::prizeBtnCallback);
  row->add(make<ImageView>("t_cell_line.png"), 256, 0);
}

void TacticalMatchRankPop::arrowBtnCallback(Widget* button) {
  if (stages_.count() > 1) showStage(stageBeside(button->tag() == kLeft ? -1 : 1));
}

void TacticalMatchRankPop::prizeBtnCallback(Widget* button) {
  ItemPopNode::show(texts::activity("prizeContent"), as<TacticalMatchRankVo>(button->userObject())->awardDic, this);
}
