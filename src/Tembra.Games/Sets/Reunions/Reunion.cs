namespace Tembra.Games.Sets.Reunions;

/// <summary>Whoever the child has helped comes back for the farewell.</summary>
public static class Reunion
{
    /// <summary>No fish stands on dry land.</summary>
    public static Sprite AtHome(Thing fish) =>
        Composed.Painted(
            $"{fish} in its pond",
            170,
            170,
            canvas =>
            {
                canvas.DrawFitted(Pictures.Pond, Composed.Around(0, 0, 170, 170));
                canvas.DrawFitted(fish, Composed.Around(-6, 20, 62, 62));
            }
        );

    /// <summary>Lines them up as the ending begins, with their feet on one level.</summary>
    public static void BringsBack(this Stage stage, IEnumerable<Sprite> guests, float feet, float size, float step)
    {
        var (party, pictures) = (new SceneObject("Reunion").Hidden(), guests.ToArray());
        foreach (var (place, picture) in pictures.Index())
            stage.Standing(
                picture == Pictures.Fish.Sprite ? AtHome(Pictures.Fish) : picture,
                new Vector2(step * (place - (pictures.Length - 1) / 2f), feet),
                size,
                party
            );
        stage.Ending.Before.Show(party).Play(party, Motions.PopIn);
    }
}
