/*
 * Lists a book's sections on pages of a grid and opens the plot of the chosen one. Section states
 * arrive through setConfigData() or a server request; merge() puts them into sections_, and
 * updateAll() brings cells, selection, page label and task button in line. The selection lives in
 * chosen_, and a cell is found again by a name made from its section's id. Entering loads the
 * section's question first and then pushes the plot page. Each later return to the page asks for
 * the states again.
 */
#include "Scenes/Grounds/FormationStudy/FormationSectionLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/FormationStudy/FormationPlotLayer.h"
#include "Scenes/Grounds/FormationStudy/FormationTaskPop.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/layout.h"

namespace {

enum SectionStatus { NotOpen = 0, Open = 1, Completed = 2 };
constexpr int kSectionsOnPage = 9, kAcross = 3;
constexpr int kBackTag = 2, kForwardTag = 3;  // tags of the arrows

}  // namespace

bool FormationSectionLayer::init() {
  const StudyPages& pages = StudyPages::of(book_);
  add(make<Sprite>("fm_study_bg.jpg"), size().middle(), -2);
  addBackBar(*this);
  // The offset grows on shorter screens: at a height of 1140 the panel is 35 above the middle, at
  // 960 it is 35 + 20 = 55.
  Widget* panel = addLayout("fmSectionPanel.json", {width() / 2, height() / 2 + 35 + (1140 - height()) / 9});
  panel->setZ(1);
  if (*pages.board) panel->get(0)->get<ImageView>(1)->load(pages.board);
  pages_ = panel->get<PageView>(1);
  pages_->onTurn(this, &FormationSectionLayer::pageScrollCallback);
  for (const int arrow : {kBackTag, kForwardTag})
    panel->get(arrow)->onTap(this, &FormationSectionLayer::btnTouchCallback);
  pageLabel_ = panel->get<TextView>(4);
  auto* title = add(make<Sprite>(pages.title));
  title->setPosition(width() / 2, top() + 28 - title->height() / 2);
  addDescription();
  enter_ = add(GmControl::createUIButton("jinru"), 320, barButtonY());
  enter_->onTap(this, &FormationSectionLayer::enterBtnCallback);
  // For the other book tasks_ and tip_ stay null, which updateTip() and updateTask() check.
  if (book_ == StudyBook::Formation) addTaskButton();
  return true;
}

void FormationSectionLayer::addDescription() {
  Widget* panel = addLayout("fmSecDescPanel.json", {});
  panel->setPosition(width() / 2, bottom() + 20 + panel->height() / 2);
  desc_ = panel->get<TextView>(1);
  condition_ = panel->get<TextView>(2);
}

void FormationSectionLayer::addTaskButton() {
  tasks_ = add(GmControl::createImageUIButton("btn_text_mrkt.png"), 560, barButtonY());
  tasks_->setName("tasks");
  tasks_->onTap(this, &FormationSectionLayer::taskBtnCallback);
  tip_ = tasks_->addNode(make<TipItem>(), tasks_->width() / 2 - 13, tasks_->height() / 2 - 13);
}

void FormationSectionLayer::onEnter() {
  SubLayer::onEnter();
  observe("UpdateTaskTip", &FormationSectionLayer::updateTip);
  // setConfigData() switches off one request only; the flag is set again here, so the next entry
  // refreshes the states.
  if (loadsOnEnter_) requestSecInfo();
  loadsOnEnter_ = true;
}

// Needs the widgets made by init(), and has to run before the page is entered to save the request.
void FormationSectionLayer::setConfigData(const IntDictionary& status) {
  loadsOnEnter_ = false;
  updateAll(merge(status));
}

void FormationSectionLayer::requestSecInfo() {
  request_.ask(this, &FormationSectionLayer::onSecInfoCb, &FormationStudyModel::sectionListInfo, book_);
}

void FormationSectionLayer::onSecInfoCb(FormationStudyModel& model) {
  // Stored first, because updateAll() ends up reading it in updateTip().
  TipUtil::getInstance()->setFormationStatus(model.getFootBallClassChapterTip());
  updateAll(merge(model.sectionStatusDic));
}

bool FormationSectionLayer::merge(const IntDictionary& status) {
  bool changed = false;
  // Sections that the reply does not mention keep their state; nothing is removed.
  for (auto [id, now] : status) {
    FormationSectionVo* section = sections_.at(id);
    // A known section with the same status does not count as a change.
    if (section && section->getStatus() == now.value) continue;
    if (!section) {
      section = &sections_.need(id);
      *section = StudyPages::of(book_).sectionOf(static_cast<int>(id));
      // The id is taken from the server's key, since cells, selection and requests all rely on it.
      section->setId(static_cast<int>(id));
    }
    section->setStatus(now.value);
    changed = true;
  }
  return changed;
}

void FormationSectionLayer::updateAll(bool changed) {
  int place = 0;
  for (auto [id, section] : sections_) showSection(*cellOf(section, place++), section);
  // Without a change the player's own selection and page are left alone.
  if (changed) chooseLatest();
  pageScrollCallback();
  updateTip();
  updateTask();
}

