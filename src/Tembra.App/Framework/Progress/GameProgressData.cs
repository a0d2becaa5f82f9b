namespace Tembra.App.Framework.Progress;

/// <summary>What has happened so far in the game being played. Its fields are the keys of the saved record.</summary>
public sealed class GameProgressData : Component
{
    public string gameID = "";
    public string startTime = "";
    public string endTime = "";

    /// <summary>Every touch.</summary>
    public List<EventNameValues> eventData = [];

    /// <summary>Every finished challenge.</summary>
    public List<ChallangeProgress> oppProgress = [];

    /// <summary>Every answer and every time-out.</summary>
    public List<EventNameValues> queAnsData = [];

    /// <summary>Every tool and colour chosen in a drawing game.</summary>
    public List<DrawingProgress> drawingGameProgress = [];

    public string percentage = "";
    public string gameStatus = "";

    public void AddItem(ChallangeProgress challenge) => oppProgress.Add(challenge);

    public void AddDrawingItem(DrawingProgress choice) => drawingGameProgress.Add(choice);

    public void AddEventData(EventNameValues touch) => eventData.Add(touch);

    public void AddQueAnsData(EventNameValues answer) => queAnsData.Add(answer);
}
