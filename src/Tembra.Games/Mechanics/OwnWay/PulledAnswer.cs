namespace Tembra.Games.Mechanics;

/// <summary>
/// An answer that is tapped, or before and after the questions a thing such as an egg that a tap puts into its basket. A
/// child may as well pull it: who takes hold of nothing but the right one has chosen it, wherever she lets it go. A wrong one
/// counts only on something that the story shows, or with the host. Who slides on to another answer means that, and of
/// several she finds all over which her finger goes.
/// </summary>
internal sealed class PulledAnswer(Stage stage) : Component
{
    /// <summary>The part of its way that a finger has left when it is on its way home.</summary>
    private const float Back = 0.8f;

    /// <summary>In units. Who lets go of a wrong one nearer than that has drawn her finger back from it.</summary>
    private const float Away = 2.3f;

    /// <summary>In units from the edge of the stage. What is let go there has been thrown out.</summary>
    private const float Edge = 0.25f;

    /// <summary>Seconds on an answer after which the finger has rested there.</summary>
    internal const double Rest = 0.4;

    /// <summary>Who goes over more answers, and on, only reads them.</summary>
    private const int Pair = 2;

    /// <summary>Seconds from one answer in order to the next, before the child can touch another.</summary>
    private const double Pace = 0.15;

    private readonly DrawnLine line = new();

    /// <summary>The answers that the finger has touched since it came down here.</summary>
    private readonly List<StagedOption> passed = [];

    /// <summary>The one on which it is or was last, and since when.</summary>
    private (StagedOption? Answer, double Since) last;

    /// <summary>The last one on which it has rested. Nothing comes along with it, so she may think that this does.</summary>
    private StagedOption? rested;

    private StagedRound? Round => stage.CurrentRound;

    /// <summary>What the finger takes hold of stands for this, as whoever holds an answer does.</summary>
    private SceneObject Answer => Get<Presenter>()?.Answer ?? Owner;

    /// <summary>Where nothing is to be seen yet, a wrong one has only been put aside.</summary>
    private bool IsOnItsPlace =>
        Round?.AlsoPulledTo.Exists(place =>
            place.Get<SpriteRenderer>() is { IsLive: true, IsVisible: true } picture
            && picture.Bounds.Contains(Pointer.Position)
        ) == true;

    /// <summary>Who puts a sock on the foot of her own figure only plays.</summary>
    private bool IsWithHost =>
        stage.Cast.Host.Owner is { IsActive: true } host && host.Require<BoxCollider>().Contains(Pointer.Position);

    /// <summary>She has thought better of it.</summary>
    private bool HasTurnedBack => Distance < Back * Pointer.Reach;

    /// <summary>Whoever takes something to its place does not go along the others first.</summary>
    private bool HasPointedAlong => passed.Count > 1 && line.IsBent && !stage.Rules.IsCheckUp;

    private float Distance => Vector2.Distance(Pointer.Position, Pointer.PressedAt);

    private static bool IsThrownOut => !Screen.Bounds.Grown(-Edge).Contains(Pointer.Position);

    /// <summary>Who is asked for the teddy next to the table may take him there from any picture.</summary>
    private bool IsBrought =>
        !HasPointedAlong
        && !IsOnItsLike
        && !HasTurnedBack
        && !IsThrownOut
        && !line.IsHalfACrossOn(Owner)
        && Round?.Options.Exists(option => option is { IsRight: true, Choice.Value: Position }) != true
        && HasReached;

    /// <summary>Something to which it may belong. What is put aside lies elsewhere.</summary>
    private bool HasReached => Distance > Away && (IsOnItsPlace || IsWithHost || IsOnStory || IsOnBoard);

    /// <summary>Who puts a wrong one aside does not leave it where somebody or something would take the right one.</summary>
    public bool IsGiven =>
        HasReached
        || (
            Distance > Away
            && (
                StageCharacter.At(Pointer.Position) is not null
                || Round?.AlsoPulledTo.Exists(place =>
                    place.Get<SpriteRenderer>()?.Bounds.Contains(Pointer.Position) == true
                ) == true
            )
        );

    /// <summary>It has left what it stood on.</summary>
    private bool IsOnStory =>
        stage
            .StoryAt(Pointer.Position)
            .Any(picture =>
                !stage.WrongPlaces.Contains(picture.Owner)
                && !picture.Bounds.Contains(Get<HitArea>()!.Bounds.Center)
                && picture.IsPaintedAt(Pointer.Position)
            );

