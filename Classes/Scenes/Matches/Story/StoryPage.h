#pragma once
#include "Model/Matches/Story/LegendStoryModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

class RioGoldItem;

// Returns "name" if that picture is installed and real pictures are allowed, else "otherwise".
std::string storyPicture(const std::string& name, const std::string& otherwise = "");

// The user's position in a story. Each screen passes it to the next one.
struct StoryPlace {
  int categoryId = 0;
  int categoryIndex = 0;  // number of the story in the names of pictures
  int matchNumber = 0;
  int starNum = 0, allNum = 0;  // stars earned, and stars possible
  int leftNum = 0;              // attempts left for all stories together
};

// Base of the story's screens, with the back bar, and above it a strip with the remaining attempts and the stars.
class StoryPage : public SubLayer {
 protected:
  explicit StoryPage(const StoryPlace& place = {}) : place_(place) {}
  void addFoot();
  void showLeft(int attempts);
  void showCounts();    // shows the counts of place_
  void followTheDay();  // to be called in onEnter(): loads the attempts again if a new day has begun
  void doubtLeft() { loadedState_.doubt(); }       // makes the next onEnter() load the attempts again
  float barLine() const { return bottom() - 48; }  // height of the buttons in the back bar

  StoryPlace place_;              // inside a story, matchNumber is the section that was tapped last
  RioGoldItem* stars_ = nullptr;  // null until the first showCounts()

 private:
  void takeLeft(LegendStoryModel& model);

  ServerStamp loadedState_ = ServerStamp::now();  // when the attempts were loaded
  Pending<LegendStoryModel> attempts_;
  TextView* left_ = nullptr;
};
