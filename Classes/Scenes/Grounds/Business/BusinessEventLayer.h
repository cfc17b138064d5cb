#pragma once
#include "Model/Grounds/Business/BusinessExtendModel.h"
#include "Net/Pending.h"
#include "Scenes/Grounds/Business/BusinessPage.h"

// The open adventures: a strip of icons, and below it the chosen adventure with the possible choices. Posts
// "UpdateQiYuTip" when no adventure is left.
class BusinessEventLayer : public BusinessPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  using Model = BusinessExtendModel;
  void listCb(Model& model);
  void updateData(const Dictionary<AdventureVo>& adventures);
  void selectedStateEvent(Widget* icon);
  void setSelectedByTag(int id);
  void removeDataWithId(int id);

  void createPanel();
  void addGoods(const AdventureVo& adventure);
  void addPrice(const AdventureVo& adventure);
  void addButton(const char* picture, float x, const char* name, void (BusinessEventLayer::*tapped)());
  void updateStoreBtn();
  void storeBtnCallback();

  void ask(Model::Choice choice, const char* question);
  void buyBtnEvent() { ask(Model::kTake, "qiyugoumai"); }
  void quitBtnEvent() { ask(Model::kGiveUp, "qiyugbuyquit"); }
  void awardBtnEvent() { requestQiyuResolve(Model::kTake); }
  void awardDoubleBtnEvent() { requestQiyuResolve(Model::kDouble); }
  void requestQiyuResolve(int choice);
  void qiyuResolveCb(Model& model);

  ListView* icons_ = nullptr;
  Dictionary<AdventureVo> adventures_;  // by id
  Widget* panel_ = nullptr;
  Label* empty_ = nullptr;
  Button* store_ = nullptr;
  int selected_ = 0;
  int requestedAdventure_ = 0, choice_ = 0;  // the adventure and the choice of the open request
  Pending<Model> request_;
};
