namespace Tembra.App.Framework.Challenges;

/// <summary>Writes answers and finished challenges into a game's progress record.</summary>
public static class ChallengeRecorder
{
    public const string Right = "1";
    public const string Wrong = "0";

    private const int AnswerValueCount = 2;

    public static EventNameValues AddAnswer(GameProgressData progress, int question, string result, string answer)
    {
        var record = new EventNameValues
        {
            timeStamp = Clock.Now,
            Name = $"QuestionAnswer_{question}",
            Values = [result, answer],
        };
        GeneralEventMethod(record);
        Settings.DebugLog($"In QuestionAnswerResult:{question}pass/failed:{result} answer:{answer}");
        progress.AddQueAnsData(record);
        return record;
    }

    /// <summary>Logs an event and pads its values to the two that readers of the record expect.</summary>
    public static void GeneralEventMethod(EventNameValues record)
    {
        Settings.DebugLog("DataCheck : GeneralEvent" + Json.Serialize(record));
        while (record.Values.Count < AnswerValueCount)
            record.Values.Add("");
    }

    public static string Status(bool passed) => passed ? "Passed" : "Failed";
}
