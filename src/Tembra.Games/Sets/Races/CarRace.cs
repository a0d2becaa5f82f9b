using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.Races;

public static class CarRace
{
    private const float Square = 24;

    /// <summary>Chequered, and painted across the road from its middle down.</summary>
    private static readonly Sprite FinishLine = Drawn.Sprite(
        "finish line",
        s =>
        {
            for (var row = 0; row < 12; row++)
            for (var column = 0; column < 3; column++)
                s.Flat(
                    Forms.Box((column - 1.5f) * Square, row * Square, Square, Square),
                    (row + column) % 2 == 0 ? Ink.White : Ink.Dusk
                );
        },
        Posture.Floats
    );

    /// <summary>
    /// With every right answer, a race car gains on a taxi, and is the first to cross the line beside the trophy.
    /// </summary>
    public static void Races(this Stage stage)
    {
        var lanes = stage.Scene.Setting.Place.Lanes;
        stage.Standing(Pictures.Trophy, new Vector2(-4.5f, 0.9f), size: 1.3f);
        stage.Prop(FinishLine, new Vector2(-2.6f, 0.72f), order: -14);
        stage.Travels(
            stage.Standing(Pictures.Taxi, new Vector2(4.4f, lanes[0].Center.Y - 0.3f), size: 1.25f, order: -2),
            new Vector2(-1.2f, lanes[0].Center.Y - 0.3f),
            Sounds.Horn
        );
        stage.Travels(
            stage.Standing(Pictures.RaceCar, new Vector2(4.4f, lanes[1].Center.Y), size: 1.6f),
            new Vector2(-4.2f, lanes[1].Center.Y),
            Sounds.Engine
        );
    }
}
