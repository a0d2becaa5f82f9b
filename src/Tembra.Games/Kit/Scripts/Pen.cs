namespace Tembra.Games.Kit.Scripts;

/// <summary>The place at which the timeline is being written.</summary>
internal sealed class Pen(GameRig rig, Language language)
{
    public GameRig Rig => rig;
    public Language Language => language;
    public double Time { get; set; }
    public string Section { get; set; } = "timeline";

    public void Signal(Action call, string name) => rig.Signals.Add(Time, call, $"{Section}: {name}");
}
