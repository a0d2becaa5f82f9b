namespace Tembra.Games.Mechanics;

/// <summary>
/// An answer that is tapped, or before and after the questions a thing such as an egg that a tap puts into its basket. A
/// child may as well pull it to where it belongs: onto something that the story shows, or to somebody. Let go anywhere
/// else, it is left as it was.
/// </summary>
internal sealed class PulledAnswer(Stage stage) : Component
{
    private bool IsOnItsPlace =>
        stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1)?.AlsoPulledTo.Exists(Pulling.IsPulledOnto)
        == true;

    private bool IsWithSomebody =>
        new[] { stage.Cast.Host.Owner, stage.Cast.AvatarFront, stage.Cast.AvatarSide }.Any(somebody =>
            somebody.IsActive && somebody.Require<BoxCollider>().Contains(Pointer.Position)
        );

    /// <summary>It has left what it stood on.</summary>
    private bool IsOnStory =>
        stage.StoryAt(Pointer.Position).Any(picture => !picture.Bounds.Contains(Get<HitArea>()!.Bounds.Center));

    public static void Allow(Stage stage)
    {
        var answers = stage.Rounds.SelectMany(round => round.Options).Select(option => option.Object);
        foreach (var thing in answers.Concat(Playthings(stage)).Distinct())
            thing.Add(new PulledAnswer(stage));
    }

    /// <summary>Whoever slides off a button has thought better of it, so none is among them.</summary>
    private static IEnumerable<SceneObject> Playthings(Stage stage) =>
        from turn in stage.Key.Intro.Concat(stage.Key.Ending)
        where turn.Right.Way is null && turn.Right.Thing.Get<StageButton>() is null
        where !stage.GreenPictures.Exists(picture => picture.Owner.IsWithin(turn.Right.Thing))
        select turn.Right.Thing;

    protected override void OnRelease()
    {
        if (Pointer.IsTap || !(IsOnItsPlace || IsWithSomebody || IsOnStory))
            return;
        if (Get<InteractionManager>() is { } answer)
            answer.Tap();
        else
            Get<IKeyboardTarget>()?.Tap();
    }
}

public static class Pulling
{
    /// <summary>Whether what is let go now has been pulled here, and not just tapped.</summary>
    public static bool IsPulledOnto(this SceneObject place) =>
        !Pointer.IsTap && place.IsActive && place.Get<SpriteRenderer>()?.Bounds.Contains(Pointer.Position) == true;
}
