namespace Tembra.Games.Kit.Moves;

/// <summary>
/// Keeps a right answer in view while it is explained. As long as the game has taken it away, a likeness stands where
/// it waited.
/// </summary>
internal sealed class AnswerInView : Component
{
    private const double FadeTime = 0.2;
    private const double BetweenLooks = 0.1;

    /// <summary>In front of the options, and behind what flies to them.</summary>
    private const int Order = 12;
    private const float Opaque = 0.85f;

    /// <summary>A picture that has shrunk to less is as good as gone.</summary>
    private const float Smallest = 0.3f;
    private static readonly Bounds Stage = new(new(-6.4f, -3.6f), new(6.4f, 3.6f));

    private readonly Dictionary<StagedOption, SceneObject> likenesses = [];
    private StagedRound? round;
    private double nextLook;

    public void Hold(StagedRound explained) => (round, nextLook) = (explained, 0);

    public void LetGo(double seconds)
    {
        round = null;
        foreach (var likeness in likenesses.Values)
            likeness.FadeTo(0, seconds).Then(likeness.Destroy);
        likenesses.Clear();
    }

    protected override void OnLateUpdate()
    {
        if (round is null || Clock.Time < nextLook)
            return;
        nextLook = Clock.Time + BetweenLooks;
        foreach (var option in round.Options)
            if (option is { IsRight: true, Look: { } look } && IsSeen(look) == likenesses.ContainsKey(option))
                if (likenesses.Remove(option, out var likeness))
                    likeness.FadeTo(0, FadeTime).Then(likeness.Destroy);
                else
                    likenesses[option] = Recall(option, look);
    }

    private SceneObject Recall(StagedOption option, Mounted look)
    {
        var likeness = new SceneObject("Likeness", round!.Group)
        {
            Position = option.ExplainedAt ?? option.Home,
            Opacity = 0,
        };
        likeness.Add(new SpriteRenderer { Sprite = option.ExplainedAs ?? look.Whole, Order = Order });
        likeness.FadeTo(1, FadeTime);
        if (option.ExplainedFrom is { } start)
            likeness.Play(Motions.From(start - likeness.Position, size: 0.1f));
        return likeness;
    }

    /// <summary>
    /// Whether the answer's picture is in view, by itself or as a part of another, which is named after its parts.
    /// </summary>
    private bool IsSeen(Mounted look)
    {
        var smallest = Smallest * Math.Min(look.Bare.Size.X, 2);
        return World
            .FindAll<SpriteRenderer>()
            .Exists(picture =>
                picture.Enabled
                && picture.Sprite is { } sprite
                && HasWords(sprite.Name, look.Bare.Name)
                && picture.Owner.WorldOpacity * picture.Alpha > Opaque
                && picture.Bounds.Size.X > smallest
                && Stage.Contains(picture.Bounds.Center)
                && !likenesses.ContainsValue(picture.Owner)
            );
    }

    private static bool HasWords(string name, string words)
    {
        for (
            var at = name.IndexOf(words, StringComparison.Ordinal);
            at >= 0;
            at = name.IndexOf(words, at + 1, StringComparison.Ordinal)
        )
            if (
                (at == 0 || name[at - 1] == ' ') && (at + words.Length == name.Length || name[at + words.Length] == ' ')
            )
                return true;
        return false;
    }
}
