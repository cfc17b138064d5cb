#pragma once
#include <array>
#include <functional>
#include <map>
#include <optional>
#include <span>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "Data/Record.h"
#include "engine/base/single.h"

struct sqlite3_stmt;

// The three encrypted databases of static game data. They stay open, with their statements prepared. The updater calls
// config::reopen() after it has replaced the files.
enum class Db { Cache, Player, Equip };

namespace config {

class Row {
 public:
  explicit Row(sqlite3_stmt* statement) : statement_(statement) {}
  int integer(int column) const;  // 0 for NULL and past the end
  std::string text(int column) const;
  template <class R>
  void fill(R& record, FieldsOf<R> fields) const {  // columns 0, 1, 2 ... in the order of the list
    fill(record, fields.list());
  }
  void fill(BaseObject& record, std::span<const Field> fields) const;

 private:
  sqlite3_stmt* statement_;
};

// The result of a query. Few callers need it: it distinguishes a failed query from one that found no row.
enum class Ran { NoOpen, NoPrepare, Done };

struct RowCall {  // called for each row; false ends the reading
  void* context;
  bool (*call)(void* context, const Row& row);
};

// The first part of statements that differ only in their conditions: "select a,b from t ". A prepared statement is
// found by this part's number and its condition, so the whole text is put together only once.
struct Select {
  Select(const char* table, std::span<const Field> fields);
  std::string text;
  int number;
};
Ran run(Db db, const Select* select, std::string_view sql, std::span<const int> bind, RowCall row);

// Runs one statement with "bind" as the values of its "?". "row" can return false to stop.
template <class F, class... A>
Ran query(Db db, std::string_view sql, F&& row, A... bind) {
  const std::array<int, sizeof...(A)> values{static_cast<int>(bind)...};
  return run(db, nullptr, sql, values, {&row, [](void* context, const Row& r) {
                                          F& f = *static_cast<std::remove_reference_t<F>*>(context);
                                          if constexpr (std::is_same_v<decltype(f(r)), bool>)
                                            return f(r);
                                          else
                                            return f(r), true;
                                        }});
}

// These functions return the first column of the first row. Without a row they return 0 or "".
template <class... A>
int integer(Db db, std::string_view sql, A... bind) {
  int value = 0;
  query(
      db, sql, [&](const Row& row) { return value = row.integer(0), false; }, bind...);
  return value;
}
template <class... A>
std::string text(Db db, std::string_view sql, A... bind) {
  std::string value;
  query(
      db, sql, [&](const Row& row) { return value = row.text(0), false; }, bind...);
  return value;
}

// Adds the second column of each row, with the first column as its key.
template <class... A>
Ran integers(Db db, IntDictionary& into, std::string_view sql, A... bind) {
  return query(
      db, sql, [&](const Row& row) { into.set(row.integer(0), make<Box<int>>(row.integer(1))); }, bind...);
}

// Returns the key of a record that several numbers identify: "3-5-0".
template <class... N>
std::string keyOf(long long first, N... more) {
  return (std::to_string(first) + ... + ("-" + std::to_string(more)));
}

// Reads a list of ids such as "3,17,-4". Returns nothing unless all of them are decimal numbers.
std::optional<std::vector<int>> idList(std::string_view ids);
// Runs a query that contains a list of ids. "before" and "after" are the parts of its text around the list, such as
// "select name from clubs where id in (" and ")".
template <class F>
Ran queryIds(Db db, std::string_view before, const std::vector<int>& ids, std::string_view after, F&& row) {
  std::string sql(before);
  for (size_t i = 0; i < ids.size(); ++i) sql += i ? ",?" : "?";
  sql += after;
  return run(db, nullptr, sql, ids, {&row, [](void* context, const Row& r) {
                                       (*static_cast<std::remove_reference_t<F>*>(context))(r);
                                       return true;
                                     }});
}

// Runs the query for ids that are given as a text. If the text isn't a list of ids, no query runs.
template <class F>
Ran queryIds(Db db, std::string_view before, std::string_view ids, std::string_view after, F&& row) {
  const auto list = idList(ids);
  return list ? queryIds(db, before, *list, after, row) : Ran::NoPrepare;
}

// Writes the first row into the record; without a row the record stays as it is.
bool one(Db db, const Select& select, std::span<const Field> fields, BaseObject& record, std::string_view where,
         std::span<const int> bind);

void setKey(const std::string& key);  // six characters
void reopen();
void reopenIfOther();  // unless the three files are the same as at its last call, even if their folder has another name
int opening();         // number of times that the databases were closed to be opened again
int queriesRun();      // number since the start; tests check it
int rowsRead();

// Data that a reader keeps in memory. It is read on first use, and again after the databases were replaced. Do not
// store pointers into the data: they are invalid once it is read again.
template <class T>
class Kept {
 public:
  template <class F>
  const T& get(F&& fill) {
    if (opening_ != opening()) value_ = T();
    opening_ = opening();
    if (value_.empty()) fill(value_);
    return value_;
  }

