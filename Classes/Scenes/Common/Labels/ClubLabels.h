#pragma once
#include "engine/base/dictionary.h"
#include "engine/draw/label.h"

// A club's name with the pictures of its privilege level, league rank and guild. The node's position is the left end of
// the row, or the right end if "leftAligned" is false.
class PrivilegeLabel : public Node {
 public:
  PrivilegeLabel(const std::string& text, float fontSize, int level, bool leftAligned = true, int rank = 0,
                 bool guild = false);
  void setText(const std::string& text);
  void setColor(Color color) override { name_->setColor(color); }
  void setLevel(int level);  // call updateInfo() afterwards, to arrange the row again
  void setRank(int rank);
  void setGuildStatus(bool guild);
  void updateInfo();

 private:
  Label* name_;
  Sprite *privilege_, *rankMark_, *guildMark_;
  bool leftAligned_, guild_;
  int level_, rank_;
};

// A club's name, followed by the pictures of its honour titles.
class NewPrivilegeLabel : public Node {
 public:
  NewPrivilegeLabel(const std::string& text, float fontSize);
  void setText(const std::string& text);
  void setColor(Color color) override { name_->setColor(color); }
  // "T" is a record with getType() and getMinType().
  template <class T>
  void setHonourInfo(const Dictionary<T>& titles) {
    pictures_.clear();
    for (auto [key, title] : titles) addTitle(title.getType(), title.getMinType());
    updateInfo();
  }
  void setRoom(float width);  // largest width of the name with its titles; 0: any
  void updateInfo();

 private:
  void addTitle(int type, int minType);
  Label* name_;
  std::string text_;
  float room_ = 0;
  Node* row_;
  std::vector<std::string> pictures_;
};
