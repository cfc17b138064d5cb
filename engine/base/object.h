#pragma once
#include <concepts>
#include <utility>

// Base of all objects with reference counting. A Ref keeps its object alive. A Weak does not, and becomes null when the
// object is destroyed. A plain pointer is for objects that cannot be destroyed while it is used. Only for the main
// thread.
class Object {
 public:
  Object() = default;
  Object(const Object&) {}  // the number of references is not copied
  Object& operator=(const Object&) { return *this; }
  virtual ~Object();

  void keep() const { ++keepers_; }
  void letGo() const {
    if (--keepers_ == 0) delete this;
  }
  bool kept() const { return keepers_ > 0; }
  int keepers() const { return keepers_; }

  // Shared by all Weak pointers to one object, so that they learn when it is destroyed.
  struct Life {
    int watchers = 0;
    bool over = false;
    void unwatch();  // called when a Weak lets go; the last one deletes this Life if the object is already destroyed
  };
  Life* life() const;

 private:
  mutable int keepers_ = 0;
  mutable Life* life_ = nullptr;
};

template <class T>
class Ref {
 public:
  Ref() = default;
  Ref(std::nullptr_t) {}
  explicit Ref(T* object) : object_(object) {
    if (object_) object_->keep();
  }
  Ref(const Ref& other) : Ref(other.object_) {}
  Ref(Ref&& other) noexcept : object_(std::exchange(other.object_, nullptr)) {}
  template <std::derived_from<T> U>
  requires(!std::same_as<T, U>) Ref(const Ref<U>& other) : Ref(static_cast<T*>(other.get())) {}
  ~Ref() {
    if (object_) object_->letGo();
  }
  // Two operators instead of one that takes a Ref by value: in a template, clang 14 never destroys the argument of "ref
  // = {}".
  Ref& operator=(const Ref& other) { return *this = Ref(other); }
  Ref& operator=(Ref&& other) noexcept {
    Ref last(std::move(other));
    std::swap(object_, last.object_);
    return *this;
  }

  T* get() const& { return object_; }
  // The object of a temporary Ref may be destroyed at once, so taking its pointer does not compile.
  T* get() && = delete;
  T* operator->() const { return object_; }
  T& operator*() const { return *object_; }
  explicit operator bool() const { return object_ != nullptr; }
  bool operator==(const Ref& other) const { return object_ == other.object_; }
  bool operator==(const T* other) const { return object_ == other; }

 private:
  T* object_ = nullptr;
};

// A pointer that becomes null when its object is destroyed.
template <class T>
class Weak {
 public:
  Weak() = default;
  Weak(T* object) : object_(object), life_(object ? object->life() : nullptr) {
    if (life_) ++life_->watchers;
  }
  Weak(const Ref<T>& object) : Weak(object.get()) {}
  Weak(const Weak& other) : object_(other.object_), life_(other.life_) {
    if (life_) ++life_->watchers;
  }
  Weak(Weak&& other) noexcept
      : object_(std::exchange(other.object_, nullptr)), life_(std::exchange(other.life_, nullptr)) {}
  ~Weak() {
    if (life_) life_->unwatch();
  }
  Weak& operator=(const Weak& other) { return *this = Weak(other); }
  Weak& operator=(Weak&& other) noexcept {
    Weak last(std::move(other));
    std::swap(object_, last.object_);
    std::swap(life_, last.life_);
    return *this;
  }
  T* get() const { return life_ && !life_->over ? object_ : nullptr; }
  T* operator->() const { return get(); }
  explicit operator bool() const { return get() != nullptr; }
  bool operator==(const Weak& other) const { return object_ == other.object_ && life_ == other.life_; }
  bool operator==(const T* other) const { return get() == other; }

 private:
  T* object_ = nullptr;
  Object::Life* life_ = nullptr;
};

// Creates an object and, if its class has one, calls init(). If that returns false, the result is null.
template <class T, class... A>
Ref<T> make(A&&... a) {
  Ref<T> object(new T(std::forward<A>(a)...));
  if constexpr (requires { bool(object->init()); })
    if (!object->init()) return {};
  return object;
}

template <class T>
T* as(Object* object) {
  return dynamic_cast<T*>(object);
}
template <class T>
const T* as(const Object* object) {
  return dynamic_cast<const T*>(object);
}

// Wraps a plain value where an object is needed: in notifications, user objects and dictionaries.
template <class T>
struct Box : Object {
  Box(T v) : value(std::move(v)) {}
  T value;
};

inline int numberIn(const Box<int>* box, int otherwise = 0) { return box ? box->value : otherwise; }
inline int numberIn(const Object* box, int otherwise = 0) { return numberIn(as<Box<int>>(box), otherwise); }
