#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/PageHeading.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Grounds/FormationStudy/FormationStudy.h"

class TipItem;

// The sections of a book, nine on a page. A section is a plot with a question.
class FormationSectionLayer : public SubLayer {
 public:
  explicit FormationSectionLayer(StudyBook book) : book_(book) {}
  bool init() override;
  void onEnter() override;
  void setConfigData(const IntDictionary& status);  // in place of the first request

 private:
  void addDescription();
  void addTaskButton();
  void requestSecInfo();
  void onSecInfoCb(FormationStudyModel& model);
  bool merge(const IntDictionary& status);  // whether a section is new or has another status
  void updateAll(bool changed);

  Widget* cellOf(const FormationSectionVo& section, int place);
  void showSection(Widget& cell, const FormationSectionVo& section) const;
  void chooseLatest();
  void choose(int section);
  void itemTouchCallback(Widget* cell) { choose(cell->tag()); }
  void updateDesc(const FormationSectionVo& section);

  void showLatestPage();
  void pageScrollCallback();
  void btnTouchCallback(Widget* arrow);

  void enterBtnCallback();
  void onQuestionInfoCb(FormationStudyModel& model);

  void updateTip();
  void updateTask();
  bool allCompleted() const;
  void taskBtnCallback();

  StudyBook book_;
  Dictionary<FormationSectionVo> sections_;
  int chosen_ = 0, asked_ = 0;  // sections; 0: none
  bool asksOnEnter_ = true;
  bool tasksTold_ = true;  // that all sections are completed; a list that begins so says nothing
  Pending<FormationStudyModel> request_;
  PageView* pages_ = nullptr;
  PageHeading heading_;
  TextView *pageLabel_ = nullptr, *desc_ = nullptr, *condition_ = nullptr;
  Button *enter_ = nullptr, *tasks_ = nullptr;
  TipItem* tip_ = nullptr;
};
