// Maps a worker on a building site. `T` must have the members that the function maps.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

template <class T> void MapSiteWorker(Fields f, T& r) {
  f("Role", r.Role);
  f("ProjNo", r.ProjNo);
  f("BuilderName", r.BuilderName);
  f("BuilderID", r.BuilderID);
  f("BuilderType", r.BuilderType);
  f("BuilderTypeID", r.BuilderTypeID);
  f("PictureID", r.PictureID);
  f("ContractID", r.ContractID);
  f("WorkerTypeID", r.WorkerTypeID);
  f("WorkerTypeName", r.WorkerTypeName);
}

}  // namespace Quorin
