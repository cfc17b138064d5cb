/*
 * Holds a query of a name and a page number, and sends such queries through request(): load()
 * passes requestedQuery_ on as it is, while a search builds a new query from the text field.
 */
#pragma once
#include "Model/Home/Friend/FriendModel.h"
#include "Scenes/Clans/Society/SocietyMemberList.h"
#include "engine/ui/editbox.h"

// Lists all members, page by page or by name. The player can send each of them a friend request.
class SocietyMemberView : public SocietyMemberList {
 public:
  bool init() override;

 private:
  struct Query {
    std::string name;
    int page = 1;
    // Two queries are equal only if both the name and the page match.
    bool operator==(const Query&) const = default;
  };
  void addButton(const std::string& picture, float x, float y, void (SocietyMemberView::*tap)());
  void finishRow(Widget& row, const SocietyMemberVo& member, int index) override;

  void load() override { request(requestedQuery_); }
  void request(Query query);
  void viewCb(SocietyMemberModel& model);
  // Only the name is given, so the page takes its default of 1 and a search starts at the first
  // page.
  void onFind() { request({search_->text()}); }
  void onReset();
  void onPageUp();
  void onPageDown();
  void turnPage(int by);

  void shenqingCallback(Widget* button);
  void onFriendApplyCb();

  EditBox* search_ = nullptr;
  Sprite* empty_ = nullptr;
  Query requestedQuery_, shown_;
  int pages_ = 0;
  Pending<FriendModel> friend_;
};
