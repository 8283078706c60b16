/*
 * Turns the JSON of events about helmets, work clothes, staffing and kitchen clothes into their
 * records. WorkerEvents links event names to record types, and the Map functions read the shared
 * members through MapSceneEvent before their own. Work clothes need the most code: each item of
 * clothing is a nested object with a flag that tells whether it was sent, and small helpers read
 * the items that have the same form. The helpers differ in what a missing item leaves behind, so
 * they are not interchangeable.
 */
#include "zqprotocolstack/events/works/workers.h"

#include "zqprotocolstack/records/colors.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_HELMET_DETECTION_INFO& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  // The meaning is reversed on the way: the number 0 becomes 1, and any other number becomes 0.
  // The space is part of the key, and without it the member would not be found.
  r.HelmetEventType = !f["HelmetEventType "].asInt();  // the name in the JSON ends in a space
  f("HumanImage", r.HumanImage);
}

static void MapClothes(Fields f, DEV_EVENT_WORK_CLOTHES_DETECTION_INFO& r) {
  f.upTo("HasClothes", r.Clothes.HasClothes, 2);
  f("ClothesColor", r.Clothes.ClothesColor, HumanColorNames);
  f.upTo("HasLegalClothes", r.Clothes.HasLegalClothes, 2);
  f("LinkGroupInfo", r.Clothes.LinkGroupInfo, r.Clothes.LinkGroupInfoNum);
  f("TrousersColor", r.Clothes.TrousersColor, HumanColorNames);
  // Stores the number of the JSON plus one, so a 0 there becomes 1. EmployeeClothes below reads a
  // member of the same name without this shift, so the two values must not be compared directly.
  f.plusOne("CutoutPolicy", r.Clothes.CutoutPolicy);
  f("LinkGroupName", r.Clothes.LinkGroupName);
  f("LinkGroupID", r.Clothes.LinkGroupID);
}

// Reads an item of clothing. If the item is missing, all members of `r` remain 0.
static void MapItem(Fields f, WornItem& r, Given& given, Json::Name key, Json::Name worn, Json::Name legal) {
  const Fields item = f.in(key, given);
  // f.in has just set `given`. Without this return the next lines would write their fallbacks, and
  // Legal would become 2 for an item that was not sent.
  if (!given) return;
  // Only 1 and 2 are kept, so a 3 gives 0. For Legal below the valid numbers are 0 and 1, and the
  // fallback is 2.
  item.inRange(worn, r.Worn, 1, 2, 0);
  item.inRange(legal, r.Legal, 0, 1, 2);
}

// Reads an item of safety equipment. If the item or its member `legal` is missing, r.Legal becomes 2.
static void MapSafety(Fields f, WornItem& r, Given& given, Json::Name key, Json::Name worn, Json::Name legal) {
  // There is no return for a missing item, in contrast to MapItem, and so the fallback 2 is
  // written in that case too.
  const Fields item = f.in(key, given);
  item(worn, r.Worn);
  item(legal, r.Legal, 2);
}
// Takes the worn number without a range check. Callers that need a limit read the same member
// again afterwards.
static void MapColored(Fields f, ColoredItem& r, Given& given, Json::Name key, Json::Name worn, Json::Name color) {
  const Fields item = f.in(key, given);
  item(worn, r.Worn);
  item(color, r.Color, HumanColorNames);
}

static void Map(Fields f, ClothesLinkGroup& r) {
  f("GroupID", r.GroupID);
  f("FeatureName", r.FeatureName);
  f("Similarity", r.Similarity);
  f("SampleAttributes", r.SampleAttributes);
  f("GroupName", r.GroupName);
}

static void Map(Fields f, EmployeeClothes& r) {
  f("LinkGroupName", r.LinkGroupName);
  f("LinkGroupID", r.LinkGroupID);
  f("LinkGroupInfo", r.LinkGroupInfo, r.LinkGroupInfoNum);
  f("CutoutPolicy", r.CutoutPolicy);
}

