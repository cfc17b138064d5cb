/*
 * Registers the section lists and a lesson for both study books, the tasks pop and the badge
 * animation. The lessons share one template, so they differ by book alone.
 */
#include "Data/Names/Goods.h"
#include "Scenes/Grounds/FormationStudy/BadgeGetAnim.h"
#include "Scenes/Grounds/FormationStudy/FormationPlotLayer.h"
#include "Scenes/Grounds/FormationStudy/FormationSectionLayer.h"
#include "Scenes/Grounds/FormationStudy/FormationTaskPop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

template <StudyBook book>
Ref<FormationPlotLayer> lesson() {
  // The question is made here and handed to the layer inside the StudyPlot.
  const auto question = make<FormationQuestionVo>();
  question->setTitle("边后卫助攻之后，谁来保护他的身后？");
  int id = 0;
  // The pre-increment below makes the answer keys run from 1 to 4, and each text is boxed because
  // the dictionary holds objects, not plain strings.
  for (const char* answer : {"靠近的后腰", "门将", "前锋", "没有人"})
    question->answerDic.set(++id, make<Box<std::string>>(answer));
  return make<FormationPlotLayer>(StudyPlot{book, 2, 2, 2, question});
}

// Returned as a plain Layer, which is enough for a screen entry; the badge is passed as goods with
// a count of 1.
Ref<Layer> gainedBadge() { return make<BadgeGetAnim>(GoodsExVo(goods::kBadge, 1)); }

const Screen studyScreens[] = {
    {"formation sections", +[] { return make<FormationSectionLayer>(StudyBook::Formation); }},
    {"football sections", +[] { return make<FormationSectionLayer>(StudyBook::Football); }},
    {"formation plot", &lesson<StudyBook::Formation>},
    {"football plot", &lesson<StudyBook::Football>},
    {"formation tasks", +[] { return make<PopStage>([] { Pop::show<FormationTaskPop>(); }); }},
    {"badge gained", &gainedBadge}};

}  // namespace
