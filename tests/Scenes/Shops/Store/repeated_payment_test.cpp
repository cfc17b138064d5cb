/*
 * Plays one table of payment sequences in the store and again at the merchant, and compares how
 * many orders were sent and whether the question about a pending payment is open at the end. Each
 * round begins with open(), which remembers the shop that buy() needs to find its buttons. From
 * then on buy() creates orders and arrives() has the server book one of them, so a case is only a
 * sequence of these calls around presses on "ok". What matters is their order: the same payment
 * may arrive before, behind or after the question.
 */
#include <functional>

#include "Base/ClubSettingKey.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/clock.h"
#include "engine/base/settings.h"
#include "engine/scene/application.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

namespace {

// Buys packages for real money, in the store or from the merchant. The phone reports the end of each payment at once.
// The server only hears of a payment when the test calls arrives().
class RepeatedPayment : public HomeTest {
 protected:
  enum Shop { Store, Merchant };
  enum Package { Small = 1, Large };

  // The requests of loading the home screen are forgotten before the shop is entered, so that
  // orders() counts from zero in each case. Remembered payments must go too, or a case would start
  // with the question of the one before it.
  void open(Shop shop) {
    playAs(Account::Manager, "club.orders, club.boughtPackages = {}, {}");
    SchedulerUtil::getInstance()->start();
    phone().setPaymentDelay(SamplePayment::kNever);
    openHome();
    forget();
    net().forget();
    settings::remove(clubSettingKey("payments"));  // those of the last case
    shop_ = shop;
    press(shop == Store ? "vip" : "merchant");
    if (shop == Store) press("cz");
  }
  // The merchant needs the package selected first and then has one common button, while the store
  // has a button for each package. Small is 1, so it is "gift 1" there and "buy pack 2" here.
  void buy(Package package) {
    if (shop_ == Merchant) press(formatted("gift %d", package));
    touch(shop_ == Merchant ? "btn" : formatted("buy pack %d", package + 1));
    step(1);
  }
  // Orders are numbered from 1 in the sequence in which the case made them: after buy(Small),
  // buy(Large), arrives(2) books the large package.
  void arrives(int order) {
    onServer(formatted("ask('paid', {order = %d})", order));
    step(4);  // until the next news
  }
  bool isAsked() { return shows("刚才的付款还在确认中"); }
  // Counts order requests, not taps, so a tap that only opens the question adds nothing.
  int orders() { return net().count("1162"); }

 private:
  Shop shop_ = Store;
};

TEST_F(RepeatedPayment, OnlyWhatThePlayerHasKnowinglyConfirmedIsOrdered) {
  const char* kOtherOffer =
      R"({"pushPackageList":[{"remainingTime":60,"awardList":[{"id":9,"money":68,"status":1}]}]})";
  const struct {
    const char* what;
    std::function<void()> happens;
    bool isAsked;             // at the end
    int inStore, atMerchant;  // number of orders; the merchant sells each package once
  } cases[] = {
      {"the payment is still awaited", [&] { buy(Small), buy(Small), press("ok"); }, false, 2, 2},
      {"the payment arrives behind the question",
       [&] {
         buy(Small), buy(Small), arrives(1);
         EXPECT_TRUE(isAsked()) << "a tap on \"ok\" must not reach the button below the question";
         press("ok");
         EXPECT_TRUE(shows("有付款刚刚到账，请重新确认"));
       },
       false, 1, 1},
      {"after that, he buys the package again",
       [&] { buy(Small), buy(Small), arrives(1), press("ok"), step(2), buy(Small); }, false, 2, 1},
      {"the payment arrives behind the question, and the merchant has other packages",
       [&] { buy(Small), buy(Small), answerWith(1627, kOtherOffer), arrives(1), press("ok"); }, false, 1, 1},
      {"the payment arrives while he is in another app for a minute",
       [&] {
         buy(Small), buy(Small);
         makeApplication()->enteredBackground();
         onServer("ask('paid')");
         wallClock::advance(60);
         makeApplication()->willEnterForeground();
         press("ok");
       },
       false, 1, 1},
      {"the club is loaded again behind the question, before the news tell of the payment",
       [&] {
         // The payment is booked on the server while 1037 is refused and answers are late, so the
         // question is already open by then. Confirming it must lead to a request for a new
         // confirmation, not to a second order.
         buy(Small);
         net().trouble("1037", TestNet::Trouble::Refused);
         net().setLate(150);
         user().distrust();
         step(0.2f);
         buy(Small);
         EXPECT_TRUE(isAsked());
         onServer("ask('paid')");
         step(2);
         net().setLate(0);
         net().trouble("1037", TestNet::Trouble::None);
         press("ok");
         EXPECT_TRUE(shows("有付款刚刚到账，请重新确认"));
       },
       false, 1, 1},
      {"another payment arrives behind the question",
       [&] {
         // Order 2 is the large package, so the small one is still unpaid. The count stays at the
         // first two orders, and the question about the small package is open again at the end.
         buy(Small), buy(Large), buy(Small), arrives(2), press("ok");
         EXPECT_FALSE(shows("有付款刚刚到账")) << "the payment for this package has not arrived";
         step(2), buy(Small);
       },
       true, 2, 2},
      {"the first of two payments arrives first", [&] { buy(Small), buy(Large), arrives(1), buy(Large); }, true, 2, 2},
      {"the second of two payments arrives first", [&] { buy(Small), buy(Large), arrives(2), buy(Small); }, true, 2, 2},
      {"both payments arrive, the second one first",
       [&] { buy(Small), buy(Large), arrives(2), arrives(1), buy(Small); }, false, 3, 2},
      {"the first payment was cancelled, and the second one arrives",
       [&] { buy(Small), buy(Large), arrives(2), buy(Large); }, false, 3, 2},
      {"the first payment was cancelled more than a minute ago",
       [&] {
         // Once the wait for order 1 has been given up, the small package can be ordered without a
         // question. The merchant reaches 3 as well, because no payment for his small package was
         // ever booked.
         buy(Small), buy(Large), arrives(2), step(100);
         EXPECT_TRUE(logged("the server has not confirmed the payment for pack"));
         buy(Small);
       },
       false, 3, 3}};
  for (const Shop shop : {Store, Merchant})
    for (const auto& [what, happens, asked, inStore, atMerchant] : cases) {
      SCOPED_TRACE(std::string(shop == Store ? "store: " : "merchant: ") + what);
      open(shop);
      happens();
      EXPECT_EQ(isAsked(), asked);
      EXPECT_EQ(orders(), shop == Store ? inStore : atMerchant);
      net().answer("1627", "");
    }
}

}  // namespace
