#pragma once
#include "engine/base/dictionary.h"
#include "engine/draw/label.h"

// A club's name with the pictures of its privilege level, league rank and guild. It begins, or ends, at its place.
class PrivilegeLabel : public Node {
 public:
  PrivilegeLabel(const std::string& text, float fontSize, int level, bool leftAligned = true, int rank = 0,
                 bool guild = false);
  void setText(const std::string& text);
  void setColor(Color color) override { name_->setColor(color); }
  void setLevel(int level);  // the next change lays the row out again
  void setRank(int rank);
  void setGuildStatus(bool guild);
  void updateInfo();

 private:
  Label* name_;
  Sprite *privilege_, *rankMark_, *guildMark_;
  bool left_, guild_;
  int level_, rank_;
};

// A club's name with its honour titles.
class NewPrivilegeLabel : public Node {
 public:
  NewPrivilegeLabel(const std::string& text, float fontSize);
  void setText(const std::string& text);
  void setColor(Color color) override { name_->setColor(color); }
  // Records with a type and a minimum type.
  template <class T>
  void setHonourInfo(const Dictionary<T>& titles) {
    pictures_.clear();
    for (auto [key, title] : titles) addTitle(title.getType(), title.getMinType());
    updateInfo();
  }
  void updateInfo();

 private:
  void addTitle(int type, int minType);
  Label* name_;
  Node* row_;
  std::vector<std::string> pictures_;
};

// "3/5" in one colour when there is enough, and in another when not.
class PropertyNumLabel : public Node {
 public:
  PropertyNumLabel(int value, int required, float fontSize = 20, Color enough = colors::green,
                   Color tooFew = colors::red);
  void updatePropertyNum(int value, int required);
  void setColors(Color enough, Color tooFew);
  void setFontSize(float size) { label_->setFontSize(size); }

 private:
  void paint() { label_->setColor(value_ < required_ ? tooFew_ : enough_); }
  Label* label_;
  int value_, required_;
  Color enough_, tooFew_;
};

// A bar with its numbers. Style 1: value/second above it, 2: value/maximum on it, 3: second/maximum below it, 4: a text
// of "stadium.xml" beside it; others: no text.
class PowerProgressBar : public Node {
 public:
  PowerProgressBar(const std::string& fill, const std::string& background, int style);
  void updateBar(int value, int second, int maximum);      // a value below 0 leaves the bar as it is
  void updateBar2(int value, double second, int maximum);  // the same with parts of a number
  void resetBar() { bar_->setPercent(0); }
  void setLabelStr(const std::string& text);

 private:
  bool fill(int value, int maximum);
  ProgressBar* bar_;
  Label* label_ = nullptr;
  int style_;
};
