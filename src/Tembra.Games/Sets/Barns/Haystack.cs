namespace Tembra.Games.Sets.Barns;

/// <summary>Bales of hay that are piled up against the back of a barn.</summary>
public static class Haystack
{
    /// <summary>On the straw, behind the crates.</summary>
    public const float Ground = -1.2f;

    private const int AtFirst = 3;
    private const float Across = 1.5f;
    private const float Up = 0.95f;

    /// <summary>In steps across and up.</summary>
    private static readonly Vector2[] Places =
    [
        new(-1.5f, 0),
        new(-0.5f, 0),
        new(0.5f, 0),
        new(1.5f, 0),
        new(-1, 1),
        new(0, 1),
        new(1, 1),
        new(-0.5f, 2),
    ];

    /// <summary>Some bales are there already, and each right answer adds another.</summary>
    public static void PilesHay(this Stage stage)
    {
        for (var place = 0; place < AtFirst; place++)
            Bale(place);
        stage.Earns(round => Bale(AtFirst + round.Index), Sounds.Thud);

        SceneObject Bale(int place) =>
            stage.Prop(
                Pictures.Hay.Sprite.WithPivot(0.5f, 0.1f),
                new Vector2(0, Ground) + Places[place] * new Vector2(Across, Up),
                size: 1.7f,
                order: place - Places.Length
            );
    }
}
