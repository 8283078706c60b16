// The classes of scenes to which analysis rules and events belong.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names RuleClassNames =
    ",Normal,Traffic,TrafficPatrol,FaceDetection,ATM,Indoor,FaceRecognition,Prison,NumberStat,HeatMap,"
    "VideoDiagnosis,VehicleAnalyse,CourseRecord,Vehicle,StandUpDetection,Gate,SDFaceDetect,HeatMapPlan,"
    "NumberStatPlan,ATMFD,Highway,City,LeTrack,SCR,StereoVision,HumanDetect,FaceAnalysis,XRayDetection,"
    "StereoNumber,CrowdDistriMap,ObjectDetect,FaceAttribute,FaceCompare,StereoBehavior,IntelliCityMgr,"
    "ProtectiveCabin,AirplaneDetect,CrowdPosture,PhoneCallDetect,SmokeDetection,BoatDetection,SmokingDetect,"
    "WaterMonitor,GenerateGraphDetection,TrafficPark,OperateMonitor,IntelliRetail,ClassroomAnalyse,FeatureAbstract,"
    "FaceBodyDetect,FaceBodyAnalyse,VehiclesDistri,IntelliBreed,IntelliPrison,ElectricDetect,RadarDetect,"
    "ParkingSpace,IntelliFinance,CrowdAbnormal,AnatomyTempDetect,WeatherMonitor,ElevatorAccessControl,"
    "BreakRuleBuilding,PanoramaTraffic,PortraitDetect,ConveyorBlock,KitchenAnimal,AllSeeingEye,Drive,"
    "DriveAssistant,InCabinMonitor,BlindSpotDetection,ConveyerBelt,IntelliLogistics,SmokeFire,ObjectMonitor,"
    "FireFacilities,IntelliFireControl,IntelliParking,FinanceRegulation,Energy,FireControl,AnimalDetection,"
    "FireControlMonitor,ProtectiveSuit,FishMonitor,ShopTruckDetect,GenealAttitude,TrafficMaintenance,TrafficThrow,"
    "GroundThing,OCRDetection,Mosaic,TrafficEvent,OpenIntelli";

}  // namespace Quorin
