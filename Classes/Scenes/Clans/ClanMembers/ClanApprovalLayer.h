/*
 * Declares the page for applications. The row records, the verdict under way and a single request
 * object are shared by loading the list and deciding on its entries.
 */
#pragma once
#include <vector>

#include "Model/Clans/Clan/ClanModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Clan/ClanPage.h"

// The applications to join the clan.
class ClanApprovalLayer : public ClanPage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestInfo();
  void onInfoCb(ClanModel& model);
  void fillRow(Widget& row, size_t index);
  // The index is a row number and must be below applications_.size(); what is sent is the
  // application's own id.
  void accept(size_t index) { approvalInfo(ClanModel::kAccept, applications_[index]->getNewId()); }
  void refuse(size_t index) { approvalInfo(ClanModel::kRefuse, applications_[index]->getNewId()); }
  // The 0 only fills the parameter, as no single application is meant.
  void refuseAll() { approvalInfo(ClanModel::kRefuseAll, 0); }
  void approvalInfo(ClanModel::Verdict verdict, int newId);
  void onApprovalInfoCb(ClanModel& model);

  std::vector<Ref<ClanApprovalInfoVo>> applications_;
  ClanModel::Verdict verdict_ = ClanModel::kAccept;  // the decision that is being sent
  RowList* rows_ = nullptr;
  Node* empty_ = nullptr;
  Pending<ClanModel> request_;
};
