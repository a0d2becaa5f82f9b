namespace Tembra.Games.Kit.Scripts;

/// <summary>
/// A stretch of the timeline: steps before its speech, the speech, steps after it, and the signal that ends it.
/// </summary>
public sealed class Section
{
    /// <summary>Leaves room for the ending signal to pause or jump before play runs on.</summary>
    private const double RunOnGap = 0.05;

    private readonly string name;

    internal Section(string name, double start) => (this.name, Start) = (name, start);

    /// <summary>The time to which a controller jumps to play it.</summary>
    public double Start { get; }

    public Steps Before { get; } = new();

    /// <summary>Shown once the story has been told, before the speech. In an ending, the cheer waits for it.</summary>
    public Steps Reveal { get; } = new();

    /// <summary>
    /// The kit fills this from the lesson; a scene may add to it, or clear it and say something else.
    /// </summary>
    public Steps Speech { get; } = new();

    public Steps After { get; } = new();

    /// <summary>Replaces the signal that this kind of section usually ends in.</summary>
    public Action? End { get; set; }

    /// <summary>What plays next, unless the ending signal pauses or jumps.</summary>
    public Section? RunsOnInto { get; set; }

    // The kit's own steps, outside the scene's.
    internal Steps Lead { get; } = new();
    internal Steps Tail { get; } = new();

    /// <summary>What is told among the section's things, before it says anything itself.</summary>
    internal Steps Aside { get; } = new();

    /// <summary>Said once all has come that the speech is about.</summary>
    internal Steps Cue { get; } = new();

    /// <summary>Asked only when the script is laid out, by which time the controller is known.</summary>
    internal Func<Action>? DefaultEnd { get; set; }

    /// <summary>Ends it in no signal, so that it only runs on into another.</summary>
    public Section Then(Section next)
    {
        (DefaultEnd, End, RunsOnInto) = (null, null, next);
        return next;
    }

    internal bool NamesButton => Patter.NamesGreenButton((Speech.Words + After.Words).English);

    public override string ToString() => name;

    internal void Write(Pen pen)
    {
        (pen.Time, pen.Section) = (Start, name);
        Steps[] opening = Before.Words.IsEmpty ? [Before, Aside] : [Aside, Before];
        foreach (var steps in (Steps[])[Lead, .. opening, Reveal, Cue, Speech, After, Tail])
            steps.Write(pen);

        if ((End ?? DefaultEnd?.Invoke()) is { } end)
            pen.Signal(end, end.Method.Name);
        if (RunsOnInto is not { } next)
            return;
        pen.Time += RunOnGap;
        pen.Signal(() => pen.Rig.Timeline.JumpTo(next.Start), $"on to {next}");
    }
}
