#include "zqprotocolstack/files/stream_tags.h"

#include "Mapping/current_record.h"

namespace Quorin {

static void MapMark(Fields f, StreamTag& r) {
  f("Time", r.Time);
  f("Context", r.Context);
  f("UserName", r.UserName);
  f("ChannelName", r.ChannelName);
}
void Map(Fields f, StreamTag& r) {
  // Map a copy, so that all members are written. With `r` itself, Fields would leave out those that an older record
  // lacks.
  StreamTag tag = r;
  MapMark(f, tag);
  f("Duration", tag.Duration);
}
void Map(Fields f, StreamTagList& r) { f("tags", r.pstuTags, r.nTagNum); }
void Map(Fields f, StreamTagsToClear& r) {  // writes the tags without Duration
  for (uint32_t i = 0; r.pstuTags && i < r.nTagNum; ++i) {
    const CurrentRecord tag(r.pstuTags, i);
    MapMark(f["tags"][int(i)], *tag);
  }
}

static void Map(Fields f, StreamTagInfo& r) {
  f("Time", r.Time);
  f("Millisecond", r.Millisecond);
  f("Sequence", r.Sequence);
  f("Context", r.Context);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("Type", r.Type, AnyCase(",normal,alarm,detection"));
  f("UserName", r.UserName);
  f("ChannelName", r.ChannelName);
  f("Duration", r.Duration);
}
void Map(Fields f, StreamTagsOutput& r) { f.callersArray("tags", r.pstuTags, r.nMaxNum, r.nRetNum); }

void Map(Fields f, StreamTagFilter& r) {
  const Fields filter = f["filter"];
  filter("Context", r.Context);
  filter("UserName", r.UserName);
  filter("ChannelName", r.ChannelName);
}

static void Map(Fields f, FoundTag& r) {
  f("Context", r.Context);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("SubTag", r.SubTag, r.SubTagNum);
}
void Map(Fields f, FindTagsInput& r) {
  f("offset", r.offset);
  f("count", r.count);
  if (r.UseCondition) f["condition"]("Context", r.Context);
  else f("token", r.token);
}
void Map(Fields f, FindTagsOutput& r) {
  f("token", r.token);
  f("total", r.total);
  f.callersArray("tags", r.pstuTags, r.nMaxNum, r.nRetNum);
}

}  // namespace Quorin
