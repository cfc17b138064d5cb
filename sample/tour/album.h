#pragma once
#include <map>
#include <string>
#include <vector>

#include "sample/tour/game.h"
#include "sample/tour/view.h"

namespace sample {

// What the tour met: a picture of each page of each screen, numbered in the order met and named after the screen, and
// the faults. A page is known again by what it shows.
class Album {
 public:
  Album(Game& game, std::string folder);  // "": without pictures

  // The number of the page; a new one gets its picture. "how" it was reached.
  int meet(const View& view, const std::string& how = "");
  bool isNew(const View& view) const { return recognise(view) < 0; }
  void add(const std::string& name, const std::string& how = "");                     // in any case
  bool hasMet(const std::string& screen) const { return classes_.contains(screen); }  // by itself or within another

  void addFault(const std::string& text);       // none when empty
  void noteWarnings(const std::string& where);  // each warning of the game is a fault

  const std::vector<std::string>& screens() const { return screens_; }
  const std::vector<std::string>& faults() const { return faults_; }

 private:
  int recognise(const View& view) const;

  Game& game_;
  std::string folder_;
  std::vector<View> pages_;
  std::set<std::string> classes_;
  std::map<std::string, int> times_;
  std::vector<std::string> screens_, faults_;
};

}  // namespace sample
