/*
 * Lets a Life outlast its object while Weak pointers watch it; whichever goes last, the object or
 * the last Weak, deletes it.
 */
#include "engine/base/object.h"

Object::~Object() {
  if (!life_) return;
  life_->over = true;
  if (life_->watchers == 0) delete life_;
}

// Created for the first Weak, so objects without one need no extra memory.
Object::Life* Object::life() const {
  if (!life_) life_ = new Life;
  return life_;
}

void Object::Life::unwatch() {
  if (--watchers == 0 && over) delete this;
}
