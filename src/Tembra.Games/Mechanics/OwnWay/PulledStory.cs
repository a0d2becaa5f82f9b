namespace Tembra.Games.Mechanics;

/// <summary>
/// What the story shows cannot be carried. Yet a child who pulls it to the right answer has given that. So has she whose
/// finger comes down beside an answer, and who crosses it out or underlines it. Nothing else that she pulls about is judged.
/// </summary>
internal sealed class PulledStory(Stage stage, FetchedAnswers fetched, TouchedPlaces touched) : Component
{
    /// <summary>In units. Who moves less has only pointed at it.</summary>
    private const float Far = 0.75f;

    /// <summary>In units from the edge of an answer. A fingertip covers as much.</summary>
    private const float Near = 0.2f;

    /// <summary>In units. What is wider is a place.</summary>
    private const float WidestToy = 3;

    /// <summary>The part of its way that a finger has left when it is on its way back.</summary>
    private const float Back = 0.7f;

    private readonly DrawnLine line = new();

    /// <summary>Where it was taken hold of.</summary>
    private Vector2? start;

    /// <summary>The answers that the finger has met on its way from there.</summary>
    private readonly HashSet<StagedOption> crossed = [];

    /// <summary>The one on which it is, and since when.</summary>
    private (StagedOption? Answer, double Since) last;

    /// <summary>The last one on which it has rested. Others it has only passed.</summary>
    private StagedOption? rested;

    /// <summary>The one at which the finger was farthest from there. Who then goes back has fetched it.</summary>
    private StagedOption? turnedAt;

    private StagedRound? Round => stage.CurrentRound;

    private bool HasReturned => Vector2.Distance(Pointer.Position, Pointer.PressedAt) < Back * Pointer.Reach;

    /// <summary>What takes answers, such as a net, may as well be brought to them.</summary>
    private bool IsOnTaker =>
        Round is { } round
        && round
            .AlsoPulledTo.Select(place => place.Get<SpriteRenderer>())
            .Any(picture => picture is { IsLive: true, IsVisible: true } && picture.Bounds.Contains(Pointer.Position));

    protected override void OnEnable() => Pointer.Changing += TakeHold;

    protected override void OnDisable() => Pointer.Changing -= TakeHold;

    protected override void OnUpdate()
    {
        line.Follow();
        // It is carried after all.
        if (Pointer.Target?.IsInHand == true)
            start = null;
        if (
            Pointer.WentUp
            && Round is { IsTappedInOrder: true } ordered
            && JoinedAnswers.Along(line, ordered) is { } joined
        )
        {
            start = null;
            joined[0].Object.Get<PulledAnswer>()?.Give(joined);
        }
        if (Round is not { TogglesMarks: false } round)
            return;
        var isLifted = false;
        foreach (var touch in Pointer.Lifted)
            if (touch.Finger == Pointer.Finger)
                isLifted = true;
            else
                BringWithOtherHand(touch, round);
        if (start is not { } from)
            return;
        var near = round.Options.FindAll(option => IsReached(option.Object));
        crossed.UnionWith(near);
        var reached = near.MinBy(option => DistanceTo(option.Object.Require<HitArea>().Bounds));
        if (Vector2.Distance(Pointer.Position, Pointer.PressedAt) >= Pointer.Reach)
            turnedAt = reached;
        if (reached != last.Answer)
            last = (reached, Clock.Time);
        else if (reached is not null && Math.Min(Clock.Time - last.Since, line.Rest) > PulledAnswer.Rest)
            rested = reached;
        if (!isLifted)
            return;
        start = null;
        // What she has just touched there may be gone, and she does not mean its neighbour.
        if (touched.IsTouchedAgain || (Pointer.Reach <= Far && stage.StoryAt(from).Any()))
            return;
        if (IsPatternContinued(from, round))
        {
            if (!fetched.Bring(round.Right.Object))
                PulledAnswer.Take(round.Right.Object);
            return;
        }
        var (isRinged, isUnderlined) = (false, false);
        // Nor does she if she rings this.
        if (round.Options.FindAll(option => line.IsAround(option.Object)) is [_, ..] ringed)
        {
            if (ringed.Count > 1 && !PulledAnswer.AreFound(ringed, round))
                return;
            crossed.IntersectWith(ringed);
            (reached, rested) = (ringed.Find(option => option == reached), ringed.Find(option => option == rested));
            isRinged = true;
        }
        else if (
            Pointer.Reach > Far
            && ((round.Progress.HasBrought(from) && !IsAnswered(reached)) || fetched.Add(Pointer.Position, from))
        )
            return;
        // Its end may be nearer to the next one.
        else if (Underlined(round) is [var first, ..] underlined)
        {
            crossed.IntersectWith(underlined);
            (reached, rested, isUnderlined) = (first, null, true);
        }
        // What is marked together is right or wrong together.
        if ((isRinged || isUnderlined) && crossed.Count > 1)
            reached = rested = null;
        if (
            Pointer.Reach > Far
            && crossed.Count > 1
            && PulledAnswer.AreFound(crossed, round)
            && (IsLine(from) || (isUnderlined && !stage.Rules.IsCheckUp))
        )
            crossed.First().Object.Get<PulledAnswer>()?.Give(crossed);
        else if (!stage.Rules.IsCheckUp && JoinedAnswers.Found(line, round, IsLine(from)) is [var first, _, ..] both)
            first.Object.Get<PulledAnswer>()?.Give(both);
        else
            Give(
                [
                    reached,
                    IsLeftAt(rested) ? rested : null,
                    MayCross(from) ? OnlyOne(round) : null,
                    !stage.Rules.IsCheckUp && HasReturned ? turnedAt : null,
                ],
                from
            );
    }

