#pragma once
#include <json/json.h>

#include <span>
#include <string>
#include <variant>

#include "engine/base/dictionary.h"
#include "engine/base/object.h"

// Base of every record (their names end in Vo). A new record has every number 0 and every text empty, unless its FIELD
// says otherwise. Copying a record copies its fields; records held in it are copied one by one where that is said.
struct BaseObject : Object {};

// A field with its accessors: FIELD(int, Level, -1) gives mLevel, getLevel() and setLevel().
#define FIELD(Type, Name, ...)                      \
  Type m##Name{__VA_ARGS__};                        \
  const Type& get##Name() const { return m##Name; } \
  void set##Name(Type value) { m##Name = std::move(value); }

// A field's name and place; not a template for each record, so that all records share one reading loop.
struct Field {
  using Place = std::variant<int BaseObject::*, long long BaseObject::*, std::string BaseObject::*, bool BaseObject::*,
                             float BaseObject::*, double BaseObject::*>;
  const char* name;  // as in the accessor; "column_name" or "memberName" where the rule below does not give it
  Place place;
  template <class R, class T>
  constexpr Field(const char* n, T R::*p) : name(n), place(static_cast<T BaseObject::*>(p)) {}
};

// The fields that an answer or a table row fills, by name: DebrisId <- "debrisId" or debris_id.
//   constexpr Field kKit[] = {FIELDS(ClothInfoVo, DebrisId, Level), {"count", &ClothInfoVo::mNum}};
#define FIELDS(Record, ...) __VA_OPT__(FIELDS_EXPAND(FIELDS_NEXT(Record, __VA_ARGS__)))
#define FIELDS_PARENS ()
#define FIELDS_EXPAND(...) FIELDS_EXPAND3(FIELDS_EXPAND3(FIELDS_EXPAND3(FIELDS_EXPAND3(__VA_ARGS__))))
#define FIELDS_EXPAND3(...) FIELDS_EXPAND2(FIELDS_EXPAND2(FIELDS_EXPAND2(FIELDS_EXPAND2(__VA_ARGS__))))
#define FIELDS_EXPAND2(...) FIELDS_EXPAND1(FIELDS_EXPAND1(FIELDS_EXPAND1(FIELDS_EXPAND1(__VA_ARGS__))))
#define FIELDS_EXPAND1(...) __VA_ARGS__
#define FIELDS_NEXT(Record, Name, ...) \
  {#Name, &Record::m##Name} __VA_OPT__(, FIELDS_AGAIN FIELDS_PARENS(Record, __VA_ARGS__))
#define FIELDS_AGAIN() FIELDS_NEXT

std::string memberName(const char* field);  // DebrisId -> debrisId
std::string columnName(const char* field);  // DebrisId -> debris_id; a name in small letters stays as it is

// Every field of the list is written: 0 or "" where the answer has nothing of use.
void read(BaseObject& record, const Json::Value& from, std::span<const Field> fields);

// Copies the fields of the list from another record of the same kind, and nothing else.
void copy(BaseObject& to, const BaseObject& from, std::span<const Field> fields);

// A new record for each entry of an array; "key" gives its place, none: 0, 1, 2 ...
template <class R>
void readList(Dictionary<R>& into, const Json::Value& entries, std::span<const Field> fields, int R::*key = nullptr) {
  int place = 0;
  if (!entries.isArray()) return;
  for (const Json::Value& entry : entries) {
    auto record = make<R>();
    read(*record, entry, fields);
    into.set(key ? (*record).*key : place, record);
    ++place;
  }
}
