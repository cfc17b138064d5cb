/*
 * Plays through the home screen of the sample's club and checks what is then shown, requested,
 * drawn or heard. SetUp opens the page before each test, and tests that need another account or
 * window size open it once more. State is changed directly in TipUtil or the user's data, and a
 * step must follow before the page shows it. Further steps after a tap give responses and
 * animations their time. Nodes are found by name, and the button "more" serves as the sign that
 * the home tab is open.
 */
#include <cmath>

#include "Control/Doors.h"
#include "Control/Hubs.h"
#include "Control/LayerController.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Home/HomeScreen/BottomMenuLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/audio/audio.h"
#include "engine/scene/backkey.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

class Home : public HomeTest {
 protected:
  void SetUp() override { openHome(); }
};

TEST_F(Home, TheCentreButtonOfTheRingShowsItsOtherButtons) {
  EXPECT_TRUE(has("CardLayer"));
  tap("more");
  step(1);
  EXPECT_TRUE(has("PackageLayer"));
  EXPECT_FALSE(has("CardLayer"));
}

TEST_F(Home, AMenuWithATargetCallsItWithTheChosenTab) {
  struct Asker : Object {
    int tab = 0;
    void take(Control* chosen) { tab = chosen->tag(); }
  };
  // The menu is given a bare pointer, so this reference keeps the target alive until the test
  // ends.
  const auto asker = make<Asker>();
  user().teamInfo.setLevel(59);
  auto* menu = show(make<Layer>())->add(BottomMenuLayer::createWithTarget({asker.get(), &Asker::take}));
  menu->updateClanBtn();
  press("lineup001");
  EXPECT_EQ(asker->tab, tab::kLineup);
  picture("menu.png");
}

TEST_F(Home, ATappedRedEnvelopeIsRequestedAndReplacedByTheChatButton) {
  TipUtil::getInstance()->setRedBagType(2);
  TipUtil::getInstance()->setRedBagChatId(77);
  step();
  tap("envelope");
  step(0.5f);
  EXPECT_EQ(net().last("2017")["type"], "2");
  EXPECT_EQ(net().last("2017")["chatId"], "77");
  EXPECT_FALSE(has("envelope"));
  EXPECT_TRUE(has("chat"));
}

TEST_F(Home, ARedEnvelopeStaysUntilTheServerHasRespondedToATapOnIt) {
  using Trouble = TestNet::Trouble;
  // Lets an envelope arrive; the step makes the page show it in place of the chat button.
  const auto receive = [this](int id) {
    TipUtil::getInstance()->setRedBagType(2);
    TipUtil::getInstance()->setRedBagChatId(id);
    step();
  };
  // In all three cases no usable response arrives, so the envelope must survive any number of
  // taps. Once the connection works, the next tap opens it, and closing the pop brings the chat
  // button back.
  for (const Trouble trouble : {Trouble::NoConnection, Trouble::Lost, Trouble::Error500}) {
    receive(77);
    net().trouble("", trouble);
    for (int taps = 0; taps < 3; ++taps) {
      press("envelope");
      EXPECT_TRUE(has("envelope"));
    }
    net().trouble("", Trouble::None);
    press("envelope");
    EXPECT_TRUE(has("btn_copy")) << "the envelope is open";
    back();
    step(0.5f);
    EXPECT_TRUE(has("chat"));
  }

  receive(77);
  // A refusal is a response, too: unlike a loss, it removes the envelope after one tap.
  net().troubleOnce("2017", Trouble::Refused);
  press("envelope");
  EXPECT_TRUE(has("chat"));

  receive(77);
  net().setSlow("2017", 60);
  press("envelope");
  // Envelope 78 arrives while the request for 77 is still open. The late response must not remove
  // it, so the last tap has to send 78.
  receive(78);
  step(1);
  back();
  step(0.5f);
  press("envelope");
  EXPECT_EQ(sent("2017", "chatId"), "78") << "the next envelope has arrived before the response to the first";
}

TEST_F(Home, ARedEnvelopeThatTheServerCannotOpenDoesNotHideTheChatForLong) {
  TipUtil::getInstance()->setRedBagChatId(77);
  step();
  // Only this request fails, while in the test above all of them did. That difference is what
  // allows the page to give the envelope up.
  net().trouble("2017", TestNet::Trouble::Error500);
  press("envelope");
  EXPECT_TRUE(has("envelope"));
  step(60);  // other requests get their responses
  // The second loss, after a minute in which other requests succeeded, ends the wait and the chat
  // returns.
  press("envelope");
  EXPECT_TRUE(has("chat"));
  step(60);
  TipUtil::getInstance()->setRedBagChatId(78);
  step();
  press("envelope");
  EXPECT_TRUE(has("envelope")) << "the losses of the last envelope do not count for the next one";
}

TEST_F(Home, AfterTheRingWasTurnedAButtonStillReactsAtItsEdge) {
  // Measured anew on each call, in world coordinates, so it also holds after the ring was turned.
  const auto middle = [&](const char* button) { return node(button)->toWorld(node(button)->size().middle()); };
  const Vec centre = middle("more");
  dragAt(centre + Vec{0, 150}, {120, -60});
  step(2);
  const Vec delta = middle("StadiumSceneModify") - centre;
  const float far = std::hypot(delta.x, delta.y);
  EXPECT_FALSE(has("grounds"));
  // Aims along the line from the ring's centre through the button's middle, 6 short of the
  // button's outer edge. With far = 150 and a height of 100 the factor is 194 / 150, so the tap
  // lands 194 from the centre, while the edge is at 200.
  tapAt(centre + delta * ((far + node("StadiumSceneModify")->height() / 2 - 6) / far));
  step(0.3f);
  EXPECT_TRUE(has("grounds"));
}