    /// <summary>Who lays the fish of a pattern on the next fish only goes along it. But what she lays on the gap fills that.</summary>
    private bool IsOnItsLike =>
        !stage.Rules.IsCheckUp
        && Round is { Lesson.GapAt: { } gap } round
        && round.Options.Find(option => option.Object == Answer) is { Choice.Picture.Name: var name }
        && stage
            .StoryAt(Pointer.Position)
            .Any(picture =>
                picture.Sprite!.Name.Contains(name)
                && !(picture.Sprite.Name.Contains(Choices.Gap.Name) && IsAt(gap, picture, Pointer.Position))
            );

    /// <param name="part">From 0 to 1: how far along the picture a piece of it stands, up to its end.</param>
    internal static bool IsAt(float part, SpriteRenderer picture, Vector2 point) =>
        Math.Abs((point.X - picture.Bounds.Min.X) / picture.Bounds.Width - part) < 1 - part;

    /// <summary>On the wall's own board, as far as the story hangs there.</summary>
    private bool IsOnBoard =>
        stage.Scene.Setting.Place.Board is { } board
        && board.Contains(Pointer.Position)
        && !board.Contains(Get<HitArea>()!.Bounds.Center)
        && stage.Story().Any(picture => board.Contains(picture.Bounds.Center));

    public static void Allow(Stage stage)
    {
        // Whoever slides off the button that hands in a drawing has not pressed it.
        var answers = stage
            .Rounds.SelectMany(round => round.Options)
            .Select(option => option.Object)
            .Where(answer => answer.Get<StageButton>() is null);
        var presenters = stage.Play.GetAllInChildren<Presenter>(includeInactive: true).Select(who => who.Owner);
        foreach (var thing in answers.Concat(Playthings(stage)).Concat(presenters).Distinct())
            thing.Add(new PulledAnswer(stage));
    }

    protected override void OnPress()
    {
        passed.Clear();
        (last, rested) = (default, null);
    }

    protected override void OnDrag()
    {
        line.Follow();
        if (Round?.Options.Find(IsUnderFinger) is not { } option)
            return;
        if (option != last.Answer)
            last = (option, Clock.Time);
        else if (Math.Min(Clock.Time - last.Since, line.Rest) > Rest)
            rested = option;
        if (!passed.Contains(option))
            passed.Add(option);
    }

    protected override void OnRelease()
    {
        // There it is tapped.
        if (Pointer.IsTap || Get<HitArea>()!.Contains(Pointer.Position))
        {
            // Who has joined it to another and come back, or ringed both, has found that, too.
            if (Round?.Options.Find(option => option.Object == Answer) is not { } own || !Round.Expects(own))
                return;
            var others = passed.FindAll(option => option != own);
            if (others.Count > 0 && !AreFound(others, Round))
                others = JoinedAnswers.Found(line, Round).FindAll(option => option != own);
            if (others.Count > 0)
                Give(others);
            return;
        }
        if (
            !stage.Course.IsChallengeOver
            && Round is { TogglesMarks: false } round
            && round.Options.Find(option => option.Object == Answer) is { } answer
        )
        {
            if (!(passed.Count > 1 && JoinedAnswers.MayBeginAt(answer, round)))
                Give(Chosen(answer, round));
        }
        else if (Playthings(stage).Contains(Owner))
            Take(Owner);
    }

    /// <summary>Whoever slides off a button has thought better of it, so none is among them.</summary>
    private static IEnumerable<SceneObject> Playthings(Stage stage) =>
        from turn in stage.Key.Intro.Concat(stage.Key.Ending)
        where turn.Right.Way is null && turn.Right.Thing.Get<StageButton>() is null
        where !stage.GreenPictures.Exists(picture => picture.Owner.IsWithin(turn.Right.Thing))
        select turn.Right.Thing;

    /// <summary>The answer counts as if she had tapped it.</summary>
    internal static void Take(SceneObject pulled)
    {
        var thing = pulled.Get<Presenter>()?.Answer ?? pulled;
        if (thing.Get<InteractionManager>() is { } answer)
            World.Find<CountedAnswers>()!.Take(answer);
        else
            thing.Get<IKeyboardTarget>()?.Tap();
        World.Find<HelpingHand>()?.Forgive();
    }

    private static bool IsUnderFinger(StagedOption option) =>
        Pointer.ObjectAt(Pointer.StagePosition) is { } thing
        && (thing.Get<Presenter>()?.Answer ?? thing).IsWithin(option.Object);

