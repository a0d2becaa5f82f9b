namespace Tembra.Games.Mechanics;

/// <summary>
/// An answer that is tapped. A child may as well pull it to where it belongs: onto something that the story shows, or to
/// somebody. Let go anywhere else, it is no answer.
/// </summary>
internal sealed class PulledAnswer(Stage stage) : Component
{
    /// <summary>Also where that is still hidden, as whatever is missing there.</summary>
    private bool IsOnItsPlace =>
        stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1) is { } round
        && round.AlsoPulledTo.Exists(place => place.Get<SpriteRenderer>()?.Bounds.Contains(Pointer.Position) == true);

    private bool IsWithSomebody =>
        new[] { stage.Cast.Host.Owner, stage.Cast.AvatarFront, stage.Cast.AvatarSide }.Any(somebody =>
            somebody.IsActive && somebody.Require<BoxCollider>().Contains(Pointer.Position)
        );

    /// <summary>It has left what it stood on.</summary>
    private bool IsOnStory =>
        stage.StoryAt(Pointer.Position).Any(picture => !picture.Bounds.Contains(Get<HitArea>()!.Bounds.Center));

    public static void Allow(Stage stage)
    {
        foreach (
            var answer in stage.Rounds.SelectMany(round => round.Options).Select(option => option.Object).Distinct()
        )
            answer.Add(new PulledAnswer(stage));
    }

    protected override void OnRelease()
    {
        if (Pointer.IsTap || !(IsOnItsPlace || IsWithSomebody || IsOnStory))
            return;
        Get<InteractionManager>()?.Tap();
        World.Find<HelpingHand>()?.Forgive();
    }
}

public static class Pulling
{
    /// <summary>Whether what is let go now has been pulled here, and not just tapped.</summary>
    public static bool IsPulledOnto(this SceneObject place) =>
        !Pointer.IsTap && place.IsActive && place.Get<SpriteRenderer>()?.Bounds.Contains(Pointer.Position) == true;
}