static void MapHelmet(Fields f, DEV_EVENT_WORK_CLOTHES_DETECTION_INFO& r) {
  // The caller's f.in sets HasHelmet while the arguments are evaluated, before this body runs. For
  // a missing helmet the return keeps ReportFlag from becoming -1 and HasLegalHat from becoming 2.
  if (!r.HasHelmet) return;
  f.upTo("HasHelmet", r.Helmet.HasHelmet, 3);
  f("HelmetColor", r.Helmet.HelmetColor, HumanColorNames);
  f("HelmetFlag", r.Helmet.HelmetFlag);
  f("ReportFlag", r.Helmet.ReportFlag, -1);
  f("HasLegalHat", r.Helmet.HasLegalHat, 2);
}

static void Map(Fields f, DEV_EVENT_WORK_CLOTHES_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("HumanImage", r.HumanImage);
  f("AlarmType", r.AlarmType);
  // The position in the list is the code, with 0 for the empty name: Helmet is 1, FireProofClothes
  // 14, Armband 25 and EmployeeClothes 28. The literals join into one string, so the commas at
  // their ends are needed.
  f("Type", r.Type,
    ",Helmet,Clothes,WorkPants,ProtectiveSuit,ShoesCover,SafetyRope,NormalHat,Mask,Apron,Glove,Boot,NoHat,Prohelmet,"
    "FireProofClothes,Uniform,Multimeter,BreathingMask,Glasses,Vest,WristGuard,SafetyShoes,Hood,SafeBelt,Shoes,"
    "Armband,Hair,DressCode,EmployeeClothes");
  f.plusOne("LegalAlarmType", r.LegalAlarmType);
  f.ifPresent("EmployeeClothes", r.pstuEmployeeClothes);

  // `f` is the whole event, while MapHelmet and MapClothes get the nested object. The item helpers
  // below get the event and look up their object themselves.
  MapHelmet(f.in("Helmet", r.HasHelmet), r);
  MapClothes(f.in("Clothes", r.HasClothes), r);
  MapItem(f, r.NormalHat, r.HasNormalHat, "NormalHat", "HasHat", "HasLegalHat");
  MapItem(f, r.Mask, r.HasMask, "Mask", "HasMask", "HasLegalMask");
  MapItem(f, r.Apron, r.HasApron, "Apron", "HasApron", "HasLegalApron");
  MapItem(f, r.Glove, r.HasGlove, "Glove", "HasGlove", "HasLegalGlove");
  MapItem(f, r.Boot, r.HasBoot, "Boot", "HasBoot", "HasLegalBoot");
  MapItem(f, r.ShoesCover, r.HasShoesCover, "ShoesCover", "HasCover", "HasLegalCover");
  MapItem(f, r.NoHat, r.HasNoHat, "NoHat", "HasHat", "HasLegalHat");
  MapSafety(f, r.SafeBelt, r.HasSafeBelt, "SafeBelt", "HasSafeBelt", "HasLegalSafeBelt");
  MapSafety(f, r.Vest, r.HasVest, "Vest", "HasVest", "HasLegalVest");
  MapSafety(f, r.SafetyShoes, r.HasSafetyShoes, "SafetyShoes", "HasSafetyShoes", "HasLegalSafetyShoes");
  MapSafety(f, r.WristGuard, r.HasWristGuard, "WristGuard", "HasWristGuard", "HasLegalWristGuard");
  MapColored(f, r.ProtectiveSuit, r.HasProtectiveSuit, "ProtectiveSuit", "HasProtectiveSuit", "ProtectiveSuitColor");
  MapColored(f, r.Uniform, r.HasUniform, "Uniform", "HasUniform", "UniformColor");
  MapColored(f, r.WorkPants, r.HasWorkPants, "WorkPants", "HasPants", "PantsColor");
  // Replaces the number that MapColored has just stored by one with a limit, so it must come
  // second. Prohelmet and FireProofClothes are handled alike: a "HasHat" of 4 is first stored as 4
  // and then becomes 0, as only 1 to 3 are valid.
  f["WorkPants"].upTo("HasPants", r.WorkPants.Worn, 2);
  MapColored(f, r.Prohelmet, r.HasProhelmet, "Prohelmet", "HasHat", "HatColor");
  f["Prohelmet"].inRange("HasHat", r.Prohelmet.Worn, 1, 3, 0);
  MapColored(f, r.FireProofClothes, r.HasFireProofClothes, "FireProofClothes", "HasFireProofClothes",
             "FireProofClothesColor");
  f["FireProofClothes"].inRange("HasFireProofClothes", r.FireProofClothes.Worn, 1, 3, 0);

  const Fields glasses = f.in("Glasses", r.HasGlasses);
  // The fallback -1 is for glasses that were sent without a valid type. If there are no glasses,
  // GlassesType is left alone, but GlassesLegalMask in the next line still gets its fallback 2.
  if (r.HasGlasses) glasses.inRange("GlassesType", r.Glasses.GlassesType, 0, 6, -1);
  glasses("GlassesLegalMask", r.Glasses.GlassesLegalMask, 2);
  const Fields breathingMask = f.in("BreathingMask", r.HasBreathingMask);
  breathingMask("HasLegalBreathingMask", r.BreathingMask.HasLegalBreathingMask);
  breathingMask("HasBreathingMask", r.BreathingMask.HasBreathingMask);
  const Fields rope = f.in("SafetyRope", r.HasSafetyRope);
  // Sets the default first, 0 for a rope that was sent and 2 for a missing one. The next line
  // replaces it only if the JSON has the member, so the order matters.
  r.SafetyRope.CompliantType = r.HasSafetyRope ? 0 : 2;
  rope.ifPresent("CompliantType", r.SafetyRope.CompliantType);
  rope.inRange("HasSafeRope", r.SafetyRope.HasSafeRope, 1, 2, 0);
}