    private IEnumerable<StagedOption> Chosen(StagedOption pulled, StagedRound round)
    {
        // Whoever takes a right one need not be the one who shows it.
        var reached =
            IsDue(pulled, round) && Pointer.ObjectAt(Pointer.StagePosition)?.Get<Presenter>() is not null
                ? null
                : round.Options.Find(option => option != pulled && IsUnderFinger(option));
        if (reached is null && rested is not null && rested != pulled && IsDue(rested, round))
            return [rested];
        if (reached is not null && reached.Object == round.GreenButton?.Thing)
        {
            // What she has carried there was let go too far, and hands nothing in.
            if (line.HasCarried)
                return [];
            // In a check-up she may bring one after the other to it, and has not pressed it yet.
            if (stage.Rules.IsCheckUp)
                return [pulled];
        }
        var isRight = IsDue(pulled, round);
        // A line that joins two may end beyond the second.
        if (
            reached is null
            && isRight
            && passed.Count > 1
            && AreFound([pulled, passed[^1]], round)
            && IsBeside(passed[^1])
        )
            reached = passed[^1];
        // Nor has she chosen who goes along all of them and on.
        if (
            reached is null
            && !HasReached
            && StageCharacter.At(Pointer.Position) is null
            && (passed.Count > Pair || (passed.Count > 1 && JoinedAnswers.TurnsAtMistake(line, round)))
        )
            return [];
        if (reached is null || reached == pulled)
            return ((isRight || stage.Rules.IsCheckUp) && !IsMarked(round)) || IsBrought ? [pulled] : [];
        if (isRight && line.IsTickOn(pulled.Object))
            return [pulled];
        return !IsDue(reached, round, after: isRight ? 1 : 0) ? []
            : !isRight || round.TakesOneAnswer ? [reached]
            // She may choose two of those that would do.
            : passed.Count(round.Expects) > round.Turns.Count ? []
            : IsStroke(round) ? (JoinedAnswers.TurnsAtMistake(line, round) ? [] : passed.FindAll(round.Expects))
            : [pulled, reached];
    }

    private static bool IsBeside(StagedOption option) =>
        option.Object.Get<HitArea>()?.Bounds.Grown(DrawnLine.Under).Contains(Pointer.Position) == true;

    /// <summary>Whether one line may find them all, as it goes over or under them.</summary>
    internal static bool AreFound(IEnumerable<StagedOption> answers, StagedRound round) =>
        round is { IsCollectedByTaps: true, Lesson.IsInOrder: false }
        && answers.All(round.Expects)
        && answers.Count() <= round.Turns.Count;

    private bool IsStroke(StagedRound round) =>
        !round.Lesson.IsInOrder
        && (
            (round.IsAnsweredByTaps && !stage.Rules.IsCheckUp)
            || (round.IsCollectedByTaps && passed.TrueForAll(option => option.IsRight))
        );

    /// <summary>A mark may be taken back, and so is made on purpose.</summary>
    private static bool IsMarked(StagedRound round) =>
        !round.IsAnsweredByTaps && round.Turns.TrueForAll(turn => turn.Right.Way is null);

    /// <summary>Whether it is right now, or once the one before it has been given.</summary>
    internal static bool IsDue(StagedOption answer, StagedRound round, int after = 0) =>
        round.Lesson.IsInOrder
            ? round.Turns.ElementAtOrDefault(round.Progress.Next + after)?.Right.Thing == answer.Object
            : round.Expects(answer);

    /// <summary>The game takes one after the other, as long as they are right.</summary>
    public void Give(IEnumerable<StagedOption> answers)
    {
        var (round, isEarly) = (Round, !StaticGameValues.CanClickGameOptions);
        var mistakes = stage.Game.wrongAnsGivenCount;
        List<SceneObject> given = [.. answers.Select(option => option.Object)];
        Run(async () =>
        {
            foreach (var (place, answer) in given.Index())
            {
                // The notes of a tune are heard one by one.
                if (place > 0 && Round?.IsTappedInOrder == true)
                    await Wait.Seconds(Pace);
                if (place > 0 && !isEarly)
                    await Wait.Until(() => stage.Course.AwaitsAnswer);
                if (Round == round && stage.Game.wrongAnsGivenCount == mistakes)
                    Take(answer);
            }
        });
    }
}

public static class Pulling
{
    /// <summary>Whether what is let go now has been pulled here, and not just tapped.</summary>
    public static bool IsPulledOnto(this SceneObject place) =>
        !Pointer.IsTap && place.IsActive && place.Get<SpriteRenderer>()?.Bounds.Contains(Pointer.Position) == true;
}