 private:
  T value_;
  int opening_ = 0;
};

// Keeps the results of look-ups that are often repeated, as for each card's power. They are read again after the
// databases were replaced.
template <class T, class Key = int>
class Recalled {
 public:
  template <class F>
  const T& get(const Key& key, F&& lookUp) {
    if (std::exchange(opening_, opening()) != opening()) known_.clear();
    const auto found = known_.find(key);
    return found != known_.end() ? found->second : known_.emplace(key, lookUp()).first->second;
  }

 private:
  std::map<Key, T> known_;
  int opening_ = 0;
};

}  // namespace config

// Makes keys of several fields, such as "3-5": rows.all(into, by(&FSExpVo::mQuality, &FSExpVo::mStar))
template <class... F>
auto by(F... fields) {
  return [=](const auto& record) { return config::keyOf(std::invoke(fields, record)...); };
}

// A table whose rows become records of one kind.
//   const Table<AdCenterVo> levels{Db::Cache, "common_ad_center", kAdCenter};
//   levels.one(record, "where level = ?", level);
template <class R>
class Table {
 public:
  Table(Db db, const char* name, Fields<R> fields) : db_(db), fields_(fields.list()), select_(name, fields_) {}

  // Writes the first row into the record; without a row the record stays as it is.
  template <class... A>
  bool one(R& record, std::string_view where, A... bind) const {
    const std::array<int, sizeof...(A)> values{static_cast<int>(bind)...};
    return config::one(db_, select_, fields_, record, where, values);
  }

  // Calls "take" with a new record for each row.
  template <class F, class... A>
  config::Ran each(F&& take, std::string_view where, A... bind) const {
    const std::array<int, sizeof...(A)> values{static_cast<int>(bind)...};
    auto row = [&](const config::Row& from) {
      auto record = make<R>();
      from.fill(*record, fields_);
      take(record);
    };
    return config::run(db_, &select_, where, values, {&row, [](void* context, const config::Row& from) {
                                                        (*static_cast<decltype(row)*>(context))(from);
                                                        return true;
                                                      }});
  }

  // Adds a new record for each row. "key" is a field, or a function that makes the key from the record. "into" isn't
  // cleared.
  template <class K, class F, class... A>
  config::Ran all(Dictionary<R, K>& into, F key, std::string_view where = "", A... bind) const {
    return each([&](const Ref<R>& record) { into.set(std::invoke(key, *record), record); }, where, bind...);
  }

  // Writes the rows of the listed ids into existing records. "ids" are values of the first field: "3,17". "record(id)"
  // returns a pointer to the record, or null to skip the row.
  template <class F>
  config::Ran complete(std::string_view ids, F&& record) const {
    return config::queryIds(db_, select_.text + "where " + columnName(fields_[0].name) + " in (", ids, ")",
                            [&](const config::Row& row) {
                              if (R* present = record(row.integer(0))) row.fill(*present, fields_);
                            });
  }

 private:
  Db db_;
  std::span<const Field> fields_;
  config::Select select_;
};

// Base of the classes that read the tables. Each has a single instance.
template <class T>
class Reader : public Object {
 public:
  static T* getInstance() { return single<T>(); }
};
