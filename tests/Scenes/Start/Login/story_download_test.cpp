// The package with the pictures of the stories is fetched when a player wants to see them.
#include <unistd.h>

#include "Control/ReloginUtil.h"
#include "Scenes/Start/Update/ResourcesDownloadLayer.h"
#include "Util/Phone/FileIntactManager.h"
#include "engine/base/files.h"
#include "engine/base/notifications.h"
#include "engine/base/settings.h"
#include "tests/Scenes/Start/Login/road.h"

namespace {

constexpr const char* kPackage = "kq/story/story.zip";

// Runs the download through its pop. The button "quxiao001_1t" stands for the open pop, and the
// text "storyVersion" in the settings for a completed download.
class StoryDownload : public Road {
 protected:
  // Requests the file list and gives it a tenth of a second to arrive before the pop starts.
  // "ResDownloaded" is the notification to be posted at the end.
  ResourcesDownloadLayer* open() {
    FileIntactManager::getInstance()->getDownloadFileList();
    step(0.1f);
    return ResourcesDownloadLayer::show("ResDownloaded");
  }
  void untilClosed() {  // unpacking takes real time
    // The limit of 2000 tries comes to 100 seconds of game time, but to only about two seconds or
    // a little more of real time for the unpacking thread.
    for (int tries = 0; tries < 2000 && has("quxiao001_1t"); ++tries) {
      step(0.05f);
      usleep(1000);
    }
    EXPECT_FALSE(has("quxiao001_1t"));
  }
  static FileIntactManager& story() { return *FileIntactManager::getInstance(); }
};

TEST_F(StoryDownload, TheStoryDownloadIsReportedWhenItIsComplete) {
  toLogin();
  enter();
  expectHome();
  open();
  EXPECT_FALSE(story().checkFileIntact(0));
  untilClosed();
  EXPECT_EQ(posted("ResDownloaded"), 1);
  EXPECT_EQ(net().count("1586"), 1);
  EXPECT_TRUE(story().checkFileIntact(0));
  EXPECT_EQ(settings::getText("storyVersion"), story().getVersion());
}

// The list names all files of the package, including kinds of files that the game does not install from it.
TEST_F(StoryDownload, TheStoryIsIncompleteOnlyIfPicturesOrTextsAreMissing) {
  constexpr const char* kList = "kq/story/filelist.xml";
  const std::string list = files::readPath(net().world() + "/serve/" + kList).value();
  toLogin();
  // Each name is added to the list without adding a file to the package. Only the picture may make
  // the story incomplete, and its extension in capitals has to be recognised as well.
  for (const auto& [name, complete] : {std::pair{"effect.plist", true}, {"missing.PNG", false}}) {
    net().serve(kList, replaceAll(list, "<array>", formatted("<array><string>%s</string>", name)));
    open();
    untilClosed();
    EXPECT_EQ(story().checkFileIntact(0), complete) << name;
  }
}

TEST_F(StoryDownload, TheStoryDownloadContinuesWhateverIsShownMeanwhile) {
  toLogin();
  enter();
  expectHome();
  step(2);
  ResourcesDownloadLayer* pop = open();
  step();
  // With the responses held, the progress stands still at 50%. The same figure after the
  // notification and after reopening the pop shows that the download went on, and the single
  // request for the package at the end confirms it.
  net().hold();
  EXPECT_TRUE(shows("50%"));
  // This is sent at midnight, after ten minutes in the background, and after a lost request.
  notifications::post("screensOutdated");
  step(2);
  EXPECT_TRUE(shows("50%"));
  // Closes only the pop. The next show() has to join the running download instead of starting
  // another.
  pop->close();
  step(1);
  EXPECT_FALSE(has("quxiao001_1t"));
  ResourcesDownloadLayer::show("ResDownloaded");
  EXPECT_TRUE(shows("50%"));
  net().release();
  untilClosed();
  EXPECT_EQ(posted("ResDownloaded"), 1);
  EXPECT_EQ(net().count(kPackage), 1);
}

TEST_F(StoryDownload, ALogoutEndsTheStoryDownload) {
  toLogin();
  enter();
  expectHome();
  open();
  net().hold();
  step(1);
  // Other requests may be waiting too, so the test asks only that the logout takes back at least
  // one of them.
  const size_t out = net().waiting();
  ReloginUtil::getInstance()->logout();
  step(1);
  EXPECT_LT(net().waiting(), out);
  net().release();
  waitForLogin();
  step(2);
  EXPECT_EQ(settings::getText("storyVersion"), "");
  EXPECT_EQ(posted("ResDownloaded"), 0);
}

TEST_F(StoryDownload, TheStoryDownloadCanBeCancelled) {
  toLogin();
  net().hold();
  ResourcesDownloadLayer::show("ResDownloaded");
  step(0.1f);
  picture("login-story-download.png");
  tap("quxiao001_1t");
  // Responses that arrive after the cancellation must neither complete the download nor store a
  // version.
  net().release();
  untilClosed();
  EXPECT_EQ(posted("ResDownloaded"), 0);
  EXPECT_EQ(settings::getText("storyVersion"), "");
}

TEST_F(StoryDownload, ABrokenStoryPackageClosesThePopAndShowsTheReason) {
  toLogin();
  net().trouble(kPackage, TestNet::Trouble::Garbage);
  open();
  untilClosed();
  EXPECT_TRUE(shows("更新没有完成"));
  EXPECT_EQ(settings::getText("storyVersion"), "");
}

TEST_F(StoryDownload, TheFileListReplacesAFolderOfTheSameName) {
  toLogin();
  // A folder with contents cannot simply be overwritten by a file or removed like an empty one, so
  // saving the list has to clear the whole tree first.
  files::makeFolder(files::writableDirectory() + "filelist.xml/inside");
  story().getDownloadFileList();
  step(0.1f);
  EXPECT_NE(story().getVersion(), "");
}

TEST_F(StoryDownload, AnErrorPageDoesNotReplaceTheFileList) {
  toLogin();
  open();
  // The version from a good list is the reference. Neither a damaged body nor an error status may
  // change it, although both arrive as responses to the same request.
  const std::string version = story().getVersion();
  ASSERT_FALSE(version.empty());
  for (const auto trouble : {TestNet::Trouble::Garbage, TestNet::Trouble::Error500}) {
    net().trouble("kq/story/filelist.xml", trouble);
    forget();
    story().getDownloadFileList();
    step(0.1f);
    EXPECT_EQ(story().getVersion(), version);
    EXPECT_TRUE(logged("filelist.xml"));
  }
  // The download begun by open() is still running and has to finish before the test ends.
  untilClosed();
}

}  // namespace
