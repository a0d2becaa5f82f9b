namespace Tembra.Games.Guided.Game551;

/// <summary>On the avenue, the child finds the helper for each job, and a fire truck drives across town.</summary>
public sealed class Game551Scene() : GuidedScene(551, Setting.Avenue, new CommunityHelpers(level: 3))
{
    /// <summary>On the far side of the road, where others have stopped.</summary>
    private const float Kerb = 0.62f;

    protected override Line Story => new("It is a busy day in town!", "¡Hoy hay mucho trabajo en la ciudad!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var game = stage.Controller(new Override_GP_Game_551_ChallangeController());
        stage.OwnSubjects();
        stage.FramedOptions(game, FrameProps.Billboard, new() { Size = new(3), Layout = Layout.Ground(-3.8f) });
        stage.DemonstratesBySignal(game);
        var lane = Setting.Place.Lanes[0].Center.Y;
        foreach (
            var (vehicle, x) in ((Thing, float)[])[(Pictures.Bus, -4.8f), (Pictures.Taxi, -1.6f), (Pictures.Van, 1)]
        )
            stage.Standing(vehicle, new Vector2(x, Kerb), size: 1.5f, order: -3);
        stage.Travels(
            stage.Standing(Pictures.FireTruck, new Vector2(3.8f, lane), size: 2.2f),
            new Vector2(-3.6f, lane),
            Sounds.Horn
        );
    }
}
