/*
 * Runs a quiz on billboards with a line of traffic above them. The controller's rules choose which
 * option the demonstration answers, and DemonstratesBySignal plays it. The vehicles share one
 * lane, whose height is read from the setting.
 */
namespace Tembra.Games.Guided.Game551;

/// <summary>On the avenue, the child finds the helper for each job, and the traffic moves on across town.</summary>
public sealed class Game551Scene() : GuidedScene(551, Setting.Avenue, new CommunityHelpers(level: 3))
{
    protected override Line Story => new("It is a busy day in town!", "¡Hoy hay mucho trabajo en la ciudad!");

    /// <summary>
    /// The extra round is the demonstration, which is not graded.
    /// </summary>
    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_551_ChallangeController());
        stage.OwnSubjects();
        stage.FramedOptions(game, FrameProps.Billboard, new() { Size = new(3), Layout = Layout.Ground(-3.8f) });
        stage.DemonstratesBySignal(game);
        stage.Reunites(round => round.Answer, level: -3.8f, step: 2.4f, size: 2.1f);
        var lane = Setting.Place.Lanes[0].Center.Y;
        // The taxi and the bus are attached to the fire truck, so Travels has to move only this
        // one to shift the whole line from -1 towards -4.
        var first = stage.Standing(Pictures.FireTruck, new Vector2(-1, lane), size: 2.1f);
        stage.Standing(Pictures.Taxi, new Vector2(1.4f, lane), size: 1.7f, first);
        stage.Standing(Pictures.Bus, new Vector2(3.7f, lane), size: 2.1f, first);
        stage.Travels(first, new Vector2(-4, lane), Sounds.Horn);
    }
}
