namespace Tembra.Games.Mechanics;

/// <summary>
/// An answer that is tapped, or before and after the questions a thing such as an egg that a tap puts into its basket. A
/// child may as well pull it to where it belongs: onto something that the story shows, or to somebody. Of several answers
/// to one question, who pulls one to another has found both. Let go anywhere else, it is left as it was.
/// </summary>
internal sealed class PulledAnswer(Stage stage) : Component
{
    /// <summary>Who lets go just beside a place has meant it.</summary>
    private const float Beside = 0.5f;

    /// <summary>In units from the edge of an answer.</summary>
    private const float Slip = 0.4f;

    private StagedRound? Round => stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1);

    /// <summary>Also where that is still hidden, as whatever is missing there.</summary>
    private bool IsOnItsPlace =>
        Round?.AlsoPulledTo.Exists(place =>
            place.Get<SpriteRenderer>() is { } picture
            && (picture.Bounds.Contains(Pointer.Position) || HasComeBeside(picture))
        ) == true;

    private bool IsWithSomebody =>
        new[] { stage.Cast.Host.Owner, stage.Cast.AvatarFront, stage.Cast.AvatarSide }.Any(somebody =>
            somebody.IsActive && somebody.Require<BoxCollider>().Contains(Pointer.Position)
        );

    /// <summary>It has left what it stood on, and not come to another answer.</summary>
    private bool IsOnStory =>
        !stage.Course.Answers.Any(answer => Pointer.ObjectAt(Pointer.StagePosition)?.IsWithin(answer) == true)
        && (
            stage.StoryAt(Pointer.Position).Any(picture => !picture.Bounds.Contains(Get<HitArea>()!.Bounds.Center))
            || stage.Story().Any(HasComeBeside)
        );

    /// <summary>On the wall's own board, as far as the story hangs there.</summary>
    private bool IsOnBoard =>
        stage.Scene.Setting.Place.Board is { } board
        && board.Contains(Pointer.Position)
        && !board.Contains(Get<HitArea>()!.Bounds.Center)
        && stage.Story().Any(picture => board.Contains(picture.Bounds.Center));

    private bool HasComeBeside(SpriteRenderer place) =>
        place.Bounds.Grown(Beside) is var near
        && near.Contains(Pointer.Position)
        && !near.Contains(Get<HitArea>()!.Bounds.Center);

    private SceneObject? Partner =>
        Partners.FirstOrDefault(other =>
            other != Owner && other.IsActive && other.Get<HitArea>()?.Contains(Pointer.Position) == true
        );

    /// <summary>Who slides from a wrong one to a right one has read along, or changed her mind.</summary>
    private SceneObject? ComeTo =>
        !stage.Rules.IsCheckUp
        && Round is { IsAnsweredByTaps: true, Lesson.IsInOrder: false } round
        && round.Options.Exists(option => option.Object == Owner)
            ? round
                .Options.Find(option =>
                    option.IsRight
                    && option.Object is { IsActive: true } other
                    && other != Owner
                    && other.Get<HitArea>()?.Contains(Pointer.Position) == true
                )
                ?.Object
            : null;

    /// <summary>A finger that only slips off the right one as it lifts has tapped it. A check-up takes them all alike.</summary>
    private bool HasSlipped =>
        Round is { IsAnsweredByTaps: true, Lesson.IsInOrder: false } round
        && round.Options.Exists(option => (option.IsRight || stage.Rules.IsCheckUp) && option.Object == Owner)
        && Get<HitArea>()!.Bounds.Grown(Slip).Contains(Pointer.Position)
        && Pointer.ObjectAt(Pointer.StagePosition) is null;

    /// <summary>The other right answers. Of those in an order, only the next.</summary>
    private IEnumerable<SceneObject> Partners =>
        Round is not { } round ? []
        : round.Lesson.IsInOrder
            ? round.Turns.Select(turn => turn.Right.Thing).SkipWhile(thing => thing != Owner).Skip(1).Take(1)
        : round.Options.Exists(option => option.IsRight && option.Object == Owner)
            ? round.Options.Where(option => option.IsRight).Select(option => option.Object)
        : [];

    public static void Allow(Stage stage)
    {
        var answers = stage.Rounds.SelectMany(round => round.Options).Select(option => option.Object);
        var presenters = stage.Play.GetAllInChildren<Presenter>(includeInactive: true).Select(who => who.Owner);
        foreach (var thing in answers.Concat(Playthings(stage)).Concat(presenters).Distinct())
            thing.Add(new PulledAnswer(stage));
    }

    protected override void OnRelease()
    {
        if (Pointer.IsTap)
            return;
        if (Partner is { } partner)
            Run(() => Meet(partner));
        else if (ComeTo is { } other)
            Take(other);
        else if (HasSlipped || IsOnItsPlace || IsWithSomebody || IsOnStory || IsOnBoard)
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
        {
            World.Find<EarlyAnswer>()?.Keep(answer);
            answer.Tap();
        }
        else
            thing.Get<IKeyboardTarget>()?.Tap();
        World.Find<HelpingHand>()?.Forgive();
    }

    private async Task Meet(SceneObject partner)
    {
        var (round, isFound) = (Round, partner.Get<InteractionManager>() is { AwaitsTap: false });
        Take(Owner);
        if (isFound)
            return;
        await Wait.Until(() => stage.Course.AwaitsAnswer);
        if (Round == round)
            Take(partner);
    }
}

public static class Pulling
{
    /// <summary>Whether what is let go now has been pulled here, and not just tapped.</summary>
    public static bool IsPulledOnto(this SceneObject place) =>
        !Pointer.IsTap && place.IsActive && place.Get<SpriteRenderer>()?.Bounds.Contains(Pointer.Position) == true;
}
