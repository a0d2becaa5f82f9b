namespace Tembra.Games.Mechanics;

/// <summary>All whom the child has helped or found out about are there once more when the game ends.</summary>
public static class Reunion
{
    internal const string Row = "Reunion";
    private const string InItsPond = " in its pond";

    /// <summary>No fish stands on dry land.</summary>
    public static Sprite AtHome(Thing fish) =>
        Composed.Painted(
            fish + InItsPond,
            170,
            170,
            canvas =>
            {
                canvas.DrawFitted(Pictures.Pond, Composed.Around(0, 0, 170, 170));
                canvas.DrawFitted(fish, Composed.Around(-6, 20, 62, 62));
            }
        );

    /// <param name="who">Whom a round brings back.</param>
    /// <inheritdoc cref="Reunites(Stage, IEnumerable{Sprite}, float, float, float, bool, float)"/>
    public static SceneObject Reunites(
        this Stage stage,
        Func<StagedRound, Sprite> who,
        float level,
        float step = 1.9f,
        float size = 1.8f,
        bool isToScale = false,
        float middle = 0
    ) => stage.Reunites(stage.Each(who), level, step, size, isToScale, middle);

    /// <summary>Lines them up, each only once. Where all of them float, as on a pond, none throws a shadow.</summary>
    /// <param name="level">Where their feet are.</param>
    /// <param name="isToScale">
    /// Whether only the largest has that size, and the others are as much smaller as their pictures.
    /// </param>
    /// <returns>What holds them, each under its picture's name.</returns>
    public static SceneObject Reunites(
        this Stage stage,
        IEnumerable<Sprite> guests,
        float level,
        float step = 1.9f,
        float size = 1.8f,
        bool isToScale = false,
        float middle = 0
    )
    {
        var (row, pictures) = (new SceneObject(Row), guests.Distinct().ToList());
        stage.Reunions.Add(row);
        var largest = pictures.Max(Extent);
        var isAfloat = pictures.TrueForAll(picture => picture.Posture == Posture.Floats);
        foreach (var (place, guest) in pictures.Index())
        {
            var picture = guest == Pictures.Fish.Sprite ? AtHome(Pictures.Fish) : guest;
            var figure = stage
                .Prop(
                    picture.OnItsFeet(),
                    new Vector2(middle + step * (place - (pictures.Count - 1) / 2f), level),
                    isToScale ? size * Extent(guest) / largest : size,
                    row
                )
                .Hidden();
            if (!isAfloat && !IsPond(picture))
                figure.OnShadow();
            stage.Ending.Before.Enters(figure);
        }
        return row;
    }

    /// <summary>
    /// The pairs that the child has found float side by side, each in the holders that it was found in.
    /// </summary>
    /// <param name="level">Of every other pair.</param>
    /// <param name="rise">How much higher up the rest are.</param>
    public static void ReunitesPairs(this Stage stage, float level, float size = 2.1f, float rise = 1)
    {
        foreach (var round in stage.Rounds)
        {
            var pair = stage
                .Prop(
                    round.Answers,
                    new Vector2(stage.InRow(round, 2.3f), level + round.Index % 2 * rise),
                    size,
                    stage.Backdrop
                )
                .Hidden();
            stage.Ending.Before.Enters(pair);
        }
    }

    /// <summary>It belongs to the ground, so nobody sets it down, and it cannot hop.</summary>
    internal static bool IsPond(Sprite? picture) => picture?.Name.EndsWith(InItsPond, StringComparison.Ordinal) is true;

    private static float Extent(Sprite picture) => Math.Max(picture.Size.X, picture.Size.Y);
}
