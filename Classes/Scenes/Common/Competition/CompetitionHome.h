#pragma once
#include <optional>

#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Common/Pages/SubLayer.h"

class BaseModel;

// Base of screens that load one group of a competition and show it on their pages. If the player picks a group while a
// request is open, it is loaded after that. After a failure the pages return to the group that they show.
//   bool Home::init() {
//     setUp();
//     addClock(20);
//     addAwardButton({this, &Home::openAwards});
//     table_->onGroup = {this, &Home::groupChangeCb};
//   }
//   bool Home::request(int group) { return model_.send(this, &Home::onInfo, &Model::getInfo, group); }
//   void Home::onInfo(Model& model) {
//     if (!accepts(model)) return;
//     rows_ = model.rankDic;
//     feed();
//   }
//   void Home::feed() { table_->setParam(group(), rows_); }
class CompetitionHome : public SubLayer {
 public:
  void onEnter() override;  // loads the group, unless it was already loaded
  int group() const { return shown_; }
  void groupChangeCb(int group);
  void refresh();  // loads the group again, unless a request is open

 protected:
  explicit CompetitionHome(int group = 0) : picked_(group), requested_(group), shown_(group) {}
  void setUp(const char* background = "bkg005.jpg");  // also adds the back bar; "": no background
  // Shows the time, "depth" below the top of the middle area. Refreshes the screen at the hours of "news".
  void addClock(const NewsHours& news, float depth = 85);
  void addAwardButton(const Tap& tap);

  virtual bool request(int group) = 0;  // returns whether the request was sent
  virtual void feed() = 0;              // shows the loaded data of group() on the pages
  // Returns false after a failure, and shows the server's message. Also returns false if the player has picked another
  // group meanwhile, and loads that group. "shown" is the group in the response, if the server can choose it.
  bool accepts(const BaseModel& answer, std::optional<int> shown = {});
  bool isLoaded() const { return isLoaded_; }

 private:
  int picked_, requested_, shown_;
  bool isLoaded_ = false;
};

// Adds the background, at the lower edge of the window, and the back bar, over the content. Used by the screens of the
// season.
void addSeasonFrame(SubLayer& screen, const char* background = "bkg005.jpg");
inline constexpr int kOverBackBar = 101;  // z of buttons on the back bar

// Adds the picture that is shown while the results of a season are being computed. Its name is "settling".
Node* addSettlingPicture(Node& screen);
