/*
 * Opens a book of lessons from whatever screen is current. openFormationStudy() attaches a small
 * node that requests the section list; its reply leads either to a plot left unfinished or to the
 * page of sections. StudyPages gives those pages the pictures, file endings and data readers that
 * differ between the books.
 */
#include "Scenes/Grounds/FormationStudy/FormationStudy.h"

#include "Control/LayerController.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/FormationStudy/FormationPlotLayer.h"
#include "Scenes/Grounds/FormationStudy/FormationSectionLayer.h"
#include "Util/Tips/TipUtil.h"

namespace {

// openFormationStudy() looks for this name to see whether a request is already under way.
constexpr const char* kOpening = "opening a book of lessons";

// A child of the current screen, so that the request ends with the screen.
class StudyOpening : public Node {
 public:
  explicit StudyOpening(StudyBook book) : book_(book) { setName(kOpening); }
  void onEnter() override {
    Node::onEnter();
    request_.send(this, &StudyOpening::onFormationCb, &FormationStudyModel::sectionListInfo, book_);
  }

 private:
  void onFormationCb(FormationStudyModel& model) {
    // remove() may drop the last other reference, and book_ is still read after it.
    const Ref<StudyOpening> held(this);
    // Removed before the failure check, so that the book can be opened again after an error.
    remove();
    if (CommonTip::showFailure(model)) return;
    TipUtil::getInstance()->setFormationStatus(model.getFootBallClassChapterTip());
    if (model.getPlotStatus() == 1) {
      const StudyPlot plot{book_, model.getMatchId(), 0, model.getPlotId(), model.questionVo};
      return LayerController::getInstance()->pushSubLayer(make<FormationPlotLayer>(plot));
    }
    const auto sections = make<FormationSectionLayer>(book_);
    // Handing over the states before the push spares the page its first request.
    sections->setConfigData(model.sectionStatusDic);
    LayerController::getInstance()->pushSubLayer(sections);
  }

  StudyBook book_;
  Pending<FormationStudyModel> request_;
};

}  // namespace

void openFormationStudy(StudyBook book) {
  Node* screen = LayerController::getInstance()->getCurLayer();
  // Without a current layer the node hangs on the running scene; if that is missing too, nothing
  // happens.
  if (!screen) screen = stage::running();
  // A second call during the request finds the node and adds no other.
  if (screen && !screen->find(kOpening)) screen->add(make<StudyOpening>(book));
}

const StudyPages& StudyPages::of(StudyBook book) {
  // Static storage keeps the returned reference valid for as long as the program runs.
  static constexpr StudyPages kFormation{.title = "fc_title_zxxx.png",
                                         .board = "",
                                         .sectionTitle = "title_%02d.png",
                                         .cardEnding = ".jpg",
                                         .askerEnding = ".png",
                                         .section = &FormationStudyData::getSectionInfoById,
                                         .plot = &FormationStudyData::getPlotInfo};
  static constexpr StudyPages kFootball{.title = "fc_title_jczs.png",
                                        .board = "fm_study_board_zi_2t.png",
                                        .sectionTitle = "title2_%02d.png",
                                        .cardEnding = ".png",
                                        .askerEnding = ".jpg",
                                        .section = &FormationStudyData::getFootballSectionInfoById,
                                        .plot = &FormationStudyData::getFootballPlotInfo};
  // Every book other than Football gets the Formation set.
  return book == StudyBook::Football ? kFootball : kFormation;
}

FormationSectionVo StudyPages::sectionOf(int id) const {
  // The member pointer selects the reader for this book, so callers need not tell the books apart.
  const auto read = section;
  FormationSectionVo record;
  (FormationStudyData::getInstance()->*read)(id, record);
  return record;
}
