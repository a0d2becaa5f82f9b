namespace Tembra.Games.Mechanics;

/// <summary>
/// An answer that is tapped. A child may as well pull it to where it belongs: onto something that the story shows, or to
/// somebody. Let go anywhere else, it is no answer.
/// </summary>
internal sealed class PulledAnswer(Stage stage) : Component
{
    private StagedRound? Round => stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1);

    private bool IsOnItsPlace => Round?.AlsoPulledTo.Exists(Pulling.IsPulledOnto) == true;

    /// <summary>The other of two that belong together, if this one has been led to it.</summary>
    private SceneObject? Partner =>
        Round is { Lesson.IsInOrder: false } round
        && round.Options.FindAll(option => option.IsRight).ConvertAll(option => option.Object) is { Count: 2 } pair
        && pair.Remove(Owner)
        && pair[0].Get<HitArea>()?.Contains(Pointer.Position) == true
            ? pair[0]
            : null;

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
        if (Pointer.IsTap)
            return;
        if (Partner is { } partner)
            Run(() => Meet(partner));
        else if (IsOnItsPlace || IsWithSomebody || IsOnStory)
            Get<InteractionManager>()?.Tap();
    }

    private async Task Meet(SceneObject partner)
    {
        var round = Round;
        Get<InteractionManager>()?.Tap();
        await Wait.Until(() => stage.Course.AwaitsAnswer);
        // If the partner had been found before, the next question has been asked by now.
        if (Round == round)
            partner.Get<InteractionManager>()?.Tap();
    }
}

public static class Pulling
{
    /// <summary>Whether what is let go now has been pulled here, and not just tapped.</summary>
    public static bool IsPulledOnto(this SceneObject place) =>
        !Pointer.IsTap && place.IsActive && place.Get<SpriteRenderer>()?.Bounds.Contains(Pointer.Position) == true;
}
