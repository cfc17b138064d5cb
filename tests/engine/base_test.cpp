/*
 * Checks the base helpers: calls bound to objects, ordered dictionaries, notifications, single
 * objects, the log and text conversion. Counter is the common target of calls and notifications,
 * and its number tells how often or with what it was reached. Notifications, singles and the log
 * sink are global state that outlives a test, so the tests drop singles or reset the sink
 * themselves.
 */
#include <gtest/gtest.h>

#include "engine/base/call.h"
#include "engine/base/dictionary.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/base/notifications.h"
#include "engine/base/single.h"
#include "engine/base/text.h"

namespace {

struct Counter : Object {
  int number = 0;
  Ref<Counter> self;
  void one() { ++number; }
  void add(int by) { number += by; }
  // Releases what may be the last reference to this object and then still writes to a member. That
  // is valid only if the caller keeps the object alive until the method returns.
  void letGoOfSelf() {
    self = {};
    ++number;
  }
  void seen(Object*) { ++number; }
};

TEST(Call, ACallReachesItsTargetOnlyWhileThatExists) {
  auto counter = make<Counter>();
  // A Call<int> also takes a method without parameters and then drops the argument: 5 from add()
  // and 1 from one() make 6.
  Call<int> with(counter.get(), &Counter::add), without(counter.get(), &Counter::one);
  with(5);
  without(5);
  EXPECT_EQ(counter->number, 6);
  EXPECT_FALSE(with == without);
  // The object now holds itself, so it survives when the local reference is cleared below, until
  // letGoOfSelf() runs.
  counter->self = counter;
  Call<> last(counter.get(), &Counter::letGoOfSelf);
  counter = {};
  last();
  EXPECT_FALSE(last);
  last();
}

TEST(Dictionary, ADictionaryKeepsInsertionOrderAndCanChangeDuringALoop) {
  Dictionary<Box<int>> numbers;
  for (int i = 0; i < 40; ++i) numbers.set(i, make<Box<int>>(i));
  numbers.set(3, make<Box<int>>(100));  // moves to the end
  std::vector<int> seen;
  // Entries are removed and added under the running loop. Of the 40 keys, 6 is removed before its
  // turn and 1000, added on the way, isn't visited, which leaves 39 visits. Key 3 comes last with
  // its new value 100.
  for (auto [key, box] : numbers) {
    seen.push_back(box.value);
    numbers.remove(key);
    if (key == 5) numbers.remove(6);
    if (key == 7) numbers.set(1000, make<Box<int>>(1));
  }
  EXPECT_EQ(seen.size(), 39u);
  EXPECT_EQ(seen.back(), 100);
  EXPECT_EQ(numbers.count(), 1);
  EXPECT_EQ(numbers.first()->value, 1);

  TextDictionary<Box<int>> named;
  named.set("a-1", make<Box<int>>(7));
  EXPECT_EQ(named.at("a-1")->value, 7);
  EXPECT_EQ(named.at("a"), nullptr);
}

TEST(Notifications, RemovedOrDestroyedObserversGetNoMoreNotifications) {
  auto first = make<Counter>(), second = make<Counter>();
  notifications::add("event", {first.get(), &Counter::seen});
  notifications::add("event", {second.get(), &Counter::seen});
  notifications::post("event");
  notifications::removeAll(first.get());
  // Destroys the second observer without removing it first, so the next post must notice by itself
  // that its target is gone.
  second = {};
  notifications::post("event");
  EXPECT_EQ(first->number, 1);
}

TEST(Notifications, AnObserverReceivesThePostedNumber) {
  auto counter = make<Counter>();
  notifications::add("number", {counter.get(), &Counter::add});
  notifications::post("number", 5);
  notifications::post("number", make<Box<int>>(2));
  // A post without a number passes 0: 5 + 2 + 0 = 7. The 2 arrives in a box and is unpacked for
  // add(int).
  notifications::post("number");
  EXPECT_EQ(counter->number, 7);
}

// `made` is the running number of the instance, so a test can tell a new object from an earlier
// one.
struct Late : Object {
  int made = ++count;
  static inline int count = 0;
};
struct Early : Object {
  // Asks for another single object while the singles are being destroyed, which is the case under
  // test.
  ~Early() override { single<Late>(); }
};

TEST(Single, ASingleObjectIsCreatedAgainDuringAndAfterADrop) {
  // Clears singles left by earlier tests, so that Early is created before Late here.
  singles::drop();
  single<Early>();
  EXPECT_EQ(single<Late>(), single<Late>());
  // Late number 1 goes, and the destructor of Early creates number 2. This drop has to remove that
  // one too, or the request below would return it instead of number 3.
  singles::drop();
  EXPECT_EQ(Late::count, 2);
  EXPECT_EQ(single<Late>()->made, 3);
  singles::drop();
}

TEST(Log, WarningsThatAreLoggedOnceStopAfterAThousand) {
  size_t lines = 0;
  setLogSink([&](LogLevel, const std::string&) { ++lines; });
  for (int time = 0; time < 2; ++time)
    for (int id = 0; id < 100000; ++id) logWarnOnce("unknown player " + std::to_string(id));
  // The sink refers to the local `lines`, so it must be gone before the test returns.
  setLogSink({});
  EXPECT_EQ(lines, 1001u);  // the last line says that no more will follow
}

TEST(Text, FormattedTextsNeverReadPastTheirArguments) {
  struct {
    std::string text, wanted;
  } cases[] = {{formatted("%d/%02d", 3, 7), "3/07"}, {formatted("%s %d%%", "胜率", 80), "胜率 80%"},
               {formatted("%d %d", 1), "1 %d"},      {formatted("%s"), "%s"},
               {formatted("%.1f", 2.25f), "2.2"},    {formatted("%lld", 12345678901LL), "12345678901"},
               {formatted("%d", "42"), "42"},        {formatted("%s", 42), "42"},
               {formatted("%n%", 1), "%n%"},         {formatted("%2lf", 1.5), "1.500000"}};
  // A specifier without an argument stays in the text as it is, and so does %n. An argument of
  // another type is converted by its own type, so "42" fits %d. 2.25 is exact in binary and lies
  // halfway, so it is rounded to the even digit, 2.2.
  for (auto& c : cases) EXPECT_EQ(c.text, c.wanted);
  // Numbers beyond the range of int end at its limit instead of wrapping around.
  EXPECT_EQ(toInt("99999999999"), 2147483647);
  EXPECT_EQ(toInt(" -12abc"), -12);
  for (const char* much : {"3000000000", "\"3000000000\"", "3e9"}) EXPECT_EQ(integer(parseJson(much)), 2147483647);
  EXPECT_EQ(codePoints("a\xb8\xe4\xb8"), U"a\xFFFD\xFFFD\xFFFD");  // cut in the middle of a character
}

}  // namespace
