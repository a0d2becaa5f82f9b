namespace Tembra.App.Hub.Staging;

/// <summary>The small movements that the props of the worlds share. A clip's name is its trigger.</summary>
public static class PropMoves
{
    /// <summary>What any prop does when it has no move of its own.</summary>
    public static readonly AnimationClip Nudge = new AnimationClip("Nudge", 0.5f).Stretch(
        "",
        (0, 1, 1),
        (0.1f, 1.08f, 0.92f),
        (0.26f, 0.95f, 1.08f),
        (0.5f, 1, 1)
    );

    /// <summary>Floats gently up and down for ever.</summary>
    public static readonly AnimationClip Hover = new AnimationClip("Hover", 2.2f, ClipEnd.Loop)
        .Move("", (0, 0, 0), (1.1f, 0, 0.16f), (2.2f, 0, 0))
        .Rotate("", (0, -3), (1.1f, 3), (2.2f, -3));

    public static AnimationClip Hop(string name, int hops = 2, float height = 0.5f) =>
        new AnimationClip(name, 0.4f * hops).Move(
            "",
            [.. Enumerable.Range(0, 2 * hops + 1).Select(beat => (0.2f * beat, 0f, beat % 2 * height))]
        );

    public static AnimationClip Wiggle(string name, float degrees = 12, int beats = 6) =>
        new AnimationClip(name, 0.14f * (beats + 1)).Rotate("", ToAndFro(0.14f, degrees, beats));

    /// <summary>Drives off one side of the stage, and comes back in at the other to where it stood.</summary>
    public static AnimationClip Lap(string name, float x, float seconds)
    {
        const float Offstage = 10;
        var turn = seconds * (x + Offstage) / (2 * Offstage);
        return new AnimationClip(name, seconds)
            .Eased(Ease.Linear)
            .Move("", (0, 0, 0), (turn, -Offstage - x, 0), (turn, Offstage - x, 0), (seconds, 0, 0))
            .Rotate("", ToAndFro(seconds / 25, 1.5f, 24));
    }

    /// <summary>Swells once in its turn among <paramref name="count"/> neighbours, over and over.</summary>
    public static AnimationClip Beckoning(int turn, int count)
    {
        var start = 0.45f * turn;
        return new AnimationClip("Beckon", 0.45f * count + 2.5f, ClipEnd.Loop).Scale(
            "",
            (start, 1),
            (start + 0.35f, 1.035f),
            (start + 0.7f, 1)
        );
    }

    public static (float Time, float Value)[] ToAndFro(float step, float reach, int beats) =>
        [
            (0, 0),
            .. Enumerable.Range(1, beats).Select(beat => (step * beat, beat % 2 == 0 ? -reach : reach)),
            (step * (beats + 1), 0),
        ];
}