static void Map(Fields f, DEV_EVENT_WORK_STAT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  // In this event "Action" holds a list of findings, which goes to Findings with a count. Its
  // codes differ from those of Type below: 3 is NoRedVest here and NoWorkLeader there.
  f("Action", r.Findings, r.FindingsNum, ",NoWorker,SingleWorker,NoRedVest");
  f("Type", r.Type, ",NoWorker,SingleWorker,NoWorkLeader,HandDisinfection,FootDip,ShoesChange");
}

static void Map(Fields f, DEV_EVENT_SMART_KITCHEN_CLOTHES_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ClassAlias", r.ClassAlias);
  f("HumanImage", r.HumanImage);
  f("FaceImage", r.FaceImage);
  f.upTo("HasMask", r.HasMask, 2);
  f.upTo("HasChefHat", r.HasChefHat, 2);
  f.upTo("HasChefClothes", r.HasChefClothes, 2);
  f("ChefClothesColor", r.ChefClothesColor, ObjectColorNames);
  // MapSceneEvent must have run before, since PicturesNum shows whether it found pictures. If it
  // did, "Image" is ignored and cannot overwrite them.
  if (!r.PicturesNum) f("Image", r.Pictures, r.PicturesNum);  // analysis tasks send their pictures in "Image"
}

// The two rows with SceneOnly have no Map function in this file. If such an event gets a special
// member, it needs a function and a row with TypeOf.
extern const Rows<EventType> WorkerEvents = {
    {"HelmetDetection", TypeOf<DEV_EVENT_HELMET_DETECTION_INFO>},
    {"WorkClothesDetection", TypeOf<DEV_EVENT_WORK_CLOTHES_DETECTION_INFO>},
    {"WorkStatDetection", TypeOf<DEV_EVENT_WORK_STAT_DETECTION_INFO>},
    {"ManCarCoexistence", SceneOnly<DEV_EVENT_MAN_CAR_COEXISTENCE_INFO>},
    {"SmartKitchenClothesDetection", TypeOf<DEV_EVENT_SMART_KITCHEN_CLOTHES_DETECTION_INFO>},
    {"PhoneSecurityStickerDetection", SceneOnly<DEV_EVENT_PHONE_SECURITY_STICKER_DETECTION_INFO>},
};

}  // namespace Quorin
