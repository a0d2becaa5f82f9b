using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Sets.Rocks;

/// <summary>The monster of the mushroom glade, who thinks of a word and eats the rock with its first letter.</summary>
public static class GladeFeast
{
    public static readonly Line Story = new(
        "This monster eats the first letter of every word!",
        "¡Este monstruo se come la primera letra de cada palabra!"
    );

    /// <summary>Where the letters show that the monster has eaten.</summary>
    private static readonly Vector2 Belly = new(-2.3f, -0.3f);

    public static Sprite Monster => Monsters.Of(Hue.Orange);

    public static SubjectStyle Thought =>
        new()
        {
            On = Holders.Cloud,
            Area = Bounds.Around(new(2.6f, 2.3f), new(4.6f, 3.6f)),
            Motion = Motions.Bob,
        };

    public static RockFeast On(Stage stage) => new(stage, Monster, new Vector2(-2.3f, -1.15f), scale: 1.4f);

    /// <summary>With all that it has eaten it comes closer in the end.</summary>
    public static void ShowsWhatIsEaten(this Stage stage, SceneObject monster)
    {
        stage.Earns(
            round =>
                stage.Prop(
                    round.Right.Choice.Picture,
                    Belly + PlaceOf(round.Index, stage.Rounds.Count),
                    size: 0.45f,
                    monster,
                    order: 2
                ),
            Sounds.Pop
        );
        stage.Ending.Before.Move(monster, monster.Position + new Vector2(2.3f, -1.4f), 0.8, hop: 0.6f).Wait(0.8);
    }

    /// <summary>Three letters stand above the others.</summary>
    private static Vector2 PlaceOf(int letter, int count) =>
        letter < 3 ? new(0.45f * (letter - 1), 0.2f) : new(0.45f * (letter - (count + 2) / 2f), -0.2f);
}
