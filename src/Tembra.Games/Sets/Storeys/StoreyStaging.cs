using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Sets.Storeys;

/// <summary>The lights of a building, and the button that turns on the last of them.</summary>
public static class StoreyStaging
{
    /// <summary>Until it is no longer seen from afar.</summary>
    private const double GoingTime = 0.4;

    /// <summary>
    /// Lights the door and a floor for each round but leaves the top one dark, and pulses each subject with its hint.
    /// </summary>
    public static void LightsUp(
        this Stage stage,
        StoreysController game,
        Func<int, Sprite> floor,
        SceneObject house,
        SubjectStyle subjects
    )
    {
        foreach (var (round, shown) in stage.Rounds.Zip(stage.Subjects(subjects)))
        {
            round
                .RunsIntoHint()
                .Before.Signal(() => game.pulse.PlayPulseAnimation(shown[0].Owner), "pulse the subject");
            if (round.Lesson.AnswerAt is { } at)
                shown[0].Owner.Add(ShownAnswer.Of(stage, round, () => IsPointedAt(shown[0].Bounds, at)));
        }
        stage.Earns(round => stage.Prop(floor(round.Index), house.Position, parent: house, order: -14), Sounds.Ding);
    }

    /// <summary>
    /// For the farewell, the house is seen from nearby, and those who have gone home look out, each from a floor of its
    /// own.
    /// </summary>
    public static void LookOut(this Stage stage, SceneObject house)
    {
        stage
            .Ending.Before.Hide(house)
            .Wait(GoingTime)
            .Signal(() => (house.Position, house.Scale) = (new(0, -3.5f), new(1.4f)), "go up to the house")
            .Show(house);
        foreach (var round in stage.Rounds)
        {
            var window = new Vector2(round.Index % 2 == 0 ? -0.45f : 0.45f, 0.32f + 0.8f * round.Number);
            var neighbour = stage
                .Prop(round.Right.Choice.Picture, house.Position + window, size: 0.6f, house, order: -10)
                .Hidden();
            stage.Ending.Before.Show(neighbour).Play(neighbour, Motions.PopIn);
        }
    }

    public static List<SceneObject> TopFloor(this Stage stage, Func<int, Sprite> floor, SceneObject house) =>
        [stage.Prop(floor(TowerArt.Floors), house.Position, parent: house, order: -14).Hidden()];

    /// <summary>The button waits after the last round, and leads to the section that lights the top floor.</summary>
    public static void AsksForTheTopFloor(this Stage stage, StoryButton button, Section lighting)
    {
        var invitation = new Line(
            "The top floor is still dark. Tap the button!",
            "El último piso sigue a oscuras. ¡Toca el botón!"
        );
        button.BeginsEnding(stage, invitation, lighting);
        lighting.Speech.Say(new Line("Now all the lights are on!", "¡Ya están todas las luces encendidas!"));
    }

    private static bool IsPointedAt(Bounds picture, float at)
    {
        const float HalfAWalker = 0.7f;
        return picture.Contains(Pointer.Position)
            && Math.Abs(Pointer.Position.X - picture.Min.X - at * picture.Width) < HalfAWalker;
    }

    public static Sprite LightSwitch => Holders.Bubble.With(Pictures.LightBulb);
}