    /// <summary>She takes what comes next from where the pattern has shown it before, and fills its gap with that.</summary>
    private bool IsPatternContinued(Vector2 from, StagedRound round)
    {
        return !stage.Rules.IsCheckUp
            && round.Lesson.GapAt is { } gap
            && stage.StoryAt(from).Any(picture => Shows(picture, round.Right.Choice.Picture, from) && !HasGap(picture))
            && stage.StoryAt(Pointer.Position).Any(picture => HasGap(picture) && IsAtGap(picture, Pointer.Position));

        bool Shows(SpriteRenderer picture, Sprite piece, Vector2 point) =>
            picture.Sprite!.Name.Contains(piece.Name) && IsAtGap(picture, point);

        bool HasGap(SpriteRenderer picture) => picture.Sprite!.Name.Contains(Choices.Gap.Name);

        bool IsAtGap(SpriteRenderer picture, Vector2 point) => PulledAnswer.IsAt(gap, picture, point);
    }

    /// <summary>The one that the line goes over, or else beside.</summary>
    private StagedOption? OnlyOne(StagedRound round) =>
        round.Options.FindAll(option => IsOpen(option.Object) && line.Crosses(option.Object)) switch
        {
            [var option] => option,
            [] when crossed.Count == 1 => crossed.First(),
            _ => null,
        };

    /// <summary>Who goes from what she has counted to the right number means that.</summary>
    private bool IsAnswered(StagedOption? reached) =>
        !stage.Rules.IsCheckUp && Round!.IsChosenByTaps && reached is not null && Round.Expects(reached);

    /// <summary>The first hand is still on its way, or has only just arrived.</summary>
    private void BringWithOtherHand(Touch touch, StagedRound round)
    {
        if (
            !stage.Rules.IsCheckUp
            && Camera.StageToWorld(touch.PressedAt) is var from
            && Vector2.Distance(from, Camera.StageToWorld(touch.StagePosition)) > Far
            && stage.StoryAt(from).Any()
            && Pointer.ObjectAt(touch.StagePosition) is { } thing
            && round.Options.Find(option => thing.IsWithin(option.Object) && round.Expects(option)) is { } answer
        )
            PulledAnswer.Take(answer.Object);
    }

    private List<StagedOption> Underlined(StagedRound round) =>
        round.Options.Exists(option => line.Crosses(option.Object))
            ? []
            : [.. crossed.Where(option => line.Underlines(option.Object))];

