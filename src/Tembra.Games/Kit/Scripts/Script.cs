namespace Tembra.Games.Kit.Scripts;

/// <summary>
/// A game's timeline as sections. Each has a stretch of its own, far longer than it needs, so its start is known
/// before anything is written in it and it lasts as long as its spoken lines.
/// </summary>
public sealed class Script
{
    /// <summary>Earlier times are left for the sections that a controller fixes.</summary>
    private const double FirstStretch = 1000;
    private const double Stretch = 100;

    private readonly List<Section> sections = [];
    private readonly GameRig rig;
    private readonly Language language;

    internal Script(GameRig rig, Language language) => (this.rig, this.language) = (rig, language);

    public Section Section(string name) => Pinned(name, FirstStretch + Stretch * sections.Count);

    /// <summary>A section at a time that the controller fixes.</summary>
    public Section Pinned(string name, double start)
    {
        sections.Add(new Section(name, start));
        return sections[^1];
    }

    /// <summary>The section to which a controller jumps by that time.</summary>
    internal Section At(double start) => sections.First(section => section.Start == start);

    /// <summary>Drops the sections that could only end in a challenge controller's signal.</summary>
    internal void DropUnended() => sections.RemoveAll(section => section is { DefaultEnd: not null, End: null });

    /// <summary>The timeline starts at 0 and goes straight to the first section made, which is the opening.</summary>
    internal void LayOut()
    {
        var pen = new Pen(rig, language);
        pen.Signal(() => rig.Timeline.JumpTo(sections[0].Start), "start");

        Section? previous = null;
        foreach (var section in sections.OrderBy(section => section.Start))
        {
            if (section.Start <= pen.Time)
                throw new InvalidOperationException($"The section \"{previous}\" runs into \"{section}\".");
            section.Write(pen);
            previous = section;
        }
    }
}
