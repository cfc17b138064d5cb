#pragma once
#include "Net/Pending.h"
#include "Scenes/Common/Pages/PageTarget.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Grounds/FormationStudy/FormationStudy.h"

class TipItem;

// The sections of a book, nine on a page. A section is a plot with a question.
class FormationSectionLayer : public SubLayer {
 public:
  explicit FormationSectionLayer(StudyBook book) : book_(book) {}
  bool init() override;
  void onEnter() override;
  void setConfigData(const IntDictionary& status);  // sets the first state, which saves the first request

 private:
  void addDescription();
  void addTaskButton();
  void requestSecInfo();
  void onSecInfoCb(FormationStudyModel& model);
  bool merge(const IntDictionary& status);  // returns whether a section is new or has another status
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
  // The ids of sections: the selected one, and the one whose question is being loaded.
  int chosen_ = 0, requestedSection_ = 0;
  bool loadsOnEnter_ = true;
  // Whether the player knows that all sections are completed; true at first, so that an old success is not reported.
  bool wasCompleted_ = true;
  Pending<FormationStudyModel> request_;
  PageView* pages_ = nullptr;
  PageTarget heading_;
  TextView *pageLabel_ = nullptr, *desc_ = nullptr, *condition_ = nullptr;
  Button *enter_ = nullptr, *tasks_ = nullptr;
  TipItem* tip_ = nullptr;
};
