namespace Tembra.Games.Sets.NumberTrains;

/// <summary>For the farewell, one train brings all the numbers that were put in order.</summary>
public static class FullTrain
{
    private const int HighestNumber = 20;

    /// <summary>How wide the engine is, with its distance to the cars, beside one of them.</summary>
    private const float Engine = 1.2f;
    private const double RideTime = 1.4;

    /// <param name="rails">On which level it runs.</param>
    /// <param name="length">Of the whole train, whose middle is in the middle of the stage.</param>
    public static void BringsFullTrain(this Stage stage, float rails, float length)
    {
        var seen = stage
            .Rounds.SelectMany(round => round.Lesson.Shown.Concat(round.Lesson.Right.Select(choice => choice.Picture)))
            .ToHashSet();
        var numbers = Enumerable.Range(1, HighestNumber).Select(number => Lettering.Of(number)).Where(seen.Contains);
        var train = new SceneObject("Full train").Hidden();
        var width = length / (numbers.Count() + Engine);
        stage.Prop(
            Pictures.Train.Sprite.OnItsFeet(),
            new Vector2((Engine * width - length) / 2, rails),
            1.1f * width,
            train,
            order: -7
        );
        foreach (var (place, number) in numbers.Index())
            stage.Prop(
                Holders.TrainCar(Hue.At(place)).With(number).OnItsFeet(),
                new Vector2((Engine + place + 0.5f) * width - length / 2, rails),
                width,
                train,
                order: -7
            );
        stage
            .Ending.Reveal.Signal(() => train.Position = 2 * Screen.Bounds.Max.X * Vector2.UnitX, "come round again")
            .Show(train)
            .Sound(Sounds.Chug)
            .Move(train, Vector2.Zero, RideTime)
            .Wait(RideTime);
    }
}