// The numbers must stay low while the pages turn. Once every page has been shown, no texture is loaded any more.
TEST_F(Home, TheHomeScreenNeedsFewDrawCallsAndLoadsNoNewTextures) {
  // A minute for the pages to turn, so that their textures are loaded before counting starts.
  step(60);
  // 600 steps of 0.1 are another minute, with each frame drawn and checked.
  for (int second = 0; second < 600; ++second) {
    step(0.1f);
    const Canvas::Counts frame = draw();
    ASSERT_LE(frame.drawCalls, 60);
    ASSERT_EQ(frame.textureLoads, 0) << "after " << second << " tenths of a second";
  }
}

TEST_F(Home, EveryTouchShowsSparks) {
  for (const Vec place : {Vec{320, 700}, Vec{100, 300}, Vec{600, 1300}}) {
    // Drawn before the touch, as the number to compare with.
    const int quads = draw().quads;
    touches::press(place);
    step(0.1f);
    EXPECT_GT(draw().quads, quads) << "sparks fly";
    // Ends the touch without a tap, so no button under the finger is triggered. The two seconds
    // after it let the sparks die out before the next count.
    touches::cancel();
    step(2);
  }
}

TEST_F(Home, TheHomeScreenFitsLowWindows) {
  stage::open(640, 960);
  // The order matters: the layout is computed for the new window and the old pages are dropped
  // before the home screen is built again.
  LayoutHelp::getInstance()->initLayout();
  LayerController::getInstance()->purgeSelf();
  openHome();
  picture("home-low.png");
  EXPECT_LE(draw().drawCalls, 60);
  for (const char* entry : {"sign", "vip", "merchant", "mail", "store", "chat", "help", "more"})
    EXPECT_TRUE(canTap(entry)) << entry;
}

TEST_F(Home, TheAssistantsButtonReplacesTheGrowthGuidesAtLevel60) {
  playAs(Account::Manager, "club.level = 59 extend(1001, function(data) data.midGuideStatus = 2 end)");
  openHome();
  // Both guides use the button "help". The assistant's is recognised by a TipItem as its last
  // child.
  const auto isAssistants = [this] { return as<TipItem>(&*node("help")->children().back()) != nullptr; };
  EXPECT_FALSE(isAssistants());
  user().teamInfo.setLevel(60);
  dotsChanged();
  step(1);
  EXPECT_TRUE(isAssistants());
}

TEST_F(Home, TheMenuHighlightsTheOpenTab) {
  const auto isLit = [](const char* tab) { return stage::running()->find<Control>(tab)->isSelected(); };
  press("match001");
  // The same page is opened twice, so that a single step back has a second jump to undo.
  for (int jump = 0; jump < 2; ++jump) openScreen("NewStoreLayer", 1000, true);
  LayerController::getInstance()->popSubLayer();  // one step back from the second jump already leads to the home tab
  step(1);
  EXPECT_TRUE(isLit("home001"));
  EXPECT_FALSE(isLit("match001"));
}

TEST_F(Home, AFingerThatSlidesOverTheMenuChoosesTheTabWhereItIsLifted) {
  const auto slide = [this](const char* from, const char* to) {
    const auto middle = [&](const char* tab) { return node(tab)->toWorld(node(tab)->size().middle()); };
    dragAt(middle(from), middle(to) - middle(from));
    step(1);
  };
  // Both slides start on a tab that must not open: "more" is still there afterwards, so the home
  // tab is, too.
  for (const char* other : {"cup001", "more"}) slide("career001", other);
  EXPECT_TRUE(has("more")) << "no tab has it";
  slide("career001", "match001");
  EXPECT_EQ(LayerController::getInstance()->getCurTag(), tab::kMatches);
}

// The result of pressBackKey() tells whether the key was used. On the home screen it must be
// false, both at first and after the return from a page.
TEST_F(Home, TheBackKeyIsHandledOnlyWhereThereIsAPageToReturnTo) {
  EXPECT_FALSE(pressBackKey());
  openScreen("ClothLayer");
  step(0.5f);
  EXPECT_TRUE(pressBackKey());
  step(0.5f);
  EXPECT_FALSE(pressBackKey());
}

TEST_F(Home, TheMusicOfAMatchEndsWithItEvenIfTheHomeScreenIsOutdated) {
  showHome();
  // The page becomes outdated just before another scene covers it, so it returns from the match
  // while it still has to be reloaded. The match's music must stop even then.
  notifications::post("screensOutdated");
  stage::push(make<Scene>());
  stage::step(0.1f);
  AudioMrg::getInstance()->playMusic("match.mp3");
  stage::pop();
  step(1);
  EXPECT_NE(audio::music(), "match.mp3");

  const std::string music = audio::music();
  setTime("2026-03-04 10:00:07");  // another track would be chosen at this time
  notifications::post("screensOutdated");
  step(1);
  EXPECT_EQ(audio::music(), music) << "the music continues while the page is reloaded";
}

TEST_F(Home, EveryTabHasABackButtonToTheHomeScreen) {
  for (const char* tab : {"career001", "match001", "lineup001", "zhaomu_icon"}) {
    tap(tab);
    step(1);
    // Makes sure that the tab has really replaced the home screen, or the check after "back" would
    // prove nothing.
    EXPECT_FALSE(has("more")) << tab;
    tap("back");
    step(1);
    EXPECT_TRUE(has("more")) << tab;
  }
}

}  // namespace
