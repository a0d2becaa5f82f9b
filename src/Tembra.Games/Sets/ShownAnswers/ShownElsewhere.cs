namespace Tembra.Games.Sets.ShownAnswers;

/// <summary>
/// Lets a child point at what is or has just what is asked for, though it is no answer, such as the hand of the host. Nobody
/// counts there, so it holds at once. Who does so while the host speaks has answered when he has finished, unless she
/// touches something else meanwhile.
/// </summary>
public sealed class ShownElsewhere : Component
{
    /// <summary>In seconds. Who has not heard the end of a question touches things for fun before it.</summary>
    private const double LastWords = 6;

    private readonly Stage stage;
    private readonly StagedRound round;
    private readonly Func<Vector2, bool> isShownAt;
    private readonly bool mayJoin;

    /// <summary>Who stands where the finger came down.</summary>
    private StageCharacter? first;
    private bool isHeld;

    /// <summary>It came down on what the question shows, such as the ice cream that she brings to a mouth.</summary>
    private bool isFromStory;
    private double? shownAt;

    /// <summary>The question has been heard to its end.</summary>
    private bool isAsked;

    private ShownElsewhere(Stage stage, StagedRound round, Func<Vector2, bool> isShownAt, bool mayJoin) =>
        (this.stage, this.round, this.isShownAt, this.mayJoin) = (stage, round, isShownAt, mayJoin);

    private bool IsCurrent => stage.Course.ChallengeId == round.Number;

    /// <param name="mayJoin">
    /// Going from host to child, or back, is an answer, too, as where somebody's hand is taken.
    /// </param>
    public static void Allow(Stage stage, StagedRound round, Func<Vector2, bool> isShownAt, bool mayJoin = false)
    {
        var shown = round.Group.Add(new ShownElsewhere(stage, round, isShownAt, mayJoin));
        var others = stage.Game.IsAnsweredOnCast;
        stage.Game.IsAnsweredOnCast = () => others() || (shown.IsCurrent && isShownAt(Pointer.Position));
    }

    protected override void OnUpdate()
    {
        if (!IsCurrent)
            return;
        if (Pointer.WentDown)
        {
            (first, isHeld, shownAt) = (StageCharacter.At(Pointer.Position), isShownAt(Pointer.Position), null);
            isFromStory = stage.StoryAt(Pointer.Position).Any();
        }
        if (Pointer.WentUp && (isHeld || IsPulledToIt))
            shownAt = Clock.Time;
        if (!stage.Course.AwaitsAnswer)
            return;
        if (!isAsked && Clock.Time - shownAt > LastWords)
            shownAt = null;
        isAsked = true;
        if (shownAt is null)
            return;
        shownAt = null;
        round.Right.Object.Require<InteractionManager>().Tap();
    }

    private bool IsPulledToIt =>
        ((first is not null || isFromStory) && isShownAt(Pointer.Position))
        || (mayJoin && first is not null && StageCharacter.At(Pointer.Position) is { } last && last != first);
}
