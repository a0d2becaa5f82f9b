namespace Tembra.App.Services.Records;

/// <summary>Something that happened in a game, such as a touch or an answer.</summary>
public class EventNameValues
{
    public UDateTime timeStamp = Clock.Now;
    public string Name = "";
    public List<string> Values = [];
}
