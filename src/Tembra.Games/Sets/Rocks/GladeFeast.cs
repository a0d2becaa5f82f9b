namespace Tembra.Games.Sets.Rocks;

/// <summary>The monster of the mushroom glade, who thinks of a word and eats the rock with its first letter.</summary>
public static class GladeFeast
{
    public static readonly Line Story = new(
        "This monster eats the first letter of every word!",
        "¡Este monstruo se come la primera letra de cada palabra!"
    );

    public static Sprite Monster => Monsters.Of(Hue.Orange);

    public static SubjectStyle Thought =>
        new()
        {
            On = Holders.Cloud,
            Area = Bounds.Around(new(2.6f, 2.3f), new(4.6f, 3.6f)),
            Motion = Motions.Bob,
        };

    public static RockFeast On(Stage stage) => new(stage, Monster, new Vector2(-2.3f, -1.15f), scale: 1.4f);
}
