namespace Tembra.Games.Mechanics;

/// <summary>
/// An answer that is tapped. A child may as well pull it to where it belongs: onto something that the story shows, or to
/// somebody. Where a question has several answers, who pulls one to another has found both. Let go anywhere else, it is no
/// answer.
/// </summary>
internal sealed class PulledAnswer(Stage stage) : Component
{
    private StagedRound? Round => stage.Rounds.ElementAtOrDefault(stage.Course.ChallengeId - 1);

    private bool IsOnItsPlace => Round?.AlsoPulledTo.Exists(Pulling.IsPulledOnto) == true;

    private bool IsWithSomebody =>
        new[] { stage.Cast.Host.Owner, stage.Cast.AvatarFront, stage.Cast.AvatarSide }.Any(somebody =>
            somebody.IsActive && somebody.Require<BoxCollider>().Contains(Pointer.Position)
        );

    /// <summary>It has left what it stood on.</summary>
    private bool IsOnStory =>
        stage.StoryAt(Pointer.Position).Any(picture => !picture.Bounds.Contains(Get<HitArea>()!.Bounds.Center));

    /// <summary>Who slides from a wrong one to a right one has changed her mind.</summary>
    private InteractionManager? Partner =>
        Right.Contains(Owner)
            ? Right
                .FirstOrDefault(other =>
                    other != Owner && other.IsActive && other.Get<HitArea>()?.Contains(Pointer.Position) == true
                )
                ?.Get<InteractionManager>()
            : null;

    private IEnumerable<SceneObject> Right =>
        Round is { Lesson.IsInOrder: false } round
            ? round.Options.Where(option => option.IsRight).Select(option => option.Object)
            : [];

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
        if (IsOnItsPlace || IsWithSomebody || IsOnStory)
            Get<InteractionManager>()?.Tap();
        else if (Partner is { } partner)
            Run(() => FindWith(partner));
    }

    private async Task FindWith(InteractionManager partner)
    {
        var round = Round;
        Get<InteractionManager>()?.Tap();
        await Wait.Until(() => StaticGameValues.CanClickGameOptions);
        // If the partner had been found before, something else is looked for by now.
        if (Round == round)
            partner.Tap();
    }
}

public static class Pulling
{
    /// <summary>Whether what is let go now has been pulled here, and not just tapped.</summary>
    public static bool IsPulledOnto(this SceneObject place) =>
        !Pointer.IsTap && place.IsActive && place.Get<SpriteRenderer>()?.Bounds.Contains(Pointer.Position) == true;
}
