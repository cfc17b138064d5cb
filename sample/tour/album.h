#pragma once
#include <map>
#include <string>
#include <vector>

#include "sample/tour/game.h"
#include "sample/tour/view.h"

namespace sample {

// The result of a tour: all pages of the screens that it has reached, and the faults. Each page has a number and a
// picture that is named after its screen. A page is recognised by its content.
class Album {
 public:
  Album(Game& game, std::string folder);  // "": saves no pictures

  // Returns the number of the page, and adds it if it is new. "how" tells the way to it, for the output.
  int meet(const View& view, const std::string& how = "");
  bool isNew(const View& view) const { return recognise(view) < 0; }
  void add(const std::string& name, const std::string& how = "");  // adds a picture even if the page is known
  bool hasMet(const std::string& screen) const { return classes_.contains(screen); }  // as a page, or as a part of one

  void addFault(const std::string& text);       // "" is ignored
  void noteWarnings(const std::string& where);  // adds each new warning of the game as a fault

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
