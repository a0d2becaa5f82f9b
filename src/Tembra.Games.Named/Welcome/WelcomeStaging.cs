namespace Tembra.Games.Named.Welcome;

/// <summary>What the four rounds of the welcome game have in common.</summary>
internal static class WelcomeStaging
{
    /// <summary>Makes a thing an option of the round, and a right one a turn of it.</summary>
    public static StagedOption Tapped(
        this StagedRound round,
        SceneObject thing,
        Choice choice,
        SceneObject? instead = null
    )
    {
        thing.Touchable().Add(new Welcome_To_Tembra_InteractionManager());
        var option = round.Offer(thing, choice, round.Lesson.Right.Contains(choice));
        if (option.IsRight)
            round.Turns.Add(new Turn(Move.Tap(thing), instead is null ? null : Move.Tap(instead)));
        return option;
    }

    /// <summary>The story goes on in the same way whether the child has answered or was helped.</summary>
    public static void Outcome(this StagedRound round, Action<Section> write)
    {
        write(round.Correct);
        write(round.Skip);
    }

    public static Steps Cheer(this Steps steps, Stage stage) =>
        steps.Signal(
            () =>
            {
                stage.Game.ShowFrontAvatar();
                stage.Game.PlayAvatarAnimation(StageCharacter.Celebration);
            },
            "cheer"
        );

    public static Steps Swap(this Steps steps, SceneObject thing, Sprite picture) =>
        steps.Signal(() => thing.Picture().Sprite = picture, picture.Name).Play(thing, Motions.Squash);

    /// <summary>Lets a hidden thing spring from a point to where it was put.</summary>
    public static Steps Spring(this Steps steps, SceneObject thing, Vector2 from, float scale = 1)
    {
        const double flightTime = 0.7;
        var home = thing.Position;
        return steps.Signal(
            () =>
            {
                (thing.Position, thing.Scale, thing.Active) = (from, new Vector2(0.3f), true);
                thing.ArcTo(home, height: 1, flightTime);
                thing.ScaleTo(scale, flightTime);
            },
            $"{thing.Name} springs out"
        );
    }
}
