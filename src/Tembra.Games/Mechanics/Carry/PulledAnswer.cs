namespace Tembra.Games.Mechanics;

/// <summary>
/// An answer that is tapped, or before and after the questions a thing such as an egg that a tap puts into its basket. A
/// child may as well pull it to where it belongs: onto something that the story shows, or to somebody. Of several answers
/// to one question, who pulls one to another has found both. Let go anywhere else, it is left as it was.
/// </summary>
internal sealed class PulledAnswer(Stage stage) : Component
{
    private StagedRound? Round => stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1);

    /// <summary>Also where that is still hidden, as whatever is missing there.</summary>
    private bool IsOnItsPlace =>
        Round?.AlsoPulledTo.Exists(place => place.Get<SpriteRenderer>()?.Bounds.Contains(Pointer.Position) == true)
        == true;

    private bool IsWithSomebody =>
        new[] { stage.Cast.Host.Owner, stage.Cast.AvatarFront, stage.Cast.AvatarSide }.Any(somebody =>
            somebody.IsActive && somebody.Require<BoxCollider>().Contains(Pointer.Position)
        );

    /// <summary>It has left what it stood on, and not come to another answer.</summary>
    private bool IsOnStory =>
        !stage.Course.Answers.Any(answer => Pointer.ObjectAt(Pointer.StagePosition)?.IsWithin(answer) == true)
        && stage.StoryAt(Pointer.Position).Any(picture => !picture.Bounds.Contains(Get<HitArea>()!.Bounds.Center));

    /// <summary>On the wall's own board, as far as the story hangs there.</summary>
    private bool IsOnBoard =>
        stage.Scene.Setting.Place.Board is { } board
        && board.Contains(Pointer.Position)
        && !board.Contains(Get<HitArea>()!.Bounds.Center)
        && stage.StoryAt(board.Center).Any();

    /// <summary>Who slides from a wrong one to a right one has changed her mind.</summary>
    private SceneObject? Partner =>
        Right.Contains(Owner)
            ? Right.FirstOrDefault(other =>
                other != Owner && other.IsActive && other.Get<HitArea>()?.Contains(Pointer.Position) == true
            )
            : null;

    private IEnumerable<SceneObject> Right =>
        Round is { Lesson.IsInOrder: false } round
            ? round.Options.Where(option => option.IsRight).Select(option => option.Object)
            : [];

    public static void Allow(Stage stage)
    {
        var answers = stage.Rounds.SelectMany(round => round.Options).Select(option => option.Object);
        foreach (var thing in answers.Concat(Playthings(stage)).Distinct())
            thing.Add(new PulledAnswer(stage));
    }

    protected override void OnRelease()
    {
        if (Pointer.IsTap)
            return;
        if (Partner is { } partner)
            Run(() => Meet(partner));
        else if (IsOnItsPlace || IsWithSomebody || IsOnStory || IsOnBoard)
            Take(Owner);
    }

    /// <summary>Whoever slides off a button has thought better of it, so none is among them.</summary>
    private static IEnumerable<SceneObject> Playthings(Stage stage) =>
        from turn in stage.Key.Intro.Concat(stage.Key.Ending)
        where turn.Right.Way is null && turn.Right.Thing.Get<StageButton>() is null
        where !stage.GreenPictures.Exists(picture => picture.Owner.IsWithin(turn.Right.Thing))
        select turn.Right.Thing;

    private static void Take(SceneObject thing)
    {
        if (thing.Get<InteractionManager>() is { } answer)
            answer.Tap();
        else
            thing.Get<IKeyboardTarget>()?.Tap();
        World.Find<HelpingHand>()?.Forgive();
    }

    private async Task Meet(SceneObject partner)
    {
        var round = Round;
        Take(Owner);
        await Wait.Until(() => stage.Course.AwaitsAnswer);
        // If the partner had been found before, the next question has been asked by now.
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
