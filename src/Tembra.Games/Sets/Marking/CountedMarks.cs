namespace Tembra.Games.Sets.Marking;

/// <summary>
/// A tap marks a thing, and another takes the mark off. Yet small children tap twice where once is meant, and count with
/// a finger what they have marked. Neither takes anything off.
/// </summary>
public sealed class CountedMarks
{
    /// <summary>In seconds between two taps on the same thing that are meant as one.</summary>
    private const double Twice = 0.5;

    private SceneObject? touched;
    private SceneObject? takenOff;
    private bool countsOn;
    private double since = double.NegativeInfinity;

    /// <summary>The thing that this tap marks, or whose mark it takes off or, as she only counts, brings back.</summary>
    public SceneObject? ChangedBy(SceneObject tapped)
    {
        var (pause, isSame) = (Clock.Time - since, tapped == touched);
        (touched, since) = (tapped, Clock.Time);
        if (isSame && pause < Twice)
            return null;
        var isMarked = tapped.Part(OptionPart.Mark).Active;
        if (isMarked && countsOn && !isSame && pause < CountedAnswers.Pause)
        {
            var first = takenOff;
            takenOff = null;
            return first;
        }
        (countsOn, takenOff) = (isMarked, isMarked ? tapped : null);
        return tapped;
    }
}
