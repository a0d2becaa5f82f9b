/*
 * Gathers one game's play as a tree of plain fields that becomes the JSON text in
 * TembraSession.raw_data. The outer object holds the device and application details, Sessions the
 * ids, results and statistics, and ProgressData the course of the game. RecordData appends to
 * sessions.statistics in the order of the calls, and relies on that order to spot repeated
 * touches.
 */
using System.Text.Json.Serialization;

namespace Tembra.App.Services.Records;

/// <summary>Everything that is recorded while a child plays one game.</summary>
public sealed class RawData
{
    public string device_uid = "0";
    public string application = "";
    public string version = "";
    public string serial_no = "";
    public Sessions sessions = new();
    public ProgressData progressData = new();

    /// <summary>Adds a statistic. A run of touch events of one kind is kept as its first.</summary>
    public void RecordData(string name, IEnumerable<string> values, DateTime time)
    {
        // Only the last entry is compared: TouchMoved, TouchMoved, TouchEnded, TouchMoved keeps
        // three, without the second. Other names are added even when repeated.
        if (name is "TouchBegan" or "TouchMoved" or "TouchEnded" && sessions.statistics.LastOrDefault()?.Name == name)
            return;

        sessions.statistics.Add(
            new StatsNameValues
            {
                timeStamp = time,
                Name = name,
                Values = [.. values],
            }
        );
    }

    public sealed class Sessions
    {
        public int user_id;
        public int domain_id;
        public int subdomain_id;
        public int skill_id;
        public int skill_level_id;

        /// <summary>
        /// Both moments start as the time this object was created, and neither goes into the JSON;
        /// duration is a field of its own and is not computed from them here.
        /// </summary>
        [JsonIgnore]
        public DateTime started = CommonUtils.GetCurrentTimeInUTC();

        [JsonIgnore]
        public DateTime ended = CommonUtils.GetCurrentTimeInUTC();
        public int duration;
        public int percent;
        public int child_id;
        public int game_id;
        public List<int> game_set_bookmark = [];
        public int attempt;
        public List<string> gameRecordedFiles = [];
        public List<StatsNameValues> statistics = [];
        public int game_type;
    }

    public sealed class StatsNameValues : EventNameValues;

    public sealed class ProgressData
    {
        public string gameID = "";
        public string startTime = "";
        public List<EventNameValues> eventData = [];
        public string endTime = "";
        public List<ChallangeProgress> oppProgress = [];
        public List<DrawingProgress> drawingGameProgress = [];
        public string percentage = "";
        public string gameStatus = "";
    }
}