Widget* FormationSectionLayer::cellOf(const FormationSectionVo& section, int place) {
  // Place 13, counted from 0, is on page 1 in row 1 and column 1, so its cell is put at x = 110 +
  // 210 = 320 and y = 287 - 113 = 174.
  const int page = place / kSectionsOnPage, row = place % kSectionsOnPage / kAcross, column = place % kAcross;
  // One new page is enough, because updateAll() hands out the places in order without gaps.
  if (page >= pages_->count()) pages_->addPage(make<Panel>(640.0f, 350.0f));
  const std::string name = formatted("section %d", section.getId());
  // An existing cell is used again, so repeated updates add neither cells nor tap handlers.
  if (auto* cell = pages_->page(page)->find<Widget>(name)) return cell;
  Widget* cell = pages_->page(page)->add(loadLayout("fmSectionItem.json"), 110.0f + 210.0f * static_cast<float>(column),
                                         287.0f - 113.0f * static_cast<float>(row));
  cell->setAnchor(0.5f, 0.5f);
  cell->setName(name);
  // The tag tells itemTouchCallback() which section was tapped.
  cell->setTag(section.getId());
  cell->get(5)->setVisible(false);
  cell->onTap(this, &FormationSectionLayer::itemTouchCallback);
  return cell;
}

void FormationSectionLayer::showSection(Widget& cell, const FormationSectionVo& section) const {
  const int number = section.getMatchNumber();
  if (auto* label = dynamic_cast<TextTarget*>(cell.get(2))) label->setText(std::to_string(number));
  if (!section.getIcon().empty()) cell.get<ImageView>(3)->load(formatted(StudyPages::of(book_).sectionTitle, number));
  cell.get(4)->setVisible(section.getStatus() == NotOpen);
  cell.get(6)->setVisible(section.getStatus() == Completed);
}

// Chooses the last section that has been opened, and turns to its page.
void FormationSectionLayer::chooseLatest() {
  // Later sections overwrite earlier ones: with statuses 2, 2, 1, 0 the third is chosen. If none
  // is open, the previous choice stays, and 0 means that there is none.
  int latest = chosen_;
  for (auto [id, section] : sections_)
    if (section.getStatus() != NotOpen) latest = section.getId();
  if (latest) choose(latest);
  scheduleOnce(&FormationSectionLayer::showLatestPage, 0);
}

void FormationSectionLayer::choose(int id) {
  // chosen_ must still hold the old id here, so that its mark is cleared. If both ids are equal,
  // the cell is visited twice and stays marked.
  for (const int section : {chosen_, id})
    if (auto* cell = pages_->find<Widget>(formatted("section %d", section))) cell->get(5)->setVisible(section == id);
  chosen_ = id;
  if (const FormationSectionVo* section = sections_.at(id)) updateDesc(*section);
}

void FormationSectionLayer::updateDesc(const FormationSectionVo& section) {
  const bool open = section.getStatus() != NotOpen;
  desc_->setText(section.getDesc());
  condition_->setText(texts::stadium("formate_str", section.getOpenCondition()));
  condition_->setColor(open ? colors::green : colors::red);
  GmControl::grayUIButton(enter_, !open);
}

void FormationSectionLayer::showLatestPage() {
  int open = 0;
  for (auto [id, section] : sections_) open += section.getStatus() != NotOpen;
  // Counts on opened sections standing before closed ones. With 9 open, (9 - 1) / 9 gives page 0;
  // with 10 it gives page 1.
  if (open > 0) pages_->scrollToPage((open - 1) / kSectionsOnPage);
}

void FormationSectionLayer::pageScrollCallback() {
  // Pages are counted from 0 but labelled from 1.
  pageLabel_->setText(formatted("%d/%d", pages_->current() + 1, pages_->count()));
}

void FormationSectionLayer::btnTouchCallback(Widget* arrow) {
  heading_.turn(*pages_, arrow->tag() == kForwardTag ? 1 : -1);
}

void FormationSectionLayer::enterBtnCallback() {
  const FormationSectionVo* section = sections_.at(chosen_);
  if (!section) return;
  if (section->getStatus() == NotOpen) return void(CommonTip::show(texts::stadium("sec_notopen")));
  // The id is remembered apart from chosen_, because the player may select another section before
  // the reply arrives.
  if (request_.ask(this, &FormationSectionLayer::onQuestionInfoCb, &FormationStudyModel::questionInfo, book_, chosen_))
    requestedSection_ = chosen_;
}

void FormationSectionLayer::onQuestionInfoCb(FormationStudyModel& model) {
  // enterBtnCallback() found this section, and merge() never removes one, so the entry still
  // exists.
  const FormationSectionVo& section = *sections_.at(requestedSection_);
  const StudyPlot plot{book_, requestedSection_, section.getMatchNumber(), section.getMatchPlot(), model.questionVo};
  LayerController::getInstance()->pushSubLayer(make<FormationPlotLayer>(plot));
}

void FormationSectionLayer::updateTip() {
  if (tip_) tip_->setShown(TipUtil::getInstance()->getFormationStatus() >= 1);
}

bool FormationSectionLayer::allCompleted() const {
  // A single section that is closed or merely open is enough for false; an empty list gives true.
  for (auto [id, section] : sections_)
    if (section.getStatus() != Completed) return false;
  return true;
}

void FormationSectionLayer::updateTask() {
  const bool completed = allCompleted();
  if (tasks_) GmControl::grayImageUIButton(tasks_, !completed);
  // Reports only the change from incomplete to complete. If everything is completed at the first
  // load, wasCompleted_ is already true and nothing is announced.
  if (completed && !wasCompleted_) {
    user().setFormationOpen(1);
    updateTip();
    if (book_ == StudyBook::Formation) CommonTip::show(texts::stadium("task_tip2"));
  }
  wasCompleted_ = completed;
}

void FormationSectionLayer::taskBtnCallback() {
  if (allCompleted())
    Pop::show<FormationTaskPop>();
  else
    CommonTip::show(texts::stadium("task_tip1"));
}