    /// <summary>Who takes a fish from its bucket to the pond means that one, and not what lies on the way.</summary>
    private bool IsLine(Vector2 from) => !stage.StoryAt(from).Any() && MayCross(from);

    /// <summary>In a check-up, who plays with the fire engine may drive it over an answer that is wrong.</summary>
    private bool MayCross(Vector2 from) =>
        !stage.Rules.IsCheckUp
        || (!stage.StoryAt(from).Any() && crossed.All(answer => IsBeside(answer, from) && IsLeftAt(answer)));

    /// <summary>In a check-up, who thinks about an answer and goes away from it has not given it.</summary>
    private bool IsLeftAt(StagedOption? answer) =>
        !stage.Rules.IsCheckUp || (answer is not null && IsBeside(answer, Pointer.Position));

    private static bool IsBeside(StagedOption answer, Vector2 place) =>
        answer.Object.Get<HitArea>()?.Bounds.Grown(DrawnLine.Beside).Contains(place) == true;

    private void Give(StagedOption?[] meant, Vector2 from)
    {
        // A button that only ends the round is no answer.
        if (
            meant.OfType<StagedOption>().FirstOrDefault(option => stage.Rules.IsCheckUp || IsChosen(option))
                is { Object: var answer }
            && (line.IsAround(answer) || !fetched.Add(answer, from))
            && !(Pointer.Reach > Far && fetched.Bring(answer))
            && (answer.Get<InteractionManager>() is not null || answer.Get<Tappable>() is not null)
        )
            PulledAnswer.Take(answer);
    }

    /// <summary>What comes later in an order may be struck out.</summary>
    private bool IsChosen(StagedOption option) =>
        Round!.Lesson.IsInOrder ? PulledAnswer.IsDue(option, Round) : Round.IsChosen(option);

    /// <summary>Who puts the ball into a wagon, or has a visitor walk to the apple, has not answered.</summary>
    private bool IsPlaything(Vector2 place) =>
        !stage.StoryAt(place).Any()
        && (
            StageCharacter.At(place) is not null
            || stage
                .Backdrop.GetAllInChildren<SpriteRenderer>()
                .Any(picture =>
                    picture is { Enabled: true, IsVisible: true }
                    && picture.Bounds.Width < WidestToy
                    && picture.Bounds.Contains(place)
                )
        );

    /// <summary>
    /// Even if the finger is just beside it, as long as it takes touches. A line near the green button hands nothing in.
    /// </summary>
    private bool IsReached(SceneObject answer) =>
        Pointer.ObjectAt(Pointer.StagePosition) is { } thing
            ? (thing.Get<Presenter>()?.Answer ?? thing).IsWithin(answer)
            : answer.Get<HitArea>()?.Bounds is { } area
                && area.Grown(
                        Pointer.Reach <= Far ? Near
                        : answer == Round?.GreenButton?.Thing ? 0
                        : DrawnLine.Under
                    )
                    .Contains(Pointer.Position)
                && IsOpen(answer);

    private static bool IsOpen(SceneObject answer) =>
        answer.Get<HitArea>() is { } area
        && Pointer.ObjectAt(Camera.WorldToStage(area.Bounds.Center))?.IsWithin(answer) == true;

    /// <summary>Of two answers, one below the other, a line underlines the upper one only if it is nearer to that.</summary>
    private static float DistanceTo(Bounds area) =>
        Vector2.Distance(Vector2.Clamp(Pointer.Position, area.Min, area.Max), Pointer.Position);

    private void TakeHold()
    {
        // Told once more as a thing is let go.
        if (Pointer.Target is not null)
            return;
        var thing = Pointer.ObjectAt(Pointer.StagePosition);
        // What answers a tap, such as a lamp or a book, is told of in the story, too.
        var isFree =
            thing is null
            || (thing.Get<PulledAnswer>() is null && thing.Get<StageButton>() is null)
            || (thing.Get<Tappable>() is not null && (stage.StoryAt(Pointer.Position).Any() || IsOnTaker));
        crossed.Clear();
        (last, rested, turnedAt) = (default, null, null);
        start = isFree && !(stage.Rules.IsCheckUp && IsPlaything(Pointer.Position)) ? Pointer.Position : null;
    }
}
