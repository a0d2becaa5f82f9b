namespace Tembra.Games.Sets.Races;

public static class CarRace
{
    /// <summary>With every right answer, a race car gains on a taxi, and at last passes it. A trophy waits at the goal.</summary>
    public static void Races(this Stage stage)
    {
        var lanes = stage.Scene.Setting.Place.Lanes;
        stage.Standing(Pictures.Trophy, new Vector2(-5.2f, 1.1f), size: 1.3f);
        stage.Travels(
            stage.Standing(Pictures.Taxi, new Vector2(2, lanes[0].Center.Y - 0.3f), size: 1.25f, order: -2),
            new Vector2(-2, lanes[0].Center.Y - 0.3f),
            Sounds.Horn
        );
        stage.Travels(
            stage.Standing(Pictures.RaceCar, new Vector2(4.4f, lanes[1].Center.Y), size: 1.6f),
            new Vector2(-4.2f, lanes[1].Center.Y),
            Sounds.Engine
        );
    }
}
