/*
 * Shows the knock-out as three tabs: a section's bracket, the semi-finals and the final. The
 * constructor builds all of them empty, and the subclasses then fill the section through feed(). A
 * response is stored first, then updates the last stages, and finally calls feed() again for the
 * chosen section.
 */
#include "Scenes/Countries/CupFinals/FinalsKnockOut.h"

#include "Base/Texts.h"
#include "Scenes/Common/Competition/GroupPicker.h"
#include "Scenes/Common/Competition/StageTabs.h"
#include "Scenes/Countries/CupFinals/CsFourToOneView.h"
#include "Scenes/Countries/CupFinals/FinalMatch.h"
#include "Util/Helpers/LayoutHelp.h"

int FinalsKnockOut::tabOf(const FinalsKind& kind, int matchLevel) {
  // In the euro cup, level 6 selects tab 2 and level 7 selects tab 3. Every other level, group
  // rounds included, falls back to the sections in tab 1.
  return matchLevel == kind.semiFinal ? 2 : matchLevel == kind.semiFinal + 1 ? 3 : 1;
}

FinalsKnockOut::FinalsKnockOut(const FinalsKind& kind, const FinalsStage& stage)
    : CompetitionHome(stage.elGroup), kind_(kind) {
  constexpr float kBracketDepth = 196;
  const float head = LayoutHelp::getInstance()->getMidLayoutTop();
  auto* tabs =
      add(make<StageTabs>(StageTabs::Kind{.tabs = {{"finallevel1", 120}, {"finallevel2", 320}, {"finallevel3", 520}},
                                          .tab = "cup_main_panel4.png",
                                          .texts = texts::cseurocup}));
  const auto addBracket = [&](int tab, const FourToOneKind& bracket) {
    auto* view = tabs->addPage(tab, make<CsFourToOneView>(bracket));
    // Taking off half of the view's own height lets brackets of different heights hang from the
    // same line, 196 below the top of the middle area.
    view->setPosition(287, head - kBracketDepth - view->height() / 2);
    return view;
  };
  section_ = addBracket(1, *kind.knockOut);
  semiFinals_ = addBracket(2, *kind.semiFinals);
  final_ = tabs->addPage(3, kind.finalPage());
  // An empty match fills the page until the first response arrives.
  final_->updateMatchData(CseuMatchVo());
  picker_ = tabs->addPage(1, make<GroupPicker>());
  picker_->onChoose = {this, &FinalsKnockOut::picked};
  if (kind.clockPlate) {
    auto* plate = add(make<ImageView>("cseu_final_img3.png"), 45, head - 140);
    plate->setScale(0.9f);
    plate->setOpacity(125);
  }
  tabs->select(tabOf(kind, stage.matchLevel));
}

// A null pointer stands for a section without data and empties the bracket. The stars league
// passes one when its dictionary has no entry for the half.
void FinalsKnockOut::showSection(int section, const Dictionary<CseuMatchVo>* matches) {
  std::vector<std::string> names;
  for (int number = 1; number <= kind_.sections; ++number)
    names.push_back(texts::cseurocup(formatted(kind_.section, number)));
  picker_->setEntries(std::move(names), section);
  section_->updateData(matches ? *matches : Dictionary<CseuMatchVo>());
}

void FinalsKnockOut::showLastStages(const FinalsModel& model) {
  semiFinals_->updateData(model.semiMatchDic);
  // The final is the entry with key 1. If it is absent, an empty match replaces whatever was shown
  // before.
  const CseuMatchVo* match = model.finalMatchDic.at(1);
  final_->updateMatchData(match ? *match : CseuMatchVo());
}

void CsFinalJuesai::onJuesaiInfoCb(CsFinalModel& model) {
  if (!accepts(model)) return;
  // Must be stored before feed(), which reads the section's matches from this member.
  elMatchDic_ = model.elMatchDic;
  showLastStages(model);
  feed();
}

void StarsFinalJuesai::onJuesaiInfoCb(StarsFinalModel& model) {
  if (!accepts(model)) return;
  elMatchDic_ = model.elMatchDic;
  showLastStages(model);
  feed();
}

// Choosing the shown half again does nothing once data is there. The other half is shown from the
// stored response, and a request goes out only while there is none. half_ is set before that
// request, so the response shows the half that was picked last.
void StarsFinalJuesai::chooseSection(int half) {
  if (half == half_ && !elMatchDic_.empty()) return;
  half_ = half;
  if (elMatchDic_.empty())
    refresh();
  else
    feed();
}
